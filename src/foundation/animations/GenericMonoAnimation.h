#pragma once

#include "engine/task/Routine.h"
#include "foundation/Singletons.h"

namespace QuorBrindlex {

/// Animates the object it sits on, one animation at a time: a new one ends the one before it. While it loops, the next cycle begins in
/// the frame after the last animation's end.
class GenericMonoAnimation : public Component {
public:
    virtual void PlayLoopAnimation() {}

    bool loop = false;
    /// A cycle of the loop goes to the end and back again, where the animation leaves the choice.
    bool LoopBackward = true;
    float WaitSecondsToStart = 0;

protected:
    void Update() override;
    /// Overriders call it.
    void Disabled() override { isPlayingAnimation = false; }

    void Play(float seconds, engine::Callback<void(float)> change, engine::Callback<void()> completed = {},
              engine::StepClock clock = engine::StepClock::Unscaled);
    /// For the start. An animation that was asked for before goes first.
    void CallAfterWait(engine::Callback<void()> call);
    void LoopAfterWait();

    // From 0 to 1 along a sine curve, whatever the progress.
    static float Ease(float progress);
    static float ThereAndBack(float progress) { return Ease(progress < 0.5f ? 2 * progress : 2 - 2 * progress); }
    float EaseLoop(float progress) const { return LoopBackward ? ThereAndBack(progress) : Ease(progress); }

    engine::Routine Animation;
    bool isPlayingAnimation = true; // so that no loop begins before the start has let it

    DATA(GenericMonoAnimation, loop, LoopBackward, WaitSecondsToStart)
};

} // namespace QuorBrindlex
