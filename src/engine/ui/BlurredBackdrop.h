#pragma once

#include "engine/graphics/Blur.h"
#include "engine/ui/Graphic.h"

namespace engine {

/// On a camera: overlays may show its picture blurred.
class BlurSource : public Component {
public:
    DATA(BlurSource)
};

/// Shows what has been drawn below it, blurred, in its rectangle. Without an active source it draws nothing.
class BlurredBackdrop : public Graphic {
public:
    Ref<BlurSource> Source;
    /// 0 to 1.
    float Strength = 1;
    DATA(BlurredBackdrop, Strength)

protected:
    void Draw(Batch& batch, const Brush& brush) override;

private:
    bool HidesAll(const Batch& batch, const Brush& brush) const;
    Blur Blur_;
};

} // namespace engine
