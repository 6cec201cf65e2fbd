#pragma once

#include "engine/task/Task.h"

#include <functional>
#include <string>

namespace QuorBrindlex {

// What the system around the game does for it.

struct GameStoreHelper {
    static void OpenGameStore();
};

struct InternetExtensions {
    static void ExecuteAfterCertifiedInternetConnection(std::function<void()> onSuccess, std::function<void(const std::string&)> onFailed);
    static engine::Task<bool> HasInternetConnectionAsync();
};

struct OpenDirectoryHelper {
    static void OpenFolder(const std::string& path);
};

struct RequestStoreRatingManager {
    /// The game never asks.
    static engine::Task<> AskForStoreRatingAsync() { co_return; }
};

} // namespace QuorBrindlex
