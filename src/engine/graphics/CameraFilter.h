#pragma once

#include "engine/graphics/Material.h"
#include "engine/object/Component.h"

namespace engine {

/// Changes what the camera on the same object has drawn, after the filters that stand before it there. What the camera left transparent
/// stays so, unless a filter means to fill it.
class CameraFilter : public Component {
protected:
    friend class Camera;

    /// False when it would change nothing now.
    virtual bool IsNeeded() const { return true; }
    virtual int PassCount() const { return 1; }
    /// The material of one pass with this frame's values; its picture is what the pass before has painted.
    virtual const Material& Pass(int index) = 0;
    /// How large the pass paints, as a part of the camera's own size.
    virtual float PassScale(int /*index*/) const { return 1; }
};

} // namespace engine
