/*
 * Provides the overlays of locked songs, one for each kind of unlock condition. ASongLockMenu adds
 * the hexagon halves and the flash to ALockOverlay, while its parameter Lock brings the condition.
 * The concrete classes contribute only their lists of scene data.
 */
#include "engine/scene/ComponentClass.h"
#include "engine/ui/Image.h"
#include "ui/ALockOverlay.h"

#include <algorithm>

namespace QuorBrindlex {

/// Closes over a locked song like a shutter: one half of a hexagon from above, one from below.
template <class Lock>
class ASongLockMenu : public ALockOverlay<Lock> {
protected:
    // DATA stands only in the concrete classes and names these inherited fields too, so a new
    // field here has to be added to each of their lists.
    Ref<engine::Image> Overlay_; // the flash of the unlocking
    Ref<SceneObject> UpperHexagonRectTransform_, LowerHexagonRecttransform_;

private:
    // Where the halves stand when closed; when open, both are at 0.
    static constexpr float UpperHexaganDisplayYPosition = -600, LowerHexaganDisplayYPosition = 225;
    using Base = ALockOverlay<Lock>;

    CameraEffectVariableValueCollection ShownEffects() const override {
        CameraEffectVariableValueCollection effects;
        effects.GrayScale = 0.4f;
        effects.Vignette = 0.5f;
        effects.Glitch = 0.05f;
        effects.ChromaticalFade = 0.2f;
        return effects;
    }

    Task<> MoveAsync(bool display, float durationInSecond) override {
        // Clears what an earlier flash may have left, since the overlay can be shown again.
        Overlay_->Color.A = 0;
        co_await engine::WhenAll{Base::MoveAsync(display, durationInSecond), MoveHalvesAsync(display, durationInSecond)};
    }

    Task<> MoveHalvesAsync(bool close, float durationInSecond) {
        co_await engine::Animate(
            this, durationInSecond,
            [=, this](float progress) {
                // Opening runs the same curve backwards. Halfway, closed is 0.5, which puts the
                // upper half at -300 and the lower one at 112.5. The clamp keeps rounding from
                // pushing them past their ends.
                const float closed = std::clamp(QuorEasing::EaseInOutCubic(0, 1, close ? progress : 1 - progress), 0.f, 1.f);
                UpperHexagonRectTransform_->GetRect()->SetAnchoredPosition({0, closed * UpperHexaganDisplayYPosition});
                LowerHexagonRecttransform_->GetRect()->SetAnchoredPosition({0, closed * LowerHexaganDisplayYPosition});
            },
            engine::StepClock::Unscaled);
    }

    // The base depends on Lock, so its method is found only through this->.
    Task<> PlayUnlockAnimationAsync() override { return this->PlayArcadeUnlockAnimationAsync(); }
    void Flash(float eased) override {
        // At 0 the flash is transparent and flat, at 1 opaque and at full height.
        Overlay_->Color.A = eased;
        Overlay_->Object().SetScale({1, eased, 1});
    }
    // Moves only the halves; unlike MoveAsync it leaves the overlay's alpha and the base's own
    // movement alone.
    Task<> OpenAsync(float durationInSecond) override { return MoveHalvesAsync(false, durationInSecond); }
};

class SongMenuMemoryKeyLockMenu : public ASongLockMenu<AGenericMemoryKeyLockMenu> {
    DATA(SongMenuMemoryKeyLockMenu, CanvasGroup_, EffectController_, UnlockHintText_, UnlockButton_, Overlay_, UpperHexagonRectTransform_,
         LowerHexagonRecttransform_)
};
COMPONENT(SongMenuMemoryKeyLockMenu)

class SongMenuDateTimeLockMenu : public ASongLockMenu<AGenericDateTimeLockMenu> {
    DATA(SongMenuDateTimeLockMenu, CanvasGroup_, EffectController_, UnlockHintText_, UnlockButton_, Overlay_, UpperHexagonRectTransform_,
         LowerHexagonRecttransform_)
};
COMPONENT(SongMenuDateTimeLockMenu)

class SongMenuStoryProgressLockMenu : public ASongLockMenu<AGenericPlayerStoryProgressLockMenu> {
    DATA(SongMenuStoryProgressLockMenu, CanvasGroup_, EffectController_, UnlockHintText_, UnlockButton_, Overlay_,
         UpperHexagonRectTransform_, LowerHexagonRecttransform_)
};
COMPONENT(SongMenuStoryProgressLockMenu)

} // namespace QuorBrindlex
