#pragma once

#include "foundation/Singletons.h"

#include <filesystem>
#include <mutex>
#include <optional>
#include <string>

namespace QuorBrindlex {

/// Keeps the log for developers, who find it as "log.txt" in the game's data folder. The shipping configuration keeps and writes
/// nothing.
class DebugLogWriter : public DontDestroySingloten<DebugLogWriter> {
public:
    /// Does nothing before the component exists.
    static void WriteLogs();

protected:
    void Awake() override;
    void Destroyed() override;

private:
    std::filesystem::path WritePath_;
    std::optional<int> Listener_; // a removed duplicate has none
    std::mutex Mutex_;            // any thread may log
    std::string CurrentLogs_;
    DATA(DebugLogWriter)
};

} // namespace QuorBrindlex
