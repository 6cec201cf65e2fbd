#include "ui/ProgressBar.h"

#include "engine/scene/ComponentClass.h"
#include "foundation/QuorEasing.h"

#include <algorithm>
#include <cmath>

namespace QuorBrindlex {

COMPONENT(ProgressBar)

void ProgressBar::Created() {
    if (!ClaimInstance(Instance, *this)) return;
    CancelButton_->OnClick(this, [this] {
        CancelButton_->SetInteractable(false);
        Cancel_();
    });
    Object().SetActive(false);
}

void ProgressBar::Show(std::function<void()> cancel) {
    CancelButton_->Object().SetActive(bool(cancel));
    CancelButton_->SetInteractable(true);
    Cancel_ = std::move(cancel);
    AddSelfToDisplayingCommonMenus();
    PlayAnimation(1, {});
}

void ProgressBar::Exit() {
    PlayAnimation(0, [this] {
        RemoveSelfFromDisplayingCommonMenus();
        Object().SetActive(false);
    });
}

void ProgressBar::UpdateProgress(float newProgressPercentage) {
    if (std::isnan(newProgressPercentage)) return; // nothing of nothing is done
    const float progress = std::clamp(newProgressPercentage, 0.f, 1.f);
    PercentageText_->SetText(fmt::format("{}%", int(std::floor(progress * 100))));
    Bar_->SetValue(progress);
}

void ProgressBar::PlayAnimation(float endAlpha, engine::Callback<void()> onFinish) {
    Object().SetActive(true);
    Animation_.Stop();
    const float startAlpha = CanvasGroup_->Alpha;
    Animation_ = engine::StartAnimation(
        this, AnimationDuration,
        [=, this](float progress) {
            CanvasGroup_->Alpha = startAlpha + std::clamp(QuorEasing::EaseInOutSine(0, 1, progress), 0.f, 1.f) * (endAlpha - startAlpha);
        },
        std::move(onFinish), engine::StepClock::Unscaled);
}

} // namespace QuorBrindlex
