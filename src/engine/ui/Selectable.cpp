/*
 * Derives one of four looks from the switch, the groups above and what the pointer does. Changes
 * go through ShowState, which leaves an unchanged look alone; Show swaps picture and scale at once
 * and fades the colour. Shown_ is the look applied last, from which the next change of scale is
 * reckoned.
 */
#include "engine/ui/Selectable.h"

#include "engine/ui/Image.h"

namespace engine {

DATA_READER(ControlLook)
DATA_READER(Selectable)

Selectable::Selectable() {
    UnderPointer_.Color = {0.92f, 0.92f, 0.92f, 1};
    Pressed_.Color = {0.75f, 0.75f, 0.75f, 1};
    Disabled_.Color = {0.75f, 0.75f, 0.75f, 0.5f};
}

void Selectable::SetInteractable(bool interactable) {
    if (std::exchange(Interactable_, interactable) != interactable) ShowState();
}

Graphic* Selectable::Target() const {
    if (Target_) return Target_.Get();
    return Object().Find<Graphic>(Search::InactiveToo).Get();
}

void Selectable::PointerEntered(const PointerEvent&) {
    IsUnderPointer_ = true;
    ShowState();
}

void Selectable::PointerExited(const PointerEvent&) {
    IsUnderPointer_ = false;
    ShowState();
}

void Selectable::Pressed(const PointerEvent& event) {
    if (event.Button != MouseButton::Left) return;
    IsPressed_ = true;
    ShowState();
}

void Selectable::Released(const PointerEvent& event) {
    if (event.Button != MouseButton::Left) return;
    IsPressed_ = false;
    ShowState();
}

void Selectable::ActiveChanged(bool active) {
    PointerArea::ActiveChanged(active);
    if (active) return Show(Look(), true);
    IsPressed_ = IsUnderPointer_ = false; // and it begins so when it is shown again
}

const ControlLook& Selectable::Look() const {
    // Disabled goes before pressed, and pressed before under the pointer.
    if (!IsInteractable()) return Disabled_;
    if (IsPressed_) return Pressed_;
    return IsUnderPointer_ ? UnderPointer_ : Normal_;
}

void Selectable::ShowState() {
    if (!IsActive()) return; // its next showing begins with the right look
    const ControlLook& look = Look();
    if (&look != Shown_) Show(look, &look == &Pressed_);
}

void Selectable::Show(const ControlLook& look, bool atOnce) {
    Graphic* target = Target();
    if (!target) return;
    const float scaleBefore = Shown_ ? Shown_->Scale : 1;
    Shown_ = &look;
    if (auto* image = dynamic_cast<Image*>(target)) {
        if (look.Picture) {
            // Saved only at the first replacement, or going from one replacing look to another
            // would lose the graphic's own picture.
            if (!std::exchange(PictureIsReplaced_, true)) OwnPicture_ = image->Picture;
            image->Picture = look.Picture;
        } else if (std::exchange(PictureIsReplaced_, false)) {
            image->Picture = std::move(OwnPicture_);
        }
    }
    // Only the ratio is applied, so a scale set from elsewhere survives: from 1 to 0.9 multiplies
    // by 0.9, and the way back divides by it.
    if (look.Scale != scaleBefore) Object().SetScale(Object().Scale() * (look.Scale / scaleBefore));

    Fade_.Stop();
    if (atOnce || FadeSeconds_ <= 0 || target->Shade == look.Color) {
        target->Shade = look.Color;
        return;
    }
    // Starts from the present shade, so a fade cut short goes on without a jump.
    Fade_ = StartAnimation(
        this, FadeSeconds_,
        [shown = Ref(target), from = target->Shade, to = look.Color](float part) {
            if (shown) shown->Shade = Color::Mix(from, to, part);
        },
        {}, StepClock::Unscaled);
}

} // namespace engine
