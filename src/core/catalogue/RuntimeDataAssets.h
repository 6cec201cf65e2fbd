#pragma once

#include "core/localization/LocalizationLookupTable.h"
#include "engine/content/DataAsset.h"

#include <memory>
#include <string>
#include <vector>

namespace QuorBrindlex {

/// A condition that data can name, such as what a profile picture asks of the player.
class ARuntimeBooleanDataAsset : public engine::DataAsset {
public:
    virtual bool Invoke() const = 0;
    /// For the player. Those without one are used only where the content brings its own text.
    virtual std::string GetDescription() const { throw engine::StateError("this condition has no description of its own"); }
};

/// What the player does for something, such as paying for it.
class ARuntimeActionDataAsset : public engine::DataAsset {
public:
    virtual bool CanBePerformed() const = 0;
    virtual std::string GetFailHint() const = 0;
    virtual int MemoryKeyCost() const { return 0; }
    /// Asks first. False: the player didn't want to.
    virtual engine::Task<bool> PerformAsync() const = 0;
};

using RuntimeBooleans = std::vector<std::shared_ptr<ARuntimeBooleanDataAsset>>;

// --- Conditions; the lists are true when they are empty, and ask no further than they must ---

class AndRuntimeBoolean : public ARuntimeBooleanDataAsset {
public:
    bool Invoke() const override;
    RuntimeBooleans Conditions;
    DATA(AndRuntimeBoolean, Conditions)
};

class OrRuntimeBooleanDataAsset : public ARuntimeBooleanDataAsset {
public:
    bool Invoke() const override;
    RuntimeBooleans RuntimeBooleanList;
    DATA(OrRuntimeBooleanDataAsset, RuntimeBooleanList)
};

class ChartScoreHigherRuntimeBoolean : public ARuntimeBooleanDataAsset {
public:
    bool Invoke() const override;
    std::string GetDescription() const override;
    std::string ChartUUID, SongName, ChartName = "Hard", MinimumJudgement = "A";
    int Score = 900000;
    DATA(ChartScoreHigherRuntimeBoolean, ChartUUID, SongName, ChartName, Score, MinimumJudgement)
};

class PlayerRatingGreaterThanRuntimeBoolean : public ARuntimeBooleanDataAsset {
public:
    bool Invoke() const override;
    std::string GetDescription() const override;
    int Rating = 0;
    DATA(PlayerRatingGreaterThanRuntimeBoolean, Rating)
};

class PlayerStatusPoolHasKeyRuntimeBoolean : public ARuntimeBooleanDataAsset {
public:
    bool Invoke() const override;
    std::string GetDescription() const override { return DescriptionLookup.GetText(); }
    std::string PlayerStatusKey;
    LocalizationLookupDataAsset DescriptionLookup;
    DATA(PlayerStatusPoolHasKeyRuntimeBoolean, PlayerStatusKey, DescriptionLookup)
};

/// By the player's record alone: a song that was never locked has none.
class SongIsUnlockedRuntimeBoolean : public ARuntimeBooleanDataAsset {
public:
    bool Invoke() const override;
    std::string GetDescription() const override { return ""; }
    std::string SongUUID;
    DATA(SongIsUnlockedRuntimeBoolean, SongUUID)
};

// --- Actions ---

class CostMemoryKeyRuntimeActionDataAsset : public ARuntimeActionDataAsset {
public:
    bool CanBePerformed() const override;
    std::string GetFailHint() const override;
    int MemoryKeyCost() const override { return Cost; }
    engine::Task<bool> PerformAsync() const override;
    int Cost = 0;
    LocalizationLookupDataAsset FailHintLookup, ConfirmMessageLookup; // {0}: the cost
    DATA(CostMemoryKeyRuntimeActionDataAsset, Cost, FailHintLookup, ConfirmMessageLookup)
};

class DoesNothingRuntimeActionDataAsset : public ARuntimeActionDataAsset {
public:
    bool CanBePerformed() const override { return true; }
    std::string GetFailHint() const override { return ""; }
    engine::Task<bool> PerformAsync() const override;
    DATA(DoesNothingRuntimeActionDataAsset)
};

} // namespace QuorBrindlex
