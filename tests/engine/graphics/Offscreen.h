#pragma once

#include "engine/graphics/GraphicsDevice.h"

#include <SDL.h>
#include <gtest/gtest.h>

/// A window in memory, for tests that look at pixels.
class OffscreenTest : public testing::Test {
protected:
    static constexpr glm::ivec2 Size{320, 180};
    OffscreenTest() {
        if (SDL_WasInit(SDL_INIT_VIDEO)) return;
        SDL_SetHint(SDL_HINT_VIDEODRIVER, "offscreen");
        SDL_InitSubSystem(SDL_INIT_VIDEO);
        SDL_GL_SetAttribute(SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_ES);
        SDL_GL_SetAttribute(SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_Window* window = SDL_CreateWindow("", 0, 0, Size.x, Size.y, SDL_WINDOW_OPENGL);
        if (!window || !SDL_GL_CreateContext(window)) std::abort();
    }
};
