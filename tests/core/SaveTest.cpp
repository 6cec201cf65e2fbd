#include "tests/SaveFile.h"
#include "tests/TemporaryFolder.h"

#include "core/player/PlayerData.h"
#include "core/settings/PlayerSettingManager.h"
#include "engine/platform/Folders.h"

#include <csignal>
#include <gtest/gtest.h>
#include <random>
#include <sys/resource.h>
#include <sys/wait.h>
#include <unistd.h>

using namespace QuorBrindlex;

namespace {

class SaveTest : public testing::Test {
protected:
    SaveTest() { engine::Folders::SetRoot(Folder.Path); }

    static void WriteFile(const std::filesystem::path& file, std::string_view json) { engine::WriteFileSafely(file, ByteEncrypter::Encrypt(json, SaveKey)); }
    static int FilesIn(const std::filesystem::path& folder) { return int(std::distance(std::filesystem::directory_iterator(folder), {})); }

    TemporaryFolder Folder;
};

} // namespace

TEST_F(SaveTest, AnyMomentOfDeathLeavesAWholeSave) {
    SaveManager::SaveValue("ballast", std::string(10'000, 'x'), "Test");
    SaveManager::WriteSaveToDisk();
    std::minstd_rand random(7);
    int last = 0;
    const auto expectWhole = [&] {
        auto saved = ReadSaveFile();
        const int turn = saved.GetValue<int>("Test-turn", 0);
        EXPECT_GE(turn, last) << "an older save came back";
        EXPECT_EQ(saved.GetValue<std::string>("Test-ballast", "").size(), 10'000u);
        last = turn;
    };
    for (int death = 0; death < 10; ++death) {
        const pid_t child = fork();
        if (child == 0) {
            for (int turn = last + 1;; ++turn) {
                SaveManager::SaveValue("turn", turn, "Test");
                SaveManager::WriteSaveToDisk();
            }
        }
        // What stands on the disk at a moment is what a death at that moment leaves.
        for (int moment = 0; moment < 100; ++moment) {
            usleep(random() % 2000);
            expectWhole();
        }
        kill(child, SIGKILL);
        waitpid(child, nullptr, 0);
        expectWhole();
    }
    EXPECT_GT(last, 0);
}

TEST_F(SaveTest, ADamagedFileIsSetAsideAndTheBackupTakesOver) {
    WriteFile(SaveManager::BackUpSaveFilePath(), R"({"SaveManager-SaveDataVersion":"1.1","Test-keys":12})");
    engine::WriteFileSafely(SaveManager::SaveFilePath(), "this is no save");
    EXPECT_EQ(SaveManager::LoadValue("keys", 0, "Test"), 12);
    EXPECT_EQ(engine::ReadFile(SaveManager::SaveFilePath().string() + ".kept1"), "this is no save");
}

TEST_F(SaveTest, WithoutAnyReadableFileNothingIsDeleted) {
    engine::WriteFileSafely(SaveManager::SaveFilePath(), ByteEncrypter::Encrypt("{}", "another key, 16b"));
    engine::WriteFileSafely(SaveManager::BackUpSaveFilePath(), "broken");
    EXPECT_EQ(SaveManager::LoadValue("keys", 3, "Test"), 3);
    SaveManager::WriteSaveToDisk();
    EXPECT_EQ(FilesIn(SaveManager::GeneralSaveDirectory()), 4);
}

TEST_F(SaveTest, AFullDiskLeavesTheOldSave) {
    SaveManager::SaveValue("keys", 5, "Test");
    SaveManager::WriteSaveToDisk();
    SaveManager::SaveValue("keys", 6, "Test");
    struct rlimit small {64, RLIM_INFINITY};
    std::signal(SIGXFSZ, SIG_IGN);
    setrlimit(RLIMIT_FSIZE, &small);
    EXPECT_THROW(SaveManager::WriteSaveToDisk(), engine::Error);
    small.rlim_cur = RLIM_INFINITY;
    setrlimit(RLIMIT_FSIZE, &small);
    EXPECT_EQ(ReadSaveFile().GetValue<int>("Test-keys", 0), 5);
    SaveManager::WriteSaveToDisk();
    EXPECT_EQ(ReadSaveFile().GetValue<int>("Test-keys", 0), 6);
}

TEST_F(SaveTest, OlderVersionsAreBroughtUpToDate) {
    WriteFile(SaveManager::SaveFilePath(), R"({"SaveManager-SaveDataVersion":"1.0","tbd-x":1,"Test-keys":7,
        "PlayerData-alltimerating_0_score":4.35,"PlayerData-alltimerating_0_uuid":"ChartMenu-VuvideruZurUmamiHard",
        "PlayerData-alltimerating_1_score":3.0,"PlayerData-alltimerating_1_uuid":"ChartMenu-unknown",
        "PlayerData-alltimerating_2_score":20.0,"PlayerData-alltimerating_2_uuid":"ChartMenu-NB_ADISN_Hard"})");
    const auto rating = [](int index, const char* part) { return fmt::format("alltimerating_{}_{}", index, part); };
    EXPECT_EQ(SaveManager::LoadValue("keys", 0, "Test"), 7);
    EXPECT_FALSE(SaveManager::ContainsKey("x", "tbd"));
    EXPECT_FLOAT_EQ(SaveManager::LoadValue(rating(0, "score"), 0.f, "PlayerData"), 0.5f);
    EXPECT_EQ(SaveManager::LoadValue(rating(0, "uuid"), std::string(), "PlayerData"), "VuvideruZurUmamiHard");
    EXPECT_EQ(SaveManager::LoadValue(rating(1, "score"), 0.f, "PlayerData"), 1); // the one behind the unknown chart moved up
    EXPECT_FALSE(SaveManager::ContainsKey(rating(2, "score"), "PlayerData"));
}

TEST_F(SaveTest, SettingsAndProfileReadTheirDefaultsAndComeBack) {
    using Option = PlayerSettingOption;
    EXPECT_EQ(PlayerSettingManager::GetPlayerSettingValue<Color>(Option::SwipeInNoteColor), (Color{1, 0, 0, 1}));
    PlayerSettingManager::SetPlayerSetting(Option::NoteSpeed, 7.5f);
    PlayerSettingManager::SetPlayerSetting(Option::CatchNoteColor, Color{0.2f, 0.4f, 0.6f, 1});
    PlayerData::Load();
    PlayerData::SetMemoryKey(1200);
    PlayerData::AddToPlayerStatusStringPool("seen");
    SaveManager::WriteSaveToDisk();
    SaveManager::ReplaceSaveFile(ReadSaveFile());
    EXPECT_EQ(PlayerSettingManager::GetPlayerSettingValue<float>(Option::NoteSpeed), 7.5f);
    EXPECT_EQ(PlayerSettingManager::GetPlayerSettingValue<Color>(Option::CatchNoteColor), (Color{0.2f, 0.4f, 0.6f, 1}));
    EXPECT_EQ(PlayerData::MemoryKey(), 999);
    EXPECT_TRUE(PlayerData::PlayerStatusStringPoolContainsKey("seen"));
}

TEST_F(SaveTest, APasswordOfEarlierVersionsIsReadOnceAndNoFileKeepsASecret) {
    const auto file = SaveManager::GeneralSaveDirectory() / ".signin.token";
    EXPECT_FALSE(SaveManager::GetSignInInformationFromDisk());
    WriteFile(file, R"({"p_Email": "a@b.example", "p_Password": "old"})");
    const auto old = SaveManager::GetSignInInformationFromDisk();
    ASSERT_TRUE(old);
    EXPECT_EQ(old->Email + " " + old->Password + old->RefreshToken, "a@b.example old");
    EXPECT_FALSE(SaveManager::GetSignInInformationFromDisk());

    engine::WriteFileSafely(file, "no record at all, and no secret either");
    EXPECT_FALSE(SaveManager::GetSignInInformationFromDisk());
    SaveManager::SaveSignInInformationToDisk("token");
    EXPECT_EQ(SaveManager::GetSignInInformationFromDisk().value().RefreshToken, "token");
    EXPECT_EQ(FilesIn(SaveManager::GeneralSaveDirectory()), 0);
    SaveManager::DeleteSignInInformationOnDisk();
    EXPECT_FALSE(SaveManager::GetSignInInformationFromDisk());
}
