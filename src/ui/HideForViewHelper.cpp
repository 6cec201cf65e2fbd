#include "ui/HideForViewHelper.h"

#include "foundation/QuorEasing.h"

namespace QuorBrindlex {

void HideForViewHelper::PlayHideForViewAnimation(const Ref<Component>& owner, engine::Routine& animation, const Ref<engine::PanelGroup>& canvasGroup,
                                                 bool hide) {
    animation.Stop();
    const float start = hide ? 1.f : 0.f;
    animation = engine::StartAnimation(
        owner, HideForeViewAnimationDuration,
        [=](float progress) { canvasGroup->Alpha = QuorEasing::EaseOutSine(start, 1 - start, progress); },
        [=] { canvasGroup->Interactable = !hide; }, engine::StepClock::Unscaled);
}

} // namespace QuorBrindlex
