/*
 * Turns the quads of a laid-out text into corners in a batch. Neighbouring quads on the same atlas
 * page go in together under one texture, and colour and edge are worked out anew when they differ
 * from the quad before. Asking for a page's texture also uploads its changed rows, so the glyphs
 * must be in the atlas by then.
 */
#include "engine/text/TextDrawing.h"

#include <algorithm>

namespace engine {

namespace {
// The atlas as the graphics processor has it.
const Texture& PageTexture(std::size_t number) {
    // Held by pointer, so the address given to the batch stays good when the list grows.
    static auto& textures = *new std::vector<std::unique_ptr<Texture>>;
    while (textures.size() <= number) {
        textures.push_back(std::make_unique<Texture>(glm::ivec2(GlyphAtlas::PageSize), Texture::Kind::Distance));
        textures.back()->DistanceRange = GlyphAtlas::Spread * 255 / 127;
    }
    GlyphPage& page = GlyphAtlas::Pages()[number];
    if (const int rows = page.EndOfChangedRows - page.FirstChangedRow) {
        const auto* pixels = page.Pixels.get() + std::ptrdiff_t(page.FirstChangedRow) * GlyphAtlas::PageSize;
        textures[number]->Write({0, page.FirstChangedRow}, {GlyphAtlas::PageSize, rows}, pixels);
        page.FirstChangedRow = page.EndOfChangedRows = 0;
    }
    return *textures[number];
}

// What neighbouring glyphs have in common.
struct Strokes {
    // A number that looks aren't expected to reach, so that the first quad works out its colour.
    std::uint32_t Look = ~0u;
    Color Colour;
    engine::Tint Tint = 0;
    float Boldness = 0;
    std::uint32_t Edge = 0;
};
} // namespace

void DrawText(Batch& batch, const TextLayout& layout, const glm::mat4& place, const TextInk& ink) {
    // The layout is flat, so the matrix's third column has no part in it.
    const glm::vec3 right(place[0]), up(place[1]), origin(place[3]);
    const std::span<const GlyphQuad> quads = layout.Quads();
    Strokes strokes;
    // Needed before the loop, which renews the edge when the boldness changes and so leaves it
    // alone for quads of boldness 0.
    strokes.Edge = GlyphEdge(ink.Grow, ink.Blur);
    for (std::size_t first = 0, end; first < quads.size(); first = end) {
        const std::uint16_t page = quads[first].Page;
        // A run ends at another page or at the batch's limit: pages 0, 0, 1 make one run of two
        // quads and one of a single quad.
        end = first + 1;
        while (end < quads.size() && quads[end].Page == page && end - first < Batch::MaxQuads) ++end;

        const auto room = batch.Add({&PageTexture(page)}, int(end - first));
        Corner* corner = room.Corners;
        for (const GlyphQuad& quad : quads.subspan(first, end - first)) {
            if (quad.Look != strokes.Look) {
                strokes.Look = quad.Look;
                strokes.Colour = layout.ColorOf(quad).On(ink.Color);
                strokes.Tint = ToTint(strokes.Colour);
            }
            if (quad.Boldness != strokes.Boldness) {
                strokes.Boldness = quad.Boldness;
                strokes.Edge = GlyphEdge(ink.Grow + quad.Boldness, ink.Blur);
            }
            // A copy, so that one faded character leaves the colour kept for its neighbours as it
            // is. An alpha of 51 leaves a fifth of the colour's own.
            Tint tint = strokes.Tint;
            if (quad.Character < ink.Alphas.size() && ink.Alphas[quad.Character] < 255)
                tint = ToTint(strokes.Colour.WithAlpha(strokes.Colour.A * float(ink.Alphas[quad.Character]) / 255));

            const std::uint32_t edge = room.Ink | strokes.Edge;
            // The slant shifts the upper edge alone, which leans the letter while its foot stays
            // in place.
            const glm::vec3 lower = origin + up * quad.Min.y, upper = origin + up * quad.Max.y + right * quad.Slant;
            const glm::vec3 left = right * quad.Min.x, far = right * quad.Max.x;
            const GlyphPlace& at = quad.Place;
            // Atlas rows run from the bottom up, so the picture's bottom belongs to the lower
            // corners.
            corner[0] = {lower + left, {at.Left, at.Bottom}, tint, edge};
            corner[1] = {lower + far, {at.Right, at.Bottom}, tint, edge};
            corner[2] = {upper + left, {at.Left, at.Top}, tint, edge};
            corner[3] = {upper + far, {at.Right, at.Top}, tint, edge};
            corner += 4;
        }
    }
}

} // namespace engine
