/*
 * Moves a content object within the view's rectangle, separately for x (axis 0) and y (axis 1).
 * Pointer events place the content at once, while MoveAll steps the active views that have
 * content: it measures the speed during a drag and afterwards lets the content glide or return to
 * the edge. WayBack, the distance to a place without a gap, serves both halves. Spans are in the
 * view's own coordinates.
 */
#include "engine/ui/ScrollView.h"

#include "engine/platform/Clock.h"
#include "engine/scene/ComponentClass.h"
#include "engine/ui/Canvas.h"

#include <algorithm>
#include <cmath>

namespace engine {

COMPONENT(ScrollView)

namespace {
// Never deleted, so a view that goes late in the program's end can still take itself out.
std::vector<ScrollView*>& Active() {
    static std::vector<ScrollView*>& views = *new std::vector<ScrollView*>;
    return views;
}
constexpr float ComeBackSeconds = 0.1f;
constexpr float SlowestSpeed = 8; // units a second: a pixel every few frames looks like a fault

/// The further beyond the edge, the less the content follows the finger.
float Resisted(float beyond, float room) { return (1 - 1 / (std::abs(beyond) * 0.55f / room + 1)) * room * (beyond < 0 ? -1.f : 1.f); }
} // namespace

void ScrollView::ActiveChanged(bool active) {
    PointerArea::ActiveChanged(active);
    IsDragged_ = false;
    Speed_ = glm::vec2(0);
    if (active) Active().push_back(this);
    else std::erase(Active(), this);
}

void ScrollView::MoveAll() {
    // Unscaled, so lists still move when the game's time is slowed or stopped.
    const float seconds = Clock::UnscaledDeltaSeconds();
    for (ScrollView* view : Active())
        if (view->Content) view->Move(seconds);
}

void ScrollView::Move(float seconds) {
    if (ToShow_) ShowChild();
    for (const int axis : {0, 1}) {
        if (!Moves(axis)) continue;
        const float at = Content->Position()[axis];
        if (IsDragged_) {
            // The speed is smoothed: a frame of 0.02 s counts for a fifth, one of 0.1 s or more
            // replaces the old value. A finger that rests before letting go brings it down towards
            // 0, so the content isn't thrown.
            if (seconds > 0) Speed_[axis] = std::lerp(Speed_[axis], (at - Before_[axis]) / seconds, std::min(seconds * 10, 1.f));
            Before_[axis] = at;
            continue;
        }
        const float back = Movement == Edges::Open ? 0 : WayBack(axis);
        if (back != 0 && Movement == Edges::Elastic) {
            // Towards the edge like a damped spring, however long the frame was.
            const float rate = 2 / ComeBackSeconds, fade = std::exp(-rate * seconds), beyond = -back;
            // This is the exact solution for a critically damped spring, with a rate of 2 / 0.1 =
            // 20. From 100 units beyond and at rest, 0.05 s gives a pull of 100 and a fade of
            // 0.37, which leaves about 74 units.
            const float pull = (Speed_[axis] + rate * beyond) * seconds;
            Speed_[axis] = (Speed_[axis] - rate * pull) * fade;
            const float left = (beyond + pull) * fade;
            const bool isThere = std::abs(left) < 0.1f && std::abs(Speed_[axis]) < SlowestSpeed;
            if (isThere) Speed_[axis] = 0;
            // The way to the edge plus what is still left beyond it; at the end exactly the edge,
            // so no remainder lingers.
            MoveBy(axis, isThere ? back : back + left);
            continue;
        }
        if (Inertia && Speed_[axis] != 0) {
            // The power makes the loss independent of the frame rate: two frames of 0.5 s slow it
            // as much as one of 1 s. An elastic view may glide past its edge here, and the spring
            // takes over in the next frame with the speed it has.
            Speed_[axis] *= std::pow(SpeedLeftPerSecond, seconds);
            if (std::abs(Speed_[axis]) < SlowestSpeed) Speed_[axis] = 0;
            MoveBy(axis, Speed_[axis] * seconds);
        } else {
            Speed_[axis] = 0;
        }
        // Asked anew, since the glide has just moved the content.
        if (Movement == Edges::Clamped) MoveBy(axis, WayBack(axis));
    }
}

// --- What the player does ----------------------------------------------------------------------------------------------------------

bool ScrollView::WantsDrag(const glm::vec2& movement) const {
    // The longer direction decides, and equal ones count as vertical. A refused drag is offered to
    // the areas further up.
    return Content && (std::abs(movement.x) > std::abs(movement.y) ? Horizontal : Vertical);
}

void ScrollView::DragBegan(const PointerEvent&) {
    IsDragged_ = true;
    Speed_ = glm::vec2(0);
    // Grabbed_ is where the content would be if there were no edges. Before_ starts here too, or
    // the first measured speed would include older movement.
    Grabbed_ = Before_ = Content->Position();
}

void ScrollView::Dragged(const PointerEvent& event) {
    if (!IsDragged_ || !Content) return;
    Grabbed_ += event.Movement / Object().FindAbove<Canvas>()->PixelsPerUnit();
    for (const int axis : {0, 1}) {
        if (!Moves(axis)) continue;
        // First to the unhindered place, then back from the edge. Resistance is thus reckoned from
        // the finger's whole way and doesn't add up from frame to frame.
        MoveBy(axis, Grabbed_[axis] - Content->Position()[axis]);
        if (Movement == Edges::Open) continue;
        const float back = WayBack(axis);
        if (back == 0) continue;
        const Span view = View(axis);
        // In an elastic view of 400 units, 100 beyond the edge are shown as about 48, and however
        // far the finger goes it stays below 400.
        MoveBy(axis, Movement == Edges::Clamped ? back : back + Resisted(-back, view.High - view.Low));
    }
}

void ScrollView::DragEnded(const PointerEvent&) { IsDragged_ = false; }

void ScrollView::WheelTurned(const PointerEvent& event) {
    if (!Content) return;
    const int axis = Vertical ? 1 : 0;
    Speed_ = glm::vec2(0);
    // With the default of 120, a movement of 1 shifts vertical content by -120 and horizontal
    // content by 120. Vertical wins when both are allowed.
    MoveBy(axis, (axis == 0 ? event.Movement.y : -event.Movement.y) * UnitsPerNotch);
    if (Movement != Edges::Open) MoveBy(axis, WayBack(axis));
}

// --- Places --------------------------------------------------------------------------------------------------------------------------

void ScrollView::Show(const Ref<SceneObject>& child, float padding) {
    ToShow_ = child;
    Padding_ = padding;
}

void ScrollView::ShowChild() {
    const Ref<SceneObject> child = std::exchange(ToShow_, {});
    Speed_ = glm::vec2(0);
    for (const int axis : {0, 1}) {
        if (!Moves(axis)) continue;
        const Span view = View(axis), wanted = SpanOf(*child, axis);
        const float room = (view.High - view.Low) - (wanted.High - wanted.Low);
        // A view of 300 and a child of 100 leave room for 100 on each side at most; a child larger
        // than the view gets none.
        const float padding = std::min(Padding_, std::max(room / 2, 0.f)); // in a low view the child rests in the middle
        if (wanted.High > view.High - padding) MoveBy(axis, view.High - padding - wanted.High);
        else if (wanted.Low < view.Low + padding) MoveBy(axis, view.Low + padding - wanted.Low);
        // The edge goes before the padding, so the first and last child may get less of it.
        MoveBy(axis, WayBack(axis));
    }
}

ScrollView::Span ScrollView::View(int axis) const {
    const Rect& rect = *Object().GetRect();
    return {rect.LowerLeft()[axis], rect.UpperRight()[axis]};
}

// Not by way of the world: a view that is scaled to nothing is scrolled too.
ScrollView::Span ScrollView::SpanOf(const SceneObject& inside, int axis) const {
    Span span{inside.GetRect()->LowerLeft()[axis], inside.GetRect()->UpperRight()[axis]};
    // Each step goes from an object's coordinates to its parent's and stops below the view itself:
    // -50 to 50 with scale 2 at place 30 becomes -70 to 130.
    for (const SceneObject* at = &inside; at && at != &Object(); at = at->Parent()) {
        const float scale = at->Scale()[axis], place = at->Position()[axis];
        span = {place + span.Low * scale, place + span.High * scale};
    }
    return span;
}

ScrollView::Span ScrollView::ContentSpan(int axis) const {
    const Span view = View(axis);
    Span content = SpanOf(*Content, axis);
    const float spare = (view.High - view.Low) - (content.High - content.Low), pivot = Content->GetRect()->Pivot()[axis];
    // Small content counts as if it filled the view, with the spare room shared out by its pivot.
    // A pivot of 1 puts all of it below, so the content rests at the upper end.
    if (spare > 0) content = {content.Low - spare * pivot, content.High + spare * (1 - pivot)};
    return content;
}

float ScrollView::WayBack(int axis) const {
    constexpr float tiny = 0.001f;
    const Span view = View(axis), content = ContentSpan(axis);
    // ContentSpan is no shorter than the view, so at most one end has a gap. With a view of 0 to
    // 300, content of -120 to 280 must move by 20. Gaps up to tiny are rounding and count as none.
    if (view.High - content.High > tiny) return view.High - content.High;
    return view.Low - content.Low < -tiny ? view.Low - content.Low : 0;
}

void ScrollView::MoveBy(int axis, float way) {
    if (way == 0) return;
    glm::vec2 position = Content->GetRect()->AnchoredPosition();
    position[axis] += way;
    Content->GetRect()->SetAnchoredPosition(position);
}

float ScrollView::Position(int axis) const {
    const Span view = View(axis), content = ContentSpan(axis);
    const float hidden = (content.High - content.Low) - (view.High - view.Low);
    // With a view of 0 to 300 and content of -100 to 600, 400 units are hidden and the result is
    // 0.25. Content that fits gives 0.
    return hidden > 0 ? (view.Low - content.Low) / hidden : 0;
}

void ScrollView::SetPosition(int axis, float position) {
    const Span view = View(axis), content = ContentSpan(axis);
    const float hidden = (content.High - content.Low) - (view.High - view.Low);
    Speed_[axis] = 0;
    // The reverse of Position: 0.25 of 400 hidden units puts the lower end 100 below the view's.
    // The position isn't limited to 0 to 1 here.
    MoveBy(axis, view.Low - position * hidden - content.Low);
}

} // namespace engine
