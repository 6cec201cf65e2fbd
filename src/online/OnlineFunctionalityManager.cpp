/*
 * Passes the game's requests on to the account and database managers and decides when the save may
 * be uploaded. InitializeAsync must succeed before accounts and saves can be used; it also signs
 * the player in, and the calls for saves and votes hand on whoever is the current user at that
 * moment. Uploads that the player asks for and automatic ones wait in the same queue and end in
 * UploadAsync, which stamps the save and sends it. A failed automatic upload leaves its reason in
 * shared state until somebody takes it.
 */
#include "online/OnlineFunctionalityManager.h"

#include "core/save/SaveManager.h"
#include "core/settings/PlayerSettingManager.h"
#include "engine/platform/Internet.h"
#include "foundation/QuorDebug.h"
#include "online/HostedServices.h"
#include "online/OnlineDatabasePlayerSaveDataHelper.h"
#include "ui/Turns.h"

namespace QuorBrindlex {

using engine::Reachability, engine::Task;
using Manager = OnlineFunctionalityManager;
using SaveDataHelper = OnlineDatabasePlayerSaveDataHelper;
// The return type of a member defined outside its class is looked up before the class scope opens,
// so the alias has to be repeated here.
template <class T>
using Answer = Manager::Answer<T>;

// Tells only that the device has some connection, not that the servers answer.
bool Manager::HasInternet() { return engine::Internet::Way() != Reachability::None; }
bool Manager::P_ConnectedViaWifi() { return engine::Internet::Way() == Reachability::LocalNetwork; }
bool Manager::P_AutoUpdateEnabled() { return PlayerSettingManager::GetPlayerSettingValue<bool>(PlayerSettingOption::UseAutoCloud); }
bool Manager::P_OnlyUseAutoUpdateWhenWifi() {
    return PlayerSettingManager::GetPlayerSettingValue<bool>(PlayerSettingOption::UploadWithWifiOnly);
}

void Manager::RequireInitialized() {
    if (!Initialized) throw engine::StateError("Not initialized");
}

Task<> Manager::InitializeAsync() {
    // Leaves everything untouched without a connection, so a later call begins from the start.
    if (!HasInternet()) co_return;
    if (!Initialized) {
        if (const auto status = HostedServices::CheckDependencies(); status != DependencyStatus::Available) {
            QuorDebug::Log("Failed to initialize Online Functionality: {0}", engine::NameOf(status));
            co_return;
        }
        // Started and not awaited, so that signing in doesn't wait for the registration for
        // messages.
        engine::Start(NotificationManager->Initialize());
        Initialized = true;
        QuorDebug::Log("The online services have started.");
    }
    if (UserHasSignedIn()) co_return;
    // A sign-in that is still running is joined: two callers at once await the same attempt. One
    // that has ended without a user is replaced by a new one.
    if (SigningIn_.IsDone()) SigningIn_ = AutoSignInUser();
    co_await SigningIn_;
}

// --- Accounts ------------------------------------------------------------------------------------------------------------------------

Task<Manager::SignInAttemptStatus> Manager::AutoSignInUser() {
    const auto record = co_await engine::OnWorker(SaveManager::GetSignInInformationFromDisk, engine::Workers::RunApart);
    // Nothing is stored on this device, so no server is asked.
    if (!record) co_return SignInAttemptStatus::MissingEmail;
    QuorDebug::Log("Signing the player in again.");
    // The password serves only for a record without a refresh token; otherwise the token is
    // enough.
    if (record->RefreshToken.empty()) co_return co_await AuthManager_->SignInUserAsync(record->Email, record->Password);
    co_return co_await AuthManager_->SignInWithRefreshTokenAsync(record->RefreshToken);
}

Task<Manager::RegisterStatus> Manager::RegisterUserAsync(std::string email, std::string password) {
    RequireInitialized();
    co_return co_await AuthManager_->RegisterUserAsync(std::move(email), std::move(password));
}

Task<Manager::SignInAttemptStatus> Manager::SignInUserAsync(std::string email, std::string password) {
    RequireInitialized();
    const auto status = co_await AuthManager_->SignInUserAsync(std::move(email), std::move(password));
    if (status == SignInAttemptStatus::Successful) QuorDebug::Log("Sign-In Successful!");
    co_return status;
}

Task<Manager::SendResetPasswordEmailStatus> Manager::SendPasswordResetEmailAsync(std::string email) {
    RequireInitialized();
    co_return co_await AuthManager_->SendResetPasswordEmailAsync(std::move(email));
}

void Manager::SignOutUser() {
    RequireInitialized();
    AuthManager_->SignOutUser();
    // With the record still on disk, the next InitializeAsync would sign the player in again.
    SaveManager::DeleteSignInInformationOnDisk();
}

Task<Manager::DeleteAccountStatus> Manager::DeleteCurrentUserAsync() {
    RequireInitialized();
    // The data goes first, while there is still a user to delete it for. If that fails, the
    // account and the stored sign-in stay, and the player can try again.
    const auto deleted = co_await DatabaseManager_->DeleteUserCloudDataAsync(AuthManager_->CurrentUser);
    if (deleted != DatabaseOperationStatus::Successful) co_return DeleteAccountStatus::Failed;
    SaveManager::DeleteSignInInformationOnDisk();
    // By now the data and the stored sign-in are gone, whatever comes of this. An error raised
    // here becomes Failed.
    const auto outcome = co_await engine::Attempt(AuthManager_->DeleteCurrentUserAsync());
    co_return outcome.IsDone() ? DeleteAccountStatus::Successful : DeleteAccountStatus::Failed;
}

// --- Saves ---------------------------------------------------------------------------------------------------------------------------

Answer<Manager::SaveFileInformations> Manager::GetSaveFileInformationsAsync() {
    RequireInitialized();
    auto local = SaveDataHelper::GetLocalSaveFileInformation();
    auto [status, cloud] = co_await DatabaseManager_->GetCloudSaveDataInformationAsync(AuthManager_->CurrentUser);
    // A save that this device may replace should not look foreign. With B stamped here and A in
    // the cloud, where A was the serial to be replaced, the answer shows A on both sides. Only the
    // returned description changes, not the stamp in the store.
    if (!cloud.IsEmpty && SaveDataHelper::IsFromHere(cloud.SerialString)) local.SerialString = cloud.SerialString;
    co_return std::pair(status, SaveFileInformations{std::move(local), std::move(cloud)});
}

Answer<SerializableObjectDictionary> Manager::GetSaveDataFromCloudAsync() {
    RequireInitialized();
    co_return co_await DatabaseManager_->GetCloudSaveDataAsync(AuthManager_->CurrentUser);
}

Task<DatabaseOperationStatus> Manager::UpdateUserSaveFileAsync(std::optional<std::string> replaced) {
    RequireInitialized();
    // This is no coroutine, so a missing start is raised by the call itself. The lambda copies the
    // serial because the upload may run long after this function has returned.
    return InTurnAsync([=] { return UploadAsync(replaced); });
}

/// Each upload replaces what the one before has put there.
Task<DatabaseOperationStatus> Manager::InTurnAsync(std::function<Task<DatabaseOperationStatus>()> upload) {
    // Never deleted, so no upload that is still waiting at exit can meet a destroyed queue.
    static Turns& turns = *new Turns;
    // Held until this coroutine ends, so the next upload begins only when the outcome of this one
    // is known.
    const auto turn = co_await turns.Take();
    // An upload that raises an error must still give up its turn and yield a status, here
    // UnknownError.
    const auto outcome = co_await engine::Attempt(upload());
    if (outcome.IsFailed()) QuorDebug::Log("Error happen when uploading the save: {}", engine::Describe(outcome.Error));
    co_return outcome.IsDone() ? *outcome.Value : DatabaseOperationStatus::UnknownError;
}

Task<DatabaseOperationStatus> Manager::UploadAsync(std::optional<std::string> replaced) {
    if (!HasInternet()) co_return DatabaseOperationStatus::NoInternet;
    // Stamping comes before the deep copy below, or the cloud would get the old serial. In the
    // stamp, no serial and an empty one look alike; the database gets the optional itself, where
    // none means that no save may be there. Without internet the stamp is not touched.
    SaveDataHelper::PrepareLocalSaveFileForCloudUpdate(replaced.value_or(""));
    const auto status =
        co_await DatabaseManager_->UpdateUserSaveFileAsync(AuthManager_->CurrentUser, SaveManager::GetCurrentDeepCopySaveData(), replaced);
    // Forgets the reason told last, so that the next failure is told even if it is the same.
    if (status == DatabaseOperationStatus::Successful) ToldMissingUpdate_.reset();
    co_return status;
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
    // A reason belongs to the latest attempt, so an older one is dropped first.
    MissingUpdate_.reset();
    // With uploads limited to the local network, a mobile connection ends here without a reason.
    // No connection at all goes on, so that NoInternet is noted below.
    if (!P_AutoUpdateEnabled() || (P_OnlyUseAutoUpdateWhenWifi() && HasInternet() && !P_ConnectedViaWifi())) co_return false;
    // The start may have had no connection. A keyring may wait for its owner as long as it likes, and no other upload behind it.
    co_await engine::Attempt(InitializeAsync());
    // The function is handed over, not a serial, because the cloud must be asked within the turn.
    // If the upload ahead turns A into B, this one then reads B and replaces B.
    const auto status = co_await InTurnAsync(UploadWhatIsFromHereAsync);
    if (status == DatabaseOperationStatus::Successful) {
        QuorDebug::Log("Silent Update successful");
        co_return true;
    }
    // A player who doesn't want to be signed in has no use for a reason.
    if (SaveManager::PlayerWantsToBeSignedIn()) MissingUpdate_ = status;
    co_return false;
}

Task<DatabaseOperationStatus> Manager::UploadWhatIsFromHereAsync() {
    if (!HasInternet()) co_return DatabaseOperationStatus::NoInternet;
    // The attempt to start the services swallows its errors, so whether it worked shows only here.
    if (!Initialized) co_return DatabaseOperationStatus::UnknownError;
    const auto [status, inCloud] = co_await DatabaseManager_->GetCloudSaveSerialAsync(AuthManager_->CurrentUser);
    // NoData may also mean a save without a serial. Passing none covers both: the database writes
    // only where there is no save, and otherwise answers SaveReplaced.
    if (status == DatabaseOperationStatus::NoData) co_return co_await UploadAsync(std::nullopt);
    if (status != DatabaseOperationStatus::Successful) co_return status;
    if (!SaveDataHelper::IsFromHere(inCloud)) co_return DatabaseOperationStatus::SaveReplaced;
    // Passes on the serial just read, so a save that another device puts there in between is not
    // overwritten.
    co_return co_await UploadAsync(inCloud);
}

std::optional<DatabaseOperationStatus> Manager::TakeReasonOfMissingUpdate() {
    const auto reason = std::exchange(MissingUpdate_, std::nullopt);
    // A reason is given only if it differs from the one told last: NoInternet after NoInternet
    // gives nothing. When there is no reason, the one told last is kept, so a skipped upload
    // doesn't make it new again.
    return reason && std::exchange(ToldMissingUpdate_, reason) != reason ? reason : std::nullopt;
}

// --- Votes ---------------------------------------------------------------------------------------------------------------------------

Task<DatabaseOperationStatus> Manager::CastUserVoteAsync(std::string questionUUID, int option) {
    // Votes don't require the services to have started. Without a sign-in the database gets an
    // empty user, which its interface allows.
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
    // Needs no user, since it asks about an option and not about a player's own vote.
    return DatabaseManager_->GetVoteOnQuestionOptionAsync(std::move(questionUUID), option);
}

} // namespace QuorBrindlex
