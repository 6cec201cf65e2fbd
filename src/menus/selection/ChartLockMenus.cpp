/*
 * Provides the two overlays for locked charts, one opened by memory keys and one by date and time.
 * Both share a template that sits on the common lock overlay and adds the camera effects, the
 * sound and the particles of unlocking.
 */
#include "core/audio/AudioManager.h"
#include "engine/graphics/ParticleSystem.h"
#include "engine/scene/ComponentClass.h"
#include "ui/ALockOverlay.h"

namespace QuorBrindlex {

/// Lies over the final checkpoint while it shows a locked chart.
template <class Lock>
class AChartLockMenu : public ALockOverlay<Lock> {
protected:
    std::shared_ptr<engine::AudioClip> UnlockSFX_;
    Ref<engine::ParticleSystem> UnlockParticles_;

private:
    CameraEffectVariableValueCollection ShownEffects() const override {
        CameraEffectVariableValueCollection effects;
        effects.GrayScale = 0.2f;
        effects.Vignette = effects.Glitch = effects.ChromaticalFade = 0.05f;
        return effects;
    }
    // Not a coroutine: sound and particles start as soon as it is called, and the caller waits
    // only for the base's animation.
    Task<> PlayUnlockAnimationAsync() override {
        AudioManager::Instance->PlayOneShotChannel(AudioChannel::UIFX, UnlockSFX_);
        UnlockParticles_->Play();
        return ALockOverlay<Lock>::PlayUnlockAnimationAsync();
    }
};

class ChartMenuMemoryKeyLockMenu : public AChartLockMenu<AGenericMemoryKeyLockMenu> {
    // The template has no DATA of its own, so each menu lists the inherited fields too.
    DATA(ChartMenuMemoryKeyLockMenu, CanvasGroup_, EffectController_, UnlockHintText_, UnlockButton_, UnlockSFX_, UnlockParticles_)
};
COMPONENT(ChartMenuMemoryKeyLockMenu)

class ChartMenuDateTimeLockMenu : public AChartLockMenu<AGenericDateTimeLockMenu> {
    /// It stands there at once, and goes with the camera's effects.
    Task<> MoveAsync(bool, float) override { return {}; }
    DATA(ChartMenuDateTimeLockMenu, CanvasGroup_, EffectController_, UnlockHintText_, UnlockButton_, UnlockSFX_, UnlockParticles_)
};
COMPONENT(ChartMenuDateTimeLockMenu)

} // namespace QuorBrindlex
