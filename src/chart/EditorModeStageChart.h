#pragma once

#include "chart/StageChartOffsetSegment.h"

#include <map>
#include <memory>
#include <string>
#include <vector>

namespace QuorBrindlex {

class AEditorModeNoteBaseInfo;
class AIntermediateBaseStageActionModel;
class IStageDefinition;

/// A chart as the chart editor holds it, in beats. The note and the action segment at one place share offset and tempo; notes are sorted by
/// beat, actions by start and then end. It is what its own file says: the files of a story board beside it have no part in it.
class EditorModeStageChart {
public:
    using NoteSegment = StageChartOffsetSegment<AEditorModeNoteBaseInfo>;
    using ActionSegment = StageChartOffsetSegment<AIntermediateBaseStageActionModel>;
    struct SegmentInformation {
        float BPM;
        int Offset;
        float Beat;
    };

    EditorModeStageChart(std::shared_ptr<ActionSegment> executeBeforeStart, std::shared_ptr<ActionSegment> storyBoardActionSegment,
                         std::vector<std::shared_ptr<NoteSegment>> noteSegments, std::vector<std::shared_ptr<ActionSegment>> actionSegments,
                         std::vector<std::shared_ptr<IStageDefinition>> definitions);

    int FirstOffsetInMilliSecond() const;
    /// Of two sections with the same offset, the later one.
    std::shared_ptr<NoteSegment> GetNoteSegmentByOffset(int segmentOffset) const;
    std::shared_ptr<ActionSegment> GetActionSegmentByOffset(int segmentOffset) const;
    /// A section's first instant still belongs to the section before it.
    SegmentInformation MillieSecondToSegmentInformationWithBeat(int millisecond) const;
    /// Of its own; the built-in ones are there for all charts.
    bool HasStagePosition(const std::string& name) const;

    /// Shares nothing with it.
    std::shared_ptr<EditorModeStageChart> DeepCopy() const;
    /// The lines of its file, without the remarks.
    std::vector<std::string> ToChartFormatList() const;

    std::shared_ptr<ActionSegment> ExecuteBeforeStart, StoryBoardActionSegment;
    std::vector<std::shared_ptr<NoteSegment>> NoteSegments;
    std::vector<std::shared_ptr<ActionSegment>> ActionSegments;
    std::vector<std::shared_ptr<IStageDefinition>> Definitions;
    std::vector<std::string> BeatLines; // as their author wrote them
};

} // namespace QuorBrindlex
