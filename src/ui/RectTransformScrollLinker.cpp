/*
 * Copies size and position from a target object to its own, separately for x and y. Started sets
 * up one watch per linked axis, and each watch passes the target's values on to the object's rect.
 */
#include "engine/scene/ComponentClass.h"
#include "engine/task/Watch.h"
#include "foundation/Singletons.h"

namespace QuorBrindlex {

/// Keeps its object beside another one that scrolls: the same size and position along the linked axes.
class RectTransformScrollLinker : public Component {
    void Started() override {
        if (LinkXPos_) Link(0);
        if (LinkYPos_) Link(1);
    }
    void Link(int axis) {
        engine::Watch(
            this,
            [=, this] {
                // The pair isn't a point: x carries the size and y the position, both along the
                // one axis.
                return glm::vec2(TargetTransform_->GetRect()->Size()[axis], TargetTransform_->GetRect()->AnchoredPosition()[axis]);
            },
            [=, this](const glm::vec2& sizeAndPosition) {
                engine::Rect& own = *Object().GetRect();
                // Starts from its own values so that the other axis is kept: linked on y to a
                // target 900 high, it takes that height and keeps its width.
                glm::vec2 size = own.Size(), position = own.AnchoredPosition();
                size[axis] = sizeAndPosition.x;
                position[axis] = sizeAndPosition.y;
                own.SetSize(size);
                own.SetAnchoredPosition(position);
            });
    }

    Ref<SceneObject> TargetTransform_;
    bool LinkXPos_ = false, LinkYPos_ = false;
    DATA(RectTransformScrollLinker, TargetTransform_, LinkXPos_, LinkYPos_)
};
COMPONENT(RectTransformScrollLinker)

} // namespace QuorBrindlex
