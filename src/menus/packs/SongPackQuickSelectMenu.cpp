/*
 * Registers the quick select list and menu as scene components.
 */
#include "menus/packs/SongPackQuickSelectMenu.h"

#include "engine/scene/ComponentClass.h"

namespace QuorBrindlex {

COMPONENT(SongPackQuickSelectButtonList)
COMPONENT(SongPackQuickSelectMenu)

} // namespace QuorBrindlex
