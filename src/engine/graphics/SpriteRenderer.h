#pragma once

#include "engine/graphics/Picture.h"
#include "engine/graphics/Renderer.h"

namespace engine {

/// A picture that stands in the world, in its object's x and y, its middle at the origin.
class SpriteRenderer : public Renderer {
public:
    /// None: nothing is drawn, and so while it is loading.
    std::shared_ptr<engine::Picture> Picture;
    /// In units; 0, 0: a hundred pixels of the picture are one.
    glm::vec2 Size{0};
    /// Adds its light to what lies below it.
    bool Glows = false;
    DATA(SpriteRenderer, Picture, Size, Glows)

    glm::vec2 DrawnSize() const { return Size != glm::vec2(0) || !Picture ? Size : glm::vec2(Picture->Size()) / 100.f; }
    void Draw(Batch& batch, const Camera& camera) override;
};

} // namespace engine
