#pragma once

#include "foundation/animations/GenericMonoAnimation.h"

#include <glm/vec2.hpp>
#include <optional>

namespace QuorBrindlex {

/// Widens its panel, and back again in a loop.
class GenericWidenAnimation : public GenericMonoAnimation {
public:
    /// The panel stays wide.
    void PlayStartAnimation();
    void PlayLoopAnimation() override;

    float LoopAnimationDuration = 2;
    /// Factors of the size at the first use.
    float XAxis = 1, YAxis = 1;

private:
    void Started() override { isPlayingAnimation = Animation.IsRunning(); }
    void SetSize(float eased);
    DATA(GenericWidenAnimation, LoopAnimationDuration, XAxis, YAxis)

    std::optional<glm::vec2> OGSize;
};

} // namespace QuorBrindlex
