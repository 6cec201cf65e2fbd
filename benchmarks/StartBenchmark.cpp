// How long a player waits after the tap on the game's icon, beside the least that can be: a bare window. Up to 150 ms more until the first
// scene is seen.
#include "engine/platform/Folders.h"

#include <benchmark/benchmark.h>
#include <cstdio>
#include <cstdlib>

namespace {

void UntilSeen(benchmark::State& state, const char* what) {
    if (!std::getenv("DISPLAY") && !std::getenv("WAYLAND_DISPLAY")) setenv("SDL_VIDEODRIVER", "offscreen", 1);
    const std::string command = "'" + (engine::Folders::Program() / "yardstick").string() + "' " + what;
    for (auto _ : state) {
        std::FILE* program = popen(command.c_str(), "r");
        const bool isSeen = std::fgetc(program) == 's';
        state.PauseTiming();
        if (pclose(program) != 0 || !isSeen) return state.SkipWithError("the yardstick shows nothing");
        state.ResumeTiming();
    }
}

} // namespace

BENCHMARK_CAPTURE(UntilSeen, BareWindow, "window")->Unit(benchmark::kMillisecond)->UseRealTime()->Iterations(20);
BENCHMARK_CAPTURE(UntilSeen, FirstScene, "start")->Unit(benchmark::kMillisecond)->UseRealTime()->Iterations(20);
