#pragma once

#include <string>
#include <string_view>

namespace engine {

/// "ja", "en", "zh-Hant", "zh-Hans" from "zh_HK.UTF-8", "zh-Hant-TW", "en_US" and the like: the language, and for Chinese the script.
std::string LanguageOf(std::string_view locale);

} // namespace engine
