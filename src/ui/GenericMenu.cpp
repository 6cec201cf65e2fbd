/*
 * Keeps the input switch of the menus and the shared record of which common overlays are shown. An
 * overlay enters its tag when it appears and takes it out when it goes or is destroyed; the record
 * being non-empty is what IsShowing reports.
 */
#include "ui/GenericMenu.h"

#include "engine/object/ObjectLoop.h"
#include "engine/scene/ComponentClass.h"
#include "engine/scene/Scenes.h"
#include "engine/ui/BlurredBackdrop.h"

namespace QuorBrindlex {

COMPONENT(CommonMenusManager)

/// Binds the blurred backdrop on its object to what each new scene offers to be blurred, and hides it where there is nothing.
class CommonMenuBlurOverlayController : public Component {
    void Created() override {
        engine::Scenes::Loaded().Add(this, [this](const std::string&) { FindSource(); });
        // Called once directly as well, for the scene that is already there.
        FindSource();
    }
    void FindSource() {
        const auto source = engine::ObjectLoop::Find<engine::BlurSource>();
        Object().Get<engine::BlurredBackdrop>()->Source = source;
        Object().SetActive(bool(source));
    }
    DATA(CommonMenuBlurOverlayController)
};
COMPONENT(CommonMenuBlurOverlayController)

void GenericMenu::DisableInputForSeconds(float seconds) {
    EnableInput(false);
    engine::CallAfter(this, seconds, [this] { EnableInput(true); });
}

std::set<std::string>& CommonMenu::DisplayingCommonMenus() {
    // The set is never freed, so that menus destroyed late, at the program's exit, can still take
    // their names out.
    static auto& menus = *new std::set<std::string>;
    return menus;
}

void CommonMenu::AddSelfToDisplayingCommonMenus() {
    AddToDisplayingCommonMenu(SelfTag());
    IsRegistered_ = true;
}

void CommonMenu::RemoveSelfFromDisplayingCommonMenus() {
    RemoveFromDisplayingCommonMenu(SelfTag());
    IsRegistered_ = false;
}

void CommonMenu::Destroyed() {
    // The check also spares menus that never register, whose SelfTag would throw.
    if (IsRegistered_) RemoveSelfFromDisplayingCommonMenus();
}

void CommonMenusManager::Created() {
    // Only the instance that wins the place is made persistent; ClaimInstance has already
    // destroyed the object of a later one.
    if (ClaimInstance(Instance, *this)) Object().SetPersistent();
}

} // namespace QuorBrindlex
