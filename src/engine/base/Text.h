#pragma once

#include <string>
#include <string_view>
#include <vector>

namespace engine {

// Texts are UTF-8. Lengths and places that players can see count characters, never bytes.

/// The character that begins at `at`, which moves behind it. A broken byte gives U+FFFD and is passed alone.
char32_t ReadCharacter(std::string_view text, std::size_t& at);
/// Each character as its code point.
std::u32string ToCharacters(std::string_view text);
std::string FromCharacters(std::u32string_view characters);
void AppendCharacter(std::string& text, char32_t character);
std::size_t CharacterCount(std::string_view text);

/// Empty, or only white space of any language.
bool IsBlank(std::string_view text);

/// All of Unicode, whatever the device's language.
std::string ToLower(std::string_view text);
std::string ToUpper(std::string_view text);

/// At every `separator`; empty parts are kept, so that there is always one more part than separators.
std::vector<std::string> Split(std::string_view text, char separator);

} // namespace engine
