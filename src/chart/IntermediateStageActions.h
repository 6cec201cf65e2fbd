#pragma once

#include "chart/StageActionTargets.h"
#include "chart/StageActionTypes.h"
#include "foundation/ColorExtensions.h"
#include "foundation/NoteTypes.h"
#include "foundation/Vector3Extension.h"

#include <memory>
#include <string>

namespace QuorBrindlex {

class APlayModeStageActionModel;

/// One "a" line of a chart as data, in beats of its section. The editor changes it and writes it back; play converts it.
class AIntermediateBaseStageActionModel : public IStageActionModel {
public:
    AIntermediateBaseStageActionModel(float startBeat, float durationInBeat) : StartBeat(startBeat), DurationInBeat(durationInBeat) {}

    /// The offset and tempo are those of its section.
    virtual std::shared_ptr<APlayModeStageActionModel> ConvertToPlayMode(int offset, float bpm) const = 0;
    /// The tool tip in the editor.
    virtual std::string GetChartEditorDisplayString() const { return ToChartFormat(); }
    /// Its chart line.
    virtual std::string ToChartFormat() const = 0;
    virtual std::shared_ptr<AIntermediateBaseStageActionModel> DeepCopy() const = 0;
    /// The short label on its button in the editor.
    virtual std::string ToMinimumInfo() const = 0;
    virtual StageActionTargetCollection GetTargetCollection() const = 0;

    StageActionTargetCollection GetTargetIntersectCollection(const AIntermediateBaseStageActionModel& other) const {
        return GetTargetCollection().Intersect(other.GetTargetCollection());
    }
    void SetStartBeat(float startBeat) { StartBeat = startBeat; }
    void SetDurationBeat(float durationBeat) { DurationInBeat = durationBeat; }

    float StartBeat, DurationInBeat;
};
using IntermediateStageAction = std::shared_ptr<AIntermediateBaseStageActionModel>;

class AIntermediateLerpStageActionModel : public AIntermediateBaseStageActionModel {
public:
    AIntermediateLerpStageActionModel(float startBeat, float durationInBeat, std::string easingMode)
        : AIntermediateBaseStageActionModel(startBeat, durationInBeat), EasingMode(std::move(easingMode)) {}

    std::string EasingMode; // resolved when it is converted for play
};

/// Gives a class its `DeepCopy`.
template <class Self, class Base>
class Copyable : public Base {
public:
    using Base::Base;
    IntermediateStageAction DeepCopy() const override { return std::make_shared<Self>(static_cast<const Self&>(*this)); }
};

/// Moves or turns the camera or the stage as a whole.
template <MovedObject What>
class AIntermediateModifyVectorStageAction : public AIntermediateLerpStageActionModel {
public:
    AIntermediateModifyVectorStageAction(float startBeat, float durationInBeat, Vector3 inputVector, std::string easingMode)
        : AIntermediateLerpStageActionModel(startBeat, durationInBeat, std::move(easingMode)), InputVector(inputVector) {}
    StageActionType ActionType() const override {
        return What == MovedObject::Camera ? StageActionType::MoveCamera : StageActionType::MoveStage;
    }
    virtual MoveKind GetMoveKind() const = 0;

    Vector3 InputVector;
};
using AIntermediateModifyCameraVectorStageAction = AIntermediateModifyVectorStageAction<MovedObject::Camera>;
using AIntermediateModifyStageVectorStageAction = AIntermediateModifyVectorStageAction<MovedObject::Stage>;

template <MovedObject What, MoveKind How>
class IntermediateModifyVectorStageAction
    : public Copyable<IntermediateModifyVectorStageAction<What, How>, AIntermediateModifyVectorStageAction<What>> {
public:
    using IntermediateModifyVectorStageAction::Copyable::Copyable;
    MoveKind GetMoveKind() const override { return How; }
    std::shared_ptr<APlayModeStageActionModel> ConvertToPlayMode(int offset, float bpm) const override;
    std::string GetChartEditorDisplayString() const override;
    std::string ToChartFormat() const override;
    std::string ToMinimumInfo() const override;
    StageActionTargetCollection GetTargetCollection() const override;
};
using IntermediateRelativeMoveCameraStageAction = IntermediateModifyVectorStageAction<MovedObject::Camera, MoveKind::Position>;
using IntermediateAbsoluteMoveCameraStageAction = IntermediateModifyVectorStageAction<MovedObject::Camera, MoveKind::AbsPosition>;
using IntermediateRelativeRotateCameraStageAction = IntermediateModifyVectorStageAction<MovedObject::Camera, MoveKind::Angle>;
using IntermediateAbsoluteRotateCameraStageAction = IntermediateModifyVectorStageAction<MovedObject::Camera, MoveKind::AbsAngle>;
using IntermediateRelativeMoveStageStageAction = IntermediateModifyVectorStageAction<MovedObject::Stage, MoveKind::Position>;
using IntermediateAbsoluteMoveStageStageAction = IntermediateModifyVectorStageAction<MovedObject::Stage, MoveKind::AbsPosition>;
using IntermediateRelativeRotateStageStageAction = IntermediateModifyVectorStageAction<MovedObject::Stage, MoveKind::Angle>;
using IntermediateAbsoluteRotateStageStageAction = IntermediateModifyVectorStageAction<MovedObject::Stage, MoveKind::AbsAngle>;

/// The same for one component alone.
template <MovedObject What>
class AIntermediateModifySingleComponentStageAction : public AIntermediateLerpStageActionModel {
public:
    AIntermediateModifySingleComponentStageAction(float startBeat, float duration, float inputValue, std::string componentType,
                                                  std::string easingMode)
        : AIntermediateLerpStageActionModel(startBeat, duration, std::move(easingMode)),
          InputValue(inputValue),
          ComponentType(std::move(componentType)) {}
    StageActionType ActionType() const override {
        return What == MovedObject::Camera ? StageActionType::S_MoveCamera : StageActionType::S_MoveStage;
    }
    virtual MoveKind GetMoveKind() const = 0;

    float InputValue;
    std::string ComponentType; // "x", "y" or "z"
};
using AIntermediateModifyCameraSingleComponentStageAction = AIntermediateModifySingleComponentStageAction<MovedObject::Camera>;
using AIntermediateModifyStageSingleComponentStageAction = AIntermediateModifySingleComponentStageAction<MovedObject::Stage>;

template <MovedObject What, MoveKind How>
class IntermediateModifySingleComponentStageAction
    : public Copyable<IntermediateModifySingleComponentStageAction<What, How>, AIntermediateModifySingleComponentStageAction<What>> {
public:
    using IntermediateModifySingleComponentStageAction::Copyable::Copyable;
    MoveKind GetMoveKind() const override { return How; }
    std::shared_ptr<APlayModeStageActionModel> ConvertToPlayMode(int offset, float bpm) const override;
    std::string GetChartEditorDisplayString() const override;
    std::string ToChartFormat() const override;
    std::string ToMinimumInfo() const override;
    StageActionTargetCollection GetTargetCollection() const override;
};
using IntermediateRelativeMoveCameraSingleComponentStageAction =
    IntermediateModifySingleComponentStageAction<MovedObject::Camera, MoveKind::Position>;
using IntermediateAbsoluteMoveCameraSingleComponentStageAction =
    IntermediateModifySingleComponentStageAction<MovedObject::Camera, MoveKind::AbsPosition>;
using IntermediateRelativeRotateCameraSingleComponentStageAction =
    IntermediateModifySingleComponentStageAction<MovedObject::Camera, MoveKind::Angle>;
using IntermediateAbsoluteRotateCameraSingleComponentStageAction =
    IntermediateModifySingleComponentStageAction<MovedObject::Camera, MoveKind::AbsAngle>;
using IntermediateRelativeMoveStageSingleComponentStageAction =
    IntermediateModifySingleComponentStageAction<MovedObject::Stage, MoveKind::Position>;
using IntermediateAbsoluteMoveStageSingleComponentStageAction =
    IntermediateModifySingleComponentStageAction<MovedObject::Stage, MoveKind::AbsPosition>;
using IntermediateRelativeRotateStageSingleComponentStageAction =
    IntermediateModifySingleComponentStageAction<MovedObject::Stage, MoveKind::Angle>;
using IntermediateAbsoluteRotateStageSingleComponentStageAction =
    IntermediateModifySingleComponentStageAction<MovedObject::Stage, MoveKind::AbsAngle>;

/// The same for one trail.
class AIntermediateModifyTrailSingleComponentStageAction : public AIntermediateLerpStageActionModel {
public:
    AIntermediateModifyTrailSingleComponentStageAction(float startBeat, float duration, std::string trailString, std::string componentType,
                                                       float inputValue, std::string easingMode)
        : AIntermediateLerpStageActionModel(startBeat, duration, std::move(easingMode)),
          TrailString(std::move(trailString)),
          ComponentType(std::move(componentType)),
          InputValue(inputValue) {}
    StageActionType ActionType() const override { return StageActionType::S_MoveTrail; }
    virtual MoveKind GetMoveKind() const = 0;
    NotePosition PositionType() const;

    std::string TrailString, ComponentType;
    float InputValue;
};

template <MoveKind How>
class IntermediateModifyTrailSingleComponentStageAction
    : public Copyable<IntermediateModifyTrailSingleComponentStageAction<How>, AIntermediateModifyTrailSingleComponentStageAction> {
public:
    using IntermediateModifyTrailSingleComponentStageAction::Copyable::Copyable;
    MoveKind GetMoveKind() const override { return How; }
    std::shared_ptr<APlayModeStageActionModel> ConvertToPlayMode(int offset, float bpm) const override;
    std::string GetChartEditorDisplayString() const override;
    std::string ToChartFormat() const override;
    std::string ToMinimumInfo() const override;
    StageActionTargetCollection GetTargetCollection() const override;
};
using IntermediateRelativeMoveTrailSingleComponentStageAction = IntermediateModifyTrailSingleComponentStageAction<MoveKind::Position>;
using IntermediateAbsoluteMoveTrailSingleComponentStageAction = IntermediateModifyTrailSingleComponentStageAction<MoveKind::AbsPosition>;
using IntermediateRelativeRotateTrailSingleComponentStageAction = IntermediateModifyTrailSingleComponentStageAction<MoveKind::Angle>;
using IntermediateAbsoluteRotateTrailSingleComponentStageAction = IntermediateModifyTrailSingleComponentStageAction<MoveKind::AbsAngle>;

// What all the remaining classes declare.
#define STAGE_ACTION_OPERATIONS                                                                                                            \
    StageActionType ActionType() const override;                                                                                           \
    std::shared_ptr<APlayModeStageActionModel> ConvertToPlayMode(int offset, float bpm) const override;                                    \
    std::string ToChartFormat() const override;                                                                                            \
    std::string ToMinimumInfo() const override;                                                                                            \
    StageActionTargetCollection GetTargetCollection() const override;

class IntermediateChangeStageStageAction : public Copyable<IntermediateChangeStageStageAction, AIntermediateLerpStageActionModel> {
public:
    IntermediateChangeStageStageAction(float startBeat, float durationInBeat, std::string newStageName, std::string easingMode)
        : Copyable(startBeat, durationInBeat, std::move(easingMode)), NewStageName(std::move(newStageName)) {}
    STAGE_ACTION_OPERATIONS
    std::string GetChartEditorDisplayString() const override;

    std::string NewStageName;
};

class IntermediateChangeTrailOpacityStageAction
    : public Copyable<IntermediateChangeTrailOpacityStageAction, AIntermediateLerpStageActionModel> {
public:
    IntermediateChangeTrailOpacityStageAction(float startBeat, float durationInBeat, std::string trailString, float normalizedOpacity,
                                              std::string easingMode)
        : Copyable(startBeat, durationInBeat, std::move(easingMode)),
          TrailString(std::move(trailString)),
          TargetNormalizedOpacity(normalizedOpacity) {}
    STAGE_ACTION_OPERATIONS
    std::string GetChartEditorDisplayString() const override;
    NotePosition PositionType() const;

    std::string TrailString;
    float TargetNormalizedOpacity;
};

class AIntermediateChangeTrailScaleStageAction : public AIntermediateLerpStageActionModel {
public:
    AIntermediateChangeTrailScaleStageAction(float startBeat, float duration, std::string trailString, float scale, std::string easingMode)
        : AIntermediateLerpStageActionModel(startBeat, duration, std::move(easingMode)),
          Scale(scale),
          TrailString(std::move(trailString)) {}
    std::string GetChartEditorDisplayString() const override;
    std::string ToMinimumInfo() const override;
    NotePosition PositionType() const;

    float Scale;
    std::string TrailString;
};

class IntermediateChangeTrailWidthScaleStageAction
    : public Copyable<IntermediateChangeTrailWidthScaleStageAction, AIntermediateChangeTrailScaleStageAction> {
public:
    using Copyable::Copyable;
    StageActionType ActionType() const override { return StageActionType::ChangeTrailWidthScale; }
    std::shared_ptr<APlayModeStageActionModel> ConvertToPlayMode(int offset, float bpm) const override;
    std::string ToChartFormat() const override;
    StageActionTargetCollection GetTargetCollection() const override;
};

class IntermediateChangeTrailLengthScaleStageAction
    : public Copyable<IntermediateChangeTrailLengthScaleStageAction, AIntermediateChangeTrailScaleStageAction> {
public:
    using Copyable::Copyable;
    StageActionType ActionType() const override { return StageActionType::ChangeTrailLengthScale; }
    std::shared_ptr<APlayModeStageActionModel> ConvertToPlayMode(int offset, float bpm) const override;
    std::string ToChartFormat() const override;
    StageActionTargetCollection GetTargetCollection() const override;
};

class IntermediateChangeTrailColorStageAction
    : public Copyable<IntermediateChangeTrailColorStageAction, AIntermediateLerpStageActionModel> {
public:
    IntermediateChangeTrailColorStageAction(float startBeat, float durationInBeat, std::string trailIdentifier, Color inputColor,
                                            std::string easingMode)
        : Copyable(startBeat, durationInBeat, std::move(easingMode)), InputColor(inputColor), TrailIdentifier(std::move(trailIdentifier)) {}
    STAGE_ACTION_OPERATIONS
    NotePosition PositionType() const;

    Color InputColor;
    std::string TrailIdentifier;
};

class IntermediateChangeHitBoxColorStageAction
    : public Copyable<IntermediateChangeHitBoxColorStageAction, AIntermediateLerpStageActionModel> {
public:
    IntermediateChangeHitBoxColorStageAction(float startBeat, float durationInBeat, std::string trailIdentifier,
                                             std::string hitBoxIdentifier, Color inputColor, std::string easingMode)
        : Copyable(startBeat, durationInBeat, std::move(easingMode)),
          InputColor(inputColor),
          TrailIdentifier(std::move(trailIdentifier)),
          HitBoxIdentifier(std::move(hitBoxIdentifier)) {}
    STAGE_ACTION_OPERATIONS
    NotePosition PositionType() const;
    bool ChangeDefaultColor() const { return HitBoxIdentifier == "hitbox_default"; }

    Color InputColor;
    std::string TrailIdentifier, HitBoxIdentifier;
};

/// Eases an image effect of a camera: a number, or the tint.
template <class T>
class IntermediateCameraEffectStageAction : public Copyable<IntermediateCameraEffectStageAction<T>, AIntermediateLerpStageActionModel> {
public:
    IntermediateCameraEffectStageAction(float startBeat, float duration, std::string cameraIdentifier, std::string effectName,
                                        T targetValue, std::string easingMode)
        : IntermediateCameraEffectStageAction::Copyable(startBeat, duration, std::move(easingMode)),
          CameraIdentifier(std::move(cameraIdentifier)),
          EffectName(std::move(effectName)),
          TargetValue(targetValue) {}
    STAGE_ACTION_OPERATIONS

    std::string CameraIdentifier, EffectName;
    T TargetValue;
};
using IntermediateCameraFloatEffectStageAction = IntermediateCameraEffectStageAction<float>;
using IntermediateCameraColorEffectStageAction = IntermediateCameraEffectStageAction<Color>;

class IntermediateAutoHitStageAction : public Copyable<IntermediateAutoHitStageAction, AIntermediateBaseStageActionModel> {
public:
    using Copyable::Copyable;
    STAGE_ACTION_OPERATIONS
};

class IntermediateDisableInputStageAction : public Copyable<IntermediateDisableInputStageAction, AIntermediateBaseStageActionModel> {
public:
    using Copyable::Copyable;
    STAGE_ACTION_OPERATIONS
};

} // namespace QuorBrindlex
