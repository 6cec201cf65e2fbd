#include "core/save/SaveManager.h"

#include "core/player/PlayerData.h"
#include "core/save/Encrypter.h"
#include "core/save/PlayerSaveDataUpdateManager.h"
#include "engine/base/File.h"
#include "engine/base/Json.h"
#include "engine/base/Text.h"
#include "engine/platform/CredentialStore.h"
#include "engine/platform/Folders.h"
#include "engine/scene/ComponentClass.h"

#ifndef QUOR_SAVE_KEY
#error "the build gives the key of save files"
#endif

namespace QuorBrindlex {

COMPONENT(SaveManager)

namespace {

constexpr std::string_view EncryptionKey = QUOR_SAVE_KEY;

std::optional<SerializableObjectDictionary>& TheStore() {
    static auto& store = *new std::optional<SerializableObjectDictionary>;
    return store;
}

SerializableObjectDictionary Migrate(SerializableObjectDictionary store) {
    PlayerSaveDataUpdateManager().UpdateUserSaveData(store);
    return store;
}

SerializableObjectDictionary LoadFile(const std::filesystem::path& file) {
    return Migrate(SerializableObjectDictionary::Deserialize(ByteEncrypter::Decrypt(engine::ReadFile(file), EncryptionKey)));
}

/// A free name beside a file, for what is never deleted.
std::filesystem::path NameAside(const std::filesystem::path& file) {
    for (int number = 1;; ++number)
        if (std::filesystem::path aside = file.string() + ".kept" + std::to_string(number); !std::filesystem::exists(aside)) return aside;
}

/// Moves a file out of the way: it may be whole, and only the key or the disk is wrong today.
void SetAside(const std::filesystem::path& file) {
    std::error_code error;
    if (!std::filesystem::exists(file, error)) return;
    std::filesystem::rename(file, NameAside(file), error);
    if (error) engine::Log::Error("\"{}\" can't be set aside: {}", file.string(), error.message());
}

SerializableObjectDictionary LoadSerializableSaveDictionary() {
    engine::Log::Info("Loading save file.");
    const auto main = SaveManager::SaveFilePath(), backup = SaveManager::BackUpSaveFilePath();
    // A backup beside a missing main file is the player's progress too.
    if (!std::filesystem::exists(main) && !std::filesystem::exists(backup)) return Migrate(SerializableObjectDictionary::CreateEmptyDictionary());
    try {
        return LoadFile(main);
    } catch (...) {
        engine::Log::Info("Save file corrupted. Loading from backup... ({})", engine::Describe(std::current_exception()));
    }
    SetAside(main);
    try {
        return LoadFile(backup);
    } catch (...) {
        engine::Log::Info("Backup also corrupted. Returning a new save...... ({})", engine::Describe(std::current_exception()));
    }
    SetAside(backup);
    return SerializableObjectDictionary::CreateEmptyDictionary();
}

} // namespace

std::filesystem::path SaveManager::GeneralSaveDirectory() { return engine::Folders::Data() / "Save"; }

SerializableObjectDictionary& SaveManager::Store() {
    Initialize();
    return *TheStore();
}

void SaveManager::Initialize() {
    if (TheStore()) return;
    TheStore() = LoadSerializableSaveDictionary();
    ++Version_;
    try {
        Write(BackUpSaveFilePath());
    } catch (...) {
        engine::Log::Failure("the backup of the save", std::current_exception()); // a full disk must not end the start
    }
}

void SaveManager::Write(const std::filesystem::path& file) {
    SaveValue<std::string>(SaveDataVersionKey, CURRENT_SAVE_DATA_VERSION_CODE, SaveManagerKeyPrefix);
    engine::WriteFileSafely(file, ByteEncrypter::Encrypt(Store().Serialize(), EncryptionKey));
}

void SaveManager::WriteSaveToDisk() {
    if (!TheStore()) return;
    PlayerData::Save(); // its running values belong to every file
    Write(SaveFilePath());
}

void SaveManager::TryWriteSaveToDisk() {
    engine::Guarded([] { return "the save"; }, [] { WriteSaveToDisk(); });
}

void SaveManager::RemoveKey(const std::string& fullKey) {
    Store().RemoveKey(fullKey);
    ++Version_;
}

SerializableObjectDictionary SaveManager::GetCurrentDeepCopySaveData() { return Store().DeepCopy(); }

void SaveManager::ReplaceSaveFile(const SerializableObjectDictionary& newSaveFile) {
    SerializableObjectDictionary taken = Migrate(newSaveFile.DeepCopy());
    WriteSaveToDisk();
    std::filesystem::copy_file(SaveFilePath(), NameAside(SaveFilePath())); // a copy: at every moment there is a whole save
    TheStore() = std::move(taken);
    ++Version_;
    PlayerData::ForgetAndLoad(); // or the next write would put the old profile into the new store
    WriteSaveToDisk();
}

// --- The sign-in -----------------------------------------------------------------------------------------------------------------------

static constexpr const char* SignInEntry = ".signin.token";

void SaveManager::SaveSignInInformationToDisk(const std::string& refreshToken) { engine::CredentialStore::Write(SignInEntry, refreshToken); }

std::optional<SignInRecord> SaveManager::GetSignInInformationFromDisk() {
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
    std::filesystem::remove(file); // a password isn't left lying in a file
    return record;
}

void SaveManager::DeleteSignInInformationOnDisk() {
    engine::CredentialStore::Remove(SignInEntry);
    std::filesystem::remove(GeneralSaveDirectory() / SignInEntry);
}

void SaveManager::ApplicationPaused(bool paused) {
    if (paused) TryWriteSaveToDisk();
}

void SaveManager::ApplicationFocused(bool focused) {
    if (!focused) TryWriteSaveToDisk();
}

std::string SaveManager::AddSaveKeyPrefix(std::string_view prefix, std::string_view key) {
    std::string fullKey;
    fullKey.reserve(prefix.size() + 1 + key.size());
    fullKey.append(prefix) += SaveFileKeySeperatorChar;
    return fullKey.append(key);
}

std::string SaveManager::RemoveSaveKeyPrefix(std::string_view prefix, std::string_view key) {
    const std::string removed = AddSaveKeyPrefix(prefix, "");
    std::string rest(key);
    for (std::size_t at; (at = rest.find(removed)) != std::string::npos;) rest.erase(at, removed.size());
    return rest;
}

std::set<std::string> SaveManager::GetUniqueKeysWithPrefix(std::string_view prefix) {
    std::set<std::string> sections;
    for (const std::string& key : Store().GetKeys()) {
        if (!key.starts_with(prefix)) continue;
        const auto parts = engine::Split(key, SaveFileKeySeperatorChar);
        if (parts.size() >= 2) sections.insert(AddSaveKeyPrefix(parts[0], parts[1]));
    }
    return sections;
}

std::string SaveManager::GetVersionFromSaveData(SerializableObjectDictionary& saveData) {
    return saveData.GetValue<std::string>(AddSaveKeyPrefix(SaveManagerKeyPrefix, SaveDataVersionKey), "");
}

} // namespace QuorBrindlex
