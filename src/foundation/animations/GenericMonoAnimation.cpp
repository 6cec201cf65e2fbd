/*
 * Runs the shared machinery of the animations: Play starts one and marks it as running, its end
 * clears the mark, and Update then begins the next cycle if loop is set.
 */
#include "foundation/animations/GenericMonoAnimation.h"

#include "foundation/QuorEasing.h"

#include <algorithm>

namespace QuorBrindlex {

DATA_READER(GenericMonoAnimation)

void GenericMonoAnimation::Update() {
    if (loop && !isPlayingAnimation) PlayLoopAnimation();
}

void GenericMonoAnimation::Play(float seconds, engine::Callback<void(float)> change, engine::Callback<void()> completed,
                                engine::StepClock clock) {
    Animation.Stop();
    isPlayingAnimation = true;
    Animation = engine::StartAnimation(
        this, seconds, std::move(change),
        [this, completed = std::move(completed)]() mutable {
            // Cleared before the callback, which may call Play itself; the other way round, that
            // new animation would count as finished.
            isPlayingAnimation = false;
            if (completed) completed();
        },
        clock);
}

void GenericMonoAnimation::CallAfterWait(engine::Callback<void()> call) {
    // While an animation runs, the call is dropped, not postponed.
    if (!Animation.IsRunning()) Animation = engine::CallAfter(this, WaitSecondsToStart, std::move(call));
}

void GenericMonoAnimation::LoopAfterWait() {
    CallAfterWait([this] { isPlayingAnimation = false; });
}

// The clamp catches a progress outside 0 to 1 as well as rounding.
float GenericMonoAnimation::Ease(float progress) { return std::clamp(QuorEasing::EaseInOutSine(0, 1, progress), 0.f, 1.f); }

} // namespace QuorBrindlex
