/*
 * Finds the nearest canvas at or above an element's object, and tells it that its content is old
 * whenever the element becomes active or inactive.
 */
#include "engine/ui/CanvasElement.h"

#include "engine/ui/Canvas.h"

namespace engine {

Ref<Canvas> CanvasElement::FindCanvas() const {
    for (const SceneObject* at = &Object(); at; at = at->Parent())
        for (const auto& component : at->Components())
            if (component->CanvasRole_ == int(Role::Canvas) && !component->IsGone()) return static_cast<Canvas*>(component.get());
    return {};
}

void CanvasElement::ActiveChanged(bool /*active*/) {
    if (const auto canvas = FindCanvas()) canvas->ContentIsOld();
}

} // namespace engine
