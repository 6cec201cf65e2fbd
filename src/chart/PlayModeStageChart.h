#pragma once

#include "chart/BeatIndicators.h"
#include "chart/IAsyncChartFileReader.h"
#include "chart/NoteSpeed.h"

#include <memory>
#include <vector>

namespace QuorBrindlex {

class APlayModeNoteBaseInfo;
class APlayModeStageActionModel;
class IStageDefinition;
class StageScoreCalculator;

/// A chart ready for one play, which uses it up: notes leave it as they appear, and its cursors only move forward.
class PlayModeStageChart {
public:
    using Notes = std::vector<std::shared_ptr<APlayModeNoteBaseInfo>>;
    using Actions = std::vector<std::shared_ptr<APlayModeStageActionModel>>;

    /// Notes sorted by hit time, actions by start and then end.
    PlayModeStageChart(std::vector<std::shared_ptr<IStageDefinition>> definitions, Notes notes, Actions stageActions,
                       std::vector<PlayModeBeatIndicatorInfo> beatIndicators, ChartTextureLibrary textures);
    ~PlayModeStageChart();

    /// Applies the definitions and every action before that song position, and drops the notes before it.
    void ExecuteAllBeforeMillisecond(int startMillieSecond);
    /// Starts, runs and ends the actions that are due. One that fails is logged and dropped; the others go on.
    void ActvaiteStageActions(int songPosInMillieSecond);

    bool HasNextBeatIndicator() const { return BeatIndicatorIndex_ < BeatIndicatorInfos_.size(); }
    const PlayModeBeatIndicatorInfo& GetCurrentBeatIndicatorInfo() const { return BeatIndicatorInfos_.at(BeatIndicatorIndex_); }
    void AdvanceBeatIndicator() { ++BeatIndicatorIndex_; }

    /// None when the chart has no such picture.
    std::shared_ptr<engine::Picture> GetTextureByKey(std::string_view key) const;
    std::unique_ptr<StageScoreCalculator> GetScoreCalculator() const;
    std::unique_ptr<NoteTrailDistanceCalculator> GetNoteDistanceCalculator(int userDefinedNoteShowTimeInMS) const;

    /// The notes that have not appeared yet, ascending in hit time.
    Notes NoteHashSet;

private:
    void ExecuteDefinitions();

    std::vector<std::shared_ptr<IStageDefinition>> Definitions_;
    Actions StageActions_, ActiveActions_;
    std::size_t CurrentActionIndex_ = 0, BeatIndicatorIndex_ = 0;
    std::vector<PlayModeBeatIndicatorInfo> BeatIndicatorInfos_;
    ChartTextureLibrary TextureLibrary_;
};

} // namespace QuorBrindlex
