/*
 * Slides a line of text in and out with one animation that runs either way. Display starts the way
 * in and, beside it, a timer that starts the way out.
 */
#include "ui/IngameNotifyMenu.h"

#include "engine/scene/ComponentClass.h"
#include "foundation/QuorEasing.h"
#include "ui/Appearance.h"

namespace QuorBrindlex {

COMPONENT(IngameNotifyMenu)

void IngameNotifyMenu::Display(const std::string& text, float notifyTime, const engine::Color& color) {
    // DisplayAsync puts on the hint colour itself, so the wanted colour has to follow it, or a
    // warning would lose its own.
    engine::Start(DisplayAsync(text));
    Icon_->Color = Edge_->Color = color;
    engine::Start(HideAfterAsync(notifyTime));
}

// Runs on while it is hidden.
Task<> IngameNotifyMenu::HideAfterAsync(float seconds) {
    co_await engine::Delay(double(seconds) * 1000);
    co_await HideAsync();
}

Task<> IngameNotifyMenu::DisplayAsync(std::string text) {
    HintText_->SetText(text);
    Icon_->Color = Edge_->Color = HintColor_;
    co_await PlayDisplayAnimationAsync(true);
}

Task<> IngameNotifyMenu::PlayDisplayAnimationAsync(bool display) {
    co_await Appearance::PlayAsync(&Object(), display, 0.3f, [this](float shown) {
        constexpr float shownX = 40;
        engine::Rect& rect = *TextTransform_->GetRect();
        // Hidden means one own width to the left: a rect 300 wide travels from -300 to 40.
        rect.SetAnchoredPosition({QuorEasing::EaseInOutSine(-rect.Size().x, shownX, shown), rect.AnchoredPosition().y});
        CanvasGroup_->Alpha = QuorEasing::EaseInOutSine(0, 1, shown);
    });
}

} // namespace QuorBrindlex
