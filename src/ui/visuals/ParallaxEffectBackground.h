#pragma once

#include "core/catalogue/ParallexEffectData.h"
#include "engine/task/Routine.h"
#include "engine/ui/Image.h"
#include "engine/ui/PanelGroup.h"
#include "foundation/Singletons.h"
#include "ui/visuals/DigitalGlitchSpriteController.h"

#include <array>
#include <memory>

namespace QuorBrindlex {

/// Covers a background for the moment in which its pictures change.
class ParallaxBackgroundFadeTransition : public Component {
public:
    Task<> PlayAnimationAsync(bool play, float duration);

private:
    void Created() override { Object().SetActive(false); }
    Ref<engine::Image> Overlay_;
    DATA(ParallaxBackgroundFadeTransition, Overlay_)
};

/// Covers it with circles that grow one after the other.
class ParallaxBackgroundCircleTransition : public Component {
public:
    Task<> PlayAnimationAsync(bool play, float duration);

private:
    void Created() override { Object().SetActive(false); }
    std::vector<Ref<engine::Image>> Circles_;
    DATA(ParallaxBackgroundCircleTransition, Circles_)
};

/// A picture of up to five layers that swing slowly against each other.
class ParallaxEffectBackground : public Component {
public:
    enum class Transition { Overlay, Fade };

    void UpdateBackground(const ParallexEffectData& parallax);
    /// Fits the layers to the canvas.
    void AdjustRatio();
    Task<> PlayTransition(bool play, float duration, Transition transition);
    /// Fades the layers out, or in again.
    Task<> PlayFadeAnimationAsync(bool play, float duration);
    void SetAlpha(float alpha) { SelfCanvasGroup_->Alpha = alpha; }
    /// None without layers.
    Ref<engine::Image> BaseBackground() const { return ParallaxImages_.empty() ? nullptr : ParallaxImages_.front(); }
    void SetImageSprite(int imageIndex, std::shared_ptr<engine::Picture> newSprite) {
        ParallaxImages_.at(std::size_t(imageIndex))->Picture = std::move(newSprite);
    }
    void EnableImage(int imageIndex, bool enable) { ParallaxImages_.at(std::size_t(imageIndex))->Object().SetActive(enable); }

    // How the layers glitch; an unknown effect changes nothing.
    void SetEffectEnabledOnAllImages(bool enabled);
    void SetEffectIntensityOnAllImages(DigitalGlitchSpriteController::EffectType effectType, float newIntensity);
    void SetEffectIntensityOnImage(int index, DigitalGlitchSpriteController::EffectType effectType, float newIntensity) {
        ParallaxImageDigitalGlitchControllers_.at(std::size_t(index))->SetEffectValue(effectType, newIntensity);
    }

    /// The layers swing; otherwise they stay where they are.
    bool EnableEffect = true;

private:
    static constexpr std::array AmplifiedRatios{1.05f, 1.08f, 1.11f, 1.14f, 1.17f};
    void Created() override;
    void Update() override;
    glm::vec2 CanvasSize() const;

    std::vector<Ref<engine::Image>> ParallaxImages_;
    std::vector<Ref<DigitalGlitchSpriteController>> ParallaxImageDigitalGlitchControllers_;
    Ref<engine::PanelGroup> SelfCanvasGroup_;
    engine::OptionalRef<ParallaxBackgroundFadeTransition> FadeTransition_;
    DATA(ParallaxEffectBackground, EnableEffect, ParallaxImages_, ParallaxImageDigitalGlitchControllers_, SelfCanvasGroup_, FadeTransition_)

    std::array<float, 5> MoveRanges_{};
    std::vector<ParallexEffectData::YPivot> Pivots_;
    glm::vec2 RootSizeDelta_{0};
    float Speed_ = 0.35f;
    double StartTime_ = 0;
    bool FlipDirection_ = false;
};
NAMES(ParallaxEffectBackground::Transition, Overlay, Fade)

} // namespace QuorBrindlex
