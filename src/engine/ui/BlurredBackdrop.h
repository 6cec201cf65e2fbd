#pragma once

#include "engine/graphics/RenderPicture.h"
#include "engine/ui/Graphic.h"

#include <array>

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
    void Created() override;
    void Draw(Batch& batch, const Brush& brush) override;

private:
    void Blur(Batch& batch, const PixelArea& area);

    std::array<engine::Material, 2> Passes_; // across and upwards
    std::shared_ptr<RenderPicture> Copy_, Blurred_, Between_;
};

} // namespace engine
