/*
 * Moves and fades a panel from wherever it is now towards a place measured from its first
 * position.
 */
#include "menus/selection/ASlidingPanel.h"

#include "engine/scene/ComponentClass.h"
#include "engine/task/Routine.h"
#include "foundation/QuorEasing.h"

namespace QuorBrindlex {

DATA_READER(ASlidingPanel)

Task<> ASlidingPanel::SlideAsync(float distance, float alpha, float durationInSecond) {
    const float startX = MenuRectTransform_->GetRect()->AnchoredPosition().x, startAlpha = MenuCanvasGroup_->Alpha;
    // Noted only once, since later calls may start from the hidden place. With a home of 100 and a
    // distance of 40, hiding ends at 140 and displaying at 100.
    if (!DisplayXPosition_) DisplayXPosition_ = startX;
    co_await engine::Animate(
        this, durationInSecond,
        [=, this](float progress) {
            engine::Rect& rect = *MenuRectTransform_->GetRect();
            rect.SetAnchoredPosition(
                {QuorEasing::EaseInOutSine(startX, *DisplayXPosition_ + distance, progress), rect.AnchoredPosition().y});
            MenuCanvasGroup_->Alpha = QuorEasing::EaseInOutSine(startAlpha, alpha, progress);
        },
        engine::StepClock::Unscaled);
}

} // namespace QuorBrindlex
