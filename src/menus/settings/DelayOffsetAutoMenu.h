#pragma once

#include "engine/task/Routine.h"
#include "engine/ui/Image.h"
#include "engine/ui/Label.h"
#include "menus/settings/AGenericDelayOffsetMenu.h"
#include "menus/settings/CalibrationClick.h"

#include <optional>
#include <vector>

namespace QuorBrindlex {

/// Measures the delay offset: the player taps to a click eight times, and how late the last six taps came is the result.
class DelayOffsetAutoMenu : public AGenericDelayOffsetMenu {
public:
    /// The whole calibration; it ends when the menu is closed again.
    Task<> ShowAsync();
    /// Otherwise the result is stored without a question.
    bool ConfirmUserApplySetting = true;

private:
    void Update() override;
    Task<> TuneAsync();
    Task<> ClickAsync();
    Task<> ConfirmUserApplyAsync();
    Task<> ExitAsync();
    void ApplyuserSetting() const;
    float GetUserDelayOffsetResultInSec() const;
    void PlayProgressInformationAnimation(int clickTime);

    Ref<engine::Label> CountText_;
    Ref<engine::Image> ClickProgressImage_;
    DATA(DelayOffsetAutoMenu, ConfirmUserApplySetting, CountText_, ClickProgressImage_)

    std::optional<CalibrationClick> Click_; // while the player taps
    std::vector<float> ClickOffsets_;       // in seconds; a tap before its click counts as 0
    engine::Routine Animation_;
};

} // namespace QuorBrindlex
