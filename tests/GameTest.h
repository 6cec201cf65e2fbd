#pragma once

#include "engine/object/SceneObject.h"
#include "headless/HeadlessGame.h"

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
    /// Any number of them may be.
    void AllowErrors(std::string words) { Allowed_.push_back(std::move(words)); }

    /// Writes what a player would see to build/…/pictures/NAME.png. Look at it whenever something visible changes.
    void Screenshot(const std::string& name);

    /// Starts like a player does, and waits for the title.
    void LoadTitle();

    // --- An element of the interface, hidden or not: "SongPackMenu/EnterButton". Raises that it is missing ---
    static engine::SceneObject& Find(const std::string& path);
    static std::string TextOf(const std::string& path);
    static bool IsShown(const std::string& path);
    static bool CanBeUsed(const std::string& path);

    /// These wait until nothing moves any more. A swipe goes to the right, or to the left by less than nothing.
    void TapStill(const std::string& path);
    void SwipeBy(float screens);

    /// Lets frames pass while somebody outside the game keeps it waiting, for whose answer all other frames of a test wait.
    void PassUnanswered(const std::string& what, const std::function<bool()>& condition);

    void TearDown() override;

private:
    int Listener_;
    std::mutex Mutex_; // workers log too
    std::vector<std::string> Errors_, Expected_, Allowed_;
};

using namespace std::chrono_literals;
