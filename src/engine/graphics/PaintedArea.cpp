/*
 * Works out how many pixels a quad covers on the screen by clipping its two triangles and summing
 * their areas. PaintedArea turns the wanted pixels into bounds from -1 to 1, and Cut then trims
 * each triangle by one plane after another. The division by w waits until the trimming is done,
 * since corners behind the eye would otherwise come out mirrored.
 */
#include "engine/graphics/PaintedArea.h"

#include <array>
#include <cmath>

namespace engine {

namespace {

/// The corners of a triangle of which parts were cut off, before the division by w.
struct Polygon {
    // A plane adds at most one corner to a convex polygon, so a triangle cut by five planes has no
    // more than eight.
    std::array<glm::vec4, 9> Points;
    int Count = 0;
    void Add(const glm::vec4& point) { Points[std::size_t(Count++)] = point; }
};

Polygon Cut(const Polygon& polygon, const glm::vec4& plane) {
    Polygon kept;
    for (int i = 0; i < polygon.Count; ++i) {
        const glm::vec4 &from = polygon.Points[std::size_t(i)], &to = polygon.Points[std::size_t((i + 1) % polygon.Count)];
        const float before = glm::dot(from, plane), after = glm::dot(to, plane);
        if (before >= 0) kept.Add(from);
        // The two ends lie on different sides here, so the divisor isn't zero: distances 1 and -3
        // put the new corner a quarter of the way along.
        if ((before >= 0) != (after >= 0)) kept.Add(glm::mix(from, to, before / (before - after)));
    }
    return kept;
}

} // namespace

double PaintedArea(const Corner* corners, const glm::mat4& toClip, const PixelArea& area, const PixelArea& inside) {
    const glm::vec2 size = area.Size, low = glm::vec2(inside.LowerLeft - area.LowerLeft) / size * 2.f - 1.f;
    const glm::vec2 from = glm::max(low, -1.f), to = glm::min(low + glm::vec2(inside.Size) / size * 2.f, 1.f);
    if (from.x >= to.x || from.y >= to.y) return 0;
    // In order: z at least -w, then x and y within the bounds times w.
    const glm::vec4 planes[] = {{0, 0, 1, 1}, {1, 0, 0, -from.x}, {-1, 0, 0, to.x}, {0, 1, 0, -from.y}, {0, -1, 0, to.y}};

    double pixels = 0;
    for (const auto& triangle : {std::array{0, 1, 2}, std::array{2, 1, 3}}) {
        Polygon seen;
        for (const int corner : triangle) seen.Add(toClip * glm::vec4(corners[corner].Position, 1));
        for (const glm::vec4& plane : planes) seen = Cut(seen, plane);
        double doubled = 0;
        for (int i = 0; i < seen.Count; ++i) {
            const glm::vec4 &a = seen.Points[std::size_t(i)], &b = seen.Points[std::size_t((i + 1) % seen.Count)];
            doubled += double(a.x / a.w) * double(b.y / b.w) - double(b.x / b.w) * double(a.y / a.w);
        }
        // The sum is twice the area, negative for one winding, in a space 2 wide and 2 high. For
        // 200 by 100 pixels, a sum of 4 gives 4 / 2 * 100 * 50 = 10000.
        pixels += std::abs(doubled) / 2 * double(size.x) / 2 * double(size.y) / 2;
    }
    return pixels;
}

} // namespace engine
