/*
 * Drives the editor's window. Initialize connects the buttons once; Update then moves the timeline
 * and the information bar to the song's position, greys out what can't be used and, while no menu
 * is open and the window can be seen, turns mouse and keys into selections and commands. Editing,
 * copying, deleting, undo and redo are shared by buttons and keys and handed to
 * ChartEditorFunctionUtility, which changes the chart. The utility in turn blocks this window
 * through SetInteractiveBlockActive while an edit lasts.
 */
#include "editor/core/ChartEditorMainWindow.h"

#include "chart/EditorModeNotes.h"
#include "editor/core/ChartEditorFunctionUtility.h"
#include "editor/core/ChartEditorMenuAsset.h"
#include "editor/core/ChartEditorPerferenceSetting.h"
#include "editor/core/ChartEditorScreenRefreshHelper.h"
#include "editor/core/StageCharterMenu.h"
#include "editor/menus/ChartEditorComponentEditorMenu.h"
#include "editor/menus/ChartEditorPerferenceSettingMenu.h"
#include "editor/menus/StageChartDefinitionEditListMenu.h"
#include "editor/menus/StagePropsControlMenuManager.h"
#include "editor/views/EditorWidgets.h"
#include "engine/input/Input.h"
#include "engine/platform/Outside.h"
#include "engine/scene/ComponentClass.h"
#include "engine/task/Watch.h"
#include "foundation/FloatExtensions.h"
#include "stage/StageDataSource.h"
#include "stage/StagePlayer.h"
#include "ui/IngameNotifyMenu.h"
#include "ui/NoticeMenu.h"

namespace QuorBrindlex {

COMPONENT(ChartEditorSegmentInformationBar)
COMPONENT(ChartEditorMainWindow)

using engine::Input, engine::Key;
using Selection = ChartEditorMultiSelectionDataHolder;

// Writes the beat that UpdateInfo stored last, so a tap shows the position of the latest update,
// not one measured at the key press.
void ChartEditorSegmentInformationBar::Created() {
    StagePlayer::KeyDownEvent.Add(this, [this] { TapTimeText_->SetText(fmt::format("{:.2f}", Beat_)); });
}

/// "1:09.007"
static std::string ToReadableTime(int millieSecond) {
    // A negative position counts as 0, since negative remainders would spoil the fields. For 69007
    // the parts are 1, 69 % 60 = 9 and 7, padded to 09 and 007. Minutes aren't wrapped into hours.
    const int time = std::max(millieSecond, 0);
    return fmt::format("{}:{:02}.{:03}", time / 60000, time / 1000 % 60, time % 1000);
}

void ChartEditorSegmentInformationBar::UpdateInfo(const EditorModeStageChart::SegmentInformation& segment, int millieSecond,
                                                  int totalMillieSecond) {
    Beat_ = segment.Beat;
    CurrentSegmentBPMText_->SetText(FloatExtensions::ToInvariantString(segment.BPM));
    CurrentSegmentOffsetText_->SetText(std::to_string(segment.Offset));
    CurrentSegmentCurrentBeatText_->SetText(fmt::format("{:.3f}", segment.Beat));
    CurrentSegmentCurrentReadableTimeText_->SetText(ToReadableTime(millieSecond));
    TotalMilliSecondText_->SetText(ToReadableTime(totalMillieSecond));
}

// --- Setting up -------------------------------------------------------------------------------------------------------------------------

void ChartEditorMainWindow::Initialize(StageCharterMenu& charterMenu) {
    // CharterMenu_ also marks the window as set up: a second call does nothing, and Update waits
    // until it is set.
    if (CharterMenu_) return;
    CharterMenu_ = &charterMenu;
    ChartEditorPerferenceSetting::LoadSettingFromDisk();
    // Every lane counts as changed, so the next soft set-up draws them all.
    ChartEditorScreenRefreshHelper::SetAllDirty();
    AssignFunctionality();
    engine::Watch(this, ChartEditorPerferenceSetting::Current, [this](const auto&) { EditorUtility_->SoftSetUpMainDisplay(); });
    // Only the buttons go. The keys for edit, copy, delete and paste are still heard, and
    // BeginEdit turns those commands down with a message.
    if (!EditorAssets_->ChartCanBenWritten())
        for (const auto& button : {RevertButton_, ForwardButton_, RefreshButton_, MakeBackupButton_, DefintionListButton_, CopyButton_,
                                   EditButton_, DeleteButton_, CreateButton_})
            button->Object().SetActive(false);
    EditorUtility_->ValidateChart();
}

void ChartEditorMainWindow::AssignFunctionality() {
    RevertButton_->OnClick(this, &ChartEditorMainWindow::UndoChartRecordAsync);
    ForwardButton_->OnClick(this, &ChartEditorMainWindow::RedoChartRecordAsync);
    RefreshButton_->OnClick(this, [this] { EditorUtility_->HardSetUpMainDisplay(); });
    MakeBackupButton_->OnClick(this, &ChartEditorMainWindow::BackUpAsync);
    CreateButton_->OnClick(this, &ChartEditorMainWindow::ShowMenuAndCreateElementAsync);
    EditButton_->OnClick(this, &ChartEditorMainWindow::ShowMenuAndEditSelectedAsync);
    CopyButton_->OnClick(this, &ChartEditorMainWindow::ShowMenuAndCopySelectedAsync);
    DeleteButton_->OnClick(this, &ChartEditorMainWindow::DeleteSelectedAsync);
    OpenSettingMenuButton_->OnClick(this, [this] { PerferenceSettingMenu_->ShowOrHide(); });
    DefintionListButton_->OnClick(this, [this] { DefinitionListMenu_->ShowOrHide(); });
    StageStatsMenuButton_->OnClick(this, [this] { StageControlMenu_->ShowOrHide(); });
    ErrorButton_->OnClick(this, [this] { engine::Outside::OpenFolder(EditorAssets_->ErrorReportDirectory()); });
}

// What is switched is the image that blocks, so true hides it, and only if the component menu
// isn't showing; false shows it in either case.
void ChartEditorMainWindow::SetInteractiveBlockActive(bool interactive) {
    InteractiveBlockImage_->SetActive(!interactive || EditorMenu_->MenuIsShowing());
}

// --- Every frame ------------------------------------------------------------------------------------------------------------------------

void ChartEditorMainWindow::Update() {
    if (!CharterMenu_) return;
    FollowSongPosition();
    ShowWhatCanBeDone();
    const bool isAsked = EditorMenu_->MenuIsShowing() || PerferenceSettingMenu_->MenuIsShowing() || DefinitionListMenu_->MenuIsShowing();
    const bool isSeen = HideWhenNotSplitCanvas_->IsOn(); // nobody changes what the stage covers
    // A selection frame being drawn ends here too, so it doesn't go on when the menu closes.
    // StopDrag runs on every such update, whether or not one is being drawn.
    if (isAsked || !isSeen || !CharterMenu_->HearsKeys()) return DraggableSquareArea_->StopDrag();
    // Selection first, so a shortcut in the same update works on what the frame covers now.
    SelectByDragging();
    RunShortcuts();
}

// Takes the editor's own position even while the song plays; FollowSongPosition chooses between
// the two.
EditorModeStageChart::SegmentInformation ChartEditorMainWindow::GetCurrentSegmentInformation() const {
    return EditorAssets_->CurrentChart()->MillieSecondToSegmentInformationWithBeat(EditorAssets_->CurrentSongPositionInMilliSecond());
}

void ChartEditorMainWindow::FollowSongPosition() {
    const int position =
        StageDataSource::SongIsPaused() ? EditorAssets_->CurrentSongPositionInMilliSecond() : StageDataSource::SongPosInMillieSecond();
    MainDisplay_->SetContentPosition(position);
    SegmentInformationBar_->UpdateInfo(EditorAssets_->CurrentChart()->MillieSecondToSegmentInformationWithBeat(position), position,
                                       StageDataSource::TotalSongLengthInMillieSecond());
}

// Worked out anew on each update, so no command has to tell the buttons about its outcome. An Edit
// shows the blocking image, and that alone turns the tools off here.
void ChartEditorMainWindow::ShowWhatCanBeDone() {
    Tools_->Interactable = !InteractiveBlockImage_->IsActiveSelf() && StageCharterMenu::HearsKeys();
    RevertButton_->SetInteractable(EditorAssets_->HasPastChartRecord());
    ForwardButton_->SetInteractable(EditorAssets_->HasFutureRecord());
    for (const auto& button : {CopyButton_, EditButton_, DeleteButton_}) button->SetInteractable(Selection::IsHoldingData());
    CreateButton_->SetInteractable(!Selection::IsHoldingData());
    ErrorButton_->Object().SetActive(EditorAssets_->HasError());
}

// Shift and the right button draw a frame; Shift alone lets everything go.
void ChartEditorMainWindow::SelectByDragging() {
    const bool withShift = Input::IsHeld(Key::LeftShift), withButton = Input::IsHeld(engine::MouseButton::Right);
    const bool shiftBegins = Input::WentDown(Key::LeftShift), buttonBegins = Input::WentDown(engine::MouseButton::Right);
    const glm::vec2 mouse = Input::PointerPosition();
    // Goes on while both stay held; letting go of either ends the frame without another
    // MultiSelect. The area follows the mouse before MultiSelect measures against it.
    if (DraggableSquareArea_->IsDragging()) {
        if (!withShift || !withButton) return DraggableSquareArea_->StopDrag();
        DraggableSquareArea_->SetDragArea(mouse);
        MultiSelect();
    } else if ((withShift && buttonBegins) || (shiftBegins && withButton)) {
        // Either may go down first, as long as the other is held. Shift pressed on top of the
        // button lands here, so it doesn't clear the selection.
        DraggableSquareArea_->StartDrag(mouse);
    } else if (shiftBegins && MainDisplay_->MousePositionInSegmentDisplay(mouse)) {
        Selection::Clear();
    }
}

void ChartEditorMainWindow::MultiSelect() {
    // Works both ways, so elements drop out again when the frame shrinks away from them.
    const auto selectCovered = [&](const auto& targets) {
        for (const auto& target : targets) {
            if (DraggableSquareArea_->RectTransformOverlaps(target->GetRectTransform())) target->AddToMultiSelect();
            else target->RemoveFromMultiSelect();
        }
    };
    const auto selectIn = [&](int segment) {
        selectCovered(MainDisplay_->GetAllSelectableTargetsOnSegment<ChartEditorActionTarget>(segment));
        selectCovered(MainDisplay_->GetAllSelectableTargetsOnSegment<ChartEditorNoteTarget>(segment));
    };
    // Once something is selected, only its section is looked at. Before that the cursor's section
    // comes first, then the others in list order until one gives a hit. With sections at 0, 5000
    // and 9000, the cursor in 5000 and a frame over elements in 0 and 9000, those in 0 win.
    selectIn(Selection::IsHoldingData() ? Selection::CurrentSegmentOffsetInMillisecond() : GetCurrentSegmentInformation().Offset);
    // The author may frame what lies in another section than the cursor.
    for (const auto& section : EditorAssets_->CurrentChart()->NoteSegments)
        if (!Selection::IsHoldingData()) selectIn(section->OffsetInMilliSecond);
}

void ChartEditorMainWindow::RunShortcuts() {
    // One command at most per update. The pairs with Control are tested first, or Control+C would
    // pass as the plain C that opens the copy menu.
    const bool withControl = Input::IsHeld(Key::LeftControl);
    if (withControl && Input::WentDown(Key::Z)) engine::Start(UndoChartRecordAsync());
    else if (withControl && Input::WentDown(Key::Y)) engine::Start(RedoChartRecordAsync());
    else if (withControl && Input::WentDown(Key::C)) EditorUtility_->RecordCurrentContainer();
    else if (withControl && Input::WentDown(Key::V)) engine::Start(EditorUtility_->PasteRecordedContainerAsync());
    else if (Input::WentDown(Key::E)) engine::Start(ShowMenuAndEditSelectedAsync());
    else if (Input::WentDown(Key::C)) engine::Start(ShowMenuAndCopySelectedAsync());
    else if (Input::WentDown(Key::Delete) || Input::WentDown(Key::Backspace) || Input::WentDown(Key::X))
        engine::Start(DeleteSelectedAsync());
}

// --- What the buttons and keys do -------------------------------------------------------------------------------------------------------

Task<> ChartEditorMainWindow::UndoChartRecordAsync() {
    // The key gets here even when the button is greyed out, and the utility reverts without
    // asking.
    if (!EditorAssets_->HasPastChartRecord()) co_return;
    // Let go before the records change, since the selected elements may not be in the chart that
    // comes back.
    Selection::Clear();
    co_await EditorUtility_->UndoChartRecordAsync();
}

Task<> ChartEditorMainWindow::RedoChartRecordAsync() {
    if (!EditorAssets_->HasFutureRecord()) co_return;
    Selection::Clear();
    co_await EditorUtility_->RedoChartRecordAsync();
}

Task<> ChartEditorMainWindow::ShowMenuAndEditSelectedAsync() {
    // The selection is gathered on the call; an empty one ends in the utility before a snapshot is
    // taken.
    return EditorUtility_->ShowMenuAndEditContainerAsync(Selection::CreateContainer());
}
Task<> ChartEditorMainWindow::ShowMenuAndCopySelectedAsync() {
    return EditorUtility_->ShowMenuAndCopyContainerAsync(Selection::CreateContainer());
}
Task<> ChartEditorMainWindow::DeleteSelectedAsync() { return EditorUtility_->DeleteContainerAsync(Selection::CreateContainer()); }

// At the cursor.
Task<> ChartEditorMainWindow::ShowMenuAndCreateElementAsync() {
    // No Edit exists during this question, so backing out needs no revert. The menu has to be
    // closed afterwards, because BeginEdit refuses while it is showing. A choice that is neither a
    // note nor an action type ends the command with nothing done.
    const auto chosen = co_await EditorMenu_->SelectChartComponentTypeAsync();
    const auto [segment, beat] = EditorUtility_->PlaceAtCursor();
    if (std::holds_alternative<ChartComponentTypeSelector::NoteChosen>(chosen))
        co_await EditorUtility_->CreateNoteAsync(segment,
                                                 std::make_shared<EditorModeShortNoteInfo>(NotePosition::LeftTop, EditorModeTimeData(beat),
                                                                                           ABaseNoteInfoModel::DEFAULT_KEY_INDEX));
    if (const auto* type = std::get_if<StageActionType>(&chosen)) {
        const auto action = std::make_shared<IntermediateStageActionModel>(StageActionKind::Get(*type));
        action->StartBeat = beat;
        action->InputValue = action->Of->NewValue;
        co_await EditorUtility_->CreateStageActionFromTemplateAsync(segment, action);
    }
}

Task<> ChartEditorMainWindow::SaveBackupAsync() {
    // Declared first, so the notice goes away on success and on a throw alike.
    const IngameNotifyMenu::HideAtEnd hide;
    co_await IngameNotifyMenu::Instance->DisplayAsync("Saving...");
    co_await EditorAssets_->MakeBackupAsync();
}

Task<> ChartEditorMainWindow::BackUpAsync() {
    // Attempt turns a failure into a result. The saving coroutine is over by then, so its notice
    // is hidden before the failure is shown.
    const auto saved = co_await engine::Attempt(SaveBackupAsync());
    if (saved.IsFailed()) co_await NoticeMenu::DisplayAsync(engine::Describe(saved.Error));
}

} // namespace QuorBrindlex
