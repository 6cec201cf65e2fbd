/*
 * Checks nearest and bilinear scaling on small bitmaps whose colours hold their own coordinates,
 * so that a wrongly chosen source pixel shows in its value.
 */
#include "foundation/TextureScale.h"

#include <gtest/gtest.h>

using namespace QuorBrindlex;
using engine::Bitmap, engine::Pixel;

namespace {
Bitmap Checked(int width, int height) {
    Bitmap bitmap({width, height});
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x) bitmap.At(x, y) = Pixel(x * 10, y * 10, 0, 255 - x);
    return bitmap;
}
} // namespace

TEST(TextureScaleTest, PicturesShrinkAndGrowToTheSizeAskedFor) {
    const Bitmap nine = Checked(9, 9), four = TextureScale::Bilinear(nine, 4, 4);
    EXPECT_EQ(four.Size, glm::ivec2(4));
    for (int y = 0; y < 4; ++y)
        for (int x = 0; x < 4; ++x) EXPECT_EQ(four.At(x, y), nine.At(2 * x, 2 * y));

    const Bitmap wide = TextureScale::Bilinear(Checked(2, 1), 4, 1); // one pixel high: there is no row above
    // Halfway between the two source pixels: red 0 and 10 give 5, alpha 255 and 254 give 254.5,
    // which has to come out as 255.
    EXPECT_EQ(wide.At(2, 0), Pixel(5, 0, 0, 255)) << int(wide.At(2, 0).A);
    // Column 5 falls on 5 * 3 / 6 = 2 and row 1 on 1 * 3 / 2 = 1, both rounded down.
    EXPECT_EQ(TextureScale::Point(Checked(3, 3), 6, 2).At(5, 1), Pixel(20, 10, 0, 253));
    EXPECT_THROW(TextureScale::Point(Checked(3, 3), 0, 2), engine::ArgumentError);
    EXPECT_THROW(TextureScale::Bilinear(Bitmap(), 2, 2), engine::ArgumentError);

    const auto picture = engine::Picture::FromPixels(nine);
    TextureScale::Point(*picture, 3, 2);
    EXPECT_EQ(picture->Size(), glm::ivec2(3, 2));
}
