/*
 * Adds a picture to the batch as one quad, whose corners come from the world matrix's x and y axes
 * and its origin.
 */
#include "engine/graphics/SpriteRenderer.h"

#include "engine/base/Floats.h"
#include "engine/scene/ComponentClass.h"

#include <bit>
#include <cstring>

namespace engine {

COMPONENT(SpriteRenderer)

void SpriteRenderer::Draw(Batch& batch, const Camera&) {
    const Texture* texture = Picture ? Picture->GetTexture() : nullptr;
    if (!texture) return;
    const Tint tint = Glows ? ToGlowingTint(DrawnColor()) : ToTint(DrawnColor());
    if (tint == 0) return;

    const glm::mat4& world = Object().ToWorld();
    const glm::vec2 half = DrawnSize() * 0.5f;
    const Floats right = ToFloats(world[0]) * half.x, up = ToFloats(world[1]) * half.y;
    // The place is put in by OR, which needs all bits there to be zero: the origin's 1 less 1
    // gives that, and the axes have 0.
    const Floats middle = ToFloats(world[3]) - Floats{0, 0, 0, 1}; // its last number stays free
    const Floats low = middle - up, high = middle + up;
    const auto [corners, ink] = batch.Add(PaintWith(texture), 1);
    // Writes 16 bytes at once, so a Corner must begin with three position floats and then the
    // place, in which 65535 is the far edge.
    const auto set = [&](Corner& corner, const Floats& position, const PicturePlace& place) {
        // The place in the picture stands behind the position.
        const Integers both = std::bit_cast<Integers>(position) | Integers{0, 0, 0, std::bit_cast<int>(place)};
        std::memcpy(&corner, &both, sizeof both);
        corner.Colour = tint;
        corner.Ink = ink;
    };
    set(corners[0], low - right, {0, 0});
    set(corners[1], low + right, {65535, 0});
    set(corners[2], high - right, {0, 65535});
    set(corners[3], high + right, {65535, 65535});
}

} // namespace engine
