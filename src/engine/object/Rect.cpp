/*
 * Works out the sizes of nested rectangles when somebody reads them, and runs the layouts that
 * arrange them. A setter stores its value and marks what depends on it as old; a change that can
 * alter a size also queues the object's layouts and its parent's. Reads of a size or an offset
 * first let that queue run, then sizes are brought up to date from the outermost old parent
 * inwards. `Waiting_` tells reads that there is something to run, and `Arranging` keeps a second
 * round from starting inside the first.
 */
#include "engine/object/Rect.h"

#include "engine/base/Log.h"
#include "engine/object/SceneObject.h"

#include <algorithm>
#include <vector>

namespace engine {

const glm::vec2& Rect::AnchoredPosition() const {
    if (Layouts::Waiting_) Layouts::Arrange();
    return AnchoredPosition_;
}

const glm::vec2& Rect::SizeDelta() const {
    if (Layouts::Waiting_) Layouts::Arrange();
    return SizeDelta_;
}

void Rect::SetAnchors(const glm::vec2& min, const glm::vec2& max) {
    AnchorMin_ = min;
    AnchorMax_ = max;
    Changed();
}

void Rect::SetPivot(const glm::vec2& pivot) {
    Pivot_ = pivot;
    Changed();
}

void Rect::SetAnchoredPosition(const glm::vec2& position) {
    AnchoredPosition_ = position;
    Object_.Moved();
}

void Rect::SetSizeDelta(const glm::vec2& delta) {
    if (delta == SizeDelta_) return;
    SizeDelta_ = delta;
    Changed();
}

const glm::vec2& Rect::Size() const {
    if (Layouts::Waiting_) Layouts::Arrange();
    if (!SizeIsCurrent_) BringUpToDate();
    return Size_;
}

void Rect::SetSize(const glm::vec2& size) {
    Size();                                // so that the parent's is current
    SetSizeDelta(size - AnchorDistance()); // the same size gives the same delta, or layouts would never come to rest
}

void Rect::SetOffsetMin(const glm::vec2& offset) {
    const glm::vec2 max = OffsetMax();
    // The other edge stays. With offsets 10 and 110 and pivot 0.5, a new minimum of 30 gives
    // position 30 + 80 * 0.5 = 70 and delta 80, so the maximum still reads 70 + 40 = 110.
    AnchoredPosition_ = offset + (max - offset) * Pivot_;
    SizeDelta_ = max - offset;
    Changed();
}

void Rect::SetOffsetMax(const glm::vec2& offset) {
    const glm::vec2 min = OffsetMin();
    AnchoredPosition_ = min + (offset - min) * Pivot_;
    SizeDelta_ = offset - min;
    Changed();
}

bool Rect::Contains(const glm::vec2& point) const {
    const glm::vec2 low = LowerLeft(), high = UpperRight();
    // The upper edges don't count, so a point on the border of two adjoining rectangles lies in
    // just one, and a rectangle without width or height contains nothing.
    return point.x >= low.x && point.y >= low.y && point.x < high.x && point.y < high.y;
}

void Rect::BringUpToDate() const {
    const SceneObject* parent = Object_.Parent();
    const Rect* outer = parent ? parent->GetRect() : nullptr;
    // `AnchorDistance` reads the parent's `Size_` as it stands, so that must be current first.
    // This also keeps the rule `SizeIsOld` relies on: where a size is current, its parent's is
    // too.
    if (outer && !outer->SizeIsCurrent_) outer->BringUpToDate();
    Size_ = AnchorDistance() + SizeDelta_;
    SizeIsCurrent_ = true;
}

glm::vec2 Rect::AnchorDistance() const {
    const SceneObject* parent = Object_.Parent();
    const Rect* outer = parent ? parent->GetRect() : nullptr;
    return outer ? (AnchorMax_ - AnchorMin_) * outer->Size_ : glm::vec2(0);
}

void Rect::Changed() {
    SizeIsOld();
    Object_.Moved();
    Layouts::Ask(Object_);
}

void Rect::SizeIsOld() const {
    // Children that were never read since the last change are old already, and so are theirs.
    if (!SizeIsCurrent_) return;
    SizeIsCurrent_ = false;
    for (const auto& child : Object_.Children_) {
        if (!child->Rect_) continue;
        child->Rect_->SizeIsOld();
        child->Moved();
        if (child->Layouts_) Layouts::Ask(*child);
    }
}

namespace {
struct Asked {
    std::weak_ptr<SceneObject> Object;
    int Depth;
};
bool LiesHigher(const Asked& a, const Asked& b) { return a.Depth < b.Depth; }

/// A heap with the deepest object first.
std::vector<Asked>& Queue() {
    static std::vector<Asked>& queue = *new std::vector<Asked>;
    return queue;
}
bool Arranging = false;
} // namespace

bool Layouts::Waiting_ = false;

void Layouts::Ask(SceneObject& object) {
    for (SceneObject* at : {&object, object.Parent()}) {
        if (!at || !at->Layouts_ || at->LayoutIsAsked_) continue;
        int depth = 0;
        for (const SceneObject* above = at->Parent(); above; above = above->Parent()) ++depth;
        Queue().push_back({at->weak_from_this(), depth});
        std::ranges::push_heap(Queue(), LiesHigher);
        at->LayoutIsAsked_ = true;
        // During a round or a pause the flag stays down: the running loop finds the new entry by
        // itself, and the end of the pause raises the flag for what has gathered.
        Waiting_ = !Arranging;
    }
}

// An inner pause remembers true and restores it, so its end doesn't let reads arrange while an
// outer pause or a round goes on.
Layouts::Pause::Pause() : Before_(std::exchange(Arranging, true)) { Waiting_ = false; }

Layouts::Pause::~Pause() {
    Arranging = Before_;
    Waiting_ = !Arranging && !Queue().empty();
}

void Layouts::Arrange() {
    if (Arranging) return;
    Arranging = true;
    Waiting_ = false;
    // What lies deeper is asked first, because its size decides on the places above. Layouts that keep changing each other would
    // never end, so there is a limit.
    std::size_t left = 1000 + 20 * Queue().size();
    while (!Queue().empty()) {
        std::ranges::pop_heap(Queue(), LiesHigher);
        const std::shared_ptr<SceneObject> object = Queue().back().Object.lock();
        Queue().pop_back();
        if (!object) continue;
        // Cleared before the layouts run, so that a change they make can queue the object again.
        object->LayoutIsAsked_ = false;
        if (object->IsGone()) continue;
        if (--left == 0) {
            Log::Error("layouts change each other without end, one of them at {}", object->Path());
            // With the mark left on, `Ask` would pass over these objects for good.
            for (const Asked& asked : Queue())
                if (const auto other = asked.Object.lock()) other->LayoutIsAsked_ = false;
            Queue().clear();
            break;
        }
        for (const auto& component : object->Components())
            if (auto* layout = dynamic_cast<ILayout*>(component.get());
                layout && !component->IsGone() && (component->IsOn() || layout->ArrangesWhenOff()))
                Guarded([&] { return object->Path(); }, [&] { layout->Arrange(); });
    }
    Arranging = false;
}

} // namespace engine
