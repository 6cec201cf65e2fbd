#pragma once

#include "chart/BeatIndicators.h"
#include "chart/IAsyncChartFileReader.h"
#include "chart/IntermediateNotes.h"
#include "chart/IntermediateStageActions.h"
#include "chart/StageChartOffsetSegment.h"

#include <memory>
#include <string>
#include <utility>
#include <vector>

namespace QuorBrindlex {

class EditorModeStageChart;
class IStageDefinition;
class PlayModeStageChart;

/// Everything that a chart's text says, in beats.
struct IntermediateInfoContainer {
    using NoteSegment = StageChartOffsetSegment<AIntermediateNoteInfo>;
    using ActionSegment = StageChartOffsetSegment<AIntermediateBaseStageActionModel>;

    std::shared_ptr<ActionSegment> IntermediateExecuteBeforeStart, IntermediateStoryBoardStageAction;
    std::vector<std::shared_ptr<NoteSegment>> IntermedaiteNoteSegments; // by offset, each beside the action segment of its section
    std::vector<std::shared_ptr<ActionSegment>> StageActionSegments;
    std::vector<std::shared_ptr<IStageDefinition>> Definitions;
    std::vector<IntermediateBeatIndicator> BeatIndicatorInfos; // as they were made: of lines, then of sections
    std::vector<std::string> BeatLines;                        // that gave some of them

    // What comes from the story board's own files: the first of the definitions, and the section unless the chart has one of its own.
    std::size_t StoryBoardDefinitionCount = 0;
    bool HasStoryBoardOfFiles = false;
    ChartTextureLibrary TextureLibrary;
};

/// Puts stage actions in the order in which they start, then end.
class IntermediateStageActionSorter {
public:
    static void Sort(std::vector<IntermediateStageAction>& actions);
};

/// Makes charts from text. A mistake in the text becomes the error text beside an absent chart; it quotes the line.
class StageChartParser {
public:
    template <class Chart>
    using Result = std::pair<std::shared_ptr<Chart>, std::string>;

    static engine::Task<Result<IntermediateInfoContainer>> ParseToIntermediateContainer(std::shared_ptr<IAsyncChartFileReader> chartReader);
    static engine::Task<Result<PlayModeStageChart>> ParseToPlayModeChart(std::shared_ptr<IAsyncChartFileReader> chartReader);
    static engine::Task<Result<EditorModeStageChart>> ParseToEditorModeChart(std::shared_ptr<IAsyncChartFileReader> chartReader);

    struct SegmentInfo {
        int Offset;
        float BPM;
        bool HasAutomaticBeats;
    };
    static SegmentInfo ParseSegmentInfo(const ChartTokens& tokens);
};

} // namespace QuorBrindlex
