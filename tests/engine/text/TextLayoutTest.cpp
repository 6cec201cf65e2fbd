/*
 * Arranges short texts and reads back lines, characters and quads to check line breaks, tags,
 * alignment, cutting, glyph places and the glyph atlas. Many tests take one path: a text is
 * arranged at a width, each line is cut out of the source again, and the lines are joined with
 * bars to be compared with one string. Characters include blanks and what was cut off, quads only
 * what is drawn, so the two are counted differently.
 */
#include "engine/text/TextLayout.h"

#include "engine/base/Text.h"
#include "engine/base/Workers.h"
#include "engine/text/FontFace.h"

#include <gtest/gtest.h>
#include <hb.h>

using namespace engine;

namespace {
// Needs the same text the layout was arranged from, since the offsets of the characters point into
// it. ReadCharacter moves the end past one character, so tags in between drop out and a sign of
// three bytes stays whole. Blanks and line breaks at the end still belong to their line and are
// cut off here.
std::vector<std::string> LinesOf(const TextLayout& layout, std::string_view text) {
    std::vector<std::string> lines;
    for (const TextLine& line : layout.Lines()) {
        std::string& shown = lines.emplace_back();
        for (std::uint32_t i = line.First; i < line.End; ++i) {
            std::size_t end = layout.Characters()[i].TextOffset;
            ReadCharacter(text, end);
            shown += text.substr(layout.Characters()[i].TextOffset, end - layout.Characters()[i].TextOffset);
        }
        while (shown.ends_with(' ') || shown.ends_with('\n')) shown.pop_back();
    }
    return lines;
}

std::string Join(const std::vector<std::string>& lines) {
    std::string text;
    for (const std::string& line : lines) text += (text.empty() ? "" : "|") + line;
    return text;
}

// At size 100 a Chinese or Japanese sign is 100 wide.
std::string Broken(std::string_view text, float width, TextSettings settings = {.FontSize = 100}) {
    TextLayout layout;
    layout.Arrange(text, settings, width);
    return Join(LinesOf(layout, text));
}
} // namespace

// A width of 400 holds four signs. In the first case the fourth would be 迹, but then the comma
// would begin the next line, so 迹 moves down with it. A pause is preferred as long as enough of
// the line is filled: nine signs of thirteen are kept before 開きます, while three of seven are too
// few and the line is filled up instead.
TEST(TextLayoutTest, BreaksLinesWhereReadersExpectIt) {
    struct {
        std::string_view Text;
        float Width;
        std::string_view Lines;
    } cases[] = {
        {"六条轨迹，通向舞台。", 400, "六条轨|迹，通向|舞台。"},                               // a comma begins no line
        {"六条<color=#78FFFF>轨迹</color>，通<b>向</b>舞台。", 400, "六条轨|迹，通向|舞台。"}, // nor do tags change that
        {"他说「快走」", 300, "他说|「快|走」"},                                               // an opening bracket ends none
        {"お待ってる", 200, "お|待っ|てる"},                                                   // small kana stay with their sign
        {"シャッター音", 300, "シャッ|ター音"},
        {"ロックされた記憶を開きます。", 1300, "ロックされた記憶を|開きます。"}, // where a reader pauses,
        {"記憶を開きます。", 700, "記憶を開きま|す。"},                          // unless that leaves half the line empty
        {"ノイズの中に100個", 700, "ノイズの中に|100個"},
        {"記憶は、この端末に", 700, "記憶は、|この端末に"},
        {"あとからもう一度。", 700, "あとから|もう一度。"}, // what leads to the next word stays with it
        {"わたしはこの曲を知らない。", 600, "わたしは|この曲を|知らない。"},
        {"機械が名前を新しく決める。", 900, "機械が名前を|新しく決める。"},
        {"忘れない。ほかの日も。", 800, "忘れない。|ほかの日も。"},
        {"ファースト・シグナル", 800, "ファースト・|シグナル"},
        {"one two three", 330, "one|two|three"},
        {"one  two ", 330, "one|two"}, // blanks hang over the edge
        {"first\nsecond\n", 9999, "first|second"},
        {"Unbreakable", 330, "Unbre|akable"},
        {"六条 one 轨迹", 9999, "六条 one 轨迹"},
    };
    for (const auto& [text, width, lines] : cases) EXPECT_EQ(Broken(text, width), lines) << text;
    EXPECT_EQ(Broken("要用雲端存檔嗎？它會取代這台的存檔。", 1200, {.FontSize = 100, .Alignment = TextAlignment::Center}),
              "要用雲端存檔嗎？|它會取代這台的存檔。");
}

// Tags nest: a closing one brings back what held before it, so the c after the green b is blue
// again. A size of 50% is taken from the 30 in force and gives 15. What is no complete tag with a
// known name and a valid value stays in the text as written.
TEST(TextLayoutTest, ReadsTagsAndShowsWhatIsNone) {
    struct {
        std::string_view Text, Shown;
        Color LastColor;
        float LastSize;
        FontStyle Bars = FontStyle::Normal;
    } cases[] = {
        {"<color=\"red\">> Failure", "> Failure", {1, 0, 0}, 30},
        {"15<size=27>.0", "15.0", {}, 27},
        {"7/<size=32>45</size> <size=50%>x", "7/45 x", {}, 15},
        {"<COLOR=#FF000080>a</COLOR>b", "ab", {}, 30},
        {"<color=#0000FF>a<color=#00FF00>b</color>c", "abc", {0, 0, 1}, 30},
        {"<alpha=#00>hidden", "hidden", {1, 1, 1, 0}, 30},
        {"a < b <3 <> <color=banana> <size> <b=1> </", "a < b <3 <> <color=banana> <size> <b=1> </", {}, 30},
        {"<b>All Perfect</b> Lost", "All Perfect Lost", {}, 30},
    };
    for (const auto& test : cases) {
        TextLayout layout;
        layout.Arrange(test.Text, {.FontSize = 30}, TextLayout::Unlimited);
        EXPECT_EQ(Join(LinesOf(layout, test.Text)), test.Shown);
        // Stripping has to agree with the layout about what a tag is, down to the malformed ones.
        EXPECT_EQ(WithoutTags(test.Text), test.Shown);
        EXPECT_EQ(layout.ColorOf(layout.Quads().back()).On({}), test.LastColor) << test.Text;
        EXPECT_EQ(layout.Characters().back().Size, test.LastSize) << test.Text;
    }
    const std::string_view text = "<b>a</b>";
    EXPECT_EQ(Broken(text, 9999, {.FontSize = 30, .Tags = false}), text);
}

// The tail "b>" is a trap: after the name "a<" it would complete a bold tag if the name were
// inserted as it is. WithoutTagMeaning has to prevent that, while WithoutTags still gives back the
// exact name.
TEST(TextLayoutTest, AnInsertedNameIsNeverReadAsTags) {
    for (const std::string name : {"<b>bold</b>", "<<size=99>", "</color>", "a<", "<color=\"red\">六"}) {
        const std::string text = "<size=20>" + WithoutTagMeaning(name) + "b> won</size>!";
        EXPECT_EQ(WithoutTags(text), name + "b> won!");
        TextLayout layout, plain;
        layout.Arrange(text, {}, 9999);
        plain.Arrange(name + "b> won", {.FontSize = 20, .Tags = false}, 9999);
        // The plain layout lacks only the exclamation mark. The right edge of the letter before it
        // shows that nothing added to the name takes up room.
        ASSERT_EQ(layout.Quads().size(), plain.Quads().size() + 1);
        EXPECT_NEAR(layout.Quads()[plain.Quads().size() - 1].Max.x, plain.Quads().back().Max.x, 0.01);
    }
}

TEST(TextLayoutTest, ARectangleOfThePreferredWidthNeverWraps) {
    const std::string_view texts[] = {"AVATAR, To. Waking Signal", "六条轨迹通向舞台", "Caption<pos=250>value", "a<size=77>b c</size> d",
                                      "x\nlonger line\ny"};
    for (const std::string_view text : texts) {
        for (float size = 10; size < 60; size += 3.7f) {
            const TextSettings settings{.FontSize = size, .CharacterSpacing = size / 3, .WordSpacing = 7};
            TextLayout layout;
            layout.Measure(text, settings, TextLayout::Unlimited);
            const glm::vec2 preferred = layout.Size();
            const std::size_t lines = layout.Lines().size();
            // By arithmetic this is the preferred width, but it passes through a scale and an
            // offset and may pick up a rounding error. The layout has to tolerate that, while a
            // width 5% smaller must still wrap.
            layout.Arrange(text, settings, (preferred.x * 0.37f + 11) / 0.37f - 11 / 0.37f);
            EXPECT_EQ(layout.Lines().size(), lines) << text;
            EXPECT_EQ(layout.Size(), preferred);
            layout.Arrange(text, settings, preferred.x * 0.95f);
            EXPECT_GT(layout.Lines().size(), lines) << text;
        }
    }
}

// Shapes the same text with HarfBuzz directly and compares where each character begins. No scale
// is set on the font, so HarfBuzz answers in font units, which a font size of 1000 makes
// comparable. The tolerance grows along the line because small roundings of the advances add up.
TEST(TextLayoutTest, StandsWhereHarfBuzzPutsIt) {
    for (const std::string_view text : {"AVATAR Type 2, To. Wave \"Yes\"", "Wäre Tôkyô Ýves Žižek", "Тихий сигнал"}) {
        const FontFile& file = FindFontFile("Jura", 400);
        hb_blob_t* blob = hb_blob_create_from_file(file.Installed().c_str());
        hb_face_t* face = hb_face_create(blob, 0);
        hb_font_t* font = hb_font_create(face);
        hb_buffer_t* buffer = hb_buffer_create();
        hb_buffer_add_utf8(buffer, text.data(), int(text.size()), 0, -1);
        // Reads script and direction from the buffer, so it comes after the text was added and
        // before shaping.
        hb_buffer_guess_segment_properties(buffer);
        hb_shape(font, buffer, nullptr, 0);
        unsigned count = 0;
        const hb_glyph_position_t* places = hb_buffer_get_glyph_positions(buffer, &count);

        TextLayout layout;
        layout.Arrange(text, {.FontSize = 1000}, TextLayout::Unlimited);
        ASSERT_EQ(layout.Characters().size(), count);
        float x = 0;
        for (unsigned i = 0; i < count; x += float(places[i++].x_advance))
            EXPECT_NEAR(layout.Characters()[i].X, x, 1.5 + i * 0.13) << text << i;
        hb_buffer_destroy(buffer);
        hb_font_destroy(font);
        hb_face_destroy(face);
        hb_blob_destroy(blob);
    }
}

TEST(TextLayoutTest, EvenDigitsStandStillWhileANumberCounts) {
    constexpr TextAlignment right = TextAlignment::TopRight;
    // Returns the total width, then the left edge of each character. With right alignment a digit
    // of another width would move whatever stands to its left, so equal lists mean that nothing
    // moved.
    const auto places = [](std::string_view text, bool areEven) {
        TextLayout layout;
        layout.Arrange(text, {.FontSize = 100, .Alignment = right, .EvenDigits = areEven}, 1000);
        std::vector<float> left{layout.Size().x};
        for (const TextCharacter& character : layout.Characters()) left.push_back(character.X);
        return left;
    };
    for (const std::string_view number : {"0011.711/1", "1234.567/8"})
        EXPECT_EQ(places(number, true), places("0000.000/0", true)) << number;
    EXPECT_NE(places("0011", false), places("0000", false));

    // A narrow digit stands in the middle of its room.
    TextLayout layout;
    layout.Arrange("1", {.FontSize = 100, .EvenDigits = true}, 1000);
    const GlyphQuad& one = layout.Quads()[0];
    EXPECT_NEAR((one.Min.x + one.Max.x) / 2, layout.Size().x / 2, 6);
}

// The first three values each join two flags, 256 + 1, 512 + 2 and 1024 + 4, one for each
// direction; -1 and 0 fall back to the upper left. Four signs take 400 of 1000 units, which puts
// the left edge at 0, 300 or 600. The line is 130 high and heights count upwards, so its top lies
// at 500, at 250 + 65 = 315 or at 130.
TEST(TextLayoutTest, AlignsByBothFlags) {
    struct {
        int Alignment;
        float Left, Top;
    } cases[] = {{257, 0, 500}, {514, 300, 315}, {1028, 600, 130}, {-1, 0, 500}, {0, 0, 500}};
    for (const auto& [alignment, left, top] : cases) {
        TextLayout layout;
        layout.Arrange("六条轨迹", {.FontSize = 100, .Alignment = TextAlignment(alignment)}, 1000);
        EXPECT_NEAR(layout.Characters()[0].X, left, 0.01) << alignment;
        EXPECT_NEAR(layout.Top(500), top, 0.01) << alignment;
    }
    // Justified lines reach the edge, the last one only when flushed.
    TextLayout layout;
    layout.Arrange("六条轨迹通", {.FontSize = 100, .Alignment = TextAlignment::Justified}, 350);
    // Three signs leave 50 of the 350 units, 25 for each of the two gaps, so the third begins at
    // 250 instead of 200.
    EXPECT_NEAR(layout.Characters()[2].X, 250, 0.01);
    EXPECT_NEAR(layout.Characters()[4].X, 100, 0.01);
    layout.Arrange("六条轨迹通", {.FontSize = 100, .Alignment = TextAlignment::Flush}, 350);
    EXPECT_NEAR(layout.Characters()[4].X, 250, 0.01);
}

TEST(TextLayoutTest, CutsWhatDoesNotFit) {
    TextSettings settings{.FontSize = 100, .Wrap = false, .Overflow = TextOverflow::Cut};
    EXPECT_EQ(Broken("六条轨迹通向", 350, settings), "六条轨");
    settings.Overflow = TextOverflow::Ellipsis;
    settings.Wrap = true;
    TextLayout layout;
    // Two lines of 130 fill the height of 260. The second could hold three signs but gives up one,
    // because the dots have to fit into the 300 as well.
    layout.Arrange("六条轨迹通向舞台", settings, 300, 260);
    ASSERT_EQ(layout.Lines().size(), 2u);
    EXPECT_LE(layout.Lines()[1].Width, 300);
    EXPECT_EQ(layout.Quads().size(), 6u); // three signs, two signs, the dots
    EXPECT_FALSE(layout.Characters()[7].IsVisible());
    // A text that fills width and height exactly counts as fitting and gets no dots.
    layout.Arrange("六条轨", settings, 300, 130);
    EXPECT_EQ(layout.Quads().size(), 3u);
}

// A combining mark is counted together with the letter before it. The fourth quad, the é, points
// to the same place in the atlas in both layouts, so the joined glyph is used rather than a letter
// with a mark over it.
TEST(TextLayoutTest, ShowsAccentsThatStandAloneAsOneSign) {
    TextLayout apart, joined;
    apart.Arrange("Cafe\u0301 ハ\u309A", {}, 9999);
    joined.Arrange("Café パ", {}, 9999);
    ASSERT_EQ(apart.Characters().size(), joined.Characters().size());
    EXPECT_EQ(apart.Quads()[3].Place.Left, joined.Quads()[3].Place.Left);
    EXPECT_NEAR(apart.Size().x, joined.Size().x, 0.01);
}

TEST(TextLayoutTest, DamagedTextIsShownAsFarAsItGoes) {
    // E5 85 begins a sign of three bytes that "<" breaks off, and FF occurs nowhere in UTF-8.
    // Reading has to get past both and still reach the z.
    const std::string_view text = "a\xE5\x85<\xFFz";
    TextLayout layout;
    layout.Arrange(text, {}, 9999);
    EXPECT_EQ(layout.Characters().front().Code, U'a');
    EXPECT_EQ(layout.Characters().back().Code, U'z');
    layout.Arrange("", {}, 100);
    EXPECT_EQ(layout.Size(), glm::vec2(0));
}

TEST(TextLayoutTest, AFontIsDescribedByAFile) {
    const auto font =
        Assets::FromBytes<Font>("TitleFont", R"({ "Font": { "Families": ["Jura", "Noto Sans CJK SC"], "Weight": 600, "LineHeight": 2 } })");
    // The layout that follows must be complete no matter how far the workers have come. The later
    // one, when they are idle, needs an s that was not prepared.
    font->At(400).Prepare("轨迹 Trail"); // on workers, while the game goes on
    TextLayout layout;
    layout.Arrange("轨迹 Trail", {.Font = font, .FontSize = 10}, 9999);
    EXPECT_EQ(layout.Size().y, 20);
    EXPECT_EQ(layout.Quads().size(), 7u);
    Workers::WaitUntilIdle();
    layout.Arrange("轨迹 Trails", {.Font = font, .FontSize = 10}, 9999);
    EXPECT_EQ(layout.Quads().size(), 8u);

    EXPECT_THROW(Assets::FromBytes<Font>("x", R"({ "Font": { "Families": ["Yura"] } })"), MissingKeyError);
    EXPECT_THROW(Assets::FromBytes<Font>("x", "[}"), ContentError);
}

// The picture of an "O": its middle lies outside of the letter, the stroke around it inside.
TEST(TextLayoutTest, GlyphsAreDistancesToTheirEdge) {
    TextLayout layout;
    layout.Arrange("O", {.FontSize = 96}, 9999); // one pixel of the atlas for each unit
    const GlyphQuad& quad = layout.Quads()[0];
    const auto at = [&](float x) {
        // Places are stored as fractions of a page, with 65535 for its full size; this factor
        // turns them into pixels.
        const float pixel = GlyphAtlas::PageSize / 65535.f;
        const auto column = std::size_t((float(quad.Place.Left) + float(quad.Place.Right - quad.Place.Left) * x) * pixel);
        const auto row = std::size_t(float(quad.Place.Bottom + quad.Place.Top) / 2 * pixel);
        return GlyphAtlas::Pages()[quad.Page].Pixels[row * GlyphAtlas::PageSize + column];
    };
    EXPECT_LT(at(0.01f), 10);
    EXPECT_LT(at(0.5f), 10);
    // The quad is wider than the letter by the spread on either side, so the stroke begins that
    // far in, and 2.5 pixels more lie within it. At this font size the width of the quad is also
    // its width in pixels, so the division gives the fraction that the lambda expects.
    const float strokeAt = (GlyphAtlas::Spread + 2.5f) / (quad.Max.x - quad.Min.x);
    EXPECT_GT(at(strokeAt), 140);
    EXPECT_GT(at(1 - strokeAt), 140);
}
