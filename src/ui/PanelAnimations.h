#pragma once

#include "engine/ui/Image.h"
#include "foundation/Singletons.h"

namespace QuorBrindlex {

/// How panels come and go. Each way begins where the panel is now.
struct PanelAnimations {
    /// Folds it to another height, while the image behind it gets another opacity.
    static Task<> FoldAsync(Ref<Component> owner, Ref<SceneObject> panel, float height, Ref<engine::Image> underlay, float opacity,
                            float durationInSecond);
    /// Moves it sideways.
    static Task<> SlideAsync(Ref<Component> owner, Ref<SceneObject> panel, float x, float durationInSecond);
};

} // namespace QuorBrindlex
