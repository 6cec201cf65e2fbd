/*
 * Gives the two kinds of story-board element their definitions, which differ only in the type they
 * report, the word in their chart line and the manager call behind Define. The identifier is their
 * whole state, so a copy is simply a new definition with the same ID.
 */
#pragma once

#include "chart/StageDefinitions.h"

namespace QuorBrindlex {

/// Declares a text or a picture of the story board. The element is made when the play is prepared.
class AStageStoryBoardElementDefinition : public IStageDefinition {
public:
    explicit AStageStoryBoardElementDefinition(std::string id) : ID(std::move(id)) {}
    // Texts and pictures share one set of identifiers in the manager: of a text and a picture with
    // the same ID, only the one defined first gets an element.
    std::string ID;
};

class StageStoryBoardTextElementDefinition : public AStageStoryBoardElementDefinition {
public:
    using AStageStoryBoardElementDefinition::AStageStoryBoardElementDefinition;
    ChartDefinitionType GetDefinitionType() const override { return ChartDefinitionType::StoryBoardTextElement; }
    void Define() override;
    std::string ToChartFormat() const override { return "define StoryBoardElement Text " + ID; }
    std::shared_ptr<IStageDefinition> DeepCopy() const override { return std::make_shared<StageStoryBoardTextElementDefinition>(ID); }
};

class StageStoryBoardImageElementDefinition : public AStageStoryBoardElementDefinition {
public:
    using AStageStoryBoardElementDefinition::AStageStoryBoardElementDefinition;
    ChartDefinitionType GetDefinitionType() const override { return ChartDefinitionType::StoryBoardImageElement; }
    void Define() override;
    std::string ToChartFormat() const override { return "define StoryBoardElement Image " + ID; }
    std::shared_ptr<IStageDefinition> DeepCopy() const override { return std::make_shared<StageStoryBoardImageElementDefinition>(ID); }
};

} // namespace QuorBrindlex
