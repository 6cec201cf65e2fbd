#pragma once

#include "engine/base/File.h"

#include <cstdlib>
#include <filesystem>

/// An empty folder for one test, with blanks and a quote in its name, as players have them. It goes with the test.
class TemporaryFolder {
public:
    TemporaryFolder() {
        std::string name = (std::filesystem::temp_directory_path() / "a player's folder XXXXXX").string();
        Path = std::filesystem::canonical(mkdtemp(name.data()));
    }
    TemporaryFolder(const TemporaryFolder&) = delete;
    ~TemporaryFolder() { std::filesystem::remove_all(Path); }

    std::filesystem::path operator/(const std::filesystem::path& below) const { return Path / below; }
    void Write(const std::filesystem::path& file, std::string_view text) const { engine::WriteFileSafely(Path / file, text); }

    std::filesystem::path Path;
};
