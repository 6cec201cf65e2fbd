#include "engine/graphics/SpriteRenderer.h"

#include "engine/scene/ComponentClass.h"

namespace engine {

COMPONENT(SpriteRenderer)

void SpriteRenderer::Draw(Batch& batch, const Camera&) {
    const Texture* texture = Picture ? Picture->GetTexture() : nullptr;
    if (!texture) return;
    const Tint tint = Glows ? ToGlowingTint(DrawnColor()) : ToTint(DrawnColor());
    if (tint == 0) return;

    const glm::mat4x3& world = Object().ToWorld();
    const glm::vec2 half = DrawnSize() * 0.5f;
    const glm::vec3 right = world[0] * half.x, up = world[1] * half.y, middle = world[3];
    const auto [corners, ink] = batch.Add(PaintWith(texture), 1);
    corners[0] = {middle - right - up, {0, 0}, tint, ink};
    corners[1] = {middle + right - up, {65535, 0}, tint, ink};
    corners[2] = {middle - right + up, {0, 65535}, tint, ink};
    corners[3] = {middle + right + up, {65535, 65535}, tint, ink};
}

} // namespace engine
