#pragma once

#include <filesystem>

namespace engine {

/// Where the program lies, and where it may write. All exist when they are asked for.
class Folders {
public:
    static const std::filesystem::path& Program();
    /// What lasts: saves, the player's own files.
    static const std::filesystem::path& Data();
    /// What the system may clear away.
    static const std::filesystem::path& Temporary();

    /// Tests give a new one to every game, before anybody asks for one of these two.
    static void SetRoot(const std::filesystem::path& root);
};

} // namespace engine
