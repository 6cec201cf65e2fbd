/*
 * Wraps a framebuffer around a picture's texture, so that drawing can go into it.
 */
#include "engine/graphics/RenderPicture.h"

#include <GLES3/gl3.h>
#include <glm/common.hpp>

namespace engine {

RenderPicture::~RenderPicture() {
    if (Framebuffer_) glDeleteFramebuffers(1, &Framebuffer_);
}

void RenderPicture::SetSize(const glm::ivec2& size) { SetEmpty(glm::max(size, 1)); }

unsigned RenderPicture::Framebuffer() {
    GetTexture();
    HasChanged();
    return Framebuffer_;
}

void RenderPicture::Upload() const {
    const Texture& texture = MakeTexture();
    GLint before = 0;
    glGetIntegerv(GL_DRAW_FRAMEBUFFER_BINDING, &before);
    if (!Framebuffer_) glGenFramebuffers(1, &Framebuffer_);
    glBindFramebuffer(GL_FRAMEBUFFER, Framebuffer_);
    // The framebuffer is made once and kept until the picture ends; each upload attaches the
    // present texture to it.
    glFramebufferTexture2D(GL_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_TEXTURE_2D, texture.Name(), 0);
    // glClear heeds the scissor, which would leave the pixels outside it unwritten.
    glDisable(GL_SCISSOR_TEST);
    glClearColor(0, 0, 0, 0);
    glClear(GL_COLOR_BUFFER_BIT);
    glBindFramebuffer(GL_FRAMEBUFFER, GLuint(before));
}

} // namespace engine
