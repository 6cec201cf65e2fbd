/*
 * Checks how a label draws, lays out and refreshes its text. Colours are read from the screen at
 * places worked out from the label's own layout, so a test names a character or a line instead of
 * a pixel. Sizes are read straight after a change, without a frame in between.
 */
#include "engine/ui/Label.h"

#include "tests/engine/ui/InterfaceTest.h"

using namespace engine;

namespace {
class LabelTest : public InterfaceTest {
protected:
    /// The middle of a character's room on the screen. Texts of "█" fill all of theirs.
    Pixel Seen(Label& label, std::size_t character) {
        // The index counts what is shown, not the tags: in the first test 2 is the red block,
        // although tags stand around it.
        const TextCharacter& at = label.Layout().Characters()[character];
        // The baseline is that of the first line, so this works only for characters in that line.
        const float left = label.Object().GetRect()->LowerLeft().x, baseline = label.LayoutTop() + label.Layout().Lines()[0].Baseline;
        // Half the character's width to the right and 0.3 of its size above the baseline: 24 units
        // at a size of 80, well inside a full block.
        const glm::vec2 own(left + at.X + at.Width / 2, baseline + at.Size * 0.3f);
        const glm::vec2 place = label.FindCanvas()->ToScreen(label.Object().PointToWorld({own, 0}));
        return Look().At(int(place.x), int(place.y));
    }
};
} // namespace

// The tag's alpha #80 is 128, which over black leaves a green of 128.
TEST_F(LabelTest, LettersHaveTheColoursOfTheirTagsAndAnAlphaEach) {
    Build(R"({ "name": "Text", "rect": { "size": [900, 100] }, "Label":
        { "Text": "██<color=#FF0000>█</color><alpha=#80>█", "FontSize": 80, "Color": "#00FF00", "Alignment": "BottomRight" } })");
    auto& label = Get<Label>("Text");
    EXPECT_EQ(Seen(label, 0), Pixel(0, 255, 0));
    EXPECT_EQ(Seen(label, 2), Pixel(255, 0, 0));
    EXPECT_EQ(Seen(label, 3), Pixel(0, 128, 0));

    label.Color.A = 0; // letters appear one after the other in a text that can't be seen
    // Alphas of single characters count even while the label's own is 0: the second letter, which
    // has none, stays unseen, and 51 gives a red of 51. They come after the label's alpha, because
    // changing that one sets them back, as the 255 further down shows.
    label.SetCharacterAlpha(0, 255);
    label.SetCharacterAlpha(2, 51);
    EXPECT_EQ(Seen(label, 0), Pixel(0, 255, 0));
    EXPECT_EQ(Seen(label, 1), Pixel(0, 0, 0));
    EXPECT_EQ(Seen(label, 2), Pixel(51, 0, 0));
    label.Color.A = 1;
    EXPECT_EQ(Seen(label, 1), Pixel(0, 255, 0));
    EXPECT_EQ(label.CharacterAlpha(2), 255);

    label.SetCharacterAlpha(0, 0);
    // A new text starts with fresh alphas, so the 0 given to the old first letter is gone.
    label.SetText("█");
    EXPECT_EQ(Seen(label, 0), Pixel(0, 255, 0));
}

TEST_F(LabelTest, ItsTextFollowsItsKeyEachTimeItIsShown) {
    std::string language = "en";
    // The function is shared by all labels and holds a reference to a local variable, so it has to
    // be cleared before the test ends.
    Label::TextOfKey = [&](const std::string& key) { return key + " " + language; };
    Build(R"({ "name": "Close", "Label": { "Key": "Close" } })");
    EXPECT_EQ(Get<Label>("Close").Text(), "Close en");
    language = "ja";
    // A new language alone doesn't change a text that is already shown; the label asks for it
    // again when it is switched on.
    Find("Close").SetActive(false);
    Find("Close").SetActive(true);
    EXPECT_EQ(Get<Label>("Close").Text(), "Close ja");
    Label::TextOfKey = nullptr;
}

TEST_F(LabelTest, ALayoutGivesItTheRoomThatItsTextNeeds) {
    Build(
        R"({ "name": "Text", "rect": {}, "Label": { "Text": "AVATAR, To. Wave", "FontSize": 33.3 }, "ContentFitter": { "Width": "Preferred", "Height": "Preferred" } })");
    auto& label = Get<Label>("Text");
    for (const char* text : {"one", "Two longer words", "三条 轨迹\nsecond line"}) {
        label.SetText(text);
        const glm::vec2 size = Find("Text").GetRect()->Size(); // at once
        EXPECT_EQ(size, glm::vec2(label.PreferredWidth(), label.PreferredHeight()));
        // The width follows the text, so nothing wraps and only a written line break makes a
        // second line.
        EXPECT_EQ(label.Layout().Lines().size(), std::string_view(text).contains('\n') ? 2u : 1u);
    }
    label.SetCharacterSpacing(50);
    EXPECT_EQ(Find("Text").GetRect()->Size().x, label.PreferredWidth());
}

TEST_F(LabelTest, ALongTextIsDrawnWhereverItIsScrolled) {
    std::string lines;
    // The doubled backslash leaves the escape for the scene text to read; a real line break would
    // end up inside its string. Odd lines are red.
    for (int i = 0; i < 400; ++i) lines += i % 2 ? "<color=#FF0000>██</color>\\n" : "██\\n";
    Build(R"({ "name": "Text", "rect": { "size": [900, 1000] }, "Label": { "FontSize": 100, "Text": ")" + lines + "\" } }");
    const auto& label = Get<Label>("Text");
    for (const int line : {0, 1, 173, 398, 399}) {
        // 30 units above the baseline is the same 0.3 of the font size that is used for single
        // characters.
        const float middle = label.LayoutTop() + label.Layout().Lines()[std::size_t(line)].Baseline + 30;
        Find("Text").GetRect()->SetAnchoredPosition({0, 500 - middle}); // the line comes near the upper edge
        // The text's left edge is 450 units from the middle, so 440 is 10 units inside the first
        // block.
        EXPECT_EQ(Look().At(960 - 440, 540 + 500), line % 2 ? Pixel(255, 0, 0) : Pixel(255, 255, 255)) << line;
    }
}
