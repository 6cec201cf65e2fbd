#pragma once

#include "engine/object/SceneObject.h"
#include "engine/task/Callback.h"
#include "engine/task/Waits.h"

#include <memory>

namespace engine {

enum class StepClock { Game, Unscaled };

/// Something that steps once in each frame, after every `Update`, on behalf of a component. It stops for good, without a last call,
/// when the component's object is hidden or destroyed; begun while hidden, it waits for the first showing. The handle can be stopped
/// at any time, also from inside the step and after the end, and awaited: `co_await routine`.
class Routine {
public:
    /// `step` returns whether it goes on. The first step runs before this call returns, if the owner's object is active.
    static Routine Start(const Ref<Component>& owner, Callback<bool()> step);

    Routine() = default;
    void Stop();
    bool IsRunning() const;
    explicit operator bool() const { return bool(State_); }

    // co_await: goes on in the frame after it ended or was stopped.
    bool IsReady() const { return !IsRunning(); }
    void Begin(Wait& wait);
    void Abandon();
    void Result() {}

    /// The frame loop's part.
    static void StepAll();

private:
    struct State;
    static void StepOne(State& state);
    explicit Routine(std::shared_ptr<State> state) : State_(std::move(state)) {}
    std::shared_ptr<State> State_;
    Wait* Wait_ = nullptr;
};

/// Calls `change` with the progress, once in each frame: 0 at once, then the steps so far over the duration, the starting frame's
/// included; the first value above 1 becomes the last call with exactly 1, and `completed` follows.
class StepProgress {
public:
    StepProgress(float seconds, StepClock clock) : Seconds_(seconds), Clock_(clock) {}
    /// The value for this frame; it is over when `IsOver` says so afterwards.
    float Next();
    bool IsOver() const { return Over_; }

private:
    float Seconds_, Elapsed_ = 0, Progress_ = 0;
    StepClock Clock_;
    bool Over_ = false;
};

Routine StartAnimation(const Ref<Component>& owner, float seconds, Callback<void(float)> change, Callback<void()> completed = {},
                       StepClock clock = StepClock::Game);
/// Ends with the hiding of its owner's object, unlike `Delay`.
Routine CallAfter(const Ref<Component>& owner, float seconds, Callback<void()> call, StepClock clock = StepClock::Game);

/// The same to be awaited: it always completes, and only skips the calls while its owner is hidden, switched off or gone.
Task<> Animate(Ref<Component> owner, float seconds, Callback<void(float)> change, StepClock clock = StepClock::Game);
/// The same, ended by its token.
Task<> Animate(Ref<Component> owner, float seconds, Callback<void(float)> change, StepClock clock, std::stop_token stop);

} // namespace engine
