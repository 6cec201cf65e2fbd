/*
 * Sets up cameras and sprites, runs one update and one drawing of all cameras for each look, and
 * judges the result by single pixels. Covered are the order of sprites, the way between world and
 * screen, filters, cameras that fill part of the window and cameras that draw into a picture.
 * Scenes are seen from z = -10 towards positive z, and pixel rows count from the bottom.
 */
#include "Offscreen.h"

#include "engine/graphics/Camera.h"
#include "engine/graphics/CameraFilter.h"
#include "engine/graphics/SpriteRenderer.h"
#include "engine/object/ObjectLoop.h"

using namespace engine;

class CameraTest : public OffscreenTest {
protected:
    static std::shared_ptr<Picture> White() {
        Bitmap bitmap({2, 2});
        std::ranges::fill(bitmap.Pixels, Pixel(255, 255, 255));
        return Picture::FromPixels(bitmap);
    }
    static Ref<SpriteRenderer> Sprite(const char* name, glm::vec3 position, glm::vec2 size, Color color) {
        const auto sprite = SceneObject::Create(name)->Add<SpriteRenderer>();
        sprite->Object().SetPosition(position);
        sprite->Picture = White();
        sprite->Size = size;
        sprite->Color = color;
        return sprite;
    }
    static Ref<Camera> MakeCamera() {
        const auto camera = SceneObject::Create("Camera")->Add<Camera>();
        camera->Object().SetPosition({0, 0, -10});
        return camera;
    }
    static Bitmap Look() {
        ObjectLoop::Update();
        Camera::DrawAll();
        return GraphicsDevice::ReadPixels();
    }
    const Color Red{1, 0, 0, 1}, Green{0, 1, 0, 1}, Blue{0, 0, 1, 1};
};

TEST_F(CameraTest, LayersThenOrderThenTheTreeDecideWhatLiesOnTopAndNeverDepth) {
    MakeCamera();
    const auto red = Sprite("red", {0, 0, -5}, {4, 4}, Red), green = Sprite("green", {0, 0, 5}, {4, 4}, Green);
    // Every call draws a new frame, so each change made between two checks is seen by the second.
    const auto middle = [] { return Look().At(Size.x / 2, Size.y / 2); };
    EXPECT_EQ(middle(), Pixel(Green)); // later in the tree, though further away
    red->SetDrawOrder(1);
    EXPECT_EQ(middle(), Pixel(Red));
    green->SetLayer(1);
    EXPECT_EQ(middle(), Pixel(Green));
    green->Object().SetActive(false);
    EXPECT_EQ(middle(), Pixel(Red));
    Destroy(Ref<SceneObject>(&red->Object()));
    EXPECT_EQ(middle(), Pixel(0, 0, 0));
}

TEST_F(CameraTest, PointsGoToTheScreenAndBack) {
    const auto camera = MakeCamera();
    camera->Object().SetAngles({10, 20, 30});
    // Zero degrees stands for a flat projection, whose rays run parallel; 60 gives perspective.
    // Both must return to the same point.
    for (const float degrees : {60.f, 0.f}) {
        camera->VerticalDegrees = degrees;
        camera->Viewport = {0.25f, 0, 0.5f, 1};
        const glm::vec3 point{1, 2, 3};
        const glm::vec2 screen = camera->ToScreen(point);
        const Ray ray = camera->ToRay(screen);
        // Follows the ray to the depth of the point: the distance in z divided by the ray's own z
        // gives the length to walk.
        const glm::vec3 back = ray.Origin + ray.Direction * ((point.z - ray.Origin.z) / ray.Direction.z);
        EXPECT_NEAR(glm::distance(back, point), 0, 1e-3) << degrees;
    }
}

TEST_F(CameraTest, SixtyDegreesShowAsMuchHeightAsTheAngleSays) {
    MakeCamera();
    const float height = 2 * 10 * std::tan(glm::radians(30.f)); // seen at a distance of 10
    // The visible height is about 11.55. A centre at -height / 4 with half that height fills
    // exactly the lower half, so the colour changes at the middle row, 90.
    Sprite("half", {0, -height / 4, 0}, {100, height / 2}, Red);
    const Bitmap seen = Look();
    EXPECT_EQ(seen.At(10, Size.y / 2 - 1), Pixel(Red));
    EXPECT_EQ(seen.At(10, Size.y / 2 + 1), Pixel(0, 0, 0));
    EXPECT_EQ(seen.At(10, 0), Pixel(Red));
}

namespace {
class Inverting : public CameraFilter {
    const Material& Pass(int) override { return Material_; }
    // Colours arrive multiplied by their alpha, so subtracting from alpha instead of 1 inverts
    // them and leaves empty pixels at zero. Opaque red (1, 0, 0, 1) becomes (0, 1, 1, 1).
    Material Material_{Shader::FromText(
        "inverting", "vec4 Paint(vec2 place, vec4 colour) { vec4 seen = Sample(place); return vec4(seen.a - seen.rgb, seen.a); }")};
};
} // namespace

TEST_F(CameraTest, FiltersChangeOnlyTheirCameraAndKeepItsEmptyPartsTransparent) {
    const auto behind = MakeCamera(), front = MakeCamera();
    behind->LastLayer = 0;
    behind->Background = Blue;
    front->FirstLayer = 1;
    front->DrawOrder = 1;
    const auto red = Sprite("red", {0, 0, 0}, {2, 2}, Red);
    red->SetLayer(1);
    // Three inversions equal one, so the cyan below shows that the filters work in a chain; were
    // one left out, red would come back.
    front->Object().Add<Inverting>();
    front->Object().Add<Inverting>();
    front->Object().Add<Inverting>();
    const Bitmap seen = Look();
    EXPECT_EQ(seen.At(Size.x / 2, Size.y / 2), Pixel(0, 255, 255));
    EXPECT_EQ(seen.At(2, 2), Pixel(Blue));
}

TEST_F(CameraTest, WhatSpillsOverACamerasPartGoesOnWhereItWasCutOff) {
    const auto camera = MakeCamera();
    camera->Viewport = {0.25f, 0.125f, 0.5f, 0.5f};
    // The part is 160 by 90 pixels, so half its width is 10 * tan(30°) * 160 / 90, about 10.26
    // units. The sprite passes the part's right side at x = 240 and ends near 261, still inside
    // the window.
    const float end = 13; // the camera's part ends at 10
    Sprite("red", {0, 0, 0}, {2 * end, 1}, Red);
    const glm::ivec2 edge = camera->ToScreen({end, 0, 0}), middle = camera->ToScreen({0, 0, 0});
    for (const bool isFiltered : {false, true}) {
        // The filter stays for the rest of the loop, so spilling is tested without it first and
        // then with it.
        if (isFiltered) camera->Object().Add<Inverting>();
        const Pixel shown = isFiltered ? Pixel(0, 255, 255) : Pixel(Red), nothing(0, 0, 0);
        for (const bool spills : {false, true}) {
            camera->Spills = spills;
            const Bitmap seen = Look();
            EXPECT_EQ(seen.At(middle.x, middle.y), shown);
            EXPECT_EQ(seen.At(edge.x - 2, edge.y), spills ? shown : nothing);
            EXPECT_EQ(seen.At(edge.x + 2, edge.y), nothing);
        }
    }
}

TEST_F(CameraTest, APictureThatOneCameraDrawsIsShownByAnotherInTheSameFrame) {
    const auto small = MakeCamera(), whole = MakeCamera();
    small->Target = std::make_shared<RenderPicture>(glm::ivec2(64, 64));
    small->LastLayer = 0;
    whole->FirstLayer = 1;
    Sprite("red", {0, 0, 0}, {100, 100}, Red);
    const auto screen = Sprite("screen", {0, 0, 0}, {100, 100}, {});
    screen->SetLayer(1);
    // The sprite shows what the other camera draws, so the target must be filled before this
    // sprite is drawn, within the single frame of Look.
    screen->Picture = small->Target;
    EXPECT_EQ(Look().At(5, 5), Pixel(Red));
    EXPECT_EQ(small->Target->ReadPixels().At(63, 0), Pixel(Red));
}
