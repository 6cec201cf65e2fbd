#pragma once

#include "engine/data/Data.h"
#include "engine/object/Component.h"

#include <glm/vec3.hpp>

namespace QuorBrindlex {

/// Moves its object at a constant speed, in world units per second.
class Movement : public engine::Component {
protected:
    void Update() override;

    glm::vec3 movementVector_{0};
    DATA(Movement, engine::As(movementVector_, "movementVector"))
};

} // namespace QuorBrindlex
