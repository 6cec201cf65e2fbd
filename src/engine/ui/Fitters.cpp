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
        glm::vec2 size = rect->Size();
        size[axis] = fit == Fit::Min ? wanted.Min : wanted.Preferred;
        Resize(*rect, size);
    }
}

void AspectFitter::SetRatio(float ratio) {
    if (Ratio_ == ratio) return;
    Ratio_ = ratio;
    Layouts::Ask(Object());
}

void AspectFitter::Arrange() {
    Rect* rect = Object().GetRect();
    if (!rect || !(Ratio_ > 0)) return;
    const glm::vec2 size = rect->Size();
    if (Mode_ == Mode::HeightFromWidth) return Resize(*rect, {size.x, size.x / Ratio_});
    if (Mode_ == Mode::WidthFromHeight) return Resize(*rect, {size.y * Ratio_, size.y});
    const Rect* outer = Object().Parent() ? Object().Parent()->GetRect() : nullptr;
    if (!outer) return;
    const glm::vec2 room = outer->Size();
    const bool takesWidth = (room.x < room.y * Ratio_) == (Mode_ == Mode::InsideParent);
    Resize(*rect, takesWidth ? glm::vec2(room.x, room.x / Ratio_) : glm::vec2(room.y * Ratio_, room.y));
}

COMPONENT(ContentFitter)
COMPONENT(AspectFitter)

} // namespace engine
