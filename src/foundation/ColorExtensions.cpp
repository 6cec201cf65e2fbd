/*
 * Converts colours from and to text, and measures their brightness. Two notations are read:
 * hexadecimal, where bad input gives a default Color, and four whole numbers joined by "_", where
 * it throws an ArgumentError. Components are stored as fractions, with 255 in either notation
 * standing for 1.
 */
#include "foundation/ColorExtensions.h"

#include "engine/base/Error.h"
#include "engine/base/Number.h"
#include "engine/base/Random.h"
#include "engine/base/Text.h"
#include "foundation/FloatExtensions.h"

#include <algorithm>
#include <charconv>
#include <cmath>

namespace QuorBrindlex {

Color ColorExtensions::ChangeSingleComponent(Color color, float newComponent, ColorComponent changedComponent) {
    // The pointers lead into the copy taken by value, so the caller's colour stays as it was.
    // Their order must match the values of ColorComponent.
    float* const parts[] = {&color.R, &color.G, &color.B, &color.A};
    if (int(changedComponent) < 0 || int(changedComponent) > 3)
        throw engine::ArgumentError("a colour has no component {}", int(changedComponent));
    *parts[int(changedComponent)] = newComponent;
    return color;
}

Color ColorExtensions::ParseColorFromHexString(std::string_view hex) {
    unsigned bits = 0;
    if (!hex.starts_with('#') || (hex.size() != 7 && hex.size() != 9)) return {};
    const auto [end, error] = std::from_chars(hex.data() + 1, hex.data() + hex.size(), bits, 16);
    // from_chars stops without an error at the first character that is no digit, so "#12345G" is
    // caught only by comparing the end.
    if (error != std::errc() || end != hex.data() + hex.size()) return {};
    // Six digits get a full alpha: "#FF8000" becomes FF8000FF, which is read as 1, 0.502, 0 and 1.
    if (hex.size() == 7) bits = bits << 8 | 0xFF;
    const auto part = [&](int shift) { return float(bits >> shift & 0xFF) / 255; };
    return {part(24), part(16), part(8), part(0)};
}

Color ColorExtensions::ParseChartFormatColor(std::string_view s) {
    const auto parts = engine::Split(s, '_');
    float values[4];
    for (std::size_t i = 0; i < 4; ++i) {
        std::int64_t value = 0;
        // The last test refuses numbers too large for an int. There is no clamping to 255: 510
        // gives 2.
        if (i >= parts.size() || !engine::TryReadInteger(parts[i], value) || value != int(value))
            throw engine::ArgumentError("you did not enter a valid color component{}", s);
        values[i] = float(value) / 255;
    }
    return {values[0], values[1], values[2], values[3]};
}

Color ColorExtensions::ParseChartFormatColor(std::string_view r, std::string_view g, std::string_view b, std::string_view a) {
    try {
        return ParseChartFormatColor(fmt::format("{}_{}_{}_{}", r, g, b, a));
    } catch (const engine::ArgumentError&) {
        // Thrown anew so that the message names the four parts as they were passed.
        throw engine::ArgumentError("you did not enter a valid color component in r:{},g:{},b:{},a:{}", r, g, b, a);
    }
}

bool ColorExtensions::StringIsInChartColorFormat(std::string_view s) {
    const auto parts = engine::Split(s, '_');
    // Tests without throwing. Exactly four parts are needed, and 256 still passes.
    return parts.size() == 4 && std::ranges::all_of(parts, [](const std::string& part) {
               float value = 0;
               return FloatExtensions::CultureInvariantTryParse(part, value) && value >= 0 && value <= 256;
           });
}

std::string ColorExtensions::ToChartFormatString(const Color& c) {
    const auto part = [](float value) { return engine::Cut(double(value * 255)); };
    return fmt::format("{}_{}_{}_{}", part(c.R), part(c.G), part(c.B), part(c.A));
}

// Alpha plays no part. The scales differ: white gives 1 with the two weighted formulas, but about
// 1.42 with BCH, so compare only results of the same algorithm.
float ColorExtensions::GetColorBrightness(const Color& c, BrightnessAlgorithm algo) {
    if (algo == BrightnessAlgorithm::RGB2Greyscale) return std::sqrt(0.241f * c.R * c.R + 0.691f * c.G * c.G + 0.068f * c.B * c.B);
    if (algo != BrightnessAlgorithm::BCH) return 0.299f * c.R + 0.587f * c.G + 0.114f * c.B;
    const auto [x, y, z] = ConvertRGBtoXYZ(c);
    const float d = 0.2053f * x + 0.7125f * y + 0.4670f * z, e = 1.8537f * x - 1.2797f * y - 0.4429f * z,
                f = -0.3655f * x + 1.0120f * y - 0.6104f * z;
    return std::sqrt(d * d + e * e + f * f);
}

ColorExtensions::XYZ ColorExtensions::ConvertRGBtoXYZ(const Color& c) {
    // Undoes the sRGB curve, because the weights below hold for linear light: 0.5 becomes about
    // 0.214.
    const auto linear = [](float v) { return v <= 0.04045f ? v / 12.92f : std::pow((v + 0.055f) / 1.055f, 2.4f); };
    const float r = linear(c.R), g = linear(c.G), b = linear(c.B);
    return {0.4124f * r + 0.3576f * g + 0.1805f * b, 0.2126f * r + 0.7152f * g + 0.0722f * b, 0.0193f * r + 0.1192f * g + 0.9505f * b};
}

// Only the colour is random; it is always opaque.
Color ColorExtensions::GetRandomColor() { return {engine::Random::Value(), engine::Random::Value(), engine::Random::Value(), 1}; }

} // namespace QuorBrindlex
