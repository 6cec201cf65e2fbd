/*
 * Helpers that bind or animate controls are run on small canvases built from JSON. Each test
 * changes something from one side, by a tap, by typing or through the stored value, lets frames
 * pass and then looks at the other side. The frames matter, because bound controls take over a
 * stored value and animations move on only while frames run.
 */
#include "core/settings/PlayerSettingManager.h"
#include "engine/ui/GridLayout.h"
#include "foundation/ControlExtensions.h"
#include "foundation/RichTextExtensions.h"
#include "foundation/Singletons.h"
#include "tests/engine/ui/InterfaceTest.h"

using namespace QuorBrindlex;

namespace {
class ControlHelperTest : public InterfaceTest {};
} // namespace

TEST_F(ControlHelperTest, ABoundToggleShowsTheStoredValueAndNeverOverwritesItByItself) {
    Build(R"({ "name": "Toggle", "rect": {}, "Image": {}, "Toggle": { "Checked": true } })");
    auto& toggle = Get<engine::Toggle>("Toggle");
    // The setter can be told to refuse a change, which makes the stored value and the control
    // disagree.
    bool stored = false, takesChanges = true;
    int changes = 0;
    ToggleExtension::AssignFunctionality(
        &toggle, [&] { return stored; },
        [&](bool isOn) {
            ++changes;
            if (takesChanges) stored = isOn;
        });
    // The toggle was built checked while false is stored; one frame is enough for the stored value
    // to win.
    Frame();
    EXPECT_FALSE(toggle.IsChecked());
    stored = true;
    Frame();
    EXPECT_TRUE(toggle.IsChecked());
    // Taking over the stored value twice must not have called the setter. Otherwise showing a
    // setting would also write it.
    EXPECT_EQ(changes, 0);
    Tap("Toggle");
    EXPECT_FALSE(stored);
    takesChanges = false;
    // This tap reaches the setter, hence two changes, but is refused. The next frame sets the
    // toggle back to the stored false.
    Tap("Toggle");
    Frame();
    EXPECT_EQ(changes, 2);
    EXPECT_FALSE(toggle.IsChecked());
}

TEST_F(ControlHelperTest, ABoundFieldLetsItsPlayerWriteWhatCannotBeStoredYet) {
    Build(R"({ "name": "Field", "rect": { "size": [300, 60] }, "Image": {}, "TextField": { "Text": "old", "Line": "@Line" },
               "children": [ { "name": "Line", "rect": { "size": [300, 60] }, "Label": {} } ] })");
    auto& field = Get<engine::TextField>("Field");
    std::string stored = "Anwen";
    InputFieldExtensions::AssignFunctionality(
        &field, [&] { return stored; },
        [&](const std::string& text) {
            // Text that ends in a space is not stored, like a name the player is still in the
            // middle of typing.
            if (!text.ends_with(' ')) stored = text;
        });
    Frame();
    EXPECT_EQ(field.Text(), "Anwen");
    Tap("Field");
    Strike(engine::Key::End);
    Write(" ");
    Pass(100ms);
    // The getter still returns "Anwen" after several frames. A field that copied the stored value
    // whenever the two differ would lose the space here, and the player could never type the
    // second word.
    EXPECT_EQ(field.Text(), "Anwen ");
    Write("B");
    Pass(100ms);
    EXPECT_EQ(stored, "Anwen B");
    // A stored value that changes from elsewhere does replace the text in the field.
    stored = "Bea";
    Frame();
    EXPECT_EQ(field.Text(), "Bea");
}

TEST_F(ControlHelperTest, GridCellsFillTheColumnsOrRowsThatAreUsed) {
    // Builds a grid of 420 by 220 with the given number of cells and returns the size of the
    // first. At least one child is needed, as the first is read without a check.
    const auto cell = [&](const std::string& constraint, int children) {
        std::string all;
        for (int i = 0; i < children; ++i) all += std::string(i ? "," : "") + R"({ "name": "Cell", "rect": {} })";
        SceneObject& canvas = Build(R"({ "name": "Grid", "rect": { "size": [420, 220] }, "GridLayoutSizeController": {}, "GridLayout": {
            "Padding": 10, "Spacing": [20, 20], "CellSize": [70, 50], "ConstraintCount": 4, "Constraint": ")" +
                                    constraint + R"(" }, "children": [)" + all + "] }");
        return canvas.Find<engine::GridLayout>()->Object().Children().front()->GetRect()->Size();
    };
    // Padding leaves 400 by 200. Six children use all four columns: (400 - 3 * 20) / 4 = 85. Two
    // children use two: (400 - 20) / 2 = 190. Two rows give (200 - 20) / 2 = 90. Cells are square,
    // and Flexible ends at 50, the smaller side of CellSize.
    EXPECT_EQ(cell("Columns", 6), glm::vec2(85));
    EXPECT_EQ(cell("Columns", 2), glm::vec2(190));
    EXPECT_EQ(cell("Rows", 2), glm::vec2(90));
    EXPECT_EQ(cell("Flexible", 2), glm::vec2(50));
}

TEST_F(ControlHelperTest, AListSlidesInFromOutsideEachTimeItIsShown) {
    Build(R"({ "name": "List", "rect": { "size": [300, 200] }, "ScrollView": {}, "children": [
        { "name": "Content", "rect": { "anchor": "top", "size": [300, 400] }, "ScrollContentAutoResetter": { "_Direction": "TopToDown" } } ] })");
    SceneObject& content = Find("Content");
    // The second round follows a switch off and on, which must start the slide again from outside.
    for (int i = 0; i < 2; ++i) {
        Frame();
        EXPECT_EQ(content.GetRect()->AnchoredPosition().y, -500);
        Pass(2s);
        EXPECT_NEAR(content.GetRect()->AnchoredPosition().y, 0, 0.5f);
        content.SetActive(false);
        content.SetActive(true);
    }
}

TEST_F(ControlHelperTest, ATextAppearsCharacterByCharacterFasterInEnglish) {
    Build(R"({ "name": "Text", "rect": { "size": [900, 100] }, "Label": { "Text": "One  after the other. " } })");
    auto& label = Get<engine::Label>("Text");
    const auto framesUntilSeen = [&](Language language) {
        PlayerSettingManager::SetPlayerSetting(PlayerSettingOption::Language, language);
        std::stop_source stop;
        engine::Start(RichTextExtensions::FadeInTextIEnumerator(label, stop.get_token()));
        Pass(100ms);
        // Characters fade in one after another: after 100 ms the first is ahead of the third, and
        // the full stop at index 20 has not begun.
        EXPECT_GT(label.CharacterAlpha(0), label.CharacterAlpha(2));
        EXPECT_EQ(label.CharacterAlpha(20), 0);
        int frames = 0;
        // The limit of 600 frames ends the loop if the text never becomes fully visible.
        for (; label.Color.A < 1 && frames < 600; ++frames) Frame();
        return frames;
    };
    const int english = framesUntilSeen(Language::English), japanese = framesUntilSeen(Language::Japanese);
    EXPECT_LT(english, japanese);
    EXPECT_LT(japanese, 100);
    label.SetText("");
    // An empty text has nothing to fade and must be finished at once, without a frame.
    engine::Start(RichTextExtensions::FadeInTextIEnumerator(label));
    EXPECT_EQ(label.Color.A, 1);
}
