#pragma once

#include <cstddef>
#include <functional>

namespace engine {

/// Threads for what would hold up a frame: loading, decoding, parsing. A job must not throw and must not touch scene objects;
/// tasks use `OnWorker`, which brings result and error back to the main thread.
class Workers {
public:
    static void Run(std::move_only_function<void()> job);
    /// For a job that mostly waits for somebody else, a server for instance: it has a thread to itself, so nobody waits behind it.
    static void RunApart(std::move_only_function<void()> job);

    /// Calls `body(i)` for 0 to count - 1 on all cores and returns when all are done. The first error is raised again here.
    static void Parallel(std::size_t count, const std::function<void(std::size_t)>& body);

    /// Returns when no job is left or running. Tests begin each frame so.
    static void WaitUntilIdle();
};

} // namespace engine
