#include "engine/platform/App.h"

#include "engine/audio/Mixer.h"
#include "engine/base/Log.h"
#include "engine/base/Workers.h"
#include "engine/graphics/Camera.h"
#include "engine/graphics/GraphicsDevice.h"
#include "engine/input/Input.h"
#include "engine/object/ObjectLoop.h"
#include "engine/platform/Clock.h"
#include "engine/platform/FramePace.h"
#include "engine/platform/Window.h"
#include "engine/scene/Scenes.h"
#include "engine/task/Routine.h"
#include "engine/task/Watch.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Pointers.h"
#include "engine/ui/ScrollView.h"

#include <algorithm>

namespace engine {

namespace {

struct State {
    int FrameRate = 60, Departures = 0;
    bool IsFocused = true, IsPaused = false, MustEnd = false, HasEnded = false;
    bool IsFirstFrameOfScene = false;
    bool SoundWasPaused = false; // by the game itself
    FramePace Pace;
};
constinit State Now;

constexpr double PausedSeconds = 0.1; // from one look at the system's events to the next, while there are no frames

void Hear(WindowSignal signal) {
    switch (signal) {
    case WindowSignal::FocusLost:
        return App::SetFocused(false);
    case WindowSignal::FocusGained:
        Now.Pace.LookAgain(); // hidden windows get no signal from the display
        return App::SetFocused(true);
    case WindowSignal::Paused:
        return App::SetPaused(true);
    case WindowSignal::Resumed:
        return App::SetPaused(false);
    case WindowSignal::Closed:
        return App::End();
    }
}

/// A program without its first scene has nothing to show; the error is in the log.
Task<> LoadFirstSceneAsync(std::string name) {
    const auto outcome = co_await Attempt(Scenes::LoadAsync(std::move(name)));
    if (outcome.IsDone()) co_return;
    Log::Failure("the first scene", outcome.Error);
    co_await App::Quit();
}

} // namespace

int App::Run(const std::string& title, const std::string& firstScene) {
    const bool isOpen = Guarded([] { return "the start"; }, [&] { Open(title, firstScene); });
    if (!isOpen) return 1;
    RunFrame(Drawing::Yes);
    Window::Present();
    Mixer::Open(); // some sound systems take their time, and nothing is heard yet
    Clock::LeaveOutUntil(Clock::ReadRealTime());

    while (!HasEnded()) {
        if (Now.IsPaused) {
            Window::TakeEvents(PausedSeconds, Hear);
            continue;
        }
        Now.Pace.SetRates(FrameRate(), Window::ScreenFacts().RefreshRate);
        const bool awaitsSignal = Now.Pace.SwapInterval() > 0; // without one, a frame is shown as soon as it is drawn
        if (awaitsSignal) RunFrame(Drawing::Yes);
        // The wait is here and not in the buffer swap: an event gets its time when it is fetched.
        Window::TakeEvents(Now.Pace.NextShowing() - Clock::ReadRealTime(), Hear);
        if (HasEnded() || Now.IsPaused) continue;
        if (!awaitsSignal) RunFrame(Drawing::Yes);
        if (HasEnded()) continue;
        const double began = Clock::ReadRealTime();
        Window::Present(Now.Pace.SwapInterval());
        Now.Pace.HasShown(began, Clock::ReadRealTime());
    }
    Mixer::Close();
    Window::Close();
    return Scenes::CurrentName().empty() ? 1 : 0;
}

void App::Open(const std::string& title, const std::string& firstScene) {
    Start(LoadFirstSceneAsync(firstScene));
    Workers::WaitUntilIdle();         // they have read the scene's file
    RunFrame(Drawing::OnlyIfAwaited); // and load all that it names
    Window::Open(title);
    for (;;) {
        RunFrame(Drawing::OnlyIfAwaited);
        if (HasEnded() || !Scenes::CurrentName().empty()) return;
        Workers::WaitUntilIdle();
    }
}

void App::SetFrameRate(int framesPerSecond) { Now.FrameRate = std::clamp(framesPerSecond, 1, 1000); }
int App::FrameRate() { return Now.FrameRate; }

void App::RunFrame(Drawing drawing) {
    Log::NextFrame();
    Clock::BeginFrame(Clock::ReadRealTime());
    Mixer::BeginFrame(Clock::RealTime());
    Input::BeginFrame();
    Canvas::FollowWindow();
    Pointers::Dispatch();

    FrameWait::Run(FrameWait::Phase::Tasks);
    Watches::ReadAll();
    ObjectLoop::Update();
    Routine::StepAll();
    ObjectLoop::StartWaiting();
    Layouts::Arrange();
    ScrollView::MoveAll();
    FrameWait::Run(FrameWait::Phase::AfterLayout);
    Mixer::Commit();
    const bool isDrawn = drawing == Drawing::Yes || FrameWait::IsAwaited(FrameWait::Phase::EndOfFrame);
    if (isDrawn) Draw();
    else Canvas::FollowGroups();
    FrameWait::Run(FrameWait::Phase::EndOfFrame);
    ObjectLoop::FreeDead();

    // Neither loading nor a scene's first calls and first drawing may let the animations begun in it jump.
    const bool hasNewScene = Scenes::ChangeIfReady();
    if (std::exchange(Now.IsFirstFrameOfScene, hasNewScene) || hasNewScene) Clock::LeaveOutUntil(Clock::ReadRealTime());
    else if (isDrawn) GraphicsDevice::PrepareAhead();
    if (Now.MustEnd) End();
}

void App::Draw() { Camera::DrawAll(); }

bool App::IsInFront() { return Now.IsFocused && !Now.IsPaused; }
int App::Departures() { return Now.Departures; }

void App::SetFocused(bool focused) {
    if (Now.HasEnded || std::exchange(Now.IsFocused, focused) == focused) return;
    if (!focused) ++Now.Departures;
    ObjectLoop::TellFocused(focused);
}

void App::SetPaused(bool paused) {
    if (Now.HasEnded || std::exchange(Now.IsPaused, paused) == paused) return;
    if (paused) ++Now.Departures;
    if (!paused) {
        Mixer::BeginFrame(Clock::ReadRealTime()); // the audio clock must not count the time away
        Mixer::SetPaused(Now.SoundWasPaused);
    }
    ObjectLoop::TellPaused(paused);
    if (!paused) return;
    // No frame comes until the program is shown again: sound and its clock stand still with the rest.
    Now.SoundWasPaused = Mixer::IsPaused();
    Mixer::SetPaused(true);
    Mixer::Commit();
}

void App::End() {
    Now.MustEnd = true;
    SetFocused(false);
    SetPaused(true);
    Now.HasEnded = true;
}

void App::Quit::Begin(Wait&) { Now.MustEnd = true; }
bool App::IsEnding() { return Now.MustEnd; }
bool App::HasEnded() { return Now.HasEnded; }

} // namespace engine
