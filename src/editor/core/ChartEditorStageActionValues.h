#pragma once

#include "chart/IntermediateStageActions.h"

#include <string>

namespace QuorBrindlex {

/// All that the editor can change of a stage action, whatever its kind: what its menu shows, what its lane is chosen by, and what a new one
/// begins with. Each kind uses some of it.
struct ChartEditorStageActionValues {
    /// Only the kinds that have lanes.
    static ChartEditorStageActionValues Of(const AIntermediateBaseStageActionModel& action);
    static bool HasLane(StageActionType type) { return type >= StageActionType::MoveCamera && type <= StageActionType::ChangeTrailLengthScale; }
    /// Another action each time.
    IntermediateStageAction MakeAction() const;

    bool MovesVector() const { return Type == StageActionType::MoveCamera || Type == StageActionType::MoveStage; }
    bool MovesComponent() const {
        return Type == StageActionType::S_MoveCamera || Type == StageActionType::S_MoveStage || Type == StageActionType::S_MoveTrail;
    }
    bool BelongsToTrail() const { return Type == StageActionType::S_MoveTrail || Type >= StageActionType::ChangeOpacity; }

    StageActionType Type;
    float StartBeat = 0, DurationInBeat = 1;
    std::string EasingMode = "easeinoutsine";
    MoveKind Kind = MoveKind::Angle;
    std::string Component = "x";
    NotePosition Trail = NotePosition::LeftTop;
    Vector3 Vector{0};
    float Value = 0; // of one component; an opacity or a scale
    std::string StageName = {};
};

} // namespace QuorBrindlex
