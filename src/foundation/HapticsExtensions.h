#pragma once

#include "foundation/NoteTypes.h"

namespace QuorBrindlex {

/// Lets the phone vibrate when a note is hit, as strong as the player likes it.
class HapticsExtensions {
public:
    enum class HapticPatternType { Error };

    static bool HapticEnabled();
    static void EnableHaptic(bool enable);
    /// Gives what it became: 0.1 to 1.
    static float ChangeHapticAmplitudeLevel(float newAmplitude);
    /// Also when the player has switched the notes' vibration off.
    static void PlayHapticPattern(HapticPatternType pattern);
    static void PlayNoteHitHaptic(NoteType noteType, NoteHitType noteHitType);

private:
    static constexpr float TestHapticsDuration = 0.05f;
};

} // namespace QuorBrindlex
