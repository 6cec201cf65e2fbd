/*
 * Shares a row's or column's room among its children, one axis at a time. `Measure` adds up their
 * wishes along the layout's own axis and takes the largest across it; `PlaceAlong` uses those sums
 * to size and line up the cells, while `PlaceAcross` fits each child by itself.
 */
#include "engine/ui/LinearLayout.h"

#include "engine/scene/ComponentClass.h"

#include <algorithm>
#include <cmath>

namespace engine {

WantedSize ALinearLayout::Measure(int axis) const {
    WantedSize all;
    int count = 0;
    ForEachPlaced([&](SceneObject& child) {
        const WantedSize wanted = MeasureChild(child, axis);
        if (axis == Axis_) {
            all = {all.Min + wanted.Min, all.Preferred + wanted.Preferred, all.Flexible + wanted.Flexible};
            ++count;
        } else {
            all = {std::max(all.Min, wanted.Min), std::max(all.Preferred, wanted.Preferred), std::max(all.Flexible, wanted.Flexible)};
        }
    });
    // Three children with a spacing of 10 add 20. Across the axis `count` stays 0, so only the
    // padding is added.
    const float fixed = Padding_.Along(axis) + float(std::max(count - 1, 0)) * Spacing_;
    all.Min += fixed;
    all.Preferred += fixed;
    return all;
}

// A child whose size isn't controlled wants exactly its present size, so it never shrinks.
WantedSize ALinearLayout::MeasureChild(const SceneObject& child, int axis) const {
    const float size = child.GetRect()->Size()[axis];
    WantedSize wanted = Controls(axis) ? WantedSizeOf(child, axis) : WantedSize{size, size, 0};
    if (Expands(axis)) wanted.Flexible = std::max(wanted.Flexible, 1.f);
    return wanted;
}

void ALinearLayout::Place(int axis) {
    if (axis == Axis_) PlaceAlong();
    else PlaceAcross();
}

void ALinearLayout::PlaceAlong() {
    const int axis = Axis_;
    const WantedSize all = Measure(axis);
    const float room = Object().GetRect()->Size()[axis], spare = room - all.Preferred;
    // With too little room every child goes the same part of the way from its preferred size to its smallest.
    const float part = all.Preferred > all.Min ? std::clamp((room - all.Min) / (all.Preferred - all.Min), 0.f, 1.f) : 1;
    // With 100 to spare and flexible parts 1 and 3, the children get 25 and 75 more. The cells
    // then fill the room and start at the padding; otherwise the whole block is aligned.
    const float perFlexible = spare > 0 && all.Flexible > 0 ? spare / all.Flexible : 0;
    float at = Padding_.Before(axis);
    if (perFlexible == 0) at = Begin(axis, std::lerp(all.Min, all.Preferred, part) - Padding_.Along(axis));
    ForEachPlaced([&](SceneObject& child) {
        const WantedSize wanted = MeasureChild(child, axis);
        const float cell = std::lerp(wanted.Min, wanted.Preferred, part) + wanted.Flexible * perFlexible;
        if (Controls(axis)) PlaceChild(child, axis, at, cell);
        else PlaceChild(child, axis, at + (cell - wanted.Preferred) * AlignedPart(Alignment_, axis));
        at += cell + Spacing_;
    });
}

void ALinearLayout::PlaceAcross() {
    const int axis = 1 - Axis_;
    const float room = Object().GetRect()->Size()[axis] - Padding_.Along(axis);
    ForEachPlaced([&](SceneObject& child) {
        const WantedSize wanted = MeasureChild(child, axis);
        // In a room of 80 a child that prefers 50 gets 50, a flexible one 80. The upper bound is
        // never below the minimum, as `std::clamp` requires.
        const float size = Controls(axis)
                               ? std::clamp(room, wanted.Min, std::max(wanted.Min, wanted.Flexible > 0 ? room : wanted.Preferred))
                               : wanted.Preferred;
        PlaceChild(child, axis, Begin(axis, size), size);
    });
}

DATA_READER(ALinearLayout)
COMPONENT(HorizontalLayout)
COMPONENT(VerticalLayout)

} // namespace engine
