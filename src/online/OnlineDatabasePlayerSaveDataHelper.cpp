#include "online/OnlineDatabasePlayerSaveDataHelper.h"

#include "core/localization/TextManager.h"
#include "core/player/PlayerData.h"
#include "core/player/PlayerProgressInformation.h"
#include "core/save/SaveManager.h"
#include "core/services/AppServices.h"
#include "foundation/StringExtensions.h"

#include <algorithm>

namespace QuorBrindlex {

using Helper = OnlineDatabasePlayerSaveDataHelper;

std::string Helper::FullKey(const char* key) { return SaveManager::AddSaveKeyPrefix(SaveKey, key); }
std::string Helper::GenerateSerialString() { return StringExtensions::GenerateSecureRandomString(16); }

void Helper::PrepareLocalSaveFileForCloudUpdate() {
    const auto progress = PlayerProgressInformation::GetPlayerProgressInformation();
    PlayerData::Save();
    const auto save = [](const char* key, const auto& value) { SaveManager::SaveValue(key, value, SaveKey); };
    save(SerialStringInSaveFileKey, GenerateSerialString());
    save(TotalPlayTimeStringKey, progress.TotalPlayTimeString);
    const auto now = engine::DateTime::Now();
    save(SaveDateYearKey, now.Year());
    save(SaveDateMonthKey, now.Month());
    save(SaveDateDayKey, now.Day());
    save(SaveDateHourKey, now.Hour());
    save(SaveDateMinuteKey, now.Minute());
    save(DeviceKey, SystemInfoHelper::DeviceIdentifier());
    save(TotalScoreKey, progress.TotalScore);
    save(UnlockedSongAmountKey, progress.TotalSongUnlocked);
    save(PlayedChartAmountKey, progress.TotalChartPlayed);
    save(UnlockedMemoryItemAmountKey, progress.TotalMemoryItemUnlocked);
}

SaveFileInformation Helper::GetLocalSaveFileInformation() {
    const auto progress = PlayerProgressInformation::GetPlayerProgressInformation();
    return {SaveManager::LoadValue<std::string>(SerialStringInSaveFileKey, "", SaveKey),
            TextManager::GetParsedTextByKey("Cloud_SaveRecordHelper_LocalRecord"),
            progress.TotalPlayTimeString,
            engine::DateTime::Now(),
            SystemInfoHelper::DeviceIdentifier(),
            progress.TotalScore,
            progress.TotalMemoryItemUnlocked,
            progress.TotalSongUnlocked,
            progress.TotalChartPlayed};
}

SaveFileInformation Helper::GetSaveFileInfromationFromCloud(std::optional<SerializableObjectDictionary> cloudSaveFile) {
    std::string type = TextManager::GetParsedTextByKey("Cloud_SaveRecordHelper_CloudRecord");
    if (!cloudSaveFile || !cloudSaveFile->ContainsKey(FullKey(SerialStringInSaveFileKey))) return SaveFileInformation(std::move(type));
    const auto text = [&](const char* key) { return cloudSaveFile->GetValueOrDefault<std::string>(FullKey(key), ""); };
    const auto number = [&](const char* key) { return cloudSaveFile->GetValueOrDefault<int>(FullKey(key), 0); };
    const SaveProgress counted(*cloudSaveFile); // the figures that earlier versions uploaded were 0
    return {text(SerialStringInSaveFileKey),
            std::move(type),
            text(TotalPlayTimeStringKey),
            engine::DateTime(number(SaveDateYearKey), number(SaveDateMonthKey), number(SaveDateDayKey), number(SaveDateHourKey), number(SaveDateMinuteKey)),
            text(DeviceKey),
            std::max(cloudSaveFile->GetValueOrDefault<std::int64_t>(FullKey(TotalScoreKey), 0), counted.TotalScore),
            std::max(number(UnlockedMemoryItemAmountKey), counted.TotalMemoryItemUnlocked),
            std::max(number(UnlockedSongAmountKey), counted.TotalSongUnlocked),
            std::max(number(PlayedChartAmountKey), counted.TotalChartPlayed)};
}

} // namespace QuorBrindlex
