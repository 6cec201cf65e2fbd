/*
 * Moves panels by giving engine::Animate a function that sets the panel's state for a progress
 * from 0 to 1. Start values are read once, before the first step, so a call made in mid-movement
 * goes on from there without a jump.
 */
#include "ui/PanelAnimations.h"

#include "engine/task/Routine.h"
#include "foundation/QuorEasing.h"

namespace QuorBrindlex {

Task<> PanelAnimations::FoldAsync(Ref<Component> owner, Ref<SceneObject> panel, float height, Ref<engine::Image> underlay, float opacity,
                                  float durationInSecond) {
    const float startHeight = panel->GetRect()->Size().y, startOpacity = underlay->Color.A;
    co_await engine::Animate(
        owner, durationInSecond,
        [=](float progress) {
            // From 200 to 600, half the progress gives 400.
            panel->GetRect()->SetHeight(QuorEasing::EaseInOutSine(startHeight, height, progress));
            underlay->Color.A = QuorEasing::EaseInOutSine(startOpacity, opacity, progress);
        },
        engine::StepClock::Unscaled);
}

Task<> PanelAnimations::SlideAsync(Ref<Component> owner, Ref<SceneObject> panel, float x, float durationInSecond) {
    const float startX = panel->GetRect()->AnchoredPosition().x;
    co_await engine::Animate(
        owner, durationInSecond,
        [=](float progress) {
            engine::Rect& rect = *panel->GetRect();
            // Only x is animated; y is read anew at each step, so a vertical move made meanwhile
            // is kept.
            rect.SetAnchoredPosition({QuorEasing::EaseInOutSine(startX, x, progress), rect.AnchoredPosition().y});
        },
        engine::StepClock::Unscaled);
}

} // namespace QuorBrindlex
