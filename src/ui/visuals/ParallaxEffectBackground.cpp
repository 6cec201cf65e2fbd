/*
 * Shows a background as layers that swing against each other and changes its pictures behind a
 * transition. UpdateBackground takes the new pictures and hands over to AdjustRatio, which derives
 * size, swing range, height and speed from the canvas and the first layer. Update reads those
 * results to place the layers, and calls AdjustRatio again when the canvas has another size. The
 * transitions run on unscaled time and leave their end state behind, so a call with play and a
 * later one without it belong together.
 */
#include "ui/visuals/ParallaxEffectBackground.h"

#include "engine/base/Random.h"
#include "engine/platform/Clock.h"
#include "engine/scene/ComponentClass.h"
#include "engine/ui/Canvas.h"
#include "foundation/QuorEasing.h"

#include <algorithm>
#include <cmath>

namespace QuorBrindlex {

COMPONENT(ParallaxBackgroundFadeTransition)
COMPONENT(ParallaxBackgroundCircleTransition)
COMPONENT(ParallaxEffectBackground)

using engine::StepClock;

// With play the overlay goes from clear to opaque and stays active; without it the way is reversed
// and the object is switched off at the end. Created has switched the object off, so it must be
// activated before the animation.
Task<> ParallaxBackgroundFadeTransition::PlayAnimationAsync(bool play, float duration) {
    Object().SetActive(true);
    const float start = play ? 0.f : 1.f;
    co_await engine::Animate(
        this, duration, [=, this](float progress) { Overlay_->Color.A = QuorEasing::Linear(start, 1 - start, progress); },
        StepClock::Unscaled);
    Object().SetActive(play);
}

Task<> ParallaxBackgroundCircleTransition::PlayAnimationAsync(bool play, float duration) {
    if (Circles_.empty()) co_return;
    Object().SetActive(true);
    const glm::vec2 screen = Object().FindAbove<engine::Canvas>()->Size();
    const float count = float(Circles_.size()), start = play ? 0.f : 1.f;
    // Places are drawn when covering; uncovering shrinks the circles where they stand. Circle i
    // gets its own strip of the width, so that they spread out: with 4 circles on a canvas 1920
    // wide, circle 1 lies between -480 and 0 from the middle.
    for (std::size_t i = 0; play && i < Circles_.size(); ++i) {
        const glm::vec2 place((float(i) + engine::Random::Value()) / count, engine::Random::Value());
        Circles_[i]->Object().GetRect()->SetAnchoredPosition((place - 0.5f) * screen);
        Circles_[i]->Object().SetScale({0, 0, 1});
    }
    // The starts fill the first half of the duration and each circle takes half of it. With 5
    // circles and a duration of 1 they start at 0.1, 0.2 and so on to 0.5, and the last is done at
    // 1, which is why half the duration is awaited after the loop.
    for (const auto& circle : Circles_) {
        co_await engine::Delay(double(duration / 2 / count) * 1000, engine::DelayClock::Unscaled);
        engine::StartAnimation(
            this, duration / 2,
            [=](float progress) {
                const float scale = std::clamp(QuorEasing::EaseOutSine(start, 1 - start, progress), 0.f, 1.f);
                circle->Object().SetScale({scale, scale, 1});
            },
            {}, StepClock::Unscaled);
    }
    co_await engine::Delay(double(duration / 2) * 1000, engine::DelayClock::Unscaled);
    Object().SetActive(play);
}

void ParallaxEffectBackground::Created() {
    StartTime_ = engine::Clock::RealTime();
    for (std::size_t i = 1; i < ParallaxImages_.size(); ++i) ParallaxImages_[i - 1]->Above = ParallaxImages_[i];
}

glm::vec2 ParallaxEffectBackground::CanvasSize() const { return Object().FindAbove<engine::Canvas>()->Size(); }

// Data without a sprite leaves the present background as it is. Pixels are released before the
// sprites are replaced, because afterwards the old pictures could no longer be compared with the
// new ones; a picture that both share keeps its pixels. Restarting the clock puts the swing back
// to its middle, and the flip lets it set out to the other side.
void ParallaxEffectBackground::UpdateBackground(const ParallexEffectData& parallax) {
    if (!parallax.HasSprite()) return;
    for (const auto& image : ParallaxImages_)
        if (image->Picture && !std::ranges::count(parallax.Sprites, image->Picture)) image->Picture->ReleasePixels();
    Pivots_.clear();
    for (int i = 0; i < int(ParallaxImages_.size()); ++i) {
        EnableImage(i, i < parallax.Count());
        if (i >= parallax.Count()) continue;
        SetImageSprite(i, parallax.GetSprite(i));
        Pivots_.push_back(parallax.GetYPivots(i));
    }
    AdjustRatio();
    StartTime_ = engine::Clock::RealTime();
    FlipDirection_ = !FlipDirection_;
}

// Does nothing until the first layer has a picture. There may be no more layers than
// AmplifiedRatios has entries, as both arrays are indexed by layer.
void ParallaxEffectBackground::AdjustRatio() {
    const auto base = BaseBackground();
    if (!base || !base->Picture) return;
    const glm::vec2 canvas = RootSizeDelta_ = CanvasSize();
    const float wanted = base->Picture->Aspect(), present = canvas.x / canvas.y;
    // The picture covers the canvas and keeps its aspect. A 16:9 picture on 2400 by 1080 becomes
    // 2400 by 1350; on 1440 by 1080 it becomes 1920 by 1080.
    const bool fillsWidth = present > wanted || std::abs(present - wanted) < 0.005f;
    const glm::vec2 size = fillsWidth ? glm::vec2(canvas.x, canvas.y * present / wanted) : glm::vec2(canvas.x * wanted / present, canvas.y);
    float widest = -1;
    for (std::size_t i = 0; i < ParallaxImages_.size(); ++i) {
        ParallaxImages_[i]->Object().GetRect()->SetSize(size * AmplifiedRatios[i]);
        // Half of what juts out sideways is the furthest a layer can move without baring an edge:
        // 2400 * 1.05 = 2520 gives 60. Where the height decides, far more juts out, so a sixth is
        // used: (2016 - 1440) / 2 / 6 = 48.
        MoveRanges_[i] = (size.x * AmplifiedRatios[i] - canvas.x) / 2 / (fillsWidth ? 1.f : 6.f);
        widest = std::max(widest, MoveRanges_[i]);
    }
    // The wider the swing, the fewer swings in a given time, so that wide layers don't race.
    Speed_ = QuorEasing::Linear(0.035f, 0.01f, widest / 400);
    for (std::size_t i = 0; i < Pivots_.size(); ++i) {
        engine::Rect& rect = *ParallaxImages_[i]->Object().GetRect();
        // The second number is a height on the canvas, the first the height in the layer that is
        // put there; 0.5 and 0.5 centre it. With 0 and 0, a layer 1417.5 high on a canvas of 1080
        // moves up by 168.75.
        rect.SetAnchoredPosition({0, (Pivots_[i][1] - 0.5f) * canvas.y - (Pivots_[i][0] - 0.5f) * rect.Size().y});
    }
}

void ParallaxEffectBackground::Update() {
    if (CanvasSize() != RootSizeDelta_) AdjustRatio(); // the window has another shape now
    const auto base = BaseBackground();
    if (!EnableEffect || !base || !base->Picture) return;
    const double time = engine::Clock::RealTime() - StartTime_;
    // A triangle wave between -1 and 1, zero at StartTime_, with a period of 1 / Speed_.
    const float wave = float(2 / M_PI * std::asin(std::sin(2 * M_PI * double(Speed_) * time))) * (FlipDirection_ ? -1 : 1);
    // Slows the layers towards the turning points: a wave of 0.5 gives 0.71, so a range of 60 puts
    // the layer at about 42. Odd layers go the opposite way, and the height set by AdjustRatio is
    // kept.
    const float place = std::copysign(std::sin(std::abs(wave) * float(M_PI) / 2), wave);
    for (std::size_t i = 0; i < ParallaxImages_.size(); ++i) {
        engine::Rect& rect = *ParallaxImages_[i]->Object().GetRect();
        rect.SetAnchoredPosition({MoveRanges_[i] * (i % 2 ? -place : place), rect.AnchoredPosition().y});
    }
}

void ParallaxEffectBackground::SetEffectEnabledOnAllImages(bool enabled) {
    for (const auto& controller : ParallaxImageDigitalGlitchControllers_) controller->EnableEffect(enabled);
}

void ParallaxEffectBackground::SetEffectIntensityOnAllImages(DigitalGlitchSpriteController::EffectType effectType, float newIntensity) {
    for (const auto& controller : ParallaxImageDigitalGlitchControllers_) controller->SetEffectValue(effectType, newIntensity);
}

// Not a coroutine itself, so a wrong transition throws at the call and not when the task is
// awaited.
Task<> ParallaxEffectBackground::PlayTransition(bool play, float duration, Transition transition) {
    switch (transition) {
    case Transition::Overlay:
        return FadeTransition_->PlayAnimationAsync(play, duration);
    case Transition::Fade:
        return PlayFadeAnimationAsync(play, duration);
    }
    throw engine::ArgumentError("Not a valid transition: {}", int(transition));
}

// Here play fades the layers out, from 1 to 0, whereas the overlay fades in. A quarter of the way
// through, alpha is 0.75.
Task<> ParallaxEffectBackground::PlayFadeAnimationAsync(bool play, float duration) {
    const float start = play ? 1.f : 0.f;
    co_await engine::Animate(
        this, duration,
        [=, this](float progress) {
            for (const auto& image : ParallaxImages_) image->Color.A = glm::mix(start, 1 - start, std::clamp(progress, 0.f, 1.f));
        },
        StepClock::Unscaled);
}

} // namespace QuorBrindlex
