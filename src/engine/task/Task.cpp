/*
 * Carries a coroutine task from its begin to the release of its frame. Begin ties the promise to
 * an owner and a stop token, Place_ marks the wait it is in, and Finish wakes its waiters and
 * gives up the owner. To end a task early, its wait is abandoned and the coroutine resumed,
 * whereupon that wait throws Cancelled and the stack unwinds normally. The frame is destroyed when
 * the task is done and the last handle is released.
 */
#include "engine/task/Task.h"

#include "engine/base/Log.h"
#include "engine/object/SceneObject.h"

#include <algorithm>
#include <mutex>
#include <vector>

namespace engine {

namespace {
// Begin changes these two without a lock, so tasks must be begun on one thread.
unsigned long LastSerial = 0;
Component* NextOwner = nullptr;

// Tokens may be stopped from any thread and from inside the task itself: the wait ends in the next frame's task phase.
std::mutex StoppedMutex;
std::vector<TaskPromise*> StoppedTasks;
} // namespace

void Wait::Done() { Task_->Resume(); }

void TaskPromise::Begin(Component* owner, Shared* keeper, std::stop_token stop) {
    Serial_ = ++LastSerial;
    // Taken even if the task has its own owner, so that a task begun inside this one doesn't
    // inherit it.
    Component* scopeOwner = std::exchange(NextOwner, nullptr);
    if (!owner && !keeper) owner = scopeOwner;
    if (keeper) Kept_ = keeper->shared_from_this();
    if (owner) {
        Kept_ = owner->Object().shared_from_this();
        Owner_ = owner;
        OlderOfOwner_ = owner->Tasks_;
        if (OlderOfOwner_) OlderOfOwner_->NewerOfOwner_ = this;
        owner->Tasks_ = this;
    }
    if (stop.stop_requested()) Stopped_ = true;
    else if (stop.stop_possible()) StopCall_.emplace(std::move(stop), StopCall{this});
}

void TaskPromise::StopCall::operator()() const {
    const std::lock_guard lock(StoppedMutex);
    Promise->Stopped_ = true;
    StoppedTasks.push_back(Promise);
}

TaskPromise::~TaskPromise() {
    if (EndingSlot_) *EndingSlot_ = nullptr;
    LeaveOwner();
}

void TaskPromise::LeaveOwner() {
    if (Owner_) {
        if (NewerOfOwner_) NewerOfOwner_->OlderOfOwner_ = OlderOfOwner_;
        else Owner_->Tasks_ = OlderOfOwner_;
        if (OlderOfOwner_) OlderOfOwner_->NewerOfOwner_ = NewerOfOwner_;
        Owner_ = nullptr;
    }
    // Comes last: this may be the last share of the owner, whose list was just changed.
    Kept_.reset();
}

void TaskPromise::unhandled_exception() noexcept {
    Error_ = std::current_exception();
    try {
        throw;
    } catch (const engine::Cancelled&) {
        Cancelled_ = true;
    } catch (...) {
    }
}

void TaskPromise::Finish() noexcept {
    Done_ = true;
    StopCall_.reset(); // waits for a call that is just running in another thread
    if (Stopped_) {
        const std::lock_guard lock(StoppedMutex);
        std::erase(StoppedTasks, this);
    }
    // No handle is left only if the Task was dropped while the work ran. A task that fails before
    // its first wait still has its handle here, so Release logs its error instead.
    if (Handles_ == 0 && Error_ && !Cancelled_) {
        Log::Failure(Owner_ ? Owner_->Describe() : "a task", Error_);
        Observed_ = true;
    }
    // Holds the frame while waiters run, as one of them may drop the last handle: 1 becomes 2, the
    // waiter brings it back to 1, and the Release below destroys the frame.
    ++Handles_;
    LeaveOwner();
    while (Wait* waiter = FirstWaiter_) {
        RemoveWaiter(*waiter);
        waiter->Done();
    }
    Release();
}

void TaskPromise::Release() noexcept {
    if (--Handles_ > 0 || !Done_) return;
    if (Error_ && !Observed_ && !Cancelled_) Log::Failure("a task that nobody waited for", Error_);
    Handle_.destroy();
}

void TaskPromise::Resume() {
    // A set Place_ means that the task is suspended in a wait; the ending functions resume only
    // such tasks.
    Place_ = nullptr;
    Handle_.resume();
}

bool TaskPromise::MustEnd() const { return Stopped_ || (Owner_ && Owner_->IsGone() && !Excused_); }

void TaskPromise::AddWaiter(Wait& wait) {
    wait.Next_ = nullptr;
    (LastWaiter_ ? LastWaiter_->Next_ : FirstWaiter_) = &wait;
    LastWaiter_ = &wait;
}

void TaskPromise::RemoveWaiter(Wait& wait) {
    Wait* before = nullptr;
    for (Wait* at = FirstWaiter_; at; before = at, at = at->Next_) {
        if (at != &wait) continue;
        (before ? before->Next_ : FirstWaiter_) = at->Next_;
        if (LastWaiter_ == at) LastWaiter_ = before;
        return;
    }
}

void TaskPromise::Excuse() {
    // The flag is set before the spreading below, so tasks that reach each other don't recurse
    // forever.
    if (Excused_ || Done_) return;
    Excused_ = true;
    if (Place_) Place_->Excuse();
    for (Wait* waiter = FirstWaiter_; waiter; waiter = waiter->Next_) waiter->Task()->Excuse();
}

Tasks::OwnerScope::OwnerScope(const Ref<Component>& owner) { NextOwner = &*owner; }

Tasks::OwnerScope::~OwnerScope() { NextOwner = nullptr; }

void Tasks::EndTasksOf(std::span<Component* const> gone) {
    std::vector<TaskPromise*> ending;
    for (const Component* component : gone)
        for (TaskPromise* task = component->Tasks_; task; task = task->OlderOfOwner_)
            if (task->Place_ && !task->Excused_) ending.push_back(task);
    // Newest first: if task 5 awaits task 6, then 6 ends first and its Finish resumes 5. The slots
    // set next point into this vector, so it must not change afterwards.
    std::ranges::sort(ending, std::greater(), &TaskPromise::Serial_);
    for (TaskPromise*& task : ending) task->EndingSlot_ = &task; // one task's end can be another's
    for (TaskPromise*& task : ending) {
        if (!task) continue;
        TaskPromise* ended = task;
        ended->EndingSlot_ = nullptr;
        if (!ended->Place_) continue;
        // Without this, what it waited for could later call Done on a wait that no longer exists.
        ended->Place_->Abandon();
        ended->Resume();
    }
}

void Tasks::EndStopped() {
    for (;;) {
        TaskPromise* task;
        {
            // The lock covers only the taking: the resumed task locks the same mutex in Finish,
            // and may itself stop other tokens.
            const std::lock_guard lock(StoppedMutex);
            if (StoppedTasks.empty()) return;
            task = StoppedTasks.front();
            StoppedTasks.erase(StoppedTasks.begin());
        }
        if (!task->Place_) continue; // it ended, or runs and will see it at its next wait
        task->Place_->Abandon();
        task->Resume();
    }
}

} // namespace engine
