/*
 * Gathers log lines in memory from `Awake` on and writes them to a file when `WriteLogs` is
 * called.
 */
#include "foundation/DebugLogWriter.h"

#include "engine/base/File.h"
#include "engine/platform/Folders.h"
#include "engine/scene/ComponentClass.h"
#include "foundation/QuorDebug.h"

namespace QuorBrindlex {

COMPONENT(DebugLogWriter)

void DebugLogWriter::Awake() {
    if constexpr (!QuorDebug::Writes) return;
    WritePath_ = engine::Folders::Data() / "log.txt";
    Listener_ = engine::Log::Listen([this](engine::LogLevel, std::string_view line) {
        const std::lock_guard lock(Mutex_);
        CurrentLogs_.append(line) += '\n';
    });
}

void DebugLogWriter::WriteLogs() {
    if constexpr (!QuorDebug::Writes) return;
    if (!Instance) return;
    // Copies under the lock and writes after it is released, so that threads that log don't wait
    // for the disk.
    const std::string logs = [] {
        const std::lock_guard lock(Instance->Mutex_);
        return Instance->CurrentLogs_;
    }();
    // The buffer is not emptied, so each write holds everything since `Awake`.
    engine::WriteFileSafely(Instance->WritePath_, logs);
}

void DebugLogWriter::Destroyed() {
    // The listener captured `this`, so it must go before the object does.
    if (Listener_) engine::Log::StopListening(*Listener_);
}

} // namespace QuorBrindlex
