/*
 * Gives a stage action its texts and its play form. Hardly anything here is written per kind: the
 * StageActionKind behind Of lists the fields that a kind uses, and the methods walk that list or
 * ask it through Has. TextOf turns a single field into text for the chart line, the button label
 * and the tool tip, so a change there shows in all of them.
 */
#include "chart/IntermediateStageActions.h"

#include "chart/ChartEditorToolTipHelper.h"
#include "chart/NoteParser.h"
#include "chart/PlayModeStageActions.h"
#include "chart/StageActionParser.h"

namespace QuorBrindlex {

using Action = IntermediateStageActionModel;
using Field = StageActionKind::Field;

static std::string Text(float value) { return FloatExtensions::ToInvariantString(value); }

// Reads the member whether or not the action's kind uses it, so callers choose the fields.
static std::string TextOf(const Action& action, Field field) {
    switch (field) {
    case Field::Trail:
    case Field::Trails:
        return action.TrailString;
    case Field::Kind:
        return PositionAngleStrings::EnumToString(action.Kind);
    case Field::Component:
        return action.ComponentType;
    case Field::Layout:
        return action.NewStageName;
    case Field::Camera:
        return action.CameraIdentifier;
    case Field::Effect:
        return action.EffectName;
    case Field::Start:
        return Text(action.StartBeat);
    case Field::Duration:
        return Text(action.DurationInBeat);
    case Field::Vector:
        return Vector3Extension::ToChartFormatString(action.InputVector);
    case Field::Value:
        return Text(action.InputValue);
    case Field::Color:
        return ColorExtensions::ToChartFormatString(action.InputColor);
    // Leaves the switch for the return below it, which also gives the function a result on every
    // path.
    case Field::Easing:
        break;
    }
    return action.EasingMode;
}

std::string Action::ToChartFormat() const {
    std::vector<std::string> elements{"a", std::string(Of->Words)};
    // The order of Fields is the order of tokens in the chart line, so reordering that list
    // changes the format.
    for (const Field field : Of->Fields) elements.push_back(TextOf(*this, field));
    return StageActionParser::AssembleToChartFormat(elements);
}

// The kind supplies the function that builds the play form. Only the start takes the offset, as
// the duration is a mere length.
std::shared_ptr<APlayModeStageActionModel> Action::ConvertToPlayMode(int offset, float bpm) const {
    return Of->Effect(*this, PlayModeTimeData(StartBeat, offset, bpm), PlayModeDurationTimeData(DurationInBeat, bpm));
}

// Parsed anew at each call, so it follows edits of TrailString. Text that isn't exactly one trail
// name raises the error.
NotePosition Action::PositionType() const { return NoteParser::ParseChartFormatToNotePosition(TrailString); }

/// What kind of thing it is, and all that it has but for those.
static std::string TextWithout(std::initializer_list<Field> some, const Action& action) {
    // Some kinds may have an empty Object, and the test on text below then keeps the label from
    // starting with a space.
    std::string text(action.Of->Object);
    for (const Field field : action.Of->Fields)
        if (std::ranges::count(some, field) == 0) text += (text.empty() ? "" : " ") + TextOf(action, field);
    return text;
}

// When it happens is told by its button's place. Of what is moved, the lane tells the rest.
std::string Action::ToMinimumInfo() const {
    // A move has either a vector or a single value to show, and the vector is preferred.
    if (Has(Field::Kind))
        return (PositionAngleStrings::IsAbsolute(Kind) ? "Abs " : "Rel ") +
               TextOf(*this, Has(Field::Vector) ? Field::Vector : Field::Value);
    return TextWithout({Field::Start, Field::Duration, Field::Easing}, *this);
}

std::string Action::GetChartEditorDisplayString() const {
    using Helper = ChartEditorToolTipHelper;
    if (!Of->HasLanes()) return ToChartFormat();
    // The way is looked up before the fields are tested, so Ways must be indexable by Kind even
    // for an action that has no Kind field.
    const std::string name(Has(Field::Kind) && PositionAngleStrings::IsAngle(Kind) ? Of->TurnTitle : Of->Title),
        way(Of->Ways[std::size_t(Kind)]);
    // The order of these tests matters. An action with both a component and a trail also passes
    // the test for a component alone, so the narrower test comes first.
    if (Has(Field::Layout)) return Helper::GetChangeStageDisplayString(NewStageName, StartBeat, DurationInBeat, EasingMode);
    if (Has(Field::Vector)) return Helper::GetVectorStageActionDisplayString(name, way, StartBeat, DurationInBeat, InputVector, EasingMode);
    if (Has(Field::Component) && Has(Field::Trail))
        return Helper::GetTrailSingleCompoentStageActionDisplayString(name, way, StartBeat, DurationInBeat, TrailString, ComponentType,
                                                                      InputValue, EasingMode);
    if (Has(Field::Component))
        return Helper::GetSingleComponentStageActionDisplayString(name, way, StartBeat, DurationInBeat, ComponentType, InputValue,
                                                                  EasingMode);
    if (ActionType() == StageActionType::ChangeOpacity)
        return Helper::GetOpacityStageActionDisplayString(std::string(Of->Object), TrailString, StartBeat, DurationInBeat, InputValue,
                                                          EasingMode);
    // The value gets a row of its own under ValueName and is therefore left out of the text.
    // Easing is passed as empty for a kind without it, because EasingMode holds a default even
    // then.
    Helper::Rows own;
    if (Has(Field::Value)) own.emplace_back(Of->ValueName, Text(InputValue));
    return Helper::GetStageActionDisplayString(name, TextWithout({Field::Start, Field::Duration, Field::Easing, Field::Value}, *this),
                                               StartBeat, DurationInBeat, own, Has(Field::Easing) ? EasingMode : "");
}

} // namespace QuorBrindlex
