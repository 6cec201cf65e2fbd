#include "engine/base/Log.h"
#include "tests/server/ServerTest.h"
#include "tests/server/TestPostgres.h"

#include <arpa/inet.h>
#include <latch>
#include <sys/resource.h>
#include <sys/socket.h>
#include <thread>
#include <unistd.h>

namespace {

/// A client that keeps to no rules.
class RawClient {
public:
    explicit RawClient(const std::string& address) : Socket_(socket(AF_INET, SOCK_STREAM, 0)) {
        const int port = std::stoi(address.substr(address.rfind(':') + 1));
        const sockaddr_in to{
            .sin_family = AF_INET, .sin_port = htons(std::uint16_t(port)), .sin_addr = {htonl(INADDR_LOOPBACK)}, .sin_zero = {}};
        EXPECT_EQ(connect(Socket_, reinterpret_cast<const sockaddr*>(&to), sizeof to), 0);
    }
    ~RawClient() { close(Socket_); }
    RawClient(const RawClient&) = delete;

    bool Send(const std::string& text) const { return send(Socket_, text.data(), text.size(), MSG_NOSIGNAL) == ssize_t(text.size()); }
    /// Until the server closes the connection.
    std::string ReadAll() const {
        std::string all;
        char part[4096];
        for (ssize_t count; (count = recv(Socket_, part, sizeof part, 0)) > 0;) all.append(part, std::size_t(count));
        return all;
    }

private:
    int Socket_;
};

class TroubleTest : public ServerTest {
protected:
    static std::string Endless(const std::string& part, int times) {
        std::string all;
        while (times--) all += part;
        return all;
    }
    std::string Say(const std::string& request) const {
        const RawClient client(Server.Address());
        client.Send(request);
        return client.ReadAll();
    }
    static server::Settings Hurried() {
        server::Settings settings;
        settings.Web.SilentTime = std::chrono::seconds(1);
        return settings;
    }
    TroubleTest() : ServerTest(Hurried()) {}
};

} // namespace

TEST_F(TroubleTest, WhatIsNoRequestIsRefusedClearly) {
    const std::string host = " HTTP/1.1\r\nHost: here\r\n", post = "POST /accounts/sign-in" + host;
    const std::pair<std::string, const char*> cases[] = {{post + "Content-Length: 100000000\r\n\r\n", " 413 "},
                                                         {post + "Content-Length: 99999999999999999999999\r\n\r\n", " 413 "},
                                                         {post + "Content-Length: -5\r\n\r\n", " 400 "},
                                                         {post + "Content-Encoding: gzip\r\nContent-Length: 2\r\n\r\n{}", " 415 "},
                                                         {"GET /" + std::string(9000, 'a') + host + "\r\n", " 404 "},
                                                         {"GET /" + std::string(90'000, 'a') + host + "\r\n", " 414 "}};
    for (const auto& [request, status] : cases) {
        const std::string answer = Say(request);
        EXPECT_TRUE(answer.substr(0, 16).contains(status)) << request.substr(0, 100) << "\n" << answer;
    }
    EXPECT_EQ(Say(post + "Content-Length: 20\r\n\r\n{\"email\":"), "") << "the rest never comes";
    EXPECT_EQ(Say(post + "Transfer-Encoding: chunked\r\n\r\n" + Endless("fffff\r\n" + std::string(0xfffff, ' ') + "\r\n", 4)), "");
    EXPECT_FALSE(Say("nonsense\r\n\r\n").contains(" 200 "));
    EXPECT_FALSE(Say("GET /" + host + Endless("Header: value\r\n", 10'000)).contains(" 200 "));
    EXPECT_EQ(Ask("GET", "/database/server-status").Status, 200);
}

TEST_F(TroubleTest, BodiesThatAreNoneOfOursAreRefusedWithoutHarm) {
    Server.Say("question", {"place"});
    const Player player = Register("vask@night.example");
    const std::string deep = std::string(500'000, '['), deepObject = [] {
        std::string text;
        for (int i = 0; i < 100'000; ++i) text += "{\"a\":";
        return text;
    }();
    for (const std::string& body : {std::string(), std::string("{"), std::string("[]"), std::string("null"), std::string("\"text\""), deep,
                                    deepObject, std::string("\xff\xfe{}"), std::string("{\"CloudSave-SerialKey\":5}"),
                                    std::string("{\"CloudSave-SerialKey\":\"a\\\"b\"}"), std::string("{}x"), std::string("{}\0x", 4)}) {
        EXPECT_EQ(Upload(player, body, std::nullopt).Status, 400) << body.substr(0, 40);
        for (const char* path : {"/accounts/register", "/accounts/sign-in", "/accounts/refresh", "/accounts/reset-password", "/events"}) {
            const int status = Ask("POST", path, body).Status;
            EXPECT_TRUE(status >= 400 && status < 500) << path << " " << body.substr(0, 40) << " " << status;
        }
    }
    const char* injection = "x'); DROP TABLE accounts; --@night.example";
    for (const char* call : {"register", "sign-in", "reset-password"})
        EXPECT_EQ(Call(call, {{"email", injection}, {"password", injection}}).Refusal(), "InvalidEmail");
    EXPECT_EQ(Call("sign-in", {{"email", "vask@night.example"}, {"password", "' OR '1'='1"}}).Refusal(), "WrongPassword");
    EXPECT_EQ(Call("refresh", {{"refreshToken", "' OR '1'='1.x"}}).Refusal(), "SignInExpired");
    EXPECT_EQ(Upload(player, SaveOf("one"), "' OR '1'='1").Status, 412);
    EXPECT_EQ(Upload(player, SaveOf("'; DROP TABLE saves; --"), std::nullopt).Status, 400) << "a blank can't stand in a serial";
    EXPECT_EQ(Upload(player, SaveOf("';DELETE/**/FROM/**/saves;--"), std::nullopt).Status, 200);
    EXPECT_EQ(Ask("GET", player.Save(), "", player).Body, SaveOf("';DELETE/**/FROM/**/saves;--"));
}

TEST_F(TroubleTest, SlowClientsKeepNobodyElseWaiting) {
    std::vector<std::unique_ptr<RawClient>> slow; // more than there are threads
    for (int i = 0; i < 40; ++i) {
        slow.push_back(std::make_unique<RawClient>(Server.Address()));
        slow.back()->Send("POST /accounts/sign-in HTTP/1.1\r\nContent-Le");
    }
    EXPECT_EQ(Ask("GET", "/database/server-status").Status, 200);
}

TEST_F(TroubleTest, ConnectionsLeaveTheDatabaseHalfOfTheFiles) {
    rlimit usual{};
    getrlimit(RLIMIT_NOFILE, &usual);
    const rlimit few{.rlim_cur = 100, .rlim_max = usual.rlim_max};
    setrlimit(RLIMIT_NOFILE, &few);
    server::WebServer web({}, "127.0.0.1", 0);
    setrlimit(RLIMIT_NOFILE, &usual); // the clients are here, too
    web.Start([](const server::Request&) { return server::Answer{}; });
    Address = fmt::format("http://127.0.0.1:{}", web.Port());
    std::vector<std::unique_ptr<RawClient>> waiting;
    for (int i = 0; i < 49; ++i) waiting.push_back(std::make_unique<RawClient>(Address));
    EXPECT_EQ(Ask("GET", "/").Status, 200); // and stays connected
    const RawClient another(Address);
    another.Send("GET / HTTP/1.1\r\nHost: here\r\nConnection: close\r\n\r\n");
    EXPECT_EQ(another.ReadAll(), "");
}

TEST_F(TroubleTest, TwoServersNeverShareAPort) {
    const int port = std::stoi(Address.substr(Address.rfind(':') + 1));
    EXPECT_THROW(server::WebServer({}, "127.0.0.1", port), engine::NetworkError);
}

TEST_F(TroubleTest, WithoutAProxyNobodyElseReachesTheServer) {
    server::Settings settings;
    settings.Database = Server.Folder() / "other.db";
    settings.Listen = "0.0.0.0:0";
    EXPECT_THROW(server::GameServer{settings}, engine::ArgumentError);
    settings.Web.Proxy = "192.0.2.1";
    EXPECT_NO_THROW(server::GameServer{settings});
}

TEST_F(TroubleTest, TheFirstVersionsDatabaseIsBroughtUpToDateOnce) {
    Server.Say("question", {"place"});
    const Player owner = Register("vask@night.example"), other = Register("tolu@night.example");
    Upload(owner, SaveOf("one"), std::nullopt);
    for (const Player& player : {owner, other}) Ask("PUT", player.Vote("place"), "1", player);
    for (const char* change : {"ALTER TABLE saves DROP COLUMN size", "DELETE FROM format", "INSERT INTO format VALUES (1)",
                               "UPDATE questions SET count1 = 0", "UPDATE accounts SET confirmed_at = 1 WHERE email LIKE 'vask%'"})
        Server.Data().Change(change, {});
    for (int start = 0; start < 2; ++start) {
        const auto storage = server::Storage::Open(Server.Folder() / "online.db");
        EXPECT_EQ(storage->Read("SELECT count0, count1, serial, size FROM questions, saves"), (server::Rows{{"0", "2", "one", "0"}}));
    }
    Server.Ahead = 60 * server::Day;
    Server.Tidy();
    EXPECT_EQ(Server.Data().Read("SELECT COUNT(*) FROM accounts"), server::Rows{{"2"}}) << "nobody had to confirm an address then";
}

TEST_F(TroubleTest, WhoeverRunsTheServerSpeaksToItsDatabaseOrToNone) {
    using server::Storage;
    const std::filesystem::path elsewhere = Server.Folder() / "elsewhere" / "online.db";
    EXPECT_THROW(Storage::Open(elsewhere, Storage::IfNew::Refuse), engine::FileError);
    EXPECT_FALSE(exists(elsewhere.parent_path()));
    EXPECT_NO_THROW(Storage::Open(Server.Folder() / "online.db", Storage::IfNew::Refuse));
    const TestPostgres postgres;
    EXPECT_THROW(Storage::Open(postgres.Address(), Storage::IfNew::Refuse), engine::StateError);
    Storage::Open(postgres.Address());
    EXPECT_NO_THROW(Storage::Open(postgres.Address(), Storage::IfNew::Refuse));
}

TEST_F(TroubleTest, AnErrorThatMeetsAllRequestsFillsNoLog) {
    server::WebServer web({}, "127.0.0.1", 0);
    web.Start([](const server::Request& request) -> server::Answer { throw engine::StateError("{}", request.Body); });
    std::vector<std::string> lines;
    const int listener = engine::Log::Listen([&](engine::LogLevel, std::string_view text) { lines.emplace_back(text); });
    Address = fmt::format("http://127.0.0.1:{}", web.Port());
    for (int i = 0; i < 20; ++i)
        for (const char* error : {"the database is away", "another"}) EXPECT_EQ(Ask("PUT", "/database/x", error).Status, 500);
    web.Stop();
    engine::Log::StopListening(listener);
    EXPECT_GE(lines.size(), 2u);
    EXPECT_LT(lines.size(), 20u); // one of each in a second
}

TEST_F(TroubleTest, ALaterVersionsDatabaseIsLeftAlone) {
    Server.Data().Change("UPDATE format SET version = version + 1", {});
    EXPECT_THROW(server::Storage::Open(Server.Folder() / "online.db"), engine::StateError);
}

TEST(PostgresTest, NobodyNoticesThatTheDatabaseWasStartedAgain) {
    TestPostgres postgres;
    const auto storage = server::Storage::Open(postgres.Address());
    constexpr int connections = 10;
    constexpr const char* statement = "SELECT id FROM accounts";
    {
        std::latch together(connections);
        std::vector<std::jthread> threads;
        for (int i = 0; i < connections; ++i)
            threads.emplace_back([&] {
                storage->Change([&](server::Connection& connection) {
                    connection.Run(statement);
                    together.arrive_and_wait();
                });
            });
    }
    postgres.Crash();
    postgres.Start();
    EXPECT_NO_THROW(storage->Change(statement, {}));
}
