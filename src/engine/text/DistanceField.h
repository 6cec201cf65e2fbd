#pragma once

#include "engine/text/GlyphAtlas.h"

#include <hb.h>

namespace engine {

/// Draws a glyph's outline as distances to its edge, which can be shown at any size. Any thread may call it; empty for a blank.
/// `scale` is pixels per unit of the font.
GlyphPicture DrawDistanceField(hb_font_t* font, hb_codepoint_t glyph, float scale);

} // namespace engine
