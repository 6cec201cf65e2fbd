/*
 * Drives lists, sliders and toggles with simulated touches and checks positions, values and
 * reported changes. The list tests share one setup: the content grows to the 1000 units of its
 * rows in a view of 300, so it can scroll by 700. Axis 1 is the vertical one, and its position is
 * 1 at the top. Changes made silently take effect and show but are not reported.
 */
#include "engine/ui/PanelGroup.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Slider.h"
#include "engine/ui/Toggle.h"
#include "tests/Allocations.h"
#include "tests/engine/ui/InterfaceTest.h"

using namespace engine;

namespace {

class ControlTest : public InterfaceTest {
protected:
    /// Ten rows of 100 units in a view of 300.
    void BuildList() {
        std::string rows;
        for (int i = 0; i < 10; ++i)
            rows +=
                fmt::format(R"({}{{ "name": "Row{}", "rect": {{ "size": [400, 100] }}, "Image": {{}}, "Button": {{}} }})", i ? "," : "", i);
        Build(R"({ "name": "List", "rect": { "size": [400, 300] }, "Mask": {}, "ScrollView": {}, "children": [
            { "name": "Content", "rect": { "anchor": "top", "size": [400, 0] }, "VerticalLayout": {}, "ContentFitter": { "Height": "Preferred" },
              "children": [)" +
              rows + "] } ] }");
    }
    // Grows as the content moves up: 0 shows the first row, 700 the last.
    float Scrolled() { return Find("Content").GetRect()->AnchoredPosition().y; }
};

} // namespace

TEST_F(ControlTest, ADragOnAButtonScrollsTheListAndPressesNothing) {
    BuildList();
    int clicks = 0;
    Get<Button>("Row1").OnClick(&Get<Button>("Row1"), [&] { ++clicks; });
    Press(At("Row1"));
    Frame();
    MoveTo(At("Row1", {0, 30}));
    Frame();
    // The list follows by the full 30 units, with nothing lost to telling a drag from a tap.
    EXPECT_EQ(Scrolled(), 30);
    EXPECT_FALSE(Get<Button>("Row1").IsPressed());
    Release();
    Pass(3s);
    EXPECT_EQ(clicks, 0);
    const float rest = Scrolled();
    EXPECT_GT(rest, 31); // it went on for a while
    Frame();
    EXPECT_EQ(Scrolled(), rest);
    // Brings the list back to the top, where a plain tap shows that the drag has not left the
    // button deaf.
    Get<ScrollView>("List").SetPosition(1, 1);
    Tap("Row1");
    EXPECT_EQ(clicks, 1);
}

TEST_F(ControlTest, ContentComesBackFromBeyondItsEdges) {
    BuildList();
    Find("Content").GetRect()->SetAnchoredPosition({0, 5000});
    Pass(1500ms);
    EXPECT_FLOAT_EQ(Scrolled(), 700);

    auto& view = Get<ScrollView>("List");
    view.Movement = ScrollView::Edges::Clamped;
    Find("Content").GetRect()->SetAnchoredPosition({0, -900});
    Frame();
    EXPECT_FLOAT_EQ(Scrolled(), 0);
    EXPECT_FLOAT_EQ(view.Position(1), 1);

    Find("Row9").SetActive(false);
    // Row9 is asked for while inactive, so its place has to be worked out later, once the layout
    // has given it one. It ends at 1000; with the margin of 10 that asks for 1010 - 300 = 710,
    // limited to 700. Row2 begins at 200, which less the margin gives 190.
    view.Show(&Find("Row9"), 10);
    Find("Row9").SetActive(true); // it has no place in the list before
    Frame();
    EXPECT_FLOAT_EQ(Scrolled(), 700);
    view.Show(&Find("Row2"), 10);
    Frame();
    EXPECT_FLOAT_EQ(Scrolled(), 190);

    for (int i = 0; i < 7; ++i) Find(fmt::format("Row{}", i)).SetActive(false);
    Find("Row7").SetActive(false);
    Frame();
    Frame();
    EXPECT_FLOAT_EQ(Scrolled(), 0); // too short to scroll
}

TEST_F(ControlTest, ASliderFollowsTheFingerInWholeSteps) {
    Build(
        R"({ "name": "Speed", "rect": { "size": [1000, 60] }, "Slider": { "Max": 10, "WholeNumbers": true, "Handle": "@Knob" }, "children": [
                 { "name": "Knob", "rect": { "size": [60, 60] }, "Image": {} } ] })");
    auto& slider = Get<Slider>("Speed");
    std::vector<float> heard;
    slider.OnChange(&slider, [&](float value) { heard.push_back(value); });
    // 310 of 1000 units are 3.1 on a range of ten, rounded to 3. The knob is then held 20 units
    // beside its middle, so a finger at 320 puts it at 300, which is 8.
    TapAt(At("Speed", {-190, 0}));
    Press(At("Knob", {20, 0})); // holding it beside its middle moves nothing
    Frame();
    MoveTo(At("Speed", {320, 0}));
    Frame();
    Release();
    Frame();
    EXPECT_EQ(heard, (std::vector<float>{3, 8}));
    EXPECT_EQ(Find("Knob").Position().x, 300);
    // Narrowing the range pushes 8 down to 5 and reports it; the silent change to 2 is not heard.
    slider.SetRange(0, 5);
    slider.SetValueSilently(2);
    EXPECT_EQ(heard, (std::vector<float>{3, 8, 5}));
    slider.SetInteractable(false);
    TapAt(At("Speed"));
    EXPECT_EQ(slider.Value(), 2);
}

TEST_F(ControlTest, AToggleChangesWithEachClickAndShowsItsMark) {
    Build(
        R"({ "name": "Sound", "rect": {}, "Image": {}, "Toggle": { "Mark": "@Tick" }, "children": [ { "name": "Tick", "rect": {}, "Image": {} } ] })");
    auto& toggle = Get<Toggle>("Sound");
    int changes = 0;
    toggle.OnChange(&toggle, [&](bool) { ++changes; });
    EXPECT_FALSE(Find("Tick").IsActive());
    Tap("Sound");
    EXPECT_TRUE(toggle.IsChecked());
    EXPECT_TRUE(Find("Tick").IsActive());
    toggle.SetCheckedSilently(false);
    EXPECT_FALSE(Find("Tick").IsActive());
    EXPECT_EQ(changes, 1);
}

TEST_F(ControlTest, AScreenInUseTakesNothingFromTheHeap) {
    Window::SetSize({480, 270});
    BuildList();
    Get<Button>("Row1").OnClick(&Get<Button>("Row1"), [] {});
    const auto use = [&] {
        Press(At("Row0"));
        Frame();
        for (int i = 0; i < 10; ++i) {
            MoveTo(At("List", {0, float(i * 12)}));
            Frame();
        }
        Release();
        Pass(300ms);
        Get<ScrollView>("List").SetPosition(1, 1);
        Tap("Row1");
        Find("Row2").SetActive(!Find("Row2").IsActive());
        MoveMouse(At("Row3"));
        Frame();
    };
    // The first runs let buffers reach the size they keep. They hide, show and hide Row2, so both
    // ways have been gone through before the counted run shows it again.
    for (int i = 0; i < 3; ++i) use();
    EXPECT_EQ(CountAllocations(use), 0);
}
