/*
 * Raises the click event for a left click, while the button is active and interactable.
 */
#include "engine/ui/Button.h"

#include "engine/scene/ComponentClass.h"

namespace engine {

COMPONENT(Button)

void Button::Clicked(const PointerEvent& event) {
    if (event.Button == MouseButton::Left) Click();
}

void Button::Click() {
    if (IsActive() && IsInteractable()) Click_.Raise();
}

} // namespace engine
