#pragma once

#include <glm/vec4.hpp>

namespace engine {

/// Red, green, blue and alpha from 0 to 1, not multiplied with each other. In files "#RRGGBB", "#RRGGBBAA" or three or four numbers.
struct Color {
    float R = 1, G = 1, B = 1, A = 1;

    constexpr Color WithAlpha(float alpha) const { return {R, G, B, alpha}; }
    friend constexpr bool operator==(const Color&, const Color&) = default;
    friend constexpr Color operator*(const Color& a, const Color& b) { return {a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A}; }
    static constexpr Color Mix(const Color& a, const Color& b, float part) {
        return {a.R + (b.R - a.R) * part, a.G + (b.G - a.G) * part, a.B + (b.B - a.B) * part, a.A + (b.A - a.A) * part};
    }
    glm::vec4 Vector() const { return {R, G, B, A}; }
};

} // namespace engine
