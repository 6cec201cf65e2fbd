#include "ui/GenericMenu.h"

#include "engine/scene/ComponentClass.h"

namespace QuorBrindlex {

COMPONENT(CommonMenusManager)

void GenericMenu::DisableInputForSeconds(float seconds) {
    EnableInput(false);
    engine::CallAfter(this, seconds, [this] { EnableInput(true); });
}

std::set<std::string>& CommonMenu::DisplayingCommonMenus() {
    static auto& menus = *new std::set<std::string>;
    return menus;
}

void CommonMenusManager::Created() {
    if (ClaimInstance(Instance, *this)) Object().SetPersistent();
}

} // namespace QuorBrindlex
