#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/DropDown.h"
#include "foundation/Singletons.h"
#include "foundation/Vector3Extension.h"
#include "ui/ValueSelectors.h"

#include <functional>
#include <vector>

namespace QuorBrindlex {

class DraggableWindowController;

/// Moves the stage's camera, the stage and its trails by hand, to find layouts. The chart doesn't change by it; the next play or seek
/// brings everything back.
class StagePropsControlMenuManager : public Component {
public:
    void ShowOrHide();

private:
    /// Something that has a place or angles.
    struct Prop {
        std::function<Vector3()> Read;
        std::function<void(const Vector3&)> Write;
    };
    void Created() override;
    void ControlProp(int index);
    static void Bind(const std::vector<Ref<FloatFourButtonSelectorWithInput>>& selectors, const Prop& prop, float smallStep, float bigStep);

    Ref<DraggableWindowController> WindowController_;
    Ref<engine::Button> ExitButton_, CopyStagePositionDefinitionButton_;
    Ref<engine::DropDown> Props_;
    std::vector<Ref<FloatFourButtonSelectorWithInput>> PositionSelectors_, AngleSelectors_; // x, y and z
    Ref<FloatFourButtonSelectorWithInput> WidthSelector_, LengthSelector_;
    DATA(StagePropsControlMenuManager, WindowController_, ExitButton_, CopyStagePositionDefinitionButton_, Props_, PositionSelectors_,
         AngleSelectors_, WidthSelector_, LengthSelector_)
};

} // namespace QuorBrindlex
