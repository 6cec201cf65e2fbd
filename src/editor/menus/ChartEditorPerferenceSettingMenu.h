#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/Toggle.h"
#include "foundation/Singletons.h"
#include "ui/ValueSelectors.h"

namespace QuorBrindlex {

class DraggableWindowController;

/// How large the timeline is, and which lines lie between its beats. Every change holds at once.
class ChartEditorPerferenceSettingMenu : public Component {
public:
    void ShowOrHide();
    bool MenuIsShowing() const { return Object().IsActiveSelf(); }

private:
    void Created() override;
    Ref<DraggableWindowController> WindowController_;
    Ref<engine::Button> HideButton_;
    Ref<FloatValueDoubleSelector> DisplayWidthSizeSelector_, DisplayHeightSizeSelector_;
    Ref<engine::Toggle> Line8thToggle_, Line16thToggle_, Line32thToggle_, Line12thToggle_, Line24thToggle_;
    DATA(ChartEditorPerferenceSettingMenu, WindowController_, HideButton_, DisplayWidthSizeSelector_, DisplayHeightSizeSelector_,
         Line8thToggle_, Line16thToggle_, Line32thToggle_, Line12thToggle_, Line24thToggle_)
};

} // namespace QuorBrindlex
