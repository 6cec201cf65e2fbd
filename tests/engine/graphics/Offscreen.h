#pragma once

#include "engine/graphics/GraphicsDevice.h"
#include "engine/platform/Window.h"

#include <gtest/gtest.h>

/// A window in memory, for tests that look at pixels.
class OffscreenTest : public testing::Test {
protected:
    static constexpr glm::ivec2 Size{320, 180};
    OffscreenTest() { engine::Window::OpenOffscreen(Size); }
};
