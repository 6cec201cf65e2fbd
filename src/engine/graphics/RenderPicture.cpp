#include "engine/graphics/RenderPicture.h"

#include "engine/platform/Window.h"

#include <GLES3/gl3.h>
#include <glm/common.hpp>

namespace engine {

RenderPicture::RenderPicture(const glm::ivec2& size) {
    Window::NeedContext();
    glGenFramebuffers(1, &Framebuffer_);
    SetSize(size);
}

RenderPicture::~RenderPicture() { glDeleteFramebuffers(1, &Framebuffer_); }

void RenderPicture::SetSize(const glm::ivec2& wanted) {
    const glm::ivec2 size = glm::max(wanted, 1);
    if (size == Size()) return;
    SetTexture(std::make_unique<Texture>(size));
    GLint before = 0;
    glGetIntegerv(GL_DRAW_FRAMEBUFFER_BINDING, &before);
    glBindFramebuffer(GL_FRAMEBUFFER, Framebuffer_);
    glFramebufferTexture2D(GL_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_TEXTURE_2D, GetTexture()->Name(), 0);
    glDisable(GL_SCISSOR_TEST);
    glClearColor(0, 0, 0, 0);
    glClear(GL_COLOR_BUFFER_BIT);
    glBindFramebuffer(GL_FRAMEBUFFER, GLuint(before));
}

} // namespace engine
