/*
 * Runs a real game server in a temporary folder, with a clock that tests can move, and removes the
 * folder at the end. The constructor completes the settings before Start uses them; tests can
 * later call Stop and Start to take the server away and bring it back.
 */
#include "tests/online/TestServer.h"

#include "engine/base/File.h"

#include <algorithm>
#include <cstdlib>
#include <thread>

TestServer::TestServer(server::Settings settings) : Settings_(std::move(settings)) {
    std::string folder = (std::filesystem::temp_directory_path() / "server-XXXXXX").string();
    Folder_ = mkdtemp(folder.data());
    // A database that the test chose itself is kept; just the default one moves into the folder.
    if (Settings_.Database == server::Settings().Database) Settings_.Database = Folder_ / "online.db";
    Settings_.MailFolder = Folder_ / "mails";
    Settings_.Listen = "127.0.0.1:0";
    Settings_.PasswordCost = server::Passwords::Cost::AlmostNone;
    Settings_.Now = [this, now = Settings_.Now] { return now() + Ahead; };
    Start();
    Settings_.Listen = Address().substr(std::string_view("http://").size()); // where it comes back to
}

TestServer::~TestServer() {
    Stop();
    std::filesystem::remove_all(Folder_);
}

std::vector<std::string> TestServer::WaitForMails(std::size_t count) const {
    std::vector<std::filesystem::path> files;
    // A thousand rounds of 10 ms give up after about ten seconds, and the mails found so far are
    // returned even if there are fewer.
    for (int left = 1000; files.size() < count && left; --left) {
        std::this_thread::sleep_for(std::chrono::milliseconds(10));
        files.clear();
        std::error_code none;
        for (const auto& file : std::filesystem::directory_iterator(Settings_.MailFolder, none))
            if (file.path().extension() == ".txt") files.push_back(file.path());
    }
    std::ranges::sort(files);
    std::vector<std::string> mails;
    for (const auto& file : files) mails.push_back(engine::ReadFile(file));
    return mails;
}
