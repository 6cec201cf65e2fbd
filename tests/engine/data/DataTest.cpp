#include "engine/data/Data.h"

#include "engine/base/Log.h"

#include <gtest/gtest.h>

using namespace engine;

namespace story {

enum class Mood { Calm, Bright = 7, Lost };
NAMES(Mood, Calm, Bright, Lost)

class Speaker {
public:
    const std::string& Name() const { return Name_; }

protected:
    std::string Name_ = "nobody";
    DATA(Speaker, Name_)
};

class Between : public Speaker {};

struct Line {
    std::string Text;
    float Seconds = 1;
    DATA(Line, Text, Seconds)
};

class Chapter : public Between {
public:
    std::map<std::string, int> Titles;
    std::vector<Line> Lines{{"default", 2}};
    std::optional<std::int64_t> Big;
    Mood Feeling = Mood::Calm;
    Color Tint;
    glm::vec2 Place{1, 2};
    std::shared_ptr<Line> Last;
    std::uint8_t Small = 0;

    DATA(Chapter, As(Titles, "Dic"), Lines, Big, Feeling, Tint, Place, Last, Small)
};

DATA_JSON(Speaker)
DATA_JSON(Line)
DATA_JSON(Chapter)

} // namespace story

TEST(DataTest, FillsWhatAFileNamesAndKeepsTheRest) {
    const Json json = Json::parse(R"({ "_Name": "Ada", "Dic": {"one": 1}, "lines": [{"Text": "hello"}], "Big": 9007199254740993,
        "Feeling": "Bright", "Tint": "#FF000080", "Last": {"Seconds": 3}, "Nobody": "knows" })");
    const auto chapter = FromJson<story::Chapter>(json, "chapter.json");
    EXPECT_EQ(chapter.Name(), "Ada");
    EXPECT_EQ(chapter.Titles.at("one"), 1);
    ASSERT_EQ(chapter.Lines.size(), 1u);
    EXPECT_EQ(chapter.Lines[0].Text, "hello");
    EXPECT_EQ(chapter.Lines[0].Seconds, 1);
    EXPECT_EQ(chapter.Big, 9007199254740993);
    EXPECT_EQ(chapter.Feeling, story::Mood::Bright);
    EXPECT_FLOAT_EQ(chapter.Tint.A, 128 / 255.f);
    EXPECT_EQ(chapter.Place, glm::vec2(1, 2));
    EXPECT_EQ(chapter.Last->Seconds, 3);

    const Json written = ToJson(chapter);
    EXPECT_EQ(written["_Name"], "Ada");
    EXPECT_EQ(written["Feeling"], "Bright");
    EXPECT_EQ(written["Dic"], Json::parse(R"({"one": 1})"));
    EXPECT_EQ(FromJson<story::Chapter>(written, "again").Big, chapter.Big);
}

TEST(DataTest, AnErrorNamesFileMemberAndWhatWasExpected) {
    const struct {
        const char* Text;
        const char* Message;
    } cases[] = {
        {R"({"Lines": [{}, {"Seconds": "x"}]})", "chapter.json, Lines[1], Seconds: expected a number, found \"x\""},
        {R"({"Feeling": "Angry"})", "chapter.json, Feeling: expected one of Calm, Bright, Lost, found \"Angry\""},
        {R"({"Small": 256})", "chapter.json, Small: expected a whole number from 0 to 255, found 256"},
        {R"({"Small": -1})", "chapter.json, Small: expected a whole number from 0 to 255, found -1"},
        {R"({"Place": [1]})", "chapter.json, Place: expected a list of 2 numbers, found [1]"},
        {R"({"Tint": "red"})", "chapter.json, Tint: expected a colour such as \"#78FFFF\" or \"#78FFFF80\", found \"red\""},
    };
    for (const auto& [text, message] : cases) {
        try {
            FromJson<story::Chapter>(Json::parse(text), "chapter.json");
            ADD_FAILURE() << text;
        } catch (const ContentError& error) {
            EXPECT_STREQ(error.what(), message);
        }
    }
}

TEST(DataTest, AStrictReaderReportsWhatTheClassDoesNotHave) {
    std::vector<std::string> lines;
    const int listener = Log::Listen([&](LogLevel, std::string_view text) { lines.emplace_back(text); });
    story::Chapter chapter;
    const Json json = Json::parse(R"({"_Name": "Ada", "Colour": 1, "Lines": [{"Txt": ""}]})");
    DataReader reader(json, "menu", DataReader::Unknown::Reported);
    ReadData(reader, chapter);
    reader.ReportUnknown();
    Log::StopListening(listener);
    EXPECT_EQ(lines, (std::vector<std::string>{"menu, Lines[0]: there is no member \"Txt\"", "menu: there is no member \"Colour\""}));
}
