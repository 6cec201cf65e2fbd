/*
 * Checks the layouts by numbers alone, with nothing drawn. Each test builds a tree from scene
 * text, sometimes adds children in code, and then reads places and sizes at once. No frame runs in
 * between, so a layout has to be up to date whenever a rectangle is read after a change. Places
 * are compared as distances from the parent's upper left corner, which makes the expected numbers
 * simple sums of paddings, sizes and spacings.
 */
#include "engine/object/ObjectLoop.h"
#include "engine/scene/Template.h"
#include "engine/ui/Fitters.h"
#include "engine/ui/GridLayout.h"
#include "engine/ui/LinearLayout.h"
#include "engine/ui/PanelGroup.h"

#include <gtest/gtest.h>

using namespace engine;

namespace {

/// Stands for a text: twice as high when it is narrower than its 300 units.
class Text : public Component, public IWantsSize {
public:
    // The height depends on the width that the object has at that moment, so widths must be
    // settled before heights are asked for. At a width of 230 a length of 300 gives 40 units, and
    // a length of 200 gives 20.
    WantedSize Wanted(int axis) const override {
        if (axis == 0) return {100, Length, 0};
        return {20, Object().GetRect()->Size().x < Length ? 40.f : 20.f, 0};
    }
    // Setting the field alone would tell nobody; the layouts have to be asked to look at the
    // object again.
    void SetLength(float length) {
        Length = length;
        Layouts::Ask(Object());
    }
    float Length = 300;
};

class LayoutTest : public testing::Test {
protected:
    // Puts an empty scene in place of what the test built, so the next test doesn't find its
    // objects.
    ~LayoutTest() override {
        ObjectLoop::ReplaceScene({}, [] {});
    }

    // The objects are placed in the running scene, which keeps them after the local handle is
    // gone; the returned reference depends on that.
    static SceneObject& Build(const char* text) {
        const auto built = SceneBuilder::Build(SceneBuilder::Expand(text, "test").front());
        ObjectLoop::Place(built, nullptr);
        return *built;
    }
    static SceneObject& Child(SceneObject& parent, glm::vec2 size) {
        SceneObject& child = *SceneObject::Create("Child", &parent);
        child.MakeRect().SetSize(size);
        return child;
    }
    /// The lower left and upper right corner, counted from the parent's upper left one, y downwards.
    static glm::vec4 Place(const SceneObject& object) {
        // The y axis points up in a rectangle and down in the result, so the upper edge comes from
        // the high corner. In a row of 1000 by 100 the corner is -500, 50. A child of 100 by 40 at
        // -430, 0 has a low of 20, -70 and a high of 120, -30, which become 20, 30, 120, 70.
        const Rect& outer = *object.Parent()->GetRect();
        const glm::vec2 corner(outer.LowerLeft().x, outer.UpperRight().y), at(object.Position());
        const glm::vec2 low = at + object.GetRect()->LowerLeft() - corner, high = at + object.GetRect()->UpperRight() - corner;
        return {low.x, -high.y, high.x, -low.y};
    }
};

// The children follow each other from the padding of 20: 20 to 120, 130 to 330, 340 to 390.
// Without the second, the third moves up to 130. The child that ignores the layout takes no room
// and no spacing, though it comes first.
TEST_F(LayoutTest, ARowKeepsSizesAndLeavesOutWhatIsHidden) {
    SceneObject& row = Build(R"({ "name": "Row", "rect": { "size": [1000, 100] },
        "HorizontalLayout": { "Spacing": 10, "Padding": [20, 0, 0, 0], "Alignment": "Left" },
        "children": [ { "name": "Apart", "rect": { "size": [50, 50] }, "LayoutElement": { "IgnoreLayout": true } } ] })");
    SceneObject& first = Child(row, {100, 40});
    SceneObject& second = Child(row, {200, 60});
    SceneObject& third = Child(row, {50, 50});
    EXPECT_EQ(Place(first), glm::vec4(20, 30, 120, 70));
    EXPECT_EQ(Place(third), glm::vec4(340, 25, 390, 75));
    second.SetActive(false);
    EXPECT_EQ(Place(third), glm::vec4(130, 25, 180, 75));
    second.SetActive(true);
    // Now the third takes 20 to 70 and the first 80 to 180, so the second begins at 190.
    third.SetChildIndex(0);
    EXPECT_EQ(Place(second), glm::vec4(190, 20, 390, 80));
}

// The row's layout stands in the text before its children, and a child's rectangle before the
// setting that keeps it out. Were the row laid out in between, the edge would be treated as an
// ordinary child and lose its stretched size.
TEST_F(LayoutTest, NobodyIsPlacedBeforeItsFileIsRead) {
    SceneObject& row = Build(R"({ "name": "Row", "rect": { "size": [1000, 100] }, "HorizontalLayout": {}, "children": [
        { "name": "Edge", "rect": "stretch", "LayoutElement": { "IgnoreLayout": true } },
        { "name": "Word", "rect": { "anchor": "stretch", "margins": [10, 0, 10, 0] } } ] })");
    EXPECT_EQ(Place(*row.Children()[0]), glm::vec4(0, 0, 1000, 100));
}

// At 200 both get their least widths, 100 and 0, and the remaining 100 is shared in proportion to
// what each still wants, 100 and 100, giving 150 and 50. At 300 both have what they prefer. At 500
// the surplus of 200 goes to the only flexible child.
TEST_F(LayoutTest, AControllingRowSharesOutItsRoom) {
    struct {
        float Width;
        glm::vec2 Widths; // of a child that wants 100 to 200 and one that takes what is left
    } cases[] = {{200, {150, 50}}, {300, {200, 100}}, {500, {200, 300}}};
    SceneObject& row = Build(R"({ "name": "Row", "rect": {}, "HorizontalLayout": { "ControlWidth": true }, "children": [
        { "name": "Fixed", "rect": {}, "LayoutElement": { "MinWidth": 100, "PreferredWidth": 200 } },
        { "name": "Open", "rect": {}, "LayoutElement": { "MinWidth": 0, "PreferredWidth": 100, "FlexibleWidth": 1 } } ] })");
    for (const auto& each : cases) {
        // Only the row changes; reading a child's size must be enough to bring the new shares.
        row.GetRect()->SetWidth(each.Width);
        EXPECT_EQ(row.Children()[0]->GetRect()->Size().x, each.Widths.x) << each.Width;
        EXPECT_EQ(row.Children()[1]->GetRect()->Size().x, each.Widths.y) << each.Width;
    }
}

TEST_F(LayoutTest, TextThatGrowsMovesEverythingBelowIt) {
    SceneObject& list =
        Build(R"({ "name": "List", "rect": { "anchor": "top", "size": [250, 0] }, "ContentFitter": { "Height": "Preferred" },
        "VerticalLayout": { "ControlWidth": true, "ControlHeight": true, "ExpandWidth": true, "Spacing": 5 },
        "children": [ { "name": "Row", "rect": {}, "VerticalLayout": { "ControlWidth": true, "ControlHeight": true, "Padding": 10 } },
                      { "name": "Last", "rect": {}, "LayoutElement": { "PreferredHeight": 30 } } ] })");
    SceneObject& last = *list.Children()[1];
    SceneObject& line = *SceneObject::Create("Text", list.Children()[0].get());
    // The rectangle has to exist before the text is added, since the text reads it when asked for
    // its height.
    line.MakeRect();
    const auto text = line.Add<Text>();
    // The row is 250 wide and leaves 230 for the text, too little for 300, so it is 40 high. With
    // paddings of 10 the row takes 60, and after a spacing of 5 the last child begins at 65.
    EXPECT_EQ(Place(last), glm::vec4(0, 65, 250, 95)); // two lines and their margins above it
    EXPECT_EQ(list.GetRect()->Size().y, 95);
    // A length of 200 fits, the text is 20 lower, and everything after it moves up by 20, the
    // list's own height included.
    text->SetLength(200);
    EXPECT_EQ(Place(last), glm::vec4(0, 45, 250, 75));
    EXPECT_EQ(list.GetRect()->Size().y, 75);
}

// Four cells of 85 with three gaps of 20 and paddings of 10 fill the 420 units exactly. The fifth
// child starts a second row at 5 + 85 + 10 = 100, and two rows need a height of 190. The
// children's own size of 1 by 1 gives way to the cell's.
TEST_F(LayoutTest, AGridFillsItsRows) {
    SceneObject& grid = Build(R"({ "name": "Grid", "rect": { "size": [420, 400] }, "ContentFitter": { "Height": "Preferred" },
        "GridLayout": { "CellSize": [85, 85], "Spacing": [20, 10], "Padding": [10, 5, 10, 5], "Constraint": "Columns", "ConstraintCount": 4 } })");
    for (int i = 0; i < 6; ++i) Child(grid, {1, 1});
    EXPECT_EQ(Place(*grid.Children()[3]), glm::vec4(325, 5, 410, 90));
    EXPECT_EQ(Place(*grid.Children()[4]), glm::vec4(10, 100, 95, 185));
    EXPECT_EQ(grid.GetRect()->Size(), glm::vec2(420, 190));

    // Without a fixed number of columns the width decides: 210 units remain inside the paddings,
    // two cells need 190 and three would need 295. The sixth child is therefore the second one in
    // the third row.
    SceneObject& narrow = Build(R"({ "name": "Grid", "rect": { "size": [230, 400] },
        "GridLayout": { "CellSize": [85, 85], "Spacing": [20, 10], "Padding": [10, 5, 10, 5] } })");
    for (int i = 0; i < 6; ++i) Child(narrow, {1, 1});
    EXPECT_EQ(Place(*narrow.Children()[5]), glm::vec4(115, 195, 200, 280)); // room for two
}

// Alphas multiply on the way up, 0.5 * 0.5 = 0.25, and one group that isn't interactable is enough
// to switch off what is inside it. A group that ignores its parents starts afresh, and a hold on
// them doesn't reach it either.
TEST_F(LayoutTest, GroupsPassOnWhatTheySayAndAHoldEndsWithItsLastHolder) {
    SceneObject& outer = Build(R"({ "name": "Outer", "PanelGroup": { "Alpha": 0.5 }, "children": [
        { "name": "Inner", "PanelGroup": { "Alpha": 0.5, "Interactable": false }, "children": [ { "name": "Button" } ] },
        { "name": "Apart", "PanelGroup": { "IgnoreParents": true } } ] })");
    const SceneObject& button = *outer.FindByPath("Button");
    EXPECT_EQ(PanelGroup::StateAt(button).Alpha, 0.25f);
    EXPECT_FALSE(PanelGroup::StateAt(button).Interactable);
    EXPECT_EQ(PanelGroup::StateAt(*outer.FindByPath("Apart")).Alpha, 1);

    auto first = outer.Get<PanelGroup>()->Hold();
    {
        const auto second = outer.Get<PanelGroup>()->Hold();
        // The hold taken first is also released first; the group stays held until the second one
        // ends with its block.
        first.Release();
        EXPECT_TRUE(PanelGroup::StateAt(button).Held);
        EXPECT_FALSE(PanelGroup::StateAt(*outer.FindByPath("Apart")).Held);
    }
    EXPECT_FALSE(PanelGroup::StateAt(button).Held);

    first = outer.Get<PanelGroup>()->Hold();
    Destroy(&outer); // the holder outlives it
}

} // namespace
