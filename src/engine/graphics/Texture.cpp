/*
 * Makes OpenGL textures of a fixed size, fills them and counts their memory. A texture's end only
 * hands its number to a shared list behind a mutex; `FreeEnded` deletes what the list holds, and
 * must run where the OpenGL context is.
 */
#include "engine/graphics/Texture.h"

#include "engine/platform/Window.h"

#include <GLES3/gl3.h>
#include <algorithm>
#include <atomic>
#include <mutex>
#include <vector>

namespace engine {

namespace {
// Pictures may end on worker threads, where there is no OpenGL.
struct Ended {
    std::mutex Mutex;
    std::vector<GLuint> Names;
};
Ended& AllEnded() {
    static Ended& ended = *new Ended;
    return ended;
}
std::atomic<std::int64_t> BytesInUse = 0;
} // namespace

Texture::Texture(const glm::ivec2& size, Kind kind, Filter filter, int levels) : PictureSize(size), Size_(size), Kind_(kind) {
    Window::NeedContext();
    glGenTextures(1, &Name_);
    glBindTexture(GL_TEXTURE_2D, Name_);
    glTexStorage2D(GL_TEXTURE_2D, levels, kind == Kind::Color ? GL_RGBA8 : GL_R8, size.x, size.y);
    // Each level halves both sides, but never below 1: 8 x 2 in colour with three levels takes (16
    // + 4 + 2) * 4 = 88 bytes.
    for (int level = 0; level < levels; ++level)
        Bytes_ += std::int64_t(std::max(size.x >> level, 1)) * std::max(size.y >> level, 1) * (kind == Kind::Color ? 4 : 1);
    BytesInUse += Bytes_;
    const GLint smooth = levels > 1 ? GL_LINEAR_MIPMAP_LINEAR : GL_LINEAR;
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, filter == Filter::Nearest ? GL_NEAREST : smooth);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MAG_FILTER, filter == Filter::Nearest ? GL_NEAREST : GL_LINEAR);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_S, GL_CLAMP_TO_EDGE);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_T, GL_CLAMP_TO_EDGE);
}

Texture::~Texture() {
    // The count sinks at once, though the texture itself stays until `FreeEnded`.
    BytesInUse -= Bytes_;
    const std::lock_guard lock(AllEnded().Mutex);
    AllEnded().Names.push_back(Name_);
}

void Texture::Write(const glm::ivec2& lowerLeft, const glm::ivec2& size, const void* pixels, int level) {
    glBindTexture(GL_TEXTURE_2D, Name_);
    // The rows have no gaps; by default OpenGL would expect a row of 5 single bytes to fill 8.
    glPixelStorei(GL_UNPACK_ALIGNMENT, 1);
    glTexSubImage2D(GL_TEXTURE_2D, level, lowerLeft.x, lowerLeft.y, size.x, size.y, Kind_ == Kind::Color ? GL_RGBA : GL_RED,
                    GL_UNSIGNED_BYTE, pixels);
}

std::int64_t Texture::AllBytes() { return BytesInUse; }

void Texture::FreeEnded() {
    const std::lock_guard lock(AllEnded().Mutex);
    if (AllEnded().Names.empty()) return;
    glDeleteTextures(GLsizei(AllEnded().Names.size()), AllEnded().Names.data());
    AllEnded().Names.clear();
}

} // namespace engine
