#pragma once

#include "chart/NoteTypes.h"
#include "engine/task/Event.h"
#include "foundation/Singletons.h"

#include <array>
#include <glm/vec2.hpp>
#include <memory>

namespace QuorBrindlex {

/// Recognises a stroke in a trail's direction, and counts one stroke once.
class StageSwipeDetector {
public:
    explicit StageSwipeDetector(float requireSwipeSpeed) : RequireSwipeSpeed_(requireSwipeSpeed) {}
    /// Asked only for a note that can be hit: asking moves the guard on.
    bool HasSwipe(NotePosition positionType, SwipeDirection direction, glm::vec2 deltaPosition, float deltaSpeed);
    bool HasSwipeOfDirectionOnTrail(NotePosition notePosition, SwipeDirection direction, glm::vec2 deltaPosition, float deltaSpeed) const;

private:
    enum class SwipeState { Allow, Denined1, Denined2 };
    static constexpr float AllowedAngleErrorDegrees_ = 60;
    float RequireSwipeSpeed_; // pixels per second
    std::array<SwipeState, TrailCount> SwipeStates_{};
};

/// Turns the touches of a frame into the state of each trail, and lets the first note of each trail judge itself.
class StagePlayer : public Component {
public:
    static bool GetTrailActive(NotePosition pos) { return TrailActive[std::size_t(pos)]; }
    /// A press began on the trail in this frame.
    static bool GetTrailDownActive(NotePosition pos) { return TrailDownActive[std::size_t(pos)]; }
    static bool GetTrailUpActive(NotePosition pos) { return TrailUpActive[std::size_t(pos)]; }
    /// How long ago that press began; 0 without one.
    static int GetTrailElapseTimeInMS(NotePosition pos) { return TrailElaspeTimeInMS[std::size_t(pos)]; }
    static bool GetTrailSwipeActive(NotePosition pos, SwipeDirection direction);
    static void EnableAutoHit(bool enable) { UseAutoHit = enable; }

    /// Notes are judged from touches.
    static inline bool AllowHit = true;
    /// Notes judge themselves as a perfect player would.
    static inline bool UseAutoHit = false;
    /// Once for each trail pressed or released in a frame, also while the song is paused.
    static inline engine::Event<> KeyDownEvent, KeyUpEvent;

    int Order() const override { return -20; }

private:
    template <class T>
    using PerTrail = std::array<T, TrailCount>;
    static inline PerTrail<bool> LastFrameTrailActive{}, TrailActive{}, TrailDownActive{}, TrailUpActive{};
    static inline PerTrail<int> TrailElaspeTimeInMS{};
    static inline PerTrail<glm::vec2> TrailDeltaPosition{};
    static inline PerTrail<float> TrailDeltaSpeed{};
    static inline std::unique_ptr<StageSwipeDetector> SwipeDetector_;

    void Created() override;
    void Started() override;
    void Update() override;
    void Destroyed() override;
    static void ResetTrails();
    void GetMobileInput();
    void GetPCPlayerInput();
    static void AnswerTouches();

    int TouchRegionSizeIndex_ = 1;
    DATA(StagePlayer)
};

} // namespace QuorBrindlex
