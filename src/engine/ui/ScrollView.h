#pragma once

#include "engine/scene/Template.h"
#include "engine/ui/PointerArea.h"

namespace engine {

/// Shows a part of its content, which a finger or the wheel moves. The content is a child of its object; a Mask there cuts off the rest.
/// Content smaller than the view lies where its pivot says.
class ScrollView : public PointerArea {
public:
    enum class Edges {
        Elastic, // content comes back from beyond them
        Clamped, // it never gets there
        Open
    };

    Ref<SceneObject> Content;
    bool Horizontal = false, Vertical = true;
    Edges Movement = Edges::Elastic;
    /// It goes on when the finger has let go.
    bool Inertia = true;
    /// How much of its speed is left after a second.
    float SpeedLeftPerSecond = 0.135f;
    float UnitsPerNotch = 120; // of the wheel
    DATA(ScrollView, Content, Horizontal, Vertical, Movement, Inertia, SpeedLeftPerSecond, UnitsPerNotch)

    /// 0 at the left or lower end, 1 at the right or upper one.
    float Position(int axis) const;
    void SetPosition(int axis, float position);
    void StopMoving() { Speed_ = glm::vec2(0); }

    /// Moves the content as little as it takes to have the whole child in view, so far from the edges. It does so after this frame's
    /// layout: the child may still be hidden.
    void Show(const Ref<SceneObject>& child, float padding = 0);

    /// The frame loop's part, after the layout.
    static void MoveAll();

protected:
    bool WantsDrag(const glm::vec2& movement) const override;
    bool WantsWheel() const override { return true; }
    void PressBegins(const PointerEvent&) override { StopMoving(); }
    void DragBegan(const PointerEvent& event) override;
    void Dragged(const PointerEvent& event) override;
    void DragEnded(const PointerEvent& event) override;
    void WheelTurned(const PointerEvent& event) override;
    void ActiveChanged(bool active) override;

private:
    struct Span {
        float Low, High;
    };
    /// Of the content, or of something in it, in this object's own coordinates.
    Span SpanOf(const SceneObject& inside, int axis) const;
    Span ContentSpan(int axis) const;
    Span View(int axis) const;
    bool Moves(int axis) const { return axis == 0 ? Horizontal : Vertical; }
    /// How far the content must move to leave no gap.
    float WayBack(int axis) const;
    void MoveBy(int axis, float way);
    void Move(float seconds);
    void ShowChild();

    bool IsDragged_ = false;
    glm::vec2 Speed_{0}, Grabbed_{0}, Before_{0};
    Ref<SceneObject> ToShow_;
    float Padding_ = 0;
};
NAMES(ScrollView::Edges, Elastic, Clamped, Open)

} // namespace engine
