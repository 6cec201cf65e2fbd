/*
 * Turns the storyboard lines of a chart into actions, writes them back as text and runs them on
 * live elements. One table ties each property word to the kind of value it takes, a setter and,
 * for gradual properties, a getter. The parser looks a word up there and makes an intermediate
 * action, which can either be written out again or be converted to a running one timed in
 * milliseconds. Both kinds of action point at their table entry instead of copying it, and
 * elements are found by id whenever a value is read or set.
 */
#include "chart/StoryBoardStageActions.h"

#include "chart/PlayModeStageActions.h"
#include "chart/StageActionParser.h"
#include "chart/StoryBoardElements.h"
#include "core/localization/TextManager.h"
#include "stage/StageDataSource.h"

#include <algorithm>
#include <cmath>

namespace QuorBrindlex {

/// One word of the grammar. Those with a getter move gradually; the others take their value at the end of the change.
struct StoryBoardProperty {
    // Text and AnyText differ in what ReadValue lets through: Text refuses a token that looks like
    // a number or a colour, while AnyText keeps it as text. So "text" can show 42, but
    // "imageindex" with the value 42 raises an error.
    enum class Kind { Text, AnyText, Int, Float, Color };

    std::string_view Name;
    Kind ValueKind;
    // The variant must hold the type that belongs to ValueKind, because the setters call std::get,
    // which throws on any other alternative. ReadValue makes sure of this for values from a chart.
    void (*Set)(const std::string& id, const StoryBoardValue& value);
    StoryBoardValue (*Get)(const std::string& id) = nullptr;

    bool IsDynamic() const { return Get; }
};

namespace {

using Kind = StoryBoardProperty::Kind;
using Base = StoryBoardElementBaseController;

// The lookup is repeated on each call, so an action keeps only the id and no pointer to a
// controller between calls.
template <class Controller>
Controller& Element(const std::string& id) {
    return *StoryBoardMainManager::Instance->GetElement<Controller>(id);
}

/// A property with a getter and a setter on a controller.
template <class Controller, auto Getter, auto Setter>
constexpr StoryBoardProperty Dynamic(std::string_view name) {
    using Value = std::remove_cvref_t<decltype((std::declval<const Controller&>().*Getter)())>;
    // The kind follows from what the getter returns. Only Color and float fit: another type would
    // be labelled Float here, while the setter would still ask the variant for that other type.
    return {name, std::same_as<Value, Color> ? Kind::Color : Kind::Float,
            [](const std::string& id, const StoryBoardValue& value) { (Element<Controller>(id).*Setter)(std::get<Value>(value)); },
            [](const std::string& id) { return StoryBoardValue((Element<Controller>(id).*Getter)()); }};
}

// Leaves Get null, which is what makes the property static: it can't be blended, since there is no
// start value to read.
template <class Controller, auto Setter>
constexpr StoryBoardProperty StaticInt(std::string_view name) {
    return {name, Kind::Int,
            [](const std::string& id, const StoryBoardValue& value) { (Element<Controller>(id).*Setter)(std::get<int>(value)); }};
}

using Graphic = StoryBoardGraphicElementController;
using TextBox = StoryBoardTextController;
using Image = StoryBoardImageController;

// Names must be unique, as the parser takes the first match. The entries have to live as long as
// the program, because actions hold pointers and references to them.
constexpr StoryBoardProperty Properties[] = {
    {"layer", Kind::Text,
     [](const std::string& id, const StoryBoardValue& value) {
         StoryBoardMainManager::Instance->ChangeElementLayer(id, std::get<std::string>(value));
     }},
    StaticInt<Base, &Base::SetOrder>("order"),
    {"text", Kind::AnyText,
     [](const std::string& id, const StoryBoardValue& value) {
         Element<TextBox>(id).SetText(TextManager::GetParsedText(std::get<std::string>(value)));
     }},
    StaticInt<TextBox, &TextBox::SetFont>("fontindex"),
    StaticInt<TextBox, &TextBox::SetStyle>("style"),
    StaticInt<TextBox, &TextBox::SetWeight>("weight"),
    StaticInt<TextBox, &TextBox::SetAlignment>("alignment"),
    {"imageindex", Kind::Text,
     [](const std::string& id, const StoryBoardValue& value) {
         Element<Image>(id).SetTexture(StageDataSource::GetTextureByKey(std::get<std::string>(value)));
     }},
    Dynamic<Base, &Base::Pivot_X, &Base::SetPivot_X>("pivot_x"),
    Dynamic<Base, &Base::Pivot_Y, &Base::SetPivot_Y>("pivot_y"),
    Dynamic<Graphic, &Graphic::GetColor, &Graphic::SetColor>("color"),
    Dynamic<Base, &Base::Scale_X, &Base::SetScale_X>("scale_x"),
    Dynamic<Base, &Base::Scale_Y, &Base::SetScale_Y>("scale_y"),
    Dynamic<Base, &Base::Pos_X, &Base::SetPos_X>("pos_x"),
    Dynamic<Base, &Base::Pos_Y, &Base::SetPos_Y>("pos_y"),
    Dynamic<Base, &Base::Width, &Base::SetWidth>("width"),
    Dynamic<Base, &Base::Height, &Base::SetHeight>("height"),
    Dynamic<Base, &Base::Rot_X, &Base::SetRot_X>("rot_x"),
    Dynamic<Base, &Base::Rot_Y, &Base::SetRot_Y>("rot_y"),
    Dynamic<Base, &Base::Rot_Z, &Base::SetRot_Z>("rot_z"),
    Dynamic<TextBox, &TextBox::FontSize, &TextBox::SetFontSize>("fontsize"),
    Dynamic<TextBox, &TextBox::CharacterSpacing, &TextBox::SetCharacterSpacing>("characterspacing"),
    Dynamic<TextBox, &TextBox::WordSpacing, &TextBox::SetWordSpacing>("wordspacing"),
    Dynamic<TextBox, &TextBox::LineSpacing, &TextBox::SetLineSpacing>("linespacing"),
    Dynamic<TextBox, &TextBox::ParagraphSpacing, &TextBox::SetParagraphSpacing>("paragraphspacing"),
};

/// A story-board change as it runs.
class PlayModeStoryBoardStageAction : public APlayModeLerpStageActionModel {
public:
    PlayModeStoryBoardStageAction(const StoryBoardProperty& property, std::string id, StoryBoardValue value, PlayModeTimeData activateTime,
                                  PlayModeDurationTimeData duration, const std::string& easing)
        : APlayModeLerpStageActionModel(activateTime, duration, easing),
          Property_(property),
          ID_(std::move(id)),
          FinalValue_(std::move(value)) {}
    StageActionType ActionType() const override { return StageActionType::StoryBoard; }

    // The start value is read when the change begins, not when the chart is parsed, so the change
    // sets out from whatever earlier ones left behind. It must run before Activate: until then
    // InitialValue_ holds an empty string, and std::get would throw for a float or a colour.
    void FirstActivate() override {
        if (Property_.IsDynamic()) InitialValue_ = Property_.Get(ID_);
    }
    void Activate(int songPos) override {
        // A static property stays as it is for the whole duration and changes only in Destroy.
        if (!Property_.IsDynamic()) return;
        const float progress = GetProgress(songPos);
        if (Property_.ValueKind == Kind::Color) {
            Property_.Set(ID_, Color::Mix(std::get<Color>(InitialValue_), std::get<Color>(FinalValue_), progress));
            return;
        }
        const float initial = std::get<float>(InitialValue_);
        // Going from 2 to 10, a progress of 0.25 gives 2 + 8 * 0.25 = 4.
        Property_.Set(ID_, initial + (std::get<float>(FinalValue_) - initial) * progress);
    }
    // Sets the exact final value, however far the last Activate got. For static properties this is
    // the only place where the value is applied.
    void Destroy() override { Property_.Set(ID_, FinalValue_); }

private:
    const StoryBoardProperty& Property_;
    const std::string ID_;
    const StoryBoardValue FinalValue_;
    StoryBoardValue InitialValue_;
};

// The look of the token is judged first and the property's kind second. A pair that no branch
// accepts, such as a colour for a float property, falls through to the cast error at the end.
StoryBoardValue ReadValue(const StoryBoardProperty& property, const std::string& token) {
    using Input = StageChartParserHelper::ChartInputType;
    const Input input = StageChartParserHelper::GetChartInputType(token);
    const bool isNumber = input == Input::Int || input == Input::Float;
    if (input == Input::Color) {
        const Color color = ColorExtensions::ParseChartFormatColor(token);
        if (property.ValueKind == Kind::Color) return color;
        if (property.ValueKind == Kind::AnyText) return token;
    } else if (isNumber) {
        float number = 0;
        FloatExtensions::CultureInvariantTryParse(token, number);
        if (property.ValueKind == Kind::Float) return number;
        // In the default rounding mode halves go to the even neighbour: 2.5 becomes 2 and 3.5
        // becomes 4.
        if (property.ValueKind == Kind::Int) return engine::Cut(std::nearbyint(double(number)));
        // The number is written anew, so the text takes the invariant number format and not the
        // spelling of the token.
        if (property.ValueKind == Kind::AnyText) return FloatExtensions::ToInvariantString(number);
    } else {
        if (property.ValueKind == Kind::Int) throw engine::NumberFormatError("\"{}\" is no whole number", token);
        if (property.ValueKind == Kind::Text || property.ValueKind == Kind::AnyText) {
            std::string text = token;
            // A text can't contain spaces within its token, so '@' stands for one: "Hello@world"
            // becomes "Hello world". WriteValue does the reverse, and an '@' in such a text always
            // comes out as a space.
            std::ranges::replace(text, '@', ' ');
            return text;
        }
    }
    throw engine::InvalidCastError("\"{}\" is no value for {}", token, property.Name);
}

std::string WriteValue(const StoryBoardValue& value) {
    if (const auto* text = std::get_if<std::string>(&value)) {
        std::string encoded = *text;
        std::ranges::replace(encoded, ' ', '@');
        return encoded;
    }
    if (const auto* whole = std::get_if<int>(&value)) return std::to_string(*whole);
    if (const auto* number = std::get_if<float>(&value)) return FloatExtensions::ToInvariantString(*number);
    // Color is the one alternative left after the three tests above, so this std::get can't throw.
    return ColorExtensions::ToChartFormatString(std::get<Color>(value));
}

} // namespace

// Tokens 2 to 7 are kind, id, property, value, start beat and length in beats; a gradual change
// has its easing in token 8. ToChartFormat writes the same order, so the two must change together.
std::vector<IntermediateStageAction> StoryBoardStageActionParser::ParseToIntermediate(const ChartTokens& info) {
    const std::string &id = info[3], &name = info[4], &value = info[5];
    const float start = info.Number(6), duration = info.Number(7);
    const auto property = std::ranges::find(Properties, std::string_view(name), &StoryBoardProperty::Name);
    // The last token decides: "... pos_x 1.5 8 4 linear" ends in a word and is gradual, "... order
    // 5 8 4" ends in a number and is static.
    const bool isDynamic = !FloatExtensions::StringIsInFloatFormat(info[info.Count() - 1]);
    // The form of the line has to agree with the property: "pos_x" without an easing is refused
    // here, "order" with one is refused below. Both tests also catch unknown words, so the
    // iterator can be dereferenced afterwards.
    if (!isDynamic && (property == std::end(Properties) || property->IsDynamic()))
        throw engine::ArgumentError("You did not enter a valid storyboard action");
    if (isDynamic && (property == std::end(Properties) || !property->IsDynamic()))
        throw engine::ArgumentError("You did not enter a valid storyboard action, ID: {}", id);
    // A static change gets "linear" only to fill the field; ToChartFormat doesn't write it out.
    return {std::make_shared<IntermediateStoryBoardStageAction>(*property, info[2], id, ReadValue(*property, value), start, duration,
                                                                isDynamic ? info[8] : std::string("linear"))};
}

using Action = IntermediateStoryBoardStageAction;

// The offset moves the start but not the length. At 120 bpm with an offset of 100, a change at
// beat 8 lasting 4 beats starts at 4100 ms and takes 2000 ms.
std::shared_ptr<APlayModeStageActionModel> Action::ConvertToPlayMode(int offset, float bpm) const {
    return std::make_shared<PlayModeStoryBoardStageAction>(*Property, ID, Value, PlayModeTimeData(StartBeat, offset, bpm),
                                                           PlayModeDurationTimeData(DurationInBeat, bpm), EasingMode);
}

std::string Action::ToChartFormat() const {
    std::vector<std::string> tokens{"a",
                                    "storyboard",
                                    Kind,
                                    ID,
                                    std::string(Property->Name),
                                    WriteValue(Value),
                                    FloatExtensions::ToInvariantString(StartBeat),
                                    FloatExtensions::ToInvariantString(DurationInBeat)};
    // An easing on a static property would make the parser take the line for a gradual one and
    // refuse it.
    if (Property->IsDynamic()) tokens.push_back(EasingMode);
    return StageActionParser::AssembleToChartFormat(tokens);
}

} // namespace QuorBrindlex
