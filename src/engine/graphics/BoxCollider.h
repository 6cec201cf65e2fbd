#pragma once

#include "engine/graphics/Camera.h"
#include "engine/object/Component.h"

#include <glm/vec3.hpp>
#include <span>

namespace engine {

/// A box around its object that rays can meet. Its place is always the present one.
class BoxCollider : public Component {
public:
    glm::vec3 Center{0}, Size{1};
    DATA(BoxCollider, Center, Size)

    bool IsMetBy(const Ray& ray) const;

    static std::span<BoxCollider* const> All();

private:
    void ActiveChanged(bool active) final;
};

} // namespace engine
