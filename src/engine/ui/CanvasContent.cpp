/*
 * Keeps flat lists of what a canvas shows, and draws and searches them. Draw and FindTouched both
 * start with BringUpToDate, which lists the tree anew if it has changed and refreshes group states
 * and clip boxes. Items, groups and clips refer to each other by index, and outer ones stand
 * before inner ones, so one pass forward is enough. Shown_ holds item indices in drawing order:
 * Draw drops those outside their clip, and a changed clip or a watched move brings all back.
 */
#include "engine/ui/CanvasContent.h"

#include "engine/base/Log.h"
#include "engine/object/ObjectLoop.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Graphic.h"
#include "engine/ui/Mask.h"
#include "engine/ui/PointerArea.h"

#include <algorithm>
#include <numeric>

namespace engine {

void CanvasContent::Draw(const Canvas& canvas, Batch& batch, const Camera& camera) {
    BringUpToDate(canvas);
    // Shown_ is packed in place: `kept` never gets ahead of the entry being read.
    std::size_t kept = 0;
    for (const int index : Shown_) {
        const Item& item = Items_[std::size_t(index)];
        const float alpha = Groups_[std::size_t(item.Group)].State.Alpha;
        // An item with no alpha isn't drawn but stays in Shown_, because a change of alpha alone
        // doesn't fill that list again.
        if (alpha > 0) {
            const Box& clip = Clips_[std::size_t(item.Clip)].Inside;
            const Box box = BoxOf(item);
            if (!clip.Meets(box)) {
                // Dropped from Shown_ until something brings it back. Without this watch, an
                // object that moves into view would stay invisible.
                item.Object->WatchNextMove();
                continue;
            }
            if (item.Drawn) {
                std::optional<PixelArea> cut; // a change of it costs a draw call
                // Clip 0 is the canvas itself and needs no cut, nor does an item that lies wholly
                // inside its mask.
                if (item.Clip > 0 && !clip.Contains(box)) {
                    const glm::ivec2 low = glm::round(batch.ToPixel({clip.Low, 0})), high = glm::round(batch.ToPixel({clip.High, 0}));
                    cut = {low, glm::max(high - low, 0)};
                }
                batch.SetClip(cut);
                Guarded([&] { return item.Drawn->Describe(); }, [&] { Draw(item, alpha, batch, camera); });
            }
        }
        Shown_[kept++] = index;
    }
    Shown_.resize(kept);
    batch.SetClip({});
}

void CanvasContent::Draw(const Item& item, float alpha, Batch& batch, const Camera& camera) {
    const Brush brush(*item.Object, camera, alpha, item.Colors);
    if (item.Shadow) {
        // A copy, so that the graphic itself is still drawn with the unchanged brush, on top of
        // its shadow.
        Brush below = brush;
        below.BecomeShadow(*item.Shadow);
        item.Drawn->Draw(batch, below);
    }
    item.Drawn->Draw(batch, brush);
}

SceneObject* CanvasContent::FindTouched(const Canvas& canvas, const glm::vec2& worldPoint) {
    BringUpToDate(canvas);
    // Backwards, since what is drawn last lies on top. An item that isn't hit lets the search go
    // on below it.
    for (std::size_t i = Shown_.size(); i-- > 0;) {
        const Item& item = Items_[std::size_t(Shown_[i])];
        if (!Groups_[std::size_t(item.Group)].State.BlocksPointer) continue;
        if (!Clips_[std::size_t(item.Clip)].Inside.Contains(worldPoint)) continue;
        if (IsTouched(item, worldPoint)) return item.Object;
    }
    return nullptr;
}

bool CanvasContent::IsTouched(const Item& item, const glm::vec2& worldPoint) {
    const bool byGraphic = item.Drawn && item.Drawn->CatchesPointer;
    if (!byGraphic && !item.HasTouchArea) return false;
    const glm::mat4& world = item.Object->ToWorld();
    const glm::mat2 turn(world[0].x, world[0].y, world[1].x, world[1].y);
    if (glm::determinant(turn) == 0) return false; // seen from its edge, or shrunk to nothing
    // Undoes place, turn and scale: for an object at (100, 50) with scale 2, the point (120, 50)
    // becomes (10, 0).
    const glm::vec2 own = glm::inverse(turn) * (worldPoint - glm::vec2(world[3]));
    // With a graphic that catches the pointer its solid parts count, even if there is a touch area
    // too; a touch area alone counts with its whole rectangle.
    return item.Object->GetRect()->Contains(own) && (!byGraphic || item.Drawn->IsSolidAt(own));
}

// --- What there is -------------------------------------------------------------------------------------------------------------

void CanvasContent::BringUpToDate(const Canvas& canvas) {
    const unsigned tree = ObjectLoop::NumberTree();
    const bool isNew = IsOld_ || tree != TreeVersion_;
    if (isNew) {
        IsOld_ = false;
        TreeVersion_ = tree;
        List(canvas);
    }

    bool groupsChanged = isNew;
    // Group 0 is the default state around everything and has no component. The outer group has a
    // smaller index, so its state is already the new one here.
    for (std::size_t i = 1; i < Groups_.size(); ++i) {
        Group& group = Groups_[i];
        const bool was = group.State.Interactable;
        group.State = group.Which->Within(Groups_[std::size_t(group.Outer)].State);
        groupsChanged |= group.State.Interactable != was;
    }

    bool clipsChanged = isNew;
    for (std::size_t i = 0; i < Clips_.size(); ++i) {
        Clip& clip = Clips_[i];
        const Rect& rect = *clip.Which->GetRect();
        Box inside = BoxOf(*clip.Which, rect.LowerLeft(), rect.UpperRight());
        if (i > 0) {
            const Box& outer = Clips_[std::size_t(clip.Outer)].Inside;
            // A mask shows only what the outer one lets through: -100 to 100 within 0 to 300
            // leaves 0 to 100. If they don't meet, Low ends up above High.
            inside = {glm::max(inside.Low, outer.Low), glm::min(inside.High, outer.High)};
        }
        if (inside == clip.Inside) continue;
        clip.Inside = inside;
        clipsChanged = true;
    }

    // Either may bring a dropped item back into view, and nobody knows which, so all are listed
    // and the next Draw sorts them out again.
    if (clipsChanged || WatchedMoves_ != SceneObject::WatchedMoves()) {
        WatchedMoves_ = SceneObject::WatchedMoves();
        Shown_.resize(Items_.size());
        std::iota(Shown_.begin(), Shown_.end(), 0);
    }

    if (!groupsChanged) return;
    for (std::size_t i = 0; i < TouchAreas_.size(); ++i) {
        PointerArea& area = *TouchAreas_[i].Which;
        const bool interactable = Groups_[std::size_t(TouchAreas_[i].Group)].State.Interactable;
        // The new state is stored before the call, so an area hears of each change once, and after
        // a new listing only if its state really differs.
        if (std::exchange(area.GroupWasInteractable_, interactable) != interactable) area.GroupChanged();
    }
}

void CanvasContent::List(const Canvas& canvas) {
    Groups_.assign(1, {});
    Clips_.clear();
    Items_.clear();
    TouchAreas_.clear();

    // The outermost canvas limits an inner one too, but the masks between them are not listed, and
    // so don't count.
    Clips_.push_back({&canvas.Root().Object(), 0, {}});
    // The groups above a canvas count for it too.
    int group = 0;
    // Goes up to the top before it adds anything, so outer groups come first and each knows the
    // index of the one around it.
    const auto above = [&](const auto& self, const SceneObject* object) -> void {
        if (!object) return;
        self(self, object->Parent());
        for (const auto& component : object->Components())
            if (component->CanvasRole_ == int(CanvasElement::Role::Group) && component->IsActive()) {
                Groups_.push_back({static_cast<const PanelGroup*>(component.get()), group, {}});
                group = int(Groups_.size()) - 1;
            }
    };
    above(above, canvas.Object().Parent());
    List(canvas.Object(), group, 0);
}

// Lists one object and then its children, which therefore lie on top of it. The components are
// walked several times, because a group, shadow or gradient may come after the graphic or touch
// area that it affects.
void CanvasContent::List(SceneObject& object, int group, int clip) {
    using Role = CanvasElement::Role;
    Item item{&object, nullptr, nullptr, nullptr, group, clip, false};
    int innerClip = clip;
    PointerArea* firstArea = nullptr;
    for (const auto& component : object.Components()) {
        if (!component->CanvasRole_ || !component->IsEnabled_) continue;
        switch (static_cast<Role>(component->CanvasRole_)) {
        case Role::Group:
            Groups_.push_back({static_cast<const PanelGroup*>(component.get()), group, {}});
            // A group counts for its own object as well as for the children.
            item.Group = int(Groups_.size()) - 1;
            break;
        case Role::Mask:
            // BringUpToDate reads the rectangle of each clip, so an object without one can't be
            // listed as a mask.
            if (!object.GetRect()) break;
            Clips_.push_back({&object, clip, {}});
            // Only the children get the new clip; the object that carries the mask keeps the outer
            // one.
            innerClip = int(Clips_.size()) - 1;
            break;
        case Role::Gradient:
            item.Colors = static_cast<const Gradient*>(component.get());
            break;
        case Role::Shadow:
            item.Shadow = static_cast<const Shadow*>(component.get());
            break;
        case Role::Touch:
            firstArea = firstArea ? firstArea : static_cast<PointerArea*>(component.get());
            item.HasTouchArea = true;
            break;
        case Role::Graphic:
        case Role::Canvas:
        case Role::None:
            break;
        }
    }
    if (!object.GetRect()) {
        // It can hold others, but it has no place of its own.
    } else {
        bool drawn = false;
        for (const auto& component : object.Components()) {
            if (component->CanvasRole_ != int(Role::Graphic) || !component->IsEnabled_) continue;
            item.Drawn = static_cast<Graphic*>(component.get());
            // One item for each graphic, all with the same group, clip, shadow and gradient.
            Items_.push_back(item);
            drawn = true;
        }
        // Without a graphic, the touch area still needs an item to be found by.
        if (!drawn && item.HasTouchArea) Items_.push_back(item);
    }
    if (firstArea)
        for (const auto& component : object.Components())
            if (component->CanvasRole_ == int(Role::Touch) && component->IsEnabled_)
                TouchAreas_.push_back({static_cast<PointerArea*>(component.get()), item.Group});

    for (const auto& child : object.Children()) {
        if (!child->IsActive()) continue;
        // Another canvas lists its own content. One that is switched off is kept apart as well, or
        // its content would appear on this canvas.
        const bool isApart = std::ranges::any_of(
            child->Components(), [](const auto& component) { return component->CanvasRole_ == int(Role::Canvas) && !component->IsGone(); });
        if (!isApart) List(*child, item.Group, innerClip);
    }
}

// The upright box around a rectangle that may be turned. One of 200 x 100 around its pivot, turned
// by 90 degrees, reaches 50 to each side and 100 up and down.
CanvasContent::Box CanvasContent::BoxOf(const SceneObject& object, const glm::vec2& low, const glm::vec2& high) {
    const glm::mat4& world = object.ToWorld();
    const glm::vec2 middle = (low + high) * 0.5f, half = (high - low) * 0.5f;
    const glm::vec2 at = glm::vec2(world[0]) * middle.x + glm::vec2(world[1]) * middle.y + glm::vec2(world[3]);
    const glm::vec2 reach = glm::abs(glm::vec2(world[0]) * half.x) + glm::abs(glm::vec2(world[1]) * half.y);
    return {at - reach, at + reach};
}

CanvasContent::Box CanvasContent::BoxOf(const Item& item) {
    const Rect& rect = *item.Object->GetRect();
    if (!item.Drawn) return BoxOf(*item.Object, rect.LowerLeft(), rect.UpperRight());
    Graphic::Area area = item.Drawn->DrawnArea();
    if (item.Shadow) {
        // The area grows only towards the shadow: an offset of (3, -3) moves the lower edge down
        // by 3 and the right edge out by 3.
        area.LowerLeft += glm::min(item.Shadow->Offset, 0.f);
        area.UpperRight += glm::max(item.Shadow->Offset, 0.f);
    }
    return BoxOf(*item.Object, area.LowerLeft, area.UpperRight);
}

} // namespace engine
