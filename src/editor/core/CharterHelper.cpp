/*
 * Keeps the choices for writing charts in memory, and derives from the selected song and chart the
 * paths under the data folder where test songs lie. Folder listings share one helper that takes a
 * filter and gives back sorted names. For test plays it also builds a menu entry out of default
 * data.
 */
#include "editor/core/CharterHelper.h"

#include "core/catalogue/ChartMenuInformation.h"
#include "engine/base/Text.h"
#include "engine/platform/Folders.h"
#include "stage/StageDataSource.h"

#include <algorithm>

namespace QuorBrindlex {

using TestChartLevelJson = CharterHelper::TestChartLevelJson;
DATA_READER(TestChartLevelJson)

void CharterHelper::SetNormal() {
    // The assignment fills the existing object anew, so the references in CharterHelper see the
    // defaults at once. The selected song and chart stay as they are.
    PreStageData::Charter = {};
    GenerateTrackBeat = false;
}

std::filesystem::path CharterHelper::TestChartDirectoryBasePath() { return engine::Folders::Data() / "TestChart"; }

std::filesystem::path CharterHelper::ChartTestingBeatTrackerPath() {
    // A name is any text: one like "../chart" must not lead to another file.
    return SelectedSongDirectoryPath() / "BeatTrack" / (std::filesystem::path(StageDataSource::SongName()).filename().string() + ".txt");
}

template <class Filter>
static std::vector<std::string> NamesIn(const std::filesystem::path& folder, const Filter& filter) {
    std::vector<std::string> names;
    std::error_code error;
    // With the error code, a folder that can't be opened gives an empty range instead of an
    // exception.
    for (const auto& entry : std::filesystem::directory_iterator(folder, error))
        if (filter(entry)) names.push_back(entry.path().filename().string());
    // The file system gives its entries in no fixed order.
    std::ranges::sort(names);
    return names;
}

std::vector<std::string> CharterHelper::GetTestingSongDirectories() {
    return NamesIn(TestChartDirectoryBasePath(), [](const auto& entry) { return entry.is_directory(); });
}

std::vector<std::string> CharterHelper::GetChartPathsFromSong(const std::filesystem::path& song) {
    return NamesIn(song,
                   [](const auto& entry) { return entry.is_regular_file() && engine::ToLower(entry.path().string()).ends_with(".txt"); });
}

std::shared_ptr<ChartMenuInformation> CharterHelper::GetFakeCharterChartMenuInfo() {
    const auto chart = std::make_shared<ChartMenuInformation>("");
    const auto data = std::make_shared<ChartMenuJsonData>();
    chart->CombineSaveLoadDatas(std::make_shared<ChartMenuSaveData>(data->SaveKey()), data);
    return chart;
}

} // namespace QuorBrindlex
