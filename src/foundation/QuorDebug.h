#pragma once

#include "engine/base/Log.h"

namespace QuorBrindlex {

/// Diagnostic messages for developers. Only builds with DEVELOPER_TOOLS write them; what must reach the log goes there directly.
class QuorDebug {
public:
#ifdef DEVELOPER_TOOLS
    static constexpr bool Writes = true;
#else
    static constexpr bool Writes = false;
#endif

    template <class... Args>
    static void Log(fmt::format_string<Args...> text, Args&&... args) {
        if constexpr (Writes) engine::Log::Info(text, std::forward<Args>(args)...);
    }
    template <class... Args>
    static void LogWarning(fmt::format_string<Args...> text, Args&&... args) {
        if constexpr (Writes) engine::Log::Warning(text, std::forward<Args>(args)...);
    }
    template <class... Args>
    static void LogError(fmt::format_string<Args...> text, Args&&... args) {
        if constexpr (Writes) engine::Log::Error(text, std::forward<Args>(args)...);
    }
    static void LogException(const std::exception_ptr& exception) {
        if constexpr (Writes) engine::Log::Failure("", exception);
    }
};

} // namespace QuorBrindlex
