#include "tests/Allocations.h"
#include "tests/GameTest.h"

#include "chart/NoteParser.h"
#include "chart/PlayModeStageChart.h"
#include "core/catalogue/ChartMenuInformation.h"
#include "core/settings/PlayerSettingManager.h"
#include "editor/core/CharterHelper.h"
#include "engine/base/File.h"
#include "engine/graphics/Camera.h"
#include "engine/scene/Scenes.h"
#include "stage/MobileInputPositionCalculator.h"
#include "stage/PreStageData.h"
#include "stage/StageDataSource.h"
#include "stage/StagePauseMenu.h"
#include "stage/StageTrailsManager.h"
#include "ui/GenericMenu.h"

using namespace QuorBrindlex;

namespace {

using Counts = std::array<int, 3>; // perfect, good, miss

/// Plays charts of a few lines on the real stage, with fingers.
class StageTest : public GameTest {
protected:
    StageTest() { FramesPerSecond = 500; } // fingers can be as exact as 2 ms

    void Play(const std::string& lines, int seconds) {
        if (engine::Scenes::CurrentName().empty()) {
            Load("PreloadScene");
            PassUntil("the title", [] { return engine::Scenes::CurrentName() == SceneNames::StartMenu; });
        }
        engine::WriteFileSafely(Folder() / "chart.test.txt", "section offset:0 bpm:60\n" + lines);
        engine::WriteFileSafely(Folder() / "audio.wav", Silence(seconds));
        PreStageData request;
        request.ReadChartMode = ReadChartMode::FromLocal;
        request.CurrentChartMenu = FakeChart();
        request.ChartLoadPath = (Folder() / "chart.test.txt").string();
        request.AudioLoadPath = (Folder() / "audio.wav").string();
        request.ReturnToScene = request.NextScene = SceneNames::StartMenu;
        request.GoToEndScreenWhenEnd = false;
        request.EnableSkip = true;
        engine::Start(PreStageDataHolder::SetDataAsync(request));
        Load(SceneNames::Stage);
        PassUntil("the song's start", [] { return !StageDataSource::SongIsPaused(); });
    }
    std::shared_ptr<ChartMenuInformation> FakeChart() {
        ExpectError("has not set Max Combo!");
        return CharterHelper::GetFakeCharterChartMenuInfo();
    }
    static std::string Silence(int seconds) {
        const auto number = [](std::uint32_t value, int bytes) { return std::string(reinterpret_cast<const char*>(&value), std::size_t(bytes)); };
        const std::uint32_t size = std::uint32_t(seconds) * 8000 * 2;
        return "RIFF" + number(36 + size, 4) + "WAVEfmt " + number(16, 4) + number(1, 2) + number(1, 2) + number(8000, 4) + number(16000, 4) + number(2, 2) +
               number(16, 2) + "data" + number(size, 4) + std::string(size, '\0');
    }

    void SongTo(int milliseconds) {
        PassUntil("the song", [=] { return StageDataSource::SongPosInMillieSecond() >= milliseconds; });
    }
    static glm::vec2 Place(const char* trail, float outwards = 0) {
        const auto index = std::size_t(NoteParser::ParseChartFormatToNotePosition(trail));
        const glm::vec3 hitBox = StageTrailsManager::HitBox[index]->WorldPosition();
        return MobileInputPositionCalculator::MainCam->ToScreen(hitBox - glm::vec3(0, 0, outwards));
    }
    void Tap(const char* trail, int finger = 0) {
        Press(Place(trail), finger);
        Frame();
        Release(finger);
    }
    static Counts Judged() {
        return {StageDataSource::GetNoteHitTypeCounts(NoteHitType::Perfect), StageDataSource::GetNoteHitTypeCounts(NoteHitType::Good),
                StageDataSource::GetNoteHitTypeCounts(NoteHitType::Miss)};
    }
};

} // namespace

TEST_F(StageTest, APressIsJudgedByItsOwnTime) {
    const struct {
        int Offset; // of the press, in milliseconds; early ones are negative
        Counts Judgement;
    } cases[] = {{0, {1, 0, 0}}, {-64, {1, 0, 0}}, {-76, {0, 1, 0}}, {64, {1, 0, 0}}, {76, {0, 1, 0}}, {-134, {0, 1, 0}}, {-150, {0, 0, 1}}, {150, {0, 0, 1}}};
    std::string lines;
    for (std::size_t i = 0; i < std::size(cases); ++i) lines += fmt::format("n short {} {}\n", i % 2 ? "lc" : "rb", i + 1);
    Play(lines, 12);
    Counts before{};
    for (std::size_t i = 0; i < std::size(cases); ++i) {
        SongTo(int(i + 1) * 1000 + cases[i].Offset);
        Tap(i % 2 ? "lc" : "rb");
        Pass(20ms);
        const Counts now = Judged();
        EXPECT_EQ((Counts{now[0] - before[0], now[1] - before[1], now[2] - before[2]}), cases[i].Judgement) << "pressed " << cases[i].Offset << " ms late";
        before = now;
    }
}

TEST_F(StageTest, EachKindOfNoteHasItsWayToBeHit) {
    Play("n catch lt 1\nn swipe out lc 2\nn swipe in rc 3\nn long rt 4 5\nn clong lb 6 7\nn compound rb 8 9 3\nn short lc 10\n", 12);
    Press(Place("lt")); // a finger that is there catches
    SongTo(1100);
    Release();
    EXPECT_EQ(Judged(), (Counts{1, 0, 0}));
    SongTo(1980);
    Swipe(Place("lc", -1), Place("lc", 1), 60ms);
    EXPECT_EQ(Judged(), (Counts{2, 0, 0}));
    SongTo(2980);
    Swipe(Place("rc", -1), Place("rc", 1), 60ms); // the wrong way
    EXPECT_EQ(Judged(), (Counts{2, 0, 0}));
    SongTo(3300);
    EXPECT_EQ(Judged(), (Counts{2, 0, 1}));
    SongTo(4000);
    Press(Place("rt"));
    SongTo(4500);
    Release(); // too early, but never a miss
    Pass(30ms);
    EXPECT_EQ(Judged(), (Counts{3, 1, 1}));
    Press(Place("lb"));
    SongTo(7050);
    Release();
    EXPECT_EQ(Judged(), (Counts{5, 1, 1}));
    for (int i = 0; i < 2; ++i) {
        SongTo(8100 + 200 * i);
        Tap("rb");
    }
    SongTo(9100); // two of three taps make the rest good
    EXPECT_EQ(Judged(), (Counts{7, 2, 1}));
    SongTo(10300);
    EXPECT_EQ(Judged(), (Counts{7, 2, 2}));
    EXPECT_EQ(StageDataSource::CurrentCombo(), 0);
    EXPECT_EQ(StageDataSource::CurrentHighestCombo(), 7);
}

TEST_F(StageTest, APauseHoldsTheSongAndItsEndLeavesTheStage) {
    Play("n short lc 2\n", 4);
    SongTo(1000);
    GameTest::Tap("PauseButton");
    Pass(1s);
    const int paused = StageDataSource::SongPosInMillieSecond();
    EXPECT_TRUE(StageDataSource::SongIsPaused());
    Pass(5s);
    GameTest::Tap("ResumeButton");
    PassUntil("the count-down", [] { return !StageDataSource::SongIsPaused(); });
    EXPECT_NEAR(StageDataSource::SongPosInMillieSecond(), paused, 3);
    SongTo(2000);
    Tap("lc");
    PassUntil("the end", [] { return engine::Scenes::CurrentName() == SceneNames::StartMenu; });
    EXPECT_EQ(StageDataSource::CurrentScore(), 1000000); // the results outlive the stage
    EXPECT_EQ(StageDataSource::Evaluation(), StageScoreCalculator::Evaluation::SS);
}

TEST_F(StageTest, AChartWithAMistakeLeadsBackWithANotice) {
    Load("PreloadScene");
    PassUntil("the title", [] { return engine::Scenes::CurrentName() == SceneNames::StartMenu; });
    engine::WriteFileSafely(Folder() / "chart.test.txt", "section offset:0 bpm:60\nn hop lc 1\n");
    PreStageData request;
    request.ReadChartMode = ReadChartMode::FromLocal;
    request.CurrentChartMenu = FakeChart();
    request.ChartLoadPath = (Folder() / "chart.test.txt").string();
    request.ReturnToScene = SceneNames::StartMenu;
    engine::Start(PreStageDataHolder::SetDataAsync(request));
    Load(SceneNames::Stage);
    PassUntil("the notice", &CommonMenu::IsShowing);
    Pass(1s); // it doesn't answer while it opens
    GameTest::Tap("OkButton");
    PassUntil("the way back", [] { return engine::Scenes::CurrentName() == SceneNames::StartMenu; });
}

TEST_F(StageTest, SteadyPlayTakesNothingFromTheHeap) {
    FramesPerSecond = 60;
    std::string lines;
    for (int i = 1; i < 26; ++i) lines += fmt::format("n short lt rc {}\nn catch lb {}.5\nn long rb {}.2 {}.8\n", i, i, i, i);
    CharterHelper::UseAutoHit = true;
    Play(lines, 30);
    SongTo(15000); // all pools have grown by then
    EXPECT_EQ(CountAllocations([&] { Pass(5s); }), 0);
}
