/*
 * Takes a class through its described members from JSON and back, and checks what happens to
 * missing, unknown and wrong values. The story classes cover the kinds of member in question:
 * containers, an optional, an enum, a colour, a vector, a pointer and members inherited over two
 * levels. The later tests leave the classes aside and check the text itself, which must read back
 * to the value it was written from.
 */
#include "engine/data/Data.h"

#include "engine/base/Log.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>
#include <limits>

using namespace engine;

namespace story {

// The values are 0, 7 and 8, so a name's position in the list is not its value; Bright stands
// second but must be read as 7.
enum class Mood { Calm, Bright = 7, Lost };
NAMES(Mood, Calm, Bright, Lost)

class Speaker {
public:
    const std::string& Name() const { return Name_; }

protected:
    std::string Name_ = "nobody";
    DATA(Speaker, Name_)
};

// Has no DATA of its own, so Chapter has to reach the members of Speaker through a class that
// describes nothing.
class Between : public Speaker {};

struct Line {
    std::string Text;
    float Seconds = 1;
    DATA(Line, Text, Seconds)
};

class Chapter : public Between {
public:
    std::map<std::string, int> Titles;
    // Starts with one entry of 2 seconds, which shows whether a list from a file replaces the
    // default or is mixed with it.
    std::vector<Line> Lines{{"default", 2}};
    std::optional<std::int64_t> Big;
    Mood Feeling = Mood::Calm;
    Color Tint;
    glm::vec2 Place{1, 2};
    std::shared_ptr<Line> Last;
    std::uint8_t Small = 0;

    // As gives a member another key: Titles is read from and written to "Dic".
    DATA(Chapter, As(Titles, "Dic"), Lines, Big, Feeling, Tint, Place, Last, Small)
};

DATA_JSON(Speaker)
DATA_JSON(Line)
DATA_JSON(Chapter)

} // namespace story

TEST(DataTest, FillsWhatAFileNamesAndKeepsTheRest) {
    // The key "lines" must fill Lines despite its small letter, and "Nobody" must pass without an
    // error. 9007199254740993 is 2^53 + 1, the first whole number a double cannot hold, so a
    // detour through double would change it.
    const Json json = Json::parse(R"({ "_Name": "Ada", "Dic": {"one": 1}, "lines": [{"Text": "hello"}], "Big": 9007199254740993,
        "Feeling": "Bright", "Tint": "#FF000080", "Last": {"Seconds": 3}, "Nobody": "knows" })");
    const auto chapter = FromJson<story::Chapter>(json, "chapter.json");
    EXPECT_EQ(chapter.Name(), "Ada");
    EXPECT_EQ(chapter.Titles.at("one"), 1);
    ASSERT_EQ(chapter.Lines.size(), 1u);
    EXPECT_EQ(chapter.Lines[0].Text, "hello");
    // The 1 is the default of Line itself, not the 2 of the entry in Chapter's default list, so
    // the elements are built afresh.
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
    // Small has eight bits, so 256 and -1 lie just outside its range and must be refused instead
    // of wrapping to 0 and 255.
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
    // Comes after ReadData, when it is settled which keys were used. The nested Lines[0] has been
    // reported by then, hence its place before the outer object's line.
    reader.ReportUnknown();
    // The listener writes into a local vector by reference, so it has to go before the test
    // returns.
    Log::StopListening(listener);
    EXPECT_EQ(lines, (std::vector<std::string>{"menu, Lines[0]: there is no member \"Txt\"", "menu: there is no member \"Colour\""}));
}

TEST(DataTest, WhatIsWrittenReadsBackTheSame) {
    // Texts are compared exactly. The float 0.1f must become "0.1", not the longer digits of its
    // double, while 1 / 3. needs 17 digits to come back unchanged.
    const struct {
        Json Value;
        const char* Text;
    } cases[] = {
        {ToJson(0.1f), "0.1"},
        {1.0, "1.0"},
        {1e-5, "1E-05"},
        {1 / 3., "0.33333333333333331"},
        {std::uint64_t(18446744073709551615u), "18446744073709551615"},
        {"\"a\\\n\x01 \xC3\xA4", "\"\\\"a\\\\\\n\\u0001 \xC3\xA4\""},
        {Json::parse(R"({"b": [], "a": [1, {}], "": null})"), R"({"b":[],"a":[1,{}],"":null})"},
    };
    for (const auto& [value, text] : cases) {
        EXPECT_EQ(WriteJson(value), text);
        EXPECT_EQ(ParseJson(text, "written"), value) << text;
        EXPECT_EQ(ParseJson(WriteJson(value, JsonLayout::Indented), "written"), value) << text;
    }
    EXPECT_EQ(WriteJson(Json{{"a", {1, 2}}, {"b", Json::object()}}, JsonLayout::Indented),
              "{\n  \"a\": [\n    1,\n    2\n  ],\n  \"b\": {}\n}");

    // A player's name may hold anything; the file must stay readable.
    EXPECT_EQ(ParseJson(WriteJson("a\xFF\xC3"), "save"), "a\uFFFD\uFFFD");
    const double infinite = std::numeric_limits<double>::infinity();
    // JSON has no number for infinity, yet it has to survive the way through text; NaN becomes
    // null.
    EXPECT_EQ(FromJson<double>(ParseJson(WriteJson(-infinite), ""), ""), -infinite);
    EXPECT_EQ(WriteJson(std::numeric_limits<double>::quiet_NaN()), "null");
    // Among them are 2^24, the largest float and the smallest one above zero, where lost digits
    // would show first.
    for (const float value : {0.1f, 1 / 3.f, 16777216.f, 3.4028235e38f, 1.4e-45f})
        EXPECT_EQ(FromJson<float>(ParseJson(WriteJson(ToJson(value)), ""), ""), value);
}

TEST(DataTest, ABrokenFileIsNamedWithTheLine) {
    try {
        ParseJson("{\n  \"a\": 1,\n  \"b\" 2\n}", "menu.json");
        FAIL();
    } catch (const ContentError& error) {
        // Only the start is compared, as the rest is the parser's own wording. The missing colon
        // is on the third line.
        EXPECT_THAT(error.what(), testing::StartsWith("menu.json: parse error at line 3"));
    }
}
