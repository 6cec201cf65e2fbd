#include "Offscreen.h"

#include "engine/graphics/Picture.h"

using namespace engine;

class PictureTest : public OffscreenTest {
protected:
    /// Each pixel differs, and the lower half is half transparent.
    static Bitmap Chart() {
        Bitmap chart({64, 32});
        for (int y = 0; y < 32; ++y)
            for (int x = 0; x < 64; ++x) chart.At(x, y) = {x * 4, y * 8, 128, y < 16 ? 128 : 255};
        return chart;
    }
};

TEST_F(PictureTest, AFileKeepsEveryPixelItsRowsAndItsAlpha) {
    const Bitmap chart = Chart(), read = Bitmap::FromFile(chart.ToPng());
    EXPECT_EQ(read.Size, chart.Size);
    EXPECT_EQ(read.Pixels, chart.Pixels);
}

TEST_F(PictureTest, EveryWayOfPackingRowsIsReadBack) {
    Bitmap bitmap({37, 60}); // noise, the same row again and again, and slopes of three kinds: each is packed best in a way of its own
    unsigned noise = 1;
    for (int y = 0; y < bitmap.Size.y; ++y)
        for (int x = 0; x < bitmap.Size.x; ++x) {
            noise = noise * 1103515245 + 12345;
            const int random = int(noise >> 16 & 255), values[] = {random, x * x * 37, x * 5, x * y, (x * 7 + y * 11) / 2};
            const int value = values[y / 12] & 255;
            bitmap.At(x, y) = {value, 255 - value, value / 2, y % 2 ? value : 255};
        }
    EXPECT_EQ(Bitmap::FromFile(bitmap.ToPng()).Pixels, bitmap.Pixels);
    const std::string opaque = bitmap.ToOpaquePng();
    for (Pixel& pixel : bitmap.Pixels) pixel.A = 255;
    EXPECT_EQ(Bitmap::FromFile(opaque).Pixels, bitmap.Pixels);
}

TEST_F(PictureTest, DamagedAndForeignFilesAreNamedAndRefused) {
    const std::string png = Chart().ToPng();
    for (const std::string& bytes : {std::string(), std::string("no picture"), png.substr(0, png.size() / 2), "GIF89a" + png})
        EXPECT_THROW(Assets::FromBytes<Picture>("broken", bytes), ContentError) << bytes.size();
}

TEST_F(PictureTest, ItsAlphaIsKnownBeforeAndAfterItWasDrawn) {
    const auto picture = Assets::FromBytes<Picture>("chart", Chart().ToPng());
    const auto check = [&] {
        EXPECT_NEAR(picture->AlphaAt({0.5f, 0.1f}), 0.5f, 0.01f);
        EXPECT_EQ(picture->AlphaAt({1, 1}), 1);
    };
    check();
    const auto drawn = Assets::FromBytes<Picture>("chart", Chart().ToPng());
    ASSERT_TRUE(drawn->GetTexture());
    EXPECT_NEAR(drawn->AlphaAt({0.5f, 0.1f}), 0.5f, 0.01f);
    check();
}

TEST_F(PictureTest, PixelsCanBeReplacedWhileItIsShown) {
    const auto picture = Picture::FromPixels(Chart(), Texture::Filter::Nearest);
    const Texture* texture = picture->GetTexture();
    Bitmap other({64, 32});
    other.At(3, 2) = {10, 20, 30};
    picture->SetPixels(other);
    EXPECT_EQ(picture->GetTexture(), texture);
    EXPECT_EQ(picture->ReadPixels().At(3, 2), Pixel(10, 20, 30));

    picture->SetPixels(Bitmap({5, 5}));
    EXPECT_EQ(picture->Size(), glm::ivec2(5, 5));
    EXPECT_EQ(picture->ReadPixels().Size, glm::ivec2(5, 5));
}
