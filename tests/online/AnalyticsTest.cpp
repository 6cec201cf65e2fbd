/*
 * Sends nine progress events through the tracker and compares the JSON in the server's events
 * table with the expected texts. Afterwards it stops the server and then disconnects, to show
 * which failures a caller gets to see.
 */
#include "tests/online/OnlineTest.h"

#include "online/PlayerProgressAnalyticsTracker.h"

#include <thread>

using namespace QuorBrindlex;
using Tracker = PlayerProgressAnalyticsTracker;

TEST_F(OnlineTest, TheServerKeepsAllThatTheGameTellsOfAPlayersProgressAndNobodyMindsWhenItDoesNot) {
    // The calls run while the array is built, in the order written, so their results are known
    // before the server has stored anything.
    const std::pair<AnalyticsResult, const char*> sent[] = {
        {Tracker::PlayerLogInGame(2), R"({"LogInTime":2})"},
        {Tracker::PlayerFinishedSetUp("Japanese"), R"({"LanguageChosen":"Japanese"})"}, // says nothing of who it is
        {Tracker::PlayerFinishedStory("first", true), R"({"StoryFinishedIdentifier":"first","Skipped":true})"},
        {Tracker::PlayerUnlockMemoryItem("ring"), R"({"ItemUUID":"ring"})"},
        {Tracker::PlayerUnlockSong("night"), R"({"SongUUID":"night"})"},
        {Tracker::PlayerStartSong("Night", "hard", "9"), R"({"SongName":"Night","ChartName":"hard","Difficulty":"9"})"},
        {Tracker::PlayerPausedSong("Night", 1500), R"({"SongName":"Night","SongPositionInMillieSecondWhenPaused":1500})"},
        {Tracker::PlayerRetrySong("Night", 1600), R"({"SongName":"Night","SongPositionInMillieSecondWhenPaused":1600})"},
        {Tracker::PlayerFinishedSong("Night", "hard", "9", 987'654, StageScoreCalculator::Evaluation::SS, 3),
         R"({"SongName":"Night","ChartName":"hard","Difficulty":"9","Score":987654,"Evaluation":"SS","KeyGained":3})"}};
    EXPECT_TRUE(Log.contains("PlayerFinishedSong tracker: Ok"));
    std::vector<std::string> expected, kept;
    for (const auto& [result, values] : sent) {
        EXPECT_EQ(result, AnalyticsResult::Ok);
        expected.push_back(values);
    }
    // Reads the whole table anew each round, hence the clear. With 1000 rounds of at least 10 ms,
    // a lost event fails the comparison after some ten seconds instead of hanging the test.
    for (int left = 1000; kept.size() < expected.size() && left; --left) { // it writes them down in its own time
        Frame();
        std::this_thread::sleep_for(10ms);
        kept.clear();
        for (const auto& row : Server.Data().Read("SELECT data FROM events")) kept.push_back(row[0]);
    }
    // A SELECT without ORDER BY promises no order, so both lists are sorted.
    std::ranges::sort(expected);
    std::ranges::sort(kept);
    EXPECT_EQ(kept, expected);

    Server.Stop();
    // Ok means that the event was taken for sending, not that it arrived: a stopped server changes
    // nothing.
    EXPECT_EQ(Tracker::PlayerLogInGame(2), AnalyticsResult::Ok);
    Pass(100ms);
    HostedServices::Connect("", "");
    EXPECT_EQ(Tracker::PlayerLogInGame(3), AnalyticsResult::NotConnected);
}
