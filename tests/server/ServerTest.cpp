/*
 * Implements the client that the server tests share, and chooses the database for tests that run
 * on both. Requests of every kind pass through Ask, which adds the player's token and turns a
 * network error into a reply with status 0. Tests can therefore treat a dead server as just
 * another answer.
 */
#include "tests/server/ServerTest.h"

#include "engine/platform/Http.h"
#include "tests/server/TestPostgres.h"

ServerClient::Player ServerClient::ToPlayer(const Reply& reply) {
    const engine::Json json = reply.Json();
    // A body that isn't JSON ends here as well. The empty Id is how callers see that it failed.
    if (!json.is_object()) return {};
    return {json.value("userId", ""), json.value("email", ""), json.value("accessToken", ""), json.value("refreshToken", "")};
}

ServerClient::Reply ServerClient::Ask(const std::string& method, const std::string& path, const std::string& body, const Player& player,
                                      const Headers& headers) const {
    engine::HttpRequest request{.Address = Address + path, .LimitSeconds = 20, .Method = method, .Body = body};
    for (const auto& [name, value] : headers) request.Headers.push_back(name + ": " + value);
    if (!player.Access.empty()) request.Headers.push_back("Authorization: Bearer " + player.Access);
    try {
        engine::HttpAnswer answer = engine::Http::Send(request);
        return {int(answer.Status), std::move(answer.Body)};
    } catch (const engine::NetworkError&) {
        return {};
    }
}

std::string ServerClient::SaveOf(const std::string& serial, int score) {
    return engine::Json{{"CloudSave-SerialKey", serial}, {"CloudSave-TotalScore", score}}.dump();
}

ServerClient::Reply ServerClient::Upload(const Player& player, const std::string& save, const std::optional<std::string>& replaced) const {
    // Each upload carries one condition: the serial it expects to replace, in quotes as an entity
    // tag, or "*" for nothing there yet.
    return Ask("PUT", player.Save(), save, player,
               {replaced ? std::pair<std::string, std::string>("If-Match", "\"" + *replaced + "\"")
                         : std::pair<std::string, std::string>("If-None-Match", "*")});
}

server::Settings BothDatabasesTest::SettingsFor(const std::string& database) {
    server::Settings settings;
    if (database == "Postgres") {
        // Static, so one PostgreSQL serves all these tests of the process and ends with it.
        static const TestPostgres postgres;
        settings.Database = postgres.Address();
    }
    return settings;
}

INSTANTIATE_TEST_SUITE_P(With, BothDatabasesTest, testing::Values("Sqlite", "Postgres"),
                         [](const auto& test) { return std::string(test.param); });
