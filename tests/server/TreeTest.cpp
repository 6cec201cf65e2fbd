/*
 * Tests over HTTP what the server stores for players: saves, votes, notices and events, and who
 * may reach them. Most tests register players, send requests with their tokens and compare the
 * replies, looking into the database where a reply can't show enough. Operator commands go through
 * Server.Say beside the running server. Tests with TEST_P run on both databases.
 */
#include "tests/server/ServerTest.h"

#include <latch>
#include <thread>

TEST_P(BothDatabasesTest, ASaveIsOnlyReplacedByWhoeverKnowsIt) {
    const Player player = Register("vask@night.example");
    EXPECT_EQ(Ask("GET", player.Save(), "", player), (Reply{200, "null"}));
    // Without a condition an upload is refused with 428, even while nothing is stored.
    EXPECT_EQ(Ask("PUT", player.Save(), SaveOf("one"), player).Status, 428);
    EXPECT_EQ(Upload(player, SaveOf("one"), "none").Refusal(), "SaveReplaced");
    EXPECT_EQ(Upload(player, SaveOf("one"), std::nullopt).Status, 200);
    // Sending the same save again is answered with 200 although something is there now, so a
    // device whose answer got lost can simply repeat itself.
    EXPECT_EQ(Upload(player, SaveOf("one"), std::nullopt).Status, 200) << "its answer may have been lost";
    // The same serial with another score is a different save, so the repetition is recognised by
    // more than its serial.
    EXPECT_EQ(Upload(player, SaveOf("one", 5), std::nullopt), (Reply{412, R"({"error":"SaveReplaced"})"}));
    EXPECT_EQ(Upload(player, SaveOf("two"), std::nullopt).Status, 412);
    EXPECT_EQ(Upload(player, SaveOf("two"), "one").Status, 200);
    EXPECT_EQ(Upload(player, SaveOf("three"), "one").Status, 412);
    EXPECT_EQ(Ask("GET", player.Save(), "", player).Body, SaveOf("two"));
    EXPECT_EQ(Ask("GET", player.Save() + "/CloudSave-SerialKey", "", player).Body, "\"two\"");

    // A save without the serial key is accepted, and asking for that key then gives null.
    EXPECT_EQ(Upload(player, "{}", "two").Status, 200);
    EXPECT_EQ(Ask("GET", player.Save() + "/CloudSave-SerialKey", "", player).Body, "null");
    EXPECT_EQ(Upload(player, SaveOf("four"), "").Status, 200);
    EXPECT_EQ(Ask("DELETE", "/database/users/" + player.Id, "", player).Status, 200);
    // The save is gone, but the token still works: the answer is null and not a refusal.
    EXPECT_EQ(Ask("GET", player.Save(), "", player).Body, "null");
}

TEST_P(BothDatabasesTest, OfTwoDevicesThatReplaceTheSameSaveOneWins) {
    const Player player = Register("vask@night.example");
    Upload(player, SaveOf("start"), std::nullopt);
    std::string stored = "start";
    for (int round = 0; round < 10; ++round) {
        // Holds both uploads back until both threads are ready, so that they meet as closely as
        // possible.
        std::latch start(2);
        const auto upload = [&](const std::string& serial) {
            start.arrive_and_wait();
            return Upload(player, SaveOf(serial), stored).Status;
        };
        int left = 0;
        std::thread device([&] { left = upload(fmt::format("left{}", round)); });
        const int right = upload(fmt::format("right{}", round));
        device.join();
        // One must win and one must be refused, in either order: 612. Two winners would give 400
        // and two losers 824.
        EXPECT_EQ(left + right, 200 + 412);
        // The winner's serial, such as "left0", is what both devices try to replace in the next
        // round.
        stored = fmt::format("{}{}", left == 200 ? "left" : "right", round);
        EXPECT_EQ(Ask("GET", player.Save(), "", player).Body, SaveOf(stored));
    }
}

TEST_P(BothDatabasesTest, TheLastTenSavesAreKeptForAMonthAndCanComeBack) {
    const Player player = Register("vask@night.example");
    Server.ConfirmAll();
    // Each upload names the one before it: number 0 expects nothing, number 1 replaces "0", and so
    // on up to 11.
    for (int i = 0; i < 12; ++i) Upload(player, SaveOf(std::to_string(i), i), i ? std::optional(std::to_string(i - 1)) : std::nullopt);
    EXPECT_EQ(Server.Data().Read("SELECT * FROM saves").size(), 10u);
    EXPECT_TRUE(Server.Say("saves", {"Vask@night.example"}).contains("score 7"));
    // Saves are numbered from 1 here and scores from 0, so save 8 is the one with score 7.
    Server.Say("restore", {"vask@night.example", "8"});
    const engine::Json back = Ask("GET", player.Save(), "", player).Json();
    EXPECT_EQ(back.at("CloudSave-TotalScore"), 7);
    const std::string serial = back.at("CloudSave-SerialKey");
    EXPECT_EQ(Ask("GET", player.Save() + "/CloudSave-SerialKey", "", player).Json(), serial);
    // The save that came back has a serial of its own. Neither a device that knows the latest
    // upload nor one that knows the original can replace it unasked.
    for (const char* known : {"11", "7"}) EXPECT_EQ(Upload(player, SaveOf("new"), known).Status, 412) << "the device must ask its player";

    std::string before = serial;
    for (const char* next : {"large", "larger"}) {
        // Either save fits by itself, but the two together, over 1,200,000 bytes, don't, and the
        // older ones are dropped for the newest.
        EXPECT_EQ(Upload(player, SaveOf(next) + std::string(600'000, ' '), before).Status, 200);
        before = next;
    }
    EXPECT_EQ(Server.Data().Read("SELECT serial FROM saves"), (server::Rows{{"larger"}})) << "both are more than there is room for";
    // Registered after ConfirmAll. This account is refused 200,000 bytes, while the confirmed one
    // above could store 600,000.
    const Player madeUp = Register("nobody@night.example");
    EXPECT_EQ(Upload(madeUp, SaveOf("one") + std::string(200'000, ' '), std::nullopt).Status, 413);
}

TEST_P(BothDatabasesTest, APlayerHasOneVoteThatMovesTheCounts) {
    Server.Say("question", {"place"});
    const Player player = Register("vask@night.example");
    Server.ConfirmAll();
    const auto counts = [&] {
        return Ask("GET", "/database/version-questions/place/0count").Body + "," +
               Ask("GET", "/database/version-questions/place/1count").Body;
    };
    EXPECT_EQ(Ask("GET", player.Vote("place"), "", player).Body, "null");
    // Each vote stands with the counts expected after it as "zeros,ones". Repeating a 1 changes
    // nothing, and going over to 0 takes one away as it adds the other.
    const std::pair<const char*, const char*> votes[] = {{"1", "0,1"}, {"1", "0,1"}, {"0", "1,0"}};
    for (const auto& [vote, after] : votes) {
        EXPECT_EQ(Ask("PUT", player.Vote("place"), vote, player).Status, 200);
        EXPECT_EQ(Ask("GET", player.Vote("place"), "", player).Body, vote);
        EXPECT_EQ(counts(), after);
    }
    // Only the exact texts 0 and 1 are votes, so "01" and "true" are refused too.
    for (const char* none : {"2", "null", "-1", "01", "true", ""})
        EXPECT_EQ(Ask("PUT", player.Vote("place"), none, player).Status, 400) << none;
    EXPECT_EQ(Ask("DELETE", player.Vote("place"), "", player).Status, 403);
    EXPECT_EQ(Ask("PUT", player.Vote("unknown"), "1", player).Refusal(), "UnknownQuestion");

    std::string time = player.Vote("place");
    // Searches from the end, because "votedUsers" earlier in the path contains "vote" as well.
    time.replace(time.rfind("vote"), 4, "timestamp");
    EXPECT_EQ(Ask("PUT", time, R"({"server-time":"now"})", player).Body, Ask("GET", time, "", player).Body);
    EXPECT_EQ(Ask("PUT", time, "5", player).Status, 400);
    // The requests for the timestamp have left the counts alone.
    EXPECT_EQ(counts(), "1,0");
}

TEST_P(BothDatabasesTest, TwentyPlayersWhoVoteAtOnceAreAllCounted) {
    Server.Say("question", {"place"});
    std::vector<Player> players;
    for (int i = 0; i < 20; ++i) players.push_back(Register(fmt::format("player{}@night.example", i)));
    Server.ConfirmAll();
    {
        // The threads are joined at the end of this block, so all 80 votes are answered before the
        // counts are read.
        std::vector<std::jthread> devices;
        for (const Player& player : players)
            devices.emplace_back([&] {
                // A player sends each vote after the answer to the last, so everyone ends on 1.
                // Should two changes of the counts overwrite each other, the result would differ
                // from 0 and 20.
                for (const char* vote : {"0", "1", "0", "1"}) EXPECT_EQ(Ask("PUT", player.Vote("place"), vote, player).Status, 200);
            });
    }
    EXPECT_EQ(Server.Data().Read("SELECT count0, count1 FROM questions"), (server::Rows{{"0", "20"}}));
}

TEST_F(ServerTest, NobodyReachesWhatBelongsToOthers) {
    Server.Say("question", {"place"});
    const Player owner = Register("vask@night.example"), other = Register("tolu@night.example");
    Upload(owner, SaveOf("mine"), std::nullopt);
    Ask("PUT", owner.Vote("place"), "1", owner);
    const std::string user = "/database/users/";
    const std::string own = user + other.Id;
    // Tries the owner's paths directly, then by way of the other player's own folder with "..",
    // with encoded dots and with encoded slashes, and then paths that are too short, too long or
    // malformed.
    for (const std::string& path : std::vector<std::string>{
             owner.Save(), owner.Save() + "/CloudSave-SerialKey", owner.Vote("place"), user + owner.Id,
             own + "/../" + owner.Id + "/savefile", own + "/%2e%2e/" + owner.Id + "/savefile", own + "%2F..%2F" + owner.Id + "/savefile",
             "/database/users", "/database/users/", "/database/", "/database/version-questions/place/votedUsers",
             "/database/version-questions/place", "/database/server-status/is_open/x", own + "//savefile", own + "/savefile/other",
             own + "/savefile%00", "/database/users/%27%20OR%201=1--/savefile"})
        for (const char* method : {"GET", "PUT", "DELETE", "POST", "PATCH"}) {
            // A PUT carries a valid vote and a condition, so it isn't turned away just for lacking
            // them.
            const Reply reply = Ask(method, path, method == std::string("PUT") ? "1" : "", other, {{"If-None-Match", "*"}});
            // Has to be a refusal: a 500 or a lost connection, which is status 0, fails here too.
            EXPECT_TRUE(reply.Status >= 400 && reply.Status < 500) << method << " " << path << " " << reply.Status;
            EXPECT_FALSE(reply.Body.contains("mine"));
        }
    // Everybody may read these, but nobody can change them over HTTP.
    for (const char* path : {"server-status", "server-status/is_open", "game_meta_data/game_version", "version-questions/place/1count"})
        for (const char* method : {"PUT", "DELETE"})
            EXPECT_EQ(Ask(method, std::string("/database/") + path, "1", other).Status, 403) << path;
    // Only the third field, the access token, is filled in.
    EXPECT_EQ(Ask("GET", owner.Save(), "", {"", "", "wrong", ""}).Status, 401);
    EXPECT_EQ(Ask("GET", owner.Save(), "", {"", "", "' OR '1'='1", ""}).Status, 401);
    EXPECT_EQ(Ask("GET", owner.Save()).Status, 401);
    // After all those attempts to overwrite and delete it, the owner's save is unchanged.
    EXPECT_EQ(Ask("GET", owner.Save(), "", owner).Body, SaveOf("mine"));
}

TEST_F(ServerTest, PlayersAreToldWhetherTheServersAreOpenEvenWithoutTheDatabase) {
    EXPECT_EQ(Ask("GET", "/database/server-status/is_open").Body, "true");
    EXPECT_EQ(Ask("GET", "/database/game_meta_data").Body, "null");
    Server.Say("close", {"2027-01-31", "18"});
    Server.Say("version", {"1.2.0"});
    EXPECT_EQ(Ask("GET", "/database/server-status").Json(),
              (engine::Json{{"is_open", false}, {"open_year", 2027}, {"open_month", 1}, {"open_day", 31}, {"open_hour", 18}}));
    EXPECT_EQ(Ask("GET", "/database/game_meta_data").Body, R"({"game_version":"1.2.0"})");
    EXPECT_EQ(Ask("GET", "/database/game_meta_data/game_version").Body, R"("1.2.0")");
    // Takes the table away under the running server. It must go on answering "false", as the close
    // command left it, instead of failing.
    Server.Data().Change("ALTER TABLE notices RENAME TO away", {});
    EXPECT_EQ(Ask("GET", "/database/server-status/is_open").Body, "false");
    // The date must exist in the calendar; February has no 31st.
    EXPECT_THROW(Server.Say("close", {"2027-02-31", "18"}), engine::ArgumentError);
    EXPECT_THROW(Server.Say("close"), engine::ArgumentError);
}

TEST_F(ServerTest, EventsKeepNoNamesAndOnlyWhatIsKnown) {
    const auto send = [&](const engine::Json& event) { return Ask("POST", "/events", event.dump()).Status; };
    // The event is accepted although it holds a name; the last line of the test shows that the
    // name was dropped.
    EXPECT_EQ(send({{"name", "PlayerFinishedSetUp"}, {"values", {{"PlayerName", "Vask"}, {"LanguageChosen", "Japanese"}}}}), 202);
    EXPECT_EQ(send({{"name", "PlayerSneezed"}, {"values", engine::Json::object()}}), 400);
    EXPECT_EQ(send({{"name", "PlayerFinishedSetUp"}, {"values", {{"LanguageChosen", std::string(5000, 'a')}}}}), 413);
    // An event may be answered with 202 before it can be read, so this asks again for about five
    // seconds.
    for (int left = 500; Server.Say("events").empty() && left; --left) std::this_thread::sleep_for(std::chrono::milliseconds(10));
    EXPECT_TRUE(Server.Say("events", {"PlayerFinishedSetUp"}).ends_with("  {\"LanguageChosen\":\"Japanese\"}\n"));
}

TEST_P(BothDatabasesTest, EverythingGoesIntoAnotherDatabaseAndWorksThere) {
    Server.Say("question", {"place"});
    const Player player = Register("vask@night.example");
    for (int i = 0; i < 25; ++i) Register(fmt::format("player{}@night.example", i));
    Upload(player, SaveOf("one"), std::nullopt);
    Ask("PUT", player.Vote("place"), "1", player);
    const std::string backup = Server.Folder() / "backup.db";
    // The 25 players of the loop and the first one make 26.
    EXPECT_EQ(Server.Say("copy", {backup}), fmt::format("copied to {}, with 26 players\n", backup));
    EXPECT_THROW(Server.Say("copy", {backup}), engine::StateError) << "a backup must not be mixed with another";

    server::Settings settings;
    settings.Database = backup;
    const TestServer restored(settings);
    // From here on the requests go to the second server. The token from the first one is still
    // accepted, so the copy includes what sign-ins need.
    Address = restored.Address();
    EXPECT_EQ(Ask("GET", player.Save(), "", player).Body, SaveOf("one"));
    EXPECT_EQ(Ask("GET", player.Vote("place"), "", player).Body, "1");
    // The last player registered can sign in with the old password, so the copy holds the
    // passwords too.
    EXPECT_EQ(SignIn("player24@night.example").Email, "player24@night.example");
}
