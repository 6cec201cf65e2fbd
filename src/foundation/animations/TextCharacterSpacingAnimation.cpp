/*
 * Changes the letter spacing of a label in an endless coroutine: out to the maximum, back to the
 * minimum, then a pause. Each move is awaited, so the steps never overlap.
 */
#include "engine/scene/ComponentClass.h"
#include "engine/task/Routine.h"
#include "engine/ui/Label.h"
#include "foundation/QuorEasing.h"
#include "foundation/Singletons.h"
#include "foundation/TimeExtension.h"

namespace QuorBrindlex {

/// Lets the text on its object breathe: its letters move apart and together again.
class TextCharacterSpacingAnimation : public Component {
    Task<> Run() override {
        for (;;) {
            co_await MoveAsync(MinSpacing, MaxSpacing);
            co_await MoveAsync(MaxSpacing, MinSpacing);
            // The pause follows the way back, so the text rests at MinSpacing.
            co_await engine::Delay(TimeExtension::SecondToMillieSecond(WaitBeforeNext));
        }
    }
    Task<> MoveAsync(float from, float to) {
        // Looked up for each move, so a changed type counts from the next move on.
        const auto easing = QuorEasing::GetFunc(type);
        // Each move takes half of Duration: 2 seconds and a wait of 1 make a cycle of 3.
        co_await engine::Animate(
            this, Duration / 2,
            [=, this](float progress) { Object().Get<engine::Label>()->SetCharacterSpacing(from + easing(0, 1, progress) * (to - from)); },
            engine::StepClock::Unscaled);
    }

    float Duration = 2, WaitBeforeNext = 1, MaxSpacing = 10, MinSpacing = 0;
    EasingType type = EasingType::linear;
    DATA(TextCharacterSpacingAnimation, Duration, WaitBeforeNext, MaxSpacing, MinSpacing, type)
};
COMPONENT(TextCharacterSpacingAnimation)

} // namespace QuorBrindlex
