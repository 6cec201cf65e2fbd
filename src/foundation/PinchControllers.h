#pragma once

#include "foundation/Singletons.h"

#include <glm/vec2.hpp>
#include <glm/vec3.hpp>
#include <optional>

namespace QuorBrindlex {

/// A picture that grows and shrinks between two fingers. All lengths are units of its canvas, so that it stays under the fingers on
/// every screen.
class APinchZoom : public Component {
protected:
    void Created() override { RememberScale(); }
    /// `Reset` may come before the object was ever shown.
    void RememberScale();
    /// `spread` is how much further the fingers are apart.
    void Zoom(float spread);
    void ResetZoom();

    float ZoomInSpeed_ = 0.002f;
    float MinimumObjectScale_ = 1, MaximumObjectScale_ = 3;
    DATA(APinchZoom, As(ZoomInSpeed_, "ZoomInSpeed"), As(MinimumObjectScale_, "MinimumObjectScale"),
         As(MaximumObjectScale_, "MaximumObjectScale"))

private:
    std::optional<glm::vec3> OriginalScale_;
    float CurrentObejctScale_ = 1;
};

/// One finger drags the picture, two move, zoom and turn it at once. Let go, it drifts on and bounces off the edges of the screen.
class Pinch : public APinchZoom {
public:
    void Reset();

private:
    void Started() override;
    void Update() override;
    void Disabled() override { Reset(); }

    glm::vec2 ObjectSize() const;
    /// How far it may be from the middle.
    glm::vec2 Room() const;
    void Drift();

    bool UseBorder_ = true; // the whole picture stays on the screen, not only its middle
    DATA(Pinch, As(UseBorder_, "UseBorder"))

    double LastTouchTime_ = 0;
    glm::vec2 CurrentSpeed_{0};
    float CurrentRotationSpeed_ = 0;
    float SpeedDecelerationTime_ = 1;
};

/// Two fingers zoom the picture, and nothing else.
class SizePinchController : public APinchZoom {
public:
    void Reset() { ResetZoom(); }

private:
    void Update() override;
    DATA(SizePinchController)
};

/// Two fingers turn the picture, and nothing else.
class RotatePinchController : public Component {
public:
    void Reset() { Object().SetAngles(glm::vec3(0)); }

private:
    void Update() override;
    DATA(RotatePinchController)
};

} // namespace QuorBrindlex
