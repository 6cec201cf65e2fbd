/*
 * Keeps two bounded lists of chart results and derives the player's rating from them. A result
 * stores only its chart and completion; its worth is asked for anew on each use, so ratings and
 * order can change once a pack's information is loaded. That is why the methods sort again before
 * they rely on positions. `UpdateData` decides what enters a list, `SaveToFile` writes it under
 * numbered keys, and `LoadData` reads these back until the first gap.
 */
#include "core/player/PlayerRating.h"

#include "core/save/SaveManager.h"
#include "foundation/FloatExtensions.h"
#include "foundation/KeyValuePairStringBuilder.h"
#include "menus/packs/SongPackAchievementInformationInstance.h"

#include <algorithm>
#include <cmath>
#include <limits>
#include <numeric>

namespace QuorBrindlex {

// The tolerance is a millionth of the larger value. Its tiny lower bound matters for two zeros,
// which would fail the strict comparison against a tolerance of 0.
static bool AreNearlyEqual(float a, float b) {
    const float tolerance = std::max(1e-6f * std::max(std::abs(a), std::abs(b)), 8 * std::numeric_limits<float>::denorm_min());
    return std::abs(a - b) < tolerance;
}

static float WorthOf(const PlayerRatingData& data) { return SongPackAchievementInformationInstance::GetChartMaxRating(data.ChartUUID); }

bool PlayerRatingData::HasKnownWorth() const { return WorthOf(*this) >= 0; }

// A negative worth means unknown and is raised to 0. A worth of 12 at 0.95 completion gives 11.4.
float PlayerRatingData::Rating() const { return std::max(WorthOf(*this), 0.f) * CompletionPercentage; }

// Sorts a copy of the ratings, so the list keeps its order. With room for two, ratings of 5, 3 and
// 4 give 9.
float APlayerRatingCalculator::GetTotalRating() const {
    std::vector<float> ratings; // more than there is place for, when the worth of some has just become known
    for (const auto& data : DataList) ratings.push_back(data.Rating());
    std::ranges::sort(ratings, std::greater());
    return std::accumulate(ratings.begin(), ratings.begin() + std::min(std::ssize(ratings), std::ptrdiff_t(MaxCount_)), 0.f);
}

// Puts the entries of known worth first, even those rated 0, so they fill the indices below
// `KnownCount()`. Equal entries keep their order.
void APlayerRatingCalculator::Sort() {
    std::ranges::stable_sort(DataList, std::greater(), [](const auto& data) { return std::pair(data.HasKnownWorth(), data.Rating()); });
}

int APlayerRatingCalculator::KnownCount() const { return int(std::ranges::count_if(DataList, &PlayerRatingData::HasKnownWorth)); }

// Cuts the worst out of the known group only. With room for three, five known and two unknown
// entries, indices 3 and 4 go and five entries remain.
void APlayerRatingCalculator::TrimDataList() {
    Sort();
    if (const int known = KnownCount(); known > MaxCount_) DataList.erase(DataList.begin() + MaxCount_, DataList.begin() + known);
}

void APlayerRatingCalculator::SaveToFile() {
    TrimDataList();
    // Without this a shorter list would leave old entries behind its end, and loading would read
    // them as part of it. If ten were stored and eight remain, numbers 8 and 9 are removed.
    ForgetSavedFrom(int(DataList.size()));
    for (int i = 0; i < int(DataList.size()); ++i) {
        SaveManager::SaveValue(GetCompletionPercentageKey(UUID, i), DataList[std::size_t(i)].CompletionPercentage,
                               SaveManager::GetPlayerDataKey());
        SaveManager::SaveValue(GetRatingUUIDKey(UUID, i), DataList[std::size_t(i)].ChartUUID, SaveManager::GetPlayerDataKey());
    }
}

void APlayerRatingCalculator::Clear() {
    ForgetSavedFrom(0);
    DataList.clear();
}

// Relies on numbering without gaps: it stops at the first index that has no completion key.
void APlayerRatingCalculator::ForgetSavedFrom(int index) const {
    for (int i = index; SaveManager::ContainsKey(GetCompletionPercentageKey(UUID, i), SaveManager::GetPlayerDataKey()); ++i) {
        SaveManager::RemoveKey(GetCompletionPercentageKey(UUID, i), SaveManager::GetPlayerDataKey());
        SaveManager::RemoveKey(GetRatingUUIDKey(UUID, i), SaveManager::GetPlayerDataKey());
    }
}

// Sorts the list itself. The total covers only the best entries that have a place, while the lines
// below show all of them.
std::string APlayerRatingCalculator::ToString() {
    Sort();
    KeyValuePairStringBuilder lines;
    lines.Add("Rating Calculator", UUID);
    lines.Add("Ratings Count", std::to_string(DataList.size()));
    lines.Add("Total Score", FloatExtensions::ToInvariantString(GetTotalRating()));
    for (const auto& data : DataList)
        lines.Add(data.ChartUUID, fmt::format("percentage: {}. rating: {}", FloatExtensions::ToInvariantString(data.CompletionPercentage),
                                              FloatExtensions::ToInvariantString(data.Rating())));
    return lines.GetDisplayString();
}

std::string APlayerRatingCalculator::GetCompletionPercentageKey(std::string_view uuid, int index) {
    return fmt::format("{}_{}_score", uuid, index);
}
std::string APlayerRatingCalculator::GetRatingUUIDKey(std::string_view uuid, int index) { return fmt::format("{}_{}_uuid", uuid, index); }

// The completion key alone decides whether an entry exists. The result isn't trimmed, so it can
// hold more than the maximum.
std::vector<PlayerRatingData> APlayerRatingCalculator::LoadData(std::string_view prefix, std::string_view uuid) {
    std::vector<PlayerRatingData> data;
    for (int i = 0; SaveManager::ContainsKey(GetCompletionPercentageKey(uuid, i), prefix); ++i)
        data.push_back({SaveManager::LoadValue<std::string>(GetRatingUUIDKey(uuid, i), "", prefix),
                        SaveManager::LoadValue(GetCompletionPercentageKey(uuid, i), 0.f, prefix)});
    return data;
}

std::vector<PlayerRatingData>::iterator APlayerRatingCalculator::FindChart(const std::string& chartUUID) {
    return std::ranges::find(DataList, chartUUID, &PlayerRatingData::ChartUUID);
}

AllTimePlayerRatingCalculator AllTimePlayerRatingCalculator::LoadFromSaveFile(std::string_view prefix, std::string_view uuid,
                                                                              int maxCount) {
    return {std::string(uuid), LoadData(prefix, uuid), maxCount};
}

// A new chart may be dropped again at once by the trimming if it is the worst; on a tie the older
// entry stays. An improved entry is replaced in place, and the list isn't sorted until a later
// call needs it.
void AllTimePlayerRatingCalculator::UpdateData(const PlayerRatingData& newData) {
    const auto known = FindChart(newData.ChartUUID);
    if (known == DataList.end()) {
        DataList.push_back(newData);
        TrimDataList();
    } else if (known->CompletionPercentage < newData.CompletionPercentage) {
        *known = newData;
    }
}

RecentTimePlayerRatingCalculator RecentTimePlayerRatingCalculator::LoadFromSaveFile(std::string_view prefix, std::string_view uuid,
                                                                                    int maxCount) {
    return {std::string(uuid), LoadData(prefix, uuid), maxCount};
}

// A chart already listed takes the new result even if it is worse. Results of unknown worth are
// appended without regard to the maximum, and a full list gives up the entry that
// `FindReplacementIndex` picks.
void RecentTimePlayerRatingCalculator::UpdateData(const PlayerRatingData& newData) {
    if (const auto known = FindChart(newData.ChartUUID); known != DataList.end()) *known = newData;
    else if (!newData.HasKnownWorth() || KnownCount() < MaxCount_) DataList.push_back(newData);
    else DataList[std::size_t(FindReplacementIndex(newData))] = newData;
    Sort();
}

// Unless the chart is already listed, there must be at least one entry of known worth, as `last`
// would otherwise be -1.
int RecentTimePlayerRatingCalculator::FindReplacementIndex(const PlayerRatingData& newData) {
    if (const auto known = FindChart(newData.ChartUUID); known != DataList.end()) return int(known - DataList.begin());
    Sort();
    const int last = KnownCount() - 1;
    const float best = DataList.front().Rating(), worst = DataList.at(std::size_t(last)).Rating(), rating = newData.Rating();
    // Better than the best or worse than the worst, the result takes the last known place. So a
    // poor result can lower the total.
    if (rating > best || rating < worst) return last;
    int above = last - 1; // the lowest entry that is better than the group of worst ones
    while (above >= 0 && AreNearlyEqual(DataList[std::size_t(above)].Rating(), worst)) --above;
    if (above < 0) return last;
    // With 10, 9, 8, 8 `above` is 1. A new 8 replaces the 9, while an 8.5 replaces the first 8, at
    // index 2.
    return AreNearlyEqual(rating, worst) ? above : above + 1;
}

// Follows the same cases as `UpdateData` without storing anything, though it may sort the list. An
// appended result can't lower the total.
bool RecentTimePlayerRatingCalculator::ScoreWouldDecrease(const PlayerRatingData& newData) {
    if (const auto known = FindChart(newData.ChartUUID); known != DataList.end())
        return known->CompletionPercentage > newData.CompletionPercentage;
    if (!newData.HasKnownWorth() || KnownCount() < MaxCount_) return false;
    return DataList[std::size_t(FindReplacementIndex(newData))].Rating() > newData.Rating();
}

} // namespace QuorBrindlex
