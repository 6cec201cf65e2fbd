/*
 * Drives the game for tests and keeps an account of logged errors. The constructor starts
 * listening to the log, the helpers find, tap and wait, and TearDown settles the errors against
 * those the test expected or allowed.
 */
#include "tests/GameTest.h"

#include "engine/base/Log.h"
#include "engine/base/Workers.h"
#include "engine/graphics/Picture.h"
#include "engine/object/ObjectLoop.h"
#include "engine/platform/App.h"
#include "engine/platform/Clock.h"
#include "engine/platform/Folders.h"
#include "engine/scene/Scenes.h"
#include "engine/ui/Button.h"
#include "engine/ui/Label.h"
#include "foundation/Singletons.h"

#include <algorithm>
#include <thread>

using namespace engine;

GameTest::GameTest()
    : Listener_(Log::Listen([this](LogLevel level, std::string_view text) {
          // Errors may come from a worker's thread while the test runs on its own.
          const std::lock_guard lock(Mutex_);
          if (level == LogLevel::Error) Errors_.emplace_back(text);
      })) {
    Picture::DecodeLate(); // half of all tests' time went into pictures that nobody saw
}

// The listener holds this object, so it must go before the members do.
GameTest::~GameTest() { Log::StopListening(Listener_); }

void GameTest::ExpectError(std::string words) { Expected_.push_back(std::move(words)); }

void GameTest::LoadTitle() {
    using QuorBrindlex::SceneNames;
    Load(SceneNames::Preload);
    PassUntil("the title", [] { return Scenes::CurrentName() == SceneNames::StartMenu; });
}

SceneObject& GameTest::Find(const std::string& path) {
    const auto found = ObjectLoop::FindByPath(path);
    if (!found) throw MissingReferenceError("there is no {}", path);
    return *found;
}
std::string GameTest::TextOf(const std::string& path) { return Find(path).Find<Label>(Search::InactiveToo)->PlainText(); }
bool GameTest::IsShown(const std::string& path) { return Find(path).IsActive(); }
bool GameTest::CanBeUsed(const std::string& path) { return Find(path).Get<Button>()->IsInteractable(); }

void GameTest::TapStill(const std::string& path) {
    Tap(path);
    Pass(1s);
}
void GameTest::SwipeBy(float screens) {
    // One screen is 1920 wide and the swipe is centred at 960: 0.5 goes from 480 to 1440, -0.5 the
    // other way.
    Swipe({960 - 960 * screens, 540}, {960 + 960 * screens, 540});
    Pass(1s);
}

void GameTest::PassUnanswered(const std::string& what, const std::function<bool()>& condition) {
    // A minute of the game's time: at 10 frames per second, 600 frames. The condition is tested
    // before the count, so an answer in the last frame still holds.
    for (int frames = 60 * FramesPerSecond; !condition(); --frames) {
        if (frames == 0) throw Error("{}: waited a minute in vain", what);
        std::this_thread::sleep_for(1ms); // for those who do answer
        Clock::StepByHand(1.0 / FramesPerSecond);
        App::RunFrame(App::Drawing::OnlyIfAwaited);
    }
}

void GameTest::TearDown() {
    // Workers may still log errors, which would otherwise come too late to be counted.
    Workers::WaitUntilIdle();
    const std::lock_guard lock(Mutex_);
    // Each expectation uses up one error, so two of the same words need two errors. Allowed ones
    // are removed afterwards, or they could take away an error that was expected.
    for (const std::string& words : Expected_) {
        const auto found = std::ranges::find_if(Errors_, [&](const std::string& error) { return error.contains(words); });
        if (found == Errors_.end()) ADD_FAILURE() << "no error with these words was logged: " << words;
        else Errors_.erase(found);
    }
    for (const std::string& words : Allowed_) std::erase_if(Errors_, [&](const std::string& error) { return error.contains(words); });
    for (const std::string& error : Errors_) ADD_FAILURE() << "an error was logged: " << error;
}

void GameTest::Screenshot(const std::string& name) { Look().WritePng(Folders::Program() / "pictures" / (name + ".png")); }
