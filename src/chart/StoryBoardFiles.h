#pragma once

#include "engine/data/Data.h"

#include <limits>
#include <optional>
#include <string>
#include <vector>

namespace QuorBrindlex {

/// One key frame of a story-board element: what it changes, when, and along which easing. What a file leaves out stays as it is on the
/// stage. Member names are those of the files.
struct StoryBoardElementBaseState {
    static constexpr float FloatDefaultValue = std::numeric_limits<float>::infinity(); // unset

    float StartTime = 0, Duration = 0; // milliseconds
    float pos_x = FloatDefaultValue, pos_y = FloatDefaultValue, rot_x = FloatDefaultValue, rot_y = FloatDefaultValue,
          rot_z = FloatDefaultValue;
    float height = FloatDefaultValue, width = FloatDefaultValue, scale_x = FloatDefaultValue, scale_y = FloatDefaultValue;
    float pivot_x = FloatDefaultValue, pivot_y = FloatDefaultValue;
    std::string layer;
    int order = -1;
    bool destroy = false;
    std::string easing = "linear";

    /// The properties it changes, as the ends of chart lines.
    std::vector<std::string> ToChartFormatList() const;

protected:
    /// Takes its value at the end of the change, or moves towards it.
    std::string GetStaticChartString(std::string_view value, std::string_view name) const;
    std::string GetDynamicChartString(std::string_view value, std::string_view name) const;
    void AddDynamic(std::vector<std::string>& list, float value, std::string_view name) const;
    DATA(StoryBoardElementBaseState, StartTime, Duration, pos_x, pos_y, rot_x, rot_y, rot_z, height, width, scale_x, scale_y, pivot_x,
         pivot_y, layer, order, destroy, easing)
};

struct StoryBoardGraphicState : StoryBoardElementBaseState {
    std::optional<std::string> color;
    std::vector<std::string> ToChartFormatList() const;
    DATA(StoryBoardGraphicState, color)
};

struct StoryBoardImageState : StoryBoardGraphicState {
    std::string ImageIndex; // the picture's file name
    std::vector<std::string> ToChartFormatList() const;
    DATA(StoryBoardImageState, ImageIndex)
};

struct StoryBoardTextState : StoryBoardGraphicState {
    std::string text;
    int fontindex = -1;
    float fontsize = 36;
    int verticalalignment = -1, horizontalalighment = -1, weight = -1, style = -1;
    float characterspacing = FloatDefaultValue, wordspacing = FloatDefaultValue, linespacing = FloatDefaultValue,
          paragraphspacing = FloatDefaultValue;

    /// Blanks as "@", because blanks part the tokens of a chart line.
    std::string Text() const;
    /// Both sides together; a side that is left out is the middle.
    int alignment() const;
    std::vector<std::string> ToChartFormatList() const;
    DATA(StoryBoardTextState, text, fontindex, fontsize, verticalalignment, horizontalalighment, weight, style, characterspacing,
         wordspacing, linespacing, paragraphspacing)
};

template <class State>
struct StoryBoardElement {
    std::string ID;
    std::optional<std::vector<State>> states;
    std::vector<std::string> ToChartFormatList() const;
    DATA(StoryBoardElement, ID, states)
};
using StoryBoardTextElement = StoryBoardElement<StoryBoardTextState>;
using StoryBoardImageElement = StoryBoardElement<StoryBoardImageState>;

/// A story-board file. It becomes ordinary chart lines.
template <class State>
struct StoryBoardElementCollection {
    std::optional<std::vector<StoryBoardElement<State>>> Elements;
    std::vector<std::string> ToChartFormatList() const;
    DATA(StoryBoardElementCollection, Elements)
};
using StoryBoardTextElementCollection = StoryBoardElementCollection<StoryBoardTextState>;
using StoryBoardImageElementCollection = StoryBoardElementCollection<StoryBoardImageState>;

} // namespace QuorBrindlex
