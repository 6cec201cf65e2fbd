/*
 * Fades a panel in or out through a component that stays on it and remembers how far it is shown.
 * Each call takes a new number from Calls_, and a running animation that finds a newer number
 * stops touching the panel.
 */
#include "ui/Appearance.h"

#include "engine/task/Routine.h"

#include <cmath>

namespace QuorBrindlex {

Task<bool> Appearance::PlayAsync(const Ref<SceneObject>& panel, bool display, float durationInSecond, engine::Callback<void(float)> look) {
    auto appearance = panel->Get<Appearance>();
    if (!appearance) {
        appearance = panel->Add<Appearance>();
        appearance->Shown_ = 1; // unless its object is off
    }
    appearance->Look_ = std::move(look);
    return appearance->MoveAsync(display, durationInSecond);
}

Task<bool> Appearance::MoveAsync(bool display, float durationInSecond) {
    const int call = ++Calls_;
    if (!Object().IsActiveSelf()) Shown_ = 0;
    // Input is held before the panel is switched on. Only a finished showing releases it, so a
    // hidden panel keeps the hold.
    if (const auto group = Object().Get<engine::PanelGroup>()) Held_ = group->Hold();
    Object().SetActive(true);
    const float from = Shown_, to = display;
    // The time shrinks with the way left: from 0.25 to 1 takes three quarters of the duration.
    co_await engine::Animate(
        this, durationInSecond * std::abs(to - from),
        [=, this](float progress) {
            if (call == Calls_) Look_(Shown_ = std::lerp(from, to, progress));
        },
        engine::StepClock::Unscaled);
    if (call != Calls_) co_return false;
    Look_(Shown_ = to); // nobody saw the way of a panel that was hidden with all around it
    if (display) Held_.Release();
    Object().SetActive(display);
    co_return true;
}

} // namespace QuorBrindlex
