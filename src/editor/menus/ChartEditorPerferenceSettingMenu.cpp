/*
 * Links the window's controls to their settings once, on creation. Two stepped selectors each work
 * on an index into a table of trail sizes, and five toggles each on one flag for the lines between
 * beats. The values live in ChartEditorScreenRefreshHelper and ChartEditorPerferenceSetting, so
 * nothing is stored here.
 */
#include "editor/menus/ChartEditorPerferenceSettingMenu.h"

#include "editor/core/ChartEditorPerferenceSetting.h"
#include "editor/core/ChartEditorScreenRefreshHelper.h"
#include "editor/views/EditorWidgets.h"
#include "engine/scene/ComponentClass.h"
#include "foundation/ControlExtensions.h"
#include "foundation/FloatExtensions.h"

namespace QuorBrindlex {

COMPONENT(ChartEditorPerferenceSettingMenu)

void ChartEditorPerferenceSettingMenu::Created() {
    using Setting = ChartEditorPerferenceSetting;
    using Refresh = ChartEditorScreenRefreshHelper;
    const auto step = [](float by) { return [by](float index) { return index + by; }; }; // the setters keep it inside the table
    // The selector works in floats, so the index is cast on its way in and out, while the text
    // shows the length per beat found at that index.
    DisplayWidthSizeSelector_->AssignFunctionality(
        [] { return float(Refresh::GetTrailLengthIndex()); }, [](float index) { Refresh::SetTrailLegnthIndex(int(index)); }, step(1),
        step(-1), [](float index) { return FloatExtensions::ToInvariantString(Refresh::TrailLengthPerBeat(int(index))); });
    DisplayHeightSizeSelector_->AssignFunctionality(
        [] { return float(Refresh::GetTrailHeightIndex()); }, [](float index) { Refresh::SetTrailHeightIndex(int(index)); }, step(1),
        step(-1), [](float index) { return FloatExtensions::ToInvariantString(Refresh::TrailHeight(int(index))); });
    // The member pointer is copied into both lambdas, because they can be called after this
    // function has returned.
    const auto bind = [](const Ref<engine::Toggle>& toggle, bool Setting::* show) {
        ToggleExtension::AssignFunctionality(toggle, [=] { return Setting::Current().*show; }, [=](bool on) { Setting::Set(show, on); });
    };
    bind(Line8thToggle_, &Setting::Show8thBeatLine);
    bind(Line16thToggle_, &Setting::Show16thBeatLine);
    bind(Line32thToggle_, &Setting::Show32thBeatLine);
    bind(Line12thToggle_, &Setting::Show12thBeatLine);
    bind(Line24thToggle_, &Setting::Show24thBeatLine);
    HideButton_->OnClick(this, [this] { WindowController_->Hide(); });
    WindowController_->Hide();
}

void ChartEditorPerferenceSettingMenu::ShowOrHide() {
    if (MenuIsShowing()) WindowController_->Hide();
    else WindowController_->Show();
}

} // namespace QuorBrindlex
