/*
 * Lays children out in cells of one size, each row from the left before the next one begins.
 * Measuring and placing derive the number of columns from the children that count and, if
 * flexible, from the present width.
 */
#include "engine/ui/GridLayout.h"

#include "engine/scene/ComponentClass.h"

#include <algorithm>
#include <cmath>

namespace engine {

WantedSize GridLayout::Measure(int axis) const {
    const int children = CountChildren();
    if (children == 0) return {Padding_.Along(axis), Padding_.Along(axis), 0};
    int cells = Columns(children), fewest = cells;
    if (axis == 0 && Constraint_ == Fixed::Flexible) {
        fewest = 1;
        // Seven children prefer ceil(2.65) = 3 columns but are content with one.
        cells = int(std::ceil(std::sqrt(float(children)))); // nobody says how many, so a square
    } else if (axis == 1) {
        // Rounded up: 7 children in 3 columns take (7 + 2) / 3 = 3 rows. With flexible columns
        // this follows from the width, which must be settled first.
        cells = fewest = (children + cells - 1) / cells;
    }
    return {Padding_.Along(axis) + Length(axis, fewest), Padding_.Along(axis) + Length(axis, cells), 0};
}

void GridLayout::Place(int axis) {
    const int children = CountChildren();
    if (children == 0) return;
    // Columns that stay empty don't count, so alignment works on the cells in use.
    const int columns = Columns(children), used = axis == 0 ? std::min(columns, children) : (children + columns - 1) / columns;
    const float begin = Begin(axis, Length(axis, used));
    int index = 0;
    ForEachPlaced([&](SceneObject& child) {
        const int cell = axis == 0 ? index % columns : index / columns;
        PlaceChild(child, axis, begin + float(cell) * (CellSize_[axis] + Spacing_[axis]), CellSize_[axis]);
        ++index;
    });
}

int GridLayout::CountChildren() const {
    int count = 0;
    ForEachPlaced([&](SceneObject&) { ++count; });
    return count;
}

int GridLayout::Columns(int children) const {
    const int count = std::max(ConstraintCount_, 1);
    if (Constraint_ == Fixed::Columns) return count;
    if (Constraint_ == Fixed::Rows) return (children + count - 1) / count;
    const float room = Object().GetRect()->Size().x - Padding_.Along(0), step = CellSize_.x + Spacing_.x;
    // Avoids dividing by zero; all children then share one row.
    if (step <= 0) return children;
    // The last column needs no spacing after it, so one is added to the room: 320 with cells of
    // 100 and spacing of 10 gives 330 / 110 = 3. The small extra keeps a rounding error from
    // costing a column.
    return std::max(1, int((room + Spacing_.x + 0.001f) / step));
}

COMPONENT(GridLayout)

} // namespace engine
