#pragma once

#include "engine/data/Data.h"
#include "engine/ui/CanvasElement.h"

namespace engine {

/// Cuts off what its children draw outside of its rectangle; there they can't be touched either.
class Mask : public CanvasElement {
public:
    Mask() : CanvasElement(Role::Mask) {}
    DATA(Mask)
};

} // namespace engine
