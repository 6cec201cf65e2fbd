/*
 * Implements the conditions and actions that data assets can name, mostly by comparing the
 * player's saved state with the asset's own fields. Conditions are evaluated afresh on each call
 * and can be nested through the two list types. An action is used in two steps: the caller asks
 * whether it can be performed, shows the hint if not, and otherwise awaits the performing, which
 * yields false when the player declines.
 */
#include "core/catalogue/RuntimeDataAssets.h"

#include "core/catalogue/ChartMenuInformation.h"
#include "core/catalogue/SongMenuInformation.h"
#include "core/player/PlayerData.h"
#include "engine/base/Format.h"
#include "foundation/FloatExtensions.h"
#include "ui/KeyMenuManager.h"
#include "ui/NoticeMenu.h"

#include <algorithm>

namespace QuorBrindlex {

DATA_ASSET(AndRuntimeBoolean)
DATA_ASSET(OrRuntimeBooleanDataAsset)
DATA_ASSET(ChartScoreHigherRuntimeBoolean)
DATA_ASSET(PlayerRatingGreaterThanRuntimeBoolean)
DATA_ASSET(PlayerStatusPoolHasKeyRuntimeBoolean)
DATA_ASSET(SongIsUnlockedRuntimeBoolean)
DATA_ASSET(CostMemoryKeyRuntimeActionDataAsset)
DATA_ASSET(DoesNothingRuntimeActionDataAsset)

static bool Holds(const std::shared_ptr<ARuntimeBooleanDataAsset>& condition) { return condition->Invoke(); }

// Replaces every occurrence of each placeholder, one pair after the other. The search resumes
// behind the inserted value, so a value that contains its own placeholder can't cause an endless
// loop.
static std::string Describe(const std::string& table, std::initializer_list<std::pair<std::string_view, std::string>> values) {
    std::string text = LocalizationLookupTable::LoadLookupTableFromResources(table).GetParsedTextByKey("description");
    for (const auto& [name, value] : values)
        for (std::size_t at = 0; (at = text.find(name, at)) != std::string::npos; at += value.size()) text.replace(at, name.size(), value);
    return text;
}

bool AndRuntimeBoolean::Invoke() const { return std::ranges::all_of(Conditions, Holds); }

// any_of is false for an empty list, hence the separate test; all_of above is already true for
// one.
bool OrRuntimeBooleanDataAsset::Invoke() const { return RuntimeBooleanList.empty() || std::ranges::any_of(RuntimeBooleanList, Holds); }

bool ChartScoreHigherRuntimeBoolean::Invoke() const {
    // Reaching the score is enough: with 900000 required, 900000 passes and 899999 doesn't. The
    // description shows the judgement instead of this number, so content has to keep the two in
    // agreement.
    return ChartMenuDataLoader::GetSaveData(SaveManager::GetChartMenuSaveKey(ChartUUID))->HighestScore >= Score;
}
std::string ChartScoreHigherRuntimeBoolean::GetDescription() const {
    return Describe("Runtime/Boolean/ChartScoreHigher", {{"{judgement}", MinimumJudgement}, {"{song}", SongName}, {"{chart}", ChartName}});
}

bool PlayerRatingGreaterThanRuntimeBoolean::Invoke() const { return PlayerData::GetPlayerRating() >= float(Rating); }
std::string PlayerRatingGreaterThanRuntimeBoolean::GetDescription() const {
    return Describe("Runtime/Boolean/RatingHigher", {{"{rating}", FloatExtensions::ToInvariantString(float(Rating))}});
}

bool PlayerStatusPoolHasKeyRuntimeBoolean::Invoke() const { return PlayerData::PlayerStatusStringPoolContainsKey(PlayerStatusKey); }

bool SongIsUnlockedRuntimeBoolean::Invoke() const { return SongMenuSaveData(SaveManager::GetSongMenuSaveKey(SongUUID)).IsUnlocked(); }

// Performing doesn't check the balance again, so this has to be asked first.
bool CostMemoryKeyRuntimeActionDataAsset::CanBePerformed() const { return PlayerData::MemoryKey() >= Cost; }
std::string CostMemoryKeyRuntimeActionDataAsset::GetFailHint() const { return engine::FormatText(FailHintLookup.GetText(), Cost); }

// The question is taken by value because the coroutine outlives the caller's temporary text.
static Task<bool> PayAsync(std::string question, int cost) {
    if (co_await DoubleChoiceMenu::GetDecisionAsync(question) == DoubleChoiceMenu::Decision::No) co_return false;
    engine::Start(
        KeyMenuManager::AddKeyAsync(-cost)); // whoever is paid hears of it before the counter has moved: the game may end meanwhile
    co_return true;
}
Task<bool> CostMemoryKeyRuntimeActionDataAsset::PerformAsync() const {
    // The cost and text are read here, before the coroutine runs, so the waiting task doesn't
    // refer to the asset.
    return PayAsync(engine::FormatText(ConfirmMessageLookup.GetText(), Cost), Cost);
}

static Task<bool> DoNothing() { co_return true; }
Task<bool> DoesNothingRuntimeActionDataAsset::PerformAsync() const { return DoNothing(); }

} // namespace QuorBrindlex
