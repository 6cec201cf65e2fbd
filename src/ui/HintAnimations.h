#pragma once

#include "engine/ui/Image.h"
#include "foundation/Singletons.h"

namespace QuorBrindlex {

/// A finger that shows where to tap.
class HintToClickAnimation : public Component {
public:
    /// Once, and again and again while it loops.
    Task<> PlayAnimationAsnyc();

    bool PlayAtStart = true, Loop = true;
    float WaitBeforeStartInSeconds = 7, AnimationDurationInSeconds = 2, WaitBetweenLoopInSeconds = 0.5f;

private:
    Task<> Run() override;
    Ref<engine::Image> FingerSprite_, HexagonOutline_;
    DATA(HintToClickAnimation, PlayAtStart, Loop, WaitBeforeStartInSeconds, AnimationDurationInSeconds, WaitBetweenLoopInSeconds,
         FingerSprite_, HexagonOutline_)
};

/// A finger that shows where to swipe. A new slide ends the one before it.
class HintToSwipeAnimation : public Component {
public:
    enum class Direction { ToLeft, ToRight };
    /// From the next slide on.
    void SetDirection(Direction dir) { Direction_ = dir; }
    void PlayAnimation(bool waitLoopBeforePlay);
    /// While it loops, the next slide follows.
    void StopAimation();

    bool PlayAtStart = false, Loop = true;
    float AnimationDurationInSeconds = 2, WaitBetweenLoopInSeconds = 0.5f, XSwipeDistance = 200;

private:
    void Created() override;
    void Update() override;
    static float LerpAlpha(float progress);

    Direction InitialDirection_ = Direction::ToLeft;
    Ref<engine::Image> FingerSprite_;
    DATA(HintToSwipeAnimation, PlayAtStart, Loop, AnimationDurationInSeconds, WaitBetweenLoopInSeconds, InitialDirection_, XSwipeDistance,
         FingerSprite_)

    glm::vec2 FingerAnimationOGPosition_{0};
    Direction Direction_ = Direction::ToLeft;
    bool IsPlayingAnimation_ = false;
    float From_ = 0, To_ = 0; // of the present slide
    double Begin_ = 0;        // on the unscaled clock
};
NAMES(HintToSwipeAnimation::Direction, ToLeft, ToRight)

} // namespace QuorBrindlex
