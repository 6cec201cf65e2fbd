/*
 * Runs the commands that change a chart's notes, stage actions and named layouts. Such a command
 * gets an Edit from BeginEdit, which takes a snapshot and blocks the window; it calls Keep once
 * the change is certain, alters the chart, sets up the display and writes the file. When the Edit
 * dies, the snapshot stays and the chart is checked, or the snapshot is taken back. Undo and redo
 * move through the snapshots without an Edit of their own.
 */
#include "editor/core/ChartEditorFunctionUtility.h"

#include "chart/EditorModeNotes.h"
#include "chart/EditorModeStageChart.h"
#include "chart/StageChartParser.h"
#include "chart/StageDefinitions.h"
#include "core/localization/TextManager.h"
#include "editor/core/ChartEditorMainWindow.h"
#include "editor/core/ChartEditorMenuAsset.h"
#include "editor/core/ChartEditorPerferenceSetting.h"
#include "editor/core/ChartEditorScreenRefreshHelper.h"
#include "editor/menus/ChartEditorComponentEditorMenu.h"
#include "editor/views/ChartEditorMainWindowDisplay.h"
#include "engine/base/Format.h"
#include "engine/scene/ComponentClass.h"
#include "stage/StageDataSource.h"
#include "ui/IngameNotifyMenu.h"
#include "ui/NoticeMenu.h"

#include <algorithm>

namespace QuorBrindlex {

COMPONENT(ChartEditorFunctionUtility)

using Refresh = ChartEditorScreenRefreshHelper;
using Selection = ChartEditorMultiSelectionDataHolder;

/// From the snapshot to the end of a command, however it ends. What isn't kept was no change.
class ChartEditorFunctionUtility::Edit {
public:
    explicit Edit(ChartEditorFunctionUtility& utility) : Utility_(&utility) {
        // The snapshot has to come before the command touches anything, since it is what a cancel
        // or an undo goes back to.
        utility.EditorAssets_->SaveChartRecord();
        utility.MainWindow_->SetInteractiveBlockActive(false);
    }
    Edit(const Edit&) = delete;
    ~Edit() {
        if (!Utility_) return; // the author has left the stage
        // The Edit lives in the command's coroutine frame, so this runs after a plain end, an
        // early co_return and an exception alike.
        if (IsKept_) Utility_->ValidateChart();
        else Utility_->EditorAssets_->RevertLastSave();
        Utility_->MainWindow_->SetInteractiveBlockActive(StageDataSource::SongIsPaused());
    }
    void Keep() { IsKept_ = true; }

private:
    Ref<ChartEditorFunctionUtility> Utility_;
    // False at first, so a cancelled menu or a throw before Keep counts as no change.
    bool IsKept_ = false;
};

// Gives null when no edit may start, and the caller then has to stop at once. Both checks come
// before the Edit is made, so a refused command leaves no snapshot behind.
std::unique_ptr<ChartEditorFunctionUtility::Edit> ChartEditorFunctionUtility::BeginEdit() {
    if (!EditorAssets_->ChartCanBenWritten()) {
        IngameNotifyMenu::Instance->Display(TextManager::GetParsedTextByKey("ChartEditor_Only_Shown"), 3);
        return nullptr;
    }
    // An open menu can mean that another command is waiting for the author. A second snapshot on
    // top of its own would upset what a cancel takes back.
    if (EditorMenu_->MenuIsShowing()) return nullptr;
    return std::make_unique<Edit>(*this);
}

std::shared_ptr<EditorModeStageChart> ChartEditorFunctionUtility::CurrentChart() const { return EditorAssets_->CurrentChart(); }

// --- New elements -----------------------------------------------------------------------------------------------------------------------

Task<> ChartEditorFunctionUtility::AddNoteAsync(int segmentOffset, Note note) {
    const auto edit = BeginEdit();
    if (!edit) co_return;
    edit->Keep();
    co_await AddAsync({segmentOffset, {note}, {}});
}

Task<> ChartEditorFunctionUtility::CreateNoteAsync(int segmentOffset, Note noteTemplate) {
    const auto edit = BeginEdit();
    if (!edit) co_return;
    const Note note = co_await EditorMenu_->CreateNoteAsync(noteTemplate);
    // Null means there is no note to add. The Edit ends without Keep, and its snapshot goes.
    if (!note) co_return;
    edit->Keep();
    co_await AddAsync({segmentOffset, {note}, {}});
}

Task<> ChartEditorFunctionUtility::CreateStageActionFromTemplateAsync(int segmentOffset, StageAction actionTemplate) {
    const auto edit = BeginEdit();
    if (!edit) co_return;
    const StageAction action = co_await EditorMenu_->CreateStageActionFromTemplateAsync(actionTemplate);
    if (!action) co_return;
    edit->Keep();
    co_await AddAsync({segmentOffset, {}, {action}});
}

// Appends to the section named by the container and leaves the order to FinishEditAsync: beat 2
// added to 1 and 3 stands as 1, 3, 2 until the sort. The offset has to belong to a section in both
// lists, because both lookups are dereferenced.
Task<> ChartEditorFunctionUtility::AddAsync(Container container) {
    auto& notes = CurrentChart()->GetNoteSegmentByOffset(container.SegmentOffset)->Components;
    auto& actions = CurrentChart()->GetActionSegmentByOffset(container.SegmentOffset)->Components;
    notes.insert(notes.end(), container.Notes.begin(), container.Notes.end());
    actions.insert(actions.end(), container.StageActions.begin(), container.StageActions.end());
    co_await FinishEditAsync(container.SegmentOffset, container);
}

// The common end of the commands on notes and actions. It sorts before it shows and writes, so the
// display and the file both get ordered lists. What was touched only decides which lanes are
// marked.
Task<> ChartEditorFunctionUtility::FinishEditAsync(int segmentOffset, Container touched) {
    for (const Note& note : touched.Notes) Refresh::SetNotePositionDirty(segmentOffset, note->PositionType);
    for (const StageAction& action : touched.StageActions) Refresh::SetStageActionDirty(segmentOffset, action->ActionType());
    // Stable, so notes on the same beat keep their order: A at 4, B at 1 and C at 4 become B, A,
    // C.
    std::ranges::stable_sort(CurrentChart()->GetNoteSegmentByOffset(segmentOffset)->Components, {},
                             [](const Note& note) { return note->HitBeat(); });
    IntermediateStageActionSorter::Sort(CurrentChart()->GetActionSegmentByOffset(segmentOffset)->Components);
    SoftSetUpMainDisplay();
    co_await OverWriteChartAsync();
}

Task<> ChartEditorFunctionUtility::OverWriteChartAsync() {
    return ChartEditorMenuAsset::TellOutcomeAsync(EditorAssets_->WriteChartToDiskAsync());
}

// --- The selection ----------------------------------------------------------------------------------------------------------------------

template <class T>
static void ReplaceEach(std::vector<std::shared_ptr<T>>& all, const std::vector<std::shared_ptr<T>>& olds,
                        const std::vector<std::shared_ptr<T>>& news) {
    // Pairs go by index, and elements are found by pointer, not by content. The shorter list sets
    // the end, so an old element without a counterpart stays as it is.
    for (std::size_t i = 0; i < std::min(olds.size(), news.size()); ++i) std::ranges::replace(all, olds[i], news[i]);
}

template <class T>
static void RemoveEach(std::vector<std::shared_ptr<T>>& all, const std::vector<std::shared_ptr<T>>& some) {
    // Compares pointers, so a twin with the same beat and lane stays when only the other was
    // selected.
    std::erase_if(all, [&](const auto& element) { return std::ranges::count(some, element) > 0; });
}

Task<> ChartEditorFunctionUtility::ShowMenuAndEditContainerAsync(Container container) {
    if (!container.IsHoldingData()) co_return;
    const auto edit = BeginEdit();
    if (!edit) co_return;
    auto edited = co_await EditorMenu_->CopyAndEditAsync(container);
    // Cleared on cancel too. The container came by value, so it still holds the old elements that
    // ReplaceEach looks for.
    Selection::Clear();
    if (!edited) co_return;
    edit->Keep();
    ReplaceEach(CurrentChart()->GetNoteSegmentByOffset(container.SegmentOffset)->Components, container.Notes, edited->Notes);
    ReplaceEach(CurrentChart()->GetActionSegmentByOffset(container.SegmentOffset)->Components, container.StageActions,
                edited->StageActions);
    edited->Notes.insert(edited->Notes.end(), container.Notes.begin(), container.Notes.end()); // their old lanes change too
    co_await FinishEditAsync(container.SegmentOffset, *edited);
}

Task<> ChartEditorFunctionUtility::ShowMenuAndCopyContainerAsync(Container container) {
    if (!container.IsHoldingData()) co_return;
    const auto edit = BeginEdit();
    if (!edit) co_return;
    const auto copies = co_await EditorMenu_->CopyAndEditAsync(container);
    Selection::Clear();
    if (!copies) co_return;
    edit->Keep();
    co_await AddAsync(*copies);
}

Task<> ChartEditorFunctionUtility::DeleteContainerAsync(Container container) {
    if (!container.IsHoldingData()) co_return;
    const auto edit = BeginEdit();
    if (!edit) co_return;
    edit->Keep();
    // Only the chart's lists let go of the elements. The clipboard may still own some of them and
    // can paste them later.
    RemoveEach(CurrentChart()->GetNoteSegmentByOffset(container.SegmentOffset)->Components, container.Notes);
    RemoveEach(CurrentChart()->GetActionSegmentByOffset(container.SegmentOffset)->Components, container.StageActions);
    co_await FinishEditAsync(container.SegmentOffset, container);
}

// The old clipboard goes first, so copying with nothing selected empties it. No Edit is needed, as
// the chart stays as it is.
void ChartEditorFunctionUtility::RecordCurrentContainer() {
    RecordedContainer_.reset();
    if (!Selection::IsHoldingData()) return;
    RecordedContainer_ = Selection::CreateContainer();
    Selection::Clear();
}

Task<> ChartEditorFunctionUtility::PasteRecordedContainerAsync() {
    if (!RecordedContainer_) co_return;
    const auto edit = BeginEdit();
    if (!edit) co_return;
    edit->Keep();
    const Place cursor = PlaceAtCursor();
    // One shift for all keeps the distances: a first beat of 4 and a cursor at 10 give 6, so
    // elements at 4 and 5.5 land on 10 and 11.5.
    const float shift = cursor.Beat - RecordedContainer_->GetFirstBeat();
    Container pasted{cursor.SegmentOffset, {}, {}};
    for (const Note& note : RecordedContainer_->Notes) {
        // Moves a copy, since the recorded note may still stand in the chart and has to keep its
        // beat for the next paste.
        pasted.Notes.push_back(note->DeepCopy());
        pasted.Notes.back()->SetHitBeat(note->HitBeat() + shift);
    }
    for (const StageAction& action : RecordedContainer_->StageActions) {
        pasted.StageActions.push_back(action->DeepCopy());
        pasted.StageActions.back()->SetStartBeat(action->StartBeat + shift);
    }
    co_await AddAsync(pasted);
}

ChartEditorFunctionUtility::Place ChartEditorFunctionUtility::PlaceAtCursor() const {
    const int position = EditorAssets_->CurrentSongPositionInMilliSecond();
    const auto& sections = CurrentChart()->NoteSegments;
    // Exactly on a section's start the beat is 0 without conversion or snapping: position 5000
    // with a section at 5000 gives {5000, 0}.
    const bool isBegin = std::ranges::any_of(sections, [&](const auto& section) { return section->OffsetInMilliSecond == position; });
    if (isBegin) return {position, 0};
    const auto cursor = CurrentChart()->MillieSecondToSegmentInformationWithBeat(position);
    // At 120 BPM this is 0.002, one beat in 500 milliseconds.
    const float beatsPerMillieSecond = cursor.BPM / 60000; // the cursor knows no parts of one
    return {cursor.Offset, std::max(ChartEditorBeatLineHelper::GetSnapBeat(cursor.Beat, beatsPerMillieSecond), 0.f)};
}

// --- The history ------------------------------------------------------------------------------------------------------------------------

Task<> ChartEditorFunctionUtility::UndoChartRecordAsync() {
    // Happens on the call itself, not when the returned task is awaited. The caller has to make
    // sure that there is a past record.
    EditorAssets_->RevertChartRecord();
    return ShowOtherRecordAsync();
}

Task<> ChartEditorFunctionUtility::RedoChartRecordAsync() {
    EditorAssets_->ForwardChartRecord();
    return ShowOtherRecordAsync();
}

// Another record can differ in any lane, so everything is drawn anew. No Edit is at work here,
// hence the direct call of ValidateChart.
Task<> ChartEditorFunctionUtility::ShowOtherRecordAsync() {
    HardSetUpMainDisplay();
    ValidateChart();
    co_await OverWriteChartAsync();
}

// --- Layouts of the trails --------------------------------------------------------------------------------------------------------------

Task<> ChartEditorFunctionUtility::CreateDefinitionAsync() {
    const auto& usual =
        StagePositionLibrary::GetDefaulTrailPositionLibrary().find(StagePositionLibrary::DefaultStagePositionName::CLASSIC_HEXAGON)->second;
    std::string name = "newstageposition";
    // Takes the first free name: with newstageposition and newstageposition2 in the chart it stops
    // at newstageposition3.
    for (int number = 2; CurrentChart()->HasStagePosition(name); ++number) name = fmt::format("newstageposition{}", number);
    // The new definition isn't in the chart yet, which is how EditDefinitionAsync knows to append
    // it.
    return EditDefinitionAsync(std::make_shared<StagePositionDefinition>(name, usual.Copy()));
}

Task<> ChartEditorFunctionUtility::EditDefinitionAsync(std::shared_ptr<StagePositionDefinition> definition) {
    const auto edit = BeginEdit();
    if (!edit) co_return;
    const auto edited = co_await EditorMenu_->EditDefinitionAsync(
        definition, [this](const std::string& name) { return CurrentChart()->HasStagePosition(name); });
    if (!edited) co_return;
    edit->Keep();
    auto& definitions = CurrentChart()->Definitions;
    // Found by pointer: a listed definition is replaced, a new one appended. The replacement has
    // to come before the rename, because RenameStagePosition does nothing while the old name is
    // still in the chart. That also ends it early when the name was kept.
    if (const auto old = std::ranges::find(definitions, definition); old != definitions.end()) {
        *old = edited;
        RenameStagePosition(definition->NewStagePositionName, edited->NewStagePositionName);
    } else {
        definitions.push_back(edited);
    }
    SoftSetUpMainDisplay();
    co_await OverWriteChartAsync();
}

Task<> ChartEditorFunctionUtility::DeleteDefintionAsync(std::shared_ptr<StagePositionDefinition> definition) {
    if (std::ranges::count(CurrentChart()->Definitions, definition) == 0) co_return;
    const auto edit = BeginEdit();
    if (!edit) co_return;
    edit->Keep();
    // Erased first, or RenameStagePosition would still find the name and leave the actions alone.
    // The parameter keeps the object alive for the next line.
    std::erase(CurrentChart()->Definitions, definition);
    RenameStagePosition(definition->NewStagePositionName, StagePositionLibrary::DefaultStagePositionName::CLASSIC_HEXAGON);
    SoftSetUpMainDisplay();
    co_await OverWriteChartAsync();
}

void ChartEditorFunctionUtility::RenameStagePosition(const std::string& oldName, const std::string& newName) {
    if (CurrentChart()->HasStagePosition(oldName))
        return; // a chart typed by hand may have two of one name: its actions mean the other one now
    // A copy of the list, so the segment before the start can join the walk without joining the
    // chart's own. The entries are pointers, so the actions changed below are the chart's.
    auto segments = CurrentChart()->ActionSegments;
    segments.push_back(CurrentChart()->ExecuteBeforeStart);
    for (const auto& segment : segments)
        for (const StageAction& action : segment->Components) {
            const auto change = std::dynamic_pointer_cast<IntermediateStageActionModel>(action);
            if (!change || !change->Has(StageActionKind::Field::Layout) || change->NewStageName != oldName) continue;
            change->NewStageName = newName;
            Refresh::SetStageActionDirty(segment->OffsetInMilliSecond, StageActionType::ChangeStage);
        }
}

// --- After a change ---------------------------------------------------------------------------------------------------------------------

void ChartEditorFunctionUtility::ValidateChart() {
    // The destructor of Edit calls this, and an exception leaving a destructor would end the
    // program.
    engine::Guarded([] { return "the report of overlaps"; },
                    [this] {
                        EditorAssets_->SetErrorReports({EditorModeChartNoteOverlapValidator().GetReport(*CurrentChart()),
                                                        EditorModeStageActionOverlapValidator().GetReport(*CurrentChart())});
                    });
}

void ChartEditorFunctionUtility::HardSetUpMainDisplay() {
    Refresh::SetAllDirty();
    SoftSetUpMainDisplay();
}

void ChartEditorFunctionUtility::SoftSetUpMainDisplay() {
    if (!CurrentChart()) return;
    // Back to the defaults first, so layouts that were renamed, deleted or undone don't linger.
    // The library is filled before SetUp, so the display works with the chart's current layouts.
    StagePositionLibrary::ResetToDefault();
    for (const auto& definition : CurrentChart()->Definitions)
        if (definition->GetDefinitionType() == ChartDefinitionType::StagePosition) definition->Define();
    MainDisplay_->SetUp(*CurrentChart(), StageDataSource::TotalSongLengthInMillieSecond(), *this);
}

} // namespace QuorBrindlex
