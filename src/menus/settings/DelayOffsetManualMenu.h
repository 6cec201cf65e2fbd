#pragma once

#include "engine/task/Routine.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Label.h"
#include "menus/settings/AGenericDelayOffsetMenu.h"
#include "menus/settings/CalibrationClick.h"
#include "ui/ValueSelectors.h"

#include <optional>

namespace QuorBrindlex {

/// A line that slides to its mark, and flashes there, on each beat.
class DelayOffsetMeasureSlideAnimation : public Component {
public:
    void Reset();
    void UpdateAnimation(double beats);

private:
    void PlayNewBeatAnimation();

    Ref<engine::Image> MovingLine_, CenterIndicatorImage_;
    Ref<SceneObject> StartLine_, EndLine_;
    DATA(DelayOffsetMeasureSlideAnimation, MovingLine_, CenterIndicatorImage_, StartLine_, EndLine_)
    int LastBeat_ = 0;
    engine::Routine Animation_;
};

/// Sets the delay offset by ear: the player steps it until the click is heard when the line arrives. Each step is stored at once.
class DelayOffsetManualMenu : public AGenericDelayOffsetMenu {
public:
    /// Ends when the clicks run; the menu stays open until the player leaves it.
    Task<> ShowAsync();

private:
    void Created() override;
    void Update() override;
    void AdjustDelayOffset(float increment);
    void UpdateDisplay();
    Task<> ExitAsync();

    Ref<DelayOffsetMeasureSlideAnimation> SlideAnimation_;
    Ref<engine::Label> DelayOffsetText_;
    Ref<engine::Button> ExitButton_;
    Ref<GenericDoubleSelectors> OffsetSelector_5_, OffsetSelector_10_;
    DATA(DelayOffsetManualMenu, SlideAnimation_, DelayOffsetText_, ExitButton_, OffsetSelector_5_, OffsetSelector_10_)

    std::optional<CalibrationClick> Click_; // while the menu is open
};

} // namespace QuorBrindlex
