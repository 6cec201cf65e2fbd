/*
 * Converts a colour to and from one text with "@" between the parts. The text is the only thing
 * stored, so each GetColor reads it again.
 */
#include "foundation/SerializableColor.h"

#include "engine/base/Text.h"
#include "foundation/FloatExtensions.h"

#include <algorithm>

namespace QuorBrindlex {

DATA_JSON(SerializableColor)

Color SerializableColor::GetColor() const {
    const auto [r, g, b, a] = GetRGBAFromString(colorStoreString);
    return {std::clamp(r, 0.f, 1.f), std::clamp(g, 0.f, 1.f), std::clamp(b, 0.f, 1.f), std::clamp(a, 0.f, 1.f)};
}

std::string SerializableColor::GetRGBAString(float r, float g, float b, float a) {
    return fmt::format("{}@{}@{}@{}", FloatExtensions::ToInvariantString(r), FloatExtensions::ToInvariantString(g),
                       FloatExtensions::ToInvariantString(b), FloatExtensions::ToInvariantString(a));
}

std::array<float, 4> SerializableColor::GetRGBAFromString(const std::string& text) {
    const auto parts = engine::Split(text, '@');
    // Fewer than four parts raise an error; parts after the fourth are ignored.
    if (parts.size() < 4) throw engine::ArgumentError("\"{}\" is no colour: it needs four numbers", text);
    std::array<float, 4> rgba;
    for (std::size_t i = 0; i < rgba.size(); ++i) rgba[i] = FloatExtensions::CultureInvariantParse(parts[i]);
    return rgba;
}

} // namespace QuorBrindlex
