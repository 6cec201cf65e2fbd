// Reading a huge chart, and what its stage actions cost in a frame.
#include "chart/PlayModeStageActions.h"
#include "chart/PlayModeStageChart.h"
#include "chart/StageChartParser.h"
#include "chart/StageDefinitions.h"
#include "engine/base/Text.h"

#include <benchmark/benchmark.h>
#include <charconv>

using namespace QuorBrindlex;

namespace {

// Serves a chart from memory, so that no disk is timed.
class Lines : public IAsyncChartFileReader {
public:
    explicit Lines(int count) {
        constexpr const char* kinds[] = {"n short lt {}", "n long rb {} {}.5:fast", "n swipe out lc rc {}", "n compound rt {} {}.75 4",
                                         "a s_movecamera position z {} 1 0.5 easeinoutsine"};
        Text_.push_back("section offset:0 bpm:180 beat:no");
        for (int i = 1; i < count; ++i) Text_.push_back(fmt::format(fmt::runtime(kinds[i % 5]), i / 8, i / 8));
    }
    engine::Task<std::vector<std::string>> LoadChartFileToStringListAsync() override { co_return Text_; }
    engine::Task<ChartTextureLibrary> GetTextureLibraryAsync() override { co_return ChartTextureLibrary(); }

private:
    std::vector<std::string> Text_;
};

class Idle : public APlayModeLerpStageActionModel {
public:
    explicit Idle(int second)
        : APlayModeLerpStageActionModel(PlayModeTimeData(float(second), 0, 60), PlayModeDurationTimeData(64, 60), "easeinoutsine") {}
    StageActionType ActionType() const override { return StageActionType::MoveCamera; }
    // Only works out the progress, so that the time goes to the chart's handling of its actions.
    void Activate(int now) override { benchmark::DoNotOptimize(GetProgress(now)); }
};

} // namespace

/// At most 500 ms for 100,000 lines; the cost of a line must not grow with their number.
static void ReadingAChart(benchmark::State& state) {
    const auto lines = std::make_shared<Lines>(int(state.range()));
    for (auto _ : state) {
        auto [chart, error] = StageChartParser::ParseToPlayModeChart(lines).Take();
        if (!chart) state.SkipWithError(error.c_str());
        benchmark::DoNotOptimize(chart);
    }
    // Counts lines, so a cost that grows in step with the chart shows as the same rate for all
    // three sizes.
    state.SetItemsProcessed(state.iterations() * state.range());
}
BENCHMARK(ReadingAChart)->Arg(25'000)->Arg(100'000)->Arg(400'000)->Unit(benchmark::kMillisecond);

/// The floor: the same text split into words and numbers.
static void SplittingTheSameChart(benchmark::State& state) {
    const auto lines = std::make_shared<Lines>(int(state.range()))->LoadChartFileToStringListAsync().Take();
    for (auto _ : state) {
        float sum = 0;
        for (const std::string& line : lines)
            for (const std::string& word : engine::Split(line, ' ')) {
                float number = 0;
                // A word that is no number leaves the 0 as it is, and "0.5:fast" gives 0.5.
                std::from_chars(word.data(), word.data() + word.size(), number);
                sum += number;
            }
        benchmark::DoNotOptimize(sum);
    }
    state.SetItemsProcessed(state.iterations() * state.range());
}
BENCHMARK(SplittingTheSameChart)->Arg(100'000)->Unit(benchmark::kMillisecond);

/// 64 actions run at any time and 100,000 wait.
static void AFrameOfStageActions(benchmark::State& state) {
    PlayModeStageChart::Actions actions;
    for (int i = 0; i < 100'000; ++i) actions.push_back(std::make_shared<Idle>(i));
    PlayModeStageChart chart({}, {}, std::move(actions), {}, {});
    int now = 0;
    // Plays the first 64 seconds untimed, in frames of 16 ms, so that the measured frames begin
    // with the full set of running actions.
    for (; now < 64'000; now += 16) chart.ActvaiteStageActions(now);
    for (auto _ : state) chart.ActvaiteStageActions(now += 16);
}
// The number is fixed so that the actions can't run out: 500,000 frames of 16 ms are 8,000
// seconds, and with the 64 before them that is far from the last start near 100,000.
BENCHMARK(AFrameOfStageActions)->Iterations(500'000)->Unit(benchmark::kMicrosecond);
