#pragma once

#include "core/catalogue/CameraEffectVariables.h"
#include "engine/ui/Button.h"
#include "engine/ui/Label.h"
#include "foundation/animations/ComponentAnimationExtensions.h"
#include "ui/AGenericLockMenu.h"
#include "ui/Turns.h"

#include <utility>

namespace QuorBrindlex {

/// What the overlays over locked things look like: a hint, a button, and the camera's effects behind them. `Lock` says how they open. An
/// animation waits for the one before it, so that an overlay can go from one item straight to the next.
template <class Lock>
class ALockOverlay : public Lock {
public:
    Task<> DisplayAsync(float durationInSecond, AGenericLockMenu::Rule unlockMethodIdentifier,
                        std::function<void()> postUnlockAction) override {
        co_await Lock::DisplayAsync(durationInSecond, std::move(unlockMethodIdentifier), std::move(postUnlockAction));
        co_await PlayDisplayAnimationAsync(true, durationInSecond);
    }
    Task<> HideAsync(float durationInSecond) override { return PlayDisplayAnimationAsync(false, durationInSecond); }

protected:
    void Created() override { UnlockButton_->OnClick(this, &ALockOverlay::TryAsync); }

    Task<> OnUnlockSuccessfulAsync(AGenericLockMenu::Rule rule) override {
        co_await engine::WhenAll{Lock::OnUnlockSuccessfulAsync(rule), PlayUnlockAnimationAsync()};
    }

    /// While it is shown.
    virtual CameraEffectVariableValueCollection ShownEffects() const = 0;
    /// All that comes and goes beside the camera's effects.
    virtual Task<> MoveAsync(bool display, float durationInSecond) {
        return CanvasGroupAnimationHelper::PlayFadeAnimationAsync(this, CanvasGroup_, display, durationInSecond);
    }
    virtual Task<> PlayUnlockAnimationAsync() { return PlayDisplayAnimationAsync(false, 1); }
    /// A grander one: the picture breaks up like on an old arcade screen, then the overlay opens.
    Task<> PlayArcadeUnlockAnimationAsync() {
        constexpr float duration = 1.5f;
        const auto turn = co_await Turns_.Take();
        co_await engine::Animate(
            this, duration * 3 / 5,
            [this](float progress) {
                const float eased = QuorEasing::EaseInOutSine(0, 1, progress);
                EffectController_->Set(&CameraEffectVariableValueCollection::ArcadeScreen, eased);
                Flash(eased);
            },
            engine::StepClock::Unscaled);
        co_await engine::WhenAll{
            CanvasGroupAnimationHelper::PlayFadeAnimationAsync(this, CanvasGroup_, 0, duration * 2 / 5, EasingType::easeInOutCubic),
            ChangeEffectsAsync(this->GetDefaultCameraEffectData(), duration * 2 / 5), OpenAsync(duration * 2 / 5)};
        SetShowing(false);
    }
    // What else happens in it.
    virtual void Flash(float /*eased*/) {}
    virtual Task<> OpenAsync(float /*durationInSecond*/) { return {}; }

    Task<> ChangeEffectsAsync(CameraEffectVariableValueCollection effects, float durationInSecond) {
        return CameraEffectVariableAnimationHelper::PlayAnimationAsync(this, EffectController_, effects, durationInSecond);
    }
    void SetShowing(bool showing) {
        this->IsAlreadyShowing = showing;
        this->Object().SetActive(showing);
    }

    Ref<engine::PanelGroup> CanvasGroup_;
    Ref<CameraRendererEffectVariableController> EffectController_;
    Ref<engine::Label> UnlockHintText_;
    Ref<engine::Button> UnlockButton_;
    Turns Turns_;

private:
    Task<> TryAsync() {
        const auto held = CanvasGroup_->Hold();
        co_await this->AttemptUnlockAsync();
    }

    Task<> PlayDisplayAnimationAsync(bool display, float durationInSecond) {
        const std::string hint = display ? this->ShortHintString(*this->UnlockMethodIdentifier) : "";
        const auto turn = co_await Turns_.Take();
        if (this->IsAlreadyShowing == display) co_return;
        this->Object().SetActive(true);
        if (display) UnlockHintText_->SetText(hint);
        co_await engine::WhenAll{MoveAsync(display, durationInSecond),
                                 ChangeEffectsAsync(display ? ShownEffects() : this->GetDefaultCameraEffectData(), durationInSecond)};
        SetShowing(display);
    }
};

} // namespace QuorBrindlex
