/*
 * Runs play charts against song times passed in by hand and compares what has become of their
 * actions, notes and distances. Diarist is an action that writes its calls into a string owned by
 * Play, so the order of beginning, stepping and ending reads as one line. The last test works out
 * distances from speed profiles alone, without a chart.
 */
#include "tests/chart/ChartText.h"

#include "chart/NoteSpeed.h"
#include "chart/PlayModeNotes.h"
#include "chart/PlayModeStageActions.h"
#include "chart/PlayModeStageChart.h"
#include "chart/StageDefinitions.h"
#include "engine/base/Log.h"

#include <gtest/gtest.h>

using namespace QuorBrindlex;

namespace {

/// Writes down what the chart asks of it.
class Diarist : public APlayModeStageActionModel {
public:
    // At 60000 bpm a beat lasts one millisecond, so start and end can be given in milliseconds.
    Diarist(std::string& diary, char name, float start, float end)
        : APlayModeStageActionModel(PlayModeTimeData(start, 0, 60000), PlayModeDurationTimeData(end - start, 60000)),
          Diary_(diary),
          Name_(name) {}
    StageActionType ActionType() const override { return StageActionType::DisableInput; }
    void FirstActivate() override {
        Diary_ += fmt::format("{}begins ", Name_);
        // Throws after the entry is written, so the diary shows that the attempt was made.
        if (Name_ == 'x') throw engine::MissingKeyError("no such layout");
    }
    void Activate(int now) override { Diary_ += fmt::format("{}{} ", Name_, now); }
    void Destroy() override { Diary_ += fmt::format("{}ends ", Name_); }

private:
    std::string& Diary_;
    const char Name_;
};

struct Play {
    // The actions hold a reference to this string, so it is declared before Chart to outlive it,
    // and a Play must stay where it was made.
    std::string Diary;
    std::unique_ptr<PlayModeStageChart> Chart;

    struct Span {
        char Name;
        float Start, End;
    };
    explicit Play(std::initializer_list<Span> spans) {
        PlayModeStageChart::Actions actions;
        for (const auto& [name, start, end] : spans) actions.push_back(std::make_shared<Diarist>(Diary, name, start, end));
        Chart = std::make_unique<PlayModeStageChart>(std::vector<std::shared_ptr<IStageDefinition>>(), PlayModeStageChart::Notes(),
                                                     std::move(actions), std::vector<PlayModeBeatIndicatorInfo>(), ChartTextureLibrary());
    }
    std::string At(int now) {
        Diary.clear();
        Chart->ActvaiteStageActions(now);
        return Diary;
    }
};

} // namespace

TEST(PlayModeStageChartTest, ActionsBeginAfterTheirTimeAndEndOnce) {
    // c lies wholly between the calls at 200 and 300 and still has to begin and end; at 200 itself
    // it is not yet due.
    Play play{{'a', 100, 300}, {'b', 150, 150}, {'c', 200, 260}, {'d', 290, 500}};
    EXPECT_EQ(play.At(100), "") << "due only when the song has passed the time";
    EXPECT_EQ(play.At(116), "abegins a116 ");
    EXPECT_EQ(play.At(200), "bbegins bends a200 ") << "without length: no step between";
    EXPECT_EQ(play.At(300), "aends cbegins cends dbegins d300 ")
        << "what ends comes first; what a long frame passed still leaves its final state";
    EXPECT_EQ(play.At(500), "dends ");
    EXPECT_EQ(play.At(900), "");
}

TEST(PlayModeStageChartTest, AnActionThatFailsDoesNotStopTheOthers) {
    Play play{{'x', 0, 100}, {'a', 0, 100}};
    EXPECT_EQ(play.At(10), "xbegins abegins a10 ");
    // x has no entry here, not even an end: after its failure it is dropped.
    EXPECT_EQ(play.At(20), "a20 ");
}

TEST(PlayModeStageChartTest, AStartInsideTheSongFindsTheStageAsItWouldBe) {
    Play fromTheStart{{'a', -60000, -59000}, {'b', 0, 10}};
    fromTheStart.Chart->ExecuteAllBeforeMillisecond(0);
    EXPECT_EQ(fromTheStart.Diary, "abegins aends ");
    Play later{{'a', 0, 20}, {'b', 10, 900}};
    later.Chart->ExecuteAllBeforeMillisecond(40);
    // Time is walked in steps of 16 ms: both step at 16, a has ended by 32, and 48 would lie past
    // 40.
    EXPECT_EQ(later.Diary, "abegins bbegins a16 b16 aends b32 ");

    const auto chart = StageChartParser::ParseToPlayModeChart(
                           std::make_shared<ChartText>("section offset:0 bpm:60\ndefine notespeed fast 0:1 1000:2\ndefine stageposition "
                                                       "square 0,0,0 0,0,0 0,0,0 0,0,0 0,0,0 0,0,0 0,0,0 0,0,0 0,0,0 0,0,0 0,0,0 "
                                                       "0,0,0\nn short lt 1\nn long lt 2 3\nn compound rt 2 3 5"))
                           .Take()
                           .first;
    // The short note at 1000 ms lies before 1001 and is gone, leaving the long and the compound
    // one.
    chart->ExecuteAllBeforeMillisecond(1001);
    EXPECT_EQ(chart->NoteHashSet.size(), 2u);
    EXPECT_EQ(StagePositionLibrary::Get("square").GetTrailRectTransformInfo(0).Position, Vector3(0));
    // From 1250 to 1500 the speed is 2, so 250 ms make a distance of 500, half of the 1000 for the
    // whole way.
    EXPECT_FLOAT_EQ(chart->GetNoteDistanceCalculator(1000)->GetRelativeDistanceWithHitTime("fast", 1500, 1250), 0.5f);
    // The library is shared by all charts, so the zeros defined above would reach later tests.
    StagePositionLibrary::ResetToDefault();
    EXPECT_EQ(StagePositionLibrary::Get("square").GetTrailRectTransformInfo(0).Position, Vector3(-1.35f, 1.35f, -2))
        << "the next chart starts anew";
}

TEST(NoteSpeedTest, NotesTravelByTheProfileOfTheirGroup) {
    // Each pair is a time and the speed from then on. For fast at 1500 that gives 1000 + 500 * 2 =
    // 2000; still rests at 500 until 700 and is back at 300 by 900. Before its first entry a
    // profile uses that entry's speed, so late at 1000 is -1000 * 3. An unknown key falls back to
    // default.
    const NoteTrailDistanceCalculator calculator(
        {{"default", {{0, 1}}}, {"fast", {{0, 1}, {1000, 2}}}, {"late", {{2000, 3}}}, {"still", {{0, 1}, {500, 0}, {700, -1}}}}, 1000);
    const struct {
        const char* Key;
        int Time;
        float Distance;
    } cases[] = {{"fast", 500, 500},  {"fast", 1000, 1000}, {"fast", 1500, 2000}, {"late", 1000, -3000},
                 {"still", 650, 500}, {"still", 900, 300},  {"other", 70, 70}};
    for (const auto& [key, time, distance] : cases) EXPECT_EQ(calculator.GetDistance(key, time), distance) << key << " at " << time;
    EXPECT_EQ(calculator.GetRelativeDistanceWithHitTime("other", 3000, 2000), 1) << "one travel time before its hit, at the generator";
}
