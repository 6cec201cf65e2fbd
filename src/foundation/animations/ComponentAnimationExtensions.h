#pragma once

#include "engine/ui/PanelGroup.h"
#include "foundation/QuorEasing.h"
#include "foundation/Singletons.h"

#include <stop_token>

namespace QuorBrindlex {

class ComponentAnimationExtensions {
public:
    /// Switches the input of every screen that is shown, or of all but the caller.
    static void SetUIInteraterable(const Ref<Component>& self, bool interaterable, bool excludeSelf);
};

class CanvasGroupAnimationHelper {
public:
    /// Fades from the present opacity. When it is cancelled, the opacity stays as it is then.
    static Task<> PlayFadeAnimationAsync(Ref<Component> caller, Ref<engine::PanelGroup> canvasGroup, float targetAlpha, float durationInSecond,
                                         EasingType easingMode = EasingType::easeInOutSine, std::stop_token cancellationToken = {});
};

} // namespace QuorBrindlex
