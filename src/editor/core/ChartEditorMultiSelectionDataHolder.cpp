/*
 * Keeps the one selection of the timeline, as static lists of notes and of stage actions that
 * share a section offset. Targets are added and removed through the two templates, which turn away
 * whatever lies in another section. CreateContainer then passes on the elements behind the
 * targets, and Clear tells each target that it was dropped.
 */
#include "editor/core/ChartEditorMultiSelectionDataHolder.h"

#include "chart/EditorModeNotes.h"
#include "chart/IntermediateStageActions.h"

#include <algorithm>
#include <limits>

namespace QuorBrindlex {

float ChartEditorComponentsContainer::GetFirstBeat() const {
    float first = std::numeric_limits<float>::max();
    // Notes at 4.5 and 3 with an action at 2.25 give 2.25.
    for (const auto& note : Notes) first = std::min(first, note->HitBeat());
    for (const auto& action : StageActions) first = std::min(first, action->StartBeat);
    return first;
}

// The selection takes the section of the first element it is asked about.
bool ChartEditorMultiSelectionDataHolder::IsForeign(int segmentOffset) {
    // Asking can change the section: while nothing is selected, the offset asked about is taken
    // over and fits. Once a note at 12000 is selected, an element at 0 is foreign until the
    // selection is empty again.
    if (IsHoldingData()) return segmentOffset != SegmentOffset_;
    SegmentOffset_ = segmentOffset;
    return false;
}

template <class Target>
bool ChartEditorMultiSelectionDataHolder::Add(int segmentOffset, Targets<Target>& targets, const Ref<Target>& target) {
    if (IsForeign(segmentOffset) || ContainsInSelection(target)) return false;
    targets.push_back(target);
    return true;
}

template <class Target>
bool ChartEditorMultiSelectionDataHolder::Remove(int segmentOffset, Targets<Target>& targets, const Ref<Target>& target) {
    return !IsForeign(segmentOffset) && std::erase(targets, target) > 0;
}

// The header's inline functions call these templates from other files, where their bodies aren't
// visible; without these four lines the linker wouldn't find them.
template bool ChartEditorMultiSelectionDataHolder::Add(int, Targets<ChartEditorNoteTarget>&, const Ref<ChartEditorNoteTarget>&);
template bool ChartEditorMultiSelectionDataHolder::Add(int, Targets<ChartEditorActionTarget>&, const Ref<ChartEditorActionTarget>&);
template bool ChartEditorMultiSelectionDataHolder::Remove(int, Targets<ChartEditorNoteTarget>&, const Ref<ChartEditorNoteTarget>&);
template bool ChartEditorMultiSelectionDataHolder::Remove(int, Targets<ChartEditorActionTarget>&, const Ref<ChartEditorActionTarget>&);

void ChartEditorMultiSelectionDataHolder::Clear() {
    // Both lists are emptied before anyone is told, so a target that asks the selection in its
    // callback already finds itself gone, and can't disturb the loops.
    const auto notes = std::exchange(NoteTargets_, {});
    const auto actions = std::exchange(ActionTargets_, {});
    for (const auto& note : notes) note->OnRemoveFromMultiSelect();
    for (const auto& action : actions) action->OnRemoveFromMultiSelect();
}

ChartEditorComponentsContainer ChartEditorMultiSelectionDataHolder::CreateContainer() {
    ChartEditorComponentsContainer container{.SegmentOffset = SegmentOffset_};
    for (const auto& note : NoteTargets_) container.Notes.push_back(note->GetTarget());
    for (const auto& action : ActionTargets_) container.StageActions.push_back(action->GetTarget());
    return container;
}

} // namespace QuorBrindlex
