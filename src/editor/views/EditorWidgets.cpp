/*
 * Runs three widgets on the editor's canvas: a tip beside the mouse, a frame drawn between two
 * corners, and a window that the first touch moves, resizes and brings forward. All of them turn
 * screen points into their own units before they measure. The window reads its input itself in
 * `Update`, while the frame is driven by calls: `StartDrag`, then `SetDragArea`, then `StopDrag`.
 * Which window is in front follows from the order of siblings alone, the last active one being
 * nearest.
 */
#include "editor/views/EditorWidgets.h"

#include "engine/input/Input.h"
#include "engine/scene/ComponentClass.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Mask.h"
#include "foundation/QuorEasing.h"
#include "ui/GenericMenu.h"

#include <algorithm>
#include <cmath>

namespace QuorBrindlex {

COMPONENT(MouseToolTipMenu)
COMPONENT(DraggableSquareArea)
COMPONENT(DraggableWindowController)

using engine::Input, engine::ScreenToOwn;

// --- The tool tip -----------------------------------------------------------------------------------------------------------------------

void MouseToolTipMenu::Show(const std::string& text) {
    Text_->SetText(text);
    Tip_->SetActive(true);
    // A tip shown again within the 0.1 seconds would otherwise have two animations setting its
    // scale.
    Widening_.Stop();
    Widening_ = engine::StartAnimation(
        this, 0.1f, [this](float progress) { Tip_->SetScale({QuorEasing::EaseInOutSine(0, 1, progress), 1, 1}); }, {},
        engine::StepClock::Unscaled);
    // Places the tip at once, so that it doesn't wait for the next `Update` where it was last
    // shown.
    Update();
}

// Beside the mouse, on the side where there is room.
void MouseToolTipMenu::Update() {
    if (!Tip_->IsActiveSelf()) return;
    const glm::vec2 mouse = ScreenToOwn(Object(), Input::PointerPosition()), size = Tip_->GetRect()->Size();
    const engine::Rect& canvas = *Object().GetRect();
    // With the canvas ending at 960, the mouse at 900 and a tip 200 wide, 1124 is too far, so x
    // becomes 900 - 24 - 200 = 676. The clamp of y below needs a tip no taller than the canvas.
    const float x = mouse.x + 24 + size.x > canvas.UpperRight().x ? mouse.x - 24 - size.x : mouse.x + 24;
    Tip_->SetPosition({x, std::clamp(mouse.y, canvas.LowerLeft().y + size.y, canvas.UpperRight().y), 0});
}

// --- Selecting by a frame ---------------------------------------------------------------------------------------------------------------

void DraggableSquareArea::StartDrag(const glm::vec2& screenPoint) {
    // The corner that stays. It is set before `SetDragArea` measures from it, so the frame begins
    // with size 0.
    InitialPosition_ = ScreenToOwn(Object(), screenPoint);
    Frame_->Object().SetActive(true);
    SetDragArea(screenPoint);
}

void DraggableSquareArea::SetDragArea(const glm::vec2& screenPoint) {
    const glm::vec2 point = ScreenToOwn(Object(), screenPoint);
    // The absolute difference and the middle let the mouse go in any direction: from (10, 40) to
    // (30, 20) gives size (20, 20) around (20, 30).
    Frame_->Object().GetRect()->SetSize(glm::abs(point - InitialPosition_));
    Frame_->Object().SetPosition({(point + InitialPosition_) / 2.f, 0});
}

void DraggableSquareArea::StopDrag() { Frame_->Object().SetActive(false); }

// Compares in world space, because frame and target may have different parents. Two corners
// describe a box only for elements that aren't rotated.
bool DraggableSquareArea::RectTransformOverlaps(const SceneObject& target) const {
    struct Box {
        glm::vec2 Low, High;
        explicit Box(const SceneObject& element)
            : Low(element.PointToWorld({element.GetRect()->LowerLeft(), 0})),
              High(element.PointToWorld({element.GetRect()->UpperRight(), 0})) {}
    };
    const Box frame(Frame_->Object());
    Box seen(target);
    for (const SceneObject* above = target.Parent(); above; above = above->Parent()) {
        if (!above->Get<engine::Mask>()) continue;
        const Box mask(*above);
        seen.Low = glm::max(seen.Low, mask.Low);
        seen.High = glm::min(seen.High, mask.High);
    }
    // Masks that leave nothing make the box cross over: 0 to 10 under a mask of 20 to 30 becomes
    // 20 to 10. A frame from 5 to 25 would still pass the test below.
    if (glm::any(glm::greaterThanEqual(seen.Low, seen.High))) return false;
    return glm::all(glm::lessThan(frame.Low, seen.High)) && glm::all(glm::lessThan(seen.Low, frame.High));
}

// --- A window ---------------------------------------------------------------------------------------------------------------------------

void DraggableWindowController::Show() {
    Object().GetRect()->SetAnchoredPosition({0, 0});
    // The last sibling is the one that `IsInFront` finds first.
    Object().SetChildIndex(int(Object().Parent()->Children().size()) - 1);
    Object().SetActive(true);
}

bool DraggableWindowController::IsInFront() const {
    const auto& windows = Object().Parent()->Children();
    // Hidden windows are passed over. The search needs at least one active sibling, since its
    // result is read without a test.
    return std::find_if(windows.rbegin(), windows.rend(), [](const auto& window) { return window->IsActive(); })->get() == &Object();
}

// By a window that is nearer, with the edges by which it is grabbed, or by a question.
bool DraggableWindowController::IsCoveredAt(const glm::vec2& screenPoint) const {
    const auto& windows = Object().Parent()->Children();
    return CommonMenu::IsShowing() || std::any_of(windows.begin() + Object().ChildIndex() + 1, windows.end(),
                                                  [&](const auto& window) { return window->IsActive() && IsNear(*window, screenPoint); });
}

bool DraggableWindowController::IsNear(const SceneObject& window, const glm::vec2& screenPoint) const {
    const engine::Rect& rect = *window.GetRect();
    const glm::vec2 own = ScreenToOwn(window, screenPoint);
    // The margin lets a press just outside of the rectangle still grab an edge.
    return glm::all(glm::greaterThan(own, rect.LowerLeft() - EdgeUnits_)) && glm::all(glm::lessThan(own, rect.UpperRight() + EdgeUnits_));
}

void DraggableWindowController::Update() {
    // `Take` comes last, so a window behind others, or one under a menu, leaves the key to whoever
    // is to hear it.
    if (IsInFront() && !CommonMenu::IsShowing() && Input::Take(engine::Key::Escape)) return Hide();
    const auto touches = Input::Touches();
    if (touches.empty()) return;
    const engine::Touch& touch = touches.front();
    const glm::vec2 own = ScreenToOwn(Object(), touch.Position), onCanvas = ScreenToOwn(*Object().Parent(), touch.Position);
    const engine::Rect& rect = *Object().GetRect();
    if (touch.Phase == engine::TouchPhase::Began) {
        const auto edge = [&](int axis) {
            if (std::abs(own[axis] - rect.LowerLeft()[axis]) < EdgeUnits_) return -1;
            return std::abs(own[axis] - rect.UpperRight()[axis]) < EdgeUnits_ ? 1 : 0;
        };
        if (!IsNear(Object(), touch.Position) || IsCoveredAt(touch.Position)) return;
        Object().SetChildIndex(int(Object().Parent()->Children().size()) - 1);
        Edge_ = {edge(0), edge(1)};
        // Edges go before the top bar: a press on the bar's rim resizes. A press elsewhere inside
        // only brings the window to the front.
        const bool isMoved = Edge_ == glm::ivec2(0) && TopBar_->GetRect()->Contains(ScreenToOwn(*TopBar_, touch.Position));
        if (isMoved || Edge_ != glm::ivec2(0)) Touch_ = touch.Id;
        Grabbed_ = own;
    } else if (touch.Id == Touch_ && touch.IsDown()) {
        if (Edge_ == glm::ivec2(0)) Move(onCanvas);
        else Resize(onCanvas - Last_);
    } else {
        Touch_ = 0;
    }
    Last_ = onCanvas;
}

void DraggableWindowController::Move(const glm::vec2& point) {
    // Keeps the grabbed spot under the pointer: grabbed at (20, 90) and pointed at (120, 90), the
    // window goes to (100, 0).
    Object().GetRect()->SetAnchoredPosition(point - Grabbed_);
    KeepInside();
}

// The opposite edge stays where it is.
void DraggableWindowController::Resize(const glm::vec2& movement) {
    engine::Rect& rect = *Object().GetRect();
    // `Edge_` gives the sign: the left edge pulled by -30 widens 100 to 130, and an axis with 0
    // keeps its size. The middle then moves by half of the growth actually reached, here -15, so a
    // window at its smallest size doesn't wander off.
    const glm::vec2 before = rect.Size(), size = glm::clamp(before + movement * glm::vec2(Edge_), {MinWidth_, MinHeight_}, CanvasSize());
    rect.SetSize(size);
    rect.SetAnchoredPosition(rect.AnchoredPosition() + (size - before) * glm::vec2(Edge_) / 2.f);
    KeepInside();
}

void DraggableWindowController::KeepInside() {
    engine::Rect& rect = *Object().GetRect();
    // The middle may go this far either way: a window of 400 on a canvas of 1000 has 300. `Resize`
    // caps the size at the canvas, which keeps this from turning negative.
    const glm::vec2 room = (CanvasSize() - rect.Size()) / 2.f;
    rect.SetAnchoredPosition(glm::clamp(rect.AnchoredPosition(), -room, room));
}

} // namespace QuorBrindlex
