/*
 * Finds the program's folders on first request and remembers them, an empty path meaning not
 * looked for yet. Data falls back to a folder within Temporary and notes the reason, while SetRoot
 * replaces both paths and clears that note.
 */
#include "engine/platform/Folders.h"

#include <SDL.h>
#include <cerrno>
#include <fcntl.h>
#include <fmt/format.h>
#include <sys/file.h>
#include <unistd.h>

namespace engine {

namespace {
struct State {
    std::filesystem::path Data, Temporary;
    std::string DataProblem;
};
State& Known() {
    static State& state = *new State;
    return state;
}
} // namespace

const std::filesystem::path& Folders::Program() {
    static const std::filesystem::path& folder = *new std::filesystem::path([] {
        char* path = SDL_GetBasePath();
        // The base path ends in a slash, so parent_path only strips that: "/opt/game/" becomes
        // "/opt/game".
        const std::filesystem::path found = path ? std::filesystem::path(path).parent_path() : std::filesystem::current_path();
        SDL_free(path);
        return found;
    }());
    return folder;
}

const std::filesystem::path& Folders::Data() {
    auto& folder = Known().Data;
    if (folder.empty()) {
        char* path = SDL_GetPrefPath("", APP_NAME); // makes it, too
        if (path) {
            folder = std::filesystem::path(path).parent_path(); // without the last slash
            SDL_free(path);
        } else {
            Known().DataProblem = fmt::format("the system gives the program no folder for its data: {}", SDL_GetError());
            folder = Temporary() / "data";
            std::filesystem::create_directories(folder);
        }
    }
    return folder;
}

// Data runs first, since only its lookup can set the problem.
const std::string& Folders::DataProblem() { return Data(), Known().DataProblem; }

bool Folders::ClaimData() {
    static int claimed = -1;
    // Closing gives up the earlier lock. Without this, a second claim on the same folder would
    // collide with this process's own first one.
    if (claimed >= 0) close(claimed);
    // The lock is on the folder itself: that needs no space on the disk, and the system takes it back however the process ends.
    claimed = open(Data().c_str(), O_RDONLY | O_DIRECTORY | O_CLOEXEC);
    // The descriptor stays open, as the lock lasts no longer than it. Only EWOULDBLOCK means
    // another holder; a folder that can't be opened counts as claimed.
    return claimed < 0 || flock(claimed, LOCK_EX | LOCK_NB) == 0 || errno != EWOULDBLOCK; // some file systems know no locks
}

const std::filesystem::path& Folders::Temporary() {
    auto& folder = Known().Temporary;
    if (folder.empty()) {
        folder = std::filesystem::temp_directory_path() / APP_NAME;
        std::filesystem::create_directories(folder);
    }
    return folder;
}

void Folders::SetRoot(const std::filesystem::path& root) {
    Known() = {root / "data", root / "temporary", ""};
    std::filesystem::create_directories(Known().Data);
    std::filesystem::create_directories(Known().Temporary);
}

} // namespace engine
