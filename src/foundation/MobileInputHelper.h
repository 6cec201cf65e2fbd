#pragma once

#include "engine/input/Input.h"
#include "engine/task/Task.h"

#include <array>
#include <span>
#include <stop_token>

namespace QuorBrindlex {

/// Taps and swipes of the first finger, and the sizes behind the touch settings.
class MobileInputHelper {
public:
    enum class Position { Center, Left, Right };
    static constexpr int MinTouchRegioSizeIndex = 0, MidTouchRegionSizeInex = 1, MaxTouchRegionSizeIndex = 2;
    static constexpr int MinSwipeSensitivityIndex = 0, MidSwipeSensitivityIndex = 1, MaxSwipeSensitivityIndex = 2;

    static bool UserIsTapping();
    /// Faster than two screen widths a second, in each frame in which it is so.
    static bool UserSwipedLeft() { return SwipeSpeed() < -2; }
    static bool UserSwipedRight() { return SwipeSpeed() > 2; }
    static engine::Task<> GetWaitUntilUserPressTask();
    /// A tap anywhere that no element of the interface answers.
    static engine::Task<> GetWaitUntilClickTask(std::stop_token stop = {});

    /// In pixels, from 1, 2 or 4 millimetres.
    static float TouchSizeIndexToPixelRadius(int index);
    /// In pixels a second.
    static float SwipeSensitivityIndexToDeltaSpeed(int index);

private:
    static constexpr double TapSeconds = 0.3;
    static float SwipeSpeed();
};

/// What the stage asks of a touch.
class EnhancedTouchHelper {
public:
    struct Points {
        std::array<glm::vec2, 5> All;
        std::size_t Count;
        std::span<const glm::vec2> Used() const { return std::span(All).first(Count); }
    };
    /// The touch itself and, while it lasts, a point on each side of it.
    static Points GetAllTouchPositionsInRadius(const engine::Touch& touch, int touchRegionSizeIndex);
    /// In pixels a second, over this frame.
    static float GetDeltaSpeed(const engine::Touch& touch);
    static int GetTimeSincePressInMS(const engine::Touch& touch);
};

} // namespace QuorBrindlex
