/*
 * Describes each kind of stage action in a table and uses it to turn an action into editable
 * values and back. The chart line is the meeting point: Of takes the line of an action apart word
 * by word, and MakeAction writes such a line and has the parser build a new action from it. Both
 * walk the same Fields list, so its order must be that of the words in the line. Kinds absent from
 * the table are refused with an argument error.
 */
#include "editor/core/ChartEditorStageActionValues.h"

#include "chart/StageActionParser.h"
#include "engine/base/Text.h"

#include <algorithm>

namespace QuorBrindlex {

using ActionKind = ChartEditorStageActionKind;
using Values = ChartEditorStageActionValues;
using Field = ActionKind::Field;

// --- The kinds --------------------------------------------------------------------------------------------------------------------------

const std::vector<ActionKind>& ActionKind::All() {
    using enum Field;
    using Type = StageActionType;
    // The four numbers behind the fields are the two starting values and the bounds: an opacity
    // starts at 1 from the button and at 0 from a double click, with bounds of 0 and 1, while a
    // scale starts at 1 either way. Rows without numbers start at 0 and keep the wide default
    // bounds.
    static const std::vector<ActionKind> all{
        {Type::ChangeStage, "changestage", {Layout, Start, Duration, Easing}},
        {Type::MoveCamera, "movecamera", {Kind, Start, Duration, Vector, Easing}},
        {Type::S_MoveCamera, "s_movecamera", {Kind, Component, Start, Duration, Value, Easing}},
        {Type::MoveStage, "movestage", {Kind, Start, Duration, Vector, Easing}},
        {Type::S_MoveStage, "s_movestage", {Kind, Component, Start, Duration, Value, Easing}},
        {Type::ChangeOpacity, "changeopacity trail", {Trail, Start, Duration, Value, Easing}, 1, 0, 0, 1},
        {Type::ChangeTrailWidthScale, "changetrailscale width", {Trail, Value, Start, Duration, Easing}, 1, 1},
        {Type::ChangeTrailLengthScale, "changetrailscale length", {Trail, Value, Start, Duration, Easing}, 1, 1},
        {Type::S_MoveTrail, "s_movetrail", {Trail, Kind, Component, Start, Duration, Value, Easing}},
    };
    return all;
}

bool ActionKind::Has(Field field) const { return std::ranges::count(Fields, field) > 0; }

const ActionKind* ActionKind::Find(StageActionType type) {
    // The pointer leads into the static table, which is never changed, so it stays good for the
    // whole run.
    const auto found = std::ranges::find(All(), type, &ActionKind::Type);
    return found == All().end() ? nullptr : &*found;
}

const ActionKind& ActionKind::Get(StageActionType type) {
    const ActionKind* kind = Find(type);
    if (!kind) throw engine::ArgumentError("Not a valid StageActionStype: {}", engine::NameOf(type));
    return *kind;
}

// --- An action and its values: both ways lead over its chart line ------------------------------------------------------------------------

static MoveKind ToMoveKind(const std::string& text) {
    // Of has already lowered the text, so a kind is only found if its string is lower case too.
    for (const auto kind : {MoveKind::AbsPosition, MoveKind::Position, MoveKind::AbsAngle, MoveKind::Angle})
        if (text == PositionAngleStrings::EnumToString(kind)) return kind;
    throw engine::ArgumentError("\"{}\" is no way to move", text);
}

Values Values::Of(const AIntermediateBaseStageActionModel& action) {
    const ActionKind& kind = ActionKind::Get(action.ActionType());
    const ChartTokens line(engine::Split(engine::ToLower(action.ToChartFormat()), ' '));
    Values values{.Type = kind.Type};
    // Word 0 is the "a" and word 1 the kind's name, so the fields begin at 2. A name of two words,
    // such as "changeopacity trail", has one space and moves that to 3.
    int at = 2 + int(std::ranges::count(kind.Words, ' '));
    for (const Field field : kind.Fields) {
        switch (field) {
        case Field::Trail:
            values.Trail = NoteParser::ParseChartFormatToNotePosition(line[at]);
            break;
        case Field::Kind:
            values.Kind = ToMoveKind(line[at]);
            break;
        case Field::Component:
            values.Component = line[at];
            break;
        case Field::Layout:
            values.StageName = line[at];
            break;
        case Field::Start:
            // The beats come from the action itself, and their words are merely stepped over.
            values.StartBeat = action.StartBeat;
            break;
        case Field::Duration:
            values.DurationInBeat = action.DurationInBeat;
            break;
        case Field::Vector:
            // A vector takes three words: the index goes on by 2 here and by 1 at the end of the
            // loop, so that the easing is read from behind it.
            values.Vector = {line.Number(at), line.Number(at + 1), line.Number(at + 2)};
            at += 2;
            break;
        case Field::Value:
            values.Value = line.Number(at);
            break;
        case Field::Easing:
            values.EasingMode = line[at];
            break;
        }
        ++at;
    }
    return values;
}

IntermediateStageAction Values::MakeAction() const {
    const ActionKind& kind = ActionKind::Get(Type);
    std::string line = "a " + std::string(kind.Words);
    const auto text = [this](Field field) -> std::string {
        switch (field) {
        case Field::Trail:
            return NoteParser::ParseNotePositionToChartFormat(Trail);
        case Field::Kind:
            return PositionAngleStrings::EnumToString(Kind);
        case Field::Component:
            return Component;
        case Field::Layout:
            return StageName;
        case Field::Start:
            return FloatExtensions::ToInvariantString(StartBeat);
        case Field::Duration:
            return FloatExtensions::ToInvariantString(DurationInBeat);
        case Field::Vector:
            return Vector3Extension::ToChartFormatString(Vector);
        case Field::Value:
            return FloatExtensions::ToInvariantString(Value);
        case Field::Easing:
            break;
        }
        return EasingMode;
    };
    for (const Field field : kind.Fields) line += " " + text(field);
    return StageActionParser::ParseChartFormatToIntermediate(ChartTokens(engine::Split(line, ' '))).front();
}

} // namespace QuorBrindlex
