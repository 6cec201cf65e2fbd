/*
 * Tells three kinds of episode within one frame. PlayStoryAsync of the base hands TellAsync to
 * BasicStoryPlayAsync; TellAsync loads the text table and then runs GetStoryTask, which each kind
 * overrides with its own course. The song's story ties effects to line numbers, the hidden
 * background changes its picture between two runs of lines, and the finale goes through four
 * numbered parts.
 */
#include "story/UIStoryBoardEpisodes.h"

#include "core/localization/TextManager.h"
#include "engine/scene/ComponentClass.h"
#include "engine/task/Waits.h"
#include "ui/NoticeMenu.h"

#include <cmath>

namespace QuorBrindlex {

DATA_READER(AUIStoryBoardEpisode)
COMPONENT(UIStoryBoardSongStory)
COMPONENT(UIStoryBoardHiddenBackgroundStory)
COMPONENT(UIStoryBoardFinaleStory)

Task<> AUIStoryBoardEpisode::PlayStoryAsync() {
    return BasicStoryPlayAsync([this](std::stop_token stop) { return TellAsync(stop); });
}

// The table has to be there first, since GetStoryTask looks up its lines in it. The ending, which
// has its own PlayStoryAsync, also comes through here.
Task<> AUIStoryBoardEpisode::TellAsync(std::stop_token stop) {
    co_await LoadTableAsync();
    co_await GetStoryTask(stop);
}

// Both ends count: 1, 3 and "2." show 2.1, 2.2 and 2.3. If last is below first, nothing is shown,
// so an empty part needs no check by the caller.
Task<> AUIStoryBoardEpisode::ShowLinesAsync(int first, int last, std::string keyPrefix, std::stop_token) {
    for (int line = first; line <= last; ++line) co_await ShowLineAsync(keyPrefix + std::to_string(line));
}

// --- A song's story ------------------------------------------------------------------------------------------------------------------

Task<> UIStoryBoardSongStory::GetStoryTask(std::stop_token stop) {
    if (CoverComesWithTheMusic_) {
        co_await engine::WhenAll{FadeInAudioAsync(ThemeAudioClip_, 1, stop), CoverAsync(0, 1, 0.5f, stop)};
        co_await engine::Delay(1000);
        co_await ShowLineAsync(1);
    } else {
        co_await engine::WhenAll{FadeInAudioAsync(ThemeAudioClip_, 1, stop), ShowLineAsync(1)};
    }
    for (int line = 2; line <= LineCount_; ++line)
        co_await engine::WhenAll{line == UncoverLine_ ? CoverAsync(1, 0, UncoverSeconds_, stop) : Task<>(), ShowLineAsync(line),
                                 line == UnlockLine_ ? AppleUnlockEffectAsync(1, UnlockAudioClip_) : Task<>()};
    if (!MusicStaysAtTheEnd_) co_await FadeOutAudioAsync(1, stop);
}

Task<> UIStoryBoardSongStory::CoverAsync(float startAlpha, float endAlpha, float seconds, std::stop_token stop) {
    // The overlay must be active for the fade to be seen. It is switched off again only after
    // fading to exactly 0, which the caller passes as a literal; after a fade to 1 it stays on and
    // keeps covering.
    BlackOverlay_->Object().SetActive(true);
    co_await engine::Animate(
        this, seconds, [=, this](float progress) { BlackOverlay_->Color.A = std::lerp(startAlpha, endAlpha, progress); },
        engine::StepClock::Unscaled, stop);
    if (endAlpha == 0) BlackOverlay_->Object().SetActive(false);
}

// --- A hidden background -------------------------------------------------------------------------------------------------------------

Task<> UIStoryBoardHiddenBackgroundStory::PlayStoryAsync() {
    co_await AUIStoryBoardEpisode::PlayStoryAsync();
    // Without a writer there is no letter and LeaveLetter isn't called. The player gets a notice
    // only if a letter was due and couldn't be written.
    if (!LetterWriter_ || LeaveLetter()) co_return;
    co_await NoticeMenu::DisplayAsync(TextManager::GetParsedTextByKey("UIStoryBoard_Letter_NotStored"));
}

/// False where there is no room for it: the story can be seen again, and then it is left after all.
bool UIStoryBoardHiddenBackgroundStory::LeaveLetter() const {
    // Only a FileError is logged and turned into false; any other exception goes on to the caller.
    try {
        LetterWriter_->WriteFile();
        return true;
    } catch (const engine::FileError&) {
        engine::Log::Failure(LetterWriter_->PathInArchive, std::current_exception());
        return false;
    }
}

Task<> UIStoryBoardHiddenBackgroundStory::GetStoryTask(std::stop_token stop) {
    co_await engine::WhenAll{FadeInAudioAsync(ThemeAudioClip_, 1, stop), ShowLineAsync(1)};
    co_await ShowLinesAsync(2, LastLineBeforeTheChange_, "", stop);

    // The tool bar stays out of use until the new picture stands and the text box is back.
    ToolBar_->SetInteracterable(false);
    co_await TextBoxController_->HideTextBoxAsync(0.75f, stop);
    co_await engine::Delay(500);
    co_await engine::WhenAll{
        ChangeBackgroundAsync(ParallexEffectData::GetNewParallaxSprite(HiddenBackgroundSprites_), TransitionMode::whiteOverLayFadeInOut, 4),
        ClearGlitchAsync()};
    co_await engine::Delay(500);
    co_await TextBoxController_->DisplayTextBoxAsnyc(0.75f, stop);
    ToolBar_->SetInteracterable(true);

    co_await ShowLinesAsync(LastLineBeforeTheChange_ + 1, LineCount_, "", stop);
    co_await FadeOutAudioAsync(1, stop);
}

// The parallax effect is enabled only when the two seconds of fading glitch are over, while the
// picture's change may still be running.
Task<> UIStoryBoardHiddenBackgroundStory::ClearGlitchAsync() {
    co_await FadeOutBasicGlitchEffectAsync(2);
    BackgroundController_->SetParallaxEffectEnabled(true);
}

// --- The end of a collection ---------------------------------------------------------------------------------------------------------

static Task<> WaitAsync(int milliseconds, std::stop_token) { co_await engine::Delay(milliseconds); }

// The key prefixes follow the course: "0." opens, "1." is the monologue on the full screen, "2."
// the conversation and "3." the coda in the terminal. A separator goes into the history on each
// side of the monologue.
Task<> UIStoryBoardFinaleStory::GetStoryTask(std::stop_token stop) {
    constexpr float separatorHeight = 30;
    co_await ShowLinesAsync(1, OpeningLines_, "0.", stop);
    AddLineHistory(separatorHeight);
    co_await FullScreenTextDisplayer_->DisplayAsync(1, stop);
    // The box needs 0.75 seconds, but the wait beside it stretches this step to at least 1.5.
    co_await engine::WhenAll{TextBoxController_->HideTextBoxAsync(0.75f, stop), WaitAsync(1500, stop)};

    co_await ShowMonologueAsync(stop);
    // Changed with a duration of 0 while the full-screen text is still up; hiding that text in the
    // next step then reveals the new picture.
    if (!NewBackgroundSprites_.empty())
        co_await ChangeBackgroundAsync(ParallexEffectData::GetNewParallaxSprite(NewBackgroundSprites_), TransitionMode::FadeInOut, 0);
    co_await engine::WhenAll{BeginThemeAsync(stop), FullScreenTextDisplayer_->HideAsync(1.5f, stop),
                             AppleUnlockEffectAsync(0, nullptr, stop)};

    AddLineHistory(separatorHeight);
    co_await TextBoxController_->DisplayTextBoxAsnyc(0.75f, stop);
    co_await ShowLinesAsync(1, ConversationLines_, "2.", stop);
    if (CodaLines_ > 0) {
        co_await TextBoxController_->HideTextBoxAsync(0.75f, stop);
        co_await ShowCodaAsync(stop);
    }
    co_await FadeOutAudioAsync(1, stop);
    // The same check as above, so the terminal is closed exactly when ShowCodaAsync opened it, and
    // only after the music has faded.
    if (CodaLines_ > 0) co_await TerminalDisplay_->PlayCloseAnimationAsync(0.5f, true);
}

// The list of sounds sets the number of sentences: entry i belongs to the text "1." followed by i
// + 1. A page holds six, so 13 sentences turn the page before the 7th and the 13th and fill three
// pages.
Task<> UIStoryBoardFinaleStory::ShowMonologueAsync(std::stop_token stop) {
    constexpr std::size_t sentencesOnPage = 6;
    for (std::size_t i = 0; i < Monologue_SFX_.size(); ++i) {
        if (i > 0 && i % sentencesOnPage == 0) {
            co_await FullScreenTextDisplayer_->ResetPage(0.5f, PagesTurnWithSound_, stop);
            if (!PagesTurnWithSound_) co_await engine::Delay(750); // a silence instead
        }
        co_await DisplayFullScreenTextAsync(Table_.GetParsedTextByKey("1." + std::to_string(i + 1)), Monologue_SFX_[i], stop);
    }
}

// Returns only after the click that follows the finished text, so the loop in ShowMonologueAsync
// moves at the reader's pace.
Task<> UIStoryBoardFinaleStory::DisplayFullScreenTextAsync(std::string displayText, Clip sfx, std::stop_token stop) {
    AudioManager::Instance->PlayOneShotChannel(AudioChannel::Music, sfx);
    AddToTextHistory(displayText);
    co_await FullScreenTextDisplayer_->DisplayTextAsync(displayText, false);
    co_await GenericUIStoryBoardFullScreenTextDisplayer::GetWaitForClickTask(stop);
}

Task<> UIStoryBoardFinaleStory::BeginThemeAsync(std::stop_token) {
    // Runs beside the 1.5 seconds in which the full-screen text is hidden, so the theme enters
    // before that text has quite gone.
    co_await engine::Delay(1000);
    co_await FadeInAudioAsync(ThemeAudioClip_, 0);
}

// Leaves the terminal open at the end; GetStoryTask closes it.
Task<> UIStoryBoardFinaleStory::ShowCodaAsync(std::stop_token) {
    co_await TerminalDisplay_->PlayOpenAnimationAsync(0.5f, true);
    for (int line = 1; line <= CodaLines_; ++line)
        co_await TerminalDisplay_->DisplayTextAsync(Table_.GetParsedTextByKey("3." + std::to_string(line)),
                                                    TerminalScrollDisplay::TerminalTextType::Normal, 0.4f, true, true, true);
}

} // namespace QuorBrindlex
