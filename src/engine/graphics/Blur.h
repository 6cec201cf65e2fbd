#pragma once

#include "engine/graphics/Material.h"

namespace engine {

/// A soft blur in passes that fit a `CameraFilter`. The stronger it is, the smaller the pictures on which it works, so that it always
/// costs about the same.
class Blur {
public:
    Blur();

    /// How far a point spreads, as a part of the picture's height.
    void SetSpread(float part);

    int PassCount() const { return Halvings_ + (Halvings_ ? 3 : 2); }
    const Material& Pass(int index);
    /// How large the pass paints, as a part of the picture's size.
    float PassScale(int index) const;

private:
    int Halvings_ = 0;
    Material Halving_, Enlarging_, Across_, Upwards_;
};

} // namespace engine
