/*
 * Keeps the stamp of a save in the local store under one prefix, and turns a stamp into a
 * SaveFileInformation for the player to compare. Before an upload,
 * PrepareLocalSaveFileForCloudUpdate writes it, so the copy taken afterwards carries it to the
 * cloud. Later IsFromHere holds a serial from the cloud against the two serials left behind here.
 * The local and the cloud description are filled in the same order but from different sources: the
 * store and current progress here, the downloaded dictionary there.
 */
#include "online/OnlineDatabasePlayerSaveDataHelper.h"

#include "core/localization/TextManager.h"
#include "core/player/PlayerData.h"
#include "core/player/PlayerProgressInformation.h"
#include "core/save/SaveManager.h"
#include "core/settings/StreamerMode.h"
#include "foundation/StringExtensions.h"

#include <algorithm>
#include <cctype>
#include <iterator>

namespace QuorBrindlex {

using Helper = OnlineDatabasePlayerSaveDataHelper;

// SaveManager takes key and SaveKey apart, but a downloaded save is a plain dictionary that must
// be searched with the joined key.
std::string Helper::FullKey(const char* key) { return SaveManager::AddSaveKeyPrefix(SaveKey, key); }

std::string Helper::GenerateSerialString() {
    constexpr std::size_t length = 16;
    std::string serial;
    // One round may keep fewer than 16 signs, so rounds are added up: 12 kept, then 14, make 26,
    // and the cut below leaves 16. The lambda takes an unsigned char because isalnum is undefined
    // for negative values.
    while (serial.size() < length) // it travels in a header, in quotes
        std::ranges::copy_if(StringExtensions::GenerateSecureRandomString(length), std::back_inserter(serial),
                             [](unsigned char sign) { return sign < 128 && std::isalnum(sign); });
    return serial.substr(0, length);
}

template <class T>
static void Stamp(const char* key, const T& value) {
    SaveManager::SaveValue(key, value, Helper::SaveKey);
}
template <class T>
static T ReadStamp(const char* key) {
    return SaveManager::LoadValue(key, T(), Helper::SaveKey);
}

void Helper::NotePlay() {
    // Read once, so that all five parts belong to the same moment even when midnight passes
    // between the stamps.
    const auto now = engine::DateTime::Now();
    Stamp(SaveDateYearKey, now.Year());
    Stamp(SaveDateMonthKey, now.Month());
    Stamp(SaveDateDayKey, now.Day());
    Stamp(SaveDateHourKey, now.Hour());
    Stamp(SaveDateMinuteKey, now.Minute());
}

bool Helper::IsFromHere(const std::string& cloudSerial) {
    // If an upload replaces A with B and its answer is lost, the cloud holds either; B matches the
    // first comparison, A the second.
    return cloudSerial == ReadStamp<std::string>(SerialStringInSaveFileKey) || cloudSerial == ReadStamp<std::string>(LastCloudSerialKey);
}

void Helper::PrepareLocalSaveFileForCloudUpdate(const std::string& replacedSerial) {
    const auto progress = PlayerProgressInformation::GetPlayerProgressInformation();
    PlayerData::Save();
    Stamp(LastCloudSerialKey, replacedSerial);
    Stamp(SerialStringInSaveFileKey, GenerateSerialString());
    Stamp(TotalPlayTimeStringKey, progress.TotalPlayTimeString);
    // The date tells of the last play, not of the upload, so one that is already there stays. The
    // year stands for all five parts, which NotePlay writes together.
    if (!SaveManager::ContainsKey(SaveDateYearKey, SaveKey)) NotePlay(); // nobody has played yet
    Stamp(DeviceKey, SystemInfoHelper::DeviceIdentifier());
    Stamp(TotalScoreKey, progress.TotalScore);
    Stamp(UnlockedSongAmountKey, progress.TotalSongUnlocked);
    Stamp(PlayedChartAmountKey, progress.TotalChartPlayed);
    Stamp(UnlockedMemoryItemAmountKey, progress.TotalMemoryItemUnlocked);
}

// Takes the reader as a parameter, so the local store and a downloaded save share one order of the
// parts.
static engine::DateTime ReadDate(const auto& number) {
    return {number(Helper::SaveDateYearKey), number(Helper::SaveDateMonthKey), number(Helper::SaveDateDayKey),
            number(Helper::SaveDateHourKey), number(Helper::SaveDateMinuteKey)};
}

SaveFileInformation Helper::GetLocalSaveFileInformation() {
    const auto progress = PlayerProgressInformation::GetPlayerProgressInformation();
    // The values go by position, and memory items come before songs here, unlike in the stamping
    // above.
    return {ReadStamp<std::string>(SerialStringInSaveFileKey), TextManager::GetParsedTextByKey("Cloud_SaveRecordHelper_LocalRecord"),
            progress.TotalPlayTimeString,
            // A save of an earlier version that was never uploaded doesn't know.
            SaveManager::ContainsKey(SaveDateYearKey, SaveKey) ? ReadDate(ReadStamp<int>) : engine::DateTime(),
            SystemInfoHelper::DeviceIdentifier(), progress.TotalScore, progress.TotalMemoryItemUnlocked, progress.TotalSongUnlocked,
            progress.TotalChartPlayed};
}

SaveFileInformation Helper::GetSaveFileInfromationFromCloud(std::optional<SerializableObjectDictionary> cloudSaveFile) {
    std::string type = TextManager::GetParsedTextByKey("Cloud_SaveRecordHelper_CloudRecord");
    if (!cloudSaveFile || !cloudSaveFile->ContainsKey(FullKey(SerialStringInSaveFileKey))) return SaveFileInformation(std::move(type));
    const auto text = [&](const char* key) { return cloudSaveFile->GetValueOrDefault<std::string>(FullKey(key), ""); };
    const auto number = [&](const char* key) { return cloudSaveFile->GetValueOrDefault<int>(FullKey(key), 0); };
    const SaveProgress counted(*cloudSaveFile); // the figures that earlier versions uploaded were 0
    // The larger figure wins: a stamped 0 with 37 counted songs gives 37. A stamp that is ahead of
    // the count stays too.
    return {text(SerialStringInSaveFileKey),
            std::move(type),
            text(TotalPlayTimeStringKey),
            ReadDate(number),
            text(DeviceKey),
            std::max(cloudSaveFile->GetValueOrDefault<std::int64_t>(FullKey(TotalScoreKey), 0), counted.TotalScore),
            std::max(number(UnlockedMemoryItemAmountKey), counted.TotalMemoryItemUnlocked),
            std::max(number(UnlockedSongAmountKey), counted.TotalSongUnlocked),
            std::max(number(PlayedChartAmountKey), counted.TotalChartPlayed)};
}

} // namespace QuorBrindlex
