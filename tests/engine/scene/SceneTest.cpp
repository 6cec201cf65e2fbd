/*
 * Writes scene and template files into a temporary folder, loads them through Scenes and examines
 * the objects that result. Load starts a loading task and runs five frames, then returns how the
 * task ended as a word or an error text. Log lines are gathered beside it, because some mistakes
 * are only logged while others make the load fail. The small components Lamp, Lantern and Room
 * supply the members that the files fill in.
 */
#include "engine/base/File.h"
#include "engine/base/Log.h"
#include "engine/content/ContentStore.h"
#include "engine/object/ObjectLoop.h"
#include "engine/platform/Clock.h"
#include "engine/scene/ComponentClass.h"
#include "engine/scene/Scenes.h"
#include "engine/scene/Template.h"

#include <gtest/gtest.h>

using namespace engine;

namespace scenetest {

class Lamp : public Component {
public:
    float Watts = 40;
    std::vector<int> Hours{1, 2};

protected:
    DATA(Lamp, Watts, Hours)
};

// Lists only its own member for loading; Watts and Hours come from the base, which lets a Lantern
// stand in for a Lamp.
class Lantern : public Lamp {
public:
    std::string Oil;
    DATA(Lantern, Oil)
};

class Room : public Component {
public:
    // A member with a trailing underscore is written with a leading one in the files: Lamp_ is
    // "_Lamp" there. A reference that is left out is looked for by itself, and one written as null
    // stays empty without complaint.
    Ref<Lamp> Lamp_, Other_, Spare_;
    Ref<SceneObject> Door_, Self_;
    std::shared_ptr<Template> Chair;
    DATA(Room, Lamp_, Other_, Spare_, Door_, Self_, Chair)
};

COMPONENT(Lamp)
COMPONENT(Lantern)
COMPONENT(Room)

} // namespace scenetest

namespace {

using namespace scenetest;

class SceneTest : public testing::Test {
protected:
    void SetUp() override {
        // The process number keeps test programs that run at the same time out of each other's
        // folders.
        Folder_ = std::filesystem::temp_directory_path() / fmt::format("scenes-{}", getpid());
        ContentStore::SetFolder(Folder_);
        Listener_ = Log::Listen([this](LogLevel, std::string_view text) { Lines.emplace_back(text); });
    }
    void TearDown() override {
        // The scene goes first, while the listener and the files are still there. The listener has
        // to be removed before the fixture dies, because it holds a pointer to it.
        ObjectLoop::ReplaceScene({}, [] {});
        Log::StopListening(Listener_);
        std::filesystem::remove_all(Folder_);
    }
    void Write(const std::string& path, std::string_view text) { WriteFileSafely(Folder_ / "resources" / (path + ".json"), text); }
    // Waiting for the workers first makes finished loads available to the tasks of this same
    // frame. The scene changes last, after the update and after dead objects have been freed.
    void Frame() {
        Workers::WaitUntilIdle();
        Clock::BeginFrame(Clock::RealTime() + 0.1);
        FrameWait::Run(FrameWait::Phase::Tasks);
        ObjectLoop::Update();
        ObjectLoop::FreeDead();
        Scenes::ChangeIfReady();
    }
    std::string Load(const std::string& name) {
        // Shared with the task, which may outlive this call if five frames are not enough; the
        // answer is then "waiting". The name is handed over as a parameter for the same reason,
        // since parameters live as long as the coroutine.
        const auto result = std::make_shared<std::string>("waiting");
        Start([](this auto, std::shared_ptr<std::string> said, std::string scene) -> Task<> {
            const auto outcome = co_await Attempt(Scenes::LoadAsync(scene));
            *said = outcome.IsDone() ? "done" : outcome.IsCancelled() ? "dropped" : Describe(outcome.Error);
        }(result, name));
        for (int i = 0; i < 5; ++i) Frame();
        return *result;
    }
    std::vector<std::string> Lines;

private:
    std::filesystem::path Folder_;
    int Listener_ = 0;
};

} // namespace

TEST_F(SceneTest, TemplatesAreLaidInPlaceAndReferencesFound) {
    // "@" is the object itself, and "@/" starts at the top of the file in which it is written: the
    // room itself here, the list of top objects in the scene below. "_Lamp" is left out on purpose
    // and must find the child Lamp with its 60 watts.
    Write("templates/room", R"({ "name": "Room",
        "Room": { "_Other": "@/Shelf/Lamp", "_Door": "@Door", "_Self": "@", "_Spare": null },   // a comment
        "children": [ { "name": "Door" }, { "name": "Lamp", "Lamp": { "Watts": 60 } },
                      { "name": "Shelf", "children": [ { "name": "Lamp", "Lamp": { "Hours": [3] } } ] } ] })");
    // Both rooms come from one template and differ by what stands beside "use". The keys under
    // "set" are paths within the room, so "Shelf/Lamp" changes the lamp on the shelf and adds a
    // Moth to the shelf's children through that entry.
    Write("scenes/House", R"([ { "name": "Hall", "position": [1, 2, 3], "children": [
        { "use": "room", "name": "First", "Room": { "_Spare": "@/Hall/Second/Shelf/Lamp" } },
        { "use": "room", "name": "Second", "active": false, "rect": { "size": [10, 20] },
          "set": { "Lamp": { "Lantern": { "Oil": "whale" } }, "Shelf/Lamp": { "Lamp": { "Watts": 5 }, "children": [ { "name": "Moth" } ] } } } ] } ])");
    EXPECT_EQ(Load("House"), "done");
    EXPECT_TRUE(Lines.empty()) << Lines[0];
    const auto first = ObjectLoop::FindByPath("Hall/First")->Get<Room>(), second = ObjectLoop::FindByPath("Second")->Get<Room>();
    EXPECT_EQ(first->Lamp_->Watts, 60);
    EXPECT_EQ(first->Other_->Hours, std::vector{3});
    // The first room's reference crosses into the second one, so references can only be resolved
    // once both rooms have been built.
    EXPECT_EQ(first->Spare_, second->Other_);
    EXPECT_EQ(first->Door_->Path(), "Hall/First/Door");
    EXPECT_EQ(first->Self_, &first->Object());
    EXPECT_FALSE(second->Spare_);
    EXPECT_EQ(second->Other_->Watts, 5);
    // The second room is inactive, and still its objects are found by path.
    EXPECT_TRUE(ObjectLoop::FindByPath("Second/Shelf/Moth"));
    const auto lantern = second->Lamp_->Object().Get<Lantern>(); // took its base's place, with its members
    EXPECT_EQ(lantern->Oil, "whale");
    EXPECT_EQ(lantern->Watts, 60);
    EXPECT_EQ(second->Object().GetRect()->Size(), glm::vec2(10, 20));
    EXPECT_EQ(ObjectLoop::FindByPath("Hall")->Position(), glm::vec3(1, 2, 3));
}

TEST_F(SceneTest, AFileWithAMistakeSaysWhereItIsAndTheOldSceneStays) {
    Write("scenes/Good", R"([ { "name": "Here", "Lamp": {} } ])");
    Write("templates/lamp", R"({ "name": "Lamp", "Lamp": {} })");
    Write("templates/loop", R"({ "name": "Loop", "children": [ { "use": "loop" } ] })");
    ASSERT_EQ(Load("Good"), "done");
    // Each message needs to be only a part of the error. The parse error, for example, points to
    // column 17, where "]" stands although the object is still open. An "@B" that does not exist
    // and an "@B" without a Lamp give different messages.
    const struct {
        const char* Text;
        const char* Message;
    } cases[] = {
        {R"([ { "name": "A", "Lamp": {}, "name": "B" } ])", "Bad: the key \"name\" stands twice in one object"},
        {R"([ { "name": "A", "Lmap": {} } ])", "Bad: A has a component of the unknown class Lmap"},
        {R"([ { "name": "A", "Lamp": { "Watts": "x" } } ])", "Bad: A (Lamp), Watts: expected a number, found \"x\""},
        {R"([ { "name": "A", "colour": 1 } ])", "Bad: A has an unknown member \"colour\""},
        {R"([ { "name": "A", "Room": { "_Lamp": "@B", "_Other": null } } ])",
         "Bad: A (Room), _Lamp: expected an object that exists, found \"@B\""},
        {R"([ { "name": "A", "children": [ { "name": "B" } ], "Room": { "_Lamp": "@B" } } ])",
         "expected an object with a scenetest::Lamp, found \"@B\""},
        {R"([ { "use": "lamp", "set": { "Oil": {} } } ])", "Bad: \"set\" finds no \"Oil\" in Lamp"},
        {R"([ { "use": "loop" } ])", "loop: template \"loop\" uses itself"},
        {R"([ { "use": "nowhere" } ])", "there is no resource \"templates/nowhere\""},
        {R"([ { "name": "A", "rect": { "anchor": "middle" } } ])", "is no anchor"},
        {R"([ { "name": "A" ])", "parse error at line 1, column 17"},
        {R"([ { "name": "A", "Room": { "Chair": "missing", "_Lamp": null, "_Other": null, "_Spare": null, "_Door": null, "_Self": null } } ])",
         "there is no resource \"templates/missing\""},
    };
    for (const auto& [text, message] : cases) {
        Write("scenes/Bad", text);
        EXPECT_NE(Load("Bad").find(message), std::string::npos) << Load("Bad") << "\n  wanted: " << message;
        EXPECT_EQ(Scenes::CurrentName(), "Good");
        EXPECT_TRUE(ObjectLoop::FindByPath("Here"));
    }
    Lines.clear();
    // Unlike the cases above, these mistakes do not stop the load. Chair is left out as well but
    // adds no line, so the count is 1 + 5.
    Write("scenes/Odd", R"([ { "name": "A", "Lamp": { "Wats": 1 } }, { "name": "B", "Room": {} } ])");
    EXPECT_EQ(Load("Odd"), "done");
    EXPECT_EQ(Lines.size(), 6u); // the unknown member and the five references that find nothing
}

TEST_F(SceneTest, WhatWasLoadedAheadWaitsForItsChangeAndGoesWhenItIsGivenUp) {
    Write("templates/chair", R"({ "name": "Chair" })");
    Write(
        "scenes/Next",
        R"([ { "name": "Hall", "Room": { "Chair": "chair", "_Lamp": null, "_Other": null, "_Spare": null, "_Door": null, "_Self": null } } ])");
    // The template counts as in use while a scene that names it is held ahead or is the current
    // one, which makes it a probe for whether the loaded data has been let go.
    const auto chairIsHeld = [] { return std::ranges::count(Assets::PathsInUse(), "templates/chair") == 1; };
    const auto pass = [this] {
        for (int i = 0; i < 5; ++i) Frame();
    };
    auto ahead = Scenes::LoadAhead("Next");
    pass();
    EXPECT_TRUE(chairIsHeld());
    EXPECT_FALSE(ObjectLoop::FindByPath("Hall"));
    ahead.reset();
    pass();
    EXPECT_FALSE(chairIsHeld());

    ahead = Scenes::LoadAhead("Next");
    // Assigning drops the handle to "Next" before a frame has run. "Other" has no file yet, so
    // this load fails and its failure stays held in ahead.
    ahead = Scenes::LoadAhead("Other"); // given up before anything has come
    pass();
    EXPECT_FALSE(chairIsHeld());
    EXPECT_NE(Load("Other").find("there is no resource \"scenes/Other\""), std::string::npos);
    Write("scenes/Other", R"([ { "name": "Yard" } ])");
    EXPECT_EQ(Load("Other"), "done"); // though the one that failed is still held

    ahead = Scenes::LoadAhead("Next");
    pass();
    // The file is emptied after its old content was loaded ahead. The first Load must use the held
    // content and show Hall; the second reads the file again, finds no objects and so releases the
    // chair too.
    Write("scenes/Next", "[]");
    EXPECT_EQ(Load("Next"), "done");
    EXPECT_TRUE(ObjectLoop::FindByPath("Hall"));
    EXPECT_EQ(Load("Next"), "done"); // it can be taken once
    EXPECT_FALSE(ObjectLoop::FindByPath("Hall"));
    EXPECT_FALSE(chairIsHeld());
}

TEST_F(SceneTest, OneChangeAtATimeAndASceneLoadedOverItselfIsNew) {
    Write("scenes/Good", R"([ { "name": "Here", "Lamp": {} } ])");
    ASSERT_EQ(Load("Good"), "done");
    const auto lamp = ObjectLoop::Find<Lamp>();
    const auto first = std::make_shared<std::string>();
    // Runs up to its first wait at once, so its change is already under way when Load asks for
    // another. The later request is the one that is dropped.
    Start([](this auto, std::shared_ptr<std::string> said) -> Task<> {
        co_await Scenes::LoadAsync("Good");
        *said = "first";
    }(first));
    EXPECT_EQ(Load("Good"), "dropped");
    EXPECT_EQ(*first, "first");
    // The reference empties because the old lamp died with its scene, although the new scene has
    // the same name and content.
    EXPECT_FALSE(lamp);
    EXPECT_TRUE(ObjectLoop::Find<Lamp>());
}
