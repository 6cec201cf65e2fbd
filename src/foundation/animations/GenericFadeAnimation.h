#pragma once

#include "foundation/animations/GenericMonoAnimation.h"

namespace QuorBrindlex {

/// Fades the graphic on its object, which can't be seen until then.
class GenericFadeAnimation : public GenericMonoAnimation {
public:
    /// Shows the object and fades from the start's to the end's opacity, also when the object is to be hidden after it.
    void PlayDisplayAnimation(bool display);
    void PlayLoopAnimation() override;
    /// A loop begins in the next frame.
    void SetLoop(bool stop);

    /// Once, instead of any loop.
    bool PlayAtStart = false;
    float StartOpacity = 1, EndOpacity = 0;
    float LoopAnimationDuration = 1, DisplayAnimationDuration = 0.5f;

private:
    void Started() override;
    void SetOpacity(float eased);
    DATA(GenericFadeAnimation, PlayAtStart, StartOpacity, EndOpacity, LoopAnimationDuration, DisplayAnimationDuration)
};

} // namespace QuorBrindlex
