/*
 * Checks the way from chart text to a chart: what lines mean, which message a wrong one gives, how
 * sections order and time their contents, where beat marks fall, and how numbers at the edge of
 * their range behave. Results are mostly turned back into text or a list of times to compare. The
 * same text can be read for the editor, which accepts some words it does not look up, or for play,
 * which refuses them. The last test damages charts at random and requires a chart or an error
 * text.
 */
#include "tests/chart/ChartText.h"

#include "chart/EditorModeNotes.h"
#include "chart/EditorModeStageChart.h"
#include "chart/PlayModeNotes.h"
#include "chart/PlayModeStageChart.h"
#include "core/player/StageScoreCalculator.h"

#include <cstdlib>
#include <gtest/gtest.h>
#include <random>

using namespace QuorBrindlex;

namespace {

const std::string Header = "section offset:0 bpm:60\n";

/// What the parser made of a line, written as chart lines again.
std::string Understood(const std::string& line) {
    const auto chart = ChartText::ForEditor(Header + line);
    if (!chart) return "nothing";
    auto lines = chart->ToChartFormatList();
    // The section line of Header comes first in the written list and is not part of what the
    // tested line meant.
    lines.erase(lines.begin());
    return fmt::format("{}", fmt::join(lines, " | "));
}

std::string ErrorOf(const std::string& text) {
    const auto [chart, error] = ChartText::Parse(text);
    EXPECT_EQ(chart != nullptr, error.empty());
    return error;
}

/// Arrive times of the beat marks.
std::vector<int> Marks(const std::string& text) {
    const auto [chart, error] = ChartText::Parse(text);
    EXPECT_EQ(error, "");
    std::vector<int> times;
    if (chart)
        for (const auto& mark : chart->BeatIndicatorInfos) times.push_back(mark.ArriveTimeInMillieSecond);
    return times;
}

std::shared_ptr<PlayModeStageChart> ForPlay(const std::string& text) {
    // Drops the error text, so a chart that could not be made shows up here as null.
    return StageChartParser::ParseToPlayModeChart(std::make_shared<ChartText>(text)).Take().first;
}

using Times = std::vector<int>;

} // namespace

TEST(StageChartParserTest, LinesMeanWhatTheySay) {
    // A note naming several trails becomes one note for each, even if a trail is named twice;
    // naming none makes nothing. Case does not matter, +1.50 is written 1.5, speed entries are
    // sorted by time, and a fourth number in a position is dropped. A line starting with a space
    // or a semicolon is ignored. The easing nosuch is kept as typed, since it is looked up only
    // for play.
    const struct {
        const char *Line, *Meaning;
    } cases[] = {
        {"n short lt rb 4", "n short lt 4 | n short rb 4"},
        {"N SHORT lt 4:Fast", "n short lt 4:fast"},
        {"n short lt lt 4", "n short lt 4 | n short lt 4"},
        {"n short 4", ""},
        {"n catch rc 0.125", "n catch rc 0.125"},
        {"n swipe out lc rt 8", "n swipe Out lc 8 | n swipe Out rt 8"},
        {"n long rb 2 3.5:slow", "n long rb 2 3.5:slow"},
        {"n clong lb 1 2", "n clong lb 1 2"},
        {"n compound rt 1 3 5", "n compound rt 1 3 5"},
        {"a movecamera position 0 4 1 2 3 linear", "a movecamera position 0 4 1 2 3 linear"},
        {"a MoveStage ABS_ANGLE 8 2 0 0 90 EaseOutBack", "a movestage abs_angle 8 2 0 0 90 easeoutback"},
        {"a s_movecamera abs_position z 0 2 -6.2 linear", "a s_movecamera abs_position z 0 2 -6.2 linear"},
        {"a s_movestage angle y 0 2 +1.50 linear", "a s_movestage angle y 0 2 1.5 linear"},
        {"a s_movetrail lt abs_angle z 0 2 90 linear", "a s_movetrail lt abs_angle z 0 2 90 linear"},
        {"a changestage square 0 1 nosuch", "a changestage square 0 1 nosuch"},
        {"a changeopacity trail lt 0 1 0.5 linear", "a changeopacity Trail lt 0 1 0.5 linear"},
        {"a changetrailscale width lt 2 0 1 linear", "a changetrailscale width lt 2 0 1 linear"},
        {"a changetrailscale length rb 2 0 1 linear", "a changetrailscale length rb 2 0 1 linear"},
        {"a changecolor trial 0 1 255_0_0_255 lt rt easeinquad",
         "a changecolor Trial 0 1 255_0_0_255 lt easeinquad | a changecolor Trial 0 1 255_0_0_255 rt easeinquad"},
        {"a changecolor trial 0 1 255_0_0_255 linear", ""},
        {"a changecolor hitbox_default 0 1 0_255_0_255 lb rb",
         "a changecolor hitbox_default 0 1 0_255_0_255 lb rb"}, // the last word is the easing
        {"a cameraeffect main blur 0.5 0 2 linear", "a cameraeffect main blur 0.5 0 2 linear"},
        {"a cameraeffect main color 255_128_0_255 0 2 linear", "a cameraeffect main color 255_128_0_255 0 2 linear"},
        {"a enableautohit 8 4", "a enableautohit 8 4"},
        {"a disableinput 8 4 and more", "a disableinput 8 4"},
        {"define notespeed Fast 1000:2.5 0:1", "define NoteSpeed fast 0:1 1000:2.5"},
        {"define stageposition Own 1,2,3,4 0,0,240 2.7,0,0 0,0,180 1.35,-2.35,0 0,0,120 -1.35,-2.35,0 0,0,60 -2.7,0,0 0,0,0 -1.35,2.35,0 "
         "0,0,300",
         "define StagePosition own 1,2,3 0,0,240 2.7,0,0 0,0,180 1.35,-2.35,0 0,0,120 -1.35,-2.35,0 0,0,60 -2.7,0,0 0,0,0 -1.35,2.35,0 "
         "0,0,300"},
        {" n short lt 4", ""},
        {"; n short lt 4", ""},
        {"", ""},
    };
    for (const auto& [line, meaning] : cases) EXPECT_EQ(Understood(line), meaning) << line;
}

TEST(StageChartParserTest, AMistakeIsNamedWithItsLine) {
    // Message is only a piece of the error. The type of a note is checked before its numbers, so
    // flick is refused before the x. Spaces split strictly: one at the end leaves an empty word to
    // be read as a number, and a double one after movecamera shifts the words, so that position
    // stands where a number is due.
    const struct {
        const char *Line, *Message;
    } cases[] = {
        {"n Flick lt x", "Not a valid Note Type: flick"},
        {"n swipe up lt x", "Not a valid Swipe Direction: up"},
        {"n short xx 4", "missing key"},
        {"n short lt 4 ", "number format"},
        {"n compound lt 0 2 8.5", "number format"},
        {"n swipe", "index out of range"},
        {"n", "index out of range"},
        {"a spin 0 1", "Not a valid Stage Action: spin"},
        {"a movecamera rotate 0 1 0 0 0 linear", "Not a valid MoveCamera Type: rotate"},
        {"a movecamera rotate 0 x 0 0 0 linear", "number format"}, // numbers are read before words
        {"a movecamera  position 0 1 0 0 0 linear", "number format"},
        {"a s_movecamera rotate x 0 1 0 linear", "Not a valid S_MoveCamera Type: rotate"},
        {"a movestage rotate 0 1 0 0 0 linear", "Not a valid MoveStage Type: rotate"},
        {"a s_movestage rotate x 0 1 0 linear", "Not a valid s_movestage Type: rotate"},
        {"a s_movetrail lt rotate x 0 1 0 linear", "Not a valid MoveTrail Type: rotate"},
        {"a changeopacity hitbox lt 0 1 0.5 linear", "Not a valid ChangeOpacity Type: hitbox"},
        {"a changetrailscale depth lt 2 0 1 linear", "argument"},
        {"a cameraeffect main bloom 1 0 2 linear", "You did not enter a valid Camera Effect Type: bloom"},
        {"a changecolor trail 0 1 255_0_0_255 lt linear", "You did not enter a valid ChangeColor Type: trail"},
        {"a changecolor hitbox_pressed 0 1 255_0_0 lt linear", "you did not enter a valid color component"},
        {"a disableinput 4", "index out of range"},
        {"a storyboard text title pos_x 120 0 500", "You did not enter a valid storyboard action"},
        {"a storyboard text title text hello 0 500 linear", "You did not enter a valid storyboard action, ID: title"},
        {"a storyboard text title pos_x left 0 500 linear", "invalid cast"},
        {"define speed 0:1", "Not a valid Definition: speed"},
        {"define notespeed fast 1", "index out of range"},
        {"define stageposition own", "Index can not be greater than array's length"},
        {"define stageposition own 1,2,3", "You did not enter a valid Stage Position Definition"},
        {"define storyboardelement sound s", "You did not enter a valid Story Board Element type: sound"},
        {"beat range 4:1 offset:0 bpm:60", "argument"},
        {"section  offset:0 bpm:60", "index out of range"},
        {"section offset:0", "missing key"},
        {"section offset:0.5 bpm:60", "number format"},
        {"section offset:0 bpm:0", "argument"}, // would divide by zero
    };
    for (const auto& [line, message] : cases) {
        // A correct note stands before the wrong line, so the error must pick out the right one of
        // three.
        const std::string error = ErrorOf(Header + "n short lt 1\n" + line);
        EXPECT_TRUE(error.starts_with(fmt::format("Parse Chart error, line \"{}\" has error: \n ", line))) << error;
        EXPECT_NE(error.find(message), std::string::npos) << error;
    }
    EXPECT_TRUE(ErrorOf("n short lt 1").starts_with("Parse Chart error, line \"n short lt 1\" has error"))
        << "the first line is a section's";
}

TEST(StageChartParserTest, SectionsCountTheirOwnBeats) {
    const auto [chart, error] = ChartText::Parse("section offset:-60000 bpm:60\nn short lt 1\na disableinput 2 1\n"
                                                 "section offset:4000 bpm:90 bpm:180\nn long rb 0.5 2\nn short lt 0\n"
                                                 "/* n short lt 0\nsection offset:9 bpm:9\nn flick\n/*\n*/ n short rc 0\n"
                                                 "section offset:1000 bpm:120\nn short lc 1\n"
                                                 "section offset:-1 bpm:60000\na disableinput 1500 3\n"
                                                 "section offset:4000 bpm:60\na disableinput 3 1\na disableinput 1 2\na disableinput 1 1");
    ASSERT_EQ(error, "");
    std::string read;
    for (std::size_t i = 0; i < chart->IntermedaiteNoteSegments.size(); ++i) {
        // Both lists run in step: the same index means the same section.
        const auto& notes = *chart->IntermedaiteNoteSegments[i];
        const auto& actions = *chart->StageActionSegments[i];
        EXPECT_EQ(std::pair(notes.OffsetInMilliSecond, notes.BPM), std::pair(actions.OffsetInMilliSecond, actions.BPM));
        read += fmt::format("{}/{}:", notes.OffsetInMilliSecond, notes.BPM);
        for (const auto& note : notes.Components) {
            const auto played = note->ConverToPlayMode(notes.OffsetInMilliSecond, notes.BPM);
            read += fmt::format(" {}", played->HitTimeInMillieSecond());
            if (const auto* held = dynamic_cast<const PlayModeLongNoteInfo*>(played.get()))
                read += fmt::format("-{}", held->EndTimeInMillieSecond());
        }
        for (const auto& action : actions.Components) read += fmt::format(" a{}+{}", action->StartBeat, action->DurationInBeat);
        read += "\n";
    }
    // Sections are sorted by offset, those of equal offset staying in file order; actions are
    // sorted by start, then by length. At 180 bpm a beat is 333.33 ms, so beat 0.5 falls on
    // 4166.67 and beat 2 on 4666.67.
    EXPECT_EQ(read, "1000/120: 1500\n4000/180: 4000 4166-4666\n4000/60: a1+1 a1+2 a3+1\n"); // milliseconds are cut, not rounded
    const auto startOf = [](const auto& segment) {
        return PlayModeTimeData(segment->Components.at(0)->StartBeat, segment->OffsetInMilliSecond, segment->BPM).GetCachedMillieSecond();
    };
    // Beat 2 at one second each: -60000 + 2000.
    EXPECT_EQ(startOf(chart->IntermediateExecuteBeforeStart), -58000);
    // Beat 1500 at one millisecond each: -1 + 1500.
    EXPECT_EQ(startOf(chart->IntermediateStoryBoardStageAction), 1499);
    // The last section is an ordinary one, wherever it lies.
    EXPECT_EQ(ChartText::Parse("section offset:0 bpm:60\nsection offset:-60000 bpm:60\nn short lt 1")
                  .first->IntermedaiteNoteSegments.front()
                  ->Components.size(),
              1u);
}

TEST(StageChartParserTest, BeatMarksComeBySectionAndByLine) {
    // The next section's offset is exclusive: 2000 ms hold four beats of 500, and no mark falls on
    // 2000.
    EXPECT_EQ(Marks("section offset:0 bpm:120\nsection offset:2000 bpm:60 beat:no"), (Times{0, 500, 1000, 1500}));
    // A beat cut short gets no mark: 1000 ms hold one and a half beats of 666.67 ms, so only 0 is
    // left.
    EXPECT_EQ(Marks("section offset:0 bpm:90\nsection offset:1000 bpm:60"), (Times{0}));
    // No section follows to end this one, and the marks reach up to the note at beat 2.
    EXPECT_EQ(Marks("section offset:0 bpm:60\nn short lt 2"), (Times{0, 1000, 2000}));
    EXPECT_EQ(Marks("section offset:-1 bpm:60000\nsection offset:0 bpm:60"), Times()) << "a story board has no rhythm";
    const std::string silent = "section offset:0 bpm:60 beat:no\n";
    // A range includes its end, and a fractional end gets a mark of its own, here at 1000 + 2500.
    EXPECT_EQ(Marks(silent + "beat range 0:2.5 offset:1000 bpm:60"), (Times{1000, 2000, 3000, 3500}));
    // The marks keep the order of their lines, 1000 before 500; the play chart is what puts them
    // in order of time.
    EXPECT_EQ(Marks(silent + "beat range 1:1 offset:0 bpm:60\nbeat range 1:0.5 offset:0 bpm:60"), (Times{1000, 500}));
    // An unknown kind of mark is passed over without an error.
    EXPECT_EQ(Marks(silent + "beat single 0:1234\nbeat double 1"), (Times{1234}));
}

TEST(StageChartParserTest, TheStageWaitsForMarksInTheirOrder) {
    const auto seen = [](const auto& text) {
        const auto chart = StageChartParser::ParseToPlayModeChart(std::make_shared<ChartText>(text)).Take().first;
        Times times;
        // A mark comes once for each trail, so a single trail is picked to get its time once.
        for (; chart->HasNextBeatIndicator(); chart->AdvanceBeatIndicator())
            if (chart->GetCurrentBeatIndicatorInfo().PositionType == NotePosition::LeftTop)
                times.push_back(chart->GetCurrentBeatIndicatorInfo().ArriveTimeInMillieSecond);
        return times;
    };
    // The range gives 0 and 1000, and the section on the first line gives 2000 and 3000, so the
    // marks have to be sorted across their sources.
    const std::string shuffled = "section offset:2000 bpm:60\nsection offset:0 bpm:60 beat:no\nbeat range 0:1 offset:0 bpm:60\n"
                                 "section offset:4000 bpm:60\nn short lt 0\nbeat single 0:1005";
    EXPECT_EQ(seen(shuffled), (Times{0, 1000, 2000, 3000, 4000, 5000})) << "1005 can't be told from 1000";
    EXPECT_EQ(seen(ChartText::ForEditor(shuffled)->ToChartFormatList()), seen(shuffled)) << "the editor sorts the sections";
    // A beat lasts 0.01 ms here, so nearly 100,000 marks crowd into one second and all but a few
    // must be merged.
    EXPECT_LT(seen("section offset:0 bpm:60\nbeat range 0:99998 offset:0 bpm:6000000").size(), 60u);
    // 2147483647 is the greatest int, so a beat after this offset no longer fits. The editor puts
    // the section at 0 first, and both orders must give the same marks.
    const std::string farOff = "section offset:2147483647 bpm:200\nsection offset:0 bpm:200\nn short lt 1";
    EXPECT_EQ(seen(ChartText::ForEditor(farOff)->ToChartFormatList()), seen(farOff));
}

TEST(StageChartParserTest, NumbersAtTheEndOfTheirRangeAreNoTrouble) {
    // The two compounds add up to 4000000000, more than an int can hold, so the combo has to stop
    // at 2147483647.
    const auto chart = ForPlay("section offset:0 bpm:60\nn compound lt 1 2 2000000000\nn compound rt 1 2 2000000000\n"
                               "define notespeed far -2147483648:1 0:2\nn short lt 3:far");
    EXPECT_EQ(chart->GetScoreCalculator()->MaxCombo, std::numeric_limits<int>::max());
    chart->ExecuteAllBeforeMillisecond(0);
    // The profile starts at the smallest int. The time from there to 3000 exceeds the range of
    // int, and a wrapped sum could turn the distance negative.
    EXPECT_GT(chart->GetNoteDistanceCalculator(1000)->GetRelativeDistanceWithHitTime("far", 3000, 0), 0);
    // 2147484648 ms at one second a beat are about 2147484.6 beats.
    EXPECT_GT(ChartText::ForEditor("section offset:-2147483648 bpm:60")->MillieSecondToSegmentInformationWithBeat(1000).Beat, 2'000'000);
}

TEST(StageChartParserTest, NotesOfOneBeatKnowIt) {
    // A beat is 1000 ms: notes 7 ms apart still count as simultaneous, those about 8 ms apart do
    // not. The silent section leaves the single mark as the only one.
    const auto chart =
        ForPlay("section offset:0 bpm:60 beat:no\nn short lt 1\nn short rt 1.007\nn short lc 2\nn short rc 2.0085\nbeat single 0:5");
    ASSERT_TRUE(chart);
    std::vector<bool> marked;
    for (const auto& note : chart->NoteHashSet) marked.push_back(note->OnSameBeat);
    EXPECT_EQ(marked, (std::vector<bool>{true, true, false, false}));
    std::string trails;
    for (; chart->HasNextBeatIndicator(); chart->AdvanceBeatIndicator())
        trails += fmt::format("{} ", int(chart->GetCurrentBeatIndicatorInfo().PositionType));
    // One mark is shown on six trails, in a fixed order that is not that of the numbers.
    EXPECT_EQ(trails, "0 1 2 5 4 3 ");
}

TEST(StageChartParserTest, WhatOnlyThePlayLooksUpIsNamedWithItsLine) {
    // Reading for the editor lets nosuch through, as the test on meanings shows; the conversion
    // for play is where such words are looked up.
    const struct {
        const char *Line, *Unknown;
    } cases[] = {{"a changestage square 0 1 nosuch", "nosuch"},
                 {"a s_movetrail lx position x 0 1 2 linear", "lx"},
                 {"a changeopacity trail middle 0 1 0.5 linear", "middle"}};
    for (const auto& [line, unknown] : cases) {
        const auto [chart, error] =
            StageChartParser::ParseToPlayModeChart(std::make_shared<ChartText>(Header + "n short lt 1\n" + line)).Take();
        EXPECT_FALSE(chart);
        // The line may be quoted in its written form, such as Trail for trail, hence the lower
        // case.
        EXPECT_TRUE(engine::ToLower(error).contains(line)) << error;
        // The first line of the error quotes the chart line and so holds the unknown word anyway;
        // only the rest shows that the reason names it too.
        EXPECT_TRUE(error.substr(error.find('\n')).contains(unknown)) << error;
    }
}

// Whatever an author types ends as a chart or as an error text. CHART_FUZZ_ROUNDS=1000000 tries for longer.
TEST(StageChartParserTest, GarbledChartsNeverGetThrough) {
    // Valid words stand beside numbers that overflow or are not finite, bare colons, comment signs
    // and the empty string, which makes double spaces when joined.
    const std::vector<std::string> words{"section",
                                         "offset:0",
                                         "offset:-1",
                                         "bpm:120",
                                         "bpm:1e-38",
                                         "bpm:nan",
                                         "beat:no",
                                         "n",
                                         "a",
                                         "define",
                                         "beat",
                                         "range",
                                         "single",
                                         "0:9",
                                         "0:1e30",
                                         "0:-5",
                                         "short",
                                         "long",
                                         "clong",
                                         "catch",
                                         "swipe",
                                         "compound",
                                         "in",
                                         "out",
                                         "lt",
                                         "rb",
                                         "lc",
                                         "4",
                                         "-4",
                                         "1e38",
                                         "0",
                                         "99999999999",
                                         "4:fast",
                                         ":",
                                         "::",
                                         "",
                                         "/*",
                                         "*/",
                                         "movecamera",
                                         "s_movestage",
                                         "s_movetrail",
                                         "abs_angle",
                                         "position",
                                         "x",
                                         "w",
                                         "linear",
                                         "changestage",
                                         "square",
                                         "changeopacity",
                                         "trail",
                                         "changetrailscale",
                                         "width",
                                         "cameraeffect",
                                         "main",
                                         "blur",
                                         "color",
                                         "255_0_0_255",
                                         "1_2_3",
                                         "9999999999_0_0_0",
                                         "changecolor",
                                         "trial",
                                         "disableinput",
                                         "storyboard",
                                         "text",
                                         "image",
                                         "title",
                                         "pos_x",
                                         "order",
                                         "1,2,3",
                                         ",",
                                         "notespeed",
                                         "stageposition",
                                         "storyboardelement",
                                         "0:1",
                                         "\xE5\xA4",
                                         "\t"};
    // Garbled lines start from these, so that the damage also reaches the code behind the first
    // checks.
    const std::vector<std::string> good{"section offset:0 bpm:120",
                                        "n short lt rb 4",
                                        "n long rb 2 3.5:slow",
                                        "n compound rt 1 3 5",
                                        "a movecamera position 0 4 1 2 3 linear",
                                        "a changecolor trial 0 1 255_0_0_255 lt rt easeinquad",
                                        "a storyboard text title text hello@you 0 500",
                                        "a storyboard text title pos_x 5 0 500 linear",
                                        "define notespeed fast 1000:2.5 0:1",
                                        "beat range 0:8 offset:0 bpm:60",
                                        "a cameraeffect main blur 0.5 0 2 linear"};
    // The fixed seed repeats the same charts in each run, so a failure can be looked at again.
    std::mt19937 random(7);
    const auto any = [&](const auto& list) -> const std::string& { return list[random() % list.size()]; };
    const char* asked = std::getenv("CHART_FUZZ_ROUNDS");
    const int rounds = asked ? std::atoi(asked) : 4000;
    int charts = 0;
    for (int round = 0; round < rounds; ++round) {
        // Begins with a valid section, without which the first line would already be refused.
        std::vector<std::string> lines{good[0]};
        // Counting from a start of 0 to 3 up to 5 adds two to five lines.
        for (unsigned i = random() % 4; i < 5; ++i) {
            auto tokens = engine::Split(any(good), ' ');
            for (unsigned changes = random() % 3; changes > 0; --changes) {
                const std::size_t at = random() % tokens.size();
                switch (random() % 3) {
                case 0:
                    tokens[at] = any(words);
                    break;
                case 1:
                    tokens.insert(tokens.begin() + long(at), any(words));
                    break;
                default:
                    // The last word is never erased, so the remainder by tokens.size() keeps a
                    // divisor.
                    if (tokens.size() > 1) tokens.erase(tokens.begin() + long(at));
                }
            }
            lines.push_back(fmt::format("{}", fmt::join(tokens, " ")));
        }
        // About one chart in eight loses its opening section. At least two lines are left for the
        // next pick.
        if (random() % 8 == 0) lines.erase(lines.begin());
        // In about one chart of four a byte gets an arbitrary value. An empty line is left alone,
        // as the remainder by its size would divide by zero.
        if (std::string& line = lines[random() % lines.size()]; random() % 4 == 0 && !line.empty())
            line[random() % line.size()] = char(random());
        // Prints the whole garbled chart with a failure.
        SCOPED_TRACE(fmt::format("{}", fmt::join(lines, "\n")));
        const auto [container, error] = ChartText::Parse(lines);
        ASSERT_EQ(container == nullptr, !error.empty());
        if (!container) continue;
        ++charts;
        // The results are dropped; the conversion only has to get through odd beats and speeds
        // without throwing.
        for (const auto& segment : container->IntermedaiteNoteSegments)
            for (const auto& note : segment->Components) note->ConverToPlayMode(segment->OffsetInMilliSecond, segment->BPM);
        // May still end in an error text, for instance through an unknown easing; what counts is
        // that Take() does not throw.
        StageChartParser::ParseToPlayModeChart(std::make_shared<ChartText>(lines)).Take();
        // Writing brings the chart into a settled form, so the second writing is compared with the
        // first and not with the garbled lines.
        const auto written = ChartText::ForEditor(lines)->ToChartFormatList();
        const auto again = written.empty() ? nullptr : ChartText::ForEditor(written);
        // a number as a text may have an "E"
        const auto lower = [](const auto& chart) { return engine::ToLower(fmt::format("{}", fmt::join(chart, "\n"))); };
        if (again) ASSERT_EQ(lower(again->ToChartFormatList()), lower(written));
    }
    // Makes sure the checks behind the continue were reached: of 4000 rounds more than 400 have to
    // give a chart.
    EXPECT_GT(charts, rounds / 10);
}
