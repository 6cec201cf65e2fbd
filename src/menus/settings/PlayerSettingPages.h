#pragma once

#include "core/settings/PlayerSettingManager.h"
#include "engine/scene/Template.h"
#include "engine/ui/DropDown.h"
#include "engine/ui/Toggle.h"
#include "menus/settings/DelayOffsetAutoMenu.h"
#include "menus/settings/DelayOffsetManualMenu.h"
#include "menus/settings/PlayerSettingGeneralUIManager.h"
#include "ui/ValueSelectors.h"

#include <functional>
#include <memory>
#include <optional>
#include <vector>

namespace QuorBrindlex {

/// All that changes how a song plays, row by row. Every control shows the stored value and writes it at once.
class PlayerSettingStageSettingUIManager : public GenericPlayerSettingManager {
private:
    void UpdateDisplay() override;
    void AddRows();
    void AddHeading(const char* key);
    void AddVolume(PlayerSettingOption option, AudioChannel channel);
    /// From 0 to 1, shown as 0 to 10.
    void AddShare(PlayerSettingOption option);
    void AddToggle(PlayerSettingOption option);
    void AddHitSound(PlayerSettingOption option);
    void AddIndex(PlayerSettingOption option, const char* textKey);
    /// With one colour that always follows it.
    void AddColor(PlayerSettingOption option, std::optional<PlayerSettingOption> follower = {});
    struct RowAction {
        const char* Name;
        std::function<void()> Do;
    };
    void AddButtons(const char* key, const char* explanationKey, std::vector<RowAction> actions);
    template <class Control>
    Ref<Control> AddRow(const std::shared_ptr<engine::Template>& madeFrom, const std::string& captionKey);

    Ref<SceneObject> Rows_;
    std::optional<Language> WrittenIn_;
    std::shared_ptr<engine::Template> Heading_, FourStepperRow_, StepperRow_, ToggleRow_, ButtonsRow_, RowButton_, HitSoundRow_, ColorRow_;
    Ref<DelayOffsetAutoMenu> AutoOffsetMenu_;
    Ref<DelayOffsetManualMenu> OffsetMenu_;
    DATA(PlayerSettingStageSettingUIManager, Rows_, Heading_, FourStepperRow_, StepperRow_, ToggleRow_, ButtonsRow_, RowButton_,
         HitSoundRow_, ColorRow_, AutoOffsetMenu_, OffsetMenu_)
};

/// Shifts the game's clock, which date locks read. The device's own stays as it is, and so does the game's after the next start.
class PlayerSettingTimeSetter : public Component {
private:
    void Created() override;
    Ref<FloatFourSelectors> YearSelector_;
    Ref<FloatValueDoubleSelector> MonthSelector_, DaySelector_, HourSelector_, MinuteSelector_;
    Ref<engine::Button> SyncModeButton_;
    DATA(PlayerSettingTimeSetter, YearSelector_, MonthSelector_, DaySelector_, HourSelector_, MinuteSelector_, SyncModeButton_)
};

/// Language, tutorial, streamer mode, the documents and the clock.
class PlayerSettingOtherSettingUIManager : public GenericPlayerSettingManager {
private:
    void AssignFunctionality() override;
    void UpdateDisplay() override;
    Task<> ChangeLanguageAsync(int index);
    Task<> PlayTutorialAsync();

    Ref<engine::DropDown> LanguageDropdown_;
    Ref<engine::Button> TutorialButton_, StreamerModeExplainButton_, ReviewTermsAndConditionButton_, ReviewPrivacyPolicyButton_,
        ReviewLicenseButton_;
    Ref<engine::Toggle> StreamerModeToggle_;
    DATA(PlayerSettingOtherSettingUIManager, LanguageDropdown_, TutorialButton_, StreamerModeExplainButton_, ReviewTermsAndConditionButton_,
         ReviewPrivacyPolicyButton_, ReviewLicenseButton_, StreamerModeToggle_)
    int LanguageDropdownLastValue_ = 0;
};

} // namespace QuorBrindlex
