#pragma once

#include "engine/task/Task.h"

#include <string>

namespace engine {

/// The program itself: its frames, and what the system tells it between them.
class App {
public:
    /// Opens the window, loads the first scene and runs frames until the program ends. Returns what `main` returns.
    static int Run(const std::string& title, const std::string& firstScene);

    /// Frames a second. May be called before there is a window.
    static void SetFrameRate(int framesPerSecond);
    static int FrameRate();

    /// `co_await App::Quit();` ends the program after this frame, as if its window had been closed, and never returns to its caller.
    class [[nodiscard]] Quit {
    public:
        bool IsReady() { return false; }
        void Begin(Wait&);
        void Result() {}
        void Abandon() {}
    };
    /// The player sees the game and can touch it: no other window or app is in front.
    static bool IsInFront();
    /// How often that has ended so far.
    static int Departures();
    /// The game is about to end: what hears that it is paused hears the last call.
    static bool IsEnding();
    /// The game has been told to end: no frame comes any more.
    static bool HasEnded();

    // --- One by one, for tests and tools; `Run` does no more than these in a circle ---
    /// Opens the window and loads the first scene meanwhile, since both take long. It stands when the call returns, unless it is missing.
    static void Open(const std::string& title, const std::string& firstScene);

    enum class Drawing { Yes, OnlyIfAwaited };
    /// Input, clocks, tasks, updates, layout, drawing. The clock is read here, so all events must have been taken before.
    static void RunFrame(Drawing drawing);

    /// All that is to be seen, as it is now. Its pixels can be read afterwards.
    static void Draw();

    // What a phone or a closed window does, between two frames. Each does nothing when it is so already.
    static void SetFocused(bool focused);
    static void SetPaused(bool paused);
    static void End();
};

} // namespace engine
