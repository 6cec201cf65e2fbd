#pragma once

#include "server/Events.h"
#include "server/Pages.h"
#include "server/Tree.h"

#include <memory>
#include <string>

namespace server {

/// The whole server: it answers from its constructor to its destructor. All that it must not forget lies in the storage, so any number of
/// them can share one.
class GameServer {
public:
    explicit GameServer(Settings settings);
    ~GameServer() { Web_.Stop(); }

    const std::string& Address() const { return Address_; } // "http://127.0.0.1:8420"
    Storage& Data() { return *Storage_; }
    /// Drops what is no longer needed, as every hour.
    void TidyUp();

private:
    Answer Handle(const Request& request);

    Settings Settings_;
    std::unique_ptr<Storage> Storage_;
    WebServer Web_;
    std::string Address_;
    Postman Postman_;
    Accounts Accounts_{*Storage_, Settings_, Postman_};
    Tree Tree_{*Storage_, Settings_, Accounts_};
    Pages Pages_{Accounts_};
    Events Events_{*Storage_, Settings_};
    Background Tidying_{"tidying up", std::chrono::hours(1), [this] { TidyUp(); }};
};

} // namespace server
