// Ends the server at any moment, again and again: `KILLS=300 ./check Kill` does so 300 times on each database.
#include "tests/server/ServerTest.h"
#include "tests/server/TestPostgres.h"

#include <atomic>
#include <csignal>
#include <cstdlib>
#include <filesystem>
#include <random>
#include <sys/prctl.h>
#include <sys/wait.h>
#include <thread>
#include <unistd.h>

namespace {

/// One device, and what it was promised.
struct Device {
    ServerClient::Player Owner;
    int Saved = 0; // the number of the last upload that was answered; the next may have arrived as well
    int Vote = 0;  // the same for votes, which are odd and even in turn
};

// Runs the server in a child process, so that it can be killed while the test itself, which holds
// the promises, lives on. The database lies outside that child and is found again by the next
// Start.
class KillTest : public testing::TestWithParam<const char*>, protected ServerClient {
protected:
    KillTest() {
        std::string folder = "/tmp/killed-XXXXXX";
        Folder_ = mkdtemp(folder.data());
        if (GetParam() == std::string("Postgres")) Postgres_.emplace();
        Settings_.Database = Postgres_ ? Postgres_->Address() : (Folder_ / "online.db").string();
        Settings_.MailFolder = Folder_ / "mails";
        Settings_.PasswordCost = server::Passwords::Cost::AlmostNone;
        Settings_.LimitsTries = false;
        // The port comes from the process id, for example 20'000 + 12345 % 10'000 = 22345. It
        // stays the same over all restarts, so Address remains right.
        Settings_.Listen = fmt::format("127.0.0.1:{}", 20'000 + getpid() % 10'000);
        Address = "http://" + Settings_.Listen;
    }
    ~KillTest() override { std::filesystem::remove_all(Folder_); }

    // The parent returns once the child answers with 200; until then Ask gives status 0 or another
    // one. The child doesn't come back from here.
    void Start() {
        Process_ = fork();
        if (Process_ != 0) {
            while (Ask("GET", "/database/server-status").Status != 200) std::this_thread::sleep_for(std::chrono::milliseconds(5));
            return;
        }
        // If the test dies first, the kernel ends this child too, so no server is left behind on
        // the port.
        prctl(PR_SET_PDEATHSIG, SIGKILL);
        const server::GameServer server(Settings_);
        for (;;) pause();
    }
    void Kill() const {
        // SIGKILL can't be caught, so no destructor of the server runs. Waiting for the process
        // makes sure that it is gone before the next one takes its port and database.
        kill(Process_, SIGKILL);
        waitpid(Process_, nullptr, 0);
    }

    static std::string SaveNumber(int number) { return SaveOf(std::to_string(number), number); }

    /// Until the server is gone.
    void Play(Device& device) {
        // One round has three answers: save, vote and refresh. The loop's own step counts the
        // third.
        for (;; ++Answers_) {
            const auto replaced = device.Saved ? std::optional(std::to_string(device.Saved)) : std::nullopt;
            if (Upload(device.Owner, SaveNumber(device.Saved + 1), replaced).Status != 200) return;
            ++device.Saved;
            ++Answers_;
            // The first vote is 1, the second 0, so after n answered votes the stored one is n %
            // 2.
            if (Ask("PUT", device.Owner.Vote("place"), std::to_string((device.Vote + 1) % 2), device.Owner).Status != 200) return;
            ++device.Vote;
            ++Answers_;
            const Player renewed = ToPlayer(Call("refresh", {{"refreshToken", device.Owner.Refresh}}));
            if (renewed.Id.empty()) return;
            device.Owner = renewed;
        }
    }

    /// All that was answered is there, and the one step after it wholly or not at all.
    void Check(Device& device) const {
        // The device holds the token of its last answered refresh. If a kill swallowed the answer
        // to a later one, this older token must still be accepted.
        device.Owner = ToPlayer(Call("refresh", {{"refreshToken", device.Owner.Refresh}}));
        ASSERT_FALSE(device.Owner.Id.empty()) << "the device is signed out";
        const std::string save = Ask("GET", device.Owner.Save(), "", device.Owner).Body;
        // With Saved at 3, save 4 means that the unanswered upload arrived, and Saved catches up;
        // save 3 means that it didn't. Anything else is a loss or a torn write.
        if (save == SaveNumber(device.Saved + 1)) ++device.Saved;
        else ASSERT_EQ(save, device.Saved ? SaveNumber(device.Saved) : "null");
        const std::string vote = Ask("GET", device.Owner.Vote("place"), "", device.Owner).Body;
        if (vote == std::to_string((device.Vote + 1) % 2)) ++device.Vote;
        else ASSERT_EQ(vote, device.Vote ? std::to_string(device.Vote % 2) : "null");
    }

    std::filesystem::path Folder_;
    server::Settings Settings_;
    std::optional<TestPostgres> Postgres_;
    pid_t Process_ = 0;
    // Counted up by all players' threads while the test's thread watches it to choose its moment.
    std::atomic<int> Answers_ = 0;
};

} // namespace

TEST_P(KillTest, NothingThatWasAnsweredIsLost) {
    constexpr int usualKills = 8, devicesAtOnce = 4;
    const char* asked = std::getenv("KILLS");
    const int kills = asked ? std::atoi(asked) : usualKills;
    if (asked) alarm(0); // the usual limit of a test
    {
        // The question must exist before anyone plays, since Play takes each status but 200 for
        // the end of the server.
        server::Operator(*server::Storage::Open(Settings_.Database), Settings_).Run("question", {"place"});
    }
    Start();
    std::vector<Device> devices(devicesAtOnce);
    for (Device& device : devices) device.Owner = Register(fmt::format("player{}@night.example", &device - devices.data()));

    server::Storage::Open(Settings_.Database)->Change("UPDATE accounts SET confirmed_at = 1", {});

    std::mt19937 dice(1);
    for (int killed = 1; killed <= kills && !HasFatalFailure(); ++killed) {
        {
            // These threads are joined at the end of the block, after Kill has made their requests
            // fail. So nobody touches a device any more when Check reads it.
            std::vector<std::jthread> players;
            for (Device& device : devices) players.emplace_back([&] { Play(device); });
            // Waits for 0 to 11 more answers and then for less than 10 ms, so that the kills fall
            // on different steps.
            for (const int enough = Answers_ + int(dice() % 12); Answers_ < enough;) std::this_thread::yield();
            std::this_thread::sleep_for(std::chrono::microseconds(dice() % 10'000));
            if (Postgres_ && killed % 4 == 0) Postgres_->Crash();
            Kill();
        }
        if (Postgres_ && killed % 4 == 0) Postgres_->Start();
        Start();
        for (Device& device : devices) Check(device);
    }
    Kill();

    const auto storage = server::Storage::Open(Settings_.Database);
    // The counts are kept apart from the votes and must agree with them: votes 1, 0, 1 give 3 - 2
    // = 1 and 2. COALESCE turns the NULL that SUM gives without rows into 0.
    EXPECT_EQ(storage->Read("SELECT count0, count1 FROM questions"),
              storage->Read("SELECT COUNT(*) - COALESCE(SUM(vote), 0), COALESCE(SUM(vote), 0) FROM votes"));
    if (asked) std::printf("%s: %d kills, %d answers kept\n", GetParam(), kills, Answers_.load());
}

INSTANTIATE_TEST_SUITE_P(With, KillTest, testing::Values("Sqlite", "Postgres"), [](const auto& test) { return std::string(test.param); });
