/*
 * Joins a chart's content with the player's record and writes the record back. Loading cuts stored
 * numbers to a sane range; combining first adapts the record to the chart's present note count,
 * then copies it into the fields that menus read. Generating save data copies those fields back
 * into the same record object. Combining has to come before the other calls, which follow the two
 * pointers it sets.
 */
#include "core/catalogue/ChartMenuInformation.h"

#include "engine/base/Text.h"

#include <algorithm>
#include <cmath>

namespace QuorBrindlex {

DATA_READER(ChartMenuJsonData)

// --- The record ----------------------------------------------------------------------------------------------------------------------

void ChartMenuSaveData::Load() {
    constexpr int most = 9'999'999; // that screens have room for
    // An absent value counts as 0, and so does a negative one.
    const auto read = [&](const char* key) { return std::clamp(SaveManager::LoadValue<int>(key, 0, SaveKey_), 0, most); };
    IsUnlocked = SaveManager::LoadValue(IS_UNLOCKED_KEY, false, SaveKey_);
    HighestCombo = read(HIGHEST_COMBO_KEY);
    HighestScore = read(HIHGEST_SCORE_KEY);
    PlayTime = std::min(read(PLAYTIME_KEY), 99999); // as many as are counted
    HighestPerfect = read(HIHGEST_PERFECT_KEY);
    HighestGood = read(HIGHEST_GOOD_KEY);
    MaxCombo = read(MAX_COMBO_KEY);
}

void ChartMenuSaveData::Save() {
    SaveManager::SaveValue(IS_UNLOCKED_KEY, IsUnlocked, SaveKey_);
    SaveManager::SaveValue(HIGHEST_COMBO_KEY, HighestCombo, SaveKey_);
    SaveManager::SaveValue(HIHGEST_SCORE_KEY, HighestScore, SaveKey_);
    SaveManager::SaveValue(PLAYTIME_KEY, PlayTime, SaveKey_);
    SaveManager::SaveValue(HIHGEST_PERFECT_KEY, HighestPerfect, SaveKey_);
    SaveManager::SaveValue(HIGHEST_GOOD_KEY, HighestGood, SaveKey_);
    SaveManager::SaveValue(MAX_COMBO_KEY, MaxCombo, SaveKey_);
}

void ChartMenuSaveData::CarryOverTo(const ChartMenuJsonData& chart) {
    const int then = MadeFor(chart.FormerMaxCombo), now = chart.MaxCombo;
    // Set before the early return, so that even a record left as it is names the present chart
    // when next saved.
    MaxCombo = now;
    if (then <= 0 || now <= 0 || then == now || HighestCombo == 0) return;
    // From 500 notes to 600, a best of 500 becomes 600 and 480 stays. From 600 to 400, a best of
    // 550 becomes 399, one short of a full combo.
    for (int* best : {&HighestCombo, &HighestPerfect}) *best = *best >= then ? now : std::min(*best, now - 1);
    // Saved at once, so the next load finds both counts equal and doesn't convert again.
    Save();
}

std::shared_ptr<ChartMenuSaveData> ChartMenuDataLoader::GetSaveData(const std::string& savePath) {
    auto data = std::make_shared<ChartMenuSaveData>(savePath);
    data->Load();
    return data;
}

// --- The chart -----------------------------------------------------------------------------------------------------------------------

void ChartMenuInformation::CombineSaveLoadDatas(std::shared_ptr<ChartMenuSaveData> saveData, std::shared_ptr<ChartMenuJsonData> loadData) {
    SaveData = std::move(saveData);
    LoadData = std::move(loadData);
    // Must precede the copies below, or they would keep the bests from before the change.
    SaveData->CarryOverTo(*LoadData);
    IsUnlocked = SaveData->IsUnlocked || LoadData->IsUnlocked;
    HighestScore = SaveData->HighestScore;
    HighestCombo = SaveData->HighestCombo;
    PlayTime = SaveData->PlayTime;
    HighestPerfect = SaveData->HighestPerfect;
    HighestGood = SaveData->HighestGood;
    if (LoadData->MaxCombo < 0) engine::Log::Error("Chart {} has not set Max Combo!", LoadData->Name);
}

std::shared_ptr<ChartMenuSaveData> ChartMenuInformation::GenerateSaveData() {
    // This is the joined flag, so a chart unlocked by its content is stored as unlocked too.
    SaveData->IsUnlocked = IsUnlocked;
    SaveData->HighestScore = HighestScore;
    SaveData->HighestCombo = HighestCombo;
    SaveData->PlayTime = PlayTime;
    SaveData->HighestPerfect = HighestPerfect;
    SaveData->HighestGood = HighestGood;
    return SaveData;
}

const std::string& ChartMenuInformation::GetDisplayName() const {
    return engine::IsBlank(LoadData->NameOverride) ? LoadData->Name : LoadData->NameOverride;
}

std::string ChartMenuInformation::DifficultyString() const {
    if (!engine::IsBlank(LoadData->DifficultyOverrideString)) return LoadData->DifficultyOverrideString;
    constexpr float tolerance = 0.0001f; // 3.6 is stored as slightly less
    // 12.6 leaves about 0.6001 and gives "12+", while 12.5 leaves 0.5001 and gives "12".
    const float rating = LoadData->DifficultyRating + tolerance, whole = std::floor(rating);
    return std::to_string(int(whole)) + (rating - whole >= 0.6f ? "+" : "");
}

bool ChartMenuInformation::HasAudioNameOverride() const { return !engine::IsBlank(LoadData->AudioNameOverride); }

} // namespace QuorBrindlex
