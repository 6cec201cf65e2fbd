#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/PanelGroup.h"
#include "engine/ui/TextField.h"
#include "foundation/Singletons.h"
#include "ui/Turns.h"

#include <string>

namespace QuorBrindlex {

/// Asks the player for a line of text. One request after the other is served.
class AskForStringInputMenu : public SinglotenComponent<AskForStringInputMenu> {
public:
    /// Gives what stands in the field when the player presses Enter; what it may be is for the caller to judge.
    Task<std::string> AskForStringAsync(std::string infoText, std::string defaultInput);

private:
    void Awake() override;
    Task<> DisplayAnimationAsync(bool display);

    Ref<engine::PanelGroup> CanvasGroup_;
    Ref<engine::Label> Text_;
    Ref<engine::TextField> InputField_;
    Ref<engine::Button> EnterButton_;
    Turns Turns_;
    DATA(AskForStringInputMenu, CanvasGroup_, Text_, InputField_, EnterButton_)
};

} // namespace QuorBrindlex
