/*
 * Takes one player through the whole life of an account, with the game's own client code against a
 * real server: registering, saving, voting, signing out and in, deleting. The steps build on each
 * other, since saves and votes need the account and the deletion needs the last sign-in. Some
 * results are also checked in the server's tables.
 */
#include "tests/online/OnlineTest.h"
#include "tests/online/TestServer.h"

#include "core/localization/TextManager.h"
#include "core/player/PlayerData.h"

using namespace QuorBrindlex;

/// The game and the real server understand each other.
TEST_F(OnlineTest, TheGameKeepsAccountsSavesAndVotesOnTheRealServer) {
    TestServer real;
    real.Say("question", {"version-2-place"});
    HostedServices::Connect(real.Address(), "");
    Await(TextManager::LoadTextsAsync());
    PlayerData::Load();
    Await(Online::InitializeAsync());
    ASSERT_EQ(Await(Online::RegisterUserAsync(Email, Password)), Online::RegisterStatus::Successful);
    EXPECT_EQ(Await(Online::GetSaveDataFromCloudAsync()).first, Status::NoData);
    std::optional<std::string> stored;
    // The first save goes up without a serial; the later two carry the one that the save before
    // them left on the device.
    for (int i = 0; i < 3; ++i) {
        EXPECT_EQ(Await(Online::UpdateUserSaveFileAsync(stored)), Status::Successful);
        stored = SaveManager::LoadValue<std::string>("SerialKey", "", "CloudSave");
    }
    EXPECT_EQ(real.Data().Read("SELECT * FROM saves").size(), 3u);

    // Number 3 is the latest save, so `stored` no longer fits it and the next upload must not add
    // a fourth row.
    real.Data().Change("UPDATE saves SET serial = 'another' WHERE number = 3", {}); // as another device would
    EXPECT_EQ(Await(Online::UpdateUserSaveFileAsync(stored)), Status::SaveReplaced);
    EXPECT_EQ(real.Data().Read("SELECT * FROM saves").size(), 3u);

    EXPECT_EQ(Await(Online::CastUserVoteAsync("version-2-place", 1)), Status::Successful);
    EXPECT_EQ(Await(Online::GetUserVoteOnQuestionAsync("version-2-place")), std::pair(Status::Successful, 1));
    EXPECT_EQ(Await(Online::GetVoteOnQuestionOptionAsync("version-2-place", 1)), std::pair(Status::Successful, 1));

    Online::SignOutUser();
    EXPECT_EQ(Await(Online::SignInUserAsync(Email, "a wrong secret")), Online::SignInAttemptStatus::WrongPassword);
    ASSERT_EQ(Await(Online::SignInUserAsync(Email, Password)), Online::SignInAttemptStatus::Successful);
    EXPECT_EQ(Await(Online::DeleteCurrentUserAsync()), Online::DeleteAccountStatus::Successful);
    EXPECT_TRUE(real.Data().Read("SELECT * FROM accounts").empty());
}
