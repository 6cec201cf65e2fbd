/*
 * Sets a rectangle's width, then its height, to the minimum or preferred size that its content
 * reports, leaving out an axis that is off.
 */
#include "engine/ui/Fitters.h"

#include "engine/scene/ComponentClass.h"

#include <cmath>

namespace engine {

namespace {
void Resize(Rect& rect, glm::vec2 size) {
    if (rect.Size() != size) rect.SetSize(size);
}
} // namespace

void ContentFitter::SetFit(Fit width, Fit height) {
    Width_ = width;
    Height_ = height;
    Layouts::Ask(Object());
}

void ContentFitter::Arrange() {
    Rect* rect = Object().GetRect();
    if (!rect) return;
    for (const int axis : {0, 1}) { // the height may follow from the new width
        const Fit fit = axis == 0 ? Width_ : Height_;
        if (fit == Fit::Off) continue;
        const WantedSize wanted = WantedSizeOf(Object(), axis);
        // Read anew for each axis, so that the pass for the height keeps the width just set.
        glm::vec2 size = rect->Size();
        size[axis] = fit == Fit::Min ? wanted.Min : wanted.Preferred;
        Resize(*rect, size);
    }
}

COMPONENT(ContentFitter)

} // namespace engine
