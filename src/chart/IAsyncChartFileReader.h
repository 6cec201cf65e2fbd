#pragma once

#include "foundation/content/AddressableAssetLibrary.h"

#include <string>
#include <vector>

namespace engine {
class Picture;
}

namespace QuorBrindlex {

/// The pictures of a chart's story board, by file name in lower case.
using ChartTextureLibrary = AddressableAssetLibrary<engine::Picture>;

/// The source of one chart. It gives the lines to parse, its story board already turned into lines in front of its own.
class IAsyncChartFileReader : public engine::Shared {
public:
    virtual engine::Task<std::vector<std::string>> LoadChartFileToStringListAsync() = 0;
    virtual engine::Task<ChartTextureLibrary> GetTextureLibraryAsync() = 0;

    /// How many of the lines are the story board's. They come back from its own files: who writes the chart leaves them out.
    std::size_t StoryBoardLineCount = 0;
};

} // namespace QuorBrindlex
