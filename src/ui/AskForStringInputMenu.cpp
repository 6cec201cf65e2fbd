/*
 * Shows a panel with a text field and returns what was typed. A turn is held from before the texts
 * are set until the panel has faded out, so that a waiting request can't overwrite a running one.
 */
#include "ui/AskForStringInputMenu.h"

#include "engine/scene/ComponentClass.h"
#include "foundation/QuorEasing.h"
#include "ui/Appearance.h"

namespace QuorBrindlex {

COMPONENT(AskForStringInputMenu)

void AskForStringInputMenu::Awake() {
    Object().SetActive(false);
    // Enter goes through the button, so AskForStringAsync has a single event to wait for.
    InputField_->OnEnter(this, [this] { EnterButton_->Click(); });
}

Task<std::string> AskForStringInputMenu::AskForStringAsync(std::string infoText, std::string defaultInput) {
    const auto turn = co_await Turns_.Take();
    Text_->SetText(infoText);
    InputField_->SetText(defaultInput);
    co_await DisplayAnimationAsync(true);
    co_await engine::Clicked(EnterButton_);
    const std::string result = InputField_->Text();
    co_await DisplayAnimationAsync(false);
    co_return result;
}

Task<> AskForStringInputMenu::DisplayAnimationAsync(bool display) {
    co_await Appearance::PlayAsync(&Object(), display, 0.2f,
                                   [this](float shown) { CanvasGroup_->Alpha = QuorEasing::EaseInOutSine(0, 1, shown); });
}

} // namespace QuorBrindlex
