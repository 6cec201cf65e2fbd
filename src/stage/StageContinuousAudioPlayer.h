#pragma once

#include "engine/audio/AudioSource.h"
#include "engine/task/Routine.h"
#include "foundation/Singletons.h"

#include <memory>
#include <string>
#include <vector>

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
    struct Sound {
        Ref<engine::AudioSource> Source;
        std::string Note; // empty while it is free; it sounds until it has faded
        engine::Routine Fade = {};
    };
    void Created() override;
    Sound* Find(std::string_view note);

    std::shared_ptr<engine::AudioClip> HoldNoteContinuousSFXAudioClip_;
    DATA(StageContinuousAudioPlayer, HoldNoteContinuousSFXAudioClip_)

    std::vector<Sound> Sounds_; // more than a player's fingers need, and used again and again
    float Volume_ = 1;
};

} // namespace QuorBrindlex
