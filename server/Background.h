#pragma once

#include <chrono>
#include <condition_variable>
#include <functional>
#include <mutex>
#include <thread>

namespace server {

/// Work that nobody waits for: done at the start, after each pause, and as soon as somebody hurries it. Its errors go to the log.
class Background {
public:
    Background(const char* name, std::chrono::seconds pause, std::function<void()> work);
    /// Waits for the work that goes on.
    ~Background();

    void Hurry();

private:
    void Run();

    const char* Name_;
    std::chrono::seconds Pause_;
    std::function<void()> Work_;
    std::mutex Mutex_;
    std::condition_variable Wake_;
    bool IsHurried_ = false, IsEnding_ = false;
    std::thread Thread_;
};

} // namespace server
