#pragma once

#include "stage/PreStageData.h"

#include <string>

namespace QuorBrindlex {

/// The requests of the two songs that belong to no pack. Nobody keeps records of them.
class SpecialSongAccessor {
public:
    static PreStageData GetTutorialPreStageData(std::string nextScene, std::string returnToScene);
    /// `chartName` is "easy", "medium" or "hard".
    static engine::Task<PreStageData> GetVersion1_0CreditPreStageDataAsync(std::string chartName);
    static engine::Task<PreStageData> GetVersion1_0_CreditPRestageDataAsync(std::string chartName, std::string returnToSceneName);
};

} // namespace QuorBrindlex
