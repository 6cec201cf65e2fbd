#pragma once

#include "core/audio/AudioChannel.h"
#include "engine/audio/AudioClip.h"
#include "foundation/NoteTypes.h"
#include "foundation/Singletons.h"

#include <array>
#include <memory>
#include <stop_token>

namespace engine {
class AudioSource;
}

namespace QuorBrindlex {

class StageSFXLibrary;

/// All sound of the game goes through three channels. Each channel's volume has a setting; fades change only the live volume.
class AudioManager : public DontDestroySingloten<AudioManager> {
public:
    using Clip = std::shared_ptr<engine::AudioClip>;
    static constexpr float MaxVolume = 1, MinVolume = 1.401298464324817e-45f; // not 0: hit sounds stay on

    void PlayChannel(AudioChannel channel);
    void PauseChannel(AudioChannel channel);
    void StopChannel(AudioChannel channel);
    bool ChannelIsPlaying(AudioChannel channel) const;
    /// Starts at that time of the audio clock, to the sample.
    void PlayScheduledChannel(AudioChannel channel, double time);
    /// Beside the channel's clip.
    void PlayOneShotChannel(AudioChannel channel, Clip clip);
    void PlayScheduledOneShotChannel(AudioChannel channel, Clip clip, double time);

    void SetChannelAudioClip(AudioChannel channel, Clip clip);
    const Clip& GetChannelAudioClip(AudioChannel channel) const;
    void SetAudioChannelTime(AudioChannel channel, double seconds);
    /// Exactly 0 once the clip has ended.
    double GetChannelTime(AudioChannel channel) const;
    void SetChannelLoop(AudioChannel channel, bool loop);
    bool GetChanneLoop(AudioChannel channel) const;
    void SetChannelPlaybackSpeed(AudioChannel channel, float speed);

    void SetChannelVolume(AudioChannel channel, float newVolume, bool savePlayerSetting);
    float GetChannelVolume(AudioChannel channel) const;
    static float GetChannelVolumeForSetting(AudioChannel channel);
    void LoadAllChannelVolume();
    static float ClampVolume(float ogVolume, float increment);

    /// To the channel's setting.
    Task<> FadeInChannelAsync(AudioChannel channel, float duration, std::stop_token stop = {});
    /// To silence; the channel plays on.
    Task<> FadeOutChannelAsync(AudioChannel channel, float duration, std::stop_token stop = {});

    void PlayStageHitSFX(NoteType noteType, NoteHitType judgement);
    void LoadStageSFXPlayerSetting();

    /// Before all that may sound.
    int Order() const override { return -100; }

private:
    void Awake() override;
    engine::AudioSource& Source(AudioChannel channel) const;
    Task<> FadeAsync(AudioChannel channel, float from, float to, float duration, std::stop_token stop);

    std::array<Ref<engine::AudioSource>, 3> AudioSources_;
    Ref<StageSFXLibrary> StageSFXLibrary_;
    DATA(AudioManager, StageSFXLibrary_)
};

/// For a menu that plays its own music for a while: remembers what a channel played and brings it back.
class CacheOriginalAudioPlayer : public engine::Shared {
public:
    static std::shared_ptr<CacheOriginalAudioPlayer> GetPlayer() { return std::make_shared<CacheOriginalAudioPlayer>(); }

    Task<> FadeOutOriginalAudioAsync(float durationInSecond, AudioChannel channel, std::stop_token stop = {});
    Task<> FadeInOriginalAudioAsync(float durationInSecond, AudioChannel channel, std::stop_token stop = {});

private:
    AudioManager::Clip OriginalAudio_;
    bool AudioWasLooping_ = true, Cached_ = false;
};

} // namespace QuorBrindlex
