/*
 * Gives the server tests a client that speaks plain HTTP, and fixtures that run a server for it. A
 * reply to register, sign-in or refresh becomes a Player, whose tokens and paths go into the
 * following requests. ServerTest starts a server for each test, and BothDatabasesTest repeats the
 * test on SQLite and PostgreSQL.
 */
#pragma once

#include "tests/online/TestServer.h"

#include "engine/base/Json.h"

#include <gtest/gtest.h>
#include <optional>
#include <utility>
#include <vector>

/// Talks to a server as the game does, and as nobody should.
class ServerClient {
public:
    struct Reply {
        int Status = 0; // 0: none came
        std::string Body;
        // Doesn't throw on a body that isn't JSON, but returns a discarded value, which is no
        // object.
        engine::Json Json() const { return engine::Json::parse(Body, nullptr, false); }
        // Needs a body that is a JSON object, since value() throws on other kinds.
        std::string Refusal() const { return Json().value("error", ""); }
        // Lets a test compare status and body in one expectation.
        friend bool operator==(const Reply&, const Reply&) = default;
    };
    struct Player {
        std::string Id, Email, Access, Refresh;
        std::string Save() const { return "/database/users/" + Id + "/savefile"; }
        std::string Vote(const std::string& question) const {
            return "/database/version-questions/" + question + "/votedUsers/" + Id + "/vote";
        }
    };
    using Headers = std::vector<std::pair<std::string, std::string>>;

    static constexpr const char* Password = "a long secret";
    static Player ToPlayer(const Reply& reply);

    Reply Ask(const std::string& method, const std::string& path, const std::string& body = "", const Player& player = {},
              const Headers& headers = {}) const;
    Reply Call(const std::string& call, const engine::Json& body) const { return Ask("POST", "/accounts/" + call, body.dump()); }
    Player Register(const std::string& email) const { return ToPlayer(Call("register", {{"email", email}, {"password", Password}})); }
    Player SignIn(const std::string& email) const { return ToPlayer(Call("sign-in", {{"email", email}, {"password", Password}})); }

    static std::string SaveOf(const std::string& serial, int score = 0);
    /// `replaced` without a value: nothing is expected there.
    Reply Upload(const Player& player, const std::string& save, const std::optional<std::string>& replaced) const;

    // Must be set before the first request; paths are appended as they are and begin with a slash.
    std::string Address;
};

class ServerTest : public testing::Test, protected ServerClient {
protected:
    // The base ServerClient is built before Server, so the address can only be taken over here in
    // the body.
    explicit ServerTest(server::Settings settings = {}) : Server(std::move(settings)) { Address = Server.Address(); }

    TestServer Server;
};

/// What must be the same with each kind of storage.
class BothDatabasesTest : public ServerTest, public testing::WithParamInterface<const char*> {
protected:
    BothDatabasesTest() : ServerTest(SettingsFor(GetParam())) {}
    // Static because it is called before the base class, and with it the server, exists.
    static server::Settings SettingsFor(const std::string& database);
};
