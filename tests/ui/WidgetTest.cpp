/*
 * Plays the scene that shows all widgets with taps and keys and reads the result from labels,
 * fields and panels. The fixture goes through the title into that scene at a low frame rate, then
 * raises the rate for the tests themselves. Steps within a test build on each other: values, open
 * tabs and settings carry over from one tap to the next. The background test stands apart, since
 * it needs JSON and no running game.
 */
#include "tests/GameTest.h"

#include "core/catalogue/ParallexEffectData.h"
#include "core/player/PlayerData.h"
#include "engine/ui/Image.h"
#include "engine/ui/Label.h"
#include "engine/ui/PanelGroup.h"
#include "engine/ui/Slider.h"
#include "engine/ui/TextField.h"
#include "ui/DateSelectionMenu.h"
#include "ui/GenericMenu.h"
#include "ui/TerminalScrollDisplay.h"
#include "ui/visuals/DigitalGlitchSpriteController.h"

using namespace QuorBrindlex;
using engine::Label;

namespace {

/// The scene that shows all widgets, played with a finger.
class WidgetTest : public GameTest {
protected:
    WidgetTest() {
        FramesPerSecond = 10;
        LoadTitle();
        Load("Widgets");
        Pass(1s);
        FramesPerSecond = 60;
    }
    void TapAll(std::initializer_list<const char*> paths) {
        for (const char* path : paths) Tap(path);
        Frame();
    }
};

} // namespace

TEST_F(WidgetTest, SteppersShowOneValueWhoeverChangesIt) {
    Screenshot("widgets controls");
    TapAll({"Pair/LeftSelector", "Pair/LeftSelector", "Pair/RightSelector", "ValueStepper/RightSelector"});
    EXPECT_EQ(TextOf("Pair/Number"), "2");
    EXPECT_EQ(TextOf("ValueStepper/Value"), "5.0");

    Tap("PanelsTab");
    Screenshot("widgets panels");
    EXPECT_EQ(TextOf("FourStepper/Value"), "5.0");
    EXPECT_EQ(TextOf("InputStepper/RightSelector"), "0.1");
    EXPECT_EQ(TextOf("InputStepper/LeftMostSelector"), "-1");
    // Both steppers stand for one value: 5.0 - 0.1 from the first and + 1 from the second make
    // 5.9.
    TapAll({"InputStepper/LeftSelector", "FourStepper/RightMostSelector"});
    EXPECT_EQ(TextOf("FourStepper/Value"), "5.9");

    // Selects the old text with Control and A, so that what is written replaces it, and lets Enter
    // hand it over. Returns what the field then shows, which may differ from the value.
    const auto write = [this](const std::string& text) {
        Tap("InputStepper/Input");
        Press(engine::Key::LeftControl);
        Strike(engine::Key::A);
        Release(engine::Key::LeftControl);
        Write(text);
        Strike(engine::Key::Enter);
        Frame();
        return Find("InputStepper/Input").Get<engine::TextField>()->Text();
    };
    EXPECT_EQ(write(" 3.25 "), " 3.25 "); // it means the value already
    EXPECT_EQ(TextOf("InputStepper/Value"), "3.25");
    write("words");
    EXPECT_EQ(TextOf("InputStepper/Value"), "3.25");
    Tap("InputStepper/RightSelector");
    Frame();
    EXPECT_EQ(Find("InputStepper/Input").Get<engine::TextField>()->Text(), "3.35");
    write("-5");
    write("3.35");
    EXPECT_EQ(TextOf("InputStepper/Value"), "3.35") << "what stood there before counts again";
}

TEST_F(WidgetTest, PanelsMakeRoomWhileThePlayerLooksAtTheBackground) {
    // Hiding the panels counts as an open menu, and stays so until they are shown again.
    Tap("HideForViewButton");
    Pass(400ms);
    EXPECT_TRUE(CommonMenu::IsShowing());
    for (const char* panel : {"LeftSideMenu/Bar", "RightSideMenu", "KeyCounter"})
        EXPECT_EQ(Find(panel).Get<engine::PanelGroup>()->Alpha, 0) << panel;
    Tap("ShowForViewButton");
    Pass(400ms);
    EXPECT_FALSE(CommonMenu::IsShowing());
    EXPECT_EQ(Find("RightSideMenu").Get<engine::PanelGroup>()->Alpha, 1);

    // A name that looks like markup must appear letter by letter and not change the size of the
    // text.
    PlayerData::SetName("<size=900>Anwen");
    Frame();
    EXPECT_EQ(TextOf("PlayerNameText"), "<size=900>Anwen");

    Tap("HideForViewButton"); // and what is left this way must not keep the next scene from its input
    Load(SceneNames::StartMenu);
    EXPECT_FALSE(CommonMenu::IsShowing());
}

TEST(BackgroundTest, TheCandidateWithTheMostConditionsThatHoldIsShownAndMistakesInItAreLeftOut) {
    const auto choose = [](const std::string& conditions) {
        const auto json = engine::ParseJson(R"({ "Backgrounds": [
            { "FileNames": ["always.png"] },
            { "FileNames": ["twice.png"], "ShowConditions": [{ "Name": "true" }, { "Name": "true" }],
              "YPivots": { "2": [0.25, 0.75], "7": [1, 1], "above": [1, 1], "1": [1] } },
            { "FileNames": ["rare.png"], "ShowConditions": )" +
                                                conditions + "} ] }",
                                            "backgrounds");
        return engine::FromJson<PriorityConditioalBackground>(json, "backgrounds").GetParallexEffectDataInfo();
    };
    // One of the three conditions of rare.png fails, which rules it out however many others hold.
    // Of the rest, twice.png has two that hold and always.png has none.
    const auto chosen = choose(R"([{ "Name": "true" }, { "Name": "true" }, { "Name": "!true" }])");
    EXPECT_EQ(chosen.FileNames, std::vector<std::string>{"twice.png"});
    const ParallexEffectData::YPivot middle{0.5f, 0.5f}, own{0.25f, 0.75f};
    // Five pivots come out, the middle by default. Index 2 has its own; 7 lies beyond the end,
    // "above" is no number and "1" has one value in place of two, so these entries are dropped
    // without spoiling the rest.
    EXPECT_EQ(chosen.GetYPivots(), (std::vector{middle, middle, own, middle, middle}));
    EXPECT_EQ(choose(R"([{ "Name": "true" }, { "Name": "true" }])").FileNames.front(), "rare.png"); // of equals the later one
}

TEST_F(WidgetTest, TheReaderKeepsTheSizeOfItsLetters) {
    TapAll({"OverlaysTab", "Pages/Reader"});
    Pass(400ms);
    Screenshot("text reader");
    TapAll({"TextReaderManager/SettingButton", "TextReaderManager/Size/RightSelector"});
    EXPECT_EQ(TextOf("TextReaderManager/Size/Value"), "17");
    // The letters get twice the number on the stepper, 2 * 17 = 34, and keep it after the reader
    // has closed and opened again.
    EXPECT_EQ(Find("TextReaderManager/Words").Get<Label>()->FontSize(), 34);
    Tap("TextReaderManager/ExitButton");
    Pass(400ms);
    EXPECT_FALSE(CommonMenu::IsShowing());
    Tap("Pages/Reader");
    Pass(400ms);
    EXPECT_EQ(Find("TextReaderManager/Words").Get<Label>()->FontSize(), 34);
    EXPECT_EQ(Find("TextReaderManager/SettingMenu").Get<engine::PanelGroup>()->Alpha, 0);
}

TEST_F(WidgetTest, DatesFollowTheCalendar) {
    // Empty until the dialog closes. The bool tells whether it was cancelled, the date what was
    // chosen.
    const auto answer = std::make_shared<std::optional<std::pair<bool, engine::DateTime>>>();
    engine::Start([](this auto, Ref<DateSelectionMenu> menu, auto result) -> Task<> {
        *result = co_await menu->SelectAsync(engine::DateTime(7, 3, 31), "When?", 0.2f);
    }(Find("DateSelection").Get<DateSelectionMenu>(), answer));
    Pass(300ms);
    EXPECT_EQ(TextOf("Year/Number"), "0007");
    // 31 March goes back to February of the year 7, which is no leap year, so the day drops to 28.
    // It does not return to 31 in March: one step right makes 29.
    Tap("Month/LeftSelector");
    EXPECT_EQ(TextOf("Day/Number"), "28");
    TapAll({"Month/RightSelector", "Day/RightSelector", "SelectButton"});
    Pass(300ms);
    ASSERT_TRUE(*answer);
    EXPECT_FALSE((*answer)->first);
    EXPECT_EQ((*answer)->second, engine::DateTime(7, 3, 29));
    EXPECT_FALSE(Find("DateSelection").IsActive());
}

TEST_F(WidgetTest, ADateThatIsChosenAndCancelledAtOnceIsCancelled) {
    const auto answer = std::make_shared<std::optional<std::pair<bool, engine::DateTime>>>();
    engine::Start([](this auto, Ref<DateSelectionMenu> menu, auto result) -> Task<> {
        *result = co_await menu->SelectAsync(engine::DateTime(7, 3, 31), "When?", 0.2f);
    }(Find("DateSelection").Get<DateSelectionMenu>(), answer));
    Pass(300ms);
    // No frame passes between the two clicks, so the choice is already made when the cancelling
    // arrives; the cancelling must win.
    for (const char* button : {"DateSelection/SelectButton", "DateSelection/CancelButton"}) Find(button).Get<engine::Button>()->Click();
    Pass(300ms);
    ASSERT_TRUE(*answer);
    EXPECT_TRUE((*answer)->first);
}

TEST_F(WidgetTest, TheTerminalKeepsItsNewestLineInViewAndForgetsAllWhenItCloses) {
    auto& terminal = *Find("Terminal").Get<TerminalScrollDisplay>();
    const auto print = [&](const std::string& text) {
        engine::Start(terminal.DisplayTextAsync(text, TerminalScrollDisplay::TerminalTextType::Error, 0.05f, true, true, false));
        Pass(100ms);
    };
    engine::Start(terminal.PlayOpenAnimationAsync(0.1f, true));
    Pass(200ms);
    for (int i = 0; i < 14; ++i) print(fmt::format("記憶 {}", i)); // more than there were lines at first
    const auto lines = Find("Terminal/Content").FindAll<Label>();
    ASSERT_EQ(lines.size(), 14u);
    EXPECT_EQ(lines.back()->PlainText(), "> 記憶 13");
    const float bottom = Find("Terminal").GetRect()->LowerLeft().y;
    // The position of a line counts from the content, which scrolls; both together give its height
    // to compare with the lower edge.
    EXPECT_GT(lines.back()->Object().Position().y + Find("Terminal/Content").Position().y, bottom);
    Screenshot("terminal");

    engine::Start(terminal.PlayCloseAnimationAsync(0.1f, true));
    Pass(200ms);
    EXPECT_TRUE(Find("Terminal/Content").FindAll<Label>().empty());
    EXPECT_EQ(Find("Terminal").Scale().y, 0);
}

TEST_F(WidgetTest, AGlitchBreaksAPictureAndGivesItBack) {
    Tap("PanelsTab");
    auto& image = *Find("Glitching").Get<engine::Image>();
    auto& controller = *Find("Glitching").Get<DigitalGlitchSpriteController>();
    EXPECT_TRUE(image.Material);
    // The controller must not write its own color over this one as long as that has not changed.
    // Once it is set to red below, the whole color goes to the picture, alpha included.
    image.Color.A = 0.5f; // a fade that runs meanwhile
    Frame();
    EXPECT_EQ(image.Color.A, 0.5f);
    controller.Color = {1, 0, 0, 1};
    Frame();
    EXPECT_EQ(image.Color, (engine::Color{1, 0, 0, 1}));
    controller.EnableEffect(false);
    EXPECT_FALSE(image.Material);
}
