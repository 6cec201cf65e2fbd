#pragma once

#include "engine/input/Input.h"
#include "engine/task/Task.h"

#include <array>
#include <stop_token>

namespace QuorBrindlex {

/// Taps and swipes of the first finger, and the sizes behind the touch settings.
class MobileInputHelper {
public:
    enum class Position { Center, Left, Right };
    static constexpr int MinTouchRegioSizeIndex = 0, MidTouchRegionSizeInex = 1, MaxTouchRegionSizeIndex = 2;
    static constexpr int MinSwipeSensitivityIndex = 0, MidSwipeSensitivityIndex = 1, MaxSwipeSensitivityIndex = 2;

    static constexpr double TapSeconds = 0.3; // at most
    static bool UserIsTapping();
    /// Faster than two screen widths a second, in each frame in which it is so.
    static bool UserSwipedLeft() { return SwipeSpeed() < -2; }
    static bool UserSwipedRight() { return SwipeSpeed() > 2; }
    /// The next finger that comes down, also beside others.
    static engine::Task<engine::Touch> GetWaitUntilUserPressTask();
    /// A tap anywhere that no element of the interface answers.
    static engine::Task<> GetWaitUntilClickTask(std::stop_token stop = {});

    /// In pixels, from 1, 2 or 4 millimetres. Asks the system for the screen's density: not for every touch.
    static float TouchSizeIndexToPixelRadius(int index);
    /// In pixels a second.
    static float SwipeSensitivityIndexToDeltaSpeed(int index);

private:
    static float SwipeSpeed();
};

/// What the stage asks of a touch.
class EnhancedTouchHelper {
public:
    /// The touched point itself and one on each side of it, `r` pixels away.
    static std::array<glm::vec2, 5> GetAllTouchPositionsInRadius(const glm::vec2& point, float r);
};

} // namespace QuorBrindlex
