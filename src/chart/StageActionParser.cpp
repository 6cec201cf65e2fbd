/*
 * Turns the words of a chart line into intermediate stage actions, guided by the table of kinds.
 * The keyword selects one or more candidate rows, the fields they share are read, and then the
 * second word or the camera effect settles the row and the remaining fields follow. A line that
 * names several trails yields one action for each. Story board lines go to a parser of their own,
 * and the helpers further down build single move actions from values instead of words.
 */
#include "chart/StageActionParser.h"

#include "chart/StoryBoardStageActions.h"
#include "core/catalogue/CameraEffectVariables.h"
#include "engine/base/Text.h"

#include <algorithm>

namespace QuorBrindlex {

using engine::ArgumentError;
using Actions = std::vector<IntermediateStageAction>;
using Action = IntermediateStageActionModel;
using Field = StageActionKind::Field;

const char* PositionAngleStrings::EnumToString(PositionAngleEnum type) {
    // Guards the array access below against a number cast to the enum.
    if (int(type) < 0 || int(type) > 3) throw ArgumentError("{} is no way to move", int(type));
    return Texts[int(type)];
}

namespace {

// Gives one row for "movestage", two for "cameraeffect" and three for "changecolor", in table
// order. The result is never empty, so callers may use the first row unchecked.
std::vector<const StageActionKind*> KindsOf(const std::string& keyword) {
    std::vector<const StageActionKind*> kinds;
    for (const StageActionKind& kind : StageActionKind::All())
        if (kind.Words.substr(0, kind.Words.find(' ')) == keyword) kinds.push_back(&kind);
    if (kinds.empty()) throw ArgumentError("Not a valid Stage Action: {}", keyword);
    return kinds;
}

MoveKind ToMoveKind(std::string_view word, const StageActionKind& kind) {
    const auto found = std::ranges::find(PositionAngleStrings::Texts, word);
    if (found == std::end(PositionAngleStrings::Texts)) throw ArgumentError("{}{}", kind.WrongWord, word);
    // The place in Texts is the value of the enum, so both must keep the same order.
    return MoveKind(found - std::begin(PositionAngleStrings::Texts));
}

/// The words of one line, and where each field stands.
class ActionLine {
public:
    // The members are set up in the order of their declaration, each from the one before. The
    // first candidate row serves as a provisional kind, so that fields can be located before the
    // kind is known.
    explicit ActionLine(const ChartTokens& tokens)
        : Tokens_(tokens), Kinds_(KindsOf(tokens[1])), Action_(std::make_shared<Action>(*Kinds_[0])) {}

    // Whatever the kinds of a keyword have in common is read before they are told apart, and numbers before words: a line with several
    // mistakes reports the first of them in this order.
    Actions Read() {
        // For "cameraeffect" the start and duration are common, while Value and Color each belong
        // to one row and have to wait.
        const auto areCommon = [this](Field field) {
            return std::ranges::all_of(Kinds_, [=](const auto* kind) { return kind->Has(field); });
        };
        // Places are counted by the first candidate row, so rows with the same keyword must keep
        // their common fields at the same places.
        ForEachField([&](Field field, int at) {
            if (IsNumber(field) && areCommon(field)) ReadNumber(field, at);
        });
        ForEachField([&](Field field, int at) {
            if (!IsNumber(field)) ReadWord(field, at);
        });
        // Must follow the pass over the words, because FindKind looks at the effect name stored
        // there.
        Action_->Of = &FindKind();
        ForEachField([&](Field field, int at) {
            if (IsNumber(field) && !areCommon(field)) ReadNumber(field, at);
            if (field == Field::Kind) Action_->Kind = ToMoveKind(Tokens_[at], *Action_->Of);
        });
        if (!Action_->Has(Field::Trails)) return {Action_};
        Actions actions;
        // In a "changecolor" line the trails begin at word 6. With nine words, 6 and 7 are trails
        // and 8 is the easing; with seven, word 6 is the easing and no action results.
        for (int at = FirstTrail_; at < Tokens_.Count() - 1; ++at) {
            Action_->TrailString = Tokens_[at];
            // The copy is needed because the next round overwrites the trail in the same action.
            actions.push_back(Action_->DeepCopy());
        }
        return actions;
    }

private:
    static bool IsNumber(Field field) {
        // A colour counts as a number although it is a single word with its own format.
        return field == Field::Start || field == Field::Duration || field == Field::Vector || field == Field::Value ||
               field == Field::Color;
    }

    template <class Call>
    void ForEachField(const Call& call) const {
        // Skips word 0, the keyword and one more word for each space in Words. For "movecamera"
        // the kind is at 2, start at 3, duration at 4, the vector at 5 to 7 and the easing at 8.
        int at = 2 + int(std::ranges::count(Action_->Of->Words, ' '));
        for (const Field field : Action_->Of->Fields) {
            call(field, at);
            at += field == Field::Vector ? 3 : 1;
        }
    }

    // The last branch takes whatever is left, which is Vector only; a new number field needs a
    // branch of its own before it.
    void ReadNumber(Field field, int at) {
        if (field == Field::Start) Action_->StartBeat = Tokens_.Number(at);
        else if (field == Field::Duration) Action_->DurationInBeat = Tokens_.Number(at);
        else if (field == Field::Value) Action_->InputValue = Tokens_.Number(at);
        else if (field == Field::Color) Action_->InputColor = ColorExtensions::ParseChartFormatColor(Tokens_[at]);
        else
            for (int axis = 0; axis < 3; ++axis) Action_->InputVector[axis] = Tokens_.Number(at + axis);
    }

    // Kind has no branch, as Read converts it once the row, and with it the error message, is
    // settled.
    void ReadWord(Field field, int at) {
        if (field == Field::Trail) Action_->TrailString = Tokens_[at];
        else if (field == Field::Trails) FirstTrail_ = at;
        else if (field == Field::Component) Action_->ComponentType = Tokens_[at];
        else if (field == Field::Layout) Action_->NewStageName = Tokens_[at];
        else if (field == Field::Camera) Action_->CameraIdentifier = Tokens_[at];
        else if (field == Field::Effect) Action_->EffectName = Tokens_[at];
        else if (field == Field::Easing) // behind several trails always the last word, whatever it says
            Action_->EasingMode = Tokens_[Action_->Has(Field::Trails) ? std::max(Tokens_.Count(), at) - 1 : at];
    }

    /// By the second word of the line, or by what the effect of a camera is.
    const StageActionKind& FindKind() const {
        const StageActionKind& first = *Kinds_[0];
        if (first.Has(Field::Effect)) {
            const auto& types = CameraEffectVariablesHelper::GetEffectTypes();
            const auto type = types.find(Action_->EffectName);
            if (type == types.end()) throw ArgumentError("{}{}", first.WrongWord, Action_->EffectName);
            const bool isNumber = type->second == CameraEffectVariablesHelper::EffectType::Float;
            // There is no check for a miss, so the camera rows must include one with Value and one
            // with Color. Any effect type other than Float goes to the colour row.
            return **std::ranges::find_if(Kinds_, [=](const auto* kind) { return kind->Has(isNumber ? Field::Value : Field::Color); });
        }
        const auto space = first.Words.find(' ');
        // A keyword without a second word has just one row, so there is nothing left to tell
        // apart.
        if (space == std::string_view::npos) return first;
        // Only the word from the table is lowered, so the one from the line must already be in
        // lower case to match. This also checks the second word where there is a single candidate,
        // as for "changeopacity".
        const auto found =
            std::ranges::find_if(Kinds_, [&](const auto* kind) { return engine::ToLower(kind->Words.substr(space + 1)) == Tokens_[2]; });
        if (found == Kinds_.end()) throw ArgumentError("{}{}", first.WrongWord, Tokens_[2]);
        return **found;
    }

    // A reference, so the tokens must outlive this object.
    const ChartTokens& Tokens_;
    const std::vector<const StageActionKind*> Kinds_; // whose lines begin with this keyword
    const std::shared_ptr<Action> Action_;
    int FirstTrail_ = 0;
};

} // namespace

Actions StageActionParser::ParseChartFormatToIntermediate(const ChartTokens& info) {
    return info[1] == StageActionNames::STORYBOARD ? StoryBoardStageActionParser::ParseToIntermediate(info) : ActionLine(info).Read();
}

std::string StageActionParser::AssembleToChartFormat(const std::vector<std::string>& elements) {
    return fmt::format("{}", fmt::join(elements, " "));
}

// Fills in what the five helpers below share. The word is checked as in a chart line, and a wrong
// one raises the same message; each caller then adds its value.
static std::shared_ptr<Action> Move(StageActionType type, std::string_view word, float start, float duration, const std::string& easing) {
    const StageActionKind& kind = StageActionKind::Get(type);
    const auto action = std::make_shared<Action>(kind);
    action->Kind = ToMoveKind(word, kind);
    action->StartBeat = start;
    action->DurationInBeat = duration;
    action->EasingMode = easing;
    return action;
}

IntermediateStageAction StageActionParserHelper::ParseModifyCameraStageAction(std::string_view word, float start, float duration,
                                                                              Vector3 value, const std::string& easing) {
    const auto action = Move(StageActionType::MoveCamera, word, start, duration, easing);
    action->InputVector = value;
    return action;
}
IntermediateStageAction StageActionParserHelper::ParseModifySingleComponentCameraAction(std::string_view word, float start, float duration,
                                                                                        float value, const std::string& component,
                                                                                        const std::string& easing) {
    // The component is stored as given; OneComponent raises the error for a wrong one.
    const auto action = Move(StageActionType::S_MoveCamera, word, start, duration, easing);
    action->InputValue = value;
    action->ComponentType = component;
    return action;
}
IntermediateStageAction StageActionParserHelper::ParseModifyStageAction(std::string_view word, float start, float duration, Vector3 value,
                                                                        const std::string& easing) {
    const auto action = Move(StageActionType::MoveStage, word, start, duration, easing);
    action->InputVector = value;
    return action;
}
IntermediateStageAction StageActionParserHelper::ParseModifySingleComponentStageAction(std::string_view word, float start, float duration,
                                                                                       float value, const std::string& component,
                                                                                       const std::string& easing) {
    const auto action = Move(StageActionType::S_MoveStage, word, start, duration, easing);
    action->InputValue = value;
    action->ComponentType = component;
    return action;
}
IntermediateStageAction StageActionParserHelper::ParseModifyTrailSingleComponentStageAction(std::string_view word, float start,
                                                                                            float duration, const std::string& trail,
                                                                                            float value, const std::string& component,
                                                                                            const std::string& easing) {
    const auto action = Move(StageActionType::S_MoveTrail, word, start, duration, easing);
    action->TrailString = trail;
    action->InputValue = value;
    action->ComponentType = component;
    return action;
}

StageChartParserHelper::ChartInputType StageChartParserHelper::GetChartInputType(std::string_view s) {
    // The colour test comes first, so text that would pass as both is a colour.
    if (ColorExtensions::StringIsInChartColorFormat(s)) return ChartInputType::Color;
    float value = 0;
    if (!FloatExtensions::CultureInvariantTryParse(s, value)) return ChartInputType::String;
    // Judged by the parsed value and not by the spelling, so 2 and 2.0 get the same answer.
    return FloatExtensions::IsInt(value) ? ChartInputType::Int : ChartInputType::Float;
}

} // namespace QuorBrindlex
