#include "server/WebServer.h"

#include "engine/base/Log.h"

#include <algorithm>
#include <arpa/inet.h>
#include <atomic>
#include <charconv>
#include <httplib.h>
#include <limits>
#include <netinet/in.h>
#include <poll.h>
#include <sys/socket.h>
#include <sys/uio.h>
#include <thread>
#include <unistd.h>

namespace server {

using Clock = std::chrono::steady_clock;
using std::chrono::milliseconds;

static constexpr std::size_t MostHeadBytes = 32'768;

std::string Request::Header(const char* name) const { return Head.get_header_value(name); }

std::string Request::Field(const std::string& name) const {
    if (Method == "GET") return Head.get_param_value(name);
    httplib::Params fields;
    httplib::detail::parse_query_text(Body, fields);
    const auto found = fields.find(name);
    return found == fields.end() ? "" : found->second;
}

class WebServer::Library : public httplib::Server {
public:
    Library(Conditions conditions, const std::string& address, int port);
    void Start(std::function<Answer(const Request&)> answer);
    void Stop();

    int Port;

private:
    class Line;
    class Queue;

    bool process_and_close_socket(socket_t socket) override;
    void Serve(Line& line);
    bool IsCrowded() const { return Connections_ > Conditions_.Threads; }
    void Take(const httplib::Request& head, httplib::Response& response);
    Answer Ask(const httplib::Request& head, Line& line);
    std::string NetworkOf(const httplib::Request& head) const;

    Conditions Conditions_;
    std::function<Answer(const Request&)> Answer_;
    std::atomic<std::size_t> Connections_ = 0;
    std::atomic<bool> IsEnding_ = false;
    std::thread Thread_;
};

WebServer::WebServer(Conditions conditions, const std::string& address, int port)
    : Library_(std::make_unique<Library>(std::move(conditions), address, port)) {}
WebServer::~WebServer() { Stop(); }
int WebServer::Port() const { return Library_->Port; }
void WebServer::Start(std::function<Answer(const Request&)> answer) { Library_->Start(std::move(answer)); }
void WebServer::Stop() { Library_->Stop(); }

/// One connection. What is written leaves in as few packets as possible.
class WebServer::Library::Line : public httplib::Stream {
public:
    Line(const Library& server, int socket) : Server_(server), Socket_(socket) {}

    /// Until the client sends something. False: it won't.
    bool WaitForRequest(milliseconds time) {
        Begin(time);
        return At_ < End_ || Fill();
    }
    void Begin(milliseconds time) {
        Begun_ = Clock::now();
        Time_ = time;
        HeadBytes_ = 0;
    }
    /// What belongs to the body isn't counted as the head.
    bool ReadBody(std::string& body, std::size_t size) {
        body.resize(size);
        for (std::size_t got = 0; got < size;) {
            HeadBytes_ = 0;
            const ssize_t count = read(body.data() + got, size - got);
            if (count <= 0) return false;
            got += std::size_t(count);
        }
        return true;
    }
    bool Flush() { return Send({}); }

    bool is_readable() const override { return true; }
    bool is_writable() const override { return true; }
    ssize_t read(char* to, std::size_t size) override {
        if (At_ == End_ && !Fill()) return -1;
        const std::size_t count = std::min(size, End_ - At_);
        if ((HeadBytes_ += count) > MostHeadBytes) return -1;
        std::copy_n(In_ + At_, count, to);
        At_ += count;
        return ssize_t(count);
    }
    ssize_t write(const char* from, std::size_t size) override {
        constexpr std::size_t small = 4096;
        if (size <= small) Out_.append(from, size);
        else if (!Send({from, size})) return -1;
        return ssize_t(size);
    }
    void get_remote_ip_and_port(std::string& ip, int& port) const override {
        sockaddr_storage address{};
        socklen_t length = sizeof address;
        char host[NI_MAXHOST] = "", service[NI_MAXSERV] = "";
        if (getpeername(Socket_, reinterpret_cast<sockaddr*>(&address), &length) == 0)
            getnameinfo(reinterpret_cast<sockaddr*>(&address), length, host, sizeof host, service, sizeof service, NI_NUMERICHOST | NI_NUMERICSERV);
        ip = host;
        port = std::atoi(service);
    }
    void get_local_ip_and_port(std::string&, int&) const override {}
    socket_t socket() const override { return Socket_; }

    /// A client that still sends would lose the answer if the connection just closed.
    void SayGoodbye() {
        shutdown(Socket_, SHUT_WR);
        constexpr milliseconds patience(1000);
        Begin(patience);
        while (Fill() && Clock::now() < Begun_ + patience) {}
    }

    bool HasUnreadBytes = false; // of a request; what follows then is none

private:
    bool Wait(short event) const {
        constexpr int lookUpAfter = 100; // milliseconds
        for (;;) {
            const auto time = Server_.IsEnding_ ? milliseconds(0) : Server_.IsCrowded() ? std::min(Time_, Server_.Conditions_.CrowdedTime) : Time_;
            pollfd wait{Socket_, event, 0};
            if (const int result = Clock::now() > Begun_ + time ? -1 : poll(&wait, 1, lookUpAfter)) return result > 0;
        }
    }
    bool Fill() {
        if (!Out_.empty() && !Flush()) return false;
        ssize_t count = recv(Socket_, In_, sizeof In_, MSG_DONTWAIT);
        if (count < 0 && (errno == EAGAIN || errno == EINTR) && Wait(POLLIN)) count = recv(Socket_, In_, sizeof In_, MSG_DONTWAIT);
        At_ = 0;
        End_ = std::size_t(std::max<ssize_t>(0, count));
        return count > 0;
    }
    bool Send(std::string_view last) {
        iovec parts[] = {{Out_.data(), Out_.size()}, {const_cast<char*>(last.data()), last.size()}};
        while (parts[0].iov_len + parts[1].iov_len) {
            const msghdr message{.msg_name = nullptr, .msg_namelen = 0, .msg_iov = parts, .msg_iovlen = 2, .msg_control = nullptr, .msg_controllen = 0, .msg_flags = 0};
            ssize_t count = sendmsg(Socket_, &message, MSG_NOSIGNAL | MSG_DONTWAIT);
            if (count < 0 && (errno == EAGAIN || errno == EINTR) && Wait(POLLOUT)) continue;
            if (count < 0) return false;
            for (iovec& part : parts) {
                const std::size_t sent = std::min(part.iov_len, std::size_t(count));
                part.iov_base = static_cast<char*>(part.iov_base) + sent;
                part.iov_len -= sent;
                count -= ssize_t(sent);
            }
        }
        Out_.clear();
        return true;
    }

    const Library& Server_;
    int Socket_;
    Clock::time_point Begun_;
    milliseconds Time_{0};
    std::size_t HeadBytes_ = 0;
    char In_[16'384];
    std::size_t At_ = 0, End_ = 0;
    std::string Out_;
};

/// Knows how many connections there are, those that wait for a thread too.
class WebServer::Library::Queue : public httplib::ThreadPool {
public:
    explicit Queue(Library& server) : ThreadPool(server.Conditions_.Threads), Server_(server) {}

    void enqueue(std::function<void()> serve) override {
        ++Server_.Connections_;
        ThreadPool::enqueue([this, serve = std::move(serve)] {
            serve();
            --Server_.Connections_;
        });
    }

private:
    Library& Server_;
};

WebServer::Library::Library(Conditions conditions, const std::string& address, int port) : Port(port), Conditions_(std::move(conditions)) {
    new_task_queue = [this] { return new Queue(*this); };
    set_tcp_nodelay(true);
    set_keep_alive_timeout(std::chrono::duration_cast<std::chrono::seconds>(Conditions_.IdleTime).count());
    set_keep_alive_max_count(std::numeric_limits<int>::max());
    set_pre_routing_handler([this](const httplib::Request& head, httplib::Response& response) {
        Take(head, response);
        return HandlerResponse::Handled;
    });
    set_error_handler([](const httplib::Request&, httplib::Response& response) {
        if (response.body.empty()) response.set_content(R"({"error":"BadRequest"})", "application/json");
    });
    if (port ? !bind_to_port(address, port) : (Port = bind_to_any_port(address)) <= 0)
        throw engine::NetworkError("{}:{} can't be listened on; another program may use it", address, port);
    constexpr int mostWaiting = 1024; // the library's 5 are few when a city comes home
    ::listen(svr_sock_, mostWaiting);
}

void WebServer::Library::Start(std::function<Answer(const Request&)> answer) {
    Answer_ = std::move(answer);
    Thread_ = std::thread([this] { listen_after_bind(); });
    while (!is_running()) std::this_thread::yield();
}

void WebServer::Library::Stop() {
    IsEnding_ = true;
    stop();
    if (Thread_.joinable()) Thread_.join();
}

bool WebServer::Library::process_and_close_socket(socket_t socket) {
    Line line(*this, socket);
    Serve(line);
    close(socket);
    return true;
}

/// Whose request the library is handling on this thread: it doesn't hand its stream to those who answer.
static thread_local httplib::Stream* CurrentLine = nullptr;

void WebServer::Library::Serve(Line& line) {
    CurrentLine = &line;
    while (line.WaitForRequest(Conditions_.IdleTime)) {
        line.Begin(Conditions_.RequestTime);
        line.HasUnreadBytes = true;
        bool isLast = false;
        const bool isAnswered = process_request(line, false, isLast, [&](httplib::Request& head) {
            head.ranges.clear();                   // all or nothing
            head.headers.erase("Accept-Encoding"); // packing is the proxy's work
            line.HasUnreadBytes = head.has_header("Content-Length") || head.has_header("Transfer-Encoding");
        }) && line.Flush();
        if (isAnswered && line.HasUnreadBytes) line.SayGoodbye();
        if (!isAnswered || isLast || line.HasUnreadBytes) return;
    }
}

void WebServer::Library::Take(const httplib::Request& head, httplib::Response& response) {
    Line& line = static_cast<Line&>(*CurrentLine);
    Answer answer;
    try {
        answer = Ask(head, line);
    } catch (const Refusal& refusal) {
        answer = {fmt::format(R"({{"error":"{}"}})", refusal.Reason), refusal.Status};
    } catch (...) {
        engine::Log::Error("{} {}: {}", head.method, head.path.substr(0, head.path.find('/', 1)), engine::Describe(std::current_exception()));
        answer = {R"({"error":"ServerError"})", 500};
    }
    line.Begin(Conditions_.RequestTime);
    response.status = answer.Status;
    response.body = std::move(answer.Body);
    response.set_header("Content-Type", answer.Type);
    response.set_header("Cache-Control", "no-store");
    if (line.HasUnreadBytes) response.set_header("Connection", "close");
}

Answer WebServer::Library::Ask(const httplib::Request& head, Line& line) {
    Request request{head.method, head.path, {}, NetworkOf(head), head};
    if (line.HasUnreadBytes) {
        const std::string length = head.get_header_value("Content-Length");
        std::size_t size = 0;
        const auto [end, error] = std::from_chars(length.data(), length.data() + length.size(), size);
        if (head.has_header("Transfer-Encoding") || head.get_header_value_count("Content-Length") != 1) throw Refusal{411, "LengthRequired"};
        if (error == std::errc::result_out_of_range || size > Conditions_.MostBytes) throw Refusal{413, "TooLarge"};
        if (error != std::errc() || end != length.data() + length.size()) throw Refusal{400, "BadRequest"};
        if (head.has_header("Content-Encoding")) throw Refusal{415, "PackedBody"}; // a small one may unpack to any size
        if (!line.ReadBody(request.Body, size)) throw Refusal{408, "TooSlow"};
        line.HasUnreadBytes = false;
    }
    return Answer_(request);
}

/// Whoever has an address of IPv6 has 2 to the power of 64 of them: they count as one.
std::string WebServer::Library::NetworkOf(const httplib::Request& head) const {
    std::string address = head.remote_addr;
    if (address == Conditions_.Proxy && head.has_header("X-Real-IP")) address = head.get_header_value("X-Real-IP");
    in6_addr parts{};
    if (inet_pton(AF_INET6, address.c_str(), &parts) != 1) return address;
    std::fill_n(parts.s6_addr + 8, 8, std::uint8_t(0));
    char text[INET6_ADDRSTRLEN] = "";
    inet_ntop(AF_INET6, &parts, text, sizeof text);
    return text;
}

} // namespace server
