#include "engine/base/File.h"
#include "engine/base/Text.h"

#include <algorithm>
#include <gtest/gtest.h>

/// From the ground up, as docs/architecture.md tells. What isn't among them lies above.
static constexpr std::string_view Floors[] = {"engine", "foundation", "core", "ui", "chart", "stage"};
static auto FloorOf(std::string_view path) { return std::ranges::find(Floors, path.substr(0, path.find('/'))) - std::begin(Floors); }

TEST(FloorsTest, NothingIsBuiltOnWhatLiesAboveIt) {
    const std::string_view include = "#include \"";
    int headers = 0;
    for (const auto& entry : std::filesystem::recursive_directory_iterator(GAME_SOURCES)) {
        if (!entry.is_regular_file()) continue;
        const std::string file = entry.path().lexically_relative(GAME_SOURCES).string();
        const bool isHeader = file.ends_with(".h");
        headers += isHeader;
        for (const std::string& line : engine::Split(engine::ReadFile(entry.path()), '\n')) {
            if (!line.starts_with(include)) continue;
            const std::string included = line.substr(include.size(), line.size() - include.size() - 1);
            // The game's services call each other both ways, in their sources. But no floor knows who works on the game.
            const bool isForAuthors = included.starts_with("editor/") || included.starts_with("devtools/");
            if (isHeader || isForAuthors || file.starts_with("engine/"))
                EXPECT_LE(FloorOf(included), FloorOf(file)) << file << " includes " << included;
        }
    }
    EXPECT_GT(headers, 100);
}
