/*
 * Looks for faults in what players see, on windows of several shapes. ExpectGood repeats a check
 * for each shape and gathers the faults. StillTest shows screens, story lines and stage words at
 * rest, once per language, while ScreenTest plays on from the title and presses buttons. Showcase
 * brings up the screens and HandheldCheck finds the faults.
 */
#include "tests/GameTest.h"

#include "chart/StoryBoardElements.h"
#include "chart/StoryBoardFiles.h"
#include "core/localization/TextManager.h"
#include "core/player/PlayerData.h"
#include "core/settings/PlayerSettingManager.h"
#include "devtools/Showcase.h"
#include "engine/base/File.h"
#include "engine/object/ObjectLoop.h"
#include "engine/platform/Folders.h"
#include "engine/platform/Window.h"
#include "engine/scene/Scenes.h"
#include "engine/scene/Template.h"
#include "engine/ui/Button.h"
#include "engine/ui/Label.h"
#include "engine/ui/TextField.h"
#include "headless/HandheldCheck.h"

#include <map>

using namespace engine;
using namespace QuorBrindlex;

namespace {

// The last entry is the shape in which ExpectGood leaves the window, so 1920 by 1080 has to stay
// at the end for taps that follow at fixed places.
struct Shape {
    const char* Name;
    glm::ivec2 Size;
} constexpr Shapes[] = {
    {"4:3", {1440, 1080}}, {"18:9", {2160, 1080}}, {"20:9", {2400, 1080}}, {"21:9", {2520, 1080}}, {"16:9", {1920, 1080}}};

/// What players see, on phones and tablets of all shapes. What is reported here can be looked at with `snapshot`.
class HandheldTest : public GameTest {
protected:
    /// `way` leads there: the words that follow `snapshot`.
    void ExpectGood(const std::string& way, const std::function<HandheldCheck()>& check = &HandheldCheck::Now) {
        // Grouped by fault, so that one seen at 4:3 and 21:9 makes a single report that names both
        // shapes.
        std::map<std::string, std::string> shapesOf;
        for (const Shape& shape : Shapes) {
            Window::SetSize(shape.Size);
            // A new size takes effect in a frame: ParallaxEffectBackground, for one, notices it in
            // its Update.
            Frame();
            for (const std::string& fault : check().Faults) shapesOf[fault] += std::string(" ") + shape.Name;
        }
        for (const auto& [fault, shapes] : shapesOf)
            if (Reported_.insert(fault).second) ADD_FAILURE() << fault << "\n  at" << shapes << ": " << way;
    }

private:
    // Faults already reported, so that a long exploration doesn't repeat one at every step. Each
    // test has its own fixture and begins with none.
    std::set<std::string> Reported_;
};

// --- All that screens hold, in every language ----------------------------------------------------------------------------------------

class StillTest : public HandheldTest, public testing::WithParamInterface<Language> {
protected:
    // The language is set before texts and fonts are loaded, as both loads are meant to be for it.
    StillTest() {
        PlayerSettingManager::SetPlayerSetting(PlayerSettingOption::Language, GetParam());
        PassUntil("the texts", TextManager::LoadTextsAsync());
        PassUntil("the fonts", TextManager::LoadFontsAsync());
    }
    /// The files of the content that can be downloaded.
    static std::vector<std::string> Downloads(const std::string& ending) {
        std::vector<std::string> addresses;
        const auto folder = Folders::Program() / "content/downloads";
        // The ending is compared with the whole path, so it may include folders, as in
        // "StoryBoard/Texts/English.json". The results are relative to the downloads.
        for (const auto& entry : std::filesystem::recursive_directory_iterator(folder))
            if (entry.path().string().ends_with(ending)) addresses.push_back(entry.path().lexically_relative(folder).string());
        return addresses;
    }
    static std::vector<std::string> CheckWords(const StoryBoardTextElement& element);
};
INSTANTIATE_TEST_SUITE_P(, StillTest,
                         testing::Values(Language::English, Language::ChineseTraditional, Language::ChineseSimplified, Language::Japanese),
                         [](const auto& language) { return std::string(NameOf(language.param)); });

// Plays the states of one element in order on a single controller and gathers the faults of each
// text. Needs the stage's layers, so the Stage must be shown first.
std::vector<std::string> StillTest::CheckWords(const StoryBoardTextElement& element) {
    using Element = StoryBoardElementBaseController;
    static const std::map<std::string, const char*> layers{{"background", "BackgroundLayer"}, {"main", "MainLayer"}, {"ui", "UILayer"}};
    std::vector<std::string> faults;
    const auto words =
        Assets::Load<Template>("stage/TextElement")->Instantiate<StoryBoardTextController>(ObjectLoop::FindByPath("MainLayer").Get());
    // The default value marks a field that the state leaves out; what an earlier state set then
    // stays in force.
    const auto set = [&](float value, void (Element::*change)(float)) {
        if (value != StoryBoardElementBaseState::FloatDefaultValue) (words.Get()->*change)(value);
    };
    for (const auto& state : element.states.value()) {
        // A state without a layer stays where it is. An unknown name makes at() throw, which fails
        // the test.
        if (!state.layer.empty()) words->Object().SetParent(ObjectLoop::FindByPath(layers.at(state.layer)).Get());
        set(state.pos_x, &Element::SetPos_X), set(state.pos_y, &Element::SetPos_Y);
        set(state.width, &Element::SetWidth), set(state.height, &Element::SetHeight);
        set(state.scale_x, &Element::SetScale_X), set(state.scale_y, &Element::SetScale_Y);
        words->SetFontSize(state.fontsize);
        // A state without text isn't checked, but its place, size and font still apply to the
        // states after it.
        if (state.text.empty()) continue;
        words->SetText(state.text);
        std::ranges::move(HandheldCheck::Of(words->Object()).Faults, std::back_inserter(faults));
    }
    // Otherwise the words would remain on the stage while the next element is checked.
    Destroy(&words->Object());
    return faults;
}

// Scenes and templates go through the same check, part by part, with pictures left out.
TEST_P(StillTest, EveryScreenIsWholeAndReadableOnEveryShape) {
    for (const auto& names : {Showcase::Scenes(), Showcase::Templates()})
        for (const std::string& name : names) {
            Showcase::ShowStill(name, Showcase::Pictures::LeftOut);
            ExpectGood("still " + name, &HandheldCheck::PartByPart);
        }
}

// Collects the lines of all stories by the label that shows them, then puts them into that label
// one after the other. This way each of the two screens is shown once and not once per line.
TEST_P(StillTest, EveryLineOfEveryStoryFitsIntoItsPlace) {
    constexpr float leastLetters = 2.9f; // millimetres: they are read for minutes
    struct Line {
        std::string Where, Text;
    };
    std::map<std::string, std::vector<Line>> linesOf; // by the label that shows them
    for (const std::string& file : Downloads(".json")) {
        const std::string text = ReadFile(Folders::Program() / "content/downloads" / file);
        // The address is cut out of the raw text and not parsed, so the member must be written
        // with exactly this spacing. What follows, up to the next quotation mark, is the address.
        constexpr std::string_view member = "\"_LocalizationTableTextAsset\": \"";
        const auto found = text.find(member);
        if (found == std::string::npos || !text.contains("story/Story")) continue; // a terminal makes room for what it says
        const auto begin = found + member.size();
        const std::string address = text.substr(begin, text.find('"', begin) - begin),
                          table = ReadFile(Folders::Program() / "content/downloads" / address);
        const LocalizationLookupTable texts(table);
        CSVReader::LoadFromString(table, [&](int, std::vector<std::string>& fields) {
            // In a story that uses the page, lines whose key begins with "1." belong to the page:
            // 1.2 goes to Page/Line1, while 2.1 goes to Story/MainText.
            const bool isOnPage = text.contains("story/Page") && fields.at(0).starts_with("1.");
            linesOf[isOnPage ? "Page/Line1" : "Story/MainText"].push_back(
                {address + ", line " + fields.at(0), texts.GetParsedTextByKey(fields.at(0))});
        });
    }
    // Both labels must have received lines, or one of them would go unchecked without notice.
    EXPECT_EQ(linesOf.size(), 2);
    for (const auto& [place, lines] : linesOf) {
        // The part before the slash names the template: "Page/Line1" shows "story/Page".
        Showcase::ShowStill("story/" + place.substr(0, place.find('/')), Showcase::Pictures::LeftOut);
        const auto label = ObjectLoop::FindByPath(place)->Get<Label>();
        for (const Line& line : lines) {
            label->SetText(line.Text);
            const HandheldCheck check = HandheldCheck::Of(label->Object());
            for (const std::string& fault : check.Faults) ADD_FAILURE() << line.Where << ": " << fault;
            EXPECT_GE(check.SmallestText.Millimetres, leastLetters) << line.Where;
        }
    }
}

// The words that a song shows among its notes.
TEST_P(StillTest, EveryWordOnTheStageFitsIntoItsPlace) {
    std::vector<StoryBoardTextElement> elements;
    // NameOf gives the file's name as well as the test's, so each language reads its own files.
    for (const std::string& file : Downloads("StoryBoard/Texts/" + std::string(NameOf(GetParam())) + ".json")) {
        auto board =
            FromJson<StoryBoardTextElementCollection>(ParseJson(ReadFile(Folders::Program() / "content/downloads" / file), file), file);
        std::ranges::move(board.Elements.value(), std::back_inserter(elements));
    }
    ASSERT_FALSE(elements.empty());
    // CheckWords looks up the layers by path, and they belong to this scene.
    Showcase::ShowStill("Stage", Showcase::Pictures::LeftOut);
    // The check runs once for each shape and builds all elements anew each time, so CheckWords
    // must leave them unchanged.
    ExpectGood("the words of songs", [&] {
        HandheldCheck all;
        for (const auto& element : elements) std::ranges::move(CheckWords(element), std::back_inserter(all.Faults));
        return all;
    });
}

// --- What a player comes upon ----------------------------------------------------------------------------------------------------------

class ScreenTest : public HandheldTest {
protected:
    // Few frames per second make long waits cheap. This has to be set before the title is loaded,
    // which already passes frames.
    ScreenTest() {
        FramesPerSecond = 10;
        LoadTitle();
    }
    // Starts the way anew, so a report lists what was pressed since the scene was last entered,
    // such as "SelectionMenu @A @B".
    void Enter(const std::string& scene) {
        Way_ = scene;
        PassUntil(scene, Showcase::EnterAsync(scene));
        Pass(3s);
        ExpectGood(Way_);
    }
    /// Presses whatever can be pressed, first what was pressed least, and looks at what that brings.
    void Explore(const std::string& scene, int presses);

private:
    /// All buttons of a list are one.
    int& PressesOf(const SceneObject& button) { return Presses_[button.Parent()->Name + "/" + button.Name]; }
    Ref<Button> LeastPressed();
    std::string Way_;
    // Survives a change of scene, so a button that led away isn't the first choice again after the
    // return.
    std::map<std::string, int> Presses_;
};

// Considers buttons that are interactable, on a canvas and can be tapped. Among equally pressed
// ones the last found wins, because of the <=. Null if there is none.
Ref<Button> ScreenTest::LeastPressed() {
    Ref<Button> least;
    for (const auto& button : ObjectLoop::FindAll<Button>())
        if (button->IsInteractable() && button->FindCanvas() && CanBeTapped(&button->Object()) &&
            (!least || PressesOf(button->Object()) <= PressesOf(least->Object())))
            least = button;
    return least;
}

// After each press the present scene is checked, or entered again if the press led elsewhere.
// Entering checks too, so no step goes unseen.
void ScreenTest::Explore(const std::string& scene, int presses) {
    Enter(scene);
    while (presses-- > 0) {
        // Empty fields are filled before a button is chosen, because a form may not go on without
        // them. Text that is already there is kept.
        for (const auto& field : ObjectLoop::FindAll<TextField>())
            if (field->Text().empty()) field->SetText("Night Listener");
        const auto button = LeastPressed();
        if (button) {
            ++PressesOf(button->Object());
            Way_ += " @" + button->Object().Name;
        }
        // Without a button a tap near the middle may still move things on, for instance where a
        // screen waits for a touch.
        TapAt(button ? PlaceOf(button->Object()) : glm::vec2(960, 500));
        Pass(1500ms);
        if (Scenes::CurrentName() == scene) ExpectGood(Way_);
        else Enter(scene);
    }
}

// The finished tutorial and the keys are set first, so that the menus are explored as an advanced
// player finds them.
TEST_F(ScreenTest, MenusCanBeReadAndPressed) {
    PlayerData::SetUserFinishedTutorial(true);
    PlayerData::SetMemoryKey(500);
    Explore("SongPackMenu", 50);
    Explore("SelectionMenu", 50);
    ASSERT_TRUE(Showcase::Open("online/SaveFileMenu"));
    Pass(1s);
    ExpectGood("online/SaveFileMenu");
}

TEST_F(ScreenTest, WhatNewPlayersSeeCanBeReadAndPressed) {
    Explore("SongPackMenu", 8);
    Enter("Stage");
    Explore("EndScreen", 8);
    Explore("StartMenu", 54); // the whole registration, in the language of the last button, and most of what the machine says then
    // Shows that the presses really went through the registration, since Explore typed this name
    // into the empty fields.
    EXPECT_EQ(PlayerData::Name(), "Night Listener");
}

// The panel is opened at 4:3 and closed at 21:9. The last tap is the proof: the button must still
// be within reach after the change.
TEST_F(ScreenTest, APanelOpenedInAHighWindowCanBeClosedInALowOne) {
    PlayerData::SetUserFinishedTutorial(true);
    PassUntil("the songs", Showcase::EnterAsync("SelectionMenu"));
    Window::SetSize({1440, 1080});
    Pass(3s);
    TapStill("ProfilePictureButton");
    Window::SetSize({2520, 1080});
    Tap("LeavePicturesButton");
}

} // namespace
