/*
 * Packs glyph pictures into large pages of distance bytes. Add picks a shelf with room, opening a
 * shelf or a page where needed, copies the pixels and moves the shelf's free column on. Nothing is
 * moved or removed later, so a cell stays valid once it is given out. Each copy widens the page's
 * range of changed rows, from which the textures are brought up to date.
 */
#include "engine/text/GlyphAtlas.h"

#include <algorithm>
#include <cmath>
#include <cstring>
#include <new>

namespace engine {

namespace {
// Glyphs stand side by side on shelves. Each shelf takes only glyphs of nearly its own height, so little room is lost.
struct Shelf {
    // X is the first free column.
    int Page, Y, Height, X;
};
constexpr int ShelfStep = 8;

struct Atlas {
    std::vector<GlyphPage> Pages;
    std::vector<Shelf> Shelves;
    // Starts at the full height, so the first glyph finds no room and opens the first page.
    int NextY = GlyphAtlas::PageSize; // on the last page
};

Atlas& Common() {
    static Atlas& atlas = *new Atlas;
    return atlas;
}

void Copy(GlyphPage& page, int x, int y, int width, int height, const std::uint8_t* pixels) {
    for (int row = 0; row < height; ++row)
        std::memcpy(&page.Pixels[std::size_t((y + row) * GlyphAtlas::PageSize + x)], pixels + row * width, std::size_t(width));
    // An end of 0 means that nothing has changed, and then the old first row must not count. Rows
    // 40 to 56 followed by 16 to 24 make 16 to 56, including what lies between.
    page.FirstChangedRow = page.EndOfChangedRows ? std::min(page.FirstChangedRow, y) : y;
    page.EndOfChangedRows = std::max(page.EndOfChangedRows, y + height);
}

void AddBar(GlyphPage& page) {
    constexpr float middle = GlyphAtlas::BarRows / 2.f, half = GlyphAtlas::BarRows / 8.f;
    std::uint8_t pixels[GlyphAtlas::BarRows * GlyphAtlas::BarColumns];
    for (int i = 0; i < int(std::size(pixels)); ++i) {
        // Measured from the middle of each row. With 16 rows the bar fills rows 6 to 9: row 8 lies
        // 1.5 pixels inside and becomes 160, row 5 half a pixel outside and becomes 117.
        const float distance = half - std::abs(float(i / GlyphAtlas::BarColumns) + 0.5f - middle);
        pixels[i] = std::uint8_t(std::lround(128 + distance * 127 / GlyphAtlas::Spread));
    }
    Copy(page, 0, 0, GlyphAtlas::BarColumns, GlyphAtlas::BarRows, pixels);
}

Shelf& FindShelf(Atlas& atlas, int width, int height) {
    // Rounds up to a multiple of 8: 41 becomes 48, and 48 stays.
    const int shelfHeight = (height + ShelfStep - 1) / ShelfStep * ShelfStep;
    for (Shelf& shelf : atlas.Shelves)
        if (shelf.Height == shelfHeight && shelf.X + width <= GlyphAtlas::PageSize) return shelf;

    if (atlas.NextY + shelfHeight > GlyphAtlas::PageSize) {
        // From calloc, memory that nobody writes to costs nothing.
        auto* pixels = static_cast<std::uint8_t*>(std::calloc(GlyphAtlas::PageSize, GlyphAtlas::PageSize));
        if (!pixels) throw std::bad_alloc();
        atlas.Pages.push_back({decltype(GlyphPage::Pixels)(pixels), 0, 0});
        AddBar(atlas.Pages.back());
        // Shelves begin above the bar, which would be overwritten otherwise.
        atlas.NextY = GlyphAtlas::BarRows;
    }
    // Growing the list may move the shelves, so a returned reference holds until the next shelf is
    // added.
    atlas.Shelves.push_back({int(atlas.Pages.size()) - 1, atlas.NextY, shelfHeight, 0});
    atlas.NextY += shelfHeight;
    return atlas.Shelves.back();
}
} // namespace

std::vector<GlyphPage>& GlyphAtlas::Pages() { return Common().Pages; }

GlyphCell GlyphAtlas::Add(const GlyphPicture& picture) {
    Atlas& atlas = Common();
    Shelf& shelf = FindShelf(atlas, picture.Width, picture.Height);
    const GlyphCell cell{std::uint16_t(shelf.Page), std::uint16_t(shelf.X), std::uint16_t(shelf.Y), std::uint16_t(picture.Width),
                         std::uint16_t(picture.Height)};
    Copy(atlas.Pages[std::size_t(shelf.Page)], cell.X, cell.Y, cell.Width, cell.Height, picture.Pixels.data());
    shelf.X += picture.Width;
    return cell;
}

} // namespace engine
