#pragma once

#include "server/Background.h"
#include "server/Settings.h"
#include "server/Storage.h"

#include <mutex>
#include <optional>
#include <string>

namespace server {

struct Mail {
    enum class Purpose { NewPassword, ConfirmAddress };
    Purpose For;
    std::string Account, Language;

    /// As it stands in the database, and in the address of the page that the mail links to.
    static constexpr std::string_view NameOf(Purpose purpose) { return purpose == Purpose::NewPassword ? "new-password" : "your-address"; }
    static std::string LanguageOf(const Request& request);
};

/// Sends what is ordered, in the background, several at once, again and again until it works, is a day old or can never arrive. An order
/// lies in the database, so no end of the program loses it; the secret of its link is only made for the sending.
class Postman {
public:
    Postman(Storage& storage, const Settings& settings, const std::string& publicAddress)
        : Storage_(storage), Settings_(settings), PublicAddress_(publicAddress.substr(0, publicAddress.find_last_not_of('/') + 1)) {}

    void Order(Connection& connection, const Mail& mail);
    /// There is a new order.
    void Hurry() { Work_.Hurry(); }

private:
    struct Letter {
        std::string To, Subject, Text;
    };
    struct Due {
        std::string Id, Email;
        Mail What;
        Time Tries; // before this one
    };
    void SendDue();
    /// The one that has waited longest, passwords before addresses: a player is waiting for them. It is this thread's alone.
    std::optional<Due> TakeDue();
    Letter Write(const Mail& mail, const std::string& email);
    enum class Outcome { Sent, Undeliverable };
    Outcome Send(const Letter& letter);

    Storage& Storage_;
    const Settings& Settings_;
    std::string PublicAddress_;      // where players reach this server
    static constexpr int AtOnce = 8; // a provider takes half a second for each
    std::mutex Taking_;
    Background Work_{"mails", std::chrono::seconds(20), [this] { SendDue(); },
                     AtOnce}; // after the pause comes what others have left, or what didn't work
};

} // namespace server
