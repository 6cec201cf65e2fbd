#include "engine/platform/Clock.h"
#include "engine/scene/ComponentClass.h"
#include "foundation/Singletons.h"

#define GLM_ENABLE_EXPERIMENTAL
#include <glm/gtx/euler_angles.hpp>

namespace QuorBrindlex {

/// Spins its object about the object's own axes.
class GenericRotationAnimation : public Component {
    void Enabled() override { Object().SetAngles(glm::vec3(0)); }
    void Update() override {
        const auto turn = [](const glm::vec3& degrees) {
            const glm::vec3 angles = glm::radians(degrees);
            return glm::eulerAngleYXZ(angles.y, angles.x, angles.z); // the order in which objects turn
        };
        const glm::mat4 turned = turn(Object().Angles()) * turn(Rotaiton * (engine::Clock::DeltaSeconds() * Speed));
        glm::vec3 angles;
        glm::extractEulerAngleYXZ(turned, angles.y, angles.x, angles.z);
        Object().SetAngles(glm::degrees(angles));
    }

    glm::vec3 Rotaiton{0, 90, 0}; // degrees in a second
    float Speed = 1;
    DATA(GenericRotationAnimation, Rotaiton, Speed)
};
COMPONENT(GenericRotationAnimation)

} // namespace QuorBrindlex
