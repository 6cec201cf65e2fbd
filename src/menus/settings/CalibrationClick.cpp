#include "menus/settings/CalibrationClick.h"

#include "core/audio/AudioManager.h"
#include "core/audio/StageSFXSources.h"
#include "engine/audio/AudioClock.h"
#include "engine/object/ObjectLoop.h"
#include "engine/platform/Clock.h"

namespace QuorBrindlex {

/// More than a slow frame and a large buffer of the device together: a click that is asked for later would lose its beginning.
static constexpr double AheadSeconds = 0.2;

/// The player's own sound of a tap. Who has none gets the usual one: there would be nothing to tap to.
static std::shared_ptr<engine::AudioClip> ChooseSFX() {
    using Sound = StageSFXSources::SoundEffectType;
    constexpr auto option = PlayerSettingOption::ShortNoteSFX;
    const auto chosen = PlayerSettingManager::GetPlayerSettingValue<Sound>(option);
    return engine::ObjectLoop::Find<StageSFXSources>()
        ->GetSFX(chosen == Sound::None ? StageSFXSources::GetDefaultSoundEffectType(option) : chosen)
        .first;
}

CalibrationClick::CalibrationClick(double secondsPerBeat)
    : SecondsPerBeat_(secondsPerBeat), Start_(engine::AudioClock::Time()), SFX_(ChooseSFX()) {}

void CalibrationClick::Update(double secondsEarly) {
    while (true) {
        const double next = Start_ + (LastClick_ + 1) * SecondsPerBeat_ - secondsEarly;
        if (next > engine::AudioClock::Time() + AheadSeconds) return;
        AudioManager::Instance->PlayScheduledOneShotChannel(AudioChannel::StageHitFX, SFX_, next);
        ++LastClick_;
    }
}

double CalibrationClick::Beats() const { return (engine::AudioClock::Time() - Start_) / SecondsPerBeat_; }

double CalibrationClick::BeatsAtPress(const engine::Touch& touch) const {
    return Beats() - (engine::Clock::RealTime() - touch.StartTime) / SecondsPerBeat_;
}

} // namespace QuorBrindlex
