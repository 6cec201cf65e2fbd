#pragma once

#include "engine/data/Names.h"

namespace QuorBrindlex {

/// The kind of a stage action, in every form it takes.
NAMED_ENUM(StageActionType, EnableAutoHit, CameraFloatEffect, CameraColorEffect, DisableInput, MoveCamera, S_MoveCamera, MoveStage,
           S_MoveStage, S_MoveTrail, ChangeStage, ChangeOpacity, ChangeTrailWidthScale, ChangeTrailLengthScale, ChangeColor, ChangeText,
           ChangeBPM, AddBeat, StoryBoard)

class IStageActionModel {
public:
    virtual ~IStageActionModel() = default;
    virtual StageActionType ActionType() const = 0;
};

/// How a chart line moves something: by a value or to it, its place or its angles.
struct PositionAngleStrings {
    enum class PositionAngleEnum { AbsPosition, Position, AbsAngle, Angle };
    static constexpr const char* Texts[] = {"abs_position", "position", "abs_angle", "angle"};
    static const char* EnumToString(PositionAngleEnum type);
    static constexpr bool IsAbsolute(PositionAngleEnum type) {
        return type == PositionAngleEnum::AbsPosition || type == PositionAngleEnum::AbsAngle;
    }
    static constexpr bool IsAngle(PositionAngleEnum type) {
        return type == PositionAngleEnum::AbsAngle || type == PositionAngleEnum::Angle;
    }
};
using MoveKind = PositionAngleStrings::PositionAngleEnum;

/// What "movecamera" and "movestage" lines move.
enum class MovedObject { Camera, Stage };

} // namespace QuorBrindlex
