#pragma once

#include "engine/graphics/Texture.h"

namespace engine {

/// The pages of the GlyphAtlas as the graphics processor has them.
class GlyphTextures {
public:
    /// With all glyphs that were drawn so far.
    static const Texture& Page(std::size_t number);
};

} // namespace engine
