#include "core/player/PlayerProgressInformation.h"

#include "core/catalogue/SongMenuInformation.h"
#include "core/localization/LocalizationLookupTable.h"
#include "core/memoryitems/MemoryItemInformation.h"
#include "core/player/PlayerData.h"
#include "core/settings/PlayerSettingManager.h"
#include "engine/base/Text.h"
#include "foundation/TimeExtension.h"

#include <algorithm>
#include <limits>

namespace QuorBrindlex {

using Character = CharacterNamesAccessor::CharacterEnum;

static const LocalizationLookupTable& NameLookupTable() {
    static const auto& table =
        *new LocalizationLookupTable(LocalizationLookupTable::LoadLookupTableFromResources("Localization/Story/Character Names - Names"));
    return table;
}

const char* CharacterNamesAccessor::ConvertEnumToLookupKey(Character character) {
    switch (character) {
    case Character::Vask: return "Vask";
    case Character::Tolu: return "Tolu";
    case Character::Brea: return "Dusq";
    case Character::Unknown: return "Unknown";
    }
    throw engine::ArgumentError("Invalid Character: {}", int(character));
}

std::string CharacterNamesAccessor::GetCharacterName(Character character) { return NameLookupTable().GetParsedTextByKey(ConvertEnumToLookupKey(character)); }

bool CharacterNamesAccessor::IsCharacterName(Character character, const std::string& name) {
    return std::ranges::any_of(NameLookupTable().GetAllKeyValues(ConvertEnumToLookupKey(character)),
                               [&](const std::string& known) { return name == known || name == engine::ToLower(known); });
}

PlayerProgressInformation::PlayerProgressInformation(std::string playerName, std::int64_t totalScore, int totalSongUnlocked, int totalChartPlayed,
                                                     int totalMemoryItemUnlocked, std::int64_t totalPlayTimeInMillieSecond)
    : PlayerName(std::move(playerName)), TotalScore(totalScore), TotalSongUnlocked(totalSongUnlocked), TotalChartPlayed(totalChartPlayed),
      TotalMemoryItemUnlocked(totalMemoryItemUnlocked),
      TotalPlayTimeString(TimeExtension::MillieSecondToHumanReadableString(totalPlayTimeInMillieSecond, PlayerSettingManager::CurrentLanguage())) {}

PlayerProgressInformation PlayerProgressInformation::GetPlayerProgressInformation() {
    std::int64_t score = 0;
    int songs = 0, charts = 0, items = 0;
    for (const std::string& key : SaveManager::GetAllSongMenuSaveKeys()) songs += SongMenuDataLoader::GetSaveData(key)->IsUnlocked;
    for (const std::string& key : SaveManager::GetAllChartMenuSaveKeys()) {
        const auto record = ChartMenuDataLoader::GetSaveData(key);
        score += record->HighestScore;
        charts += record->PlayTime > 0;
    }
    for (const std::string& key : SaveManager::GetAllMemoryItemSaveKeys()) items += MemoryitemDataLoader::GetSaveData(key)->IsUnlocked;
    return {PlayerData::Name(), score, songs, charts, items, TimeExtension::SecondToLongMillieSecond(PlayerData::PlayerTotalPlayTimeInSecond())};
}

PlayerProgressInformation PlayerProgressInformation::GetVaskProgressInformation() {
    return {CharacterNamesAccessor::GetCharacterName(Character::Vask), 0, 0, 0, 1, std::numeric_limits<std::int64_t>::max()};
}

} // namespace QuorBrindlex
