#pragma once

#include "foundation/NoteTypes.h"
#include "foundation/Singletons.h"

#include <glm/vec2.hpp>

namespace engine {
class Camera;
}

namespace QuorBrindlex {

/// Finds the trails whose hit boxes lie under a point of the screen.
class MobileInputPositionCalculator : public Component {
public:
    /// The camera that looks at the stage.
    static inline Ref<engine::Camera> MainCam;

    /// A bit for each trail.
    static unsigned MobileInputToPosititions(const glm::vec2& touchPosition);
    /// Of a direction on the screen: 0 to 360 degrees, anticlockwise from the right.
    static float Angle(const glm::vec2& direction);
    /// The direction in which the notes of a trail travel.
    static float TrailAngle(int index);

private:
    void Created() override;
    DATA(MobileInputPositionCalculator)
};

} // namespace QuorBrindlex
