#pragma once

#include "core/save/SaveFileInformation.h"
#include "foundation/SerializableObjectDictionary.h"

#include <optional>
#include <string>

namespace QuorBrindlex {

/// The stamp that each upload puts into the save: a serial, the time, the device and how far the player has come. The copy in the cloud
/// carries it too, so two saves with the same serial are the same save.
class OnlineDatabasePlayerSaveDataHelper {
public:
    static constexpr const char *SaveKey = "CloudSave", *SerialStringInSaveFileKey = "SerialKey", *TotalPlayTimeStringKey = "TotalPlayTimeString",
                                *SaveDateYearKey = "SaveDateYear", *SaveDateMonthKey = "SaveDateMonth", *SaveDateDayKey = "SaveDateDay",
                                *SaveDateHourKey = "SaveDateHour", *SaveDateMinuteKey = "SaveDateMinute", *DeviceKey = "Device",
                                *TotalScoreKey = "TotalScore", *UnlockedSongAmountKey = "UnlockedSongAmount",
                                *PlayedChartAmountKey = "PlayedChartAmount", *UnlockedMemoryItemAmountKey = "UnlockedMemoryItemAmount";
    /// The serial that this device has last seen in the cloud.
    static constexpr const char* LastCloudSerialKey = "LastCloudSerialKey";
    static std::string FullKey(const char* key);

    /// In memory; it reaches the disk with the store.
    static void PrepareLocalSaveFileForCloudUpdate();
    static std::string GenerateSerialString();

    /// With what the player has reached by now; only the serial is the stamp's.
    static SaveFileInformation GetLocalSaveFileInformation();
    /// Empty for a save that doesn't exist or has no stamp. Raises an error when its date is none.
    static SaveFileInformation GetSaveFileInfromationFromCloud(std::optional<SerializableObjectDictionary> cloudSaveFile);
};

} // namespace QuorBrindlex
