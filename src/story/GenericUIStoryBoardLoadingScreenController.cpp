/*
 * Draws a curtain over a story by widening and fading in one overlay. Both animations begin with
 * CloseAsync, which calls executeInMiddle once the curtain is shut; they differ in whether it
 * opens again.
 */
#include "story/GenericUIStoryBoardLoadingScreenController.h"

#include "engine/scene/ComponentClass.h"
#include "engine/task/Routine.h"
#include "engine/task/Waits.h"
#include "foundation/QuorEasing.h"
#include "foundation/TimeExtension.h"

namespace QuorBrindlex {

COMPONENT(GenericUIStoryBoardLoadingScreenController)

using engine::StepClock;

Task<> GenericUIStoryBoardLoadingScreenController::PlayDisplayAnimationAsync(float durationInSeconds,
                                                                             std::function<void()> executeInMiddle) {
    // Two fifths close, one fifth stays shut, two fifths open: 2.5 seconds make 1, 0.5 and 1.
    // Opening only fades, the width stays.
    co_await CloseAsync(durationInSeconds * 2 / 5, executeInMiddle);
    co_await engine::Delay(TimeExtension::SecondToMillieSecond(durationInSeconds / 5));
    co_await engine::Animate(
        this, durationInSeconds * 2 / 5, [this](float progress) { Overlay_->Color.A = 1 - progress; }, StepClock::Unscaled);
    Object().SetActive(false);
}

Task<> GenericUIStoryBoardLoadingScreenController::PlayCloseFadeInAnimationAsync(float durationInSeconds,
                                                                                 std::function<void()> executeInMiddle) {
    co_await CloseAsync(durationInSeconds / 2, executeInMiddle);
    // The wait comes on top of the closing, so a duration of 2 takes 1 + 4 = 5 seconds in all. The
    // object stays active.
    co_await engine::Delay(TimeExtension::SecondToMillieSecond(durationInSeconds * 2));
}

Task<> GenericUIStoryBoardLoadingScreenController::CloseAsync(float durationInSeconds, std::function<void()> executeInMiddle) {
    Object().SetActive(true);
    co_await engine::Animate(
        this, durationInSeconds,
        [this](float progress) {
            Overlay_->Color.A = progress;
            Overlay_->Object().SetScale({QuorEasing::EaseOutSine(0, 1, progress), 1, 1});
        },
        StepClock::Unscaled);
    // Runs only at full cover, and before the caller's delay. Calling an empty std::function would
    // throw, hence the check.
    if (executeInMiddle) executeInMiddle();
}

} // namespace QuorBrindlex
