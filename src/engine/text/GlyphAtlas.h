#pragma once

#include <cstdint>
#include <cstdlib>
#include <memory>
#include <vector>

namespace engine {

/// One picture full of glyphs, a byte for each pixel, rows from the bottom up. A byte is the distance to the glyph's edge: 128 on it,
/// more inside, 127 steps for `GlyphAtlas::Spread` pixels. What was drawn since the last look lies in the changed rows.
struct GlyphPage {
    struct Free {
        void operator()(void* memory) const { std::free(memory); }
    };
    std::unique_ptr<std::uint8_t[], Free> Pixels;
    int FirstChangedRow, EndOfChangedRows; // who copies the rows sets both to 0
};

/// A part of a page; 65535 is the page's right or upper edge.
struct GlyphPlace {
    std::uint16_t Left = 0, Bottom = 0, Right = 0, Top = 0;
};

/// A rectangle of a page, in pixels.
struct GlyphCell {
    std::uint16_t Page = 0, X = 0, Y = 0, Width = 0, Height = 0;
};

/// A glyph's picture before it has a place.
struct GlyphPicture {
    int Left = 0, Bottom = 0; // of the whole picture, from the pen, in pixels
    int Width = 0, Height = 0;
    std::vector<std::uint8_t> Pixels;
};

/// The pictures of all glyphs drawn so far, shared by all fonts and sizes. Main thread only.
class GlyphAtlas {
public:
    static constexpr int PageSize = 2048;
    static constexpr float Spread = 6;

    static constexpr GlyphPlace PlaceOf(float left, float bottom, float right, float top) {
        constexpr float factor = 65535.f / PageSize;
        return {std::uint16_t(left * factor + 0.5f), std::uint16_t(bottom * factor + 0.5f), std::uint16_t(right * factor + 0.5f),
                std::uint16_t(top * factor + 0.5f)};
    }

    static std::vector<GlyphPage>& Pages();
    static GlyphCell Add(const GlyphPicture& picture);

    /// Every page has a level bar at its lower left, for underlines: this many rows high with its margins, a quarter of them filled.
    /// All its columns are alike.
    static constexpr int BarRows = 16, BarColumns = 4;
};

} // namespace engine
