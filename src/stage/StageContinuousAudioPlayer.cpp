/*
 * Gives each held note a looping audio source from a pool that grows when none is free. A source
 * is found by the note's key, and an empty key marks it as free, so stopping a sound fades it
 * first and clears the key only when the fade is over.
 */
#include "stage/StageContinuousAudioPlayer.h"

#include "engine/scene/ComponentClass.h"

#include <algorithm>

namespace QuorBrindlex {

COMPONENT(StageContinuousAudioPlayer)

void StageContinuousAudioPlayer::Created() {
    for (int i = 0; i < 6; ++i) Sounds_.emplace_back(Object().Add<engine::AudioSource>());
}

StageContinuousAudioPlayer::Sound* StageContinuousAudioPlayer::Find(std::string_view note) {
    const auto found = std::ranges::find(Sounds_, note, &Sound::Note);
    return found == Sounds_.end() ? nullptr : &*found;
}

void StageContinuousAudioPlayer::PlayContinuousSFX(const std::string& sfxUUID) {
    // A note that sounds or is still fading keeps its source and isn't started again.
    if (Find(sfxUUID)) return;
    Sound* sound = Find("");
    if (!sound) sound = &Sounds_.emplace_back(Object().Add<engine::AudioSource>());
    sound->Note = sfxUUID;
    sound->Source->SetClip(HoldNoteContinuousSFXAudioClip_);
    sound->Source->SetLoops(true);
    sound->Source->SetVolume(Volume_);
    sound->Source->Play();
}

void StageContinuousAudioPlayer::StopContinuousSFX(const std::string& sfxUUID) {
    Sound* sound = Find(sfxUUID);
    if (!sound || sound->Fade.IsRunning()) return;
    sound->Fade = engine::StartAnimation(
        this, 0.1f,
        [source = sound->Source, volume = sound->Source->Volume()](float progress) {
            source->SetVolume(volume * (1 - std::clamp(progress, 0.f, 1.f)));
        },
        [this, index = sound - Sounds_.data()] {
            // Looked up by index, because a sound added during the fade may have moved the
            // vector's elements.
            Sound& faded = Sounds_[std::size_t(index)];
            faded.Source->Stop();
            faded.Note.clear();
        },
        engine::StepClock::Unscaled);
}

void StageContinuousAudioPlayer::StopAllContinuousSFX() {
    for (Sound& sound : Sounds_) {
        // Stopped before the source is freed, so that an old fade can't go on into the next note's
        // sound.
        sound.Fade.Stop();
        sound.Source->Stop();
        sound.Note.clear();
    }
}

void StageContinuousAudioPlayer::PauseAll() {
    for (const Sound& sound : Sounds_) sound.Source->Pause();
}

void StageContinuousAudioPlayer::UnPauseAll() {
    for (const Sound& sound : Sounds_) sound.Source->Resume();
}

} // namespace QuorBrindlex
