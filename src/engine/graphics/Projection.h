#pragma once

#include <cmath>
#include <glm/mat4x4.hpp>
#include <glm/vec2.hpp>

namespace engine {

/// Matrices for `Batch::Begin`. There is no depth: only what lies behind the eye is cut off.
struct Projection {
    /// Shows the rectangle between two corners, without perspective.
    static glm::mat4 Flat(const glm::vec2& lowerLeft, const glm::vec2& upperRight) {
        const glm::vec2 size = upperRight - lowerLeft, middle = lowerLeft + upperRight;
        return {2 / size.x, 0, 0, 0, 0, 2 / size.y, 0, 0, 0, 0, 0, 0, -middle.x / size.x, -middle.y / size.y, 0, 1};
    }
    /// What an eye at the origin sees that looks along z.
    static glm::mat4 Perspective(float verticalDegrees, float aspect) {
        constexpr float nearest = 0.01f;
        const float y = 1 / std::tan(verticalDegrees * 0.0087266463f);
        return {y / aspect, 0, 0, 0, 0, y, 0, 0, 0, 0, 1, 1, 0, 0, -2 * nearest, 0};
    }
};

} // namespace engine
