/*
 * Moves a finger image through two kinds of hint, both on the unscaled clock. The tap hint is one
 * coroutine: it waits, plays three stages one after another, puts everything back and goes round
 * again while it loops. The swipe hint keeps its state in fields instead: PlayAnimation sets up a
 * slide and Update works out the finger's place and alpha from the time passed. When a slide has
 * ended or was stopped, Update sets up the next one if it loops.
 */
#include "ui/HintAnimations.h"

#include "engine/platform/Clock.h"
#include "engine/scene/ComponentClass.h"
#include "engine/task/Routine.h"
#include "foundation/ColorExtensions.h"
#include "foundation/QuorEasing.h"

#include <algorithm>

namespace QuorBrindlex {

COMPONENT(HintToClickAnimation)
COMPONENT(HintToSwipeAnimation)

using engine::StepClock;

static float Cut01(float value) { return std::clamp(value, 0.f, 1.f); }
static void SetScale(const engine::Image& image, float scale) { image.Object().SetScale(glm::vec3(scale, scale, 1)); }
static constexpr engine::Color White, Clear = ColorExtensions::TransparentWhite;

Task<> HintToClickAnimation::Run() {
    if (!PlayAtStart) co_return;
    co_await engine::Delay(double(WaitBeforeStartInSeconds) * 1000, engine::DelayClock::Unscaled);
    co_await PlayAnimationAsnyc();
}

Task<> HintToClickAnimation::PlayAnimationAsnyc() {
    for (;;) {
        const glm::vec2 home = FingerSprite_->Object().GetRect()->AnchoredPosition();
        // The three stages take a half, a quarter and a quarter of the duration: with 2 seconds, 1
        // for rising, 0.5 for pressing and 0.5 for letting go.
        co_await engine::Animate(
            this, AnimationDurationInSeconds / 2,
            [=, this](float progress) {
                const float risen = Cut01(QuorEasing::EaseInSine(0, 1, progress));
                FingerSprite_->Object().GetRect()->SetAnchoredPosition(home + glm::vec2(0, 50 * risen));
                FingerSprite_->Color = engine::Color::Mix(Clear, White, risen);
            },
            StepClock::Unscaled);
        co_await engine::Animate(
            this, AnimationDurationInSeconds / 4,
            [this](float progress) { SetScale(*FingerSprite_, 1 - 0.2f * Cut01(QuorEasing::EaseInOutCubic(0, 1, progress))); },
            StepClock::Unscaled);
        co_await engine::Animate(
            this, AnimationDurationInSeconds / 4,
            [this](float progress) {
                // Starts at the 0.8 that the press ended with and grows to 1.2 while the finger
                // fades.
                SetScale(*FingerSprite_, 0.8f + 0.4f * Cut01(QuorEasing::EaseInSine(0, 1, progress)));
                FingerSprite_->Color = engine::Color::Mix(White, Clear, progress);
                SetScale(*HexagonOutline_, 2 * progress);
                HexagonOutline_->Color = engine::Color::Mix(White, Clear, std::abs(2 * progress - 1)); // flashes
            },
            StepClock::Unscaled);
        // The next round reads its home from the rect again, so without this the finger would
        // climb by 50 each time.
        FingerSprite_->Object().GetRect()->SetAnchoredPosition(home);
        SetScale(*FingerSprite_, 1);
        FingerSprite_->Color = Clear;
        if (!Loop) co_return;
        co_await engine::Delay(double(WaitBetweenLoopInSeconds) * 1000, engine::DelayClock::Unscaled);
    }
}

// --- HintToSwipeAnimation ------------------------------------------------------------------------------------------------------------

void HintToSwipeAnimation::Created() {
    FingerAnimationOGPosition_ = FingerSprite_->Object().GetRect()->AnchoredPosition();
    SetDirection(InitialDirection_);
    if (PlayAtStart) PlayAnimation(false);
}

void HintToSwipeAnimation::PlayAnimation(bool waitLoopBeforePlay) {
    IsPlayingAnimation_ = true;
    // A slide is centred on the resting place: with a distance of 200, ToRight goes from -100 to
    // 100 and ToLeft from 100 to -100.
    From_ = XSwipeDistance / (Direction_ == Direction::ToRight ? -2 : 2);
    To_ = -From_;
    // With a wait this lies in the future, and Update leaves the finger alone until then.
    Begin_ = engine::Clock::UnscaledTime() + double(waitLoopBeforePlay ? WaitBetweenLoopInSeconds : 0);
    FingerSprite_->Object().GetRect()->SetAnchoredPosition(FingerAnimationOGPosition_);
    FingerSprite_->Color.A = 0;
}

void HintToSwipeAnimation::StopAimation() {
    if (!std::exchange(IsPlayingAnimation_, false)) return;
    FingerSprite_->Color.A = 0;
}

void HintToSwipeAnimation::Update() {
    if (!IsPlayingAnimation_) {
        if (Loop) PlayAnimation(true);
        return;
    }
    const double passed = engine::Clock::UnscaledTime() - Begin_;
    if (passed < 0) return;
    // The cap makes the last step land exactly on the end before the slide is marked as over.
    const float progress = std::min(float(passed) / AnimationDurationInSeconds, 1.f);
    FingerSprite_->Color.A = LerpAlpha(progress);
    const float way = Cut01(QuorEasing::EaseInOutSine(0, 1, progress));
    FingerSprite_->Object().GetRect()->SetAnchoredPosition(FingerAnimationOGPosition_ + glm::vec2(glm::mix(From_, To_, way), 0));
    IsPlayingAnimation_ = progress < 1;
}

// Fades in over the first third and out over the last: 0.1 gives 0.3, 0.5 gives 1.5 cut to 1, and
// 0.9 gives 0.3 again.
float HintToSwipeAnimation::LerpAlpha(float progress) { return Cut01(std::min(progress, 1 - progress) * 3); }

} // namespace QuorBrindlex
