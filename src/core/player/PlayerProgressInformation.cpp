/*
 * Gathers the figures that sum up a player's progress and looks up the names of the story's
 * characters. `SaveProgress` counts over the sections of a save, and
 * `GetPlayerProgressInformation` joins those counts with the name and play time from `PlayerData`.
 * A made-up summary for Vask goes through the same constructor, so both can be shown alike. The
 * character names come from one lookup table that is loaded on first use and then shared.
 */
#include "core/player/PlayerProgressInformation.h"

#include "core/catalogue/ChartMenuInformation.h"
#include "core/localization/LocalizationLookupTable.h"
#include "core/player/PlayerData.h"
#include "core/settings/PlayerSettingManager.h"
#include "engine/base/Text.h"
#include "foundation/TimeExtension.h"

#include <algorithm>
#include <limits>

namespace QuorBrindlex {

using Character = CharacterNamesAccessor::CharacterEnum;

// The table is allocated and not deleted, so it stays usable while other static objects are
// destroyed at exit.
static const LocalizationLookupTable& NameLookupTable() {
    static const auto& table =
        *new LocalizationLookupTable(LocalizationLookupTable::LoadLookupTableFromResources("Localization/Story/Character Names - Names"));
    return table;
}

// The keys must match the table, not the enumerators: Brea is found under "Dusq".
const char* CharacterNamesAccessor::ConvertEnumToLookupKey(Character character) {
    switch (character) {
    case Character::Vask:
        return "Vask";
    case Character::Tolu:
        return "Tolu";
    case Character::Brea:
        return "Dusq";
    case Character::Unknown:
        return "Unknown";
    }
    throw engine::ArgumentError("Invalid Character: {}", int(character));
}

std::string CharacterNamesAccessor::GetCharacterName(Character character) {
    return NameLookupTable().GetParsedTextByKey(ConvertEnumToLookupKey(character));
}

// Only whole names match. The known names are lowered but `name` isn't, so a caller that wants to
// ignore case must pass it in lower case.
bool CharacterNamesAccessor::IsCharacterName(Character character, const std::string& name) {
    return std::ranges::any_of(NameLookupTable().GetAllKeyValues(ConvertEnumToLookupKey(character)),
                               [&](const std::string& known) { return name == known || name == engine::ToLower(known); });
}

// The play time becomes text here, in the language of this moment; a later change of language
// doesn't reach an existing object.
PlayerProgressInformation::PlayerProgressInformation(std::string playerName, std::int64_t totalScore, int totalSongUnlocked,
                                                     int totalChartPlayed, int totalMemoryItemUnlocked,
                                                     std::int64_t totalPlayTimeInMillieSecond)
    : PlayerName(std::move(playerName)),
      TotalScore(totalScore),
      TotalSongUnlocked(totalSongUnlocked),
      TotalChartPlayed(totalChartPlayed),
      TotalMemoryItemUnlocked(totalMemoryItemUnlocked),
      TotalPlayTimeString(
          TimeExtension::MillieSecondToHumanReadableString(totalPlayTimeInMillieSecond, PlayerSettingManager::CurrentLanguage())) {}

SaveProgress::SaveProgress(SerializableObjectDictionary save) {
    // A missing entry reads as 0, which makes a section without it count as locked, unplayed and
    // without score.
    const auto number = [&](const std::string& section, const char* key) {
        return save.GetValueOrDefault<int>(SaveManager::AddSaveKeyPrefix(section, key), 0);
    };
    const auto isUnlocked = [&](const std::string& section) { return number(section, UnlockSaveData::IsUnlockedKey) != 0; };
    TotalSongUnlocked = int(std::ranges::count_if(SaveManager::GetAllSongMenuSaveKeys(save), isUnlocked));
    TotalMemoryItemUnlocked = int(std::ranges::count_if(SaveManager::GetAllMemoryItemSaveKeys(save), isUnlocked));
    for (const std::string& chart : SaveManager::GetAllChartMenuSaveKeys(save)) {
        // The sum needs 64 bits: 2148 charts at 1000000 points each already exceed a 32-bit int.
        TotalScore += number(chart, ChartMenuSaveData::HIHGEST_SCORE_KEY);
        // Adds the result of the comparison, so a chart played five times counts once.
        TotalChartPlayed += number(chart, ChartMenuSaveData::PLAYTIME_KEY) > 0;
    }
}

PlayerProgressInformation PlayerProgressInformation::GetPlayerProgressInformation() {
    const SaveProgress progress(SaveManager::GetCurrentDeepCopySaveData());
    return {PlayerData::Name(),
            progress.TotalScore,
            progress.TotalSongUnlocked,
            progress.TotalChartPlayed,
            progress.TotalMemoryItemUnlocked,
            TimeExtension::SecondToLongMillieSecond(PlayerData::PlayerTotalPlayTimeInSecond())};
}

// The play time is the largest 64-bit number of milliseconds, about 292 million years, so the
// formatting has to cope with that extreme.
PlayerProgressInformation PlayerProgressInformation::GetVaskProgressInformation() {
    return {CharacterNamesAccessor::GetCharacterName(Character::Vask), 0, 0, 0, 1, std::numeric_limits<std::int64_t>::max()};
}

} // namespace QuorBrindlex
