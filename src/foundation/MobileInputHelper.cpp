/*
 * Reads the engine's touch list anew on each call and keeps no state of its own. The questions
 * about taps and swipes look at the front entry alone, while the two tasks search the whole list
 * each time their condition is tested. Two lookup functions turn a settings index of 0 to 2 into a
 * size or a speed and raise an error for any other index.
 */
#include "foundation/MobileInputHelper.h"

#include "engine/base/Error.h"
#include "engine/platform/Clock.h"
#include "engine/platform/Window.h"
#include "engine/task/Waits.h"
#include "engine/ui/Pointers.h"

#include <algorithm>

namespace QuorBrindlex {

using engine::Touch, engine::TouchPhase, engine::Task;

static const Touch* FirstFinger() {
    const auto touches = engine::Input::Touches();
    return touches.empty() ? nullptr : &touches.front();
}

// A tap shows only when the finger lifts: one that was down for 0.2 s counts, one for 0.4 s
// doesn't.
static bool IsTap(const Touch& finger) {
    return finger.Phase == TouchPhase::Ended && finger.LastTime - finger.StartTime < MobileInputHelper::TapSeconds;
}

bool MobileInputHelper::UserIsTapping() {
    const Touch* finger = FirstFinger();
    return finger && IsTap(*finger);
}

float MobileInputHelper::SwipeSpeed() {
    const Touch* finger = FirstFinger();
    const float seconds = engine::Clock::UnscaledDeltaSeconds();
    // A signed share of the screen's width per second: 54 pixels in 0.02 s on a screen 1080 wide
    // give 54 / 1080 / 0.02 = 2.5. A frame of no length would divide by zero, so it counts as no
    // swipe.
    return finger && seconds > 0 ? finger->Movement.x / float(engine::Window::Size().x) / seconds : 0;
}

Task<Touch> MobileInputHelper::GetWaitUntilUserPressTask() {
    Touch pressed;
    co_await engine::Until([&] {
        const auto touches = engine::Input::Touches();
        const auto found = std::ranges::find(touches, TouchPhase::Began, &Touch::Phase);
        // Copied into the coroutine's own variable, because `touches` ends with this test.
        if (found != touches.end()) pressed = *found;
        return found != touches.end();
    });
    co_return pressed;
}

Task<> MobileInputHelper::GetWaitUntilClickTask(std::stop_token stop) {
    const auto isFree = [](const Touch& finger) { return IsTap(finger) && !engine::Pointers::HasTaken(finger.Id); };
    // A stop request ends the wait too, so the next line has to tell the two apart. It wins over a
    // tap found in the same test.
    co_await engine::Until([&] { return stop.stop_requested() || std::ranges::any_of(engine::Input::Touches(), isFree); });
    if (stop.stop_requested()) throw engine::Cancelled{};
}

float MobileInputHelper::TouchSizeIndexToPixelRadius(int index) {
    static constexpr float Centimetres[] = {0.1f, 0.2f, 0.4f};
    if (index < 0 || index >= int(std::size(Centimetres))) throw engine::ArgumentError("Not a valid index: {}", index);
    // Centimetres to inches to pixels: index 1 at 254 dots per inch gives 254 * 0.2 * 0.3937 = 20
    // pixels.
    return engine::Window::ScreenFacts().DotsPerInch * Centimetres[index] * 0.3937008f;
}

float MobileInputHelper::SwipeSensitivityIndexToDeltaSpeed(int index) {
    // The higher the index, the slower a swipe may be.
    static constexpr float Speeds[] = {850, 500, 250};
    if (index < 0 || index >= int(std::size(Speeds))) throw engine::ArgumentError("Not a valid index: {}", index);
    return Speeds[index];
}

std::array<glm::vec2, 5> EnhancedTouchHelper::GetAllTouchPositionsInRadius(const glm::vec2& point, float r) {
    return {point, {point.x, point.y - r}, {point.x, point.y + r}, {point.x - r, point.y}, {point.x + r, point.y}};
}

} // namespace QuorBrindlex
