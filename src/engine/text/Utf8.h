#pragma once

#include <cstddef>
#include <string_view>

namespace engine {

/// The sign that begins at `at`, which moves behind it. A damaged byte gives U+FFFD and is passed alone.
char32_t ReadSignBeyondAscii(std::string_view text, std::size_t& at);
inline char32_t ReadSign(std::string_view text, std::size_t& at) {
    const auto first = static_cast<unsigned char>(text[at]);
    if (first >= 0x80) return ReadSignBeyondAscii(text, at);
    ++at;
    return first;
}

} // namespace engine
