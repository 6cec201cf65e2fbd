#pragma once

#include "tests/LoopbackServer.h"
#include "tests/online/TestServer.h"

#include "engine/base/Text.h"
#include "engine/platform/Http.h"
#include "online/HostedServices.h"

#include <algorithm>
#include <functional>
#include <string>
#include <vector>

/// The way from the game to its server, as long as it lives: it sees what is sent, and makes the trouble that a real server doesn't.
class ServerLine {
public:
    using Reply = LoopbackServer::Reply;
    /// Answers a call like "PUT database/users/…". `passOn` gives what the server says to it.
    using Trouble = std::function<Reply(const std::string& call, const std::function<Reply()>& passOn)>;

    explicit ServerLine(
        const TestServer& server, Trouble trouble = [](const std::string&, const auto& passOn) { return passOn(); },
        double limitSeconds = QuorBrindlex::HostedServices::LimitSeconds)
        : Server_(server.Address()), Trouble_(std::move(trouble)) {
        QuorBrindlex::HostedServices::Connect(Web_.Address, "", limitSeconds);
    }
    ~ServerLine() { QuorBrindlex::HostedServices::Connect(Server_, ""); }
    ServerLine(const ServerLine&) = delete;

    /// Such calls get an answer that the server knows nothing of.
    static Trouble Refuse(std::string start, Reply reply) {
        return [=](const std::string& call, const auto& passOn) { return call.starts_with(start) ? reply : passOn(); };
    }

    int CountCalls(std::string_view start = "") const {
        return int(std::ranges::count_if(Calls_, [&](const std::string& call) { return call.starts_with(start); }));
    }

private:
    Reply Answer(const std::string& path) {
        const std::string request = Web_.Requests().back(), method = request.substr(0, request.find(' '));
        Calls_.push_back(method + " " + path.substr(1));
        return Trouble_(Calls_.back(), [&] {
            const std::size_t head = request.find("\r\n\r\n");
            engine::HttpRequest sent{.Address = Server_ + path, .Method = method, .Body = request.substr(head + 4)};
            for (const char* name : {"Authorization", "If-Match", "If-None-Match", "Accept-Language"})
                if (const std::size_t at = request.find(fmt::format("\r\n{}: ", name)); at < head)
                    sent.Headers.push_back(request.substr(at + 2, request.find("\r\n", at + 2) - at - 2));
            engine::HttpAnswer answer = engine::Http::Send(sent);
            return Reply{std::move(answer.Body), int(answer.Status)};
        });
    }

    const std::string Server_;
    const Trouble Trouble_;
    std::vector<std::string> Calls_;
    LoopbackServer Web_{[this](const std::string& path) { return Answer(path); }};
};
