/*
 * Holds the current play request in static state and turns it into a parsed chart and an audio
 * clip. SetDataAsync comes first, since LoadAsync takes the paths and the read mode from the
 * stored request. The chart is parsed anew for a load, while the audio is kept as long as its path
 * stays the same. In LoadAsync a failure with local files ends as a null chart with a message;
 * with addressable ones it is thrown to the caller.
 */
#include "stage/PreStageData.h"

#include "chart/ChartReaders.h"
#include "chart/EditorModeStageChart.h"
#include "chart/PlayModeStageChart.h"
#include "chart/StageChartParser.h"
#include "core/catalogue/ChartMenuInformation.h"
#include "core/catalogue/ParallexEffectData.h"
#include "engine/audio/AudioClip.h"
#include "engine/base/File.h"
#include "engine/scene/Scenes.h"
#include "engine/task/Waits.h"
#include "foundation/Singletons.h"

namespace QuorBrindlex {

using engine::Task;

Task<> PreStageDataHolder::SetDataAsync(PreStageData data) {
    // The pictures are shared: the new request may hold the very set that the last one did.
    Data_ = std::move(data);
    Audio_.reset();
    // Clip and path are cleared together: a path left behind would make LoadAudioAsync return
    // early with no clip.
    LastAudioPath_.clear();
    // As a local static, the subscription is made on the first call and not again on later ones.
    static const engine::Subscription release = engine::Scenes::Loaded().Add([](const std::string& scene) {
        if (scene == SceneNames::Stage || scene == SceneNames::EndScreen) return; // both can play the song again
        Data_.BackgroundSprites.reset();
        Audio_.reset();
        LastAudioPath_.clear();
    });
    co_return;
}

Task<> PreStageDataHolder::LoadAsync() {
    if (Data_.ReadChartMode == ReadChartMode::FromAddressable) {
        co_await engine::WhenAll{LoadChartAsync(), LoadAudioAsync()};
        co_return;
    }
    // The chart goes first, so that no audio is read for one that failed to parse. An audio error
    // drops the chart as well, because a null chart is the sign of failure here. Cancelling is
    // passed on and doesn't become a message.
    co_await LoadChartAsync();
    if (!Chart_) co_return;
    const auto audio = co_await engine::Attempt(LoadAudioAsync());
    if (audio.IsCancelled()) throw engine::Cancelled{};
    if (!audio.IsFailed()) co_return;
    Chart_.reset();
    ErrorMessage_ = engine::Describe(audio.Error);
}

Task<> PreStageDataHolder::LoadChartAsync() {
    Chart_.reset();
    std::tie(Chart_, ErrorMessage_) = co_await DeepCopyPlayModeChart();
}

Task<> PreStageDataHolder::LoadAudioAsync() {
    const std::string path = Data_.AudioLoadPath;
    if (path == LastAudioPath_) co_return;
    std::shared_ptr<engine::AudioClip> clip;
    if (Data_.ReadChartMode == ReadChartMode::FromLocal) {
        clip = co_await engine::OnWorker([path] { return engine::Assets::FromBytes<engine::AudioClip>(path, engine::ReadFile(path)); });
    } else {
        clip = engine::Assets::Get<engine::AudioClip>(path);
        while (clip->LoadState() == engine::Asset::State::Loading) co_await engine::NextFrame();
        engine::Assets::RaiseError(*clip);
    }
    Audio_ = std::move(clip);
    // Set only after the load succeeded, so that a failed path is tried again next time.
    LastAudioPath_ = path;
}

Task<PreStageDataHolder::Parsed<PlayModeStageChart>> PreStageDataHolder::DeepCopyPlayModeChart() {
    auto parsed = co_await engine::Attempt(StageChartParser::ParseToPlayModeChart(GetChartFileReader()));
    if (parsed.IsCancelled()) throw engine::Cancelled{};
    if (parsed.IsDone()) co_return std::move(*parsed.Value);
    if (Data_.ReadChartMode != ReadChartMode::FromLocal) std::rethrow_exception(parsed.Error);
    co_return {nullptr, engine::Describe(parsed.Error)}; // for who brought the files
}

Task<PreStageDataHolder::Parsed<EditorModeStageChart>> PreStageDataHolder::DeepCopyEditModeChart() {
    co_return co_await StageChartParser::ParseToEditorModeChart(GetChartFileReader());
}

std::shared_ptr<IAsyncChartFileReader> PreStageDataHolder::GetChartFileReader() {
    if (Data_.ReadChartMode == ReadChartMode::FromLocal) return std::make_shared<AsyncLocalChartFileAsyncReader>(Data_.ChartLoadPath);
    return std::make_shared<AsyncAddressableChartFileReader>(Data_.ChartLoadPath);
}

} // namespace QuorBrindlex
