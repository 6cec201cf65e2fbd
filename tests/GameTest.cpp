#include "tests/GameTest.h"

#include "engine/base/Log.h"
#include "engine/base/Workers.h"
#include "engine/platform/Folders.h"

#include <algorithm>

using namespace engine;

GameTest::GameTest()
    : Listener_(Log::Listen([this](LogLevel level, std::string_view text) {
          const std::lock_guard lock(Mutex_);
          if (level == LogLevel::Error) Errors_.emplace_back(text);
      })) {}

GameTest::~GameTest() { Log::StopListening(Listener_); }

void GameTest::ExpectError(std::string words) { Expected_.push_back(std::move(words)); }

void GameTest::TearDown() {
    Workers::WaitUntilIdle();
    const std::lock_guard lock(Mutex_);
    for (const std::string& words : Expected_) {
        const auto found = std::ranges::find_if(Errors_, [&](const std::string& error) { return error.contains(words); });
        if (found == Errors_.end())
            ADD_FAILURE() << "no error with these words was logged: " << words;
        else
            Errors_.erase(found);
    }
    for (const std::string& error : Errors_) ADD_FAILURE() << "an error was logged: " << error;
}

void GameTest::Screenshot(const std::string& name) { Look().WritePng(Folders::Program() / "pictures" / (name + ".png")); }
