/*
 * Joins the player's vibration settings with the engine's haptics. Switch and strength live in the
 * settings and are read at each note hit, so a change counts from the next note on.
 */
#include "foundation/HapticsExtensions.h"

#include "core/settings/PlayerSettingManager.h"
#include "engine/platform/Haptics.h"

#include <algorithm>

namespace QuorBrindlex {

using Settings = PlayerSettingManager;
using Option = PlayerSettingOption;

bool HapticsExtensions::HapticEnabled() {
    return Settings::GetPlayerSettingValue<bool>(Option::UseHapticsVibration) && engine::Haptics::IsSupported();
}

void HapticsExtensions::EnableHaptic(bool enable) { Settings::SetPlayerSetting(Option::UseHapticsVibration, enable); }

float HapticsExtensions::ChangeHapticAmplitudeLevel(float newAmplitude) {
    // 0 is stored as 0.1, so this can't silence the vibration; `EnableHaptic` does that.
    const float amplitude = std::clamp(newAmplitude, 0.1f, 1.f);
    Settings::SetPlayerSetting(Option::HapticsAmplitudeLevel, amplitude);
    return amplitude;
}

void HapticsExtensions::PlayHapticPattern(HapticPatternType pattern) {
    if (pattern == HapticPatternType::Error) engine::Haptics::Play({engine::Vibration::Pattern::Failure});
}

void HapticsExtensions::PlayNoteHitHaptic(NoteType noteType, NoteHitType) {
    if (!HapticEnabled()) return;
    // The position is the number of the `NoteType`, so reordering that enum shifts the
    // frequencies.
    static constexpr float Frequencies[] = {0.7f, 0.5f, 0.7f, 1, 1, 1}; // by note type
    // Types beyond the table don't vibrate. The unsigned cast makes a negative number huge, so one
    // comparison covers both ends.
    if (std::size_t(noteType) < std::size(Frequencies))
        engine::Haptics::Play({engine::Vibration::Pattern::Constant, Settings::GetPlayerSettingValue<float>(Option::HapticsAmplitudeLevel),
                               Frequencies[std::size_t(noteType)], TestHapticsDuration});
}

} // namespace QuorBrindlex
