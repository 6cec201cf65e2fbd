#include "server/GameServer.h"

#include <algorithm>
#include <charconv>

namespace server {

static std::string HostOf(const std::string& listen) { return listen.substr(0, listen.rfind(':')); }
static int PortOf(const std::string& listen) {
    const std::size_t colon = listen.rfind(':');
    int port = -1;
    if (colon != std::string::npos) std::from_chars(listen.data() + colon + 1, listen.data() + listen.size(), port);
    if (port < 0 || port > 65535)
        throw engine::ArgumentError("\"{}\" is no address to listen on; expected one like 127.0.0.1:8420", listen);
    return port;
}

static bool IsHere(const std::string& host) { return host.starts_with("127.") || host == "localhost" || host == "[::1]" || host == "::1"; }

/// Slow clients, and those who listen in, are the proxy's to keep away.
static Settings Checked(Settings settings) {
    if (!IsHere(HostOf(settings.Listen)) && IsHere(settings.Web.Proxy))
        throw engine::ArgumentError("the server listens on this machine only, where its proxy is; for one on another machine, PROXY must "
                                    "name it before LISTEN can be \"{}\"",
                                    settings.Listen);
    return settings;
}

GameServer::GameServer(Settings settings)
    : Settings_(Checked(std::move(settings))),
      Storage_(Storage::Open(Settings_.Database)),
      Web_(Settings_.Web, HostOf(Settings_.Listen), PortOf(Settings_.Listen)),
      Address_(fmt::format("http://{}:{}", HostOf(Settings_.Listen), Web_.Port())),
      Postman_(*Storage_, Settings_, Settings_.PublicAddress.empty() ? Address_ : Settings_.PublicAddress) {
    Web_.Start([this](const Request& request) { return Handle(request); });
}

Answer GameServer::Handle(const Request& request) {
    const std::string& path = request.Path;
    if (std::ranges::any_of(path, [](char letter) { return static_cast<unsigned char>(letter) < ' ' || letter > '~'; }))
        throw Refusal{404, "UnknownPath"};
    constexpr std::string_view accounts = "/accounts/", database = "/database/";
    if (path.starts_with(database)) return Tree_.Handle(path.substr(database.size()), request);
    if (path.starts_with(accounts)) return Accounts_.Handle(path.substr(accounts.size()), request);
    if (path == "/events") return Events_.Handle(request);
    if (Pages::Has(path)) return Pages_.Handle(request);
    throw Refusal{404, "UnknownPath"};
}

void GameServer::TidyUp() {
    const Time now = Settings_.Now();
    for (const std::string_view table : {"access_tokens", "links", "tries"})
        Storage_->Change(fmt::format("DELETE FROM {} WHERE until < $1", table), {now});
    Storage_->Change("DELETE FROM sign_ins WHERE refreshed_at < $1", {now - Accounts::UnusedTime});
    Storage_->Change("DELETE FROM networks WHERE seen_at < $1", {now - Accounts::KnownNetworkTime});
    Storage_->Change("DELETE FROM events WHERE happened_at < $1", {now - Events::KeptTime});
    Storage_->Change(
        "DELETE FROM saves WHERE saved_at < $1 AND number < (SELECT MAX(number) FROM saves AS latest WHERE latest.account = saves.account)",
        {now - Tree::KeptSavesTime});
    Accounts_.RemoveUnused();
}

} // namespace server
