/*
 * Reduces a locale name to a lower-case language code, with Chinese told apart by script.
 */
#include "engine/base/Language.h"

#include "engine/base/Text.h"

#include <algorithm>

namespace engine {

std::string LanguageOf(std::string_view locale) {
    std::string text = ToLower(locale.substr(0, locale.find_first_of(".@")));
    std::ranges::replace(text, '_', '-');
    const auto parts = Split(text, '-');
    if (parts[0] != "zh") return parts[0].empty() || parts[0] == "c" || parts[0] == "posix" ? "en" : parts[0];
    const auto has = [&](std::string_view part) { return std::ranges::find(parts, part) != parts.end(); };
    // A named script outranks the region: "zh-Hans-HK" gives "zh-Hans".
    if (has("hans")) return "zh-Hans";
    return has("hant") || has("tw") || has("hk") || has("mo") ? "zh-Hant" : "zh-Hans";
}

} // namespace engine
