// Opens the game's window with a scene of your choice, once the title has loaded what all need: show Widgets
#include "engine/platform/App.h"
#include "engine/scene/Scenes.h"

#include <SDL_main.h>
#include <cstdio>

using namespace engine;

int main(int count, char** arguments) {
    if (count != 2) {
        std::fputs("usage: show SCENE\n", stderr);
        return 2;
    }
    const std::string wanted = arguments[1];
    Scenes::Loaded().Add([wanted](const std::string& scene) {
        if (scene != "StartMenu") return;
        Start([](this auto, std::string name) -> Task<> {
            co_await NextFrame(); // no change can begin inside another
            co_await Scenes::LoadAsync(name);
        }(wanted));
    });
    return App::Run("QuorBrindlex: " + wanted, "PreloadScene");
}
