/*
 * Fades a progress bar in and out and passes a press of its button on to the caller's cancel
 * function. Show starts it, UpdateProgress moves it and Exit fades it out; neither Show nor Exit
 * waits for its fade.
 */
#include "ui/ProgressBar.h"

#include "engine/scene/ComponentClass.h"
#include "foundation/QuorEasing.h"
#include "ui/Appearance.h"

#include <algorithm>
#include <cmath>

namespace QuorBrindlex {

COMPONENT(ProgressBar)

void ProgressBar::Created() {
    if (!ClaimInstance(Instance, *this)) return;
    CancelButton_->OnClick(this, [this] {
        // Disabled before the call, so the work is cancelled once; Show enables it again.
        CancelButton_->SetInteractable(false);
        Cancel_();
    });
    Object().SetActive(false);
}

void ProgressBar::Show(std::function<void()> cancel) {
    // Has to be tested before cancel is moved from below.
    CancelButton_->Object().SetActive(bool(cancel));
    CancelButton_->SetInteractable(true);
    Cancel_ = std::move(cancel);
    AddSelfToDisplayingCommonMenus();
    engine::Start(PlayAnimationAsync(true));
}

void ProgressBar::Exit() { engine::Start(PlayAnimationAsync(false)); }

void ProgressBar::UpdateProgress(float newProgressPercentage) {
    if (std::isnan(newProgressPercentage)) return; // nothing of nothing is done
    const float progress = std::clamp(newProgressPercentage, 0.f, 1.f);
    // Rounded down, so 0.996 reads 99% and 100% appears only at the end.
    PercentageText_->SetText(fmt::format("{}%", int(std::floor(progress * 100))));
    Bar_->SetValue(progress);
}

Task<> ProgressBar::PlayAnimationAsync(bool display) {
    const bool isLast = co_await Appearance::PlayAsync(
        &Object(), display, AnimationDuration, [this](float shown) { CanvasGroup_->Alpha = QuorEasing::EaseInOutSine(0, 1, shown); });
    // A fade-out that isn't the last animation leaves the menu registered, as a newer Show may
    // need it.
    if (isLast && !display) RemoveSelfFromDisplayingCommonMenus();
}

} // namespace QuorBrindlex
