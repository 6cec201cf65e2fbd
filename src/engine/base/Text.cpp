/*
 * Walks UTF-8 with utf8proc, one code point at a time. `ReadCharacter` decodes and moves the
 * caller's position by at least one byte, so the loops built on it end even on broken input;
 * `AppendCharacter` is the way back. Case changes have a loop of their own, which keeps broken
 * bytes where `ReadCharacter` gives U+FFFD.
 */
#include "engine/base/Text.h"

#include <utf8proc.h>

namespace engine {

// `at` must lie below `text.size()`; the loops here test that before each call.
char32_t ReadCharacter(std::string_view text, std::size_t& at) {
    if (static_cast<unsigned char>(text[at]) < 0x80) return char32_t(text[at++]);
    utf8proc_int32_t character = 0;
    const auto* bytes = reinterpret_cast<const utf8proc_uint8_t*>(text.data() + at);
    const auto used = utf8proc_iterate(bytes, utf8proc_ssize_t(text.size() - at), &character);
    at += used > 0 ? std::size_t(used) : 1;
    return used > 0 ? char32_t(character) : U'\uFFFD';
}

std::u32string ToCharacters(std::string_view text) {
    std::u32string characters;
    // A character takes at least one byte, so the byte count is always enough room.
    characters.reserve(text.size());
    for (std::size_t at = 0; at < text.size();) characters += ReadCharacter(text, at);
    return characters;
}

void AppendCharacter(std::string& text, char32_t character) {
    utf8proc_uint8_t bytes[4];
    const auto count = utf8proc_encode_char(utf8proc_int32_t(character), bytes);
    text.append(reinterpret_cast<const char*>(bytes), std::size_t(count));
}

std::string FromCharacters(std::u32string_view characters) {
    std::string text;
    for (const char32_t character : characters) AppendCharacter(text, character);
    return text;
}

bool IsBlank(std::string_view text) {
    for (std::size_t at = 0; at < text.size();) {
        const char32_t character = ReadCharacter(text, at);
        const auto category = utf8proc_category(utf8proc_int32_t(character));
        // Unicode files tab to carriage return and U+0085 under control characters, not
        // separators, so the categories below would miss them.
        const bool isControl = (character >= U'\t' && character <= U'\r') || character == U'\u0085';
        if (!isControl && category != UTF8PROC_CATEGORY_ZS && category != UTF8PROC_CATEGORY_ZL && category != UTF8PROC_CATEGORY_ZP)
            return false;
    }
    return true;
}

std::size_t CharacterCount(std::string_view text) { return ToCharacters(text).size(); }

namespace {
std::string Change(std::string_view text, utf8proc_int32_t (*change)(utf8proc_int32_t), char first, char last) {
    std::string changed;
    changed.reserve(text.size());
    // Most texts are plain letters.
    for (std::size_t i = 0; i < text.size(); ++i) {
        const char letter = text[i];
        if (static_cast<unsigned char>(letter) < 0x80) {
            // The two cases of an ASCII letter differ in one bit: 'A' is 0x41, 'a' is 0x61.
            changed += letter >= first && letter <= last ? char(letter ^ 0x20) : letter;
            continue;
        }
        utf8proc_int32_t character = 0;
        const auto used =
            utf8proc_iterate(reinterpret_cast<const utf8proc_uint8_t*>(text.data() + i), utf8proc_ssize_t(text.size() - i), &character);
        if (used <= 0) {
            changed += letter; // what is no character stays as it is
            continue;
        }
        AppendCharacter(changed, char32_t(change(character)));
        // The loop's own `++i` adds the last byte: a character of 3 bytes moves `i` by 2 here.
        i += std::size_t(used) - 1;
    }
    return changed;
}
} // namespace

std::string ToLower(std::string_view text) { return Change(text, utf8proc_tolower, 'A', 'Z'); }
std::string ToUpper(std::string_view text) { return Change(text, utf8proc_toupper, 'a', 'z'); }

std::vector<std::string> Split(std::string_view text, char separator) {
    std::vector<std::string> parts;
    for (std::size_t start = 0;;) {
        const std::size_t end = text.find(separator, start);
        // For the last part `end` is npos, and `npos - start` is at least what is left, so
        // `substr` takes the rest. "a,,b" gives "a", "" and "b"; an empty text gives one empty
        // part.
        parts.emplace_back(text.substr(start, end - start));
        if (end == std::string_view::npos) return parts;
        start = end + 1;
    }
}

} // namespace engine
