#include "engine/platform/Folders.h"

#include "engine/base/Error.h"

#include <SDL.h>

namespace engine {

namespace {
struct State {
    std::filesystem::path Data, Temporary;
};
State& Known() {
    static State& state = *new State;
    return state;
}
} // namespace

const std::filesystem::path& Folders::Program() {
    static const std::filesystem::path& folder = *new std::filesystem::path([] {
        char* path = SDL_GetBasePath();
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
        if (!path) throw FileError("the system gives the program no folder for its data: {}", SDL_GetError());
        folder = std::filesystem::path(path).parent_path(); // without the last slash
        SDL_free(path);
    }
    return folder;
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
    Known() = {root / "data", root / "temporary"};
    std::filesystem::create_directories(Known().Data);
    std::filesystem::create_directories(Known().Temporary);
}

} // namespace engine
