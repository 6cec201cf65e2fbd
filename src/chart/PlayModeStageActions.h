/*
 * Defines the timed changes a chart makes to the stage while a song plays. Constructors turn the
 * chart's texts and numbers into constant members, and the lifecycle calls carry them to the
 * stage. Eased actions obtain a blend factor from GetProgress; moves, turns, fades and stretches
 * hand it to an EasedValue, while colours, image effects and layouts blend in their own way. The
 * steps rely on the start value stored by FirstActivate, so that call has to come before Activate
 * and Destroy.
 */
#pragma once

#include "chart/StageActionTypes.h"
#include "chart/TimeData.h"
#include "chart/TrailPosition.h"
#include "foundation/ColorExtensions.h"
#include "foundation/NoteTypes.h"
#include "foundation/QuorEasing.h"
#include "foundation/Vector3Extension.h"

#include <functional>
#include <string>

namespace QuorBrindlex {

/// A change of the stage as it runs during play. The chart calls `FirstActivate` once when it becomes due, `Activate` in every frame while
/// it runs, and `Destroy` once at its end, which leaves the final state.
class APlayModeStageActionModel : public IStageActionModel {
public:
    APlayModeStageActionModel(PlayModeTimeData activateTime, PlayModeDurationTimeData duration)
        : ActivateTimeData(activateTime), DurationTimeData(duration) {}

    int ActivateTimeInMillieSecond() const { return ActivateTimeData.GetCachedMillieSecond(); }
    int DurationTimeInMilliSecond() const { return DurationTimeData.GetCachedMillieSecond(); }
    // Derived at each call and not stored, so it cannot disagree with its parts: a start at 2000
    // and a duration of 500 give 2500.
    int EndTimeInMilliSecond() const { return ActivateTimeInMillieSecond() + DurationTimeInMilliSecond(); }
    float Beat() const { return ActivateTimeData.Beat; }

    /// How much of it has passed; not limited to 0 to 1.
    virtual float GetProgress(int songPosInMillieSecond) const;
    // The three steps are empty and not pure, so an action that only sets a flag can override the
    // first and the last and leave the work per frame out.
    virtual void FirstActivate() {}
    virtual void Activate(int /*songPosInMillieSecond*/) {}
    virtual void Destroy() {}

    // Progress is measured against both times in each frame, so they must not change while the
    // action runs. Being const, they also rule out assigning one action to another.
    const PlayModeTimeData ActivateTimeData;
    const PlayModeDurationTimeData DurationTimeData;
};

/// One that follows an easing. The name is resolved here, once; an unknown one is an error of the chart.
class APlayModeLerpStageActionModel : public APlayModeStageActionModel {
public:
    APlayModeLerpStageActionModel(PlayModeTimeData activateTime, PlayModeDurationTimeData duration, const std::string& easingMode)
        : APlayModeStageActionModel(activateTime, duration), EasingFunction_(QuorEasing::GetFunc(easingMode)) {}
    // Replaces the linear fraction with the eased one, also for callers that hold the action by
    // its base type.
    float GetProgress(int songPosInMillieSecond) const override;

private:
    // Private, so derived actions can reach the easing only through GetProgress and cannot apply
    // it twice by mistake.
    EasingFunction EasingFunction_;
};

/// Changes one value from what it is when the action begins. The value can be anything with a getter and a setter.
template <class T>
class EasedValue {
public:
    // Both functions have to be assigned before Begin, as calling an empty std::function throws
    // std::bad_function_call. The owning action does this in a constructor.
    std::function<T()> Get;
    std::function<void(const T&)> Set;
    // Written only by Begin. Step and End just read them, which is why those two can be const.
    T Initial{}, Final{};

    // The live value has to be read first, because a relative target is built on it: an input of
    // 10 on a current 2 leads to 12, while an absolute 10 leads to 10. After this the steps need
    // not know which of the two it was.
    void Begin(const T& input, bool isRelative) {
        Initial = Get();
        Final = isRelative ? Initial + input : input;
    }
    // Blends from the stored start and not from the live value, so the path does not depend on the
    // frame rate and a skipped frame loses nothing. From 2 to 12, a progress of 0.25 gives 4.5 and
    // one of 1.1 gives 13, since nothing is limited here.
    void Step(float progress) const { Set(Initial + (Final - Initial) * progress); }
    // Sets the target directly, because the last Step may have come before the end time, or with
    // an easing that had not settled at 1.
    void End() const { Set(Final); }
};

/// Moves or turns the camera or the stage as a whole.
template <MovedObject What, MoveKind How>
class PlayModeModifyVectorStageAction : public APlayModeLerpStageActionModel {
public:
    PlayModeModifyVectorStageAction(PlayModeTimeData activateTime, PlayModeDurationTimeData duration, Vector3 inputVector,
                                    const std::string& easingMode);
    // The four kinds of one target share a type, so the type alone does not tell a move from a
    // turn, or an absolute change from a relative one.
    StageActionType ActionType() const override {
        return What == MovedObject::Camera ? StageActionType::MoveCamera : StageActionType::MoveStage;
    }
    // Whether the input is an end value or an offset follows from the template argument, so it is
    // settled when the code is compiled and the chart's data cannot alter it.
    void FirstActivate() override { Value_.Begin(InputVector, !PositionAngleStrings::IsAbsolute(How)); }
    void Activate(int songPos) override { Value_.Step(GetProgress(songPos)); }
    void Destroy() override { Value_.End(); }

    // An end value for the absolute kinds, an offset from the starting value for the others.
    const Vector3 InputVector;

private:
    EasedValue<Vector3> Value_;
};
using PlayModeAbsoluteMoveCameraStageAction = PlayModeModifyVectorStageAction<MovedObject::Camera, MoveKind::AbsPosition>;
using PlayModeRelativeMoveCameraStageAction = PlayModeModifyVectorStageAction<MovedObject::Camera, MoveKind::Position>;
using PlayModeAbsoluteRotateCameraStageAction = PlayModeModifyVectorStageAction<MovedObject::Camera, MoveKind::AbsAngle>;
using PlayModeRelativeRotateCameraStageAction = PlayModeModifyVectorStageAction<MovedObject::Camera, MoveKind::Angle>;
using PlayModeAbsoluteMoveStageStageAction = PlayModeModifyVectorStageAction<MovedObject::Stage, MoveKind::AbsPosition>;
using PlayModeRelativeMoveStageStageAction = PlayModeModifyVectorStageAction<MovedObject::Stage, MoveKind::Position>;
using PlayModeAbsoluteRotateStageStageAction = PlayModeModifyVectorStageAction<MovedObject::Stage, MoveKind::AbsAngle>;
using PlayModeRelativeRotateStageStageAction = PlayModeModifyVectorStageAction<MovedObject::Stage, MoveKind::Angle>;

/// Changes one component of a vector; another text than "x", "y" or "z" makes the action do nothing.
class APlayModeSingleFloatStageActionModel : public APlayModeLerpStageActionModel {
public:
    // This base is not a template, so a derived one, which knows its MoveKind, passes isRelative
    // in. The lifecycle can then be shared by the camera, stage and trail versions.
    APlayModeSingleFloatStageActionModel(float inputValue, const std::string& componentType, PlayModeTimeData activateTime,
                                         PlayModeDurationTimeData duration, const std::string& easingMode, bool isRelative);
    void FirstActivate() override;
    void Activate(int songPos) override;
    void Destroy() override;

    const float InputValue;

protected:
    // The lifecycle calls of this class use it, but its functions come from the constructor of the
    // derived class, which is why it is protected.
    EasedValue<float> Value; // without functions while there is no such component
    const int Component;     // 0 to 2, or -1

private:
    // Used only by FirstActivate, since Begin turns a relative input into a final value.
    const bool IsRelative_;
};

// Drives one axis of the camera or the stage. It adds only the getter, the setter and the type;
// the steps themselves are inherited.
template <MovedObject What, MoveKind How>
class PlayModeModifySingleComponentStageAction : public APlayModeSingleFloatStageActionModel {
public:
    PlayModeModifySingleComponentStageAction(float inputValue, const std::string& componentType, PlayModeTimeData activateTime,
                                             PlayModeDurationTimeData duration, const std::string& easingMode);
    // Differs from the types of the whole-vector actions, so the two forms can be told apart
    // although they write to the same place.
    StageActionType ActionType() const override {
        return What == MovedObject::Camera ? StageActionType::S_MoveCamera : StageActionType::S_MoveStage;
    }
};
using PlayModeAbsoluteMoveCameraSingleComponentStageAction =
    PlayModeModifySingleComponentStageAction<MovedObject::Camera, MoveKind::AbsPosition>;
using PlayModeRelativeMoveCameraSingleComponentStageAction =
    PlayModeModifySingleComponentStageAction<MovedObject::Camera, MoveKind::Position>;
using PlayModeAbsoluteRotateCameraSingleComponentStageAction =
    PlayModeModifySingleComponentStageAction<MovedObject::Camera, MoveKind::AbsAngle>;
using PlayModeRelativeRotateCameraSingleComponentStageAction =
    PlayModeModifySingleComponentStageAction<MovedObject::Camera, MoveKind::Angle>;
using PlayModeAbsoluteMoveStageSingleComponentStageAction =
    PlayModeModifySingleComponentStageAction<MovedObject::Stage, MoveKind::AbsPosition>;
using PlayModeRelativeMoveStageSingleComponentStageAction =
    PlayModeModifySingleComponentStageAction<MovedObject::Stage, MoveKind::Position>;
using PlayModeAbsoluteRotateStageSingleComponentStageAction =
    PlayModeModifySingleComponentStageAction<MovedObject::Stage, MoveKind::AbsAngle>;
using PlayModeRelativeRotateStageSingleComponentStageAction = PlayModeModifySingleComponentStageAction<MovedObject::Stage, MoveKind::Angle>;

/// Moves or turns one trail within the current layout.
template <MoveKind How>
class PlayModeModifyTrailSingleComponentStageAction : public APlayModeSingleFloatStageActionModel {
public:
    // The first text picks the trail and componentType the axis. Both are resolved during
    // construction, so no text is parsed while the song runs.
    PlayModeModifyTrailSingleComponentStageAction(const std::string& trailString, float inputValue, const std::string& componentType,
                                                  PlayModeTimeData activateTime, PlayModeDurationTimeData duration,
                                                  const std::string& easingMode);
    // Moves and turns of a trail, absolute or relative, report this same type.
    StageActionType ActionType() const override { return StageActionType::S_MoveTrail; }

    // The getter and setter carry their own copy of this trail. As it is const, the copies cannot
    // differ from it later.
    const NotePosition PositionType;
};
using PlayModeAbsoluteMoveTrailSingleComponentStageAction = PlayModeModifyTrailSingleComponentStageAction<MoveKind::AbsPosition>;
using PlayModeRelativeMoveTrailSingleComponentStageAction = PlayModeModifyTrailSingleComponentStageAction<MoveKind::Position>;
using PlayModeAbsoluteRotateTrailSingleComponentStageAction = PlayModeModifyTrailSingleComponentStageAction<MoveKind::AbsAngle>;
using PlayModeRelativeRotateTrailSingleComponentStageAction = PlayModeModifyTrailSingleComponentStageAction<MoveKind::Angle>;

/// Fades a trail together with its hit box; 1 is the default look. Only alphas change, so that a colour action can run beside it.
class PlayModeChangeTrailOpacityStageAction : public APlayModeLerpStageActionModel {
public:
    PlayModeChangeTrailOpacityStageAction(const std::string& trailString, float targetNormalizedOpacity, PlayModeTimeData activateTime,
                                          PlayModeDurationTimeData duration, const std::string& easingMode);
    StageActionType ActionType() const override { return StageActionType::ChangeOpacity; }
    void FirstActivate() override;
    void Activate(int songPos) override;
    void Destroy() override;

    const NotePosition PositionType;
    // A factor and not an alpha: 0.5 brings each part to half of its own default, so the parts
    // keep their strength relative to each other.
    const float TargetNormalizedOpacity;

private:
    /// Trail, pressed hit box, idle hit box, trail pattern.
    EasedValue<float> Parts_[4];
};

/// Stretches a trail. The only actions that never overshoot.
class APlayModeChangeTrailScaleStageAction : public APlayModeLerpStageActionModel {
public:
    APlayModeChangeTrailScaleStageAction(const std::string& trailString, float targetScale, PlayModeTimeData activateTime,
                                         PlayModeDurationTimeData duration, const std::string& easingMode);
    // The target is a scale and never an offset, so a target of 2 means 2 even when the trail is
    // already at 1.5. The stretch then runs from 1.5 to 2 without a jump.
    void FirstActivate() override { Value.Begin(TargetScale, false); }
    void Activate(int songPos) override;
    void Destroy() override { Value.End(); }

    const NotePosition PositionType;
    const float TargetScale;

protected:
    // Left without functions by this class. A derived constructor has to assign both before the
    // action begins, and that choice is all that separates a change of length from one of width.
    EasedValue<float> Value;
};

// Binds the shared stretch to the length scale of a trail and leaves its width scale alone.
class PlayModeChangeTrailLengthStageAction : public APlayModeChangeTrailScaleStageAction {
public:
    PlayModeChangeTrailLengthStageAction(const std::string& trailString, float targetScale, PlayModeTimeData activateTime,
                                         PlayModeDurationTimeData duration, const std::string& easingMode);
    StageActionType ActionType() const override { return StageActionType::ChangeTrailLengthScale; }
};

// The counterpart for the width scale, with the same clamped steps.
class PlayModeChangeTrailWidthScaleStageAction : public APlayModeChangeTrailScaleStageAction {
public:
    PlayModeChangeTrailWidthScaleStageAction(const std::string& trailString, float targetScale, PlayModeTimeData activateTime,
                                             PlayModeDurationTimeData duration, const std::string& easingMode);
    StageActionType ActionType() const override { return StageActionType::ChangeTrailWidthScale; }
};

/// Changes a colour, alpha included.
class APlayModeChangeColorStageAction : public APlayModeLerpStageActionModel {
public:
    APlayModeChangeColorStageAction(const Color& inputColor, PlayModeTimeData activateTime, PlayModeDurationTimeData duration,
                                    const std::string& easingMode)
        : APlayModeLerpStageActionModel(activateTime, duration, easingMode), TargetColor(inputColor) {}
    StageActionType ActionType() const override { return StageActionType::ChangeColor; }
    // The colour is read when the action begins and not in the constructor. There the virtual Get
    // could not reach the derived class yet, and the colour might still change before the action
    // is due.
    void FirstActivate() override { InitialColor_ = Get(); }
    void Activate(int songPos) override { Set(Color::Mix(InitialColor_, TargetColor, GetProgress(songPos))); }
    void Destroy() override { Set(TargetColor); }

    const Color TargetColor;

protected:
    // Get and Set take the place of an EasedValue, because colours are blended by Color::Mix and
    // not by its plain arithmetic.
    virtual Color Get() const = 0;
    virtual void Set(const Color& color) = 0;

private:
    // Holds the real start only after FirstActivate, so Activate must not come first.
    Color InitialColor_;
};

// Recolours one trail as a whole. The colours of its hit box are separate and need actions of
// their own.
class PlayModeChangeTrailColorStageAction : public APlayModeChangeColorStageAction {
public:
    PlayModeChangeTrailColorStageAction(const Color& inputColor, const std::string& trailIdentifier, PlayModeTimeData activateTime,
                                        PlayModeDurationTimeData duration, const std::string& easingMode);
    const NotePosition PositionType;

private:
    Color Get() const override;
    void Set(const Color& color) override;
};

// Changes one of the two colours of a hit box, idle or pressed; a chart that wants both changed
// needs two actions.
class PlayModeChangeHitBoxColorStageAction : public APlayModeChangeColorStageAction {
public:
    PlayModeChangeHitBoxColorStageAction(const Color& inputColor, const std::string& trailIdentifier, const std::string& hitBoxIdentifier,
                                         PlayModeTimeData activateTime, PlayModeDurationTimeData duration, const std::string& easingMode);
    const NotePosition PositionType;
    const bool ChangeDefaultColor; // the idle colour, else the pressed one

private:
    Color Get() const override;
    void Set(const Color& color) override;
};

/// Eases one image effect of one camera, unless the player has switched such effects off.
template <class T>
class APlayModeCameraEffectStageAction : public APlayModeLerpStageActionModel {
public:
    APlayModeCameraEffectStageAction(const std::string& cameraIdentifier, const std::string& effectName, const T& targetItemValue,
                                     PlayModeTimeData activateTime, PlayModeDurationTimeData duration, const std::string& easingMode);
    StageActionType ActionType() const override;
    void FirstActivate() override;
    void Activate(int songPos) override;
    void Destroy() override;

    // Both names are kept after construction because FirstActivate looks the effect up again to
    // read its current value.
    const std::string CameraIdentifier, EffectName;
    const T FinalValue;

private:
    // Static, because the answer depends on the player's setting and on nothing in the action.
    static bool EnableEffect();
    // Zero in every channel until FirstActivate has read the effect, which it does only while
    // effects are switched on.
    T InitialValue_;
    // Found once in the constructor, so a frame costs one call and no lookup by name. With effects
    // off it is never called.
    std::function<void(T)> SetNewEffect_;
};
using PlayModeCameraFloatEffectStageAction = APlayModeCameraEffectStageAction<float>;
using APlayModeCameraColorEffectAction = APlayModeCameraEffectStageAction<Color>;

/// Moves all trails to another layout.
class PlayModeChangeStageStageAction : public APlayModeLerpStageActionModel {
public:
    PlayModeChangeStageStageAction(std::string newStageName, PlayModeTimeData activateTime, PlayModeDurationTimeData duration,
                                   const std::string& easingMode)
        : APlayModeLerpStageActionModel(activateTime, duration, easingMode), NewStageName(std::move(newStageName)) {}
    StageActionType ActionType() const override { return StageActionType::ChangeStage; }
    // Stores the layout to start from, so it has to run before the first Activate; Destroy does
    // without it and sets the new layout directly.
    void FirstActivate() override;
    void Activate(int songPos) override;
    void Destroy() override;

    // Stored as given and first looked up in StagePositionLibrary when the action runs, so
    // building the action does not show whether the layout exists.
    const std::string NewStageName;

private:
    TrailPosition InitialTrail_;
};

/// Notes hit themselves for a while.
class PlayModeAutoHitStageAction : public APlayModeStageActionModel {
public:
    using APlayModeStageActionModel::APlayModeStageActionModel;
    StageActionType ActionType() const override { return StageActionType::EnableAutoHit; }
    // Setting the flag once is enough, as it holds until Destroy clears it; the empty Activate of
    // the base is therefore kept.
    void FirstActivate() override;
    void Destroy() override;
};

/// Touches judge no notes for a while.
class PlayModeDisableInputStageAction : public APlayModeStageActionModel {
public:
    using APlayModeStageActionModel::APlayModeStageActionModel;
    StageActionType ActionType() const override { return StageActionType::DisableInput; }
    void FirstActivate() override;
    // The counterpart of FirstActivate, and the only place in this action where hits are allowed
    // again.
    void Destroy() override;
};

} // namespace QuorBrindlex
