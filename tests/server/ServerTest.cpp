#include "tests/server/ServerTest.h"

#include "tests/server/TestPostgres.h"

#include <httplib.h>

ServerClient::Player ServerClient::ToPlayer(const Reply& reply) {
    const engine::Json json = reply.Json();
    if (!json.is_object()) return {};
    return {json.value("userId", ""), json.value("email", ""), json.value("accessToken", ""), json.value("refreshToken", "")};
}

ServerClient::Reply ServerClient::Ask(const std::string& method, const std::string& path, const std::string& body, const Player& player,
                                      const Headers& headers) const {
    httplib::Client client(Address);
    client.set_read_timeout(20);
    httplib::Request request;
    request.method = method;
    request.path = path;
    request.headers = {headers.begin(), headers.end()};
    request.body = body;
    if (!player.Access.empty()) request.set_header("Authorization", "Bearer " + player.Access);
    const auto result = client.send(request);
    return result ? Reply{result->status, result->body} : Reply{};
}

std::string ServerClient::SaveOf(const std::string& serial, int score) {
    return engine::Json{{"CloudSave-SerialKey", serial}, {"CloudSave-TotalScore", score}}.dump();
}

ServerClient::Reply ServerClient::Upload(const Player& player, const std::string& save, const std::optional<std::string>& replaced) const {
    return Ask("PUT", player.Save(), save, player,
               {replaced ? std::pair<std::string, std::string>("If-Match", "\"" + *replaced + "\"")
                         : std::pair<std::string, std::string>("If-None-Match", "*")});
}

server::Settings BothDatabasesTest::SettingsFor(const std::string& database) {
    server::Settings settings;
    if (database == "Postgres") {
        static const TestPostgres postgres;
        settings.Database = postgres.Address();
    }
    return settings;
}

INSTANTIATE_TEST_SUITE_P(With, BothDatabasesTest, testing::Values("Sqlite", "Postgres"),
                         [](const auto& test) { return std::string(test.param); });
