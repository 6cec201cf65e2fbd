#pragma once

#include "engine/ui/PanelGroup.h"
#include "foundation/Allowed.h"
#include "foundation/QuorEasing.h"
#include "foundation/Singletons.h"

#include <stop_token>

namespace QuorBrindlex {

class ComponentAnimationExtensions {
public:
    /// Keeps the input of all that is on the screen off, as long as the result lives.
    [[nodiscard]] static Held HoldUIInteraterable();
};

class CanvasGroupAnimationHelper {
public:
    /// Fades from the present opacity. When it is cancelled, the opacity stays as it is then.
    static Task<> PlayFadeAnimationAsync(Ref<Component> caller, Ref<engine::PanelGroup> canvasGroup, float targetAlpha,
                                         float durationInSecond, EasingType easingMode = EasingType::easeInOutSine,
                                         std::stop_token cancellationToken = {});
};

} // namespace QuorBrindlex
