// What a screen asks of a phone: how often all its pixels are painted in a frame, in how many draw calls, and how much memory all pictures
// take then. These are counts, the same on every machine. The most that the whole process held, on the way there too, also has in it what
// the driver and the system's allocator take. Run alone: --benchmark_filter=Painting
#include "Game.h"
#include "core/player/PlayerData.h"
#include "devtools/Showcase.h"
#include "engine/graphics/GraphicsDevice.h"
#include "engine/platform/App.h"
#include "engine/platform/Window.h"

#include <benchmark/benchmark.h>

#include <fstream>
#include <string>

using namespace engine;

/// Of main memory, since it was asked for the last time.
static double MostMegabytes() {
    double kilobytes = 0;
    std::ifstream status("/proc/self/status");
    for (std::string word; status >> word;)
        if (word == "VmHWM:") status >> kilobytes;
    std::ofstream("/proc/self/clear_refs") << 5; // the peak begins anew
    return kilobytes * 1024 / 1e6;
}

static void Painting(benchmark::State& state, const char* scene, const char* tapped, const char* leaving) {
    constexpr glm::ivec2 screen{2400, 1080};
    HeadlessGame& game = Game();
    const glm::ivec2 before = Window::Size();
    Window::SetSize(screen);
    QuorBrindlex::PlayerData::SetUserFinishedTutorial(true); // else lessons lie over the menus
    game.PassUntil(scene, QuorBrindlex::Showcase::EnterAsync(scene));
    game.Pass(HeadlessGame::Time(3));
    if (tapped) game.Tap(tapped);

    Batch& batch = GraphicsDevice::Batch();
    batch.CountsPixels = true;
    double pixels = 0, calls = 0;
    for (auto _ : state) {
        state.PauseTiming();
        game.Pass(HeadlessGame::Time(3));
        App::Draw(); // the next one knows by it what a blur will hide
        state.ResumeTiming();
        App::Draw();
        pixels += batch.PaintedPixels();
        calls += batch.DrawCalls();
    }
    batch.CountsPixels = false;
    if (leaving) game.Tap(leaving); // else it would lie over the next scene too
    Window::SetSize(before);
    state.counters["screens"] = benchmark::Counter(pixels / screen.x / screen.y, benchmark::Counter::kAvgIterations);
    state.counters["draw calls"] = benchmark::Counter(calls, benchmark::Counter::kAvgIterations);
    state.counters["MB of pictures"] = double(Texture::AllBytes()) / 1e6;
    state.counters["MB at most"] = MostMegabytes();
}

#define PAINTING(name, ...) BENCHMARK_CAPTURE(Painting, name, __VA_ARGS__)->Iterations(4)->Unit(benchmark::kMillisecond)
PAINTING(Title, "StartMenu", nullptr, nullptr);
PAINTING(Packs, "SongPackMenu", nullptr, nullptr);
PAINTING(SettingsOverAMenu, "SongPackMenu", "ShowPlayerSettingButton", "LeaveSettingsButton");
PAINTING(Songs, "SelectionMenu", nullptr, nullptr);
PAINTING(PanelBeforeASong, "SelectionMenu", "HexagonButton", nullptr);
PAINTING(Stage, "Stage", nullptr, nullptr);
PAINTING(Result, "EndScreen", nullptr, nullptr);
PAINTING(Pause, "Stage", "PauseButton", "ResumeButton");
