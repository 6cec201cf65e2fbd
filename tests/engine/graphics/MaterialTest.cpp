/*
 * Draws sprites with shaders of their own and checks where the values of a shader come from: the
 * renderer first, then the shared material. It also covers extra pictures beside the sprite's own
 * and a shader that does not compile. The flat camera of the fixture puts the sprites at known
 * pixels, and Draw has to run before At, which reads the finished frame.
 */
#include "Offscreen.h"

#include "engine/base/Log.h"
#include "engine/graphics/Camera.h"
#include "engine/graphics/SpriteRenderer.h"
#include "engine/object/ObjectLoop.h"

using namespace engine;

class MaterialTest : public OffscreenTest {
protected:
    MaterialTest() {
        SceneObject::Create("Camera")->Add<Camera>()->VerticalDegrees = 0;
        Bitmap bitmap({1, 1});
        bitmap.At(0, 0) = {255, 255, 255};
        White = Picture::FromPixels(bitmap);
    }
    Ref<SpriteRenderer> Sprite(float x) {
        const auto sprite = SceneObject::Create("Sprite")->Add<SpriteRenderer>();
        sprite->Object().SetPosition({x, 0, 0});
        sprite->Picture = White;
        sprite->Size = {2, 2};
        return sprite;
    }
    /// The colour of the sprite at that place.
    static Pixel At(float x) {
        const Bitmap seen = GraphicsDevice::ReadPixels();
        // Ten units fill the height, so one unit is 180 / 10 = 18 pixels; x = -3 is read at 160 -
        // 54 = 106.
        return seen.At(Size.x / 2 + int(x * Size.y / 10), Size.y / 2);
    }
    static void Draw() {
        ObjectLoop::Update();
        Camera::DrawAll();
    }
    std::shared_ptr<Picture> White;
};

TEST_F(MaterialTest, ARenderersOwnValuesGoBeforeThoseOfTheSharedMaterial) {
    const auto material = std::make_shared<Material>(Shader::FromText("mix", R"(
        uniform vec4 _Tone;
        uniform float _Part;
        uniform sampler2D _Other;
        vec4 Paint(vec2 place, vec4 colour) { return mix(_Tone, texture(_Other, place), _Part) * colour; })"));
    material->Values.Set("_Tone", Color{1, 0, 0, 1});
    material->Values.Set("_Other", White);
    const auto left = Sprite(-3), middle = Sprite(0), right = Sprite(3);
    left->Material = middle->Material = right->Material = material;
    // Left changes nothing and shows the material's red. Middle replaces only the tone. Right sets
    // _Part to 1, which picks the white _Other, and _Color then turns it green.
    middle->Values.Set("_Tone", Color{0, 0, 1, 1});
    right->Values.Set("_Part", 1.f);
    right->Values.Set("_Color", Color{0, 1, 0, 1});

    Draw();
    EXPECT_EQ(At(-3), Pixel(255, 0, 0));
    EXPECT_EQ(At(0), Pixel(0, 0, 255));
    EXPECT_EQ(At(3), Pixel(0, 255, 0));
}

TEST_F(MaterialTest, APictureThatIsNewAmongTheValuesLeavesTheSpritesOwnInPlace) {
    const auto sprite = Sprite(0);
    sprite->Material = std::make_shared<Material>(Shader::FromText("blend", R"(
        uniform sampler2D _Other;
        uniform float _Part;
        vec4 Paint(vec2 place, vec4 colour) { return mix(Sample(place), texture(_Other, place), _Part) * colour; })"));
    Bitmap black({1, 1});
    black.At(0, 0) = Pixel(0, 0, 0);
    // _Part is not set, so the mix has to yield the sprite's white alone. Black would mean that
    // _Other had taken the place of the sprite's own picture.
    sprite->Material->Values.Set("_Other", Picture::FromPixels(black));
    Draw();
    EXPECT_EQ(At(0), Pixel(255, 255, 255));
}

TEST_F(MaterialTest, AShaderWithAMistakeIsReportedAndItsPictureStaysVisible) {
    std::string heard;
    const int number = Log::Listen([&](LogLevel level, std::string_view line) {
        if (level == LogLevel::Error) heard += line;
    });
    const auto sprite = Sprite(0);
    sprite->Material =
        std::make_shared<Material>(Shader::FromText("shaders/Glass", "vec4 Paint(vec2 place, vec4 colour) {\n    return colur;\n}"));
    // Drawn twice on purpose: the last check finds the mistake's name once in all that was heard,
    // so a second frame must not report it again.
    Draw();
    Draw();
    Log::StopListening(number);
    EXPECT_EQ(At(0), Pixel(255, 255, 255));
    EXPECT_NE(heard.find("shaders/Glass"), std::string::npos) << heard;
    EXPECT_NE(heard.find("colur"), std::string::npos) << heard;
    EXPECT_EQ(heard.find("colur"), heard.rfind("colur")) << "once";
}
