/*
 * Plays a game without a window through GameTest, whose calls let frames pass in made-up time
 * while scripted taps, swipes and keys go through Input. Small components read that input in their
 * Update, as a game's would, and the tests compare what they saw, how much time passed, what was
 * taken from the heap and whether a tap reached its element.
 */
#include "tests/Allocations.h"
#include "tests/GameTest.h"

#include "engine/base/Log.h"
#include "engine/input/Input.h"
#include "engine/object/ObjectLoop.h"
#include "engine/platform/Clock.h"
#include "engine/platform/Folders.h"
#include "engine/task/Routine.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/PanelGroup.h"
#include "engine/ui/PointerArea.h"

using namespace engine;

namespace {

/// Writes down what it sees, frame by frame.
class Diary : public Component {
public:
    std::string Text;

private:
    void Update() override {
        // Stationary and Canceled touches leave no trace in the text.
        for (const Touch& touch : Input::Touches()) {
            if (touch.Phase == TouchPhase::Began)
                Text += fmt::format("down {:.0f},{:.0f} {:.0f} ms ago; ", touch.Position.x, touch.Position.y, AgeOf(touch));
            if (touch.Phase == TouchPhase::Moved) Text += fmt::format("by {:.0f}; ", touch.Movement.x);
            if (touch.Phase == TouchPhase::Ended) Text += "up; ";
        }
        if (Input::WentDown(Key::F3)) Text += "F3; ";
    }
    static double AgeOf(const Touch& touch) { return (Clock::RealTime() - touch.StartTime) * 1000; }
};

// Does the least that uses both input and position. A Diary would not do for counting allocations,
// as its text grows.
class Mover : public Component {
    void Update() override { Object().SetPosition({Input::PointerPosition(), 0}); }
};

} // namespace

TEST_F(GameTest, TimePassesOnlyInItsFramesAndAScriptedFingerIsSeenLikeARealOne) {
    const auto diary = SceneObject::Create("diary")->Add<Diary>();
    const double begin = Clock::Time();
    // Makes a frame 20 ms long, so the swipe of 60 ms has three moves of 30 / 3 = 10, and a finger
    // is seen 20 ms after it went down.
    FramesPerSecond = 50;
    TapAt({100, 200});
    Swipe({0, 0}, {30, 0}, 60ms);
    Strike(Key::F3);
    EXPECT_EQ(diary->Text, "down 100,200 20 ms ago; up; down 0,0 20 ms ago; by 10; by 10; by 10; up; F3; ");
    Pass(1s);
    // Tap, swipe and key together take nine frames of 20 ms, which is 0.18 s on top of the second.
    EXPECT_NEAR(Clock::Time() - begin, 1 + 0.02 * 9, 1e-9);
    EXPECT_EQ(DateTime::Now(), DateTime(2024, 5, 17, 10, 30, 1));
    EXPECT_TRUE(std::filesystem::is_empty(Folders::Data()));
}

TEST_F(GameTest, AnAnnouncedErrorIsNoFailure) {
    // Has to come before the error is logged.
    ExpectError("no resource \"scenes/Nowhere\"");
    try {
        Load("Nowhere");
    } catch (const Error& error) {
        Log::Error("{}", error.what());
    }
}

TEST_F(GameTest, AFrameInWhichAFingerMovesTakesNothingFromTheHeap) {
    SceneObject::Create("diary")->Add<Mover>();
    Swipe({0, 0}, {500, 0}, 1s); // everything has its room after that
    // Shows that the counter counts at all; without it, the 0 below would prove nothing.
    EXPECT_GT(CountAllocations([] { delete new std::string(100, ' '); }), 0);
    EXPECT_EQ(CountAllocations([&] { Swipe({0, 0}, {500, 0}, 1s); }), 0);
}

TEST_F(GameTest, ATapWaitsUntilAPlayerCouldReachTheElement) {
    const auto canvas = SceneObject::Create("Canvas");
    canvas->Add<Canvas>();
    const auto panel = SceneObject::Create("Panel", canvas.Get()), button = SceneObject::Create("Button", panel.Get());
    button->MakeRect().SetAnchoredPosition({300, -200});
    int clicks = 0;
    button->Add<PointerTrigger>()->OnClick.Add(canvas->Get<Canvas>(), [&](const PointerEvent&) { ++clicks; });
    const auto group = panel->Add<PanelGroup>();
    group->Interactable = false;
    // Opens the group after half a second of game time, which passes only because Tap lets frames
    // go by while it waits.
    CallAfter(group, 0.5f, [&] { group->Interactable = true; });

    const double begin = Clock::Time();
    Tap("Panel/Button");
    EXPECT_EQ(clicks, 1);
    // The tap neither failed at once nor waited much longer than it had to.
    EXPECT_NEAR(Clock::Time() - begin, 0.5, 0.1);

    // Made after the panel and as big as the screen, so it lies over the button. Nothing ever
    // takes it away, so Tap has to give up with an error that names it.
    const auto cover = SceneObject::Create("Cover", canvas.Get());
    cover->MakeRect().SetSize({1920, 1080});
    cover->Add<PointerTrigger>()->KeepsTaps = true;
    try {
        Tap("Button");
        ADD_FAILURE() << "it was tapped through its cover";
    } catch (const Error& error) {
        EXPECT_STREQ(error.what(), "\"Button\" can't be tapped: Canvas/Cover lies over it");
    }
}
