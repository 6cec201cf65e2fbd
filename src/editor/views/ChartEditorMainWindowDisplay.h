#pragma once

#include "chart/EditorModeStageChart.h"
#include "editor/views/ChartEditorTrails.h"

#include <map>
#include <memory>
#include <vector>

namespace QuorBrindlex {

/// One section of the chart on the timeline: a lane for each trail's notes and for each kind of stage action. It builds anew only the lanes
/// in which something has changed.
class ChartEditorMainDisplaySegmentDisplayer : public Component {
public:
    struct Section {
        std::shared_ptr<EditorModeStageChart::NoteSegment> Notes;
        std::shared_ptr<EditorModeStageChart::ActionSegment> Actions;
        int LengthInMillieSecond;
        float Beats() const;
    };
    void SetUp(const Section& section, ChartEditorFunctionUtility& utility);
    void Hide(std::size_t family, bool hide);

private:
    void Created() override;

    std::shared_ptr<engine::Template> NoteTrail_, ActionTrail_, FamilyGap_;
    Ref<ChartEditorMainDisplayBeatDisplayer> Beats_;
    DATA(ChartEditorMainDisplaySegmentDisplayer, NoteTrail_, ActionTrail_, FamilyGap_, Beats_)

    std::vector<Ref<ChartEditorNoteTrail>> NoteTrails_; // in the order of `NotePosition`
    std::vector<Ref<ChartEditorStageActionTrail>> ActionTrails_;
    std::vector<std::vector<Ref<SceneObject>>> Families_;
};

/// The whole chart as one strip, whose beats all have the same length. The song position is in its middle.
class ChartEditorMainWindowDisplay : public Component {
public:
    using Section = ChartEditorMainDisplaySegmentDisplayer::Section;
    void SetUp(const EditorModeStageChart& chart, int songLengthInMillieSecond, ChartEditorFunctionUtility& utility);
    void SetContentPosition(int songPositionInMillieSecond);
    /// In beats from the strip's begin.
    float SongPositionToBeat(int songPositionInMillieSecond) const;

    bool MousePositionInSegmentDisplay(const glm::vec2& screenPoint) const;
    template <class Target>
    std::vector<Ref<Target>> GetAllSelectableTargetsOnSegment(int segmentOffset) const {
        const auto found = Parts_.find(segmentOffset);
        return found == Parts_.end() ? std::vector<Ref<Target>>() : found->second.Displayer->Object().template FindAll<Target>();
    }

private:
    struct Part {
        Ref<ChartEditorMainDisplaySegmentDisplayer> Displayer;
        Ref<ChartEditorMainDisplayBeatDisplayer> Ruler;
    };
    void Created() override;
    void AddFamily(std::size_t index);
    Part& PartAt(int segmentOffset);

    std::shared_ptr<engine::Template> SegmentDisplayerTemplate_, BeatDisplayTemplate_, HiderButton_, TrailName_;
    Ref<SceneObject> ScrollViewRectTransform_, ContentRecTransform_, BeatDisplayContentRecTransform_, Names_;
    DATA(ChartEditorMainWindowDisplay, SegmentDisplayerTemplate_, BeatDisplayTemplate_, HiderButton_, TrailName_, ScrollViewRectTransform_,
         ContentRecTransform_, BeatDisplayContentRecTransform_, Names_)

    std::map<int, Part> Parts_; // by the offset of their sections; they stay as long as the editor
    std::vector<Section> Sections_;
    std::vector<std::vector<Ref<SceneObject>>> FamilyNames_;
    std::vector<bool> IsHiding_;
};

} // namespace QuorBrindlex
