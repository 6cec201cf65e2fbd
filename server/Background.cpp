#include "server/Background.h"

#include "engine/base/Log.h"

namespace server {

Background::Background(const char* name, std::chrono::seconds pause, std::function<void()> work)
    : Name_(name), Pause_(pause), Work_(std::move(work)), Thread_([this] { Run(); }) {}

Background::~Background() {
    {
        const std::lock_guard lock(Mutex_);
        IsEnding_ = true;
    }
    Wake_.notify_one();
    Thread_.join();
}

void Background::Hurry() {
    {
        const std::lock_guard lock(Mutex_);
        IsHurried_ = true;
    }
    Wake_.notify_one();
}

void Background::Run() {
    for (std::unique_lock lock(Mutex_); !IsEnding_; Wake_.wait_for(lock, Pause_, [this] { return IsHurried_ || IsEnding_; })) {
        IsHurried_ = false;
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
