/*
 * Keeps the player's progress, partly in the save store and partly in memory. Name, flags, memory
 * keys and log-in count go straight through to the store at each call. Play time, status keys,
 * play counts and ratings live in one shared memory block, which Load fills and Save writes back.
 * Saving happens on pause, on loss of focus, at start and before ratings are loaded, so what
 * changed after the last of these exists in memory alone.
 */
#include "core/player/PlayerData.h"

#include "core/catalogue/ChartMenuInformation.h"
#include "core/save/SaveManager.h"
#include "core/settings/PlayerSettingManager.h"
#include "engine/base/Number.h"
#include "engine/platform/Clock.h"
#include "engine/scene/ComponentClass.h"

#include <algorithm>

namespace QuorBrindlex {

COMPONENT(PlayerData)

namespace {

using Counter = engine::OrderedMap<std::string, int>;
using NumberCounter = engine::OrderedMap<int, int>;

// PlayTimeSinceStart only grows while the process runs. The two other times are set by Load and
// tie it to the stored total.
struct Memory {
    bool IsLoaded = false;
    double PlayTimeSinceStart = 0, LoadedPlayTime = 0;
    double PlayTimeAtLoad = 0; // the stored total holds it already
    std::set<std::string> Status;
    NumberCounter Difficulties;
    Counter ChartNames;
    std::optional<AllTimePlayerRatingCalculator> AllTime;
    std::optional<RecentTimePlayerRatingCalculator> Recent;
};
// Shared by all instances and never deleted, so it outlives a component that is destroyed and made
// again.
Memory& InMemory() {
    static Memory& memory = *new Memory;
    return memory;
}

template <class T>
T Get(const char* key, const T& defaultValue) {
    return SaveManager::LoadValue<T>(key, defaultValue, SaveManager::GetPlayerDataKey());
}
template <class T>
void Set(const char* key, const T& value) {
    SaveManager::SaveValue<T>(key, value, SaveManager::GetPlayerDataKey());
}

// Gives an iterator to the first of the largest counts, or the end for an empty map, so callers
// check for that before they use it.
template <class Map>
auto MostOf(const Map& counts) {
    return std::ranges::max_element(counts, [](const auto& a, const auto& b) { return a.second < b.second; });
}

} // namespace

std::string PlayerData::Name() { return Get<std::string>(c_PlayerNameSaveDataKey, "UnknownUser"); }
void PlayerData::SetName(const std::string& name) { Set(c_PlayerNameSaveDataKey, name); }
bool PlayerData::HasCompletedSetUp() { return Get(c_HasCompletedSetUpSaveDataKey, false); }
void PlayerData::SetHasCompletedSetUp(bool completed) { Set(c_HasCompletedSetUpSaveDataKey, completed); }
bool PlayerData::UserFinishedTutorial() { return Get(c_FinishedTutorialSaveDataKey, false); }
void PlayerData::SetUserFinishedTutorial(bool finished) { Set(c_FinishedTutorialSaveDataKey, finished); }
// Limited on reading as well as on writing, so a stored value outside the range is never handed
// out.
int PlayerData::MemoryKey() { return std::clamp(Get(c_MemoryKeySaveDataKey, 0), 0, MAX_MEMORY_KEY); }
void PlayerData::SetMemoryKey(int keys) { Set(c_MemoryKeySaveDataKey, std::clamp(keys, 0, MAX_MEMORY_KEY)); }
int PlayerData::UserLogInTime() { return Get(c_UserLogInTimesSaveDataKey, 0); }
void PlayerData::SetUserLogInTime(int times) { Set(c_UserLogInTimesSaveDataKey, times); }

// Only the time since the last Load is added to the stored total. With 100 seconds loaded when the
// process had counted 20, and 50 counted now, the total is 100 + 50 - 20 = 130.
double PlayerData::PlayerTotalPlayTimeInSecond() {
    const Memory& memory = InMemory();
    return memory.LoadedPlayTime + memory.PlayTimeSinceStart - memory.PlayTimeAtLoad;
}

// 72000 seconds are 20 hours: 5 hours give 0.25, and from 20 hours on it stays 1.
float PlayerData::NormalizedPlayPlayTimeValue() { return float(std::clamp(PlayerTotalPlayTimeInSecond() / 72000, 0., 1.)); }

bool PlayerData::PlayerStatusStringPoolContainsKey(const std::string& key) { return InMemory().Status.contains(key); }
void PlayerData::AddToPlayerStatusStringPool(const std::string& key) { InMemory().Status.insert(key); }
void PlayerData::RemoveFromPlayerStatusPool(const std::string& key) { InMemory().Status.erase(key); }
const std::set<std::string>& PlayerData::GetPlayerStatusPool() { return InMemory().Status; }

void PlayerData::AddOneToDifficultyPlayTime(int difficulty) {
    int& count = InMemory().Difficulties[difficulty];
    // The sum is made as a double, so a count at the top of int doesn't overflow in the addition.
    count = engine::Cut(count + 1.);
}
int PlayerData::GetDifficultyPlayTime(int difficulty) { return InMemory().Difficulties[difficulty]; }

int PlayerData::GetMostPlayedDifficulty() {
    const auto& counts = InMemory().Difficulties;
    // The lowest answer for a player without counts is 0, which is also what an unplayed state
    // reports.
    return counts.empty() ? 0 : MostOf(counts)->first;
}

// Favours recent plays: the played name gains one, every other loses one, and all stay within 0 to
// 5. With Hard at 5 and Easy at 3, playing Easy gives 4 and 4; playing it again gives Easy 5 and
// Hard 3. A name that isn't one of the three common ones counts as Quor.
void PlayerData::AddOneToChartNamePlayTime(const std::string& chartName) {
    using Names = ChartMenuInformation::CommonChartName;
    const std::string name = Names::IsHardOrMediumOrEasy(chartName) ? chartName : Names::Quor;
    Counter& counts = InMemory().ChartNames;
    // Adds a new name with a count of 0, so the loop below finds it.
    counts[name];
    for (auto& [known, count] : counts) count += known == name ? 1 : -1;
    ClampChartNamePlayTimeDictionary();
}

int PlayerData::GetChartNamePlayTime(const std::string& chartName) { return InMemory().ChartNames[chartName]; }

std::optional<std::string> PlayerData::GetMostPlayedChartName() {
    const auto& counts = InMemory().ChartNames;
    return counts.empty() ? std::nullopt : std::optional(MostOf(counts)->first);
}

// Also run after loading, so stored counts outside the range are brought back into it.
void PlayerData::ClampChartNamePlayTimeDictionary() {
    for (auto& [name, count] : InMemory().ChartNames) count = std::clamp(count, 0, 5);
}

std::optional<AllTimePlayerRatingCalculator>& PlayerData::AllTimeRating() { return InMemory().AllTime; }
std::optional<RecentTimePlayerRatingCalculator>& PlayerData::RecentTimeRating() { return InMemory().Recent; }

void PlayerData::LoadPlayerRating() {
    Save(); // what was played since must not be lost to the older lists in the store
    // Both lists are replaced as a pair, since the rating and its saving need both.
    InMemory().AllTime = AllTimePlayerRatingCalculator::LoadFromSaveFile(SaveManager::GetPlayerDataKey(), ALL_TIME_RATING_KEY, 30);
    InMemory().Recent = RecentTimePlayerRatingCalculator::LoadFromSaveFile(SaveManager::GetPlayerDataKey(), RECENT_RATING_KEY, 10);
}

bool PlayerData::PlayerRatingLoaded() { return InMemory().AllTime && InMemory().Recent; }

// Adds both totals and divides by both maximum counts together, which is not the mean of two
// separate averages. Without loaded lists it is 0.
float PlayerData::GetPlayerRating() {
    if (!PlayerRatingLoaded()) return 0;
    const auto& allTime = *InMemory().AllTime;
    const auto& recent = *InMemory().Recent;
    return (allTime.GetTotalRating() + recent.GetTotalRating()) / float(allTime.GetMaxCount() + recent.GetMaxCount());
}

// Empties the lists in memory; the store keeps the old ones until the next Save.
void PlayerData::ClearPlayerRating() {
    if (!PlayerRatingLoaded()) return;
    InMemory().AllTime->Clear();
    InMemory().Recent->Clear();
}

// Overwrites what is in memory without saving it, so callers that want to keep it call Save first.
// The ratings are left alone; LoadPlayerRating gets them.
void PlayerData::Load() {
    Memory& memory = InMemory();
    const auto status = Get(c_PlayerStatusStringPoolKey, std::vector<std::string>());
    memory.Status = {status.begin(), status.end()};
    memory.Difficulties = Get(c_DiffiultyPlayTimeIntDictionaryKey, NumberCounter());
    memory.ChartNames = Get(c_ChartNamePlayTimeDictionaryKey, Counter());
    ClampChartNamePlayTimeDictionary();
    memory.LoadedPlayTime = Get(c_PlayerTotalPlayTimeInSecondKey, 0.);
    // Marks the time counted so far as part of the stored total. Without it, a Load after a Save
    // would count the same seconds twice.
    memory.PlayTimeAtLoad = memory.PlayTimeSinceStart;
    memory.IsLoaded = true;
}

void PlayerData::Save() {
    const Memory& memory = InMemory();
    // Before the first Load the memory holds only empty defaults, which would overwrite the
    // player's stored progress.
    if (!memory.IsLoaded) return;
    Set(c_PlayerStatusStringPoolKey, std::vector<std::string>(memory.Status.begin(), memory.Status.end()));
    Set(c_DiffiultyPlayTimeIntDictionaryKey, memory.Difficulties);
    Set(c_ChartNamePlayTimeDictionaryKey, memory.ChartNames);
    Set(c_PlayerTotalPlayTimeInSecondKey, PlayerTotalPlayTimeInSecond());
    // The other values are written already; the ratings are skipped unless both lists are there.
    if (!PlayerRatingLoaded()) return;
    InMemory().AllTime->SaveToFile();
    InMemory().Recent->SaveToFile();
}

// Discards unsaved values on purpose by not calling Save. The ratings are dropped too, so a later
// Save can't write the old lists over those in the store until they are loaded again.
void PlayerData::ForgetAndLoad() {
    InMemory().AllTime.reset();
    InMemory().Recent.reset();
    Load();
}

void PlayerData::Started() {
    // At the very first start nothing is loaded yet and this does nothing.
    Save(); // after a restart the last process's values may still be in memory alone
    Load();
    PlayerSettingManager::Initialize();
}

void PlayerData::Update() {
    // A night in a pocket is no play time: the first step after the focus came back is left out.
    if (HasFocus_ && !std::exchange(SkipsStep_, false)) InMemory().PlayTimeSinceStart += double(engine::Clock::UnscaledDeltaSeconds());
}

void PlayerData::ApplicationPaused(bool paused) {
    if (paused) Save();
}

// Losing the focus stops the count and saves, as the process may not get another chance. Gaining
// it sets the flag that makes Update leave out one step.
void PlayerData::ApplicationFocused(bool focused) {
    HasFocus_ = focused;
    SkipsStep_ = focused;
    if (!focused) Save();
}

} // namespace QuorBrindlex
