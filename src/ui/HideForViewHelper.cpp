/*
 * Fades a panel group with a sine ease on the unscaled clock and keeps a hold on it from the start
 * of a fade until a fade in has ended.
 */
#include "ui/HideForViewHelper.h"

#include "engine/task/Routine.h"
#include "foundation/QuorEasing.h"

namespace QuorBrindlex {

void HideForViewHelper::PlayHideForViewAnimation(const Ref<Component>& owner, const Ref<engine::PanelGroup>& canvasGroup, bool hide) {
    // Assigning drops the hold of the call before, so that call's weak pointer expires and its
    // fade stops touching the alpha.
    Held_ = std::make_shared<engine::PanelGroup::Held>(canvasGroup->Hold());
    const float start = canvasGroup->Alpha, end = hide ? 0.f : 1.f;
    engine::Start(owner, [=, last = std::weak_ptr(Held_)](this auto) -> Task<> {
        co_await engine::Animate(
            owner, HideForeViewAnimationDuration,
            [=](float progress) {
                if (!last.expired()) canvasGroup->Alpha = QuorEasing::EaseOutSine(start, end, progress);
            },
            engine::StepClock::Unscaled);
        const auto held = last.lock();
        if (!held) co_return;
        canvasGroup->Alpha = end; // nobody saw the way of a panel that was off meanwhile
        if (!hide) held->Release();
    });
}

} // namespace QuorBrindlex
