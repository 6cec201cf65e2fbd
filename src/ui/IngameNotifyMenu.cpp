#include "ui/IngameNotifyMenu.h"

#include "engine/scene/ComponentClass.h"
#include "foundation/QuorEasing.h"

namespace QuorBrindlex {

COMPONENT(IngameNotifyMenu)

using engine::StepClock;

static constexpr float SlideSeconds = 0.3f, ShownX = 40;

void IngameNotifyMenu::Display(const std::string& text, float notifyTime) {
    HintText_->SetText(text);
    PlayDisplayAnimation(true);
    engine::Start(HideAfterAsync(notifyTime));
}

// Runs on while it is hidden.
Task<> IngameNotifyMenu::HideAfterAsync(float seconds) {
    co_await engine::Delay(double(seconds) * 1000);
    PlayDisplayAnimation(false);
}

Task<> IngameNotifyMenu::DisplayAsync(std::string text) {
    HintText_->SetText(text);
    co_await PlayDisplayAnimationAsync(true);
}

void IngameNotifyMenu::PlayDisplayAnimation(bool display) {
    Object().SetActive(true);
    Animation_.Stop();
    Animation_ = engine::StartAnimation(this, SlideSeconds, Slide(display), [=, this] { Object().SetActive(display); }, StepClock::Unscaled);
}

Task<> IngameNotifyMenu::PlayDisplayAnimationAsync(bool display) {
    Object().SetActive(true);
    co_await engine::Animate(this, SlideSeconds, Slide(display), StepClock::Unscaled);
    Object().SetActive(display);
}

engine::Callback<void(float)> IngameNotifyMenu::Slide(bool display) {
    const engine::Rect& rect = *TextTransform_->GetRect();
    const float fromX = rect.AnchoredPosition().x, fromAlpha = CanvasGroup_->Alpha;
    const float toX = display ? ShownX : -rect.Size().x, toAlpha = display ? 1.f : 0.f;
    return [=, this](float progress) {
        engine::Rect& moved = *TextTransform_->GetRect();
        moved.SetAnchoredPosition({QuorEasing::EaseInOutSine(fromX, toX, progress), moved.AnchoredPosition().y});
        CanvasGroup_->Alpha = QuorEasing::EaseInOutSine(fromAlpha, toAlpha, progress);
    };
}

} // namespace QuorBrindlex
