/*
 * Builds small canvases from JSON, plays touches and mouse moves on them and checks their size,
 * which element is hit, what it hears and what is drawn. Where the order of events matters,
 * triggers write them down by element name while frames pass, and the test compares the notes.
 * Taking the notes also empties the list, so the next check covers only what came after.
 */
#include "engine/ui/PanelGroup.h"
#include "engine/ui/Pointers.h"
#include "tests/engine/ui/InterfaceTest.h"

#include <algorithm>

using namespace engine;

namespace {

class CanvasTest : public InterfaceTest {
protected:
    std::vector<std::string> Heard;
    /// Writes down what happens to an element.
    void Listen(const std::string& path) {
        SceneObject& object = Find(path);
        const auto trigger = object.Add<PointerTrigger>();
        const auto note = [&](PointerTrigger::PointerHeard& event, const char* what) {
            // The text is copied into the handler, which runs after Listen has returned and its
            // locals are gone.
            event.Add(trigger, [this, text = object.Name + " " + what](const PointerEvent& heard) {
                Heard.push_back(heard.ClickCount > 1 ? text + " " + std::to_string(heard.ClickCount) : text);
            });
        };
        note(trigger->OnEnter, "enter");
        note(trigger->OnExit, "exit");
        note(trigger->OnPress, "press");
        note(trigger->OnRelease, "release");
        note(trigger->OnClick, "click");
    }
    std::vector<std::string> TakeHeard() { return std::exchange(Heard, {}); }
    // Takes all notes, not only the one looked for, so a second question about the same moment
    // would find nothing.
    bool HeardOf(const std::string& what) {
        const auto heard = TakeHeard();
        return std::ranges::find(heard, what) != heard.end();
    }
    using Events = std::vector<std::string>;
};

/// Looks at sizes in its very first call.
class Ruler : public Component {
public:
    glm::vec2 Seen{0};

protected:
    // The test reads the result right after adding the component, with no frame in between, so the
    // canvas must have its size by then.
    void Created() override { Seen = Object().GetRect()->Size(); }
};

} // namespace

TEST_F(CanvasTest, ACanvasHasTheShapeOfItsWindowFromTheFirstCallOn) {
    struct {
        glm::ivec2 Window;
        const char* Canvas;
        glm::vec2 Size;
    } cases[] = {
        {{1920, 1080}, "{}", {1920, 1080}},
        {{2400, 1080}, "{}", {2400, 1080}}, // a long phone
        {{1024, 768}, "{}", {1920, 1440}},  // a tablet
        {{1600, 800}, R"({ "ReferenceSize": [1600, 900], "Keeps": "Width" })", {1600, 800}},
    };
    // By default neither side gets smaller than the reference: a window of 1024 by 768 is scaled
    // by 1024 / 1920, and 768 divided by that gives a height of 1440. Keeping the width lets the
    // height shrink instead, here to 800 of 900.
    for (const auto& each : cases) {
        Window::SetSize(each.Window);
        SceneObject& canvas = Build(R"({ "name": "All", "rect": "stretch" })", each.Canvas);
        EXPECT_EQ(canvas.Children()[0]->Add<Ruler>()->Seen, each.Size);
        EXPECT_LT(glm::distance(canvas.Get<Canvas>()->ToScreen({0, 0}), glm::vec2(each.Window) * 0.5f), 0.01f);
        // At 16:9 each canvas returns to its reference height, 1600 * 9 / 16 = 900 in the last
        // case.
        Window::SetSize({3840, 2160});
        Frame();
        EXPECT_EQ(canvas.Children()[0]->GetRect()->Size().y, each.Size.x == 1600 ? 900 : 1080);
        Destroy(canvas.Parent());
    }
}

TEST_F(CanvasTest, ATouchGoesToTheTopmostElementThatCanBeTouched) {
    Build(R"({ "name": "Below", "rect": { "size": [400, 400] }, "Image": {}, "Button": {} },
             { "name": "Cover", "rect": { "size": [400, 400] }, "PanelGroup": { "Alpha": 0 }, "children": [
                 { "name": "Shade", "rect": "stretch", "Image": {} } ] })");
    int clicks = 0;
    Get<Button>("Below").OnClick(&Get<Button>("Below"), [&] { ++clicks; });
    Tap("Below");
    EXPECT_EQ(clicks, 0); // a cover that can't be seen yet protects all the same
    Get<PanelGroup>("Cover").BlocksPointer = false;
    Tap("Below");
    EXPECT_EQ(clicks, 1);
    Get<PanelGroup>("Cover").BlocksPointer = true;
    // Flattened to no height the cover takes no touch, although it blocks the pointer again.
    Find("Cover").SetScale({1, 0, 1});
    Tap("Below");
    EXPECT_EQ(clicks, 2);
    Get<Canvas>("Canvas").SetOn(false);
    Tap("Below");
    EXPECT_EQ(clicks, 2);
}

TEST_F(CanvasTest, TheOldElementHearsOfTheExitBeforeTheNewOneOfTheEnter) {
    Build(
        R"({ "name": "A", "rect": { "position": [-100, 0] }, "Image": {} }, { "name": "B", "rect": { "position": [100, 0] }, "Image": {} })");
    Listen("A");
    Listen("B");
    MoveMouse(At("A"));
    Frame();
    MoveMouse(At("B"));
    Frame();
    EXPECT_EQ(TakeHeard(), (Events{"A enter", "A exit", "B enter"}));
    // The mouse rests, yet an element that goes away under it still has to hear its exit.
    Find("B").SetActive(false);
    Frame();
    EXPECT_EQ(TakeHeard(), Events{"B exit"});
}

TEST_F(CanvasTest, ClicksAreCountedAndASwipeIsNone) {
    Build(R"({ "name": "A", "rect": { "size": [600, 600] }, "Image": {} })");
    Listen("A");
    for (int i = 0; i < 3; ++i) Tap("A");
    std::erase_if(Heard, [](const std::string& text) { return !text.contains("click"); });
    EXPECT_EQ(TakeHeard(), (Events{"A click", "A click 2", "A click 3"}));
    // Long enough to end the row of clicks; otherwise the next would be noted with a count and the
    // search for "A click" would miss it.
    Pass(1s);

    Swipe(At("A"), At("A", {39, 0}));
    EXPECT_TRUE(HeardOf("A click"));
    Pass(1s);
    Press(At("A")); // there and back again
    Frame();
    // 39 units still made a click, 45 do not. The furthest distance decides, since the finger is
    // back at its start when it lets go.
    MoveTo(At("A", {0, 45}));
    Frame();
    MoveTo(At("A"));
    Release();
    Frame();
    Frame();
    EXPECT_FALSE(HeardOf("A click"));
}

TEST_F(CanvasTest, AHeldPanelKeepsAllTouchesFromItsElements) {
    Build(
        R"({ "name": "Panel", "rect": { "size": [600, 600] }, "PanelGroup": {}, "children": [ { "name": "A", "rect": "stretch", "Image": {} } ] })");
    Listen("A");
    Press(At("A"));
    Frame();
    {
        // The hold lasts as long as this object lives, to the end of the block. The touch already
        // under way ends for A with an exit and a release but no click, and later ones do not
        // reach it.
        const auto held = Get<PanelGroup>("Panel").Hold();
        Frame();
        EXPECT_EQ(TakeHeard(), (Events{"A enter", "A press", "A exit", "A release"}));
        Release();
        Frame();
        EXPECT_TRUE(Pointers::HasTaken(Input::Touches()[0].Id)); // it began before the hold
        Press(At("A"));
        Frame();
        EXPECT_FALSE(Pointers::HasTaken(Input::Touches()[0].Id));
        Release();
        Frame();
    }
    EXPECT_EQ(TakeHeard(), Events{});
    EXPECT_TRUE(Get<PanelGroup>("Panel").Interactable);
}

TEST_F(CanvasTest, WhatAMaskCutsOffIsNeitherSeenNorTouched) {
    Window::SetSize({480, 270});
    Build(R"({ "name": "Fold", "rect": { "size": [200, 100] }, "Mask": {}, "children": [
                 { "name": "A", "rect": { "position": [0, 100], "size": [200, 200] }, "Image": { "Color": "#FF0000" } } ] })");
    const auto red = [&](const glm::vec2& point) { return Look().At(int(point.x), int(point.y)).R > 200; };
    // The fold reaches 50 units up from its middle and A covers both points, so the mask alone
    // makes the difference between 40 and 60. Both are worked out before the height changes and
    // stay where they are.
    const glm::vec2 inside = At("Fold", {0, 40}), outside = At("Fold", {0, 60});
    EXPECT_TRUE(red(inside));
    EXPECT_FALSE(red(outside));
    EXPECT_TRUE(Canvas::FindTouched(inside));
    EXPECT_FALSE(Canvas::FindTouched(outside));

    // A mask without height must cut off everything rather than count as no mask.
    Find("Fold").GetRect()->SetHeight(0);
    EXPECT_FALSE(red(inside));
    Find("Fold").GetRect()->SetHeight(200); // opens again
    EXPECT_TRUE(red(outside));
    EXPECT_TRUE(Canvas::FindTouched(outside));
}

TEST_F(CanvasTest, WhatComesBackIntoSightIsDrawnAgain) {
    Window::SetSize({480, 270});
    Build(R"({ "name": "List", "rect": {}, "children": [ { "name": "A", "rect": {}, "Image": {} } ] })");
    const auto isSeen = [&] { return Look().At(240, 135).R > 200; };
    EXPECT_TRUE(isSeen());
    Find("List").SetPosition({3000, 0, 0});
    EXPECT_FALSE(isSeen());
    // The second look keeps the list out of sight for more than one picture before it returns.
    EXPECT_FALSE(isSeen());
    Find("List").SetPosition({0, 0, 0});
    EXPECT_TRUE(isSeen());
}

TEST_F(CanvasTest, AButtonAnswersInTheSameFrameAndOnlyWhenItCan) {
    Build(
        R"({ "name": "Panel", "PanelGroup": {}, "rect": {}, "children": [ { "name": "Yes", "rect": "stretch", "Image": {}, "Button": {} } ] },
             { "name": "No", "rect": { "position": [300, 0] }, "Image": {}, "Button": {} })");
    Button& yes = Get<Button>("Yes");
    Press(At("Yes"));
    Frame();
    EXPECT_LT(yes.Target()->Shade.R, 0.8f);
    Release();
    Pass(200ms);
    EXPECT_EQ(yes.Target()->Shade, Color());

    const auto choice = std::make_shared<int>(-1);
    // Taking the lambda itself by value puts its captures into the coroutine, which goes on after
    // the temporary lambda is gone. Clicked gives the index of the button, so -1 means no choice
    // yet, 0 Yes and 1 No.
    Start(&yes, [first = Ref(&yes), second = Ref(&Get<Button>("No")), choice](this auto) -> Task<> {
        *choice = co_await Clicked(first, second);
    });
    Get<PanelGroup>("Panel").Interactable = false;
    Tap("Yes");
    EXPECT_EQ(*choice, -1);
    EXPECT_LT(yes.Target()->Shade.A, 1);
    Tap("No");
    EXPECT_EQ(*choice, 1);
}
