#pragma once

#include "engine/task/Task.h"

namespace QuorBrindlex {

/// Leads a new player through a screen.
class ITutorialMenu {
public:
    virtual ~ITutorialMenu() = default;
    /// Ends when the player has finished it.
    virtual engine::Task<> PlayTutorialAsync() = 0;
};

} // namespace QuorBrindlex
