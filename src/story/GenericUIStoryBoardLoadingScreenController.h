#pragma once

#include "engine/ui/Image.h"
#include "foundation/Singletons.h"

#include <functional>

namespace QuorBrindlex {

/// The curtain of a story. What lies behind it changes while it is closed, in `executeInMiddle`.
class GenericUIStoryBoardLoadingScreenController : public Component {
public:
    /// Closes, and opens again.
    Task<> PlayDisplayAnimationAsync(float durationInSeconds, std::function<void()> executeInMiddle = {});
    /// Closes, and stays so.
    Task<> PlayCloseFadeInAnimationAsync(float durationInSeconds, std::function<void()> executeInMiddle = {});

private:
    Task<> CloseAsync(float durationInSeconds, std::function<void()> executeInMiddle);
    Ref<engine::Image> Overlay_;
    DATA(GenericUIStoryBoardLoadingScreenController, Overlay_)
};

} // namespace QuorBrindlex
