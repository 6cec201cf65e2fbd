#pragma once

#include "foundation/Singletons.h"

#include <filesystem>
#include <string>

namespace QuorBrindlex {

enum class LoadingScreenMode;

/// Songs that lie in a folder: "level.json", "audio.ogg" and chart texts.
struct LocalSongs {
    static Task<> EnterStageAsync(std::filesystem::path song, std::string chart, LoadingScreenMode cover, float seconds);
};

} // namespace QuorBrindlex
