#pragma once

#include "engine/task/Task.h"

#include <cstdint>
#include <functional>
#include <string>
#include <vector>

namespace QuorBrindlex {

/// What downloadable content is marked with. A song pack names its own label in its data.
struct AddressableLabels {
    static constexpr const char* Everything = "Everything"; // whatever is to be found by its address
    static constexpr const char* Essential = "Essential";   // nobody plays without it
    static constexpr const char* SpecialSongs = "SpecialSongs";
    static constexpr const char* SongPack = "SongPack"; // what the packs say about themselves
    static constexpr const char* MainStory = "MainStory";
    static constexpr const char* MemoryItem = "MemoryItem";
    static constexpr const char* AchievementData = "AchievementData";

    static constexpr const char* Collection_VuvideruZur = "Collection-VuvideruZur";
    static constexpr const char* Collection_VerodIzadizov = "Collection-VerodIzadizov";
    static constexpr const char* Collection_UnwakingDream = "Collection-UnwakingDream";
    static constexpr const char* Collection_40_5AU = "Collection-40_5AU";
    static constexpr const char* Collection_P3 = "Collection-P3";
    static constexpr const char* Collection_AprilFools = "Collection-AprilFools";
    static constexpr const char* Collection_CoreCollection10A = "Collection-CoreCollection10a";
    static constexpr const char* Collection_CoreCollection10B = "Collection-CoreCollection10b";
    static constexpr const char* Collection_BeyondInfinity = "Collection-BeyondInfinity";
    static constexpr const char* Collection_CharterFake = "Collection-CharterFake";
};

/// Downloads content by label, before the player's eyes.
class AddressableUpdateHelper {
public:
    // The bytes that are still to come.
    static engine::Task<std::int64_t> GetDownloadSizeOfLabelAsync(std::string label);
    static engine::Task<std::int64_t> GetEssentialDownloadAsync() { return GetDownloadSizeOfLabelAsync(AddressableLabels::Essential); }
    static engine::Task<std::int64_t> GetDownloadSizeForLabelsAsync(std::vector<std::string> labels);

    /// Without `restartIfFailed` the player reads a note about a failure, and the game goes on with what it has. With it, a failed
    /// download is tried again a few times; then the player is told, and the last error is raised. The player can cancel it: with
    /// `restartIfFailed` that ends the caller too.
    static engine::Task<> DownloadAssetsWithProgressBarAsync(std::string label, bool restartIfFailed);

    /// Shows each fraction on the progress bar. The first one above 0 counts as the start.
    static std::function<void(float)> GetDownloadProgress(std::int64_t totalDownloadSizeInBytes);
};

} // namespace QuorBrindlex
