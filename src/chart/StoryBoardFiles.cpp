/*
 * Translates story-board files into the same text lines that a chart contains, so that they need
 * no reader of their own for actions. A collection joins the lines of its elements; an element
 * writes one "define" line and then one line for each property that each key frame changes. The
 * states build their lists in a chain, each starting with its base's list and adding its own
 * properties. Values that mark a property as unset write no line.
 */
#include "chart/StoryBoardFiles.h"

#include "engine/base/Text.h"
#include "foundation/FloatExtensions.h"

#include <algorithm>

namespace QuorBrindlex {

DATA_READER(StoryBoardElementBaseState)
DATA_READER(StoryBoardGraphicState)
DATA_READER(StoryBoardImageState)
DATA_READER(StoryBoardTextState)
DATA_READER(StoryBoardTextElement)
DATA_READER(StoryBoardImageElement)
DATA_READER(StoryBoardTextElementCollection)
DATA_READER(StoryBoardImageElementCollection)

static std::string Text(float value) { return FloatExtensions::ToInvariantString(value); }

// Gives name, value, start and duration: layer "ui" at 500 for 250 becomes "layer ui 500 250". The
// dynamic form adds the easing as a fifth part.
std::string StoryBoardElementBaseState::GetStaticChartString(std::string_view value, std::string_view name) const {
    return fmt::format("{} {} {} {}", engine::ToLower(name), value, QuorBrindlex::Text(StartTime), QuorBrindlex::Text(Duration));
}

std::string StoryBoardElementBaseState::GetDynamicChartString(std::string_view value, std::string_view name) const {
    return GetStaticChartString(value, name) + " " + engine::ToLower(easing);
}

void StoryBoardElementBaseState::AddDynamic(std::vector<std::string>& list, float value, std::string_view name) const {
    // Infinity is the mark for unset, so zero and negative values are real changes and are
    // written.
    if (value != FloatDefaultValue) list.push_back(GetDynamicChartString(QuorBrindlex::Text(value), name));
}

// `destroy` writes nothing: no action stands behind it, and a line for it would refuse the whole chart.
std::vector<std::string> StoryBoardElementBaseState::ToChartFormatList() const {
    std::vector<std::string> list;
    // The layer is written ahead of the order, because an order counts among the elements of the
    // layer, and entering a layer puts the element on top.
    if (!layer.empty()) list.push_back(GetStaticChartString(layer, "layer"));
    if (order != -1) list.push_back(GetStaticChartString(std::to_string(order), "order"));
    const struct {
        float Value;
        const char* Name;
    } values[] = {{pos_x, "pos_x"}, {pos_y, "pos_y"},     {rot_x, "rot_x"},     {rot_y, "rot_y"},
                  {rot_z, "rot_z"}, {scale_x, "scale_x"}, {scale_y, "scale_y"}, {height, "height"},
                  {width, "width"}, {pivot_x, "pivot_x"}, {pivot_y, "pivot_y"}};
    // The names are spelled out in the table because they become the property words of the chart
    // lines; renaming a member must not change them.
    for (const auto& [value, name] : values) AddDynamic(list, value, name);
    return list;
}

std::vector<std::string> StoryBoardGraphicState::ToChartFormatList() const {
    auto list = StoryBoardElementBaseState::ToChartFormatList();
    // The colour is text and passes through unparsed, but it moves along the easing like the
    // numbers.
    if (color) list.push_back(GetDynamicChartString(*color, "color"));
    return list;
}

std::vector<std::string> StoryBoardImageState::ToChartFormatList() const {
    auto list = StoryBoardGraphicState::ToChartFormatList();
    if (!ImageIndex.empty()) list.push_back(GetStaticChartString(ImageIndex, "imageindex"));
    return list;
}

std::string StoryBoardTextState::Text() const {
    std::string encoded = text;
    std::ranges::replace(encoded, ' ', '@');
    return encoded;
}

int StoryBoardTextState::alignment() const {
    constexpr int center = 2, middle = 512;
    // The sides occupy separate bits, so they can be joined with "or". With horizontal 1 and
    // vertical left out the result is 1 | 512 = 513; with both left out it is 2 | 512 = 514.
    return (horizontalalighment == -1 ? center : horizontalalighment) | (verticalalignment == -1 ? middle : verticalalignment);
}

std::vector<std::string> StoryBoardTextState::ToChartFormatList() const {
    auto list = StoryBoardGraphicState::ToChartFormatList();
    const auto addNumber = [&](int value, const char* name) {
        if (value != -1) list.push_back(GetStaticChartString(std::to_string(value), name));
    };
    if (!text.empty()) list.push_back(GetStaticChartString(Text(), "text"));
    addNumber(fontindex, "fontindex");
    // The default size 36 takes the part of the unset mark here, so a key frame with 36 writes no
    // line. The qualified name reaches the number formatter, which the member Text() would
    // otherwise hide.
    if (fontsize != 36) list.push_back(GetDynamicChartString(QuorBrindlex::Text(fontsize), "fontsize"));
    // Without this test each text state would write an alignment, since alignment() turns two
    // unset sides into 514 and not -1.
    if (verticalalignment != -1 || horizontalalighment != -1) addNumber(alignment(), "alignment");
    addNumber(style, "style");
    addNumber(weight, "weight");
    AddDynamic(list, characterspacing, "characterspacing");
    AddDynamic(list, wordspacing, "wordspacing");
    AddDynamic(list, linespacing, "linespacing");
    AddDynamic(list, paragraphspacing, "paragraphspacing");
    return list;
}

template <class State>
std::vector<std::string> StoryBoardElement<State>::ToChartFormatList() const {
    // Absent states are an error, while an empty list is accepted and yields the "define" line
    // alone.
    if (!states) throw engine::ArgumentError("the story-board element \"{}\" has no \"states\"", ID);
    const char* kind = std::same_as<State, StoryBoardTextState> ? "text" : "image";
    // The definition goes first, as the action lines after it refer to the element by this ID.
    std::vector<std::string> lines{fmt::format("define storyboardelement {} {}", kind, ID)};
    // A state is used by its concrete type, which matters because ToChartFormatList is not
    // virtual. A text "title" with the change "layer ui 500 250" gives "a storyboard text title
    // layer ui 500 250".
    for (const State& state : *states)
        for (const std::string& change : state.ToChartFormatList()) lines.push_back(fmt::format("a storyboard {} {} {}", kind, ID, change));
    return lines;
}

template <class State>
std::vector<std::string> StoryBoardElementCollection<State>::ToChartFormatList() const {
    // As with states, a missing list is an error and an empty one gives no lines.
    if (!Elements) throw engine::ArgumentError("the story board has no \"Elements\"");
    std::vector<std::string> lines;
    for (const auto& element : *Elements)
        for (std::string& line : element.ToChartFormatList()) lines.push_back(std::move(line));
    return lines;
}

// The template bodies live in this source file, so other sources can link only to the kinds
// instantiated here. A new state type needs its own line, and its own word in the choice of kind
// above, which calls everything but text an image.
template struct StoryBoardElementCollection<StoryBoardTextState>;
template struct StoryBoardElementCollection<StoryBoardImageState>;

} // namespace QuorBrindlex
