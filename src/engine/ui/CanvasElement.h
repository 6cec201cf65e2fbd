#pragma once

#include "engine/object/SceneObject.h"

namespace engine {

class Canvas;

/// The common part of what a canvas has to know of: what it draws, what can be touched, what fades or clips others.
class CanvasElement : public Component {
public:
    /// The nearest one above, which draws it; none if there isn't one.
    Ref<engine::Canvas> FindCanvas() const;

protected:
    enum class Role : unsigned char { None, Canvas, Group, Mask, Gradient, Shadow, Graphic, Touch };
    explicit CanvasElement(Role role) { CanvasRole_ = static_cast<unsigned char>(role); }
    /// Overriders call it.
    void ActiveChanged(bool active) override;

private:
    friend class Canvas;
    friend class CanvasContent;
};

} // namespace engine
