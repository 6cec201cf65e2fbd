#include "server/Storage.h"

#include <array>
#include <charconv>

namespace server {

// Times are milliseconds since 1970 (UTC). Secrets are kept as digests only.
static constexpr std::string_view Tables[] = {
    "CREATE TABLE IF NOT EXISTS accounts (id TEXT PRIMARY KEY, email TEXT NOT NULL UNIQUE, password TEXT NOT NULL, created_at BIGINT NOT "
    "NULL,"
    " confirmed_at BIGINT NOT NULL)", // 0: nobody has confirmed the address yet
    // A device on which a player has signed in. `used` is the refresh token that `refresh` replaced at `refreshed_at`.
    "CREATE TABLE IF NOT EXISTS sign_ins (id TEXT PRIMARY KEY, account TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE, refresh TEXT "
    "NOT NULL,"
    " used TEXT NOT NULL, refreshed_at BIGINT NOT NULL)",
    "CREATE TABLE IF NOT EXISTS access_tokens (digest TEXT PRIMARY KEY, sign_in TEXT NOT NULL REFERENCES sign_ins ON DELETE CASCADE,"
    " account TEXT NOT NULL, until BIGINT NOT NULL)",
    // The highest number is the save; the others are what it has replaced.
    "CREATE TABLE IF NOT EXISTS saves (account TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE, number BIGINT NOT NULL, serial TEXT "
    "NOT NULL,"
    " saved_at BIGINT NOT NULL, content TEXT NOT NULL, size BIGINT NOT NULL DEFAULT 0, PRIMARY KEY (account, number))",
    // From where a player has signed in, as digests.
    "CREATE TABLE IF NOT EXISTS networks (account TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE, network TEXT NOT NULL,"
    " seen_at BIGINT NOT NULL, PRIMARY KEY (account, network))",
    // The counts are those of players whose address is confirmed.
    "CREATE TABLE IF NOT EXISTS questions (id TEXT PRIMARY KEY, count0 BIGINT NOT NULL, count1 BIGINT NOT NULL)",
    "CREATE TABLE IF NOT EXISTS votes (question TEXT NOT NULL REFERENCES questions ON DELETE CASCADE,"
    " account TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE, vote BIGINT NOT NULL, voted_at BIGINT NOT NULL, PRIMARY KEY (question, "
    "account))",
    "CREATE TABLE IF NOT EXISTS notices (name TEXT PRIMARY KEY, content TEXT NOT NULL)", // what all players may read, as JSON
    "CREATE TABLE IF NOT EXISTS events (happened_at BIGINT NOT NULL, name TEXT NOT NULL, data TEXT NOT NULL)",
    // What mails lead to: `purpose` is a `Mail::Purpose`.
    "CREATE TABLE IF NOT EXISTS links (digest TEXT PRIMARY KEY, account TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE, purpose TEXT "
    "NOT NULL,"
    " language TEXT NOT NULL, until BIGINT NOT NULL)",
    "CREATE TABLE IF NOT EXISTS mails (id TEXT PRIMARY KEY, account TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE, purpose TEXT NOT "
    "NULL,"
    " language TEXT NOT NULL, due_at BIGINT NOT NULL, tries BIGINT NOT NULL)",
    "CREATE TABLE IF NOT EXISTS tries (name TEXT PRIMARY KEY, count BIGINT NOT NULL, until BIGINT NOT NULL)",
};

static constexpr std::string_view Indexes[] = {
    "CREATE INDEX IF NOT EXISTS sign_ins_by_account ON sign_ins (account)",
    "CREATE INDEX IF NOT EXISTS access_tokens_by_sign_in ON access_tokens (sign_in)",
    "CREATE INDEX IF NOT EXISTS votes_by_account ON votes (account)", "CREATE INDEX IF NOT EXISTS events_by_time ON events (happened_at)",
    "CREATE INDEX IF NOT EXISTS links_by_account ON links (account)", "CREATE INDEX IF NOT EXISTS mails_by_account ON mails (account)",
    "CREATE INDEX IF NOT EXISTS mails_by_turn ON mails (purpose, due_at)",
    // Without it nobody could save for a minute of each hour, while the old saves of 40,000 players are looked for.
    "CREATE INDEX IF NOT EXISTS saves_by_time ON saves (saved_at, account, number)"};

/// Of these tables. Whoever changes them so that the server of before would do harm raises it.
static constexpr std::int64_t Format = 2;

/// What the first format lacks.
static constexpr std::string_view FromFirstFormat[] = {
    "ALTER TABLE saves ADD COLUMN size BIGINT NOT NULL DEFAULT 0",
    "UPDATE accounts SET confirmed_at = created_at WHERE confirmed_at = 0", // nothing hung on it when they were made
    "UPDATE questions SET count0 = (SELECT COUNT(*) FROM votes JOIN accounts ON accounts.id = account WHERE question = questions.id"
    " AND vote = 0 AND confirmed_at > 0), count1 = (SELECT COUNT(*) FROM votes JOIN accounts ON accounts.id = account"
    " WHERE question = questions.id AND vote = 1 AND confirmed_at > 0)"};

void Storage::MakeTables(Connection& connection, IfNew ifNew) {
    connection.Run("CREATE TABLE IF NOT EXISTS format (version BIGINT PRIMARY KEY)");
    const Rows latest = connection.Run("SELECT version FROM format ORDER BY version DESC LIMIT 1");
    if (latest.empty() && ifNew == IfNew::Refuse)
        throw engine::StateError("no server has ever used this database; DATABASE must name the one that the server has");
    const std::int64_t found = latest.empty() ? Format : ToNumber(latest[0][0]);
    if (found > Format) throw engine::StateError("the database belongs to a later version of the server; start that one");
    for (const std::string_view table : Tables) connection.Run(table);
    if (found == 1)
        for (const std::string_view change : FromFirstFormat) connection.Run(change);
    if (latest.empty() || found < Format) connection.Run("INSERT INTO format (version) VALUES ($1) ON CONFLICT DO NOTHING", {Format});
    for (const std::string_view index : Indexes) connection.Run(index);
}

std::int64_t ToNumber(const std::string& field) {
    std::int64_t number = 0;
    const auto [end, error] = std::from_chars(field.data(), field.data() + field.size(), number);
    if (error != std::errc() || end != field.data() + field.size())
        throw engine::NumberFormatError("the database holds no number where one is expected");
    return number;
}

std::unique_ptr<Storage> Storage::Open(const std::string& address, IfNew ifNew) {
    const bool isPostgres = address.starts_with("postgresql://") || address.starts_with("postgres://");
    return isPostgres ? OpenPostgres(address, ifNew) : OpenSqlite(address, ifNew);
}

void Storage::CopyTo(Storage& other) {
    ReadAll([&](Connection& from) {
        other.Change([&](Connection& to) {
            for (const std::string_view table : Tables) {
                // "CREATE TABLE IF NOT EXISTS name (…"
                const std::size_t begin = std::string_view("CREATE TABLE IF NOT EXISTS ").size();
                const std::string name(table.substr(begin, table.find(' ', begin) - begin));
                if (!to.Run("SELECT 1 FROM " + name + " LIMIT 1").empty())
                    throw engine::StateError("there are data in the storage to copy to");
                std::string insert;
                from.Each("SELECT * FROM " + name, [&](const Row& row) {
                    if (insert.empty()) {
                        insert = "INSERT INTO " + name + " VALUES (";
                        for (std::size_t i = 1; i <= row.size(); ++i) insert += fmt::format("{}${}", i == 1 ? "" : ", ", i);
                        insert += ")";
                    }
                    to.Run(insert, row);
                });
            }
        });
    });
}

} // namespace server
