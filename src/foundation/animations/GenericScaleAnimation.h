#pragma once

#include "foundation/animations/GenericMonoAnimation.h"

#include <array>

namespace QuorBrindlex {

/// Lets its object pop up once at the start, or pulse.
class GenericScaleAnimation : public GenericMonoAnimation {
public:
    /// To the second scale, or from there back to the first.
    void PlayStartAnimation(float duration, bool start);
    void PlayLoopAnimation() override;

    std::array<glm::vec3, 2> Scales{glm::vec3(1), glm::vec3(1.5f)};
    float Duration = 1;

private:
    void Started() override;
    void SetScale(float eased) { Object().SetScale(glm::mix(Scales[0], Scales[1], eased)); }
    DATA(GenericScaleAnimation, Scales, Duration)
};

} // namespace QuorBrindlex
