#include "chart/IntermediateStageActions.h"

#include "chart/ChartEditorToolTipHelper.h"
#include "chart/NoteParser.h"
#include "chart/PlayModeStageActions.h"
#include "chart/StageActionParser.h"

namespace QuorBrindlex {

using PlayAction = std::shared_ptr<APlayModeStageActionModel>;
using Targets = StageActionTargetCollection;
using Target = StageActionTargetEnum;

namespace {

std::string Text(float value) { return FloatExtensions::ToInvariantString(value); }
std::string Text(const Color& value) { return ColorExtensions::ToChartFormatString(value); }
std::string Text(const Vector3& value) { return Vector3Extension::ToChartFormatString(value); }

template <class... Parts>
std::string Line(const Parts&... parts) {
    return StageActionParser::AssembleToChartFormat({std::string(parts)...});
}

/// Makes the play-mode action; all of them end with the times and, if they are eased, the easing.
template <class Action, class... Values>
PlayAction Convert(const AIntermediateLerpStageActionModel& from, int offset, float bpm, const Values&... values) {
    return std::make_shared<Action>(values..., PlayModeTimeData(from.StartBeat, offset, bpm),
                                    PlayModeDurationTimeData(from.DurationInBeat, bpm), from.EasingMode);
}

const char* Abbreviation(MoveKind how) { return PositionAngleStrings::IsAbsolute(how) ? "Abs " : "Rel "; }

/// The targets of a mover's components are numbered one after the other.
Target Component(MovedObject what, MoveKind how, int component) {
    const bool isAngle = PositionAngleStrings::IsAngle(how);
    const Target first = what == MovedObject::Camera ? (isAngle ? Target::Camera_Angle_X : Target::Camera_Position_X)
                                                     : (isAngle ? Target::Stage_Angle_X : Target::Stage_Position_X);
    return Target(int(first) + component);
}

/// "Move Camera" and "Absolute", in the words of each family.
std::string ActionName(MovedObject what, MoveKind how) {
    return std::string(PositionAngleStrings::IsAngle(how) ? "Rotate " : "Move ") + (what == MovedObject::Camera ? "Camera" : "Stage");
}
std::string SubType(MovedObject what, MoveKind how) {
    std::string text = PositionAngleStrings::IsAbsolute(how) ? "Absolute" : "Relative";
    if (what == MovedObject::Stage) text += PositionAngleStrings::IsAngle(how) ? " Angle" : " Position";
    return text;
}

} // namespace

// --- Camera and stage ------------------------------------------------------------------------------------------------------------

template <MovedObject What, MoveKind How>
PlayAction IntermediateModifyVectorStageAction<What, How>::ConvertToPlayMode(int offset, float bpm) const {
    return std::make_shared<PlayModeModifyVectorStageAction<What, How>>(PlayModeTimeData(this->StartBeat, offset, bpm),
                                                                        PlayModeDurationTimeData(this->DurationInBeat, bpm),
                                                                        this->InputVector, this->EasingMode);
}
template <MovedObject What, MoveKind How>
std::string IntermediateModifyVectorStageAction<What, How>::GetChartEditorDisplayString() const {
    return ChartEditorToolTipHelper::GetVectorStageActionDisplayString(ActionName(What, How), SubType(What, How), this->StartBeat,
                                                                       this->DurationInBeat, this->InputVector, this->EasingMode);
}
template <MovedObject What, MoveKind How>
std::string IntermediateModifyVectorStageAction<What, How>::ToChartFormat() const {
    return Line("a", What == MovedObject::Camera ? "movecamera" : "movestage", PositionAngleStrings::EnumToString(How),
                Text(this->StartBeat), Text(this->DurationInBeat), Text(this->InputVector), this->EasingMode);
}
template <MovedObject What, MoveKind How>
std::string IntermediateModifyVectorStageAction<What, How>::ToMinimumInfo() const {
    return Abbreviation(How) + Text(this->InputVector);
}
template <MovedObject What, MoveKind How>
Targets IntermediateModifyVectorStageAction<What, How>::GetTargetCollection() const {
    return Targets({Component(What, How, 0), Component(What, How, 1), Component(What, How, 2)});
}

template <MovedObject What, MoveKind How>
PlayAction IntermediateModifySingleComponentStageAction<What, How>::ConvertToPlayMode(int offset, float bpm) const {
    return Convert<PlayModeModifySingleComponentStageAction<What, How>>(*this, offset, bpm, this->InputValue, this->ComponentType);
}
template <MovedObject What, MoveKind How>
std::string IntermediateModifySingleComponentStageAction<What, How>::GetChartEditorDisplayString() const {
    return ChartEditorToolTipHelper::GetSingleComponentStageActionDisplayString("S " + ActionName(What, How), SubType(What, How),
                                                                                this->StartBeat, this->DurationInBeat, this->ComponentType,
                                                                                this->InputValue, this->EasingMode);
}
template <MovedObject What, MoveKind How>
std::string IntermediateModifySingleComponentStageAction<What, How>::ToChartFormat() const {
    return Line("a", What == MovedObject::Camera ? "s_movecamera" : "s_movestage", PositionAngleStrings::EnumToString(How),
                this->ComponentType, Text(this->StartBeat), Text(this->DurationInBeat), Text(this->InputValue), this->EasingMode);
}
template <MovedObject What, MoveKind How>
std::string IntermediateModifySingleComponentStageAction<What, How>::ToMinimumInfo() const {
    return Abbreviation(How) + Text(this->InputValue);
}
template <MovedObject What, MoveKind How>
Targets IntermediateModifySingleComponentStageAction<What, How>::GetTargetCollection() const {
    const std::string& type = this->ComponentType;
    const int component = type == "x" ? 0 : type == "y" ? 1 : type == "z" ? 2 : -1;
    if (component < 0) throw engine::ArgumentError("\"{}\" is no component; expected x, y or z", type);
    return Targets({Component(What, How, component)});
}

#define FOR_EACH_KIND(Template, What)                                                                                                      \
    template class Template<What, MoveKind::AbsPosition>;                                                                                  \
    template class Template<What, MoveKind::Position>;                                                                                     \
    template class Template<What, MoveKind::AbsAngle>;                                                                                     \
    template class Template<What, MoveKind::Angle>;
FOR_EACH_KIND(IntermediateModifyVectorStageAction, MovedObject::Camera)
FOR_EACH_KIND(IntermediateModifyVectorStageAction, MovedObject::Stage)
FOR_EACH_KIND(IntermediateModifySingleComponentStageAction, MovedObject::Camera)
FOR_EACH_KIND(IntermediateModifySingleComponentStageAction, MovedObject::Stage)

// --- Trails ------------------------------------------------------------------------------------------------------------------------

NotePosition AIntermediateModifyTrailSingleComponentStageAction::PositionType() const {
    return NoteParser::ParseChartFormatToNotePosition(TrailString);
}

template <MoveKind How>
PlayAction IntermediateModifyTrailSingleComponentStageAction<How>::ConvertToPlayMode(int offset, float bpm) const {
    return Convert<PlayModeModifyTrailSingleComponentStageAction<How>>(*this, offset, bpm, this->TrailString, this->InputValue,
                                                                       this->ComponentType);
}
template <MoveKind How>
std::string IntermediateModifyTrailSingleComponentStageAction<How>::GetChartEditorDisplayString() const {
    const bool isAngle = PositionAngleStrings::IsAngle(How);
    const char* subType = !PositionAngleStrings::IsAbsolute(How) ? "Relative" : isAngle ? "Absolute" : "Absolute Position";
    return ChartEditorToolTipHelper::GetTrailSingleCompoentStageActionDisplayString(
        isAngle ? "S Rotate Trail" : "S Move Trail", subType, this->StartBeat, this->DurationInBeat, this->TrailString, this->ComponentType,
        this->InputValue, this->EasingMode);
}
template <MoveKind How>
std::string IntermediateModifyTrailSingleComponentStageAction<How>::ToChartFormat() const {
    return Line("a", "s_movetrail", this->TrailString, PositionAngleStrings::EnumToString(How), this->ComponentType, Text(this->StartBeat),
                Text(this->DurationInBeat), Text(this->InputValue), this->EasingMode);
}
template <MoveKind How>
std::string IntermediateModifyTrailSingleComponentStageAction<How>::ToMinimumInfo() const {
    return Abbreviation(How) + Text(this->InputValue);
}
template <MoveKind How>
Targets IntermediateModifyTrailSingleComponentStageAction<How>::GetTargetCollection() const {
    return Targets({PositionAngleStrings::IsAngle(How)
                        ? StageActionTargetEnumHelper::GetTrackAngleEnum(this->PositionType(), this->ComponentType)
                        : StageActionTargetEnumHelper::GetTrackPositionEnum(this->PositionType(), this->ComponentType)});
}
template class IntermediateModifyTrailSingleComponentStageAction<MoveKind::AbsPosition>;
template class IntermediateModifyTrailSingleComponentStageAction<MoveKind::Position>;
template class IntermediateModifyTrailSingleComponentStageAction<MoveKind::AbsAngle>;
template class IntermediateModifyTrailSingleComponentStageAction<MoveKind::Angle>;

using Opacity = IntermediateChangeTrailOpacityStageAction;
StageActionType Opacity::ActionType() const { return StageActionType::ChangeOpacity; }
NotePosition Opacity::PositionType() const { return NoteParser::ParseChartFormatToNotePosition(TrailString); }
PlayAction Opacity::ConvertToPlayMode(int offset, float bpm) const {
    return Convert<PlayModeChangeTrailOpacityStageAction>(*this, offset, bpm, TrailString, TargetNormalizedOpacity);
}
std::string Opacity::GetChartEditorDisplayString() const {
    return ChartEditorToolTipHelper::GetOpacityStageActionDisplayString("Trail", TrailString, StartBeat, DurationInBeat,
                                                                        TargetNormalizedOpacity, EasingMode);
}
std::string Opacity::ToChartFormat() const {
    return Line("a", "changeopacity", "Trail", TrailString, Text(StartBeat), Text(DurationInBeat), Text(TargetNormalizedOpacity),
                EasingMode);
}
std::string Opacity::ToMinimumInfo() const { return fmt::format("Trail {} {}", TrailString, Text(TargetNormalizedOpacity)); }
Targets Opacity::GetTargetCollection() const {
    return Targets(
        {StageActionTargetEnumHelper::GetTrackColorEnum(PositionType()), StageActionTargetEnumHelper::GetHitBoxColorEnum(PositionType())});
}

NotePosition AIntermediateChangeTrailScaleStageAction::PositionType() const {
    return NoteParser::ParseChartFormatToNotePosition(TrailString);
}
std::string AIntermediateChangeTrailScaleStageAction::GetChartEditorDisplayString() const {
    const char* name = ActionType() == StageActionType::ChangeTrailWidthScale ? "Trail Width" : "Trail Length";
    return ChartEditorToolTipHelper::GetTrailScaleDisplayString(name, TrailString, StartBeat, DurationInBeat, Scale, EasingMode);
}
std::string AIntermediateChangeTrailScaleStageAction::ToMinimumInfo() const { return TrailString + " " + Text(Scale); }

using Width = IntermediateChangeTrailWidthScaleStageAction;
PlayAction Width::ConvertToPlayMode(int offset, float bpm) const {
    return Convert<PlayModeChangeTrailWidthScaleStageAction>(*this, offset, bpm, TrailString, Scale);
}
std::string Width::ToChartFormat() const {
    return Line("a", "changetrailscale", "width", TrailString, Text(Scale), Text(StartBeat), Text(DurationInBeat), EasingMode);
}
Targets Width::GetTargetCollection() const { return Targets({StageActionTargetEnumHelper::GetTrackWidthEnum(PositionType())}); }

using Length = IntermediateChangeTrailLengthScaleStageAction;
PlayAction Length::ConvertToPlayMode(int offset, float bpm) const {
    return Convert<PlayModeChangeTrailLengthStageAction>(*this, offset, bpm, TrailString, Scale);
}
std::string Length::ToChartFormat() const {
    return Line("a", "changetrailscale", "length", TrailString, Text(Scale), Text(StartBeat), Text(DurationInBeat), EasingMode);
}
Targets Length::GetTargetCollection() const { return Targets({StageActionTargetEnumHelper::GetTrackLegnthEnum(PositionType())}); }

using TrailColor = IntermediateChangeTrailColorStageAction;
StageActionType TrailColor::ActionType() const { return StageActionType::ChangeColor; }
NotePosition TrailColor::PositionType() const { return NoteParser::ParseChartFormatToNotePosition(TrailIdentifier); }
PlayAction TrailColor::ConvertToPlayMode(int offset, float bpm) const {
    return Convert<PlayModeChangeTrailColorStageAction>(*this, offset, bpm, InputColor, TrailIdentifier);
}
std::string TrailColor::ToChartFormat() const { // the word for a trail is "trial" here
    return Line("a", "changecolor", "Trial", Text(StartBeat), Text(DurationInBeat), Text(InputColor), TrailIdentifier, EasingMode);
}
std::string TrailColor::ToMinimumInfo() const { return Text(InputColor) + " " + TrailIdentifier; }
Targets TrailColor::GetTargetCollection() const { return Targets({StageActionTargetEnumHelper::GetTrackColorEnum(PositionType())}); }

using HitBoxColor = IntermediateChangeHitBoxColorStageAction;
StageActionType HitBoxColor::ActionType() const { return StageActionType::ChangeColor; }
NotePosition HitBoxColor::PositionType() const { return NoteParser::ParseChartFormatToNotePosition(TrailIdentifier); }
PlayAction HitBoxColor::ConvertToPlayMode(int offset, float bpm) const {
    return Convert<PlayModeChangeHitBoxColorStageAction>(*this, offset, bpm, InputColor, TrailIdentifier, HitBoxIdentifier);
}
std::string HitBoxColor::ToChartFormat() const {
    return Line("a", "changecolor", HitBoxIdentifier, Text(StartBeat), Text(DurationInBeat), Text(InputColor), TrailIdentifier, EasingMode);
}
std::string HitBoxColor::ToMinimumInfo() const { return HitBoxIdentifier + " " + Text(InputColor) + " " + TrailIdentifier; }
Targets HitBoxColor::GetTargetCollection() const { return Targets({StageActionTargetEnumHelper::GetHitBoxColorEnum(PositionType())}); }

// --- The others ----------------------------------------------------------------------------------------------------------------------

using ChangeStage = IntermediateChangeStageStageAction;
StageActionType ChangeStage::ActionType() const { return StageActionType::ChangeStage; }
PlayAction ChangeStage::ConvertToPlayMode(int offset, float bpm) const {
    return Convert<PlayModeChangeStageStageAction>(*this, offset, bpm, NewStageName);
}
std::string ChangeStage::GetChartEditorDisplayString() const {
    return ChartEditorToolTipHelper::GetChangeStageDisplayString(NewStageName, StartBeat, DurationInBeat, EasingMode);
}
std::string ChangeStage::ToChartFormat() const {
    return Line("a", "changestage", NewStageName, Text(StartBeat), Text(DurationInBeat), EasingMode);
}
std::string ChangeStage::ToMinimumInfo() const { return NewStageName; }
Targets ChangeStage::GetTargetCollection() const { // every trail's angles and place
    std::vector<Target> all;
    for (int target = 0; target < int(Target::LT_Track_Width); ++target) all.push_back(Target(target));
    return Targets(all);
}

template <class T>
StageActionType IntermediateCameraEffectStageAction<T>::ActionType() const {
    return std::same_as<T, float> ? StageActionType::CameraFloatEffect : StageActionType::CameraColorEffect;
}
template <class T>
PlayAction IntermediateCameraEffectStageAction<T>::ConvertToPlayMode(int offset, float bpm) const {
    return Convert<APlayModeCameraEffectStageAction<T>>(*this, offset, bpm, CameraIdentifier, EffectName, TargetValue);
}
template <class T>
std::string IntermediateCameraEffectStageAction<T>::ToChartFormat() const {
    return Line("a", "cameraeffect", CameraIdentifier, EffectName, Text(TargetValue), Text(this->StartBeat), Text(this->DurationInBeat),
                this->EasingMode);
}
template <class T>
std::string IntermediateCameraEffectStageAction<T>::ToMinimumInfo() const {
    return fmt::format("{} {} {}", CameraIdentifier, EffectName, Text(TargetValue));
}
template <class T>
Targets IntermediateCameraEffectStageAction<T>::GetTargetCollection() const {
    return Targets({StageActionTargetEnumHelper::GetCameraEffectEnum(CameraIdentifier, EffectName)});
}
template class IntermediateCameraEffectStageAction<float>;
template class IntermediateCameraEffectStageAction<Color>;

using AutoHit = IntermediateAutoHitStageAction;
StageActionType AutoHit::ActionType() const { return StageActionType::EnableAutoHit; }
PlayAction AutoHit::ConvertToPlayMode(int offset, float bpm) const {
    return std::make_shared<PlayModeAutoHitStageAction>(PlayModeTimeData(StartBeat, offset, bpm),
                                                        PlayModeDurationTimeData(DurationInBeat, bpm));
}
std::string AutoHit::ToChartFormat() const { return Line("a", "enableautohit", Text(StartBeat), Text(DurationInBeat)); }
std::string AutoHit::ToMinimumInfo() const { return ""; }
Targets AutoHit::GetTargetCollection() const { return Targets({Target::Auto_Hit}); }

using DisableInput = IntermediateDisableInputStageAction;
StageActionType DisableInput::ActionType() const { return StageActionType::DisableInput; }
PlayAction DisableInput::ConvertToPlayMode(int offset, float bpm) const {
    return std::make_shared<PlayModeDisableInputStageAction>(PlayModeTimeData(StartBeat, offset, bpm),
                                                             PlayModeDurationTimeData(DurationInBeat, bpm));
}
std::string DisableInput::ToChartFormat() const { return Line("a", "disableinput", Text(StartBeat), Text(DurationInBeat)); }
std::string DisableInput::ToMinimumInfo() const { return ""; }
Targets DisableInput::GetTargetCollection() const { return Targets({Target::Disable_Input}); }

} // namespace QuorBrindlex
