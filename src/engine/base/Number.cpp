/*
 * Converts between numbers and text without regard to the device's language. Writing takes rounded
 * scientific output from `to_chars` and rearranges its figures; reading strips blanks, signs and
 * separators into a plain buffer that `from_chars` must consume to the end. The exact writers join
 * both: they write the short form, read it back and take the longer one if the value differs.
 */
#include "engine/base/Number.h"

#include "engine/base/Error.h"

#include <algorithm>
#include <charconv>
#include <cmath>

namespace engine {

namespace {

std::string Write(double value, int digits) {
    if (std::isnan(value)) return "NaN";
    if (std::isinf(value)) return value > 0 ? "Infinity" : "-Infinity";
    if (value == 0) return std::signbit(value) ? "-0" : "0";
    // One digit before the point, then the exponent: "-1.234568e+07".
    char buffer[64];
    const auto end = std::to_chars(buffer, buffer + sizeof buffer, value, std::chars_format::scientific, digits - 1).ptr;
    std::string text(buffer, end);
    const std::size_t mark = text.find('e');
    // Read after rounding, which can raise it: 9999999.7 with 7 digits is 1.000000e+07 and so
    // becomes "1E+07".
    const int exponent = std::atoi(text.c_str() + mark + 1);
    std::string figures;
    for (const char sign : text.substr(0, mark))
        if (sign != '.' && sign != '-') figures += sign;
    while (figures.size() > 1 && figures.back() == '0') figures.pop_back();

    std::string result = value < 0 ? "-" : "";
    if (exponent < -4 || exponent >= digits) {
        result += figures[0];
        if (figures.size() > 1) result += "." + figures.substr(1);
        return result + fmt::format("E{}{:02}", exponent < 0 ? '-' : '+', std::abs(exponent));
    }
    // 0.05 has the figure 5 and exponent -2: one zero goes between the point and the figure.
    if (exponent < 0) return result + "0." + std::string(std::size_t(-exponent - 1), '0') + figures;
    // Puts back zeros that were stripped above: 1500 has the figures "15" and exponent 3, so two
    // are added.
    if (figures.size() <= std::size_t(exponent)) return result + figures + std::string(std::size_t(exponent) + 1 - figures.size(), '0');
    result += figures.substr(0, std::size_t(exponent) + 1);
    if (figures.size() > std::size_t(exponent) + 1) result += "." + figures.substr(std::size_t(exponent) + 1);
    return result;
}

std::string_view Trim(std::string_view text) {
    constexpr std::string_view blanks = " \t\r\n\v\f";
    const std::size_t first = text.find_first_not_of(blanks);
    return first == std::string_view::npos ? std::string_view() : text.substr(first, text.find_last_not_of(blanks) - first + 1);
}

// Sets `value` only on success.
template <class T>
bool TryRead(std::string_view text, NumberStyle style, T& value) {
    text = Trim(text);
    bool negative = false, hasSign = false;
    // Takes one sign in all, so "-5-" is refused in either style.
    const auto takeSign = [&](char sign) {
        if (hasSign || (sign != '-' && sign != '+')) return false;
        negative = sign == '-';
        return hasSign = true;
    };
    if (!text.empty() && takeSign(text.front())) text.remove_prefix(1);
    if (style == NumberStyle::Plain && !text.empty() && takeSign(text.back())) text = Trim(text.substr(0, text.size() - 1));

    // Separators may stand anywhere between the digits before the point.
    char plain[512];
    std::size_t size = 0;
    bool afterPoint = false, hasDigit = false;
    for (const char sign : text) {
        const bool isDigit = sign >= '0' && sign <= '9';
        if (sign == ',') {
            // "1,234.5" is read as 1234.5, while ",5" and "1.2,3" are refused.
            if (afterPoint || !hasDigit) return false;
            continue;
        }
        if (sign == '.' || sign == 'e' || sign == 'E') afterPoint = true;
        if (!isDigit && sign != '.' && (style == NumberStyle::Plain || (sign != 'e' && sign != 'E' && sign != '-' && sign != '+')))
            return false;
        hasDigit |= isDigit;
        // A text with more than 512 characters besides separators and the sign taken is refused,
        // never cut short.
        if (size == sizeof plain) return false;
        plain[size++] = sign;
    }
    // A sign still in front here is a second one, as in "+-5", which `from_chars` could otherwise
    // accept as negative.
    if (size == 0 || !(plain[0] == '.' || (plain[0] >= '0' && plain[0] <= '9'))) return false;
    T read{};
    const auto [end, error] = std::from_chars(plain, plain + size, read);
    // `from_chars` stops where the number ends: "1.2.3" leaves ".3" over and is refused.
    if (end != plain + size) return false;
    if (error == std::errc::result_out_of_range) {
        // Too small is 0; too large is as good as infinite, which no text may say.
        const bool isSmall = std::string_view(plain, size).find("e-") != std::string_view::npos ||
                             std::string_view(plain, size).find("E-") != std::string_view::npos || plain[0] == '0' || plain[0] == '.';
        if (!isSmall) return false;
        read = 0;
    } else if (error != std::errc()) {
        return false;
    }
    value = negative ? -read : read;
    return true;
}

} // namespace

std::string WriteNumber(double value, int digits) { return Write(value, digits); }
std::string WriteNumber(float value, int digits) { return Write(double(value), digits); }

std::string WriteExactNumber(float value) {
    std::string text = Write(double(value), 7);
    float back = 0;
    // NaN and the infinities don't read back either, but the second call writes the same word for
    // them.
    return TryReadNumber(text, NumberStyle::Float, back) && back == value ? text : Write(double(value), 9);
}

std::string WriteExactNumber(double value) {
    std::string text = Write(value, 15);
    double back = 0;
    // The sum of 0.1 and 0.2 is "0.3" in 15 digits, which reads back as another value, so it
    // becomes "0.30000000000000004".
    return TryReadNumber(text, NumberStyle::Float, back) && back == value ? text : Write(value, 17);
}

bool TryReadNumber(std::string_view text, NumberStyle style, double& value) { return TryRead(text, style, value); }
bool TryReadNumber(std::string_view text, NumberStyle style, float& value) { return TryRead(text, style, value); }

bool TryReadInteger(std::string_view text, std::int64_t& value) {
    text = Trim(text);
    // `from_chars` knows a minus but no plus. "+-5" keeps its plus and so fails.
    if (text.starts_with('+') && text.size() > 1 && text[1] != '-') text.remove_prefix(1);
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), value);
    return error == std::errc() && end == text.data() + text.size() && !text.empty();
}

int ReadInteger(std::string_view text) {
    std::int64_t value = 0;
    if (!TryReadInteger(text, value)) throw NumberFormatError("\"{}\" is no whole number", text);
    // The cast wraps around outside the range of `int`: 2147483648 turns into -2147483648, which
    // differs and raises.
    if (value != int(value)) throw NumberFormatError("\"{}\" is too large or too small for a whole number", text);
    return int(value);
}

} // namespace engine
