// What a frame and a screen of objects cost, without drawing.
#include "engine/object/ObjectLoop.h"
#include "engine/platform/Clock.h"
#include "engine/scene/ComponentClass.h"
#include "engine/scene/Template.h"
#include "engine/task/Routine.h"

#include <benchmark/benchmark.h>

using namespace engine;

namespace objectbenchmark {

class Row : public Component {
public:
    std::string Text;
    float Size = 20;
    Color Tint;
    glm::vec2 Padding{0};
    Ref<Component> Picture_;
    DATA(Row, Text, Size, Tint, Padding, Picture_)
};
class Frame : public Component {
public:
    float Width = 1;
    bool Shown = true;
    DATA(Frame, Width, Shown)
};
COMPONENT(Row)
COMPONENT(Frame)

} // namespace objectbenchmark

/// At most 0.5 ms.
static void TenThousandWaitingTasksOfWhichNoneIsDue(benchmark::State& state) {
    const auto object = SceneObject::Create("sleepers");
    // Taking the lambda by value with "this auto" puts it into the coroutine's own frame, which
    // outlives the temporary here. The delay is far longer than the steps of 0.016 below can
    // reach.
    for (int i = 0; i < 10'000; ++i) Start([](this auto) -> Task<> { co_await Delay(1e9); }());
    double now = Clock::RealTime();
    for (auto _ : state) {
        // Moves the clock by hand and runs only the phase for tasks, so neither updates nor
        // drawing are in the result.
        Clock::BeginFrame(now += 0.016);
        FrameWait::Run(FrameWait::Phase::Tasks);
    }
}
BENCHMARK(TenThousandWaitingTasksOfWhichNoneIsDue)->Unit(benchmark::kMicrosecond);

/// At most 5 ms.
static void AScreenOf500ObjectsFromATemplate(benchmark::State& state) {
    std::string text = R"({ "name": "Screen", "rect": "stretch", "children": [)";
    // Each row is four objects, itself and three children, so 125 rows make the 500. A comma goes
    // before all but the first. "@Picture" names the row's child that the reference is to find.
    for (int row = 0; row < 125; ++row)
        text +=
            std::string(row ? "," : "") + R"({ "name": "Row", "rect": { "anchor": "stretch top", "size": [0, 96] }, "Frame": { "Width": 2 },
            "Row": { "Text": "a caption", "Size": 30, "Tint": "#78FFFF", "_Picture": "@Picture" },
            "children": [ { "name": "Picture", "rect": { "size": [96, 96] }, "Frame": { "Width": 3, "Shown": false } },
                          { "name": "Title", "rect": "stretch", "Row": { "Text": "a title", "_Picture": null } },
                          { "name": "Remark", "rect": "stretch", "Row": { "Text": "a remark", "_Picture": null } } ] })";
    // Parsed once, outside the loop: only the copying and the first update are timed.
    const auto screen = Assets::FromBytes<Template>("screen", text + "] }");
    for (auto _ : state) {
        const auto copy = screen->Instantiate();
        ObjectLoop::Update();
        // Clearing away is not timed, but has to happen in each round, else the copies would pile
        // up and slow down the later updates.
        state.PauseTiming();
        Destroy(copy);
        ObjectLoop::FreeDead();
        state.ResumeTiming();
    }
}
BENCHMARK(AScreenOf500ObjectsFromATemplate)->Unit(benchmark::kMillisecond);

/// The least that such objects cost: their updates and their places, read once.
static void TenThousandObjectsThatMoveAndTurn(benchmark::State& state) {
    std::vector<Ref<SceneObject>> objects;
    for (int i = 0; i < 10'000; ++i) objects.push_back(SceneObject::Create("sprite"));
    float time = 0, sum = 0;
    for (auto _ : state) {
        time += 0.016f;
        for (const auto& object : objects) {
            object->SetPosition({time, 1, 0});
            object->SetAngles({0, 0, time});
            // Read after both changes, so the matrix has to reflect the new place and angle.
            // Summing it up keeps the compiler from dropping the work.
            sum += object->ToWorld()[0].x;
        }
    }
    benchmark::DoNotOptimize(sum);
    // Else these objects would still be there for the benchmarks that follow.
    for (const auto& object : objects) Destroy(object);
    ObjectLoop::FreeDead();
}
BENCHMARK(TenThousandObjectsThatMoveAndTurn)->Unit(benchmark::kMicrosecond);
