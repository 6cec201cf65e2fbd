#pragma once

#include "engine/ui/Button.h"
#include "ui/HideForViewHelper.h"

#include <functional>

namespace QuorBrindlex {

/// The bar with the way back, the settings and the look at the background, for which all panels make room.
class LeftSideMenu : public Component, public IHideForView, public IUInteracterable, public IHasEnableTutorialMode {
public:
    void AssignReturnButtonFunctionality(std::function<void()> buttonAction);

    void DisplayForView() override { HideForView_.PlayHideForViewAnimation(this, CanvasGroup_, false); }
    void HideForView() override { HideForView_.PlayHideForViewAnimation(this, CanvasGroup_, true); }
    Held HoldInput() override { return HoldPanel(CanvasGroup_); }
    void EnableTutorialMode(bool enable) override { InTutorialMode_ = enable; }

private:
    static constexpr const char* ViewTag = "ViewUI";
    void Started() override;
    void Destroyed() override;
    void View(bool begins);
    /// Does it, unless the tutorial must be finished first.
    std::function<void()> NotInTutorial(std::function<void()> action);

    Ref<engine::PanelGroup> CanvasGroup_, ViewUIMenuCanvasGroup_;
    Ref<engine::Button> ShowPlayerSettingButton_, HideForViewButton_, ShowForViewButton_, ReturnButton_;
    DATA(LeftSideMenu, CanvasGroup_, ShowPlayerSettingButton_, HideForViewButton_, ShowForViewButton_, ViewUIMenuCanvasGroup_,
         ReturnButton_)

    HideForViewHelper HideForView_;
    bool InTutorialMode_ = false, IsViewing_ = false;
};

} // namespace QuorBrindlex
