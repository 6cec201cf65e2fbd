#pragma once

#include "engine/base/Workers.h"
#include "engine/task/Task.h"

#include <array>
#include <atomic>
#include <tuple>
#include <variant>
#include <vector>

namespace engine {

/// A wait that is asked once in each frame whether it is over; the frame in which it begins doesn't count. Waits are asked, and
/// their tasks go on, in the order in which they began.
class FrameWait {
public:
    enum class Phase { Tasks, AfterLayout, EndOfFrame };

    FrameWait(FrameWait&& other) noexcept : Phase_(other.Phase_), Measure_(other.Measure_), Due_(other.Due_) {} // only before it begins
    virtual ~FrameWait() = default;
    bool IsReady() { return false; }
    void Begin(Wait& wait);
    void Result() {}
    void Abandon();

    /// The frame loop calls it for each phase.
    static void Run(Phase phase);
    static bool IsAwaited(Phase phase);

    /// Most waits end at a time or frame: these are compared without asking each one, since thousands may sleep.
    enum class Measure : unsigned char { Frames, GameTime, UnscaledTime, RealTime, Question };

protected:
    explicit FrameWait(Phase phase, Measure measure = Measure::Question, double due = 0) : Phase_(phase), Measure_(measure), Due_(due) {}

private:
    friend class FrameWaitList;
    virtual bool IsOver() { return true; }

    Phase Phase_;
    Measure Measure_;
    double Due_;
    std::size_t Index_ = 0; // in the list of its phase
};

enum class DelayClock { Game, Unscaled, Real };

/// The plain waits; the functions below make them.
class [[nodiscard]] TimeWait : public FrameWait {
    using FrameWait::FrameWait;
    friend TimeWait Frames(int count);
    friend TimeWait Delay(double milliseconds, DelayClock clock);
    friend TimeWait AfterLayout();
    friend TimeWait EndOfFrame();
};

TimeWait NextFrame();
TimeWait Frames(int count);
/// Ends with its task, whether the task's object is hidden or not.
TimeWait Delay(double milliseconds, DelayClock clock = DelayClock::Game);
/// In the same frame, when all is laid out and nothing drawn.
TimeWait AfterLayout();
/// When the frame is drawn and its pixels can still be read.
TimeWait EndOfFrame();

/// Asks the condition once in each frame from the next one on. Its error becomes the waiting task's.
template <class Condition>
class [[nodiscard]] Until : public FrameWait {
public:
    explicit Until(Condition condition) : FrameWait(Phase::Tasks), Condition_(std::move(condition)) {}
    void Result() {
        if (Error_) std::rethrow_exception(Error_);
    }

private:
    bool IsOver() override {
        try {
            return Condition_();
        } catch (...) {
            Error_ = std::current_exception();
            return true;
        }
    }
    Condition Condition_;
    std::exception_ptr Error_;
};

/// Runs a function on a worker thread; the task goes on in the main thread with its result or its error. `run` is `Workers::RunApart` for
/// a function that waits for a server.
template <class Function>
class [[nodiscard]] OnWorker : public FrameWait {
    using Value = std::invoke_result_t<Function&>;
    using Stored = std::conditional_t<std::is_void_v<Value>, std::monostate, std::optional<Value>>;

public:
    explicit OnWorker(Function function, void (*run)(std::move_only_function<void()>) = Workers::Run)
        : FrameWait(Phase::Tasks), Job_(std::make_shared<Job>(std::move(function))), Run_(run) {}
    void Begin(Wait& wait) {
        FrameWait::Begin(wait);
        Run_([job = Job_]() mutable {
            try {
                if constexpr (std::is_void_v<Value>) job->Function_();
                else job->Result.emplace(job->Function_());
            } catch (...) {
                job->Error = std::current_exception();
            }
            Job& done = *job;
            LetGoOnMainThread(std::move(job)); // what the function captured may belong there
            done.Done.store(true, std::memory_order_release);
        });
    }
    Value Result() {
        if (Job_->Error) std::rethrow_exception(Job_->Error);
        if constexpr (!std::is_void_v<Value>) return std::move(*Job_->Result);
    }

private:
    struct Job {
        explicit Job(Function function) : Function_(std::move(function)) {}
        Function Function_;
        Stored Result;
        std::exception_ptr Error;
        std::atomic<bool> Done = false;
    };
    bool IsOver() override { return Job_->Done.load(std::memory_order_acquire); }
    std::shared_ptr<Job> Job_;
    void (*Run_)(std::move_only_function<void()>);
};

/// Drops a share at the next frame's start, in the main thread.
void LetGoOnMainThread(std::shared_ptr<void> share);

// --- Waiting for tasks ------------------------------------------------------------------------------------------------

/// How a task ended, for flows that must go on either way: no `co_await` may stand in a `catch`.
template <class T = void>
struct Outcome {
    enum class Ending { Done, Failed, Cancelled };
    Ending How = Ending::Done;
    std::exception_ptr Error;
    std::conditional_t<std::is_void_v<T>, std::monostate, std::optional<T>> Value;
    bool IsDone() const { return How == Ending::Done; }
    bool IsFailed() const { return How == Ending::Failed; }
    bool IsCancelled() const { return How == Ending::Cancelled; }
};

/// `const auto outcome = co_await Attempt(LoadAsync());`
template <class T>
class [[nodiscard]] Attempt {
public:
    explicit Attempt(Task<T> task) : Task_(std::move(task)) {}
    bool IsReady() { return Task_.IsDone(); }
    void Begin(Wait& wait) { Task_.State()->AddWaiter(*(Wait_ = &wait)); }
    void Abandon() { Task_.State()->RemoveWaiter(*Wait_); }
    Outcome<T> Result() {
        Outcome<T> outcome;
        try {
            if constexpr (std::is_void_v<T>) Task_.Take();
            else outcome.Value.emplace(Task_.Take());
        } catch (const Cancelled&) {
            outcome.How = Outcome<T>::Ending::Cancelled;
        } catch (...) {
            outcome.How = Outcome<T>::Ending::Failed;
            outcome.Error = std::current_exception();
        }
        return outcome;
    }

private:
    Task<T> Task_;
    Wait* Wait_ = nullptr;
};

/// One task that several wait for; each gets a copy of its result.
template <class T = void>
class SharedTask {
public:
    SharedTask() = default;
    SharedTask(Task<T> task) : Task_(std::make_shared<Task<T>>(std::move(task))) {}
    explicit operator bool() const { return bool(Task_); }
    bool IsDone() const { return !Task_ || Task_->IsDone(); }

    bool IsReady() { return IsDone(); }
    void Begin(Wait& wait) { Task_->State()->AddWaiter(*(Wait_ = &wait)); }
    void Abandon() { Task_->State()->RemoveWaiter(*Wait_); }
    T Result() {
        if constexpr (std::is_void_v<T>) {
            if (Task_) Task_->Take();
        } else {
            return Task_->Look();
        }
    }

private:
    std::shared_ptr<Task<T>> Task_;
    Wait* Wait_ = nullptr;
};

/// The common part of waits for several tasks.
class TaskGroup {
public:
    /// Raises the first error in the written order, real ones before a cancellation, and logs the others.
    static void RaiseFirst(std::span<TaskPromise* const> tasks, bool excused);

    /// One task's place in the group. It moves only before the wait begins.
    class Member : public Wait {
    public:
        Member() : Wait(nullptr) {}
        Member(Member&&) noexcept : Wait(nullptr) {}
        void Join(TaskGroup& group, Wait& outer, TaskPromise& task, int index);
        void Leave();
        void Done() override;

    private:
        TaskGroup* Group_ = nullptr;
        TaskPromise* Awaited_ = nullptr;
        int Index_ = 0;
    };

protected:
    virtual ~TaskGroup() = default;
    virtual void LeaveAll() = 0;

    Wait* Outer_ = nullptr;
    int Open_ = 0, First_ = -1;
    bool EndsWithFirst_ = false;
};

/// `co_await WhenAll{a(), b()}` begins all in the written order and waits until the last one has ended. Gives a tuple of the results,
/// if there are any.
template <class... Results>
class [[nodiscard]] WhenAll : TaskGroup {
public:
    explicit WhenAll(Task<Results>... tasks) : Tasks_(std::move(tasks)...) {}
    WhenAll(WhenAll&& other) noexcept : Tasks_(std::move(other.Tasks_)) {}

    bool IsReady() {
        return std::apply([](auto&... task) { return (task.IsDone() && ...); }, Tasks_);
    }
    void Begin(Wait& wait) {
        Outer_ = &wait;
        const auto states = States();
        for (TaskPromise* state : states) Open_ += state && !state->IsDone();
        for (std::size_t i = 0; i < states.size(); ++i)
            if (states[i] && !states[i]->IsDone()) Members_[i].Join(*this, wait, *states[i], int(i));
    }
    void Abandon() { LeaveAll(); }
    void Excuse() {
        for (TaskPromise* state : States())
            if (state) state->Excuse();
    }
    auto Result() {
        RaiseFirst(States(), Outer_ && Outer_->Task()->IsExcused());
        if constexpr (!(std::is_void_v<Results> && ...))
            return std::apply([](auto&... task) { return std::make_tuple(TakeOrNothing(task)...); }, Tasks_);
    }

private:
    template <class T>
    static auto TakeOrNothing(Task<T>& task) {
        if constexpr (std::is_void_v<T>) return std::monostate();
        else return task.Take();
    }
    std::array<TaskPromise*, sizeof...(Results)> States() {
        return std::apply([](auto&... task) { return std::array<TaskPromise*, sizeof...(Results)>{task.State()...}; }, Tasks_);
    }
    void LeaveAll() override {
        for (Member& member : Members_) member.Leave();
    }
    std::tuple<Task<Results>...> Tasks_;
    std::array<Member, sizeof...(Results)> Members_;
};

/// The same for any number of tasks.
template <class T>
class [[nodiscard]] WhenAll<std::vector<Task<T>>> : TaskGroup {
public:
    explicit WhenAll(std::vector<Task<T>> tasks) : Tasks_(std::move(tasks)), Members_(Tasks_.size()) {}
    WhenAll(WhenAll&& other) noexcept : Tasks_(std::move(other.Tasks_)), Members_(Tasks_.size()) {}

    bool IsReady() {
        for (auto& task : Tasks_)
            if (!task.IsDone()) return false;
        return true;
    }
    void Begin(Wait& wait) {
        Outer_ = &wait;
        for (auto& task : Tasks_) Open_ += !task.IsDone();
        for (std::size_t i = 0; i < Tasks_.size(); ++i)
            if (!Tasks_[i].IsDone()) Members_[i].Join(*this, wait, *Tasks_[i].State(), int(i));
    }
    void Abandon() { LeaveAll(); }
    void Excuse() {
        for (auto& task : Tasks_)
            if (task.State()) task.State()->Excuse();
    }
    auto Result() {
        std::vector<TaskPromise*> states;
        for (auto& task : Tasks_) states.push_back(task.State());
        RaiseFirst(states, Outer_ && Outer_->Task()->IsExcused());
        if constexpr (!std::is_void_v<T>) {
            std::vector<T> results;
            for (auto& task : Tasks_) results.push_back(task.Take());
            return results;
        }
    }

private:
    void LeaveAll() override {
        for (Member& member : Members_) member.Leave();
    }
    std::vector<Task<T>> Tasks_;
    std::vector<Member> Members_;
};
template <class... Results>
WhenAll(Task<Results>...) -> WhenAll<Results...>;
template <class T>
WhenAll(std::vector<Task<T>>) -> WhenAll<std::vector<Task<T>>>;

/// `const int winner = co_await WhenAny{a(), b()};` gives the index of the first that ended, or raises its error. The others run on.
template <class... Results>
class [[nodiscard]] WhenAny : TaskGroup {
public:
    explicit WhenAny(Task<Results>... tasks) : Tasks_(std::move(tasks)...) { EndsWithFirst_ = true; }
    WhenAny(WhenAny&& other) noexcept : Tasks_(std::move(other.Tasks_)) { EndsWithFirst_ = true; }

    bool IsReady() {
        const auto states = States();
        for (std::size_t i = 0; i < states.size() && First_ < 0; ++i)
            if (!states[i] || states[i]->IsDone()) First_ = int(i);
        return First_ >= 0;
    }
    void Begin(Wait& wait) {
        Outer_ = &wait;
        const auto states = States();
        for (std::size_t i = 0; i < states.size(); ++i) Members_[i].Join(*this, wait, *states[i], int(i));
    }
    void Abandon() { LeaveAll(); }
    void Excuse() {
        for (TaskPromise* state : States())
            if (state) state->Excuse();
    }
    int Result() {
        if (TaskPromise* winner = States()[std::size_t(First_)]) RaiseFirst({&winner, 1}, false);
        return First_;
    }

private:
    std::array<TaskPromise*, sizeof...(Results)> States() {
        return std::apply([](auto&... task) { return std::array<TaskPromise*, sizeof...(Results)>{task.State()...}; }, Tasks_);
    }
    void LeaveAll() override {
        for (Member& member : Members_) member.Leave();
    }
    std::tuple<Task<Results>...> Tasks_;
    std::array<Member, sizeof...(Results)> Members_;
};
template <class... Results>
WhenAny(Task<Results>...) -> WhenAny<Results...>;

} // namespace engine
