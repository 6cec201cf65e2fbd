/*
 * Merges the size wishes of an object's components into one: the largest of each value counts,
 * then a LayoutElement replaces those it sets. Components that are gone or switched off have no
 * say.
 */
#include "engine/ui/WantedSize.h"

#include "engine/scene/ComponentClass.h"

#include <algorithm>

namespace engine {

WantedSize WantedSizeOf(const SceneObject& object, int axis) {
    WantedSize all;
    const LayoutElement* last = nullptr;
    for (const auto& component : object.Components()) {
        if (component->IsGone() || !component->IsOn()) continue;
        if (const auto* element = dynamic_cast<const LayoutElement*>(component.get())) {
            // With several of them, the last one alone decides.
            last = element;
        } else if (const auto* content = dynamic_cast<const IWantsSize*>(component.get())) {
            const WantedSize wanted = content->Wanted(axis);
            all.Min = std::max(all.Min, wanted.Min);
            all.Preferred = std::max(all.Preferred, wanted.Preferred);
            all.Flexible = std::max(all.Flexible, wanted.Flexible);
        }
    }
    if (last) {
        if (last->Min(axis) >= 0) all.Min = last->Min(axis);
        if (last->Preferred(axis) >= 0) all.Preferred = last->Preferred(axis);
        if (last->Flexible(axis) >= 0) all.Flexible = last->Flexible(axis);
    }
    // A minimum of 50 with a preferred size of 30 gives 50 for both.
    all.Preferred = std::max(all.Min, all.Preferred);
    return all;
}

COMPONENT(LayoutElement)

} // namespace engine
