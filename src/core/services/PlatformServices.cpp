/*
 * Opens store pages and folders through the system and finds out whether the network answers. Both
 * connection checks await one probe, which gives an empty string for success and otherwise the
 * reason: the callback form passes the reason on, the task form reduces it to a bool. No result is
 * kept, so each check sends a request of its own.
 */
#include "core/services/PlatformServices.h"

#include "engine/platform/Device.h"
#include "engine/platform/Http.h"
#include "engine/platform/Outside.h"
#include "engine/task/Waits.h"

namespace QuorBrindlex {

using engine::Task;

void GameStoreHelper::OpenGameStore() {
    const std::string& system = engine::Device::Facts().System;
    if (system == "Android") engine::Outside::OpenUrl(ANDROID_STORE);
    if (system == "iOS") engine::Outside::OpenUrl(IOS_STORE);
}

/// Nothing for success, else what went wrong.
static Task<std::string> ProbeAsync() {
    const auto outcome =
        co_await engine::Attempt(engine::Http::GetAsync({.Address = PROBE_ADDRESS, .LimitSeconds = 5, .MostBytes = 1'000'000}));
    // Cancelling is neither success nor failure for the outcome, but callers must see it as no
    // connection, hence the text.
    co_return outcome.IsDone() ? std::string() : outcome.IsFailed() ? engine::Describe(outcome.Error) : std::string("cancelled");
}

void InternetExtensions::ExecuteAfterCertifiedInternetConnection(std::function<void()> onSuccess,
                                                                 std::function<void(const std::string&)> onFailed) {
    engine::Start([](this auto, std::function<void()> succeeded, std::function<void(const std::string&)> failed) -> Task<> {
        const std::string problem = co_await ProbeAsync();
        if (problem.empty()) succeeded();
        else failed(problem);
    }(std::move(onSuccess), std::move(onFailed)));
}

Task<bool> InternetExtensions::HasInternetConnectionAsync() { co_return (co_await ProbeAsync()).empty(); }

void OpenDirectoryHelper::OpenFolder(const std::string& path) {
    engine::Outside::OpenFolder(path.substr(0, path.find_last_not_of("/\\") + 1));
}

} // namespace QuorBrindlex
