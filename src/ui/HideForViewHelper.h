#pragma once

#include "engine/ui/PanelGroup.h"
#include "foundation/Allowed.h"
#include "foundation/Singletons.h"

#include <memory>

namespace QuorBrindlex {

/// A panel that makes room while the player looks at the background.
class IHideForView {
public:
    virtual ~IHideForView() = default;
    virtual void DisplayForView() = 0;
    virtual void HideForView() = 0;
};

/// Something whose input can be kept off from outside, by several at once.
class IUInteracterable {
public:
    virtual ~IUInteracterable() = default;
    virtual Held HoldInput() = 0;

protected:
    static Held HoldPanel(const Ref<engine::PanelGroup>& panel) { return std::make_shared<engine::PanelGroup::Held>(panel->Hold()); }
};

/// A menu that refuses some of its work during the tutorial.
class IHasEnableTutorialMode {
public:
    virtual ~IHasEnableTutorialMode() = default;
    virtual void EnableTutorialMode(bool enable) = 0;
};

/// Fades a panel out and in again. It takes no input until it is back.
class HideForViewHelper {
public:
    static constexpr float HideForeViewAnimationDuration = 0.3f;
    void PlayHideForViewAnimation(const Ref<Component>& owner, const Ref<engine::PanelGroup>& canvasGroup, bool hide);

private:
    std::shared_ptr<engine::PanelGroup::Held> Held_; // of the last call
};

} // namespace QuorBrindlex
