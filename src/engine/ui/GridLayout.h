#pragma once

#include "engine/ui/GenericLayout.h"

namespace engine {

/// Places its children in cells of one size, row by row.
class GridLayout : public AGenericLayout {
public:
    /// How many columns or rows there are; `Flexible` takes as many columns as fit.
    enum class Fixed { Flexible, Columns, Rows };

    const glm::vec2& CellSize() const { return CellSize_; }
    void SetCellSize(const glm::vec2& size) { Change(CellSize_, size); }
    const glm::vec2& Spacing() const { return Spacing_; }
    Fixed Constraint() const { return Constraint_; }
    int ConstraintCount() const { return ConstraintCount_; }

    DATA(GridLayout, As(CellSize_, "CellSize"), As(Spacing_, "Spacing"), As(Constraint_, "Constraint"),
         As(ConstraintCount_, "ConstraintCount"))

protected:
    WantedSize Measure(int axis) const override;
    void Place(int axis) override;

private:
    int CountChildren() const;
    int Columns(int children) const;
    float Length(int axis, int cells) const { return float(cells) * (CellSize_[axis] + Spacing_[axis]) - Spacing_[axis]; }

    glm::vec2 CellSize_{100}, Spacing_{0};
    Fixed Constraint_ = Fixed::Flexible;
    int ConstraintCount_ = 2;
};
NAMES(GridLayout::Fixed, Flexible, Columns, Rows)

} // namespace engine
