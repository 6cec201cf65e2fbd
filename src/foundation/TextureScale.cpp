/*
 * Computes a new bitmap from a source that stays unchanged. `Scale` checks the sizes, shares out
 * the rows and asks a function for each pixel; the two ways of scaling differ in that function and
 * its ratios. The forms that take a `Picture` read its pixels, scale them and put the result back.
 */
#include "foundation/TextureScale.h"

#include "engine/base/Workers.h"

#include <algorithm>

namespace QuorBrindlex {

using engine::Bitmap, engine::Color, engine::Pixel;

namespace {

template <class PixelAt>
Bitmap Scale(const Bitmap& source, int newWidth, int newHeight, const PixelAt& pixelAt) {
    if (newWidth < 1 || newHeight < 1 || source.Pixels.empty())
        throw engine::ArgumentError("a picture of {} x {} pixels can't become {} x {}", source.Size.x, source.Size.y, newWidth, newHeight);
    Bitmap result({newWidth, newHeight});
    // Each call writes a row of its own and only reads the source, so the rows need no lock.
    engine::Workers::Parallel(std::size_t(newHeight), [&](std::size_t y) {
        for (int x = 0; x < newWidth; ++x) result.At(x, int(y)) = pixelAt(x, int(y));
    });
    return result;
}

} // namespace

Bitmap TextureScale::Bilinear(const Bitmap& source, int newWidth, int newHeight) {
    const glm::ivec2 last = source.Size - 1;
    // From 4 to 8 columns the ratio is 3 / 8 = 0.375, so x = 7 lies at 2.625: columns 2 and 3,
    // mixed by 0.625.
    const float ratioX = float(last.x) / float(newWidth), ratioY = float(last.y) / float(newHeight);
    return Scale(source, newWidth, newHeight, [&](int x, int y) {
        const int left = int(float(x) * ratioX), below = int(float(y) * ratioY);
        // A source that is one pixel wide or high has no neighbour there, so the pixel is mixed
        // with itself.
        const int right = std::min(left + 1, last.x), above = std::min(below + 1, last.y);
        const auto row = [&](int at) {
            return Color::Mix(source.At(left, at).ToColor(), source.At(right, at).ToColor(), float(x) * ratioX - float(left));
        };
        return Pixel(Color::Mix(row(below), row(above), float(y) * ratioY - float(below)));
    });
}

Bitmap TextureScale::Point(const Bitmap& source, int newWidth, int newHeight) {
    const float ratioX = float(source.Size.x) / float(newWidth), ratioY = float(source.Size.y) / float(newHeight);
    return Scale(source, newWidth, newHeight, [&](int x, int y) {
        // From 4 to 2 columns the ratio is 2, and columns 0 and 2 are taken. `min` keeps a product
        // that was rounded up inside the source.
        return source.At(std::min(int(float(x) * ratioX), source.Size.x - 1), std::min(int(float(y) * ratioY), source.Size.y - 1));
    });
}

void TextureScale::Bilinear(engine::Picture& tex, int newWidth, int newHeight) {
    tex.SetPixels(Bilinear(tex.ReadPixels(), newWidth, newHeight));
}

void TextureScale::Point(engine::Picture& tex, int newWidth, int newHeight) { tex.SetPixels(Point(tex.ReadPixels(), newWidth, newHeight)); }

} // namespace QuorBrindlex
