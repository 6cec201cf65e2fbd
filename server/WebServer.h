#pragma once

#include <chrono>
#include <condition_variable>
#include <functional>
#include <latch>
#include <map>
#include <mutex>
#include <string>

struct MHD_Daemon;

namespace server {

struct Request {
    std::string Method, Path; // without the query; no escape is left in it
    std::string Query = {}, Body = {};
    std::string Network = {};                        // the address that it comes from
    std::map<std::string, std::string> Headers = {}; // names in small letters

    /// Empty when it isn't there.
    std::string Header(const std::string& name) const;
    /// Of a form, or of the address's query.
    std::string Field(const std::string& name) const;
};

struct Answer {
    std::string Body = "null";
    int Status = 200;
    const char* Type = "application/json";
};

/// Ends a request with an error status and a reason that the caller can tell apart.
struct Refusal {
    int Status;
    const char* Reason;
};

/// HTTP for a proxy, which waits for slow clients and is where TLS ends. Each connection has a thread: that is twice as fast as handing
/// requests to others, and one that is silent costs next to nothing.
class WebServer {
public:
    struct Conditions {
        std::size_t MostBytes = 2'000'000;   // of a body
        unsigned MostConnections = 10'000;   // others are turned away, so it must do for all who wait for a slow database
        std::chrono::seconds SilentTime{75}; // longer than a proxy keeps a connection that it doesn't need
        /// Only this one is believed when it says in whose name it asks (`X-Real-IP`).
        std::string Proxy = "127.0.0.1";
    };

    /// Port 0 is any that is free. Raises a `NetworkError` when another program listens there.
    WebServer(Conditions conditions, const std::string& address, int port);
    ~WebServer() { Stop(); }
    WebServer(const WebServer&) = delete;

    int Port() const { return Port_; }
    /// Until then, requests wait.
    void Start(std::function<Answer(const Request&)> answer);
    /// Lets requests end that are being worked on.
    void Stop();

private:
    struct Exchange;
    struct Calls;
    Answer Ask(const Request& request);
    bool IsNews(const std::string& error);
    std::string NetworkOf(const Request& request, const std::string& client) const;

    Conditions Conditions_;
    std::function<Answer(const Request&)> Answer_;
    std::latch Started_{1};
    MHD_Daemon* Daemon_ = nullptr;
    int Port_ = 0;

    std::mutex Mutex_;
    std::condition_variable Answered_;
    int Answering_ = 0;
    bool IsEnding_ = false;
    std::map<std::string, std::chrono::steady_clock::time_point> Logged_; // the errors of the last second
};

} // namespace server
