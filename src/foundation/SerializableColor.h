#pragma once

#include "engine/data/Data.h"
#include "foundation/ColorExtensions.h"

#include <array>
#include <string>

namespace QuorBrindlex {

/// A colour as saves and content keep it: four numbers in one text, "1@0.5@0@1".
class SerializableColor {
public:
    SerializableColor() : SerializableColor(1, 1, 1, 1) {}
    SerializableColor(float r, float g, float b, float a) : colorStoreString(GetRGBAString(r, g, b, a)) {}
    explicit SerializableColor(const Color& color) : SerializableColor(color.R, color.G, color.B, color.A) {}

    /// Each part cut to 0 to 1. Raises an error when the text is no colour.
    Color GetColor() const;
    void SetColor(const Color& color) { *this = SerializableColor(color); }

    static std::string GetRGBAString(float r, float g, float b, float a);
    static std::array<float, 4> GetRGBAFromString(const std::string& text);

    std::string colorStoreString;
    DATA(SerializableColor, colorStoreString)
    friend bool operator==(const SerializableColor&, const SerializableColor&) = default;
};

} // namespace QuorBrindlex
