/*
 * Moves the object's scale between two set values, once from Started, or in cycles through the
 * base class if loop is set.
 */
#include "foundation/animations/GenericScaleAnimation.h"

#include "engine/scene/ComponentClass.h"

namespace QuorBrindlex {

COMPONENT(GenericScaleAnimation)

void GenericScaleAnimation::Started() {
    if (loop) LoopAfterWait();
    else PlayStartAnimation(Duration, true);
}

void GenericScaleAnimation::PlayStartAnimation(float duration, bool start) {
    // Backwards, an eased progress of 0.25 leaves 0.75.
    Play(duration, [=, this](float progress) { SetScale(start ? Ease(progress) : 1 - Ease(progress)); });
}

void GenericScaleAnimation::PlayLoopAnimation() {
    Play(Duration, [this](float progress) { SetScale(EaseLoop(progress)); });
}

} // namespace QuorBrindlex
