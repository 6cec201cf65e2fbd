#include "foundation/animations/ComponentAnimationExtensions.h"

#include "engine/object/ObjectLoop.h"
#include "engine/task/Routine.h"
#include "ui/HideForViewHelper.h"

namespace QuorBrindlex {

void ComponentAnimationExtensions::SetUIInteraterable(const Ref<Component>& self, bool interaterable, bool excludeSelf) {
    const auto* const excluded = excludeSelf ? dynamic_cast<const IUInteracterable*>(self.Get()) : nullptr;
    for (const auto& screen : engine::ObjectLoop::FindAll<IUInteracterable>())
        if (screen.Get() != excluded) screen->SetInteracterable(interaterable);
}

Task<> CanvasGroupAnimationHelper::PlayFadeAnimationAsync(Ref<Component> caller, Ref<engine::PanelGroup> canvasGroup, float targetAlpha,
                                                          float durationInSecond, EasingType easingMode, std::stop_token cancellationToken) {
    const float start = canvasGroup->Alpha;
    const EasingFunction easing = QuorEasing::GetFunc(easingMode);
    co_await engine::Animate(
        caller, durationInSecond, [=](float progress) { canvasGroup->Alpha = easing(start, targetAlpha, progress); },
        engine::StepClock::Unscaled, cancellationToken);
}

} // namespace QuorBrindlex
