/*
 * Checks tasks, groups of tasks, routines and animations by what they say and in which frame. Say
 * adds words to one string, Take returns and empties it, and Pass runs one frame at a chosen
 * length. A test starts some work, passes frames and compares the words, so both the order and the
 * frame matter. The fixture provides an actor whose destruction or hiding shows how work depends
 * on its owner, and gathers log lines to tell a quiet end from a reported error.
 */
#include "engine/base/Log.h"
#include "engine/object/ObjectLoop.h"
#include "engine/platform/Clock.h"
#include "engine/task/Routine.h"

#include <gtest/gtest.h>

using namespace engine;

namespace {

std::string Said;
void Say(std::string_view what) { Said += fmt::format("{}{}", Said.empty() ? "" : " ", what); }
std::string Take() { return std::exchange(Said, {}); }

// Kept across tests, so that the clock does not run backwards when the next one begins.
double Now = 0;
// The order counts: tasks resume before routines step, so a routine begun by a task meets StepAll
// in that same frame. Dead objects are freed after both.
void Pass(double milliseconds = 100) {
    Now += milliseconds / 1000;
    Clock::BeginFrame(Now);
    FrameWait::Run(FrameWait::Phase::Tasks);
    ObjectLoop::Update();
    Routine::StepAll();
    ObjectLoop::FreeDead();
    Log::NextFrame();
}

class Actor : public Component {
public:
    Task<> WaitAsync(std::string name, int frames) {
        // Speaks when the coroutine's frame is destroyed, whether the task ran to its end or was
        // cut off. After a normal end its word follows the name: "inner inner-left".
        const struct Farewell {
            std::string Name;
            ~Farewell() { Say(Name + "-left"); }
        } farewell{name};
        co_await Frames(frames);
        Say(name);
    }
    Task<> OuterAsync() {
        co_await WaitAsync("inner", 3);
        Say("outer");
    }
    /// What a screen does to leave: the change, a fade beside it, and then a last step.
    Task<> LeaveAsync(Task<> change, Task<> fade) {
        co_await WhenAll{std::move(change), std::move(fade)};
        Say("released");
        co_await NextFrame();
        Say("too far");
    }
};

Task<> Count(int frames, std::string name) {
    co_await Frames(frames);
    Say(name);
}
Task<int> Give(int value, int frames) {
    co_await Frames(frames);
    co_return value;
}
Task<> Fail(std::string message, int frames) {
    co_await Frames(frames);
    throw ArgumentError("{}", message);
}

class TaskTest : public testing::Test {
protected:
    void SetUp() override {
        Take();
        Listener_ = Log::Listen([this](LogLevel, std::string_view text) { Lines.emplace_back(text); });
        Object = SceneObject::Create("actor");
        Act = Object->Add<Actor>();
        // Gives the actor one frame before the test proper begins.
        Pass();
    }
    void TearDown() override {
        ObjectLoop::ReplaceScene({}, [] {});
        Log::StopListening(Listener_);
    }
    Ref<SceneObject> Object;
    Ref<Actor> Act;
    std::vector<std::string> Lines;

private:
    int Listener_ = 0;
};

} // namespace

TEST_F(TaskTest, WaitsEndInTheOrderInWhichTheyBeganAndNeverInTheirOwnFrame) {
    // At 100 ms a frame, 150 ms are over in the second frame, just like Frames(2). Until is
    // already true and still waits for the first.
    Start([](this auto) -> Task<> { co_await Delay(150), Say("delay"); }());
    Start([](this auto) -> Task<> { co_await Frames(2), Say("frames"); }());
    Start([](this auto) -> Task<> { co_await Until([] { return true; }), Say("until"), co_await NextFrame(), Say("next"); }());
    Start([](this auto) -> Task<> { Say("worker:" + std::to_string(co_await OnWorker([] { return 7; }))); }());
    EXPECT_EQ(Take(), "");
    // Makes sure that the worker's result is there for the first frame; otherwise its word could
    // come later.
    Workers::WaitUntilIdle();
    Pass();
    EXPECT_EQ(Take(), "until worker:7");
    Pass();
    EXPECT_EQ(Take(), "delay frames next");
}

TEST_F(TaskTest, ATaskOfAHiddenObjectGoesOnAndOneOfADestroyedObjectEndsQuietlyInnerFirst) {
    Start(Act->OuterAsync());
    Object->SetActive(false);
    Pass(), Pass(), Pass();
    // The inner task's locals are gone before the outer one goes on.
    EXPECT_EQ(Take(), "inner inner-left outer");

    Start(Act->OuterAsync());
    Start(Count(2, "stranger"));
    Destroy(Object);
    // Destroy itself ends nothing at once. The next frame cuts the task off, so neither "inner"
    // nor "outer" is said, and the quiet end leaves no log line.
    EXPECT_EQ(Take(), "");
    Pass();
    EXPECT_EQ(Take(), "inner-left");
    Pass();
    EXPECT_EQ(Take(), "stranger");
    EXPECT_TRUE(Lines.empty());
}

TEST_F(TaskTest, WhatADyingTaskAwaitsRunsOn) {
    const auto dialog = SceneObject::Create("dialog")->Add<Actor>();
    // This task belongs to the actor, but the awaited one belongs to the dialog, which lives on.
    // Only the waiting side ends.
    Start(Act, [dialog](this auto) -> Task<> {
        co_await dialog->WaitAsync("dialog", 2);
        Say("never");
    });
    Destroy(Object);
    Pass(), Pass(), Pass();
    EXPECT_EQ(Take(), "dialog dialog-left");
}

TEST_F(TaskTest, ATaskThatAwaitsTheChangeOfItsOwnSceneLivesUntilThatWholeWaitIsOverAndOneStepMore) {
    // The change ends in the next frame, the fade two frames later.
    auto change = [](this auto) -> Task<> { co_await NextFrame(); }();
    // Fetched before the task is moved into LeaveAsync, after which change no longer holds it.
    TaskPromise* state = change.State();
    Start(Act->LeaveAsync(std::move(change), Count(3, "faded")));
    state->Excuse();
    ObjectLoop::ReplaceScene({}, [] {});
    EXPECT_FALSE(Act);
    Pass(), Pass(), Pass();
    // The actor is dead from the start, yet its task lasts until the fade ends in the third frame
    // and says "released". The wait after that does not return, so "too far" is missing.
    EXPECT_EQ(Take(), "faded released");
    Pass(), Pass();
    EXPECT_EQ(Take(), "");
}

TEST_F(TaskTest, AStopTokenEndsTheWaitAndWithItWhoWaitsButNotTheAwaitedWork) {
    std::stop_source stop;
    // The token has no name, so the body cannot look at it: the task has to find it among the
    // coroutine's parameters.
    const auto fade = [](this auto, std::stop_token) -> Task<> {
        co_await Count(3, "work");
        Say("not reached");
    };
    Start([](this auto, Task<> awaited) -> Task<> {
        const auto outcome = co_await Attempt(std::move(awaited));
        Say(outcome.IsCancelled() ? "cancelled" : "?");
    }(fade(stop.get_token())));
    Pass();
    stop.request_stop();
    Pass(), Pass();
    // The stop is requested after the first frame and felt in the second. Count keeps its own pace
    // and says "work" in the third.
    EXPECT_EQ(Take(), "cancelled work");
    EXPECT_TRUE(Lines.empty());
}

TEST_F(TaskTest, GroupsGiveResultsAndTheFirstErrorInTheWrittenOrder) {
    Start([](this auto) -> Task<> {
        // Give(2, 1) is ready first, but the results keep the order of writing and read 12.
        const auto [a, b] = co_await WhenAll{Give(1, 3), Give(2, 1)};
        Say(fmt::format("{}{}", a, b));
        // Gives the place of the first to finish, counted from 0: Give(2, 1) ends after one frame,
        // hence 1 and not its value 2.
        Say(std::to_string(co_await WhenAny{Give(1, 3), Give(2, 1), Give(3, 2)}));
        const auto outcome =
            co_await Attempt([](this auto) -> Task<> { co_await WhenAll{Count(3, "late"), Fail("first", 2), Fail("second", 1)}; }());
        Say(outcome.IsFailed() ? Describe(outcome.Error).substr(0, 15) : "?");
        SharedTask<int> shared = Give(5, 1);
        const auto twice = [](this auto, SharedTask<int> what) -> Task<int> { co_return co_await what * 2; };
        // Two tasks await the same shared one, and each gets the 5: 5 * 2 + 5 * 2 = 20.
        Say(std::to_string(co_await twice(shared) + co_await twice(shared)));
    }());
    for (int frame = 0; frame < 10; ++frame) Pass();
    EXPECT_EQ(Take(), "12 1 late argument: first 20");
    ASSERT_EQ(Lines.size(), 1u);
    EXPECT_NE(Lines[0].find("second"), std::string::npos);
}

TEST_F(TaskTest, WhenOneOfSeveralThatWaitForOneThingIsGoneTheOthersGoOn) {
    // Four waiters hang on one thing and two of them belong to an object that dies. "second" is
    // still said, because the inner wait has no owner; only the "never" after it is lost. The
    // waiters hold a bare pointer, so awaited must outlive the frames passed here.
    const auto check = [](auto& awaited) {
        const auto wait = [what = &awaited](this auto, std::string name) -> Task<> { co_await *what, Say(name); };
        const auto leaver = SceneObject::Create("leaver");
        Start(wait("first"));
        Start(leaver->Add<Actor>(), [wait](this auto) -> Task<> { co_await wait("second"), Say("never"); });
        Start(leaver->Add<Actor>(), [what = &awaited](this auto) -> Task<> { co_await *what, Say("never"); });
        Start(wait("last"));
        Destroy(leaver);
        for (int frame = 0; frame < 5; ++frame) Pass();
        EXPECT_EQ(Take(), "done first second last");
    };
    SharedTask<> task = Count(3, "done");
    check(task);
    // Owned by the actor and not by the leaver, so it survives; its 0.25 seconds fit into five
    // frames of 0.1.
    Routine routine = CallAfter(Act, 0.25f, [] { Say("done"); });
    check(routine);
}

TEST_F(TaskTest, AnErrorOfATaskThatNobodyAwaitsIsLoggedWithItsObject) {
    Start(Act, [](this auto) -> Task<> { co_await Fail("lost", 1); });
    Pass(), Pass();
    ASSERT_EQ(Lines.size(), 1u);
    EXPECT_TRUE(Lines[0].starts_with("actor (") && Lines[0].find("argument: lost") != std::string::npos) << Lines[0];
}

TEST_F(TaskTest, AnimationsReportZeroThenTheStepsThenExactlyOne) {
    const auto say = [](float progress) { Say(fmt::format("{:g}", progress)); };
    // Each step adds the length of the frame in which the previous one was reported. The 400 ms
    // frame in which the animation starts is therefore what the first step adds, cut to a third of
    // a second.
    Pass(400);
    StartAnimation(Act, 1, say, [] { Say("done"); });
    Pass(300), Pass(300), Pass(300);
    EXPECT_EQ(Take(), "0 0.333333 0.633333 0.933333"); // the first step is capped at a third of a second
    Pass(300);
    EXPECT_EQ(Take(), "1 done");

    Pass(250); // a frame that lands exactly on the end says 1, the next says it again and completes
    Start(Animate(Act, 0.5f, say));
    Pass(250), Pass(250), Pass(250);
    EXPECT_EQ(Take(), "0 0.5 1 1");

    // The animation reports 0 during the first frame, and the routines' turn in that frame must
    // not move it on. Otherwise 0.25 would already come there.
    Start([](this auto, Ref<Component> owner) -> Task<> {
        co_await NextFrame();
        StartAnimation(owner, 1, [](float progress) { Say(fmt::format("{:g}", progress)); }); // before the frame's routines have their turn
    }(Act));
    Pass(250), Pass(250);
    EXPECT_EQ(Take(), "0 0.25");
}

TEST_F(TaskTest, HidingStopsARoutineForGoodButOnlyMutesAnAwaitedAnimation) {
    const auto say = [](float) { Say("step"); };
    const Routine routine = StartAnimation(Act, 1, say, [] { Say("done"); });
    Start([](this auto, Ref<Component> owner) -> Task<> {
        co_await Animate(owner, 0.3f, [](float) { Say("await"); });
        Say("over");
    }(Act));
    EXPECT_EQ(Take(), "step await");
    // Off and on again within one frame is enough to stop the routine. The awaited animation goes
    // on, so only "await" follows.
    Object->SetActive(false), Object->SetActive(true);
    Pass();
    EXPECT_FALSE(routine.IsRunning());
    Object->SetActive(false);
    EXPECT_EQ(Take(), "await");
    // The 0.3 seconds run out while the object is hidden: no "await" is heard, but the waiting
    // task still gets its "over".
    Pass(), Pass(), Pass(), Pass();
    EXPECT_EQ(Take(), "over");

    CallAfter(Act, 0.1f, [] { Say("called"); }); // begun while hidden, it waits for the first showing
    Pass(), Pass();
    Object->SetActive(true);
    Pass(), Pass();
    EXPECT_EQ(Take(), "called");
}
