/*
 * Holds the table of stage action kinds and the functions its rows point to. For each kind, a row
 * gives the words and fields of its chart line, an Effect that builds the play action, and Targets
 * that tell what the action changes. The choice between position and angle, absolute and relative,
 * is made at run time from the action and turned into template arguments here, while camera or
 * stage is fixed by the row. Row order matters, as the timeline shows the leading rows that have a
 * title.
 */
#include "chart/StageActionKind.h"

#include "chart/IntermediateStageActions.h"
#include "chart/PlayModeStageActions.h"

#include <algorithm>

namespace QuorBrindlex {

namespace {

using Action = StageActionKind::Action;
using PlayAction = StageActionKind::PlayAction;
using Target = StageActionTargetEnum;
using TargetList = std::vector<Target>;
using TargetOf = StageActionTargetEnumHelper;

// --- Effects that come in four ways to move -----------------------------------------------------------------------------------------

template <class Make>
PlayAction InItsWay(const Action& action, const Make& make) {
    // Turns the run-time kind into a template argument, since each way to move is a play action
    // class of its own. The callers pass a lambda with a template parameter but no function
    // parameters, so the argument cannot be deduced and has to be named in the call.
    switch (action.Kind) {
    case MoveKind::AbsPosition:
        return make.template operator()<MoveKind::AbsPosition>();
    case MoveKind::Position:
        return make.template operator()<MoveKind::Position>();
    case MoveKind::AbsAngle:
        return make.template operator()<MoveKind::AbsAngle>();
    case MoveKind::Angle:
        break;
    }
    // Angle leaves the switch and ends here, which gives the function a return on every path.
    return make.template operator()<MoveKind::Angle>();
}

// What is fixed by the table row and How by the action, so one function serves four play action
// classes for each object.
template <MovedObject What>
PlayAction MoveVector(const Action& action, PlayModeTimeData start, PlayModeDurationTimeData duration) {
    // The return type is spelled out so that the shared pointers to different classes all become a
    // PlayAction.
    return InItsWay(action, [&]<MoveKind How> -> PlayAction {
        return std::make_shared<PlayModeModifyVectorStageAction<What, How>>(start, duration, action.InputVector, action.EasingMode);
    });
}

// Like MoveVector, but for one value and the name of its component, which the constructor takes
// ahead of the times.
template <MovedObject What>
PlayAction MoveComponent(const Action& action, PlayModeTimeData start, PlayModeDurationTimeData duration) {
    return InItsWay(action, [&]<MoveKind How> -> PlayAction {
        return std::make_shared<PlayModeModifySingleComponentStageAction<What, How>>(action.InputValue, action.ComponentType, start,
                                                                                     duration, action.EasingMode);
    });
}

// Has no MovedObject parameter, because the trail is picked by its name in the action.
PlayAction MoveTrail(const Action& action, PlayModeTimeData start, PlayModeDurationTimeData duration) {
    return InItsWay(action, [&]<MoveKind How> -> PlayAction {
        return std::make_shared<PlayModeModifyTrailSingleComponentStageAction<How>>(
            action.TrailString, action.InputValue, action.ComponentType, start, duration, action.EasingMode);
    });
}

/// The targets of an object's components are numbered one after the other.
template <MovedObject What>
Target Component(const Action& action, int component) {
    // Only the angle or position half of the kind matters here; an absolute and a relative move
    // change the same targets.
    const bool isAngle = PositionAngleStrings::IsAngle(action.Kind);
    const Target first = What == MovedObject::Camera ? (isAngle ? Target::Camera_Angle_X : Target::Camera_Position_X)
                                                     : (isAngle ? Target::Stage_Angle_X : Target::Stage_Position_X);
    // For a stage angle and component 2 this is Stage_Angle_X + 2, so the X, Y and Z enumerators
    // of each group must stay next to each other in that order.
    return Target(int(first) + component);
}

template <MovedObject What>
TargetList AllComponents(const Action& action) {
    // A vector move takes up x, y and z even where one of its numbers is 0.
    return {Component<What>(action, 0), Component<What>(action, 1), Component<What>(action, 2)};
}

template <MovedObject What>
TargetList OneComponent(const Action& action) {
    const std::string& type = action.ComponentType;
    // The comparison is exact, so a capital "X" is refused as well. The -1 must not reach
    // Component, where it would name the target in front of the group.
    const int component = type == "x" ? 0 : type == "y" ? 1 : type == "z" ? 2 : -1;
    // The parser stores the component word unchecked, so a wrong one comes to light only when the
    // targets are asked for.
    if (component < 0) throw engine::ArgumentError("\"{}\" is no component; expected x, y or z", type);
    return {Component<What>(action, component)};
}

TargetList TrailComponent(const Action& action) {
    // Trail targets are looked up by the action's position type and component, not counted from a
    // first enumerator as those of the camera and the stage are.
    return {PositionAngleStrings::IsAngle(action.Kind) ? TargetOf::GetTrackAngleEnum(action.PositionType(), action.ComponentType)
                                                       : TargetOf::GetTrackPositionEnum(action.PositionType(), action.ComponentType)};
}

// --- The others ---------------------------------------------------------------------------------------------------------------------

TargetList CameraEffect(const Action& action) { return {TargetOf::GetCameraEffectEnum(action.CameraIdentifier, action.EffectName)}; }
// Serves both the default and the pressed colour, so the two count as the same target on a trail.
TargetList HitBoxColor(const Action& action) { return {TargetOf::GetHitBoxColorEnum(action.PositionType())}; }

// Fits effects whose constructor takes a trail, one value, the times and the easing, in this
// order; another order needs a function of its own.
template <class Effect>
PlayAction OnTrail(const Action& action, PlayModeTimeData start, PlayModeDurationTimeData duration) {
    return std::make_shared<Effect>(action.TrailString, action.InputValue, start, duration, action.EasingMode);
}

// The action goes unused but has to be in the signature, as the row stores a plain function
// pointer of that type.
template <class Effect>
PlayAction ForAWhile(const Action&, PlayModeTimeData start, PlayModeDurationTimeData duration) {
    return std::make_shared<Effect>(start, duration);
}

// IsPressed is a template parameter because a plain function pointer cannot carry a captured
// value; each hit box row names its own instance.
template <bool IsPressed>
PlayAction ChangeHitBoxColor(const Action& action, PlayModeTimeData start, PlayModeDurationTimeData duration) {
    return std::make_shared<PlayModeChangeHitBoxColorStageAction>(
        action.InputColor, action.TrailString, IsPressed ? "hitbox_pressed" : "hitbox_default", start, duration, action.EasingMode);
}

} // namespace

// The table is built on the first call and stays unchanged until the program ends, so the parser
// can keep pointers to its rows. Several rows may share a type or a first word, as the three for
// ChangeColor do; the parser tells them apart by the second word or by the camera effect.
const std::vector<StageActionKind>& StageActionKind::All() {
    using enum Field;
    using Type = StageActionType;
    // The index is the value of MoveKind. The camera and trail lists can repeat a word for
    // position and angle, because Title and TurnTitle already tell these apart.
    static constexpr std::array<std::string_view, 4> cameraWays{"Absolute", "Relative", "Absolute", "Relative"},
        stageWays{"Absolute Position", "Relative Position", "Absolute Angle", "Relative Angle"},
        trailWays{"Absolute Position", "Relative", "Absolute", "Relative"};
    // Fields must stand in the order of the words in a chart line, since the parser finds each one
    // by counting. Rows with a title must come before those without. The lambdas may capture
    // nothing, or they would not convert to the function pointers.
    static const std::vector<StageActionKind> all{
        {.Type = Type::ChangeStage,
         .Words = "changestage",
         .Fields = {Layout, Start, Duration, Easing},
         .Effect = [](const Action& action, PlayModeTimeData start, PlayModeDurationTimeData duration) -> PlayAction {
             return std::make_shared<PlayModeChangeStageStageAction>(action.NewStageName, start, duration, action.EasingMode);
         },
         .Targets =
             [](const Action&) {
                 TargetList all; // every trail's angles and place
                 // Relies on the numbering of the enum: every target from 0 up to, but without,
                 // LT_Track_Width is taken. A new enumerator placed before that one joins the list
                 // by itself.
                 for (int target = 0; target < int(Target::LT_Track_Width); ++target) all.push_back(Target(target));
                 return all;
             },
         .Title = "Change Stage"},
        {.Type = Type::MoveCamera,
         .Words = "movecamera",
         .Fields = {Kind, Start, Duration, Vector, Easing},
         .Effect = MoveVector<MovedObject::Camera>,
         .Targets = AllComponents<MovedObject::Camera>,
         .WrongWord = "Not a valid MoveCamera Type: ",
         .Title = "Move Camera",
         .TurnTitle = "Rotate Camera",
         .Ways = cameraWays},
        {.Type = Type::S_MoveCamera,
         .Words = "s_movecamera",
         .Fields = {Kind, Component, Start, Duration, Value, Easing},
         .Effect = MoveComponent<MovedObject::Camera>,
         .Targets = OneComponent<MovedObject::Camera>,
         .WrongWord = "Not a valid S_MoveCamera Type: ",
         .Title = "S Move Camera",
         .TurnTitle = "S Rotate Camera",
         .Ways = cameraWays},
        {.Type = Type::MoveStage,
         .Words = "movestage",
         .Fields = {Kind, Start, Duration, Vector, Easing},
         .Effect = MoveVector<MovedObject::Stage>,
         .Targets = AllComponents<MovedObject::Stage>,
         .WrongWord = "Not a valid MoveStage Type: ",
         .Title = "Move Stage",
         .TurnTitle = "Rotate Stage",
         .Ways = stageWays},
        {.Type = Type::S_MoveStage,
         .Words = "s_movestage",
         .Fields = {Kind, Component, Start, Duration, Value, Easing},
         .Effect = MoveComponent<MovedObject::Stage>,
         .Targets = OneComponent<MovedObject::Stage>,
         .WrongWord = "Not a valid s_movestage Type: ",
         .Title = "S Move Stage",
         .TurnTitle = "S Rotate Stage",
         .Ways = stageWays},
        {.Type = Type::ChangeOpacity,
         .Words = "changeopacity Trail",
         .Fields = {Trail, Start, Duration, Value, Easing},
         .Effect = OnTrail<PlayModeChangeTrailOpacityStageAction>,
         .Targets =
             [](const Action& action) {
                 // Opacity takes up the colour targets of both the track and its hit box, so it
                 // shares a target with each ChangeColor row on the same trail.
                 return TargetList{TargetOf::GetTrackColorEnum(action.PositionType()), TargetOf::GetHitBoxColorEnum(action.PositionType())};
             },
         .WrongWord = "Not a valid ChangeOpacity Type: ",
         .Object = "Trail",
         .Title = "Change Opacity",
         .NewValue = 1,
         .LowestValue = 0,
         .HighestValue = 1},
        {.Type = Type::ChangeTrailWidthScale,
         .Words = "changetrailscale width",
         .Fields = {Trail, Value, Start, Duration, Easing},
         .Effect = OnTrail<PlayModeChangeTrailWidthScaleStageAction>,
         .Targets = [](const Action& action) { return TargetList{TargetOf::GetTrackWidthEnum(action.PositionType())}; },
         .WrongWord = "Not a valid ChangeTrailScale Type: ",
         .Title = "Trail Width",
         .NewValue = 1,
         .QuickValue = 1,
         .ValueName = "Scale"},
        {.Type = Type::ChangeTrailLengthScale,
         .Words = "changetrailscale length",
         .Fields = {Trail, Value, Start, Duration, Easing},
         .Effect = OnTrail<PlayModeChangeTrailLengthStageAction>,
         .Targets = [](const Action& action) { return TargetList{TargetOf::GetTrackLegnthEnum(action.PositionType())}; },
         .Title = "Trail Length",
         .NewValue = 1,
         .QuickValue = 1,
         .ValueName = "Scale"},
        {.Type = Type::S_MoveTrail,
         .Words = "s_movetrail",
         .Fields = {Trail, Kind, Component, Start, Duration, Value, Easing},
         .Effect = MoveTrail,
         .Targets = TrailComponent,
         .WrongWord = "Not a valid MoveTrail Type: ",
         .Title = "S Move Trail",
         .TurnTitle = "S Rotate Trail",
         .Ways = trailWays},

        {.Type = Type::CameraFloatEffect,
         .Words = "cameraeffect",
         .Fields = {Camera, Effect, Value, Start, Duration, Easing},
         .Effect = [](const Action& action, PlayModeTimeData start, PlayModeDurationTimeData duration) -> PlayAction {
             // This row and the next have the same words and differ only in one field, a number
             // here and a colour there. Both take up one word, so the fields behind them stand at
             // the same places.
             return std::make_shared<PlayModeCameraFloatEffectStageAction>(action.CameraIdentifier, action.EffectName, action.InputValue,
                                                                           start, duration, action.EasingMode);
         },
         .Targets = CameraEffect,
         .WrongWord = "You did not enter a valid Camera Effect Type: "},
        {.Type = Type::CameraColorEffect,
         .Words = "cameraeffect",
         .Fields = {Camera, Effect, Color, Start, Duration, Easing},
         .Effect = [](const Action& action, PlayModeTimeData start, PlayModeDurationTimeData duration) -> PlayAction {
             // This row needs no WrongWord, as the parser takes the message from the first row of
             // a keyword.
             return std::make_shared<APlayModeCameraColorEffectAction>(action.CameraIdentifier, action.EffectName, action.InputColor, start,
                                                                       duration, action.EasingMode);
         },
         .Targets = CameraEffect},
        {.Type = Type::ChangeColor, // the word for a trail is "trial" here
         .Words = "changecolor Trial",
         .Fields = {Start, Duration, Color, Trails, Easing},
         .Effect = [](const Action& action, PlayModeTimeData start, PlayModeDurationTimeData duration) -> PlayAction {
             // Receives one trail at a time: the parser makes a separate action for each trail
             // named in the line.
             return std::make_shared<PlayModeChangeTrailColorStageAction>(action.InputColor, action.TrailString, start, duration,
                                                                          action.EasingMode);
         },
         .Targets = [](const Action& action) { return TargetList{TargetOf::GetTrackColorEnum(action.PositionType())}; },
         .WrongWord = "You did not enter a valid ChangeColor Type: "},
        {.Type = Type::ChangeColor,
         .Words = "changecolor hitbox_default",
         .Fields = {Start, Duration, Color, Trails, Easing},
         .Effect = ChangeHitBoxColor<false>,
         .Targets = HitBoxColor,
         .Object = "hitbox_default"},
        {.Type = Type::ChangeColor,
         .Words = "changecolor hitbox_pressed",
         .Fields = {Start, Duration, Color, Trails, Easing},
         .Effect = ChangeHitBoxColor<true>,
         .Targets = HitBoxColor,
         .Object = "hitbox_pressed"},
        {.Type = Type::DisableInput,
         .Words = "disableinput",
         .Fields = {Start, Duration},
         .Effect = ForAWhile<PlayModeDisableInputStageAction>,
         .Targets = [](const Action&) { return TargetList{Target::Disable_Input}; }},
        {.Type = Type::EnableAutoHit,
         .Words = "enableautohit",
         .Fields = {Start, Duration},
         .Effect = ForAWhile<PlayModeAutoHitStageAction>,
         .Targets = [](const Action&) { return TargetList{Target::Auto_Hit}; }},
    };
    return all;
}

bool StageActionKind::Has(Field field) const { return std::ranges::count(Fields, field) > 0; }

std::span<const StageActionKind> StageActionKind::OnTimeline() {
    // Ends at the first row without a title, so a titled row placed behind that one would not be
    // found here or by Get.
    return {All().begin(), std::ranges::find_if_not(All(), &StageActionKind::HasLanes)};
}

const StageActionKind& StageActionKind::Get(StageActionType type) {
    // Searches the timeline rows only, where each type occurs once. A type such as ChangeColor is
    // in the table but still raises the error. The repeated calls of OnTimeline give matching
    // iterators, because they all view the same static table.
    const auto found = std::ranges::find(OnTimeline(), type, &StageActionKind::Type);
    if (found == OnTimeline().end()) throw engine::ArgumentError("Not a valid StageActionStype: {}", engine::NameOf(type));
    return *found;
}

} // namespace QuorBrindlex
