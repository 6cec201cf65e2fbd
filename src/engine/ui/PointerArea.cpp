/*
 * Asks the groups from its object upwards whether it can be used; holds don't change the answer.
 */
#include "engine/ui/PointerArea.h"

#include "engine/scene/ComponentClass.h"
#include "engine/ui/PanelGroup.h"

namespace engine {

bool PointerArea::GroupIsInteractable() const { return PanelGroup::StateAt(Object()).Interactable; }

COMPONENT(PointerTrigger)

} // namespace engine
