/*
 * Turns the name of a variable in a text, such as "{PlayerName}", into a function that reads its
 * present value from the settings, the player data, the selected chart, the clock or the device. A
 * caller looks the name up once and may call the function again later to see whether the value has
 * changed. Nothing is cached here, so each call reads its source anew. An empty result means that
 * there is no value now.
 */
#include "core/catalogue/SongMenuInformation.h"
#include "core/localization/LocalizationLookupTable.h"
#include "core/player/PlayerData.h"
#include "core/settings/PlayerSettingManager.h"
#include "engine/base/Text.h"
#include "engine/platform/Device.h"
#include "engine/text/TextTag.h"
#include "foundation/DelayOffset.h"
#include "foundation/FloatExtensions.h"
#include "foundation/TimeExtension.h"

#include <ctime>

namespace QuorBrindlex {

using Settings = PlayerSettingManager;
using Option = PlayerSettingOption;

/// Of the song that is selected; none while there is none.
static std::shared_ptr<ChartMenuInformation> CurrentChart() {
    // The manager may not exist yet, and it may have no song selected; both end in null instead of
    // a crash.
    const auto song = SongMenuResourceManager::Instance ? SongMenuResourceManager::Instance->CurrentSelected() : nullptr;
    return song ? song->CurrentSelected() : nullptr;
}

static std::string FloatSetting(Option option) {
    return FloatExtensions::ToInvariantString(Settings::GetPlayerSettingValue<float>(option));
}

// The result is a plain function pointer, so the lambdas below capture nothing and can be kept for
// as long as the program runs.
GameVariables::ValueFunc GameVariables::GetVariableFunc(std::string_view name) {
    struct Variable {
        std::string_view Name;
        ValueFunc Value;
    };
    // Names must be in small letters here, since the name asked for is lowered before it is
    // compared.
    static constexpr Variable variables[] = {
        {"delayoffset",
         [] { return std::to_string(DelayOffset::ToMillieSecond(Settings::GetPlayerSettingValue<float>(Option::DelayOffset))); }},
        {"backgroundblur", [] { return FloatSetting(Option::BackgroundBlur); }},
        {"backgrounddim", [] { return FloatSetting(Option::BackgroundDim); }},
        {"memorykey", [] { return std::to_string(PlayerData::MemoryKey()); }},
        {"bestscore", [] { return CurrentChart() ? std::to_string(CurrentChart()->HighestScore) : std::string(); }},
        {"bestcombo", [] { return CurrentChart() ? std::to_string(CurrentChart()->HighestCombo) : std::string(); }},
        {"duration", [] { return CurrentChart() ? engine::ToLower(CurrentChart()->LoadData->Duration) : std::string(); }},
        {"playername", [] { return engine::WithoutTagMeaning(PlayerData::Name()); }},
        {"currentutctime",
         [] {
             const std::time_t now = std::time(nullptr);
             std::tm time{};
             // Fills the local struct, so calls on several threads share no buffer.
             gmtime_r(&now, &time);
             char text[32];
             // The format gives 19 characters for a four-digit year, which fit into the 32 with
             // the closing zero.
             std::strftime(text, sizeof text, "%Y/%m/%d %H:%M:%S", &time);
             return std::string(text);
         }},
        {"currentdevice", [] { return engine::Device::Facts().Model; }},
        {"playertotalplaytime",
         [] {
             return TimeExtension::MillieSecondToHumanReadableString(
                 TimeExtension::SecondToLongMillieSecond(PlayerData::PlayerTotalPlayTimeInSecond()), Settings::CurrentLanguage());
         }},
    };
    const std::string lower = engine::ToLower(name);
    for (const Variable& variable : variables)
        if (variable.Name == lower) return variable.Value;
    // The empty result makes the text parser leave an unknown placeholder as it was written.
    return [] { return std::string(); };
}

} // namespace QuorBrindlex
