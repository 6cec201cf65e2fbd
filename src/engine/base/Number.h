#pragma once

#include <cstdint>
#include <limits>
#include <string>
#include <string_view>

namespace engine {

/// The general format with that many significant digits, whatever the device's language: "4", "0.5", "1E-05", "1.234568E+07".
/// Fixed form from 1E-04 up to below 10 to the power of `digits`.
std::string WriteNumber(double value, int digits);
std::string WriteNumber(float value, int digits);
/// The fewest digits of 7 and 9 (15 and 17) that read back to the same value.
std::string WriteExactNumber(float value);
std::string WriteExactNumber(double value);

enum class NumberStyle {
    Float, // surrounding blanks, a leading sign, "," between groups, an exponent
    Plain  // surrounding blanks, a sign on either side, "," between groups, no exponent
};
/// False when the text is no such number; "nan" and "inf" are none.
bool TryReadNumber(std::string_view text, NumberStyle style, double& value);
/// Rounded once, to the nearest float.
bool TryReadNumber(std::string_view text, NumberStyle style, float& value);
/// Surrounding blanks and a leading sign; false out of range too.
bool TryReadInteger(std::string_view text, std::int64_t& value);
/// Raises a `NumberFormatError`.
int ReadInteger(std::string_view text);

/// Towards zero; what doesn't fit becomes the nearest end of the range, and no number becomes 0. The plain cast is undefined there.
template <class Integer = int>
constexpr Integer Cut(double value) {
    if (value != value) return 0;
    // Compared as doubles: the largest 64-bit integer rounds up to one that no longer fits.
    if (value >= double(std::numeric_limits<Integer>::max())) return std::numeric_limits<Integer>::max();
    if (value <= double(std::numeric_limits<Integer>::min())) return std::numeric_limits<Integer>::min();
    return Integer(value);
}

} // namespace engine
