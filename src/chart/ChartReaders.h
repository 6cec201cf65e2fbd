#pragma once

#include "chart/IAsyncChartFileReader.h"

#include <filesystem>

namespace QuorBrindlex {

/// Where a story board lies, seen from its folder: both readers find the same layout.
struct StoryBoardLayout {
    static constexpr const char *Texts = "Texts", *Images = "Images", *ImageJson = "story.json", *FallBackLanguage = "English";
};

/// Reads a chart and the "StoryBoard" folder beside it from the device.
class AsyncLocalChartFileAsyncReader : public IAsyncChartFileReader {
public:
    explicit AsyncLocalChartFileAsyncReader(std::filesystem::path chartPath) : ChartFilePath(std::move(chartPath)) {}
    engine::Task<std::vector<std::string>> LoadChartFileToStringListAsync() override;
    engine::Task<ChartTextureLibrary> GetTextureLibraryAsync() override;

    const std::filesystem::path ChartFilePath;

private:
    std::filesystem::path StoryBoardMainFolderPath() const { return ChartFilePath.parent_path() / "StoryBoard"; }
};

/// Reads a chart and its story board from downloadable content; the address ends with "/chart.NAME.txt".
class AsyncAddressableChartFileReader : public IAsyncChartFileReader {
public:
    explicit AsyncAddressableChartFileReader(std::string chartPath) : ChartFilePath(std::move(chartPath)) {}
    engine::Task<std::vector<std::string>> LoadChartFileToStringListAsync() override;
    engine::Task<ChartTextureLibrary> GetTextureLibraryAsync() override;

    /// "hard" of "SongA/SongInfo/chart.hard.txt"
    std::string ChartName() const;
    const std::string ChartFilePath;

private:
    /// A chart may have a story board of its own: "StoryBoard@hard".
    std::string StoryBoardMainFolderPath() const;
};

} // namespace QuorBrindlex
