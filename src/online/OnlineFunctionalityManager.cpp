#include "online/OnlineFunctionalityManager.h"

#include "core/save/SaveManager.h"
#include "core/settings/PlayerSettingManager.h"
#include "engine/platform/Internet.h"
#include "foundation/QuorDebug.h"
#include "online/HostedServices.h"
#include "online/OnlineDatabasePlayerSaveDataHelper.h"

namespace QuorBrindlex {

using engine::Reachability, engine::Task;
using Manager = OnlineFunctionalityManager;
using SaveDataHelper = OnlineDatabasePlayerSaveDataHelper;
template <class T>
using Answer = Manager::Answer<T>;

bool Manager::HasInternet() { return engine::Internet::Way() != Reachability::None; }
bool Manager::P_ConnectedViaWifi() { return engine::Internet::Way() == Reachability::LocalNetwork; }
bool Manager::P_AutoUpdateEnabled() { return PlayerSettingManager::GetPlayerSettingValue<bool>(PlayerSettingOption::UseAutoCloud); }
bool Manager::P_OnlyUseAutoUpdateWhenWifi() { return PlayerSettingManager::GetPlayerSettingValue<bool>(PlayerSettingOption::UploadWithWifiOnly); }

void Manager::RequireInitialized() {
    if (!Initialized) throw engine::StateError("Not initialized");
}

/// What goes on by itself holds the player up no longer than this.
static Task<> LosePatienceAsync() { co_await engine::Delay(5000, engine::DelayClock::Real); }

Task<> Manager::InitializeAsync() {
    if (Initialized || !HasInternet()) co_return;
    if (const auto status = HostedServices::CheckDependencies(); status != DependencyStatus::Available) {
        QuorDebug::Log("Failed to initialize Online Functionality: {0}", engine::NameOf(status));
        co_return;
    }
    engine::Start(NotificationManager->Initialize());
    Initialized = true;
    QuorDebug::Log("The online services have started.");
    co_await engine::WhenAny{AutoSignInUser(), LosePatienceAsync()};
}

// --- Accounts ------------------------------------------------------------------------------------------------------------------------

Task<Manager::SignInAttemptStatus> Manager::AutoSignInUser() {
    const auto record = SaveManager::GetSignInInformationFromDisk();
    if (!record) co_return SignInAttemptStatus::MissingEmail;
    QuorDebug::Log("Signing the player in again.");
    const auto status = record->RefreshToken.empty() ? co_await AuthManager_->SignInUserAsync(record->Email, record->Password)
                                                     : co_await AuthManager_->SignInWithRefreshTokenAsync(record->RefreshToken);
    if (status == SignInAttemptStatus::Successful) SaveManager::SaveSignInInformationToDisk(AuthManager_->CurrentUser->RefreshToken);
    co_return status;
}

Task<Manager::RegisterStatus> Manager::RegisterUserAsync(std::string email, std::string password) {
    RequireInitialized();
    const auto status = co_await AuthManager_->RegisterUserAsync(std::move(email), std::move(password));
    if (status == RegisterStatus::Successful) SaveManager::SaveSignInInformationToDisk(AuthManager_->CurrentUser->RefreshToken);
    co_return status;
}

Task<Manager::SignInAttemptStatus> Manager::SignInUserAsync(std::string email, std::string password) {
    RequireInitialized();
    const auto status = co_await AuthManager_->SignInUserAsync(std::move(email), std::move(password));
    if (status != SignInAttemptStatus::Successful) co_return status;
    QuorDebug::Log("Sign-In Successful!");
    SaveManager::SaveSignInInformationToDisk(AuthManager_->CurrentUser->RefreshToken);
    co_return status;
}

Task<Manager::SendResetPasswordEmailStatus> Manager::SendPasswordResetEmailAsync(std::string email) {
    RequireInitialized();
    co_return co_await AuthManager_->SendResetPasswordEmailAsync(std::move(email));
}

void Manager::SignOutUser() {
    RequireInitialized();
    AuthManager_->SignOutUser();
    SaveManager::DeleteSignInInformationOnDisk();
}

Task<Manager::DeleteAccountStatus> Manager::DeleteCurrentUserAsync() {
    RequireInitialized();
    const auto deleted = co_await DatabaseManager_->DeleteUserCloudDataAsync(AuthManager_->CurrentUser);
    if (deleted != DatabaseOperationStatus::Successful) co_return DeleteAccountStatus::Failed;
    SaveManager::DeleteSignInInformationOnDisk();
    const auto outcome = co_await engine::Attempt(AuthManager_->DeleteCurrentUserAsync());
    co_return outcome.IsDone() ? DeleteAccountStatus::Successful : DeleteAccountStatus::Failed;
}

// --- Saves ---------------------------------------------------------------------------------------------------------------------------

Answer<Manager::SaveFileInformations> Manager::GetSaveFileInformationsAsync() {
    RequireInitialized();
    auto local = SaveDataHelper::GetLocalSaveFileInformation();
    auto [status, cloud] = co_await DatabaseManager_->GetCloudSaveDataInformationAsync(AuthManager_->CurrentUser);
    co_return std::pair(status, SaveFileInformations{std::move(local), std::move(cloud)});
}

Answer<SerializableObjectDictionary> Manager::GetSaveDataFromCloudAsync() {
    RequireInitialized();
    co_return co_await DatabaseManager_->GetCloudSaveDataAsync(AuthManager_->CurrentUser);
}

Task<DatabaseOperationStatus> Manager::UpdateUserSaveFileAsync() {
    RequireInitialized();
    if (!HasInternet()) co_return DatabaseOperationStatus::NoInternet;
    SaveDataHelper::PrepareLocalSaveFileForCloudUpdate();
    co_return co_await DatabaseManager_->UpdateUserSaveFileAsync(AuthManager_->CurrentUser, SaveManager::GetCurrentDeepCopySaveData());
}

bool Manager::SaveDataSerialStringDifferent(const SaveFileInformation& local, const SaveFileInformation& cloud) {
    RequireInitialized();
    QuorDebug::Log("{} vs {}", local.SerialString, cloud.SerialString);
    return local.SerialString != cloud.SerialString;
}

bool Manager::SaveDataNeedSync(const SaveFileInformation& local, const SaveFileInformation& cloud) {
    RequireInitialized();
    return !local.Equals(cloud);
}

Task<bool> Manager::AutoUpdateUserSaveFileAsync() {
    if (!HasInternet() || !P_AutoUpdateEnabled()) co_return false;
    if (P_OnlyUseAutoUpdateWhenWifi() && !P_ConnectedViaWifi()) co_return false;
    const auto updated = std::make_shared<bool>(false);
    co_await engine::WhenAny{[](this auto, std::shared_ptr<bool> result) -> Task<> { *result = co_await UpdateSilentlyAsync(); }(updated), LosePatienceAsync()};
    co_return *updated;
}

Task<bool> Manager::UpdateSilentlyAsync() {
    const auto outcome = co_await engine::Attempt([](this auto) -> Task<DatabaseOperationStatus> {
        RequireInitialized();
        if (!co_await CloudSaveIsFromHereAsync()) co_return DatabaseOperationStatus::UnknownError;
        co_return co_await UpdateUserSaveFileAsync();
    }());
    if (outcome.IsFailed()) QuorDebug::Log("Error happen when silent update: {}", engine::Describe(outcome.Error));
    const bool isUpdated = outcome.IsDone() && *outcome.Value == DatabaseOperationStatus::Successful;
    if (isUpdated) QuorDebug::Log("Silent Update successful");
    co_return isUpdated;
}

Task<bool> Manager::CloudSaveIsFromHereAsync() {
    using Helper = SaveDataHelper;
    const auto [status, inCloud] = co_await DatabaseManager_->GetCloudSaveSerialAsync(AuthManager_->CurrentUser);
    if (status != DatabaseOperationStatus::Successful) co_return false;
    const auto known = [](const char* key) { return SaveManager::LoadValue<std::string>(key, "", Helper::SaveKey); };
    // An upload whose answer was lost has arrived or not: the stamp before it counts as well.
    if (!inCloud.empty() && inCloud != known(Helper::SerialStringInSaveFileKey) && inCloud != known(Helper::LastCloudSerialKey)) co_return false;
    SaveManager::SaveValue(Helper::LastCloudSerialKey, inCloud, Helper::SaveKey);
    co_return true;
}

// --- Votes ---------------------------------------------------------------------------------------------------------------------------

Task<DatabaseOperationStatus> Manager::CastUserVoteAsync(std::string questionUUID, int option) {
    return DatabaseManager_->CastUserVoteAsync(AuthManager_->CurrentUser, std::move(questionUUID), option);
}
Answer<bool> Manager::UserHasVotedOnQuestionAsync(std::string questionUUID) {
    return DatabaseManager_->UserHasVotedOnQuestionAsync(AuthManager_->CurrentUser, std::move(questionUUID));
}
Answer<int> Manager::GetUserVoteOnQuestionAsync(std::string questionUUID) {
    return DatabaseManager_->GetUserVoteOnQuestion(AuthManager_->CurrentUser, std::move(questionUUID));
}
Answer<engine::DateTime> Manager::GetUserVoteTimeOnQuestion(std::string questionUUID) {
    return DatabaseManager_->GetUserVoteTimeOnQuestion(AuthManager_->CurrentUser, std::move(questionUUID));
}
Answer<int> Manager::GetVoteOnQuestionOptionAsync(std::string questionUUID, int option) {
    return DatabaseManager_->GetVoteOnQuestionOptionAsync(std::move(questionUUID), option);
}

} // namespace QuorBrindlex
