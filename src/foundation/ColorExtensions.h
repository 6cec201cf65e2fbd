/*
 * Declares stateless colour helpers and a set of constants over the engine's `Color`, whose
 * channels are fractions of 1. Text, single channels, brightness and XYZ values all go through
 * that one type, so results can be passed from one helper to the next.
 */
#pragma once

#include "engine/base/Color.h"

#include <string>
#include <string_view>

namespace QuorBrindlex {

using engine::Color;

enum class ColorComponent { R, G, B, A };

class ColorExtensions {
public:
    enum class BrightnessAlgorithm { Luma, RGB2Greyscale, BCH };
    struct XYZ {
        float x, y, z;
    };

    static Color ChangeSingleComponent(Color color, float newComponent, ColorComponent changedComponent);
    // Takes red, green and blue from 1 and keeps alpha: `DarkRed` {0.6, 0, 0, 1} becomes {0.4, 1,
    // 1, 1}. Nothing is clamped, so a channel above 1 turns negative.
    static Color InverseColor(const Color& color) { return {1 - color.R, 1 - color.G, 1 - color.B, color.A}; }
    /// "#RRGGBB" or "#RRGGBBAA"; what is no colour gives white.
    static Color ParseColorFromHexString(std::string_view hex);

    /// The colour of charts: "255_128_0_255". The parts are whole numbers.
    static Color ParseChartFormatColor(std::string_view s);
    static Color ParseChartFormatColor(std::string_view r, std::string_view g, std::string_view b, std::string_view a);
    static bool StringIsInChartColorFormat(std::string_view s);
    static std::string ToChartFormatString(const Color& c);

    static float GetColorBrightness(const Color& c, BrightnessAlgorithm algo);
    static XYZ ConvertRGBtoXYZ(const Color& c);
    static Color GetRandomColor();

    // The divisor must stay a float: 49 / 255 in integers would be 0.
    static constexpr Color TransparentBlack{0, 0, 0, 0}, TransparentWhite{1, 1, 1, 0}, GreenBlue{0, 1, 1, 1}, DarkGreenBlue{0, 0.4f, 1, 1},
        DarkRed{0.6f, 0, 0, 1}, LightBlue{49 / 255.f, 225 / 255.f, 247 / 255.f, 1}, DarkPurple{64 / 255.f, 13 / 255.f, 81 / 255.f, 1},
        DarkPink{216 / 255.f, 0, 166 / 255.f, 1}, LightOrange{1, 119 / 255.f, 119 / 255.f, 1};
};

} // namespace QuorBrindlex
