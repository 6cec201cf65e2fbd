/*
 * Computes one side length from the object's size, the grid's padding and its spacing, and sets it
 * as both width and height of the cells whenever the layout is arranged.
 */
#include "engine/scene/ComponentClass.h"
#include "engine/ui/GridLayout.h"
#include "foundation/Singletons.h"

#include <algorithm>

namespace QuorBrindlex {

/// Gives the grid on its object square cells that fill its columns or rows.
class GridLayoutSizeController : public Component, public engine::ILayout {
    void Arrange() override {
        const auto grid = Object().Get<engine::GridLayout>();
        const int children = int(Object().Children().size());
        if (children == 0) return;
        // Fewer children than columns share the whole room: two children in a grid of four columns
        // get two large cells.
        const float length = ReferenceLength(*grid, std::min(children, grid->ConstraintCount()));
        grid->SetCellSize({length, length});
    }
    float ReferenceLength(const engine::GridLayout& grid, int cells) const {
        if (grid.Constraint() == engine::GridLayout::Fixed::Flexible) return grid.CellSize().y;
        const int axis = grid.Constraint() == engine::GridLayout::Fixed::Columns ? 0 : 1;
        const float room = Object().GetRect()->Size()[axis] - grid.Padding().Along(axis);
        // Three columns in a width of 430 with 30 padding and spacing 20: (400 − 2 · 20) / 3 =
        // 120. `cells` must not be 0, which the early return in `Arrange` sees to for empty grids.
        return (room - grid.Spacing()[axis] * float(cells - 1)) / float(cells);
    }
    DATA(GridLayoutSizeController)
};
COMPONENT(GridLayoutSizeController)

} // namespace QuorBrindlex
