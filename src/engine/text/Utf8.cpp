/*
 * Decodes one UTF-8 sign with utf8proc; where that fails, `at` still moves by one byte, so a loop
 * over the text comes to its end.
 */
#include "engine/text/Utf8.h"

#include <utf8proc.h>

namespace engine {

char32_t ReadSignBeyondAscii(std::string_view text, std::size_t& at) {
    utf8proc_int32_t sign = 0;
    const auto* bytes = reinterpret_cast<const utf8proc_uint8_t*>(text.data()) + at;
    const auto length = utf8proc_iterate(bytes, utf8proc_ssize_t(text.size() - at), &sign);
    if (length <= 0) {
        ++at;
        return 0xFFFD;
    }
    at += std::size_t(length);
    return char32_t(sign);
}

} // namespace engine
