#pragma once

#include "online/OnlineAuthManager.h"
#include "online/OnlineDatabaseManager.h"
#include "online/PushNotificationManager.h"

#include <functional>
#include <optional>

namespace QuorBrindlex {

/// The one door to the online services: accounts, cloud saves, votes, what the makers tell all players. Every outcome is a status. Its
/// state lives as long as the process, so a player stays signed in across the complete restart. Callers check `Initialized` first: where
/// "Not initialized" stands below, it is raised while the services have not started.
class OnlineFunctionalityManager {
public:
    template <class T>
    using Answer = OnlineDatabaseManager::Answer<T>;
    using RegisterStatus = OnlineAuthManager::RegisterStatus;
    using SignInAttemptStatus = OnlineAuthManager::SignInAttemptStatus;
    using SendResetPasswordEmailStatus = OnlineAuthManager::SendResetPasswordEmailStatus;
    using DeleteAccountStatus = OnlineAuthManager::DeleteAccountStatus;

    static inline bool Initialized = false;
    static inline const auto NotificationManager = std::make_shared<PushNotificationManager>();

    static bool HasInternet();
    static bool P_ConnectedViaWifi();
    static bool UserHasSignedIn() { return AuthManager_->UserHasSignedIn(); }
    /// "" while nobody is signed in.
    static std::string UserEmail() { return UserHasSignedIn() ? AuthManager_->CurrentUser->Email : ""; }
    static bool P_AutoUpdateEnabled();
    static bool P_OnlyUseAutoUpdateWhenWifi();

    /// Starts the services, once in a process, and signs the player in again. What fails without internet or servers, a later call tries
    /// again.
    static engine::Task<> InitializeAsync();

    // --- Accounts; "Not initialized" ---
    static engine::Task<SignInAttemptStatus> AutoSignInUser();
    static engine::Task<RegisterStatus> RegisterUserAsync(std::string email, std::string password);
    static engine::Task<SignInAttemptStatus> SignInUserAsync(std::string email, std::string password);
    static engine::Task<SendResetPasswordEmailStatus> SendPasswordResetEmailAsync(std::string email);
    static void SignOutUser();
    /// With all that the cloud has of the player. The save on the device stays.
    static engine::Task<DeleteAccountStatus> DeleteCurrentUserAsync();

    // --- Saves; "Not initialized" ---
    struct SaveFileInformations {
        SaveFileInformation Local, Cloud;
    };
    static Answer<SaveFileInformations> GetSaveFileInformationsAsync();
    static Answer<SerializableObjectDictionary> GetSaveDataFromCloudAsync();
    /// Puts the save of this device in the place of the one in the cloud that has this serial and that the player has seen; none: the cloud
    /// holds none. `SaveReplaced`: another device was faster, and the player must look again.
    static engine::Task<DatabaseOperationStatus> UpdateUserSaveFileAsync(std::optional<std::string> replaced);
    static bool SaveDataSerialStringDifferent(const SaveFileInformation& local, const SaveFileInformation& cloud);
    static bool SaveDataNeedSync(const SaveFileInformation& local, const SaveFileInformation& cloud);

    /// The same without asking, after each song, if the player wants it. Whether it is done. It never raises an error, and never replaces
    /// what another device has put there: that is for the player to decide.
    static engine::Task<bool> AutoUpdateUserSaveFileAsync();
    /// Why the save of a player who wants it in the cloud has stayed here. Each reason is given once, until an upload works again.
    static std::optional<DatabaseOperationStatus> TakeReasonOfMissingUpdate();

    // --- Votes ---
    static engine::Task<DatabaseOperationStatus> CastUserVoteAsync(std::string questionUUID, int option);
    static Answer<bool> UserHasVotedOnQuestionAsync(std::string questionUUID);
    static Answer<int> GetUserVoteOnQuestionAsync(std::string questionUUID);
    static Answer<engine::DateTime> GetUserVoteTimeOnQuestion(std::string questionUUID);
    static Answer<int> GetVoteOnQuestionOptionAsync(std::string questionUUID, int option);

    // --- What the makers of the game tell all players ---
    static Answer<bool> GetServerIsOpenAsync() { return DatabaseManager_->GetServerIsOpenAsync(); }
    static Answer<engine::DateTime> GetServerExpectedOpenDateAsync() { return DatabaseManager_->GetServerExpectedOpenDateTimeAsync(); }
    static Answer<std::string> GetLatestGameVersionAsync() { return DatabaseManager_->GetLastestGameVersionStringAsync(); }

private:
    static void RequireInitialized();
    static engine::Task<DatabaseOperationStatus> InTurnAsync(std::function<engine::Task<DatabaseOperationStatus>()> upload);
    static engine::Task<DatabaseOperationStatus> UploadAsync(std::optional<std::string> replaced);
    static engine::Task<DatabaseOperationStatus> UploadWhatIsFromHereAsync();

    static inline const auto AuthManager_ = std::make_shared<OnlineAuthManager>();
    static inline const auto DatabaseManager_ = std::make_shared<OnlineDatabaseManager>();
    static inline engine::SharedTask<SignInAttemptStatus> SigningIn_;
    static inline std::optional<DatabaseOperationStatus> MissingUpdate_, ToldMissingUpdate_;
};

} // namespace QuorBrindlex
