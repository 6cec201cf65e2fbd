/*
 * Prepares a scene beside the running one and swaps the two between frames. LoadAsync awaits the
 * preparation, leaves the result in the shared State and waits in SceneChange; ChangeIfReady picks
 * both up, replaces the scene and wakes the waiting task. IsChanging admits one such change at a
 * time, while LoadAhead can start the preparation earlier.
 */
#include "engine/scene/Scenes.h"

#include "engine/base/Log.h"
#include "engine/content/ContentStore.h"
#include "engine/object/ObjectLoop.h"
#include "engine/scene/LoadTemplate.h"
#include "engine/task/Waits.h"

namespace engine {

namespace {

struct NewScene {
    std::string Name;
    std::vector<std::shared_ptr<SceneObject>> Roots;
    std::vector<std::shared_ptr<Asset>> Assets; // held until its objects hold them
};

// Holds the scene by shared pointer, so the coroutine can still write to it if the SceneAhead has
// gone.
Task<> PrepareAsync(std::shared_ptr<NewScene> scene, std::stop_token) {
    // The name is copied into the lambda, which runs on a worker; objects are built only after
    // that.
    const auto texts = co_await OnWorker([name = scene->Name] {
        const bool isAddress = ContentStore::IsAddress(name, Template::Extensions);
        return SceneBuilder::Expand(ContentStore::Read(isAddress ? name : "scenes/" + name, Template::Extensions), name);
    });
    scene->Assets = co_await LoadWithAllTheyNameAsync(Assets::Collect([&] { scene->Roots = SceneBuilder::BuildScene(texts); }));
}

} // namespace

/// A scene that is being loaded, or is; it stands nowhere yet.
class SceneAhead {
public:
    explicit SceneAhead(const std::string& name) : Scene(std::make_shared<NewScene>(NewScene{name, {}, {}})) {
        // Not in the initializer list: GivenUp is declared after Loading and wouldn't exist yet.
        Loading = PrepareAsync(Scene, GivenUp.get_token());
    }
    ~SceneAhead() { GivenUp.request_stop(); }
    SceneAhead(const SceneAhead&) = delete;

    std::shared_ptr<NewScene> Scene;
    SharedTask<> Loading;
    std::stop_source GivenUp;
};

namespace {

struct State {
    std::string Current;
    bool IsChanging = false;
    // Weak, so that the preparation ends when the last holder of LoadAhead's result lets go.
    std::weak_ptr<SceneAhead> Ahead; // until the change to it begins
    std::optional<NewScene> Ready;
    Wait* Change = nullptr;
    Event<const std::string&> Loaded;
};
State& Now() {
    // Never deleted, so it can still be used while other statics are destroyed at exit.
    static State& state = *new State;
    return state;
}

/// Goes on when the prepared scene has taken the old one's place.
class [[nodiscard]] SceneChange {
public:
    // Never ready at once, so the task always waits until ChangeIfReady calls Done.
    bool IsReady() { return false; }
    void Begin(Wait& wait) { Now().Change = &wait; }
    void Result() {}
    // Without this, ChangeIfReady would reach for a wait that has gone.
    void Abandon() { Now().Change = nullptr; }
};

} // namespace

// The same name joins the preparation under way. Another name takes its place here, while the
// earlier one goes on for as long as its caller holds it.
std::shared_ptr<SceneAhead> Scenes::LoadAhead(const std::string& name) {
    if (auto ahead = Now().Ahead.lock(); ahead && ahead->Scene->Name == name) return ahead;
    const auto ahead = std::make_shared<SceneAhead>(name);
    Now().Ahead = ahead;
    return ahead;
}

Task<> Scenes::LoadAsync(std::string name) {
    if (Now().IsChanging) {
        Log::Warning("scene \"{}\" isn't loaded: another one is on its way", name);
        throw Cancelled{};
    }
    Now().IsChanging = true;
    // Its destructor runs on success, error and cancellation alike, so the next request is let in
    // again.
    struct Changing {
        ~Changing() {
            Now().IsChanging = false;
            Now().Ready.reset(); // the change was given up
        }
    } changing;
    const auto ahead = LoadAhead(name);
    // The prepared scene is moved out below, so a later LoadAhead of the same name has to begin a
    // new one.
    Now().Ahead.reset();
    co_await ahead->Loading;
    Now().Ready = std::move(*ahead->Scene);
    co_await SceneChange();
}

Task<> Scenes::LoadForRestartAsync(std::string name) {
    while (IsChanging()) co_await NextFrame();
    co_await LoadAsync(std::move(name));
}

const std::string& Scenes::CurrentName() { return Now().Current; }

bool Scenes::IsChanging() { return Now().IsChanging; }

Event<const std::string&>& Scenes::Loaded() { return Now().Loaded; }

bool Scenes::ChangeIfReady() {
    State& now = Now();
    // Both are needed: after Abandon a scene may still be ready with nobody waiting for it.
    if (!now.Ready || !now.Change) return false;
    // State is emptied before the swap, so code that runs during it finds no change left to make.
    const NewScene scene = std::move(*now.Ready);
    now.Ready.reset();
    Wait* change = std::exchange(now.Change, nullptr);
    change->Task()->Excuse(); // who awaits the change may stand in the scene that goes
    // The name is set before Loaded is raised, so listeners already read the new one from
    // CurrentName.
    ObjectLoop::ReplaceScene(scene.Roots, [&] {
        now.Current = scene.Name;
        now.Loaded.Raise(now.Current);
    });
    change->Done();
    return true;
}

} // namespace engine
