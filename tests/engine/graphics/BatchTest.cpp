/*
 * Draws quads through the device's batch into a window in memory and reads the pixels back. The
 * fixture begins the frame, clears it to black and begins the batch, so a test only adds quads,
 * and must end the batch before it reads.
 */
#include "Offscreen.h"

#include "engine/graphics/Material.h"
#include "engine/graphics/Picture.h"
#include "engine/graphics/Projection.h"

#include <cmath>

using namespace engine;

class BatchTest : public OffscreenTest {
protected:
    BatchTest() {
        GraphicsDevice::BeginFrame(Size);
        GraphicsDevice::Clear({0, 0, 0, 1}, Whole);
        Quads.Begin(InPixels, Whole);
    }
    const PixelArea Whole{{0, 0}, Size};
    const glm::mat4 InPixels = Projection::Flat({0, 0}, Size);
    Batch& Quads = GraphicsDevice::Batch();

    void Add(const Paint& paint, glm::vec2 lowerLeft, glm::vec2 size, Tint tint, std::uint32_t edge = 0) {
        const auto quad = Quads.Add(paint, 1);
        for (int i = 0; i < 4; ++i) {
            // Bit 0 of the index is x and bit 1 is y: lower left, lower right, upper left, upper
            // right.
            const glm::vec2 place(i & 1, i >> 1);
            quad.Corners[i] = {glm::vec3(lowerLeft + place * size, 0), PicturePlace(place), tint, quad.Ink | edge};
        }
    }
};

static std::shared_ptr<Picture> Plain(Pixel pixel, glm::ivec2 size = {4, 4}) {
    Bitmap bitmap(size);
    std::ranges::fill(bitmap.Pixels, pixel);
    return Picture::FromPixels(bitmap);
}

TEST_F(BatchTest, ColoursAreRoundedAndCutAfterTheirAlpha) {
    EXPECT_EQ(ToTint({1, 0.5f, 0, 1}), 0xFF0080FF);
    // Colour is multiplied by alpha first: green is 0.5 * 0.5 * 255 = 63.75, rounded to 0x40.
    // Alpha sits in the highest byte and red in the lowest.
    EXPECT_EQ(ToTint({1, 0.5f, 0, 0.5f}), 0x80004080);
    EXPECT_EQ(ToTint({3, -2, 0.001f, 1}), 0xFF0000FF);
    EXPECT_EQ(ToTint({1, 1, 1, 1e10f}), 0xFFFFFFFF);
    EXPECT_EQ(ToTint({1, 1, 1, NAN}), 0u);
}

TEST_F(BatchTest, PicturesColoursAndGlyphsShareADrawCallAndLieInTheirOrder) {
    const auto red = Plain({255, 0, 0}), halfGreen = Plain({0, 255, 0, 128});
    Texture distances({8, 8}, Texture::Kind::Distance);
    std::vector<std::uint8_t> ramp;
    // Columns run from 16 to 240 and pass 128 between the fourth (112) and the fifth (144). On the
    // quad from 200 to 280 that is x = 240, between the two points checked below.
    for (int i = 0; i < 64; ++i) ramp.push_back(std::uint8_t(i % 8 * 32 + 16)); // the edge is in the middle, inside is on the right
    distances.Write({0, 0}, {8, 8}, ramp.data());
    distances.DistanceRange = 8;

    const Tint white = ToTint({});
    Add({red->GetTexture()}, {0, 0}, {100, 100}, white);
    Add({halfGreen->GetTexture()}, {50, 0}, {100, 100}, white);
    Add({}, {90, 0}, {20, 20}, ToTint({0, 0, 1, 1}));
    Add({red->GetTexture()}, {100, 0}, {20, 20}, ToGlowingTint({}));
    Add({&distances}, {200, 0}, {80, 80}, white, GlyphEdge(0));
    Quads.End();
    EXPECT_EQ(Quads.DrawCalls(), 1);

    const Bitmap seen = GraphicsDevice::ReadPixels();
    EXPECT_EQ(seen.At(10, 50), Pixel(255, 0, 0));
    // Half green covers 128 / 255 of the red, which leaves 127.
    EXPECT_EQ(seen.At(70, 50), Pixel(127, 128, 0));
    EXPECT_EQ(seen.At(95, 5), Pixel(0, 0, 255));
    EXPECT_EQ(seen.At(105, 5), Pixel(255, 0, 255)); // light is added
    EXPECT_EQ(seen.At(235, 40), Pixel(0, 0, 0));
    EXPECT_EQ(seen.At(244, 40), Pixel(255, 255, 255));
}
