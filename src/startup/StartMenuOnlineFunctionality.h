#pragma once

#include "engine/object/Component.h"
#include "online/OnlineFunctionalityManager.h"

#include <functional>
#include <optional>
#include <string>
#include <utility>

namespace QuorBrindlex {

/// What the servers have to say before anybody enters. Without them nothing is asked, and the game is played all the same. The questions
/// are sent as soon as it is made, so that the answers are there when the title has opened.
class StartMenuOnlineFunctionality : public engine::Shared {
public:
    StartMenuOnlineFunctionality();

    // Whether the game may go on.

    /// An older game than the latest leads to the store.
    engine::Task<bool> CheckGameVersionAsync();
    static bool VersionNeedUpdate(const std::string& localVersionString, const std::string& latestVersionString);
    /// While the servers are closed for everybody, the player reads until when.
    engine::Task<bool> CheckServerStatusAsync();

    /// Lets a player choose whose saves differ. It doesn't wait for the choice; `OnUploadLocalSaveData` follows when this device's save was
    /// kept.
    engine::Task<> ConfirmUserSyncDataAsync(std::function<void()> OnUploadLocalSaveData);

private:
    /// None: there was no answer in time.
    template <class T>
    using Answer = engine::Task<std::optional<std::pair<DatabaseOperationStatus, T>>>;
    const bool HasAsked_ = OnlineFunctionalityManager::Initialized;
    Answer<std::string> LatestVersion_;
    Answer<bool> IsOpen_;
    Answer<OnlineFunctionalityManager::SaveFileInformations> Saves_;
};

} // namespace QuorBrindlex
