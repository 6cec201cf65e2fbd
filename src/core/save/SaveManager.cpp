/*
 * Keeps the save as one key-value store in memory and moves it to and from disk. The first use
 * loads it: files are opened, decrypted, parsed and migrated, and a new store is made if none will
 * do. Changes stay in memory until `WriteSaveToDisk` collects the player's running values,
 * serializes the store, seals it and hands it to `SaveFiles`. If another running game holds the
 * data folder, this one works on an empty store and writes no save. The sign-in token lives in the
 * platform's credential store, with only a flag in the save.
 */
#include "core/save/SaveManager.h"

#include "core/localization/TextManager.h"
#include "core/player/PlayerData.h"
#include "core/save/Encrypter.h"
#include "core/save/PlayerSaveDataUpdateManager.h"
#include "core/save/SaveFiles.h"
#include "core/settings/PlayerSettingManager.h"
#include "engine/base/File.h"
#include "engine/base/Json.h"
#include "engine/platform/CredentialStore.h"
#include "engine/platform/Folders.h"
#include "engine/scene/ComponentClass.h"
#include "ui/IngameNotifyMenu.h"

#ifndef QUOR_SAVE_KEY
#error "the build gives the key of save files"
#endif

namespace QuorBrindlex {

COMPONENT(SaveManager)

namespace {

constexpr std::string_view EncryptionKey = QUOR_SAVE_KEY;

// Allocated and never destroyed, so that a save written while the program ends still finds it.
// Empty until `Initialize` has run.
std::optional<SerializableObjectDictionary>& TheStore() {
    static auto& store = *new std::optional<SerializableObjectDictionary>;
    return store;
}

// Works on its own copy: when a step raises, the half-changed store is thrown away with it.
SerializableObjectDictionary Migrate(SerializableObjectDictionary store) {
    PlayerSaveDataUpdateManager().UpdateUserSaveData(store);
    return store;
}

SaveFiles& Files() {
    static auto& files =
        *new SaveFiles(SaveManager::SaveFilePath(), SaveManager::PreviousSaveFilePath(), SaveManager::BackUpSaveFilePath());
    return files;
}

void RemoveHalfWrittenFiles() {
    // With an error code, a missing directory gives an empty loop instead of an exception.
    std::error_code error;
    for (const auto& entry : std::filesystem::directory_iterator(SaveManager::GeneralSaveDirectory(), error))
        if (engine::IsHalfWritten(entry.path())) std::filesystem::remove(entry.path(), error);
}

SerializableObjectDictionary LoadSerializableSaveDictionary() {
    engine::Log::Info("Loading save file.");
    SerializableObjectDictionary store;
    const bool isFound = Files().Read([&](const std::string& bytes) {
        const auto sealed = SealedBytes::Open(bytes, EncryptionKey); // the files of earlier versions are not
        // Whatever is raised here, by decryption, parsing or a missing version, makes `Read` set
        // the file aside and try the next one. `store` is assigned only when all of it has
        // succeeded.
        store = Migrate(SerializableObjectDictionary::Deserialize(sealed ? *sealed : ByteEncrypter::Decrypt(bytes, EncryptionKey)));
    });
    // An empty store passes through the migration too, because that gives it its version.
    return isFound ? std::move(store) : Migrate(SerializableObjectDictionary::CreateEmptyDictionary());
}

} // namespace

std::filesystem::path SaveManager::GeneralSaveDirectory() { return engine::Folders::Data() / "Save"; }

SerializableObjectDictionary& SaveManager::Store() {
    Initialize();
    return *TheStore();
}

void SaveManager::Initialize() {
    if (TheStore()) return;
    IsUsedByAnotherGame_ = !engine::Folders::ClaimData();
    // Only after the folder is claimed: otherwise these could be files that another game is
    // writing at this moment.
    if (!IsUsedByAnotherGame_) RemoveHalfWrittenFiles();
    TheStore() = IsUsedByAnotherGame_ ? SerializableObjectDictionary() : LoadSerializableSaveDictionary();
    // Not the version in the save: this counter also goes up when a key is removed or the store is
    // replaced.
    ++Version_;
}

void SaveManager::Write(const SerializableObjectDictionary& store) {
    if (IsUsedByAnotherGame_) return;
    try {
        if (const std::string& problem = engine::Folders::DataProblem(); !problem.empty()) throw engine::FileError("{}", problem);
        Files().Write(SealedBytes::Seal(store.Serialize(), EncryptionKey));
        // A save that worked ends the silence, so the next failure is told again.
        PlayerKnowsOfFailure_ = false;
    } catch (...) {
        TellThatNothingIsSaved();
        // Raised again so that `ReplaceSaveFile` stops before it changes the store in memory.
        throw;
    }
}

void SaveManager::TellThatNothingIsSaved() {
    constexpr std::uintmax_t FullDiskBytes = 1 << 20;
    constexpr float NoticeSeconds = 8;
    // Without the menu the flag stays false, and the next failed write tries to tell the player
    // again.
    if (PlayerKnowsOfFailure_ || !IngameNotifyMenu::Instance) return;
    std::error_code error;
    // Less than 1 MiB counts as full. If the query fails, `available` is the largest number there
    // is, so the general message is shown.
    const bool isFull = std::filesystem::space(engine::Folders::Data(), error).available < FullDiskBytes;
    PlayerKnowsOfFailure_ =
        engine::Guarded([] { return "the notice about the save"; },
                        [=] {
                            IngameNotifyMenu::Instance->DisplayWarning(
                                TextManager::GetParsedTextByKey(isFull ? "Save_DiskIsFull" : "Save_CanNotWrite"), NoticeSeconds);
                        });
}

void SaveManager::WriteBackupToDisk() {
    if (!IsUsedByAnotherGame_) Files().WriteBackup();
}

void SaveManager::WriteSaveToDisk() {
    // Asks `TheStore` and not `Store`, which would load the save just to write it back.
    if (!TheStore()) return;
    PlayerData::Save();                              // its running values belong to every file
    if (GetVersionFromSaveData(*TheStore()).empty()) // without it, the next start takes the file for damaged
        SaveValue<std::string>(SaveDataVersionKey, CURRENT_SAVE_DATA_VERSION_CODE, SaveManagerKeyPrefix);
    Write(*TheStore());
}

// For callers that can't handle an exception, such as the pause and focus events.
void SaveManager::TryWriteSaveToDisk() {
    engine::Guarded([] { return "the save"; }, [] { WriteSaveToDisk(); });
}

void SaveManager::RemoveKey(const std::string& fullKey) {
    Store().RemoveKey(fullKey);
    ++Version_;
}

SerializableObjectDictionary SaveManager::GetCurrentDeepCopySaveData() { return Store().DeepCopy(); }

void SaveManager::ReplaceSaveFile(const SerializableObjectDictionary& newSaveFile) {
    // Migrated before anything is written: if that raises, the current store and its files are
    // untouched.
    SerializableObjectDictionary taken = Migrate(newSaveFile.DeepCopy());
    for (const PlayerSettingOption option : PlayerSettingManager::OfThisDevice) {
        if (PlayerSettingManager::IsDefault(option)) continue; // nobody has set it here
        const std::string key = AddSaveKeyPrefix(GetPlayerSettingKey(), engine::NameOf(option));
        // What was set on this device wins over the incoming save. The value is copied without a
        // fixed type, since the options may differ in theirs.
        taken.SetValue(key, Store().GetValue(key, SerializableObjectDictionary::Value()));
    }
    // Brings the newest file up to date first, so that the copy made of it holds the latest
    // progress.
    WriteSaveToDisk();
    Files().CopyAside(); // at every moment there is a whole save
    // Disk before memory: if this raises, the game goes on with its old store.
    Write(taken);
    TheStore() = std::move(taken);
    ++Version_;
    PlayerData::ForgetAndLoad(); // or the next write would put the old profile into the new store
    PlayerSettingManager::Apply();
}

// --- The sign-in -----------------------------------------------------------------------------------------------------------------------

static constexpr const char* SignInEntry = ".signin.token";

static constexpr const char* IsSignedInKey = "IsSignedIn";

void SaveManager::SaveSignInInformationToDisk(const std::string& refreshToken) {
    // The token goes first: if it can't be stored, the flag isn't set either.
    engine::CredentialStore::Write(SignInEntry, refreshToken);
    SaveValue(IsSignedInKey, true, SaveManagerKeyPrefix);
}

bool SaveManager::PlayerWantsToBeSignedIn() { return LoadValue(IsSignedInKey, false, SaveManagerKeyPrefix); }

std::optional<SignInRecord> SaveManager::GetSignInInformationFromDisk() {
    // A record holds either the token or an email and password from the older file, never both.
    // The file is looked at only when there is no token.
    if (const auto token = engine::CredentialStore::Read(SignInEntry)) return SignInRecord{*token, "", ""};
    const std::filesystem::path file = GeneralSaveDirectory() / SignInEntry;
    if (!std::filesystem::exists(file)) return std::nullopt;
    std::optional<SignInRecord> record;
    try {
        const engine::Json json = engine::ParseJson(ByteEncrypter::Decrypt(engine::ReadFile(file), EncryptionKey), "the sign-in record");
        record = SignInRecord{"", json.at("p_Email").get<std::string>(), json.at("p_Password").get<std::string>()};
    } catch (...) { // what is wrong may quote the secret
        engine::Log::Error("Fail to read-in Sign-In toekn.");
    }
    // Also runs when reading failed. The record can be had from the file just once, so the caller
    // must use or keep what is returned.
    std::filesystem::remove(file); // a password isn't left lying in a file
    return record;
}

// Clears the token, the flag and the older file. If the file stayed, the next
// `GetSignInInformationFromDisk` would find a sign-in again.
void SaveManager::DeleteSignInInformationOnDisk() {
    engine::CredentialStore::Remove(SignInEntry);
    RemoveKey(IsSignedInKey, SaveManagerKeyPrefix);
    std::filesystem::remove(GeneralSaveDirectory() / SignInEntry);
}

// A mobile system may end a paused application without another call, so this can be the last
// chance to save.
void SaveManager::ApplicationPaused(bool paused) {
    if (paused) TryWriteSaveToDisk();
}

void SaveManager::ApplicationFocused(bool focused) {
    if (!focused) TryWriteSaveToDisk();
}

// With an empty key the result is the prefix and its separator, which the two functions below use
// to search for whole prefixes.
std::string SaveManager::AddSaveKeyPrefix(std::string_view prefix, std::string_view key) {
    std::string fullKey;
    fullKey.reserve(prefix.size() + 1 + key.size());
    fullKey.append(prefix) += SaveFileKeySeperatorChar;
    return fullKey.append(key);
}

// Removes the prefix wherever it stands, not just at the start, so a key that was prefixed twice
// comes out bare. A key without it is returned unchanged.
std::string SaveManager::RemoveSaveKeyPrefix(std::string_view prefix, std::string_view key) {
    const std::string removed = AddSaveKeyPrefix(prefix, "");
    std::string rest(key);
    for (std::size_t at; (at = rest.find(removed)) != std::string::npos;) rest.erase(at, removed.size());
    return rest;
}

std::set<std::string> SaveManager::GetUniqueKeysWithPrefix(std::string_view prefix, const SerializableObjectDictionary& store) {
    const std::string start = AddSaveKeyPrefix(prefix, "");
    std::set<std::string> sections;
    for (const std::string& key : store.GetKeys()) {
        if (!key.starts_with(start)) continue;
        const std::size_t end = key.rfind(SaveFileKeySeperatorChar); // a UUID may hold separators, what stands behind it never does
        // A key with only one part behind the prefix has its last separator inside `start` and
        // names no section. Otherwise the section is everything before the last separator, prefix
        // included, and the set keeps it once however many values it has.
        if (end > start.size()) sections.insert(key.substr(0, end));
    }
    return sections;
}

// Gives an empty text for a store without a version. The migration takes that for new or damaged,
// and `WriteSaveToDisk` fills it in.
std::string SaveManager::GetVersionFromSaveData(SerializableObjectDictionary& saveData) {
    return saveData.GetValue<std::string>(AddSaveKeyPrefix(SaveManagerKeyPrefix, SaveDataVersionKey), "");
}

} // namespace QuorBrindlex
