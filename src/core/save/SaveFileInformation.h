#pragma once

#include "engine/base/DateTime.h"

#include <cstdint>
#include <string>

namespace QuorBrindlex {

/// A save in a few figures, so that a player can choose between the one on the device and the one in the cloud.
class SaveFileInformation {
public:
    /// Stands for a save that doesn't exist.
    explicit SaveFileInformation(std::string saveFileType) : SaveFileType(std::move(saveFileType)) {}
    SaveFileInformation(std::string serialString, std::string saveFileType, std::string totalPlayTimeString, engine::DateTime saveTime,
                        std::string device, std::int64_t totalScore, int totalUnlockedMemoryItem, int totalUnlockedSong,
                        int totalPlayedChart)
        : IsEmpty(false),
          SerialString(std::move(serialString)),
          SaveFileType(std::move(saveFileType)),
          TotalPlayTimeString(std::move(totalPlayTimeString)),
          SaveTime(saveTime),
          Device(std::move(device)),
          TotalScore(totalScore),
          TotalUnlockedMemoryItem(totalUnlockedMemoryItem),
          TotalUnlockedSong(totalUnlockedSong),
          TotalPlayedChart(totalPlayedChart) {}

    /// The same progress, whenever and wherever it was written.
    bool Equals(const SaveFileInformation& other) const;
    std::string GetDisplayableString() const;

    bool IsEmpty = true;
    std::string SerialString; // of its last upload
    std::string SaveFileType; // what stands above it
    std::string TotalPlayTimeString;
    engine::DateTime SaveTime; // when it was last played; the first moment there is when nobody knows
    std::string Device;
    std::int64_t TotalScore = 0;
    int TotalUnlockedMemoryItem = 0, TotalUnlockedSong = 0, TotalPlayedChart = 0;
};

} // namespace QuorBrindlex
