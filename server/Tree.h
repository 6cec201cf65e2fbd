#pragma once

#include "server/Accounts.h"

#include <map>
#include <mutex>
#include <string>
#include <vector>

namespace server {

/// The tree of values that the game reads and writes. Each path is one of a few, and each has its own right.
class Tree {
public:
    Tree(Storage& storage, const Settings& settings, Accounts& accounts) : Storage_(storage), Settings_(settings), Accounts_(accounts) {}

    /// Below "database/".
    Answer Handle(const std::string& path, const Request& request);

    /// The latest, and those before it as long as they fit into the room together.
    static constexpr int KeptSaves = 10;
    static constexpr std::int64_t SavesRoom = 1'000'000, UnconfirmedSavesRoom = 200'000;
    static constexpr Time KeptSavesTime = 30 * Day;

private:
    using Path = std::vector<std::string>;
    Answer HandleUser(const Path& path, const Request& request);
    Answer HandleQuestion(const Path& path, const Request& request);
    Answer HandleVote(const std::string& question, const std::string& account, const std::string& value, const Request& request);

    Answer ReadSave(const std::string& account);
    Answer ReadSerial(const std::string& account);
    Answer ReplaceSave(const std::string& account, const Request& request);
    static void DropOldSaves(Connection& connection, const std::string& account, std::int64_t room);
    Answer RemoveSaves(const std::string& account);
    Answer Vote(const std::string& question, const std::string& account, const std::string& vote);

    /// What all players may know. While the database is away, it is what it last was.
    Answer ReadNotice(const Path& path);

    Storage& Storage_;
    const Settings& Settings_;
    Accounts& Accounts_;
    std::mutex NoticesMutex_;
    std::map<std::string, std::string> LastNotices_;
};

} // namespace server
