/*
 * Lets note code trigger hit box effects through static calls, with the trail as the key, so that
 * a caller needs no manager object. The calls share one static array, which has a slot for each
 * trail.
 */
#pragma once

#include "foundation/ColorExtensions.h"
#include "foundation/NoteTypes.h"
#include "foundation/Singletons.h"

#include <array>

namespace QuorBrindlex {

class HitBoxController;

/// Finds the six hit boxes and forwards to them by trail.
class HitBoxesManager : public Component {
public:
    static void PlayLightAnimation(NotePosition position);
    static void PlayPressedHitBoxAnimation(NotePosition position, bool play);
    static void PlaySplashAnimation(NotePosition position, NoteHitType type);
    // While a hold lasts, PlayModeLongNoteController calls this again once more than 100 ms of
    // song time have gone by.
    static void PlayLongNoteInHoldAnimation(NotePosition position, NoteHitType firstNoteHitType);
    static void SetHitBoxLengthScale(NotePosition notePosition, float lengthScale);

    static inline std::array<Ref<HitBoxController>, TrailCount> HitBoxAnimationControllers;

private:
    void Created() override;
    DATA(HitBoxesManager)
};

} // namespace QuorBrindlex
