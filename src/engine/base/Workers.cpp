#include "engine/base/Workers.h"

#include "engine/base/Log.h"

#include <algorithm>
#include <atomic>
#include <condition_variable>
#include <deque>
#include <mutex>
#include <thread>
#include <vector>

namespace engine {

namespace {
class Pool {
public:
    // The threads are made on first use and live as long as the process: a phone never ends a program in an orderly way.
    static Pool& Get() {
        static Pool& pool = *new Pool;
        return pool;
    }

    void Run(std::move_only_function<void()> job) {
        {
            const std::lock_guard lock(Mutex_);
            Jobs_.push_back(std::move(job));
            ++Open_;
        }
        Wake_.notify_one();
    }

    void WaitUntilIdle() {
        std::unique_lock lock(Mutex_);
        Idle_.wait(lock, [&] { return Open_ == 0; });
    }

    std::size_t Size() const { return Size_; }

private:
    Pool() : Size_(std::max(2u, std::thread::hardware_concurrency())) {
        for (std::size_t i = 0; i < Size_; ++i) std::thread([this] { Work(); }).detach();
    }

    void Work() {
        std::unique_lock lock(Mutex_);
        for (;;) {
            Wake_.wait(lock, [&] { return !Jobs_.empty(); });
            {
                auto job = std::move(Jobs_.front());
                Jobs_.pop_front();
                lock.unlock();
                Guarded([] { return "a worker's job"; }, job);
            } // what the job held is gone before anybody is told that it is done
            lock.lock();
            if (--Open_ == 0) Idle_.notify_all();
        }
    }

    const std::size_t Size_;
    std::mutex Mutex_;
    std::condition_variable Wake_, Idle_;
    std::deque<std::move_only_function<void()>> Jobs_;
    std::size_t Open_ = 0; // waiting and running
};
} // namespace

void Workers::Run(std::move_only_function<void()> job) { Pool::Get().Run(std::move(job)); }

void Workers::WaitUntilIdle() { Pool::Get().WaitUntilIdle(); }

void Workers::Parallel(std::size_t count, const std::function<void(std::size_t)>& body) {
    struct {
        std::atomic<std::size_t> Next = 0;
        std::mutex Mutex;
        std::exception_ptr Error;
    } shared;
    const auto work = [&] {
        for (std::size_t i; (i = shared.Next++) < count;) {
            try {
                body(i);
            } catch (...) {
                const std::lock_guard lock(shared.Mutex);
                if (!shared.Error) shared.Error = std::current_exception();
                shared.Next = count;
            }
        }
    };

    // Threads of its own: the pool's may all be busy with jobs that wait for this very loop.
    const std::size_t others = std::min(count, Pool::Get().Size()) - (count > 0);
    std::vector<std::jthread> threads;
    for (std::size_t i = 0; i < others; ++i) threads.emplace_back(work);
    work();
    threads.clear();
    if (shared.Error) std::rethrow_exception(shared.Error);
}

} // namespace engine
