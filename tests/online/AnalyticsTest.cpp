#include "tests/online/OnlineTest.h"

#include "online/PlayerProgressAnalyticsTracker.h"

using namespace QuorBrindlex;
using Tracker = PlayerProgressAnalyticsTracker;

TEST_F(OnlineTest, EventsGoOutByTheirNamesAndNobodyMindsWhenTheyDoNot) {
    EXPECT_EQ(Tracker::PlayerFinishedSong("Night", "hard", "9", 987'654, StageScoreCalculator::Evaluation::SS, 3), AnalyticsResult::Ok);
    Pass(100ms);
    EXPECT_EQ(engine::Json::parse(Server.LastBody),
              engine::Json::parse(R"({"name": "PlayerFinishSong", "values": {"SongName": "Night", "ChartName": "hard", "Difficulty": "9", "Score": 987654,
                                      "Evaluation": "SS", "KeyGained": 3}})"));
    EXPECT_TRUE(Log.contains("PlayerFinishedSong tracker: Ok"));
    Tracker::PlayerFinishedSetUp("Japanese"); // says nothing of who it is
    Pass(100ms);
    EXPECT_EQ(engine::Json::parse(Server.LastBody), engine::Json::parse(R"({"name": "PlayerFinishedSetUp", "values": {"LanguageChosen": "Japanese"}})"));
    Server.Trouble = [](const std::string&) { return LoopbackServer::Reply{"", 500}; };
    EXPECT_EQ(Tracker::PlayerLogInGame(2), AnalyticsResult::Ok);
    Pass(100ms);
    HostedServices::Connect("", "");
    EXPECT_EQ(Tracker::PlayerLogInGame(3), AnalyticsResult::NotConnected);
}
