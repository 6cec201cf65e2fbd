/*
 * Turns a glyph's outline into a picture of distances to the nearest edge, with the side of the
 * edge told by winding. HarfBuzz walks the outline through callbacks that append straight edges to
 * an Outline. Each edge then lowers the squared distances near it and marks where it crosses the
 * pixel rows, and a last pass sums those marks from the left to tell inside from outside. Calls
 * share nothing but the callback table, which is immutable once made.
 */
#include "engine/text/DistanceField.h"

#include <algorithm>
#include <cmath>
#include <glm/geometric.hpp>
#include <glm/vec2.hpp>

namespace engine {

namespace {
struct Edge {
    glm::vec2 From, To;
};

// The outline as straight edges, in pixels. Curves are cut so that no edge strays more than a thirtieth of a pixel.
struct Outline {
    float Scale;
    std::vector<Edge> Edges;
    glm::vec2 Start{0}, Pen{0};

    glm::vec2 Point(float x, float y) const { return glm::vec2(x, y) * Scale; }
    void LineTo(glm::vec2 to) {
        // An edge without length is dropped, since MeasureFrom divides by the squared length.
        if (to != Pen) Edges.push_back({Pen, to});
        Pen = to;
    }
    void CurveTo(glm::vec2 a, glm::vec2 b, glm::vec2 to) {
        const glm::vec2 from = Pen;
        const float bend = std::max(glm::length(from - 2.f * a + b), glm::length(a - 2.f * b + to));
        // With n steps a chord strays at most 0.75 * bend / n² from the curve, hence the root. A
        // bend of 2 pixels gives the root of 45, about 6.7, so 7 edges. A straight curve still
        // gets one.
        const int steps = std::clamp(int(std::ceil(std::sqrt(bend * 0.75f * 30))), 1, 32);
        for (int i = 1; i < steps; ++i) {
            const float t = float(i) / float(steps), s = 1 - t;
            LineTo(s * s * s * from + 3 * s * s * t * a + 3 * s * t * t * b + t * t * t * to);
        }
        LineTo(to);
    }
};

hb_draw_funcs_t* OutlineFunctions() {
    static hb_draw_funcs_t* const functions = [] {
        hb_draw_funcs_t* made = hb_draw_funcs_create();
        const auto closePath = [](hb_draw_funcs_t*, void* data, hb_draw_state_t*, void*) {
            auto& outline = *static_cast<Outline*>(data);
            // The contour must end where it began, or the marks in a row would not sum to zero.
            outline.LineTo(outline.Start);
        };
        hb_draw_funcs_set_move_to_func(
            made,
            [](hb_draw_funcs_t*, void* data, hb_draw_state_t*, float x, float y, void*) {
                auto& outline = *static_cast<Outline*>(data);
                outline.Start = outline.Pen = outline.Point(x, y);
            },
            nullptr, nullptr);
        hb_draw_funcs_set_line_to_func(
            made,
            [](hb_draw_funcs_t*, void* data, hb_draw_state_t*, float x, float y, void*) {
                auto& outline = *static_cast<Outline*>(data);
                outline.LineTo(outline.Point(x, y));
            },
            nullptr, nullptr);
        hb_draw_funcs_set_cubic_to_func(
            made,
            [](hb_draw_funcs_t*, void* data, hb_draw_state_t*, float ax, float ay, float bx, float by, float x, float y, void*) {
                auto& outline = *static_cast<Outline*>(data);
                outline.CurveTo(outline.Point(ax, ay), outline.Point(bx, by), outline.Point(x, y));
            },
            nullptr, nullptr); // a quadratic curve comes as a cubic one
        hb_draw_funcs_set_close_path_func(made, closePath, nullptr, nullptr);
        hb_draw_funcs_make_immutable(made);
        return made;
    }();
    return functions;
}

// Lowers the squared distances around an edge to those from it.
void MeasureFrom(const Edge& edge, std::vector<float>& squares, int width, int height) {
    // The extra pixel covers the rounding of the box. Pixels outside it are farther away than the
    // spread, so this edge can't matter to them.
    constexpr float reach = GlyphAtlas::Spread + 1;
    const glm::vec2 low = glm::min(edge.From, edge.To) - reach, high = glm::max(edge.From, edge.To) + reach;
    const int left = std::max(0, int(low.x)), right = std::min(width, int(high.x) + 1);
    const int bottom = std::max(0, int(low.y)), top = std::min(height, int(high.y) + 1);
    const glm::vec2 along = edge.To - edge.From;
    const float factor = 1 / glm::dot(along, along);
    for (int y = bottom; y < top; ++y) {
        float* const row = &squares[std::size_t(y * width)];
        const float fromY = float(y) + 0.5f - edge.From.y;
        for (int x = left; x < right; ++x) {
            const float fromX = float(x) + 0.5f - edge.From.x;
            // The nearest point's place on the edge, held between its ends. For an edge from (0,
            // 0) to (4, 0) and a centre at (5.5, 0.5), 5.5 / 4 becomes 1, leaving a square of 1.5²
            // + 0.5² = 2.5.
            const float part = std::min(1.f, std::max(0.f, (fromX * along.x + fromY * along.y) * factor));
            const float dx = fromX - part * along.x, dy = fromY - part * along.y;
            row[x] = std::min(row[x], dx * dx + dy * dy);
        }
    }
}

// Notes where each row's pixel centres pass an edge: the sum from the left tells how often the outline winds around a pixel.
void CountTurns(const Edge& edge, std::vector<std::int8_t>& turns, int width) {
    const bool up = edge.To.y > edge.From.y;
    const glm::vec2 low = up ? edge.From : edge.To, high = up ? edge.To : edge.From;
    // Takes the rows whose centres lie from low.y up to, but not including, high.y, so a corner
    // shared by two edges counts once: 1.5 to 3.5 gives rows 1 and 2. A level edge gets no row,
    // and its slope goes unused. Rows aren't clamped: the edge must lie within the picture.
    const int bottom = int(std::ceil(low.y - 0.5f)), top = int(std::ceil(high.y - 0.5f));
    const float slope = (high.x - low.x) / (high.y - low.y);
    for (int y = bottom; y < top; ++y) {
        const float x = low.x + (float(y) + 0.5f - low.y) * slope;
        // The first pixel whose centre is at or right of the crossing: 2.3 gives column 2.
        const int column = std::clamp(int(std::ceil(x - 0.5f)), 0, width - 1);
        turns[std::size_t(y * width + column)] += up ? 1 : -1;
    }
}
} // namespace

GlyphPicture DrawDistanceField(hb_font_t* font, hb_codepoint_t glyph, float scale) {
    Outline outline{scale, {}};
    hb_font_get_glyph_shape(font, glyph, OutlineFunctions(), &outline);
    GlyphPicture picture;
    if (outline.Edges.empty()) return picture;

    glm::vec2 low = outline.Edges[0].From, high = low;
    // To is enough, because in a closed contour each From is another edge's To.
    for (const Edge& edge : outline.Edges) low = glm::min(low, edge.To), high = glm::max(high, edge.To);
    picture.Left = int(std::floor(low.x - GlyphAtlas::Spread));
    picture.Bottom = int(std::floor(low.y - GlyphAtlas::Spread));
    picture.Width = int(std::ceil(high.x + GlyphAtlas::Spread)) - picture.Left;
    picture.Height = int(std::ceil(high.y + GlyphAtlas::Spread)) - picture.Bottom;

    const auto size = std::size_t(picture.Width * picture.Height);
    const glm::vec2 corner(picture.Left, picture.Bottom);
    std::vector<float> squares(size, GlyphAtlas::Spread * GlyphAtlas::Spread);
    std::vector<std::int8_t> turns(size);
    for (Edge edge : outline.Edges) {
        edge = {edge.From - corner, edge.To - corner};
        MeasureFrom(edge, squares, picture.Width, picture.Height);
        CountTurns(edge, turns, picture.Width);
    }

    picture.Pixels.resize(size);
    for (int y = 0, i = 0; y < picture.Height; ++y) {
        for (int x = 0, winding = 0; x < picture.Width; ++x, ++i) {
            // Any sum but zero is inside, so overlapping contours of one direction stay filled.
            // Marks of 0, -1, 0, 1 sum to 0, -1, -1, 0: the middle two pixels are inside.
            winding += turns[std::size_t(i)];
            const float distance = std::sqrt(squares[std::size_t(i)]) * (127 / GlyphAtlas::Spread);
            // The edge itself is 128. Distances are capped at the spread, so values stay within 1
            // to 255.
            picture.Pixels[std::size_t(i)] = std::uint8_t(std::lround(128 + (winding ? distance : -distance)));
        }
    }
    return picture;
}

} // namespace engine
