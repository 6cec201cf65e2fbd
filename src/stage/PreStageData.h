#pragma once

#include "engine/task/Task.h"
#include "ui/LoadingScreen.h"

#include <memory>
#include <string>
#include <utility>

namespace engine {
class AudioClip;
}

namespace QuorBrindlex {

class ChartMenuInformation;
class EditorModeStageChart;
class IAsyncChartFileReader;
class ParallexEffectData;
class PlayModeStageChart;

enum class ReadChartMode { FromLocal, FromAddressable };

/// How the stage behaves for somebody who writes charts.
struct CharterOptions {
    /// The chart editor is there, and the song never ends by itself.
    bool UseTestMode = false;
    bool UseAutoHit = false;
    float PlayBackSpeed = 1;
    int PlaySongFromMillieSecond = 0;
};

/// The request to play a song: what to play, what to show, where to go afterwards.
struct PreStageData {
    /// The same for all requests until the author changes them.
    static inline CharterOptions Charter;

    QuorBrindlex::ReadChartMode ReadChartMode;
    std::shared_ptr<ChartMenuInformation> CurrentChartMenu;
    std::shared_ptr<ParallexEffectData> BackgroundSprites;
    std::string AudioLoadPath, ChartLoadPath;
    std::string SongNameString, DifficultyString, ChartNameString, ChartDisplayNameString, ComposerNameString;
    std::string ReturnToScene, NextScene;
    bool GoToEndScreenWhenEnd = true, EnableSkip = false, EnableReturn = true;
    LoadingScreenMode ExitLoadingScreenAnimationMode = LoadingScreenMode::CenterToSide;
    float ExitLoadingScreenAnimationDurationInSecond = 0.75f;
};

/// Keeps the request across the change into the stage, and its pictures and the loaded audio as long as it can be played again.
class PreStageDataHolder {
public:
    template <class Chart>
    using Parsed = std::pair<std::shared_ptr<Chart>, std::string>;

    /// Awaited before the change to the stage. What the last request held is released.
    static engine::Task<> SetDataAsync(PreStageData data);
    /// Reads and parses the chart, and loads the audio unless it is there. Once for each play.
    static engine::Task<> LoadAsync();

    /// A fresh chart each time: a play uses its chart up.
    static engine::Task<Parsed<PlayModeStageChart>> DeepCopyPlayModeChart();
    static engine::Task<Parsed<EditorModeStageChart>> DeepCopyEditModeChart();
    static std::shared_ptr<IAsyncChartFileReader> GetChartFileReader();

    static const PreStageData& Current() { return Data_; }
    static const std::shared_ptr<engine::AudioClip>& Audio() { return Audio_; }
    static const std::shared_ptr<PlayModeStageChart>& CurrentPlayModeChart() { return Chart_; }
    static const std::string& CurrentErrorMessage() { return ErrorMessage_; }

private:
    static engine::Task<> LoadChartAsync();
    static engine::Task<> LoadAudioAsync();

    static inline PreStageData Data_{};
    static inline std::shared_ptr<engine::AudioClip> Audio_;
    static inline std::string LastAudioPath_;
    static inline std::shared_ptr<PlayModeStageChart> Chart_;
    static inline std::string ErrorMessage_;
};

} // namespace QuorBrindlex
