#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/Label.h"
#include "engine/ui/Toggle.h"
#include "menus/settings/PlayerSettingGeneralUIManager.h"
#include "online/OnlineDatabaseManager.h"

#include <optional>
#include <string>

namespace QuorBrindlex {

/// The account that is signed in.
class PlayerSettingCloudAccountSignedInSetting : public Component {
public:
    /// Shows enough of an address for its owner to know it, and too little for anybody else who sees the screen.
    static std::string GetMaskedEmail(const std::string& email);

private:
    void Created() override;
    void Enabled() override;
    static Task<> SignOutAsync();
    static Task<> DeleteAsync();

    Ref<engine::PanelGroup> SelfCanvasGroup_;
    Ref<engine::Label> AccountText_;
    Ref<engine::Button> SignOutButton_, DeleteButton_;
    DATA(PlayerSettingCloudAccountSignedInSetting, SelfCanvasGroup_, AccountText_, SignOutButton_, DeleteButton_)
};

/// The ways to an account.
class PlayerSettingCloudAccountSignedOutSetting : public Component {
private:
    void Created() override;

    Ref<engine::PanelGroup> SelfCanvasGroup_;
    Ref<engine::Button> SignInButton_, RegisterButton_;
    DATA(PlayerSettingCloudAccountSignedOutSetting, SelfCanvasGroup_, SignInButton_, RegisterButton_)
};

/// Uploads and downloads of the save: after each song by itself, or now.
class PlayerSettingCloudSyncSetting : public Component {
public:
    /// Lets the player choose between the save of this device and the cloud's, from any scene.
    static Task<> DownloadUserSaveDataFromCloudAsync();

private:
    void Created() override;
    static Task<> ConfirmUserUpdateAsync();
    /// What another device has put there meanwhile is shown first.
    static Task<> UpdateUserSaveDataToCloudAsync(std::optional<std::string> replaced);
    /// Tells the player why there is nothing to compare, and offers the first upload.
    static Task<> ExplainMissingSaveAsync(DatabaseOperationStatus status, std::string failureKey);

    Ref<engine::PanelGroup> SelfCanvasGroup_;
    Ref<engine::Toggle> AutoUploadToggle_, AutoUploadWithWifiToggle_;
    Ref<engine::Button> UpdateButton_, DownloadButton_;
    DATA(PlayerSettingCloudSyncSetting, SelfCanvasGroup_, AutoUploadToggle_, AutoUploadWithWifiToggle_, UpdateButton_, DownloadButton_)
};

/// The page of the account and the save in the cloud. It starts the online services if nobody could before.
class PlayerSettingCloudSettingManager : public GenericPlayerSettingManager {
private:
    void AssignFunctionality() override;
    void UpdateDisplay() override;
    void UpdateBlocks();

    Ref<SceneObject> NoInternetBlock_, NoServiceBlock_, SignedOutSetting_, SignedInSetting_, ManualSyncSetting_;
    DATA(PlayerSettingCloudSettingManager, NoInternetBlock_, NoServiceBlock_, SignedOutSetting_, SignedInSetting_, ManualSyncSetting_)
};

} // namespace QuorBrindlex
