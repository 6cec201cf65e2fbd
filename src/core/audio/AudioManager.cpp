/*
 * Passes calls for a sound channel on to that channel's audio source, and adds volume fades,
 * stored volumes and hit sounds. The live volume and the player's setting are separate: fades move
 * the first and leave the second as the level to return to. The second class builds on this to
 * fade a channel's music out, remember its clip and loop flag, and later put them back and fade
 * in. Awake has to run first, since it finds the sources that the channel calls use.
 */
#include "core/audio/AudioManager.h"

#include "core/audio/StageSFXSources.h"
#include "core/settings/PlayerSettingManager.h"
#include "engine/audio/AudioSource.h"
#include "engine/scene/ComponentClass.h"
#include "engine/task/Routine.h"

#include <algorithm>

namespace QuorBrindlex {

COMPONENT(AudioManager)

void AudioManager::Awake() {
    // The order must match AudioChannel, because Source uses the channel's value as the index.
    constexpr const char* names[] = {"MusicAudioSource", "UIAudioSource", "StageHitFXSource"};
    for (std::size_t i = 0; i < 3; ++i) AudioSources_[i] = Object().FindByPath(names[i])->Get<engine::AudioSource>();
}

// A value outside the three channels makes at() throw std::out_of_range.
engine::AudioSource& AudioManager::Source(AudioChannel channel) const { return *AudioSources_.at(std::size_t(channel)); }

void AudioManager::PlayChannel(AudioChannel channel) { Source(channel).Play(); }
void AudioManager::PauseChannel(AudioChannel channel) { Source(channel).Pause(); }
void AudioManager::StopChannel(AudioChannel channel) { Source(channel).Stop(); }
bool AudioManager::ChannelIsPlaying(AudioChannel channel) const { return Source(channel).IsPlaying(); }
void AudioManager::PlayScheduledChannel(AudioChannel channel, double time) { Source(channel).PlayAt(time); }
void AudioManager::PlayOneShotChannel(AudioChannel channel, Clip clip) {
    // A null clip plays nothing.
    if (clip) Source(channel).PlayOnce(std::move(clip));
}
void AudioManager::PlayScheduledOneShotChannel(AudioChannel channel, Clip clip, double time) {
    Source(channel).PlayOnceAt(std::move(clip), time);
}
void AudioManager::SetChannelAudioClip(AudioChannel channel, Clip clip) { Source(channel).SetClip(std::move(clip)); }
const AudioManager::Clip& AudioManager::GetChannelAudioClip(AudioChannel channel) const { return Source(channel).Clip(); }
void AudioManager::SetAudioChannelTime(AudioChannel channel, double seconds) { Source(channel).SetPosition(seconds); }
double AudioManager::GetChannelTime(AudioChannel channel) const { return Source(channel).Position(); }
void AudioManager::SetChannelLoop(AudioChannel channel, bool loop) { Source(channel).SetLoops(loop); }
bool AudioManager::GetChanneLoop(AudioChannel channel) const { return Source(channel).Loops(); }
void AudioManager::SetChannelPlaybackSpeed(AudioChannel channel, float speed) { Source(channel).SetSpeed(speed); }
float AudioManager::GetChannelVolume(AudioChannel channel) const { return Source(channel).Volume(); }

// Pass false for passing changes such as fades; with true, the volume also becomes the player's
// setting.
void AudioManager::SetChannelVolume(AudioChannel channel, float newVolume, bool savePlayerSetting) {
    Source(channel).SetVolume(newVolume);
    if (savePlayerSetting) PlayerSettingManager::SetPlayerSetting(PlayerSettingManager::ChannelToOption(channel), newVolume);
}

float AudioManager::GetChannelVolumeForSetting(AudioChannel channel) {
    return PlayerSettingManager::GetPlayerSettingValue<float>(PlayerSettingManager::ChannelToOption(channel));
}

// Puts the live volumes back to the settings, undoing what a fade has left. Nothing needs saving,
// as the values come from there.
void AudioManager::LoadAllChannelVolume() {
    for (const auto channel : {AudioChannel::Music, AudioChannel::UIFX, AudioChannel::StageHitFX})
        SetChannelVolume(channel, GetChannelVolumeForSetting(channel), false);
}

// Lowering 0.05 by 0.1 gives MinVolume and not 0, so PlayStageHitSFX, which tests for exactly 0,
// still plays. Raising 0.95 by 0.1 gives 1.
float AudioManager::ClampVolume(float ogVolume, float increment) { return std::clamp(ogVolume + increment, MinVolume, MaxVolume); }

// Starts from 0 whatever the live volume is.
Task<> AudioManager::FadeInChannelAsync(AudioChannel channel, float duration, std::stop_token stop) {
    co_await FadeAsync(channel, 0, GetChannelVolumeForSetting(channel), duration, stop);
}

// Starts from the live volume, so cutting into an unfinished fade-in causes no jump.
Task<> AudioManager::FadeOutChannelAsync(AudioChannel channel, float duration, std::stop_token stop) {
    co_await FadeAsync(channel, GetChannelVolume(channel), 0, duration, stop);
}

// One end has to be 0: when `to` isn't 0, `from` is ignored. At progress 0.25, a fade from 0.8 to
// 0 gives 0.6, and one from 0 to 0.8 gives 0.2.
Task<> AudioManager::FadeAsync(AudioChannel channel, float from, float to, float duration, std::stop_token stop) {
    const auto change = [this, channel, from, to](float progress) {
        const float p = std::clamp(progress, 0.f, 1.f);
        SetChannelVolume(channel, to == 0 ? from * (1 - p) : to * p, false);
    };
    co_await engine::Animate(this, duration, change, engine::StepClock::Unscaled, stop);
}

void AudioManager::PlayStageHitSFX(NoteType noteType, NoteHitType judgement) {
    // Any volume above 0 sounds, however small.
    if (judgement == NoteHitType::Miss || GetChannelVolume(AudioChannel::StageHitFX) == 0) return;
    PlayOneShotChannel(AudioChannel::StageHitFX, StageSFXLibrary_->GetNoteHitSFXAudioClip(judgement, noteType));
}

void AudioManager::LoadStageSFXPlayerSetting() { StageSFXLibrary_->LoadPlayerSetting(); }

Task<> CacheOriginalAudioPlayer::FadeOutOriginalAudioAsync(float duration, AudioChannel channel, std::stop_token stop) {
    auto& manager = *AudioManager::Instance;
    // A second fade-out before the music is brought back keeps the first clip; otherwise the
    // menu's own music would replace the one to be restored.
    if (!Cached_) {
        OriginalAudio_ = manager.GetChannelAudioClip(channel);
        AudioWasLooping_ = manager.GetChanneLoop(channel);
        Cached_ = true;
    }
    co_await manager.FadeOutChannelAsync(channel, duration, stop);
    // Stops before the volumes come back, or the faded music would be heard again at full level.
    // The volume has to be restored because the fade leaves it at 0, which would silence the
    // channel's next clip.
    AudioManager::Instance->StopChannel(channel);
    AudioManager::Instance->LoadAllChannelVolume();
}

Task<> CacheOriginalAudioPlayer::FadeInOriginalAudioAsync(float duration, AudioChannel channel, std::stop_token stop) {
    // Without an earlier fade-out there is nothing to restore. The flag is cleared before the
    // wait, so a second call during the fade returns at once.
    if (!std::exchange(Cached_, false)) co_return;
    auto& manager = *AudioManager::Instance;
    // The exchange also drops this object's hold on the clip.
    manager.SetChannelAudioClip(channel, std::exchange(OriginalAudio_, nullptr));
    manager.SetChannelLoop(channel, AudioWasLooping_);
    // The fade changes only the volume, so the channel must be started here.
    manager.PlayChannel(channel);
    co_await manager.FadeInChannelAsync(channel, duration, stop);
}

} // namespace QuorBrindlex
