/*
 * Connects the chart's actions to the live stage. Constructors bind getters and setters for the
 * camera, stage, trails, hit boxes and image effects, and the lifecycle calls then drive them.
 * FirstActivate reads the current value as the start, Activate turns the song position into eased
 * progress and writes the blend, and Destroy writes the target itself, so the result does not
 * depend on a frame falling exactly on the end time. Because the start is read that late, an
 * action continues from whatever earlier ones left. The auto-hit and input actions flip static
 * flags of StagePlayer instead.
 */
#include "chart/PlayModeStageActions.h"

#include "chart/NoteParser.h"
#include "core/catalogue/CameraEffectVariables.h"
#include "core/settings/PlayerSettingManager.h"
#include "stage/ColorPalette.h"
#include "stage/HitBoxController.h"
#include "stage/HitBoxesManager.h"
#include "stage/StageCameraPostProcessAccesser.h"
#include "stage/StageMainCameraController.h"
#include "stage/StagePlayer.h"
#include "stage/StageTrailsManager.h"

#include <algorithm>

namespace QuorBrindlex {

// An action that starts at 2000 and lasts 500 gives 0.5 at 2250 and 1.2 at 2600, and a negative
// value before its start. Without the casts the integer division would stay at 0 for the whole
// run.
float APlayModeStageActionModel::GetProgress(int songPos) const {
    return float(songPos - ActivateTimeInMillieSecond()) / float(DurationTimeInMilliSecond());
}

// The linear fraction goes into the easing with 0 and 1 as its ends, so the result is a blend
// factor. The qualified call is needed, since a plain one would call this override again without
// end. Nothing bounds the result here; a user that cannot take an overshoot has to clamp it, as
// the trail scale actions do.
float APlayModeLerpStageActionModel::GetProgress(int songPos) const {
    return EasingFunction_(0, 1, APlayModeStageActionModel::GetProgress(songPos));
}

// --- Camera and stage ------------------------------------------------------------------------------------------------------------

namespace {

// The camera controller is looked up at each call and not kept, so building an action does not
// touch it; it has to exist once a camera action begins.
Vector3 GetVector(MovedObject what, bool isAngle) {
    if (what == MovedObject::Stage) return isAngle ? StageTrailsManager::GetStageEularAngle() : StageTrailsManager::GetStagePosition();
    const auto& camera = *StageMainCameraController::Instance;
    return isAngle ? camera.CameraEularAngle() : camera.CameraPosition();
}

void SetVector(MovedObject what, bool isAngle, const Vector3& value) {
    // The return leaves before the camera instance is looked up, so actions on the stage work
    // without a camera controller.
    if (what == MovedObject::Stage)
        return isAngle ? StageTrailsManager::SetStageEularAngle(value) : StageTrailsManager::SetStagePosition(value);
    auto& camera = *StageMainCameraController::Instance;
    isAngle ? camera.SetCameraEularAngle(value) : camera.SetCameraPosition(value);
}

// The match is exact, so "X" gives -1 just as an empty text does. Callers have to test for -1
// before they use the result as a subscript.
int ComponentIndex(const std::string& text) { return text == "x" ? 0 : text == "y" ? 1 : text == "z" ? 2 : -1; }

} // namespace

template <MovedObject What, MoveKind How>
PlayModeModifyVectorStageAction<What, How>::PlayModeModifyVectorStageAction(PlayModeTimeData activateTime,
                                                                            PlayModeDurationTimeData duration, Vector3 inputVector,
                                                                            const std::string& easingMode)
    : APlayModeLerpStageActionModel(activateTime, duration, easingMode), InputVector(inputVector) {
    constexpr bool isAngle = PositionAngleStrings::IsAngle(How);
    // Neither lambda captures anything: What is a template argument and isAngle a constant passed
    // by value. The functions therefore hold no pointer to the action.
    Value_.Get = [] { return GetVector(What, isAngle); };
    Value_.Set = [](const Vector3& value) { SetVector(What, isAngle, value); };
}

// The component text becomes an index here, before the body of a derived constructor runs, because
// those bodies copy the index into their getters and setters.
APlayModeSingleFloatStageActionModel::APlayModeSingleFloatStageActionModel(float inputValue, const std::string& componentType,
                                                                           PlayModeTimeData activateTime, PlayModeDurationTimeData duration,
                                                                           const std::string& easingMode, bool isRelative)
    : APlayModeLerpStageActionModel(activateTime, duration, easingMode),
      InputValue(inputValue),
      Component(ComponentIndex(componentType)),
      IsRelative_(isRelative) {}

// Derived constructors bind their functions even when the index is -1, so this test is what keeps
// -1 from being used as a subscript. Activate and Destroy need the same test, as they reach the
// same functions.
void APlayModeSingleFloatStageActionModel::FirstActivate() {
    if (Component >= 0) Value.Begin(InputValue, IsRelative_);
}
void APlayModeSingleFloatStageActionModel::Activate(int songPos) {
    if (Component >= 0) Value.Step(GetProgress(songPos));
}
void APlayModeSingleFloatStageActionModel::Destroy() {
    if (Component >= 0) Value.End();
}

template <MovedObject What, MoveKind How>
PlayModeModifySingleComponentStageAction<What, How>::PlayModeModifySingleComponentStageAction(float inputValue,
                                                                                              const std::string& componentType,
                                                                                              PlayModeTimeData activateTime,
                                                                                              PlayModeDurationTimeData duration,
                                                                                              const std::string& easingMode)
    : APlayModeSingleFloatStageActionModel(inputValue, componentType, activateTime, duration, easingMode,
                                           !PositionAngleStrings::IsAbsolute(How)) {
    constexpr bool isAngle = PositionAngleStrings::IsAngle(How);
    // The index is copied into both lambdas, so they do not refer back to the action. The setters
    // of the camera and the stage take a whole vector, which is why one component has to be read,
    // changed and written back with its two neighbours.
    Value.Get = [i = Component] { return GetVector(What, isAngle)[i]; };
    Value.Set = [i = Component](float value) {
        Vector3 whole = GetVector(What, isAngle); // read anew: another action may move the other components
        whole[i] = value;
        SetVector(What, isAngle, whole);
    };
}

// The constructors of these templates are defined in this source, so each combination in use has
// to be instantiated here; otherwise other sources that build one would fail to link. A new
// MoveKind needs a line in this macro.
#define FOR_EACH_KIND(Template, What)                                                                                                      \
    template class Template<What, MoveKind::AbsPosition>;                                                                                  \
    template class Template<What, MoveKind::Position>;                                                                                     \
    template class Template<What, MoveKind::AbsAngle>;                                                                                     \
    template class Template<What, MoveKind::Angle>;
FOR_EACH_KIND(PlayModeModifyVectorStageAction, MovedObject::Camera)
FOR_EACH_KIND(PlayModeModifyVectorStageAction, MovedObject::Stage)
FOR_EACH_KIND(PlayModeModifySingleComponentStageAction, MovedObject::Camera)
FOR_EACH_KIND(PlayModeModifySingleComponentStageAction, MovedObject::Stage)

// --- Trails ------------------------------------------------------------------------------------------------------------------------

template <MoveKind How>
PlayModeModifyTrailSingleComponentStageAction<How>::PlayModeModifyTrailSingleComponentStageAction(
    const std::string& trailString, float inputValue, const std::string& componentType, PlayModeTimeData activateTime,
    PlayModeDurationTimeData duration, const std::string& easingMode)
    : APlayModeSingleFloatStageActionModel(inputValue, componentType, activateTime, duration, easingMode,
                                           !PositionAngleStrings::IsAbsolute(How)),
      PositionType(NoteParser::ParseChartFormatToNotePosition(trailString)) {
    constexpr bool isAngle = PositionAngleStrings::IsAngle(How);
    Value.Get = [trail = PositionType, i = Component] {
        return (isAngle ? StageTrailsManager::GetTrailAngle(trail) : StageTrailsManager::GetTrailPosition(trail))[i];
    };
    // The trail setters take a single component, so unlike the camera and stage version nothing
    // has to be read back first. The index is converted once, when the lambda is created, and not
    // in each frame.
    Value.Set = [trail = PositionType, component = StageTrailsManager::Vector3Component(Component)](float value) {
        isAngle ? StageTrailsManager::SetTrailAngle(trail, value, component)
                : StageTrailsManager::SetTrailPosition(trail, value, component);
    };
}
// These templates have no target parameter, so the macro above does not fit them and the kinds are
// listed by hand. A new MoveKind has to be added here as well.
template class PlayModeModifyTrailSingleComponentStageAction<MoveKind::AbsPosition>;
template class PlayModeModifyTrailSingleComponentStageAction<MoveKind::Position>;
template class PlayModeModifyTrailSingleComponentStageAction<MoveKind::AbsAngle>;
template class PlayModeModifyTrailSingleComponentStageAction<MoveKind::Angle>;

// The trail's own number is the index, so the argument has to be a real trail; None, at 10000, is
// not one. The controller is looked up at each call, which lets the lambdas below hold just the
// trail.
static HitBoxController& HitBoxOf(NotePosition trail) { return *HitBoxesManager::HitBoxAnimationControllers[std::size_t(trail)]; }

PlayModeChangeTrailOpacityStageAction::PlayModeChangeTrailOpacityStageAction(const std::string& trailString, float targetNormalizedOpacity,
                                                                             PlayModeTimeData activateTime,
                                                                             PlayModeDurationTimeData duration,
                                                                             const std::string& easingMode)
    : APlayModeLerpStageActionModel(activateTime, duration, easingMode),
      PositionType(NoteParser::ParseChartFormatToNotePosition(trailString)),
      TargetNormalizedOpacity(targetNormalizedOpacity) {
    // A local copy lets the lambdas capture the trail by value; naming the member inside them
    // would capture the action's address instead.
    const NotePosition trail = PositionType;
    Parts_[0].Get = [trail] { return StageTrailsManager::GetTrailColor(trail).A; };
    // The colour is read again at each write and only its alpha replaced. A colour stored at the
    // start would put the old red, green and blue back in every frame and undo a change made
    // meanwhile.
    Parts_[0].Set = [trail](float alpha) {
        StageTrailsManager::SetTrailColor(trail, StageTrailsManager::GetTrailColor(trail).WithAlpha(alpha));
    };
    Parts_[1].Get = [trail] { return HitBoxOf(trail).HitBoxActivateColor().A; };
    Parts_[1].Set = [trail](float alpha) {
        HitBoxOf(trail).SetHitBoxActivateColor(HitBoxOf(trail).HitBoxActivateColor().WithAlpha(alpha));
    };
    Parts_[2].Get = [trail] { return HitBoxOf(trail).HitBoxDeactivatedColor().A; };
    Parts_[2].Set = [trail](float alpha) {
        HitBoxOf(trail).SetHitBoxDeactivatedColor(HitBoxOf(trail).HitBoxDeactivatedColor().WithAlpha(alpha));
    };
    Parts_[3].Get = [trail] { return HitBoxOf(trail).TrailPatternActivatedOpacity(); };
    Parts_[3].Set = [trail](float alpha) { HitBoxOf(trail).SetTrailPatternActivatedOpacity(alpha); };
}

void PlayModeChangeTrailOpacityStageAction::FirstActivate() {
    // Targets are measured from the default look, not from the current one: with a default alpha
    // of 0.4, a target of 0.5 leads to 0.2 whatever the trail shows now. The fade still starts at
    // the current alpha, since Begin reads it. The entries have to stay in the order of Parts_,
    // because the loop pairs them by index.
    const float full[] = {ColorPalette::DefaultTrailColor.A, ColorPalette::DefaultHitBoxActivateColor.A,
                          ColorPalette::DefaultHitBoxDeactivateColor.A, HitBoxController::DefaultTrailPatternOpacity};
    for (int i = 0; i < 4; ++i) Parts_[i].Begin(full[i] * TargetNormalizedOpacity, false);
}

void PlayModeChangeTrailOpacityStageAction::Activate(int songPos) {
    // Worked out once per frame, so the easing runs once and the four parts are at the same point
    // of the fade.
    const float progress = GetProgress(songPos);
    for (const auto& part : Parts_) part.Step(progress);
}

void PlayModeChangeTrailOpacityStageAction::Destroy() {
    for (const auto& part : Parts_) part.End();
}

APlayModeChangeTrailScaleStageAction::APlayModeChangeTrailScaleStageAction(const std::string& trailString, float targetScale,
                                                                           PlayModeTimeData activateTime, PlayModeDurationTimeData duration,
                                                                           const std::string& easingMode)
    : APlayModeLerpStageActionModel(activateTime, duration, easingMode),
      PositionType(NoteParser::ParseChartFormatToNotePosition(trailString)),
      TargetScale(targetScale) {}

// The clamp comes after the easing, so it cuts off overshoot in both directions. Stretching from 1
// to 2 with an eased progress of 1.1 gives 2, not 2.1, and a negative progress leaves the scale at
// 1.
void APlayModeChangeTrailScaleStageAction::Activate(int songPos) { Value.Step(std::clamp(GetProgress(songPos), 0.f, 1.f)); }

PlayModeChangeTrailLengthStageAction::PlayModeChangeTrailLengthStageAction(const std::string& trailString, float targetScale,
                                                                           PlayModeTimeData activateTime, PlayModeDurationTimeData duration,
                                                                           const std::string& easingMode)
    : APlayModeChangeTrailScaleStageAction(trailString, targetScale, activateTime, duration, easingMode) {
    // The base has already parsed the trail when this body runs, so PositionType can be captured.
    // The body adds only the two functions that the inherited steps call.
    Value.Get = [trail = PositionType] { return StageTrailsManager::GetTrailLengthScale(trail); };
    Value.Set = [trail = PositionType](float scale) { StageTrailsManager::SetTrailLengthScale(trail, scale); };
}

PlayModeChangeTrailWidthScaleStageAction::PlayModeChangeTrailWidthScaleStageAction(const std::string& trailString, float targetScale,
                                                                                   PlayModeTimeData activateTime,
                                                                                   PlayModeDurationTimeData duration,
                                                                                   const std::string& easingMode)
    : APlayModeChangeTrailScaleStageAction(trailString, targetScale, activateTime, duration, easingMode) {
    Value.Get = [trail = PositionType] { return StageTrailsManager::GetTrailWidthScale(trail); };
    Value.Set = [trail = PositionType](float scale) { StageTrailsManager::SetTrailWidthScale(trail, scale); };
}

PlayModeChangeTrailColorStageAction::PlayModeChangeTrailColorStageAction(const Color& inputColor, const std::string& trailIdentifier,
                                                                         PlayModeTimeData activateTime, PlayModeDurationTimeData duration,
                                                                         const std::string& easingMode)
    : APlayModeChangeColorStageAction(inputColor, activateTime, duration, easingMode),
      PositionType(NoteParser::ParseChartFormatToNotePosition(trailIdentifier)) {}

Color PlayModeChangeTrailColorStageAction::Get() const { return StageTrailsManager::GetTrailColor(PositionType); }
void PlayModeChangeTrailColorStageAction::Set(const Color& color) { StageTrailsManager::SetTrailColor(PositionType, color); }

// Only the exact text "hitbox_default" selects the idle colour; any other identifier, a misspelt
// one included, means the pressed colour.
PlayModeChangeHitBoxColorStageAction::PlayModeChangeHitBoxColorStageAction(const Color& inputColor, const std::string& trailIdentifier,
                                                                           const std::string& hitBoxIdentifier,
                                                                           PlayModeTimeData activateTime, PlayModeDurationTimeData duration,
                                                                           const std::string& easingMode)
    : APlayModeChangeColorStageAction(inputColor, activateTime, duration, easingMode),
      PositionType(NoteParser::ParseChartFormatToNotePosition(trailIdentifier)),
      ChangeDefaultColor(hitBoxIdentifier == "hitbox_default") {}

// Get and Set test the same flag, so the start is read from the very colour that is written later.
// Changing one without the other would make the blend start from the wrong colour.
Color PlayModeChangeHitBoxColorStageAction::Get() const {
    return ChangeDefaultColor ? HitBoxOf(PositionType).HitBoxDeactivatedColor() : HitBoxOf(PositionType).HitBoxActivateColor();
}
void PlayModeChangeHitBoxColorStageAction::Set(const Color& color) {
    ChangeDefaultColor ? HitBoxOf(PositionType).SetHitBoxDeactivatedColor(color) : HitBoxOf(PositionType).SetHitBoxActivateColor(color);
}

// --- Effects, layouts, input ----------------------------------------------------------------------------------------------------------

template <class T>
APlayModeCameraEffectStageAction<T>::APlayModeCameraEffectStageAction(const std::string& cameraIdentifier, const std::string& effectName,
                                                                      const T& targetItemValue, PlayModeTimeData activateTime,
                                                                      PlayModeDurationTimeData duration, const std::string& easingMode)
    : APlayModeLerpStageActionModel(activateTime, duration, easingMode),
      CameraIdentifier(cameraIdentifier),
      EffectName(effectName),
      FinalValue(targetItemValue) {
    // The setter is looked up here whatever the player's setting says, so the accesser's Instance
    // has to exist before an effect action is built.
    const CameraEffectVariablesHelper helper(StageCameraPostProcessAccesser::Instance->GetCameraEffect(cameraIdentifier));
    // An ordinary if would not compile, because both branches would then be checked for each type,
    // and four values cannot be assigned to a float.
    if constexpr (std::same_as<T, float>) {
        InitialValue_ = 0;
        SetNewEffect_ = helper.GetFloatSetter(effectName);
    } else {
        InitialValue_ = {0, 0, 0, 0};
        SetNewEffect_ = helper.GetColorSetter(effectName);
    }
}

template <class T>
StageActionType APlayModeCameraEffectStageAction<T>::ActionType() const {
    return std::same_as<T, float> ? StageActionType::CameraFloatEffect : StageActionType::CameraColorEffect;
}

// Asked again in each of the three steps and not remembered, so a changed setting counts from the
// next call on. If effects were off at FirstActivate and on later, the blend starts from the zeros
// of the constructor.
template <class T>
bool APlayModeCameraEffectStageAction<T>::EnableEffect() {
    return PlayerSettingManager::GetPlayerSettingValue<bool>(PlayerSettingOption::UseCameraEffects);
}

template <class T>
void APlayModeCameraEffectStageAction<T>::FirstActivate() {
    if (!EnableEffect()) return;
    // The stored setter can only write, so reading the start value takes a new helper for the same
    // camera and a lookup by the effect's name.
    const CameraEffectVariablesHelper helper(StageCameraPostProcessAccesser::Instance->GetCameraEffect(CameraIdentifier));
    InitialValue_ = helper.GetVariableValue<T>(EffectName);
}

template <class T>
void APlayModeCameraEffectStageAction<T>::Activate(int songPos) {
    if (!EnableEffect()) return;
    const float progress = GetProgress(songPos);
    // A float is blended by hand, so 0.2 to 0.8 at a progress of 0.5 gives 0.5; a colour goes
    // through Color::Mix. Both start from the stored value, not from the one the last frame wrote.
    if constexpr (std::same_as<T, float>) SetNewEffect_(InitialValue_ + (FinalValue - InitialValue_) * progress);
    else SetNewEffect_(Color::Mix(InitialValue_, FinalValue, progress));
}

template <class T>
void APlayModeCameraEffectStageAction<T>::Destroy() {
    if (EnableEffect()) SetNewEffect_(FinalValue);
}

// Any type but float takes the colour branch above, so these two are the ones the code supports. A
// third would need branches of its own in the constructor, ActionType and Activate.
template class APlayModeCameraEffectStageAction<float>;
template class APlayModeCameraEffectStageAction<Color>;

// The action keeps its own copy, so each frame blends from the same layout and not from one that
// is already partly moved.
void PlayModeChangeStageStageAction::FirstActivate() { InitialTrail_ = StageTrailsManager::CurrentTrailPosition; }

// The target is looked up by its name in every frame. Progress is not limited, so an easing that
// reaches 1.1 carries the trails a tenth of the way past the new layout until Destroy settles them
// on it.
void PlayModeChangeStageStageAction::Activate(int songPos) {
    StageTrailsManager::SetTrailPosition(
        TrailPosition::LerpUnclamped(InitialTrail_, StagePositionLibrary::Get(NewStageName), GetProgress(songPos)));
}

void PlayModeChangeStageStageAction::Destroy() { StageTrailsManager::SetTrailPosition(StagePositionLibrary::Get(NewStageName)); }

// The flag is a plain bool and not a count, so the end of one span clears it no matter how many
// have set it.
void PlayModeAutoHitStageAction::FirstActivate() { StagePlayer::UseAutoHit = true; }
void PlayModeAutoHitStageAction::Destroy() { StagePlayer::UseAutoHit = false; }

// Here true is the resting state. AllowHit stays false until Destroy runs, so an action that has
// begun has to be ended even if the song position jumps past its end.
void PlayModeDisableInputStageAction::FirstActivate() { StagePlayer::AllowHit = false; }
void PlayModeDisableInputStageAction::Destroy() { StagePlayer::AllowHit = true; }

} // namespace QuorBrindlex
