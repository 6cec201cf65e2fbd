/*
 * Follows pictures from PNG bytes to the texture and back. Bitmaps are packed, read and compared
 * pixel by pixel; sleeping pictures are loaded, released and loaded again while the texture memory
 * is counted. The last fixture holds a large picture with one small patch and compares it with the
 * same pixels held whole, so that saving memory must not change what is drawn or read.
 */
#include "Offscreen.h"

#include "engine/graphics/Material.h"
#include "engine/graphics/Picture.h"
#include "engine/graphics/Projection.h"
#include "engine/task/Waits.h"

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
    // In a width of 1 no pixel has a left neighbour, an edge case for row filters that predict
    // from the left.
    for (const int width : {37, 1}) {
        Bitmap bitmap(
            {width, 60}); // noise, the same row again and again, and slopes of three kinds: each is packed best in a way of its own
        unsigned noise = 1;
        for (int y = 0; y < bitmap.Size.y; ++y)
            for (int x = 0; x < bitmap.Size.x; ++x) {
                // A fixed start makes the noise equal in every run; unsigned arithmetic wraps
                // without harm.
                noise = noise * 1103515245 + 12345;
                const int random = int(noise >> 16 & 255), values[] = {random, x * x * 37, x * 5, x * y, (x * 7 + y * 11) / 2};
                // The 60 rows fall into five bands of twelve, one for each entry of values: row 11
                // is still noise, row 12 begins the repeated row.
                const int value = values[y / 12] & 255;
                bitmap.At(x, y) = {value, 255 - value, value / 2, y % 2 ? value : 255};
            }
        EXPECT_EQ(Bitmap::FromFile(bitmap.ToPng()).Pixels, bitmap.Pixels);
        const std::string opaque = bitmap.ToOpaquePng();
        // The opaque file drops alpha and keeps the colours, so the expected pixels differ from
        // the originals in alpha alone.
        for (Pixel& pixel : bitmap.Pixels) pixel.A = 255;
        EXPECT_EQ(Bitmap::FromFile(opaque).Pixels, bitmap.Pixels);
    }
}

TEST_F(PictureTest, DamagedAndForeignFilesAreNamedAndRefused) {
    const std::string png = Chart().ToPng();
    // Nothing at all, plain text, a file cut in half, and a whole PNG behind the signature of
    // another format.
    for (const std::string& bytes : {std::string(), std::string("no picture"), png.substr(0, png.size() / 2), "GIF89a" + png})
        EXPECT_THROW(Assets::FromBytes<Picture>("broken", bytes), ContentError) << bytes.size();
}

TEST_F(PictureTest, ItsAlphaIsKnownBeforeAndAfterItWasDrawn) {
    const auto picture = Assets::FromBytes<Picture>("chart", Chart().ToPng());
    const auto check = [&] {
        // 0.1 * 32 lies in row 3, within the lower half, where alpha is 128 / 255, about 0.502.
        EXPECT_NEAR(picture->AlphaAt({0.5f, 0.1f}), 0.5f, 0.01f);
        EXPECT_EQ(picture->AlphaAt({1, 1}), 1);
    };
    check();
    // This one gets its texture before anyone asks for its alpha, so the answer cannot come from
    // an earlier question.
    const auto drawn = Assets::FromBytes<Picture>("chart", Chart().ToPng());
    ASSERT_TRUE(drawn->GetTexture());
    EXPECT_NEAR(drawn->AlphaAt({0.5f, 0.1f}), 0.5f, 0.01f);
    check();
}

TEST_F(PictureTest, ASleepingOneTakesNoMemoryUntilItIsWantedAndLooksTheSameEachTime) {
    const auto picture = Assets::FromBytes<SleepingPicture>("chart", Chart().ToPng());
    EXPECT_EQ(picture->Size(), Chart().Size);
    const std::int64_t before = Texture::AllBytes();
    // Stands in for the main loop: the workers finish first, then the tasks waiting for this phase
    // of the frame go on.
    const auto passTwoFrames = [] {
        for (int frame = 0; frame < 2; ++frame) {
            Workers::WaitUntilIdle();
            FrameWait::Run(FrameWait::Phase::Tasks);
        }
    };
    // Without an announcement GetTexture has to provide the texture at once. The announced case
    // comes again at the end, after two releases.
    for (const bool isAnnounced : {true, false, true}) {
        if (isAnnounced) {
            // Two loads of one picture overlap, and both have to finish.
            const Task<> first = Picture::LoadPixelsAsync(picture), second = Picture::LoadPixelsAsync(picture);
            passTwoFrames();
            EXPECT_TRUE(first.IsDone() && second.IsDone());
        }
        ASSERT_TRUE(picture->GetTexture());
        EXPECT_GT(Texture::AllBytes(), before);
        EXPECT_EQ(picture->ReadPixels().At(63, 31), Chart().At(63, 31));
        picture->ReleasePixels();
        // Equality, not just less, shows that a release gives back every byte, in each round.
        EXPECT_EQ(Texture::AllBytes(), before);
    }

    for (const bool isWantedAgain : {false, true}) {
        Start(Picture::LoadPixelsAsync(picture));
        // A release must win over the decoding already under way, so no texture appears
        // afterwards, unless the picture is asked for again.
        picture->ReleasePixels(); // while it is being decoded
        if (isWantedAgain) Start(Picture::LoadPixelsAsync(picture));
        passTwoFrames();
        Picture::UploadWaiting(1);
        EXPECT_EQ(Texture::AllBytes() > before, isWantedAgain);
    }
}

TEST_F(PictureTest, PixelsCanBeReplacedWhileItIsShown) {
    const auto picture = Picture::FromPixels(Chart(), Texture::Filter::Nearest);
    const Texture* texture = picture->GetTexture();
    Bitmap other({64, 32});
    other.At(3, 2) = {10, 20, 30};
    picture->SetPixels(other);
    // The size is unchanged, so the texture stays the same object and the pointer taken before
    // remains valid.
    EXPECT_EQ(picture->GetTexture(), texture);
    EXPECT_EQ(picture->ReadPixels().At(3, 2), Pixel(10, 20, 30));

    picture->SetPixels(Bitmap({5, 5}));
    EXPECT_EQ(picture->Size(), glm::ivec2(5, 5));
    EXPECT_EQ(picture->ReadPixels().Size, glm::ivec2(5, 5));
}

/// Large, and empty but for a patch in its lower left half.
class MostlyEmptyPictureTest : public PictureTest {
protected:
    // The patch is 110 by 60 pixels, from (90, 70) to (199, 129). Every third row is half
    // transparent.
    MostlyEmptyPictureTest() : Pixels({800, 500}) {
        for (int y = 70; y < 130; ++y)
            for (int x = 90; x < 200; ++x) Pixels.At(x, y) = {x, y, 255 - x, y % 3 ? 255 : 128};
        // The type is spelled with its namespace because the member of the same name hides it
        // here.
        Picture = Assets::FromBytes<engine::Picture>("patch", Pixels.ToPng());
    }
    /// The whole picture, its lower left corner in that of the window.
    static Bitmap Draw(const engine::Picture& picture, const glm::vec2& size, const Material* material = nullptr) {
        GraphicsDevice::BeginFrame(Size);
        GraphicsDevice::Clear({0, 0, 0, 1}, {{0, 0}, Size});
        Batch& batch = GraphicsDevice::Batch();
        batch.Begin(Projection::Flat({0, 0}, Size), {{0, 0}, Size});
        const auto quad = batch.Add({picture.GetTexture(), material}, 1);
        for (int i = 0; i < 4; ++i) {
            const glm::vec2 place(i & 1, i >> 1);
            quad.Corners[i] = {glm::vec3(place * size, 0), PicturePlace(place), ToTint({}), quad.Ink};
        }
        batch.End();
        return GraphicsDevice::ReadPixels();
    }
    Bitmap Pixels;
    std::shared_ptr<engine::Picture> Picture;
};

TEST_F(MostlyEmptyPictureTest, ItLooksWholeThoughOnlyItsPatchIsHeld) {
    const auto whole = Picture::FromPixels(Pixels);
    // Reads 20 pixels further right and up. It matches the whole picture only if place and
    // PictureSize refer to all 800 by 500 pixels and not to the patch.
    const auto shifted = Shader::FromText("shifted", "vec4 Paint(vec2 place, vec4 colour) { return Sample(place + 20.0 / PictureSize); }");
    const auto other = Shader::FromText("other", R"(
        uniform sampler2D _Other;
        vec4 Paint(vec2 place, vec4 colour) { return texture(_Other, place); })");
    const auto bytes = Texture::AllBytes();
    // The empty pointer stands for drawing without a material. The third shader reaches the
    // picture as a value instead of through the quad.
    for (const auto& shader : {std::shared_ptr<Shader>(), shifted, other}) {
        Material material(shader), wholeMaterial(shader);
        material.Values.Set("_Other", Picture);
        wholeMaterial.Values.Set("_Other", whole);
        const Bitmap seen = Draw(*Picture, Picture->Size(), shader ? &material : nullptr);
        // At four bytes a pixel the whole would take 1,600,000 and the patch 26,400. The check
        // stands before the whole picture is drawn, so that drawing it cannot add to the count.
        if (!shader) EXPECT_LT(Texture::AllBytes() - bytes, 200'000); // of 2 MB
        const Bitmap expected = Draw(*whole, whole->Size(), shader ? &wholeMaterial : nullptr);
        int mostOff = 0;
        for (std::size_t i = 0; i < seen.Pixels.size(); ++i) {
            const Pixel &a = seen.Pixels[i], &b = expected.Pixels[i];
            // The channels widen to int before the subtraction, so a negative difference does not
            // wrap.
            mostOff = std::max({mostOff, std::abs(a.R - b.R), std::abs(a.G - b.G), std::abs(a.B - b.B)});
        }
        EXPECT_LE(mostOff, 1) << (shader ? shader->Path() : "plain");
        // Two black images would agree as well; this point lies in the patch and has to show
        // something.
        EXPECT_NE(seen.At(150, 100), Pixel(0, 0, 0));
    }
}

TEST_F(MostlyEmptyPictureTest, NothingOfItsPatchIsSmearedOverTheRestWhenItIsShownSmall) {
    for (const float part : {8.f, 20.f, 100.f}) {
        const glm::vec2 size = glm::vec2(Picture->Size()) / part;
        const Bitmap seen = Draw(*Picture, size);
        // Looks at the far right on the patch's height, then at the top above the patch. For a
        // part of 8 the picture is 100 by 62.5 pixels and the points are (99, 12) and (18, 61).
        EXPECT_EQ(seen.At(int(size.x) - 1, int(100 / part)), Pixel(0, 0, 0)) << part;
        EXPECT_EQ(seen.At(int(150 / part), int(size.y) - 1), Pixel(0, 0, 0)) << part;
    }
}

TEST_F(MostlyEmptyPictureTest, EachOfItsPixelsCanBeRead) {
    const auto check = [&] {
        const Bitmap read = Picture->ReadPixels();
        ASSERT_EQ(read.Size, Pixels.Size);
        EXPECT_EQ(read.At(150, 100), Pixels.At(150, 100));
        // Column 89 is the last empty one before the patch, so an offset wrong by one pixel would
        // show here.
        EXPECT_EQ(read.At(89, 100), Pixel(0, 0, 0, 0));
        EXPECT_EQ(read.At(799, 499), Pixel(0, 0, 0, 0));
        EXPECT_EQ(Picture->AlphaAt({150 / 800.f, 100 / 500.f}), 1);
        EXPECT_EQ(Picture->AlphaAt({0.9f, 0.9f}), 0);
    };
    check();
    ASSERT_TRUE(Picture->GetTexture());
    // The same answers are due once the texture exists.
    check();
}

TEST_F(MostlyEmptyPictureTest, NothingAtAllCanBeShownToo) {
    const auto empty = Assets::FromBytes<engine::Picture>("empty", Bitmap({800, 500}).ToPng());
    // With no visible pixel there is no patch to hold, yet drawing has to work. A size of zero
    // covers nothing, so it gives the cleared window to compare with.
    EXPECT_EQ(Draw(*empty, empty->Size()).Pixels, Bitmap(Draw(*empty, {0, 0})).Pixels);
    EXPECT_EQ(empty->ReadPixels().Pixels, Bitmap({800, 500}).Pixels);
}
