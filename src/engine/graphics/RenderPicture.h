#pragma once

#include "engine/graphics/Picture.h"

namespace engine {

/// A picture that is drawn into while the game runs: by a camera, or by who calls `GraphicsDevice::DrawInto`. It begins empty.
class RenderPicture : public Picture {
public:
    explicit RenderPicture(const glm::ivec2& size) { SetSize(size); }
    ~RenderPicture() override;

    /// Does nothing when it has the size; else it is empty after it.
    void SetSize(const glm::ivec2& size);
    /// OpenGL's number of what is drawn into.
    unsigned Framebuffer();

private:
    void Upload() const override;
    mutable unsigned Framebuffer_ = 0;
};

} // namespace engine
