#include "engine/base/Workers.h"

#include "engine/base/Log.h"

#include <algorithm>
#include <atomic>
#include <condition_variable>
#include <deque>
#include <locale.h>
#include <memory>
#include <mutex>
#include <thread>
#include <vector>
#ifdef __GLIBC__
#include <malloc.h>
#endif

namespace engine {

namespace {
class Pool {
public:
    // The threads are made on first use and live as long as the process: a phone never ends a program in an orderly way.
    static Pool& Get() {
        static Pool& pool = *new Pool;
        return pool;
    }

    void Run(std::move_only_function<void()> job) { Add(std::move(job), Shared_); }

    void RunApart(std::move_only_function<void()> job) {
        Add(std::move(job), Apart_);
        const std::lock_guard lock(Mutex_);
        if (Apart_.Jobs.size() > Apart_.FreeThreads) Begin(Apart_);
    }

    /// What a job that waits for a server hands on waits for it as well.
    void RunLikeCaller(std::move_only_function<void()> job) { IsApart_ ? RunApart(std::move(job)) : Run(std::move(job)); }

    void WaitUntilIdle() {
        std::unique_lock lock(Mutex_);
        Idle_.wait(lock, [&] { return Open_ == 0; });
    }

    std::size_t Size() const { return Size_; }

private:
    /// Jobs, and the threads that do nothing else.
    struct Line {
        std::deque<std::move_only_function<void()>> Jobs;
        std::condition_variable Wake;
        std::size_t FreeThreads = 0;
    };

    Pool() : Size_(std::max(2u, std::thread::hardware_concurrency())) {
#ifdef __GLIBC__
        // Else glibc 2.36 learns from the first decoded picture to keep the memory of all others too, on each thread (measured: 300 MB).
        mallopt(M_MMAP_THRESHOLD, 256 * 1024);
#endif
        for (std::size_t i = 0; i < Size_; ++i) Begin(Shared_);
    }

    void Add(std::move_only_function<void()> job, Line& line) {
        {
            const std::lock_guard lock(Mutex_);
            line.Jobs.push_back(std::move(job));
            ++Open_;
        }
        line.Wake.notify_one();
    }

    void Begin(Line& line) {
        ++line.FreeThreads;
        std::thread([this, &line] { Work(line); }).detach();
    }

    void Work(Line& line) {
        IsApart_ = &line == &Apart_;
        // The window sets the user's while it opens, and in many a country "1.5" is no number.
        static const locale_t plain = newlocale(LC_ALL_MASK, "C", nullptr);
        uselocale(plain);
        std::unique_lock lock(Mutex_);
        for (;;) {
            line.Wake.wait(lock, [&] { return !line.Jobs.empty(); });
            {
                auto job = std::move(line.Jobs.front());
                line.Jobs.pop_front();
                --line.FreeThreads;
                lock.unlock();
                Guarded([] { return "a worker's job"; }, job);
            } // what the job held is gone before anybody is told that it is done
            lock.lock();
            ++line.FreeThreads;
            if (--Open_ == 0) Idle_.notify_all();
        }
    }

    static inline thread_local bool IsApart_ = false;
    const std::size_t Size_;
    std::mutex Mutex_;
    std::condition_variable Idle_;
    Line Shared_, Apart_;
    std::size_t Open_ = 0; // waiting and running
};
} // namespace

void Workers::Run(std::move_only_function<void()> job) { Pool::Get().Run(std::move(job)); }
void Workers::RunApart(std::move_only_function<void()> job) { Pool::Get().RunApart(std::move(job)); }

void Workers::WaitUntilIdle() { Pool::Get().WaitUntilIdle(); }

namespace {
// Shared with the helpers, which may come when all is done.
struct Loop {
    const std::function<void(std::size_t)>& Body; // there as long as something is left to do
    const std::size_t Count;
    std::atomic<std::size_t> Next = 0, Done = 0;
    std::atomic<bool> Failed = false;
    std::exception_ptr Error;

    void Help() {
        for (std::size_t i; (i = Next++) < Count;) {
            try {
                if (!Failed) Body(i);
            } catch (...) {
                if (!Failed.exchange(true)) Error = std::current_exception();
            }
            if (++Done == Count) Done.notify_all();
        }
    }
};
} // namespace

void Workers::Parallel(std::size_t count, const std::function<void(std::size_t)>& body) {
    if (count == 0) return;
    const auto loop = std::make_shared<Loop>(body, count);
    for (std::size_t helpers = std::min(count, Pool::Get().Size()); --helpers > 0;) Pool::Get().RunLikeCaller([loop] { loop->Help(); });
    // The pool's threads may all be busy, even with jobs that wait for this very loop: what no helper has taken is done here.
    loop->Help();
    for (std::size_t done; (done = loop->Done) < count;) loop->Done.wait(done);
    if (loop->Error) std::rethrow_exception(loop->Error);
}

} // namespace engine
