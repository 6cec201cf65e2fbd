/*
 * Holds the player's saved results against what the charts of a song pack can yield, and keeps the
 * top rating of each listed chart for lookup. InitializeAsync lists the data folder, reads the
 * packs that Packs() doesn't hold yet, then replaces the rating table and the public list in one
 * go. Until that has happened once, GetChartMaxRating answers -1. GetAchievementInformationAsync
 * stands apart: it reads one pack's file anew at each call and leaves the shared tables alone.
 */
#include "menus/packs/SongPackAchievementInformationInstance.h"

#include "core/catalogue/ChartMenuInformation.h"
#include "engine/content/LoadAsync.h"
#include "foundation/content/AddressablePathLookUp.h"

#include <algorithm>

namespace QuorBrindlex {

DATA_READER(ChartAchievementInformation)
DATA_READER(SongPackAchievementInformation)

using engine::Task;

static constexpr const char* Folder = "AchievementData/MaxComboData";

static std::shared_ptr<ChartMenuSaveData> RecordOf(const std::string& chart) {
    return ChartMenuDataLoader::GetSaveData(SaveManager::GetChartMenuSaveKey(chart));
}

const std::vector<std::string>& SongPackAchievementInformation::ChartsOf(std::string_view chartName) const {
    const auto found = ChartNameToChartUUIDs.find(chartName);
    // A name in ChartNameStrings that has no entry here makes both scores throw, as they look up
    // the names this way.
    if (found == ChartNameToChartUUIDs.end()) throw engine::MissingKeyError("the pack has no charts named \"{}\"", chartName);
    return found->second;
}

int SongPackAchievementInformation::GetTotalScore() const {
    int count = 0;
    for (const std::string& name : ChartNameStrings) count += int(ChartsOf(name).size());
    // A chart counts for 1,000,000: names with 4, 4 and 2 charts give 10,000,000. The int has room
    // for 2147 charts.
    return count * 1000000;
}

int SongPackAchievementInformation::GetCurrentScore() const {
    int sum = 0;
    for (const std::string& name : ChartNameStrings)
        for (const std::string& chart : ChartsOf(name)) sum += RecordOf(chart)->HighestScore;
    return sum;
}

int SongPackAchievementInformation::FormerMaxCombo(std::string_view chartUUID) const {
    const auto found = FormerMaxCombos.find(chartUUID);
    return found == FormerMaxCombos.end() ? 0 : found->second;
}

int SongPackAchievementInformation::GetChartWithNameCount(std::string_view chartName) const { return int(ChartsOf(chartName).size()); }

int SongPackAchievementInformation::CountReached(std::string_view chartName, int ChartMenuSaveData::* best) const {
    return int(std::ranges::count_if(ChartsOf(chartName), [&](const std::string& chart) {
        const auto found = ChartAchievementInformations.find(chart);
        if (found == ChartAchievementInformations.end()) throw engine::MissingKeyError("the pack tells nothing about the chart {}", chart);
        const auto record = RecordOf(chart);
        // A positive result takes the place of the present maximum. With a MaxCombo of 500 and a
        // result of 450, a best of 450 counts; with a result of 0 it takes 500.
        const int then = record->MadeFor(FormerMaxCombo(chart)); // nobody may have opened its songs since it was written anew
        return *record.*best >= (then > 0 ? then : found->second.MaxCombo());
    }));
}
int SongPackAchievementInformation::GetChartsFullComboCount(std::string_view chartName) const {
    return CountReached(chartName, &ChartMenuSaveData::HighestCombo);
}
int SongPackAchievementInformation::GetChartsAllPerfectCount(std::string_view chartName) const {
    return CountReached(chartName, &ChartMenuSaveData::HighestPerfect);
}

Task<std::shared_ptr<SongPackAchievementInformation>>
SongPackAchievementInformationFactory::GetAchievementInformationAsync(std::string songPackUUID) {
    co_return co_await engine::ReadJsonAsync<SongPackAchievementInformation>(fmt::format("{}/{}.json", Folder, songPackUUID));
}

// --- All packs -----------------------------------------------------------------------------------------------------------------------

static std::map<std::string, float, std::less<>>& ChartRatingDictionary() {
    // Never destroyed, so it can still be used while other statics are torn down at exit.
    static auto& ratings = *new std::map<std::string, float, std::less<>>;
    return ratings;
}

using Pack = std::shared_ptr<SongPackAchievementInformation>;
/// By their UUIDs. None for one that can't be read yet.
static std::map<std::string, Pack>& Packs() {
    static auto& packs = *new std::map<std::string, Pack>;
    return packs;
}

/// None for a missing or damaged file: that pack goes without achievements, and nobody is kept from playing.
static Task<Pack> LoadIfPossibleAsync(std::string songPackUUID) {
    if (const auto known = Packs().find(songPackUUID); known != Packs().end() && known->second) co_return known->second;
    const auto outcome = co_await engine::Attempt(SongPackAchievementInformationFactory::GetAchievementInformationAsync(songPackUUID));
    if (outcome.IsDone()) co_return *outcome.Value;
    engine::Log::Failure("the achievements of " + songPackUUID, outcome.Error);
    co_return nullptr;
}

static Task<> LoadAllAsync() {
    std::vector<std::string> names;
    std::vector<Task<Pack>> loads;
    for (const std::string& address : co_await AddressablePathLookUp::GetAllFilePathsInDirectoryAddressAsync(Folder)) {
        // "AchievementData/MaxComboData/abc.json" becomes "abc", the name that LoadIfPossibleAsync
        // builds the address from again.
        const std::string file = address.substr(address.rfind('/') + 1);
        names.push_back(file.substr(0, file.find('.')));
        loads.push_back(LoadIfPossibleAsync(names.back()));
    }
    auto loaded = co_await engine::WhenAll{std::move(loads)};
    // The two lists match by index, so this must come before the erase below shifts one of them. A
    // failed pack stays here as null, which tells InitializeAsync that there is more to read.
    for (std::size_t i = 0; i < names.size(); ++i) Packs()[names[i]] = loaded[i];
    std::erase(loaded, nullptr);
    std::map<std::string, float, std::less<>> ratings;
    // A chart that is listed twice keeps the rating of the pack that came first, since emplace
    // doesn't overwrite.
    for (const auto& pack : loaded)
        for (const auto& [chart, information] : pack->Charts())
            if (!ratings.emplace(chart, information.MaxRating()).second) engine::Log::Warning("two packs list the chart {}", chart);
    // The former ratings stay in use until here, so a lookup during a load never meets a
    // half-filled table.
    ChartRatingDictionary() = std::move(ratings);
    SongPackAchievementInformationInstance::SongPackAchievementInformations = std::move(loaded);
}

Task<> SongPackAchievementInformationInstance::InitializeAsync() {
    static engine::SharedTask<> loading; // all callers wait for the same one; after a failure the next call tries again
    // An empty map counts as incomplete, which is how Forget brings about a new load. With three
    // packs of which one is null, the load runs again but reads just that one file.
    const bool isComplete = !Packs().empty() && std::ranges::all_of(Packs(), [](const auto& pack) { return bool(pack.second); });
    if (isComplete && loading.IsDone()) co_return;
    if (loading.IsDone()) loading = LoadAllAsync();
    co_await loading;
}

// The ratings and the public list remain until the next load replaces them.
void SongPackAchievementInformationInstance::Forget() { Packs().clear(); }

float SongPackAchievementInformationInstance::GetChartMaxRating(std::string_view chartUUID) {
    const auto found = ChartRatingDictionary().find(chartUUID);
    return found == ChartRatingDictionary().end() ? -1 : found->second;
}

} // namespace QuorBrindlex
