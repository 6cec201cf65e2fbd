/*
 * Runs the settings page for the online account and the cloud save. The page watches the
 * connection, the state of the services and the sign-in, and turns its blocks on or off to match.
 * The buttons in those blocks go through Bind, which locks their panel while a flow waits. Upload
 * and download both begin by fetching the two saves, then hand over to SaveFileMenu, which gets
 * UpdateUserSaveDataToCloudAsync to call back. The upload can lead back to the download when the
 * cloud's save has changed in the meantime.
 */
#include "menus/settings/PlayerSettingCloudSettingManager.h"

#include "core/localization/TextManager.h"
#include "core/settings/PlayerSettingManager.h"
#include "engine/base/Format.h"
#include "engine/base/Text.h"
#include "engine/scene/ComponentClass.h"
#include "engine/task/Watch.h"
#include "engine/text/TextTag.h"
#include "foundation/ControlExtensions.h"
#include "online/AccountInformationMenu.h"
#include "online/OnlineFunctionalityManager.h"
#include "online/SaveFileMenu.h"
#include "ui/IngameNotifyMenu.h"
#include "ui/NoticeMenu.h"

#include <algorithm>

namespace QuorBrindlex {

COMPONENT(PlayerSettingCloudSettingManager)
COMPONENT(PlayerSettingCloudAccountSignedInSetting)
COMPONENT(PlayerSettingCloudAccountSignedOutSetting)
COMPONENT(PlayerSettingCloudSyncSetting)

using Online = OnlineFunctionalityManager;
using Option = PlayerSettingOption;
using Settings = PlayerSettingManager;
using Decision = DoubleChoiceMenu::Decision;

static std::string Text(const char* key) { return TextManager::GetParsedTextByKey(key); }

/// Lets a button begin a flow that may wait for the servers. Until it ends, its panel is greyed out.
static void Bind(const Ref<engine::Button>& button, const Ref<engine::PanelGroup>& panel, Task<> (*flow)()) {
    // Taking the closure itself by value puts its captures into the coroutine's own frame, where
    // they outlive each wait, even if the button's handler is gone by then.
    button->OnClick(button, [=](this auto) -> Task<> {
        panel->Interactable = false;
        // A failure is held back until the panel can be used again and is then thrown on; thrown
        // directly, it would leave the panel locked.
        const auto outcome = co_await engine::Attempt(flow());
        panel->Interactable = true;
        if (outcome.IsFailed()) std::rethrow_exception(outcome.Error);
    });
}

// --- The page ------------------------------------------------------------------------------------------------------------------------

void PlayerSettingCloudSettingManager::AssignFunctionality() {
    // The new value is ignored, so this also starts an initialization when the connection is lost.
    engine::Watch(this, Online::HasInternet, [](bool) { engine::Start(Online::InitializeAsync()); });
    // One tuple for all three values, so that a change of any of them updates the blocks.
    const auto state = [] { return std::tuple(Online::HasInternet(), Online::Initialized, Online::UserHasSignedIn()); };
    engine::Watch(this, state, [this](const auto&) { UpdateBlocks(); });
}

/// Who was signed in when the servers couldn't be reached is so again as soon as they can.
void PlayerSettingCloudSettingManager::UpdateDisplay() { engine::Start(Online::InitializeAsync()); }

void PlayerSettingCloudSettingManager::UpdateBlocks() {
    // Initialized may still be true from before the connection broke, so it counts only together
    // with the internet.
    const bool hasInternet = Online::HasInternet(), hasService = hasInternet && Online::Initialized, isSignedIn = Online::UserHasSignedIn();
    // Exactly one of the first four blocks is on in each state, and the manual sync goes with the
    // signed-in block. A new state has to keep these conditions exclusive, or two blocks would
    // show at once.
    NoInternetBlock_->SetActive(!hasInternet);
    NoServiceBlock_->SetActive(hasInternet && !hasService);
    SignedOutSetting_->SetActive(hasService && !isSignedIn);
    SignedInSetting_->SetActive(hasService && isSignedIn);
    ManualSyncSetting_->SetActive(hasService && isSignedIn);
}

// --- The account ---------------------------------------------------------------------------------------------------------------------

void PlayerSettingCloudAccountSignedOutSetting::Created() {
    using Prompt = OnlineAccountUserInterfaceUtility;
    Bind(SignInButton_, SelfCanvasGroup_, Prompt::PromptUserToSignInWithResultNoticeAsync);
    Bind(RegisterButton_, SelfCanvasGroup_, Prompt::PromptUserToRegisterWithResultNoticeAsync);
}

void PlayerSettingCloudAccountSignedInSetting::Created() {
    Bind(SignOutButton_, SelfCanvasGroup_, SignOutAsync);
    Bind(DeleteButton_, SelfCanvasGroup_, DeleteAsync);
}

void PlayerSettingCloudAccountSignedInSetting::Enabled() {
    // The address is text from outside, so its characters must not be read as tags of the label.
    AccountText_->SetText(
        engine::FormatText(Text("Cloud_SignedIn_Account_Status"), engine::WithoutTagMeaning(GetMaskedEmail(Online::UserEmail()))));
}

std::string PlayerSettingCloudAccountSignedInSetting::GetMaskedEmail(const std::string& email) {
    const auto parts = engine::Split(email, '@');
    // Without an @ nothing is shown at all, and with nothing before it just the part behind it.
    if (parts.size() < 2) return "";
    if (parts[0].empty()) return parts[1];
    // Counts characters and not bytes, so that a letter of several bytes is neither cut in half
    // nor given several stars.
    const std::u32string name = engine::ToCharacters(parts[0]);
    // Three tenths, rounded down, but at least one: ten characters show three and seven stars, two
    // show one and one star. A name of a single character is therefore shown whole.
    const std::size_t shown = std::max<std::size_t>(1, name.size() * 3 / 10);
    return engine::FromCharacters(name.substr(0, shown)) + std::string(name.size() - shown, '*') + "@" + parts[1];
}

Task<> PlayerSettingCloudAccountSignedInSetting::SignOutAsync() {
    if (co_await DoubleChoiceMenu::GetDecisionAsync(Text("Cloud_Confirm_SignOut")) == Decision::Yes) Online::SignOutUser();
}

Task<> PlayerSettingCloudAccountSignedInSetting::DeleteAsync() {
    if (co_await DoubleChoiceMenu::WarnAsync(Text("Cloud_Confirm_DeleteAccoumt")) == Decision::No) co_return;
    // Whatever kept the account from being deleted, the player gets the same failure notice.
    const bool isDeleted = co_await Online::DeleteCurrentUserAsync() == Online::DeleteAccountStatus::Successful;
    co_await NoticeMenu::DisplayAsync(Text(isDeleted ? "Cloud_DeleteAccount_Successful" : "Cloud_DeleteAccount_Failed"));
}

// --- The save ------------------------------------------------------------------------------------------------------------------------

void PlayerSettingCloudSyncSetting::Created() {
    const auto read = [](Option option) { return [=] { return Settings::GetPlayerSettingValue<bool>(option); }; };
    ToggleExtension::AssignFunctionality(AutoUploadToggle_, read(Option::UseAutoCloud), [](bool on) {
        Settings::SetPlayerSetting(Option::UseAutoCloud, on);
        // Turning automatic uploads off clears the Wi-Fi choice too; turning them on again doesn't
        // bring it back.
        if (!on) Settings::SetPlayerSetting(Option::UploadWithWifiOnly, false);
    });
    ToggleExtension::AssignFunctionality(AutoUploadWithWifiToggle_, read(Option::UploadWithWifiOnly),
                                         [](bool on) { Settings::SetPlayerSetting(Option::UploadWithWifiOnly, on); });
    // Follows the stored setting and not the toggle, so the second toggle also locks when the
    // setting is changed elsewhere.
    engine::Watch(this, read(Option::UseAutoCloud), [this](bool on) { AutoUploadWithWifiToggle_->SetInteractable(on); });
    Bind(UpdateButton_, SelfCanvasGroup_, ConfirmUserUpdateAsync);
    Bind(DownloadButton_, SelfCanvasGroup_, DownloadUserSaveDataFromCloudAsync);
}

Task<> PlayerSettingCloudSyncSetting::ConfirmUserUpdateAsync() {
    const auto [status, saves] = co_await Online::GetSaveFileInformationsAsync();
    // Nothing is uploaded yet: the menu shows both saves and receives the upload as its callback.
    if (status == DatabaseOperationStatus::Successful)
        SaveFileMenu::Instance->DefaultUpdateConfirm(saves.Local, saves.Cloud, UpdateUserSaveDataToCloudAsync);
    else co_await ExplainMissingSaveAsync(status, "Cloud_CloudSave_Upload_Failure_GeneralError");
}

Task<> PlayerSettingCloudSyncSetting::DownloadUserSaveDataFromCloudAsync() {
    // The saves are used only after a success. If they already agree there is nothing to choose,
    // and a notice ends the flow.
    const auto [status, saves] = co_await Online::GetSaveFileInformationsAsync();
    if (status != DatabaseOperationStatus::Successful) co_await ExplainMissingSaveAsync(status, "Cloud_TakeSave_Failed");
    else if (!Online::SaveDataNeedSync(saves.Local, saves.Cloud)) co_await NoticeMenu::DisplayAsync(Text("Cloud_SaveFilesInSync"));
    else
        SaveFileMenu::Instance->DefaultChooseSaveFileWhenDownload(saves.Local, saves.Cloud, UpdateUserSaveDataToCloudAsync, [] {
            const auto& settings = PlayerSettingGeneralUIManager::Instance;
            // This flow can be started from any scene, so the settings are left only if they are
            // open.
            if (settings->Object().IsActive()) settings->Exit();
        });
}

Task<> PlayerSettingCloudSyncSetting::ExplainMissingSaveAsync(DatabaseOperationStatus status, std::string failureKey) {
    // No save in the cloud is no error but the chance for a first upload. It passes nullopt
    // because there is nothing to replace, and it is started on its own, so the calling flow ends
    // without waiting for it.
    if (status == DatabaseOperationStatus::NoData) {
        if (co_await DoubleChoiceMenu::GetDecisionAsync(Text("ConfirmManualDowload_Failed_NoRecord")) == Decision::Yes)
            engine::Start(UpdateUserSaveDataToCloudAsync(std::nullopt));
    } else {
        // A missing sign-in has its own text. For the rest the caller names the key, since uploads
        // and downloads fail with different words.
        co_await NoticeMenu::DisplayAsync(
            Text(status == DatabaseOperationStatus::UserNotSignedIn ? "GeneralCloudAction_Failed_NotSignedIn" : failureKey.c_str()));
    }
}

Task<> PlayerSettingCloudSyncSetting::UpdateUserSaveDataToCloudAsync(std::optional<std::string> replaced) {
    const auto status = co_await Online::UpdateUserSaveFileAsync(std::move(replaced));
    if (status == DatabaseOperationStatus::Successful) {
        IngameNotifyMenu::Instance->Display(Text("Cloud_CloudSave_UploadSuccessful"), 1.25f);
    } else if (status == DatabaseOperationStatus::SaveReplaced) {
        // The cloud no longer holds the save that was to be replaced. The player is told so and
        // chooses again between fresh copies, which may lead back here with the newer one.
        co_await NoticeMenu::DisplayAsync(Text("Cloud_CloudSave_Replaced"));
        co_await DownloadUserSaveDataFromCloudAsync();
    } else {
        co_await NoticeMenu::DisplayAsync(Text("Cloud_CloudSave_Upload_Failure_GeneralError"));
    }
}

} // namespace QuorBrindlex
