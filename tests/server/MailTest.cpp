/*
 * Checks the mails that a server sends, with a small SMTP provider that runs in a thread of the
 * test. The provider either turns every connection away or collects what it hears, and the tests
 * switch between the two while the server runs. They first wait for refusals, then put the
 * provider in order and move Ahead on, and at last search the collected text for recipients and
 * headers.
 */
#include "tests/server/ServerTest.h"

#include <arpa/inet.h>
#include <atomic>
#include <mutex>
#include <sys/socket.h>
#include <thread>
#include <unistd.h>

namespace {

/// Takes mails as any provider does, one after the other, or is out of order.
class MailServer {
public:
    MailServer() : Socket_(socket(AF_INET, SOCK_STREAM, 0)) {
        sockaddr_in address{.sin_family = AF_INET, .sin_port = 0, .sin_addr = {htonl(INADDR_LOOPBACK)}, .sin_zero = {}};
        socklen_t size = sizeof address;
        // Both calls return 0 or -1, so the sum is 0 only if both succeeded. Port 0 lets the
        // kernel choose a free one, which getsockname then tells.
        EXPECT_EQ(bind(Socket_, reinterpret_cast<sockaddr*>(&address), size) + listen(Socket_, 16), 0);
        getsockname(Socket_, reinterpret_cast<sockaddr*>(&address), &size);
        Address = fmt::format("smtp://127.0.0.1:{}", ntohs(address.sin_port));
        Thread_ = std::jthread([this] {
            // Clients are served one at a time. The loop ends when accept fails, which the
            // destructor brings about.
            for (int client; (client = accept(Socket_, nullptr, nullptr)) >= 0; close(client)) Serve(client);
        });
    }
    ~MailServer() {
        // Wakes the thread out of accept. The socket is closed only after the join, so the thread
        // can't use a number that has been given to something else.
        shutdown(Socket_, SHUT_RDWR);
        Thread_.join();
        close(Socket_);
    }

    /// All that was said by then; the mails stand between "DATA" and a line with a point.
    std::string WaitForMails(int count) {
        // Waits for up to 500 times 10 ms, about five seconds; after that the text is empty and
        // the caller's expectations fail on it.
        for (int left = 500; left; --left) {
            {
                const std::lock_guard lock(Mutex_);
                if (Mails_ >= count) return Heard_;
            }
            std::this_thread::sleep_for(std::chrono::milliseconds(10));
        }
        return "";
    }

    std::string Address;
    std::atomic<bool> IsOutOfOrder = false;
    std::atomic<int> Refused = 0;

private:
    void Serve(int client) {
        const auto say = [&](std::string_view line) { send(client, line.data(), line.size(), MSG_NOSIGNAL); };
        if (IsOutOfOrder) {
            say("421 Later\r\n");
            ++Refused;
            return;
        }
        say("220 Here\r\n");
        std::string text;
        char part[4096];
        for (ssize_t count; (count = recv(client, part, sizeof part, 0)) > 0;) {
            text.append(part, std::size_t(count));
            // TCP may deliver a line in pieces, so nothing is judged before a line end has
            // arrived.
            if (!text.ends_with("\r\n")) continue;
            const bool isMail = text.contains("DATA\r\n") && text.ends_with("\r\n.\r\n");
            if (isMail) {
                const std::lock_guard lock(Mutex_);
                // Emptying the text lets the next mail on the same connection start afresh. isMail
                // was worked out before, so the mail still gets its 250 below.
                Heard_ += std::exchange(text, "");
                ++Mails_;
            }
            // Looked for only before DATA, so that an address within a mail's own text isn't
            // refused. The text is cleared, or the next command would be refused as well.
            if (text.contains("RCPT TO:<nobody@") && !text.contains("DATA")) {
                text.clear();
                ++Refused;
                say("550 There is no such mailbox\r\n");
            } else if (text.ends_with("DATA\r\n")) {
                say("354 Go on\r\n");
            } else if (isMail || !text.contains("DATA\r\n")) {
                // Between DATA and the closing point nothing is said, as the client expects no
                // answer there.
                say("250 Fine\r\n");
            }
        }
    }

    int Socket_, Mails_ = 0;
    std::mutex Mutex_;
    std::string Heard_;
    std::jthread Thread_;
};

} // namespace

TEST(MailTest, MailsReachTheirProviderAlsoWhenItWasOutOfOrder) {
    MailServer provider;
    provider.IsOutOfOrder = true;
    server::Settings settings;
    settings.MailServer = provider.Address;
    settings.MailFrom = "game@play.example";
    TestServer server(settings);
    ServerClient game;
    game.Address = server.Address();
    game.Register("vask@night.example");
    while (!provider.Refused) std::this_thread::sleep_for(std::chrono::milliseconds(5));

    provider.IsOutOfOrder = false;
    // Both mails have to come within the time of WaitForMails, including the one that was turned
    // away, so Ahead moves on by two minutes first.
    server.Ahead += 2 * server::Minute;
    game.Register("tolu@night.example");
    const std::string heard = provider.WaitForMails(2);
    for (const char* words : {"MAIL FROM:<game@play.example>", "RCPT TO:<vask@night.example>", "RCPT TO:<tolu@night.example>",
                              "\r\nFrom: <game@play.example>\r\nTo: <vask@night.example>\r\n",
                              "Date: ", "\r\nSubject: =?utf-8?B?SXMgdGhpcyB5b3VyIGFkZHJlc3M/?=\r\n"})
        EXPECT_TRUE(heard.contains(words)) << words << "\n" << heard;
}

TEST(MailTest, APasswordOvertakesConfirmationsAndWhatNobodyCanReceiveIsSentOnce) {
    MailServer provider;
    provider.IsOutOfOrder = true;
    server::Settings settings;
    settings.MailServer = provider.Address;
    TestServer server(settings);
    ServerClient game;
    game.Address = server.Address();
    for (int i = 0; i < 20; ++i) game.Register(fmt::format("player{}@night.example", i));
    game.Register("nobody@night.example");
    // Twenty players, nobody and this password make 22 mails, and as many refusals are awaited
    // next.
    game.Call("reset-password", {{"email", "player19@night.example"}});
    while (provider.Refused < 22) std::this_thread::sleep_for(std::chrono::milliseconds(5));

    provider.IsOutOfOrder = false;
    // From here on the provider is in order, so the count rises only for the mailbox that doesn't
    // exist.
    provider.Refused = 0;
    server.Ahead += 2 * server::Minute;
    game.Call("reset-password", {{"email", "player18@night.example"}});
    // Of 23 mails one can't be delivered, which leaves 20 confirmations and two passwords.
    const std::string heard = provider.WaitForMails(22);
    constexpr std::string_view password = "Subject: =?utf-8?B?QSBuZXcgcGFzc3dvcmQ=?=";
    const std::size_t second = heard.find(password, heard.find(password) + 1);
    int before = 0;
    // The recipients of both passwords are counted too, as they stand before their subjects. A
    // count of 10 therefore means eight confirmations ahead of the second password.
    for (std::size_t at = 0; (at = heard.find("RCPT TO:", at)) < second; ++at) ++before;
    EXPECT_LE(before, 10) << "the passwords wait behind the confirmations";
    while (!server.Data().Read("SELECT id FROM mails").empty()) std::this_thread::sleep_for(std::chrono::milliseconds(5));
    server.Ahead += server::Hour;
    game.Register("late@night.example");
    // The late mail shows that sending went on after the hour. Had the undeliverable one been
    // tried again by then, Refused would be 2.
    provider.WaitForMails(23);
    EXPECT_EQ(provider.Refused, 1);
}
