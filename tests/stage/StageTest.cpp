#include "tests/Allocations.h"
#include "tests/stage/StageGameTest.h"

#include "chart/ChartFileWriter.h"
#include "chart/ChartReaders.h"
#include "chart/EditorModeStageChart.h"
#include "chart/PlayModeNotes.h"
#include "chart/PlayModeStageChart.h"
#include "chart/StageChartParser.h"
#include "core/audio/AudioManager.h"
#include "core/catalogue/SongPackInformation.h"
#include "core/settings/PlayerSettingManager.h"
#include "editor/core/CharterHelper.h"
#include "engine/audio/AudioSource.h"
#include "engine/base/File.h"
#include "engine/graphics/Renderer.h"
#include "engine/input/Input.h"
#include "engine/object/ObjectLoop.h"
#include "engine/platform/App.h"
#include "engine/platform/Device.h"
#include "engine/platform/Window.h"
#include "engine/scene/Scenes.h"
#include "engine/ui/Image.h"
#include "engine/ui/Label.h"
#include "menus/selection/FinalCheckPointManager.h"
#include "stage/MobileInputPositionCalculator.h"
#include "stage/NoteControllers.h"
#include "stage/PreStageData.h"
#include "stage/StageCameras.h"
#include "stage/StageContinuousAudioPlayer.h"
#include "stage/StageDataSource.h"
#include "stage/StageMainCameraController.h"
#include "stage/StagePlayer.h"
#include "stage/StageTrailsManager.h"
#include "ui/GenericMenu.h"
#include "ui/NoticeMenu.h"

#include <bit>

using namespace QuorBrindlex;
using enum NotePosition;

namespace {

class StageTest : public StageGameTest {
protected:
    static std::string Written(const char* label) { return engine::ObjectLoop::FindByPath(label)->Get<engine::Label>()->Text(); }
    static double MusicTime() { return AudioManager::Instance->GetChannelTime(AudioChannel::Music) * 1000; }
    void Leave() {
        Load(SceneNames::StartMenu);
        Pass(1s);
    }
};

} // namespace

// --- Judgement -----------------------------------------------------------------------------------------------------------------------

TEST_F(StageTest, EachPressIsJudgedByItsOwnTimeAtEveryFrameRate) {
    const struct {
        int Late; // in milliseconds; early ones are negative
        NoteHitType Judgement;
    } presses[] = {{0, NoteHitType::Perfect},  {-68, NoteHitType::Perfect}, {-72, NoteHitType::Good},
                   {68, NoteHitType::Perfect}, {72, NoteHitType::Good},     {-138, NoteHitType::Good},
                   {-142, NoteHitType::Miss},  {138, NoteHitType::Good},    {142, NoteHitType::Miss}};
    std::string lines;
    Fingers fingers;
    for (std::size_t i = 0; i < std::size(presses); ++i) {
        lines += fmt::format("n short lc {}\n", double(i + 2) / 2);
        std::ranges::copy(TapOf(LeftCenter, double(i + 2) * 500 + presses[i].Late), std::back_inserter(fingers));
    }
    for (const int rate : {30, 60, 144}) {
        FramesPerSecond = rate;
        Play(lines, 8);
        std::vector<NoteHitType> judgements;
        StageDataSource::UpdateScoreEvent.Add([&](NoteHitType type, int) { judgements.push_back(type); });
        Perform(fingers, 5500);
        ASSERT_EQ(judgements.size(), std::size(presses));
        for (std::size_t i = 0; i < judgements.size(); ++i)
            EXPECT_EQ(judgements[i], presses[i].Judgement) << "pressed " << presses[i].Late << " ms late at " << rate << " frames a second";
        Leave();
    }
}

TEST_F(StageTest, TheSameFingersGetTheSameJudgementsWhateverTheFramesDo) {
    std::string lines =
        "n short rc 1.05\nn short rc 1.15\nn long rc 2 3\nn clong lb 2 2.5\nn catch lt 2\nn catch lt 2.1\nn catch lt 2.2\nn short lt 2.3\n"
        "n swipe out lc 3.2\nn swipe out lc 3.6\nn swipe in rc 3.2\nn long lc 4.1 4.2\nn clong lb 4 5\n"
        "n short lt rt 6\nn long rc 6 7\nn clong lc 6 7\nn short lb 6.2\nn catch rb 6.3\nn compound rt 6.5 7.2 3\nn clong lt 6.6 7\n";
    for (const int late : {0, 100, 200, 300, 400, 500}) lines += fmt::format("n short lc {}\n", 1 + late / 1000.);
    const Fingers careless = {{6100, Act::Down, LeftTop, 60},     {6130, Act::Up, LeftTop, 60},     // late: good
                              {5850, Act::Down, RightTop, 61},    {5890, Act::Up, RightTop, 61},    // far too early: a miss
                              {5990, Act::Down, RightCenter, 62}, {6920, Act::Up, RightCenter, 62}, // let go a little too early: good
                              {6000, Act::Down, LeftCenter, 63},  {6500, Act::Up, LeftCenter, 63},  // another finger takes over
                              {6520, Act::Down, LeftCenter, 64},  {6940, Act::Up, LeftCenter, 64},  {6480, Act::Down, RightTop, 65},
                              {6490, Act::Up, RightTop, 65}, // before its time, and three that count
                              {6510, Act::Down, RightTop, 66},    {6520, Act::Up, RightTop, 66},    {6530, Act::Down, RightTop, 66},
                              {6900, Act::Up, RightTop, 66},      {7190, Act::Down, RightTop, 65},  {7210, Act::Up, RightTop, 65},
                              {6400, Act::Down, LeftTop, 67},     {7050, Act::Up, LeftTop, 67}}; // rests there: perfect
    const struct {
        const char* Name;
        int FramesPerSecond;
        std::vector<double> Stalls;
    } plays[] = {{"60 frames a second", 60, {}},
                 {"30 frames a second", 30, {}},
                 {"120 frames a second", 120, {}},
                 {"stalls on the notes", 60, {950, 1250, 1950, 2400, 3150, 3500, 3950, 4850, 5800, 6150, 6850}},
                 {"stalls between them", 120, {1080, 1900, 2880, 3380, 4100, 4500, 5990, 6450, 6760, 7000}},
                 {"a frame a second", 1, {}}};
    PlayerSettingManager::SetPlayerSetting(PlayerSettingOption::NoteSpeed, 10.f); // notes come and go within the longest frames
    for (const auto& play : plays) {
        SCOPED_TRACE(play.Name);
        FramesPerSecond = play.FramesPerSecond;
        Play(lines, 9);
        auto notes = StageDataSource::CurrentPlayModeChart()->NoteHashSet;
        std::erase_if(notes, [](const auto& note) { return note->HitTimeInMillieSecond() >= 6000; });
        Fingers fingers = PerfectHands(notes);
        constexpr double uneven[] = {37, -58, 12, 60, -60, -21, 44};
        for (Finger& finger : fingers) finger.Time += uneven[std::size_t(finger.Number) % std::size(uneven)];
        std::ranges::copy(careless, std::back_inserter(fingers));
        Perform(fingers, 7500, play.Stalls);
        EXPECT_EQ(Judged(), (Counts{31, 2, 3}));
        EXPECT_EQ(StageDataSource::GoodJudgementEarlyCount(), 1);
        Leave();
    }
}

TEST_F(StageTest, AWholeSongEndsWithWhatItsPressesEarned) {
    using Evaluation = StageScoreCalculator::Evaluation;
    const struct {
        const char* Name;
        std::vector<int> Late; // of each press, in turn; none for no press at all
        Counts Judgements;
        int Score, Combo, Early;
        Evaluation Grade;
        int Keys;
        const char* Status; // of the run
    } plays[] = {{"perfect", {0, -30, 30}, {10, 0, 0}, 1000000, 10, 0, Evaluation::SS, 302, ""},
                 {"late", {100}, {0, 10, 0}, 700000, 10, 0, Evaluation::C, 169, "<b>All Perfect</b> Lost"},
                 {"early", {-100}, {0, 10, 0}, 700000, 10, 10, Evaluation::C, 169, "<b>All Perfect</b> Lost"},
                 {"one good in five", {0, 0, 0, 0, -100}, {8, 2, 0}, 939999, 10, 2, Evaluation::A, 223, "<b>All Perfect</b> Lost"},
                 {"missed", {}, {0, 0, 10}, 0, 0, 0, Evaluation::F, 28, "<b>Full Combo</b> Lost"}};
    std::string lines;
    for (int i = 0; i < 10; ++i) lines += fmt::format("n short {} {}\n", i % 2 ? "lt" : "rb", 1 + i * 0.25);
    FramesPerSecond = 30;
    for (const auto& play : plays) {
        SCOPED_TRACE(play.Name);
        Play(lines, 4);
        Fingers fingers;
        for (std::size_t i = 0; i < 10 && !play.Late.empty(); ++i)
            std::ranges::copy(TapOf(i % 2 ? LeftTop : RightBottom, 1000 + double(i) * 250 + play.Late[i % play.Late.size()]),
                              std::back_inserter(fingers));
        Perform(fingers, 3600);
        EXPECT_EQ(Written("ComoboText"), fmt::format("{:04}", play.Combo));
        EXPECT_EQ(Written("ScoreText"), fmt::format("{:07}", play.Score));
        EXPECT_EQ(Written("StatusBreakText"), play.Status);

        PassUntil("the end", [] { return engine::Scenes::CurrentName() == SceneNames::StartMenu; });
        EXPECT_EQ(Judged(), play.Judgements); // the results outlive the stage
        EXPECT_EQ(StageDataSource::CurrentScore(), play.Score);
        EXPECT_EQ(StageDataSource::Evaluation(), play.Grade);
        EXPECT_EQ(StageDataSource::CurrentHighestCombo(), play.Combo);
        EXPECT_EQ(StageDataSource::GoodJudgementEarlyCount(), play.Early);
        EXPECT_EQ(StageDataSource::GoodJudgementLateCount(), play.Judgements[1] - play.Early);
        const int all = StageDataSource::MaxCombo();
        EXPECT_EQ(KeyCalculator::CalculateKey(0, StageDataSource::Evaluation(), 150, 12, StageDataSource::CurrentCombo() == all,
                                              play.Judgements[0] == all),
                  play.Keys);
    }
}

TEST_F(StageTest, EachKindOfNoteHasItsWayToBeHit) {
    Play("n catch lt 1\nn swipe out lc 2\nn swipe in rc 3\nn long rt 4 5\nn clong lb 6 7\nn compound rb 8 9 3\nn short lc 10\n", 12);
    const auto stroke = [](NotePosition trail, double time, float way) {
        Fingers all{{time - 30, Act::Down, trail, 0, -way}};
        for (int step = 1; step <= 6; ++step) all.push_back({time - 30 + step * 10, Act::Move, trail, 0, way * (float(step) / 3 - 1)});
        all.push_back({time + 40, Act::Up, trail, 0, way});
        return all;
    };
    Perform({{500, Act::Down, LeftTop}, {1100, Act::Up, LeftTop}}, 1200); // a finger that is there catches
    EXPECT_EQ(Judged(), (Counts{1, 0, 0}));
    Perform(stroke(LeftCenter, 2000, 0.6f), 2100);
    EXPECT_EQ(Judged(), (Counts{2, 0, 0}));
    Perform(stroke(RightCenter, 3000, 0.6f), 3100); // the wrong way
    EXPECT_EQ(Judged(), (Counts{2, 0, 0}));
    SongTo(3300);
    EXPECT_EQ(Judged(), (Counts{2, 0, 1}));
    Perform({{4000, Act::Down, RightTop}, {4500, Act::Up, RightTop}}, 4600); // too early, but never a miss
    EXPECT_EQ(Judged(), (Counts{3, 1, 1}));
    Perform({{4700, Act::Down, LeftBottom}, {7050, Act::Up, LeftBottom}}, 7100);
    EXPECT_EQ(Judged(), (Counts{5, 1, 1}));
    Tap(RightBottom, 8100);
    const auto filled = [] {
        return engine::ObjectLoop::Find<PlayModeCompoundNoteController>()->Object().FindByPath("Overlay")->Scale().z;
    };
    SongTo(8250);
    EXPECT_NEAR(filled(), 1 / 3.f, 0.01f); // so the player sees how many are left
    Tap(RightBottom, 8300);
    SongTo(9100); // two of three taps make the rest good
    EXPECT_EQ(Judged(), (Counts{7, 2, 1}));
    SongTo(10300);
    EXPECT_EQ(Judged(), (Counts{7, 2, 2}));
    EXPECT_EQ(StageDataSource::CurrentCombo(), 0);
    EXPECT_EQ(StageDataSource::CurrentHighestCombo(), 7);
}

TEST_F(StageTest, SeveralFingersAndTrailsDontGetInEachOthersWay) {
    Play("n short lc 1\nn short lc 1.2\nn short lc 1.6\nn catch lt 3\nn catch lc 3.1\nn catch lb 3.2\nn short lb 3.3\nn catch rt 4.1\nn "
         "catch rt 4.4\n",
         6);
    int presses = 0;
    StagePlayer::KeyDownEvent.Add([&] { ++presses; });
    // A second finger presses a trail that the first still holds; the first note of a trail takes the press, however near the next is.
    Perform({{1000, Act::Down, LeftCenter, 1},
             {1200, Act::Down, LeftCenter, 2},
             {1300, Act::Up, LeftCenter, 1},
             {1400, Act::Up, LeftCenter, 2}},
            1450);
    EXPECT_EQ(Judged(), (Counts{2, 0, 0}));
    EXPECT_EQ(presses, 2);
    SongTo(2000);
    EXPECT_EQ(Judged(), (Counts{2, 0, 1}));
    // One finger wipes over three trails: it catches, but it presses only where it came down.
    Perform({{2950, Act::Down, LeftTop}, {3060, Act::Move, LeftCenter}, {3160, Act::Move, LeftBottom}, {3500, Act::Up, LeftBottom}}, 3600);
    EXPECT_EQ(Judged(), (Counts{5, 0, 2}));
    EXPECT_EQ(presses, 3);
    // It also has those that it reaches late.
    Perform({{4200, Act::Down, RightCenter}, {4190 + 100, Act::Move, RightTop}, {4600, Act::Up, RightTop}}, 4700);
    EXPECT_EQ(Judged(), (Counts{7, 0, 2}));
}

TEST_F(StageTest, OfTwoNotesOnATrailTheEarlierTakesThePressAlsoWhenTheSlowerWasSeenFirst) {
    Play("define notespeed slow 0:0.3\nn short lc 2\nn short lc 2.25:slow\n", 4);
    Perform(TapOf(LeftCenter, 2000), 2200);
    EXPECT_EQ(Judged(), (Counts{1, 0, 0}));
    Perform(TapOf(LeftCenter, 2250), 2400);
    EXPECT_EQ(Judged(), (Counts{2, 0, 0}));
}

TEST_F(StageTest, AWrongTapInAFastRunCostsNoOtherNotes) {
    constexpr int notes = 12;
    const struct {
        NotePosition Trail;
        const char* Name;
        int Gap, Late; // from note to note, and of each press
        bool IsTooMany;
    } runs[] = {{LeftTop, "lt", 165, 20, false},
                {RightTop, "rt", 165, 20, true},
                {LeftBottom, "lb", 250, -60, false},
                {RightBottom, "rb", 250, -60, true}};
    std::string lines;
    Fingers fingers;
    for (const auto& run : runs)
        for (int i = 0; i < notes; ++i) {
            const int time = 1000 + i * run.Gap;
            lines += fmt::format("n short {} {}\n", run.Name, time / 1000.);
            const bool isWrong = i == 2;
            if (!isWrong || run.IsTooMany)
                std::ranges::copy(TapOf(run.Trail, time + run.Late, int(fingers.size())), std::back_inserter(fingers));
            if (isWrong && run.IsTooMany)
                std::ranges::copy(TapOf(run.Trail, time + run.Late + 3, int(fingers.size())), std::back_inserter(fingers));
        }
    Play(lines, 5);
    Perform(fingers, 4300);
    EXPECT_EQ(Judged(), (Counts{4 * notes - 2, 0, 2}));
}

TEST_F(StageTest, AFingerBetweenTwoTrailsPlaysTheNoteThatIsDue) {
    // Both at once are one press. A note that takes any press leaves the others theirs.
    std::string lines = "n short lt lc 3\nn compound lt 3.5 4.8 2\nn short lc 4\nn short lc 4.3\nn short lc 4.6\n";
    for (int i = 0; i < 8; ++i) lines += fmt::format("n short {} {}\n", i % 2 ? "lt" : "lc", 1 + i * 0.165);
    Play(lines, 5);
    const glm::vec2 between = (PlaceOf(LeftTop) + PlaceOf(LeftCenter)) / 2.f;
    ASSERT_EQ(std::popcount(MobileInputPositionCalculator::MobileInputToPosititions(between)), 2);
    const auto tap = [&](double time) {
        SongTo(time - 1000. / FramesPerSecond);
        Press(between);
        Frame();
        Release();
    };
    for (int i = 0; i < 8; ++i) tap(1000 + i * 165);
    for (const int time : {3000, 3840, 4000, 4300, 4600}) tap(time); // one is for the compound note alone
    SongTo(4900);
    EXPECT_EQ(Judged(), (Counts{15, 0, 0}));
}

TEST_F(StageTest, TouchesAloneMakeAPerfectPlayOfAHardChart) {
    FramesPerSecond = 120;
    LoadTitle();
    engine::Start([](this auto) -> Task<> {
        co_await SongPackResourceManager::Instance->LoadAsync();
        co_await SongMenuResourceManager::Instance->LoadAsync();
        for (const auto& song : SongMenuResourceManager::Instance->CurrentList)
            for (std::size_t i = 0; i < song->CurrentList.size(); ++i)
                if (song->Name() == "Ember Lattice" && song->CurrentList[i]->Name() == "hard")
                    co_return co_await FinalCheckPointManager::PlayAsync(song, int(i));
    }());
    PassUntil("the stage", [] { return engine::Scenes::CurrentName() == SceneNames::Stage; });
    PassUntil("the chart", [] { return !StageDataSource::CurrentChartHasError(); });
    const Fingers fingers = PerfectHands(StageDataSource::CurrentPlayModeChart()->NoteHashSet);
    AwaitStart();
    int misses = 0;
    StageDataSource::UpdateScoreEvent.Add([&](NoteHitType type, int) {
        if (type != NoteHitType::Perfect && ++misses < 9) ADD_FAILURE() << engine::NameOf(type) << " at " << SongTime() << " ms";
    });
    Perform(fingers, StageDataSource::TotalSongLengthInMillieSecond() - 500);
    EXPECT_EQ(StageDataSource::CurrentScore(), 1000000);
    EXPECT_EQ(StageDataSource::CurrentCombo(), StageDataSource::MaxCombo());
}

// --- Pauses and time -----------------------------------------------------------------------------------------------------------------

TEST_F(StageTest, APauseHoldsTheSong) {
    Play("n long lc 2 3\nn long rc 4 5\nn long lt 6 7\n", 9);
    // Who holds the note again before the count-down ends goes on holding; who doesn't has let go.
    Perform({{2000, Act::Down, LeftCenter}}, 2500);
    EXPECT_TRUE(engine::Window::IsKeptAwake());
    Strike(engine::Key::Escape);
    const int paused = StageDataSource::SongPosInMillieSecond();
    Release();
    Pass(5s);
    EXPECT_FALSE(engine::Window::IsKeptAwake()); // whoever has put the phone away finds it dark
    GameTest::Tap("ResumeButton");
    Pass(1s);
    Press(PlaceOf(LeftCenter));
    PassUntil("the count-down", [] { return !StageDataSource::SongIsPaused(); });
    EXPECT_NEAR(StageDataSource::SongPosInMillieSecond(), paused, 1);
    Perform({{3050, Act::Up, LeftCenter}}, 3100);
    EXPECT_EQ(Judged(), (Counts{2, 0, 0}));

    Perform({{4000, Act::Down, RightCenter}}, 4500);
    engine::App::SetFocused(false); // another window comes to the front, and takes the fingers with it
    engine::Input::Feed({.What = engine::InputEvent::Kind::LetGo, .Time = engine::Clock::ReadRealTime()});
    Pass(2s);
    EXPECT_TRUE(StageDataSource::SongIsPaused());
    engine::App::SetFocused(true);
    Pass(1s);
    EXPECT_TRUE(StageDataSource::SongIsPaused()); // until the player says so
    GameTest::Tap("ResumeButton");
    PassUntil("the count-down", [] { return !StageDataSource::SongIsPaused(); });
    SongTo(5100);
    EXPECT_EQ(Judged(), (Counts{3, 1, 0}));

    // No skip, no change.
    GameTest::Tap("SkipButton");
    Pass(1s); // it doesn't answer while it opens
    GameTest::Tap("DenyButton");
    Pass(2s);
    EXPECT_TRUE(StageDataSource::SongIsPaused());
    PassUntil("the count-down", [] { return !StageDataSource::SongIsPaused(); });
    EXPECT_NEAR(SongTime(), 5100, 100);
}

TEST_F(StageTest, TheSongWaitsForItsPlayer) {
    const auto leave = [this](bool asOnPhones) {
        if (asOnPhones) { // no frame comes until the game is shown again
            engine::App::SetPaused(true);
            engine::Clock::StepByHand(60);
            engine::App::SetPaused(false);
        } else {
            engine::App::SetFocused(false);
            Pass(10s);
            EXPECT_TRUE(StageDataSource::SongIsPaused());
            engine::App::SetFocused(true);
        }
        Pass(2s);
        EXPECT_TRUE(StageDataSource::SongIsPaused()); // all is counted anew
    };
    for (const bool asOnPhones : {false, true}) {
        Request("section offset:0 bpm:60\nn short lc 1\n", 6);
        Load(SceneNames::Stage);
        leave(asOnPhones); // before anything is counted
        leave(asOnPhones);
        AwaitStart();
        Strike(engine::Key::Escape);
        Pass(1s);
        GameTest::Tap("ResumeButton");
        leave(asOnPhones); // while the menu closes
        Pass(800ms);       // "1"
        leave(asOnPhones);
        PassUntil("the count-down", [] { return !StageDataSource::SongIsPaused(); });
        Leave();
    }
}

TEST_F(StageTest, NoSongRunsBelowAMessage) {
    Play("", 6);
    const auto tell = [this] {
        engine::Start(NoticeMenu::DisplayAsync("It comes late."));
        Pass(3s);
        EXPECT_TRUE(StageDataSource::SongIsPaused());
        GameTest::Tap("OkButton");
        Pass(1s);
    };
    SongTo(1000);
    tell();
    GameTest::Tap("ResumeButton");
    Pass(2s);
    tell(); // it hides the end of the count-down
    EXPECT_NEAR(StageDataSource::SongPosInMillieSecond(), 1000, 60);
    GameTest::Tap("ResumeButton");
    PassUntil("the count-down", [] { return !StageDataSource::SongIsPaused(); });
    Pass(500ms);
    EXPECT_FALSE(StageDataSource::SongIsPaused());
}

TEST_F(StageTest, ATouchThatAButtonTookPlaysNoNote) {
    Play("n short rt 1\nn short rc 1\nn short rt 3\n", 5);
    int presses = 0;
    StagePlayer::KeyDownEvent.Add([&] { ++presses; });
    SongTo(880);
    GameTest::Tap("PauseButton");
    EXPECT_TRUE(StageDataSource::SongIsPaused());
    EXPECT_EQ(Judged(), (Counts{0, 0, 0}));
    EXPECT_EQ(presses, 0);
    TapAt(HeadlessGame::PlaceOf("PauseButton")); // it lies below the menu, and a trail's field below both
    EXPECT_EQ(presses, 1);
}

TEST_F(StageTest, KeysPlayOnlyWhereNobodyCanTouchTheScreen) {
    engine::DeviceFacts device = engine::Device::Facts();
    for (const bool isPhone : {false, true}) {
        device.IsPhone = isPhone;
        engine::Device::Pretend(device);
        Play("n short lt rt 1\nn long lb 2 3\n", 5);
        SongTo(990);
        Press(engine::Key::W);
        Press(engine::Key::P);
        Pass(100ms);
        SongTo(1990);
        Press(engine::Key::F);
        SongTo(3100);
        EXPECT_EQ(Judged(), isPhone ? (Counts{0, 0, 4}) : (Counts{4, 0, 0}));
        for (const engine::Key key : {engine::Key::W, engine::Key::P, engine::Key::F}) Release(key);
        Leave();
    }
}

TEST_F(StageTest, NobodyPausesByMistake) {
    Request("section offset:0 bpm:60\nn short lc 1\n", 6);
    PlayerSettingManager::SetPlayerSetting(PlayerSettingOption::UseDoubleClickInStage, true);
    Load(SceneNames::Stage);
    Pass(2s);
    Strike(engine::Key::Escape); // before the start there is nothing to pause
    AwaitStart();
    SongTo(500);
    const auto& icon = *engine::ObjectLoop::FindByPath("PauseButton/Icon")->Get<engine::Image>();
    const auto usual = icon.Picture;
    GameTest::Tap("PauseButton");
    EXPECT_NE(icon.Picture, usual); // it says that it waits for a second tap
    Pass(800ms);
    EXPECT_EQ(icon.Picture, usual);
    GameTest::Tap("PauseButton");
    Pass(200ms);
    EXPECT_FALSE(StageDataSource::SongIsPaused());
    GameTest::Tap("PauseButton");
    EXPECT_TRUE(StageDataSource::SongIsPaused());
}

TEST_F(StageTest, AWayOutThatFailsLeavesTheMenu) {
    Request("section offset:0 bpm:60\nn short lc 1\n", 6);
    PreStageData request = PreStageDataHolder::Current();
    request.ReturnToScene = request.NextScene = "Nowhere";
    request.GoToEndScreenWhenEnd = false;
    request.EnableSkip = true;
    Play(request);
    const auto readNotice = [this] {
        PassUntil("the notice", [] { return IsShown("NoticeMenu"); });
        Pass(1s);
        GameTest::Tap("OkButton");
        Pass(1s);
    };
    Strike(engine::Key::Escape);
    Pass(1s);
    ExpectError("Nowhere");
    GameTest::Tap("ReturnButton");
    readNotice();
    GameTest::Tap("ResumeButton");
    PassUntil("the count-down", [] { return !StageDataSource::SongIsPaused(); });

    Pass(500ms);
    ExpectError("Nowhere");
    GameTest::Tap("SkipButton");
    Pass(1s);
    GameTest::Tap("DoubleChoiceMenu/ConfirmButton");
    readNotice();
    EXPECT_TRUE(StageDataSource::SongIsPaused());
    PassUntil("the count-down", [] { return !StageDataSource::SongIsPaused(); });
}

TEST_F(StageTest, MusicAndSongStayTogetherForThreeMinutesWithTenPauses) {
    Play("", 182);
    SongTo(1000);
    const auto distance = [&] { return MusicTime() - SongTime(); };
    const double first = distance();
    for (int pause = 1; pause <= 10; ++pause) {
        SongTo(pause * 17000 + pause * 7.3);
        if (pause % 2) {
            Strike(engine::Key::Escape);
            Pass(500ms + pause * 1ms);
        } else { // a call, half an hour long
            engine::App::SetPaused(true);
            engine::Clock::StepByHand(1800.123);
            engine::App::SetPaused(false);
            Pass(500ms);
        }
        GameTest::Tap("ResumeButton");
        PassUntil("the count-down", [] { return !StageDataSource::SongIsPaused(); });
        Pass(100ms);
        EXPECT_NEAR(distance(), first, 1) << "after pause " << pause;
    }
    SongTo(180000);
    EXPECT_NEAR(distance(), first, 1);
}

TEST_F(StageTest, TheMusicIsEarlyByThePlayersDelayAtEverySpeed) {
    const struct {
        float Speed, Delay;
    } settings[] = {{1, 0}, {10, 0.06f}, {10, 0.8f}, {8.3f, -0.2f}}; // the third one begins within the music
    for (const auto& setting : settings) {
        PlayerSettingManager::SetPlayerSetting(PlayerSettingOption::NoteSpeed, setting.Speed);
        PlayerSettingManager::SetPlayerSetting(PlayerSettingOption::DelayOffset, setting.Delay);
        Play("", 5);
        EXPECT_NEAR(SongTime(), -StageDataSource::AdvanceSpawnTimeInMillieSecond, 1);
        SongTo(1000);
        EXPECT_NEAR(MusicTime() - SongTime(), setting.Delay * 1000, 1) << "speed " << setting.Speed << ", delay " << setting.Delay;
        Leave();
    }
    EXPECT_EQ(StageDataSource::AdvanceSpawnTimeInMillieSecond, 669);
}

TEST_F(StageTest, TheLongestDelayTakesNoNoteFromTheEnd) {
    PlayerSettingManager::SetPlayerSetting(PlayerSettingOption::DelayOffset, 0.8f);
    Play("n short lc 1\nn short lc 2.7\n", 3);
    std::vector<int> perfectAtTheEnd;
    StageDataSource::EndSongEvent.Add([&] { perfectAtTheEnd.push_back(Judged()[0]); });
    Tap(LeftCenter, 1000);
    Tap(LeftCenter, 2700);
    PassUntil("the end", [] { return engine::Scenes::CurrentName() == SceneNames::StartMenu; });
    EXPECT_EQ(perfectAtTheEnd, std::vector{2});
}

// --- Ways out, and the editor --------------------------------------------------------------------------------------------------------

TEST_F(StageTest, WhatCantBePlayedLeadsBackWithANotice) {
    const struct {
        const char* Chart;
        int Seconds; // none for no music
        const char* Reason;
    } requests[] = {{"section offset:0 bpm:60\nn hop lc 1\n", 3, "n hop lc 1"},
                    {"section offset:0 bpm:60\nn short lc 1\na movecamera position 1 1 0 0 1 easelikeastone\n", 3,
                     "Not a valid Easing Type: easelikeastone"},
                    {"section offset:0 bpm:60\nn short lc 1\n", 0, "0 seconds #1.wav\" can't be read"}};
    for (const auto& request : requests) {
        SCOPED_TRACE(request.Chart);
        Request(request.Chart, request.Seconds);
        Load(SceneNames::Stage);
        PassUntil("the notice", &CommonMenu::IsShowing);
        EXPECT_TRUE(TextOf("NoticeMenu/InfoText").contains(request.Reason)) << TextOf("NoticeMenu/InfoText");
        Pass(1s); // it doesn't answer while it opens
        GameTest::Tap("OkButton");
        PassUntil("the way back", [] { return engine::Scenes::CurrentName() == SceneNames::StartMenu; });
        Pass(2s);
    }
}

TEST_F(StageTest, WhoCantGoOnAfterASongIsLedBack) {
    Request("section offset:0 bpm:60\nn short lc 1\n", 3);
    PreStageData request = PreStageDataHolder::Current();
    request.NextScene = "Nowhere";
    Play(request);
    ExpectError("Nowhere");
    PassUntil("the notice", &CommonMenu::IsShowing);
    Pass(1s);
    GameTest::Tap("OkButton");
    PassUntil("the way back", [] { return engine::Scenes::CurrentName() == SceneNames::StartMenu; });
}

TEST_F(StageTest, EveryKindOfLineIsPlayedAndWrittenBack) {
    const std::string elements = "\ndefine StoryBoardElement Text title\ndefine StoryBoardElement Image sky";
    std::string storyBoard = "section offset:-1 bpm:60000\n"
                             "a storyboard text title text hello@you 0 500\na storyboard image sky imageindex none.png 0 500\n";
    for (const char* element : {"text title", "image sky"}) {
        storyBoard += fmt::format(
            "a storyboard {0} layer ui 0 500\na storyboard {0} order 1 0 500\na storyboard {0} color 255_0_0_255 0 500 linear\n", element);
        for (const char* property :
             {"pivot_x", "pivot_y", "scale_x", "scale_y", "pos_x", "pos_y", "width", "height", "rot_x", "rot_y", "rot_z"})
            storyBoard += fmt::format("a storyboard {} {} 1.5 0 500 linear\n", element, property);
    }
    for (const char* property : {"fontindex", "style", "weight", "alignment"})
        storyBoard += fmt::format("a storyboard text title {} 1 0 500\n", property);
    for (const char* property : {"fontsize", "characterspacing", "wordspacing", "linespacing", "paragraphspacing"})
        storyBoard += fmt::format("a storyboard text title {} 30 0 500 linear\n", property);

    const std::string beforeStart = "section offset:-60000 bpm:60\na changeopacity Trail lt 0 1 0.5 linear\n",
                      section = "section offset:0 bpm:120 beat:no", beats = "\nbeat range 0:8 offset:0 bpm:120\nbeat single 0:5000",
                      unwritten = "\n; a remark\n/*\nn nonsense\n*/";
    std::string lines =
        "\nn short lt 1\nn catch lc 1.5\nn swipe In lb 2\nn swipe Out rb 2\nn long rc 3 4:fast\nn clong rt 3 4\nn compound lt 5 7 3";
    for (int beat = 0; const char* way : {"position", "abs_position", "angle", "abs_angle"})
        lines +=
            fmt::format("\na movecamera {0} {1} 1 1 2 3 linear\na movestage {0} {1} 1 1 2 3 linear\na s_movecamera {0} x {1} 1 1 linear\n"
                        "a s_movestage {0} y {1} 1 1 linear\na s_movetrail lt {0} z {1} 1 1 linear",
                        way, beat++);
    lines += "\na changestage own 4 1 easeoutback\na changeopacity Trail rb 4 1 0.5 linear\na changetrailscale width lt 2 4 1 linear\n"
             "a changetrailscale length lt 2 4 1 linear\na changecolor Trial 4 1 255_0_0_255 lt linear\n"
             "a changecolor hitbox_default 4 1 0_255_0_255 lb linear\na changecolor hitbox_pressed 4 1 0_255_0_255 lb linear\n"
             "a cameraeffect main blur 0.5 4 1 linear\na cameraeffect ui color 255_128_0_255 4 1 linear\na enableautohit 4 1\na "
             "disableinput 4 1";
    const std::string definitions =
        "\ndefine NoteSpeed fast 0:1 1000:2.5\ndefine StagePosition own 1,2,3 0,0,240 2.7,0,0 0,0,180 1.35,-2.35,0 0,0,120 "
        "-1.35,-2.35,0 0,0,60 -2.7,0,0 0,0,0 -1.35,2.35,0 0,0,300";
    const std::string written = beforeStart + storyBoard + section + lines + beats + elements + definitions;

    const auto file = Folder() / "chart.test.txt";
    const auto read = [&] {
        auto task = StageChartParser::ParseToEditorModeChart(std::make_shared<AsyncLocalChartFileAsyncReader>(file));
        PassUntil("the chart", [&] { return task.IsDone(); });
        return task.Take().first;
    };
    for (const std::string& text : {storyBoard + beforeStart + section + elements + beats + unwritten + lines + definitions, written}) {
        Request(text, 6); // an action that fails is logged, and fails the test
        Load(SceneNames::Stage);
        AwaitStart();
        SongTo(4500);
        Leave();
        const auto chart = read();
        ASSERT_TRUE(chart);
        auto saved = ChartFileWriter::WriteChartToDiskAsync(chart, file);
        PassUntil("the file", [&] { return saved.IsDone(); });
        saved.Take();
        EXPECT_EQ(engine::ReadFile(file), written);
    }
}

TEST_F(StageTest, TheEditorSeeksAndPlaysFromAnywhere) {
    Play("a movecamera position 1 1 0 0 1 linear\na changestage square 2 1 linear\nn short lc 1\nn short lc 6\n", 9);
    SongTo(1500);
    auto& stage = *engine::ObjectLoop::Find<StageDataSource>();
    // Both prepare the chart: one after the other, or the camera would move twice.
    engine::Start(stage.CharterAdjustPlaySongFromMillieSecond(5000, true));
    engine::Start(stage.ChaterPlayAsync());
    engine::Start(stage.ChaterPlayAsync());
    AwaitStart();
    EXPECT_EQ(StageMainCameraController::Instance->CameraPosition(), StageMainCameraController::INITIAL_POSITION + Vector3(0, 0, 1));
    EXPECT_EQ(StageTrailsManager::GetTrailPosition(LeftTop), Vector3(-1.35f, 1.35f, -2));
    EXPECT_NEAR(StageDataSource::SongPosInMillieSecond(), 5000 - StageDataSource::AdvanceSpawnTimeInMillieSecond, 20);
    EXPECT_EQ(Judged(), (Counts{0, 0, 0}));
    PassUntil("the music", [] { return MusicTime() > 5100; });
    EXPECT_NEAR(MusicTime() - StageDataSource::SongPosInMillieSecond(), 60, 1.5); // early by the usual delay
    PassUntil("the note", [] { return StageDataSource::SongPosInMillieSecond() > 6250; });
    EXPECT_EQ(Judged(), (Counts{0, 0, 1})); // the first one lies before

    // Upright trails hang straight above their hit boxes.
    StageTrailsManager::SetTrailPosition(StagePositionLibrary::Get("waterfall_6"));
    for (std::size_t i = 0; i < TrailCount; ++i)
        EXPECT_LT(glm::distance(StageTrailsManager::Generator[i]->WorldPosition(),
                                StageTrailsManager::HitBox[i]->WorldPosition() + glm::vec3(0, 25, 0)),
                  0.001f);
}

TEST_F(StageTest, APlayBeginsAsItsChartSays) {
    Play("a disableinput 2 2\na changeopacity Trail lt 1 0.6 0.5 linear\nn short lt 1.2\nn short lt 1.8\n"
         "define StagePosition classichexagon 1,2,3 0,0,240 2.7,0,0 0,0,180 1.35,-2.35,0 0,0,120 -1.35,-2.35,0 0,0,60 -2.7,0,0 0,0,0 "
         "-1.35,2.35,0 0,0,300\n",
         6);
    EXPECT_EQ(StageTrailsManager::GetTrailPosition(RightTop), Vector3(1, 2, 3)); // the chart's own
    const auto pattern = [] {
        return StageTrailsManager::Trail[std::size_t(LeftTop)]->FindByPath("TrailPatternRenderer")->Find<engine::Renderer>()->Color.A;
    };
    Perform({{1200, Act::Down, LeftTop}}, 1390);
    EXPECT_GT(pattern(), 0.1f);
    Perform({{1400, Act::Up, LeftTop}}, 1500); // while the action still runs
    EXPECT_EQ(pattern(), 0);

    // Stopped where touches don't count, and played again from the beginning.
    SongTo(2500);
    EXPECT_FALSE(StagePlayer::AllowHit);
    auto& stage = *engine::ObjectLoop::Find<StageDataSource>();
    engine::Start(stage.CharterAdjustPlaySongFromMillieSecond(0, true));
    Pass(500ms);
    EXPECT_EQ(Written("ScoreText"), "0000000");
    EXPECT_TRUE(StagePlayer::AllowHit);
}

TEST_F(StageTest, ATapInALongFrameMeansTheTrailWhereItWasSeen) {
    Play("n short lt 2\na changestage hide 2.05 0.01 linear\n", 4);
    constexpr double stall = 1950;
    Perform(TapOf(LeftTop, 2000), 2300, {&stall, 1});
    EXPECT_EQ(Judged(), (Counts{1, 0, 0}));
}

TEST_F(StageTest, AHoldThatPlayedItselfIsTheirsWhoTakeItOver) {
    Play("a enableautohit 0.5 1.45\nn long lt 1 2\n", 4);
    SongTo(2200);
    EXPECT_EQ(Judged(), (Counts{2, 0, 0})); // let go 50 ms before its end
}

TEST_F(StageTest, AHoldThatPlaysItselfWithinOneLongFrameIsWhole) {
    Play("a enableautohit 0.5 2\nn long lt 1 1.1\n", 4);
    constexpr double stall = 950;
    Perform({}, 1500, {&stall, 1});
    EXPECT_EQ(Judged(), (Counts{2, 0, 0}));
}

TEST_F(StageTest, StoryBoardsShrinkWithTheTrailsOnEveryScreen) {
    std::string lines;
    for (const char* layer : {"background", "main", "ui"})
        lines += fmt::format("define storyboardelement text {0}\na storyboard text {0} layer {0} 0 0\n"
                             "a storyboard text {0} pos_x 400 0 0 linear\na storyboard text {0} pos_y -400 0 0 linear\n",
                             layer);
    Play(lines, 5);
    SongTo(100);
    for (const glm::ivec2 size : {glm::ivec2{1920, 1080}, {2400, 1080}, {1440, 1080}})
        for (const bool isEdited : {false, true}) {
            engine::Window::SetSize(size);
            for (const auto& part : engine::ObjectLoop::FindAll<IChartEditorSplitScreenModeController>())
                part->EnableChartEditorSplitScreenMode(isEdited);
            Pass(50ms);
            const glm::vec4 frame = MobileInputPositionCalculator::MainCam->Viewport;
            const glm::vec2 expected =
                glm::vec2(size) * (glm::vec2(frame.x, frame.y) + glm::vec2(0.75f, 50.f / 900) * glm::vec2(frame.z, frame.w));
            for (const char* layer : {"BackgroundLayer", "MainLayer", "UILayer"})
                EXPECT_LT(glm::distance(HeadlessGame::PlaceOf(std::string(layer) + "/TextElement"), expected), 1)
                    << layer << " at " << size.x << (isEdited ? ", edited" : "");
        }
}

TEST_F(StageTest, ATabletShowsAlsoWhatReachesAboveItsFrame) {
    engine::Window::SetSize({1440, 1080});
    Play("a movestage position 0 0.1 0 0 -3 linear\n", 3);
    SongTo(200);
    const glm::ivec2 hitBox = PlaceOf(LeftTop);
    ASSERT_GT(MobileInputPositionCalculator::MainCam->ToViewport(hitBox).y, 1);
    EXPECT_GT(Look().At(hitBox.x, hitBox.y).G, 100);
}

TEST_F(StageTest, AHoldThatBeginsWhileAnotherOneFadesIsHeard) {
    Play("", 3);
    auto& sounds = *StageDataSource::ContinuousHoldNoteSFXAudioSource;
    sounds.PlayContinuousSFX("first");
    Pass(100ms);
    sounds.StopContinuousSFX("first");
    Pass(80ms);
    sounds.StopContinuousSFX("first"); // let go, and then removed
    Pass(40ms);
    sounds.PlayContinuousSFX("second");
    const auto source = sounds.Object().Find<engine::AudioSource>();
    const float volume = source->Volume();
    EXPECT_GT(volume, 0);
    Pass(200ms);
    EXPECT_TRUE(source->IsPlaying());
    EXPECT_EQ(source->Volume(), volume);
}

TEST_F(StageTest, ImageEffectsLeaveTheLightOfHitsBesideTheTrails) {
    const auto brightness = [&] { // outside of the left hit box, where nothing lies below the sparks
        const engine::Bitmap seen = Look();
        const glm::ivec2 middle = PlaceOf(LeftCenter);
        int light = 0;
        for (int y = middle.y - 60; y < middle.y + 60; ++y)
            for (int x = middle.x - 90; x < middle.x - 30; ++x) light += seen.At(x, y).G;
        return light / (120 * 60);
    };
    CharterHelper::UseAutoHit = true;
    int plain = 0;
    for (const char* effect : {"", "a cameraeffect main contrast 1.01 0 0.1 linear\n"}) {
        Play(std::string(effect) + "n short lc 1\n", 3);
        SongTo(1050);
        if (!*effect) plain = brightness();
        else EXPECT_NEAR(brightness(), plain, plain / 4);
        Leave();
    }
    EXPECT_GT(plain, 30);
}

TEST_F(StageTest, SteadyPlayTakesNothingFromTheHeap) {
    std::string lines;
    for (int i = 1; i < 26; ++i) lines += fmt::format("n short lt rc {}\nn catch lb {}.5\nn long rb {}.2 {}.8\n", i, i, i, i);
    CharterHelper::UseAutoHit = true;
    Play(lines, 30);
    SongTo(15000); // all pools have grown by then
    EXPECT_EQ(CountAllocations([&] { Pass(5s); }), 0);
}
