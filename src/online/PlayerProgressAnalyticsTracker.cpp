/*
 * Turns moments of play into named events with a few JSON values. Each public event method builds
 * its values and passes them to Send, which hands them to the replaceable Service and logs the
 * answer. By default that is SendToServers, which posts the event in the background, so the game
 * never waits for the network.
 */
#include "online/PlayerProgressAnalyticsTracker.h"

#include "engine/base/Log.h"
#include "engine/task/Waits.h"
#include "online/HostedServices.h"

namespace QuorBrindlex {

using Tracker = PlayerProgressAnalyticsTracker;

AnalyticsResult Tracker::SendToServers(std::string_view name, const engine::Json& values) {
    if (HostedServices::CheckDependencies() != DependencyStatus::Available) return AnalyticsResult::NotConnected;
    // An event that doesn't arrive is lost, and nobody hears of it.
    engine::Start([](this auto, std::string event) -> engine::Task<> {
        // The coroutine outlives this call. Taking the lambda itself and the text by value keeps
        // both in its frame until the request ends, and the JSON is written beforehand, so the
        // caller's name and values may go. Attempt swallows a failed request.
        co_await engine::Attempt(HostedServices::SendAsync({"POST", "events", std::move(event)}));
    }(engine::WriteJson({{"name", name}, {"values", values}})));
    // Given before the request has an answer, so it says nothing about arrival.
    return AnalyticsResult::Ok;
}

// The event is the name that the service gets, the operation the one in the log; they may differ.
static AnalyticsResult Send(std::string_view event, std::string_view operation, const engine::Json& values) {
    // Calling an empty std::function would throw, so a tracker without a service answers
    // NotConnected.
    const AnalyticsResult result = Tracker::Service ? Tracker::Service(event, values) : AnalyticsResult::NotConnected;
    engine::Log::Info("{} tracker: {}", operation, engine::NameOf(result));
    return result;
}

AnalyticsResult Tracker::PlayerLogInGame(int logInTime) { return Send("PlayerLogInGame", "PlayerLogInGame", {{"LogInTime", logInTime}}); }

AnalyticsResult Tracker::PlayerFinishedSetUp(std::string_view languageChosen) {
    return Send("PlayerFinishedSetUp", "PlayerFinishedSetUp", {{"LanguageChosen", languageChosen}});
}

AnalyticsResult Tracker::PlayerFinishedStory(const std::string& storyFinishedIdentifier, bool userSkipped) {
    return Send("PlayerFinishedStory", "PlayerFinishedStory",
                {{"StoryFinishedIdentifier", storyFinishedIdentifier}, {"Skipped", userSkipped}});
}

AnalyticsResult Tracker::PlayerUnlockMemoryItem(const std::string& itemUUID) {
    return Send("PlayerUnlockMemoryItem", "PlayerUnlockMemoryItem", {{"ItemUUID", itemUUID}});
}

AnalyticsResult Tracker::PlayerUnlockSong(const std::string& songUUID) {
    return Send("PlayerUnlockSong", "PlayerUnlockSong", {{"SongUUID", songUUID}});
}

// Shares its first three keys with PlayerFinishedSong, so starts and finishes of a chart can be
// compared.
AnalyticsResult Tracker::PlayerStartSong(const std::string& songName, const std::string& chartName, const std::string& difficulty) {
    return Send("PlayerStartSong", "PlayerStartSong", {{"SongName", songName}, {"ChartName", chartName}, {"Difficulty", difficulty}});
}

AnalyticsResult Tracker::PlayerPausedSong(const std::string& songName, int songPositionInMillieSecondWhenPaused) {
    return Send("PlayerPausedSong", "PlayerPausedSong",
                {{"SongName", songName}, {"SongPositionInMillieSecondWhenPaused", songPositionInMillieSecondWhenPaused}});
}

// Carries the same keys as a pause, so only the event name tells the two apart.
AnalyticsResult Tracker::PlayerRetrySong(const std::string& songName, int songPositionInMillieSecondWhenPaused) {
    return Send("PlayerRetrySong", "PlayerRetrySong",
                {{"SongName", songName}, {"SongPositionInMillieSecondWhenPaused", songPositionInMillieSecondWhenPaused}});
}

AnalyticsResult Tracker::PlayerFinishedSong(const std::string& songName, const std::string& chartName, const std::string& difficulty,
                                            int score, StageScoreCalculator::Evaluation evaluation, int keyGained) {
    // The service gets PlayerFinishSong, without the ending that the method and the log have;
    // another spelling would be another event there. The evaluation travels by name, so reordering
    // the enum changes nothing in the data, but renaming a value does.
    return Send("PlayerFinishSong", "PlayerFinishedSong",
                {{"SongName", songName},
                 {"ChartName", chartName},
                 {"Difficulty", difficulty},
                 {"Score", score},
                 {"Evaluation", engine::NameOf(evaluation)},
                 {"KeyGained", keyGained}});
}

} // namespace QuorBrindlex
