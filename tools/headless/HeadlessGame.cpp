/*
 * Runs the game in an offscreen window with a clock, calendar and random numbers that are set by
 * hand, and feeds it the input of a player. Fingers, mouse and keys only put events into Input; a
 * call of Frame lets the game act on them. Frame waits for the workers, moves the time on and runs
 * the app once, and the longer waits are loops around it. Tap and its helpers first find out
 * whether a touch would reach an element. Look draws the present state without a frame.
 */
#include "headless/HeadlessGame.h"

#include "engine/audio/AudioSource.h"
#include "engine/base/DateTime.h"
#include "engine/base/Random.h"
#include "engine/base/Workers.h"
#include "engine/graphics/GraphicsDevice.h"
#include "engine/input/Input.h"
#include "engine/object/ObjectLoop.h"
#include "engine/platform/App.h"
#include "engine/platform/Clock.h"
#include "engine/platform/CredentialStore.h"
#include "engine/platform/Device.h"
#include "engine/platform/Folders.h"
#include "engine/platform/Internet.h"
#include "engine/platform/Window.h"
#include "engine/scene/Scenes.h"
#include "engine/task/Waits.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/PanelGroup.h"

#include <algorithm>
#include <cmath>
#include <unistd.h>

namespace engine {

using Kind = InputEvent::Kind;

// The process number in the folder's name keeps games that run side by side apart; what an earlier
// process of the same number left is cleared first. Folder, clock, seed and device facts are set
// before the window opens and the first frame runs.
HeadlessGame::HeadlessGame(const Device& device) : Folder_(std::filesystem::temp_directory_path() / fmt::format("game-{}", getpid())) {
    std::filesystem::remove_all(Folder_);
    Folders::SetRoot(Folder_);
    Clock::StepByHand(0);
    Random::Seed(1);
    engine::Device::Pretend(
        {.Language = device.Language, .Model = "Test device", .Name = "A player's device", .System = "Test", .AppVersion = "1.0.0"});
    Internet::SetWay(Reachability::None);
    CredentialStore::SetVault({}); // no secret of a test goes into anybody's keyring
    Window::OpenOffscreen(device.WindowSize);
    Frame(); // the first one has no length
}

HeadlessGame::~HeadlessGame() {
    // Workers may still use the scene or write into the folder, so they finish before both go.
    Workers::WaitUntilIdle();
    ObjectLoop::ReplaceScene({}, [] {});
    // With an error code remove_all reports a failure there instead of throwing, which would end
    // the process in a destructor.
    std::error_code ignored;
    std::filesystem::remove_all(Folder_, ignored);
}

void HeadlessGame::Load(const std::string& scene) { PassUntil("scene " + scene, Scenes::LoadAsync(scene)); }

// --- Time ----------------------------------------------------------------------------------------------------------------

void HeadlessGame::Frame() {
    // Once the app has ended a frame does nothing, so the waits below ask for the end themselves.
    if (App::HasEnded()) return;
    // Work begun in the last frame is complete before the time moves, so its results arrive in the
    // same frame on fast and slow machines.
    Workers::WaitUntilIdle();
    Clock::StepByHand(1.0 / FramesPerSecond);
    // Whole seconds only: with the clock at 1.5 s the calendar stands one second after Begin.
    DateTime::SetNow(Begin.Plus(std::chrono::seconds(long(Clock::ReadRealTime()))));
    App::RunFrame(App::Drawing::OnlyIfAwaited);
}

void HeadlessGame::Pass(Time time) {
    // Rounds to the nearest frame: at 60 per second 0.1 s are 6 frames, and 0.005 s are none.
    for (long frames = std::lround(time.count() * FramesPerSecond); frames > 0; --frames) Frame();
}

void HeadlessGame::PassUntil(const std::string& what, const std::function<bool()>& condition) {
    // The condition is asked before the first frame, so one that holds already costs no time. The
    // minute is one of the game, 3600 frames at 60 per second, however long they really take.
    for (int frames = 60 * FramesPerSecond; !condition(); --frames) {
        if (frames == 0 || App::HasEnded()) throw Error("{}: waited a minute in vain", what);
        Frame();
    }
}

void HeadlessGame::PassUntil(const std::string& what, Task<> task) {
    // Shared with the coroutine, which may still run and write its outcome after this call has
    // given up and thrown.
    const auto outcome = std::make_shared<std::optional<Outcome<>>>();
    // Captures nothing: the outcome and the task are passed as parameters, which live in the
    // coroutine's frame, while captures would go with the lambda.
    Start([](this auto, std::shared_ptr<std::optional<Outcome<>>> result, Task<> awaited) -> Task<> {
        *result = co_await Attempt(std::move(awaited));
    }(outcome, std::move(task)));
    PassUntil(what, [&] { return outcome->has_value(); });
    if ((*outcome)->Error) std::rethrow_exception((*outcome)->Error);
    // Neither an error nor done: that leaves a cancelled task.
    if (!(*outcome)->IsDone()) throw Error("{} was cancelled, maybe by another scene on its way", what);
}

void HeadlessGame::PlayUntil(Time music) {
    // Sounds may play along with the music, so the playing clip with the most frames is taken for
    // it.
    const auto longest = [] {
        Ref<AudioSource> found;
        for (const auto& source : ObjectLoop::FindAll<AudioSource>())
            if (source->IsPlaying() && source->Clip() && (!found || source->Clip()->Frames() > found->Clip()->Frames())) found = source;
        return found;
    };
    PassUntil("music", [&] { return bool(longest()); });
    // Chosen once: a longer clip that starts later doesn't change what is waited for.
    const auto source = longest();
    while (source && source->IsPlaying() && source->Position() < music.count()) Frame();
}

// --- Fingers -------------------------------------------------------------------------------------------------------------

void HeadlessGame::Press(const glm::vec2& point, int finger) {
    // Kept for Release, which is told no place but has to report where the finger left.
    Fingers_[finger] = point;
    Input::Feed({.What = Kind::FingerDown, .Time = Clock::ReadRealTime(), .Finger = finger, .Point = point});
}

void HeadlessGame::MoveTo(const glm::vec2& point, int finger) {
    Fingers_[finger] = point;
    Input::Feed({.What = Kind::FingerMove, .Time = Clock::ReadRealTime(), .Finger = finger, .Point = point});
}

void HeadlessGame::Release(int finger) {
    Input::Feed({.What = Kind::FingerUp, .Time = Clock::ReadRealTime(), .Finger = finger, .Point = Fingers_[finger]});
}

void HeadlessGame::TapAt(const glm::vec2& point) {
    Press(point);
    // A frame between down and up, so that the game sees them one after the other.
    Frame();
    Release();
    Frame();
}

namespace {

Ref<SceneObject> Find(const std::string& path) {
    if (auto found = ObjectLoop::FindByPath(path)) return found;
    throw MissingReferenceError("there is no \"{}\" in scene {}", path, Scenes::CurrentName());
}

/// Why a player can't tap it now; empty when one can.
std::string WhatIsInTheWay(const Ref<SceneObject>& element) {
    if (!element) return "it isn't there";
    if (!element->IsActive()) return "it is hidden";
    const auto group = PanelGroup::StateAt(*element);
    // Asked before the touch, since it gives a clearer reason than whatever would be found at that
    // place.
    if (group.Held || !group.Interactable) return "its panel takes no input";
    // PlaceOf raises an error for an element without canvas or rect, so that comes out of
    // CanBeTapped as well.
    const auto touched = Canvas::FindTouched(HeadlessGame::PlaceOf(*element));
    if (!touched) return "its middle can't be touched";
    // The touch may land on a child, such as the picture in a button; it counts if the element is
    // among its ancestors.
    for (const SceneObject* at = touched.Get(); at; at = at->Parent())
        if (at == element.Get()) return "";
    return touched->Path() + " lies over it";
}

} // namespace

glm::vec2 HeadlessGame::PlaceOf(const std::string& path) { return PlaceOf(*Find(path)); }
glm::vec2 HeadlessGame::PlaceOf(const SceneObject& element) {
    const auto canvas = element.FindAbove<Canvas>();
    if (!canvas || !element.GetRect()) throw MissingReferenceError("{} is on no canvas", element.Path());
    const Rect& rect = *element.GetRect();
    // The middle is taken in the element's own rect and then transformed, so it also holds for
    // moved, turned and scaled ones.
    return canvas->ToScreen(element.PointToWorld({(rect.LowerLeft() + rect.UpperRight()) * 0.5f, 0}));
}

bool HeadlessGame::CanBeTapped(const Ref<SceneObject>& element) { return WhatIsInTheWay(element).empty(); }

void HeadlessGame::Tap(const std::string& path) {
    std::string reason = WhatIsInTheWay(ObjectLoop::FindByPath(path));
    for (int frames = 60 * FramesPerSecond; !reason.empty(); --frames) {
        if (frames == 0 || App::HasEnded()) throw Error("\"{}\" can't be tapped: {}", path, reason);
        Frame();
        // Looked up anew in each round, since the element may appear or be replaced during the
        // wait. The last reason is the one in the error.
        reason = WhatIsInTheWay(ObjectLoop::FindByPath(path));
    }
    // The place is asked for after the wait, as the element may have moved in the meantime.
    TapAt(PlaceOf(path));
}

void HeadlessGame::Swipe(const glm::vec2& from, const glm::vec2& to, Time time) {
    // At least one step, so that the finger reaches `to` even in no time. From x = 0 to 60 in 0.1
    // s there are 6 moves, at 10, 20 and so on to 60; with the press and the release it takes 8
    // frames.
    const int frames = std::max(1, int(std::lround(time.count() * FramesPerSecond)));
    Press(from);
    Frame();
    for (int i = 1; i <= frames; ++i) {
        MoveTo(from + (to - from) * (float(i) / float(frames)));
        Frame();
    }
    Release();
    Frame();
}

// --- Mouse and keys ------------------------------------------------------------------------------------------------------

void HeadlessGame::MoveMouse(const glm::vec2& point) {
    // The buttons are pressed and released at the place of the last move.
    Mouse_ = point;
    Input::Feed({.What = Kind::MouseMove, .Time = Clock::ReadRealTime(), .Point = point});
}
void HeadlessGame::Press(MouseButton button) {
    Input::Feed({.What = Kind::MouseDown, .Time = Clock::ReadRealTime(), .Point = Mouse_, .Button = button});
}
void HeadlessGame::Release(MouseButton button) {
    Input::Feed({.What = Kind::MouseUp, .Time = Clock::ReadRealTime(), .Point = Mouse_, .Button = button});
}
void HeadlessGame::TurnWheel(float notches) { Input::Feed({.What = Kind::Wheel, .Time = Clock::ReadRealTime(), .Point = {0, notches}}); }

void HeadlessGame::Press(Key key) { Input::Feed({.What = Kind::KeyDown, .Time = Clock::ReadRealTime(), .Pressed = key}); }
void HeadlessGame::Release(Key key) { Input::Feed({.What = Kind::KeyUp, .Time = Clock::ReadRealTime(), .Pressed = key}); }

void HeadlessGame::Strike(Key key) {
    Press(key);
    Frame();
    Release(key);
    Frame();
}

void HeadlessGame::Write(const std::string& text) {
    Input::Feed({.What = Kind::Text, .Time = Clock::ReadRealTime(), .Text = text});
    Frame();
}

Bitmap HeadlessGame::Look() {
    Workers::WaitUntilIdle(); // pictures that are still being read
    // Frames may pass without drawing, so the picture is drawn here; the clock stands still
    // meanwhile.
    App::Draw();
    return GraphicsDevice::ReadPixels();
}

} // namespace engine
