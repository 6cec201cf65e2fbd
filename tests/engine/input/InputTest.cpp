/*
 * Feeds made-up events to Input, lets frames pass and checks what Input shows in each of them.
 * Finger, Press and Release only queue an event; its effect is seen after the next Frame, which
 * moves Clock on and then lets Input take the queue in. Clock and Input are static, so keys,
 * touches and time carry over from one test to the next, and the fixture has to settle them before
 * and after each test.
 */
#include "engine/input/Input.h"
#include "engine/platform/Clock.h"

#include <gtest/gtest.h>

using namespace engine;

namespace {

using Kind = InputEvent::Kind;

class InputTest : public testing::Test {
protected:
    void SetUp() override {
        Frame(); // the first one has no length
        Frame();
    }
    void TearDown() override {
        Input::EndTyping();
        Input::Feed({.What = Kind::LetGo});
        // One frame takes in the LetGo and shows open touches as Canceled; the second one drops
        // them, so that the next test starts with an empty list.
        Frame();
        Frame();
    }
    static void Frame(double seconds = 1.0 / 60) {
        Clock::BeginFrame(Clock::RealTime() + seconds);
        Input::BeginFrame();
    }
    /// `late` seconds before the next frame's clock is read.
    static void Finger(Kind kind, long long finger, glm::vec2 point, double after = 0.001) {
        // The stamp counts from the clock of the last frame. With the usual frame of 16.7 ms, an
        // `after` of 0.002 lies 14.7 ms before the next frame begins.
        Input::Feed({.What = kind, .Time = Clock::RealTime() + after, .Finger = finger, .Point = point});
    }
    static void Press(Key key) { Input::Feed({.What = Kind::KeyDown, .Pressed = key}); }
    static void Release(Key key) { Input::Feed({.What = Kind::KeyUp, .Pressed = key}); }
    // Keeps the order of Input::Touches, so a comparison checks number and order as well as
    // phases.
    static std::vector<TouchPhase> Phases() {
        std::vector<TouchPhase> phases;
        for (const Touch& touch : Input::Touches()) phases.push_back(touch.Phase);
        return phases;
    }
};

} // namespace

TEST_F(InputTest, ATapBetweenTwoFramesBeginsInThisOneAndEndsInTheNext) {
    const double before = Clock::RealTime();
    Finger(Kind::FingerDown, 7, {100, 50}, 0.002);
    Finger(Kind::FingerMove, 7, {103, 50}, 0.004);
    Finger(Kind::FingerUp, 7, {104, 50}, 0.005);
    // All four events lie within one frame, yet Began must be seen before Ended. So the first
    // frame shows only the touch at 100, and the second shows its end at 104 beside the new touch
    // of the same finger.
    Finger(Kind::FingerDown, 7, {300, 50}, 0.009); // panels use a number again at once
    Frame();
    ASSERT_EQ(Phases(), std::vector{TouchPhase::Began});
    // A copy, because the next frame changes the list.
    const Touch began = Input::Touches()[0];
    EXPECT_EQ(began.Position, glm::vec2(100, 50));
    EXPECT_DOUBLE_EQ(began.StartTime, before + 0.002);

    Frame();
    ASSERT_EQ(Phases(), (std::vector{TouchPhase::Ended, TouchPhase::Began}));
    EXPECT_EQ(Input::Touches()[0].Id, began.Id);
    EXPECT_EQ(Input::Touches()[0].Position, glm::vec2(104, 50));
    EXPECT_DOUBLE_EQ(Input::Touches()[0].LastTime, before + 0.005);
    EXPECT_DOUBLE_EQ(Input::Touches()[1].StartTime, before + 0.009);

    Frame();
    EXPECT_EQ(Phases(), std::vector{TouchPhase::Stationary});
    // Finger 7 still touches here, so an Id belongs to one touch and not to the finger's number.
    EXPECT_FALSE(Input::FindTouch(began.Id));
}

TEST_F(InputTest, TheOldestFingerComesFirstAndALostFocusCancelsAll) {
    // Finger 9 comes before finger 2 to show that the order is that of touching, not of numbers.
    Finger(Kind::FingerDown, 9, {1, 1});
    Finger(Kind::FingerDown, 2, {2, 2});
    Frame();
    Finger(Kind::FingerUp, 9, {1, 1});
    Finger(Kind::FingerDown, 1, {3, 3});
    Press(Key::A);
    Frame();
    EXPECT_EQ(Phases(), (std::vector{TouchPhase::Ended, TouchPhase::Stationary, TouchPhase::Began}));
    // The pointer follows the first touch in the list, even in the frame in which it ends.
    EXPECT_EQ(Input::PointerPosition(), glm::vec2(1, 1));

    Input::Feed({.What = Kind::LetGo});
    // Fed after the LetGo, so it begins in the same frame in which the two older touches are
    // canceled.
    Finger(Kind::FingerDown, 4, {4, 4});
    Frame();
    EXPECT_EQ(Phases(), (std::vector{TouchPhase::Canceled, TouchPhase::Canceled, TouchPhase::Began}));
    EXPECT_FALSE(Input::IsHeld(Key::A));
}

TEST_F(InputTest, ASlowPanelsMovementIsSpreadOverTheFramesThatItCovers) {
    constexpr double frame = 1.0 / 120;
    Finger(Kind::FingerDown, 1, {0, 0}, 0);
    Frame(frame);
    for (int i = 1; i <= 8; ++i) {
        // Each event moves the finger by 20, which two frames share: the step to 20 gives 10 in
        // frame 2 and 10 in frame 3.
        if (i % 2 == 0) Finger(Kind::FingerMove, 1, {float(i) * 10, 0}, 0.001); // every second frame: 60 a second
        Frame(frame);
        if (i >= 2) EXPECT_NEAR(Input::Touches()[0].Movement.x, 10, 0.5) << i;
    }
    // The first of these two frames gets the last 10 of the step to 80; in the second nothing is
    // left.
    Frame(frame);
    Frame(frame);
    EXPECT_EQ(Phases(), std::vector{TouchPhase::Stationary});

    // A frame as long as the panel's step, or longer, has all of it.
    Finger(Kind::FingerMove, 1, {180, 0});
    Frame(1.0 / 60);
    // From 80 to 180 in one piece, as this frame is as long as the panel's step of 1/60 s.
    EXPECT_EQ(Input::Touches()[0].Movement, glm::vec2(100, 0));
}

TEST_F(InputTest, MovementDuringAStallIsNoFasterAfterIt) {
    Finger(Kind::FingerDown, 1, {0, 0}, 0);
    Frame();
    for (int i = 1; i <= 60; ++i) Finger(Kind::FingerMove, 1, {float(i) * 10, 0}, i / 60.0);
    // Leaves 59/60 of the coming second out. The finger makes 600 in that second, so the remaining
    // 1/60 s is worth a movement of 10, though the position is already at 600.
    Clock::LeaveOutUntil(Clock::RealTime() + 1 - 1.0 / 60);
    Frame(1);
    EXPECT_NEAR(Input::Touches()[0].Movement.x, 10, 0.5);
    EXPECT_EQ(Input::Touches()[0].Position.x, 600);
    Frame();
    Frame();
    // The other 590 are not made up for in later frames.
    EXPECT_EQ(Input::Touches()[0].Movement.x, 0);
}

TEST_F(InputTest, TheLeftMouseButtonIsAFingerAndTheRightOneIsPolled) {
    Input::Feed({.What = Kind::MouseDown, .Point = {5, 6}, .Button = MouseButton::Right});
    Frame();
    EXPECT_TRUE(Input::Touches().empty());
    EXPECT_TRUE(Input::WentDown(MouseButton::Right));
    EXPECT_EQ(Input::PointerPosition(), glm::vec2(5, 6));

    // An event that names no button is expected to count as the left one. Down and up come between
    // two frames and are spread over two, as with a finger.
    Input::Feed({.What = Kind::MouseDown, .Point = {7, 8}});
    Input::Feed({.What = Kind::MouseUp, .Point = {7, 8}});
    Frame();
    EXPECT_EQ(Phases(), std::vector{TouchPhase::Began});
    // The right button was never let go, so it is still held but went down only in the earlier
    // frame.
    EXPECT_TRUE(Input::IsHeld(MouseButton::Right));
    EXPECT_FALSE(Input::WentDown(MouseButton::Right));
    Frame();
    EXPECT_EQ(Phases(), std::vector{TouchPhase::Ended});
    EXPECT_FALSE(Input::IsHeld(MouseButton::Left));
}

TEST_F(InputTest, AKeyGoesDownInOneFrameOnly) {
    Press(Key::D);
    Release(Key::D);
    Frame();
    // The release waits for the next frame; otherwise a quick stroke would never be seen by code
    // that polls.
    EXPECT_TRUE(Input::WentDown(Key::D) && Input::IsHeld(Key::D));
    Frame();
    EXPECT_FALSE(Input::IsHeld(Key::D));

    Press(Key::D);
    Frame();
    // A repeat keeps the key held but is no new press.
    Input::Feed({.What = Kind::KeyRepeat, .Pressed = Key::D});
    Frame();
    EXPECT_TRUE(!Input::WentDown(Key::D) && Input::IsHeld(Key::D));
}

TEST_F(InputTest, TheKeysOfALongFrameActInTheirOrder) {
    for (const Key key : {Key::LeftControl, Key::C}) Press(key);
    for (const Key key : {Key::C, Key::LeftControl}) Release(key);
    for (const Key key : {Key::V, Key::X}) Press(key);
    // The first frame stops before C's release, as C went down in it. The second takes both
    // releases and V, and X waits for the third. Were V taken at once, it would be seen together
    // with LeftControl.
    Frame();
    EXPECT_TRUE(Input::WentDown(Key::C) && Input::IsHeld(Key::LeftControl) && !Input::WentDown(Key::V));
    Frame();
    EXPECT_TRUE(Input::WentDown(Key::V) && !Input::IsHeld(Key::LeftControl) && !Input::WentDown(Key::X));
    Frame();
    EXPECT_TRUE(Input::WentDown(Key::X));
}

TEST_F(InputTest, AFocusedTextFieldKeepsItsKeysToItself) {
    Press(Key::LeftControl);
    Press(Key::D);
    Frame();
    Input::BeginTyping({0, 0}, {10, 10});
    // Keys that were already down are hidden as soon as typing begins, without a new frame.
    EXPECT_FALSE(Input::WentDown(Key::D) || Input::IsHeld(Key::D));

    for (const Key key : {Key::Backspace, Key::C, Key::Space, Key::Left, Key::Digit3, Key::F3, Key::Enter}) Press(key);
    Input::Feed({.What = Kind::KeyRepeat, .Pressed = Key::Backspace});
    Input::Feed({.What = Kind::Text, .Text = "語"});
    Frame();
    for (const Key key : {Key::Backspace, Key::C, Key::Space, Key::Left, Key::Digit3})
        EXPECT_FALSE(Input::WentDown(key) || Input::IsHeld(key));
    // F3 and Enter reach the game as well as the field, and both in the same frame.
    EXPECT_TRUE(Input::WentDown(Key::F3) && Input::WentDown(Key::Enter));
    // Seven keys, one repeat and one text, in the order in which they were fed: Backspace is at 0,
    // C at 1, the repeat at 7 and the text at 8. C has WithControl because LeftControl has been
    // down since before the field was opened.
    ASSERT_EQ(Input::Typing().size(), 9u);
    EXPECT_TRUE(Input::Typing()[1].Pressed == Key::C && Input::Typing()[1].WithControl);
    EXPECT_EQ(Input::Typing()[7].Pressed, Key::Backspace);
    EXPECT_EQ(Input::Typing()[8].Text, "語");

    // What was pressed for the field stays with it until it is pressed anew.
    Input::EndTyping();
    Frame();
    // Space has not been released yet. If it counted now, a stroke meant for the field would also
    // act in the game.
    EXPECT_FALSE(Input::IsHeld(Key::Space));
    EXPECT_TRUE(Input::Typing().empty());
    Release(Key::Space);
    Press(Key::Space);
    Frame();
    EXPECT_TRUE(Input::WentDown(Key::Space));
}
