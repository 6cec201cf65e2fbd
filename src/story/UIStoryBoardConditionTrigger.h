#pragma once

#include "core/catalogue/ScriptedFunctions.h"

#include <string>

namespace QuorBrindlex {

/// A story that content plays at its moment, while its conditions hold.
class UIStoryBoardConditionTrigger {
public:
    bool ShouldBePlayed() const { return SerializedBooleanExecutor::RunAndListResult(PlayConditions); }

    ScriptedFunctions PlayConditions;
    std::string StoryBoardName;
    DATA(UIStoryBoardConditionTrigger, PlayConditions, StoryBoardName)
};

} // namespace QuorBrindlex
