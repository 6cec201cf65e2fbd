/*
 * Turns the movement of fingers on the screen into the position, scale and angle of a picture on a
 * canvas. Each Update builds a fresh Fingers from the frame's touches and hands its changes to
 * Zoom, TurnBy or the anchored position. Pinch also stores its speeds while fingers are down, and
 * Drift uses them in the frames without any. RememberScale has to run before Zoom, which
 * multiplies the scale kept there.
 */
#include "foundation/PinchControllers.h"

#include "engine/input/Input.h"
#include "engine/platform/Clock.h"
#include "engine/platform/Window.h"
#include "engine/scene/ComponentClass.h"
#include "engine/ui/Canvas.h"
#include "ui/GenericMenu.h"

#include <algorithm>
#include <cmath>

namespace QuorBrindlex {

DATA_READER(APinchZoom)
COMPONENT(Pinch)
COMPONENT(SizePinchController)
COMPONENT(RotatePinchController)

namespace {

// The element has to lie below a canvas, since the result of the search is used at once.
float PixelsPerUnit(const SceneObject& element) { return element.FindAbove<engine::Canvas>()->PixelsPerUnit(); }

/// What the two oldest fingers did in this frame, in units of the element's canvas. An overlay keeps them from all that lies below it.
class Fingers {
public:
    explicit Fingers(const SceneObject& element) {
        // With no finger counted, the controllers act as if the screen weren't touched, and Pinch
        // drifts on.
        if (CommonMenu::IsShowing()) return;
        for (const engine::Touch& touch : engine::Input::Touches()) {
            if (!touch.IsDown()) continue;
            Now_[Count_] = touch.Position / PixelsPerUnit(element);
            // Position less this frame's movement is where the finger was, so nothing has to be
            // kept between frames.
            Before_[Count_] = (touch.Position - touch.Movement) / PixelsPerUnit(element);
            if (++Count_ == 2) break;
        }
    }
    bool AreThere() const { return Count_ > 0; }
    bool AreTwo() const { return Count_ == 2; }

    /// Of the only finger, or of the middle between two.
    glm::vec2 Movement() const { return (Now_[0] - Before_[0] + Now_[1] - Before_[1]) / float(std::max(Count_, 1)); }
    float Spread() const { return glm::distance(Now_[0], Now_[1]) - glm::distance(Before_[0], Before_[1]); }
    /// In degrees, the short way round.
    float Turn() const { return std::remainder(Angle(Now_) - Angle(Before_), 360.f); }

private:
    // The direction from the second finger to the first. It jumps at 180 degrees: from 179 to -179
    // the plain difference is -358, which the remainder in Turn makes 2.
    static float Angle(const glm::vec2 (&points)[2]) {
        return glm::degrees(std::atan2(points[0].y - points[1].y, points[0].x - points[1].x));
    }

    int Count_ = 0;
    // Zeros matter here: with one finger the empty second slot adds nothing to the sum in
    // Movement.
    glm::vec2 Now_[2]{}, Before_[2]{};
};

void TurnBy(SceneObject& object, float degrees) { object.SetAngles({0, 0, object.Angles().z + degrees}); }

} // namespace

void APinchZoom::RememberScale() {
    // Only the first call stores anything, so a later one can't take a zoomed scale for the
    // original.
    if (!OriginalScale_) OriginalScale_ = Object().Scale();
}

void APinchZoom::Zoom(float spread) {
    // A spread of 100 units at the default speed adds 100 * 0.002 = 0.2, so 1 becomes 1.2. The
    // lower limit is applied last and wins if the two cross.
    CurrentObejctScale_ = std::max(MinimumObjectScale_, std::min(CurrentObejctScale_ + spread * ZoomInSpeed_, MaximumObjectScale_));
    Object().SetScale(*OriginalScale_ * CurrentObejctScale_);
}

void APinchZoom::ResetZoom() {
    RememberScale();
    CurrentObejctScale_ = 1;
    Object().SetScale(glm::vec3(1));
}

glm::vec2 Pinch::ObjectSize() const { return UseBorder_ ? Object().GetRect()->Size() * glm::vec2(Object().Scale()) : glm::vec2(0); }

// Half of the space left over: a screen 1000 units wide and a picture of 600 leave 200 to either
// side. A picture larger than the screen gets 0, which holds it in the middle of that axis.
glm::vec2 Pinch::Room() const {
    const glm::vec2 screen = glm::vec2(engine::Window::Size()) / PixelsPerUnit(Object());
    return glm::max((screen - ObjectSize()) / 2.f, 0.f);
}

void Pinch::Started() {
    const glm::vec2 screen = glm::vec2(engine::Window::Size()) / PixelsPerUnit(Object());
    const float size = std::max(ObjectSize().x, ObjectSize().y), largest = 0.95f * std::min(screen.x, screen.y);
    // On a screen of 1000 by 600 `largest` is 570: a picture of 300 with a limit of 3 would reach
    // 900, so the limit drops to 1.9. A size of 0, without the border, fails the test and is never
    // divided by.
    if (size * MaximumObjectScale_ > largest) MaximumObjectScale_ = std::max(largest / size, MinimumObjectScale_);
}

void Pinch::Update() {
    engine::Rect& rect = *Object().GetRect();
    const glm::vec2 room = Room();
    // Comes first because the zoom, drag or drift of the last frame may have left the picture
    // outside its room.
    rect.SetAnchoredPosition(glm::clamp(rect.AnchoredPosition(), -room, room));

    const Fingers fingers(Object());
    if (!fingers.AreThere()) return Drift();
    const float turn = fingers.AreTwo() ? fingers.Turn() : 0;
    if (fingers.AreTwo()) {
        Zoom(fingers.Spread());
        TurnBy(Object(), turn);
    }
    rect.SetAnchoredPosition(rect.AnchoredPosition() + fingers.Movement());

    const float seconds = engine::Clock::DeltaSeconds();
    // Overwritten in each frame with fingers, so Drift begins with the speed of the last one.
    CurrentSpeed_ = seconds > 0 ? fingers.Movement() / seconds : glm::vec2(0);
    CurrentRotationSpeed_ = seconds > 0 ? turn / seconds : 0;
    SpeedDecelerationTime_ = std::log(glm::length(CurrentSpeed_));
    LastTouchTime_ = engine::Clock::Time();
}

void Pinch::Drift() {
    const float seconds = engine::Clock::DeltaSeconds();
    if (seconds <= 0 || (CurrentSpeed_ == glm::vec2(0) && CurrentRotationSpeed_ == 0)) return;
    engine::Rect& rect = *Object().GetRect();
    const glm::vec2 position = rect.AnchoredPosition() + CurrentSpeed_ * seconds;
    rect.SetAnchoredPosition(position);
    // The turning speed is taken out as it is used, so the picture turns for just one more frame
    // after the fingers leave.
    TurnBy(Object(), std::exchange(CurrentRotationSpeed_, 0.f) * seconds);

    // The share lost in a frame grows with the time since the last touch. With a deceleration time
    // of 5, a frame after 1 second keeps 0.8 of the speed, and one after 5 seconds keeps nothing.
    CurrentSpeed_ *= 1 - std::clamp(float(engine::Clock::Time() - LastTouchTime_) / SpeedDecelerationTime_, 0.f, 1.f);
    // Only on its way out: a picture that slides along an edge would tremble there.
    const glm::vec2 room = Room();
    // With a room of 100, position 105 and speed 50 point the same way, so the speed turns to -45.
    // In the next frame the signs differ and it isn't turned again.
    const auto leaves = [&](int axis) { return std::abs(position[axis]) >= room[axis] && position[axis] * CurrentSpeed_[axis] > 0; };
    if (leaves(0) || leaves(1)) CurrentSpeed_ *= -0.9f;
}

void Pinch::Reset() {
    Object().GetRect()->SetAnchoredPosition(glm::vec2(0));
    Object().SetAngles(glm::vec3(0));
    ResetZoom();
}

void SizePinchController::Update() {
    const Fingers fingers(Object());
    if (fingers.AreTwo()) Zoom(fingers.Spread());
}

void RotatePinchController::Update() {
    const Fingers fingers(Object());
    if (fingers.AreTwo()) TurnBy(Object(), fingers.Turn());
}

} // namespace QuorBrindlex
