#pragma once

#include "server/GameServer.h"
#include "server/Operator.h"

#include <atomic>
#include <filesystem>
#include <optional>
#include <string>
#include <vector>

/// The real server for one test: on a free port of this machine, with empty data of its own. `HostedServices::Connect(server.Address(),
/// "")` brings the game to it.
class TestServer {
public:
    explicit TestServer(server::Settings settings = {});
    ~TestServer();
    TestServer(const TestServer&) = delete;

    const std::string& Address() const { return Server_->Address(); }
    const std::filesystem::path& Folder() const { return Folder_; }
    /// Accounts, saves, votes: what the tables in server/Storage.cpp hold.
    server::Storage& Data() { return Server_->Data(); }
    /// What whoever runs the server could say to it: `Say("close", {"2027-01-31", "18"})`.
    std::string Say(const std::string& command, const std::vector<std::string>& arguments = {}) {
        return server::Operator(Data(), Settings_).Run(command, arguments);
    }

    /// Everybody has said that the address is theirs.
    void ConfirmAll() { Data().Change("UPDATE accounts SET confirmed_at = 1", {}); }
    /// The mails so far, oldest first, as soon as there are that many.
    std::vector<std::string> WaitForMails(std::size_t count) const;

    /// How far the server's clock is ahead.
    std::atomic<server::Time> Ahead = 0;

    void Tidy() { Server_->TidyUp(); }

    /// Away as after a crash of its machine, and back with the same data at the same address.
    void Stop() { Server_.reset(); }
    void Start() { Server_.emplace(Settings_); }

private:
    std::filesystem::path Folder_;
    server::Settings Settings_;
    std::optional<server::GameServer> Server_;
};
