#pragma once

#include <string>
#include <string_view>
#include <vector>

namespace QuorBrindlex {

/// The result of one play: how much of a chart's worth it earned.
struct PlayerRatingData {
    std::string ChartUUID;
    float CompletionPercentage = 0; // 0 to 1

    /// Not while what can be reached in the chart's pack isn't loaded.
    bool HasKnownWorth() const;
    /// 0 without a known worth.
    float Rating() const;
};

/// A bounded list of results, kept in the save store. Those without a known worth take no place in it and are never dropped.
class APlayerRatingCalculator {
public:
    APlayerRatingCalculator(std::string uuid, std::vector<PlayerRatingData> data, int maxCount)
        : UUID(std::move(uuid)), DataList(std::move(data)), MaxCount_(maxCount) {}
    virtual ~APlayerRatingCalculator() = default;

    virtual void UpdateData(const PlayerRatingData& newData) = 0;
    /// For the developer menu.
    std::string ToString();

    float GetTotalRating() const;
    int GetMaxCount() const { return MaxCount_; }
    /// Best first, and no more than it holds.
    void TrimDataList();
    void SaveToFile();
    void Clear();

    static std::string GetCompletionPercentageKey(std::string_view calculatorUUID, int index);
    static std::string GetRatingUUIDKey(std::string_view calculatorUUID, int index);

    std::string UUID; // also the stem of its keys
    std::vector<PlayerRatingData> DataList;

protected:
    static std::vector<PlayerRatingData> LoadData(std::string_view prefix, std::string_view uuid);
    std::vector<PlayerRatingData>::iterator FindChart(const std::string& chartUUID);
    void Sort();
    int KnownCount() const;
    void ForgetSavedFrom(int index) const;

    int MaxCount_;
};

/// The best charts, each once with its best result.
class AllTimePlayerRatingCalculator : public APlayerRatingCalculator {
public:
    using APlayerRatingCalculator::APlayerRatingCalculator;
    static AllTimePlayerRatingCalculator LoadFromSaveFile(std::string_view prefix, std::string_view collectionUUID, int maxCount);
    void UpdateData(const PlayerRatingData& newData) override;
};

/// Follows the latest results.
class RecentTimePlayerRatingCalculator : public APlayerRatingCalculator {
public:
    using APlayerRatingCalculator::APlayerRatingCalculator;
    static RecentTimePlayerRatingCalculator LoadFromSaveFile(std::string_view prefix, std::string_view calculatorUUID, int maxCount);
    void UpdateData(const PlayerRatingData& newData) override;
    /// Which entry a new result takes the place of. Sorts the list.
    int FindReplacementIndex(const PlayerRatingData& newData);
    bool ScoreWouldDecrease(const PlayerRatingData& newData);
};

} // namespace QuorBrindlex
