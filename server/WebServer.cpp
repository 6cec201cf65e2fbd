/*
 * Takes HTTP requests through libmicrohttpd and hands each one that has come completely to a
 * function supplied later. The constructor opens the port at once, but requests wait in `Ask`
 * until `Start` brings that function. For a request the library calls `Begin`, then `Continue`
 * repeatedly and finally `End`, with an `Exchange` carrying the state between them. `Stop` closes
 * the port, gives running answers up to 15 seconds and then ends the library's threads. `Mutex_`
 * guards what those threads share: the number of running answers, the ending flag and the errors
 * logged lately.
 */
#include "server/WebServer.h"

#include "engine/base/Log.h"
#include "engine/base/Text.h"

#include <algorithm>
#include <arpa/inet.h>
#include <charconv>
#include <memory>
#include <microhttpd.h>
#include <netdb.h>
#include <sys/resource.h>
#include <unistd.h>
#include <utility>

namespace server {

// --- What is asked -------------------------------------------------------------------------------------------------------------------

/// "%41" is "A". In a form, a plus is a blank.
static std::string Decode(std::string_view coded, char plus) {
    std::string text;
    for (std::size_t i = 0; i < coded.size(); ++i) {
        unsigned char letter = 0;
        const char* digits = coded.data() + i + 1;
        // Both digits must be there and be hexadecimal; otherwise the percent sign stays as it is,
        // as in "100%" or "%4g".
        const bool isCoded = coded[i] == '%' && i + 2 < coded.size() && std::from_chars(digits, digits + 2, letter, 16).ptr == digits + 2;
        text += isCoded ? char(letter) : coded[i] == '+' ? plus : coded[i];
        if (isCoded) i += 2;
    }
    return text;
}

// Names are stored in lower case by `ReadHead`, so any spelling finds them. A missing header looks
// like an empty one.
std::string Request::Header(const std::string& name) const {
    const auto found = Headers.find(engine::ToLower(name));
    return found == Headers.end() ? "" : found->second;
}

std::string Request::Field(const std::string& name) const {
    // Split before decoding, so a "%26" inside a value doesn't end it. The first field of that
    // name wins.
    for (const std::string& field : engine::Split(Method == "GET" ? Query : Body, '&'))
        if (field.starts_with(name + "=")) return Decode(std::string_view(field).substr(name.size() + 1), ' ');
    return "";
}

// --- How the library brings it -------------------------------------------------------------------------------------------------------

/// One request, from its first line to the last byte of its answer.
struct WebServer::Exchange {
    std::string Address; // as it was sent
    // `IsAnswering` tells `End` whether this request was counted in `Answering_`.
    bool HasHead = false, IsAnswering = false;
    Request Asked = {};
};

// Static functions, because the library is written in C and takes plain pointers: the server comes
// back as `self`, the exchange as `context`.
struct WebServer::Calls {
    // Runs before the library decodes the address. What it returns becomes the `context` of the
    // later calls, and `End` deletes it.
    static void* Begin(void*, const char* address, MHD_Connection*) { return new Exchange{address}; }

    /// When the head has come, for each part of the body, and at the end of it.
    static MHD_Result Continue(void* self, MHD_Connection* connection, const char*, const char* method, const char*, const char* part,
                               std::size_t* size, void** context) {
        auto& server = *static_cast<WebServer*>(self);
        auto& exchange = *static_cast<Exchange*>(*context);
        std::string& body = exchange.Asked.Body;
        // The first call brings the head alone, so a reply from within this block goes out before
        // any of the body has been taken.
        if (!std::exchange(exchange.HasHead, true)) {
            exchange.Asked = ReadHead(server, connection, method, exchange.Address);
            const std::string length = exchange.Asked.Header("Content-Length");
            std::size_t bytes = 0;
            // A missing or unreadable length leaves 0 and passes here; the check on each part
            // catches such a body when it grows too large.
            std::from_chars(length.data(), length.data() + length.size(), bytes);
            if (bytes > server.Conditions_.MostBytes) return Reply(server, connection, Refuse({413, "TooLarge"}));
            // A small one may unpack to any size.
            if (!exchange.Asked.Header("Content-Encoding").empty()) return Reply(server, connection, Refuse({415, "PackedBody"}));
            body.reserve(bytes);
            return MHD_YES;
        }
        if (*size) {
            if (body.size() + *size > server.Conditions_.MostBytes) return MHD_NO; // one that didn't say its length
            // Setting the size to 0 tells the library that the whole part was taken; otherwise it
            // would offer the rest again.
            body.append(part, std::exchange(*size, 0));
            return MHD_YES;
        }
        {
            // The lock ends with this block, because `Ask` and `Reply` may take it themselves.
            const std::lock_guard lock(server.Mutex_);
            exchange.IsAnswering = true;
            ++server.Answering_;
        }
        return Reply(server, connection, server.Ask(exchange.Asked));
    }

    static void End(void* self, MHD_Connection*, void** context, MHD_RequestTerminationCode) {
        auto& server = *static_cast<WebServer*>(self);
        const std::unique_ptr<Exchange> exchange(static_cast<Exchange*>(*context));
        // Requests refused at the head or broken off during the body were never counted.
        if (!exchange || !exchange->IsAnswering) return;
        const std::lock_guard lock(server.Mutex_);
        if (!--server.Answering_) server.Answered_.notify_all();
    }

    static Request ReadHead(const WebServer& server, MHD_Connection* connection, const char* method, std::string_view address) {
        // The cut comes before decoding, so a coded question mark stays in the path: "/a%3Fb?x=1"
        // gives the path "/a?b" and the query "x=1". Without a question mark both positions are
        // the end, and the query is empty.
        const std::size_t end = std::min(address.find('?'), address.size());
        Request request{method, Decode(address.substr(0, end), '+'), std::string(address.substr(std::min(end + 1, address.size())))};
        const auto take = [](void* headers, MHD_ValueKind, const char* name, const char* value) {
            static_cast<decltype(Request::Headers)*>(headers)->emplace(engine::ToLower(name), value ? value : "");
            return MHD_YES;
        };
        MHD_get_connection_values(connection, MHD_HEADER_KIND, take, &request.Headers);
        const sockaddr* client = MHD_get_connection_info(connection, MHD_CONNECTION_INFO_CLIENT_ADDRESS)->client_addr;
        char host[NI_MAXHOST] = "";
        // Asks for the address in digits, so no name server is waited for.
        getnameinfo(client, client->sa_family == AF_INET6 ? sizeof(sockaddr_in6) : sizeof(sockaddr_in), host, sizeof host, nullptr, 0,
                    NI_NUMERICHOST);
        request.Network = server.NetworkOf(request, host);
        return request;
    }

    static Answer Refuse(const Refusal& refusal) { return {fmt::format(R"({{"error":"{}"}})", refusal.Reason), refusal.Status}; }

    static MHD_Result Reply(WebServer& server, MHD_Connection* connection, Answer answer) {
        // On the heap, because the library reads the text after this function has returned, and
        // calls `forget` when it is done.
        auto body = std::make_unique<std::string>(std::move(answer.Body));
        const auto forget = [](void* text) { delete static_cast<std::string*>(text); };
        const std::unique_ptr<MHD_Response, decltype(&MHD_destroy_response)> response(
            MHD_create_response_from_buffer_with_free_callback_cls(body->size(), body->data(), forget, body.get()), &MHD_destroy_response);
        if (!response) return MHD_NO;
        // Only now does the text belong to the response; had that failed, `body` would still free
        // it.
        body.release();
        MHD_add_response_header(response.get(), "Content-Type", answer.Type);
        MHD_add_response_header(response.get(), "Cache-Control", "no-store");
        const std::lock_guard lock(server.Mutex_);
        // Otherwise a client could go on using its open connection to a server that is ending.
        if (server.IsEnding_) MHD_add_response_header(response.get(), "Connection", "close");
        return MHD_queue_response(connection, unsigned(answer.Status), response.get());
    }
};

// --- The server ----------------------------------------------------------------------------------------------------------------------

WebServer::WebServer(Conditions conditions, const std::string& address, int port) : Conditions_(std::move(conditions)) {
    rlimit files{};
    // With a limit of 1024 files, no more than 512 connections are taken, whatever the conditions
    // say.
    getrlimit(RLIMIT_NOFILE, &files);
    // Half are left to the database. Without any, it couldn't be reached again after a pause for as long as players wait for it.
    Conditions_.MostConnections = unsigned(std::min<rlim_t>(Conditions_.MostConnections, files.rlim_cur / 2));

    // "[::1]" becomes "::1", since `getaddrinfo` takes no brackets.
    const std::string host = address.starts_with('[') ? address.substr(1, address.size() - 2) : address; // of IPv6
    addrinfo wanted{};
    wanted.ai_flags = AI_PASSIVE;
    wanted.ai_socktype = SOCK_STREAM;
    addrinfo* found = nullptr;
    if (getaddrinfo(host.c_str(), std::to_string(port).c_str(), &wanted, &found) == 0) {
        const std::unique_ptr<addrinfo, decltype(&freeaddrinfo)> addresses(found, &freeaddrinfo);
        // With a thread for each connection, a request may wait for `Start` or the database
        // without stopping others. `MHD_USE_ITC` is what lets `Stop` quiesce the daemon in this
        // mode.
        const unsigned mode = MHD_USE_THREAD_PER_CONNECTION | MHD_USE_INTERNAL_POLLING_THREAD | MHD_USE_POLL | MHD_USE_ITC |
                              (found->ai_family == AF_INET6 ? MHD_USE_IPv6 : 0);
        Daemon_ = MHD_start_daemon(mode, std::uint16_t(port), nullptr, nullptr, &Calls::Continue, this, // options follow
                                   MHD_OPTION_SOCK_ADDR, found->ai_addr, MHD_OPTION_CONNECTION_LIMIT, Conditions_.MostConnections,
                                   MHD_OPTION_CONNECTION_TIMEOUT, unsigned(Conditions_.SilentTime.count()), MHD_OPTION_URI_LOG_CALLBACK,
                                   &Calls::Begin, nullptr, MHD_OPTION_NOTIFY_COMPLETED, &Calls::End, this, MHD_OPTION_END);
    }
    if (!Daemon_) throw engine::NetworkError("{}:{} can't be listened on; another program may use it", address, port);
    // For port 0 the system picks a free one, and this is where it becomes known.
    Port_ = MHD_get_daemon_info(Daemon_, MHD_DAEMON_INFO_BIND_PORT)->port;
}

// Call it once. `Answer_` is set before the count goes down, so the threads released by it see the
// function without a lock.
void WebServer::Start(std::function<Answer(const Request&)> answer) {
    Answer_ = std::move(answer);
    Started_.count_down();
}

void WebServer::Stop() {
    if (!Daemon_) return;
    // Requests still waiting in `Ask` would otherwise keep their threads, and stopping the daemon
    // waits for those.
    if (!Started_.try_wait()) Start([](const Request&) -> Answer { throw Refusal{503, "Ending"}; });
    close(MHD_quiesce_daemon(Daemon_)); // a proxy now sends players to another copy of the server
    {
        constexpr std::chrono::seconds patience(15);
        std::unique_lock lock(Mutex_);
        IsEnding_ = true;
        // Gives up the lock while it waits, so that `End` can count down.
        Answered_.wait_for(lock, patience, [this] { return !Answering_; });
    }
    // Outside the lock, since the threads it waits for need `Mutex_` in `End`. With `Daemon_`
    // empty, a second call returns at once.
    MHD_stop_daemon(std::exchange(Daemon_, nullptr));
}

Answer WebServer::Ask(const Request& request) {
    Started_.wait();
    // No error may pass into the C library, so each becomes an answer. The client sees only
    // "ServerError"; the details go to the log.
    try {
        return Answer_(request);
    } catch (const Refusal& refusal) {
        return Calls::Refuse(refusal);
    } catch (...) {
        const std::string error = engine::Describe(std::current_exception());
        // Of "/database/users/7" only "/database" is logged, which leaves out the account.
        if (IsNews(error)) engine::Log::Error("{} {}: {}", request.Method, request.Path.substr(0, request.Path.find('/', 1)), error);
        return Calls::Refuse({500, "ServerError"});
    }
}

/// While the database is away, every request fails alike: once a second is enough for the log.
bool WebServer::IsNews(const std::string& error) {
    const auto now = std::chrono::steady_clock::now();
    const std::lock_guard lock(Mutex_);
    std::erase_if(Logged_, [&](const auto& logged) { return now - logged.second >= std::chrono::seconds(1); });
    // A repeated error doesn't renew its time, so one that goes on is logged again after a second:
    // at 0 s yes, at 0.4 s no, at 1.1 s yes.
    return Logged_.emplace(error, now).second;
}

/// An address of IPv4 also comes as "::ffff:192.0.2.1".
static std::string WithoutDisguise(const std::string& address) {
    // Left on, the prefix would make `NetworkOf` turn all such addresses into "::" and count them
    // as one network.
    constexpr std::string_view disguise = "::ffff:";
    return address.starts_with(disguise) && address.contains('.') ? address.substr(disguise.size()) : address;
}

/// Whoever has an address of IPv6 has as many as they like, and at home 256 networks of them: all count as one.
std::string WebServer::NetworkOf(const Request& request, const std::string& client) const {
    std::string address = WithoutDisguise(client);
    // The header counts only if the connection comes from the proxy; anybody else could name any
    // address. `Proxy` is compared as text, so it must be written as the system prints it, without
    // "::ffff:".
    if (const std::string real = request.Header("X-Real-IP"); address == Conditions_.Proxy && !real.empty())
        address = WithoutDisguise(real);
    in6_addr parts{};
    if (inet_pton(AF_INET6, address.c_str(), &parts) != 1) return address;
    // Keeps 7 of 16 bytes, the first 56 bits: "2001:db8:1:2ff::5" becomes "2001:db8:1:200::".
    std::fill_n(parts.s6_addr + 7, 9, std::uint8_t(0));
    char text[INET6_ADDRSTRLEN] = "";
    inet_ntop(AF_INET6, &parts, text, sizeof text);
    return text;
}

} // namespace server
