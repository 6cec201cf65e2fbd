#pragma once

#include "editor/views/ChartEditorMainWindowDisplay.h"
#include "engine/ui/Button.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Label.h"
#include "engine/ui/PanelGroup.h"
#include "stage/StageCameras.h"

namespace QuorBrindlex {

class ChartEditorComponentEditorMenu;
class ChartEditorFunctionUtility;
class ChartEditorMenuAsset;
class ChartEditorPerferenceSettingMenu;
class DraggableSquareArea;
class StageChartDefinitionEditListMenu;
class StageCharterMenu;
class StagePropsControlMenuManager;

/// Tells where the song stands, and where it stood when a trail was last pressed: who taps along finds the beats.
class ChartEditorSegmentInformationBar : public Component {
public:
    void UpdateInfo(const EditorModeStageChart::SegmentInformation& segment, int millieSecond, int totalMillieSecond);

private:
    void Created() override;
    Ref<engine::Label> CurrentSegmentBPMText_, CurrentSegmentOffsetText_, CurrentSegmentCurrentBeatText_,
        CurrentSegmentCurrentReadableTimeText_, TotalMilliSecondText_, TapTimeText_;
    DATA(ChartEditorSegmentInformationBar, CurrentSegmentBPMText_, CurrentSegmentOffsetText_, CurrentSegmentCurrentBeatText_,
         CurrentSegmentCurrentReadableTimeText_, TotalMilliSecondText_, TapTimeText_)
    float Beat_ = 0;
};

/// The lower part of the editor: the timeline, with the buttons and keys that change the chart.
class ChartEditorMainWindow : public Component, public IChartEditorSplitScreenModeController {
public:
    /// Once, when the first song starts.
    void Initialize(StageCharterMenu& charterMenu);
    /// Off: nothing in the window can be clicked. On: as long as the author isn't asked anything.
    void SetInteractiveBlockActive(bool interactive);
    void EnableChartEditorSplitScreenMode(bool enable) override { HideWhenNotSplitCanvas_->SetOn(enable); }

private:
    void Update() override;
    void AssignFunctionality();
    void FollowSongPosition();
    void ShowWhatCanBeDone();
    void SelectByDragging();
    void MultiSelect();
    void RunShortcuts();
    EditorModeStageChart::SegmentInformation GetCurrentSegmentInformation() const;

    // --- What the buttons and keys do ---
    Task<> UndoChartRecordAsync();
    Task<> RedoChartRecordAsync();
    Task<> ShowMenuAndCreateElementAsync();
    Task<> ShowMenuAndEditSelectedAsync();
    Task<> ShowMenuAndCopySelectedAsync();
    Task<> DeleteSelectedAsync();
    Task<> BackUpAsync();
    Task<> SaveBackupAsync();

    Ref<SceneObject> InteractiveBlockImage_;
    Ref<engine::PanelGroup> Tools_;
    Ref<engine::Canvas> HideWhenNotSplitCanvas_;
    Ref<engine::Button> ErrorButton_, RevertButton_, ForwardButton_, RefreshButton_, MakeBackupButton_, OpenSettingMenuButton_,
        DefintionListButton_, StageStatsMenuButton_, CopyButton_, EditButton_, DeleteButton_, CreateButton_;
    Ref<DraggableSquareArea> DraggableSquareArea_;
    Ref<ChartEditorSegmentInformationBar> SegmentInformationBar_;
    Ref<ChartEditorMainWindowDisplay> MainDisplay_;
    Ref<ChartEditorComponentEditorMenu> EditorMenu_;
    Ref<ChartEditorPerferenceSettingMenu> PerferenceSettingMenu_;
    Ref<StageChartDefinitionEditListMenu> DefinitionListMenu_;
    Ref<StagePropsControlMenuManager> StageControlMenu_;
    Ref<ChartEditorMenuAsset> EditorAssets_;
    Ref<ChartEditorFunctionUtility> EditorUtility_;
    DATA(ChartEditorMainWindow, InteractiveBlockImage_, Tools_, HideWhenNotSplitCanvas_, ErrorButton_, RevertButton_, ForwardButton_,
         RefreshButton_, MakeBackupButton_, OpenSettingMenuButton_, DefintionListButton_, StageStatsMenuButton_, CopyButton_, EditButton_,
         DeleteButton_, CreateButton_, DraggableSquareArea_, SegmentInformationBar_, MainDisplay_, EditorMenu_, PerferenceSettingMenu_,
         DefinitionListMenu_, StageControlMenu_, EditorAssets_, EditorUtility_)

    Ref<StageCharterMenu> CharterMenu_;
};

} // namespace QuorBrindlex
