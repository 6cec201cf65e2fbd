/*
 * Lays out one line of blocks, draws it into an offscreen image and reads single pixels back to
 * see how the text colour, the tags and the alpha given for each character combine.
 */
#include "engine/text/TextDrawing.h"

#include "../graphics/Offscreen.h"
#include "engine/graphics/Projection.h"

#include <glm/gtc/matrix_transform.hpp>

using namespace engine;

class TextDrawingTest : public OffscreenTest {};

// Six blocks side by side, each as large as its character.
TEST_F(TextDrawingTest, EachCharacterHasItsColourAndAlpha) {
    const PixelArea whole{{0, 0}, Size};
    GraphicsDevice::BeginFrame(Size);
    GraphicsDevice::Clear({0, 0, 0, 1}, whole);
    Batch& batch = GraphicsDevice::Batch();
    batch.Begin(Projection::Flat({0, 0}, Size), whole);
    TextLayout layout;
    layout.Arrange("██<color=#FF0000>█</color><alpha=#80>█</alpha>█ █", {.FontSize = 40}, TextLayout::Unlimited);
    // Characters beyond the end of this list keep their full alpha: seven are laid out, five have
    // an entry, and the last block still comes out as 255.
    const std::uint8_t alphas[] = {255, 0, 255, 255, 51};
    const glm::vec3 upperLeft(10, 100, 0);
    DrawText(batch, layout, glm::translate(glm::mat4(1), upperLeft), {.Color = {0, 1, 0, 1}, .Alphas = alphas});
    batch.End();

    const Bitmap seen = GraphicsDevice::ReadPixels();
    // On black, alpha shows as the strength of green: 80 hex in the tag gives 128.
    const Pixel colors[] = {{0, 255, 0}, {0, 0, 0}, {255, 0, 0}, {0, 128, 0}, {0, 51, 0}, {0, 0, 0}, {0, 255, 0}};
    for (std::size_t i = 0; i < std::size(colors); ++i) {
        const TextCharacter& character = layout.Characters()[i];
        const auto x = int(upperLeft.x + character.X + character.Width / 2), y = int(upperLeft.y + layout.Lines()[0].Baseline + 12);
        EXPECT_EQ(seen.At(x, y), colors[i]) << i;
    }
}
