/*
 * Answers HTTP requests on a loopback port, so that a test can use real sockets without a network.
 * The constructor binds, listens and starts one thread, which takes one connection after another.
 * Each request is read to its end, recorded, handed to the test's function and answered before the
 * connection closes. The thread and the test share the list of requests under a mutex. The test's
 * function runs on the server's thread, so whatever it shares with the test needs its own guard.
 */
#pragma once

#include <arpa/inet.h>
#include <fmt/format.h>
#include <functional>
#include <mutex>
#include <sys/socket.h>
#include <thread>
#include <unistd.h>
#include <vector>

/// A web server on this machine for one test. It answers each path with what `Answer` returns for it.
class LoopbackServer {
public:
    struct Reply {
        std::string Body;
        int Status = 200;
        bool SaysLength = true;
        std::string Header = {}; // one more line
    };

    explicit LoopbackServer(std::function<Reply(const std::string& path)> answer)
        : Answer_(std::move(answer)), Socket_(socket(AF_INET, SOCK_STREAM, 0)) {
        // Port 0 lets the system pick a free port, which getsockname then writes back into the
        // same structure for Address.
        sockaddr_in address{.sin_family = AF_INET, .sin_port = 0, .sin_addr = {htonl(INADDR_LOOPBACK)}, .sin_zero = {}};
        socklen_t size = sizeof address;
        if (bind(Socket_, reinterpret_cast<sockaddr*>(&address), size) || listen(Socket_, 16) ||
            getsockname(Socket_, reinterpret_cast<sockaddr*>(&address), &size))
            throw std::runtime_error("no loopback server");
        Address = fmt::format("http://127.0.0.1:{}", ntohs(address.sin_port));
        Thread_ = std::jthread([this] {
            for (int client; (client = accept(Socket_, nullptr, nullptr)) >= 0; close(client)) Serve(client);
        });
    }
    ~LoopbackServer() {
        // On Linux this wakes the thread from accept with an error, which ends its loop. The
        // descriptor is closed after the join, so that accept is not called on a number that the
        // system may have given out again.
        shutdown(Socket_, SHUT_RDWR);
        Thread_.join();
        close(Socket_);
    }

    std::vector<std::string> Requests() {
        const std::lock_guard lock(Mutex_);
        return Requests_;
    }

    std::string Address;

private:
    void Serve(int client) {
        std::string request;
        char part[1024];
        const auto isWhole = [&] {
            // Without a Content-Length the find gives npos, which is greater than head, so the end
            // of the head ends the request. With "Content-Length: 5" the request needs head + 4 +
            // 5 bytes; 16 is the length of the header's name with its blank.
            const std::size_t head = request.find("\r\n\r\n"), length = request.find("Content-Length: ");
            if (head == std::string::npos) return false;
            return length > head || request.size() >= head + 4 + std::stoul(request.substr(length + 16));
        };
        while (!isWhole()) {
            const ssize_t got = recv(client, part, sizeof part, 0);
            if (got <= 0) return;
            request.append(part, std::size_t(got));
        }
        {
            const std::lock_guard lock(Mutex_);
            Requests_.push_back(request);
        }
        // In "GET /a HTTP/1.1" the path begins at 4 and the next blank is at 6, so two characters
        // are taken.
        const std::size_t path = request.find(' ') + 1;
        const Reply reply = Answer_(request.substr(path, request.find(' ', path) - path));
        std::string text = fmt::format("HTTP/1.1 {} Fine\r\nConnection: close\r\n", reply.Status);
        if (reply.SaysLength) text += fmt::format("Content-Length: {}\r\n", reply.Body.size());
        if (!reply.Header.empty()) text += reply.Header + "\r\n";
        text += "\r\n" + reply.Body;
        // One send may take just a part of the text. MSG_NOSIGNAL turns a client that hung up into
        // an error here, where SIGPIPE would end the whole test program.
        for (std::size_t sent = 0; sent < text.size();) {
            const ssize_t count = send(client, text.data() + sent, text.size() - sent, MSG_NOSIGNAL);
            if (count <= 0) return;
            sent += std::size_t(count);
        }
    }

    std::function<Reply(const std::string&)> Answer_;
    int Socket_;
    std::mutex Mutex_;
    std::vector<std::string> Requests_;
    std::jthread Thread_;
};
