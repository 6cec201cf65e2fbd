/*
 * Computes animation curves: a shape of the progress `t`, at or near 0 at the start and 1 at the
 * end, is scaled by `e - s` and added to `s`. Both forms of GetFunc pick a function from one table
 * by its index. Bounce and the constants are shared by several curves. Apart from Linear and
 * Spring nothing clamps `t`, so the caller has to keep it within 0 to 1 or accept values beyond
 * the ends.
 */
#include "foundation/QuorEasing.h"

#include "engine/base/Text.h"

#include <algorithm>
#include <cmath>

namespace QuorBrindlex {

// All in 32 bits and in the written order: charts look the same on every device.
namespace {
constexpr float Pi = 3.1415927f, HalfPi = 1.5707964f, TwoPi = 6.2831855f;
// `Phase` is a quarter of `Period`. This puts the sine of the elastic curves at -1 where the swing
// is widest, so that it meets the start or end value there.
constexpr float Back = 1.70158f, InOutBack = 2.5949094f, Period = 0.3f, Phase = 0.075f;

// Four pieces of the same parabola, each shifted to its own low point: 0, 0.75, 0.9375 and
// 0.984375. They touch 1 where they meet. For 0.5 the second applies: 7.5625 * 0.04545² + 0.75 =
// 0.765625.
float Bounce(float x) {
    if (x < 0.36363637f) return 7.5625f * x * x;
    if (x < 0.72727275f) return x -= 0.54545456f, 7.5625f * x * x + 0.75f;
    // Compared in 64 bits, so the limit isn't rounded to a float first. That can decide which
    // piece a value next to it falls into.
    if (double(x) < 0.9090909090909091) return x -= 0.8181818f, 7.5625f * x * x + 0.9375f;
    return x -= 0.95454544f, 7.5625f * x * x + 0.984375f;
}

// The order has to be that of EasingType, since both lookups use the position there as the index
// here. A new entry goes into both at the same place.
constexpr EasingFunction Functions[] = {
    QuorEasing::Linear,         QuorEasing::Clerp,         QuorEasing::Spring,          QuorEasing::EaseInQuad,
    QuorEasing::EaseOutQuad,    QuorEasing::EaseInOutQuad, QuorEasing::EaseInCubic,     QuorEasing::EaseOutCubic,
    QuorEasing::EaseInOutCubic, QuorEasing::EaseInQuart,   QuorEasing::EaseOutQuart,    QuorEasing::EaseInOutQuart,
    QuorEasing::EaseInQuint,    QuorEasing::EaseOutQuint,  QuorEasing::EaseInOutQuint,  QuorEasing::EaseInSine,
    QuorEasing::EaseOutSine,    QuorEasing::EaseInOutSine, QuorEasing::EaseInExpo,      QuorEasing::EaseOutExpo,
    QuorEasing::EaseInOutExpo,  QuorEasing::EaseInCirc,    QuorEasing::EaseOutCirc,     QuorEasing::EaseInOutCirc,
    QuorEasing::EaseInBounce,   QuorEasing::EaseOutBounce, QuorEasing::EaseInOutBounce, QuorEasing::EaseOutBack,
    QuorEasing::EaseInOutBack,  QuorEasing::EaseInElastic, QuorEasing::EaseOutElastic,  QuorEasing::EaseInOutElastic};
} // namespace

EasingFunction QuorEasing::GetFunc(std::string_view lookup) {
    const std::string name = engine::ToLower(lookup);
    const auto& names = NamesOf(EasingType()).Names;
    // Both sides are put in lower case, so "easeInQuad" and "EASEINQUAD" find the same entry.
    const auto found = std::ranges::find(names, name, [](std::string_view known) { return engine::ToLower(known); });
    if (found == names.end()) throw engine::ArgumentError("Not a valid Easing Type: {}", name);
    return Functions[found - names.begin()];
}

// No range check: a number cast to EasingType has to be a declared value.
EasingFunction QuorEasing::GetFunc(EasingType type) { return Functions[int(type)]; }

float QuorEasing::Linear(float s, float e, float t) { return s + (e - s) * std::clamp(t, 0.f, 1.f); }

// From 350 to 10 the difference is -340, so the way is 360 - 350 + 10 = 20 upwards and ends at
// 370. The result isn't brought back into 0 to 360.
float QuorEasing::Clerp(float s, float e, float t) {
    const float d = e - s;
    if (d < -180) return s + (360 - s + e) * t;
    if (d > 180) return s - (360 - e + s) * t;
    return s + d * t;
}

// The sine term fades to 0 towards the end, so the curve ends on `e`. On the way it overshoots: at
// 0.5 the share is already about 1.05.
float QuorEasing::Spring(float s, float e, float t) {
    const float u = std::clamp(t, 0.f, 1.f);
    return s + (e - s) * ((u + std::pow(1 - u, 2.2f) * std::sin(Pi * u * (0.2f + 2.5f * u * u * u))) * (1 + 1.2f * (1 - u)));
}

float QuorEasing::EaseInQuad(float s, float e, float t) { return s + (e - s) * (t * t); }
float QuorEasing::EaseOutQuad(float s, float e, float t) { return s + (e - s) * (-t * (t - 2)); }
// The halves meet at 0.5. For 0.75, `u` is 1.5 and the share -((0.5 * -1.5) - 1) / 2 = 0.875.
float QuorEasing::EaseInOutQuad(float s, float e, float t) {
    const float u = 2 * t;
    return s + (e - s) * (u < 1 ? u * u / 2 : -((u - 1) * (u - 3) - 1) / 2);
}

float QuorEasing::EaseInCubic(float s, float e, float t) { return s + (e - s) * (t * t * t); }
// Shifting `t` to -1 to 0 lets the power run out towards 0: for 0.5 it is -0.125 + 1 = 0.875. The
// comma makes sure that the shift is done before the rest is computed.
float QuorEasing::EaseOutCubic(float s, float e, float t) { return t -= 1, s + (e - s) * (t * t * t + 1); }
float QuorEasing::EaseInOutCubic(float s, float e, float t) {
    const float u = 2 * t, w = u - 2;
    return s + (e - s) * (u < 1 ? u * u * u / 2 : (w * w * w + 2) / 2);
}

float QuorEasing::EaseInQuart(float s, float e, float t) { return s + (e - s) * (t * t * t * t); }
// An even power loses the sign of the shifted `t`, hence the minus: for 0.5, -(0.0625 - 1) =
// 0.9375.
float QuorEasing::EaseOutQuart(float s, float e, float t) { return t -= 1, s + (e - s) * -(t * t * t * t - 1); }
float QuorEasing::EaseInOutQuart(float s, float e, float t) {
    const float u = 2 * t, w = u - 2;
    return s + (e - s) * (u < 1 ? u * u * u * u / 2 : -(w * w * w * w - 2) / 2);
}

float QuorEasing::EaseInQuint(float s, float e, float t) { return s + (e - s) * (t * t * t * t * t); }
float QuorEasing::EaseOutQuint(float s, float e, float t) { return t -= 1, s + (e - s) * (t * t * t * t * t + 1); }
// `w` runs from -1 to 0 in the second half: for 0.75 it is -0.5, and the share (-0.03125 + 2) / 2
// = 0.984375.
float QuorEasing::EaseInOutQuint(float s, float e, float t) {
    const float u = 2 * t, w = u - 2;
    return s + (e - s) * (u < 1 ? u * u * u * u * u / 2 : (w * w * w * w * w + 2) / 2);
}

float QuorEasing::EaseInSine(float s, float e, float t) { return s + (e - s) * (1 - std::cos(t * HalfPi)); }
float QuorEasing::EaseOutSine(float s, float e, float t) { return s + (e - s) * std::sin(t * HalfPi); }
float QuorEasing::EaseInOutSine(float s, float e, float t) { return s + (e - s) * (-(std::cos(Pi * t) - 1) / 2); }

// Doesn't start exactly on `s`: at 0 the share is 2^-10, about 0.001. EaseOutExpo likewise stops
// about 0.001 short of the end.
float QuorEasing::EaseInExpo(float s, float e, float t) { return s + (e - s) * std::exp2(10 * (t - 1)); }
float QuorEasing::EaseOutExpo(float s, float e, float t) { return s + (e - s) * (1 - std::exp2(-10 * t)); }
float QuorEasing::EaseInOutExpo(float s, float e, float t) {
    const float u = 2 * t;
    return s + (e - s) * (u < 1 ? std::exp2(10 * (u - 1)) / 2 : (2 - std::exp2(-10 * (u - 1))) / 2);
}

// Needs `t` within -1 to 1, as the root of a negative number is NaN. EaseOutCirc, shifted by one,
// needs 0 to 2.
float QuorEasing::EaseInCirc(float s, float e, float t) { return s + (e - s) * -(std::sqrt(1 - t * t) - 1); }
float QuorEasing::EaseOutCirc(float s, float e, float t) { return t -= 1, s + (e - s) * std::sqrt(1 - t * t); }
float QuorEasing::EaseInOutCirc(float s, float e, float t) {
    const float u = 2 * t, w = u - 2;
    return s + (e - s) * (u < 1 ? -(std::sqrt(1 - u * u) - 1) / 2 : (std::sqrt(1 - w * w) + 1) / 2);
}

float QuorEasing::EaseInBounce(float s, float e, float t) { return s + (e - s) * (1 - Bounce(1 - t)); }
float QuorEasing::EaseOutBounce(float s, float e, float t) { return s + (e - s) * Bounce(t); }
// Each half runs the bounce at double speed and half height: for 0.25 it is (1 - Bounce(0.5)) / 2
// = 0.117.
float QuorEasing::EaseInOutBounce(float s, float e, float t) {
    return s + (e - s) * (t < 0.5f ? (1 - Bounce(1 - 2 * t)) / 2 : Bounce(2 * t - 1) / 2 + 0.5f);
}

// Dips below the start first: at 0.5 the share is 0.25 * (1.35079 - 1.70158), about -0.088.
// EaseOutBack mirrors this and reaches about 1.088.
float QuorEasing::EaseInBack(float s, float e, float t) { return s + (e - s) * (t * t * ((Back + 1) * t - Back)); }
float QuorEasing::EaseOutBack(float s, float e, float t) { return t -= 1, s + (e - s) * (t * t * ((Back + 1) * t + Back) + 1); }
float QuorEasing::EaseInOutBack(float s, float e, float t) {
    const float u = 2 * t, w = u - 2;
    return s + (e - s) * (u < 1 ? u * u * ((InOutBack + 1) * u - InOutBack) / 2 : (w * w * ((InOutBack + 1) * w + InOutBack) + 2) / 2);
}

// The ends are set by hand, because the wave isn't quite 0 at `t` 0: the formula would give a
// share of about -0.0005.
float QuorEasing::EaseInElastic(float s, float e, float t) {
    if (t == 0) return s;
    if (t == 1) return s + (e - s);
    return s + (e - s) * -(std::exp2(10 * (t - 1)) * std::sin((t - 1 - Phase) * TwoPi / Period));
}
float QuorEasing::EaseOutElastic(float s, float e, float t) {
    if (t == 0) return s;
    // Without this the curve would stop at a share of about 1.0005.
    if (t == 1) return s + (e - s);
    return s + (e - s) * (std::exp2(-10 * t) * std::sin((t - Phase) * TwoPi / Period) + 1);
}
float QuorEasing::EaseInOutElastic(float s, float e, float t) {
    if (t == 0) return s;
    if (t == 1) return s + (e - s);
    // `u` runs from -1 to 1, and at its middle the wave is -1, so both branches give 0.5 and join
    // without a jump.
    const float u = 2 * t - 1, wave = std::sin((u - Phase) * TwoPi / Period);
    return s + (e - s) * (2 * t < 1 ? -(std::exp2(10 * u) * wave) / 2 : std::exp2(-10 * u) * wave / 2 + 1);
}

// The peak of the first swing lies near a quarter period: at 0.075 an amplitude of 10 gives 10 *
// 2^-0.75, about 5.9. The end is set to 0, as the formula would leave a small rest.
float QuorEasing::Punch(float amplitude, float value) {
    return value == 0 || value == 1 ? 0 : amplitude * std::exp2(-10 * value) * std::sin(value * TwoPi / Period);
}

} // namespace QuorBrindlex
