// What the stage costs while somebody plays. GALLIUM_NOOP=1 leaves out the drawing itself. Run alone: --benchmark_filter=Stage
#include "Game.h"
#include "chart/EditorModeNotes.h"
#include "chart/EditorModeStageChart.h"
#include "chart/PlayModeStageChart.h"
#include "core/catalogue/SongMenuInformation.h"
#include "core/catalogue/SongPackInformation.h"
#include "editor/core/ChartEditorFunctionUtility.h"
#include "editor/core/ChartEditorMenuAsset.h"
#include "editor/core/CharterHelper.h"
#include "editor/core/StageCharterMenu.h"
#include "engine/base/File.h"
#include "engine/object/ObjectLoop.h"
#include "engine/platform/App.h"
#include "engine/platform/Clock.h"
#include "engine/platform/Folders.h"
#include "menus/selection/FinalCheckPointManager.h"
#include "stage/PreStageData.h"
#include "stage/StageConductor.h"
#include "stage/StageDataSource.h"

#include <benchmark/benchmark.h>

using namespace QuorBrindlex;

namespace {

/// The first hard chart of the packs, or, in its place, a chart of one's own.
void Play(const std::string& ownChart = "") {
    auto& game = Game();
    // Set before anything is loaded, so that it already holds when the stage begins.
    CharterHelper::UseAutoHit = true;
    // The closure takes itself by value, so the coroutine frame keeps its own copy; the temporary
    // lambda is gone at the end of this statement, while the loading goes on.
    engine::Start([](this auto) -> Task<> {
        co_await SongPackResourceManager::Instance->LoadAsync();
        co_await SongMenuResourceManager::Instance->LoadAsync();
        const auto& song = SongMenuResourceManager::Instance->CurrentList.front();
        // Only the first song of the list is searched. Its first chart named "hard" is played, by
        // its place in the song's own list.
        for (std::size_t i = 0; i < song->CurrentList.size(); ++i)
            if (song->CurrentList[i]->Name() == "hard") co_return co_await FinalCheckPointManager::PlayAsync(song, int(i));
    }());
    // Start only sets the loading going; frames have to pass until it is through. The scene comes
    // first and the song later, so both are awaited before anything is measured.
    game.PassUntil("the stage", [] { return engine::Scenes::CurrentName() == SceneNames::Stage; });
    game.PassUntil("the song", [] { return !StageDataSource::SongIsPaused(); });
    if (ownChart.empty()) return;

    // Starts from a copy of what the running stage was given, so all but the chart stays that of
    // the pack's song. The audio path is read as one relative to content/downloads and replaced by
    // the full one. The chart must be written before the request is set and the scene loaded.
    PreStageData request = PreStageDataHolder::Current();
    request.ReadChartMode = ReadChartMode::FromLocal;
    request.ChartLoadPath = (CharterHelper::TestChartDirectoryBasePath() / "benchmark/chart.benchmark.txt").string();
    request.AudioLoadPath = (engine::Folders::Program() / "content/downloads" / request.AudioLoadPath).string();
    engine::WriteFileSafely(request.ChartLoadPath, ownChart);
    engine::Start(PreStageDataHolder::SetDataAsync(request));
    game.Load(SceneNames::Stage);
    game.PassUntil("the song", [] { return !StageDataSource::SongIsPaused(); });
}

/// 25 notes on each trail at any time, while the trails and the camera move.
std::string FullStage() {
    // At 60 bpm a beat lasts a second, so beats and seconds are the same numbers. The camera and
    // the trails move from 0 to 60, longer than the notes last.
    std::string chart = "section offset:0 bpm:60 beat:no\na movecamera position 0 60 0 0 -1 linear\n";
    for (const char* trail : {"lt", "lc", "lb", "rb", "rc", "rt"}) chart += fmt::format("a s_movetrail {} angle z 0 60 30 linear\n", trail);
    // The lines lie 0.036 apart, from 1.000 to 1 + 699 * 0.036 = 26.164, and take turns between
    // "catch" and "short". Each names all six trails, so 25 notes on a trail span 0.9.
    for (int i = 0; i < 700; ++i) chart += fmt::format("n {} lt lc lb rb rc rt {:.3f}\n", i % 2 ? "short" : "catch", 1 + i * 0.036);
    return chart;
}

void AFullStage(benchmark::State& state, engine::App::Drawing drawing) {
    Play(FullStage());
    // The first notes are due at 1, so after two seconds the trails are in steady use.
    Game().Pass(engine::HeadlessGame::Time(2));
    std::size_t notes = 0;
    for (auto _ : state) {
        state.PauseTiming();
        // The clock moves by hand, 1/60 s for each frame, so the song advances alike on slow and
        // fast machines. The step itself isn't timed.
        engine::Clock::StepByHand(1 / 60.);
        state.ResumeTiming();
        engine::App::RunFrame(drawing);
        for (const auto& trail : StageConductor::ActivatedNoteControllers) notes += trail.size();
    }
    // The mean number of active notes in a frame, to be held against the 150 (6 trails of 25) in
    // the name.
    state.counters["notes"] = double(notes) / double(state.iterations());
}

} // namespace

/// At most 0.5 ms.
static void StageWith150NotesAndMovingTrails(benchmark::State& state) { AFullStage(state, engine::App::Drawing::OnlyIfAwaited); }
// 1000 frames are 16.7 s of song. With the two seconds before them they end near 18.7, well before
// the last note at 26.164; many more iterations would measure an empty stage.
BENCHMARK(StageWith150NotesAndMovingTrails)->Iterations(1000)->Unit(benchmark::kMicrosecond);

/// At most 2 ms with GALLIUM_NOOP=1.
static void StageWith150NotesAndMovingTrailsDrawn(benchmark::State& state) { AFullStage(state, engine::App::Drawing::Yes); }
BENCHMARK(StageWith150NotesAndMovingTrailsDrawn)->Iterations(1000)->Unit(benchmark::kMicrosecond);

/// At most 2 s for two minutes at 60 frames a second.
static void StageWithTwoMinutesOfAHardSong(benchmark::State& state) {
    Play();
    // The one iteration covers the whole two minutes, 7200 frames, so 2 s in all leave about 0.28
    // ms for each.
    for (auto _ : state) Game().Pass(std::chrono::minutes(2));
}
BENCHMARK(StageWithTwoMinutesOfAHardSong)->Iterations(1)->Unit(benchmark::kMillisecond);

/// At most 20 ms for the frame in which a note is added to the longest chart of the game.
static void StageWithAnEditInTheLongestChart(benchmark::State& state) {
    std::string longest;
    // The longest is the one with the most bytes of text, not the most notes; of two equally long
    // the first found stays.
    for (const auto& entry : std::filesystem::recursive_directory_iterator(engine::Folders::Program() / "content/downloads"))
        if (entry.path().filename().string().starts_with("chart."))
            if (std::string text = engine::ReadFile(entry.path()); text.size() > longest.size()) longest = std::move(text);
    // Must be on before Play, and is turned off again at the end because the benchmarks after this
    // one run in the same process.
    CharterHelper::UseTestMode = true;
    Play(longest);
    auto& game = Game();
    game.PassUntil("the editor", [] {
        const auto bar = engine::ObjectLoop::Find<StageCharterMenu>();
        return bar && bar->ButtonsInteracterable();
    });
    engine::ObjectLoop::Find<StageCharterMenu>()->Pause();
    game.Pass(engine::HeadlessGame::Time(1));
    const auto editor = engine::ObjectLoop::Find<ChartEditorFunctionUtility>();
    // The start of the last section tells AddNoteAsync which section gets the notes.
    const int section = engine::ObjectLoop::Find<ChartEditorMenuAsset>()->CurrentChart()->NoteSegments.back()->OffsetInMilliSecond;
    int beat = 0;
    for (auto _ : state) {
        // The beat grows with each iteration, 1.3, 2.3 and so on up to 50.3, so no two of the
        // added notes share a time.
        engine::Start(editor->AddNoteAsync(section, std::make_shared<EditorModeShortNoteInfo>(
                                                        NotePosition::LeftTop, EditorModeTimeData(float(++beat) + 0.3f), "default")));
        engine::App::RunFrame(engine::App::Drawing::Yes);
        // What the edit leaves for later frames runs untimed, so that it doesn't weigh on the next
        // edit.
        state.PauseTiming();
        game.Pass(engine::HeadlessGame::Time(0.1));
        state.ResumeTiming();
    }
    CharterHelper::UseTestMode = false;
}
BENCHMARK(StageWithAnEditInTheLongestChart)->Iterations(50)->Unit(benchmark::kMillisecond);
