#pragma once

#include "core/catalogue/ScriptedFunctions.h"
#include "core/localization/LocalizationLookupTable.h"

#include <string>

namespace QuorBrindlex {

/// A story that content plays at its moment, while its conditions hold.
class UIStoryBoardConditionTrigger {
public:
    bool ShouldBePlayed() const { return SerializedBooleanExecutor::RunAndListResult(PlayConditions); }
    /// In the content of the song or pack at that address.
    std::string GetAddress(const std::string& pathPrefix) const { return pathPrefix + "/MenuInfo/UIStoryBoard/" + StoryBoardName; }

    ScriptedFunctions PlayConditions;
    std::string StoryBoardName;
    DATA(UIStoryBoardConditionTrigger, PlayConditions, StoryBoardName)
};

/// A story that a pack offers again once it was seen.
class UIStoryBoardPlaybackContainer {
public:
    const std::string& Name() const { return LanguageDictionary.GetStringByKey("Name"); }
    bool CanShowStoryBoard() const { return SerializedBooleanExecutor::RunAndListResult(ShowConditions); }
    bool StoryBoardPlayable() const { return SerializedBooleanExecutor::RunAndListResult(PlayableConditions); }
    std::string GetAddress(const std::string& pathPrefix) const { return pathPrefix + "/" + LoadPath; }

    MultiLanguageDictionary LanguageDictionary;
    ScriptedFunctions ShowConditions, PlayableConditions;
    std::string LoadPath;
    DATA(UIStoryBoardPlaybackContainer, LanguageDictionary, ShowConditions, PlayableConditions, LoadPath)
};

} // namespace QuorBrindlex
