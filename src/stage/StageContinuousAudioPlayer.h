#pragma once

#include "engine/audio/AudioSource.h"
#include "engine/task/Routine.h"
#include "foundation/GenericObjectPool.h"
#include "foundation/Singletons.h"

#include <map>
#include <memory>
#include <optional>
#include <string>

namespace QuorBrindlex {

/// The looping sound of each note that is held. It fades quickly when the hold ends.
class StageContinuousAudioPlayer : public Component {
public:
    void PlayContinuousSFX(const std::string& sfxUUID);
    void StopContinuousSFX(const std::string& sfxUUID);
    void StopAllContinuousSFX();
    void PauseAll();
    void UnPauseAll();
    /// For sounds that start from now on.
    void ChangeVolume(float volume) { Volume_ = volume; }

private:
    using Source = Ref<engine::AudioSource>;
    GenericObjectPool<Source>& Pool();

    std::shared_ptr<engine::AudioClip> HoldNoteContinuousSFXAudioClip_;
    DATA(StageContinuousAudioPlayer, HoldNoteContinuousSFXAudioClip_)

    std::map<std::string, Source> ActiveAudioSources_; // by note, those that fade too
    std::optional<GenericObjectPool<Source>> AudioSourcePool_;
    float Volume_ = 1;
};

} // namespace QuorBrindlex
