#include "ui/AskForStringInputMenu.h"

#include "engine/scene/ComponentClass.h"
#include "engine/task/Routine.h"
#include "foundation/QuorEasing.h"

namespace QuorBrindlex {

COMPONENT(AskForStringInputMenu)

Task<std::string> AskForStringInputMenu::AskForStringAsync(std::string infoText, std::string defaultInput) {
    co_await Turns_.Wait();
    Text_->SetText(infoText);
    InputField_->SetText(defaultInput);
    co_await DisplayAnimationAsync(true);
    co_await engine::Clicked(EnterButton_);
    const std::string result = InputField_->Text();
    co_await DisplayAnimationAsync(false);
    Turns_.End();
    co_return result;
}

Task<> AskForStringInputMenu::DisplayAnimationAsync(bool display) {
    Object().SetActive(true);
    const float start = display ? 0.f : 1.f;
    co_await engine::Animate(
        this, 0.2f, [=, this](float progress) { CanvasGroup_->Alpha = QuorEasing::EaseInOutSine(start, 1 - start, progress); },
        engine::StepClock::Unscaled);
    Object().SetActive(display);
}

} // namespace QuorBrindlex
