#pragma once

#include "engine/data/Data.h"

namespace engine {

/// How large letters are, in units of a canvas. Scenes give the name ("FontSize": "Text"); a number is for what is a picture rather than a
/// text, like the result's grade. 15 units are a millimetre on a phone 16 cm wide at 20:9, the hardest case there is.
struct TextSize {
    static constexpr float Caption = 29; // 1.9 mm: what only names or repeats something. Nothing is smaller.
    static constexpr float Text = 33;    // 2.2 mm: what must be read
    static constexpr float Button = 36;
    static constexpr float Heading = 42;
    static constexpr float Story = 44; // 2.9 mm: what is read for minutes
    static constexpr float Title = 54;

    float Units;
    constexpr TextSize(float units = Text) : Units(units) {}
    constexpr operator float() const { return Units; }
};

template <>
struct DataFormat<TextSize> {
    static void Read(DataReader& reader, const Json& value, TextSize& target);
};

} // namespace engine
