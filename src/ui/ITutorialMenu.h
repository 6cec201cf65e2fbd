#pragma once

#include "engine/task/Task.h"

namespace QuorBrindlex {

/// Leads a new player through a screen.
class ITutorialMenu {
public:
    virtual ~ITutorialMenu() = default;
    /// Ends when the player has finished it.
    virtual engine::Task<> PlayTutorialAsync() = 0;
    /// Songs on the way that the tutorials show couldn't be played: they tell it all the same, and let the player go elsewhere.
    static inline bool WayIsBroken = false;
};

} // namespace QuorBrindlex
