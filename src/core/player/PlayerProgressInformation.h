#pragma once

#include "foundation/SerializableObjectDictionary.h"

#include <cstdint>
#include <string>

namespace QuorBrindlex {

/// The people of the story.
class CharacterNamesAccessor {
public:
    enum class CharacterEnum { Vask, Tolu, Brea, Unknown };
    /// In the player's language.
    static std::string GetCharacterName(CharacterEnum character);
    /// In any language, as written or in lower case.
    static bool IsCharacterName(CharacterEnum character, const std::string& name);
    static const char* ConvertEnumToLookupKey(CharacterEnum character);
};

/// What a save holds of a player's progress: this game's, or a copy from the cloud.
struct SaveProgress {
    explicit SaveProgress(SerializableObjectDictionary save);
    std::int64_t TotalScore = 0;
    int TotalSongUnlocked = 0, TotalChartPlayed = 0, TotalMemoryItemUnlocked = 0;
};

/// How far a player has come, in a few figures.
class PlayerProgressInformation {
public:
    PlayerProgressInformation(std::string playerName, std::int64_t totalScore, int totalSongUnlocked, int totalChartPlayed,
                              int totalMemoryItemUnlocked, std::int64_t totalPlayTimeInMillieSecond);
    static PlayerProgressInformation GetPlayerProgressInformation();
    static PlayerProgressInformation GetVaskProgressInformation();

    std::string PlayerName;
    std::int64_t TotalScore;
    int TotalSongUnlocked, TotalChartPlayed, TotalMemoryItemUnlocked;
    std::string TotalPlayTimeString;
};

} // namespace QuorBrindlex
