/*
 * Plays two stories in terminals laid over a darkened screen. The entry into the ending thanks the
 * player ever faster, reports progress, floods the screen with errors and then changes to the
 * ending's scene, so it closes nothing behind it. The other story lets two terminals take turns,
 * closes them, clears the overlay and records that it was seen. Both need their text table loaded
 * before the first text is shown.
 */
#include "story/TerminalStoryBoards.h"

#include "core/audio/AudioManager.h"
#include "core/player/PlayerData.h"
#include "engine/base/Format.h"
#include "engine/base/Random.h"
#include "engine/scene/ComponentClass.h"
#include "engine/task/Routine.h"
#include "engine/task/Waits.h"
#include "engine/text/TextTag.h"
#include "story/MainStoryStoryBoardAccessor.h"

#include <cmath>

namespace QuorBrindlex {

DATA_READER(ATerminalStoryBoard)
COMPONENT(UiStoryBoardVersion1_0EndingEntryStoryBoard)
COMPONENT(UIStoryBoardSoundOfSilenceSkyFirstClickStoryController)

static float ShortMoment() { return engine::Random::Value() * 0.25f; }

// Starts from the alpha that the overlay has at the call, copied into start, so the same method
// darkens and clears: from 0 to 0.3 it stands at 0.15 halfway, and a target of 0 takes it away.
Task<> ATerminalStoryBoard::DarkenAsync(float alpha) {
    return engine::Animate(
        this, 0.3f, [=, this, start = Overlay_->Color.A](float progress) { Overlay_->Color.A = std::lerp(start, alpha, progress); },
        engine::StepClock::Unscaled);
}

// --- The way into the ending ---------------------------------------------------------------------------------------------------------

Task<> UiStoryBoardVersion1_0EndingEntryStoryBoard::PlayStoryAsync() {
    co_await LoadTableAsync();
    // Terminal 0 holds the thanks, terminal 1 the report, and those from 2 on the errors. The
    // checked access with at throws if one of the first two is absent.
    co_await engine::WhenAll{TerminalDisplays_.at(0)->PlayOpenAnimationAsync(0.5f, true), DarkenAsync(0.3f)};
    co_await ThankAsync(5, TextType::Normal, true);
    // The music fades during the sixth thanks, and the seventh waits for both to finish.
    co_await engine::WhenAll{ThankAsync(1, TextType::Normal, true), SilenceMusicAsync()};
    co_await ThankAsync(1, TextType::Normal, true);
    co_await ThankAsync(3, TextType::Warning, true);
    co_await ThankAsync(9, TextType::Error, false);
    co_await ReportAsync();

    // The five error lines are started without being awaited, so they run while their terminal
    // opens. Only the opening holds up the loop.
    for (std::size_t i = 2; i < TerminalDisplays_.size(); ++i) {
        for (int line = 0; line < 5; ++line)
            engine::Start(TerminalDisplays_[i]->DisplayTextAsync(Table_.GetParsedTextByKey("0.3"), TextType::Error, 0, true, false, false));
        // Each terminal takes its time from the table, and those past its end keep the last value:
        // i = 2 gives 0.25, i = 6 gives 0.2, and i = 9 or more gives 0.08.
        static constexpr float openSeconds[] = {0.25f, 0.25f, 0.25f, 0.25f, 0.2f, 0.15f, 0.1f, 0.08f};
        co_await TerminalDisplays_[i]->PlayOpenAnimationAsync(openSeconds[std::min(i - 2, std::size(openSeconds) - 1)], true);
    }
    co_await engine::Delay(100);
    co_await MainStoryStoryBoardAccessor::LoadVersion1_0EndingAsync(true, SceneNames::StartMenu);
}

/// The first three times it takes its time.
Task<> UiStoryBoardVersion1_0EndingEntryStoryBoard::ThankAsync(int times, TextType type, bool waitForClick) {
    // The player's name goes in without the meaning of its tags, so that markup typed into a name
    // is shown as plain text.
    const std::string thanks =
        engine::FormatText(Table_.GetParsedTextByKey("Thank_You_Text"), engine::WithoutTagMeaning(PlayerData::Name()));
    // Thanked_ counts across calls: the first call of five has three slow texts and two quick
    // ones, and all later calls are quick.
    for (int i = 0; i < times; ++i)
        co_await TerminalDisplays_.at(0)->DisplayTextAsync(thanks, type, Thanked_++ < 3 ? 0.4f : ShortMoment(), true, true, waitForClick);
}

Task<> UiStoryBoardVersion1_0EndingEntryStoryBoard::ReportAsync() {
    // Makes 22 lines in all: 8 of the first text, 11 steps of progress and 3 of the last text.
    std::vector<std::string> lines(8, Table_.GetParsedTextByKey("0.1"));
    for (const int percent : {1, 5, 13, 23, 29, 37, 59, 79, 83, 97, 100})
        lines.push_back(engine::FormatText(Table_.GetParsedTextByKey("Mainframe_Progress_Text"), percent));
    lines.insert(lines.end(), 3, Table_.GetParsedTextByKey("0.2"));

    co_await TerminalDisplays_.at(1)->PlayOpenAnimationAsync(0.25f, true);
    for (const std::string& line : lines)
        co_await TerminalDisplays_[1]->DisplayTextAsync(line, TextType::Warning, ShortMoment(), true, true, false);
}

Task<> UiStoryBoardVersion1_0EndingEntryStoryBoard::SilenceMusicAsync() {
    co_await AudioManager::Instance->FadeOutChannelAsync(AudioChannel::Music, 1);
    // The channel is stopped before the volumes are loaded again, so the faded music isn't heard
    // once more.
    AudioManager::Instance->StopChannel(AudioChannel::Music);
    AudioManager::Instance->LoadAllChannelVolume();
}

// --- The sound of silence ------------------------------------------------------------------------------------------------------------

Task<> UIStoryBoardSoundOfSilenceSkyFirstClickStoryController::PlayStoryAsync() {
    co_await engine::WhenAll{DarkenAsync(0.3f), Terminal1Display_->PlayOpenAnimationAsync(0.5f, true)};
    co_await LoadTableAsync();
    // The list sets the order of the talk, and the first character of a key picks the terminal.
    // The second terminal opens just before its first line, "2-1".
    for (const char* key : {"1-1", "2-1", "1-2", "1-3", "2-2", "2-3", "1-4", "2-4"}) {
        if (std::string_view(key) == "2-1") co_await Terminal2Display_->PlayOpenAnimationAsync(0.5f, true);
        const auto& terminal = key[0] == '1' ? Terminal1Display_ : Terminal2Display_;
        co_await terminal->DisplayTextAsync(Table_.GetParsedTextByKey(key), TextType::Normal, 0.4f, true, true, true);
    }
    co_await engine::WhenAll{DarkenAsync(0), Terminal1Display_->PlayCloseAnimationAsync(0.5f, true),
                             Terminal2Display_->PlayCloseAnimationAsync(0.5f, true)};
    // Recorded only after all lines were shown and both terminals closed.
    PlayerData::AddToPlayerStatusStringPool(RecordKey_);
}

} // namespace QuorBrindlex
