#include "stage/StageContinuousAudioPlayer.h"

#include "engine/scene/ComponentClass.h"

#include <algorithm>

namespace QuorBrindlex {

COMPONENT(StageContinuousAudioPlayer)

GenericObjectPool<StageContinuousAudioPlayer::Source>& StageContinuousAudioPlayer::Pool() {
    if (!AudioSourcePool_)
        AudioSourcePool_.emplace([this] { return Object().Add<engine::AudioSource>(); },
                                 [this](const Source& source) {
                                     return std::ranges::any_of(ActiveAudioSources_, [&](const auto& active) { return active.second == source; });
                                 },
                                 6);
    return *AudioSourcePool_;
}

void StageContinuousAudioPlayer::PlayContinuousSFX(const std::string& sfxUUID) {
    if (ActiveAudioSources_.contains(sfxUUID)) return;
    const Source source = Pool().GetAvailableObject();
    source->SetClip(HoldNoteContinuousSFXAudioClip_);
    source->SetLoops(true);
    source->SetVolume(Volume_);
    source->Play();
    ActiveAudioSources_.emplace(sfxUUID, source);
}

void StageContinuousAudioPlayer::StopContinuousSFX(const std::string& sfxUUID) {
    const auto found = ActiveAudioSources_.find(sfxUUID);
    if (found == ActiveAudioSources_.end()) return;
    const Source source = found->second;
    engine::StartAnimation(
        this, 0.1f, [source, volume = source->Volume()](float progress) { source->SetVolume(volume * (1 - std::clamp(progress, 0.f, 1.f))); },
        [this, source, sfxUUID] {
            // A new play may have given the source to another note meanwhile.
            const auto active = ActiveAudioSources_.find(sfxUUID);
            if (active == ActiveAudioSources_.end() || !(active->second == source)) return;
            source->Stop();
            ActiveAudioSources_.erase(active);
            Pool().AddBackObjects();
        },
        engine::StepClock::Unscaled);
}

void StageContinuousAudioPlayer::StopAllContinuousSFX() {
    for (const auto& [uuid, source] : ActiveAudioSources_) source->Stop();
    ActiveAudioSources_.clear();
    Pool().AddBackObjects();
}

void StageContinuousAudioPlayer::PauseAll() {
    for (const auto& [uuid, source] : ActiveAudioSources_) source->Pause();
}

void StageContinuousAudioPlayer::UnPauseAll() {
    for (const auto& [uuid, source] : ActiveAudioSources_) source->Resume();
}

} // namespace QuorBrindlex
