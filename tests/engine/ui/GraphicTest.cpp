/*
 * Builds small canvases from scene text, draws them into a little window and checks what comes
 * out. One kind of test reads single pixels at places given in canvas units. The other paints the
 * same scene twice, once in a way that saves nothing and once in a way that should, then compares
 * both the pictures and the numbers of painted pixels. A saving counts only if the two pictures
 * stay nearly alike, so the order of the two paintings, and what is changed between them, is what
 * each such test rests on.
 */
#include "engine/graphics/GraphicsDevice.h"
#include "engine/graphics/SpriteRenderer.h"
#include "engine/ui/BlurredBackdrop.h"
#include "engine/ui/PanelGroup.h"
#include "tests/engine/ui/InterfaceTest.h"

using namespace engine;

namespace {

class GraphicTest : public InterfaceTest {
protected:
    GraphicTest() { Window::SetSize({480, 270}); } // four units a pixel
    // Takes a new picture of the window at each call, so a change to a component shows in the next
    // call. The place is cut down to whole pixels: with four units a pixel, an offset of 10 units
    // is only two and a half pixels, and points should keep some distance from an edge.
    Pixel Seen(const std::string& path, const glm::vec2& offset = {0, 0}) {
        const glm::vec2 point = At(path, offset);
        return Look().At(int(point.x), int(point.y));
    }
    /// Green, but for a hole in the middle and a red border of one pixel.
    static std::shared_ptr<Picture> Frame8() {
        Bitmap bitmap({8, 8});
        for (int y = 0; y < 8; ++y)
            for (int x = 0; x < 8; ++x) {
                // The distance to the nearest side: 0 along the rim, and 3 only where x and y are
                // both 3 or 4. That makes a hole of two by two pixels, whose alpha is 0.
                const int edge = std::min({x, y, 7 - x, 7 - y});
                bitmap.At(x, y) = edge == 0 ? Pixel(255, 0, 0) : edge == 3 ? Pixel(0, 255, 0, 0) : Pixel(0, 255, 0);
            }
        // Nearest keeps the colours unmixed when the picture is stretched, so tests can ask for
        // exact values.
        return Picture::FromPixels(bitmap, Texture::Filter::Nearest);
    }
    struct Painted {
        Bitmap Seen;
        double Pixels;
    };
    // Counting has to be on before the picture is taken, and the count is read right after it,
    // before another drawing can change it.
    Painted Paint() {
        GraphicsDevice::Batch().CountsPixels = true;
        Bitmap seen = Look();
        return {std::move(seen), GraphicsDevice::Batch().PaintedPixels()};
    }
    // The largest gap in one colour channel of one pixel; alpha isn't compared. Both bitmaps must
    // have the same size, since the loop runs over the pixels of the first and reads the second at
    // the same index.
    static int LargestDifference(const Bitmap& a, const Bitmap& b) {
        int largest = 0;
        for (std::size_t i = 0; i < a.Pixels.size(); ++i)
            for (const auto channel : {&Pixel::R, &Pixel::G, &Pixel::B})
                largest = std::max(largest, std::abs(int(a.Pixels[i].*channel) - int(b.Pixels[i].*channel)));
        return largest;
    }
};

} // namespace

// One picture pixel of border at 0.05 pixels a unit is 20 units wide, from -400 to -380 at the
// left. So -390 is red and -370 is already green. The middle falls into the hole, where the blue
// image shows and where a touch, finding less alpha than SolidAlpha, goes on to the image below.
TEST_F(GraphicTest, ASlicedFrameKeepsItsBordersAndTouchesPassThroughItsHole) {
    Build(R"({ "name": "Below", "rect": { "size": [800, 800] }, "Image": { "Color": "#0000FF" } },
             { "name": "Frame", "rect": { "size": [800, 400] }, "Image": { "Shape": "Sliced", "Border": 1, "PixelsPerUnit": 0.05, "SolidAlpha": 0.5 } })");
    Get<Image>("Frame").Picture = Frame8();
    EXPECT_EQ(Seen("Frame", {-390, 0}), Pixel(255, 0, 0));
    EXPECT_EQ(Seen("Frame", {-370, 0}), Pixel(0, 255, 0));
    EXPECT_EQ(Seen("Frame"), Pixel(0, 0, 255));
    EXPECT_EQ(Canvas::FindTouched(At("Frame", {-390, 0})), &Find("Frame"));
    EXPECT_EQ(Canvas::FindTouched(At("Frame")), &Find("Below"));
}

// A quarter of the bar's 800 units ends at -200, between the two points that are read. The square
// picture keeps its shape in 800 by 200 units and so covers only -100 to 100, with a red border of
// 200 / 8 = 25 units. The tiles meet at -240 and -80.
TEST_F(GraphicTest, PicturesFillKeepTheirShapeAndRepeat) {
    Build(R"({ "name": "Bar", "rect": { "size": [800, 40], "position": [0, 400] }, "Image": { "Shape": "Filled", "FillAmount": 0.25 } },
             { "name": "Wide", "rect": { "size": [800, 200], "position": [0, 200] }, "Image": { "PreserveAspect": true } },
             { "name": "Tiles", "rect": { "size": [800, 320], "position": [0, -200] }, "Image": { "Shape": "Tiled", "PixelsPerUnit": 0.05 } })");
    Get<Image>("Wide").Picture = Get<Image>("Tiles").Picture = Frame8();
    const Pixel black(0, 0, 0), red(255, 0, 0);
    EXPECT_EQ(Seen("Bar", {-210, 0}), Pixel(255, 255, 255));
    EXPECT_EQ(Seen("Bar", {-190, 0}), black);
    EXPECT_EQ(Seen("Wide", {-110, 0}), black);
    EXPECT_EQ(Seen("Wide", {-95, 0}), red);
    for (const float x : {-390.f, -250.f, -230.f, -90.f}) EXPECT_EQ(Seen("Tiles", {x, 10}), red) << x; // tiles of 160 units
}

// The colours run upwards at 90 degrees, from red at the lower edge to blue at the upper one. The
// shadow reaches 100 units further right than the image, which ends at 400, so 450 shows the
// shadow alone. The group's alpha fades it too: half of 255 over black is about 128.
TEST_F(GraphicTest, GradientsBlendAndShadowsLieBelow) {
    Build(
        R"({ "name": "Sky", "rect": { "size": [800, 400] }, "Image": {}, "PanelGroup": {}, "Shadow": { "Color": "#00FF00", "Offset": [100, 0] },
               "Gradient": { "Color1": "#FF0000", "Color2": "#0000FF", "Degrees": 90 } })");
    EXPECT_GT(Seen("Sky", {0, -190}).R, 240);
    EXPECT_GT(Seen("Sky", {0, 190}).B, 240);
    EXPECT_NEAR(Seen("Sky").R, 127, 3);
    EXPECT_EQ(Seen("Sky", {450, 0}), Pixel(0, 255, 0));
    Get<PanelGroup>("Sky").Alpha = 0.5f;
    EXPECT_NEAR(Seen("Sky", {450, 0}).G, 128, 2);
}

// The white half begins at the middle of the canvas. Without a source the edge stays sharp and 10
// units to its left are black. With one, white spreads to the left and black to the right, while a
// point far from the edge stays white. What comes after the backdrop is painted over it and isn't
// blurred.
TEST_F(GraphicTest, ABackdropBlursWhatLiesBelowItWhileItHasASource) {
    Build(R"({ "name": "Half", "rect": { "size": [960, 1080], "position": [480, 0] }, "Image": {} },
             { "name": "Backdrop", "rect": "stretch", "BlurredBackdrop": {} },
             { "name": "Above", "rect": { "position": [-700, 0] }, "Image": { "Color": "#FF0000" } })");
    EXPECT_EQ(Seen("Backdrop", {-10, 0}), Pixel(0, 0, 0));
    Get<BlurredBackdrop>("Backdrop").Source = Find("Camera").Add<BlurSource>();
    EXPECT_GT(Seen("Backdrop", {-10, 0}).R, 60);
    EXPECT_LT(Seen("Backdrop", {10, 0}).R, 195);
    EXPECT_EQ(Seen("Backdrop", {800, 0}), Pixel(255, 255, 255));
    EXPECT_EQ(Seen("Above"), Pixel(255, 0, 0));
}

TEST_F(GraphicTest, WhatABackdropHidesIsPaintedSmallAndIsThereAgainWhenItFades) {
    // Two units a pixel here instead of the four that the constructor sets.
    Window::SetSize({960, 540});
    Build(R"({ "name": "Ground", "rect": "stretch", "Image": {}, "Gradient": { "Color1": "#203040", "Color2": "#E0C0A0", "Degrees": 30 } },
             { "name": "Window", "rect": { "position": [300, 200], "size": [300, 300] }, "Mask": {}, "children": [
                 { "name": "Cut", "rect": { "position": [100, 0], "size": [400, 100] }, "Image": { "Color": "#FF4000" } } ] },
             { "name": "First", "rect": "stretch", "PanelGroup": {}, "children": [
                 { "name": "Blur", "rect": "stretch", "BlurredBackdrop": {} },
                 { "name": "Panel", "rect": { "position": [-300, 0], "size": [500, 500] }, "Image": { "Color": "#408040" } } ] },
             { "name": "Second", "rect": "stretch", "PanelGroup": { "Alpha": 0 }, "children": [
                 { "name": "Blur", "rect": "stretch", "BlurredBackdrop": {} },
                 { "name": "Dialog", "rect": { "size": [200, 200] }, "Image": { "Color": "#4040FF" } } ] })");
    const Ref<BlurSource> source = Find("Camera").Add<BlurSource>();
    // Both panels have a child named Blur, so each is looked up by a path that includes its panel.
    for (const char* panel : {"First", "Second"}) Get<BlurredBackdrop>(std::string(panel) + "/Blur").Source = source;
    float& first = Get<PanelGroup>("First").Alpha;
    float& second = Get<PanelGroup>("Second").Alpha;

    // The first pair names the type, so the others can be plain braces. The values are the alphas
    // of the lower and of the upper panel.
    for (const auto& [below, above] : {std::pair(1.f, 0.f), {1.f, 0.5f}, {1.f, 1.f}, {0.5f, 1.f}, {0.5f, 0.f}}) {
        // With both panels faded out this is the bare ground, kept to compare with at the end of
        // the round.
        first = second = 0;
        const Bitmap open = Look();
        first = below;
        second = above;
        // Nothing changes between the two paintings. The first one after the alphas change is
        // expected to be in full, and only the next one to paint small what the backdrop hides, so
        // their order matters.
        const Painted whole = Paint(), small = Paint();
        // What is painted small and then blurred may differ slightly from the full painting, hence
        // a tolerance of 4.
        EXPECT_LE(LargestDifference(whole.Seen, small.Seen), 4) << below << " " << above;
        // Only a panel at full alpha hides what is below its backdrop. With 0.5 and 0 the ground
        // still shines through, and the second painting must cost exactly as much as the first.
        if (below == 1 || above == 1) EXPECT_LT(small.Pixels, whole.Pixels * 0.8) << below << " " << above;
        else EXPECT_EQ(small.Pixels, whole.Pixels);

        first = second = 0;
        // The very first picture after the fade must match exactly; a ground still painted small
        // would show here.
        EXPECT_EQ(LargestDifference(Look(), open), 0) << below << " " << above;
    }
}

TEST_F(GraphicTest, OfAPictureOnlyThePartsThatHoldAnythingArePainted) {
    Build(R"({ "name": "Ground", "rect": "stretch", "Image": { "Color": "#204060" } },
             { "name": "Stars", "rect": "stretch", "Image": {} })");
    Bitmap stars({480, 270});
    // Each star is a block of seven by seven pixels. Its weakest rows still have an alpha of 255 -
    // 180 = 75, so no part of a star is empty. The one at 3, 4 touches the left edge of the
    // picture, and its x values start at 0.
    for (const glm::ivec2 star : {glm::ivec2(3, 4), {100, 200}, {470, 30}, {471, 262}})
        for (int y = -3; y <= 3; ++y)
            for (int x = -3; x <= 3; ++x) stars.At(star.x + x, star.y + y) = {255, 255 - 30 * std::abs(x), 0, 255 - 60 * std::abs(y)};
    auto& picture = Get<Image>("Stars").Picture;
    picture = Picture::FromPixels(stars);
    const Painted whole = Paint();
    // The same pixels again, now read as an asset from PNG bytes. The picture made straight from
    // pixels serves as the one that is painted whole.
    picture = Assets::FromBytes<Picture>("stars", stars.ToPng());
    const Painted parts = Paint();
    EXPECT_LE(LargestDifference(whole.Seen, parts.Seen), 1);
    EXPECT_LT(parts.Pixels, whole.Pixels * 0.6);
    EXPECT_GT(parts.Pixels, whole.Pixels * 0.5);

    // Even one degree is enough to have the picture painted nearly whole again.
    Find("Stars").SetAngles({0, 0, 1}); // the edges between parts would show
    EXPECT_GT(Paint().Pixels, whole.Pixels * 0.9);
}

TEST_F(GraphicTest, WhatLiesBelowSolidPartsOfTheNextLayerIsntPaintedWhileTheyHideIt) {
    // Both pictures are larger than the canvas of 1920 by 1080 units. The hills reach 163 units
    // beyond each side, so they still cover the whole width when they are moved by 61.
    Build(R"({ "name": "Sky", "rect": { "size": [2016, 1134] }, "Image": {} },
             { "name": "Hills", "rect": { "size": [2246, 1264] }, "Image": {} })");
    Bitmap sky({480, 270}), hills({480, 270});
    for (int y = 0; y < 270; ++y)
        for (int x = 0; x < 480; ++x) {
            // A pattern that changes with every column and row, so a part drawn in the wrong place
            // would show. The hills are solid up to a wavy line between rows 80 and 160 and empty
            // beyond it.
            sky.At(x, y) = Pixel(x % 2 * 255, y % 3 * 100, 255);
            if (y < 120 + 40 * std::sin(float(x) / 50)) hills.At(x, y) = Pixel(0, 60 + y, 0);
        }
    Image &lower = Get<Image>("Sky"), &upper = Get<Image>("Hills");
    lower.Picture = Assets::FromBytes<Picture>("sky", sky.ToPng());
    upper.Picture = Assets::FromBytes<Picture>("hills", hills.ToPng());
    // Every second line slips to the side as far as it may.
    const auto slipping = std::make_shared<Material>(Shader::FromText("slip", R"(
        uniform float _Reach;
        vec4 Paint(vec2 place, vec4 colour) {
            float way = mod(floor(place.y * 90.0 + 0.01), 2.0) * 2.0 - 1.0;
            return Sample(vec2(clamp(place.x + way * _Reach, 0.0, 1.0), place.y)) * colour;
        })"));
    // The longest shift at which the lower picture may still be left out behind the upper one; a
    // longer one is tried below.
    slipping->Values.Set("_Reach", PictureParts::LongestShift);

    // Paints once without telling the lower image what lies above it and once with it. The saving
    // is counted in windows: 0.2 means a fifth of 480 by 270 pixels. Bounds of 0 and 0 demand that
    // nothing at all is saved.
    const auto expectSaved = [&](const char* when, double least, double most) {
        lower.Above = nullptr;
        const Painted whole = Paint();
        lower.Above = &upper;
        const Painted open = Paint();
        EXPECT_LE(LargestDifference(whole.Seen, open.Seen), 1) << when;
        const double saved = (whole.Pixels - open.Pixels) / (480 * 270);
        EXPECT_GE(saved, least) << when;
        EXPECT_LE(saved, most) << when;
    };
    for (const float x : {0.f, 37.f, -61.f}) {
        Find("Hills").GetRect()->SetAnchoredPosition({x, 0});
        expectSaved("swinging", 0.2, 0.5);
    }
    lower.Material = upper.Material = slipping;
    expectSaved("slipping", 0.2, 0.5);
    // Both images share the material, so this one value moves the lines of both.
    slipping->Values.Set("_Reach", 0.1f);
    expectSaved("slipping too far", 0, 0);
    // Each of the last cases takes back the change before it, so only one reason is left for
    // painting everything: first the half alpha, then the inactive object.
    lower.Material = upper.Material = nullptr;
    upper.Color.A = 0.5f;
    expectSaved("fading", 0, 0);
    upper.Color.A = 1;
    Find("Hills").SetActive(false);
    expectSaved("hidden", 0, 0);
}

// The coin is 250 pixels wide on the screen, as in its bitmap. Its circle fills about 72 percent
// of the square. At full alpha it hides most of its shadow, which lies only 7.5 pixels to the
// right and 12.5 down. At half alpha the shadow shines through and has to be painted there as
// well.
TEST_F(GraphicTest, OfAShadowOnlyWhatItsPictureLeavesOpenIsPainted) {
    Build(
        R"({ "name": "Coin", "rect": { "size": [1000, 1000] }, "Image": {}, "Shadow": { "Color": "#FF0000", "Offset": [30, -50] }, "PanelGroup": {} })");
    Bitmap coin({250, 250});
    for (int y = 0; y < 250; ++y)
        for (int x = 0; x < 250; ++x)
            if (std::hypot(x - 124.5, y - 124.5) < 120) coin.At(x, y) = Pixel(x, y, 255);
    for (const float alpha : {1.f, 0.5f}) {
        Get<PanelGroup>("Coin").Alpha = alpha;
        Get<Image>("Coin").Picture = Picture::FromPixels(coin);
        const Painted whole = Paint();
        Get<Image>("Coin").Picture = Assets::FromBytes<Picture>("coin", coin.ToPng());
        const Painted open = Paint();
        EXPECT_LE(LargestDifference(whole.Seen, open.Seen), 1) << alpha;
        if (alpha == 1) EXPECT_LT(open.Pixels, whole.Pixels * 0.75);
        else EXPECT_GT(open.Pixels, whole.Pixels * 0.8);
    }
}

// The sprite spans 0 to 200 on the canvas, and the point read 80 units left of its middle lies at
// 20. There it covers the blue image, while the image listed after it covers the sprite. With the
// group's alpha at 0 the blue is back.
TEST_F(GraphicTest, ASpriteOnACanvasLiesAmongItsPicturesAndFadesWithThem) {
    Build(R"({ "name": "Below", "rect": { "size": [800, 800] }, "Image": { "Color": "#0000FF" } },
             { "name": "Spark", "rect": { "position": [100, 0] }, "SpriteRenderer": { "Size": [200, 200] }, "OnCanvas": {}, "PanelGroup": {} },
             { "name": "Above", "rect": { "position": [150, 0] }, "Image": { "Color": "#000000" } })");
    Get<SpriteRenderer>("Spark").Picture = Picture::FromPixels([] {
        Bitmap white({1, 1});
        white.At(0, 0) = Pixel(255, 255, 255);
        return white;
    }());
    EXPECT_EQ(Seen("Spark", {-80, 0}), Pixel(255, 255, 255));
    EXPECT_EQ(Seen("Above"), Pixel(0, 0, 0));
    Get<PanelGroup>("Spark").Alpha = 0;
    EXPECT_EQ(Seen("Spark", {-80, 0}), Pixel(0, 0, 255));
}
