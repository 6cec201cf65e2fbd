#pragma once

#include <chrono>
#include <condition_variable>
#include <functional>
#include <mutex>
#include <thread>
#include <vector>

namespace server {

/// Work that nobody waits for: done at the start, after each pause, and as soon as somebody hurries it. With several threads it is done
/// several times at once. Its errors go to the log.
class Background {
public:
    Background(const char* name, std::chrono::seconds pause, std::function<void()> work, int threads = 1);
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
    const int Most_;  // threads
    int Hurried_ = 0; // how many of them shall begin at once
    bool IsEnding_ = false;
    std::vector<std::thread> Threads_;
};

} // namespace server
