#pragma once

#include "engine/data/Data.h"
#include "engine/task/Task.h"

#include <map>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

namespace QuorBrindlex {

class ChartMenuSaveData;

/// What a chart is worth, and which song it belongs to.
class ChartAchievementInformation {
public:
    int MaxCombo() const { return MaxCombo_; }
    float MaxRating() const { return MaxRating_; }
    const std::string& ParentSongUUID() const { return ParentSongUUID_; }

private:
    int MaxCombo_ = 0;
    float MaxRating_ = 0;
    std::string ParentSongUUID_;
    DATA(ChartAchievementInformation, MaxCombo_, MaxRating_, ParentSongUUID_)
};

/// What can be reached in one song pack, and what the player has reached there.
class SongPackAchievementInformation {
public:
    const std::vector<std::string>& GetChartNameStrings() const { return ChartNameStrings; }
    int GetTotalScore() const;
    int GetCurrentScore() const;
    int GetChartWithNameCount(std::string_view chartName) const;
    int GetChartsFullComboCount(std::string_view chartName) const;
    int GetChartsAllPerfectCount(std::string_view chartName) const;
    const std::map<std::string, ChartAchievementInformation, std::less<>>& Charts() const { return ChartAchievementInformations; }
    /// What a chart's `MaxCombo` was before it was written anew; 0: it never was.
    int FormerMaxCombo(std::string_view chartUUID) const;

private:
    const std::vector<std::string>& ChartsOf(std::string_view chartName) const;
    int CountReached(std::string_view chartName, int ChartMenuSaveData::* best) const;

    std::vector<std::string> ChartNameStrings;
    std::map<std::string, std::vector<std::string>, std::less<>> ChartNameToChartUUIDs;
    std::map<std::string, ChartAchievementInformation, std::less<>> ChartAchievementInformations;
    std::map<std::string, int, std::less<>> FormerMaxCombos;
    DATA(SongPackAchievementInformation, ChartNameStrings, ChartNameToChartUUIDs, ChartAchievementInformations, FormerMaxCombos)
};

struct SongPackAchievementInformationFactory {
    static engine::Task<std::shared_ptr<SongPackAchievementInformation>> GetAchievementInformationAsync(std::string songPackUUID);
};

/// The achievements of all packs, each read once.
class SongPackAchievementInformationInstance {
public:
    /// Reads those that are still missing: a pack may have been downloaded since.
    static engine::Task<> InitializeAsync();
    /// After a download: newer ones may have come, and the next call of the above reads them all.
    static void Forget();
    /// -1 for a chart that no pack lists.
    static float GetChartMaxRating(std::string_view chartUUID);
    static inline std::vector<std::shared_ptr<SongPackAchievementInformation>> SongPackAchievementInformations;
};

} // namespace QuorBrindlex
