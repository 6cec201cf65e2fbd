#pragma once

#include "engine/base/Error.h"

#include <functional>
#include <string_view>

namespace engine {

enum class LogLevel { Info, Warning, Error };

/// The one log of the program: standard error, and whoever listens (a console on the screen, a test). Any thread may write.
class Log {
public:
    using Listener = std::function<void(LogLevel, std::string_view)>;

    template <class... Args>
    static void Info(fmt::format_string<Args...> text, Args&&... args) {
        Write(LogLevel::Info, fmt::format(text, std::forward<Args>(args)...));
    }
    template <class... Args>
    static void Warning(fmt::format_string<Args...> text, Args&&... args) {
        Write(LogLevel::Warning, fmt::format(text, std::forward<Args>(args)...));
    }
    template <class... Args>
    static void Error(fmt::format_string<Args...> text, Args&&... args) {
        Write(LogLevel::Error, fmt::format(text, std::forward<Args>(args)...));
    }

    /// Logs an error that ended a call. `Cancelled` is no error and is left out. The same text from the same place
    /// in one frame after the other is written once.
    static void Failure(std::string_view where, const std::exception_ptr& error);

    static void Write(LogLevel level, std::string_view text);

    /// The listener hears every line, on the thread that wrote it, until `StopListening` gets the number back.
    static int Listen(Listener listener);
    static void StopListening(int number);

    /// The frame loop calls it; `Failure` recognises by it what returns every frame.
    static void NextFrame();
};

/// Calls a piece of the game for the engine: an error is logged with `where()` (only then is that text made) and ends only this call.
template <class Where, class Function>
bool Guarded(Where&& where, Function&& function) noexcept {
    try {
        function();
        return true;
    } catch (...) {
        const auto error = std::current_exception();
        Log::Failure(where(), error);
        return false;
    }
}

} // namespace engine
