#pragma once

#include "chart/StageActionKind.h"
#include "chart/TrailPosition.h"
#include "foundation/ColorExtensions.h"
#include "foundation/NoteTypes.h"
#include "foundation/Vector3Extension.h"

#include <memory>
#include <string>

namespace QuorBrindlex {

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

/// An action of any kind in `StageActionKind::All`, with all that it can hold. Each kind uses some of it.
class IntermediateStageActionModel : public AIntermediateLerpStageActionModel {
public:
    explicit IntermediateStageActionModel(const StageActionKind& of) : AIntermediateLerpStageActionModel(0, 1, "easeinoutsine"), Of(&of) {}

    StageActionType ActionType() const override { return Of->Type; }
    std::shared_ptr<APlayModeStageActionModel> ConvertToPlayMode(int offset, float bpm) const override;
    std::string GetChartEditorDisplayString() const override;
    std::string ToChartFormat() const override;
    IntermediateStageAction DeepCopy() const override { return std::make_shared<IntermediateStageActionModel>(*this); }
    std::string ToMinimumInfo() const override;
    StageActionTargetCollection GetTargetCollection() const override { return StageActionTargetCollection(Of->Targets(*this)); }

    bool Has(StageActionKind::Field field) const { return Of->Has(field); }
    /// Raises a missing-key error when the line names no trail.
    NotePosition PositionType() const;

    // Words stay as the line has them: play and the editor say what is wrong with one.
    const StageActionKind* Of;
    MoveKind Kind = MoveKind::Angle;
    std::string ComponentType = "x", TrailString = "lt", NewStageName = StagePositionLibrary::DefaultStagePositionName::CLASSIC_HEXAGON,
                CameraIdentifier, EffectName;
    Vector3 InputVector{0};
    float InputValue = 0; // of one component; an opacity, a scale or an effect's strength
    Color InputColor;
};

} // namespace QuorBrindlex
