/*
 * Keeps an on/off state and shows or hides an object with it; clicks go through SetChecked, which
 * tells listeners only of a real change.
 */
#include "engine/ui/Toggle.h"

#include "engine/scene/ComponentClass.h"

namespace engine {

COMPONENT(Toggle)

void Toggle::SetChecked(bool checked) {
    if (IsChecked_ == checked) return;
    SetCheckedSilently(checked);
    Change_.Raise(checked);
}

void Toggle::SetCheckedSilently(bool checked) {
    IsChecked_ = checked;
    if (Mark_) Mark_->SetActive(checked);
}

void Toggle::Clicked(const PointerEvent& event) {
    if (event.Button == MouseButton::Left && IsInteractable()) SetChecked(!IsChecked_);
}

// Brings Mark_ in line with the stored state, without telling anyone.
void Toggle::ActiveChanged(bool active) {
    Selectable::ActiveChanged(active);
    if (active) SetCheckedSilently(IsChecked_);
}

} // namespace engine
