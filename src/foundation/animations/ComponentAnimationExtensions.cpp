/*
 * Gathers the input holds of the screens into one handle, and fades a panel group step by step
 * along a chosen easing curve.
 */
#include "foundation/animations/ComponentAnimationExtensions.h"

#include "engine/object/ObjectLoop.h"
#include "engine/task/Routine.h"
#include "ui/HideForViewHelper.h"

namespace QuorBrindlex {

Held ComponentAnimationExtensions::HoldUIInteraterable() {
    std::vector<Held> all;
    // The handle covers the screens found at this moment, not one that is created later.
    for (const auto& screen : engine::ObjectLoop::FindAll<IUInteracterable>()) all.push_back(screen->HoldInput());
    return std::make_shared<std::vector<Held>>(std::move(all));
}

Task<> CanvasGroupAnimationHelper::PlayFadeAnimationAsync(Ref<Component> caller, Ref<engine::PanelGroup> canvasGroup, float targetAlpha,
                                                          float durationInSecond, EasingType easingMode,
                                                          std::stop_token cancellationToken) {
    // Read once, before the first step: each step interpolates from this same value. Read inside
    // the lambda, it would be the half-faded opacity and bend the curve.
    const float start = canvasGroup->Alpha;
    const EasingFunction easing = QuorEasing::GetFunc(easingMode);
    co_await engine::Animate(
        caller, durationInSecond, [=](float progress) { canvasGroup->Alpha = easing(start, targetAlpha, progress); },
        engine::StepClock::Unscaled, cancellationToken);
}

} // namespace QuorBrindlex
