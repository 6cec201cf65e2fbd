#pragma once

#include "engine/task/Routine.h"
#include "engine/ui/Image.h"
#include "engine/ui/Label.h"
#include "foundation/Singletons.h"

#include <string>

namespace QuorBrindlex {

/// Tells what lies under the mouse, beside it.
class MouseToolTipMenu : public SinglotenComponent<MouseToolTipMenu> {
public:
    /// In place of what was told before.
    void Show(const std::string& text);
    void Hide() { Tip_->SetActive(false); }

private:
    void Awake() override { Hide(); }
    void Update() override;
    Ref<SceneObject> Tip_;
    Ref<engine::Label> Text_;
    DATA(MouseToolTipMenu, Tip_, Text_)
    engine::Routine Widening_;
};

/// The frame that the mouse draws around what is to be selected.
class DraggableSquareArea : public Component {
public:
    // Places are pixels of the window.
    void StartDrag(const glm::vec2& screenPoint);
    void SetDragArea(const glm::vec2& screenPoint);
    void StopDrag();
    bool IsDragging() const { return Frame_->Object().IsActiveSelf(); }
    /// The frame covers something of it that is seen: what a mask above it cuts off doesn't count.
    bool RectTransformOverlaps(const SceneObject& target) const;

private:
    void Created() override { StopDrag(); }
    Ref<engine::Image> Frame_;
    glm::vec2 InitialPosition_{0};
    DATA(DraggableSquareArea, Frame_)
};

/// A window inside of its canvas that the author moves by its top bar and resizes at its edges. A press brings it to the front, and Escape
/// closes the one in front.
class DraggableWindowController : public Component {
public:
    void Show();
    void Hide() { Object().SetActive(false); }

private:
    void Update() override;
    int Order() const override { return -1; } // the stage's pause menu hears Escape afterwards
    bool IsInFront() const;
    bool IsNear(const SceneObject& window, const glm::vec2& screenPoint) const;
    bool IsCoveredAt(const glm::vec2& screenPoint) const;
    void Move(const glm::vec2& point);
    void Resize(const glm::vec2& movement);
    void KeepInside();
    glm::vec2 CanvasSize() const { return Object().Parent()->GetRect()->Size(); }

    float MinWidth_ = 100, MinHeight_ = 100, EdgeUnits_ = 15;
    Ref<SceneObject> TopBar_;
    DATA(DraggableWindowController, MinWidth_, MinHeight_, EdgeUnits_, TopBar_)

    int Touch_ = 0; // that moves or resizes it
    glm::vec2 Grabbed_{0}, Last_{0};
    glm::ivec2 Edge_{0}; // -1 left or lower, 1 right or upper; none while it is moved
};

} // namespace QuorBrindlex
