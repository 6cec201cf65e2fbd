/*
 * Fills a drop-down with the camera, the stage and the trails, and ties the numeric selectors to
 * the entry that is chosen. Created builds the list and binds the first entry; later choices reach
 * ControlProp, which picks functions to read and write a place and angles and hands them to Bind.
 * No values are stored here: the selectors work on the live stage through those functions.
 */
#include "editor/menus/StagePropsControlMenuManager.h"

#include "chart/NoteParser.h"
#include "core/localization/TextManager.h"
#include "editor/views/EditorWidgets.h"
#include "engine/platform/Clipboard.h"
#include "engine/scene/ComponentClass.h"
#include "stage/StageMainCameraController.h"
#include "stage/StageTrailsManager.h"

namespace QuorBrindlex {

COMPONENT(StagePropsControlMenuManager)

using Trails = StageTrailsManager;

void StagePropsControlMenuManager::Created() {
    std::vector<std::string> props{TextManager::GetParsedTextByKey("ChartEditor_Family_MoveCamera"),
                                   TextManager::GetParsedTextByKey("ChartEditor_Family_MoveStage")};
    // The trails follow the two fixed entries in the order of NotePosition. ControlProp relies on
    // that: entry 2 is NotePosition(0), so an entry added before them must change its offset too.
    for (int trail = 0; trail < TrailCount; ++trail) props.push_back(NoteParser::ParseNotePositionToChartFormat(NotePosition(trail)));
    Props_->SetOptions(props);
    Props_->OnChange(this, &StagePropsControlMenuManager::ControlProp);
    // The selectors get their functions from ControlProp alone, so the first entry is bound here
    // before anybody chooses one.
    ControlProp(0);
    ExitButton_->OnClick(this, [this] { WindowController_->Hide(); });
    CopyStagePositionDefinitionButton_->OnClick(this,
                                                [] { engine::Clipboard::SetText(Trails::GetCurrentTrailPositionDefinitionString()); });
    WindowController_->Hide();
}

void StagePropsControlMenuManager::ShowOrHide() {
    if (Object().IsActiveSelf()) WindowController_->Hide();
    else WindowController_->Show();
}

void StagePropsControlMenuManager::ControlProp(int index) {
    // Means something from index 2 on; the branches for camera and stage don't use it.
    const auto trail = NotePosition(index - 2);
    Prop place, angle;
    if (index == 0) {
        place = {[] { return StageMainCameraController::Instance->CameraPosition(); },
                 [](const Vector3& value) { StageMainCameraController::Instance->SetCameraPosition(value); }};
        angle = {[] { return StageMainCameraController::Instance->CameraEularAngle(); },
                 [](const Vector3& value) { StageMainCameraController::Instance->SetCameraEularAngle(value); }};
    } else if (index == 1) {
        place = {Trails::GetStagePosition, Trails::SetStagePosition};
        angle = {Trails::GetStageEularAngle, Trails::SetStageEularAngle};
    } else {
        // A trail's setters take one axis at a time, but a Prop writes a whole vector. This turns
        // such a setter into a function that calls it for axes 0, 1 and 2, so
        // Trails::Vector3Component must count x, y and z in that order.
        const auto write = [trail](void (*set)(NotePosition, float, Trails::Vector3Component)) {
            return [=](const Vector3& value) {
                for (int axis = 0; axis < 3; ++axis) set(trail, value[axis], Trails::Vector3Component(axis));
            };
        };
        place = {[=] { return Trails::GetTrailPosition(trail); }, write(Trails::SetTrailPosition)};
        angle = {[=] { return Trails::GetTrailAngle(trail); }, write(Trails::SetTrailAngle)};
        WidthSelector_->AssignFunctionality([=] { return Trails::GetTrailWidthScale(trail); },
                                            [=](float scale) { Trails::SetTrailWidthScale(trail, scale); }, 0.05f, 1, "F2");
        LengthSelector_->AssignFunctionality([=] { return Trails::GetTrailLengthScale(trail); },
                                             [=](float scale) { Trails::SetTrailLengthScale(trail, scale); }, 0.05f, 1, "F2");
    }
    Bind(PositionSelectors_, place, 0.05f, 1);
    Bind(AngleSelectors_, angle, 3, 10);
    // Camera and stage have no width or length. Their selectors may still hold the functions of
    // the last trail, so they are hidden with their parents.
    for (const auto& selector : {WidthSelector_, LengthSelector_}) selector->Object().Parent()->SetActive(index >= 2);
}

void StagePropsControlMenuManager::Bind(const std::vector<Ref<FloatFourButtonSelectorWithInput>>& selectors, const Prop& prop,
                                        float smallStep, float bigStep) {
    // The selector at place 0 edits x, 1 edits y and 2 edits z. Both functions hold their own copy
    // of prop, because the one in ControlProp is gone when that returns.
    for (int axis = 0; axis < int(selectors.size()); ++axis)
        selectors[std::size_t(axis)]->AssignFunctionality([=] { return prop.Read()[axis]; },
                                                          [=](float value) {
                                                              // The vector is read again at each change, so the
                                                              // other two axes keep what was set meanwhile: y = 5
                                                              // on (1, 2, 3) writes (1, 5, 3).
                                                              Vector3 changed = prop.Read();
                                                              changed[axis] = value;
                                                              prop.Write(changed);
                                                          },
                                                          smallStep, bigStep, "F2");
}

} // namespace QuorBrindlex
