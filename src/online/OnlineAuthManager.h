#pragma once

#include "engine/data/Names.h"
#include "engine/object/Component.h"
#include "engine/task/Waits.h"

#include <memory>
#include <string>

namespace QuorBrindlex {

/// What a player typed into an account form. It lives for one call and is never stored or logged.
class AccountSignInInformation {
public:
    AccountSignInInformation(std::string email, std::string password) : Email_(std::move(email)), Password_(std::move(password)) {}
    static AccountSignInInformation GetInformation(std::string email, std::string password) {
        return {std::move(email), std::move(password)};
    }
    /// Of a cancelled form.
    static AccountSignInInformation GetEmptyInformation() { return {"", ""}; }
    const std::string& GetEmail() const { return Email_; }
    const std::string& GetPassword() const { return Password_; }

private:
    std::string Email_, Password_;
};

/// An account that is signed in. Each token that signs it in again is kept as soon as it arrives, because the one before soon works no
/// more.
class OnlineUser : public engine::Shared {
public:
    std::string UserId, Email;
    /// Signs it in again; whoever has it needs no password.
    std::string RefreshToken;

    /// What requests on its behalf carry. Renewed when it has run out or was refused.
    engine::Task<std::string> GetAccessTokenAsync();
    void ForgetAccessToken() { AccessToken_.clear(); }

    /// It was signed out, or the service no longer takes its refresh token.
    bool HasLapsed = false;

private:
    friend class OnlineAuthManager;
    void ReadAndKeep(const std::string& answer);
    engine::Task<> RenewAsync();

    std::string AccessToken_;
    double RunsOutAt_ = 0; // on the real clock
    engine::SharedTask<> Renewal_;
};

/// Accounts by e-mail and password. It holds the one that is signed in, and turns each refusal of the service into a status.
class OnlineAuthManager : public engine::Shared {
public:
    enum class RegisterStatus { Successful, MissingEmail, MissingPassword, InvalidEmail, WeakPassword, EmailAlreadyInUse, GeneralError };
    enum class SignInAttemptStatus {
        Successful,
        MissingEmail,
        MissingPassword,
        WrongPassword,
        InvalidEmail,
        UserNotFound,
        TimeOut,
        GeneralError
    };
    enum class SendResetPasswordEmailStatus { Successful, UserNotFound, GeneralError };
    enum class DeleteAccountStatus { Successful, Failed };

    /// None while nobody is signed in. A refused request never changes it.
    std::shared_ptr<OnlineUser> CurrentUser;
    bool UserHasSignedIn() const { return CurrentUser && !CurrentUser->HasLapsed; }

    /// Raises what keeps the service from being reached; only its refusals are statuses.
    engine::Task<RegisterStatus> RegisterUserAsync(std::string email, std::string password);
    engine::Task<SignInAttemptStatus> SignInUserAsync(std::string email, std::string password);
    engine::Task<SignInAttemptStatus> SignInWithRefreshTokenAsync(std::string refreshToken);
    void SignOutUser();
    engine::Task<> DeleteCurrentUserAsync();
    /// Raises as registering does.
    engine::Task<SendResetPasswordEmailStatus> SendResetPasswordEmailAsync(std::string email);

private:
    enum class Entry { ByPlayer, ByItself };
    engine::Task<> EnterAsync(std::string path, std::string json, Entry entry = Entry::ByPlayer);
    engine::Task<SignInAttemptStatus> SignInAsync(std::string path, std::string json, Entry entry);
    int Attempts_ = 0, SignOuts_ = 0; // of the player, whose latest step counts
};

NAMES(OnlineAuthManager::RegisterStatus, Successful, MissingEmail, MissingPassword, InvalidEmail, WeakPassword, EmailAlreadyInUse,
      GeneralError)
NAMES(OnlineAuthManager::SignInAttemptStatus, Successful, MissingEmail, MissingPassword, WrongPassword, InvalidEmail, UserNotFound, TimeOut,
      GeneralError)

} // namespace QuorBrindlex
