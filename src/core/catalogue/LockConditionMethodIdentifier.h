#pragma once

#include "core/catalogue/ScriptedFunctions.h"
#include "core/localization/LocalizationLookupTable.h"

#include <string>

namespace QuorBrindlex {

/// How something locked is unlocked, as content tells it.
class LockConditionMethodIdentifier {
public:
    struct IdentifierType {
        static constexpr const char *MemoryKey = "memory-key", *DateTime = "date-time", *PlayerStoryProgress = "player-story-progress",
                                    *NotImplemented = "not-implemented";
    };
    static LockConditionMethodIdentifier GetEmptyConditionIdentifier() { return {}; }

    const std::string& UnlockShortHintText() const { return LanguageDictionary.GetStringByKey("UnlockShortHint"); }
    const std::string& ConfirmUnlockText() const { return LanguageDictionary.GetStringByKey("ConfirmUnlockText"); }
    const std::string& FailUnlockAttemptHint() const { return LanguageDictionary.GetStringByKey("FailUnlockAttemptHint"); }
    const std::string& CannotBeUnlockedHintText() const { return LanguageDictionary.GetStringByKey("CannotBeUnlockedHint"); }

    /// Whether an attempt is allowed at all.
    bool CanBeUnlocked() const { return SerializedBooleanExecutor::RunAndListResult(CanBeUnlockedConditions); }
    void ExecuteOnUnlockSuccessful() const { SerializedActionExecutor::ExecuteActions(OnUnlockSucessful); }
    void ExecuteOnUnlockFailure() const { SerializedActionExecutor::ExecuteActions(OnUnlockFailure); }

    // A missing value or one of another kind raises an error.
    int GetIntegerValue(std::string_view key) const;
    /// The flags that a story lock waits for.
    std::vector<std::string> GetStoryKeys() const;
    /// Those that the player hasn't reached, by the "names" that the lock gives its keys: "Blue, Orion".
    std::string GetMissingStoryNames() const;

    std::string IdentityName;
    std::map<std::string, engine::Json, std::less<>> Values;
    MultiLanguageDictionary LanguageDictionary;
    ScriptedFunctions OnUnlockSucessful, OnUnlockFailure, CanBeUnlockedConditions;
    DATA(LockConditionMethodIdentifier, IdentityName, Values, LanguageDictionary, OnUnlockSucessful, OnUnlockFailure,
         CanBeUnlockedConditions)
};

/// A lock that costs memory keys.
class MemoryKeyConditionMethodIdentifierWrapper {
public:
    explicit MemoryKeyConditionMethodIdentifierWrapper(const LockConditionMethodIdentifier& identifier);
    /// The player has enough of them.
    bool CanBeUnlocked() const;

    int RequiredMemoryKey;
    std::string ShortHintText, ConfirmUnlockText, FailUnlockAttemptHint; // with the price
};

/// What the story has reached.
struct PlayerStoryProgress {
    static constexpr const char *MellifluousAftrPlayFinishedKey = "vuvideruzur-mellifluous-after-play-finished",
                                *VuvideruZurAfterPlayFinishedKey = "vuvideruzur-vuvideruzur-after-play-finished",
                                *MeltInNightAfterPlayFinishedKey = "verod-izadizov-melt-in-night-after-play-finished",
                                *MainStoryVersion1Ending1FinishedKey = "main-story-v1.0-ending-finished",
                                *HasNotifiiedUserCoreMemoryAndVersionVoteKey = "has-notified-user-core-memory-and-version-vote";
    static bool PlayerFinishedMellifluousStory();
    static bool PlayerFinishedVuvideruZurChapter();
    static bool PlayerFinishedVerodIzadizovChapter();
    static bool PlayerFinishedVerion1Ending();
    static bool PlayerHasBeenNotifiedOnCoreMemoryAndVoteMenu();
};

} // namespace QuorBrindlex
