/*
 * Sets the main camera's angles, and on Reset puts its place and angles back to their initial
 * values.
 */
#include "stage/StageMainCameraController.h"

#include "engine/scene/ComponentClass.h"

namespace QuorBrindlex {

COMPONENT(StageMainCameraController)

void StageMainCameraController::SetCameraEularAngle(const Vector3& angle) {
    CameraEularAngle_ = angle;
    Object().SetAngles(angle);
}

void StageMainCameraController::Reset() {
    SetCameraPosition(INITIAL_POSITION);
    SetCameraEularAngle(INITIAL_ANGLE);
}

} // namespace QuorBrindlex
