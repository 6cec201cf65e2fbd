#pragma once

#include "core/player/StageScoreCalculator.h"
#include "engine/base/Json.h"

#include <functional>
#include <string>
#include <string_view>

namespace QuorBrindlex {

/// What the service that collects events answers. Ok: it will be sent.
NAMED_ENUM(AnalyticsResult, Ok, NotConnected, Refused)

/// Tells the analytics service of nine moments in a player's progress, and never who the player is. Nothing in the game depends on its
/// answers.
class PlayerProgressAnalyticsTracker {
public:
    /// The online services, unless somebody connects another. It must return at once.
    static AnalyticsResult SendToServers(std::string_view name, const engine::Json& values);
    static inline std::function<AnalyticsResult(std::string_view name, const engine::Json& values)> Service = SendToServers;

    static AnalyticsResult PlayerLogInGame(int logInTime);
    static AnalyticsResult PlayerFinishedSetUp(std::string_view languageChosen);
    static AnalyticsResult PlayerFinishedStory(const std::string& storyFinishedIdentifier, bool userSkipped);
    static AnalyticsResult PlayerUnlockMemoryItem(const std::string& itemUUID);
    static AnalyticsResult PlayerUnlockSong(const std::string& songUUID);
    static AnalyticsResult PlayerStartSong(const std::string& songName, const std::string& chartName, const std::string& difficulty);
    static AnalyticsResult PlayerPausedSong(const std::string& songName, int songPositionInMillieSecondWhenPaused);
    static AnalyticsResult PlayerRetrySong(const std::string& songName, int songPositionInMillieSecondWhenPaused);
    static AnalyticsResult PlayerFinishedSong(const std::string& songName, const std::string& chartName, const std::string& difficulty,
                                              int score, StageScoreCalculator::Evaluation evaluation, int keyGained);
};

} // namespace QuorBrindlex
