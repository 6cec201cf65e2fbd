/*
 * Turns a pointer's place along a track into a value and sets the anchors of fill and handle to
 * match. Changes pass through SetValueSilently, which limits and places; SetValue also raises the
 * event if the limited value differs. Presses, clicks and drags meet in Follow.
 */
#include "engine/ui/Slider.h"

#include "engine/scene/ComponentClass.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/ScrollView.h"

#include <algorithm>
#include <cmath>

namespace engine {

COMPONENT(Slider)

void Slider::SetValue(float value) {
    const float before = Value_;
    SetValueSilently(value);
    if (Value_ != before) Change_.Raise(Value_);
}

void Slider::SetValueSilently(float value) {
    Value_ = Allowed(value);
    Place();
}

void Slider::SetRange(float min, float max) {
    Min_ = min;
    Max_ = max;
    SetValue(Value_);
}

float Slider::Allowed(float value) const {
    if (WholeNumbers_) value = std::round(value);
    // clamp needs its bounds in order; if Max_ is below Min_ the value becomes Min_.
    return std::clamp(value, Min_, std::max(Min_, Max_));
}

void Slider::ActiveChanged(bool active) {
    Selectable::ActiveChanged(active);
    if (active) SetValueSilently(Value_);
}

// --- What the player does ----------------------------------------------------------------------------------------------------------

bool Slider::WantsDrag(const glm::vec2& movement) const {
    const int axis = Axis();
    // A movement across the slider is refused, so a list around it can scroll.
    return IsInteractable() && std::abs(movement[axis]) >= std::abs(movement[1 - axis]);
}

void Slider::Pressed(const PointerEvent& event) {
    Selectable::Pressed(event);
    if (event.Button != MouseButton::Left) return;
    Grabbed_ = 0;
    if (Handle_ && Handle_->GetRect()) {
        const glm::vec2 own = ScreenToOwn(*Handle_, event.ScreenPoint);
        if (Handle_->GetRect()->Contains(own)) {
            // How far from its middle the handle was caught. Follow subtracts it, so the handle
            // doesn't jump under the finger.
            Grabbed_ = own[Axis()] - (Handle_->GetRect()->LowerLeft() + Handle_->GetRect()->UpperRight())[Axis()] * 0.5f;
            return;
        }
    }
    // In a list the finger may be about to scroll.
    if (!Object().FindAbove<ScrollView>()) Follow(event);
}

void Slider::Clicked(const PointerEvent& event) {
    // In a list, a press beside the handle takes effect only here, when it has proved to be no
    // scroll.
    if (event.Button == MouseButton::Left && Grabbed_ == 0) Follow(event);
}

void Slider::DragBegan(const PointerEvent& event) { Follow(event); }
void Slider::Dragged(const PointerEvent& event) { Follow(event); }

void Slider::Follow(const PointerEvent& event) {
    if (!IsInteractable()) return;
    const int axis = Axis();
    const Rect& track = *Track().GetRect();
    const float length = track.Size()[axis];
    if (length <= 0) return;
    // On a track from -100 to 100, a point at 60 caught 10 off the middle gives 150 / 200 = 0.75.
    // In a range of 0 to 8 that is 6, or 2 when reversed.
    const float part = (ScreenToOwn(Track(), event.ScreenPoint)[axis] - Grabbed_ - track.LowerLeft()[axis]) / length;
    SetValue(std::lerp(Min_, Max_, std::clamp(IsReversed() ? 1 - part : part, 0.f, 1.f)));
}

// --- Places --------------------------------------------------------------------------------------------------------------------------

const SceneObject& Slider::Track() const {
    const SceneObject* moved = Handle_ ? Handle_.Get() : Fill_.Get();
    // Anchors are fractions of the parent's rectangle, so the pointer must be measured there too.
    return moved && moved->Parent() && moved->Parent()->GetRect() ? *moved->Parent() : Object();
}

void Slider::Place() {
    const int axis = Axis();
    const float part = IsReversed() ? 1 - Part() : Part();
    if (Fill_) {
        Rect& rect = Fill_->MakeRect();
        glm::vec2 min = rect.AnchorMin(), max = rect.AnchorMax();
        // A part of 0.25 fills 0 to 0.25, or 0.75 to 1 when reversed. Anchors on the other axis
        // stay as they are.
        min[axis] = IsReversed() ? part : 0;
        max[axis] = IsReversed() ? 1 : part;
        rect.SetAnchors(min, max);
    }
    if (Handle_) {
        Rect& rect = Handle_->MakeRect();
        glm::vec2 min = rect.AnchorMin(), max = rect.AnchorMax();
        min[axis] = max[axis] = part;
        rect.SetAnchors(min, max);
    }
}

} // namespace engine
