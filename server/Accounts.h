#pragma once

#include "server/Postman.h"
#include "server/Tries.h"

#include <string>

namespace server {

/// Players, their passwords, and the devices on which they are signed in.
class Accounts {
public:
    Accounts(Storage& storage, const Settings& settings, Postman& postman)
        : Storage_(storage), Settings_(settings), Postman_(postman), Tries_(storage, settings), Passwords_(settings.PasswordCost) {}

    /// Below "accounts/".
    Answer Handle(const std::string& path, const Request& request);
    /// Whose token the request carries. Refuses one that carries none that works.
    std::string OwnerOf(const Request& request);

    // --- What links in mails lead to. They work once ---
    /// None when the link no longer works; else the language of its mail.
    std::string LanguageOfLink(Mail::Purpose purpose, const std::string& secret);
    enum class LinkOutcome { Done, WeakPassword, Expired };
    LinkOutcome SetPassword(const std::string& secret, const std::string& password);
    enum class AddressIs { Mine, NotMine };
    LinkOutcome ConfirmAddress(const std::string& secret, AddressIs answer);

    /// Accounts that nobody has confirmed, nor used after their first day.
    void RemoveUnused();

    static constexpr Time AccessTime = Hour, UnusedTime = 400 * Day, UnconfirmedTime = 30 * Day, KnownNetworkTime = 100 * Day;

private:
    struct Credentials {
        std::string Email, Password;
    };
    Credentials ReadCredentials(const Request& request) const;
    Answer Register(const Request& request);
    Answer SignIn(const Request& request);
    Answer Refresh(const Request& request);
    Answer SignOut(const Request& request);
    Answer ResetPassword(const Request& request);
    Answer Delete(const Request& request);

    Answer Enter(Connection& connection, const std::string& account, const std::string& email, const Request& request);
    Answer Admit(Connection& connection, const std::string& signIn, const std::string& refresh, const std::string& account,
                 const std::string& email);
    void NoteNetwork(Connection& connection, const std::string& account, const Request& request);
    bool IsKnown(const std::string& account, const Request& request);
    void Confirm(Connection& connection, const std::string& account);
    static void Remove(Connection& connection, const std::string& account);
    std::string TakeLink(Connection& connection, Mail::Purpose purpose, const std::string& secret);

    Storage& Storage_;
    const Settings& Settings_;
    Postman& Postman_;
    Tries Tries_;
    Passwords Passwords_;
};

} // namespace server
