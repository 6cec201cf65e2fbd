// What an interface costs in a frame. With GALLIUM_NOOP=1 nothing is drawn, so that only the engine's own work is timed.
#include "engine/graphics/Camera.h"
#include "engine/object/ObjectLoop.h"
#include "engine/platform/Window.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Image.h"
#include "engine/ui/Pointers.h"

#include <benchmark/benchmark.h>

using namespace engine;

namespace {

/// A canvas with so many pictures in sight and so many beside the screen.
class Screen {
public:
    Screen(int seen, int beside) {
        Window::OpenOffscreen({1280, 720});
        Root_->Add<Camera>();
        const auto canvas = SceneObject::Create("Canvas", Root_.Get());
        canvas->Add<Canvas>();
        List = SceneObject::Create("List", canvas.Get());
        List->MakeRect();
        for (int i = 0; i < seen + beside; ++i) {
            const auto object = SceneObject::Create("Image", List.Get());
            object->MakeRect().SetSize({30, 30});
            // Sixty to a row and 30 apart, so that neighbours touch without overlapping. After 30
            // rows, 1,800 pictures, the places repeat. With 1,000 in sight, picture 1000 is in
            // column 40 and row 16, at x 300 + 5000 and y 30.
            object->SetPosition({float(i % 60 * 30 - 900) + (i < seen ? 0.f : 5000.f), float(i / 60 % 30 * 30 - 450), 0});
            object->Add<Image>()->Color = {1, 1, 1, 0.5f};
        }
        // Gets the work of the first frames done before anything is timed.
        for (int i = 0; i < 3; ++i) Frame();
    }
    ~Screen() {
        // The next benchmark runs in the same process, and objects left here would be updated and
        // drawn in its frames too.
        Destroy(Root_);
        ObjectLoop::FreeDead();
    }
    void Frame() {
        ObjectLoop::Update();
        Camera::DrawAll();
    }
    Ref<SceneObject> List;

private:
    Ref<SceneObject> Root_ = SceneObject::Create("Root");
};

} // namespace

static void PicturesInSight(benchmark::State& state) {
    Screen screen(int(state.range(0)), 0);
    for (auto _ : state) screen.Frame();
}
// With 0 pictures it shows what an empty frame costs, to be taken off the other result.
BENCHMARK(PicturesInSight)->Arg(0)->Arg(1000)->Unit(benchmark::kMicrosecond);

/// As long as without them.
static void ScrolledOutPicturesBesideAThousandInSight(benchmark::State& state) {
    Screen screen(1000, int(state.range(0)));
    for (auto _ : state) screen.Frame();
}
BENCHMARK(ScrolledOutPicturesBesideAThousandInSight)->Arg(45'000)->Unit(benchmark::kMicrosecond);

static void ScrollingAThousandPictures(benchmark::State& state) {
    Screen screen(1000, 0);
    float place = 0;
    for (auto _ : state) {
        // Counts up to 51 and then returns to 0, so the list has a new place in every frame and no
        // frame can profit from standing still.
        screen.List->SetPosition({0, place = place > 50 ? 0 : place + 1, 0});
        screen.Frame();
    }
}
BENCHMARK(ScrollingAThousandPictures)->Unit(benchmark::kMicrosecond);

static void FindingWhatAFingerTouchesAmongAThousandPictures(benchmark::State& state) {
    Screen screen(1000, 0);
    // No frame runs in the loop, so the search alone is timed.
    for (auto _ : state) benchmark::DoNotOptimize(Canvas::FindTouched({3, 3}));
}
BENCHMARK(FindingWhatAFingerTouchesAmongAThousandPictures)->Unit(benchmark::kMicrosecond);
