/*
 * Runs the account functions of Online against a loopback server, from the first start to the
 * deletion of an account. The tests compare places that have to agree: what Online reports, the
 * token that StoredToken finds on the device, and the rows in the server's database. OtherPhone
 * makes accounts from outside Online, so a test can begin with an account that the game has not
 * signed in to. A ServerLine counts calls or replaces answers while it lives, so the inner blocks
 * mark how long a fault lasts.
 */
#include "tests/online/OnlineTest.h"

#include "core/save/Encrypter.h"
#include "core/settings/PlayerSettingManager.h"
#include "engine/base/File.h"
#include "engine/platform/Clock.h"
#include "engine/platform/CredentialStore.h"
#include "tests/SaveFile.h"

#include <future>

using namespace QuorBrindlex;

namespace {

class AccountTest : public OnlineTest {};

TEST_F(AccountTest, NothingStartsWithoutInternetOrServersAndALaterCallTriesAgain) {
    engine::Internet::SetWay(engine::Reachability::None);
    Await(Online::InitializeAsync());
    EXPECT_FALSE(Online::Initialized);
    engine::Internet::SetWay(engine::Reachability::CarrierData);
    HostedServices::Connect("", "");
    Await(Online::InitializeAsync());
    EXPECT_FALSE(Online::Initialized);
    // Until a start has succeeded, signing in and signing out throw, while the automatic upload
    // merely answers false, so its callers need no handler for a game that never came online.
    EXPECT_THROW(Await(Online::SignInUserAsync(Email, Password)), engine::StateError);
    EXPECT_THROW(Online::SignOutUser(), engine::StateError);
    EXPECT_FALSE(Await(Online::AutoUpdateUserSaveFileAsync()));

    // The line gives the game a server again, and the count of zero shows that a start with nobody
    // signed in sends no request.
    const ServerLine line(Server);
    Await(Online::InitializeAsync());
    EXPECT_TRUE(Online::Initialized);
    EXPECT_FALSE(Online::UserHasSignedIn());
    EXPECT_EQ(line.CountCalls(), 0);
}

TEST_F(AccountTest, EachRefusalIsAStatusAndChangesNothing) {
    using enum OnlineAuthManager::SignInAttemptStatus;
    using Register = OnlineAuthManager::RegisterStatus;
    using Reset = OnlineAuthManager::SendResetPasswordEmailStatus;
    Await(Online::InitializeAsync());
    // Has to come before the registration below: once the account exists, the same address can
    // only lead to WrongPassword or a sign-in.
    EXPECT_EQ(Await(Online::SignInUserAsync(Email, Password)), UserNotFound);
    EXPECT_EQ(Await(Online::SignInUserAsync("", Password)), MissingEmail);
    EXPECT_EQ(Await(Online::SignInUserAsync(Email, "")), MissingPassword);
    EXPECT_EQ(Await(Online::SignInUserAsync("vask", Password)), InvalidEmail);
    EXPECT_EQ(Await(Online::RegisterUserAsync("", Password)), Register::MissingEmail);
    EXPECT_EQ(Await(Online::RegisterUserAsync(Email, "")), Register::MissingPassword);
    EXPECT_EQ(Await(Online::RegisterUserAsync("vask", Password)), Register::InvalidEmail);
    EXPECT_EQ(Await(Online::RegisterUserAsync(Email, "short")), Register::WeakPassword);
    // The language is set before registering because the welcome mail is written in it; the check
    // on the mail looks for the Japanese greeting.
    PlayerSettingManager::SetPlayerSetting(PlayerSettingOption::Language, Language::Japanese);
    EXPECT_EQ(Await(Online::RegisterUserAsync(Email, Password)), Register::Successful);
    EXPECT_EQ(Online::UserEmail(), Email);
    EXPECT_TRUE(Server.WaitForMails(1)[0].contains("こんにちは"));
    // Reference for the end of the test: no refusal after this point may replace the stored token.
    const std::string token = StoredToken();
    EXPECT_EQ(Await(Online::SignInUserAsync(Email, "another")), WrongPassword);
    EXPECT_EQ(Await(Online::RegisterUserAsync(Email, Password)), Register::EmailAlreadyInUse);
    EXPECT_EQ(Await(Online::SendPasswordResetEmailAsync(Email)), Reset::Successful);
    EXPECT_EQ(Await(Online::SendPasswordResetEmailAsync("nobody@night.example")), Reset::UserNotFound);

    {
        const ServerLine line(Server, ServerLine::Refuse("POST", {R"({"error":"TooManyRequests"})", 429}));
        EXPECT_EQ(Await(Online::SignInUserAsync(Email, Password)), GeneralError);
        EXPECT_EQ(Await(Online::RegisterUserAsync(Email, Password)), Register::GeneralError);
    }
    EXPECT_TRUE(Log.contains("User sign-in failed: TooManyRequests"));
    // None of these bodies is a usable sign-in, though the last has the fields of one. Signing in
    // reports GeneralError for them, but registering throws NetworkError, so callers have to
    // handle the two differently.
    for (const char* nonsense : {"<html>Welcome to this hotel's network</html>", "{}",
                                 R"({"userId":"","email":"a","accessToken":"b","refreshToken":"c","validSeconds":1})"}) {
        const ServerLine line(Server, ServerLine::Refuse("POST", {nonsense}));
        EXPECT_EQ(Await(Online::SignInUserAsync(Email, Password)), GeneralError) << nonsense;
        EXPECT_THROW(Await(Online::RegisterUserAsync(Email, Password)), engine::NetworkError);
    }
    EXPECT_EQ(Online::UserEmail(), Email);
    EXPECT_EQ(StoredToken(), token);
    // Checked last so that it covers the failures above as well. The field name refreshToken would
    // betray a whole answer written to the log, even one whose token differs from the stored one.
    EXPECT_FALSE(Log.contains(Password) || Log.contains(Email) || Log.contains(token) || Log.contains("refreshToken")) << Log;
}

TEST_F(AccountTest, ThePlayerStaysSignedInUntilSigningOut) {
    const std::string first = OtherPhone.Register(Email).Refresh;
    // Must be stored before InitializeAsync, which exchanges it for a sign-in just as after a
    // restart of the game.
    SaveManager::SaveSignInInformationToDisk(first);
    Await(Online::InitializeAsync());
    EXPECT_TRUE(Online::UserHasSignedIn());
    EXPECT_NE(StoredToken(), first); // the service gave a new one
    Online::SignOutUser();
    EXPECT_FALSE(Online::UserHasSignedIn());
    EXPECT_EQ(StoredToken(), "");
    // SignOutUser gives back nothing to wait for, so the server hears of it a little later.
    // Reading the table at once would be a race.
    Pass(100ms);
    EXPECT_TRUE(Server.Data().Read("SELECT id FROM sign_ins").empty()); // nobody else can use it
}

TEST_F(AccountTest, ALateAnswerToTheSignInAtTheStartDoesNotReplaceThePlayersOwn) {
    SignIn("tolu@night.example");
    const std::string early = OtherPhone.Register(Email).Refresh;
    // Another account's token is put beneath a player who is already signed in. It is still there
    // unchanged at the end, which shows that the late sign-in neither took over the session nor
    // wrote anything.
    SaveManager::SaveSignInInformationToDisk(early);
    EXPECT_EQ(Await(Online::AutoSignInUser()), OnlineAuthManager::SignInAttemptStatus::GeneralError);
    EXPECT_EQ(Online::UserEmail(), "tolu@night.example");
    EXPECT_EQ(StoredToken(), early);
}

TEST_F(AccountTest, AFailedStartKeepsTheTokenAndTheNextUploadSignsIn) {
    const std::string token = OtherPhone.Register(Email).Refresh;
    SaveManager::SaveSignInInformationToDisk(token);
    {
        // A 503 says nothing about the token, so the start counts as done and the token stays. The
        // upload after the block depends on that, as it signs in with the same token.
        const ServerLine line(Server, ServerLine::Refuse("", {"", 503}));
        Await(Online::InitializeAsync());
    }
    EXPECT_TRUE(Online::Initialized);
    EXPECT_FALSE(Online::UserHasSignedIn());
    EXPECT_EQ(StoredToken(), token);
    EXPECT_TRUE(Await(Online::AutoUpdateUserSaveFileAsync()));
    EXPECT_TRUE(Online::UserHasSignedIn());
}

TEST_F(AccountTest, AKeyringThatNobodyAnswersHoldsUpNoSaveOfAPlayerWhoSignsInByHand) {
    std::promise<void> answer;
    // A read of the keyring blocks here until the promise is kept, and then finds no token. The
    // future is shared because the function has to be copyable and more than one read may wait for
    // the answer.
    engine::CredentialStore::SetVault({[answered = answer.get_future().share()](const std::string&) {
                                           answered.wait();
                                           return std::optional<std::string>();
                                       },
                                       {}});
    OtherPhone.Register(Email);
    // Must not be awaited yet: it hangs on the keyring, and only set_value further down lets it
    // end.
    auto early = Online::AutoUpdateUserSaveFileAsync(); // after a song
    const auto await = [this](auto task) {
        PassUnanswered("a task", [&] { return task.IsDone(); });
        return task.Take();
    };
    EXPECT_EQ(await(Online::SignInUserAsync(Email, Password)), OnlineAuthManager::SignInAttemptStatus::Successful);
    EXPECT_TRUE(await(Online::AutoUpdateUserSaveFileAsync()));
    EXPECT_FALSE(early.IsDone());
    const auto first = CloudSerial();

    // The keyring now answers that it holds nothing. The early upload must go on with the player
    // who signed in by hand, and it leaves a new serial in the cloud.
    answer.set_value();
    EXPECT_TRUE(Await(std::move(early)));
    EXPECT_EQ(Online::UserEmail(), Email);
    EXPECT_NE(CloudSerial(), first);
}

TEST_F(AccountTest, AnEarlierVersionsPasswordBecomesATokenAndLeavesNoTrace) {
    OtherPhone.Register(Email);
    const auto file = SaveManager::GeneralSaveDirectory() / ".signin.token";
    // This file holds the address and the password themselves instead of a token. The start signs
    // in with them, stores a token and has to remove the file.
    engine::WriteFileSafely(file, ByteEncrypter::Encrypt(fmt::format(R"({{"p_Email":"{}","p_Password":"{}"}})", Email, Password), SaveKey));
    Await(Online::InitializeAsync());
    EXPECT_TRUE(Online::UserHasSignedIn());
    EXPECT_NE(StoredToken(), "");
    EXPECT_FALSE(std::filesystem::exists(file));
}

TEST_F(AccountTest, ATokenThatHasRunOutIsRenewedOnceForAllWhoWait) {
    Server.Say("question", {"question"});
    SignIn();
    const std::string first = StoredToken();
    // Two hours on the server's clock are enough for the access token to run out, while the
    // refresh token still works.
    Server.Ahead = 2 * server::Hour;
    {
        const ServerLine line(Server);
        EXPECT_EQ(Await(Online::CastUserVoteAsync("question", 1)), Status::Successful); // two requests at once
        // Both requests meet the expired token but have to share one renewal.
        EXPECT_EQ(line.CountCalls("POST accounts/refresh"), 1);
    }
    EXPECT_NE(StoredToken(), first);

    // With the account gone the server refuses for good, so the game drops its sign-in, unlike
    // after the 503 above, which keeps it.
    Server.Data().Change("DELETE FROM accounts", {});
    EXPECT_EQ(Await(Online::GetSaveDataFromCloudAsync()).first, Status::UserNotSignedIn);
    EXPECT_FALSE(Online::UserHasSignedIn());
}

TEST_F(AccountTest, DeletingAnAccountTakesItsDataFirstAndStopsWhereThatFails) {
    SignIn();
    UploadFromOtherPhone({{"a", 1}});
    {
        // The data goes before the account. If it went after, a failure would leave data behind
        // with no sign-in left to remove it, so here the account call may not even be sent.
        const ServerLine line(Server, ServerLine::Refuse("DELETE database", {"", 500}));
        EXPECT_EQ(Await(Online::DeleteCurrentUserAsync()), OnlineAuthManager::DeleteAccountStatus::Failed);
        EXPECT_EQ(line.CountCalls("DELETE accounts"), 0);
    }
    EXPECT_TRUE(Online::UserHasSignedIn());
    EXPECT_NE(StoredToken(), "");
    {
        // Now the data is deleted and only the account remains. The next attempt must therefore
        // succeed although there is no save left to delete.
        const ServerLine line(Server, ServerLine::Refuse("DELETE accounts", {"", 500}));
        EXPECT_EQ(Await(Online::DeleteCurrentUserAsync()), OnlineAuthManager::DeleteAccountStatus::Failed);
    }
    EXPECT_TRUE(CloudSave().is_null());

    EXPECT_EQ(Await(Online::DeleteCurrentUserAsync()), OnlineAuthManager::DeleteAccountStatus::Successful);
    EXPECT_FALSE(Online::UserHasSignedIn());
    EXPECT_EQ(StoredToken(), "");
    EXPECT_TRUE(Server.Data().Read("SELECT id FROM accounts").empty());
}

} // namespace
