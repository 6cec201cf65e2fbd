/*
 * Takes the player into the ending, tells it in its own scene and leaves again.
 * PlayAppropriateMainStoryAsync plays the entry story if the ending is due, and
 * LoadVersion1_0EndingAsync changes the scene. What should follow the ending crosses that change
 * in the static fields of Version1_0EndingControlData. In the new scene the controller's Run plays
 * the story, then reads those fields to choose between the credits and the next scene.
 */
#include "story/MainStoryStoryBoardAccessor.h"

#include "core/catalogue/ChartMenuInformation.h"
#include "core/catalogue/LockConditionMethodIdentifier.h"
#include "core/player/PlayerData.h"
#include "core/player/PlayerProgressInformation.h"
#include "core/settings/StreamerMode.h"
#include "engine/base/Format.h"
#include "engine/platform/Window.h"
#include "engine/scene/ComponentClass.h"
#include "engine/scene/LoadTemplate.h"
#include "engine/task/Waits.h"
#include "online/PlayerProgressAnalyticsTracker.h"
#include "stage/PreStageData.h"
#include "stage/SpecialSongAccessor.h"
#include "story/UIStoryBoardUIPlayer.h"
#include "ui/LoadingScreen.h"
#include "ui/NoticeMenu.h"

#include <cmath>

namespace QuorBrindlex {

COMPONENT(UIStoryBoardVersion1_0StoryController)
COMPONENT(UIStoryBoardVersion1_0EndingUIStoryBoard)

static constexpr auto Cover = LoadingScreenMode::ErrorBlackFade;

// --- MainStoryStoryBoardAccessor -----------------------------------------------------------------------------------------------------

bool MainStoryStoryBoardAccessor::ShouldPlayMainStoryEnding1() {
    return PlayerStoryProgress::PlayerFinishedVerodIzadizovChapter() && !PlayerStoryProgress::PlayerFinishedVerion1Ending();
}

Task<bool> MainStoryStoryBoardAccessor::PlayAppropriateMainStoryAsync(Ref<UIStoryBoardUIPlayer> storyBoardUIPlayer) {
    // Leaves before any template is loaded, so a call at the wrong time costs no more than this
    // check.
    if (!ShouldPlayMainStoryEnding1()) co_return false;
    co_await storyBoardUIPlayer->PlayStoryBoardAsync(
        co_await engine::LoadTemplateAsync("StoryBoard/Version1.0-Ending-Entry-StoryBoard.json"));
    co_return true;
}

Task<> MainStoryStoryBoardAccessor::LoadVersion1_0EndingAsync(bool playCreditSongAfter, std::string nextSceneName) {
    // Static fields outlive the scene that is being left. Both are set before the load, so the
    // controller finds them whenever it gets to them. Nothing here resets them afterwards, which
    // is why each call has to give both values.
    Version1_0EndingControlData::PlayCreditSongAfter = playCreditSongAfter;
    Version1_0EndingControlData::NextSceneName = nextSceneName;
    co_await LoadingScreen::LoadSceneFromAddressableAsync("StoryScene/Verion1.0EndingScene.json", true, 0.75f, Cover);
}

// --- The ending's scene --------------------------------------------------------------------------------------------------------------

Task<> UIStoryBoardVersion1_0StoryController::Run() {
    // The named object lives in the coroutine's frame, so it holds until Run ends, through the
    // credits' loading and the way out. An unnamed one would be gone at the end of this statement.
    const engine::Window::Awake awake; // to read and listen
    if (LoadingScreen::Instance)
        co_await LoadingScreen::PlayLoadingAnimationAsync(LoadingScreen::Entry::Enter, 1.5f, LoadingScreenMode::Center);
    // Nobody may be left in the dark: without the story or the credits the way leads on.
    const auto told = co_await engine::Attempt(StoryBoard_->PlayStoryAsync());
    // Once the notice is done the path is the same as after a story that was told: the credits
    // still get their turn.
    if (told.IsFailed()) co_await NoticeMenu::DisplayFailureAsync("the ending", told.Error);
    if (Version1_0EndingControlData::PlayCreditSongAfter) {
        const auto credits = co_await engine::Attempt(PlayCreditsAsync());
        // Success means that PlayCreditsAsync has already changed to the Stage scene. Going on
        // from here would load NextSceneName on top of it.
        if (!credits.IsFailed()) co_return;
        co_await NoticeMenu::DisplayFailureAsync("the credits", credits.Error);
    }
    const auto left = co_await engine::Attempt(
        LoadingScreen::LoadSceneWithTransitionAsync(Version1_0EndingControlData::NextSceneName, true, 1.5f, Cover));
    // The last resort if the wanted scene can't be loaded. The entry story passes StartMenu as the
    // next scene, and then this is a second try at the same one. This load is not wrapped in
    // Attempt, so its own failure ends Run.
    if (left.IsFailed()) co_await LoadingScreen::LoadSceneWithTransitionAsync(SceneNames::StartMenu, true, 1.5f, Cover);
}

Task<> UIStoryBoardVersion1_0StoryController::PlayCreditsAsync() {
    // The credits are played on the chart the player has used most, provided the check below
    // accepts its name. Any other name, or none at all, gives Hard.
    const std::string chart = PlayerData::GetMostPlayedChartName().value_or("");
    const bool isCommon = ChartMenuInformation::CommonChartName::IsHardOrMediumOrEasy(chart);
    // The inner call fetches the stage's data and the outer one stores it. Both are awaited before
    // the scene changes, so Stage isn't entered while its data is still on the way.
    co_await PreStageDataHolder::SetDataAsync(
        co_await SpecialSongAccessor::GetVersion1_0CreditPreStageDataAsync(isCommon ? chart : ChartMenuInformation::CommonChartName::Hard));
    co_await LoadingScreen::LoadSceneWithTransitionAsync(SceneNames::Stage, true, 1.5f, Cover);
}

// --- The ending's story --------------------------------------------------------------------------------------------------------------

Task<> UIStoryBoardVersion1_0EndingUIStoryBoard::PlayStoryAsync() {
    // Sets the starting picture while the loading screen still covers it: no tool bar, a
    // background at alpha 0, and the glitch at a jitter of 0.5. The first ChangeGlitchAsync of the
    // story starts at the same 0.5, so the effect doesn't jump there.
    Object().SetActive(true);
    ToolBar_->SetAlpha(0);
    BackgroundController_->AdjustRatio();
    BackgroundController_->SetBackgroundAlpha(0);
    BackgroundController_->SetEffectEnabled(true);
    BackgroundController_->ApplyEffect(DigitalGlitchSpriteController::EffectType::ScanLineJitter, 0.5f);
    co_await engine::WhenAll{FadeOutOriginalAudioAsync(1), LoadingScreenDisplayAsync(1)};
    ToolBar_->SetAlpha(1);

    // TellAsync loads the text table and then calls GetStoryTask. Whichever side wins the race,
    // the steps below run, so a skipped ending closes in the same way as one that was heard to the
    // end.
    const bool skipped = co_await RaceWithSkipAsync([this](std::stop_token stop) { return TellAsync(stop); });

    ToolBar_->SetAlpha(0);
    co_await LoadingScreenController_->PlayCloseFadeInAnimationAsync(2);
    co_await FadeOutAudioAsync(1);
    // Comes last, so an ending that fails on the way never gets here.
    Remember(skipped);
}

// The script of the ending, step by step. A line's key is its part and its number, and each
// WhenAll lets the script go on when its slowest member is done. Parts are cut into ranges where a
// picture changes with a line, so the ranges of a part must join without gaps: part 6 runs 1, 2, 3
// to 5, 6, 7, and 8 to 9.
Task<> UIStoryBoardVersion1_0EndingUIStoryBoard::GetStoryTask(std::stop_token) {
    using Character = CharacterNamesAccessor::CharacterEnum;
    const std::string unknown = CharacterNamesAccessor::GetCharacterName(Character::Unknown),
                      tolu = CharacterNamesAccessor::GetCharacterName(Character::Tolu);

    co_await engine::WhenAll{FadeInAudioAsync(ThemeAudioClip_, 1), FadeInTextBoxAsync(), SayAsync("", "0", 1, 1)};
    co_await SayAsync("", "0", 2, 6);
    co_await engine::WhenAll{FadeOutTextBoxAsync(), ChangeBackgroundAsync(ParallexEffectData::GetNewParallaxSprite({Far_Shot_Sprite_}),
                                                                          TransitionMode::BlackOverLayFadeInOut, 3.5f)};
    co_await FadeInTextBoxAsync();
    co_await SayAsync(unknown, "1", 1, 9);

    // She wakes up.
    co_await engine::WhenAll{TextBoxController_->HideTextBoxAsync(0.75f), PChangeBackgroundAsync(Tolu_CC_Sprite_, 0.5f),
                             ChangeGlitchAsync(0.5f, 0.3f, 0)};
    co_await engine::Delay(750);
    // From both eyes closed, over one open, to both open, with a pause after each of the first two
    // pictures.
    co_await PChangeBackgroundAsync(Tolu_OC_Sprite_, 0.5f);
    co_await engine::Delay(750);
    co_await PChangeBackgroundAsync(Tolu_OO_Sprite_, 0.25f);
    co_await engine::WhenAll{TextBoxController_->DisplayTextBoxAsnyc(0.75f), SayAsync(unknown, "2", 1, 1)};
    // Still part 2, but from its second line on the speaker has her name: 2.1 was said by the
    // unknown one.
    co_await SayAsync(tolu, "2", 2, 6);

    co_await PChangeBackgroundAsync(Tolu_CO_Sprite_, 0.25f);
    co_await SayAsync(tolu, "3", 1, 2);
    co_await PChangeBackgroundAsync(Tolu_OO_Sprite_, 0.25f);
    co_await SayAsync(tolu, "4", 1, 4);
    co_await PChangeBackgroundAsync(Tolu_CC_Sprite_, 0.25f);
    co_await SayAsync(tolu, "5", 1, 4);

    co_await engine::WhenAll{PChangeBackgroundAsync(Tolu_OC_Sprite_, 0.25f), SayAsync(tolu, "6", 1, 1)};
    co_await engine::WhenAll{SayAsync(tolu, "6", 2, 2), PChangeBackgroundAsync(Tolu_OO_Sprite_, 0.25f)};
    co_await SayAsync(tolu, "6", 3, 5);
    co_await engine::WhenAll{PChangeBackgroundAsync(Tolu_CO_Sprite_, 0.25f), SayAsync(tolu, "6", 6, 6)};
    // The jitter rises again from 0.3, the value at which the waking scene left it, and for the
    // first time the intensity leaves 0.
    co_await engine::WhenAll{PChangeBackgroundAsync(Far_Shot_Sprite_, 0.25f), SayAsync(tolu, "6", 7, 7),
                             ChangeGlitchAsync(0.3f, 0.5f, 0.01f)};
    co_await SayAsync(tolu, "6", 8, 9);
    co_await FadeOutTextBoxAsync();
    co_await engine::Delay(200);
}

/// Lines that speak of the player's device have a place for its name.
Task<> UIStoryBoardVersion1_0EndingUIStoryBoard::SayAsync(std::string speaker, std::string part, int first, int last) {
    for (int line = first; line <= last; ++line)
        co_await DisplayTextAsync(
            engine::FormatText(Table_.GetParsedTextByKey(part + "." + std::to_string(line)), SystemInfoHelper::DeviceIdentifier()),
            speaker);
}

// Makes a parallax sprite with a single layer and passes on the task of ChangeBackgroundAsync,
// without being a coroutine itself.
Task<> UIStoryBoardVersion1_0EndingUIStoryBoard::PChangeBackgroundAsync(Picture newBackground, float durationInSecond) {
    return ChangeBackgroundAsync(ParallexEffectData::GetNewParallaxSprite({newBackground}), TransitionMode::FadeInOut, durationInSecond);
}

// Moves the jitter between two values and the intensity from 0 up to its end. With 0.3, 0.5 and
// 0.01, halfway gives a jitter of 0.4 and an intensity of 0.005; an endIntensity of 0 keeps it at
// 0 all along.
Task<> UIStoryBoardVersion1_0EndingUIStoryBoard::ChangeGlitchAsync(float startJitter, float endJitter, float endIntensity) {
    using EffectType = DigitalGlitchSpriteController::EffectType;
    // This function returns before the animation is over, so the lambda has to copy the three
    // values; references to them would dangle.
    return engine::Animate(
        this, 0.5f,
        [=, this](float progress) {
            BackgroundController_->ApplyEffect(EffectType::ScanLineJitter, std::lerp(startJitter, endJitter, progress));
            BackgroundController_->ApplyEffect(EffectType::GlitchIntensity, endIntensity * progress);
        },
        engine::StepClock::Unscaled);
}

} // namespace QuorBrindlex
