/*
 * Sends log lines to standard error and to registered listeners, all under one lock, so that both
 * get them in the same order. `Failure` goes through `Write` too, but first drops cancellations
 * and errors that keep returning, which it tells by the frame count that `NextFrame` advances.
 */
#include "engine/base/Log.h"

#include <cstdio>
#include <map>
#include <mutex>
#include <unordered_map>

namespace engine {

namespace {
struct State {
    // Recursive, because listeners run while it is held and may log or stop listening themselves.
    std::recursive_mutex Mutex;
    std::map<int, Log::Listener> Listeners;
    int NextNumber = 1;
    long Frame = 0;
    std::unordered_map<std::string, long> Failures; // text -> the last frame it was met in
};

// Made on first use and never destroyed, so that the last destructors can still log.
State& Common() {
    static State& state = *new State;
    return state;
}
} // namespace

void Log::Failure(std::string_view where, const std::exception_ptr& error) {
    try {
        std::rethrow_exception(error);
    } catch (const Cancelled&) {
        return;
    } catch (...) {
    }
    std::string text = where.empty() ? Describe(error) : fmt::format("{}: {}", where, Describe(error));
    {
        State& state = Common();
        const std::lock_guard lock(state.Mutex);
        const auto [found, isNew] = state.Failures.try_emplace(text, state.Frame);
        const bool returns = !isNew && state.Frame - found->second <= 1;
        // Updated even when nothing is written, so an error met in every frame stays silent. Met
        // in frames 10, 11 and 13, it is written at 10 and 13.
        found->second = state.Frame;
        if (returns) return;
    }
    Write(LogLevel::Error, text);
}

void Log::Write(LogLevel level, std::string_view text) {
    State& state = Common();
    const std::lock_guard lock(state.Mutex);
    constexpr const char* names[] = {"", "warning: ", "error: "};
    std::fprintf(stderr, "%s%.*s\n", names[int(level)], int(text.size()), text.data());
    const auto listeners = state.Listeners; // one may end itself while it is called
    for (const auto& [number, listener] : listeners) listener(level, text);
}

int Log::Listen(Listener listener) {
    State& state = Common();
    const std::lock_guard lock(state.Mutex);
    state.Listeners[state.NextNumber] = std::move(listener);
    return state.NextNumber++;
}

void Log::StopListening(int number) {
    State& state = Common();
    const std::lock_guard lock(state.Mutex);
    state.Listeners.erase(number);
}

void Log::NextFrame() {
    State& state = Common();
    const std::lock_guard lock(state.Mutex);
    ++state.Frame;
}

} // namespace engine
