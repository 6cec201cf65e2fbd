#pragma once

#include "engine/graphics/Material.h"
#include "engine/ui/Image.h"
#include "foundation/Singletons.h"

#include <memory>

namespace QuorBrindlex {

/// Lets the image on its object lose its colours, break into blocks and slip like an old broadcast. It owns the image's tint.
class DigitalGlitchSpriteController : public Component {
public:
    enum class EffectType { GlitchIntensity, GrayScale, ScanLineJitter, VerticalJump, HorizontalShake, ColorDrift };
    void EnableEffect(bool enable);
    void SetEffectValue(EffectType effectType, float intensity);

    // 0 to 1 each.
    float GlitchIntensity = 0, GrayScale = 0, ScanlineJitter = 0, VerticalJump = 0, HorizontalShake = 0, ColorDrift = 0;
    engine::Color Color;

private:
    void Created() override;
    void Update() override;
    void FeedShader();

    DATA(DigitalGlitchSpriteController, GlitchIntensity, GrayScale, ScanlineJitter, VerticalJump, HorizontalShake, ColorDrift, Color,
         Enabled_)
    bool Enabled_ = false;
    std::shared_ptr<engine::Material> GlitchMaterial_;
    float VerticalJumpTime_ = 0;
    int Frame_ = 0;
};
NAMES(DigitalGlitchSpriteController::EffectType, GlitchIntensity, GrayScale, ScanLineJitter, VerticalJump, HorizontalShake, ColorDrift)

} // namespace QuorBrindlex
