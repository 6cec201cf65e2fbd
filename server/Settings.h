#pragma once

#include "server/Secrets.h"
#include "server/WebServer.h"

#include <chrono>
#include <cstdint>
#include <functional>
#include <string>

namespace server {

/// Milliseconds since 1970 (UTC).
using Time = std::int64_t;
constexpr Time Second = 1000, Minute = 60 * Second, Hour = 60 * Minute, Day = 24 * Hour;

/// How one server runs. docs/online.md explains what can be set from outside.
struct Settings {
    std::string Database = "online.db"; // a file of SQLite, or postgresql://…
    std::string Listen = "127.0.0.1:8420";
    std::string PublicAddress = {}; // what players' mails link to; empty: where it listens
    std::string MailServer = {};    // smtps://USER:PASSWORD@HOST; empty: mails become files in `MailFolder`
    std::string MailFrom = "game@localhost";
    std::string MailFolder = "mails";

    // --- For tests ---
    Passwords::Cost PasswordCost = Passwords::Cost::Full;
    WebServer::Conditions Web = {};
    bool LimitsTries = true;
    std::function<Time()> Now = [] {
        return std::chrono::duration_cast<std::chrono::milliseconds>(std::chrono::system_clock::now().time_since_epoch()).count();
    };
};

} // namespace server
