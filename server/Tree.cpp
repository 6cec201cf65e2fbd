/*
 * Answers the game's reads and writes of saves, votes and notices, each named by a path. `Handle`
 * splits the path and picks a branch; saves and single votes ask `Accounts_` who is asking, while
 * counts and notices are open to anybody. A refusal leaves as a thrown `Refusal` with status and
 * reason, and a default `Answer` is what a read gives where nothing is stored. Uploads and votes
 * each run in one transaction that locks the player's account first, so two devices of one player
 * take turns.
 */
#include "server/Tree.h"

#include "engine/base/Json.h"
#include "engine/base/Log.h"
#include "engine/base/Text.h"
#include "server/SaveText.h"

#include <optional>

namespace server {

using engine::Json;

Answer Tree::Handle(const std::string& path, const Request& request) {
    const Path names = engine::Split(path, '/');
    // `HandleUser` reads the second to fourth name without looking at the length again, so the
    // length is settled here.
    if (names[0] == "users" && (names.size() == 2 || names.size() == 3 || names.size() == 4)) return HandleUser(names, request);
    // Likewise `HandleQuestion` counts on three names at least.
    if (names[0] == "version-questions" && names.size() >= 3) return HandleQuestion(names, request);
    if (names.size() <= 2 && (names[0] == "server-status" || names[0] == "game_meta_data")) {
        if (request.Method != "GET") throw Refusal{403, "NotAllowed"};
        return ReadNotice(names);
    }
    throw Refusal{404, "UnknownPath"};
}

/// This path has no such method.
[[noreturn]] static void RefuseMethod() { throw Refusal{403, "NotAllowed"}; }

// --- Saves ---------------------------------------------------------------------------------------------------------------------------

Answer Tree::HandleUser(const Path& path, const Request& request) {
    const std::string account = Accounts_.OwnerOf(request);
    // The account in the path gives no right by itself; it has to be the one that is signed in.
    if (path[1] != account) throw Refusal{403, "NotAllowed"};
    // Only the saves go; the row in accounts stays.
    if (path.size() == 2 && request.Method == "DELETE") return RemoveSaves(account);
    if (path.size() == 2) RefuseMethod();
    if (path[2] != "savefile") throw Refusal{404, "UnknownPath"};
    if (path.size() == 4) {
        if (path[3] != SaveText::SerialName) throw Refusal{404, "UnknownPath"};
        if (request.Method != "GET") RefuseMethod();
        return ReadSerial(account);
    }
    if (request.Method == "GET") return ReadSave(account);
    if (request.Method == "PUT") return ReplaceSave(account, request);
    if (request.Method == "DELETE") return RemoveSaves(account);
    RefuseMethod();
}

// Completes a SELECT, hence the blank in front. The readers and the upload share it, so they agree
// on which save is the latest.
static constexpr std::string_view LatestSave = " FROM saves WHERE account = $1 ORDER BY number DESC LIMIT 1";

Answer Tree::ReadSave(const std::string& account) {
    static const std::string statement = fmt::format("SELECT content{}", LatestSave);
    Rows rows = Storage_.Read(statement, {account});
    return rows.empty() ? Answer() : Answer{std::move(rows[0][0])};
}

Answer Tree::ReadSerial(const std::string& account) {
    static const std::string statement = fmt::format("SELECT serial{}", LatestSave);
    const Rows rows = Storage_.Read(statement, {account});
    // As JSON, so the serial 7 goes out in quotes. An empty serial is answered as if there were no
    // save.
    return rows.empty() || rows[0][0].empty() ? Answer() : Answer{Json(rows[0][0]).dump()};
}

Answer Tree::RemoveSaves(const std::string& account) {
    Storage_.Change("DELETE FROM saves WHERE account = $1", {account});
    return {};
}

/// Nobody else changes what belongs to it until the transaction ends. Whether its address is confirmed.
static bool LockAccount(Connection& connection, const std::string& account) {
    // The account may have been deleted since `OwnerOf` looked.
    const Rows found = connection.Run("SELECT confirmed_at FROM accounts WHERE id = $1 FOR UPDATE", {account});
    if (found.empty()) throw Refusal{401, "SignInExpired"};
    return found[0][0] != "0";
}

/// The serial of the save that an upload means to replace; none: it expects that nothing is stored.
static std::optional<std::string> ReadCondition(const Request& request) {
    if (request.Header("If-None-Match") == "*") return std::nullopt;
    const std::string match = request.Header("If-Match");
    // The length is checked first because a lone quote would be both front and back. "7" in quotes
    // gives 7; a missing header or a weak tag such as W/"7" is refused.
    if (match.size() < 2 || match.front() != '"' || match.back() != '"') throw Refusal{428, "ConditionMissing"};
    return match.substr(1, match.size() - 2);
}

// Keeps one device from overwriting what another has saved. If two devices both hold serial 5 and
// the first uploads 6, the second still names 5, finds 6 and gets 412.
Answer Tree::ReplaceSave(const std::string& account, const Request& request) {
    const std::optional<std::string> replaced = ReadCondition(request);
    const std::string serial = SaveText::ReadSerial(request.Body);
    const std::string latest = fmt::format("SELECT number, serial{}", LatestSave), content = fmt::format("SELECT content{}", LatestSave);
    // This may run more than once, so it changes nothing but the database.
    Storage_.Change([&](Connection& connection) {
        const bool isConfirmed = LockAccount(connection, account);
        if (!isConfirmed && request.Body.size() > UnconfirmedSavesRoom) throw Refusal{413, "TooLarge"}; // anybody can make up addresses
        const Rows stored = connection.Run(latest, {account});
        // Must come before the condition is checked: a repeated upload still names the serial that
        // it has already replaced and would get 412. The content, which can be large, is read only
        // if the serials agree.
        if (!stored.empty() && stored[0][1] == serial && connection.Run(content, {account})[0][0] == request.Body)
            return; // its answer was lost
        // An empty optional equals no serial, so "*" passes only where nothing is stored, and a
        // named serial only where it is the latest.
        const bool isAsExpected = stored.empty() ? !replaced : replaced == stored[0][1];
        if (!isAsExpected) throw Refusal{412, "SaveReplaced"};
        // The lock on the account keeps two uploads from taking the same number.
        const std::int64_t number = stored.empty() ? 1 : ToNumber(stored[0][0]) + 1;
        connection.Run("INSERT INTO saves (account, number, serial, saved_at, content, size) VALUES ($1, $2, $3, $4, $5, $6)",
                       {account, number, serial, Settings_.Now(), request.Body, std::int64_t(request.Body.size())});
        DropOldSaves(connection, account, isConfirmed ? SavesRoom : UnconfirmedSavesRoom);
    });
    return {};
}

// Goes from the newest save to the oldest and deletes from the first that doesn't fit, so no gaps
// arise. With room for 1,000,000 and sizes of 600,000, 300,000, 200,000 and 50,000, the first two
// stay; the last goes too, although it alone would fit.
void Tree::DropOldSaves(Connection& connection, const std::string& account, std::int64_t room) {
    int kept = 0;
    for (const Row& row : connection.Run("SELECT number, size FROM saves WHERE account = $1 ORDER BY number DESC", {account})) {
        room -= ToNumber(row[1]);
        // The newest stays even if it is larger than the room.
        if (++kept == 1 || (kept <= KeptSaves && room >= 0)) continue;
        connection.Run("DELETE FROM saves WHERE account = $1 AND number <= $2", {account, ToNumber(row[0])});
        return;
    }
}

// --- Votes ---------------------------------------------------------------------------------------------------------------------------

Answer Tree::HandleQuestion(const Path& path, const Request& request) {
    const std::string& question = path[1];
    if (path.size() == 5 && path[2] == "votedUsers") return HandleVote(question, path[3], path[4], request);
    if (path.size() != 3 || (path[2] != "0count" && path[2] != "1count")) throw Refusal{404, "UnknownPath"};
    if (request.Method != "GET") RefuseMethod();
    const Rows counts = Storage_.Read("SELECT count0, count1 FROM questions WHERE id = $1", {question});
    // The comparison serves as the index: false is count0, true is count1.
    return counts.empty() ? Answer() : Answer{counts[0][path[2] == "1count"]};
}

Answer Tree::HandleVote(const std::string& question, const std::string& account, const std::string& value, const Request& request) {
    if (Accounts_.OwnerOf(request) != account) throw Refusal{403, "NotAllowed"};
    if (value != "vote" && value != "timestamp") throw Refusal{404, "UnknownPath"};
    if (request.Method == "PUT" && value == "vote") return Vote(question, account, request.Body);
    if (request.Method == "PUT" && Json::parse(request.Body, nullptr, false) != Json{{"server-time", "now"}})
        throw Refusal{400, "BadValue"};
    if (request.Method != "PUT" && request.Method != "GET") RefuseMethod();
    // The time was set together with the vote, so whoever puts it as well is only told.
    const Rows vote = Storage_.Read("SELECT vote, voted_at FROM votes WHERE question = $1 AND account = $2", {question, account});
    return vote.empty() ? Answer() : Answer{vote[0][value == "timestamp"]};
}

Answer Tree::Vote(const std::string& question, const std::string& account, const std::string& vote) {
    if (vote != "0" && vote != "1") throw Refusal{400, "BadValue"};
    Storage_.Change([&](Connection& connection) {
        const bool isConfirmed = LockAccount(connection, account);
        // Holds the question until the end, so it can't vanish between this check and the insert.
        if (connection.Run("SELECT id FROM questions WHERE id = $1 FOR UPDATE", {question}).empty()) throw Refusal{404, "UnknownQuestion"};
        const Rows before = connection.Run("SELECT vote FROM votes WHERE question = $1 AND account = $2", {question, account});
        // What this vote adds to the count of one option. From "0" to "1" gives -1 and +1; the
        // same vote again gives 0 and 0.
        const auto change = [&](const char* option) {
            return std::int64_t(vote == option) - std::int64_t(!before.empty() && before[0][0] == option);
        };
        connection.Run("INSERT INTO votes (question, account, vote, voted_at) VALUES ($1, $2, $3, $4)"
                       " ON CONFLICT (question, account) DO UPDATE SET vote = excluded.vote, voted_at = excluded.voted_at",
                       {question, account, ToNumber(vote), Settings_.Now()});
        if (!isConfirmed) return; // it counts later
        // Counts on the earlier vote having been added already. Whoever confirms an address must
        // therefore add that player's votes, or a later change would subtract one that was never
        // counted.
        connection.Run("UPDATE questions SET count0 = count0 + $1, count1 = count1 + $2 WHERE id = $3",
                       {change("0"), change("1"), question});
    });
    return {vote};
}

// --- What all players may know -------------------------------------------------------------------------------------------------------

Answer Tree::ReadNotice(const Path& path) {
    std::string text;
    try {
        const Rows rows = Storage_.Read("SELECT content FROM notices WHERE name = $1", {path[0]});
        if (!rows.empty()) text = rows[0][0];
        else if (path[0] == "server-status") text = R"({"is_open":true})"; // until somebody closes them
        // Taken only after the read, so a slow database doesn't hold up others here. `Handle` lets
        // two names through, so the map can't grow beyond them.
        const std::lock_guard lock(NoticesMutex_);
        LastNotices_[path[0]] = text;
    } catch (...) {
        const std::lock_guard lock(NoticesMutex_);
        const auto last = LastNotices_.find(path[0]);
        // Nothing has been read since the start, so the error itself goes on.
        if (last == LastNotices_.end()) throw;
        text = last->second;
    }
    if (path.size() == 1 || text.empty()) return text.empty() ? Answer() : Answer{text};
    const Json all = Json::parse(text);
    // A single value leaves as JSON: "server-status/is_open" gives true.
    return path.size() == 2 && all.contains(path[1]) ? Answer{all[path[1]].dump()} : Answer();
}

} // namespace server
