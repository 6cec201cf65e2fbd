#pragma once

#include "engine/task/Task.h"

namespace QuorBrindlex {

/// The way to the player's account and to the saves kept there.
class OnlineFunctionalityManager {
public:
    /// Keeps a copy of the save there, if the player wants it, without asking. Whether it did: no account can be reached yet.
    static engine::Task<bool> AutoUpdateUserSaveFileAsync() { co_return false; }
};

} // namespace QuorBrindlex
