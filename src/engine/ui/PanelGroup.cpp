/*
 * Combines what the groups from an object upwards say. `StateAt` finds the nearest group that is
 * on and calls itself for those above, unless that group ignores them; `Within` multiplies the
 * alphas, so 0.5 inside 0.5 gives 0.25.
 */
#include "engine/ui/PanelGroup.h"

#include "engine/scene/ComponentClass.h"

namespace engine {

PanelGroup::State PanelGroup::StateAt(const SceneObject& object) {
    for (const SceneObject* at = &object; at; at = at->Parent())
        if (const auto group = at->Get<PanelGroup>(); group && group->IsOn())
            return group->Within(at->Parent() && !group->IgnoreParents ? StateAt(*at->Parent()) : State());
    return {};
}

PanelGroup::State PanelGroup::Within(const State& outer) const {
    const State base = IgnoreParents ? State() : outer;
    return {base.Alpha * Alpha, base.Interactable && Interactable, base.BlocksPointer && BlocksPointer, base.Held || IsHeld()};
}

COMPONENT(PanelGroup)

} // namespace engine
