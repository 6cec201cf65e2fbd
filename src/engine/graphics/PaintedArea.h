#pragma once

#include "engine/graphics/Batch.h"

namespace engine {

/// How many pixels a quad paints: its area within `inside`, without what lies behind the eye. `corners` are its four.
double PaintedArea(const Corner* corners, const glm::mat4& toClip, const PixelArea& area, const PixelArea& inside);

} // namespace engine
