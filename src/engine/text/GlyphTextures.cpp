/*
 * Mirrors the atlas pages as textures, created when first asked for, and sends the rows marked as
 * changed before handing one out.
 */
#include "engine/text/GlyphTextures.h"

#include "engine/text/GlyphAtlas.h"

#include <memory>
#include <vector>

namespace engine {

const Texture& GlyphTextures::Page(std::size_t number) {
    static auto& textures = *new std::vector<std::unique_ptr<Texture>>;
    while (textures.size() <= number) {
        textures.push_back(std::make_unique<Texture>(glm::ivec2(GlyphAtlas::PageSize), Texture::Kind::Distance));
        // The pixels that the whole range of a byte spans: 127 steps cover 6 of them, so 255 cover
        // about 12.
        textures.back()->DistanceRange = GlyphAtlas::Spread * 255 / 127;
    }
    GlyphPage& page = GlyphAtlas::Pages()[number];
    // No rows, no upload.
    if (const int rows = page.EndOfChangedRows - page.FirstChangedRow) {
        const auto* pixels = page.Pixels.get() + std::ptrdiff_t(page.FirstChangedRow) * GlyphAtlas::PageSize;
        textures[number]->Write({0, page.FirstChangedRow}, {GlyphAtlas::PageSize, rows}, pixels);
        page.FirstChangedRow = page.EndOfChangedRows = 0;
    }
    return *textures[number];
}

} // namespace engine
