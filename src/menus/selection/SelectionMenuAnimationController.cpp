/*
 * Changes the song on screen in two halves, with the swap in between. The first half fades out the
 * music, the texts and the neighbours, covers the background and loads the new song's pixels; only
 * when all of that is done does ShowSong replace texts, clip and sprites. The second half brings
 * everything back. A separate animation lets a hexagon grow and fade for a given duration.
 */
#include "menus/selection/SelectionMenuAnimationController.h"

#include "core/audio/AudioManager.h"
#include "core/settings/StreamerMode.h"
#include "engine/scene/ComponentClass.h"
#include "foundation/QuorEasing.h"

namespace QuorBrindlex {

COMPONENT(SelectionMenuAnimationController)
COMPONENT(SelectionMenuHexagonBPMAnimation)

using engine::StepClock;

// The songs are taken by value, which keeps them alive across the waits; ShowSong uses them only
// after the first half.
Task<> SelectionMenuAnimationController::PlayChangeSongAnimationAsync(Song newSongMenu, Song prevSongMenu, Song nextSongMenu,
                                                                      bool turnClockWise, bool rotateHexagon) {
    using Transition = ParallaxEffectBackground::Transition;
    constexpr float half = SelectionAimationDurationInSecond / 2;
    // Clockwise the hexagon goes from 0 to 30, then from 30 to 60. The other way it goes from 0 to
    // -30, then from 30 to 0. The jump from -30 to 30 can't be seen, since a regular hexagon looks
    // the same every 60 degrees.
    const float turn = rotateHexagon ? 30.f : 0.f, signedTurn = turnClockWise ? turn : -turn;
    AudioManager& audio = *AudioManager::Instance;

    for (const auto& label : {LeftSongTextWithUnderlay_, RightSongTextWithUnderlay_})
        if (label->Object().IsActiveSelf()) label->PlayReverseStartAnimation();
    co_await engine::WhenAll{audio.FadeOutChannelAsync(AudioChannel::Music, half),
                             ParallaxBackground_->PlayTransition(true, half, Transition::Overlay), TurnAsync(0, signedTurn, false),
                             newSongMenu->LoadPixelsAsync()};

    ShowSong(*newSongMenu, prevSongMenu, nextSongMenu);
    // Has to follow ShowSong, which puts the new clip into the channel.
    audio.PlayChannel(AudioChannel::Music);
    co_await engine::WhenAll{audio.FadeInChannelAsync(AudioChannel::Music, half),
                             ParallaxBackground_->PlayTransition(false, half, Transition::Overlay), TurnAsync(turn, signedTurn, true)};
}

Task<> SelectionMenuAnimationController::TurnAsync(float startDegrees, float degrees, bool textsCome) {
    // EaseInSine runs from start to 1 - start and is then inverted: leaving texts go from opaque
    // to clear, coming ones from clear to opaque.
    const float start = textsCome ? 1.f : 0.f;
    co_await engine::Animate(
        this, SelectionAimationDurationInSecond / 2,
        [=, this](float progress) {
            Hexagon_->Object().SetAngles({0, 0, startDegrees + progress * degrees});
            const float opacity = 1 - QuorEasing::EaseInSine(start, 1 - start, progress);
            for (const auto& text : {SongNameText_, ComposerText_, IllustratorText_}) text->Color.A = opacity;
            NeighboursCanvasGroup_->Alpha = opacity;
        },
        StepClock::Unscaled);
}

void SelectionMenuAnimationController::ShowSong(const SongMenuInformation& song, const Song& prevSongMenu, const Song& nextSongMenu) {
    SongNameText_->SetText(song.Name());
    ComposerText_->SetText(song.LoadData->Composer);
    IllustratorText_->SetText(song.LoadData->Illustrator);
    ShowNeighbour(*LeftSongTextWithUnderlay_, prevSongMenu);
    ShowNeighbour(*RightSongTextWithUnderlay_, nextSongMenu);
    // What must not be streamed isn't even there: no change of the volume can make it heard.
    const bool isProtected = CopyrightIssueHelper::HasCopyrightIssue(song);
    CopyrightIssueButton_->SetActive(isProtected);
    AudioManager::Instance->SetChannelAudioClip(AudioChannel::Music, isProtected ? nullptr : song.SampleAudio());

    // Dereferenced without a check, so the song's menu assets must be loaded by now.
    ParallaxBackground_->UpdateBackground(*song.ParallaxSprites());
    // What was never played through isn't remembered yet.
    ParallaxBackground_->SetEffectEnabledOnAllImages(song.TotalPassPlayTime() == 0);
    // Set for played songs as well, where the line above has switched the effect off.
    ParallaxBackground_->SetEffectIntensityOnAllImages(DigitalGlitchSpriteController::EffectType::GrayScale, 0.75f);
    ParallaxBackground_->SetEffectIntensityOnAllImages(DigitalGlitchSpriteController::EffectType::ScanLineJitter, 0.5f);
}

void SelectionMenuAnimationController::ShowNeighbour(TextWithUnderlayAnimation& label, const Song& song) {
    // Order indexes start at 0, so index 3 is labelled "IV. " and the name. Without a neighbour
    // the old text stays, but its object is switched off.
    if (song) label.SetText(IntegerExtensions::IntToRomanNum(song->OrderIndex() + 1) + ". " + song->Name(), true);
    label.Object().SetActive(bool(song));
}

// --- The beat ------------------------------------------------------------------------------------------------------------------------

void SelectionMenuHexagonBPMAnimation::PlayAnimation(float duration) {
    // Halfway through the easing, at 0.5, the hexagon has scale 1.2 and opacity 0.5; at the end it
    // is largest and invisible.
    Play(duration, [this](float progress) {
        const float eased = Ease(progress);
        Hexagon_->Object().SetScale(glm::mix(Sizes_[0], Sizes_[1], eased));
        Hexagon_->Color.A = 1 - eased;
    });
}

} // namespace QuorBrindlex
