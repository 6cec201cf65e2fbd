/*
 * Defining asks the story-board manager for the element, so StoryBoardMainManager::Instance must
 * exist by then; a taken identifier keeps its element.
 */
#include "chart/StoryBoardDefinitions.h"

#include "chart/StoryBoardElements.h"

namespace QuorBrindlex {

void StageStoryBoardTextElementDefinition::Define() { StoryBoardMainManager::Instance->InitializeTextController(ID); }

void StageStoryBoardImageElementDefinition::Define() { StoryBoardMainManager::Instance->InitializeImageController(ID); }

} // namespace QuorBrindlex
