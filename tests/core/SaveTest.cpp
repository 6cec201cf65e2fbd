/*
 * Tests how saves survive crashes, damaged files, a full disk and changes of version. Each test
 * works in its own temporary folder, puts files there or lets SaveManager write them, and then
 * checks both the values that come back and the files that remain. SaveManager keeps its data in
 * static state, so a start of the game is played in a forked process whose answer returns as its
 * exit status. Where the test process has already used SaveManager, a fork inherits that state.
 */
#include "tests/FullDisk.h"
#include "tests/SaveFile.h"
#include "tests/TemporaryFolder.h"

#include "core/player/PlayerData.h"
#include "core/settings/PlayerSettingManager.h"
#include "engine/platform/Folders.h"

#include <csignal>
#include <gtest/gtest.h>
#include <numeric>
#include <random>
#include <sys/wait.h>
#include <unistd.h>

using namespace QuorBrindlex;

namespace {

class SaveTest : public testing::Test {
protected:
    // Folder is a member and so exists before this body runs; from here on the save paths lie
    // inside it.
    SaveTest() { engine::Folders::SetRoot(Folder.Path); }

    /// As versions without an authentication code did.
    static void WriteFile(const std::filesystem::path& file, std::string_view json) {
        engine::WriteFileSafely(file, ByteEncrypter::Encrypt(json, SaveKey));
    }
    // The child begins with a copy of the parent's memory, so it resembles a fresh start only
    // while the parent has not loaded a save itself. It leaves through _Exit, which runs no
    // destructors or exit handlers, so the child does not remove the shared folder. Only the low
    // eight bits of the result come back, which limits answers to 0 to 255; -1 means that the
    // child died from a signal.
    static int InANewGame(int (*play)()) {
        const pid_t game = fork();
        if (game == 0) std::_Exit(play());
        int status = 0;
        waitpid(game, &status, 0);
        return WIFEXITED(status) ? WEXITSTATUS(status) : -1;
    }
    // Loads in a child, so the parent's own state stays untouched, while whatever the start does
    // to the files remains on the disk. A missing turn reads as 0.
    static int TurnAfterStart() {
        return InANewGame([] { return SaveManager::LoadValue("turn", 0, "Test"); });
    }
    // The empty braces become a default iterator, which is the end of the listing. Hidden files
    // and folders count too, but not what lies inside subfolders.
    static int FilesIn(const std::filesystem::path& folder) { return int(std::distance(std::filesystem::directory_iterator(folder), {})); }

    TemporaryFolder Folder;
};

} // namespace

TEST_F(SaveTest, AnyMomentOfDeathLeavesAWholeSave) {
    // The prefix comes first in the file: this value is stored as "Test-ballast". Its fixed length
    // shows whether a save came back whole.
    SaveManager::SaveValue("ballast", std::string(10'000, 'x'), "Test");
    SaveManager::WriteSaveToDisk();
    // The fixed seed gives the same sequence of pauses in each run, though the scheduling of the
    // two processes still varies.
    std::minstd_rand random(7);
    int last = 0;
    // Turns may only grow from one look to the next. Each look also moves the mark from which the
    // next child continues.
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
            // The child has no way out of this loop except the kill below, so it never runs on
            // into the rest of the test.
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
        // Waiting makes sure that nothing is written any more. The look after it is needed to
        // raise the mark to the final turn; otherwise the next child could begin below what is on
        // the disk and seem to bring back an older save.
        kill(child, SIGKILL);
        waitpid(child, nullptr, 0);
        expectWhole();
    }
    // Without this the test would pass even if no child had ever managed to write.
    EXPECT_GT(last, 0);
}

TEST_F(SaveTest, AfterAnyDamageThePlayerHasTheLastSaveOrTheOneBefore) {
    // Doubled braces are how fmt writes a single one. The 2,000 characters of ballast make the
    // file long enough for the cuts and offsets below.
    const auto textOf = [](int turn) {
        return fmt::format(R"({{"SaveManager-SaveDataVersion":"1.1","Test-turn":{},"Test-ballast":"{}"}})", turn, std::string(2000, 'x'));
    };
    const auto kept = SaveManager::SaveFilePath().string() + ".kept1";
    // The damaged file holds turn 2 and the good backup turn 1, so an answer of 1 means that the
    // backup was used. The damaged bytes must be kept unchanged under another name, and the backup
    // must not be overwritten with them.
    const auto expectSaved = [&](const std::string& good, const std::string& damaged, const std::string& damage) {
        SCOPED_TRACE(damage);
        engine::WriteFileSafely(SaveManager::SaveFilePath(), damaged);
        engine::WriteFileSafely(SaveManager::BackUpSaveFilePath(), good);
        EXPECT_EQ(TurnAfterStart(), 1);
        EXPECT_EQ(engine::ReadFile(kept), damaged);
        // Removed so that the second start has to manage without it, and so that the copy found in
        // the next case is that case's own.
        std::filesystem::remove(kept);
        EXPECT_EQ(TurnAfterStart(), 1) << "the next start has lost it";
        EXPECT_EQ(engine::ReadFile(SaveManager::BackUpSaveFilePath()), good);
    };
    const struct {
        const char* Name;
        std::string (*Write)(std::string_view);
    } formats[] = {{"sealed", [](std::string_view text) { return SealedBytes::Seal(text, SaveKey); }},
                   {"of earlier versions", [](std::string_view text) { return ByteEncrypter::Encrypt(text, SaveKey); }}};
    for (const auto& [name, write] : formats) {
        const std::string before = write(textOf(1)), last = write(textOf(2));
        // Covers each of the first 64 bytes, then every 197th, then eight places counted back from
        // the end: 1, 10, 19 and so on up to 64.
        std::vector<std::size_t> places(64);
        std::iota(places.begin(), places.end(), 0);
        for (std::size_t place = 64; place < last.size(); place += 197) places.push_back(place);
        for (std::size_t end = 1; end <= 64; end += 9) places.push_back(last.size() - end);
        for (const std::size_t place : places) {
            std::string flipped = last;
            // The remainder is taken before the shift, so the bit changes with the place: byte 64
            // has bit 0 flipped, byte 261 bit 5 and byte 458 bit 2.
            flipped[place] ^= char(1 << place % 8);
            expectSaved(before, flipped, fmt::format("{}, a flipped bit in byte {} of {}", name, place, last.size()));
        }
        // The fourth length is half the file rounded down to a multiple of 16: for 2,100 bytes,
        // 2,100 / 32 is 65, and 65 times 16 is 1,040. The ballast keeps the subtractions from
        // wrapping below zero.
        for (const std::size_t length :
             {std::size_t(0), std::size_t(10), std::size_t(48), last.size() / 32 * 16, last.size() - 32, last.size() - 16, last.size() - 1})
            expectSaved(before, last.substr(0, length), fmt::format("{}, cut to {} bytes of {}", name, length, last.size()));
    }
}

TEST_F(SaveTest, OneDamagedFileCostsOneSaveAtMost) {
    const auto play = [] {
        // The turn is read once, in a process of its own, and both loop variables come from it: a
        // start at 0 writes the turns 1, 2 and 3.
        for (int turn = TurnAfterStart() + 1, end = turn + 3; turn < end; ++turn) {
            SaveManager::SaveValue("turn", turn, "Test");
            SaveManager::WriteSaveToDisk();
        }
        return 0;
    };
    InANewGame(play);
    // Dropping the first byte shifts all the others, so the file no longer reads as a save.
    const auto damage = [](const std::filesystem::path& file) { engine::WriteFileSafely(file, engine::ReadFile(file).substr(1)); };
    damage(SaveManager::SaveFilePath());
    // Turn 3 is lost with the newest file and the one before it, 2, takes over. The next game
    // therefore writes 3, 4 and 5.
    EXPECT_EQ(TurnAfterStart(), 2);
    InANewGame(play);
    EXPECT_EQ(TurnAfterStart(), 5);
    // Damage to the older file costs nothing as long as the newest one can be read.
    damage(SaveManager::PreviousSaveFilePath());
    EXPECT_EQ(TurnAfterStart(), 5);
}

TEST_F(SaveTest, ADamagedFileIsSetAsideAndTheBackupTakesOver) {
    WriteFile(SaveManager::BackUpSaveFilePath(), R"({"SaveManager-SaveDataVersion":"1.1","Test-keys":12})");
    engine::WriteFileSafely(SaveManager::SaveFilePath(), "this is no save");
    EXPECT_EQ(SaveManager::LoadValue("keys", 0, "Test"), 12);
    EXPECT_EQ(engine::ReadFile(SaveManager::SaveFilePath().string() + ".kept1"), "this is no save");
}

TEST_F(SaveTest, WithoutAnyReadableFileNothingIsDeleted) {
    // This one is properly encrypted, but with a key the game does not use; the backup is not
    // encrypted at all.
    engine::WriteFileSafely(SaveManager::SaveFilePath(), ByteEncrypter::Encrypt("{}", "another key, 16b"));
    engine::WriteFileSafely(SaveManager::BackUpSaveFilePath(), "broken");
    EXPECT_EQ(SaveManager::LoadValue("keys", 3, "Test"), 3);
    SaveManager::WriteSaveToDisk();
    // Two files that could not be read and the save just written make three.
    EXPECT_EQ(FilesIn(SaveManager::GeneralSaveDirectory()), 3);
}

TEST_F(SaveTest, OfAllFilesBesideTheSaveOnlyUnfinishedOnesAreRemoved) {
    const auto folder = SaveManager::GeneralSaveDirectory();
    for (const char* name : {"player.sav.backup", "player.sav.monday", "player.before", "player.sav.unfinished-a1B2c3"})
        engine::WriteFileSafely(folder / name, "a copy");
    SaveManager::Initialize();
    // Four files were there and one goes. The count also shows that initializing adds no file of
    // its own.
    EXPECT_EQ(FilesIn(folder), 3);
    EXPECT_FALSE(std::filesystem::exists(folder / "player.sav.unfinished-a1B2c3"));
}

TEST_F(SaveTest, ASaveThatCouldNotBeLookedAtIsNotWrittenOver) {
    const auto folder = SaveManager::GeneralSaveDirectory(), elsewhere = Folder.Path / "elsewhere";
    WriteFile(SaveManager::SaveFilePath(), R"({"SaveManager-SaveDataVersion":"1.1","Test-turn":7})");
    const std::string before = engine::ReadFile(SaveManager::SaveFilePath());
    std::filesystem::rename(folder, elsewhere);
    // A link to itself makes any access fail with an error, which differs from a file that is
    // simply missing. Only a missing save may be treated as a new player's.
    std::filesystem::create_directory_symlink(folder, folder); // leads nowhere: neither there nor absent
    EXPECT_EQ(SaveManager::LoadValue("turn", 0, "Test"), 0);
    std::filesystem::remove(folder);
    std::filesystem::rename(elsewhere, folder);
    // The game now holds defaults while turn 7 is on the disk again, so writing would destroy it.
    // The second attempt shows that the refusal outlasts the first error.
    for (int writes = 0; writes < 2; ++writes) EXPECT_THROW(SaveManager::WriteSaveToDisk(), engine::FileError);
    EXPECT_EQ(engine::ReadFile(SaveManager::SaveFilePath()), before);
}

TEST_F(SaveTest, ASaveThatLostItsVersionGetsItBack) {
    SaveManager::SaveValue("turn", 3, "Test");
    // A stored file without a version is not accepted at the next start, so writing has to put the
    // number back. Two writes show that it also stays there.
    SaveManager::RemoveKey(SaveManager::SaveDataVersionKey, SaveManager::SaveManagerKeyPrefix);
    for (int writes = 0; writes < 2; ++writes) SaveManager::WriteSaveToDisk();
    EXPECT_EQ(ReadSaveFile().GetValue<std::string>("SaveManager-SaveDataVersion", ""), "1.1");
}

TEST_F(SaveTest, AFullDiskLeavesTheOldSave) {
    SaveManager::SaveValue("keys", 5, "Test");
    SaveManager::WriteSaveToDisk();
    SaveManager::SaveValue("keys", 6, "Test");
    {
        // The disk counts as full only as long as this object lives, so the write after the block
        // can succeed.
        const FullDisk disk;
        EXPECT_THROW(SaveManager::WriteSaveToDisk(), engine::Error);
    }
    EXPECT_EQ(ReadSaveFile().GetValue<int>("Test-keys", 0), 5);
    SaveManager::WriteSaveToDisk();
    // The failed write must not drop the new value from memory: a later one still brings 6 to the
    // disk.
    EXPECT_EQ(ReadSaveFile().GetValue<int>("Test-keys", 0), 6);
}

TEST_F(SaveTest, AStoreWithoutVersionIsKeptAndTakesNobodysPlace) {
    WriteFile(SaveManager::SaveFilePath(), R"({"Test-turn":3})");
    // The file can be decrypted, but without a version its turn is not used and the default 0
    // appears. The file itself stays, and no copy is put beside it.
    EXPECT_EQ(TurnAfterStart(), 0);
    EXPECT_EQ(FilesIn(SaveManager::GeneralSaveDirectory()), 1);
    SaveManager::SaveValue("turn", 4, "Test");
    EXPECT_THROW(SaveManager::ReplaceSaveFile(SerializableObjectDictionary::Deserialize(R"({"Test-turn":3})")), engine::ContentError);
    // The refused store must leave the values in memory as they were.
    EXPECT_EQ(SaveManager::LoadValue("turn", 0, "Test"), 4);
}

TEST_F(SaveTest, ALaterVersionKeepsItsNumber) {
    SaveManager::Initialize();
    SaveManager::ReplaceSaveFile(SerializableObjectDictionary::Deserialize(R"({"SaveManager-SaveDataVersion":"1.2"})"));
    // ReplaceSaveFile writes to the disk by itself, since no other write comes before this read. A
    // number above 1.1 must not be lowered.
    EXPECT_EQ(ReadSaveFile().GetValue<std::string>("SaveManager-SaveDataVersion", ""), "1.2");
}

TEST_F(SaveTest, AValueOfAnotherTypeGivesWayToItsDefaultAlone) {
    using Option = PlayerSettingOption;
    // Wrong types and a language number without a language stand beside usable values such as the
    // note speed, so a single bad entry must not cost its neighbours.
    WriteFile(SaveManager::SaveFilePath(),
              R"({"SaveManager-SaveDataVersion":"1.1","PlayerSetting-MusicVolume":"loud","PlayerSetting-Language":6,
        "PlayerSetting-ShortNoteSFX":99,"PlayerSetting-NoteSpeed":7.5,"PlayerSetting-CatchNoteColor":5,"PlayerSetting-CompoundNoteColor":{"colorStoreString":"red"},"PlayerData-UserLogInTimes":"often",
        "PlayerData-PlayerStatusStringPool":"seen","PlayerData-PlayerTotalPlayTimeInSecond":3600})");
    PlayerData::Load();
    EXPECT_EQ(PlayerSettingManager::GetPlayerSettingValue<float>(Option::MusicVolume), 0.5f);
    EXPECT_EQ(PlayerSettingManager::CurrentLanguage(), Language::English);
    for (const Option color : {Option::CatchNoteColor, Option::CompoundNoteColor})
        EXPECT_EQ(PlayerSettingManager::GetPlayerSettingValue<Color>(color), PlayerSettingManager::GetDefaultSettingValue<Color>(color));
    EXPECT_EQ(PlayerSettingManager::GetPlayerSettingValue<float>(Option::NoteSpeed), 7.5f);
    EXPECT_EQ(PlayerData::UserLogInTime(), 0);
    EXPECT_TRUE(PlayerData::GetPlayerStatusPool().empty());
    PlayerData::AddToPlayerStatusStringPool("new");
    SaveManager::WriteSaveToDisk();
    auto saved = ReadSaveFile();
    // At least 3,600, because time spent in this run may be added to the stored value.
    EXPECT_GE(saved.GetValue<double>("PlayerData-PlayerTotalPlayTimeInSecond", 0), 3600);
    // The unusable string pool counts as empty, so the saved list holds only the entry added
    // afterwards.
    EXPECT_EQ(saved.GetValue("PlayerData-PlayerStatusStringPool", std::vector<std::string>()), std::vector<std::string>{"new"});
}

TEST_F(SaveTest, ATakenSaveLeavesWhatBelongsToTheDeviceAndOneThatFindsNoRoomChangesNothing) {
    using Option = PlayerSettingOption;
    PlayerData::Load();
    PlayerData::SetName("Here");
    PlayerSettingManager::SetPlayerSetting(Option::DelayOffset, 0.11f);
    auto other = SerializableObjectDictionary::Deserialize(
        R"({"SaveManager-SaveDataVersion":"1.1","PlayerData-Name":"Elsewhere","PlayerSetting-DelayOffset":0.3,"PlayerSetting-Framerate":120,"PlayerSetting-NoteSpeed":8.5})");
    other.SetValue("Test-ballast", std::string(100'000, 'x'));

    // Only the soft limit is lowered, so it can be raised again below. The incoming save with its
    // 100,000 characters cannot fit into 50,000 bytes.
    struct rlimit small{50'000, RLIM_INFINITY};
    // By default this signal ends the process when a file grows past the limit; once ignored, the
    // write fails with an error instead.
    std::signal(SIGXFSZ, SIG_IGN);
    setrlimit(RLIMIT_FSIZE, &small);
    EXPECT_THROW(SaveManager::ReplaceSaveFile(other), engine::FileError);
    small.rlim_cur = RLIM_INFINITY;
    setrlimit(RLIMIT_FSIZE, &small);
    EXPECT_EQ(PlayerData::Name(), "Here");
    SaveManager::WriteSaveToDisk();
    // The rejected data must be gone from memory too, or the next ordinary write would bring it to
    // the disk.
    EXPECT_FALSE(ReadSaveFile().ContainsKey("Test-ballast"));

    SaveManager::ReplaceSaveFile(other);
    EXPECT_EQ(PlayerData::Name(), "Elsewhere");
    // The delay was set on this device and wins over the incoming 0.3.
    EXPECT_FLOAT_EQ(PlayerSettingManager::GetPlayerSettingValue<float>(Option::DelayOffset), 0.11f);
    EXPECT_EQ(PlayerSettingManager::GetPlayerSettingValue<int>(Option::Framerate), 120); // nobody has set it here
    EXPECT_FLOAT_EQ(PlayerSettingManager::GetPlayerSettingValue<float>(Option::NoteSpeed), 8.5f);
}

TEST_F(SaveTest, OlderVersionsAreBroughtUpToDate) {
    // Covers three changes at once: keys under "tbd" go away, the "ChartMenu-" prefix is cut from
    // chart names, and stored scores become completions.
    WriteFile(SaveManager::SaveFilePath(), R"({"SaveManager-SaveDataVersion":"1.0","tbd-x":1,"Test-keys":7,
        "PlayerData-alltimerating_0_score":4.35,"PlayerData-alltimerating_0_uuid":"ChartMenu-VuvideruZurUmamiHard",
        "PlayerData-alltimerating_1_score":3.0,"PlayerData-alltimerating_1_uuid":"ChartMenu-unknown",
        "PlayerData-alltimerating_2_score":20.0,"PlayerData-alltimerating_2_uuid":"ChartMenu-NB_ADISN_Hard"})");
    const auto rating = [](int index, const char* part) { return fmt::format("alltimerating_{}_{}", index, part); };
    EXPECT_EQ(SaveManager::LoadValue("keys", 0, "Test"), 7);
    EXPECT_FALSE(SaveManager::ContainsKey("x", "tbd"));
    // The old score of 4.35 comes back as 0.5, and the score of 20 further down as exactly 1.
    EXPECT_FLOAT_EQ(SaveManager::LoadValue(rating(0, "score"), 0.f, "PlayerData"), 0.5f);
    EXPECT_EQ(SaveManager::LoadValue(rating(0, "uuid"), std::string(), "PlayerData"), "VuvideruZurUmamiHard");
    EXPECT_EQ(SaveManager::LoadValue(rating(1, "score"), 0.f, "PlayerData"), 1); // the one behind the unknown chart moved up
    EXPECT_FALSE(SaveManager::ContainsKey(rating(2, "score"), "PlayerData"));
}

TEST_F(SaveTest, ChartsThatWereFreeStayOpenForWhoHasPlayedThenAndForNobodyElse) {
    // The child inherits the parent's memory, and in the second round of versions the parent has
    // already replaced saves there. Each start therefore calls Initialize itself and does not rely
    // on the first use.
    const auto isOpenAfterStart = [] {
        return InANewGame([] {
            SaveManager::Initialize();
            SaveManager::WriteSaveToDisk();
            return int(SaveManager::LoadValue("IsUnlocked", false, "ChartMenu-Orion-hard"));
        });
    };
    // The second start finds the save written by the first and must not take the new player for an
    // old one. The version alone cannot tell them apart, as saves with 1.1 appear on both sides.
    for (int start = 0; start < 2; ++start) EXPECT_EQ(isOpenAfterStart(), 0) << "a new player";
    const SerializableObjectDictionary ofNow = ReadSaveFile();
    for (const char* version : {"1.0", "1.1"}) {
        const std::string ofBefore = fmt::format(R"({{"SaveManager-SaveDataVersion":"{}","Test-turn":3}})", version);
        WriteFile(SaveManager::SaveFilePath(), ofBefore);
        // The second start reads what the first one wrote, so the chart must stay open after the
        // conversion.
        for (int start = 0; start < 2; ++start) EXPECT_EQ(isOpenAfterStart(), 1);
        SaveManager::ReplaceSaveFile(ofNow);
        EXPECT_FALSE(SaveManager::ContainsKey("IsUnlocked", "ChartMenu-Orion-hard"));
        SaveManager::ReplaceSaveFile(SerializableObjectDictionary::Deserialize(ofBefore));
        EXPECT_TRUE(SaveManager::LoadValue("IsUnlocked", false, "ChartMenu-Orion-hard")) << "from the cloud";
    }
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
    // Reads the file just written and puts it in place of the live data, so the checks below see
    // values that have been through the disk.
    SaveManager::ReplaceSaveFile(ReadSaveFile());
    EXPECT_EQ(PlayerSettingManager::GetPlayerSettingValue<float>(Option::NoteSpeed), 7.5f);
    EXPECT_EQ(PlayerSettingManager::GetPlayerSettingValue<Color>(Option::CatchNoteColor), (Color{0.2f, 0.4f, 0.6f, 1}));
    // 1,200 keys are more than a player can hold; 999 remain.
    EXPECT_EQ(PlayerData::MemoryKey(), 999);
    EXPECT_TRUE(PlayerData::PlayerStatusStringPoolContainsKey("seen"));
}

TEST_F(SaveTest, APasswordOfEarlierVersionsIsReadOnceAndNoFileKeepsASecret) {
    const auto file = SaveManager::GeneralSaveDirectory() / ".signin.token";
    EXPECT_FALSE(SaveManager::GetSignInInformationFromDisk());
    WriteFile(file, R"({"p_Email": "a@b.example", "p_Password": "old"})");
    const auto old = SaveManager::GetSignInInformationFromDisk();
    ASSERT_TRUE(old);
    // Joining the three parts checks them at once: the refresh token has to be empty for the text
    // to end after the password.
    EXPECT_EQ(old->Email + " " + old->Password + old->RefreshToken, "a@b.example old");
    // Reading the old record also used it up, so a second read finds nothing.
    EXPECT_FALSE(SaveManager::GetSignInInformationFromDisk());

    engine::WriteFileSafely(file, "no record at all, and no secret either");
    EXPECT_FALSE(SaveManager::GetSignInInformationFromDisk());
    SaveManager::SaveSignInInformationToDisk("token");
    EXPECT_EQ(SaveManager::GetSignInInformationFromDisk().value().RefreshToken, "token");
    // Hidden files count as well, so neither the unreadable record nor the new token may lie in
    // the save folder.
    EXPECT_EQ(FilesIn(SaveManager::GeneralSaveDirectory()), 0);
    SaveManager::DeleteSignInInformationOnDisk();
    EXPECT_FALSE(SaveManager::GetSignInInformationFromDisk());
}
