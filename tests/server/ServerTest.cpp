#include "tests/server/ServerTest.h"

#include <httplib.h>

ServerTest::Player ServerTest::ToPlayer(const Reply& reply) {
    const engine::Json json = reply.Json();
    return {json.value("userId", ""), json.value("email", ""), json.value("accessToken", ""), json.value("refreshToken", "")};
}

ServerTest::Reply ServerTest::Ask(const std::string& method, const std::string& path, const std::string& body, const Player& player, Headers headers) {
    httplib::Client client(Server.Address());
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

std::string ServerTest::SaveOf(const std::string& serial, int score) {
    return engine::Json{{"CloudSave-SerialKey", serial}, {"CloudSave-TotalScore", score}}.dump();
}

ServerTest::Reply ServerTest::Upload(const Player& player, const std::string& save, const std::optional<std::string>& replaced) {
    return Ask("PUT", player.Save(), save, player, {replaced ? std::pair<std::string, std::string>("If-Match", "\"" + *replaced + "\"") : std::pair<std::string, std::string>("If-None-Match", "*")});
}
