#pragma once

#include "core/audio/AudioManager.h"
#include "story/AGenericUIStoryBoard.h"
#include "story/GenericUIStoryBoardBackgroundController.h"
#include "story/GenericUIStoryBoardLoadingScreenController.h"
#include "story/GenericUITopToolBar.h"
#include "story/UIStoryBoardTextBoxController.h"

#include <functional>
#include <stop_token>
#include <string>

namespace QuorBrindlex {

/// What nearly all stories have in common: they open behind a curtain, with the menu's music fading into noise; their script runs; they
/// close the same way and are remembered under their key, also when they were skipped. An episode is a subclass whose `PlayStoryAsync`
/// gives its script to `BasicStoryPlayAsync`, written with the operations below. Skipping stops what has the script's token.
class AGenericBasicStoryUIStoryBoard : public AGenericUIStoryBoard {
public:
    Task<> HideUIForView() override;
    Task<> ShowUIForView() override;

protected:
    using Clip = AudioManager::Clip;
    using TransitionMode = GenericUIStoryBoardBackgroundController::TransitionMode;
    static constexpr float DisplayLoadingScreenAnimationDurationInSecond = 2.5f;

    Task<> BasicStoryPlayAsync(std::function<Task<>(std::stop_token)> getStoryTask);
    // For stories with a frame of their own.
    /// Runs the script until its end or until the player skips it, and says whether that was so.
    Task<bool> RaceWithSkipAsync(std::function<Task<>(std::stop_token)> getStoryTask);
    void Remember(bool userSkipped);

    // --- Sound, on the music channel ---
    Task<> FadeInAudioAsync(Clip newAudioClip, float durationInSeconds, std::stop_token stop = {});
    Task<> FadeOutAudioAsync(float durationInSeconds, std::stop_token stop = {});
    /// Remembers the menu's music, which can come back as often as a script likes.
    Task<> FadeOutOriginalAudioAsync(float durationInSeconds);
    Task<> RestoreOriginalAudioAsync(float durationInSeconds) { return FadeInAudioAsync(OriginalAudioClip_, durationInSeconds); }
    /// One of the scribbles.
    static Clip GetRandomTextSFX();

    // --- Words ---
    /// With `waitUntilClick` it ends at the player's next tap after the line is complete.
    Task<> DisplayTextAsync(std::string displayText, std::string nameText = "", bool allowTextSkip = true, bool waitUntilClick = true);
    Task<> FadeInTextBoxAsync(std::stop_token stop = {}) { return TextBoxController_->DisplayTextBoxAsnyc(0.75f, stop); }
    Task<> FadeOutTextBoxAsync(std::stop_token stop = {});

    // --- Picture ---
    Task<> FadeInBasicGlitchEffectAsync(float durationInSecond, std::stop_token stop = {});
    Task<> FadeOutBasicGlitchEffectAsync(float durationInSecond, std::stop_token stop = {});
    /// What a finished song opens: the picture becomes clear.
    Task<> AppleUnlockEffectAsync(float durationInSecond, Clip unlockAudioClip, std::stop_token stop = {});
    Task<> ChangeBackgroundAsync(std::shared_ptr<ParallexEffectData> newBackgroundSprite, TransitionMode mode, float durationInSecond);
    /// The noise and the glitch come and go; at the end they are there.
    Task<> FlashAsync(float durationInSeconds, int glitchTime, std::stop_token stop = {});

    // --- Curtain ---
    Task<> LoadingScreenDisplayAsync(float durationInSeconds);
    Task<> LoadingScreenFadeInOutAnimationAsync(float durationInSeconds);
    Task<> LoadingScreenFadeInAnimationAsync(float durationInSeconds);

    Ref<GenericUITopToolBar> ToolBar_;
    Ref<GenericUIStoryBoardLoadingScreenController> LoadingScreenController_;
    Ref<UIStoryBoardTextBoxController> TextBoxController_;
    Ref<GenericUIStoryBoardBackgroundController> BackgroundController_;
    Ref<SceneObject> Pages_; // what the episode shows over the picture
    std::string RecordKey_;
    DATA(AGenericBasicStoryUIStoryBoard, Pages_, ToolBar_, LoadingScreenController_, TextBoxController_, BackgroundController_, RecordKey_)

private:
    Task<> OpenAsync();
    Task<> PlayNoiseAsync();
    Task<> RunScriptAsync(std::function<Task<>(std::stop_token)> getStoryTask, std::stop_token stop);
    Task<> CloseAsync();
    Task<> SetGlitchOverTimeAsync(float start, float end, float durationInSecond, std::stop_token stop);
    void HideAll();

    Clip OriginalAudioClip_;
};

} // namespace QuorBrindlex
