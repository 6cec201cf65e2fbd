#include "foundation/HapticsExtensions.h"

#include "core/settings/PlayerSettingManager.h"
#include "engine/platform/Haptics.h"

#include <algorithm>
#include <utility>

namespace QuorBrindlex {

using Settings = PlayerSettingManager;
using Option = PlayerSettingOption;

void HapticsExtensions::Initialize() {
    if (std::exchange(Initialized_, true)) return;
    HapticsSupported_ = engine::Haptics::IsSupported();
    EnableHaptic(Settings::GetPlayerSettingValue<bool>(Option::UseHapticsVibration));
    HapticsAmplitudeLevel_ = Settings::GetPlayerSettingValue<float>(Option::HapticsAmplitudeLevel);
}

bool HapticsExtensions::HapticEnabled() {
    Initialize();
    return HapticEnabled_ && HapticsSupported_;
}

void HapticsExtensions::EnableHaptic(bool enable) {
    HapticEnabled_ = enable;
    Settings::SetPlayerSetting(Option::UseHapticsVibration, enable);
}

float HapticsExtensions::ChangeHapticAmplitudeLevel(float newAmplitude) {
    HapticsAmplitudeLevel_ = std::clamp(newAmplitude, 0.1f, 1.f);
    Settings::SetPlayerSetting(Option::HapticsAmplitudeLevel, HapticsAmplitudeLevel_);
    return HapticsAmplitudeLevel_;
}

void HapticsExtensions::PlayHapticPattern(HapticPatternType pattern) {
    Initialize();
    if (pattern == HapticPatternType::Error) engine::Haptics::Play({engine::Vibration::Pattern::Failure});
}

void HapticsExtensions::PlayNoteHitHaptic(NoteType noteType, NoteHitType) {
    if (!HapticEnabled()) return;
    static constexpr float Frequencies[] = {0.7f, 0.5f, 0.7f, 1, 1, 1}; // by note type
    if (std::size_t(noteType) < std::size(Frequencies))
        engine::Haptics::Play(
            {engine::Vibration::Pattern::Constant, HapticsAmplitudeLevel_, Frequencies[std::size_t(noteType)], TestHapticsDuration});
}

} // namespace QuorBrindlex
