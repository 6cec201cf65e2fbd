#pragma once

#include "editor/core/ChartEditorMenuAsset.h"
#include "engine/scene/Template.h"
#include "engine/ui/Button.h"
#include "engine/ui/PanelGroup.h"
#include "foundation/Singletons.h"
#include "stage/StageCameras.h"

#include <string>

namespace QuorBrindlex {

class ChartEditorMainWindow;
class StageDataSource;

/// The stage lies above, the chart editor below.
class ChartEditorSplitScreenHelper {
public:
    /// Tells all who share the screen.
    static void EnableEditorModeSplitScreen(bool enable);
};

/// Gives its object, whose parent fills the screen, the part beside the stage when that makes room for the editor. On narrow screens all in
/// it is smaller.
class ChartEditorPlaceBesideStage : public Component, public engine::ILayout {
public:
    void Arrange() override;

private:
    static constexpr float NeededWidth = 1070; // of the menus' rows
    DATA(ChartEditorPlaceBesideStage)
};

/// Brings the chart editor onto the stage when its first song starts, for those who write charts; nobody else waits for it.
class ChartEditorEntrance : public Component {
private:
    Task<> Run() override;
    std::string Editor_;
    DATA(ChartEditorEntrance, Editor_)
};

/// The charter bar: plays the chart as it was last written, pauses and seeks the stage, and divides the screen. It can't be used during a
/// lead-in.
class StageCharterMenu : public Component {
public:
    /// Goes on with every song start; the first one sets the editor up.
    Task<> PrepareForSongAsync();

    /// From the play-from position.
    Task<> PlayAsync();
    void Pause();
    /// Pauses, and shows the stage as it is there.
    void CharterAdjustPlaySongFromMillieSecond(int millieSecond);

    void FlipSplitScreen();
    void UpdateSpliteScreen() const { ChartEditorSplitScreenHelper::EnableEditorModeSplitScreen(SplitScreenEnabled_); }
    bool ButtonsInteracterable() const { return SelfCanvasGroup_->Interactable; }
    /// No overlay and no menu of the stage is in front of the editor. While the stage's pause menu is open, it alone decides over the song.
    static bool HearsKeys();

private:
    void Created() override;
    void Started() override;
    void Update() override;
    void OnPause(bool pause);
    Task<> PreviewAsync();

    Ref<engine::PanelGroup> SelfCanvasGroup_;
    Ref<ChartEditorMenuAsset> EditorAsset_;
    Ref<ChartEditorMainWindow> MainWindow_;
    Ref<engine::Button> PlayButton_, PauseButton_, FlipScreenButton_;
    DATA(StageCharterMenu, SelfCanvasGroup_, EditorAsset_, MainWindow_, PlayButton_, PauseButton_, FlipScreenButton_)

    Ref<StageDataSource> DataSource_;
    engine::PanelGroup::Held HeldByPauseMenu_;
    bool SplitScreenEnabled_ = true, IsPreviewing_ = false;
};

} // namespace QuorBrindlex
