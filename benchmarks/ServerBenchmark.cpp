// Requests a second that the server for accounts and cloud saves answers, beside the bare library under it. Clients and server share the
// machine. Signing in leaves out the password's slow hash, which is slow on purpose.
#include "engine/base/Json.h"
#include "server/GameServer.h"
#include "tests/server/TestPostgres.h"

#include <arpa/inet.h>
#include <benchmark/benchmark.h>
#include <charconv>
#include <filesystem>
#include <microhttpd.h>
#include <netinet/tcp.h>
#include <sys/socket.h>
#include <thread>
#include <unistd.h>
#include <utility>

namespace {

constexpr int Clients = 8;

/// Keeps its connection, and does no more than it must.
class Client {
public:
    explicit Client(int port) : Socket_(socket(AF_INET, SOCK_STREAM, 0)) {
        const sockaddr_in to{
            .sin_family = AF_INET, .sin_port = htons(std::uint16_t(port)), .sin_addr = {htonl(INADDR_LOOPBACK)}, .sin_zero = {}};
        const int yes = 1;
        // Sends a small request at once instead of holding it back to join it with later data,
        // which would add waiting to the measured time.
        setsockopt(Socket_, IPPROTO_TCP, TCP_NODELAY, &yes, sizeof yes);
        if (connect(Socket_, reinterpret_cast<const sockaddr*>(&to), sizeof to) != 0) throw std::runtime_error("no connection");
    }
    ~Client() { close(Socket_); }
    // A copy would close the same socket a second time.
    Client(const Client&) = delete;

    /// Gives the body. Raises an error for all but a success.
    std::string_view Ask(const std::string& method, const std::string& path, const std::string& headers = "",
                         const std::string& body = "") {
        // Each header passed in must bring its own line end, since Content-Length follows
        // directly. Without a body the length is 0.
        const std::string request =
            fmt::format("{} {} HTTP/1.1\r\nHost: here\r\n{}Content-Length: {}\r\n\r\n{}", method, path, headers, body.size(), body);
        // MSG_NOSIGNAL turns a closed connection into an error here; otherwise a signal would end
        // the process.
        if (send(Socket_, request.data(), request.size(), MSG_NOSIGNAL) != ssize_t(request.size()))
            throw std::runtime_error("the connection is lost");
        std::size_t got = 0, whole = 1, head = 0;
        while (got < whole) {
            const ssize_t count = recv(Socket_, Answer_.data() + got, Answer_.size() - got, 0);
            if (count <= 0) throw std::runtime_error("the connection is lost");
            got += std::size_t(count);
            const std::string_view text(Answer_.data(), got);
            if (head || !(head = text.find("\r\n\r\n") + 4) || head < 4) continue;
            constexpr std::string_view name = "Content-Length: ";
            std::size_t length = 0;
            const char* number = Answer_.data() + text.find(name) + name.size();
            // Stops at the line end after the digits. Twenty characters hold the longest 64-bit
            // number.
            std::from_chars(number, number + 20, length);
            whole = head + length;
        }
        // "HTTP/1.1 200" has 12 characters, so the status is at their end. Other codes, even 201
        // or 204, raise the error.
        if (!std::string_view(Answer_.data(), 12).ends_with(" 200")) throw std::runtime_error(Answer_.substr(0, got));
        // Points into Answer_, so it holds only until the next Ask or the end of the client.
        return {Answer_.data() + head, got - head};
    }

private:
    int Socket_;
    // Reserved once, so that no request has to allocate it. The head and body of an answer must
    // fit in together.
    std::string Answer_ = std::string(1'000'000, '\0');
};

/// 60 KB, as after some months of playing.
std::string SaveOf(const std::string& serial) {
    engine::Json save{{"CloudSave-SerialKey", serial}};
    // An entry takes 42 characters with its quotes, colon, number and comma, so 1,400 of them make
    // 58,800.
    for (int chart = 0; chart < 1400; ++chart) save[fmt::format("ChartMenu-Chart{:04}-HighestScore", chart)] = 900'000 + chart;
    return save.dump();
}

/// The bare library: the same answer for everybody.
struct Bare {
    // Port 0 lets the system choose a free one, which is then asked for. Members are set up in the
    // order of their declaration: Save is filled before the daemon can answer, and Daemon is set
    // before Port reads it.
    Bare()
        : Daemon(MHD_start_daemon(MHD_USE_THREAD_PER_CONNECTION | MHD_USE_INTERNAL_POLLING_THREAD | MHD_USE_POLL, 0, nullptr, nullptr,
                                  &Give, this, MHD_OPTION_END)),
          Port(MHD_get_daemon_info(Daemon, MHD_DAEMON_INFO_BIND_PORT)->port) {}
    ~Bare() { MHD_stop_daemon(Daemon); }
    static MHD_Result Give(void* self, MHD_Connection* connection, const char*, const char*, const char*, const char*, std::size_t*,
                           void** context) {
        // The library calls this first with the head alone and again later with the same context.
        // That starts as null, so the exchange tells the first call from the next.
        if (!std::exchange(*context, self)) return MHD_YES; // the head; an answer now would end the connection
        std::string& save = static_cast<Bare*>(self)->Save;
        // The library neither copies nor frees the text. Save must stay unchanged until the
        // destructor has stopped the daemon.
        MHD_Response* response = MHD_create_response_from_buffer(save.size(), save.data(), MHD_RESPMEM_PERSISTENT);
        const MHD_Result result = MHD_queue_response(connection, MHD_HTTP_OK, response);
        // Gives up only this function's hold on it; the queued answer keeps its own.
        MHD_destroy_response(response);
        return result;
    }
    std::string Save = SaveOf("bare");
    MHD_Daemon* Daemon;
    int Port;
};

struct Real {
    // The process number keeps runs apart, and the length of the database's address keeps the two
    // kinds of server in one process apart: it is 0 for SQLite. Folder is declared before Server,
    // which needs it for its settings.
    explicit Real(const std::string& database)
        : Folder(std::filesystem::temp_directory_path() / fmt::format("server-{}-{}", getpid(), database.size())),
          Server(Prepare(Folder, database)) {
        // The question that Voting votes on.
        Server.Data().Change("INSERT INTO questions (id, count0, count1) VALUES ('place', 0, 0)", {});
        Port = std::stoi(Server.Address().substr(Server.Address().rfind(':') + 1));
    }
    ~Real() { std::filesystem::remove_all(Folder); }
    static server::Settings Prepare(const std::filesystem::path& folder, const std::string& database) {
        server::Settings settings;
        // No address means SQLite, with its file in the server's own folder.
        settings.Database = database.empty() ? (folder / "online.db").string() : database;
        settings.MailFolder = folder / "mails";
        settings.Listen = "127.0.0.1:0";
        settings.PasswordCost = server::Passwords::Cost::AlmostNone;
        settings.LimitsTries = false;
        return settings;
    }
    std::filesystem::path Folder;
    server::GameServer Server;
    int Port;
};

/// As ./serve starts it.
struct Sqlite : Real {
    Sqlite() : Real("") {}
};

/// On the same machine.
struct Postgres : private TestPostgres, Real {
    // TestPostgres comes first among the bases, so it is ready when Real asks for its address, and
    // it ends after Real.
    Postgres() : Real(Address()) {}
};

/// One for all clients of a benchmark: Google Benchmark runs each as a thread.
template <class Server>
Server& The() {
    // Made by the first call, even if several threads call at once, and then shared.
    static Server server;
    return server;
}

// Registers an account of its own for each client and keeps what later requests need: the header
// with the token, and the path of the save.
struct Player {
    Player(Client& client, server::Storage& data)
        : Credentials(fmt::format(R"({{"email":"player{}@night.example","password":"a long secret"}})", Number++)) {
        const auto signIn = engine::Json::parse(client.Ask("POST", "/accounts/register", "", Credentials));
        Id = signIn.at("userId");
        // Confirms the account straight in the database.
        data.Change("UPDATE accounts SET confirmed_at = 1 WHERE id = $1", {Id});
        Header = fmt::format("Authorization: Bearer {}\r\n", signIn.at("accessToken").get<std::string>());
        Save = "/database/users/" + Id + "/savefile";
    }
    // Atomic, because the clients register at the same time and each needs a different address.
    static inline std::atomic<int> Number = 0;
    std::string Credentials, Id, Header, Save;
};

// The threads' counts are added up, and with real time that gives the requests a second of all
// clients together.
void Count(benchmark::State& state) { state.SetItemsProcessed(state.iterations()); }

} // namespace

static void ABareAnswerOf60KB(benchmark::State& state) {
    Client client(The<Bare>().Port);
    for (auto _ : state) benchmark::DoNotOptimize(client.Ask("GET", "/save"));
    Count(state);
}

template <class Server>
static void ReadingASaveOf60KB(benchmark::State& state) {
    Client client(The<Server>().Port);
    const Player player(client, The<Server>().Server.Data());
    // "If-None-Match: *" allows the write only while there is no save yet.
    client.Ask("PUT", player.Save, player.Header + "If-None-Match: *\r\n", SaveOf("one"));
    for (auto _ : state) benchmark::DoNotOptimize(client.Ask("GET", player.Save, player.Header));
    Count(state);
}

template <class Server>
static void WritingASaveOf60KB(benchmark::State& state) {
    Client client(The<Server>().Port);
    const Player player(client, The<Server>().Server.Data());
    const std::string saves[] = {SaveOf("0"), SaveOf("1")};
    client.Ask("PUT", player.Save, player.Header + "If-None-Match: *\r\n", saves[1]);
    for (int i = 0; auto _ : state) {
        // Each write must name the save it replaces. The one stored before the loop is "1", so
        // round 0 names "1" and sends "0", and round 1 names "0" and sends "1".
        client.Ask("PUT", player.Save, player.Header + fmt::format("If-Match: \"{}\"\r\n", (i + 1) % 2), saves[i % 2]);
        ++i;
    }
    Count(state);
}

template <class Server>
static void SigningIn(benchmark::State& state) {
    Client client(The<Server>().Port);
    const Player player(client, The<Server>().Server.Data());
    for (auto _ : state) client.Ask("POST", "/accounts/sign-in", "", player.Credentials);
    Count(state);
}

template <class Server>
static void Voting(benchmark::State& state) {
    Client client(The<Server>().Port);
    const Player player(client, The<Server>().Server.Data());
    const std::string path = "/database/version-questions/place/votedUsers/" + player.Id + "/vote";
    // Alternates between "1" and "0", so that every request changes the vote.
    for (int i = 0; auto _ : state) client.Ask("PUT", path, player.Header, ++i % 2 ? "1" : "0");
    Count(state);
}

/// A server is started by the main thread: PostgreSQL ends with the thread that has started it.
template <class Server>
static void WithClients(benchmark::internal::Benchmark* benchmark) {
    // Setup runs before the threads start, so the server is there already when they ask for it.
    // Real time is used because clients spend much of theirs waiting, which processor time would
    // leave out.
    benchmark->Setup([](const benchmark::State&) { The<Server>(); })->Threads(Clients)->UseRealTime();
}

BENCHMARK(ABareAnswerOf60KB)->Apply(WithClients<Bare>);
BENCHMARK(ReadingASaveOf60KB<Sqlite>)->Apply(WithClients<Sqlite>);
BENCHMARK(ReadingASaveOf60KB<Postgres>)->Apply(WithClients<Postgres>);
BENCHMARK(WritingASaveOf60KB<Sqlite>)->Apply(WithClients<Sqlite>);
BENCHMARK(WritingASaveOf60KB<Postgres>)->Apply(WithClients<Postgres>);
BENCHMARK(SigningIn<Sqlite>)->Apply(WithClients<Sqlite>);
BENCHMARK(SigningIn<Postgres>)->Apply(WithClients<Postgres>);
BENCHMARK(Voting<Sqlite>)->Apply(WithClients<Sqlite>);
BENCHMARK(Voting<Postgres>)->Apply(WithClients<Postgres>);
