/*
 * Once a frame Dispatch turns the mouse, the touches and the other buttons into calls on the
 * PointerArea components of the objects found under each point. A press goes through Begin, Move
 * and End and stays in Presses_ until the Dispatch after its end. Move may make a drag of it,
 * which takes it away from the element pressed first; End makes a click of one that stayed near
 * its start. Elements hear of all this through Tell, and SetOver works out what is entered and
 * left. The one PointerState behind Now also holds the focus and the last click.
 */
#include "engine/ui/Pointers.h"

#include "engine/base/Log.h"
#include "engine/platform/Clock.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/PanelGroup.h"

#include <algorithm>
#include <vector>

namespace engine {

namespace {

/// The objects under a pointer that hear of it, the innermost first.
using Chain = std::vector<Ref<SceneObject>, PoolAllocator<Ref<SceneObject>>>;

// A finger or a button from going down to letting go. The left mouse button comes in as a touch,
// so Touch is 0 just for the right and the middle one. Hit is what lay under the start; once it is
// empty, Move does nothing more for the press.
struct Press {
    int Touch; // 0: a mouse button that is no finger
    MouseButton Button;
    glm::vec2 Start;
    Ref<SceneObject> Hit, Pressed, Dragged;
    int ClickCount = 1;
    // MovedTooFar stays set when the pointer comes back, so a long way out and back is no click.
    bool MovedTooFar = false, IsTaken = false, HasEnded = false;
    Chain Over; // of a finger; the mouse has its own

    Press(int touch, MouseButton button, const glm::vec2& start) : Touch(touch), Button(button), Start(start) {}
};

// Written when a click is complete, and compared with the next press in Begin. While Where is
// empty nothing matches, as Begin asks for a pressed object first.
struct LastClick {
    Ref<SceneObject> Where;
    MouseButton Button = MouseButton::Left;
    double Time = -1;
    int Count = 0;
    glm::vec2 Point{0}; // large elements can be clicked in two places one after the other
};
constexpr double DoubleClickSeconds = 0.35;

} // namespace

class PointerState {
public:
    static PointerState& Now() {
        // Never deleted, so it can still be used while other static objects are being destroyed.
        static PointerState& now = *new PointerState;
        return now;
    }

    void Dispatch();
    bool HasTaken(int touch) const {
        return std::ranges::any_of(Presses_, [&](const Press& press) { return press.Touch == touch && press.IsTaken; });
    }
    /// What a press on that element presses.
    static SceneObject* FindPressed(SceneObject* hit) {
        return IsHeld(hit) ? nullptr : FindWanting(hit, [](const PointerArea& area) { return area.WantsPresses(); });
    }
    // A disabled button wants presses but doesn't answer them: it keeps the press from what is
    // above it, yet the press doesn't count as taken. FindWanting may climb to a parent that
    // answers, which the comparison rules out.
    static bool IsAnswered(SceneObject* pressed) {
        const auto answers = [](const PointerArea& area) { return area.WantsPresses() && area.AnswersPresses(); };
        return pressed && FindWanting(pressed, answers) == pressed;
    }
    Ref<PointerArea> Focus;

private:
    using Call = void (PointerArea::*)(const PointerEvent&);

    void Begin(Press press, PointerEvent event);
    void Move(Press& press, PointerEvent event);
    void End(Press& press, PointerEvent event, bool canClick);
    void LetGo(Press& press, const PointerEvent& event);
    void FindDrag(Press& press, const PointerEvent& event);
    void SetOver(Chain& chain, SceneObject* hit, const PointerEvent& event);
    void TurnWheel();
    Press* Find(int touch, MouseButton button);

    /// The nearest object from one upwards with an area that wants it.
    template <class Wants>
    static SceneObject* FindWanting(SceneObject* from, const Wants& wants) {
        for (SceneObject* at = from; at; at = at->Parent())
            for (const auto& component : at->Components())
                if (const auto* area = ToArea(*component); area && area->IsActive() && wants(*area)) return at;
        return nullptr;
    }
    static PointerArea* ToArea(Component& component) { return component.IsGone() ? nullptr : dynamic_cast<PointerArea*>(&component); }
    static void Tell(const Ref<SceneObject>& object, Call call, const PointerEvent& event);
    // An object is inside itself; null is inside nothing.
    static bool IsInside(const SceneObject* object, const SceneObject& outer) {
        while (object && object != &outer) object = object->Parent();
        return object;
    }
    static bool IsHeld(const SceneObject* object) { return object && PanelGroup::StateAt(*object).Held; }
    static float PixelsPerUnit(const SceneObject& object) {
        const auto canvas = object.FindAbove<Canvas>();
        return canvas ? canvas->PixelsPerUnit() : 1;
    }

    std::vector<Press> Presses_;
    // Next_ is scratch space for SetOver and means nothing between its calls.
    Chain MouseIsOver_, Next_;
    LastClick LastClick_;
};

bool Pointers::HasTaken(int touch) { return PointerState::Now().HasTaken(touch); }
bool Pointers::WouldTake(const glm::vec2& screenPoint) {
    return PointerState::IsAnswered(PointerState::FindPressed(Canvas::FindTouched(screenPoint).Get()));
}
void Pointers::SetFocus(const Ref<PointerArea>& area) { PointerState::Now().Focus = area; }
bool Pointers::HasFocus(const PointerArea& area) { return PointerState::Now().Focus == &area; }
void Pointers::Dispatch() { PointerState::Now().Dispatch(); }

void PointerState::Dispatch() {
    // Erased here and not in End, which works with a reference into this vector.
    std::erase_if(Presses_, [](const Press& press) { return press.HasEnded; });
    // The local Ref still names the area if FocusStep changes the focus.
    if (const Ref<PointerArea> focused = Focus) Guarded([&] { return focused->Describe(); }, [&] { focused->FocusStep(); });

    PointerEvent mouse{.ScreenPoint = Input::PointerPosition(), .Time = Clock::RealTime()};
    const bool hasMouse = Input::MouseIsOver();
    // When the mouse has left, this runs once more with null so that what it was over hears of the
    // exit; after that the chain is empty.
    if (hasMouse || !MouseIsOver_.empty()) SetOver(MouseIsOver_, hasMouse ? Canvas::FindTouched(mouse.ScreenPoint).Get() : nullptr, mouse);

    for (const Touch& touch : Input::Touches()) {
        // A start carries the time the touch began, later events its last time. A double click is
        // thus measured from the release of one click to the start of the next press.
        const PointerEvent event{.ScreenPoint = touch.Position,
                                 .Movement = touch.Movement,
                                 .Time = touch.Phase == TouchPhase::Began ? touch.StartTime : touch.LastTime,
                                 .Touch = touch.Id};
        if (touch.Phase == TouchPhase::Began) {
            Begin(Press(touch.Id, MouseButton::Left, touch.StartPosition), event);
            continue;
        }
        Press* press = Find(touch.Id, MouseButton::Left);
        if (!press) continue; // from before a test's reset
        Move(*press, event);
        // A touch that is up in any phase but Ended lets go without a click.
        if (!touch.IsDown()) End(*press, event, touch.Phase == TouchPhase::Ended);
    }

    for (const MouseButton button : {MouseButton::Right, MouseButton::Middle}) {
        mouse.Button = button;
        // Unlike a touch, which only begins in its first frame, a button can begin, move and end
        // in one Dispatch. Find comes after Begin, as Begin adds to the vector that the pointer
        // leads into.
        if (Input::WentDown(button)) Begin(Press(0, button, mouse.ScreenPoint), mouse);
        Press* press = Find(0, button);
        if (!press) continue;
        Move(*press, mouse);
        if (!Input::IsHeld(button)) End(*press, mouse, true);
    }
    if (Input::Wheel() != glm::vec2(0)) TurnWheel();
}

// --- A press from its beginning to its end ---------------------------------------------------------------------------------------

void PointerState::Begin(Press press, PointerEvent event) {
    Ref<SceneObject> hit = Canvas::FindTouched(event.ScreenPoint);
    // A field keeps its old value until it hears that its editing is over, and the pressed element may want the new one.
    if (Focus && !IsInside(hit.Get(), Focus->Object())) {
        // Emptied before FocusLost is called, so a handler that sets a new focus doesn't have it
        // wiped out afterwards.
        const Ref<PointerArea> left = std::exchange(Focus, {});
        if (left->TakesPressOutside()) {
            // Such a press only ends the focus: HasTaken says yes, but no element is pressed by
            // it.
            press.IsTaken = true;
            hit = nullptr;
        }
        Guarded([&] { return left->Describe(); }, [&] { left->FocusLost(); });
    }

    const bool isHeld = IsHeld(hit.Get());
    press.Hit = hit;
    press.Pressed = FindPressed(hit.Get());
    press.IsTaken |= IsAnswered(press.Pressed.Get());

    // A click at 1.0 s and a press on the same element at 1.3 s are 0.3 s apart and give a count
    // of 2; at 1.4 s the count begins again at 1. The distance allowed is in canvas units and is
    // made into pixels for the comparison.
    const bool again = press.Pressed && LastClick_.Where == press.Pressed && LastClick_.Button == press.Button &&
                       event.Time - LastClick_.Time < DoubleClickSeconds &&
                       glm::distance(event.ScreenPoint, LastClick_.Point) < PointerArea::ClickUnits * PixelsPerUnit(*press.Pressed);
    press.ClickCount = event.ClickCount = again ? LastClick_.Count + 1 : 1;
    // The mouse has its chain in MouseIsOver_; a second one here would tell elements twice that it
    // entered. Touch is tested first because 0 has no touch to look up.
    if (press.Touch && !Input::FindTouch(press.Touch)->IsMouse) SetOver(press.Over, isHeld ? nullptr : hit.Get(), event);
    // Stored before any handler hears of it, so HasTaken already answers rightly from within one.
    Presses_.push_back(press);
    if (!isHeld)
        for (Ref<SceneObject> at = hit; at; at = at->Parent()) Tell(at, &PointerArea::PressBegins, event);
    // This comes after PressBegins, which the whole chain hears whether it wants presses or not.
    // That is how a gliding ScrollView stops when a button in it is pressed.
    Tell(press.Pressed, &PointerArea::Pressed, event);
}

void PointerState::Move(Press& press, PointerEvent event) {
    event.Button = press.Button;
    event.ClickCount = press.ClickCount;
    // Once a finger's chain is empty it stays so until the press ends.
    if (!press.Over.empty()) SetOver(press.Over, Canvas::FindTouched(event.ScreenPoint).Get(), event);
    if (!press.Hit) return;
    if (IsHeld(press.Hit.Get())) return LetGo(press, event); // what began before the hold doesn't go on after it

    press.MovedTooFar |= glm::distance(event.ScreenPoint, press.Start) > PointerArea::ClickUnits * PixelsPerUnit(*press.Hit);
    if (!press.Dragged && press.Button == MouseButton::Left && event.ScreenPoint != press.Start) FindDrag(press, event);
    // The frame in which a drag begins also sends its movement, so DragBegan is followed by
    // Dragged at once.
    if (press.Dragged && event.Movement != glm::vec2(0)) Tell(press.Dragged, &PointerArea::Dragged, event);
}

void PointerState::FindDrag(Press& press, const PointerEvent& event) {
    const glm::vec2 way = event.ScreenPoint - press.Start;
    const float units = glm::length(way) / PixelsPerUnit(*press.Hit);
    // The way is measured from the start of the press, not from the last frame, and each area has
    // its own threshold. The innermost willing one wins: a way of (30, 5) is refused by a list
    // that only scrolls vertically and goes on to a horizontal one above it.
    press.Dragged = FindWanting(press.Hit.Get(), [&](const PointerArea& area) { return units >= area.DragUnits() && area.WantsDrag(way); });
    if (!press.Dragged) return;
    // What began on a button in a list now belongs to the list.
    if (press.Pressed && press.Pressed != press.Dragged) Tell(std::exchange(press.Pressed, {}), &PointerArea::Released, event);
    press.IsTaken = true;
    Tell(press.Dragged, &PointerArea::DragBegan, event);
}

void PointerState::End(Press& press, PointerEvent event, bool canClick) {
    press.HasEnded = true;
    event.Button = press.Button;
    event.ClickCount = press.ClickCount;
    // LetGo empties Pressed, so the click needs its own copy. Released therefore comes before
    // Clicked, and its handler may hide or hold the element, which is why both are tested
    // afterwards.
    const Ref<SceneObject> pressed = press.Pressed;
    LetGo(press, event);
    if (!canClick || press.MovedTooFar || !pressed || !pressed->IsActive() || IsHeld(pressed.Get())) return;

    const Ref<SceneObject> hit = Canvas::FindTouched(event.ScreenPoint);
    // Another child of the same button will do, as long as it leads up to the same pressed object.
    if (FindPressed(hit.Get()) != pressed.Get()) return;
    LastClick_ = {pressed, press.Button, event.Time, press.ClickCount, event.ScreenPoint};
    Tell(pressed, &PointerArea::Clicked, event);
}

void PointerState::LetGo(Press& press, const PointerEvent& event) {
    // Each reference is emptied before its object is told, so a second call, as from End after a
    // hold, tells nobody twice.
    press.Hit = nullptr;
    Tell(std::exchange(press.Dragged, {}), &PointerArea::DragEnded, event);
    Tell(std::exchange(press.Pressed, {}), &PointerArea::Released, event);
    if (!press.Over.empty()) SetOver(press.Over, nullptr, event);
}

// --- Its parts -------------------------------------------------------------------------------------------------------------------

void PointerState::SetOver(Chain& chain, SceneObject* hit, const PointerEvent& event) {
    if (IsHeld(hit)) hit = nullptr;
    Next_.clear();
    for (SceneObject* at = hit; at; at = at->Parent())
        if (std::ranges::any_of(at->Components(), [](const auto& component) { return ToArea(*component) != nullptr; }))
            Next_.emplace_back(at);
    if (Next_ == chain) return;

    // The chain is replaced before anyone is told, and the loops use copies, so a handler can't
    // upset them. From button A to button B in one list, A hears the exit and B the entry, while
    // the list hears nothing. Exits go from the inside out, entries from the outside in.
    const Chain before = std::exchange(chain, Next_), now = chain;
    const auto has = [](const Chain& all, const Ref<SceneObject>& one) { return std::ranges::find(all, one) != all.end(); };
    for (const auto& object : before)
        if (!has(now, object)) Tell(object, &PointerArea::PointerExited, event);
    for (std::size_t i = now.size(); i-- > 0;)
        if (!has(before, now[i])) Tell(now[i], &PointerArea::PointerEntered, event);
}

void PointerState::TurnWheel() {
    const PointerEvent event{.ScreenPoint = Input::PointerPosition(), .Movement = Input::Wheel(), .Time = Clock::RealTime()};
    const Ref<SceneObject> hit = Canvas::FindTouched(event.ScreenPoint);
    if (IsHeld(hit.Get())) return;
    // The nearest object that wants the wheel gets it, so of two nested lists the inner one turns.
    Tell(FindWanting(hit.Get(), [](const PointerArea& area) { return area.WantsWheel(); }), &PointerArea::WheelTurned, event);
}

Press* PointerState::Find(int touch, MouseButton button) {
    const auto found = std::ranges::find_if(
        Presses_, [&](const Press& press) { return press.Touch == touch && press.Button == button && !press.HasEnded; });
    return found == Presses_.end() ? nullptr : &*found;
}

/// Hidden ones hear it too: a button must not stay pressed.
void PointerState::Tell(const Ref<SceneObject>& object, Call call, const PointerEvent& event) {
    if (!object) return;
    // A handler may add or remove components or destroy the object, so the object and the size are
    // looked at anew each time. The shared pointer keeps the component alive during its own call.
    for (std::size_t i = 0; object && i < object->Components().size(); ++i) {
        const std::shared_ptr<Component> component = object->Components()[i];
        auto* area = ToArea(*component);
        if (area && area->IsOn()) Guarded([&] { return area->Describe(); }, [&] { (area->*call)(event); });
    }
}

} // namespace engine
