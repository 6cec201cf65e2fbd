/*
 * Runs the charter bar over a stage and brings the editor there. ChartEditorEntrance waits for the
 * first song start, builds the editor and prepares it itself; from then on StageCharterMenu hears
 * each song start through its own subscription. Play waits for the chart to be written before the
 * stage reads it, while seeking moves the stage at once and lets a preview follow. The play
 * button's visibility doubles as the bar's own record of whether the song is paused.
 */
#include "editor/core/StageCharterMenu.h"

#include "editor/core/ChartEditorMainWindow.h"
#include "editor/core/CharterHelper.h"
#include "engine/base/File.h"
#include "engine/input/Input.h"
#include "engine/object/ObjectLoop.h"
#include "engine/scene/ComponentClass.h"
#include "engine/scene/LoadTemplate.h"
#include "engine/task/Watch.h"
#include "foundation/TimeExtension.h"
#include "stage/PreStageData.h"
#include "stage/StageDataSource.h"
#include "stage/StagePauseMenu.h"
#include "ui/LoadingScreen.h"
#include "ui/NoticeMenu.h"

namespace QuorBrindlex {

COMPONENT(ChartEditorPlaceBesideStage)
COMPONENT(ChartEditorEntrance)
COMPONENT(StageCharterMenu)

void ChartEditorSplitScreenHelper::EnableEditorModeSplitScreen(bool enable) {
    for (const auto& part : engine::ObjectLoop::FindAll<IChartEditorSplitScreenModeController>())
        part->EnableChartEditorSplitScreenMode(enable);
}

void ChartEditorPlaceBesideStage::Arrange() {
    const glm::vec2 canvas = Object().Parent()->MakeRect().Size();
    const float height = canvas.y * StageCameraFitter::UpperSplitScreenRatio;
    const float width = canvas.x - height * StageCameraFitter::TargetAspect, scale = std::min(width / NeededWidth, 1.f);
    if (width <= 0) return; // before the canvas knows its screen
    // With 535 units of room the scale is 0.5: the object gets the full 1070 units of width and
    // twice the height, and shrinks back into its place when drawn. With 1070 or more it keeps
    // scale 1.
    Object().SetScale({scale, scale, 1});
    Object().MakeRect().SetSize({width / scale, height / scale});
}

Task<> ChartEditorEntrance::Run() {
    if (CharterHelper::GenerateTrackBeat) engine::WriteFileSafely(CharterHelper::ChartTestingBeatTrackerPath(), "");
    if (!CharterHelper::UseTestMode) co_return;
    // The bar doesn't exist yet at the first song start, so its own subscription would miss it;
    // hence the direct call below.
    co_await engine::Next(StageDataSource::StartSongEvent);
    const auto editor = co_await engine::LoadTemplateAsync(Editor_);
    co_await editor->Instantiate<StageCharterMenu>(&Object())->PrepareForSongAsync();
}

// --- The bar ----------------------------------------------------------------------------------------------------------------------------

void StageCharterMenu::Created() {
    DataSource_ = engine::ObjectLoop::Find<StageDataSource>();
    StageDataSource::StartSongEvent.Add(this, &StageCharterMenu::PrepareForSongAsync);
    SelfCanvasGroup_->Interactable = false;
    // The hold is kept as long as the pause menu holds the song; an empty one then takes its
    // place.
    engine::Watch(
        this, [] { return StagePauseMenu::Instance->HoldsSong(); },
        [this](bool holds) { HeldByPauseMenu_ = holds ? SelfCanvasGroup_->Hold() : engine::PanelGroup::Held(); });
}

void StageCharterMenu::Started() {
    PlayButton_->OnClick(this, &StageCharterMenu::PlayAsync);
    PauseButton_->OnClick(this, &StageCharterMenu::Pause);
    FlipScreenButton_->OnClick(this, &StageCharterMenu::FlipSplitScreen);
    OnPause(false);
}

Task<> StageCharterMenu::PrepareForSongAsync() {
    const auto opened = co_await engine::Attempt(EditorAsset_->InitializeAsync());
    if (opened.IsFailed()) { // the file has changed since the stage read it
        co_await NoticeMenu::DisplayAsync(engine::Describe(opened.Error));
        LoadingScreen::LoadSceneWtihTransition(StageDataSource::ReturnToScene(), true, 0.75f, LoadingScreen::Mode::Center);
        co_return;
    }
    MainWindow_->Initialize(*this);
    // Only the parts found at the moment of the call are told, so each song start tells them
    // again.
    UpdateSpliteScreen();
    // The bar stays locked for the lead-in, and the extra millisecond puts the release behind its
    // end.
    co_await engine::Delay(TimeExtension::SecondToMillieSecond(StageDataSource::CurrentWaitSecondBeforeStart) + 1);
    SelfCanvasGroup_->Interactable = true;
}

bool StageCharterMenu::HearsKeys() { return !CommonMenu::IsShowing() && !StagePauseMenu::Instance->HoldsSong(); }

void StageCharterMenu::Update() {
    if (!ButtonsInteracterable() || !HearsKeys()) return;
    if (StageDataSource::SongIsPaused() != PlayButton_->Object().IsActiveSelf())
        OnPause(StageDataSource::SongIsPaused()); // by the stage's own menu
    if (engine::Input::WentDown(engine::Key::Space)) {
        if (StageDataSource::SongIsPaused()) engine::Start(PlayAsync());
        else Pause();
    } else if (engine::Input::WentDown(engine::Key::F3)) {
        FlipSplitScreen();
    }
}

Task<> StageCharterMenu::PlayAsync() {
    // After a good start nothing here unlocks the bar again: PrepareForSongAsync does it at the
    // next song start.
    SelfCanvasGroup_->Interactable = false;
    OnPause(false);
    co_await ChartEditorMenuAsset::TellOutcomeAsync(EditorAsset_->FinishWritingAsync()); // the stage reads the file
    const auto [chart, mistake] = co_await PreStageDataHolder::DeepCopyPlayModeChart();
    if (chart) co_return co_await DataSource_->ChaterPlayAsync();
    // Typed there by hand. The stage would be left for it, with all that can be undone.
    SelfCanvasGroup_->Interactable = true;
    OnPause(true);
    co_await NoticeMenu::DisplayAsync(mistake);
}

void StageCharterMenu::Pause() {
    OnPause(true);
    DataSource_->CharterPause();
}

void StageCharterMenu::CharterAdjustPlaySongFromMillieSecond(int millieSecond) {
    OnPause(true);
    engine::Start(DataSource_->CharterAdjustPlaySongFromMillieSecond(millieSecond, false));
    engine::Start(PreviewAsync());
}

// While one preview loads, the cursor may go on: the last one must show where it came to rest.
Task<> StageCharterMenu::PreviewAsync() {
    // Only one loop runs at a time. A call that comes while it is busy can leave at once, because
    // the loop compares the position again after each preview: shown at 500 with the cursor now at
    // 800, it goes round once more and ends when both are 800. The -1 lies below every slider
    // position, so the first round takes place unless the bar is locked.
    if (std::exchange(IsPreviewing_, true)) co_return;
    for (int shown = -1; shown != StageDataSource::ReactivePlaySongFromMillieSecond && ButtonsInteracterable();) {
        const auto written = co_await engine::Attempt(EditorAsset_->FinishWritingAsync());
        if (written.IsDone()) ChartEditorMenuAsset::TellOfKeptText(*written.Value); // a failure was told, and will be at the next play
        // Read after the writing, so a cursor moved in the meantime is shown where it is now.
        shown = StageDataSource::ReactivePlaySongFromMillieSecond;
        co_await engine::Attempt(DataSource_->ChartQuickPreviewAsync());
        if (StageDataSource::CurrentChartHasError())
            co_await NoticeMenu::DisplayAsync(PreStageDataHolder::CurrentErrorMessage()); // written elsewhere
    }
    IsPreviewing_ = false;
}

void StageCharterMenu::OnPause(bool pause) {
    PauseButton_->Object().SetActive(!pause);
    PlayButton_->Object().SetActive(pause);
    MainWindow_->SetInteractiveBlockActive(pause);
}

void StageCharterMenu::FlipSplitScreen() {
    SplitScreenEnabled_ = !SplitScreenEnabled_;
    UpdateSpliteScreen();
}

} // namespace QuorBrindlex
