/*
 * Checks how charts and their pictures are read from a song's folder and from the game's content,
 * and how the parser bears up under huge or broken text. The fixture writes a small chart into a
 * folder of its own and keeps one reader on it. Tests then add or replace files and ask the same
 * reader again, so they also rely on it reading afresh each time. Lines joins what the reader
 * returns into one text, which makes the lines of a story board and those of the chart easy to
 * compare in one go.
 */
#include "tests/GameTest.h"

#include "chart/ChartReaders.h"
#include "chart/PlayModeStageChart.h"
#include "chart/StageChartParser.h"
#include "core/settings/PlayerSettingManager.h"
#include "engine/base/File.h"
#include "engine/graphics/Bitmap.h"
#include "engine/graphics/Picture.h"

#include <cstdlib>

using namespace QuorBrindlex;

namespace {

// The text goes into the JSON as it is, so a quote or a backslash in it would have to be escaped
// by the caller.
std::string Title(const std::string& text) {
    return R"({ "Elements": [ { "ID": "title", "states": [ { "StartTime": 1000, "Duration": 500, "POS_X": 120, "text": ")" + text +
           R"(", "easing": "easeOutSine" } ] } ] })";
}

class ChartReadersTest : public GameTest {
protected:
    // The file has a UTF-8 byte order mark and a Windows line end, and Chart_ has neither: the
    // reader must take them away. The line end at the close leaves an empty last line, which
    // becomes the last line break of Chart_ when the lines are joined.
    ChartReadersTest() { Write("chart.test.txt", "\xEF\xBB\xBFsection offset:0 bpm:60\r\nN short lt 1\n"); }

    void Write(const std::string& file, std::string_view text) const { engine::WriteFileSafely(Folder() / "song" / file, text); }
    // An error of the reader comes out of this call, which the tests with EXPECT_THROW rely on.
    template <class Result>
    Result Await(engine::Task<Result> task) {
        PassUntil("the chart", [&] { return task.IsDone(); });
        return task.Take();
    }
    std::string Lines() { return fmt::format("{}", fmt::join(Await(Reader_->LoadChartFileToStringListAsync()), "\n")); }

    const std::shared_ptr<AsyncLocalChartFileAsyncReader> Reader_ =
        std::make_shared<AsyncLocalChartFileAsyncReader>(Folder() / "song/chart.test.txt");
    const std::string Chart_ = "section offset:0 bpm:60\nN short lt 1\n";
};

} // namespace

TEST_F(ChartReadersTest, AStoryBoardStandsBeforeTheChartInThePlayersLanguage) {
    EXPECT_EQ(Lines(), Chart_);
    std::filesystem::create_directories(Folder() / "song/StoryBoard/Texts");
    // At 60000 bpm a beat lasts one millisecond, so the StartTime 1000 and the Duration 500 of the
    // JSON can stand in the chart as beats. The header appears as soon as the Texts folder exists,
    // even while it is empty.
    const std::string header = "section offset:-1 bpm:60000\n";
    EXPECT_EQ(Lines(), header + Chart_);

    // One state becomes one action for each property that it sets. The position carries the
    // easing, in lower case, and the text has none.
    const auto title = [](const std::string& text) {
        return "define storyboardelement text title\na storyboard text title pos_x 120 1000 500 easeoutsine\na storyboard text title "
               "text " +
               text + " 1000 500\n";
    };
    Write("StoryBoard/Texts/English.json", Title("Hello world"));
    // There is no Japanese file yet, so the English one is used. Its blank becomes @, because
    // blanks separate the words of a chart line.
    PlayerSettingManager::SetPlayerSetting(PlayerSettingOption::Language, Language::Japanese);
    EXPECT_EQ(Lines(), header + title("Hello@world") + Chart_);
    Write("StoryBoard/Texts/Japanese.json", Title("ようこそ"));
    EXPECT_EQ(Lines(), header + title("ようこそ") + Chart_);

    std::filesystem::create_directories(Folder() / "song/StoryBoard/Images");
    EXPECT_THROW(Lines(), engine::Error) << "pictures need their story.json";
    // The first state has no times, so they are written as 0 0, and its color gets the easing
    // linear. The empty second state adds no line.
    Write(
        "StoryBoard/Images/story.json",
        R"({ "Elements": [ { "ID": "sky", "states": [ { "layer": "ui", "order": 2, "color": "1_2_3_4", "ImageIndex": "Sky.PNG" }, {} ] } ] })");
    EXPECT_EQ(Lines(), header + title("ようこそ") +
                           "define storyboardelement image sky\na storyboard image sky layer ui 0 0\na storyboard image sky order 2 0 0\n"
                           "a storyboard image sky color 1_2_3_4 0 0 linear\na storyboard image sky imageindex Sky.PNG 0 0\n" +
                           Chart_);
    // A story without Elements is refused and not taken for an empty one.
    Write("StoryBoard/Images/story.json", "{}");
    EXPECT_THROW(Lines(), engine::Error);
}

TEST_F(ChartReadersTest, PicturesAreFoundByTheirNamesInLowerCase) {
    EXPECT_TRUE(Await(Reader_->GetTextureLibraryAsync()).empty());
    const std::string png = engine::Bitmap({2, 1}).ToPng();
    // The file notes.txt is passed over for its ending although it holds a picture, and so is
    // c.Png: .png and .PNG count, a mixture does not.
    for (const char* name : {"Intro.PNG", "b.png", "notes.txt", "c.Png"}) Write(std::string("StoryBoard/Images/Images/") + name, png);
    const auto pictures = Await(Reader_->GetTextureLibraryAsync());
    std::string names;
    for (const auto& [name, picture] : pictures) names += name + " ";
    EXPECT_EQ(names, "b.png intro.png ");
    // In lower case this is the same name as Intro.PNG, and the reader must not pick one of them
    // silently. The test needs a file system that tells the two names apart.
    Write("StoryBoard/Images/Images/INTRO.png", png);
    EXPECT_THROW(Await(Reader_->GetTextureLibraryAsync()), engine::Error);
}

TEST_F(ChartReadersTest, AChartOfTheContentMayHaveAStoryBoardOfItsOwn) {
    EXPECT_EQ(AsyncAddressableChartFileReader("SongA/SongInfo/chart.hard.txt").ChartName(), "hard");
    EXPECT_THROW(AsyncAddressableChartFileReader("SongA/SongInfo/hard").ChartName(), engine::Error);
    const auto lines = Await(
        std::make_shared<AsyncAddressableChartFileReader>("SpecialSong/Tutorial/chart.tutorial.txt")->LoadChartFileToStringListAsync());
    // Stops here if there are too few lines, since the next check reads the second. The first is
    // the section header of the story board.
    ASSERT_GT(lines.size(), 2u);
    EXPECT_EQ(lines[1], "define storyboardelement text guide");
}

TEST_F(ChartReadersTest, AnAuthorsEditorMayHaveSavedInAnyUnicode) {
    using namespace std::string_literals;
    // The same two characters in UTF-8, UTF-16 big endian and UTF-16 little endian, each with its
    // byte order mark. The second one lies beyond 16 bits and takes the pair D83D DE00. The suffix
    // s keeps the zero byte, which would end a plain string.
    for (const std::string& text : {"\xEF\xBB\xBF音😀"s, "\xFE\xFF\x97\xF3\xD8\x3D\xDE\x00"s, "\xFF\xFE\xF3\x97\x3D\xD8\x00\xDE"s}) {
        Write("chart.test.txt", text);
        EXPECT_EQ(Await(Reader_->LoadChartFileToStringListAsync()), std::vector<std::string>{"音😀"});
    }
}

// Charts come from strangers too. With CHART_FUZZ_ROUNDS, which asks for long tests, these are ten times as large.
TEST_F(ChartReadersTest, AMegabyteOfAnythingEndsAsAChartOrAShortError) {
    const std::size_t size = std::getenv("CHART_FUZZ_ROUNDS") ? 10'000'000 : 1'000'000;
    // Repeats whole pieces until the size is reached, so the text may be longer than size by
    // almost one piece, and then by the end.
    const auto filledWith = [size](std::string text, std::string_view repeated, std::string_view end = "") {
        while (text.size() < size) text += repeated;
        return text.append(end);
    };
    const std::string header = "section offset:0 bpm:60 beat:no\n";
    // Among the cases, the line of trails passes at one megabyte but must fail at ten. The beat
    // marks ask for about 100000 marks in each 35 bytes, nearly three billion in a megabyte. In
    // the last case a beat lasts 0.01 ms, so the 999 ms up to the next section hold 99900 beats,
    // and that is still a chart.
    const struct {
        const char* Name;
        std::string Text;
        bool IsChart;
    } cases[] = {{"notes", filledWith(header, "n long rb 2 3.5:slow\n"), true},
                 {"one line of trails", filledWith(header + "n short", " lt", " 4"), size < 3'000'000},
                 {"one word", filledWith(header + "n short ", "x"), false},
                 {"one broken character", filledWith(header + "n short ", "\x80"), false},
                 {"one line that is no chart", filledWith("", "\xE5\xA4 :"), false},
                 {"empty lines", filledWith(header, "\n"), true},
                 {"beat marks", filledWith(header, "beat range 0:99999 offset:0 bpm:60\n"), false},
                 {"sections full of beats", filledWith(header, "section offset:0 bpm:6000000\nsection offset:999 bpm:60\n"), true}};
    for (const auto& [name, text, isChart] : cases) {
        SCOPED_TRACE(name);
        Write("chart.test.txt", text);
        const auto [chart, error] = Await(StageChartParser::ParseToPlayModeChart(Reader_));
        // There is either a chart or an error, not both and not neither. The bound on the error
        // keeps a line of a megabyte from being quoted whole.
        EXPECT_EQ(chart != nullptr, isChart) << error;
        EXPECT_EQ(error.empty(), isChart);
        EXPECT_LT(error.size(), 1200u);
    }
}
