#pragma once

#include <filesystem>
#include <string>

namespace engine {

/// Where the program lies, and where it may write. All exist when they are asked for.
class Folders {
public:
    static const std::filesystem::path& Program();
    /// What lasts: saves, the player's own files. If the system allows no such folder, a temporary one serves.
    static const std::filesystem::path& Data();
    /// Why what is written to `Data` is soon lost; empty when it lasts.
    static const std::string& DataProblem();
    /// Keeps `Data` for this process as long as it lives. False: another one has it.
    static bool ClaimData();
    /// What the system may clear away.
    static const std::filesystem::path& Temporary();

    /// Tests give a new one to every game, before anybody asks for one of these two.
    static void SetRoot(const std::filesystem::path& root);
};

} // namespace engine
