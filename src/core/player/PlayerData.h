#pragma once

#include "core/player/PlayerRating.h"
#include "engine/base/OrderedMap.h"
#include "foundation/Singletons.h"

#include <optional>
#include <set>
#include <string>

namespace QuorBrindlex {

/// The player's profile. Plain values live in the save store; the status flags, the play counters and the play time are kept here and put
/// into the store by `Save`, which runs before every write of the file.
class PlayerData : public DontDestroySingloten<PlayerData> {
public:
    static constexpr int MAX_MEMORY_KEY = 999;
    static constexpr const char *c_PlayerNameSaveDataKey = "Name", *c_HasCompletedSetUpSaveDataKey = "HasCompletedSetUp",
                                *c_FinishedTutorialSaveDataKey = "FinishedTutorial", *c_MemoryKeySaveDataKey = "MemoryKey",
                                *c_UserLogInTimesSaveDataKey = "UserLogInTimes", *c_PlayerStatusStringPoolKey = "PlayerStatusStringPool",
                                *c_DiffiultyPlayTimeIntDictionaryKey = "DiffiultyPlayTimeIntDictionary",
                                *c_ChartNamePlayTimeDictionaryKey = "ChartNamePlayTimeDictionary",
                                *c_PlayerTotalPlayTimeInSecondKey = "PlayerTotalPlayTimeInSecond", *ALL_TIME_RATING_KEY = "alltimerating",
                                *RECENT_RATING_KEY = "recenttimerating";

    static std::string Name();
    static void SetName(const std::string& name);
    static bool HasCompletedSetUp();
    static void SetHasCompletedSetUp(bool completed);
    static bool UserFinishedTutorial();
    static void SetUserFinishedTutorial(bool finished);
    /// Earned by playing, spent on unlocks; from 0 to 999.
    static int MemoryKey();
    static void SetMemoryKey(int keys);
    static int UserLogInTime();
    static void SetUserLogInTime(int times);

    static double PlayerTotalPlayTimeInSecond();
    /// 1 after 20 hours.
    static float NormalizedPlayPlayTimeValue();

    // --- Flags that stories and tutorials set ---
    static bool PlayerStatusStringPoolContainsKey(const std::string& key);
    static void AddToPlayerStatusStringPool(const std::string& key);
    static void RemoveFromPlayerStatusPool(const std::string& key);
    static const std::set<std::string>& GetPlayerStatusPool();

    // --- What is played most; the order of insertion decides ties ---
    static void AddOneToDifficultyPlayTime(int difficulty);
    static int GetDifficultyPlayTime(int difficulty);
    static int GetMostPlayedDifficulty();
    /// Favours what was played lately: every other name loses one.
    static void AddOneToChartNamePlayTime(const std::string& chartName);
    static int GetChartNamePlayTime(const std::string& chartName);
    static std::optional<std::string> GetMostPlayedChartName();
    static void ClampChartNamePlayTimeDictionary();

    // --- Rating ---
    static void LoadPlayerRating();
    static bool PlayerRatingLoaded();
    static float GetPlayerRating();
    static void ClearPlayerRating();
    static std::optional<AllTimePlayerRatingCalculator>& AllTimeRating();
    static std::optional<RecentTimePlayerRatingCalculator>& RecentTimeRating();

    // --- The store ---
    static void Load();
    /// Does nothing before the first `Load`, or it would empty what is stored.
    static void Save();
    /// The store has been replaced: nothing in memory may flow into it.
    static void ForgetAndLoad();

    int Order() const override { return 0; }

private:
    void Started() override;
    void Update() override;
    void ApplicationPaused(bool paused) override;
    void ApplicationFocused(bool focused) override;
    void Destroyed() override { Save(); }

    bool HasFocus_ = true, SkipsStep_ = false;
    DATA(PlayerData)
};

} // namespace QuorBrindlex
