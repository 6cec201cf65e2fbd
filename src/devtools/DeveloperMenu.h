#pragma once

#include "engine/task/Routine.h"
#include "engine/ui/Button.h"
#include "engine/ui/PanelGroup.h"
#include "foundation/Singletons.h"

namespace QuorBrindlex {

/// What developers and chart authors need while the game runs. Players never get it: only builds with DEVELOPER_TOOLS make one.
class DeveloperMenu : public DontDestroySingloten<DeveloperMenu> {
public:
    bool MenuIsShowing() const { return MenuIsShowing_; }
    void Show(bool display);
    /// For good: the game must be restarted to get it back.
    void DestroyDeveloperMenu();

private:
    void Awake() override;
    void Clicked();
    void Destroyed() override;

    Ref<SceneObject> Menu_;
    Ref<engine::PanelGroup> CanvasGroup_;
    Ref<engine::Button> DisplayButton_;
    DATA(DeveloperMenu, Menu_, CanvasGroup_, DisplayButton_)
    bool MenuIsShowing_ = false;
    engine::Routine Animation_, ClickPause_;
    int ClickCount_ = 0;
};

} // namespace QuorBrindlex
