/*
 * Brings a save store up to date in place, through a fixed chain of steps. Leftover test keys go
 * first, then a store without a version is either stamped as new or refused. Ratings of version
 * 1.0 become percentages, and charts that used to be free are unlocked once. The steps share
 * nothing but the store: its version and the price mark in it tell the later ones what is already
 * done.
 */
#include "core/save/PlayerSaveDataUpdateManager.h"

#include "core/catalogue/ChartMenuInformation.h"
#include "core/save/SaveManager.h"
#include "foundation/QuorDebug.h"

#include <algorithm>

namespace QuorBrindlex {

static void SetVersion(SerializableObjectDictionary& saveData, const char* version) {
    saveData.SetValue<std::string>(SaveManager::AddSaveKeyPrefix(SaveManager::SaveManagerKeyPrefix, SaveManager::SaveDataVersionKey),
                                   version);
}

void PlayerSaveDataUpdateManager::UpdateUserSaveData(SerializableObjectDictionary& saveData) const {
    // Has to run before the version check: a store with nothing but test keys is empty afterwards
    // and counts as new, where it would otherwise raise an error.
    SaveDataBetaTestUpdater().UpdateSaveData(saveData);
    SaveDataV1_0Updater().UpdateSaveData(saveData);
    const std::string version = SaveManager::GetVersionFromSaveData(saveData);
    engine::Log::Info("Save-Data version: {}", version);
    if (version == SaveManager::SAVE_Data_Version_Code_1_0) {
        engine::Log::Info("Save-Data is version 1.0. Update to 1.1");
        SaveDataV1_1Updater().UpdateSaveData(saveData);
        // Set only after the conversion, and needed so that it never runs twice: a rating of 8.7
        // out of 8.7 becomes 1, and a second pass would make that about 0.11.
        SetVersion(saveData, SaveManager::SAVE_DATA_VERSION_CODE_1_1);
    } else if (version != SaveManager::SAVE_DATA_VERSION_CODE_1_1) {
        return; // a later one keeps its number, and is brought up to date by its own game
    }
    // Reached by stores that already had version 1.1 as well as by those just converted.
    SaveDataFreeChartsUpdater().UpdateSaveData(saveData);
}

void SaveDataBetaTestUpdater::UpdateSaveData(SerializableObjectDictionary& saveData) const {
    for (const std::string& key : saveData.GetKeys())
        if (key.contains('/') || key.contains('\\') || key.contains("tbd")) saveData.RemoveKey(key);
}

void SaveDataV1_0Updater::UpdateSaveData(SerializableObjectDictionary& saveData) const {
    if (!SaveManager::GetVersionFromSaveData(saveData).empty()) return;
    if (!saveData.GetKeys().empty()) throw engine::ContentError("Save-Data doesn't have version-code.");
    SetVersion(saveData, SaveManager::CURRENT_SAVE_DATA_VERSION_CODE);
    SaveDataFreeChartsUpdater::Mark(saveData);
}

namespace {

std::string ReplaceAll(std::string text, std::string_view from, std::string_view to) {
    // Goes on behind the inserted text, so a replacement that contains `from` isn't replaced
    // again. `from` must not be empty, because an empty text is found at every position.
    for (std::size_t at = 0; (at = text.find(from, at)) != std::string::npos; at += to.size()) text.replace(at, from.size(), to);
    return text;
}

/// The reader of a list stops at its first missing number, so entries that were dropped must leave no gap.
void CloseGaps(SerializableObjectDictionary& saveData, const char* list, int mostEntries) {
    const auto key = [&](int index, const char* part) {
        return SaveManager::AddSaveKeyPrefix("PlayerData", fmt::format("{}_{}_{}", list, index, part));
    };
    // The number the next kept entry gets. Entries 0, 2 and 3 become 0, 1 and 2. It never exceeds
    // `i`, so a move can't overwrite an entry that is still to be visited.
    int next = 0;
    for (int i = 0; i < mostEntries; ++i) {
        if (!saveData.ContainsKey(key(i, "score"))) continue;
        // An entry already in its place must be skipped: it would be written to its own keys and
        // then removed.
        if (i != next) {
            saveData.SetValue(key(next, "score"), saveData.GetValue<float>(key(i, "score"), 0));
            saveData.SetValue(key(next, "uuid"), saveData.GetValue<std::string>(key(i, "uuid"), ""));
            saveData.RemoveKey(key(i, "score"));
            saveData.RemoveKey(key(i, "uuid"));
        }
        ++next;
    }
}

} // namespace

void SaveDataV1_1Updater::UpdateSaveData(SerializableObjectDictionary& saveData) const {
    for (const std::string& scoreKey : saveData.GetKeys()) {
        if (!(scoreKey.contains("recenttimerating") || scoreKey.contains("alltimerating")) || !scoreKey.contains("score")) continue;
        QuorDebug::Log("score key: {}", scoreKey);
        // The two keys of an entry differ only in this word: "alltimerating_3_score" belongs to
        // "alltimerating_3_uuid".
        const std::string uuidKey = ReplaceAll(scoreKey, "score", "uuid");
        // The library lists bare UUIDs, so the menu prefix has to go before the lookup. The bare
        // form is also what is written back below.
        const std::string uuid =
            SaveManager::RemoveSaveKeyPrefix(SaveManager::ChartMenuKeyPrefix, saveData.GetValue<std::string>(uuidKey, ""));
        QuorDebug::Log("uuid key: {}. uuid: {}", uuidKey, uuid);
        const auto maximum = V1_0ChartRatingLibrary::GetChartMaxRating(uuid);
        // Without a maximum there is no percentage, so the entry is dropped. The gap is closed
        // after the loop.
        if (!maximum) {
            QuorDebug::LogError("{} key: {}", uuid.empty() ? "uuid is empty." : "uuid is not found in library.", uuidKey);
            saveData.RemoveKey(scoreKey);
            if (!uuid.empty()) saveData.RemoveKey(uuidKey);
            continue;
        }
        float old = 0;
        // If reading the value raises, `old` stays 0 and the entry is kept with 0 percent, rather
        // than the whole store being refused.
        engine::Guarded([] { return "a rating of version 1.0"; }, [&] { old = saveData.GetValue<float>(scoreKey, 0); });
        // For a chart worth 12.5, a rating of 10 becomes 0.8, and 13 would be 1.04 and is cut to
        // 1. No row of the library has a maximum of 0, which this division relies on.
        const float percentage = std::clamp(old / *maximum, 0.f, 1.f);
        saveData.SetValue(scoreKey, percentage);
        saveData.SetValue(uuidKey, uuid);
        QuorDebug::Log("uuid: {}. oldRating: {}. percentage: {}", uuid, old, percentage);
    }
    // Only after the loop, which still works with the old numbers. Entries from 0 to 999 are
    // looked at.
    CloseGaps(saveData, "alltimerating", 1000);
    CloseGaps(saveData, "recenttimerating", 1000);
}

static std::string ChartsHavePricesKey() { return SaveManager::AddSaveKeyPrefix(SaveManager::SaveManagerKeyPrefix, "ChartsHavePrices"); }

void SaveDataFreeChartsUpdater::Mark(SerializableObjectDictionary& saveData) { saveData.SetValue(ChartsHavePricesKey(), true); }

void SaveDataFreeChartsUpdater::UpdateSaveData(SerializableObjectDictionary& saveData) const {
    // The presence of the key counts, not its value.
    if (saveData.ContainsKey(ChartsHavePricesKey())) return;
    for (const char* chart : {"FortuneDays-hard", "MeltInNight-hard", "Orion-hard", "PerchesInTheSoul-hard", "VuvideruZur-hard"})
        saveData.SetValue(SaveManager::AddSaveKeyPrefix(SaveManager::GetChartMenuSaveKey(chart), ChartMenuSaveData::IS_UNLOCKED_KEY), true);
    Mark(saveData);
}

std::optional<float> V1_0ChartRatingLibrary::GetChartMaxRating(std::string_view chartUUID) {
    struct Row {
        std::string_view UUID;
        float MaxRating;
    };
    constexpr Row rows[] = {{"VuvideruZurUmamiEasy", 1},  {"VuvideruZurUmamiHard", 8.7f}, {"VuvideruZurVuvideruZurHard", 10.5f},
                            {"NB_ADISN_Hard", 10},        {"40_5_AU_SPT_Hard", 12.5f},    {"Everlasting_Remnants_ringing_Hard", 13.6f},
                            {"CC10b_YLA_Yandere", 14.7f}, {"BeInf_CO_Hard", 11.5f}};
    const auto found = std::ranges::find(rows, chartUUID, &Row::UUID);
    return found == std::end(rows) ? std::nullopt : std::optional(found->MaxRating);
}

} // namespace QuorBrindlex
