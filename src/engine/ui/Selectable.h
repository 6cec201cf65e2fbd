#pragma once

#include "engine/graphics/Picture.h"
#include "engine/scene/Template.h"
#include "engine/task/Routine.h"
#include "engine/ui/Graphic.h"
#include "engine/ui/PointerArea.h"

namespace engine {

/// How a control looks in one of its states; what a file leaves out stays as it is.
struct ControlLook {
    engine::Color Color; // multiplied with the graphic's own
    float Scale = 1;     // of the control's object
    std::shared_ptr<engine::Picture> Picture;
    DATA(ControlLook, Color, Scale, Picture)
};

/// The common part of all controls: whether they can be used, and how their graphic shows it. A press is seen in its own frame.
class Selectable : public PointerArea {
public:
    /// Its own switch.
    bool Interactable() const { return Interactable_; }
    void SetInteractable(bool interactable);
    /// With what the groups above it say.
    bool IsInteractable() const { return Interactable_ && GroupIsInteractable(); }

    bool IsPressed() const { return IsPressed_; }

    /// What shows its state: unless told otherwise the graphic on its object, else the first one below.
    Graphic* Target() const;

    DATA(Selectable, As(Interactable_, "Interactable"), As(Target_, "Target"), As(Normal_, "Normal"), As(UnderPointer_, "UnderPointer"),
         As(Pressed_, "Pressed"), As(Disabled_, "Disabled"), As(FadeSeconds_, "FadeSeconds"))

protected:
    Selectable();
    bool WantsPresses() const override { return true; }
    bool AnswersPresses() const override { return IsInteractable(); }
    void PointerEntered(const PointerEvent&) override;
    void PointerExited(const PointerEvent&) override;
    void Pressed(const PointerEvent&) override;
    void Released(const PointerEvent&) override;
    void GroupChanged() override { ShowState(); }
    void ActiveChanged(bool active) override;

private:
    const ControlLook& Look() const;
    void ShowState();
    void Show(const ControlLook& look, bool atOnce);

    bool Interactable_ = true, IsPressed_ = false, IsUnderPointer_ = false;
    OptionalRef<Graphic> Target_;
    ControlLook Normal_, UnderPointer_, Pressed_, Disabled_;
    float FadeSeconds_ = 0.1f;

    const ControlLook* Shown_ = nullptr;
    std::shared_ptr<engine::Picture> OwnPicture_; // of the target, while a state shows another
    bool PictureIsReplaced_ = false;
    Routine Fade_;
};

} // namespace engine
