/*
 * Offers a set of curves as plain functions of one signature, so that a caller can look one up
 * once and call the pointer for each step of an animation. Nothing is kept between calls: the same
 * three numbers give the same result. `start` may lie above `end`, and the curve then runs
 * downwards. Punch takes an amplitude instead of two ends, so it doesn't fit EasingFunction.
 */
#pragma once

#include "engine/data/Names.h"

#include <string_view>

namespace QuorBrindlex {

/// A curve from start to end, followed by a progress from 0 to 1.
using EasingFunction = float (*)(float start, float end, float value);

// These names are what the lookup by text compares with, and their order is the index into the
// table of functions. Renaming one changes which texts are accepted.
NAMED_ENUM(EasingType, linear, clerp, spring, easeInQuad, easeOutQuad, easeInOutQuad, easeInCubic, easeOutCubic, easeInOutCubic,
           easeInQuart, easeOutQuart, easeInOutQuart, easeInQuint, easeOutQuint, easeInOutQuint, easeInSine, easeOutSine, easeInOutSine,
           easeInExpo, easeOutExpo, easeInOutExpo, easeInCirc, easeOutCirc, easeInOutCirc, easeInBounce, easeOutBounce, easeInOutBounce,
           easeOutBack, easeInOutBack, easeInElastic, easeOutElastic, easeInOutElastic)

/// The easing functions, directly and by the names that charts and story boards give. Only `Linear` and `Spring` stay within 0 to 1.
class QuorEasing {
public:
    /// The names of charts, in lower case: "easeinoutsine". Raises "Not a valid Easing Type: ".
    static EasingFunction GetFunc(std::string_view lookup);
    // For a value that is already known to be valid; unlike the lookup by text it raises nothing.
    static EasingFunction GetFunc(EasingType type);

    // Progress beyond the ends is cut: from 10 to 20, a value of 1.5 gives 20.
    static float Linear(float start, float end, float value);
    /// Angles, the shorter way round.
    static float Clerp(float start, float end, float value);
    // Cuts the progress too, but its result may pass `end` before it settles there.
    static float Spring(float start, float end, float value);
    // In starts slowly: from 0 to 100 it has reached 25 at half the progress.
    static float EaseInQuad(float start, float end, float value);
    // Out is In turned half way round, 1 - In(1 - t), and has reached 75 at half the progress.
    static float EaseOutQuad(float start, float end, float value);
    // InOut runs In up to the middle and Out from there, each at half height.
    static float EaseInOutQuad(float start, float end, float value);
    // The higher the power, the later the rise: at 0.5 cubic has done 0.125 of the way, quart
    // 0.0625 and quint 0.03125.
    static float EaseInCubic(float start, float end, float value);
    static float EaseOutCubic(float start, float end, float value);
    static float EaseInOutCubic(float start, float end, float value);
    static float EaseInQuart(float start, float end, float value);
    static float EaseOutQuart(float start, float end, float value);
    static float EaseInOutQuart(float start, float end, float value);
    static float EaseInQuint(float start, float end, float value);
    static float EaseOutQuint(float start, float end, float value);
    static float EaseInOutQuint(float start, float end, float value);
    static float EaseInSine(float start, float end, float value);
    static float EaseOutSine(float start, float end, float value);
    static float EaseInOutSine(float start, float end, float value);
    static float EaseInExpo(float start, float end, float value);
    static float EaseOutExpo(float start, float end, float value);
    static float EaseInOutExpo(float start, float end, float value);
    // The circle curves give NaN when the value strays too far outside 0 to 1; this one does so
    // just above 1.
    static float EaseInCirc(float start, float end, float value);
    static float EaseOutCirc(float start, float end, float value);
    static float EaseInOutCirc(float start, float end, float value);
    static float EaseInBounce(float start, float end, float value);
    static float EaseOutBounce(float start, float end, float value);
    static float EaseInOutBounce(float start, float end, float value);
    // The back and elastic curves leave the range between `start` and `end` on purpose, so the
    // target must bear such values.
    static float EaseInBack(float start, float end, float value);
    static float EaseOutBack(float start, float end, float value);
    static float EaseInOutBack(float start, float end, float value);
    static float EaseInElastic(float start, float end, float value);
    static float EaseOutElastic(float start, float end, float value);
    static float EaseInOutElastic(float start, float end, float value);
    /// A swing about 0 that dies away.
    static float Punch(float amplitude, float value);
};

} // namespace QuorBrindlex
