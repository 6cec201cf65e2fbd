/*
 * Drives the title through its first seconds against a pretended server: which music and subtitle
 * it chooses, what an old or closed game says, and which of two saves wins. Open lets the game
 * come to the title by itself, Answer waits for a dialog and taps it, and Register goes through
 * the first run as far as signing in. What the server is to say, and what lies in the cloud, has
 * to be in place before the title is loaded, because it asks while it opens.
 */
#include "tests/FullDisk.h"
#include "tests/online/OnlineTest.h"

#include "core/player/PlayerData.h"
#include "engine/object/ObjectLoop.h"
#include "engine/platform/App.h"
#include "engine/scene/Scenes.h"
#include "engine/ui/Label.h"
#include "engine/ui/TextField.h"
#include "startup/StartMenuAssetProviders.h"
#include "startup/StartMenuOnlineFunctionality.h"
#include "ui/GenericMenu.h"

#include <algorithm>
#include <set>

using namespace QuorBrindlex;

namespace {

/// The title of a game whose servers answer.
class StartMenuTest : public OnlineTest {
protected:
    StartMenuTest() { FramesPerSecond = 15; }
    // Returns as soon as the scene is current, with no pause after it, so what the scene still has
    // to open must be waited for separately, as Answer does.
    void PassUntilScene(const char* name) {
        PassUntil(name, [&] { return engine::Scenes::CurrentName() == name; });
    }
    void Open() {
        Load(SceneNames::Preload);
        PassUntilScene(SceneNames::StartMenu);
    }
    /// Dialogs take no answer while they open.
    void Answer(const std::string& button) {
        PassUntil(button, [&] { return engine::ObjectLoop::FindByPath(button)->IsActive(); });
        Pass(1s);
        Tap(button);
    }
    /// The first run up to the question about the save in the cloud.
    void Register() {
        // The first run can be open already, as when Register is called a second time in the last
        // test; then there is no title button to tap.
        if (!IsShown("SetUp")) Tap("Title/EnterButton");
        Answer("LanguageSetUp/EnglishButton");
        Answer("DoubleChoiceMenu/ConfirmButton");
        Answer("PrivacySetUp/ConfirmButton");
        Answer("DoubleChoiceMenu/ConfirmButton");
        // A player who is signed in leaves here, before the account step, so the caller has to
        // wait for whatever comes next.
        if (Online::UserHasSignedIn()) return;
        Answer("AccountSetUp/SignInButton");
        Screenshot("set-up-account");
        // The first pair is spelled out because the list takes its element type from it; the
        // second can then be a bare pair of braces.
        for (const auto& [field, text] : {std::pair("EmailInputField", Email), {"PasswordInputField", Password}})
            engine::ObjectLoop::FindByPath(std::string("SignInMenu/") + field)->Get<engine::TextField>()->SetText(text);
        Answer("SignInMenu/EnterButton");
    }
    static std::string Notice() { return engine::ObjectLoop::FindByPath("NoticeMenu/InfoText")->Get<engine::Label>()->PlainText(); }
    // The serial "other" marks the save as another device's, so that a test can tell later whose
    // save is in the cloud. Its set-up is complete, so a device that takes it over goes from the
    // title straight to the collections.
    void SaveInTheCloud() {
        UploadFromOtherPhone({{"SaveManager-SaveDataVersion", "1.1"},
                              {"PlayerData-Name", "Elsewhere"},
                              {"PlayerData-HasCompletedSetUp", true},
                              {"CloudSave-SerialKey", "other"},
                              {"CloudSave-SaveDateYear", 2024},
                              {"CloudSave-SaveDateMonth", 5},
                              {"CloudSave-SaveDateDay", 17}});
    }
};

} // namespace

TEST_F(StartMenuTest, OldGamesAreRecognisedNumberByNumber) {
    const auto isOld = StartMenuOnlineFunctionality::VersionNeedUpdate;
    EXPECT_TRUE(isOld("1.2.3.0", "1.2.3.1"));
    EXPECT_TRUE(isOld("1.2.15", "1.2.16"));
    EXPECT_TRUE(isOld("1.9", "1.10"));
    EXPECT_FALSE(isOld("1.2", "1.2.0.0"));
    EXPECT_FALSE(isOld("2.0", "1.9.9.9"));
}

TEST_F(StartMenuTest, TheTitleGrowsQuieterNowAndThenAndSpeaksToOldFriends) {
    Open();
    Pass(1s);
    // Of the pieces that the title can choose from, one is loaded and the others stay on the disk.
    EXPECT_EQ(std::ranges::count_if(engine::Assets::PathsInUse(), [](const auto& path) { return path.starts_with("Music/"); }), 1);
    const auto title = engine::DataAssets::Get<StartMenuAssetProviderDataAsset>("StartMenu/Night");
    const auto music = [&](int starts) {
        PlayerData::SetUserLogInTime(starts);
        const auto clip = title->MusicProvider->GetMusicAudioClip();
        EXPECT_GT(clip->LengthSeconds(), 0);
        return clip->Path();
    };
    EXPECT_EQ(music(13), "Music/Title"); // the first run isn't over
    PlayerData::SetHasCompletedSetUp(true);
    // The three paths are joined without a separator, so one comparison covers the starts 1, 2 and
    // 4.
    EXPECT_EQ(music(1) + music(2) + music(4), "Music/TitleMusic/TitleMusic/Title");
    EXPECT_EQ(music(3), "Music/TitleQuiet");
    EXPECT_EQ(music(39), "Music/Birds");

    const auto countLines = [&] {
        std::set<std::string> lines;
        // Counts the different lines among 400 draws. Were nine lines equally likely, a given one
        // would be missed with a chance of (8/9)^400, which is practically never.
        for (int i = 0; i < 400; ++i) lines.insert(title->SubtitleProvider->GetSubtitleText());
        return lines.size();
    };
    EXPECT_EQ(countLines(), 1);
    // 72000 seconds are 20 hours. The value goes into the save, and loading the player's data
    // afterwards brings it to where the subtitles are chosen.
    SaveManager::SaveValue(PlayerData::c_PlayerTotalPlayTimeInSecondKey, 72000., SaveManager::GetPlayerDataKey());
    PlayerData::Load();
    EXPECT_EQ(countLines(), 9);
}

TEST_F(StartMenuTest, AnOldGameLeadsToTheStoreAndEnds) {
    Server.Say("version", {"1.1"});
    Open();
    Answer("NoticeMenu/OkButton");
    PassUntil("the end", engine::App::HasEnded);
}

TEST_F(StartMenuTest, WhileTheServersAreClosedTheGameSaysUntilWhenAndEnds) {
    Server.Say("version", {"1.3"});
    // The statement has no condition and changes all notices that are there by now. The closing
    // time has to be said after it, or it would become unreadable as well.
    Server.Data().Change("UPDATE notices SET content = $1", {R"({"game_version":"1.3-beta"})"}); // one unreadable answer hides no other
    ExpectError("what the servers say");
    Server.Say("close", {"2031-04-09", "18"});
    Open();
    // The server's date with dashes and its bare hour "18" are shown as one time, "2031/04/09
    // 18:00".
    PassUntil("the notice", [] { return Notice().contains("2031/04/09 18:00"); });
    Screenshot("title-closed");
    Answer("NoticeMenu/OkButton");
    PassUntil("the end", engine::App::HasEnded);
}

TEST_F(StartMenuTest, WhoKeepsTheSaveOfThisDeviceIsInTheGameAtOnce) {
    Open();
    SignIn();
    // With the set-up complete, keeping this device's save leads on to the collections without a
    // tap on the title. In the last test, where it isn't, the same answers lead back to the first
    // run.
    PlayerData::SetHasCompletedSetUp(true);
    SaveInTheCloud();
    Load(SceneNames::StartMenu);
    PassUntil("both saves", [] { return IsShown("SaveFileMenu"); });
    EXPECT_TRUE(CommonMenu::IsShowing()); // the screen behind them waits
    Answer("SaveFileMenu/YesButton");
    Answer("DoubleChoiceMenu/ConfirmButton");
    PassUntilScene(SceneNames::CollectionMenu);
    EXPECT_FALSE(CommonMenu::IsShowing());
    // The answer has also replaced the cloud's save, which no longer carries the other device's
    // serial.
    EXPECT_NE(CloudSerial(), "other");
}

TEST_F(StartMenuTest, AnAccountBringsItsSaveIntoTheFirstRun) {
    OtherPhone.Register(Email);
    SaveInTheCloud();
    Open();
    Register();
    PassUntil("the question", [] { return IsShown("DoubleChoiceMenu/ConfirmButton"); }); // the server has to write, too
    {
        // The disk is full just for this block. Taking over the save fails with a notice, after
        // which the question is asked again; the same button then works once the block has given
        // the space back.
        const FullDisk disk;
        Answer("DoubleChoiceMenu/ConfirmButton");
        Answer("NoticeMenu/OkButton");
    }
    Answer("DoubleChoiceMenu/ConfirmButton");
    PassUntilScene(SceneNames::CompleteRestart);
    PassUntilScene(SceneNames::StartMenu);
    EXPECT_EQ(PlayerData::Name(), "Elsewhere");
    Tap("Title/EnterButton");
    PassUntilScene(SceneNames::CollectionMenu);
}

TEST_F(StartMenuTest, TheFirstRunDoesNotOfferTheSaveThatThisDeviceHasPutThere) {
    OtherPhone.Register(Email);
    SaveInTheCloud();
    Open();
    Register();
    Answer("DoubleChoiceMenu/DenyButton");
    PassUntil("the name", [] { return IsShown("NameSetUp"); });
    Load(SceneNames::StartMenu); // as who closes the game there and comes back
    Answer("SaveFileMenu/YesButton");
    Answer("DoubleChoiceMenu/ConfirmButton");
    PassUntil("the first run", [] { return IsShown("LanguageSetUp"); });
    Register();
    PassUntil("the account", [] { return IsShown("AccountSetUp"); });
    // Waits for either outcome, so that a question which shouldn't come fails the expectation
    // below and not the wait.
    PassUntil("the next question", [] { return IsShown("NameSetUp") || IsShown("DoubleChoiceMenu"); });
    EXPECT_TRUE(IsShown("NameSetUp"));
}
