#pragma once

#include <chrono>
#include <functional>
#include <memory>
#include <string>

namespace httplib {
struct Request;
}

namespace server {

struct Request {
    std::string Method, Path; // without the query; no escape is left in it
    std::string Body;
    std::string Network; // the address that it comes from
    const httplib::Request& Head;

    std::string Header(const char* name) const;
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

/// HTTP for everybody who is slow, broken or hostile, too: no client gets more than its time and size, and little time when others wait for
/// a thread. TLS ends at a proxy.
class WebServer {
public:
    struct Conditions {
        std::size_t MostBytes = 2'000'000; // of a body
        std::size_t Threads = 256;         // one for each connection on which something is said
        std::chrono::milliseconds RequestTime{30'000}, IdleTime{75'000}, CrowdedTime{500};
        /// Only this one is believed when it says in whose name it asks (`X-Real-IP`).
        std::string Proxy = "127.0.0.1";
    };

    /// Port 0 is any that is free. Raises a `NetworkError` when another program listens there.
    WebServer(Conditions conditions, const std::string& address, int port);
    ~WebServer();

    int Port() const;
    void Start(std::function<Answer(const Request&)> answer);
    /// Lets requests end that are being worked on.
    void Stop();

private:
    class Library;
    std::unique_ptr<Library> Library_;
};

} // namespace server
