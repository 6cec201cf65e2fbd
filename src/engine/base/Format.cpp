/*
 * Writes numbers by a pattern and fills numbered placeholders in texts. A finite number becomes a
 * string of decimal figures, is rounded as text to the pattern's decimals and then laid out place
 * by place, so no binary arithmetic disturbs the result. Infinities and NaN skip the pattern and
 * go to `WriteNumber`. `FormatText` walks its pattern once and hands what stands behind a colon to
 * the argument, which tests that pattern before using it, so an unknown one raises nothing there.
 */
#include "engine/base/Format.h"

#include "engine/base/Error.h"
#include "engine/base/Number.h"

#include <algorithm>
#include <cctype>
#include <charconv>
#include <cmath>

namespace engine {

namespace {

/// A number's decimal figures: 12.5 is "125" with 2 before the point.
struct Figures {
    // Empty for zero; otherwise the first figure is not 0. Places beyond the end count as 0.
    std::string Digits;
    // Negative for small numbers: 0.05 has the figure 5 and -1 here.
    int BeforePoint = 0;
    bool Negative = false;
};

// Rounding to `digits` figures comes before the pattern's own rounding and removes binary noise:
// 1.005 is stored slightly too small, but 15 figures make it 1.00500000000000, so "0.00" gives
// 1.01.
Figures Decimal(double value, int digits) {
    Figures figures;
    figures.Negative = std::signbit(value);
    if (value == 0) return figures;
    char buffer[64];
    const auto end = std::to_chars(buffer, buffer + sizeof buffer, std::abs(value), std::chars_format::scientific, digits - 1).ptr;
    const std::string_view text(buffer, std::size_t(end - buffer));
    const std::size_t mark = text.find('e');
    for (const char sign : text.substr(0, mark))
        if (sign != '.') figures.Digits += sign;
    // The exponent counts from behind the first figure, hence the one more: 12.5 is 1.25e+01 and
    // has 2 before the point.
    figures.BeforePoint = std::atoi(std::string(text.substr(mark + 1)).c_str()) + 1;
    return figures;
}

Figures Decimal(std::int64_t value) {
    Figures figures;
    figures.Negative = value < 0;
    if (value == 0) return figures;
    // The sign is cut from the text instead of negating the value, as the smallest 64-bit integer
    // has no positive counterpart.
    figures.Digits = std::to_string(value).substr(value < 0);
    figures.BeforePoint = int(figures.Digits.size());
    return figures;
}

// Rounds in decimal with a carry by hand. 9.96 to one decimal keeps "99", the 6 behind rounds up,
// both nines turn to 0 and a 1 goes in front: "100" with 2 before the point, 10.0.
void Round(Figures& figures, int decimals) {
    const int keep = figures.BeforePoint + decimals;
    if (keep >= int(figures.Digits.size())) return;
    // With `keep` at 0 the first figure still decides, so 0.5 without decimals becomes 1. Below 0
    // the number is under a tenth of the last place and vanishes, like 0.04.
    const bool up = keep >= 0 && figures.Digits[std::size_t(keep)] >= '5';
    figures.Digits.resize(std::size_t(std::max(keep, 0)));
    if (!up) return;
    int at = keep - 1;
    while (at >= 0 && figures.Digits[std::size_t(at)] == '9') figures.Digits[std::size_t(at--)] = '0';
    if (at >= 0) {
        ++figures.Digits[std::size_t(at)];
    } else {
        figures.Digits.insert(0, 1, '1');
        ++figures.BeforePoint;
    }
}

/// "F2" or "N", unlike "0.0".
bool IsLetterFormat(std::string_view text) {
    return !text.empty() && std::isalpha(static_cast<unsigned char>(text[0])) &&
           std::ranges::all_of(text.substr(1), [](char sign) { return sign >= '0' && sign <= '9'; });
}

// The empty pattern and other letters such as "X2" are unknown.
bool IsKnown(std::string_view text) {
    return IsLetterFormat(text) ? std::string_view("FfDdNn").contains(text[0]) : text.find_first_of("0#") != std::string_view::npos;
}

struct Pattern {
    std::string_view Before, After;
    // The fewest digits before the point, then the fewest and the most behind it.
    int Whole = 0, Decimals = 0, MostDecimals = 0;
    bool Groups = false, Percent = false;
};

Pattern Read(std::string_view text) {
    if (!IsKnown(text)) throw ArgumentError("\"{}\" is no format for a number; expected one like \"0.0\" or \"F2\"", text);
    Pattern pattern;
    if (IsLetterFormat(text)) {
        // `from_chars` leaves the count alone when no digits follow, so "F" means two decimals and
        // "D" one digit.
        int count = text[0] == 'D' || text[0] == 'd' ? 1 : 2;
        std::from_chars(text.data() + 1, text.data() + text.size(), count);
        const bool isWhole = text[0] == 'D' || text[0] == 'd';
        pattern.Whole = isWhole ? count : 1;
        pattern.Decimals = pattern.MostDecimals = isWhole ? 0 : count;
        pattern.Groups = text[0] == 'N' || text[0] == 'n';
        return pattern;
    }
    pattern.Percent = text.find('%') != std::string_view::npos;
    const std::size_t first = text.find_first_of("0#."), last = text.find_last_of("0#.");
    pattern.Before = text.substr(0, first);
    pattern.After = text.substr(last + 1);
    bool afterPoint = false;
    // A 0 behind the point makes the decimals up to it compulsory: "0.0#" asks for one or two,
    // "0.##" for none to two.
    for (const char sign : text.substr(first, last - first + 1)) {
        if (sign == '.') afterPoint = true;
        else if (sign == ',') pattern.Groups = true;
        else if (!afterPoint) pattern.Whole += sign == '0';
        else if (++pattern.MostDecimals; sign == '0') pattern.Decimals = pattern.MostDecimals;
    }
    return pattern;
}

std::string Write(Figures figures, std::string_view text) {
    const Pattern pattern = Read(text);
    // Moving the point multiplies by 100 exactly, and it must happen before rounding: 0.125 with
    // "0.0%" is 12.5%.
    if (pattern.Percent) figures.BeforePoint += 2;
    Round(figures, pattern.MostDecimals);

    const auto digit = [&](int place) { // 0 is the first before the point, -1 the first behind it
        const int at = figures.BeforePoint - 1 - place;
        return at >= 0 && at < int(figures.Digits.size()) ? figures.Digits[std::size_t(at)] : '0';
    };
    std::string number;
    for (int place = std::max(figures.BeforePoint, pattern.Whole) - 1; place >= 0; --place) {
        number += digit(place);
        // Follows places 3, 6 and so on: 1234567 becomes 1,234,567.
        if (pattern.Groups && place > 0 && place % 3 == 0) number += ',';
    }
    std::string decimals;
    for (int place = 1; place <= pattern.MostDecimals; ++place) decimals += digit(-place);
    while (int(decimals.size()) > pattern.Decimals && decimals.back() == '0') decimals.pop_back();
    if (!decimals.empty()) number += "." + decimals;
    // Judged by the digits written, so -0.04 with "0.0" gives "0.0" without a minus.
    const bool isZero = number.find_first_of("123456789") == std::string::npos;
    return (figures.Negative && !isZero ? "-" : "") + std::string(pattern.Before) + number + std::string(pattern.After);
}

} // namespace

std::string FormatNumber(double value, std::string_view pattern) {
    return std::isfinite(value) ? Write(Decimal(value, 15), pattern) : WriteNumber(value, 15);
}

std::string FormatNumber(float value, std::string_view pattern) {
    // Seven figures, because the float 0.1 widened to a double is 0.10000000149.
    return std::isfinite(value) ? Write(Decimal(double(value), 7), pattern) : WriteNumber(value, 7);
}

std::string FormatNumber(std::int64_t value, std::string_view pattern) { return Write(Decimal(value), pattern); }

std::string TextArgument::Format(std::string_view pattern) const {
    return std::visit(
        [&](const auto& value) -> std::string {
            using Kind = std::remove_cvref_t<decltype(value)>;
            if constexpr (std::same_as<Kind, std::string_view>) return std::string(value);
            else if (IsKnown(pattern)) return FormatNumber(value, pattern);
            else if constexpr (std::same_as<Kind, std::int64_t>) return std::to_string(value);
            else return WriteNumber(value, std::same_as<Kind, float> ? 7 : 15);
        },
        Value_);
}

std::string FormatText(std::string_view pattern, std::span<const TextArgument> arguments) {
    std::string text;
    text.reserve(pattern.size() + 16);
    for (std::size_t i = 0; i < pattern.size(); ++i) {
        const char sign = pattern[i];
        // Comes before the search for placeholders, so "{{0}}" gives "{0}".
        if ((sign == '{' || sign == '}') && i + 1 < pattern.size() && pattern[i + 1] == sign) {
            text += sign;
            ++i;
            continue;
        }
        std::size_t index = 0;
        const char* const end = pattern.data() + pattern.size();
        const auto [after, error] =
            sign == '{' ? std::from_chars(pattern.data() + i + 1, end, index) : std::from_chars_result{end, std::errc::invalid_argument};
        const std::size_t next = std::size_t(after - pattern.data()), close = pattern.find('}', next);
        // `pattern[next]` is read last: once `close` is found, `next` is known to lie inside the
        // pattern.
        if (error != std::errc() || index >= arguments.size() || close == std::string_view::npos ||
            (pattern[next] != '}' && pattern[next] != ':')) {
            // Just the brace is copied. The scan goes on right behind it, so a placeholder further
            // on is still filled.
            text += sign;
            continue;
        }
        text += arguments[index].Format(pattern[next] == ':' ? pattern.substr(next + 1, close - next - 1) : std::string_view());
        i = close;
    }
    return text;
}

} // namespace engine
