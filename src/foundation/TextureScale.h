#pragma once

#include "engine/graphics/Picture.h"

namespace QuorBrindlex {

/// Gives a picture that was made from pixels another size, on all cores; it is complete when the call returns.
class TextureScale {
public:
    /// Blends the four pixels around each place.
    static void Bilinear(engine::Picture& tex, int newWidth, int newHeight);
    /// Takes the nearest pixel towards the lower left.
    static void Point(engine::Picture& tex, int newWidth, int newHeight);

    static engine::Bitmap Bilinear(const engine::Bitmap& source, int newWidth, int newHeight);
    static engine::Bitmap Point(const engine::Bitmap& source, int newWidth, int newHeight);
};

} // namespace QuorBrindlex
