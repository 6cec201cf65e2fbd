/*
 * Smooths a finger's velocity, splits its movement into numbered strokes, and decides whether a
 * stroke runs along a trail. MoveTo does the first two for each move event; HasSwipe later
 * compares the velocity with the trail's direction on the screen and marks the stroke as counted.
 */
#include "stage/StageSwipeDetector.h"

#include "engine/graphics/Camera.h"
#include "stage/MobileInputPositionCalculator.h"
#include "stage/StageTrailsManager.h"

#include <algorithm>
#include <cmath>

namespace QuorBrindlex {

void FingerMovement::MoveTo(const glm::vec2& point, double time, float requireSwipeSpeed) {
    constexpr double SlowestPanelSeconds = 1. / 60; // a longer gap is a finger that rested
    constexpr double SmoothSeconds = 1. / 120;      // a mouse and some panels report each step of a pixel
    const double since = std::max(time - Time_, 0.), covers = std::min(since, SlowestPanelSeconds);
    // The old velocity fades by exp(-since / SmoothSeconds), and this share makes up the rest.
    // After 1/120 s, 37% remains and a move of 10 pixels adds about 759, so a steady 1200 pixels a
    // second stays 1200. For no time at all it is the formula's limit, which avoids dividing by
    // zero.
    const double share = covers > 0 ? -std::expm1(-covers / SmoothSeconds) / covers : 1 / SmoothSeconds;
    Velocity_ = Velocity_ * float(std::exp(-since / SmoothSeconds)) + (point - Point_) * float(share);
    Point_ = point;
    // An event with an earlier time must not turn the clock back, or the next gap would seem too
    // long.
    Time_ = std::max(time, Time_);

    if (glm::length(Velocity_) < requireSwipeSpeed) {
        Stroke_ = 0;
        return;
    }
    // The stroke goes on while the gap is under 1/30 s and the velocity is within 90 degrees of
    // its beginning. Measured from there, a slow turn ends it too.
    if (Stroke_ && since < 2 * SlowestPanelSeconds && glm::dot(Velocity_, StrokeBegan_) > 0) return;
    // Shared by all fingers, so that two of them never bring the same number to the detector.
    static int strokes = 0;
    Stroke_ = ++strokes;
    StrokeBegan_ = Velocity_;
}

bool StageSwipeDetector::HasSwipe(NotePosition positionType, SwipeDirection direction, const TrailTouch& touch) {
    if (!touch.Strokes(positionType) || !HasSwipeOfDirectionOnTrail(positionType, direction, touch.Velocity)) return false;
    Counted& last = Counted_[std::size_t(positionType)];
    // Comes after the direction check, so a stroke that doesn't fit isn't used up.
    if (last.Stroke == touch.Stroke && last.Direction == direction) return false;
    last = {touch.Stroke, direction};
    return true;
}

bool StageSwipeDetector::HasSwipeOfDirectionOnTrail(NotePosition notePosition, SwipeDirection direction, const glm::vec2& velocity) {
    const std::size_t trail = std::size_t(notePosition);
    const glm::vec3 hitBox = StageTrailsManager::HitBox[trail]->WorldPosition(),
                    generator = StageTrailsManager::Generator[trail]->WorldPosition();
    const float length = glm::distance(generator, hitBox);
    const glm::vec3 inwards = length <= 0.00001f ? glm::vec3(0) : (generator - hitBox) / length;
    const engine::Camera& camera = *MobileInputPositionCalculator::MainCam;
    // The direction is taken from a short step at the hit box, as seen by the camera, because the
    // velocity is in pixels too.
    const glm::vec2 a = camera.ToScreen(hitBox), b = camera.ToScreen(hitBox + 0.1f * inwards);
    const float trailAngle = MobileInputPositionCalculator::Angle(direction == SwipeDirection::Out ? a - b : b - a);
    float error = std::abs(trailAngle - MobileInputPositionCalculator::Angle(velocity));
    // Angles go round: 350 and 10 differ by 340, which is 20 the other way.
    if (error > 180) error = 360 - error;
    return error < AllowedAngleErrorDegrees_;
}

} // namespace QuorBrindlex
