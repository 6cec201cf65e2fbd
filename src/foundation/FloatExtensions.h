#pragma once

#include <string>
#include <string_view>

namespace QuorBrindlex {

/// The number texts of charts, colours and vectors: the same on every device, whatever its language.
class FloatExtensions {
public:
    /// Seven significant digits: 4, 0.5, 1E-05.
    static std::string ToInvariantString(float value);
    static std::string ToInvariantString(float value, std::string_view format);
    /// Blanks around it, a leading sign, "," between groups and an exponent are allowed. Raises a number-format error.
    static float CultureInvariantParse(std::string_view text);
    /// Takes a sign on either side, but no exponent.
    static bool CultureInvariantTryParse(std::string_view text, float& result);
    /// What somebody typed into a field: a decimal comma is one too, because many write it.
    static bool TryParseTyped(std::string text, float& result);
    static bool StringIsInFloatFormat(std::string_view text);

    static bool IsInt(float f);
    /// Equality in practice: the tolerance is the smallest positive float.
    static bool IsApporximatelyEqualTo(float a, float b);
    static bool IsApporximatelyEqualTo(float a, float b, float epsilon);
    /// Cuts towards zero after that many decimal places.
    static float Truncate(float f, int digits);

    // Start and end of animations.
    static constexpr float ZeroToOne[] = {0, 1};
    static constexpr float OneToZero[] = {1, 0};
};

} // namespace QuorBrindlex
