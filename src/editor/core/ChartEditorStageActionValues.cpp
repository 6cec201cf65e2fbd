#include "editor/core/ChartEditorStageActionValues.h"

#include "chart/NoteParser.h"
#include "chart/StageActionParser.h"

namespace QuorBrindlex {

using Values = ChartEditorStageActionValues;
using Type = StageActionType;

template <MovedObject What>
static void ReadVector(const AIntermediateBaseStageActionModel& action, Values& values) {
    const auto& move = dynamic_cast<const AIntermediateModifyVectorStageAction<What>&>(action);
    values.Kind = move.GetMoveKind();
    values.Vector = move.InputVector;
}

static void ReadComponent(const auto& move, Values& values) {
    values.Kind = move.GetMoveKind();
    values.Component = move.ComponentType;
    values.Value = move.InputValue;
}

Values Values::Of(const AIntermediateBaseStageActionModel& action) {
    Values values{.Type = action.ActionType(), .StartBeat = action.StartBeat, .DurationInBeat = action.DurationInBeat};
    if (!HasLane(values.Type)) throw engine::ArgumentError("Not a valid StageActionStype: {}", engine::NameOf(values.Type));
    values.EasingMode = dynamic_cast<const AIntermediateLerpStageActionModel&>(action).EasingMode;
    switch (values.Type) {
    case Type::MoveCamera: ReadVector<MovedObject::Camera>(action, values); break;
    case Type::MoveStage: ReadVector<MovedObject::Stage>(action, values); break;
    case Type::S_MoveCamera: ReadComponent(dynamic_cast<const AIntermediateModifyCameraSingleComponentStageAction&>(action), values); break;
    case Type::S_MoveStage: ReadComponent(dynamic_cast<const AIntermediateModifyStageSingleComponentStageAction&>(action), values); break;
    case Type::S_MoveTrail: {
        const auto& move = dynamic_cast<const AIntermediateModifyTrailSingleComponentStageAction&>(action);
        ReadComponent(move, values);
        values.Trail = move.PositionType();
        break;
    }
    case Type::ChangeStage: values.StageName = dynamic_cast<const IntermediateChangeStageStageAction&>(action).NewStageName; break;
    case Type::ChangeOpacity: {
        const auto& change = dynamic_cast<const IntermediateChangeTrailOpacityStageAction&>(action);
        values.Trail = change.PositionType();
        values.Value = change.TargetNormalizedOpacity;
        break;
    }
    default: {
        const auto& change = dynamic_cast<const AIntermediateChangeTrailScaleStageAction&>(action);
        values.Trail = change.PositionType();
        values.Value = change.Scale;
    }
    }
    return values;
}

IntermediateStageAction Values::MakeAction() const {
    using Parser = StageActionParserHelper;
    const std::string kind = PositionAngleStrings::EnumToString(Kind);
    const std::string trail = BelongsToTrail() ? NoteParser::ParseNotePositionToChartFormat(Trail) : "";
    switch (Type) {
    case Type::MoveCamera: return Parser::ParseModifyCameraStageAction(kind, StartBeat, DurationInBeat, Vector, EasingMode);
    case Type::MoveStage: return Parser::ParseModifyStageAction(kind, StartBeat, DurationInBeat, Vector, EasingMode);
    case Type::S_MoveCamera: return Parser::ParseModifySingleComponentCameraAction(kind, StartBeat, DurationInBeat, Value, Component, EasingMode);
    case Type::S_MoveStage: return Parser::ParseModifySingleComponentStageAction(kind, StartBeat, DurationInBeat, Value, Component, EasingMode);
    case Type::S_MoveTrail:
        return Parser::ParseModifyTrailSingleComponentStageAction(kind, StartBeat, DurationInBeat, trail, Value, Component, EasingMode);
    case Type::ChangeStage: return std::make_shared<IntermediateChangeStageStageAction>(StartBeat, DurationInBeat, StageName, EasingMode);
    case Type::ChangeOpacity: return std::make_shared<IntermediateChangeTrailOpacityStageAction>(StartBeat, DurationInBeat, trail, Value, EasingMode);
    case Type::ChangeTrailWidthScale:
        return std::make_shared<IntermediateChangeTrailWidthScaleStageAction>(StartBeat, DurationInBeat, trail, Value, EasingMode);
    case Type::ChangeTrailLengthScale:
        return std::make_shared<IntermediateChangeTrailLengthScaleStageAction>(StartBeat, DurationInBeat, trail, Value, EasingMode);
    default: throw engine::ArgumentError("Not a valid StageActionStype: {}", engine::NameOf(Type));
    }
}

} // namespace QuorBrindlex
