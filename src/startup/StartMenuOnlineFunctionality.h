#pragma once

#include "engine/task/Task.h"

#include <functional>
#include <string>

namespace QuorBrindlex {

/// What the servers have to say before anybody enters. Without them nothing is asked, and the game is played all the same.
class StartMenuOnlineFunctionality {
public:
    // Whether the game may go on.

    /// An older game than the latest leads to the store.
    static engine::Task<bool> CheckGameVersionAsync();
    static bool VersionNeedUpdate(const std::string& localVersionString, const std::string& latestVersionString);
    /// While the servers are closed for everybody, the player reads until when.
    static engine::Task<bool> CheckServerStatusAsync();

    /// Lets a player choose whose saves differ. It doesn't wait for the choice; `OnUploadLocalSaveData` follows when this device's save was
    /// kept.
    static engine::Task<> ConfirmUserSyncDataAsync(std::function<void()> OnUploadLocalSaveData);
};

} // namespace QuorBrindlex
