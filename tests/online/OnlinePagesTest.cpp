/*
 * Plays through the cloud and vote pages of the settings and checks what the game shows against
 * what a test server holds. The tests find objects by path to tap or fill them, and let game time
 * pass so that menus and replies can arrive before anything is checked. The server, the second
 * phone and the sign-in helper come from OnlineTest. Order counts within a test, since later steps
 * build on the account, save or votes that earlier ones left. The masking of addresses is checked
 * at the end without a server.
 */
#include "tests/online/OnlineTest.h"

#include "core/catalogue/LockConditionMethodIdentifier.h"
#include "core/player/PlayerData.h"
#include "core/settings/PlayerSettingManager.h"
#include "engine/object/ObjectLoop.h"
#include "engine/scene/Scenes.h"
#include "engine/ui/Label.h"
#include "engine/ui/TextField.h"
#include "menus/settings/PlayerSettingCloudSettingManager.h"
#include "online/VersionQuestions.h"

using namespace QuorBrindlex;

namespace {

class OnlinePagesTest : public OnlineTest {
protected:
    // The title is loaded only if it isn't the current scene, so a second Open in a test goes
    // straight to the page and keeps the game's state. The page gets one second to come up; a test
    // that needs longer adds its own Pass.
    void Open(std::string_view page) {
        if (engine::Scenes::CurrentName() != SceneNames::StartMenu) {
            FramesPerSecond = 10;
            LoadTitle();
            Pass(2s);
            FramesPerSecond = 30;
        }
        PlayerSettingGeneralUIManager::Instance->Show(page);
        Pass(1s);
    }
    // False both for an inactive object and for a path that finds nothing, so the paths in the
    // tests must change along with the objects they name.
    static bool IsSeen(const std::string& path) {
        const auto found = engine::ObjectLoop::FindByPath(path);
        return found && found->IsActive();
    }
    static std::string TextOf(const std::string& path) { return engine::ObjectLoop::FindByPath(path)->Get<engine::Label>()->PlainText(); }
    static void Fill(const std::string& path, const std::string& text) {
        engine::ObjectLoop::FindByPath(path)->Get<engine::TextField>()->SetText(text);
    }
    /// Waits until whatever has come up stands still, and lets it close.
    void Answer(const char* button) {
        Pass(300ms);
        Tap(button);
        Pass(500ms);
    }
};

TEST_F(OnlinePagesTest, APlayerWithoutServersReadsSoAndOneWithoutInternetToo) {
    HostedServices::Connect("", "");
    Open(PlayerSettingGeneralUIManager::CloudtSettingMenukey);
    EXPECT_TRUE(IsSeen("CloudPage/NoServiceBlock"));
    EXPECT_FALSE(IsSeen("CloudPage/SignedOutSetting") || IsSeen("CloudPage/NoInternetBlock"));
    Screenshot("cloud-no-service");
    HostedServices::Connect(Server.Address(), "");
    // The page stays open while the connection changes, so it has to swap its blocks by itself
    // within the 100 ms.
    engine::Internet::SetWay(engine::Reachability::None);
    Pass(100ms);
    EXPECT_TRUE(IsSeen("CloudPage/NoInternetBlock"));
    EXPECT_FALSE(IsSeen("CloudPage/NoServiceBlock"));
    engine::Internet::SetWay(engine::Reachability::CarrierData);
    Pass(100ms);
    EXPECT_TRUE(IsSeen("CloudPage/SignedOutSetting")); // the page has started them
}

TEST_F(OnlinePagesTest, WhoCameWhileTheServersWereAwayIsSignedInWhenTheyAreBack) {
    // Registering needs a running server, so this comes before Stop. The game then has a token to
    // sign in with but no server to take it to.
    SaveManager::SaveSignInInformationToDisk(OtherPhone.Register(Email).Refresh);
    Server.Stop();
    Open(PlayerSettingGeneralUIManager::CloudtSettingMenukey);
    EXPECT_TRUE(IsSeen("CloudPage/SignedOutSetting"));
    PlayerSettingGeneralUIManager::Instance->Exit();
    Pass(1s);
    Server.Start();
    Open(PlayerSettingGeneralUIManager::CloudtSettingMenukey);
    EXPECT_TRUE(IsSeen("CloudPage/SignedInSetting"));
}

TEST_F(OnlinePagesTest, ANewAccountNeedsItsAddressTwiceAndMovesIntoThePage) {
    Open(PlayerSettingGeneralUIManager::CloudtSettingMenukey);
    Screenshot("cloud-signed-out");
    Answer("CloudPage/RegisterButton");
    Fill("RegisterMenu/EmailInputField", Email);
    Fill("RegisterMenu/PasswordInputField", Password);
    // Two letters are swapped against Email, so the form must refuse and the accounts table must
    // stay empty.
    Fill("RegisterMenu/RetypeEmailInputField", "vask@nigth.example");
    Screenshot("account-register");
    Answer("RegisterMenu/EnterButton");
    Screenshot("account-register-warning");
    Answer("NoticeMenu/OkButton");
    EXPECT_TRUE(IsSeen("RegisterMenu"));
    EXPECT_TRUE(Server.Data().Read("SELECT id FROM accounts").empty());

    // Only the retyped address is filled in again: the refused form has to keep the first address
    // and the password.
    Fill("RegisterMenu/RetypeEmailInputField", Email);
    Answer("RegisterMenu/EnterButton");
    Answer("NoticeMenu/OkButton");
    EXPECT_FALSE(IsSeen("RegisterMenu"));
    EXPECT_TRUE(IsSeen("CloudPage/SignedInSetting") && IsSeen("CloudPage/ManualSyncSetting"));
    EXPECT_TRUE(TextOf("SignedInSetting/AccountText").contains("v***@night.example"));
    Screenshot("cloud-signed-in");

    Tap("SignedInSetting/SignOutButton");
    Answer("DoubleChoiceMenu/ConfirmButton");
    EXPECT_TRUE(IsSeen("CloudPage/SignedOutSetting"));
    EXPECT_FALSE(IsSeen("CloudPage/ManualSyncSetting"));
}

TEST_F(OnlinePagesTest, AWrongPasswordIsToldAndARightOneLeavesNothingInTheForm) {
    Open(PlayerSettingGeneralUIManager::CloudtSettingMenukey);
    OtherPhone.Register(Email);
    const ServerLine line(Server);
    // Fills in only the password. The address typed once below must survive the cancelled form and
    // the wrong attempt.
    const auto signIn = [&](const char* password) {
        Tap("CloudPage/SignInButton");
        Pass(500ms);
        Fill("SignInMenu/PasswordInputField", password);
        Answer("SignInMenu/EnterButton");
    };
    Tap("CloudPage/SignInButton");
    Pass(500ms);
    Fill("SignInMenu/EmailInputField", Email);
    Screenshot("account-sign-in");
    Tap("SignInMenu/ResetPasswordButton");
    Pass(500ms);
    Screenshot("account-reset");
    // Nothing is typed into the reset form; it has to take over the address from the sign-in form,
    // which the notice then names.
    Answer("ResetPasswordMenu/EnterButton");
    EXPECT_EQ(line.CountCalls("POST accounts/reset-password"), 1);
    EXPECT_TRUE(TextOf("NoticeMenu/InfoText").contains(Email));
    Answer("NoticeMenu/OkButton");
    EXPECT_FALSE(IsSeen("ResetPasswordMenu"));
    Answer("SignInMenu/CancelButton");
    EXPECT_EQ(line.CountCalls("POST accounts/sign-in"), 0);

    signIn("wrong");
    EXPECT_TRUE(IsSeen("NoticeMenu"));
    Answer("NoticeMenu/OkButton");
    signIn(Password);
    EXPECT_TRUE(Online::UserHasSignedIn());
    EXPECT_EQ(engine::ObjectLoop::FindByPath("SignInMenu/PasswordInputField")->Get<engine::TextField>()->Text(), "");
    EXPECT_EQ(engine::ObjectLoop::FindByPath("SignInMenu/EmailInputField")->Get<engine::TextField>()->Text(), Email);
}

TEST_F(OnlinePagesTest, ThePlayerChoosesBetweenTwoSavesAndNothingIsTakenUnasked) {
    Open(PlayerSettingGeneralUIManager::CloudtSettingMenukey);
    SignIn();
    PlayerData::SetName("Here");
    Tap("ManualSyncSetting/UpdateButton"); // nothing there yet
    Pass(600ms);
    Answer("DoubleChoiceMenu/ConfirmButton");
    ASSERT_EQ(CloudSave().value("PlayerData-Name", ""), "Here");
    Tap("ManualSyncSetting/DownloadButton");
    Pass(600ms);
    EXPECT_TRUE(IsSeen("NoticeMenu")); // they are the same
    Answer("NoticeMenu/OkButton");

    FramesPerSecond = 2;
    Pass(125s);
    FramesPerSecond = 30;
    for (const char* button : {"UpdateButton", "DownloadButton"}) {
        // Only reads are refused, yet uploading must end in the notice too, so it has to read the
        // cloud before it writes.
        const ServerLine line(Server, ServerLine::Refuse("GET", {"", 500}));
        Tap(fmt::format("ManualSyncSetting/{}", button));
        Pass(600ms);
        EXPECT_TRUE(IsSeen("NoticeMenu")) << button;
        Answer("NoticeMenu/OkButton");
    }
    engine::Json further = CloudSave();
    // The score is above 2,147,483,647, the largest signed 32-bit number, so a value cut to that
    // size on its way would show in the text. The new serial tells this save apart from the one
    // the game uploaded.
    further.update(
        {{"PlayerData-Name", "Elsewhere"}, {"CloudSave-SerialKey", "from-the-other-phone"}, {"CloudSave-TotalScore", 3'000'000'000}});
    UploadFromOtherPhone(further);
    Tap("ManualSyncSetting/DownloadButton");
    Pass(600ms);
    Screenshot("save-files");
    EXPECT_TRUE(TextOf("LeftSaveFileDisplayer/SaveFileContentText").contains("3,000,000,000"));
    Answer("SaveFileMenu/NoButton");
    Answer("DoubleChoiceMenu/DenyButton");
    EXPECT_EQ(PlayerData::Name(), "Here");
    Answer("SaveFileMenu/NoButton"); // it came up again
    // A plain Tap, since the half second that Answer lets pass afterwards could carry the game
    // past the restart scene that is waited for next.
    Tap("DoubleChoiceMenu/ConfirmButton");
    PassUntil("the restart", [] { return engine::Scenes::CurrentName() == SceneNames::CompleteRestart; });
    FramesPerSecond = 10;
    PassUntil("the title", [] { return engine::Scenes::CurrentName() == SceneNames::StartMenu; });
    EXPECT_EQ(PlayerData::Name(), "Elsewhere");
    EXPECT_TRUE(Online::UserHasSignedIn());
    EXPECT_TRUE(std::filesystem::exists(SaveManager::SaveFilePath().string() + ".kept1")); // what it replaced
}

TEST_F(OnlinePagesTest, WhoSignsInToVoteSeesTheResultAndVotesOnce) {
    Server.Say("question", {"version-2-place"});
    // POSIX writes the offset with its sign reversed, so TPE-14 is 14 hours ahead of UTC. The
    // server's 10:40 on 17 May becomes 00:40 on 18 May, the date expected in UserVoteText below.
    setenv("TZ", "TPE-14", 1); // there it is tomorrow
    PlayerData::Load();
    PlayerData::AddToPlayerStatusStringPool(PlayerStoryProgress::MainStoryVersion1Ending1FinishedKey);
    PlayerData::Save();
    const auto reopen = [&](std::string_view page) {
        PlayerSettingGeneralUIManager::Instance->Exit();
        Pass(500ms);
        Open(page);
        Pass(1500ms);
    };
    Open(PlayerSettingGeneralUIManager::VersionVoteMenuKey);
    EXPECT_TRUE(IsSeen("VersionVotePage/NotSignInBlock"));
    reopen(PlayerSettingGeneralUIManager::CloudtSettingMenukey);
    SignIn();
    Server.ConfirmAll();
    Pass(1500ms);
    reopen(PlayerSettingGeneralUIManager::VersionVoteMenuKey);
    EXPECT_FALSE(IsSeen("VersionVotePage/NotSignInBlock") || IsSeen("Question1/LoadingOverlayImage"));
    EXPECT_EQ(TextOf("Question1/LeftValueText"), "Out to sea");
    EXPECT_FALSE(IsSeen("Question1/SharesImage")) << "a question without votes looks decided";
    Screenshot("vote-none");
    // 1,400 and 3,100 make the 4,500 expected next; the player's own vote later makes it 4,501.
    Server.Data().Change("UPDATE questions SET count0 = 1400, count1 = 3100", {});
    reopen(PlayerSettingGeneralUIManager::VersionVoteMenuKey);
    EXPECT_TRUE(TextOf("Question1/TotalVoteText").contains("4,500"));
    EXPECT_FALSE(IsSeen("Question1/SwitchResultButton")); // there is no final result yet
    Screenshot("vote");

    Tap("Question1/CastVoteButton");
    Pass(600ms);
    Screenshot("vote-question");
    // The first menu picks a side, so Deny here means the left one. Deny in the second menu drops
    // the vote, and no row may be written.
    Answer("DoubleChoiceMenu/DenyButton");
    Pass(500ms);
    Answer("DoubleChoiceMenu/DenyButton");
    EXPECT_TRUE(Server.Data().Read("SELECT vote FROM votes").empty());
    Tap("Question1/CastVoteButton");
    Pass(600ms);
    Answer("DoubleChoiceMenu/ConfirmButton"); // on the right, as on the bar
    Pass(500ms);
    Answer("DoubleChoiceMenu/ConfirmButton");
    Pass(1s);
    EXPECT_TRUE(IsSeen("IngameNotifyMenu"));
    PlayerSettingGeneralUIManager::Instance->Exit();
    Pass(5s);
    EXPECT_FALSE(IsSeen("IngameNotifyMenu"));
    // Choice 0 is the one behind ConfirmButton, shown as "In the city" below, while LeftValueText
    // holds the other.
    EXPECT_EQ(Await(Online::GetUserVoteOnQuestionAsync("version-2-place")).second, 0);

    Open(PlayerSettingGeneralUIManager::VersionVoteMenuKey);
    Pass(1500ms);
    EXPECT_TRUE(TextOf("Question1/UserVoteText").contains("In the city"));
    EXPECT_TRUE(TextOf("Question1/UserVoteText").contains("2024/05/18"));
    EXPECT_TRUE(TextOf("Question1/TotalVoteText").contains("4,501"));
    EXPECT_FALSE(IsSeen("Question1/CastVoteButton") || IsSeen("Question1/LoadingOverlayImage"));
    Screenshot("vote-done");
    // Only the first look at it succeeds: none is shown, rather than a wrong one.
    int reads = 0;
    // Only reads of the vote are counted, because && stops before ++reads for other calls. The
    // first passes, the second gets status 500 and later ones pass again. The callback refers to
    // the counter, which is declared first and so outlives the line.
    const ServerLine line(Server, [&](const std::string& call, const auto& passOn) {
        return call.starts_with("GET") && call.ends_with("/vote") && ++reads == 2 ? ServerLine::Reply{"", 500} : passOn();
    });
    reopen(PlayerSettingGeneralUIManager::VersionVoteMenuKey);
    EXPECT_FALSE(IsSeen("Question1/UserVoteText"));
}

// Of 4, 7 and 10 characters before the @, the first 1, 2 and 3 stay, while 6 keep only one and a
// single one is left as it is. Characters count, not bytes: ü takes two bytes in UTF-8 yet gives
// one star, so jürgen becomes j and five stars. With nothing before the @ only the domain is left,
// and text without an @ gives an empty string.
TEST(MaskedEmailTest, ShowsAboutAThird) {
    const std::pair<const char*, const char*> cases[] = {{"a@b.c", "a@b.c"},
                                                         {"abcd@b.c", "a***@b.c"},
                                                         {"abcdefg@b.c", "ab*****@b.c"},
                                                         {"abcdefghij@b.c", "abc*******@b.c"},
                                                         {"@b.c", "b.c"},
                                                         {"jürgen@b.c", "j*****@b.c"},
                                                         {"nothing", ""}};
    for (const auto& [email, masked] : cases) EXPECT_EQ(PlayerSettingCloudAccountSignedInSetting::GetMaskedEmail(email), masked);
}

} // namespace
