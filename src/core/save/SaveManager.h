#pragma once

#include "foundation/SerializableObjectDictionary.h"
#include "foundation/Singletons.h"

#include <filesystem>
#include <optional>
#include <set>
#include <string>
#include <string_view>

namespace QuorBrindlex {

// --- What content records implement ---

/// A record in the store, in a section of its own.
class ISaveData {
public:
    virtual ~ISaveData() = default;
    virtual const std::string& SaveKey() const = 0;
    virtual void Save() = 0;
    virtual void Load() = 0;
};

/// What signs the player in again. Earlier versions kept the e-mail address and the password; theirs is given once, to sign in with and to
/// get a token for.
struct SignInRecord {
    std::string RefreshToken, Email, Password;
};

/// The one persistent store of the game: typed values under a section and a key. Values change in memory; the whole store is written,
/// encrypted, when the application is paused or loses focus, before scene changes and after a play.
class SaveManager : public DontDestroySingloten<SaveManager> {
public:
    static constexpr char SaveFileKeySeperatorChar = '-';
    static constexpr const char *SaveManagerKeyPrefix = "SaveManager", *SaveDataVersionKey = "SaveDataVersion",
                                *SAVE_Data_Version_Code_1_0 = "1.0", *SAVE_DATA_VERSION_CODE_1_1 = "1.1",
                                *CURRENT_SAVE_DATA_VERSION_CODE = SAVE_DATA_VERSION_CODE_1_1, *SongPackKeyPrefix = "SongPack",
                                *SongMenuKeyPrefix = "SongMenu", *ChartMenuKeyPrefix = "ChartMenu", *MemoryItemKeyPrefix = "MemoryItem",
                                *UnlockableMusicKey = "UnlockableMusic", *ProfilePictureKeyPrefix = "ProfilePicture";

    // --- Values; the first use loads the store ---
    /// The default when the entry is absent or can't be read as T.
    template <class T>
    static T LoadValue(std::string_view key, const T& defaultValue, std::string_view prefix) {
        const std::string fullKey = AddSaveKeyPrefix(prefix, key);
        return Store().ContainsKey(fullKey) ? Store().GetValueOrDefault(fullKey, defaultValue) : defaultValue;
    }
    template <class T>
    static void SaveValue(std::string_view key, const T& newValue, std::string_view prefix) {
        Store().SetValue(AddSaveKeyPrefix(prefix, key), newValue);
        ++Version_;
    }
    template <class T>
    static T LoadValueDirectlyByKey(std::string_view fullKey) {
        return Store().template GetValue<T>(fullKey, T());
    }
    static bool ContainsKey(std::string_view key, std::string_view prefix) { return Store().ContainsKey(AddSaveKeyPrefix(prefix, key)); }
    static std::vector<std::string> GetAllKeys() { return Store().GetKeys(); }
    static void RemoveKey(std::string_view key, std::string_view prefix) { RemoveKey(AddSaveKeyPrefix(prefix, key)); }
    static void RemoveKey(const std::string& fullKey);
    /// Changes with every change of the store, so that readers can keep what they read.
    static unsigned Version() { return Version_; }

    // --- The whole store ---
    static void Initialize();
    /// Another running game has the data folder. This one leaves all files as they are, and should end.
    static bool IsUsedByAnotherGame() { return Initialize(), IsUsedByAnotherGame_; }
    /// For when the game has come through its start with the last save.
    static void WriteBackupToDisk();
    /// Raises what went wrong; the old file then stands as it was, and the player has been told once.
    static void WriteSaveToDisk();
    /// The same where nothing may end because of it: the error goes to the log.
    static void TryWriteSaveToDisk();
    /// There is something new to lose: if it can't be written, the player hears of it again.
    static void TellOfFailureAgain() { PlayerKnowsOfFailure_ = false; }
    static SerializableObjectDictionary GetCurrentDeepCopySaveData();
    /// Takes over another store, a cloud copy for instance, but for what was set for this device. The file it replaces is kept. Raises why
    /// it can't be; nothing has changed then.
    static void ReplaceSaveFile(const SerializableObjectDictionary& newSaveFile);

    // --- Sections ---
    static std::string AddSaveKeyPrefix(std::string_view prefix, std::string_view key);
    static std::string RemoveSaveKeyPrefix(std::string_view prefix, std::string_view key);
    static std::string GetSongPackSaveKey(std::string_view uuid) { return AddSaveKeyPrefix(SongPackKeyPrefix, uuid); }
    static std::string GetSongMenuSaveKey(std::string_view uuid) { return AddSaveKeyPrefix(SongMenuKeyPrefix, uuid); }
    static std::string GetChartMenuSaveKey(std::string_view uuid) { return AddSaveKeyPrefix(ChartMenuKeyPrefix, uuid); }
    static std::string GetMemoryItemSavekey(std::string_view uuid) { return AddSaveKeyPrefix(MemoryItemKeyPrefix, uuid); }
    static std::string GetIngameUnlockableMusicKey(std::string_view uuid) { return AddSaveKeyPrefix(UnlockableMusicKey, uuid); }
    static std::string GetProfilePictureKey(std::string_view uuid) { return AddSaveKeyPrefix(ProfilePictureKeyPrefix, uuid); }
    static const char* GetPlayerDataKey() { return "PlayerData"; }
    static const char* GetPlayerSettingKey() { return "PlayerSetting"; }
    /// The sections with at least one entry, in this store or one from elsewhere.
    static std::set<std::string> GetAllSongMenuSaveKeys(const SerializableObjectDictionary& store) {
        return GetUniqueKeysWithPrefix(SongMenuKeyPrefix, store);
    }
    static std::set<std::string> GetAllChartMenuSaveKeys(const SerializableObjectDictionary& store) {
        return GetUniqueKeysWithPrefix(ChartMenuKeyPrefix, store);
    }
    static std::set<std::string> GetAllMemoryItemSaveKeys(const SerializableObjectDictionary& store) {
        return GetUniqueKeysWithPrefix(MemoryItemKeyPrefix, store);
    }
    static std::set<std::string> GetUniqueKeysWithPrefix(std::string_view prefix, const SerializableObjectDictionary& store);
    static std::string GetVersionFromSaveData(SerializableObjectDictionary& saveData);

    // --- The sign-in that the next start continues ---
    /// Keeps the sign-in service's refresh token where the system protects secrets, in place of an earlier one.
    static void SaveSignInInformationToDisk(const std::string& refreshToken);
    /// None when there is none or it can't be read; it is then removed. It may take long: for a worker.
    static std::optional<SignInRecord> GetSignInInformationFromDisk();
    static void DeleteSignInInformationOnDisk();
    /// Whether the player has signed in and not out again, even if nothing signs them in now.
    static bool PlayerWantsToBeSignedIn();

    // --- Files ---
    static std::filesystem::path GeneralSaveDirectory();
    static std::filesystem::path SaveFilePath() { return GeneralSaveDirectory() / "player.sav"; }
    /// What the last write replaced.
    static std::filesystem::path PreviousSaveFilePath() { return GeneralSaveDirectory() / "player.previous.sav"; }
    /// The last one that has carried a whole start.
    static std::filesystem::path BackUpSaveFilePath() { return GeneralSaveDirectory() / "player.backup.sav"; }

    /// After the player data, which put their running values into the store first.
    int Order() const override { return 10; }

private:
    void ApplicationPaused(bool paused) override;
    void ApplicationFocused(bool focused) override;
    void Disabled() override { TryWriteSaveToDisk(); }

    static SerializableObjectDictionary& Store();
    static void Write(const SerializableObjectDictionary& store);
    static void TellThatNothingIsSaved();
    static inline unsigned Version_ = 0;
    static inline bool IsUsedByAnotherGame_ = false;
    static inline bool PlayerKnowsOfFailure_ = false; // until something can be written again
    DATA(SaveManager)
};

/// The record of content that has nothing to remember but that it was unlocked. The store alone knows it, so that all screens that show the
/// content agree.
class UnlockSaveData {
public:
    static constexpr const char* IsUnlockedKey = "IsUnlocked";
    explicit UnlockSaveData(std::string saveKey) : SaveKey_(std::move(saveKey)) {}
    const std::string& SaveKey() const { return SaveKey_; }
    bool IsUnlocked() const { return SaveManager::LoadValue(IsUnlockedKey, false, SaveKey_); }
    void Unlock() const { SaveManager::SaveValue(IsUnlockedKey, true, SaveKey_); }

private:
    std::string SaveKey_;
};

} // namespace QuorBrindlex
