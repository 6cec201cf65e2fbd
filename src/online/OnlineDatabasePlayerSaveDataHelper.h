#pragma once

#include "core/save/SaveFileInformation.h"
#include "foundation/SerializableObjectDictionary.h"

#include <optional>
#include <string>

namespace QuorBrindlex {

/// The stamp that each upload puts into the save: a serial, when it was last played, the device and how far the player has come. The copy
/// in the cloud carries it too, so two saves with the same serial are the same save.
class OnlineDatabasePlayerSaveDataHelper {
public:
    static constexpr const char *SaveKey = "CloudSave", *SerialStringInSaveFileKey = "SerialKey",
                                *TotalPlayTimeStringKey = "TotalPlayTimeString", *SaveDateYearKey = "SaveDateYear",
                                *SaveDateMonthKey = "SaveDateMonth", *SaveDateDayKey = "SaveDateDay", *SaveDateHourKey = "SaveDateHour",
                                *SaveDateMinuteKey = "SaveDateMinute", *DeviceKey = "Device", *TotalScoreKey = "TotalScore",
                                *UnlockedSongAmountKey = "UnlockedSongAmount", *PlayedChartAmountKey = "PlayedChartAmount",
                                *UnlockedMemoryItemAmountKey = "UnlockedMemoryItemAmount";
    /// The serial in the cloud that the last upload was to replace.
    static constexpr const char* LastCloudSerialKey = "LastCloudSerialKey";
    static std::string FullKey(const char* key);

    // In memory; they reach the disk with the store.
    static void PrepareLocalSaveFileForCloudUpdate(const std::string& replacedSerial);
    /// A song has just been played.
    static void NotePlay();
    static std::string GenerateSerialString();

    /// The cloud's save with this serial is an earlier state of this one, or the player has decided that this one takes its place. An
    /// upload whose answer was lost has arrived or not, so there are two such serials.
    static bool IsFromHere(const std::string& cloudSerial);

    /// With what the player has reached by now; serial and time are the stamp's.
    static SaveFileInformation GetLocalSaveFileInformation();
    /// Empty for a save that doesn't exist or has no stamp. Raises an error when its date is none.
    static SaveFileInformation GetSaveFileInfromationFromCloud(std::optional<SerializableObjectDictionary> cloudSaveFile);
};

} // namespace QuorBrindlex
