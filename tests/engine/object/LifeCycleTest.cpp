/*
 * Builds small trees of objects, drives them through ObjectLoop and compares the calls their
 * components get, in order, with one expected string. Each Witness appends its calls to the shared
 * Calls, and Take hands that over and empties it, so an expectation covers just what happened
 * since the last Take. The later tests need no Witness: they check positions, angles and
 * rectangles by numbers.
 */
#include "engine/base/Log.h"
#include "engine/object/ObjectLoop.h"

#include <cmath>
#include <gtest/gtest.h>

using namespace engine;

namespace {

std::string Calls;

/// Writes down every call it gets: "created a, enabled a, …", and does `Act` in the call that `ActIn` names.
class Witness : public Component {
public:
    std::string ActIn;
    // Runs inside the named call, so a test can hide, destroy or throw from there.
    std::function<void(Witness&)> Act;
    int OrderNumber = 0;
    // Lower numbers come first when a scene is created, started, run and updated.
    int Order() const override { return OrderNumber; }

private:
    void Note(const char* call) {
        // Written before Act runs, so the calls that Act sets off stand behind the one that caused
        // them.
        Calls += fmt::format("{}{} {}", Calls.empty() ? "" : ", ", call, Object().Name);
        if (ActIn == call) Act(*this);
    }
    void Created() override { Note("created"); }
    void Enabled() override { Note("enabled"); }
    void Started() override { Note("started"); }
    Task<> Run() override {
        Note("run");
        co_return;
    }
    void Update() override { Note("update"); }
    void Disabled() override { Note("disabled"); }
    void Destroyed() override { Note("destroyed"); }
};

// The branch belongs to no scene yet, so nothing is noted until it is placed or handed to
// ReplaceScene. Until then a test can still set OrderNumber, ActIn and Act.
std::shared_ptr<SceneObject> Branch(std::string name, std::vector<std::shared_ptr<SceneObject>> children = {}) {
    auto object = std::make_shared<SceneObject>(std::move(name));
    object->Attach(std::make_shared<Witness>());
    for (const auto& child : children) ObjectLoop::Place(child, object.get());
    return object;
}

std::string Take() { return std::exchange(Calls, {}); }

Witness& On(const std::shared_ptr<SceneObject>& object) { return *object->Get<Witness>(); }

class LifeCycleTest : public testing::Test {
    void SetUp() override {
        // Take comes last, to throw away whatever the end of an earlier scene has noted.
        ObjectLoop::ReplaceScene({}, [] {}), Take();
    }
    void TearDown() override {
        ObjectLoop::ReplaceScene({}, [] {});
    }
};

} // namespace

TEST_F(LifeCycleTest, ASceneIsCreatedAndEnabledThenStartedThenRun) {
    const auto b = Branch("b"), a = Branch("a", {b}), c = Branch("c");
    // Puts c before a, though a is the first root below.
    On(c).OrderNumber = -1;
    // The callback runs when all objects are enabled and none is started, which the place of
    // "standing" in the string shows.
    ObjectLoop::ReplaceScene(std::array{a, c}, [] { Calls += ", standing"; });
    EXPECT_EQ(
        Take(),
        "created c, enabled c, created a, enabled a, created b, enabled b, standing, started c, started a, started b, run c, run a, run b");
    ObjectLoop::Update();
    EXPECT_EQ(Take(), "update c, update a, update b");

    ObjectLoop::ReplaceScene({}, [] {});
    // The end goes root by root: a branch is disabled and destroyed whole before the next one, and
    // OrderNumber plays no part.
    EXPECT_EQ(Take(), "disabled a, disabled b, destroyed a, destroyed b, disabled c, destroyed c");
}

TEST_F(LifeCycleTest, WhatIsHiddenFromTheBeginningIsCreatedWhenFirstShown) {
    const auto b = Branch("b"), a = Branch("a", {b});
    // Hidden before it is placed, so neither a nor its child gets a call, not even "created".
    a->SetActive(false);
    ObjectLoop::Place(a, nullptr);
    ObjectLoop::Update();
    EXPECT_EQ(Take(), "");
    a->SetActive(true);
    // Showing creates and enables at once; starting waits for the next Update.
    EXPECT_EQ(Take(), "created a, enabled a, created b, enabled b");
    ObjectLoop::Update();
    EXPECT_EQ(Take(), "started a, started b, run a, run b, update a, update b");
    // b is hidden by itself, so it stays hidden when a returns. Nothing is created a second time,
    // and the Update after it starts nothing again.
    b->SetActive(false), a->SetActive(false), a->SetActive(true);
    EXPECT_EQ(Take(), "disabled b, disabled a, enabled a");
    ObjectLoop::Update();
    EXPECT_EQ(Take(), "update a");
}

TEST_F(LifeCycleTest, AnOverlayThatHidesItselfWhileItIsCreatedKeepsItsChildrenForTheFirstShowing) {
    const auto b = Branch("b"), a = Branch("a", {b});
    On(a).ActIn = "created";
    On(a).Act = [](Witness& self) { self.Object().SetActive(false); };
    ObjectLoop::ReplaceScene(std::array{a}, [] {});
    EXPECT_EQ(Take(), "created a");
    a->SetActive(true);
    ObjectLoop::StartWaiting();
    // a is not created again, only enabled, while b gets its first call now. StartWaiting starts
    // and runs them but does not update.
    EXPECT_EQ(Take(), "enabled a, created b, enabled b, started a, started b, run a, run b");
}

TEST_F(LifeCycleTest, ASceneStartsAlsoWhatAnEarlierStartHid) {
    const auto b = Branch("b"), a = Branch("a", {b});
    On(a).ActIn = "started";
    On(a).Act = [](Witness& self) { self.Object().SetActive(false); };
    ObjectLoop::ReplaceScene(std::array{a}, [] {});
    // a hides itself and b before b's turn, yet b is still started and both are run.
    EXPECT_EQ(Take(), "created a, enabled a, created b, enabled b, started a, disabled a, disabled b, started b, run a, run b");
}

TEST_F(LifeCycleTest, AnObjectCanDestroyItselfInAnyOfItsCalls) {
    // Call is the one in which a destroys itself. An object gets only the counterparts of calls it
    // had: destroyed in "created", a is never disabled and b gets no call at all. In "started", b
    // is already enabled and so is disabled and destroyed too. In "update", b's own update is left
    // out because a comes first.
    const struct {
        const char* Call;
        const char* Expected;
    } cases[] = {
        {"created", "created a, destroyed a"},
        {"enabled", "created a, enabled a, disabled a, destroyed a"},
        {"started", "created a, enabled a, created b, enabled b, started a, disabled a, disabled b, destroyed a, destroyed b"},
        {"update", "created a, enabled a, created b, enabled b, started a, started b, run a, run b, update a, disabled a, disabled b, "
                   "destroyed a, destroyed b"},
        {"disabled", "created a, enabled a, created b, enabled b, started a, started b, run a, run b, update a, update b, disabled a, "
                     "disabled b, destroyed a, destroyed b"},
    };
    for (const auto& [call, expected] : cases) {
        const auto b = Branch("b"), a = Branch("a", {b});
        On(a).ActIn = call;
        On(a).Act = [](Witness& self) { Destroy(&self.Object()); };
        ObjectLoop::ReplaceScene(std::array{a}, [] {});
        ObjectLoop::Update();
        // Brings about the "disabled" case; in the others a is gone by now and this adds no call.
        a->SetActive(false);
        EXPECT_EQ(Take(), expected) << call;
        // The shared pointers of this loop keep a and b in memory, so they can still be asked
        // after their end.
        EXPECT_TRUE(a->IsGone() && b->IsGone() && ObjectLoop::Roots().empty()) << call;
        ObjectLoop::FreeDead();
    }
}

TEST_F(LifeCycleTest, AnErrorEndsOnlyItsCallAndNamesTheObject) {
    std::vector<std::string> lines;
    const int listener = Log::Listen([&](LogLevel, std::string_view text) { lines.emplace_back(text); });
    const auto b = Branch("b"), a = Branch("a", {b});
    On(a).ActIn = "update";
    On(a).Act = [](Witness&) { throw ArgumentError("too late"); };
    ObjectLoop::ReplaceScene(std::array{a}, [] {});
    // Drops the calls of the scene's beginning, so that only those of the Update are compared.
    Take();
    ObjectLoop::Update();
    // a's error doesn't keep b from its update.
    EXPECT_EQ(Take(), "update a, update b");
    ASSERT_EQ(lines.size(), 1u);
    EXPECT_TRUE(lines[0].starts_with("a ((anonymous namespace)::Witness): argument: too late")) << lines[0];
    // The listener refers to the local `lines` and must not outlive it.
    Log::StopListening(listener);
}

TEST_F(LifeCycleTest, PersistentRootsStayAndReferencesNoticeTheEnd) {
    const auto stays = Branch("stays"), goes = Branch("goes");
    ObjectLoop::ReplaceScene(std::array{stays, goes}, [] {});
    stays->SetPersistent();
    const Ref<Witness> kept = stays->Get<Witness>(), lost = goes->Get<Witness>();
    ObjectLoop::ReplaceScene({}, [] {});
    EXPECT_TRUE(kept);
    EXPECT_FALSE(lost);
    try {
        // Using a lost reference throws an error that names the type and the object, instead of
        // reaching the destroyed component.
        lost->ActIn = "x";
        FAIL() << "a lost reference was used";
    } catch (const MissingReferenceError& error) {
        EXPECT_STREQ(error.what(), "(anonymous namespace)::Witness \"goes ((anonymous namespace)::Witness)\" is destroyed");
    }
    // A persistent root outlives the ReplaceScene in TearDown, so it has to be destroyed here or
    // it would be left for the next test.
    Destroy(stays.get());
}

TEST_F(LifeCycleTest, PlacesFollowTheirParents) {
    const auto parent = SceneObject::Create("parent"), child = SceneObject::Create("child", parent.Get());
    child->SetPosition({1, 0, 0});
    parent->SetAngles({0, 0, 90});
    parent->SetScale({2, 2, 2});
    const auto near = [](glm::vec3 a, glm::vec3 b) { return glm::distance(a, b) < 1e-5f; };
    // Scale comes first, then the turn: (1, 0, 0) becomes (2, 0, 0), and a quarter turn about z
    // takes it to (0, 2, 0). The next two do the same about x and y.
    EXPECT_TRUE(near(child->WorldPosition(), {0, 2, 0}));
    parent->SetAngles({90, 0, 0}), child->SetPosition({0, 1, 0});
    EXPECT_TRUE(near(child->WorldPosition(), {0, 0, 2}));
    parent->SetAngles({0, 90, 0}), child->SetPosition({0, 0, 1});
    EXPECT_TRUE(near(child->WorldPosition(), {2, 0, 0}));
    // Has to undo the parent's turn and scale: the local position becomes (-3.5, 3, 2.5), which is
    // also where the child stands once it has no parent.
    child->SetWorldPosition({5, 6, 7});
    EXPECT_TRUE(near(child->WorldPosition(), {5, 6, 7}));
    child->SetParent(nullptr); // the local values stay
    EXPECT_TRUE(near(child->WorldPosition(), child->Position()));
}

TEST_F(LifeCycleTest, QuarterTurnsAreExactAndAllOthersRightToTheLastDigits) {
    const auto hand = SceneObject::Create("hand");
    const auto turn = [&](float degrees) {
        hand->SetAngles({0, 0, degrees});
        // The first column is where the x axis goes: (cos, sin) for a turn about z.
        return glm::vec2(hand->ToWorld()[0]);
    };
    const glm::vec2 quarters[] = {{1, 0}, {0, 1}, {-1, 0}, {0, -1}};
    // Compared without tolerance. `quarter & 3` is right for negative numbers too: -1 gives 3, and
    // -90 degrees points to (0, -1).
    for (int quarter = -8; quarter < 4000; ++quarter) EXPECT_EQ(turn(float(quarter) * 90), quarters[quarter & 3]) << quarter;
    for (float degrees = -800; degrees < 800; degrees += 0.37f) {
        // Worked out in double from the very float that was passed, so the rounding that adds up
        // in `degrees` has no effect.
        const double radians = glm::radians(double(degrees));
        EXPECT_LT(glm::distance(turn(degrees), glm::vec2(std::cos(radians), std::sin(radians))), 1e-6f) << degrees;
    }
}

TEST_F(LifeCycleTest, RectanglesHangOnTheirAnchors) {
    const auto screen = SceneObject::Create("screen"), panel = SceneObject::Create("panel", screen.Get()),
               bar = SceneObject::Create("bar", panel.Get());
    screen->MakeRect().SetSizeDelta({1920, 1080});
    Rect& rect = panel->MakeRect();
    rect.SetAnchors({0, 0}, {1, 1});
    rect.SetSizeDelta({-40, -40});
    // With anchors at the parent's corners, SizeDelta is added to the parent's size: 1920 - 40 and
    // 1080 - 40.
    EXPECT_EQ(rect.Size(), glm::vec2(1880, 1040));
    Rect& inner = bar->MakeRect();
    inner.SetAnchors({0, 1}, {0, 1});
    inner.SetPivot({0, 1});
    inner.SetSizeDelta({100, 10});
    // Anchor and pivot are both the top left corner, so the bar sits in the panel's corner, half
    // of 1880 left of the middle and half of 1040 above it.
    EXPECT_EQ(bar->WorldPosition(), glm::vec3(-940, 520, 0));
    screen->GetRect()->SetSizeDelta({2400, 1080});
    // The panel is now 2400 - 40 = 2360 wide, and half of that is 1180; the bar follows without
    // being touched.
    EXPECT_EQ(bar->WorldPosition(), glm::vec3(-1180, 520, 0));
    // Moves only the right edge, from 100 to 200. The other corner stays at (0, -10), so the
    // height is still 10.
    inner.SetOffsetMax({200, 0});
    EXPECT_EQ(inner.Size(), glm::vec2(200, 10));
    EXPECT_EQ(inner.OffsetMin(), glm::vec2(0, -10));
}
