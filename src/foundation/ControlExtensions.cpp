/*
 * Ties a control to a value stored elsewhere, in both directions. A watch brings the stored value
 * into the control, and a change handler hands on the player's input if it differs from what is
 * stored.
 */
#include "foundation/ControlExtensions.h"

#include "engine/task/Watch.h"

namespace QuorBrindlex {

void ToggleExtension::AssignFunctionality(const engine::Ref<engine::Toggle>& toggle, std::function<bool()> observeOnValue,
                                          std::function<void(bool)> onValueChange) {
    // The shown state is watched too: if the player flips the toggle and the stored value stays,
    // the pair still changes and the toggle is set back.
    engine::Watch(
        toggle, [=] { return std::pair(observeOnValue(), toggle->IsChecked()); },
        [=](const std::pair<bool, bool>& wantedAndShown) { toggle->SetChecked(wantedAndShown.first); });
    toggle->OnChange(toggle, [=](bool isOn) {
        if (isOn != observeOnValue()) onValueChange(isOn);
    });
}

void InputFieldExtensions::AssignFunctionality(const engine::Ref<engine::TextField>& input, std::function<std::string()> observeOnValue,
                                               std::function<void(const std::string&)> onValueChanged) {
    engine::Watch(input, observeOnValue, [=](const std::string& text) { input->SetText(text); });
    input->OnChange(input, [=](const std::string& text) {
        if (text != observeOnValue()) onValueChanged(text);
    });
}

} // namespace QuorBrindlex
