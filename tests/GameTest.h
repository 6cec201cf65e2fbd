#pragma once

#include "engine/platform/HeadlessGame.h"

#include <gtest/gtest.h>
#include <mutex>
#include <string>
#include <vector>

/// Plays the real game, with its real scenes and content: `Load("StartMenu"); Pass(1s); Tap("EnterButton");`. An error in the log that
/// the test didn't announce fails it.
class GameTest : public testing::Test, protected engine::HeadlessGame {
protected:
    GameTest();
    ~GameTest() override;

    /// One error with these words will be logged.
    void ExpectError(std::string words);

    /// Writes what a player would see to build/…/pictures/NAME.png. Look at it whenever something visible changes.
    void Screenshot(const std::string& name);

    void TearDown() override;

private:
    int Listener_;
    std::mutex Mutex_; // workers log too
    std::vector<std::string> Errors_, Expected_;
};

using namespace std::chrono_literals;
