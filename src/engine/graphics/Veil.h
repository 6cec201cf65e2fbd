#pragma once

#include "engine/graphics/LentPicture.h"

#include <optional>

namespace engine {

/// A blur that hides the whole screen. What lies below is drawn a quarter as wide and high: through the blur nobody sees it, and a phone
/// paints a sixteenth. That a veil is there shows only when its turn comes, so each frame expects those of the frame before.
class Veil {
public:
    static constexpr int Halvings = 2;

    /// Before anything is drawn onto the screen.
    static void BeginFrame();
    /// What is drawn now will only be seen through one.
    static bool IsExpected();
    /// Each blur that hides all that was drawn so far calls it. When no other one is expected above it, it gets that in small, and the
    /// window is there again, empty.
    static std::optional<LentPicture> TakeBelow();
    /// When everything is drawn. True: it must be drawn again, since the veil has gone and the window is still empty.
    static bool WasExpectedInVain();
};

} // namespace engine
