/*
 * Runs the animations at ten frames a second and checks where they stand after a counted number of
 * frames. Objects come from scene text, start by themselves or are told to play, and are then
 * looked up by name, so each test is a sequence in which every frame counts. An animation that
 * starts inside a frame spends that frame at 0, so six frames take it to half a second. One called
 * between frames gets there in five.
 */
#include "engine/ui/PanelGroup.h"
#include "foundation/animations/ComponentAnimationExtensions.h"
#include "foundation/animations/GenericFadeAnimation.h"
#include "foundation/animations/TextWithUnderlayAnimation.h"
#include "tests/engine/ui/InterfaceTest.h"
#include "ui/HideForViewHelper.h"

using namespace QuorBrindlex;

namespace {

class AnimationTest : public InterfaceTest {
protected:
    AnimationTest() {
        // The pace is set before the first frame, so each frame a test runs lasts a tenth of a
        // second.
        FramesPerSecond = 10;
        Frame();
    }
    void Frames(int count) {
        while (count-- > 0) Frame();
    }
    // The alpha of the image's own colour; a group above it isn't taken into account.
    static float Alpha(const std::string& path) { return Get<engine::Image>(path).Color.A; }

    /// The part of the title that its bar covers: left, bottom, right, top.
    static glm::vec4 Covered() {
        // Both corners go from the bar to the world and from there into the title's space, so
        // moving and scaling the bar both count. Rounding removes small errors, and the results
        // can be compared exactly. A bar that covers everything gives -200, -30, 200, 30.
        const SceneObject &bar = Find("Title/Background"), &title = Find("Title");
        const auto place = [&](const glm::vec2& point) { return glm::vec2(title.PointFromWorld(bar.PointToWorld({point, 0}))); };
        return glm::round(glm::vec4(place(bar.GetRect()->LowerLeft()), place(bar.GetRect()->UpperRight())));
    }
    // The settings are more fields of the animation and follow a comma, so there must be at least
    // one. The start takes one second, that is ten frames.
    TextWithUnderlayAnimation& BuildTitle(const std::string& settings) {
        Build(R"({ "name": "Title", "rect": { "size": [400, 60] }, "TextWithUnderlayAnimation": { "StartAnimationDuration": 1, )" +
              settings + R"( },
            "children": [ { "name": "Background", "rect": { "size": [400, 60] }, "Image": {} }, { "name": "Text", "Label": {} } ] })");
        return Get<TextWithUnderlayAnimation>("Title");
    }
};

// Stands for a screen whose input can be held. Each call hands out another hold on the same Input,
// which tests read as a plain yes or no.
class Screen : public Component, public IUInteracterable {
public:
    Held HoldInput() override { return Input.Hold(); }
    Allowed Input;
};

} // namespace

TEST_F(AnimationTest, ElementsMoveByThemselvesAsTheirSceneSays) {
    Build(R"({ "name": "Pop", "rect": {}, "GenericScaleAnimation": {} },
        { "name": "Pulse", "rect": {}, "GenericScaleAnimation": { "loop": true, "WaitSecondsToStart": 0.45 } },
        { "name": "Panel", "rect": { "size": [100, 40] }, "GenericWidenAnimation": { "loop": true, "XAxis": 2 } },
        { "name": "Buoy", "rect": {}, "position": [5, 5, 0], "GenericFloatAnimation": { "loop": true, "DisplacementVector": [0, 30, 0] } },
        { "name": "Wheel", "rect": {}, "GenericRotationAnimation": { "Rotaiton": [90, 0, 0] } },
        { "name": "Breath", "rect": {}, "Label": {}, "TextCharacterSpacingAnimation": { "type": "easeOutBounce" } })");
    const auto scale = [](const std::string& path) { return Find(path).Scale().x; };
    const auto width = [] { return Find("Panel").GetRect()->Size().x; };

    // Half a second for what starts by itself: a panel growing from 100 to twice that is at 150.
    // The wheel counts all six frames, 0.6 * 90 = 54 degrees. The pulse hasn't left its size yet
    // because of its wait.
    Frames(6); // the first reports 0
    EXPECT_NEAR(scale("Pop"), 1.25f, 1e-4);
    EXPECT_NEAR(width(), 150, 1e-2);
    EXPECT_NEAR(Find("Wheel").Angles().x, 54, 1e-2);
    EXPECT_NEAR(Get<engine::Label>("Breath").CharacterSpacing(), QuorEasing::EaseOutBounce(0, 10, 0.5f), 1e-4);
    EXPECT_EQ(scale("Pulse"), 1);
    Frames(5);
    EXPECT_NEAR(width(), 200, 1e-2);
    // Eleven frames turn the wheel by 99 degrees, reported as 180 - 99 = 81 with the other axis
    // turned round.
    EXPECT_NEAR(Find("Wheel").Angles().x, 81, 1e-2);            // beyond the upright it leans the other way,
    EXPECT_NEAR(std::abs(Find("Wheel").Angles().y), 180, 1e-2); // seen from behind
    EXPECT_EQ(Find("Panel").GetRect()->Size().y, 40);

    // Both loops are watched for three seconds and judged by their extremes, so it doesn't matter
    // where in the loop the watching begins. The buoy swings over its full displacement of 30. The
    // pop, which doesn't loop, must still have its end size afterwards.
    float highest = 0, largest = 0, lowest = 99;
    for (int frame = 0; frame < 30; ++frame) {
        Frame();
        highest = std::max(highest, Find("Buoy").Position().y), lowest = std::min(lowest, Find("Buoy").Position().y);
        largest = std::max(largest, scale("Pulse"));
    }
    EXPECT_NEAR(highest - lowest, 30, 1e-2);
    EXPECT_NEAR(largest, 1.5f, 1e-4);
    EXPECT_EQ(scale("Pop"), 1.5f);
}

TEST_F(AnimationTest, AFadeAtTheStartHappensOnceAndALoopGoesOnAfterEachShowing) {
    Build(R"({ "name": "Picture", "rect": {}, "Image": {}, "GenericFadeAnimation":
        { "PlayAtStart": true, "loop": true, "WaitSecondsToStart": 0.25, "StartOpacity": 0, "EndOpacity": 1 } },
        { "name": "Late", "active": false, "rect": {}, "Image": {}, "GenericFadeAnimation": { "loop": true } })");
    auto& fade = Get<GenericFadeAnimation>("Picture");
    // Only 0.2 seconds have passed for the animation, less than its wait of 0.25.
    Frames(3);
    EXPECT_EQ(Alpha("Picture"), 0);
    Frames(10);
    // Every frame is checked, since a loop that had started would pass through 1 now and then and
    // could escape a single look.
    for (int frame = 0; frame < 10; ++frame) {
        Frame();
        EXPECT_EQ(Alpha("Picture"), 1);
    }

    // Hiding also runs from the start opacity to the end one, so the picture drops to 0 at once,
    // grows visible again and is switched off at the end.
    fade.PlayDisplayAnimation(false); // fades in the same direction
    EXPECT_EQ(Alpha("Picture"), 0);
    Frames(4);
    EXPECT_GT(Alpha("Picture"), 0.8f);
    Frames(4);
    EXPECT_FALSE(fade.Object().IsActive());

    fade.SetLoop(true);
    // The second round shows that a loop cut off by hiding begins anew: after the same six frames
    // it is at the same place.
    for (int showing = 0; showing < 2; ++showing) {
        fade.Object().SetActive(true);
        Frames(6);
        EXPECT_NEAR(Alpha("Picture"), 1, 1e-4);
        fade.Object().SetActive(false); // half-way
    }

    Get<GenericFadeAnimation>("Late").PlayDisplayAnimation(false); // its first showing; the loop must not keep it from hiding
    Frames(8);
    EXPECT_FALSE(Find("Late").IsActive());
}

// Half a second into the start the bar covers the half at the edge where it came in; half a second
// into leaving it covers the opposite half. From left to right that is -200 to 0 and then 0 to
// 200.
TEST_F(AnimationTest, ATitlesBarComesInAtOneEdgeAndLeavesAtTheOther) {
    const struct {
        const char* Direction;
        glm::vec4 HalfIn, HalfOut;
    } cases[] = {{"LeftToRight", {-200, -30, 0, 30}, {0, -30, 200, 30}},
                 {"RightToLeft", {0, -30, 200, 30}, {-200, -30, 0, 30}},
                 {"TopToBottom", {-200, 0, 200, 30}, {-200, -30, 200, 0}},
                 {"BottomToTop", {-200, -30, 200, 0}, {-200, 0, 200, 30}}};
    for (const auto& [direction, halfIn, halfOut] : cases) {
        SCOPED_TRACE(direction);
        auto& title = BuildTitle(R"("UseStartAnimation": true, "_Direction": ")" + std::string(direction) + '"');
        Frames(6);
        EXPECT_EQ(Covered(), halfIn);
        // Well past the one second of the start, so the bar must have stopped at full cover.
        Frames(8);
        EXPECT_EQ(Covered(), glm::vec4(-200, -30, 200, 30));
        title.PlayReverseStartAnimation();
        Frames(5);
        EXPECT_EQ(Covered(), halfOut);
        // Five frames later the bar is half in with the new text. The entry therefore begins at
        // once and doesn't wait for the other half of the leaving.
        title.SetText("Another song", true); // while the old one leaves
        Frames(5);
        EXPECT_EQ(Covered(), halfIn);
        EXPECT_EQ(Get<engine::Label>("Title/Text").Text(), "Another song");
        // Removes the whole tree, two levels above the title, because the next round builds
        // another title of the same name.
        engine::Destroy(title.Object().Parent()->Parent());
    }
}

TEST_F(AnimationTest, ATitlesBarSweepsOverTheTextAndTheTitleShrinksAway) {
    auto& title = BuildTitle(R"("loop": true, "IsOverlayInstead": true, "LoopAnimationDuration": 2, "UseDisplayAnimation": true)");
    Frames(6);
    EXPECT_EQ(title.Object().Scale().x, 1);
    // Sets the loop back to its beginning, so the counts that follow don't depend on the frames
    // already run. Six frames are then a quarter of the two seconds and sixteen are three
    // quarters: the bar is half away, and later half back.
    title.ResetLoopAnimation(0);
    Frames(6);
    EXPECT_EQ(Covered(), glm::vec4(0, -30, 200, 30)); // uncovers the text to the right
    Frames(10);
    EXPECT_EQ(Covered(), glm::vec4(-200, -30, 0, 30)); // and covers it again from the left

    title.PlayDisplayAnimation(false);
    // The shrinking must be over within eight frames, with the title switched off and left at a
    // scale of 0.
    Frames(8);
    EXPECT_FALSE(title.Object().IsActive());
    EXPECT_EQ(title.Object().Scale().x, 0);
}

TEST_F(AnimationTest, ACancelledFadeStaysWhereItIsAndScreensLoseTheirInputTogether) {
    Build(
        R"({ "name": "Panel", "rect": {}, "PanelGroup": {} }, { "name": "Other", "rect": {} }, { "name": "Hidden", "active": false, "rect": {} })");
    const Ref<Screen> panel = Find("Panel").Add<Screen>(), other = Find("Other").Add<Screen>(), hidden = Find("Hidden").Add<Screen>();
    auto& group = Get<engine::PanelGroup>("Panel");
    std::stop_source stop;
    // The numbers are the alpha to reach and the seconds it takes. Five frames are half of the one
    // second, where this easing is exactly half-way.
    engine::Start(CanvasGroupAnimationHelper::PlayFadeAnimationAsync(panel, &group, 0, 1, EasingType::easeInOutSine, stop.get_token()));
    Frames(5);
    EXPECT_NEAR(group.Alpha, 0.5f, 1e-4);
    // A stopped fade neither jumps to its end nor goes back, and the next one sets out from the
    // 0.5 that it left.
    stop.request_stop();
    Frames(5);
    EXPECT_NEAR(group.Alpha, 0.5f, 1e-4);
    engine::Start(CanvasGroupAnimationHelper::PlayFadeAnimationAsync(panel, &group, 1, 0.5f));
    Frames(7);
    EXPECT_EQ(group.Alpha, 1);

    // Each of the two holds covers the screens that are active at that moment; the one on the
    // inactive object keeps its input. Releasing one isn't enough while the other is still there.
    Held first = ComponentAnimationExtensions::HoldUIInteraterable(), second = ComponentAnimationExtensions::HoldUIInteraterable();
    EXPECT_TRUE(hidden->Input);
    first = nullptr;
    EXPECT_FALSE(panel->Input || other->Input); // the other flow still runs
    second = nullptr;
    EXPECT_TRUE(panel->Input && other->Input);
}
