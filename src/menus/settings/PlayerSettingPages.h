#pragma once

#include "core/settings/PlayerSettingManager.h"
#include "engine/scene/Template.h"
#include "engine/ui/DropDown.h"
#include "engine/ui/Toggle.h"
#include "menus/settings/PlayerSettingGeneralUIManager.h"
#include "ui/ValueSelectors.h"

#include <memory>

namespace QuorBrindlex {

/// All that changes how a song plays, row by row. Every control shows the stored value and writes it at once.
class PlayerSettingStageSettingUIManager : public GenericPlayerSettingManager {
private:
    void AssignFunctionality() override;
    void AddHeading(const char* key);
    void AddVolume(PlayerSettingOption option, AudioChannel channel);
    /// From 0 to 1, shown as 0 to 10.
    void AddShare(PlayerSettingOption option);
    void AddToggle(PlayerSettingOption option);
    void AddHitSound(PlayerSettingOption option);
    void AddIndex(PlayerSettingOption option, const char* textKey);
    template <class Control>
    Ref<Control> AddRow(const std::shared_ptr<engine::Template>& madeFrom, const std::string& captionKey);

    Ref<SceneObject> Rows_;
    std::shared_ptr<engine::Template> Heading_, FourStepperRow_, StepperRow_, ToggleRow_;
    DATA(PlayerSettingStageSettingUIManager, Rows_, Heading_, FourStepperRow_, StepperRow_, ToggleRow_)
};

/// Language, tutorial, streamer mode and the documents.
class PlayerSettingOtherSettingUIManager : public GenericPlayerSettingManager {
private:
    void AssignFunctionality() override;
    void UpdateDisplay() override;
    Task<> ChangeLanguageAsync(int index);
    Task<> PlayTutorialAsync();

    Ref<engine::DropDown> LanguageDropdown_;
    Ref<engine::Button> TutorialButton_, StreamerModeExplainButton_, ReviewTermsAndConditionButton_, ReviewPrivacyPolicyButton_, ReviewLicenseButton_;
    Ref<engine::Toggle> StreamerModeToggle_;
    DATA(PlayerSettingOtherSettingUIManager, LanguageDropdown_, TutorialButton_, StreamerModeExplainButton_, ReviewTermsAndConditionButton_,
         ReviewPrivacyPolicyButton_, ReviewLicenseButton_, StreamerModeToggle_)
    int LanguageDropdownLastValue_ = 0;
};

} // namespace QuorBrindlex
