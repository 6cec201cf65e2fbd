#include "server/WebServer.h"

#include "engine/base/Log.h"

#include <algorithm>
#include <arpa/inet.h>
#include <atomic>
#include <charconv>
#include <fcntl.h>
#include <httplib.h>
#include <limits>
#include <netinet/in.h>
#include <netinet/tcp.h>
#include <optional>
#include <poll.h>
#include <sys/eventfd.h>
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
    ~Library() override;
    void Start(std::function<Answer(const Request&)> answer);
    void Stop();

    int Port;

private:
    class Line;

    /// A connection on which nothing is said just now. It needs no thread.
    struct Silence {
        int Socket;
        Clock::time_point Since;
    };
    void Receive();
    void Accept(std::vector<Silence>& silent) const;
    void GiveThread(int socket);
    void Wake() const { eventfd_write(Wake_, 1); }
    /// Until the client is silent. False: nothing can follow.
    bool Serve(Line& line);
    bool IsCrowded() const { return Speaking_ > Conditions_.Threads; }
    void Take(const httplib::Request& head, httplib::Response& response);
    Answer Ask(const httplib::Request& head, Line& line);
    std::string NetworkOf(const httplib::Request& head) const;

    Conditions Conditions_;
    std::function<Answer(const Request&)> Answer_;
    std::atomic<std::size_t> Speaking_ = 0; // connections that have a thread or wait for one
    std::atomic<bool> IsEnding_ = false;
    std::mutex Mutex_;
    std::vector<Silence> Silenced_; // what the threads give back
    int Wake_ = eventfd(0, EFD_NONBLOCK | EFD_CLOEXEC);
    std::optional<httplib::ThreadPool> Threads_;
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
            getnameinfo(reinterpret_cast<sockaddr*>(&address), length, host, sizeof host, service, sizeof service,
                        NI_NUMERICHOST | NI_NUMERICSERV);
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
        while (Fill() && Clock::now() < Begun_ + patience) {
        }
    }

    bool HasUnreadBytes = false; // of a request; what follows then is none
    bool IsOver = false;         // the client has gone

private:
    bool Wait(short event) const {
        constexpr milliseconds lookUpAfter(100);
        for (;;) {
            const auto time = Server_.IsEnding_     ? milliseconds(0)
                              : Server_.IsCrowded() ? std::min(Time_, Server_.Conditions_.CrowdedTime)
                                                    : Time_;
            const auto left = std::chrono::ceil<milliseconds>(Begun_ + time - Clock::now());
            if (left <= milliseconds(0)) return false;
            pollfd wait{Socket_, event, 0};
            if (const int result = poll(&wait, 1, int(std::min(lookUpAfter, left).count()))) return result > 0;
        }
    }
    bool Fill() {
        if (!Out_.empty() && !Flush()) return false;
        ssize_t count = recv(Socket_, In_, sizeof In_, MSG_DONTWAIT);
        if (count < 0 && (errno == EAGAIN || errno == EINTR)) {
            if (!Wait(POLLIN)) return false;
            count = recv(Socket_, In_, sizeof In_, MSG_DONTWAIT);
        }
        At_ = 0;
        End_ = std::size_t(std::max<ssize_t>(0, count));
        IsOver = count <= 0;
        return count > 0;
    }
    bool Send(std::string_view last) {
        iovec parts[] = {{Out_.data(), Out_.size()}, {const_cast<char*>(last.data()), last.size()}};
        while (parts[0].iov_len + parts[1].iov_len) {
            const msghdr message{.msg_name = nullptr,
                                 .msg_namelen = 0,
                                 .msg_iov = parts,
                                 .msg_iovlen = 2,
                                 .msg_control = nullptr,
                                 .msg_controllen = 0,
                                 .msg_flags = 0};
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

WebServer::Library::Library(Conditions conditions, const std::string& address, int port) : Port(port), Conditions_(std::move(conditions)) {
    set_socket_options([](socket_t socket) { // the library would share the port with another server
        const int yes = 1;
        setsockopt(socket, SOL_SOCKET, SO_REUSEADDR, &yes, sizeof yes);
    });
    set_keep_alive_timeout(std::chrono::duration_cast<std::chrono::seconds>(Conditions_.IdleTime).count());
    set_keep_alive_max_count(std::numeric_limits<int>::max());
    set_pre_routing_handler([this](const httplib::Request& head, httplib::Response& response) {
        Take(head, response);
        return HandlerResponse::Handled;
    });
    set_error_handler([](const httplib::Request&, httplib::Response& response) {
        if (response.body.empty()) response.set_content(R"({"error":"BadRequest"})", "application/json");
    });
    const std::string host = address.starts_with('[') ? address.substr(1, address.size() - 2) : address; // of IPv6
    if (port ? !bind_to_port(host, port) : (Port = bind_to_any_port(host)) <= 0)
        throw engine::NetworkError("{}:{} can't be listened on; another program may use it", address, port);
    constexpr int mostWaiting = 1024; // the library's 5 are few when a city comes home
    ::listen(svr_sock_, mostWaiting);
    fcntl(svr_sock_, F_SETFL, O_NONBLOCK);
}

WebServer::Library::~Library() {
    close(svr_sock_);
    close(Wake_);
}

void WebServer::Library::Start(std::function<Answer(const Request&)> answer) {
    Answer_ = std::move(answer);
    Threads_.emplace(Conditions_.Threads);
    Thread_ = std::thread([this] { Receive(); });
}

void WebServer::Library::Stop() {
    if (!Threads_) return;
    IsEnding_ = true;
    Wake();
    Thread_.join();
    close(svr_sock_.exchange(INVALID_SOCKET)); // a proxy now sends players to another copy of the server
    Threads_->shutdown();
    for (const Silence& one : Silenced_) close(one.Socket);
    Threads_.reset();
}

void WebServer::Library::Receive() {
    std::vector<Silence> silent;
    while (!IsEnding_) {
        std::vector<pollfd> waits{{svr_sock_, POLLIN, 0}, {Wake_, POLLIN, 0}};
        for (const Silence& one : silent) waits.push_back({one.Socket, POLLIN, 0});
        constexpr int lookUpAfter = 1000; // milliseconds
        poll(waits.data(), waits.size(), lookUpAfter);

        auto wait = waits.begin() + 2;
        std::erase_if(silent, [&, now = Clock::now()](const Silence& one) {
            const bool speaks = (wait++)->revents != 0, isTooLong = now > one.Since + Conditions_.IdleTime;
            if (speaks) GiveThread(one.Socket);
            else if (isTooLong) close(one.Socket);
            return speaks || isTooLong;
        });
        if (waits[0].revents) Accept(silent);
        if (eventfd_t count = 0; waits[1].revents) eventfd_read(Wake_, &count);
        const std::lock_guard lock(Mutex_);
        silent.insert(silent.end(), Silenced_.begin(), Silenced_.end());
        Silenced_.clear();
    }
    for (const Silence& one : silent) close(one.Socket);
}

void WebServer::Library::Accept(std::vector<Silence>& silent) const {
    for (int socket; (socket = accept4(svr_sock_, nullptr, nullptr, SOCK_CLOEXEC)) >= 0;) {
        const int yes = 1;
        setsockopt(socket, IPPROTO_TCP, TCP_NODELAY, &yes, sizeof yes);
        silent.push_back({socket, Clock::now()});
    }
    if (errno == EAGAIN || errno == ECONNABORTED) return;
    // There is no room for another connection. Those that have been silent longest make it, for the files of the database as well.
    const auto end = silent.begin() + std::ptrdiff_t((silent.size() + 3) / 4);
    for (auto one = silent.begin(); one != end; ++one) close(one->Socket);
    silent.erase(silent.begin(), end);
    std::this_thread::sleep_for(milliseconds(10));
}

void WebServer::Library::GiveThread(int socket) {
    ++Speaking_;
    Threads_->enqueue([this, socket] {
        if (Line line(*this, socket); Serve(line)) {
            const std::lock_guard lock(Mutex_);
            Silenced_.push_back({socket, Clock::now()});
            Wake();
        } else {
            close(socket);
        }
        --Speaking_;
    });
}

/// Whose request the library is handling on this thread: it doesn't hand its stream to those who answer.
static thread_local httplib::Stream* CurrentLine = nullptr;

bool WebServer::Library::Serve(Line& line) {
    CurrentLine = &line;
    constexpr milliseconds breath(20); // the next request of a busy client comes sooner than a thread
    while (line.WaitForRequest(IsCrowded() ? milliseconds(0) : breath)) {
        line.Begin(Conditions_.RequestTime);
        line.HasUnreadBytes = true;
        bool isLast = false;
        const bool isAnswered = process_request(line, IsEnding_, isLast,
                                                [&](httplib::Request& head) {
                                                    head.ranges.clear();                   // all or nothing
                                                    head.headers.erase("Accept-Encoding"); // packing is the proxy's work
                                                    line.HasUnreadBytes =
                                                        head.has_header("Content-Length") || head.has_header("Transfer-Encoding");
                                                }) &&
                                line.Flush();
        if (isAnswered && line.HasUnreadBytes) line.SayGoodbye();
        if (!isAnswered || isLast || line.HasUnreadBytes) return false;
    }
    return !line.IsOver;
}

void WebServer::Library::Take(const httplib::Request& head, httplib::Response& response) {
    Line& line = static_cast<Line&>(*CurrentLine);
    Answer answer;
    try {
        answer = Ask(head, line);
    } catch (const Refusal& refusal) {
        answer = {fmt::format(R"({{"error":"{}"}})", refusal.Reason), refusal.Status};
    } catch (...) {
        engine::Log::Error("{} {}: {}", head.method, head.path.substr(0, head.path.find('/', 1)),
                           engine::Describe(std::current_exception()));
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
        if (head.has_header("Transfer-Encoding") || head.get_header_value_count("Content-Length") != 1)
            throw Refusal{411, "LengthRequired"};
        if (error == std::errc::result_out_of_range || size > Conditions_.MostBytes) throw Refusal{413, "TooLarge"};
        if (error != std::errc() || end != length.data() + length.size()) throw Refusal{400, "BadRequest"};
        if (head.has_header("Content-Encoding")) throw Refusal{415, "PackedBody"}; // a small one may unpack to any size
        if (!line.ReadBody(request.Body, size)) throw Refusal{408, "TooSlow"};
        line.HasUnreadBytes = false;
    }
    return Answer_(request);
}

/// An address of IPv4 also comes as "::ffff:192.0.2.1".
static std::string WithoutDisguise(const std::string& address) {
    constexpr std::string_view disguise = "::ffff:";
    return address.starts_with(disguise) && address.contains('.') ? address.substr(disguise.size()) : address;
}

/// Whoever has an address of IPv6 has as many as they like, and at home 256 networks of them: all count as one.
std::string WebServer::Library::NetworkOf(const httplib::Request& head) const {
    std::string address = WithoutDisguise(head.remote_addr);
    if (address == Conditions_.Proxy && head.has_header("X-Real-IP")) address = WithoutDisguise(head.get_header_value("X-Real-IP"));
    in6_addr parts{};
    if (inet_pton(AF_INET6, address.c_str(), &parts) != 1) return address;
    std::fill_n(parts.s6_addr + 7, 9, std::uint8_t(0));
    char text[INET6_ADDRSTRLEN] = "";
    inet_ntop(AF_INET6, &parts, text, sizeof text);
    return text;
}

} // namespace server
