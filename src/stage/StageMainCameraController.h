#pragma once

#include "chart/IStageComponentResetter.h"
#include "foundation/Singletons.h"
#include "foundation/Vector3Extension.h"

namespace QuorBrindlex {

/// Holds the main camera's place and its angles, which are kept as they were written.
class StageMainCameraController : public SinglotenComponent<StageMainCameraController>, public IStageComponentResetter {
public:
    static constexpr Vector3 INITIAL_POSITION{0, 0, -6.2f}, INITIAL_ANGLE{0, 0, 0};

    Vector3 CameraPosition() const { return Object().Position(); }
    void SetCameraPosition(const Vector3& position) { Object().SetPosition(position); }
    const Vector3& CameraEularAngle() const { return CameraEularAngle_; }
    void SetCameraEularAngle(const Vector3& angle);
    void Reset() override;

private:
    void Awake() override { Reset(); }
    Vector3 CameraEularAngle_{0};
    DATA(StageMainCameraController)
};

} // namespace QuorBrindlex
