#pragma once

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

/// How far a player has come, in a few figures.
class PlayerProgressInformation {
public:
    PlayerProgressInformation(std::string playerName, std::int64_t totalScore, int totalSongUnlocked, int totalChartPlayed, int totalMemoryItemUnlocked,
                              std::int64_t totalPlayTimeInMillieSecond);
    static PlayerProgressInformation GetPlayerProgressInformation();
    static PlayerProgressInformation GetVaskProgressInformation();

    std::string PlayerName;
    std::int64_t TotalScore;
    int TotalSongUnlocked, TotalChartPlayed, TotalMemoryItemUnlocked;
    std::string TotalPlayTimeString;
};

} // namespace QuorBrindlex
