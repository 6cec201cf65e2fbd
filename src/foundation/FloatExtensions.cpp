/*
 * Turns floats into text and back through the engine's number functions, and compares and cuts
 * them. The checking and typed readers end in `CultureInvariantTryParse`, so they accept the same
 * forms; only `CultureInvariantParse` reads in another style and throws.
 */
#include "foundation/FloatExtensions.h"

#include "engine/base/Error.h"
#include "engine/base/Format.h"
#include "engine/base/Number.h"

#include <algorithm>
#include <cmath>
#include <limits>

namespace QuorBrindlex {

using engine::NumberStyle;

std::string FloatExtensions::ToInvariantString(float value) { return engine::WriteNumber(value, 7); }

std::string FloatExtensions::ToInvariantString(float value, std::string_view format) { return engine::FormatNumber(value, format); }

float FloatExtensions::CultureInvariantParse(std::string_view text) {
    float value = 0;
    if (!engine::TryReadNumber(text, NumberStyle::Float, value)) throw engine::NumberFormatError("\"{}\" is no number", text);
    return value;
}

bool FloatExtensions::CultureInvariantTryParse(std::string_view text, float& result) {
    result = 0;
    return engine::TryReadNumber(text, NumberStyle::Plain, result);
}

bool FloatExtensions::TryParseTyped(std::string text, float& result) {
    // "1,5" becomes "1.5" and "1,234" is read as 1.234, but "1,234.5" keeps its comma.
    if (!text.contains('.')) std::ranges::replace(text, ',', '.'); // beside a point, commas stand between thousands
    return CultureInvariantTryParse(text, result);
}

bool FloatExtensions::StringIsInFloatFormat(std::string_view text) {
    float ignored = 0;
    return CultureInvariantTryParse(text, ignored);
}

// The remainder is exact, so no tolerance is needed. NaN and infinity leave NaN, which isn't equal
// to 0, and so are no integers.
bool FloatExtensions::IsInt(float f) { return std::fmod(f, 1.f) == 0; }

bool FloatExtensions::IsApporximatelyEqualTo(float a, float b) { return std::abs(a - b) <= std::numeric_limits<float>::denorm_min(); }

bool FloatExtensions::IsApporximatelyEqualTo(float a, float b, float epsilon) { return std::abs(a - b) < epsilon; }

float FloatExtensions::Truncate(float f, int digits) {
    // With 2 digits 1.239 goes over 123.9 and 123 to 1.23, and −1.239 to −1.23. Negative digits
    // cut before the point: 123 with −1 gives 120.
    const double shift = std::pow(10., digits);
    return float(std::trunc(double(f) * shift) / shift);
}

} // namespace QuorBrindlex
