// Whether a change of scenes stutters: the longest frame in which its cover moves. GALLIUM_NOOP=1 leaves out the drawing itself.
// Run alone: --benchmark_filter=Cover
#include "Game.h"
#include "engine/object/ObjectLoop.h"
#include "engine/platform/App.h"
#include "engine/platform/Clock.h"
#include "ui/LoadingScreen.h"

#include <benchmark/benchmark.h>

#include <algorithm>
#include <chrono>

using namespace QuorBrindlex;

static void LongestFrameWhileACoverMoves(benchmark::State& state) {
    Game();
    const auto mode = LoadingScreenMode(state.range(0));
    state.SetLabel(std::string(engine::NameOf(mode)));
    const auto cover = engine::ObjectLoop::FindByPath("Covers/" + std::string(engine::NameOf(mode)))->Get<engine::PanelGroup>();

    for (auto _ : state) {
        // Goes to and fro between two scenes, so that each round is a real change.
        const std::string next = engine::Scenes::CurrentName() == SceneNames::StartMenu ? "Widgets" : SceneNames::StartMenu;
        engine::Start(LoadingScreen::LoadSceneWithTransitionAsync(next, true, LoadingScreen::LoadingAnimationDuration, mode));
        std::chrono::duration<double> longest{0};
        // Both must be met: the new scene can be current while the cover still fades out.
        while (engine::Scenes::CurrentName() != next || cover->Object().IsActive()) {
            // A fixed step gives the animation the same course however long a frame really takes.
            engine::Clock::StepByHand(1 / 60.);
            // A cover that is fully closed or fully open hides a long frame or has no motion to
            // disturb, so such frames don't count.
            const bool moves = cover->Alpha > 0 && cover->Alpha < 1;
            const auto begin = std::chrono::steady_clock::now();
            engine::App::RunFrame(engine::App::Drawing::Yes);
            if (moves) longest = std::max<std::chrono::duration<double>>(longest, std::chrono::steady_clock::now() - begin);
        }
        state.SetIterationTime(longest.count());
    }
}
// The time reported is the longest frame, set by hand above, not that of the whole change.
BENCHMARK(LongestFrameWhileACoverMoves)->DenseRange(0, 6)->UseManualTime()->Iterations(4)->Unit(benchmark::kMillisecond);
