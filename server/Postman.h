#pragma once

#include "server/Background.h"
#include "server/Settings.h"
#include "server/Storage.h"

#include <string>

namespace server {

struct Mail {
    enum class Purpose { NewPassword, ConfirmAddress };
    Purpose For;
    std::string Account, Language;

    /// As it stands in the database, and in the address of the page that the mail links to.
    static std::string_view NameOf(Purpose purpose) { return purpose == Purpose::NewPassword ? "new-password" : "your-address"; }
    static std::string LanguageOf(const Request& request);
};

/// Sends what is ordered, in the background, again and again until it works or is a day old. An order lies in the database, so no end of
/// the program loses it; the secret of its link is only made for the sending.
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
    void SendDue(); // the one that has waited longest
    Letter Write(const Mail& mail, const std::string& email);
    void Send(const Letter& letter);

    Storage& Storage_;
    const Settings& Settings_;
    std::string PublicAddress_; // where players reach this server
    Background Work_{"mails", std::chrono::seconds(20),
                     [this] { SendDue(); }}; // after the pause comes what others have left, or what didn't work
};

} // namespace server
