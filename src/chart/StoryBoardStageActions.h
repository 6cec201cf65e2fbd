#pragma once

#include "chart/IntermediateStageActions.h"
#include "chart/NoteParser.h"

#include <string>
#include <variant>
#include <vector>

namespace QuorBrindlex {

struct StoryBoardProperty;

/// What a story-board line sets: a text, a whole number, a number or a colour.
using StoryBoardValue = std::variant<std::string, int, float, Color>;

/// Changes one property of one element. Which one, and how, stands in the table of properties.
class IntermediateStoryBoardStageAction : public AIntermediateLerpStageActionModel {
public:
    IntermediateStoryBoardStageAction(const StoryBoardProperty& property, std::string kind, std::string id, StoryBoardValue value,
                                      float startBeat, float duration, std::string easing)
        : AIntermediateLerpStageActionModel(startBeat, duration, std::move(easing)),
          Property(&property),
          Kind(std::move(kind)),
          ID(std::move(id)),
          Value(std::move(value)) {}
    StageActionType ActionType() const override { return StageActionType::StoryBoard; }
    std::shared_ptr<APlayModeStageActionModel> ConvertToPlayMode(int offset, float bpm) const override;
    std::string ToChartFormat() const override;
    IntermediateStageAction DeepCopy() const override { return std::make_shared<IntermediateStoryBoardStageAction>(*this); }
    std::string ToMinimumInfo() const override { return ""; }
    StageActionTargetCollection GetTargetCollection() const override { return {}; }

    const StoryBoardProperty* Property;
    std::string Kind, ID;
    StoryBoardValue Value;
};

/// Reads "a storyboard" lines. A line that ends with a number has no easing: its value is taken at the end of the change.
class StoryBoardStageActionParser {
public:
    static std::vector<IntermediateStageAction> ParseToIntermediate(const ChartTokens& info);
};

} // namespace QuorBrindlex
