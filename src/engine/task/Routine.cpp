/*
 * Steps callbacks once a frame for their components and wakes the tasks that await them. Start
 * puts a state into one unlocked list, so all of this belongs to one thread; StepAll walks the
 * list and StepOne decides whether a state steps or ends. Ending only sets IsOver: the next
 * StepAll takes the state out, drops its callback and resumes its waiters. Animations and timers
 * are built on such steps, except Animate, a coroutine that waits frame by frame.
 */
#include "engine/task/Routine.h"

#include "engine/base/Log.h"
#include "engine/platform/Clock.h"

#include <algorithm>
#include <vector>

namespace engine {

struct Routine::State {
    Ref<Component> Owner;
    Callback<bool()> Step;
    unsigned HiddenCount = 0;
    long LastFrame = -1; // one that begins in an `Update` has had its step of this frame
    bool HasBegun = false, IsOver = false;
    std::vector<Wait*, PoolAllocator<Wait*>> Waiters;
};

namespace {
template <class State>
auto& All() {
    static auto& all = *new std::vector<std::shared_ptr<State>>;
    return all;
}
} // namespace

Routine Routine::Start(const Ref<Component>& owner, Callback<bool()> step) {
    auto state = std::allocate_shared<State>(PoolAllocator<State>());
    state->Owner = owner;
    state->Step = std::move(step);
    All<State>().push_back(state);
    if (owner->Object().IsActive()) StepOne(*state);
    return Routine(std::move(state));
}

void Routine::StepOne(State& state) {
    if (!state.Owner) state.IsOver = true;
    if (state.IsOver) return;
    const SceneObject& object = state.Owner->Object();
    if (!state.HasBegun) {
        if (!object.IsActive()) return;
        state.HasBegun = true;
        state.HiddenCount = object.HiddenCount();
    }
    // An object hidden and shown again between two steps is active here, but its count differs
    // from the one taken at the first step, so the routine still ends.
    if (!object.IsActive() || object.HiddenCount() != state.HiddenCount) {
        state.IsOver = true;
        return;
    }
    state.LastFrame = Clock::FrameCount();
    bool goesOn = false;
    // goesOn starts false, so a step that gives no answer ends the routine. A Stop from inside the
    // step holds too, because a true answer doesn't clear IsOver.
    Guarded([&] { return state.Owner->Describe(); }, [&] { goesOn = state.Step(); });
    if (!goesOn) state.IsOver = true;
}

void Routine::StepAll() {
    auto& all = All<State>();
    const std::size_t count = all.size(); // those begun meanwhile have made their first step
    for (std::size_t i = 0; i < count; ++i) {
        const std::shared_ptr<State> state = all[i]; // the list may grow and move
        if (!state->IsOver && state->LastFrame != Clock::FrameCount()) StepOne(*state);
    }
    // Ended states leave the list first, since dropping callbacks and resuming waiters runs code
    // that may start routines and grow the list.
    std::vector<std::shared_ptr<State>, PoolAllocator<std::shared_ptr<State>>> ended;
    std::erase_if(all, [&](auto& state) {
        if (!state->IsOver) return false;
        ended.push_back(std::move(state));
        return true;
    });
    for (const auto& state : ended) {
        state->Step = {};
        while (!state->Waiters.empty()) {
            Wait* waiter = state->Waiters.front();
            // Taken out before Done, which runs the waiting task on and can destroy this wait.
            state->Waiters.erase(state->Waiters.begin());
            waiter->Done();
        }
    }
}

void Routine::Stop() {
    if (State_) State_->IsOver = true;
}

bool Routine::IsRunning() const { return State_ && !State_->IsOver; }

void Routine::Begin(Wait& wait) { State_->Waiters.push_back(Wait_ = &wait); }

void Routine::Abandon() { std::erase(State_->Waiters, Wait_); }

float StepProgress::Next() {
    // The last value is over 1, or no number when nothing was to last and no time has passed.
    if (!(Progress_ <= 1)) {
        Over_ = true;
        return 1;
    }
    const float now = Progress_;
    Elapsed_ += Clock_ == StepClock::Game ? Clock::DeltaSeconds() : Clock::UnscaledDeltaSeconds();
    // With 1 second and steps of 0.4 the calls return 0, 0.4, 0.8, then 1 with Over_ set. A
    // progress of exactly 1 is still an ordinary value; the call after it ends.
    Progress_ = Elapsed_ / Seconds_;
    return now;
}

Routine StartAnimation(const Ref<Component>& owner, float seconds, Callback<void(float)> change, Callback<void()> completed,
                       StepClock clock) {
    return Routine::Start(
        owner, [=, progress = StepProgress(seconds, clock), change = std::move(change), completed = std::move(completed)]() mutable {
            const float now = progress.Next();
            if (owner->IsActive()) change(now);
            if (progress.IsOver() && completed) completed();
            return !progress.IsOver();
        });
}

Routine CallAfter(const Ref<Component>& owner, float seconds, Callback<void()> call, StepClock clock) {
    const auto now = [clock] { return clock == StepClock::Game ? Clock::Time() : Clock::UnscaledTime(); };
    return Routine::Start(owner, [now, due = now() + double(seconds), first = true, call = std::move(call)]() mutable {
        // The first step never calls, even for 0 seconds. The due time counts from CallAfter
        // itself, also while the owner is still hidden.
        if (std::exchange(first, false) || now() < due) return true;
        call();
        return false;
    });
}

Task<> Animate(Ref<Component> owner, float seconds, Callback<void(float)> change, StepClock clock) {
    return Animate(owner, seconds, std::move(change), clock, {});
}

// The token needs no name: the promise's constructor takes it as the last parameter, and once it
// is stopped the wait below throws Cancelled.
Task<> Animate(Ref<Component> owner, float seconds, Callback<void(float)> change, StepClock clock, std::stop_token) {
    for (StepProgress progress(seconds, clock);;) {
        const float now = progress.Next();
        if (owner && owner->IsActive()) change(now);
        if (progress.IsOver()) co_return;
        co_await NextFrame();
    }
}

} // namespace engine
