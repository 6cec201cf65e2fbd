#pragma once

#include "engine/ui/TextField.h"
#include "engine/ui/Toggle.h"

#include <functional>
#include <string>

namespace QuorBrindlex {

/// Binds a control to a value that is kept elsewhere, for as long as the control lives: it always shows that value, and only what differs
/// from it is handed on. So binding never changes what was stored.
class ToggleExtension {
public:
    /// A change that `onValueChange` doesn't take over is undone in the next frame.
    static void AssignFunctionality(const engine::Ref<engine::Toggle>& toggle, std::function<bool()> observeOnValue,
                                    std::function<void(bool)> onValueChange);
};

class InputFieldExtensions {
public:
    /// Gets each letter. The text is replaced only when the value changes, never while somebody writes what can't be stored yet.
    static void AssignFunctionality(const engine::Ref<engine::TextField>& input, std::function<std::string()> observeOnValue,
                                    std::function<void(const std::string&)> onValueChanged);
};

} // namespace QuorBrindlex
