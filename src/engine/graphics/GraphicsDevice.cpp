#include "engine/graphics/GraphicsDevice.h"

#include "engine/graphics/Picture.h"
#include "engine/graphics/RenderPicture.h"
#include "engine/graphics/ShaderProgram.h"
#include "engine/platform/Window.h"

#include <GLES3/gl3.h>
#include <algorithm>

namespace engine {

namespace {

constexpr double UploadSeconds = 0.002; // a frame for pictures that were loaded ahead

struct State {
    glm::ivec2 WindowSize{0}, TargetSize{0};
    RenderPicture *Target = nullptr, *StandIn = nullptr;
    std::unique_ptr<Batch> Quads;
};
State& Now() {
    static State& state = *new State; // outlives the context, so that nothing calls OpenGL after it
    return state;
}

Bitmap ReadTarget(const glm::ivec2& size) {
    Bitmap bitmap(size);
    glPixelStorei(GL_PACK_ALIGNMENT, 1);
    glReadPixels(0, 0, size.x, size.y, GL_RGBA, GL_UNSIGNED_BYTE, bitmap.Pixels.data());
    return bitmap;
}

} // namespace

void GraphicsDevice::BeginFrame(const glm::ivec2& windowSize) {
    Window::NeedContext();
    // Has to be set before DrawInto below, which copies it as the target's size.
    Now().WindowSize = windowSize;
    Texture::FreeEnded();
    Batch().BeginFrame();
    DrawInto(nullptr);
}

void GraphicsDevice::EndFrame() {
    DrawInto(nullptr);
    Batch().EndFrame();
    glFlush(); // it is shown later, and drawn until then
}

void GraphicsDevice::PrepareAhead() {
    Picture::UploadWaiting(UploadSeconds);
    ShaderProgram::PrepareNext();
}

void GraphicsDevice::SetScreen(RenderPicture* standIn) {
    Now().StandIn = standIn;
    // Binds at once, so that framebuffer and size fit the new screen. A picture that was the
    // target until now no longer is.
    DrawInto(nullptr);
}

glm::ivec2 GraphicsDevice::ScreenSize() { return Now().StandIn ? Now().StandIn->Size() : Now().WindowSize; }

void GraphicsDevice::DrawInto(RenderPicture* target) {
    RenderPicture* into = target ? target : Now().StandIn;
    glBindFramebuffer(GL_FRAMEBUFFER, into ? into->Framebuffer() : 0);
    Now().Target = target;
    Now().TargetSize = into ? into->Size() : Now().WindowSize;
}

RenderPicture* GraphicsDevice::Target() { return Now().Target; }

void GraphicsDevice::CopyTarget(const PixelArea& area, RenderPicture& into) {
    const glm::ivec2 from = area.LowerLeft, to = from + area.Size, size = into.Size();
    // Only the drawing side is bound anew; reading still goes to the current target. DrawInto at
    // the end binds both sides to it again.
    glBindFramebuffer(GL_DRAW_FRAMEBUFFER, into.Framebuffer());
    // A scissor left over from a clear would cut the copy too.
    glDisable(GL_SCISSOR_TEST);
    glBlitFramebuffer(from.x, from.y, to.x, to.y, 0, 0, size.x, size.y, GL_COLOR_BUFFER_BIT, GL_LINEAR);
    Batch().AddCopiedPixels(size);
    DrawInto(Now().Target);
}

void GraphicsDevice::Clear(const Color& color, const PixelArea& area) {
    if (area == PixelArea{{0, 0}, Now().TargetSize}) glDisable(GL_SCISSOR_TEST); // faster for most devices
    else glEnable(GL_SCISSOR_TEST);
    glScissor(area.LowerLeft.x, area.LowerLeft.y, area.Size.x, area.Size.y);
    // Targets hold premultiplied colours: a red of 1 with alpha 0.5 is stored as 0.5.
    glClearColor(color.R * color.A, color.G * color.A, color.B * color.A, color.A);
    glClear(GL_COLOR_BUFFER_BIT);
}

Batch& GraphicsDevice::Batch() {
    if (!Now().Quads) Now().Quads = std::make_unique<engine::Batch>();
    return *Now().Quads;
}

Bitmap GraphicsDevice::ReadPixels() {
    Bitmap bitmap = ReadTarget(Now().TargetSize);
    std::ranges::transform(bitmap.Pixels, bitmap.Pixels.begin(), Unmultiply);
    return bitmap;
}

Bitmap GraphicsDevice::ReadTexture(const Texture& texture) {
    GLint before = 0;
    GLuint framebuffer = 0;
    // The framebuffer is borrowed behind the back of the shared state, so the one bound before
    // must be put back by hand.
    glGetIntegerv(GL_DRAW_FRAMEBUFFER_BINDING, &before);
    glGenFramebuffers(1, &framebuffer);
    glBindFramebuffer(GL_FRAMEBUFFER, framebuffer);
    glFramebufferTexture2D(GL_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_TEXTURE_2D, texture.Name(), 0);
    Bitmap pixels = ReadTarget(texture.Size());
    glBindFramebuffer(GL_FRAMEBUFFER, GLuint(before));
    glDeleteFramebuffers(1, &framebuffer);
    return pixels;
}

Pixel GraphicsDevice::Unmultiply(const Pixel& pixel) {
    if (pixel.A == 0) return {0, 0, 0, 0};
    // Adding half the alpha rounds to the nearest: 64 with alpha 128 gives 16384 / 128 = 128. A
    // colour above its alpha would pass 255 and is cut.
    const auto divided = [&](int value) { return std::min(255, (value * 255 + pixel.A / 2) / pixel.A); };
    return {divided(pixel.R), divided(pixel.G), divided(pixel.B), pixel.A};
}

} // namespace engine
