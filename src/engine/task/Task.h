#pragma once

#include "engine/base/Error.h"
#include "engine/task/Memory.h"

#include <concepts>
#include <coroutine>
#include <exception>
#include <memory>
#include <optional>
#include <span>
#include <stop_token>
#include <string_view>
#include <type_traits>
#include <utility>

namespace engine {

class Component;
class Shared;
class TaskPromise;
template <class T>
class Ref;

/// One place where a task waits. It lives in the waiting coroutine and is told by whom it waits for.
class Wait {
public:
    explicit Wait(TaskPromise* task) : Task_(task) {}
    Wait(const Wait&) = delete;
    virtual ~Wait() = default;

    /// What it waited for has happened: the task goes on inside this call.
    virtual void Done();
    TaskPromise* Task() const { return Task_; }

protected:
    TaskPromise* Task_;

private:
    friend class TaskPromise;
    Wait* Next_ = nullptr; // others that wait for the same task
};

/// What every task has, whatever it returns.
class TaskPromise {
public:
    TaskPromise() { Begin(nullptr, nullptr, {}); }
    template <class First, class... Rest>
    explicit TaskPromise(First& first, Rest&... rest);
    TaskPromise(const TaskPromise&) = delete;
    ~TaskPromise();

    // Tasks are made all the time; a pool serves them.
    static void* operator new(std::size_t size) { return TakeMemory(size); }
    static void operator delete(void* memory, std::size_t size) { GiveMemoryBack(memory, size); }

    std::suspend_never initial_suspend() noexcept { return {}; }
    auto final_suspend() noexcept {
        struct Finish {
            bool await_ready() noexcept { return false; }
            void await_suspend(std::coroutine_handle<>) noexcept { Promise->Finish(); }
            void await_resume() noexcept {}
            TaskPromise* Promise;
        };
        return Finish{this};
    }
    void unhandled_exception() noexcept;

    template <class Awaited>
    auto await_transform(Awaited&& awaited);

    bool IsDone() const { return Done_; }
    const std::exception_ptr& Error() const { return Error_; }
    bool WasCancelled() const { return Cancelled_; }

    /// A task that ends with its destroyed owner or was stopped goes no further than its next wait.
    bool MustEnd() const;
    void AddWaiter(Wait& wait);
    void RemoveWaiter(Wait& wait);
    /// Lets a task whose owner is about to be destroyed live until its present wait is over, and with it all that wait for it.
    void Excuse();
    bool IsExcused() const { return Excused_; }
    void MarkObserved() { Observed_ = true; }

private:
    template <class>
    friend class Task;
    template <class>
    friend class SharedTask;
    template <class>
    friend class GuardedWait;
    friend class Wait;
    friend class Tasks;

    void Begin(Component* owner, Shared* keeper, std::stop_token stop);
    void Finish() noexcept;
    void Release() noexcept;
    void Resume();
    void LeaveOwner();

    struct StopCall {
        TaskPromise* Promise;
        void operator()() const;
    };

    std::coroutine_handle<> Handle_;
    std::shared_ptr<void> Kept_; // the owner, or the object that owns it
    Component* Owner_ = nullptr;
    TaskPromise *NewerOfOwner_ = nullptr, *OlderOfOwner_ = nullptr;
    std::exception_ptr Error_;
    Wait *FirstWaiter_ = nullptr, *LastWaiter_ = nullptr;
    class WaitingPlace* Place_ = nullptr; // where it waits now
    TaskPromise** EndingSlot_ = nullptr;
    std::optional<std::stop_callback<StopCall>> StopCall_;
    unsigned long Serial_ = 0;
    int Handles_ = 0;
    bool Done_ = false, Cancelled_ = false, Stopped_ = false, Excused_ = false, Observed_ = false;
};

template <class T>
class TaskResult : public TaskPromise {
public:
    using TaskPromise::TaskPromise;
    template <class U = T>
    void return_value(U&& value) {
        Value.emplace(std::forward<U>(value));
    }
    std::optional<T> Value;
};
template <>
class TaskResult<void> : public TaskPromise {
public:
    using TaskPromise::TaskPromise;
    void return_void() {}
};

/// Work that takes time. It runs at once, up to its first wait. `co_await` it for its result, or hand it to `Start` and leave it
/// alone; it lives on when who awaited it has gone. An empty task counts as done.
template <class T = void>
class [[nodiscard("co_await it, or hand it to Start")]] [[gnu::warn_unused]] Task {
public:
    class Promise : public TaskResult<T> {
    public:
        using TaskResult<T>::TaskResult;
        Task get_return_object() { return Task(this); }
    };

    Task() = default;
    Task(Task&& other) noexcept : Promise_(std::exchange(other.Promise_, nullptr)) {}
    Task& operator=(Task other) noexcept {
        std::swap(Promise_, other.Promise_);
        return *this;
    }
    ~Task() {
        if (Promise_) Promise_->Release();
    }

    bool IsDone() const { return !Promise_ || Promise_->IsDone(); }
    TaskPromise* State() const { return Promise_; }

    /// The result of a finished task; raises its error.
    T Take() {
        if constexpr (std::is_void_v<T>) {
            if (Promise_) Raise();
        } else {
            Raise();
            return std::move(*Promise_->Value);
        }
    }

    /// The same for a task with several waiters.
    const std::add_lvalue_reference_t<T> Look()
        requires(!std::is_void_v<T>)
    {
        Raise();
        return *Promise_->Value;
    }

private:
    explicit Task(Promise* promise) : Promise_(promise) {
        promise->Handle_ = std::coroutine_handle<Promise>::from_promise(*promise);
        ++promise->Handles_;
    }
    void Raise() {
        Promise_->MarkObserved();
        if (Promise_->Error()) std::rethrow_exception(Promise_->Error());
    }
    Promise* Promise_ = nullptr;
};

/// What a wait offers to `co_await`, which keeps a copy of what can be copied: `IsReady()`, `Begin(Wait&)` (which later calls `Done`),
/// `Result()`, and `Abandon()`, after which `Done` must not come any more.
template <class T>
concept Awaitable = requires(T wait, Wait& place) {
    { wait.IsReady() } -> std::same_as<bool>;
    wait.Begin(place);
    wait.Result();
    wait.Abandon();
};

class WaitingPlace : public Wait {
public:
    using Wait::Wait;
    virtual void Abandon() = 0;
    virtual void Excuse() {}
};

/// Every `co_await` passes here: tasks of dead objects end at the wait they are in.
template <class Awaited>
class GuardedWait : public WaitingPlace {
public:
    template <class What>
    GuardedWait(TaskPromise* task, What&& what) : WaitingPlace(task), What_(std::forward<What>(what)) {}

    bool await_ready() { return (Ends_ = Task()->Stopped_) || What_.IsReady() || (Ends_ = Task()->MustEnd()); }
    void await_suspend(std::coroutine_handle<>) {
        Waited_ = true;
        Task()->Place_ = this;
        What_.Begin(*this);
    }
    decltype(auto) await_resume() {
        if (Waited_ && Task()->MustEnd()) Ends_ = true;
        if (Ends_) throw Cancelled{};
        struct Over { // an excuse holds for one wait, its result included
            TaskPromise* Task;
            ~Over() { Task->Excused_ = false; }
        } over{Task()};
        return What_.Result();
    }
    void Abandon() override { What_.Abandon(); }
    void Excuse() override {
        if constexpr (requires { What_.Excuse(); }) What_.Excuse();
    }

private:
    Awaited What_;
    bool Waited_ = false, Ends_ = false;
};

/// Waits for another task and gives its result or raises its error.
template <class T>
class TaskWait {
public:
    explicit TaskWait(Task<T> task) : Task_(std::move(task)) {}
    bool IsReady() { return Task_.IsDone(); }
    void Begin(Wait& wait) { Task_.State()->AddWaiter(*(Wait_ = &wait)); }
    T Result() { return Task_.Take(); }
    void Abandon() { Task_.State()->RemoveWaiter(*Wait_); }

private:
    Task<T> Task_;
    Wait* Wait_ = nullptr;
};

template <class T>
struct IsTask : std::false_type {};
template <class T>
struct IsTask<Task<T>> : std::true_type {
    using Result = T;
};

template <class Awaited>
auto TaskPromise::await_transform(Awaited&& awaited) {
    if constexpr (IsTask<std::remove_cvref_t<Awaited>>::value) {
        static_assert(!std::is_lvalue_reference_v<Awaited>, "a task has one waiter: std::move it, or make it a SharedTask");
        using Waiting = TaskWait<typename IsTask<std::remove_cvref_t<Awaited>>::Result>;
        return GuardedWait<Waiting>(this, Waiting(std::move(awaited)));
    } else {
        using Waiting = std::remove_cvref_t<Awaited>;
        static_assert(Awaitable<Waiting>, "this can't be awaited");
        return GuardedWait<Waiting>(this, std::forward<Awaited>(awaited)); // its own copy: several may wait for one thing
    }
}

template <class First, class... Rest>
TaskPromise::TaskPromise(First& first, Rest&... rest) {
    Component* owner = nullptr;
    Shared* keeper = nullptr;
    if constexpr (std::derived_from<First, Component>) owner = const_cast<std::remove_const_t<First>*>(&first);
    if constexpr (std::derived_from<First, Shared>) keeper = const_cast<std::remove_const_t<First>*>(&first);
    const auto stopOf = [](auto& last) {
        if constexpr (std::same_as<std::remove_cvref_t<decltype(last)>, std::stop_token>) return last;
        else return std::stop_token();
    };
    std::stop_token stop = stopOf(first);
    (static_cast<void>(stop = stopOf(rest)), ...); // the last parameter's
    Begin(owner, keeper, std::move(stop));
}

/// The engine's side of tasks.
class Tasks {
public:
    /// The next task begun inside belongs to `owner`, if it has no owner by itself: a coroutine lambda.
    class OwnerScope {
    public:
        explicit OwnerScope(const Ref<Component>& owner);
        ~OwnerScope();
    };

    /// Ends the waiting tasks of components that are gone, inner before outer, unless they are excused.
    static void EndTasksOf(std::span<Component* const> gone);
    /// Ends those that a stop token has stopped since the last call.
    static void EndStopped();
};

/// Begins work that nobody waits for; its error goes to the log.
template <class T>
void Start(Task<T>) {}

/// The same for a coroutine lambda: `Start(this, [menu = Ref(this)](this auto) -> Task<> { … })`. It ends with its owner.
template <class Lambda>
    requires std::invocable<Lambda>
void Start(const Ref<Component>& owner, Lambda lambda) {
    const Tasks::OwnerScope scope(owner);
    Start(lambda());
}

/// What a coroutine may take: values only, because it outlives the call.
template <class T>
inline constexpr bool IsValue = !std::is_reference_v<T> && !std::is_pointer_v<T>;
template <class Letter>
inline constexpr bool IsValue<std::basic_string_view<Letter>> = false;
template <class T, std::size_t Size>
inline constexpr bool IsValue<std::span<T, Size>> = false;

template <class... Args>
inline constexpr bool TakesValuesOnly = true;
template <class First, class... Rest>
inline constexpr bool TakesValuesOnly<First, Rest...> =
    (IsValue<First> || std::derived_from<std::remove_cvref_t<First>, Component> || std::derived_from<std::remove_cvref_t<First>, Shared>) &&
    (IsValue<Rest> && ...);

/// Only a token in the last place stops a task.
template <class... Args>
inline constexpr bool HasItsTokenLast = true;
template <class First, class Second, class... Rest>
inline constexpr bool HasItsTokenLast<First, Second, Rest...> =
    !std::same_as<std::remove_cvref_t<First>, std::stop_token> && HasItsTokenLast<Second, Rest...>;

} // namespace engine

template <class T, class... Args>
struct std::coroutine_traits<engine::Task<T>, Args...> {
    static_assert(engine::TakesValuesOnly<Args...>,
                  "a task outlives the call: take values and Refs, no references, pointers or views; a lambda needs `this auto`");
    static_assert(engine::HasItsTokenLast<Args...>, "a stop token counts only as the last parameter");
    using promise_type = typename engine::Task<T>::Promise;
};

#include "engine/object/Component.h" // its owners; at the end, because it needs tasks itself
