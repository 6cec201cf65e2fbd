#pragma once

#include "engine/object/SceneObject.h"

namespace engine {

/// The common part of what a canvas has to know of: what it draws, what can be touched, what fades or clips others.
class CanvasElement : public Component {
private:
    void ActiveChanged(bool active) final;
};

} // namespace engine
