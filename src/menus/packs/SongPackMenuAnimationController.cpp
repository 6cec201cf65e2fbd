/*
 * Plays the transitions of the song pack screen: entering it, turning to another pack, leaving for
 * the songs and swapping a pack's background. Turning and swapping share a pattern: cover the old
 * picture, change the content, uncover the new one. Content therefore has to change between the
 * two halves. Whoever changes the background also has to tell the pack which one is showing, as
 * ShowPack does itself and PlayChangeBackgroundAnimationAsync leaves to its callback.
 */
#include "menus/packs/SongPackMenuAnimationController.h"

#include "core/audio/AudioManager.h"
#include "engine/scene/ComponentClass.h"
#include "foundation/ColorExtensions.h"
#include "foundation/QuorEasing.h"
#include "ui/LoadingScreen.h"

namespace QuorBrindlex {

COMPONENT(SongPackMenuAnimationController)

using engine::StepClock;
using Transition = ParallaxEffectBackground::Transition;

Task<> SongPackMenuAnimationController::PlayStartAnimationAsnyc() {
    return LoadingScreen::PlayLoadingAnimationAsync(LoadingScreen::Entry::Enter, 0.75f, LoadingScreen::Mode::Center);
}

// --- Another pack --------------------------------------------------------------------------------------------------------------------

Task<> SongPackMenuAnimationController::PlayChangePackAnimationAsync(Pack currentPack, Pack prevPack, Pack nextPack) {
    // 0.3 / 2 gives 0.15 seconds for each half.
    constexpr float half = SelectAnimationDuration / 2;
    AudioManager& audio = *AudioManager::Instance;
    // A label is inactive when there was no neighbour on that side, so it has nothing to play
    // back.
    for (const auto& label : {NextTitle_, PreviousTitle_})
        if (label->Object().IsActiveSelf()) label->PlayReverseStartAnimation();
    // The slowest of the three decides when this ends. If the pixels take longer than 0.15
    // seconds, the screen stays in the middle of the transition until they are there, and ShowPack
    // never runs before them.
    co_await engine::WhenAll{audio.FadeOutChannelAsync(AudioChannel::Music, half),
                             Parallax_->PlayTransition(true, half, Transition::Overlay), currentPack->LoadPixelsAsync()};

    ShowPack(currentPack);
    // The name is read behind a check because the argument is built before ShowNeighbour can look
    // at the pack, which is null at an end without a neighbour.
    ShowNeighbour(*NextTitle_, nextPack, nextPack ? nextPack->Name() + " >>" : "");
    ShowNeighbour(*PreviousTitle_, prevPack, prevPack ? "<< " + prevPack->Name() : "");
    // The clip is exchanged after the fade-out and started before the fade-in, so the old music
    // isn't cut off and the new one begins silently.
    audio.SetChannelAudioClip(AudioChannel::Music, currentPack->SampleAudio());
    audio.PlayChannel(AudioChannel::Music);
    co_await engine::WhenAll{audio.FadeInChannelAsync(AudioChannel::Music, half),
                             Parallax_->PlayTransition(false, half, Transition::Overlay)};
}

void SongPackMenuAnimationController::ShowPack(const Pack& pack) {
    SubTitle_->SetText(pack->SubTitle());
    ShowTitle(*pack);
    Type_->SetText(pack->Type());
    // A pack that should open on its hidden background but has none loaded falls back to the base
    // one. The pack is then told what is really shown, not what was wanted.
    const bool showsHidden = pack->OpensOnHiddenBackground() && pack->HiddenBackgroundParallax();
    ChangeBackground(showsHidden ? pack->HiddenBackgroundParallax() : pack->BaseBackgroundParallax());
    pack->SetIsShowingHiddenBackground(showsHidden);
}

/// The place behind it may be as bright as a summer's day: its ground is as dark as the letters are bright.
void SongPackMenuAnimationController::ShowTitle(const SongPackInformation& pack) {
    Title_->SetText(pack.Name());
    Title_->Color = pack.LoadData->TextColor.GetColor();
    // White letters have a luma of 1 and get the night ground; black ones have 0 and get the day
    // ground.
    const bool isDark = ColorExtensions::GetColorBrightness(Title_->Color, ColorExtensions::BrightnessAlgorithm::Luma) < 0.5f;
    const engine::Color night{0.03f, 0.04f, 0.14f}, day{1, 1, 1};
    // Only the color changes; the ground keeps the opacity it already had.
    TitleGround_->Color = (isDark ? day : night).WithAlpha(TitleGround_->Color.A);
}

void SongPackMenuAnimationController::ShowNeighbour(TextWithUnderlayAnimation& label, const Pack& pack, const std::string& text) {
    // Without a pack the old text stays, which nobody sees because the label is turned off.
    if (pack) label.SetText(text, true);
    label.Object().SetActive(bool(pack));
}

// --- Its songs -----------------------------------------------------------------------------------------------------------------------

Task<> SongPackMenuAnimationController::PlayEnterSelectionMenuAnimationAsync() {
    AudioManager::Instance->PlayOneShotChannel(AudioChannel::UIFX, SelectPackSFX_);
    // Cover, music and zoom all run for the same second, so they end together.
    co_await engine::WhenAll{
        LoadingScreen::PlayLoadingAnimationAsync(LoadingScreen::Entry::Leave, ExitAnimationDuration, LoadingScreen::Mode::Center),
        AudioManager::Instance->FadeOutChannelAsync(AudioChannel::Music, ExitAnimationDuration), ZoomAsync()};
    Parallax_->Object().SetScale(glm::vec3(1)); // in case the player has to stay
    Parallax_->Object().SetAngles(glm::vec3(0));
}

Task<> SongPackMenuAnimationController::ZoomAsync() {
    co_await engine::Animate(
        this, ExitAnimationDuration,
        [this](float progress) {
            // Halfway, eased is 0.5, which gives a scale of 1.5 and a turn of 10 degrees. At the
            // end it is 2 and 20.
            const float eased = QuorEasing::EaseInOutSine(0, 1, progress);
            Parallax_->Object().SetScale(glm::vec3(1 + eased));
            Parallax_->Object().SetAngles({0, 0, 20 * eased});
        },
        StepClock::Unscaled);
}

// --- The other background ------------------------------------------------------------------------------------------------------------

Task<> SongPackMenuAnimationController::PlayChangeBackgroundAnimationAsync(Task<Background> newBackground,
                                                                           std::function<void()> executeInMiddle) {
    // 4 / 2 gives two seconds to cover and two to uncover. Loading and the pause between them come
    // on top.
    constexpr float half = ChangeBackgroundAnimationDuration / 2;
    SceneObject& overlay = HiddenBackgroundOverlay_->Object();
    overlay.SetActive(true);
    co_await engine::Animate(
        this, half,
        [this](float progress) {
            const float eased = QuorEasing::EaseInOutSine(0, 1, progress);
            // The overlay grows in height from nothing to full while it turns opaque, so at the
            // end of this half it hides the background.
            HiddenBackgroundOverlay_->Object().SetScale({1, eased, 1});
            HiddenBackgroundOverlay_->Color.A = eased;
        },
        StepClock::Unscaled);
    // Awaited under the opaque overlay, so a slow load just lengthens the covered time.
    ChangeBackground(co_await std::move(newBackground));
    // Runs after the swap and still under cover, so state set here changes unseen along with the
    // picture. An empty function is allowed.
    if (executeInMiddle) executeInMiddle();
    co_await engine::Delay(750);
    // Just the opacity goes back. The height stays full, and the next run starts it from zero
    // again.
    co_await engine::Animate(
        this, half, [this](float progress) { HiddenBackgroundOverlay_->Color.A = 1 - QuorEasing::EaseInOutSine(0, 1, progress); },
        StepClock::Unscaled);
    overlay.SetActive(false);
}

} // namespace QuorBrindlex
