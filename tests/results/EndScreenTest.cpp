/*
 * Tests what happens between the end of a song and the way back: which records, keys and ratings
 * are saved, what the end screen shows, and how it deals with new players, broken charts and the
 * cloud save. The fixture prepares a chart of twenty notes. The tests then play it with fingers or
 * hand the judgements straight to StageDataSource before loading the end screen. The cloud tests
 * add a real server and a second client on the same account, so that both compete for one save.
 */
#include "tests/SaveFile.h"
#include "tests/online/ServerLine.h"
#include "tests/server/ServerTest.h"
#include "tests/stage/StageGameTest.h"

#include "core/catalogue/ChartMenuInformation.h"
#include "core/player/PlayerData.h"
#include "engine/object/ObjectLoop.h"
#include "engine/platform/Internet.h"
#include "engine/scene/Scenes.h"
#include "engine/ui/Button.h"
#include "engine/ui/Label.h"
#include "engine/ui/PanelGroup.h"
#include "menus/packs/SongPackAchievementInformationInstance.h"
#include "online/HostedServices.h"
#include "results/EndScreenUIManager.h"
#include "stage/PreStageData.h"
#include "stage/StageDataSource.h"

#include <future>
#include <set>

using namespace QuorBrindlex;
using enum NotePosition;

namespace {

/// A song of twenty notes, on which the tests do as well as they like.
class EndScreenTest : public StageGameTest {
protected:
    static constexpr int Notes = 20;
    static constexpr const char* Uuid = "QuietRelay-hard"; // its pack says what it is worth

    void SetUp() override {
        FramesPerSecond = 30;
        std::string lines = "section offset:0 bpm:60\n";
        // At 60 bpm a beat lasts one second, so the notes come every 150 ms from 1 s on, the last
        // at 1 + 19 × 0.15 = 3.85 s. The taps in the first test are reckoned from the same
        // numbers.
        for (int i = 0; i < Notes; ++i) lines += fmt::format("n short {} {}\n", i % 2 ? "lt" : "rb", 1 + i * 0.15);
        Request(lines, 5);
        Data->UUID = Uuid;
        Data->Name = "hard";
        Data->DifficultyRating = 9.6f;
        Data->MaxCombo = Notes;
        PreStageData request = PreStageDataHolder::Current();
        request.CurrentChartMenu = std::make_shared<ChartMenuInformation>("SongPack/Nowhere/NightTrain");
        request.CurrentChartMenu->CombineSaveLoadDatas(ChartMenuDataLoader::GetSaveData(Data->SaveKey()), Data);
        request.GoToEndScreenWhenEnd = true;
        request.SongNameString = "Night Train";
        engine::Start(PreStageDataHolder::SetDataAsync(request));
        engine::Start(SongPackAchievementInformationInstance::InitializeAsync());
        PlayerData::SetUserFinishedTutorial(true);
    }

    /// Goes to the end screen with these judgements, as if they had just been played.
    void Finish(int perfect, int good, int miss) {
        // After a tap on Retry the stage is already the current scene, so it is loaded here just
        // when a test comes from elsewhere.
        if (engine::Scenes::CurrentName() != SceneNames::Stage) Load(SceneNames::Stage);
        bool isReady = false;
        engine::Subscription ready = StageDataSource::StartSongEvent.Add([&] { isReady = true; });
        PassUntil("the chart", [&] { return isReady; });
        ready.Stop();
        // The misses go first, so they don't break the combo of the hits that follow. A good hit
        // gets 100 as its last argument, which the end screen counts as early.
        StageDataSource::UpdateScore(NoteHitType::Miss, miss, 0);
        StageDataSource::UpdateScore(NoteHitType::Good, good, 100);
        StageDataSource::UpdateScore(NoteHitType::Perfect, perfect, 0);
        Load(SceneNames::EndScreen);
    }
    void AwaitButtons() {
        PassUntil("the buttons", [] { return engine::ObjectLoop::Find<EndScreenUIManager>()->AcceptInput(); });
        Pass(1100ms);
    }
    void AwaitScene(const char* scene) {
        PassUntil(scene, [&] { return engine::Scenes::CurrentName() == scene; });
    }

    static int Saved(const char* key) { return SaveManager::LoadValue(key, 0, SaveManager::GetChartMenuSaveKey(Uuid)); }
    static std::string Written(const char* label) { return engine::ObjectLoop::FindByPath(label)->Find<engine::Label>()->PlainText(); }
    /// White letters look white there.
    bool IsBright(const char* path) {
        const engine::Bitmap picture = Look();
        const glm::ivec2 middle = HeadlessGame::PlaceOf(path);
        for (int y = middle.y - 30; y < middle.y + 30; ++y)
            for (int x = middle.x - 50; x < middle.x + 50; ++x)
                if (picture.At(x, y).R > 230) return true;
        return false;
    }
    static bool IsShown(const char* path) { return engine::ObjectLoop::FindByPath(path)->IsActive(); }

    // SetUp hands this pointer to the chart menu, so a test can still change the chart before
    // Finish plays it, as the one with broken content does.
    std::shared_ptr<ChartMenuJsonData> Data = std::make_shared<ChartMenuJsonData>();
};

} // namespace

TEST_F(EndScreenTest, TheRecordIsOnTheDiskBeforeThePlayIsCelebrated) {
    Load(SceneNames::Stage);
    AwaitStart();
    Fingers fingers;
    for (int i = 0; i < Notes; ++i)
        if (i != 3) std::ranges::copy(TapOf(i % 2 ? LeftTop : RightBottom, 1000 + i * 150), std::back_inserter(fingers));
    bool hasEnded = false;
    StageDataSource::EndSongEvent.Add([&] { hasEnded = true; });
    Perform(fingers, 4200);
    PassUntil("the song's end", [&] { return hasEnded; });

    auto file = ReadSaveFile(); // all that would be left if the game died now
    const auto saved = [&](const char* key) { return file.GetValue<int>(fmt::format("ChartMenu-{}-{}", Uuid, key), 0); };
    // Nineteen perfect notes of twenty make 1,000,000 × 19 / 20 = 950,000. Sixteen notes follow
    // the missed one, and the first of them is lost to the combo, which leaves 15.
    EXPECT_EQ(saved("HighestScore"), 950000);
    EXPECT_EQ(saved("HighestCombo"), 15); // the note after the missed one came before the miss was certain
    EXPECT_EQ(saved("HighestPerfect"), 19);
    EXPECT_EQ(saved("PlayTime"), 1);
    const int keys = file.GetValue<int>("PlayerData-MemoryKey", 0);
    EXPECT_EQ(keys, KeyCalculator::CalculateKey(1, StageDataSource::Evaluation(), 5, 9.6f, false, false));
    EXPECT_TRUE(std::ranges::any_of(file.GetKeys(), [](const std::string& key) { return key.contains(PlayerData::ALL_TIME_RATING_KEY); }));

    AwaitScene(SceneNames::EndScreen);
    EXPECT_EQ(Written("EndScreen/KeyText"), "0"); // until they are seen coming
    AwaitButtons();
    EXPECT_EQ(Saved("PlayTime"), 1); // not again
    EXPECT_EQ(Written("EndScreen/KeyText"), std::to_string(keys));
    EXPECT_EQ(Written("SongName"), "Night Train");
    GameTest::Tap("ReturnButton");
    AwaitScene(SceneNames::StartMenu);
    EXPECT_EQ(ReadSaveFile().GetValue<int>("PlayerData-MemoryKey", 0), PlayerData::MemoryKey());
}

TEST_F(EndScreenTest, EachPlayCountsForWhatItWasWorth) {
    // Each row builds on the records of the rows above it, so their order matters. A perfect note
    // brings 50,000 and a good one 35,000: 19 perfect and one good make 950,000 + 35,000 =
    // 985,000. Equalling the best score earns NEW BEST again, as the last row shows.
    const struct {
        int Perfect, Good, Miss;
        const char *Score, *Grade;
        // The highest numbers of perfect and good hits are kept apart and may come from different
        // plays: after the third row both are 20. A play graded F doesn't count as passed.
        int HighestScore, HighestPerfect, HighestGood, PassedPlays;
        std::set<std::string> Tags;
        const char* Early;
        // The numbers fit the square of the score's share: 700,000 gives 0.7² = 0.49, and
        // 1,000,000 adds the missing 0.51, both counted twice because the all-time and the recent
        // plays gain alike. 970,000 gives 0.9409, which lowers the recent ones alone by 0.0591
        // until the next full score brings that back.
        float RatingChange; // in parts of what the chart is worth, for the best plays of all time and for the recent ones together
    } plays[] = {
        {0, 0, 20, "0000000", "F", 0, 0, 0, 0, {}, "", 0},
        {0, 20, 0, "0700000", "C", 700000, 0, 20, 1, {"NEW BEST", "FULL COMBO"}, "early\n20", 2 * 0.49f},
        {20, 0, 0, "1000000", "SS", 1000000, 20, 20, 2, {"NEW BEST", "FULL COMBO", "ALL PERFECT"}, "", 2 * 0.51f},
        {19, 1, 0, "0985000", "S", 1000000, 20, 20, 3, {"FULL COMBO"}, "early\n1", 0},        // good enough not to lower the recent ones
        {18, 2, 0, "0970000", "S", 1000000, 20, 20, 4, {"FULL COMBO"}, "early\n2", -0.0591f}, // not any more
        {20, 0, 0, "1000000", "SS", 1000000, 20, 20, 5, {"NEW BEST", "FULL COMBO", "ALL PERFECT"}, "", 0.0591f},
    };
    int keys = 0;
    for (const auto& play : plays) {
        SCOPED_TRACE(fmt::format("{} perfect, {} good, {} missed", play.Perfect, play.Good, play.Miss));
        // The first round has no end screen to leave yet, and Finish loads the stage itself.
        if (&play != plays) {
            GameTest::Tap("RetryButton");
            AwaitScene(SceneNames::Stage);
        }
        Finish(play.Perfect, play.Good, play.Miss);
        AwaitButtons();
        Pass(1s);
        EXPECT_EQ(Written("ScoreText"), play.Score);
        EXPECT_EQ(Written("EvaluationText"), play.Grade);
        EXPECT_EQ(Written("EarlyCountAnimation"), play.Early);
        const float change = play.RatingChange * SongPackAchievementInformationInstance::GetChartMaxRating(Uuid) / 40;
        EXPECT_EQ(Written("RatingHexagonAnimation"), change == 0 ? "" : fmt::format("rating\n{:+.3f}", change));
        // Who never passed it sees its place through a broken signal.
        EXPECT_EQ(engine::ObjectLoop::FindByPath("Background/Layer1")->Get<DigitalGlitchSpriteController>()->GrayScale,
                  play.PassedPlays ? 0 : 0.8f);
        std::set<std::string> tags;
        for (const auto& tag : engine::ObjectLoop::FindAll<EndScreenSpecialTextTagAnimation>())
            tags.insert(tag->Object().Find<engine::Label>()->Text());
        EXPECT_EQ(tags, play.Tags);

        EXPECT_EQ(Saved("HighestScore"), play.HighestScore);
        EXPECT_EQ(Saved("HighestPerfect"), play.HighestPerfect);
        EXPECT_EQ(Saved("HighestGood"), play.HighestGood);
        EXPECT_EQ(Saved("PlayTime"), play.PassedPlays);
        EXPECT_EQ(PlayerData::GetChartNamePlayTime("hard"), play.PassedPlays);
        // A difficulty of 9.6 is counted under 9, as the fraction is cut off.
        EXPECT_EQ(PlayerData::GetDifficultyPlayTime(9), play.PassedPlays);
        // The keys add up over the rounds, and the failed play is included with 0 passed plays.
        // For a passed play the count already contains the play itself.
        keys +=
            KeyCalculator::CalculateKey(play.PassedPlays, StageDataSource::Evaluation(), 5, 9.6f, play.Miss == 0, play.Perfect == Notes);
        EXPECT_EQ(PlayerData::MemoryKey(), keys);
    }
}

TEST_F(EndScreenTest, ANewPlayerIsToldAboutItOnceAndGetsTheFirstKeys) {
    FramesPerSecond = 10;
    PlayerData::SetUserFinishedTutorial(false);
    // One good hit gives the early count something to show, and with 19 misses the play is still
    // graded F.
    Finish(0, 1, Notes - 1);
    const auto manager = engine::ObjectLoop::Find<EndScreenUIManager>();
    int taps = 0;
    // The first line gets six seconds and the later ones three, and the loop ends as soon as the
    // buttons work. The count goes up after the wait, so the checks see the first line as 0.
    for (Pass(6s); !manager->AcceptInput(); Pass(3s), ++taps) {
        // During the first seven lines the results have to stay readable, while the player's name
        // is dim throughout.
        if (taps < 7) // neither dark nor covered
            for (const char* told : {"PerfectCountAnimation", "EarlyCountAnimation", "ScoreText", "EndScreen/KeyText"})
                EXPECT_TRUE(IsBright(told)) << told << taps;
        EXPECT_FALSE(IsBright("RightSideMenu/PlayerNameText"));
        TapAt({900, 700}); // one for each line
    }
    EXPECT_EQ(taps, 10);
    EXPECT_TRUE(PlayerData::UserFinishedTutorial());
    EXPECT_EQ(PlayerData::MemoryKey(), 100 + KeyCalculator::CalculateKey(0, StageScoreCalculator::Evaluation::F, 5, 9.6f, false, false));
    Pass(2s);
    GameTest::Tap("RetryButton");
    AwaitScene(SceneNames::Stage);
    // A second failed play shows that the talk depends on the finished tutorial and not on the
    // result.
    Finish(0, 0, Notes);
    AwaitButtons(); // without a tap
}

TEST_F(EndScreenTest, BrokenContentKeepsNobodyHere) {
    FramesPerSecond = 10;
    // The chart asks for an action and a story that can't be had. Both have to end in a reported
    // error, after which the player still gets to the menu.
    Data->EndSongAction = std::make_shared<EndSongActionContainer>();
    Data->EndSongAction->OnFinish = {{"dance", {}}};
    Data->OnFinishPlayStoryBoardTrigger = std::make_shared<UIStoryBoardConditionTrigger>();
    Data->OnFinishPlayStoryBoardTrigger->StoryBoardName = "Lost.json";
    Finish(Notes, 0, 0);
    ExpectError("dance");
    AwaitButtons();
    EXPECT_FALSE(engine::ObjectLoop::FindByPath("RetryButton")->IsActive()); // first the story
    ExpectError("Lost");
    // The way back leads through the story first; as that fails, a notice has to be closed before
    // the menu comes.
    GameTest::Tap("ReturnButton");
    GameTest::Tap("NoticeMenu/OkButton");
    AwaitScene(SceneNames::StartMenu);
}

TEST(EndSongActionTest, EachResultRunsTheListsBelowIt) {
    // The registration below lasts until the program ends, so the string it writes to has to last
    // as long.
    static std::string done;
    static const SerializedActionExecutor::Registration note{"note", [](const auto& action) { done += action.Argument("what"); }};
    const auto list = [](const char* what) { return ScriptedFunctions{{"note", {{"what", what}}}}; };
    EndSongActionContainer actions;
    actions.OnFinish = list("finish ");
    actions.OnFinishAboveCJudgement = list("C ");
    actions.OnFinishAboveBJudgement = list("B ");
    actions.OnFinishAboveAJudgement = list("A ");
    actions.OnFinishAboveSJudgement = list("S ");
    actions.OnFullCombo = list("combo ");
    actions.OnAllPerfect = list("perfect ");
    // 599,999 misses the C list by one point and 600,000 gets it, so the limit itself counts. A
    // higher grade also runs the lists of the lower ones, lowest first, and the combo lists come
    // after them.
    const struct {
        int Score;
        bool FullCombo, AllPerfect;
        const char* Done;
    } results[] = {{599999, false, false, "finish "},          {600000, false, false, "finish C "},
                   {850000, true, false, "finish C B combo "}, {900000, false, false, "finish C B A "},
                   {950000, false, false, "finish C B A S "},  {1000000, true, true, "finish C B A S combo perfect "}};
    for (const auto& result : results) {
        done.clear();
        actions.Execute(EndSongStatusContainer::GetStatus(0, result.Score, result.FullCombo, result.AllPerfect));
        EXPECT_EQ(done, result.Done) << result.Score;
    }
}

TEST_F(EndScreenTest, EachSongsSaveGoesToTheCloudUnlessAnotherPhoneHasPutItsOwnThere) {
    TestServer server;
    const ServerClient otherPhone{server.Address()};
    const auto player = otherPhone.Register("vask@night.example");
    const auto inCloud = [&] { return otherPhone.Ask("GET", player.Save(), "", player).Json(); };
    const std::string score = fmt::format("ChartMenu-{}-HighestScore", Uuid);
    engine::Internet::SetWay(engine::Reachability::LocalNetwork);
    HostedServices::Connect(server.Address(), "");
    // The game signs in with the token of the second client's player, so both act for one account.
    SaveManager::SaveSignInInformationToDisk(player.Refresh);
    FramesPerSecond = 10;
    LoadTitle();
    Finish(0, Notes, 0);
    AwaitButtons();
    engine::Json other = inCloud();
    EXPECT_EQ(other.value(score, 0), 700'000);

    const auto retry = [&] {
        GameTest::Tap("RetryButton");
        AwaitScene(SceneNames::Stage);
        Finish(Notes, 0, 0);
    };
    // The second play ends while the server is away, and its buttons have to come all the same.
    server.Stop();
    retry();
    AwaitButtons();
    Screenshot("end-cloud-not-reached");
    server.Start();
    // std::exchange puts the new serial into the save and returns the old one, which the upload
    // names as the save it replaces. From then on the serial known to the game is out of date.
    const std::string replaced = std::exchange(other["CloudSave-SerialKey"], "other");
    ASSERT_EQ(otherPhone.Upload(player, other.dump(), replaced).Status, 200);

    retry();
    PassUntil("the question", [] { return IsShown("DoubleChoiceMenu"); });
    Pass(1s);
    Screenshot("end-cloud-other-save");
    EXPECT_EQ(inCloud(), other);
    GameTest::Tap("DoubleChoiceMenu/ConfirmButton");
    PassUntil("both saves", [] { return IsShown("SaveFileMenu"); });
    Pass(1s);
    GameTest::Tap("SaveFileMenu/YesButton"); // this device's goes on
    Pass(1s);
    GameTest::Tap("DoubleChoiceMenu/ConfirmButton");
    Pass(1s);
    EXPECT_EQ(inCloud().value(score, 0), 1'000'000);
}

TEST_F(EndScreenTest, AQuestionAboutTheCloudThatComesAfterRetryIsAskedAfterTheNextSong) {
    TestServer server;
    const ServerClient otherPhone{server.Address()};
    const auto player = otherPhone.Register("vask@night.example");
    // The other phone saves first, so the game's upload meets a save it knows nothing of and
    // raises a question.
    ASSERT_EQ(otherPhone.Upload(player, R"({"CloudSave-SerialKey":"other"})", std::nullopt).Status, 200);
    engine::Internet::SetWay(engine::Reachability::LocalNetwork);
    HostedServices::Connect(server.Address(), "");
    SaveManager::SaveSignInInformationToDisk(player.Refresh);
    FramesPerSecond = 10;
    LoadTitle();
    {
        std::promise<void> made;
        const ServerLine line(server, [answered = made.get_future().share()](const std::string&, const auto& passOn) {
            // Calls stop here until the promise is kept; after that the wait returns at once, so
            // later calls aren't held up.
            answered.wait();
            return passOn();
        });
        // If the test leaves early, destroying the unkept promise also ends the wait, so no call
        // is left hanging.
        std::promise<void> answer = std::move(made); // goes before the line does, which waits for it
        Finish(0, Notes, 0);
        const auto screen = engine::ObjectLoop::Find<EndScreenUIManager>();
        PassUntil("the upload", [&] { return screen->AcceptInput(); });
        // The condition comes true the fifteenth time it is asked, about 1.5 seconds at ten frames
        // a second, which is longer than the 1.1 s in AwaitButtons.
        int frames = 15;
        PassUnanswered("the buttons", [&] { return --frames == 0; });
        // Retry is clicked before the answer is let through, so the question arrives when the end
        // screen is already being left.
        Find("RetryButton").Get<engine::Button>()->Click();
        answer.set_value();
        AwaitScene(SceneNames::Stage);
    }
    Finish(0, Notes, 0);
    EXPECT_FALSE(IsShown("DoubleChoiceMenu")); // it would have covered the song
    PassUntil("the question", [] { return IsShown("DoubleChoiceMenu"); });
}
