#pragma once

#include "engine/graphics/Batch.h"
#include "engine/graphics/Bitmap.h"

#include <optional>
#include <vector>

namespace engine {

class RenderPicture;

/// What the window shows, on OpenGL ES 3.0.
class GraphicsDevice {
public:
    static void BeginFrame(const glm::ivec2& windowSize);
    /// Afterwards the frame can be read, then shown.
    static void EndFrame();
    /// A bit of what later frames would otherwise wait for. Call it when a frame has time left.
    static void PrepareAhead();

    /// From now on the picture takes the window's place; none: the window itself is there again.
    static void SetScreen(RenderPicture* standIn);
    static glm::ivec2 ScreenSize();
    /// What is drawn from now on goes into the picture; none: onto the screen.
    static void DrawInto(RenderPicture* target);
    static RenderPicture* Target();
    /// What has been drawn so far in a part of the target, stretched over the whole picture. The batch must have ended.
    static void CopyTarget(const PixelArea& area, RenderPicture& into);
    /// Fills a part of the target. Colours with alpha 0 leave it empty.
    static void Clear(const Color& color, const PixelArea& area);

    static engine::Batch& Batch();

    /// The target as it is now.
    static Bitmap ReadPixels();

    // --- For pictures ---
    /// Premultiplied.
    static Bitmap ReadTexture(const Texture& texture);
    static Pixel Unmultiply(const Pixel& pixel);
};

} // namespace engine
