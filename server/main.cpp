// Runs the server, or says something to the one that runs. docs/online.md is its manual.
#include "engine/base/Log.h"
#include "server/GameServer.h"
#include "server/Operator.h"

#include <csignal>
#include <cstdio>
#include <cstdlib>
#include <curl/curl.h>
#include <sys/resource.h>
#include <sys/stat.h>

using namespace server;

static void Take(std::string& value, const char* name) {
    if (const char* given = std::getenv(name); given && *given) value = given;
}

/// Passwords stand in some of them, and command lines can be read by all who use the machine.
static Settings FromEnvironment() {
    Settings settings;
    Take(settings.Database, "DATABASE");
    Take(settings.Listen, "LISTEN");
    Take(settings.PublicAddress, "PUBLIC_ADDRESS");
    Take(settings.MailServer, "MAIL_SERVER");
    Take(settings.MailFrom, "MAIL_FROM");
    Take(settings.MailFolder, "MAIL_FOLDER");
    Take(settings.Web.Proxy, "PROXY");
    return settings;
}

static void Serve(Settings settings) {
    if (!settings.MailServer.empty() && settings.PublicAddress.empty())
        throw engine::ArgumentError("PUBLIC_ADDRESS is missing: the links in players' mails would lead to this machine only");
    sigset_t ends;
    sigemptyset(&ends);
    for (const int signal : {SIGINT, SIGTERM}) sigaddset(&ends, signal);
    pthread_sigmask(SIG_BLOCK, &ends, nullptr); // for all threads; this one waits for them
    const GameServer server(std::move(settings));
    engine::Log::Info("The server listens on {}", server.Address());
    int signal = 0;
    sigwait(&ends, &signal);
    engine::Log::Info("The server ends");
}

/// The usual 1024 are few for connections, and for the files of a database that many read at once.
static void AllowManyFiles() {
    rlimit files{};
    getrlimit(RLIMIT_NOFILE, &files);
    files.rlim_cur = files.rlim_max;
    setrlimit(RLIMIT_NOFILE, &files);
}

int main(int count, char** texts) {
    umask(077); // what it writes is nobody else's business
    AllowManyFiles();
    curl_global_init(CURL_GLOBAL_ALL);
    try {
        Settings settings = FromEnvironment();
        if (count == 1) {
            Serve(std::move(settings));
            return 0;
        }
        const std::string command = texts[1];
        const std::vector<std::string> arguments(texts + 2, texts + count);
        Operator::Check(command, arguments);
        if (command == "help") { // whether there is a database or not
            std::fputs(Operator::Manual().c_str(), stdout);
            return 0;
        }
        // The questions are there before the first start. All else would be said to nobody, or copy nothing.
        const auto storage = Storage::Open(settings.Database, command == "question" ? Storage::IfNew::Make : Storage::IfNew::Refuse);
        std::fputs(Operator(*storage, settings).Run(command, arguments).c_str(), stdout);
        return 0;
    } catch (const std::exception& error) {
        std::fprintf(stderr, "%s\n", error.what());
        return 1;
    }
}
