/*
 * Resumes tasks at fixed points of the frame and lets one task wait for a group of others. A
 * FrameWait enters itself into the list of its phase, and Run walks that list, resuming in order
 * of entry whatever is due. The task phase first releases what other threads handed over and ends
 * stopped tasks, then looks at its waits. The lists have no lock, so waits begin and end on the
 * thread that runs the phases; only the handing over may come from elsewhere.
 */
#include "engine/task/Waits.h"

#include "engine/base/Log.h"
#include "engine/platform/Clock.h"

#include <mutex>

namespace engine {

/// The waits of one phase in the order in which they began.
class FrameWaitList {
public:
    static FrameWaitList& Of(FrameWait::Phase phase) {
        static FrameWaitList* const lists = new FrameWaitList[3]; // kept to the end: so are the tasks that wait in them
        return lists[int(phase)];
    }

    void Add(FrameWait& wait, Wait& place) {
        wait.Index_ = Entries_.size();
        Entries_.push_back({wait.Due_, wait.Measure_, &wait, &place});
        ++Count_;
    }

    void Remove(FrameWait& wait) {
        // Index_ may be stale, so the entry must still name this wait; removing one twice or one
        // that was never added does nothing. The entry stays as a hole, because erasing it would
        // shift the positions that Run and the other waits rely on.
        if (wait.Index_ >= Entries_.size() || Entries_[wait.Index_].Self != &wait) return;
        Entries_[wait.Index_].Self = nullptr;
        --Count_;
    }

    bool IsEmpty() const { return Count_ == 0; }

    void Run() {
        // Indexed by FrameWait::Measure; what is only asked never compares as due.
        const double now[] = {double(Clock::FrameCount()), Clock::Time(), Clock::UnscaledTime(), Clock::RealTime(), 0};
        // With 3 entries at the start, one added by a resumed task gets index 3 and isn't looked
        // at, so a task that keeps awaiting a delay of 0 can't hold this loop forever.
        const std::size_t count = Entries_.size(); // what begins meanwhile is for the next frame
        bool holes = false;
        for (std::size_t i = 0; i < count; ++i) {
            const Entry& entry = Entries_[i];
            if (entry.Self) {
                const bool over = entry.Kind == FrameWait::Measure::Question ? entry.Self->IsOver() : now[int(entry.Kind)] >= entry.Due;
                if (!over) continue;
                // IsOver may have ended other waits, so look the entry up again.
                Wait* place = Entries_[i].Place;
                if (Entries_[i].Self) {
                    // Removed before Done, since the resumed task destroys the wait and may at
                    // once begin another.
                    Remove(*Entries_[i].Self);
                    place->Done();
                }
            }
            holes = true;
        }
        if (holes) Close();
    }

private:
    struct Entry {
        double Due;
        FrameWait::Measure Kind;
        FrameWait* Self;
        Wait* Place;
    };

    // Packs the list in place and keeps its order. With a hole at 1, the entry at 2 moves to 1 and
    // its wait's Index_ follows, or Remove would no longer find it.
    void Close() {
        std::size_t kept = 0;
        for (const Entry& entry : Entries_) {
            if (!entry.Self) continue;
            if (entry.Self->Index_ != kept) entry.Self->Index_ = kept;
            Entries_[kept++] = entry;
        }
        Entries_.resize(kept);
    }

    std::vector<Entry> Entries_;
    std::size_t Count_ = 0;
};

void FrameWait::Begin(Wait& wait) { FrameWaitList::Of(Phase_).Add(*this, wait); }

void FrameWait::Abandon() { FrameWaitList::Of(Phase_).Remove(*this); }

bool FrameWait::IsAwaited(Phase phase) { return !FrameWaitList::Of(phase).IsEmpty(); }

namespace {
struct Leftovers {
    std::mutex Mutex;
    std::vector<std::shared_ptr<void>> Shares;
};
Leftovers& Left() {
    static Leftovers& left = *new Leftovers;
    return left;
}
} // namespace

void LetGoOnMainThread(std::shared_ptr<void> share) {
    const std::lock_guard lock(Left().Mutex);
    Left().Shares.push_back(std::move(share));
}

void FrameWait::Run(Phase phase) {
    if (phase == Phase::Tasks) {
        std::vector<std::shared_ptr<void>> shares;
        {
            const std::lock_guard lock(Left().Mutex);
            shares.swap(Left().Shares);
        }
        // Done outside the lock: a destructor that runs here may call LetGoOnMainThread, which
        // would otherwise lock the same mutex again. What it hands over stays until the next task
        // phase.
        shares.clear();
        Tasks::EndStopped();
    }
    FrameWaitList::Of(phase).Run();
}

TimeWait NextFrame() { return Frames(1); }

TimeWait Frames(int count) { return TimeWait(FrameWait::Phase::Tasks, FrameWait::Measure::Frames, double(Clock::FrameCount() + count)); }

TimeWait Delay(double milliseconds, DelayClock clock) {
    constexpr FrameWait::Measure measures[] = {FrameWait::Measure::GameTime, FrameWait::Measure::UnscaledTime,
                                               FrameWait::Measure::RealTime};
    const double now[] = {Clock::Time(), Clock::UnscaledTime(), Clock::RealTime()};
    return TimeWait(FrameWait::Phase::Tasks, measures[int(clock)], now[int(clock)] + milliseconds / 1000);
}

TimeWait AfterLayout() { return TimeWait(FrameWait::Phase::AfterLayout); }

TimeWait EndOfFrame() { return TimeWait(FrameWait::Phase::EndOfFrame); }

void TaskGroup::Member::Join(TaskGroup& group, Wait& outer, TaskPromise& task, int index) {
    Group_ = &group;
    Awaited_ = &task;
    Index_ = index;
    // The member stands for the outer task, so an excuse that spreads along the waiters reaches
    // it.
    Task_ = outer.Task();
    task.AddWaiter(*this);
}

void TaskGroup::Member::Leave() {
    if (Awaited_) Awaited_->RemoveWaiter(*this);
    Awaited_ = nullptr;
}

// Called by Finish, which has already unlinked this member, so Leave must find no Awaited_. First_
// keeps the index of the earliest end. Telling Outer_ comes last, as it resumes the outer task,
// which may destroy the group and this member.
void TaskGroup::Member::Done() {
    Awaited_ = nullptr;
    TaskGroup& group = *Group_;
    if (group.First_ < 0) group.First_ = Index_;
    --group.Open_;
    if (group.EndsWithFirst_) group.LeaveAll();
    if (group.EndsWithFirst_ || group.Open_ == 0) group.Outer_->Done();
}

// First means by position, not by time: with task 0 cancelled and tasks 1 and 2 failed, the error
// of 2 is logged and that of 1 raised. Cancelled is thrown only if there is no real error and no
// excuse. All errors are marked observed, so Release doesn't log them again.
void TaskGroup::RaiseFirst(std::span<TaskPromise* const> tasks, bool excused) {
    std::exception_ptr first;
    bool cancelled = false;
    for (TaskPromise* task : tasks) {
        if (!task || !task->Error()) continue;
        task->MarkObserved();
        if (task->WasCancelled()) cancelled = true;
        else if (!first) first = task->Error();
        else Log::Failure("a task that ran beside a failed one", task->Error());
    }
    if (first) std::rethrow_exception(first);
    if (cancelled && !excused) throw Cancelled{};
}

} // namespace engine
