/*
 * Pinch controllers are driven with simulated fingers on a single picture, and its scale, angle
 * and place are read afterwards. Finger positions are in pixels while the picture's place is in
 * canvas units, so distances halve between the two. A gesture is measured from where the fingers
 * went down, which is why the helpers let a frame pass after pressing and after each move. Pinch
 * does all three motions in one component; SizePinchController and RotatePinchController do one
 * each.
 */
#include "foundation/PinchControllers.h"
#include "tests/engine/ui/InterfaceTest.h"
#include "ui/GenericMenu.h"

using namespace QuorBrindlex;

namespace {

/// A picture on a canvas whose units are two pixels.
class PinchTest : public InterfaceTest {
protected:
    SceneObject& BuildPicture(const std::string& components, const std::string& size = "[100, 100]") {
        Build(R"({ "name": "Picture", "rect": { "size": )" + size + " }, " + components + " }", R"({ "ReferenceSize": [960, 540] })");
        Frame();
        return Find("Picture");
    }
    void TouchWithTwo(const glm::vec2& first, const glm::vec2& second) {
        Press(first, 0);
        Press(second, 1);
        Frame();
    }
    // Both fingers move before the frame runs, so the controller sees one step and not a finger at
    // a time.
    void MoveBoth(const glm::vec2& first, const glm::vec2& second) {
        MoveTo(first, 0);
        MoveTo(second, 1);
        Frame();
    }
    glm::vec2 Place() { return Find("Picture").GetRect()->AnchoredPosition(); }
};

} // namespace

TEST_F(PinchTest, ThePictureStaysUnderTwoFingersThatMoveSpreadAndTurn) {
    SceneObject& picture = BuildPicture(R"("Pinch": {})");
    TouchWithTwo({900, 540}, {1100, 540});
    // The distance grows from 200 to 400 pixels, which is 100 units and adds 0.2 to the scale. The
    // middle between the fingers goes from (1000, 540) to (1020, 580), and the picture follows by
    // 10 and 20 units.
    MoveBoth({820, 580}, {1220, 580}); // 100 units further apart
    EXPECT_NEAR(picture.Scale().x, 1.2f, 1e-4f);
    EXPECT_NEAR(Place().x, 10, 1e-3f);
    EXPECT_NEAR(Place().y, 20, 1e-3f);
    // Distance and middle stay the same; only the line between the fingers turns from level to
    // upright.
    MoveBoth({1020, 380}, {1020, 780});
    EXPECT_NEAR(picture.Angles().z, 90, 1e-3f);
    // From corner to corner the gain is about 1001 units, which at the same rate would come to
    // slightly more than 3, so the limit of 3 shows.
    MoveBoth({0, 0}, {1919, 1079});
    EXPECT_FLOAT_EQ(picture.Scale().x, 3);
}

TEST_F(PinchTest, APictureThatIsLetGoDriftsUnderAnOverlayAndNeverLeavesTheScreen) {
    BuildPicture(R"("Pinch": {})");
    Press({960, 540});
    Frame();
    MoveTo({1000, 540});
    Frame();
    EXPECT_NEAR(Place().x, 20, 1e-3f);
    Release();
    // With a common menu on display the picture ignores new touches, so the long vertical drag
    // leaves y at 0. The drift begun by the release goes on.
    CommonMenu::AddToDisplayingCommonMenu("Test");
    Press({100, 100}); // the overlay's
    Frame();
    MoveTo({100, 900});
    Frame();
    EXPECT_GT(Place().x, 50);
    EXPECT_NEAR(Place().y, 0, 1e-3f);
    float furthest = 0;
    // In these frames the picture may run past the edge by less than 20 units and must then turn
    // back.
    for (int i = 0; i < 60; ++i) {
        Frame();
        furthest = std::max(furthest, Place().x);
    }
    CommonMenu::RemoveFromDisplayingCommonMenu("Test");
    EXPECT_GE(furthest, 430); // half the screen less half the picture
    EXPECT_LT(furthest, 430 + 20);
    EXPECT_LT(Place().x, furthest - 10); // it came back
}

TEST_F(PinchTest, ALargePictureRestsInTheMiddleAndIsNotZoomed) {
    SceneObject& picture = BuildPicture(R"("Pinch": {})", "[1200, 800]");
    TouchWithTwo({900, 540}, {1000, 540});
    // The fingers spread by 350 units, but a picture of 1200 by 800 on a canvas of 960 by 540
    // keeps its scale.
    MoveBoth({600, 540}, {1400, 540});
    EXPECT_FLOAT_EQ(picture.Scale().x, 1);
    Release(0);
    Release(1);
    Pass(10s);
    EXPECT_NEAR(Place().x, 0, 1);
}

TEST_F(PinchTest, ZoomAndTurnCanBeHadApartAndAreResetBeforeThePictureIsSeen) {
    SceneObject& picture =
        BuildPicture(R"("active": false, "scale": 2, "SizePinchController": { "MaximumObjectScale": 1.5 }, "RotatePinchController": {})");
    picture.SetAngles({0, 0, 30});
    // The picture is still inactive here, so Reset has to work before the components are in use.
    // It goes to scale 1, not to the 2 the picture was built with.
    picture.Get<SizePinchController>()->Reset();
    picture.Get<RotatePinchController>()->Reset();
    EXPECT_EQ(picture.Scale(), glm::vec3(1));
    EXPECT_EQ(picture.Angles(), glm::vec3(0));
    picture.SetActive(true);

    // Across the line where angles jump from 180 to -180.
    TouchWithTwo({800, 530}, {1000, 540});
    // The line between the fingers tips from about 3 degrees to about -2, a turn of some 5
    // degrees. Scale ends at 3, which is 1.5 times the built scale of 2.
    MoveBoth({400, 580}, {1400, 540});
    EXPECT_FLOAT_EQ(picture.Scale().x, 3);
    EXPECT_LT(std::abs(picture.Angles().z), 10);
    EXPECT_EQ(Place(), glm::vec2(0));
    Press({500, 500}, 2);
    CommonMenu::AddToDisplayingCommonMenu("Test");
    // With a third finger down and a menu open, drawing the fingers together must not shrink the
    // picture.
    MoveBoth({800, 580}, {1000, 540});
    CommonMenu::RemoveFromDisplayingCommonMenu("Test");
    EXPECT_FLOAT_EQ(picture.Scale().x, 3);
    // The fingers stay down during this reset, so the next move must not be measured from the old
    // start of the gesture.
    picture.Get<SizePinchController>()->Reset();
    MoveBoth({800, 580}, {1001, 540});
    EXPECT_LT(picture.Scale().x, 2.1f); // from the beginning again
}
