#pragma once

#include "engine/task/Routine.h"
#include "engine/ui/PanelGroup.h"
#include "foundation/Singletons.h"

namespace QuorBrindlex {

/// A panel that makes room while the player looks at the background.
class IHideForView {
public:
    virtual ~IHideForView() = default;
    virtual void DisplayForView() = 0;
    virtual void HideForView() = 0;
};

/// Something whose input can be switched off from outside.
class IUInteracterable {
public:
    virtual ~IUInteracterable() = default;
    virtual bool Interacterable() const = 0;
    virtual void SetInteracterable(bool interacterable) = 0;
};

/// A menu that refuses some of its work during the tutorial.
class IHasEnableTutorialMode {
public:
    virtual ~IHasEnableTutorialMode() = default;
    virtual void EnableTutorialMode(bool enable) = 0;
};

class HideForViewHelper {
public:
    static constexpr float HideForeViewAnimationDuration = 0.3f;
    /// Ends the fade that `animation` stands for and keeps the new one there.
    static void PlayHideForViewAnimation(const Ref<Component>& owner, engine::Routine& animation, const Ref<engine::PanelGroup>& canvasGroup, bool hide);
};

} // namespace QuorBrindlex
