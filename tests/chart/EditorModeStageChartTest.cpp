/*
 * Checks the editor's side of a chart: it must be written as it was read, be copied without shared
 * parts, assign song times to sections, report what collides, and reach the disk without losing
 * what others wrote. Charts are parsed from text, changed or examined, and turned back into lines
 * or a report to compare. The disk checks start tasks and wait for them through one fixture, which
 * lets a failed write surface as an exception.
 */
#include "tests/GameTest.h"
#include "tests/chart/ChartText.h"

#include "chart/ChartFileWriter.h"
#include "chart/ChartReaders.h"
#include "chart/EditorModeChartValidators.h"
#include "chart/EditorModeNotes.h"
#include "chart/EditorModeStageChart.h"
#include "engine/base/File.h"

using namespace QuorBrindlex;

namespace {
// Already in the form the writer produces, sections ascending and the definition last, so writing
// it must give back the same characters.
const std::string Text = "section offset:-60000 bpm:60\na disableinput 0 1\n"
                         "section offset:0 bpm:120\nn long lt 0 2\nn short rb 1:fast\na changestage square 1 2 linear\n"
                         "section offset:4000 bpm:60.5\nn swipe In rc 1.25\n"
                         "define NoteSpeed fast 0:1 1000:2.5";

template <class Validator>
std::string Report(const std::string& lines) {
    // The added section makes a beat last one second and gives the reports a known section line.
    const auto report = Validator().GetReport(*ChartText::ForEditor("section offset:0 bpm:60\n" + lines));
    const std::string text = report.GetReportString();
    // A report without findings is a title and an empty line, at most three parts when split; a
    // finding adds lines and must set HasError too.
    EXPECT_EQ(report.HasError, engine::Split(text, '\n').size() > 3) << text;
    return text;
}
} // namespace

TEST(EditorModeStageChartTest, ItIsWrittenAsItWasRead) {
    const auto written = [](const auto& chart) { return fmt::format("{}", fmt::join(chart->ToChartFormatList(), "\n")); };
    const std::string storyBoard = "section offset:-1 bpm:60000\ndefine storyboardelement text title\na storyboard text title text hi 0 1";
    // The 3 matches the three lines of storyBoard put ahead of Text, and just these are left out
    // when the chart is written.
    const auto withFiles = std::make_shared<ChartText>(engine::Split(storyBoard + "\n" + Text, '\n'), 3);
    EXPECT_EQ(written(StageChartParser::ParseToEditorModeChart(withFiles).Take().first), Text)
        << "without the story board, which has files of its own";
    EXPECT_TRUE(ChartText::ForEditor("section offset:0 bpm:60")->ToChartFormatList() ==
                std::vector<std::string>{"section offset:0 bpm:60"});

    // What the chart says of a story board itself is its own.
    const std::string own = "section offset:-1 bpm:60000\na storyboard text title text hi 0 1\n"
                            "section offset:0 bpm:60\na storyboard text title pos_x 5 1 1 linear\ndefine StoryBoardElement Text title";
    EXPECT_EQ(written(ChartText::ForEditor(own)->DeepCopy()), own);
}

TEST(EditorModeStageChartTest, ACopyIsIndependent) {
    const auto chart = ChartText::ForEditor(Text);
    const auto copy = chart->DeepCopy();
    EXPECT_EQ(copy->ToChartFormatList(), chart->ToChartFormatList());
    // Changes a note, an action and the list of segments, because components shared with the copy
    // would let the first two show in the original.
    copy->GetNoteSegmentByOffset(0)->Components.front()->SetHitBeat(1);
    copy->GetActionSegmentByOffset(0)->Components.front()->SetStartBeat(3);
    copy->NoteSegments.pop_back();
    EXPECT_EQ(fmt::format("{}", fmt::join(chart->ToChartFormatList(), "\n")), Text);
    EXPECT_NE(copy->ToChartFormatList(), chart->ToChartFormatList());
}

TEST(EditorModeStageChartTest, SongTimesBelongToSections) {
    const auto chart = ChartText::ForEditor("section offset:0 bpm:120\nsection offset:4000 bpm:60");
    // At 120 bpm a beat lasts 500 ms, so 2000 ms is beat 4. A section takes over only after its
    // offset: 4000 ms is still beat 8 of the first, 5000 ms is beat 1 of the second. Before the
    // first section beats count backwards.
    const struct {
        int Time, Offset;
        float Bpm, Beat;
    } cases[] = {{2000, 0, 120, 4}, {4000, 0, 120, 8}, {5000, 4000, 60, 1}, {-500, 0, 120, -1}};
    for (const auto& [time, offset, bpm, beat] : cases) {
        const auto found = chart->MillieSecondToSegmentInformationWithBeat(time);
        EXPECT_EQ(std::tuple(found.Offset, found.BPM, found.Beat), std::tuple(offset, bpm, beat)) << time;
    }
}

TEST(EditorModeStageChartTest, OverlapsAreReported) {
    // The end of a held note is occupied: one held from 2 to 4 meets a note at 4 but not at 4.5.
    // In the last case a note on another trail comes between, and the held one must still be
    // compared.
    const struct {
        const char *Lines, *Found;
    } notes[] = {{"n short lt lc 1", ""},
                 {"n long rb 2 4\nn short rb 4.5", ""},
                 {"n long rb 2 4\nn short rb 4", "n long rb 2 4 AND n short rb 4 OVERLAPPED: RightBottom\n"},
                 {"n long lt 0 8\nn short lc 1\nn short lt 5", "n long lt 0 8 AND n short lt 5 OVERLAPPED: LeftTop\n"}};
    for (const auto& [lines, found] : notes)
        EXPECT_EQ(Report<EditorModeChartNoteOverlapValidator>(lines),
                  "Note_Overlapped_Error_Report\n" + (*found ? fmt::format("section offset:0 bpm:60\n{}\n", found) : std::string("\n")));

    // Moves all three axes from beat 0 for 4 beats. Unlike with notes the end is free: an action
    // at 4 shares nothing, one at 3.5 does. Position and abs_position claim the same axes, the s_
    // form just the one it names.
    const std::string move = "a movecamera position 0 4 0 0 1 linear";
    const struct {
        const char *Line, *Shared;
    } actions[] = {{"a movecamera angle 1 1 0 0 1 linear", ""},
                   {"a s_movecamera abs_position z 4 1 0 linear", ""},
                   {"a movestage position 1 1 0 0 1 linear", ""},
                   {"a s_movecamera abs_position z 3.5 1 0 linear", "Camera_Position_Z"},
                   {"a movecamera abs_position 1 0 0 0 1 linear", "Camera_Position_X, Camera_Position_Y, Camera_Position_Z"}};
    for (const auto& [line, shared] : actions)
        EXPECT_EQ(Report<EditorModeStageActionOverlapValidator>(move + "\n" + line),
                  "StageAction_Overlapped_Error_Report\n" +
                      (*shared ? fmt::format("section offset:0 bpm:60\n|{}| && |{}|: [{}]\n\n", move, line, shared) : std::string("\n")));
    // A change of stage moves the trails too, so from 0 to 2 it meets the one moved at beat 1.
    EXPECT_NE(Report<EditorModeStageActionOverlapValidator>("a changestage square 0 2 linear\na s_movetrail rc position y 1 1 2 linear")
                  .find("[RightCenter_Track_Position_Y]"),
              std::string::npos);
    // The opacity of a trail also claims the color of its hit box, so two different kinds of
    // action collide.
    EXPECT_NE(Report<EditorModeStageActionOverlapValidator>(
                  "a changeopacity trail lt 0 2 1 linear\na changecolor hitbox_default 1 1 0_0_0_0 lt linear")
                  .find("[LeftTop_HitBox_Color]"),
              std::string::npos);
}

TEST(EditorModeStageChartTest, AReportTellsOfWhatDoesNotExistAndHasAnEnd) {
    const struct {
        const char *Line, *Reason;
    } wrong[] = {{"a s_movecamera position w 2 2 1 linear", "\"w\" is no component; expected x, y or z"},
                 {"a changestage sidee_6 10 2 linear", "there is no stage position \"sidee_6\""}};
    for (const auto& [line, reason] : wrong) {
        const std::string report =
            Report<EditorModeStageActionOverlapValidator>(fmt::format("a movecamera position 0 4 0 0 1 linear\n{}", line));
        EXPECT_TRUE(report.contains(fmt::format("|{}|: {}", line, reason))) << report;
    }
    const std::string own = "define stageposition own 1,2,3 0,0,0 1,2,3 0,0,0 1,2,3 0,0,0 1,2,3 0,0,0 1,2,3 0,0,0 1,2,3 0,0,0";
    EXPECT_FALSE(Report<EditorModeStageActionOverlapValidator>("a changestage own 10 2 linear\n" + own).contains("own"));

    std::string notes, actions;
    // On one beat, 20,000 lines make almost 200 million pairs, so the report has to be cut off to
    // stay under the limit.
    for (int i = 0; i < 20'000; ++i) notes += "n short lt 1\n", actions += "a disableinput 1 1\n";
    EXPECT_LT(Report<EditorModeChartNoteOverlapValidator>(notes).size(), 110'000u);
    EXPECT_LT(Report<EditorModeStageActionOverlapValidator>(actions).size(), 110'000u);
}

class ChartFileTest : public GameTest {
protected:
    template <class Result>
    Result Await(engine::Task<Result> task) {
        // Take() comes only after IsDone(); it throws the error of a failed task, on which the
        // EXPECT_THROW checks rely.
        PassUntil("the file", [&] { return task.IsDone(); });
        return task.Take();
    }
};

TEST_F(ChartFileTest, TheNewestOfSeveralWritesStaysAndAFailureReachesAllOfThem) {
    const auto file = Folder() / "charts/new/chart.test.txt";
    // The newer text is the shorter one, so leftovers of the older would show at its end.
    const auto first = ChartText::ForEditor(Text + "\nn short lt 1\nn short lt 2"), second = ChartText::ForEditor(Text);
    auto older = ChartFileWriter::WriteChartToDiskAsync(first, file), newer = ChartFileWriter::WriteChartToDiskAsync(second, file);
    Await(std::move(older));
    Await(std::move(newer));
    EXPECT_EQ(engine::ReadFile(file), Text);

    // A plain file of that name makes the folder impossible, so both writes must fail, the waiting
    // one too.
    engine::WriteFileSafely(Folder() / "occupied", "a file where a folder is needed");
    auto blocked = ChartFileWriter::WriteChartToDiskAsync(first, Folder() / "occupied/chart.txt");
    auto waiting = ChartFileWriter::WriteChartToDiskAsync(second, Folder() / "occupied/chart.txt");
    EXPECT_THROW(Await(std::move(blocked)), engine::Error);
    EXPECT_THROW(Await(std::move(waiting)), engine::Error);
}

TEST_F(ChartFileTest, WhatOthersWriteIntoTheFileIsKept) {
    const auto file = Folder() / "charts/chart.test.txt", kept = Folder() / "charts/backup";
    const auto chart = ChartText::ForEditor(Text);
    const auto write = [&] { Await(ChartFileWriter::WriteChartToDiskAsync(chart, file)); };
    engine::WriteFileSafely(file, "section offset:0 bpm:60\n; my first thought");
    // The first write finds foreign text and sets it aside; the second finds the writer's own and
    // keeps nothing.
    write();
    write();
    engine::WriteFileSafely(file, "section offset:0 bpm:60\n; my second thought");
    write();
    EXPECT_EQ(engine::ReadFile(file), Text);
    EXPECT_TRUE(engine::ReadFile(kept / "original.chart.test.txt").ends_with("first thought"));
    EXPECT_TRUE(engine::ReadFile(kept / "original.2.chart.test.txt").ends_with("second thought"));
    EXPECT_FALSE(std::filesystem::exists(kept / "original.3.chart.test.txt")) << "the writer's own text is nobody else's";

    // A file in place of the folder makes the write fail. It has to be removed before the folder
    // can be moved back.
    const auto drive = file.parent_path(), pulled = Folder() / "pulled";
    std::filesystem::rename(drive, pulled);
    engine::WriteFileSafely(drive, "a file where a folder is needed");
    const auto newest = ChartText::ForEditor(Text + "\nn short lt 1");
    EXPECT_THROW(Await(ChartFileWriter::WriteChartToDiskAsync(newest, file)), engine::Error);
    std::filesystem::remove(drive);
    std::filesystem::rename(pulled, drive);
    // No new write is requested: FinishAsync brings the text of the failed one to disk.
    Await(ChartFileWriter::FinishAsync(file));
    EXPECT_TRUE(engine::ReadFile(file).contains("n short lt 1")) << "the writer's own earlier text gives way";
}
