/*
 * Places children along one axis at a time: derived classes measure and place, while this part
 * turns distances from the left or upper edge into anchored positions. After placing, it measures
 * again and asks for another round if the preferred size has changed.
 */
#include "engine/ui/GenericLayout.h"

namespace engine {

void DataFormat<Margins>::Read(DataReader& reader, const Json& value, Margins& target) {
    if (value.is_number()) {
        const float all = value.get<float>();
        target = {all, all, all, all};
    } else {
        PlainFormat::Numbers(reader, value, &target.Left, 4);
    }
}

WantedSize AGenericLayout::Wanted(int axis) const { return Measure(axis); }

void AGenericLayout::Arrange() {
    if (!Object().GetRect()) return;
    // Heights may follow from widths, so these come first.
    Place(0);
    Place(1);
    const glm::vec2 preferred(Measure(0).Preferred, Measure(1).Preferred);
    // Without this stop, each arranging would ask for the next one.
    if (preferred == LastPreferred_) return;
    LastPreferred_ = preferred;
    Layouts::Ask(Object()); // who sizes this object, or places it, counted on the old value
}

float AGenericLayout::Begin(int axis, float length) const {
    const float room = Object().GetRect()->Size()[axis] - Padding_.Along(axis);
    // In a width of 200 with 10 of padding on both sides, centred content 80 long begins at 10 +
    // (180 - 80) * 0.5 = 60.
    return Padding_.Before(axis) + (room - length) * AlignedPart(Alignment_, axis);
}

void AGenericLayout::PlaceChild(SceneObject& child, int axis, float begin) {
    PlaceChild(child, axis, begin, child.GetRect()->Size()[axis]);
}

void AGenericLayout::PlaceChild(SceneObject& child, int axis, float begin, float size) {
    Rect& rect = *child.GetRect();
    glm::vec2 delta = rect.SizeDelta();
    const glm::vec2 upperLeft(0, 1);
    if (rect.AnchorMin() != upperLeft || rect.AnchorMax() != upperLeft) {
        // Once both anchors lie in one point, the size delta is the size itself, so the real size
        // is taken before they move.
        delta = rect.Size();
        rect.SetAnchors(upperLeft, upperLeft);
    }
    delta[axis] = size;
    rect.SetSizeDelta(delta);
    glm::vec2 position = rect.AnchoredPosition();
    // Positions are those of the pivot, and y grows upward: a child 40 high that begins at 10,
    // with its pivot in the middle, gets -10 - 20 = -30.
    position[axis] = axis == 0 ? begin + size * rect.Pivot().x : -begin - size * (1 - rect.Pivot().y);
    if (position != rect.AnchoredPosition()) rect.SetAnchoredPosition(position);
}

bool AGenericLayout::IsPlaced(const SceneObject& child) {
    if (!child.IsActiveSelf() || !child.GetRect()) return false;
    const auto element = child.Get<LayoutElement>();
    return !element || !element->IgnoresLayout();
}

DATA_READER(AGenericLayout)

} // namespace engine
