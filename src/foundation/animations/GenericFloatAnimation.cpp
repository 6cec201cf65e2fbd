/*
 * Moves its object out by a displacement and back, cycle after cycle, as long as the base class's
 * Update asks for it.
 */
#include "engine/scene/ComponentClass.h"
#include "foundation/animations/GenericMonoAnimation.h"

namespace QuorBrindlex {

/// Lets its object rise and come back in a loop.
class GenericFloatAnimation : public GenericMonoAnimation {
    void Started() override {
        // Each step adds to this fixed start, so the object can't drift.
        OGPosition = Object().Position();
        LoopAfterWait();
    }
    void PlayLoopAnimation() override {
        // With a displacement of 10, progress 0.25 gives 5, 0.5 gives 10 and 1 gives 0 again.
        Play(LoopAnimationDuration,
             [this](float progress) { Object().SetPosition(OGPosition + ThereAndBack(progress) * DisplacementVector); });
    }

    float LoopAnimationDuration = 1;
    glm::vec3 DisplacementVector{0}, OGPosition{0};
    DATA(GenericFloatAnimation, LoopAnimationDuration, DisplacementVector)
};
COMPONENT(GenericFloatAnimation)

} // namespace QuorBrindlex
