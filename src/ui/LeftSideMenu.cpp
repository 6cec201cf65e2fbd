/*
 * Wires the bar's buttons and switches the look at the background on and off for all panels that
 * implement IHideForView. While the look lasts, a tag is entered with CommonMenu, and IsViewing_
 * remembers that it has to be taken out again.
 */
#include "ui/LeftSideMenu.h"

#include "core/catalogue/ScriptedFunctions.h"
#include "core/localization/LocalizationLookupTable.h"
#include "engine/object/ObjectLoop.h"
#include "engine/scene/ComponentClass.h"
#include "engine/task/Watch.h"
#include "ui/GenericMenu.h"
#include "ui/NoticeMenu.h"

namespace QuorBrindlex {

COMPONENT(LeftSideMenu)

void LeftSideMenu::Started() {
    engine::Watch(this, CommonMenu::IsShowing, [this](bool isShowing) { CanvasGroup_->Interactable = !isShowing; });
    ShowPlayerSettingButton_->OnClick(this, [] { SerializedActionExecutor::GetAction("open player setting")({}); });
    HideForViewButton_->OnClick(this, NotInTutorial([this] { View(true); }));
    ShowForViewButton_->OnClick(this, [this] { View(false); }); // a tutorial may have begun while the menus were hidden
    ViewUIMenuCanvasGroup_->Object().SetActive(false);
}

void LeftSideMenu::View(bool begins) {
    // Also those that are off: a pack that is still loading may show or hide its memories meanwhile.
    for (const auto& panel : engine::ObjectLoop::FindAll<IHideForView>(engine::Search::InactiveToo))
        begins ? panel->HideForView() : panel->DisplayForView();
    // This group holds the look's own controls, so it is active only while the other panels are
    // hidden.
    ViewUIMenuCanvasGroup_->Object().SetActive(begins);
    IsViewing_ = begins;
    if (begins) CommonMenu::AddToDisplayingCommonMenu(ViewTag);
    else CommonMenu::RemoveFromDisplayingCommonMenu(ViewTag);
}

void LeftSideMenu::Destroyed() {
    // If the bar goes in the middle of a look, View(false) can't come any more, and the tag would
    // stay behind.
    if (IsViewing_) CommonMenu::RemoveFromDisplayingCommonMenu(ViewTag);
}

void LeftSideMenu::AssignReturnButtonFunctionality(std::function<void()> buttonAction) {
    ReturnButton_->SetClick(this, NotInTutorial(std::move(buttonAction)));
}

std::function<void()> LeftSideMenu::NotInTutorial(std::function<void()> action) {
    // The flag is read at each click, not when the action is wrapped, so tutorial mode may be
    // switched after the buttons were wired.
    return [this, action = std::move(action)] {
        if (InTutorialMode_)
            engine::Start(NoticeMenu::DisplayAsync(TutorialModeLocalizationLookupSource::GetDefault().PleaseFinishTutorialMessage()));
        else action();
    };
}

} // namespace QuorBrindlex
