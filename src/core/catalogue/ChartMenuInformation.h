#pragma once

#include "core/catalogue/EndSongActionContainer.h"
#include "core/catalogue/LockConditionMethodIdentifier.h"
#include "core/catalogue/UIStoryBoardConditionTrigger.h"
#include "core/player/StageScoreCalculator.h"
#include "core/save/SaveManager.h"
#include "foundation/IntegerExtensions.h"

#include <memory>
#include <string>

namespace QuorBrindlex {

/// A chart as its song's content describes it.
class ChartMenuJsonData {
public:
    std::string SaveKey() const { return SaveManager::GetChartMenuSaveKey(UUID); }

    std::string UUID = "DefaultChartMenuSaveFile";
    MultiLanguageDictionary LanguageDictionary;
    std::string Name, NameOverride;
    float DifficultyRating = -1;
    std::string DifficultyOverrideString, Charter;
    int MaxCombo = -1;      // not set
    int FormerMaxCombo = 0; // what it was before the chart was written anew, for records that don't say for which notes they were made
    bool IsUnlocked = true;
    std::shared_ptr<LockConditionMethodIdentifier> UnlockMethodIdentifier;
    ScriptedFunctions CanBeShownConditions;
    std::string AudioNameOverride, Duration = "0:00";
    std::shared_ptr<UIStoryBoardConditionTrigger> OnFinishPlayStoryBoardTrigger; // none: the song's
    std::shared_ptr<EndSongActionContainer> EndSongAction;                       // none: the song's
    DATA(ChartMenuJsonData, UUID, LanguageDictionary, Name, NameOverride, DifficultyRating, DifficultyOverrideString, Charter, MaxCombo,
         FormerMaxCombo, IsUnlocked, UnlockMethodIdentifier, CanBeShownConditions, AudioNameOverride, Duration,
         OnFinishPlayStoryBoardTrigger, EndSongAction)
};

/// The player's record on a chart.
class ChartMenuSaveData : public ISaveData {
public:
    static constexpr const char *IS_UNLOCKED_KEY = "IsUnlocked", *HIHGEST_SCORE_KEY = "HighestScore", *HIGHEST_COMBO_KEY = "HighestCombo",
                                *PLAYTIME_KEY = "PlayTime", *HIHGEST_PERFECT_KEY = "HighestPerfect", *HIGHEST_GOOD_KEY = "HighestGood",
                                *MAX_COMBO_KEY = "MaxCombo";

    explicit ChartMenuSaveData(std::string saveKey) : SaveKey_(std::move(saveKey)) {}
    const std::string& SaveKey() const override { return SaveKey_; }
    void Save() override;
    void Load() override;
    /// The chart's `MaxCombo` when the record was made; 0: nobody knows.
    int MadeFor(int formerMaxCombo) const { return MaxCombo > 0 ? MaxCombo : formerMaxCombo; }
    /// A chart may have been written anew since the record was made: full combo and all perfect stay, and nothing becomes one by itself.
    void CarryOverTo(const ChartMenuJsonData& chart);

    bool IsUnlocked = false;
    int HighestScore = 0, HighestCombo = 0;
    int PlayTime = 0; // how often it was passed
    int HighestPerfect = 0, HighestGood = 0;
    int MaxCombo = 0; // of the chart as it was then; 0: the record doesn't say

private:
    std::string SaveKey_;
};

/// A chart as the menus see it: what content says, joined with the player's record.
class ChartMenuInformation : public IHasCanBeShown {
public:
    struct CommonChartName {
        static constexpr const char *Quor = "quor", *Hard = "hard", *Medium = "medium", *Easy = "easy";
        static bool IsHardOrMediumOrEasy(std::string_view chart) { return chart == Hard || chart == Medium || chart == Easy; }
    };

    explicit ChartMenuInformation(std::string parentSongMenuAddressableAddress)
        : ParentSongMenuAddressableAddress(std::move(parentSongMenuAddressableAddress)) {}

    // To change the record: take it, change it, combine it with the same content again, then save.
    std::shared_ptr<ChartMenuSaveData> GenerateSaveData();
    void CombineSaveLoadDatas(std::shared_ptr<ChartMenuSaveData> saveData, std::shared_ptr<ChartMenuJsonData> loadData);
    void SaveDatasToDisk() { GenerateSaveData()->Save(); }

    const std::string& UUID() const { return LoadData->UUID; }
    const std::string& Name() const { return LoadData->Name; }
    const std::string& GetDisplayName() const;
    float DifficultyRating() const { return LoadData->DifficultyRating; }
    /// "12+" from 12.6 on.
    std::string DifficultyString() const;
    int MaxCombo() const { return LoadData->MaxCombo; }
    std::string AddressableChartFileName() const { return "chart." + LoadData->Name + ".txt"; }
    bool HasAudioNameOverride() const;
    bool CanBeShown() const override { return SerializedBooleanExecutor::RunAndListResult(LoadData->CanBeShownConditions); }

    StageScoreCalculator::Evaluation HighestEvaluation() const { return StageScoreCalculator::ScoreToEvaluation(HighestScore); }
    bool FullComboAchieved() const { return HighestCombo >= LoadData->MaxCombo; }
    bool AllPerfectAchieved() const { return HighestPerfect >= LoadData->MaxCombo; }
    bool HasOnFinishPlayStoryBoard() const { return bool(LoadData->OnFinishPlayStoryBoardTrigger); }
    bool ShouldPlayOnFinishPlayStoryBoard() const { return LoadData->OnFinishPlayStoryBoardTrigger->ShouldBePlayed(); }

    int OrderIndex = 0;
    bool IsUnlocked = false;
    int HighestScore = 0, HighestCombo = 0, PlayTime = 0, HighestPerfect = 0, HighestGood = 0;
    std::string ParentSongMenuAddressableAddress;
    std::shared_ptr<ChartMenuSaveData> SaveData;
    std::shared_ptr<ChartMenuJsonData> LoadData;
};

struct ChartMenuDataLoader {
    static std::shared_ptr<ChartMenuSaveData> GetSaveData(const std::string& savePath);
};

} // namespace QuorBrindlex
