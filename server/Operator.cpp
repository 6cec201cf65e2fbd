#include "server/Operator.h"

#include "engine/base/DateTime.h"
#include "engine/base/Json.h"
#include "engine/base/Number.h"
#include "engine/base/Text.h"
#include "server/SaveText.h"

#include <algorithm>
#include <filesystem>

namespace server {

using engine::Json;

struct Operator::Command {
    std::string_view Name, Arguments, Does;
    std::size_t Fewest, Most;
    std::string (Operator::*Run)(const Operator::Arguments&);
};

std::span<const Operator::Command> Operator::Commands() {
    static constexpr Command commands[] = {
        {"help", "", "this list", 0, 0, &Operator::Help},
        {"status", "", "what players are told, and how many there are", 0, 0, &Operator::Status},
        {"close", "YEAR-MONTH-DAY HOUR", "tells the games that the servers are closed until then (UTC)", 2, 2, &Operator::Close},
        {"open", "", "tells them that they are open", 0, 0, &Operator::Open},
        {"version", "1.2.0", "publishes the latest version of the game", 1, 1, &Operator::Version},
        {"question", "NAME", "lets players vote on a question", 1, 1, &Operator::Question},
        {"events", "[NAME [COUNT]]", "how many there were of each kind, or the latest of one kind", 0, 2, &Operator::Events},
        {"saves", "E-MAIL", "the last saves of a player", 1, 1, &Operator::Saves},
        {"restore", "E-MAIL NUMBER", "puts one of them back into the cloud; the player's devices then ask which one goes on", 2, 2,
         &Operator::Restore},
        {"copy", "TO", "copies everything as it is at this moment into a new file or an empty postgresql://…", 1, 1, &Operator::Copy}};
    return commands;
}

std::string Operator::Manual() {
    std::string manual;
    for (const Command& command : Commands())
        manual += fmt::format("  {:<32}{}\n", fmt::format("{} {}", command.Name, command.Arguments), command.Does);
    return manual;
}

std::string Operator::Run(const std::string& name, const Arguments& arguments) { return (this->*Find(name, arguments).Run)(arguments); }

const Operator::Command& Operator::Find(const std::string& name, const Arguments& arguments) {
    const auto commands = Commands();
    const auto command = std::ranges::find(commands, name, &Command::Name);
    if (command == commands.end()) throw engine::ArgumentError("there is no command \"{}\"; these are:\n{}", name, Manual());
    if (arguments.size() < command->Fewest || arguments.size() > command->Most)
        throw engine::ArgumentError("say: {} {}", name, command->Arguments);
    return *command;
}

// --- What players are told -----------------------------------------------------------------------------------------------------------

void Operator::SetNotice(const std::string& name, const std::string& content) {
    Storage_.Change("INSERT INTO notices (name, content) VALUES ($1, $2) ON CONFLICT (name) DO UPDATE SET content = excluded.content",
                    {name, content});
}

std::string Operator::Status(const Arguments&) {
    const auto notice = [&](const char* name, const char* otherwise) {
        const Rows rows = Storage_.Read("SELECT content FROM notices WHERE name = $1", {name});
        return rows.empty() ? std::string(otherwise) : rows[0][0];
    };
    const auto count = [&](const char* statement) { return Storage_.Read(statement)[0][0]; };
    std::string text =
        fmt::format("status    {}\nversion   {}\nplayers   {}, {} with a confirmed address, {} with a save\n",
                    notice("server-status", "open"), notice("game_meta_data", "none is published"), count("SELECT COUNT(*) FROM accounts"),
                    count("SELECT COUNT(*) FROM accounts WHERE confirmed_at > 0"), count("SELECT COUNT(DISTINCT account) FROM saves"));
    for (const Row& row : Storage_.Read("SELECT id, count0, count1 FROM questions ORDER BY id"))
        text += fmt::format("question  {}: {} for 0, {} for 1\n", row[0], row[1], row[2]);
    return text;
}

static engine::DateTime ToDateTime(Time time) { return engine::DateTime(1970, 1, 1).Plus(std::chrono::seconds(time / Second)); }

static engine::DateTime ReadHour(const std::string& day, const std::string& hour) {
    try {
        const auto parts = engine::Split(day, '-');
        return {engine::ReadInteger(parts.at(0)), engine::ReadInteger(parts.at(1)), engine::ReadInteger(parts.at(2)),
                engine::ReadInteger(hour)};
    } catch (const std::exception&) {
        throw engine::ArgumentError("\"{} {}\" is no day and hour; say: close 2027-01-31 18", day, hour);
    }
}

std::string Operator::Close(const Arguments& arguments) {
    const engine::DateTime until = ReadHour(arguments[0], arguments[1]);
    if (until <= ToDateTime(Settings_.Now())) throw engine::ArgumentError("{} {}:00 UTC is over", arguments[0], arguments[1]);
    SetNotice("server-status", Json{{"is_open", false},
                                    {"open_year", until.Year()},
                                    {"open_month", until.Month()},
                                    {"open_day", until.Day()},
                                    {"open_hour", until.Hour()}}
                                   .dump());
    return fmt::format("closed until {} {}:00 UTC\n", arguments[0], arguments[1]);
}

std::string Operator::Open(const Arguments&) {
    SetNotice("server-status", R"({"is_open":true})");
    return "open\n";
}

std::string Operator::Version(const Arguments& arguments) {
    const auto parts = engine::Split(arguments[0], '.');
    const bool isVersion = parts.size() <= 4 && std::ranges::all_of(parts, [](const std::string& part) {
                               return !part.empty() && part.size() < 10 &&
                                      std::ranges::all_of(part, [](char letter) { return letter >= '0' && letter <= '9'; });
                           });
    if (!isVersion) throw engine::ArgumentError("\"{}\" is no version; expected up to four numbers with points between", arguments[0]);
    SetNotice("game_meta_data", Json{{"game_version", arguments[0]}}.dump());
    return fmt::format("the latest version is {}\n", arguments[0]);
}

std::string Operator::Question(const Arguments& arguments) {
    const std::string& name = arguments[0];
    const bool isPlain = !name.empty() && name.size() <= 100 &&
                         std::ranges::all_of(name, [](char letter) { return letter > ' ' && letter <= '~' && letter != '/'; });
    if (!isPlain) throw engine::ArgumentError("\"{}\" can't stand in an address; letters, digits and \"-\" can", name);
    Storage_.Change("INSERT INTO questions (id, count0, count1) VALUES ($1, 0, 0) ON CONFLICT (id) DO NOTHING", {name});
    return fmt::format("players can vote on {}\n", name);
}

// --- What has happened ---------------------------------------------------------------------------------------------------------------

static std::string ToText(const std::string& milliseconds) {
    const engine::DateTime time = ToDateTime(ToNumber(milliseconds));
    return fmt::format("{:04}-{:02}-{:02} {:02}:{:02}", time.Year(), time.Month(), time.Day(), time.Hour(), time.Minute());
}

std::string Operator::Events(const Arguments& arguments) {
    std::string text;
    if (arguments.empty()) {
        for (const Row& row : Storage_.Read("SELECT name, COUNT(*), MAX(happened_at) FROM events GROUP BY name ORDER BY name"))
            text += fmt::format("{:<24}{:>9}   last {}\n", row[0], row[1], ToText(row[2]));
        return text;
    }
    const std::int64_t count = arguments.size() > 1 ? engine::ReadInteger(arguments[1]) : 100;
    for (const Row& row :
         Storage_.Read("SELECT happened_at, data FROM events WHERE name = $1 ORDER BY happened_at DESC LIMIT $2", {arguments[0], count}))
        text += fmt::format("{}  {}\n", ToText(row[0]), row[1]);
    return text;
}

// --- Players who chose wrongly -------------------------------------------------------------------------------------------------------

std::string Operator::AccountOf(const std::string& email) {
    const Rows found = Storage_.Read("SELECT id FROM accounts WHERE email = $1", {engine::ToLower(email)});
    if (found.empty()) throw engine::ArgumentError("no player has the address {}", email);
    return found[0][0];
}

std::string Operator::Saves(const Arguments& arguments) {
    std::string text;
    for (const Row& row :
         Storage_.Read("SELECT number, saved_at, content FROM saves WHERE account = $1 ORDER BY number DESC", {AccountOf(arguments[0])})) {
        const Json save = Json::parse(row[2]);
        const auto value = [&](const char* name) { return save.value(name, Json()).dump(); };
        text += fmt::format("{:>6}  {}  score {}, songs {}, from {}\n", row[0], ToText(row[1]), value("CloudSave-TotalScore"),
                            value("CloudSave-UnlockedSongAmount"), value("CloudSave-Device"));
    }
    return text.empty() ? "this player has no save\n" : text;
}

std::string Operator::Restore(const Arguments& arguments) {
    const std::string account = AccountOf(arguments[0]);
    const std::int64_t number = engine::ReadInteger(arguments[1]);
    Storage_.Change([&](Connection& connection) {
        connection.Run("SELECT id FROM accounts WHERE id = $1 FOR UPDATE", {account});
        const Rows found = connection.Run("SELECT content FROM saves WHERE account = $1 AND number = $2", {account, number});
        if (found.empty()) throw engine::ArgumentError("this player has no save {}", number);
        // A device knows the serials of what it has replaced, and would overwrite one of them without asking.
        const std::string serial = NewSecret(12);
        Json save = Json::parse(found[0][0]);
        save[std::string(SaveText::SerialName)] = serial;
        const std::string content = save.dump();
        connection.Run("INSERT INTO saves (account, number, serial, saved_at, content, size)"
                       " SELECT $1, MAX(number) + 1, $2, $3, $4, $5 FROM saves WHERE account = $1",
                       {account, serial, Settings_.Now(), content, std::int64_t(content.size())});
    });
    return fmt::format("save {} is back\n", number);
}

std::string Operator::Copy(const Arguments& arguments) {
    const std::string &to = arguments[0], user = to.substr(0, to.find('@'));
    if (user != to && user.rfind(':') > user.find("://")) // postgresql://USER:PASSWORD@…
        throw engine::ArgumentError(
            "everybody on this machine can read a password that stands here; give it as PGPASSWORD or in ~/.pgpass");
    const auto other = Storage::Open(to);
    Storage_.CopyTo(*other);
    // A relative path lies in the folder of the program, not where this was said.
    const std::string place = to.contains("://") ? to : std::filesystem::absolute(to).string();
    return fmt::format("copied to {}, with {} players\n", place, other->Read("SELECT COUNT(*) FROM accounts")[0][0]);
}

} // namespace server
