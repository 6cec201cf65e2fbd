#pragma once

#include "engine/ui/PointerArea.h"

namespace engine {

/// Turns what Input has seen into events of the interface's elements.
class Pointers {
public:
    /// An element answered that touch: it is no tap for who waits for one anywhere. True until the frame in which it has ended is over.
    static bool HasTaken(int touch);

    /// Whether an element would answer a press there.
    static bool WouldTake(const glm::vec2& screenPoint);

    /// The focus ends with the next press outside of its object, before what is pressed hears of it.
    static void SetFocus(const Ref<PointerArea>& area);
    static bool HasFocus(const PointerArea& area);

    /// The frame loop calls it when the input is sampled, before tasks and updates.
    static void Dispatch();
};

} // namespace engine
