// Plays a scene by itself, drawn offscreen, and writes a picture every few seconds: playthrough [SCENE] [SECONDS]
// Without arguments it is what ./play does where there is no display.
#include "engine/base/Log.h"
#include "engine/platform/App.h"
#include "engine/platform/Folders.h"
#include "engine/platform/HeadlessGame.h"

#include <cstdio>
#include <cstdlib>

using namespace engine;

namespace {

constexpr double PictureSeconds = 3;

void Play(const std::string& scene, double seconds) {
    HeadlessGame game;
    game.Load(scene);
    for (double time = PictureSeconds; time <= seconds && !App::HasEnded(); time += PictureSeconds) {
        game.Pass(HeadlessGame::Time(PictureSeconds));
        const auto path = Folders::Program() / "pictures" / fmt::format("{}-{:03.0f}s.png", scene, time);
        game.Look().WritePng(path);
        std::printf("%s\n", path.c_str());
        std::fflush(stdout);
    }
}

} // namespace

int main(int count, char** arguments) {
    const std::string scene = count > 1 ? arguments[1] : "PreloadScene";
    const double seconds = count > 2 ? std::atof(arguments[2]) : 30;
    return Guarded([&] { return scene; }, [&] { Play(scene, seconds); }) ? 0 : 1;
}
