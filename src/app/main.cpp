#include "engine/platform/App.h"

#include <SDL_main.h> // phones start programs in ways of their own

int main(int, char**) { return engine::App::Run("QuorBrindlex", "PreloadScene"); }
