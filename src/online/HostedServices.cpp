/*
 * Sends a request to the configured server and sorts what comes back into a body, a
 * `ServiceRefusal` or a `NetworkError`. `SendAsync` is the way in: it checks that there is an
 * address, adds the headers, waits, and has `ReasonIn` look for a named reason in a failed answer.
 * Address, key and time limit are shared by all requests and stay those of the build until
 * `Connect` replaces them.
 */
#include "online/HostedServices.h"

#include "core/settings/PlayerSettingManager.h"
#include "engine/platform/Http.h"

#include <algorithm>
#include <cctype>

namespace QuorBrindlex {

static constexpr std::size_t MostBytes = 16'000'000;

struct Server {
    std::string Address, Key;
    double LimitSeconds = HostedServices::LimitSeconds;
};
// Never destroyed, so a request that still runs while the program ends finds it alive.
static Server& TheServer() {
    static Server& server = *new Server{ONLINE_ADDRESS, ONLINE_KEY};
    return server;
}

void HostedServices::Connect(std::string address, std::string key, double limitSeconds) {
    TheServer() = {std::move(address), std::move(key), limitSeconds};
}

DependencyStatus HostedServices::CheckDependencies() {
    return TheServer().Address.empty() ? DependencyStatus::NoServer : DependencyStatus::Available;
}

/// A single word. Empty when the answer names none: then something between here and the servers has answered.
static std::string ReasonIn(const std::string& answer) {
    // With exceptions off, text that isn't JSON becomes a discarded value, which is no object and
    // so gives no reason.
    const engine::Json json = engine::Json::parse(answer, nullptr, false);
    const auto found = json.is_object() ? json.find("error") : json.end();
    if (found == json.end() || !found->is_string()) return "";
    std::string reason = found->get<std::string>();
    // `WrongPassword` passes; `Wrong password` has a space and is dropped, so a sentence doesn't
    // count as a reason.
    return std::ranges::all_of(reason, [](unsigned char letter) { return std::isalnum(letter); }) ? reason : "";
}

/// Of mails: the player's, which may not be the device's.
static const char* WantedLanguage() {
    switch (PlayerSettingManager::CurrentLanguage()) {
    case Language::Japanese:
        return "ja";
    case Language::ChineseSimplified:
        return "zh-Hans";
    case Language::ChineseTraditional:
        return "zh-Hant";
    default:
        return "en";
    }
}

engine::Task<std::string> HostedServices::SendAsync(Request request) {
    if (CheckDependencies() != DependencyStatus::Available) throw engine::NetworkError("this build names no server for online services");
    engine::HttpRequest sent{
        .Address = TheServer().Address + "/" + engine::Http::EncodePath(request.Path),
        .Headers = {"Content-Type: application/json", "Game-Key: " + TheServer().Key, fmt::format("Accept-Language: {}", WantedLanguage())},
        .LimitSeconds = TheServer().LimitSeconds,
        .MostBytes = MostBytes,
        .Method = std::move(request.Method),
        .Body = std::move(request.Json)};
    if (!request.Condition.empty()) sent.Headers.push_back(std::move(request.Condition));
    if (!request.AccessToken.empty()) sent.Headers.push_back("Authorization: Bearer " + request.AccessToken);

    engine::HttpAnswer answer = co_await engine::Http::SendAsync(std::move(sent));
    if (answer.Status >= 200 && answer.Status < 300) co_return std::move(answer.Body);
    // For instance, 400 with `{"error":"WeakPassword"}` raises a refusal, and 502 with a page of
    // HTML a `NetworkError`.
    if (std::string reason = ReasonIn(answer.Body); !reason.empty()) throw ServiceRefusal(answer.Status, std::move(reason));
    throw engine::NetworkError("the online services answered with the status {}", answer.Status);
}

} // namespace QuorBrindlex
