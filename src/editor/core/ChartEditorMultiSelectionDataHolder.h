#pragma once

#include "engine/object/SceneObject.h"
#include "foundation/Singletons.h"

#include <algorithm>
#include <memory>
#include <vector>

namespace QuorBrindlex {

class AEditorModeNoteBaseInfo;
class AIntermediateBaseStageActionModel;

/// Something on the timeline that can be selected. `T` is the note or stage action behind it.
template <class T>
class IChartEditorMultiSelectTarget {
public:
    virtual ~IChartEditorMultiSelectTarget() = default;
    // They ask the selection, and show the outcome.
    virtual void AddToMultiSelect() = 0;
    virtual void RemoveFromMultiSelect() = 0;
    /// The selection drops it: it only shows that.
    virtual void OnRemoveFromMultiSelect() = 0;
    virtual const std::shared_ptr<T>& GetTarget() const = 0;
    virtual const SceneObject& GetRectTransform() const = 0;
};
using ChartEditorNoteTarget = IChartEditorMultiSelectTarget<AEditorModeNoteBaseInfo>;
using ChartEditorActionTarget = IChartEditorMultiSelectTarget<AIntermediateBaseStageActionModel>;

/// Notes and stage actions of one section, as commands and the clipboard take them. They are the chart's own.
class ChartEditorComponentsContainer {
public:
    using NoteList = std::vector<std::shared_ptr<AEditorModeNoteBaseInfo>>;
    using ActionList = std::vector<std::shared_ptr<AIntermediateBaseStageActionModel>>;

    bool IsHoldingData() const { return !Notes.empty() || !StageActions.empty(); }
    /// The largest float without any.
    float GetFirstBeat() const;

    int SegmentOffset = 0;
    NoteList Notes = {};
    ActionList StageActions = {};
};

/// The editor's one selection. All of it lies in one section.
class ChartEditorMultiSelectionDataHolder {
public:
    // False for what lies in another section than the rest, and where nothing changes.
    static bool AddToSelection(int segmentOffset, const Ref<ChartEditorNoteTarget>& note) { return Add(segmentOffset, NoteTargets_, note); }
    static bool AddToSelection(int segmentOffset, const Ref<ChartEditorActionTarget>& action) {
        return Add(segmentOffset, ActionTargets_, action);
    }
    static bool RemoveFromSelection(int segmentOffset, const Ref<ChartEditorNoteTarget>& note) {
        return Remove(segmentOffset, NoteTargets_, note);
    }
    static bool RemoveFromSelection(int segmentOffset, const Ref<ChartEditorActionTarget>& action) {
        return Remove(segmentOffset, ActionTargets_, action);
    }
    static bool ContainsInSelection(const Ref<ChartEditorNoteTarget>& note) { return std::ranges::count(NoteTargets_, note) > 0; }
    static bool ContainsInSelection(const Ref<ChartEditorActionTarget>& action) { return std::ranges::count(ActionTargets_, action) > 0; }
    static void Clear();

    static ChartEditorComponentsContainer CreateContainer();
    static bool IsHoldingData() { return !NoteTargets_.empty() || !ActionTargets_.empty(); }
    static int CurrentSegmentOffsetInMillisecond() { return SegmentOffset_; }

private:
    template <class Target>
    using Targets = std::vector<Ref<Target>>; // in the order of selecting
    template <class Target>
    static bool Add(int segmentOffset, Targets<Target>& targets, const Ref<Target>& target);
    template <class Target>
    static bool Remove(int segmentOffset, Targets<Target>& targets, const Ref<Target>& target);
    static bool IsForeign(int segmentOffset);

    static inline Targets<ChartEditorNoteTarget> NoteTargets_;
    static inline Targets<ChartEditorActionTarget> ActionTargets_;
    static inline int SegmentOffset_ = 0; // stays when the last one goes
};

} // namespace QuorBrindlex
