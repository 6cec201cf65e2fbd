#pragma once

#include "chart/IStageComponentResetter.h"
#include "engine/input/Input.h"
#include "engine/task/Event.h"
#include "foundation/Singletons.h"
#include "stage/StageSwipeDetector.h"
#include "stage/TrailTouch.h"

#include <optional>
#include <vector>

namespace QuorBrindlex {

/// Finds what fingers, mouse and keys do on the trails, and lets the first note of each trail judge itself by it.
class StagePlayer : public Component, public IStageComponentResetter {
public:
    static void EnableAutoHit(bool enable) { UseAutoHit = enable; }
    /// Whether that moment brings a stroke in the trail's direction that has counted for no note yet.
    static bool GetTrailSwipeActive(NotePosition pos, SwipeDirection direction, const TrailTouch& touch) {
        return SwipeDetector_->HasSwipe(pos, direction, touch);
    }
    /// W, E, F and K, O, P play the left and the right trails, but only where nobody can touch the screen.
    static bool KeysPlay();

    /// Notes are judged from touches.
    static inline bool AllowHit = true;
    /// Notes judge themselves as a perfect player would.
    static inline bool UseAutoHit = false;
    /// Once for each press on a trail, and each time that the last finger leaves one; also while the song is paused.
    static inline engine::Event<> KeyDownEvent, KeyUpEvent;

    /// Before the chart moves the trails: touches meant them where they were seen.
    int Order() const override { return -35; }
    void Reset() override { AllowHit = true; }

private:
    /// A finger, the left mouse button or a key, while it is down.
    struct Finger {
        long long Number;
        unsigned Trails;                        // a bit for each that it touches
        std::optional<FingerMovement> Movement; // keys don't move
    };
    static inline std::optional<StageSwipeDetector> SwipeDetector_;

    void Created() override;
    void Update() override;
    void Destroyed() override;

    void TakeTouches();
    void GetMobileInput(const engine::InputEvent& event);
    void GetPCPlayerInput(const engine::InputEvent& event);
    void Press(Finger finger, double time);
    void Move(long long number, const glm::vec2& point, double time);
    void Release(long long number, double time);
    void Add(TrailTouch touch);
    unsigned TrailsAt(const glm::vec2& point) const;

    void AnswerTouches() const;
    static void Judge(TrailTouch touch);
    static unsigned TrailsMeant(const TrailTouch& press);

    std::vector<Finger> Fingers_;
    std::vector<TrailTouch> TrailTouches_; // of this frame, in their order
    unsigned Touched_ = 0;                 // the trails below any finger
    float TouchRadiusPixels_ = 0;
    DATA(StagePlayer)
};

} // namespace QuorBrindlex
