#include "engine/graphics/SpriteRenderer.h"
#include "engine/ui/BlurredBackdrop.h"
#include "engine/ui/PanelGroup.h"
#include "tests/engine/ui/InterfaceTest.h"

using namespace engine;

namespace {

class GraphicTest : public InterfaceTest {
protected:
    GraphicTest() { Window::SetSize({480, 270}); } // four units a pixel
    Pixel Seen(const std::string& path, const glm::vec2& offset = {0, 0}) {
        const glm::vec2 point = At(path, offset);
        return Look().At(int(point.x), int(point.y));
    }
    /// Green, but for a hole in the middle and a red border of one pixel.
    static std::shared_ptr<Picture> Frame8() {
        Bitmap bitmap({8, 8});
        for (int y = 0; y < 8; ++y)
            for (int x = 0; x < 8; ++x) {
                const int edge = std::min({x, y, 7 - x, 7 - y});
                bitmap.At(x, y) = edge == 0 ? Pixel(255, 0, 0) : edge == 3 ? Pixel(0, 255, 0, 0) : Pixel(0, 255, 0);
            }
        return Picture::FromPixels(bitmap, Texture::Filter::Nearest);
    }
};

} // namespace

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
