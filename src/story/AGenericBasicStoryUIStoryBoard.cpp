/*
 * Frames a story and offers the tools its script is written with. BasicStoryPlayAsync opens the
 * curtain, runs the script until it ends or is skipped, closes the curtain and records the story
 * as seen. A stop token links the skip button to the script and to the fades that accept it. The
 * Music channel is shared by the menu's music, the noise and whatever the script plays, so the
 * original clip is remembered on opening and restored on closing. Toolbar, background and text box
 * are separate controllers, brought into step here.
 */
#include "story/AGenericBasicStoryUIStoryBoard.h"

#include "core/player/PlayerData.h"
#include "engine/base/Random.h"
#include "engine/task/Waits.h"
#include "foundation/TimeExtension.h"
#include "online/PlayerProgressAnalyticsTracker.h"
#include "story/UIStoryBoardCommonSFXLibrary.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <numeric>

namespace QuorBrindlex {

DATA_READER(AGenericBasicStoryUIStoryBoard)

using engine::StepClock;
using EffectType = GenericUIStoryBoardBackgroundController::EffectType;
using SFXType = UIStoryBoardCommonSFXLibrary::SFXType;

// --- The frame of every story --------------------------------------------------------------------------------------------------------

Task<> AGenericBasicStoryUIStoryBoard::BasicStoryPlayAsync(std::function<Task<>(std::stop_token)> getStoryTask) {
    // Only the middle part can be skipped; opening and closing take no token and run in full. The
    // object is deactivated last, because the closing animation still needs it.
    co_await OpenAsync();
    const bool skipped = co_await RaceWithSkipAsync([=, this](std::stop_token stop) { return RunScriptAsync(getStoryTask, stop); });
    co_await CloseAsync();
    Remember(skipped);
    Object().SetActive(false);
}

Task<bool> AGenericBasicStoryUIStoryBoard::RaceWithSkipAsync(std::function<Task<>(std::stop_token)> getStoryTask) {
    // Copies of a stop_source share one state, so the copy held by the toolbar's callback stops
    // the same story whose token the script receives.
    std::stop_source story;
    ToolBar_->SetUp(this, [story]() mutable { story.request_stop(); });
    // A script that throws is logged and ends here like a finished one, so that the caller still
    // closes the curtain and restores the music.
    const auto outcome = co_await engine::Attempt(getStoryTask(story.get_token()));
    if (outcome.IsFailed()) engine::Log::Error("the story {} broke off: {}", Object().Name, engine::Describe(outcome.Error));
    // A question that is still open is answered first: it would outlive what it asks about.
    ToolBar_->SetInteracterable(false);
    co_await ToolBar_->SkipQuestion();
    if (story.stop_requested()) engine::Log::Info("Skipped Story");
    // Read after the open question was settled, so a skip confirmed just after the script's end
    // still counts as one.
    co_return story.stop_requested();
}

/// Also when it was skipped, or it would come again.
void AGenericBasicStoryUIStoryBoard::Remember(bool userSkipped) {
    PlayerProgressAnalyticsTracker::PlayerFinishedStory(RecordKey_, userSkipped);
    PlayerData::AddToPlayerStatusStringPool(RecordKey_);
}

// Toolbar and background start invisible, so nothing shows before the curtain does. The background
// appears through the loading screen's callback, and the toolbar only when noise and curtain are
// both done.
Task<> AGenericBasicStoryUIStoryBoard::OpenAsync() {
    Object().SetActive(true);
    ToolBar_->SetAlpha(0);
    BackgroundController_->SetBackgroundAlpha(0);
    BackgroundController_->AdjustRatio();
    co_await FadeInBasicGlitchEffectAsync(0);
    AudioManager::Instance->PlayOneShotChannel(AudioChannel::UIFX, UIStoryBoardCommonSFXLibrary::GetSFX(SFXType::PageFlip1));
    co_await engine::WhenAll{PlayNoiseAsync(), LoadingScreenDisplayAsync(DisplayLoadingScreenAnimationDurationInSecond)};
    ToolBar_->SetAlpha(1);
}

Task<> AGenericBasicStoryUIStoryBoard::PlayNoiseAsync() {
    // One after the other, since both use the Music channel: the noise clip may replace the menu's
    // only after that has been remembered and faded out.
    co_await FadeOutOriginalAudioAsync(5.f / 3);
    co_await FadeInAudioAsync(UIStoryBoardCommonSFXLibrary::GetSFX(SFXType::WhiteNoise1), 0.5f);
}

Task<> AGenericBasicStoryUIStoryBoard::RunScriptAsync(std::function<Task<>(std::stop_token)> getStoryTask, std::stop_token stop) {
    co_await engine::Delay(500);
    BackgroundController_->SetEffectEnabled(true);
    // The opening noise fades while the text box appears, so the script starts with a silent Music
    // channel and a visible box.
    co_await engine::WhenAll{FadeOutAudioAsync(1.5f, stop), FadeInTextBoxAsync(stop)};
    // The script gets the token and has to heed it itself: a skip requests a stop but doesn't
    // break off a coroutine that ignores it.
    co_await getStoryTask(stop);
    co_await FadeOutTextBoxAsync(stop);
}

Task<> AGenericBasicStoryUIStoryBoard::CloseAsync() {
    ToolBar_->SetAlpha(0);
    AudioManager::Instance->StopChannel(AudioChannel::Music); // a voice would speak on over the menu
    AudioManager::Instance->PlayOneShotChannel(AudioChannel::UIFX, UIStoryBoardCommonSFXLibrary::GetSFX(SFXType::PageFlip2));
    co_await engine::WhenAll{RestoreOriginalAudioAsync(5.f / 3),
                             LoadingScreenFadeInOutAnimationAsync(DisplayLoadingScreenAnimationDurationInSecond)};
}

// --- Looking at the picture alone ----------------------------------------------------------------------------------------------------

Task<> AGenericBasicStoryUIStoryBoard::HideUIForView() {
    co_await TextBoxController_->HideUIForViewAsync(HideUiForViewAnimationDurationInSecond);
    // The flag changes only after the animation, so while the interface is moving it still tells
    // the former state. ShowUIForView does the same.
    IsShowingUI_ = false;
}

Task<> AGenericBasicStoryUIStoryBoard::ShowUIForView() {
    co_await TextBoxController_->ShowUIForViewAsync(HideUiForViewAnimationDurationInSecond);
    IsShowingUI_ = true;
}

// --- What scripts are written with ---------------------------------------------------------------------------------------------------

Task<> AGenericBasicStoryUIStoryBoard::FadeInAudioAsync(Clip newAudioClip, float durationInSeconds, std::stop_token stop) {
    // The Music channel holds one clip, so this replaces whatever was there. The clip loops until
    // it is stopped or replaced.
    auto& manager = *AudioManager::Instance;
    manager.SetChannelAudioClip(AudioChannel::Music, newAudioClip);
    manager.SetChannelLoop(AudioChannel::Music, true);
    manager.PlayChannel(AudioChannel::Music);
    co_await manager.FadeInChannelAsync(AudioChannel::Music, durationInSeconds, stop);
}

Task<> AGenericBasicStoryUIStoryBoard::FadeOutAudioAsync(float durationInSeconds, std::stop_token stop) {
    co_await AudioManager::Instance->FadeOutChannelAsync(AudioChannel::Music, durationInSeconds, stop);
    // The channel is stopped before the volumes are loaded again; the other way round the old clip
    // would be heard once more. Without the reload the next clip would start at the faded volume.
    AudioManager::Instance->StopChannel(AudioChannel::Music);
    AudioManager::Instance->LoadAllChannelVolume();
}

Task<> AGenericBasicStoryUIStoryBoard::FadeOutOriginalAudioAsync(float durationInSeconds) {
    // This has to be read before another clip is set. Calling it again during the story would
    // remember the story's clip as the original.
    OriginalAudioClip_ = AudioManager::Instance->GetChannelAudioClip(AudioChannel::Music);
    co_await FadeOutAudioAsync(durationInSeconds);
}

AGenericBasicStoryUIStoryBoard::Clip AGenericBasicStoryUIStoryBoard::GetRandomTextSFX() {
    constexpr std::array scribbles{SFXType::Scribble1, SFXType::Scribble2, SFXType::Scribble3, SFXType::Scribble4};
    // The upper bound is the array's size, 4, and is itself not drawn, so the index runs from 0 to
    // 3. Another scribble needs only a new entry in the array.
    return UIStoryBoardCommonSFXLibrary::GetSFX(scribbles[std::size_t(engine::Random::Range(0, int(scribbles.size())))]);
}

Task<> AGenericBasicStoryUIStoryBoard::DisplayTextAsync(std::string displayText, std::string nameText, bool allowTextSkip,
                                                        bool waitUntilClick) {
    // The line enters the history before it is shown, so it can be found there while the text is
    // still appearing.
    AddToTextHistory(nameText, displayText);
    co_await TextBoxController_->DisplayTextAsnyc(displayText, nameText, allowTextSkip);
    if (waitUntilClick) co_await TextBoxController_->GetWaitForClickTask();
}

Task<> AGenericBasicStoryUIStoryBoard::FadeOutTextBoxAsync(std::stop_token stop) {
    co_await TextBoxController_->HideTextBoxAsync(0.75f, stop);
    // This pause takes no token, so it lasts its half second after a skip too.
    co_await engine::Delay(500);
}

Task<> AGenericBasicStoryUIStoryBoard::FadeInBasicGlitchEffectAsync(float durationInSecond, std::stop_token stop) {
    // The effect is enabled before the strength rises, and its counterpart disables it only after
    // the strength has fallen; otherwise the fade would not be seen.
    BackgroundController_->SetEffectEnabled(true);
    co_await SetGlitchOverTimeAsync(0, 1, durationInSecond, stop);
}

Task<> AGenericBasicStoryUIStoryBoard::FadeOutBasicGlitchEffectAsync(float durationInSecond, std::stop_token stop) {
    co_await SetGlitchOverTimeAsync(1, 0, durationInSecond, stop);
    BackgroundController_->SetEffectEnabled(false);
}

Task<> AGenericBasicStoryUIStoryBoard::SetGlitchOverTimeAsync(float start, float end, float durationInSecond, std::stop_token stop) {
    // Strength 1 means 0.05 glitch, 0.8 gray and 0.5 jitter. Halfway through a fade in, strength
    // is 0.5, which gives 0.025, 0.4 and 0.25. The unscaled clock keeps the fade independent of
    // the game's time scale.
    co_await engine::Animate(
        this, durationInSecond,
        [=, this](float progress) {
            const float strength = std::lerp(start, end, progress);
            BackgroundController_->ApplyEffect(EffectType::GlitchIntensity, 0.05f * strength);
            BackgroundController_->ApplyEffect(EffectType::GrayScale, 0.8f * strength);
            BackgroundController_->ApplyEffect(EffectType::ScanLineJitter, 0.5f * strength);
        },
        StepClock::Unscaled, stop);
}

Task<> AGenericBasicStoryUIStoryBoard::AppleUnlockEffectAsync(float durationInSecond, Clip unlockAudioClip, std::stop_token stop) {
    // The sound is started and not waited for: the glitch fades while it plays, and a sound longer
    // than the fade goes on after this returns.
    AudioManager::Instance->PlayOneShotChannel(AudioChannel::Music, unlockAudioClip);
    co_await FadeOutBasicGlitchEffectAsync(durationInSecond, stop);
}

Task<> AGenericBasicStoryUIStoryBoard::ChangeBackgroundAsync(std::shared_ptr<ParallexEffectData> newBackgroundSprite, TransitionMode mode,
                                                             float durationInSecond) {
    // The toolbar is locked while the picture changes, so that nothing can be opened from it in
    // between.
    ToolBar_->SetInteracterable(false);
    co_await BackgroundController_->ChangeBackgroundAsync(newBackgroundSprite, mode, durationInSecond);
    ToolBar_->SetInteracterable(true);
}

// Switches noise and effect on and off together at random intervals that fill the given duration.
// The token has no name and is not used, so a flash that has begun runs to its end.
Task<> AGenericBasicStoryUIStoryBoard::FlashAsync(float durationInSeconds, int glitchTime, std::stop_token) {
    const auto show = [this](bool on) {
        if (on) AudioManager::Instance->PlayChannel(AudioChannel::Music);
        else AudioManager::Instance->StopChannel(AudioChannel::Music);
        BackgroundController_->SetEffectEnabled(on);
    };
    // Two parts for each flash, one on and one off. For glitchTime 2 and one second, draws of 0.2,
    // 0.6, 0.4 and 0.8 sum to 2 and become waits of 100, 300, 200 and 400 ms. The lower limit on
    // the sum prevents a division by zero if every draw is 0.
    std::vector<float> parts(std::size_t(std::max(glitchTime, 0)) * 2);
    std::ranges::generate(parts, [] { return engine::Random::Value(); });
    const float sum = std::max(std::accumulate(parts.begin(), parts.end(), 0.f), 1e-6f);

    AudioManager::Instance->SetChannelAudioClip(AudioChannel::Music, UIStoryBoardCommonSFXLibrary::GetSFX(SFXType::WhiteNoise1));
    AudioManager::Instance->SetChannelLoop(AudioChannel::Music, true);
    bool on = true;
    for (const float part : parts) {
        // exchange hands over the present state and flips it for the next round, so the first part
        // is on and the last is off.
        show(std::exchange(on, !on));
        co_await engine::Delay(TimeExtension::SecondToMillieSecond(part * durationInSeconds / sum));
    }
    // It ends switched on, also when glitchTime is 0 or less and the loop has no parts. The noise
    // then loops until the script fades or stops it.
    show(true);
}

// --- Curtain -------------------------------------------------------------------------------------------------------------------------

Task<> AGenericBasicStoryUIStoryBoard::LoadingScreenDisplayAsync(float durationInSeconds) {
    // The background is shown from within the animation and not before it, so the curtain decides
    // the moment.
    return LoadingScreenController_->PlayDisplayAnimationAsync(durationInSeconds, [this] { BackgroundController_->SetBackgroundAlpha(1); });
}

Task<> AGenericBasicStoryUIStoryBoard::LoadingScreenFadeInOutAnimationAsync(float durationInSeconds) {
    return LoadingScreenController_->PlayDisplayAnimationAsync(durationInSeconds, [this] { HideAll(); });
}

Task<> AGenericBasicStoryUIStoryBoard::LoadingScreenFadeInAnimationAsync(float durationInSeconds) {
    // Unlike the function above, this uses the controller's closing fade in; both clear the story
    // away through HideAll.
    return LoadingScreenController_->PlayCloseFadeInAnimationAsync(durationInSeconds, [this] { HideAll(); });
}

// Clears everything the story shows, whatever state a skip left it in. It doesn't touch the audio,
// which CloseAsync handles itself.
void AGenericBasicStoryUIStoryBoard::HideAll() {
    BackgroundController_->SetBackgroundAlpha(0);
    TextBoxController_->Hide();
    Pages_->SetActive(false);
    ToolBar_->Object().SetActive(false); // with what it has opened
}

} // namespace QuorBrindlex
