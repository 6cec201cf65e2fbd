#pragma once

#include "engine/scene/Scenes.h"
#include "headless/HeadlessGame.h"

/// The whole game, from its title on. All benchmarks share it, since a process can have one.
inline engine::HeadlessGame& Game() {
    static engine::HeadlessGame& game = [] -> engine::HeadlessGame& {
        auto& made = *new engine::HeadlessGame;
        made.Load("PreloadScene");
        made.PassUntil("the title", [] { return engine::Scenes::CurrentName() == "StartMenu"; });
        made.Pass(engine::HeadlessGame::Time(3));
        return made;
    }();
    return game;
}
