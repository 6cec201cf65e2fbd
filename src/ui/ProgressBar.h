#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/Label.h"
#include "engine/ui/PanelGroup.h"
#include "engine/ui/Slider.h"
#include "ui/GenericMenu.h"

#include <functional>
#include <string>

namespace QuorBrindlex {

/// Shows how far long work has come. The screens behind it ignore their input meanwhile.
class ProgressBar : public CommonMenu {
public:
    static constexpr float AnimationDuration = 0.3f;
    static inline Ref<ProgressBar> Instance;

    /// With `cancel`, a button offers the player to end the work by it.
    void Show(std::function<void()> cancel = {});
    /// From 0 to 1. What is no number changes nothing.
    void UpdateProgress(float newProgressPercentage);
    void UpdateHintText(const std::string& newHintText) { HintText_->SetText(newHintText); }
    void Exit();

private:
    void Created() override;
    const char* SelfTag() const override { return "ProgressBar"; }
    Task<> PlayAnimationAsync(bool display);

    Ref<engine::PanelGroup> CanvasGroup_;
    Ref<engine::Button> CancelButton_;
    Ref<engine::Slider> Bar_;
    Ref<engine::Label> PercentageText_, HintText_;
    std::function<void()> Cancel_;
    DATA(ProgressBar, CanvasGroup_, CancelButton_, Bar_, PercentageText_, HintText_)
};

} // namespace QuorBrindlex
