#pragma once

#include "stage/TrailTouch.h"

#include <array>

namespace QuorBrindlex {

/// Follows one finger and numbers its strokes. All is reckoned from the times of its own events, so neither the frames' rate nor the touch
/// panel's makes a movement faster or slower.
class FingerMovement {
public:
    FingerMovement(const glm::vec2& point, double time) : Point_(point), Time_(time) {}
    void MoveTo(const glm::vec2& point, double time, float requireSwipeSpeed);

    const glm::vec2& Point() const { return Point_; }
    /// In pixels a second.
    const glm::vec2& Velocity() const { return Velocity_; }
    /// 0 while it is too slow for a swipe. A rest or a turn begins another one.
    int Stroke() const { return Stroke_; }

private:
    glm::vec2 Point_, Velocity_{0}, StrokeBegan_{0};
    double Time_;
    int Stroke_ = 0;
};

/// Recognises strokes in a trail's direction, and counts each once on each trail.
class StageSwipeDetector {
public:
    /// In pixels a second.
    explicit StageSwipeDetector(float requireSwipeSpeed) : RequireSwipeSpeed(requireSwipeSpeed) {}
    /// Asked only for a note that can be hit: then the stroke is used up.
    bool HasSwipe(NotePosition positionType, SwipeDirection direction, const TrailTouch& touch);
    static bool HasSwipeOfDirectionOnTrail(NotePosition notePosition, SwipeDirection direction, const glm::vec2& velocity);

    const float RequireSwipeSpeed;

private:
    static constexpr float AllowedAngleErrorDegrees_ = 60;
    struct Counted {
        int Stroke = 0;
        SwipeDirection Direction = SwipeDirection::In;
    };
    std::array<Counted, TrailCount> Counted_{};
};

} // namespace QuorBrindlex
