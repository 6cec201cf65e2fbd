/*
 * Conversions between numbers and text are pinned to exact strings, so that a device's regional
 * settings can't alter what is stored or shown. Most tests are tables or single calls with a known
 * result. They cover number parsing and formatting, patterns, counters and version codes, and end
 * with stepping through lists and making random text. Text is UTF-8, so lengths are counted in
 * characters and not in bytes.
 */
#include "engine/base/Error.h"
#include "engine/base/Format.h"
#include "engine/base/Number.h"
#include "engine/base/Text.h"
#include "foundation/FloatExtensions.h"
#include "foundation/IntegerExtensions.h"
#include "foundation/StringExtensions.h"

#include <cmath>
#include <gtest/gtest.h>

using namespace QuorBrindlex;

TEST(TextAndNumberTest, NumbersReadTheSameOnEveryDevice) {
    // Floats are written with at most seven significant digits. An exponent appears below 0.0001
    // and from 1E+07 on. Near ten million floats are 1 apart, so 9999999.6f is already 10000000
    // before it is formatted.
    const struct {
        float Value;
        const char* Text;
    } written[] = {{1 / 3.f, "0.3333333"}, {0.00001f, "1E-05"}, {12345678, "1.234568E+07"},
                   {9999999, "9999999"},   {0.0001f, "0.0001"}, {-1.25f, "-1.25"},
                   {300, "300"},           {1e20f, "1E+20"},    {0, "0"},
                   {9999999.6f, "1E+07"}};
    for (const auto& [value, text] : written) EXPECT_EQ(FloatExtensions::ToInvariantString(value), text);

    EXPECT_EQ(FloatExtensions::CultureInvariantParse(" +1,234.5 "), 1234.5f);
    EXPECT_EQ(FloatExtensions::CultureInvariantParse("1e5"), 1e5f);
    EXPECT_EQ(FloatExtensions::CultureInvariantParse(".5"), 0.5f);
    // A number too small for a float becomes 0, but one too large, such as 1e60 below, is an
    // error.
    EXPECT_EQ(FloatExtensions::CultureInvariantParse("1e-60"), 0);
    for (const char* bad : {"", " ", "nan", "inf", "1.2.3", "--1", "1e", "x", "0x10", "1-", "1e60", "e5", "-"})
        EXPECT_THROW(FloatExtensions::CultureInvariantParse(bad), engine::NumberFormatError) << bad;

    float value = 0;
    EXPECT_TRUE(FloatExtensions::CultureInvariantTryParse("-1,000.5", value));
    EXPECT_EQ(value, -1000.5f);
    // The Try form follows other rules than the parser above: it takes a minus at the end and
    // refuses an exponent, while the parser does the reverse. One can't simply stand in for the
    // other.
    EXPECT_TRUE(FloatExtensions::CultureInvariantTryParse("7-", value));
    EXPECT_EQ(value, -7);
    EXPECT_FALSE(FloatExtensions::CultureInvariantTryParse("1e5", value));
    EXPECT_FALSE(FloatExtensions::IsInt(-0.5f));
    EXPECT_TRUE(FloatExtensions::IsInt(-2));
    // Cutting goes toward zero, so -8.76 gives -8.7 and not -8.8.
    EXPECT_EQ(FloatExtensions::Truncate(-8.76f, 1), -8.7f);

    // Values beyond the range stop at its limits, and NaN gives 0. The lowest int is written as a
    // difference because 2147483648 doesn't fit an int.
    EXPECT_EQ(engine::Cut(1e30), 2147483647);
    EXPECT_EQ(engine::Cut(-1e30), -2147483647 - 1);
    EXPECT_EQ(engine::Cut(std::nan("")), 0);
    EXPECT_EQ(engine::Cut<std::int64_t>(1e19), INT64_MAX);
}

TEST(TextAndNumberTest, PatternsFormatAsContentWritesThem) {
    using engine::FormatText;
    // Halves round away from zero: 0.25 gives 0.3, and below 0.5 gives 1 and -2.5 gives -3. A
    // result that rounds to zero loses its minus sign.
    EXPECT_EQ(FormatText("{0:00}:{1:0.0} {2}", 7, 0.25f, "x"), "07:0.3 x");
    EXPECT_EQ(FormatText("{0:0%} {0:00.0%} {0:F2}", 0.5f), "50% 50.0% 0.50");
    EXPECT_EQ(FormatText("{0:0.##} {1:0.##} {2:#,0}", 1.5, 2.0, 1234567), "1.5 2 1,234,567");
    EXPECT_EQ(FormatText("{0:0} {1:0} {2:0.0}", 0.5, -2.5, -0.01), "1 -3 0.0");
    // Doubled braces become single ones. A placeholder without an argument, with a name or without
    // its end stays as it was written.
    EXPECT_EQ(FormatText("{{0}} {1} {x} }{ {0", "a"), "{0} {1} {x} }{ {0");
    // The float nearest to 9.95 is slightly less than that, yet the result has to be 10.0 and not
    // 9.9.
    EXPECT_EQ(FormatText("{0:0.0}", 9.95f), "10.0");
    // An unknown format inside a pattern falls back to the plain number, whereas ToInvariantString
    // throws for the same format.
    EXPECT_EQ(FormatText("{0:G4} {0:x}", 12.5), "12.5 12.5");
    for (const char* unknown : {"", "G4", "x", "km"})
        EXPECT_THROW(FloatExtensions::ToInvariantString(12.5f, unknown), engine::ArgumentError) << unknown;
    for (const char* blank : {"", " \t\n", "\u3000\u00A0 "}) EXPECT_TRUE(engine::IsBlank(blank)) << blank;
    // The last text is the first byte of a longer character with the rest cut off, and it doesn't
    // count as blank.
    for (const char* text : {"a", "\u3000漢", "\xE3"}) EXPECT_FALSE(engine::IsBlank(text)) << text;
    EXPECT_EQ(engine::ToLower("ÄÖ Straße ПРИВЕТ 漢字"), "äö straße привет 漢字");
}

TEST(TextAndNumberTest, CountersVersionsAndSizes) {
    EXPECT_EQ(IntegerExtensions::IntToRomanNum(1994), "MCMXCIV");
    EXPECT_EQ(IntegerExtensions::IntToGroupedString(28'450'000), "28,450,000");
    EXPECT_EQ(IntegerExtensions::IntToGroupedString(-950), "-950");
    EXPECT_EQ(IntegerExtensions::IntToHumanReadableFileSize(1023), "1023 B");
    // TB is the largest unit, so 1024 of them are not turned into a higher one.
    EXPECT_EQ(IntegerExtensions::IntToHumanReadableFileSize(1LL << 50), "1024 TB");
    EXPECT_EQ(StringExtensions::FillNumberWithLeadingZeros(7, 12345), "0012345");
    EXPECT_THROW(StringExtensions::FillNumberWithLeadingZeros(7, 12345678), engine::ArgumentError);
    const int code = VersionCodeHelper::VersionToInt("1.2.3.4");
    EXPECT_EQ(code, (1 << 24) + (2 << 16) + (3 << 12) + 4);
    EXPECT_EQ(VersionCodeHelper::IntToVersion(code), "1.2.3.4");
    EXPECT_THROW(VersionCodeHelper::VersionToInt("1.2.3"), engine::ArgumentError);
    EXPECT_EQ(IntegerExtensions::IncrementListIndex(0, -1, 5, true), 4);
    // Stepping past the end lands on the first entry and not on the remainder: 4 + 3 in a list of
    // five gives 0, not 2.
    EXPECT_EQ(IntegerExtensions::IncrementListIndex(4, 3, 5, true), 0);
    EXPECT_EQ(StringExtensions::ToSHA256HashString("abc"), "BA7816BF8F01CFEA414140DE5DAE2223B00361A396177A9CB410FF61F20015AD");
}

TEST(TextAndNumberTest, SteppingSkipsHiddenEntriesAndEndsAtAShownOne) {
    struct Entry : IHasCanBeShown {
        explicit Entry(bool shown) : Shown(shown) {}
        bool CanBeShown() const override { return Shown; }
        bool Shown;
    };
    // Entries 1, 3 and 4 are shown. Only those count as steps, so 1 by 2 passes 3 and ends at 4.
    // There is no wrapping: 1 by 9 stops at 4, the last shown entry, and 4 by -9 at 1.
    const Entry no(false), yes(true);
    const IHasCanBeShown* list[] = {&no, &yes, &no, &yes, &yes, &no};
    const struct {
        int From, By, To;
    } steps[] = {{1, 1, 3}, {3, -1, 1}, {1, -1, 1}, {4, 1, 4}, {1, 2, 4}, {1, 9, 4}, {4, -9, 1}};
    for (const auto& [from, by, to] : steps) EXPECT_EQ(IntegerExtensions::IncrementListIndex(from, by, list), to) << from << " by " << by;
}

TEST(TextAndNumberTest, GarbledTextCountsCharactersAndKeepsItsLines) {
    const std::string garbled = StringExtensions::GetFormatedRandomString("信号は遠い窓\nab", 1);
    const auto lines = engine::Split(garbled, '\n');
    ASSERT_EQ(lines.size(), 2u);
    // Six characters in the first line become four and two in the second become one, each line on
    // its own, so the break stays in place.
    EXPECT_EQ(engine::CharacterCount(lines[0]), 4u);
    EXPECT_EQ(engine::CharacterCount(lines[1]), 1u);
    for (const char32_t character : engine::ToCharacters(lines[0]))
        EXPECT_NE(StringExtensions::ChineseString.find(character), std::u32string_view::npos);
    // A carriage return with a line feed counts as one break, and a break at the end leaves an
    // empty last line.
    EXPECT_EQ(StringExtensions::SliptNewLineCharacter("a\r\nb\rc\n"), (std::vector<std::string>{"a", "b", "c", ""}));
    EXPECT_EQ(engine::CharacterCount(StringExtensions::GenerateSecureRandomString(20)), 20u);
}
