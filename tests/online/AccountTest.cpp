#include "tests/online/OnlineTest.h"

#include "core/save/Encrypter.h"
#include "engine/base/File.h"
#include "engine/platform/Clock.h"
#include "tests/SaveFile.h"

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
    EXPECT_THROW(Await(Online::SignInUserAsync(Email, Password)), engine::StateError);
    EXPECT_THROW(Online::SignOutUser(), engine::StateError);
    EXPECT_FALSE(Await(Online::AutoUpdateUserSaveFileAsync()));

    HostedServices::Connect(Server.Web.Address, "test");
    Await(Online::InitializeAsync());
    EXPECT_TRUE(Online::Initialized);
    EXPECT_FALSE(Online::UserHasSignedIn());
    EXPECT_TRUE(Server.Calls.empty());
}

TEST_F(AccountTest, EachRefusalIsAStatusAndChangesNothing) {
    using enum OnlineAuthManager::SignInAttemptStatus;
    using Register = OnlineAuthManager::RegisterStatus;
    using Reset = OnlineAuthManager::SendResetPasswordEmailStatus;
    Await(Online::InitializeAsync());
    EXPECT_EQ(Await(Online::SignInUserAsync(Email, Password)), UserNotFound);
    EXPECT_EQ(Await(Online::RegisterUserAsync(Email, Password)), Register::Successful);
    EXPECT_EQ(Online::UserEmail(), Email);
    const std::string token = StoredToken();
    EXPECT_EQ(Await(Online::SignInUserAsync(Email, "another")), WrongPassword);
    EXPECT_EQ(Await(Online::RegisterUserAsync(Email, Password)), Register::EmailAlreadyInUse);
    EXPECT_EQ(Await(Online::SendPasswordResetEmailAsync(Email)), Reset::Successful);
    EXPECT_EQ(Await(Online::SendPasswordResetEmailAsync("nobody@night.example")), Reset::UserNotFound);

    Server.Trouble = [](const std::string&) { return LoopbackServer::Reply{R"({"error":"TooManyRequests"})", 429}; };
    EXPECT_EQ(Await(Online::SignInUserAsync(Email, Password)), GeneralError);
    EXPECT_EQ(Await(Online::RegisterUserAsync(Email, Password)), Register::GeneralError);
    EXPECT_TRUE(Log.contains("User sign-in failed: TooManyRequests"));
    for (const char* nonsense : {"<html>Welcome to this hotel's network</html>", "{}",
                                 R"({"userId":"","email":"a","accessToken":"b","refreshToken":"c","validSeconds":1})"}) {
        Server.Trouble = [=](const std::string&) { return LoopbackServer::Reply{nonsense}; };
        EXPECT_EQ(Await(Online::SignInUserAsync(Email, Password)), GeneralError) << nonsense;
        EXPECT_THROW(Await(Online::RegisterUserAsync(Email, Password)), engine::NetworkError);
    }
    EXPECT_EQ(Online::UserEmail(), Email);
    EXPECT_EQ(StoredToken(), token);
    EXPECT_FALSE(Log.contains(Password) || Log.contains(Email) || Log.contains("refresh") || Log.contains("access")) << Log;
}

TEST_F(AccountTest, ThePlayerStaysSignedInUntilSigningOut) {
    SaveManager::SaveSignInInformationToDisk("refresh0 " + std::string(Email));
    Server.Passwords[Email] = Password;
    Await(Online::InitializeAsync());
    EXPECT_TRUE(Online::UserHasSignedIn());
    EXPECT_EQ(StoredToken(), "refresh1 " + std::string(Email)); // the service gave a new one
    Online::SignOutUser();
    EXPECT_FALSE(Online::UserHasSignedIn());
    EXPECT_EQ(StoredToken(), "");
    Pass(100ms);
    EXPECT_EQ(Server.CountCalls("POST accounts/sign-out"), 1);
}

TEST_F(AccountTest, ALateAnswerToTheSignInAtTheStartDoesNotReplaceThePlayersOwn) {
    Await(Online::InitializeAsync());
    Server.Passwords = {{Email, Password}, {"tolu@night.example", Password}};
    EXPECT_EQ(Await(Online::SignInUserAsync("tolu@night.example", Password)), OnlineAuthManager::SignInAttemptStatus::Successful);
    SaveManager::SaveSignInInformationToDisk("refresh0 " + std::string(Email));
    EXPECT_EQ(Await(Online::AutoSignInUser()), OnlineAuthManager::SignInAttemptStatus::GeneralError);
    SaveManager::SaveSignInInformationToDisk("refresh0 tolu@night.example");
    EXPECT_EQ(Online::UserEmail(), "tolu@night.example");
    EXPECT_TRUE(StoredToken().ends_with("tolu@night.example"));
}

TEST_F(AccountTest, AFailedStartKeepsTheTokenAndTheNextUploadSignsIn) {
    SaveManager::SaveSignInInformationToDisk("refresh0 " + std::string(Email));
    Server.Trouble = [](const std::string&) { return LoopbackServer::Reply{"", 503}; };
    Await(Online::InitializeAsync());
    EXPECT_TRUE(Online::Initialized);
    EXPECT_FALSE(Online::UserHasSignedIn());
    EXPECT_EQ(StoredToken(), "refresh0 " + std::string(Email));
    Server.Passwords[Email] = Password;
    Server.Trouble = nullptr;
    EXPECT_TRUE(Await(Online::AutoUpdateUserSaveFileAsync()));
    EXPECT_TRUE(Online::UserHasSignedIn());
}

TEST_F(AccountTest, AnEarlierVersionsPasswordBecomesATokenAndLeavesNoTrace) {
    Server.Passwords[Email] = Password;
    const auto file = SaveManager::GeneralSaveDirectory() / ".signin.token";
    engine::WriteFileSafely(file, ByteEncrypter::Encrypt(fmt::format(R"({{"p_Email":"{}","p_Password":"{}"}})", Email, Password), SaveKey));
    Await(Online::InitializeAsync());
    EXPECT_TRUE(Online::UserHasSignedIn());
    EXPECT_EQ(StoredToken(), "refresh0 " + std::string(Email));
    EXPECT_FALSE(std::filesystem::exists(file));
}

TEST_F(AccountTest, ATokenThatHasRunOutIsRenewedOnceForAllWhoWait) {
    SignIn();
    Server.Renewals = 5; // the server has forgotten the tokens it gave
    auto vote = Online::CastUserVoteAsync("question", 1);
    EXPECT_EQ(Await(std::move(vote)), Status::Successful);
    EXPECT_EQ(Server.Renewals, 6);
    EXPECT_EQ(StoredToken(), "refresh6 " + std::string(Email));

    Server.Passwords.clear(); // the account is gone
    Server.Renewals = 9;
    EXPECT_EQ(Await(Online::GetSaveDataFromCloudAsync()).first, Status::UserNotSignedIn);
    EXPECT_FALSE(Online::UserHasSignedIn());
}

TEST_F(AccountTest, DeletingAnAccountTakesItsDataFirstAndStopsWhereThatFails) {
    SignIn();
    CloudSave() = {{"a", 1}};
    Server.Trouble = [](const std::string& call) { return call.starts_with("DELETE database") ? std::optional(LoopbackServer::Reply{"", 500}) : std::nullopt; };
    EXPECT_EQ(Await(Online::DeleteCurrentUserAsync()), OnlineAuthManager::DeleteAccountStatus::Failed);
    EXPECT_TRUE(Online::UserHasSignedIn());
    EXPECT_NE(StoredToken(), "");
    EXPECT_EQ(Server.CountCalls("DELETE accounts"), 0);

    Server.Trouble = nullptr;
    EXPECT_EQ(Await(Online::DeleteCurrentUserAsync()), OnlineAuthManager::DeleteAccountStatus::Successful);
    EXPECT_FALSE(Online::UserHasSignedIn());
    EXPECT_EQ(StoredToken(), "");
    EXPECT_TRUE(Server.UserNode(Email).is_null());
}

} // namespace
