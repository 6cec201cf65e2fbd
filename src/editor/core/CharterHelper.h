#pragma once

#include "engine/data/Data.h"
#include "stage/PreStageData.h"

#include <filesystem>
#include <memory>
#include <string>
#include <vector>

namespace QuorBrindlex {

class ChartMenuInformation;

/// What somebody who writes charts has chosen, and where their songs lie. Nothing of it is saved.
class CharterHelper {
public:
    /// "level.json" of a test song.
    struct TestChartLevelJson {
        std::string SongName = "???", Difficulty = "???", Composer = "???";
        int DifficultyLevel = 0;
        float BPM = 0, FirstBeatOffset = 0;
        DATA(TestChartLevelJson, SongName, Difficulty, Composer, DifficultyLevel, BPM, FirstBeatOffset)
    };

    // The stage's own: see there.
    static inline bool &UseTestMode = PreStageData::Charter.UseTestMode, &UseAutoHit = PreStageData::Charter.UseAutoHit;
    static inline float& PlayBackSpeed = PreStageData::Charter.PlayBackSpeed;
    static inline int& PlaySongFromMillieSecond = PreStageData::Charter.PlaySongFromMillieSecond;
    static inline bool GenerateTrackBeat = false;
    static inline std::string CurrentSelectedSong, CurrentSelectedChart;

    static void EnableTestMode(bool enable) { UseTestMode = enable; }
    static void ChangeUseAutoHit(bool use) { UseAutoHit = use; }
    static void ChangePlayBackSpeed(float speed) { PlayBackSpeed = speed; }
    static void ChangeGenerateTrackBeat(bool generate) { GenerateTrackBeat = generate; }
    static void ChangeCurrentSelectedSong(std::string song) { CurrentSelectedSong = std::move(song); }
    static void ChangeCurrentSelectedChart(std::string chart) { CurrentSelectedChart = std::move(chart); }
    static void SetNormal();

    static std::filesystem::path TestChartDirectoryBasePath();
    static std::filesystem::path SelectedSongDirectoryPath() { return TestChartDirectoryBasePath() / CurrentSelectedSong; }
    static std::filesystem::path SelectedChartTxtPath() { return SelectedSongDirectoryPath() / CurrentSelectedChart; }
    static std::filesystem::path ChartTestingLevelJsonPath() { return SelectedSongDirectoryPath() / "level.json"; }
    static std::filesystem::path ChartTestingAudioPath() { return SelectedSongDirectoryPath() / "audio.ogg"; }
    static std::filesystem::path ChartTestingBeatTrackerPath();

    // Names only, sorted; none where the folder doesn't exist.
    static std::vector<std::string> GetTestingSongDirectories();
    static std::vector<std::string> GetChartPathsFromSong(const std::filesystem::path& song);
    /// What test plays give the stage in place of a song's entry.
    static std::shared_ptr<ChartMenuInformation> GetFakeCharterChartMenuInfo();
};

} // namespace QuorBrindlex
