#pragma once

#include "engine/data/Data.h"
#include "engine/input/Input.h"
#include "engine/task/Event.h"
#include "engine/ui/CanvasElement.h"

namespace engine {

/// What a finger or the mouse does to an element. Places are pixels of the window, from its lower left.
struct PointerEvent {
    MouseButton Button = MouseButton::Left; // a finger is the left one
    int ClickCount = 0;                     // 2 for a double click, and so on
    glm::vec2 ScreenPoint{0};
    glm::vec2 Movement{0}; // in this frame; for a wheel how far it was turned
    double Time = 0;       // of the press or the release itself, on Clock::RealTime
    int Touch = 0;         // its number in Input; 0 for a mouse without its left button
};

/// Gets what happens to its object's graphic, or, where that lets touches pass or there is none, to its rectangle. Presses go to the
/// nearest object from the touched one upwards that wants them, with its press, release and click; a drag and the wheel the same way.
class PointerArea : public CanvasElement {
public:
    PointerArea() : CanvasElement(Role::Touch) {}
    /// A press that moved further is no click.
    static constexpr float ClickUnits = 40;

protected:
    friend class PointerState;

    virtual bool WantsPresses() const { return false; }
    /// A press on it does something now, so that it is no tap for who waits for one anywhere.
    virtual bool AnswersPresses() const { return true; }
    /// `movement` is the way from the press, in pixels, so that a list can leave what runs across it to others.
    virtual bool WantsDrag(const glm::vec2& /*movement*/) const { return false; }
    virtual bool WantsWheel() const { return false; }
    /// How many units a press must move to become a drag.
    virtual float DragUnits() const { return 16; }

    /// Over this object or one below it. The old elements hear of the exit before the new ones of the enter.
    virtual void PointerEntered(const PointerEvent&) {}
    virtual void PointerExited(const PointerEvent&) {}
    /// Something on this object or below it is about to be pressed, whoever that is.
    virtual void PressBegins(const PointerEvent&) {}
    virtual void Pressed(const PointerEvent&) {}
    /// Follows every press, also when that became a drag of something else.
    virtual void Released(const PointerEvent&) {}
    virtual void Clicked(const PointerEvent&) {}
    virtual void DragBegan(const PointerEvent&) {}
    virtual void Dragged(const PointerEvent&) {}
    virtual void DragEnded(const PointerEvent&) {}
    virtual void WheelTurned(const PointerEvent&) {}
    // While it has the focus (see Pointers):
    /// In each frame, before presses are handed on.
    virtual void FocusStep() {}
    /// Something outside of its object is pressed, and will hear of it afterwards, unless this takes the press for itself.
    virtual void FocusLost() {}
    virtual bool TakesPressOutside() const { return false; }

    /// Whether the groups above let it be used.
    bool GroupIsInteractable() const;
    virtual void GroupChanged() {}

private:
    friend class CanvasContent;
    bool GroupWasInteractable_ = true;
};

/// Lets others hear what happens to its object, beside a button there or alone. Alone it takes presses only if somebody listens for them.
class PointerTrigger : public PointerArea {
public:
    using PointerHeard = Event<const PointerEvent&>;
    PointerHeard OnEnter, OnExit, OnPress, OnRelease, OnClick, OnDragBegin, OnDrag, OnDragEnd, OnWheel;

    /// Takes presses in any case: taps here are none for who waits for a tap anywhere.
    bool KeepsTaps = false;
    DATA(PointerTrigger, KeepsTaps)

protected:
    bool WantsPresses() const override { return KeepsTaps || OnPress.IsHeard() || OnRelease.IsHeard() || OnClick.IsHeard(); }
    bool WantsDrag(const glm::vec2&) const override { return OnDragBegin.IsHeard() || OnDrag.IsHeard() || OnDragEnd.IsHeard(); }
    bool WantsWheel() const override { return OnWheel.IsHeard(); }
    void PointerEntered(const PointerEvent& event) override { OnEnter.Raise(event); }
    void PointerExited(const PointerEvent& event) override { OnExit.Raise(event); }
    void Pressed(const PointerEvent& event) override { OnPress.Raise(event); }
    void Released(const PointerEvent& event) override { OnRelease.Raise(event); }
    void Clicked(const PointerEvent& event) override { OnClick.Raise(event); }
    void DragBegan(const PointerEvent& event) override { OnDragBegin.Raise(event); }
    void Dragged(const PointerEvent& event) override { OnDrag.Raise(event); }
    void DragEnded(const PointerEvent& event) override { OnDragEnd.Raise(event); }
    void WheelTurned(const PointerEvent& event) override { OnWheel.Raise(event); }
};

} // namespace engine
