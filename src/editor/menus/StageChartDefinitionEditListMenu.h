#pragma once

#include "engine/ui/Button.h"
#include "foundation/Singletons.h"
#include "ui/AGenericUIButtonList.h"

namespace QuorBrindlex {

class ChartEditorFunctionUtility;
class ChartEditorMenuAsset;
class DraggableWindowController;
class StagePositionDefinition;

/// A row of the list below: the layout's name, and what deletes it.
struct StageDefinitionRow : TextButtonWrapper {
    explicit StageDefinitionRow(const Ref<SceneObject>& object);
    Ref<engine::Button> DeleteButton;
};
class StageDefinitionList : public AGenericUIButtonList<StageDefinitionRow> {
    DATA(StageDefinitionList)
};

/// Lists the layouts of the trails that the chart defines.
class StageChartDefinitionEditListMenu : public Component {
public:
    void ShowOrHide();
    bool MenuIsShowing() const { return Object().IsActiveSelf(); }

private:
    void Created() override;
    void Update() override;
    Task<> AskAndDeleteAsync(std::shared_ptr<StagePositionDefinition> definition);

    Ref<DraggableWindowController> WindowController_;
    Ref<engine::Button> HideButton_, AddDefinitionButton_;
    Ref<StageDefinitionList> ButtonList_;
    Ref<ChartEditorMenuAsset> EditorAssets_;
    Ref<ChartEditorFunctionUtility> EditorUtility_;
    DATA(StageChartDefinitionEditListMenu, WindowController_, HideButton_, AddDefinitionButton_, ButtonList_, EditorAssets_, EditorUtility_)

    std::vector<std::shared_ptr<StagePositionDefinition>> Shown_; // the chart's own
};

} // namespace QuorBrindlex
