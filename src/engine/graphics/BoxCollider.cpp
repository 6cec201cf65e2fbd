/*
 * Lists the active box colliders and tests rays against them. A ray is taken into the object's own
 * space, where the box lies along the axes, and the stretch of it between each pair of faces is
 * cut down axis by axis.
 */
#include "engine/graphics/BoxCollider.h"

#include "engine/object/SceneObject.h"
#include "engine/scene/ComponentClass.h"

#include <limits>
#include <utility>
#include <vector>

namespace engine {

COMPONENT(BoxCollider)

static std::vector<BoxCollider*>& Active() {
    static auto& colliders = *new std::vector<BoxCollider*>;
    return colliders;
}

std::span<BoxCollider* const> BoxCollider::All() { return Active(); }

void BoxCollider::ActiveChanged(bool active) {
    if (active) Active().push_back(this);
    else std::erase(Active(), this);
}

bool BoxCollider::IsMetBy(const Ray& ray) const {
    const glm::vec3 origin = Object().PointFromWorld(ray.Origin) - Center,
                    direction = Object().PointFromWorld(ray.Origin + ray.Direction) - Center - origin;
    // Starting at 0 leaves out boxes that lie wholly behind the ray's origin.
    float enter = 0, leave = std::numeric_limits<float>::infinity();
    for (int axis = 0; axis < 3; ++axis) {
        const float half = Size[axis] / 2;
        // A ray along these two faces has no crossing to divide for: it misses unless it starts
        // between them.
        if (direction[axis] == 0) {
            if (!(std::abs(origin[axis]) <= half)) return false;
            continue;
        }
        float near = (-half - origin[axis]) / direction[axis], far = (half - origin[axis]) / direction[axis];
        if (near > far) std::swap(near, far);
        enter = std::max(enter, near);
        leave = std::min(leave, far);
    }
    return enter <= leave;
}

} // namespace engine
