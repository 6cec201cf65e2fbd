/*
 * Sets up and runs a PostgreSQL of its own through child processes. The constructor creates the
 * data folder with initdb and then starts the server; Crash and Start may follow each other on the
 * same data. Both programs go through Run, which drops root's rights and writes their output into
 * a log in the folder.
 */
#include "tests/server/TestPostgres.h"

#include "engine/base/Error.h"

#include <chrono>
#include <csignal>
#include <cstdlib>
#include <fcntl.h>
#include <libpq-fe.h>
#include <sys/prctl.h>
#include <sys/wait.h>
#include <thread>
#include <unistd.h>

static constexpr uid_t Nobody = 65534; // it refuses to run as root

TestPostgres::TestPostgres() {
    std::string folder = "/tmp/postgres-XXXXXX"; // other temporary folders may be closed to the user that it runs as
    Folder_ = mkdtemp(folder.data());
    if (geteuid() == 0 && chown(folder.c_str(), Nobody, Nobody) != 0) throw engine::FileError("\"{}\" can't be given away", folder);
    int status = 0;
    // The data must be complete before the server opens it, so this waits for initdb to end.
    waitpid(
        Run("initdb", {"--pgdata=" + folder + "/data", "--username=game", "--auth=trust", "--no-sync", "--encoding=UTF8", "--locale=C"}),
        &status, 0);
    if (status != 0) throw engine::StateError("initdb has failed; ./check installs it");
    Start();
}

TestPostgres::~TestPostgres() {
    Crash();
    std::filesystem::remove_all(Folder_);
}

// A host that is a folder makes libpq connect through the Unix socket there, which "-k" puts in
// the same place.
std::string TestPostgres::Address() const { return "postgresql:///postgres?user=game&host=" + Folder_.string(); }

void TestPostgres::Start() {
    Process_ = Run("postgres", {"-D", Folder_ / "data", "-k", Folder_, "-c", "listen_addresses=", "-c", "shared_buffers=16MB"});
    // Asks up to 3000 times, 10 ms apart, so for at least 30 seconds.
    for (int left = 3000; PQping(Address().c_str()) != PQPING_OK; --left) {
        if (!left) throw engine::StateError("PostgreSQL doesn't start");
        std::this_thread::sleep_for(std::chrono::milliseconds(10));
    }
}

void TestPostgres::Crash() {
    kill(Process_, SIGQUIT); // it ends at once and mends its data at the next start
    waitpid(Process_, nullptr, 0);
}

pid_t TestPostgres::Run(const std::string& program, std::vector<std::string> arguments) const {
    std::filesystem::path path;
    // If no version has the program, the path stays empty, execv fails and the child ends with 1.
    for (const auto& version : std::filesystem::directory_iterator("/usr/lib/postgresql"))
        if (exists(version.path() / "bin" / program)) path = version.path() / "bin" / program;
    arguments.insert(arguments.begin(), path);
    // The arguments are prepared before the fork, since a child of a process with several threads
    // shouldn't allocate memory.
    std::vector<char*> texts;
    for (std::string& argument : arguments) texts.push_back(argument.data());
    texts.push_back(nullptr);

    const pid_t child = fork();
    if (child != 0) return child;
    // The group goes first: without root's user id it couldn't be changed any more.
    if (geteuid() == 0 && (setgid(Nobody) != 0 || setuid(Nobody) != 0)) _exit(1);
    // Comes after the change of user, which would clear this setting.
    prctl(PR_SET_PDEATHSIG, SIGQUIT);
    if (chdir(Folder_.c_str()) != 0) _exit(1);
    const int log = open("log", O_WRONLY | O_CREAT | O_APPEND, 0600);
    dup2(log, STDOUT_FILENO);
    dup2(log, STDERR_FILENO);
    execv(texts[0], texts.data());
    _exit(1);
}
