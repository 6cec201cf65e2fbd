#pragma once

#include "engine/ui/Image.h"
#include "engine/ui/PanelGroup.h"
#include "ui/visuals/ParallaxEffectBackground.h"

#include <array>
#include <memory>

namespace QuorBrindlex {

/// The picture behind a story. The next one waits in a second layer behind it.
class GenericUIStoryBoardBackgroundController : public Component {
public:
    enum class TransitionMode { BlackOverLayFadeInOut, whiteOverLayFadeInOut, FadeInOut };
    using EffectType = DigitalGlitchSpriteController::EffectType;

    Task<> ChangeBackgroundAsync(std::shared_ptr<ParallexEffectData> newBackgroundSprite, TransitionMode mode, float durationInSecond);
    /// Of the picture on show alone.
    void SetImageSprite(int imageIndex, std::shared_ptr<engine::Picture> newSprite) {
        CurrentBackground().SetImageSprite(imageIndex, std::move(newSprite));
    }

    // These hold for the next picture too.
    void SetBackgroundAlpha(float alpha) { CanvasGroup_->Alpha = alpha; }
    void AdjustRatio();
    void SetParallaxEffectEnabled(bool enabled);
    void SetEffectEnabled(bool enabled);
    void ApplyEffect(EffectType effectType, float intensity);
    void ApplyEffectOnImage(int imageIndex, EffectType effectType, float intensity);

private:
    ParallaxEffectBackground& CurrentBackground() const { return *Backgrounds_[Current_]; }
    ParallaxEffectBackground& HiddenBackground() const { return *Backgrounds_[1 - Current_]; }
    void ChangeBackgroundOrders();
    Task<> PlayOverlayAsync(engine::Color color, std::shared_ptr<ParallexEffectData> newSprites, float durationInSecond);
    Task<> PlayFadeAsync(std::shared_ptr<ParallexEffectData> newSprites, float durationInSecond);

    std::array<Ref<ParallaxEffectBackground>, 2> Backgrounds_; // each in a holder of its own; the first is on show at the beginning
    Ref<engine::Image> Overlay_;
    Ref<engine::PanelGroup> CanvasGroup_;
    DATA(GenericUIStoryBoardBackgroundController, Backgrounds_, Overlay_, CanvasGroup_)
    std::size_t Current_ = 0;
};
NAMES(GenericUIStoryBoardBackgroundController::TransitionMode, BlackOverLayFadeInOut, whiteOverLayFadeInOut, FadeInOut)

} // namespace QuorBrindlex
