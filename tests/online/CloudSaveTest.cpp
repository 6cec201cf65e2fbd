/*
 * Checks how a save travels between device and cloud, and above all when an upload may replace
 * what is there. Uploads carry a serial as a stamp, kept in the local save and in the cloud; the
 * tests compare the two to tell a player's own save from one that another device put there.
 * OtherPhone and the operator's commands change the cloud behind the game's back, and a ServerLine
 * loses, delays or spoils single calls. The last test covers votes and server notices, which use
 * the same Status results.
 */
#include "tests/online/OnlineTest.h"

#include "core/catalogue/ChartMenuInformation.h"
#include "core/localization/TextManager.h"
#include "core/player/PlayerData.h"
#include "core/settings/PlayerSettingManager.h"
#include "engine/platform/Device.h"
#include "online/OnlineDatabasePlayerSaveDataHelper.h"

#include <latch>

using namespace QuorBrindlex;

namespace {

using Option = PlayerSettingOption;

class CloudSaveTest : public OnlineTest {
protected:
    void SetUp() override {
        Await(TextManager::LoadTextsAsync());
        PlayerData::Load();
        // The total that the cloud reports later has to be exactly this score.
        SaveManager::SaveValue("HighestScore", 900'000, "ChartMenu-Somewhere");
        SignIn();
    }
    // The stamp is an ordinary value of the save, so replacing the save file exchanges it together
    // with the progress.
    static std::string LocalSerial() { return SaveManager::LoadValue<std::string>("SerialKey", "", "CloudSave"); }
    /// What the player has seen there is replaced.
    Status Upload() { return Await(Online::UpdateUserSaveFileAsync(CloudSerial())); }
};

TEST_F(CloudSaveTest, AnUploadComesBackWholeWithTheSameStamp) {
    EXPECT_EQ(Await(Online::GetSaveDataFromCloudAsync()).first, Status::NoData);
    PlayerData::SetName("Tolu");
    EXPECT_EQ(Upload(), Status::Successful);
    EXPECT_EQ(LocalSerial().size(), 16u);
    EXPECT_EQ(CloudSerial(), LocalSerial());

    const auto [status, saves] = Await(Online::GetSaveFileInformationsAsync());
    EXPECT_EQ(status, Status::Successful);
    EXPECT_FALSE(saves.Cloud.IsEmpty);
    EXPECT_EQ(saves.Cloud.TotalScore, 900'000);
    EXPECT_EQ(saves.Cloud.SaveTime.Day(), 17);
    EXPECT_FALSE(Online::SaveDataNeedSync(saves.Local, saves.Cloud));
    auto save = Await(Online::GetSaveDataFromCloudAsync()).second;
    EXPECT_EQ(save.GetValue<std::string>("PlayerData-Name", ""), "Tolu");
    // Comparing the number of keys catches values that were dropped on the way, which a look at
    // single values would miss.
    EXPECT_EQ(save.GetKeys().size(), SaveManager::GetAllKeys().size());

    // Progress made after the upload calls for a sync but leaves the stamp alone. The two
    // questions are separate: whether the saves differ, and whether the cloud's comes from
    // somewhere else.
    SaveManager::SaveValue("HighestScore", 950'000, "ChartMenu-Somewhere");
    const auto later = Await(Online::GetSaveFileInformationsAsync()).second;
    EXPECT_TRUE(Online::SaveDataNeedSync(later.Local, later.Cloud));
    EXPECT_FALSE(Online::SaveDataSerialStringDifferent(later.Local, later.Cloud));
}

TEST_F(CloudSaveTest, ADownloadServesForTwoMinutesAndOnlyItsOwnPlayer) {
    const ServerLine line(Server);
    const auto downloads = [&] { return line.CountCalls("GET database/users"); };
    UploadFromOtherPhone({{"CloudSave-SerialKey", "first"}});
    for (int i = 0; i < 3; ++i) EXPECT_EQ(Await(Online::GetSaveDataFromCloudAsync()).first, Status::Successful);
    EXPECT_EQ(downloads(), 1);
    // A low frame rate keeps the wait short: 121 seconds take about 242 frames, and end one second
    // after the two minutes.
    FramesPerSecond = 2;
    Pass(121s);
    Await(Online::GetSaveDataFromCloudAsync());
    EXPECT_EQ(downloads(), 2);

    // The copy just downloaded is still fresh here, so only the change of player can keep "first"
    // from being served to the second one.
    Online::SignOutUser();
    EXPECT_EQ(Await(Online::GetSaveDataFromCloudAsync()).first, Status::UserNotSignedIn);
    SignIn("tolu@night.example");
    UploadFromOtherPhone({{"CloudSave-SerialKey", "second"}}, "tolu@night.example");
    EXPECT_EQ(Await(Online::GetSaveDataFromCloudAsync()).second.GetValue<std::string>("CloudSave-SerialKey", ""), "second");
}

TEST_F(CloudSaveTest, WhatArrivesBrokenIsNoSave) {
    // The month of 13 matters after the loop: there the download arrives whole, but no date can be
    // made of it, so the information counts as an error and the cloud's save as empty.
    UploadFromOtherPhone({{"CloudSave-SerialKey", "whole"}, {"CloudSave-SaveDateMonth", 13}});
    // The last reply announces 900 bytes and delivers two. Its body alone would be valid JSON, so
    // the cut has to be noticed by the length. A bare 404 is an error too, and not the NoData of a
    // player without a save.
    const LoopbackServer::Reply broken[] = {{R"({"CloudSave-SerialKey":"who)"},      {"[1,2]"}, {"<html>"}, {""}, {"", 404}, {"{}", 500},
                                            {"{}", 200, true, "Content-Length: 900"}};
    for (const auto& reply : broken) {
        const ServerLine line(Server, ServerLine::Refuse("GET", reply));
        const auto [status, save] = Await(Online::GetSaveDataFromCloudAsync());
        EXPECT_EQ(status, Status::UnknownError) << reply.Body << reply.Status;
        EXPECT_TRUE(save.GetKeys().empty());
    }
    const auto [status, saves] = Await(Online::GetSaveFileInformationsAsync());
    EXPECT_EQ(status, Status::UnknownError);
    EXPECT_TRUE(saves.Cloud.IsEmpty);
}

TEST_F(CloudSaveTest, AServerThatNeverAnswersIsGivenUpAndNothingIsLost) {
    // Declared before the line, because the handler refers to it and must not outlive it.
    std::latch end(1);
    const auto hang = [&](const std::string&, const auto&) {
        end.wait();
        return ServerLine::Reply{"", 500};
    };
    const ServerLine line(Server, hang, 0.1);
    PlayerData::SetName("Tolu");
    EXPECT_EQ(Await(Online::GetSaveDataFromCloudAsync()).first, Status::UnknownError);
    EXPECT_EQ(Await(Online::UpdateUserSaveFileAsync(std::nullopt)), Status::UnknownError);
    EXPECT_EQ(Await(Online::SignInUserAsync(Email, Password)), Online::SignInAttemptStatus::GeneralError);
    // Neither the unanswered requests nor the failed new sign-in may end the session that SetUp
    // began.
    EXPECT_TRUE(Online::UserHasSignedIn());
    EXPECT_EQ(PlayerData::Name(), "Tolu");
    // Releases the handlers that still wait, before the line and the latch are destroyed at the
    // end of the test.
    end.count_down();
}

TEST_F(CloudSaveTest, TheUploadAfterASongFollowsTheSettingsAndTheConnection) {
    // Each case is measured twice, by the answer and by the local stamp. An upload that is held
    // back must leave the stamp untouched: with Wi-Fi only, CarrierData gives false and the same
    // stamp, LocalNetwork gives true and a new one.
    const auto expect = [&](bool wanted, bool onlyWithWifi, engine::Reachability way, bool isDone) {
        PlayerSettingManager::SetPlayerSetting(Option::UseAutoCloud, wanted);
        PlayerSettingManager::SetPlayerSetting(Option::UploadWithWifiOnly, onlyWithWifi);
        engine::Internet::SetWay(way);
        const std::string before = LocalSerial();
        EXPECT_EQ(Await(Online::AutoUpdateUserSaveFileAsync()), isDone) << wanted << onlyWithWifi << int(way);
        EXPECT_EQ(LocalSerial() != before, isDone);
    };
    using enum engine::Reachability;
    expect(true, false, CarrierData, true);
    expect(true, true, CarrierData, false);
    expect(true, true, LocalNetwork, true);
    expect(false, false, LocalNetwork, false);
    expect(true, false, None, false);
    // The way is still None from the last case; an upload by hand ignores the settings but not the
    // missing connection.
    EXPECT_EQ(Upload(), Status::NoInternet);
}

TEST_F(CloudSaveTest, AnUploadWhoseAnswerIsLostOrThatNeverArrivesIsNoStrangersSave) {
    EXPECT_TRUE(Await(Online::AutoUpdateUserSaveFileAsync()));
    {
        const ServerLine line(Server, ServerLine::Refuse("PUT", {"", 500})); // never arrives, whoever began it
        EXPECT_FALSE(Await(Online::AutoUpdateUserSaveFileAsync()));
        EXPECT_EQ(Upload(), Status::UnknownError);
    }
    // The local stamp is already new when the upload fails, so the two differ although no other
    // device was involved. SaveDataSerialStringDifferent must therefore do more than compare them,
    // or the player would be asked about their own save.
    EXPECT_NE(CloudSerial(), LocalSerial());
    const auto saves = Await(Online::GetSaveFileInformationsAsync()).second;
    EXPECT_FALSE(Online::SaveDataSerialStringDifferent(saves.Local, saves.Cloud)); // so the title asks nothing
    EXPECT_TRUE(Await(Online::AutoUpdateUserSaveFileAsync()));
    {
        // Passes the call on first and replaces the answer afterwards: the save is stored, but the
        // game sees only a 502 and can't tell this from an upload that never arrived.
        const auto loseAnswer = [](const std::string& call, const auto& passOn) {
            const ServerLine::Reply answer = passOn();
            return call.starts_with("PUT") ? ServerLine::Reply{"", 502} : answer;
        };
        const ServerLine line(Server, loseAnswer);
        EXPECT_FALSE(Await(Online::AutoUpdateUserSaveFileAsync()));
    }
    // The cloud now carries a stamp whose upload was reported as failed. It has to be recognised
    // as this device's own, or automatic uploads would stop for good.
    EXPECT_TRUE(Await(Online::AutoUpdateUserSaveFileAsync()));
    EXPECT_EQ(CloudSerial(), LocalSerial());
}

TEST_F(CloudSaveTest, NothingReplacesASaveThatThePlayerHasNotSeen) {
    const engine::Json other{{"CloudSave-SerialKey", "other"}, {"PlayerData-MemoryKey", 99}};
    EXPECT_TRUE(Await(Online::AutoUpdateUserSaveFileAsync()));
    const auto seen = Await(Online::GetSaveFileInformationsAsync()).second.Cloud;
    {
        const auto beFaster = [&](const std::string& call, const auto& passOn) {
            // By now the game has looked at the serial and found it unchanged, so only a check
            // made by the server with the upload itself can still refuse it.
            if (call.starts_with("PUT")) UploadFromOtherPhone(other); // between the look at the serial and the upload
            return passOn();
        };
        const ServerLine line(Server, beFaster);
        EXPECT_FALSE(Await(Online::AutoUpdateUserSaveFileAsync()));
    }
    EXPECT_FALSE(Await(Online::AutoUpdateUserSaveFileAsync()));
    // The expected serial is the one from before the other phone's upload, and nullopt on the next
    // line expects no save at all. Neither matches what is there, so both are refused and the 99
    // survives.
    EXPECT_EQ(Await(Online::UpdateUserSaveFileAsync(seen.SerialString)), Status::SaveReplaced);
    EXPECT_EQ(Await(Online::UpdateUserSaveFileAsync(std::nullopt)), Status::SaveReplaced);
    EXPECT_EQ(CloudSave().at("PlayerData-MemoryKey"), 99);

    const auto saves = Await(Online::GetSaveFileInformationsAsync()).second; // read anew at once
    EXPECT_EQ(saves.Cloud.SerialString, "");                                 // a stamp without a date can't be shown
    EXPECT_EQ(Upload(), Status::Successful);                                 // the player's own decision
    EXPECT_TRUE(Await(Online::AutoUpdateUserSaveFileAsync()));
}

TEST_F(CloudSaveTest, AnUploadThatArrivedWithoutAnAnswerCanBeRepeatedAtOnce) {
    EXPECT_EQ(Upload(), Status::Successful);
    const auto seen = [&] { return Await(Online::GetSaveFileInformationsAsync()).second.Cloud.SerialString; };
    {
        const ServerLine line(Server, [](const std::string& call, const auto& passOn) {
            const ServerLine::Reply answer = passOn();
            return call.starts_with("PUT") ? ServerLine::Reply{"", 502} : answer;
        });
        // The argument is read before the upload starts, so it names the save that is being
        // replaced.
        EXPECT_EQ(Await(Online::UpdateUserSaveFileAsync(seen())), Status::UnknownError);
    }
    // The first attempt did arrive, so the cloud already holds its stamp. The repeat comes well
    // within the two minutes for which a download may be reused, and an outdated serial must not
    // turn it into SaveReplaced.
    EXPECT_EQ(Await(Online::UpdateUserSaveFileAsync(seen())), Status::Successful);
}

TEST_F(CloudSaveTest, EachDeviceAsksAfterTheOperatorHasBroughtASaveBack) {
    // Holds the save of a device while it is put away; SaveManager has just one current save, that
    // of the device in the hand.
    struct Device {
        SerializableObjectDictionary Save;
    };
    const auto put = [](Device& from, Device& to) { // one device away, the other into the hand
        from.Save = SaveManager::GetCurrentDeepCopySaveData();
        SaveManager::ReplaceSaveFile(to.Save);
        // Takes up the values of the exchanged save; otherwise the game would go on with the name
        // of the device put away.
        PlayerData::Load();
    };
    const auto play = [this](const char* name) {
        PlayerData::SetName(name);
        return Await(Online::AutoUpdateUserSaveFileAsync());
    };
    Device phone, tablet;
    // Copied before the phone uploads, so the tablet knows nothing of the phone's stamp and its
    // first automatic upload is refused.
    tablet.Save = SaveManager::GetCurrentDeepCopySaveData();
    EXPECT_TRUE(play("a month on the phone"));
    put(phone, tablet);
    EXPECT_FALSE(play("an hour on the tablet"));
    EXPECT_EQ(Upload(), Status::Successful); // "keep the tablet's"
    EXPECT_TRUE(play("two hours on the tablet"));

    const std::string saves = Server.Say("saves", {Email});
    // Brings back the phone's save, which the tablet had replaced.
    Server.Say("restore", {Email, "1"});
    EXPECT_EQ(CloudSave().at("PlayerData-Name"), "a month on the phone") << saves;
    const auto asks = [&] {
        const auto found = Await(Online::GetSaveFileInformationsAsync()).second;
        return Online::SaveDataSerialStringDifferent(found.Local, found.Cloud);
    };
    EXPECT_FALSE(play("three hours on the tablet"));
    EXPECT_TRUE(asks());
    put(tablet, phone);
    // The restored save was once the phone's own, and still the phone has to ask. Bringing back
    // the old stamp as it was would let the phone carry on unasked.
    EXPECT_FALSE(play("a month on the phone"));
    EXPECT_TRUE(asks());

    // Taking the cloud's save takes its stamp as well, so local and cloud agree again and
    // automatic uploads go on.
    SaveManager::ReplaceSaveFile(Await(Online::GetSaveDataFromCloudAsync()).second);
    EXPECT_FALSE(asks());
    EXPECT_TRUE(play("a month and a day on the phone"));
}

TEST_F(CloudSaveTest, APlayerHearsOnceWhyTheSaveStayedHere) {
    // Makes one automatic upload fail and takes the reason it left. The second failure for the
    // same cause gives nullopt, while a new cause is told again.
    const auto reason = [&]() -> std::optional<Status> {
        EXPECT_FALSE(Await(Online::AutoUpdateUserSaveFileAsync()));
        return Online::TakeReasonOfMissingUpdate();
    };
    UploadFromOtherPhone({{"CloudSave-SerialKey", "other"}});
    EXPECT_EQ(reason(), Status::SaveReplaced);
    EXPECT_EQ(reason(), std::nullopt);
    engine::Internet::SetWay(engine::Reachability::None);
    EXPECT_EQ(reason(), Status::NoInternet);
    engine::Internet::SetWay(engine::Reachability::LocalNetwork);
    EXPECT_EQ(Upload(), Status::Successful);
    // The server no longer knows the sign-in, though the game still believes in it until the next
    // request.
    Server.Data().Change("DELETE FROM sign_ins", {}); // as after a new password
    EXPECT_EQ(reason(), Status::UserNotSignedIn);
    EXPECT_EQ(reason(), std::nullopt);
    Online::SignOutUser();
    engine::Internet::SetWay(engine::Reachability::None);
    EXPECT_EQ(reason(), std::nullopt); // who has no account misses nothing
}

TEST_F(CloudSaveTest, TheSaveOfADrawerSaysWhenItWasLastPlayed) {
    const auto date = [] { return OnlineDatabasePlayerSaveDataHelper::GetLocalSaveFileInformation().SaveTime; };
    EXPECT_EQ(date(), engine::DateTime());
    OnlineDatabasePlayerSaveDataHelper::NotePlay();
    const auto played = date();
    FramesPerSecond = 1;
    // Three minutes pass without play, so a date taken from the clock instead of the last play
    // would have moved.
    Pass(3min);
    EXPECT_EQ(date(), played);
    EXPECT_EQ(Upload(), Status::Successful);
    // The cloud's date is the time of play too, not the time of the upload.
    EXPECT_EQ(Await(Online::GetSaveFileInformationsAsync()).second.Cloud.SaveTime, played);
}

TEST_F(CloudSaveTest, VotesAndNewsReadAsWhatTheyAreAndMissingOnesDoNoHarm) {
    EXPECT_EQ(Await(Online::CastUserVoteAsync("q", 1)), Status::UnknownError); // there is no such question
    Server.Say("question", {"q"});
    Server.ConfirmAll();
    EXPECT_EQ(Await(Online::UserHasVotedOnQuestionAsync("q")), std::pair(Status::Successful, false));
    // Option 0 can be asked for as well, so a 0 here doesn't tell whether the player has voted;
    // UserHasVotedOnQuestionAsync does.
    EXPECT_EQ(Await(Online::GetUserVoteOnQuestionAsync("q")), std::pair(Status::Successful, 0));
    EXPECT_EQ(Await(Online::CastUserVoteAsync("q", 1)), Status::Successful);
    EXPECT_EQ(Await(Online::UserHasVotedOnQuestionAsync("q")), std::pair(Status::Successful, true));
    EXPECT_EQ(Await(Online::GetUserVoteOnQuestionAsync("q")), std::pair(Status::Successful, 1));
    EXPECT_EQ(Await(Online::GetUserVoteTimeOnQuestion("q")), std::pair(Status::Successful, engine::DateTime(2024, 5, 17, 10, 40)));
    // The second value is the number of votes for that option: one for option 1, none for option
    // 0.
    EXPECT_EQ(Await(Online::GetVoteOnQuestionOptionAsync("q", 1)), std::pair(Status::Successful, 1));
    EXPECT_EQ(Await(Online::GetVoteOnQuestionOptionAsync("q", 0)), std::pair(Status::Successful, 0));

    const std::string own = engine::Device::Facts().AppVersion;
    // Without a notice the game's own version stands in, so a caller that compares versions finds
    // no newer one.
    EXPECT_EQ(Await(Online::GetLatestGameVersionAsync()), std::pair(Status::NoData, own));
    EXPECT_EQ(Await(Online::GetServerIsOpenAsync()), std::pair(Status::Successful, true));
    Server.Say("version", {"9.1"});
    EXPECT_EQ(Await(Online::GetLatestGameVersionAsync()), std::pair(Status::Successful, std::string("9.1")));
    Server.Say("close", {"2030-03-02", "0"});
    EXPECT_EQ(Await(Online::GetServerIsOpenAsync()), std::pair(Status::Successful, false));
    EXPECT_EQ(Await(Online::GetServerExpectedOpenDateAsync()), std::pair(Status::Successful, engine::DateTime(2030, 3, 2)));

    // What a later server may say instead.
    Server.Data().Change("UPDATE notices SET content = $1 WHERE name = 'game_meta_data'", {R"({"other":1})"});
    // A notice without a version still counts as read and falls back to the game's own version.
    EXPECT_EQ(Await(Online::GetLatestGameVersionAsync()), std::pair(Status::Successful, own));
    Server.Data().Change("UPDATE notices SET content = $1 WHERE name = 'server-status'",
                         {R"({"is_open":1,"open_year":2030,"open_day":2})"});
    // The notice says open but lacks the month of its date. It is rejected as a whole, so the
    // server counts as not open and the date stays at its default.
    EXPECT_EQ(Await(Online::GetServerIsOpenAsync()), std::pair(Status::UnknownError, false));
    EXPECT_EQ(Await(Online::GetServerExpectedOpenDateAsync()), std::pair(Status::UnknownError, engine::DateTime()));
}

} // namespace
