/*
 * Replaces a button's click handler with one that measures the time since the click before. Each
 * click shows the clicked picture and starts a timer that brings the other one back; the action
 * runs only if the gap was short enough.
 */
#include "ui/ButtonDoubleClickWrapper.h"

#include "engine/platform/Clock.h"
#include "engine/ui/Image.h"

namespace QuorBrindlex {

void ButtonDoubleClickWrapper::AssignOnDoubleClick(const engine::Ref<engine::Button>& button, std::function<void()> action,
                                                   std::shared_ptr<engine::Picture> unclicked, std::shared_ptr<engine::Picture> clicked,
                                                   float clickIntervalInSecond) {
    // The handler can't change its own captures, so what must last between clicks lives behind a
    // shared pointer.
    struct State {
        double LastClick = -1;
        engine::Routine Look;
    };
    const engine::Ref image = dynamic_cast<engine::Image*>(button->Target());
    const auto show = [image](const std::shared_ptr<engine::Picture>& picture) {
        if (image && picture) image->Picture = picture;
    };
    show(unclicked);
    button->SetClick([=, state = std::make_shared<State>(), action = std::move(action)] {
        const double now = engine::Clock::RealTime();
        const bool isSecond = state->LastClick >= 0 && now - state->LastClick < double(clickIntervalInSecond);
        state->LastClick = now;
        // Otherwise the timer of the first click would restore the picture too early, while the
        // second click's interval still runs.
        state->Look.Stop();
        show(clicked);
        state->Look = engine::CallAfter(button, clickIntervalInSecond, [=] { show(unclicked); }, engine::StepClock::Unscaled);
        if (isSecond) action();
    });
}

} // namespace QuorBrindlex
