/*
 * Plays the overlays over the title, from questions and notes to locks and the covers that hide a
 * change of scenes. A test starts a coroutine that runs beside it, lets time pass, taps or clicks,
 * and reads what is on the screen; answers arrive in shared values that outlive the function that
 * asked. CommonMenu::IsShowing is state the overlays share, so many tests check that it is false
 * again at the end. The waits are matched to the animations, so a changed duration can upset a
 * test.
 */
#include "tests/GameTest.h"

#include "core/audio/AudioManager.h"
#include "core/player/PlayerData.h"
#include "core/save/SaveManager.h"
#include "engine/audio/AudioSource.h"
#include "engine/base/File.h"
#include "engine/graphics/Bitmap.h"
#include "engine/platform/ShareSheet.h"
#include "engine/scene/Scenes.h"
#include "engine/ui/Button.h"
#include "engine/ui/Slider.h"
#include "engine/ui/TextField.h"
#include "ui/AGenericLockMenu.h"
#include "ui/AskForStringInputMenu.h"
#include "ui/IngameNotifyMenu.h"
#include "ui/KeyMenuManager.h"
#include "ui/LoadingScreen.h"
#include "ui/NoticeMenu.h"
#include "ui/ProgressBar.h"
#include "ui/ShareButtonFunctionalityAssigner.h"

using namespace QuorBrindlex;

namespace {

/// The overlays over the title.
class MenuTest : public GameTest {
protected:
    MenuTest() {
        FramesPerSecond = 10; // nothing happens there that matters here
        LoadTitle();
        Pass(2s);
        FramesPerSecond = 60;
    }

    /// Begins a question and notes its answer.
    std::shared_ptr<std::string> Ask(const std::string& text) {
        // Stays empty until the question is answered, so "" also shows that a dialog ended without
        // an answer.
        const auto answer = std::make_shared<std::string>();
        // Text and result are passed as parameters by value: the coroutine keeps its own copies
        // and does not depend on this function's locals after it has returned.
        engine::Start([](this auto, std::string question, std::shared_ptr<std::string> result) -> Task<> {
            *result = co_await DoubleChoiceMenu::GetDecisionAsync(question, "Maybe") == DoubleChoiceMenu::Decision::Yes ? "yes" : "no";
        }(text, answer));
        return answer;
    }
};

/// Begins a change of scenes; true once its task has ended, however it did.
std::shared_ptr<bool> ChangeTo(const std::string& scene, LoadingScreenMode mode) {
    const auto ended = std::make_shared<bool>(false);
    engine::Start([](this auto, std::string name, LoadingScreenMode how, std::shared_ptr<bool> result) -> Task<> {
        // Attempt keeps a failed load from ending this coroutine, so the line after it runs either
        // way.
        co_await engine::Attempt(LoadingScreen::LoadSceneWithTransitionAsync(name, true, 0.2f, how));
        *result = true;
    }(scene, mode, ended));
    return ended;
}

template <class Lock>
class TestLock : public Lock {};

// Builds a rule from its price and its conditions, both given as JSON text. The {0} in the hints
// is filled with the price; without conditions the lock opens for whoever can pay.
AGenericLockMenu::Rule MakeRule(const std::string& values, const std::string& conditions = "[]") {
    const auto json = engine::ParseJson(R"({ "Values": )" + values + R"(, "CanBeUnlockedConditions": )" + conditions +
                                            R"(, "LanguageDictionary": { "Dic": {
        "UnlockShortHint_English": "{0} keys", "ConfirmUnlockText_English": "Pay {0}?", "FailUnlockAttemptHint_English": "It takes {0}.",
        "CannotBeUnlockedHint_English": "Not yet." } } })",
                                        "a rule");
    return std::make_shared<const LockConditionMethodIdentifier>(engine::FromJson<LockConditionMethodIdentifier>(json, "a rule"));
}

} // namespace

TEST_F(MenuTest, QuestionsWaitForEachOtherAndTheFirstPressDecides) {
    const auto first = Ask("One?"), second = Ask("Two?");
    Pass(300ms);
    EXPECT_EQ(TextOf("DoubleChoiceMenu/InfoText"), "One?");
    EXPECT_EQ(TextOf("DoubleChoiceMenu/ConfirmButton"), "Maybe");
    EXPECT_EQ(TextOf("DoubleChoiceMenu/DenyButton"), "No"); // the dialog's own word
    EXPECT_TRUE(CommonMenu::IsShowing());
    engine::Start(NoticeMenu::DisplayAsync("Three!"));
    Pass(300ms);
    EXPECT_FALSE(IsShown("NoticeMenu")); // not over them

    TapAt(PlaceOf("DoubleChoiceMenu/DenyButton"));
    TapAt(PlaceOf("DoubleChoiceMenu/ConfirmButton")); // while it closes
    Pass(600ms);
    EXPECT_EQ(*first, "no");
    EXPECT_EQ(TextOf("DoubleChoiceMenu/InfoText"), "Two?");
    Tap("DoubleChoiceMenu/ConfirmButton");
    Pass(600ms);
    EXPECT_EQ(*second, "yes");
    EXPECT_FALSE(IsShown("DoubleChoiceMenu"));
    EXPECT_TRUE(CommonMenu::IsShowing());
    Tap("NoticeMenu/OkButton");
    Pass(300ms);
    EXPECT_FALSE(CommonMenu::IsShowing());
}

TEST_F(MenuTest, ADialogThatFailsLeavesTheNextOneUsable) {
    const auto first = Ask("One?");
    Pass(300ms);
    ExpectError("AudioManager");
    // Without an AudioManager the click fails inside the dialog. The instance is put back after
    // two frames, so that the second question runs as usual.
    const auto audio = std::exchange(AudioManager::Instance, nullptr); // as between two games
    Find("DoubleChoiceMenu/ConfirmButton").Get<engine::Button>()->Click();
    Frame();
    Frame();
    AudioManager::Instance = audio;
    EXPECT_EQ(*first, "");
    EXPECT_FALSE(CommonMenu::IsShowing());

    const auto second = Ask("Two?");
    Pass(300ms);
    EXPECT_EQ(TextOf("DoubleChoiceMenu/InfoText"), "Two?");
    Tap("DoubleChoiceMenu/ConfirmButton");
    Pass(300ms);
    EXPECT_EQ(*second, "yes");
    EXPECT_FALSE(CommonMenu::IsShowing());
    EXPECT_FALSE(IsShown("DoubleChoiceMenu"));
}

TEST_F(MenuTest, AnOlderNoteTakesANewerOneAlong) {
    // The first note ends at 1.25 s. The checks come at 1.2 s, when the newer text is still there,
    // and at 1.6 s, when it is gone although it would have lasted until 1.75 s by itself.
    IngameNotifyMenu::Instance->Display("Saved", 1.25f);
    Pass(500ms);
    IngameNotifyMenu::Instance->Display("Saved again", 1.25f);
    EXPECT_EQ(TextOf("IngameNotifyMenu/HintText"), "Saved again");
    Pass(700ms);
    EXPECT_TRUE(IsShown("IngameNotifyMenu"));
    Pass(400ms);
    EXPECT_FALSE(IsShown("IngameNotifyMenu"));
    EXPECT_FALSE(CommonMenu::IsShowing());
}

TEST_F(MenuTest, ProgressIsAWholePercentageAndKeepsTheScreensFromTheirInput) {
    ProgressBar& bar = *ProgressBar::Instance;
    bar.Show();
    // The percentage is cut off, not rounded, so 99.9% does not pass for the end; the slider keeps
    // the exact fraction.
    bar.UpdateProgress(0.999f);
    EXPECT_EQ(TextOf("ProgressBar/PercentageText"), "99%");
    EXPECT_FLOAT_EQ(Find("ProgressBar/Bar").Get<engine::Slider>()->Value(), 0.999f);
    // NaN must leave the bar usable, and 7 is held at 1.
    bar.UpdateProgress(std::nanf(""));
    bar.UpdateProgress(7);
    EXPECT_EQ(TextOf("ProgressBar/PercentageText"), "100%");
    Pass(100ms);
    // Show comes back while the bar is still leaving; the end of that exit must not hide it. The
    // second that follows is longer than an exit takes.
    bar.Exit();
    Pass(100ms);
    bar.Show(); // it stays
    Pass(1s);
    EXPECT_TRUE(CommonMenu::IsShowing());
    bar.Exit();
    Pass(400ms);
    EXPECT_FALSE(CommonMenu::IsShowing());
    EXPECT_FALSE(IsShown("ProgressBar"));
}

TEST_F(MenuTest, AsksForALineOfText) {
    const auto ask = [](std::string standard) {
        const auto answer = std::make_shared<std::optional<std::string>>();
        engine::Start([](this auto, std::string text, std::shared_ptr<std::optional<std::string>> result) -> Task<> {
            *result = co_await AskForStringInputMenu::Instance->AskForStringAsync("Your name?", text);
        }(standard, answer));
        return answer;
    };
    const auto first = ask("Anwen"), second = ask("Nobody");
    Pass(300ms);
    Tap("AskForStringInputMenu/Field");
    Strike(engine::Key::End);
    Write(" 你好");
    Frame();
    Tap("AskForStringInputMenu/EnterButton");
    Pass(300ms);
    EXPECT_EQ(*first, "Anwen 你好");
    Pass(300ms);
    Tap("AskForStringInputMenu/EnterButton");
    Pass(300ms);
    EXPECT_EQ(*second, "Nobody");
}

TEST_F(MenuTest, ALockTakesItsPriceOnlyWithAYesAndNeverTwice) {
    auto& menu = *SceneObject::Create("Lock")->Add<TestLock<AGenericMemoryKeyLockMenu>>();
    int unlocked = 0;
    const auto attempt = [&](const AGenericLockMenu::Rule& rule) {
        // DisplayAsync gives the menu its rule and what to do on success; the attempt then works
        // on that rule, so the order matters.
        engine::Start(menu.DisplayAsync(0, rule, [&] { ++unlocked; }));
        engine::Start(menu.AttemptUnlockAsync());
        Pass(300ms);
    };
    // One key short: a notice comes in place of the question. The price may be written as text, as
    // here, or as a number, as below.
    PlayerData::SetMemoryKey(29);
    attempt(MakeRule(R"({ "memory-key": "30" })"));
    EXPECT_EQ(TextOf("NoticeMenu/InfoText"), "It takes 30.");
    Tap("NoticeMenu/OkButton");
    Pass(300ms);

    PlayerData::SetMemoryKey(30);
    attempt(MakeRule(R"({ "memory-key": 30 })"));
    EXPECT_EQ(TextOf("DoubleChoiceMenu/InfoText"), "Pay 30?");
    Tap("DoubleChoiceMenu/DenyButton");
    Pass(300ms);
    EXPECT_EQ(PlayerData::MemoryKey(), 30);
    EXPECT_EQ(unlocked, 0);

    // The player still has the 30 keys, but a condition that fails gets its own hint and the price
    // is not asked.
    attempt(MakeRule(R"({ "memory-key": 30 })", R"([{ "Name": "!true" }])"));
    EXPECT_EQ(TextOf("NoticeMenu/InfoText"), "Not yet.");
    Tap("NoticeMenu/OkButton");
    Pass(300ms);

    attempt(MakeRule(R"({ "memory-key": 30 })")); // this screen has no counter; the price is paid all the same
    Tap("DoubleChoiceMenu/ConfirmButton");
    Pass(300ms);
    EXPECT_EQ(PlayerData::MemoryKey(), 0);
    EXPECT_EQ(unlocked, 1);
}

TEST_F(MenuTest, TheKeyCounterShowsWhatChangesAndStaysWithinItsEnds) {
    engine::Assets::Load<engine::Template>("ui/KeyCounter")->Instantiate(Find("Title/EnterButton").Parent());
    // 997 - 3 + 8 would be 1002, but the counter stops at 999. The text of the change shows the
    // last amount, 8, and not the sum of 5.
    PlayerData::SetMemoryKey(997);
    KeyMenuManager::AddKey(-3);
    KeyMenuManager::AddKey(8);
    Pass(250ms);
    EXPECT_EQ(TextOf("KeyCounter/ChangeKeyAmountText"), "8");
    Pass(350ms);
    EXPECT_EQ(TextOf("KeyCounter/KeyText"), "999");
    Tap("KeyCounter");
    Pass(300ms);
    EXPECT_TRUE(TextOf("NoticeMenu/InfoText").contains("full"));
}

TEST_F(MenuTest, EveryCoverHidesTheChangeOfScenesAndTheSaveIsWrittenBehindIt) {
    const auto save = SaveManager::SaveFilePath();
    for (const char* cover : {"BlackFade", "Center", "CenterToSide", "Welcome", "WelcomeBack", "ErrorBlackFade", "PureBlackTBC"}) {
        SCOPED_TRACE(cover);
        // Removed for each cover, so a file found later was written during this very change.
        std::filesystem::remove(save);
        const auto group = Find(std::string("Covers/") + cover).Get<engine::PanelGroup>();
        // A Ref turns false once its object is destroyed, which marks the moment the old scene
        // goes.
        const auto title = Ref(&Find("Title/EnterButton"));
        const auto ended = ChangeTo(SceneNames::StartMenu, engine::ValueOf<LoadingScreenMode>(cover));
        ChangeTo("Widgets", LoadingScreenMode::Center); // one at a time
        PassUntil("the new title", [&] { return !title; });
        EXPECT_EQ(group->Alpha, 1);
        EXPECT_TRUE(std::filesystem::exists(save));
        float last = 1;
        PassUntil("the end of the cover", [&] {
            EXPECT_LE(group->Alpha, last) << "it came back";
            last = group->Alpha;
            return !group->Object().IsActive();
        });
        Pass(500ms);
        EXPECT_TRUE(*ended);
        EXPECT_FALSE(group->Object().IsActive());
        EXPECT_EQ(engine::Scenes::CurrentName(), SceneNames::StartMenu);
    }
}

TEST_F(MenuTest, TheNextSceneAndWhatItsMenuShowsAreFetchedWhileTheCoverCloses) {
    const auto isHeld = [](std::string_view path) {
        return std::ranges::any_of(engine::Assets::PathsInUse(), [&](const std::string& held) { return held.starts_with(path); });
    };
    // If these were held already, finding them held later would prove nothing.
    ASSERT_FALSE(isHeld("pictures/packs/Frame"));
    ASSERT_FALSE(isHeld("SongPack/"));
    engine::Start(LoadingScreen::LoadSceneWithTransitionAsync(SceneNames::CollectionMenu, true, 1, LoadingScreenMode::Center));
    // The cover takes a second to close, so at 300 ms the old scene is still there while the next
    // one's assets are already held.
    Pass(300ms);
    EXPECT_LT(Find("Covers/Center").Get<engine::PanelGroup>()->Alpha, 1);
    EXPECT_TRUE(isHeld("pictures/packs/Frame"));
    EXPECT_TRUE(isHeld("SongPack/"));
    EXPECT_EQ(engine::Scenes::CurrentName(), SceneNames::StartMenu);
}

TEST_F(MenuTest, ACoverThatBeginsWhileTheSceneUncoversHidesTheNextChange) {
    const auto group = Find("Covers/Center").Get<engine::PanelGroup>();
    const auto first = ChangeTo(SceneNames::StartMenu, LoadingScreenMode::Center);
    // A change ends before its cover has gone, so the next one can begin while the cover is still
    // fading.
    PassUntil("the uncovering", [&] { return *first && group->Alpha < 0.3f; });
    EXPECT_GT(group->Alpha, 0);
    const auto title = Ref(&Find("Title/EnterButton"));
    engine::Start(
        LoadingScreen::LoadSceneWithTransitionAsync(SceneNames::StartMenu, true, 2, LoadingScreenMode::Center)); // ends after the other
    float covered = 0;
    PassUntil("the next title", [&] {
        // Overwritten as long as the old title lives, so the last value is that of its last frame.
        // An inactive cover hides nothing and counts as 0.
        if (title) covered = group->Object().IsActive() ? group->Alpha : 0;
        return !title;
    });
    EXPECT_EQ(covered, 1); // in the old scene's last frame
    EXPECT_TRUE(group->Object().IsActive());
    Pass(3s);
    EXPECT_FALSE(group->Object().IsActive());
}

TEST_F(MenuTest, WhoLeavesASceneBeforeItHasUncoveredFindsTheNextOneOpen) {
    const auto first = ChangeTo(SceneNames::StartMenu, LoadingScreenMode::CenterToSide);
    PassUntil("the next title", [&] { return *first; });
    const auto second = ChangeTo(SceneNames::StartMenu, LoadingScreenMode::Center);
    PassUntil("the last title", [&] { return *second; });
    Pass(3s);
    for (const char* cover : {"Covers/CenterToSide", "Covers/Center"}) EXPECT_FALSE(IsShown(cover)) << cover;
}

TEST_F(MenuTest, AFailedChangeGivesTheOldSceneBackAndDoesNotForgetARestart) {
    const auto ended = ChangeTo("Nowhere", LoadingScreenMode::Center);
    Pass(100ms);
    EXPECT_TRUE(IsShown("Covers/Center"));
    // Called while the change to "Nowhere" is under way, so it has to be remembered until that has
    // failed. It then leads through CompleteRestart back to the title.
    LoadingScreen::RestartGame();
    PassUntil("the end of the change", [&] { return *ended; });
    PassUntil("the restart", [] { return engine::Scenes::CurrentName() == SceneNames::CompleteRestart; });
    PassUntil("the title", [] { return engine::Scenes::CurrentName() == SceneNames::StartMenu; });
    Pass(2s);
    EXPECT_FALSE(IsShown("Covers/Center"));
}

TEST_F(MenuTest, SharesThePictureThatThePlayerSees) {
    std::filesystem::path shared;
    engine::ShareSheet::SetSheet([&](const std::filesystem::path& file, const std::string& text, const engine::ShareSheet::Ended&) {
        shared = file;
        EXPECT_EQ(text, "#QuorBrindlex");
    });
    Pass(5s); // until the title has opened
    auto& button = Find("Title/EnterButton");
    button.Add<ShareButtonFunctionalityAssigner>();
    button.Get<engine::Button>()->Click();
    PassUntil("the sheet", [&] { return !shared.empty(); });
    // The sheet holds a reference to the local path, so it must go before this function returns.
    engine::ShareSheet::SetSheet(nullptr);
    EXPECT_EQ(shared.filename(), "shared img.png");
    const auto picture = engine::Bitmap::FromFile(engine::ReadFile(shared));
    const auto seen = Look();
    // Must stop here when the sizes differ, since the loop walks both pictures with one index.
    ASSERT_EQ(picture.Size, seen.Size);
    // Green alone serves as the measure; on average it may differ by less than 1 per pixel.
    double difference = 0; // the background swings on
    for (std::size_t i = 0; i < seen.Pixels.size(); ++i) difference += std::abs(picture.Pixels[i].G - seen.Pixels[i].G);
    EXPECT_LT(difference / double(seen.Pixels.size()), 1);
}
