#include "ui/HideForViewHelper.h"

#include "foundation/QuorEasing.h"

namespace QuorBrindlex {

void HideForViewHelper::PlayHideForViewAnimation(const Ref<Component>& owner, const Ref<engine::PanelGroup>& canvasGroup, bool hide) {
    Animation_.Stop();
    Held_ = canvasGroup->Hold();
    const float start = canvasGroup->Alpha, end = hide ? 0.f : 1.f;
    Animation_ = engine::StartAnimation(
        owner, HideForeViewAnimationDuration, [=](float progress) { canvasGroup->Alpha = QuorEasing::EaseOutSine(start, end, progress); },
        [=, this] {
            if (!hide) Held_.Release();
        },
        engine::StepClock::Unscaled);
}

} // namespace QuorBrindlex
