/*
 * Types, strikes keys and taps to check text fields and drop-downs, and finally several control
 * templates together. Input takes effect in the order it arrived when a frame passes, so one frame
 * can hold text for two fields. Editing begins with the whole text selected and remembers the old
 * one for Escape. Lists of what was heard tell reported changes from silent ones.
 */
#include "engine/content/ContentStore.h"
#include "engine/platform/Clipboard.h"
#include "engine/ui/DropDown.h"
#include "engine/ui/PanelGroup.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Slider.h"
#include "engine/ui/TextField.h"
#include "engine/ui/Toggle.h"
#include "tests/TemporaryFolder.h"
#include "tests/engine/ui/InterfaceTest.h"

using namespace engine;

namespace {

class FieldTest : public InterfaceTest {
protected:
    // The members are pasted into the JSON object of the TextField after its placeholder, so a
    // string that isn't empty has to begin with a comma. Enter stands outside of the field, as
    // something else to press.
    TextField& BuildField(const std::string& members = "") {
        Build(
            R"({ "name": "Field", "rect": { "size": [300, 60] }, "Image": { "Color": "#203040" }, "Mask": {}, "TextField": { "Placeholder": "@Hint")" +
            members +
            R"( }, "children": [
                 { "name": "Hint", "rect": "stretch", "Label": { "Text": "Name" } },
                 { "name": "Line", "rect": "stretch", "Label": { "Alignment": "Left" } } ] },
             { "name": "Enter", "rect": { "position": [400, 0] }, "Image": {}, "Button": {} })");
        return Get<TextField>("Field");
    }
    void Type(const std::string& text) {
        Write(text);
        Frame();
    }
    // Control goes down and up again before the frame passes, so the field has to go by what was
    // held at the moment of the key. The method hides the one of the base class, and without the
    // qualified name it would call itself.
    void Strike(Key key, bool withControl = false) {
        if (withControl) Press(Key::LeftControl);
        GameTest::Strike(key);
        if (withControl) Release(Key::LeftControl);
        Frame();
    }
};

} // namespace

TEST_F(FieldTest, APressElsewhereEndsTheEditingFirst) {
    TextField& field = BuildField();
    std::vector<std::string> heard;
    field.OnChange(&field, [&](const std::string& text) { heard.push_back("change " + text); });
    field.OnEndEdit(&field, [&](const std::string& text) { heard.push_back("end " + text); });
    Get<Button>("Enter").OnClick(&field, [&] { heard.push_back("click"); });

    EXPECT_TRUE(Find("Hint").IsActive());
    Tap("Field");
    Type("A你");
    EXPECT_FALSE(Find("Hint").IsActive());
    EXPECT_FALSE(Input::IsHeld(Key::A));
    // The editing ends before the click is heard, so a handler of the button already finds the
    // final text. Both characters were typed in one go and count as one change.
    Tap("Enter");
    EXPECT_EQ(heard, (std::vector<std::string>{"change A你", "end A你", "click"}));
    EXPECT_FALSE(Input::IsTyping());

    // The label must show markup in a field letter by letter and not read it as tags.
    field.SetTextSilently("<b>x");
    EXPECT_EQ(field.Text(), "<b>x");
    EXPECT_EQ(Get<Label>("Line").PlainText(), "<b>x");
    EXPECT_EQ(heard.size(), 3u);
}

TEST_F(FieldTest, TheCaretMovesByCharactersAndEscapeBringsTheOldTextBack) {
    TextField& field = BuildField(R"(, "Text": "né你", "MaxLength": 4)");
    field.BeginEditing();
    const auto replace = [&](Key key, const std::string& text) { // what was selected from the beginning
        Strike(key);
        Type(text);
        return field.Text();
    };
    EXPECT_EQ(replace(Key::Backspace, "abc"), "abc");
    field.EndEditing();
    field.SetText("né你");
    field.BeginEditing();
    Strike(Key::End);
    // Left steps over 你 and Backspace removes é, each as a whole although they take several bytes.
    // Two characters remain, so with a limit of four only "ou" of the typed word goes in, at the
    // caret.
    Strike(Key::Left);
    Strike(Key::Backspace);
    EXPECT_EQ(field.Text(), "n你");
    Type("ouvelle");
    EXPECT_EQ(field.Text(), "nou你");
    // Goes back to the text from when this editing began, not just by one step.
    Strike(Key::Escape);
    EXPECT_EQ(field.Text(), "né你");
    EXPECT_FALSE(field.IsEditing());
}

TEST_F(FieldTest, TabGoesThroughTheFieldsOfAForm) {
    Build(
        R"({ "name": "Address", "rect": { "size": [300, 60] }, "Image": {}, "TextField": {}, "children": [ { "name": "Line", "rect": "stretch", "Label": {} } ] },
             { "name": "Password", "rect": { "size": [300, 60], "position": [0, 90] }, "Image": {}, "TextField": { "HidesLetters": true },
               "children": [ { "name": "Line", "rect": "stretch", "Label": {} } ] })");
    Tap("Address");
    Write("a@b");
    // The fixture's own Strike would let a frame pass. Here the text after the Tab has to reach
    // the second field although all of it arrives together.
    GameTest::Strike(Key::Tab);
    Write("secret"); // within the same frame
    Frame();
    EXPECT_EQ(Get<TextField>("Address").Text(), "a@b");
    EXPECT_EQ(Get<TextField>("Password").Text(), "secret");
    EXPECT_FALSE(Get<TextField>("Address").IsEditing());
    EXPECT_TRUE(Get<TextField>("Password").IsEditing());
    // From the last field Tab goes around to the first.
    Strike(Key::Tab);
    Type("c");
    EXPECT_EQ(Get<TextField>("Address").Text(), "c") << "all of it was selected";
}

TEST_F(FieldTest, HiddenLettersCannotBeCopiedOut) {
    TextField& field = BuildField(R"(, "Text": "secret", "HidesLetters": true)");
    EXPECT_EQ(Get<Label>("Line").Text(), "••••••");
    Clipboard::SetText("before");
    field.BeginEditing();
    Strike(Key::A, true);
    // Everything is selected, but copying leaves the clipboard as it was; pasting over the same
    // selection still works.
    Strike(Key::C, true);
    EXPECT_EQ(Clipboard::Text(), "before");
    Strike(Key::V, true);
    EXPECT_EQ(field.Text(), "before");
}

TEST_F(FieldTest, ALongTextMovesWithItsCaret) {
    TextField& field = BuildField();
    field.BeginEditing();
    Type("a text that is much longer than its field has room for");
    // The line moves left so that the caret at its end stays within the field. The offset depends
    // on the caret, so Home and End switch between the same two places.
    const float atEnd = Find("Line").Position().x;
    EXPECT_LT(atEnd, -100);
    Screenshot("text field");
    Strike(Key::Home);
    EXPECT_EQ(Find("Line").Position().x, 0);
    Strike(Key::End);
    EXPECT_EQ(Find("Line").Position().x, atEnd);
    field.EndEditing();
    EXPECT_EQ(Find("Line").Position().x, 0);
}

TEST_F(FieldTest, ADropDownOpensAboveEverythingAndTellsOnlyOfChoices) {
    const TemporaryFolder folder;
    folder.Write("resources/templates/Row.json",
                 R"({ "name": "Row", "rect": { "size": [300, 60] }, "Image": { "Color": "#405060" }, "Button": {},
        "children": [ { "name": "Caption", "rect": "stretch", "Label": {} }, { "name": "Mark", "rect": { "anchor": "right", "size": [20, 20] }, "Image": {} } ] })");
    // Comes before the build, so that the drop-down can find its row template by name.
    ContentStore::SetFolder(folder.Path);
    Build(R"({ "name": "Page", "rect": "stretch", "PanelGroup": {}, "children": [
                 { "name": "Languages", "rect": { "size": [300, 60] }, "Image": {}, "DropDown": { "Row": "Row", "Options": ["English", "日本語"] }, "children": [
                     { "name": "Caption", "rect": "stretch", "Label": { "Color": "#000000" } },
                     { "name": "List", "rect": { "anchor": "bottom", "pivot": [0.5, 1], "size": [300, 250] }, "Canvas": { "DrawOrder": 100 }, "Image": {}, "Mask": {},
                       "ScrollView": {}, "children": [ { "name": "Content", "rect": { "anchor": "top", "size": [300, 0] }, "VerticalLayout": {},
                                                         "ContentFitter": { "Height": "Preferred" } } ] } ] } ] },
             { "name": "Cover", "rect": { "size": [900, 900], "position": [0, -500] }, "Image": { "Color": "#102030" }, "Button": {} })");
    auto& down = Get<DropDown>("Languages");
    std::vector<int> heard;
    down.OnChange(&down, [&](int value) { heard.push_back(value); });

    TapAt(At("Languages", {0, 10}));
    ASSERT_TRUE(down.IsOpen());
    // Two rows of 60. The 250 in the JSON is the upper limit: 32 rows would need 1920 and get 250,
    // with the chosen last row scrolled into view.
    EXPECT_EQ(Find("List").GetRect()->Size().y, 120);
    Screenshot("drop-down");
    // The list hangs from the lower edge of the control at -30, so its second row reaches from -90
    // to -150. The cover lies there too and comes later in the page, but the list's canvas has the
    // higher draw order.
    TapAt(At("Languages", {0, -120})); // the second row, above the cover
    EXPECT_EQ(heard, std::vector{1});
    EXPECT_FALSE(down.IsOpen());
    EXPECT_EQ(Get<Label>("Languages/Caption").Text(), "日本語");

    std::vector<std::string> many;
    for (int i = 0; i < 32; ++i) many.push_back(std::to_string(i));
    down.SetOptions(many);
    down.SetValueSilently(31);
    down.Open();
    Frame();
    EXPECT_EQ(Find("List").GetRect()->Size().y, 250);
    EXPECT_FLOAT_EQ(Get<ScrollView>("List").Position(1), 0);

    int covered = 0;
    Get<Button>("Cover").OnClick(&down, [&] { ++covered; });
    // This point is on the cover and far below the list, which ends at -280. The tap closes the
    // list and is used up by that.
    TapAt(At("Cover", {0, -300}));
    EXPECT_FALSE(down.IsOpen());
    EXPECT_EQ(covered, 0);

    down.Open();
    Get<PanelGroup>("Page").BlocksPointer = false; // the page begins to fade out
    Frame();
    EXPECT_FALSE(down.IsOpen());
    // Without options the value falls back from 31 to 0, and this is not reported either.
    down.SetOptions({});
    EXPECT_EQ(down.Value(), 0);
    EXPECT_EQ(heard, std::vector{1});
}

TEST_F(FieldTest, TheTemplatesOfAllControlsWork) {
    Assets::Load<Template>("services/Audio")->Instantiate(); // they tap and click
    Build(R"({ "name": "Night", "rect": "stretch", "Image": { "Color": "#05060F" } },
        { "name": "Close", "use": "ui/TextButton", "rect": { "position": [-500, 300] }, "set": { "Caption": { "Label": { "Text": "Close" } } } },
        { "name": "Next", "use": "ui/IconButton", "rect": { "position": [-250, 300] }, "set": { "Icon": { "Image": { "Picture": "pictures/ui/Next" } } } },
        { "name": "Sound", "use": "ui/Toggle", "rect": { "position": [-100, 300] }, "Toggle": { "Checked": true } },
        { "name": "Speed", "use": "ui/Slider", "rect": { "position": [-500, 150] }, "Slider": { "Value": 0.4 } },
        { "name": "Name", "use": "ui/TextField", "rect": { "position": [-500, 0] }, "set": { "Placeholder": { "Label": { "Text": "Your name" } } } },
        { "name": "Language", "use": "ui/DropDown", "rect": { "position": [300, 300] }, "DropDown": { "Options": ["English", "繁體中文", "简体中文", "日本語"], "Value": 1 } })");
    TapAt(At("Name"));
    Type("Ada");
    // A tap sets the value straight from the touched place, whatever it was before: half of the
    // track and a quarter more is 0.75.
    TapAt(At("Speed", {105, 0})); // a quarter of its track
    TapAt(At("Language"));
    Pass(300ms);
    Screenshot("controls");
    EXPECT_EQ(Get<TextField>("Name").Text(), "Ada");
    EXPECT_NEAR(Get<Slider>("Speed").Value(), 0.75f, 0.01f);
    // Two rows of 86 are passed over, which leads to the third one, index 2.
    TapAt(At("Language", {0, -52 - 2 * 86 - 42}));
    EXPECT_EQ(Get<DropDown>("Language").Value(), 2);
    TapAt(At("Sound"));
    EXPECT_FALSE(Get<Toggle>("Sound").IsChecked());
}
