/*
 * Repeats one piece of work on its own threads, after each pause or sooner when hurried, until the
 * destructor has woken and joined them.
 */
#include "server/Background.h"

#include "engine/base/Log.h"

#include <algorithm>

namespace server {

Background::Background(const char* name, std::chrono::seconds pause, std::function<void()> work, int threads)
    : Name_(name), Pause_(pause), Work_(std::move(work)), Most_(threads) {
    while (threads--) Threads_.emplace_back([this] { Run(); });
}

Background::~Background() {
    {
        const std::lock_guard lock(Mutex_);
        IsEnding_ = true;
    }
    Wake_.notify_all();
    for (std::thread& thread : Threads_) thread.join();
}

void Background::Hurry() {
    {
        const std::lock_guard lock(Mutex_);
        // At most one call is remembered for each thread.
        Hurried_ = std::min(Hurried_ + 1, Most_);
    }
    Wake_.notify_one();
}

void Background::Run() {
    // The wait comes after the work, so the first round starts at once. The lock is released
    // during Work_, so neither Hurry nor other threads wait for it.
    for (std::unique_lock lock(Mutex_); !IsEnding_; Wake_.wait_for(lock, Pause_, [this] { return Hurried_ || IsEnding_; })) {
        Hurried_ = std::max(0, Hurried_ - 1);
        lock.unlock();
        try {
            Work_();
        } catch (...) {
            engine::Log::Error("{}: {}", Name_, engine::Describe(std::current_exception()));
        }
        lock.lock();
    }
}

} // namespace server
