#include "engine/scene/Scenes.h"

#include "engine/base/Log.h"
#include "engine/content/ContentStore.h"
#include "engine/object/ObjectLoop.h"
#include "engine/scene/LoadTemplate.h"

namespace engine {

namespace {

struct NewScene {
    std::string Name;
    std::vector<std::shared_ptr<SceneObject>> Roots;
    std::vector<std::shared_ptr<Asset>> Assets; // held until its objects hold them
};

struct State {
    std::string Current;
    bool IsChanging = false;
    std::optional<NewScene> Ready;
    Wait* Change = nullptr;
    Event<const std::string&> Loaded;
};
State& Now() {
    static State& state = *new State;
    return state;
}

/// Goes on when the prepared scene has taken the old one's place.
class [[nodiscard]] SceneChange {
public:
    bool IsReady() { return false; }
    void Begin(Wait& wait) { Now().Change = &wait; }
    void Result() {}
    void Abandon() { Now().Change = nullptr; }
};

Task<NewScene> PrepareAsync(std::string name, std::string path, std::vector<std::string_view> extensions) {
    NewScene scene{name, {}, {}};
    const auto texts = co_await OnWorker([=] { return SceneBuilder::Expand(ContentStore::Read(path, extensions), name); });
    scene.Assets = co_await LoadWithAllTheyNameAsync(Assets::Collect([&] { scene.Roots = SceneBuilder::BuildScene(texts); }));
    co_return scene;
}

Task<> ChangeAsync(std::string name, std::string path, std::vector<std::string_view> extensions) {
    if (Now().IsChanging) {
        Log::Warning("scene \"{}\" isn't loaded: another one is on its way", name);
        throw Cancelled{};
    }
    Now().IsChanging = true;
    struct Changing {
        ~Changing() { Now().IsChanging = false; }
    } changing;
    Now().Ready = co_await PrepareAsync(std::move(name), std::move(path), std::move(extensions));
    co_await SceneChange();
}

} // namespace

Task<> Scenes::LoadAsync(std::string name) { return ChangeAsync(name, "scenes/" + name, {".json"}); }

Task<> Scenes::LoadFromAddressAsync(std::string address) { return ChangeAsync(address, address, {""}); }

Task<> Scenes::LoadForRestartAsync(std::string name) {
    while (IsChanging()) co_await NextFrame();
    co_await LoadAsync(std::move(name));
}

const std::string& Scenes::CurrentName() { return Now().Current; }

bool Scenes::IsChanging() { return Now().IsChanging; }

Event<const std::string&>& Scenes::Loaded() { return Now().Loaded; }

bool Scenes::ChangeIfReady() {
    State& now = Now();
    if (!now.Ready || !now.Change) return false;
    const NewScene scene = std::move(*now.Ready);
    now.Ready.reset();
    Wait* change = std::exchange(now.Change, nullptr);
    change->Task()->Excuse(); // who awaits the change may stand in the scene that goes
    ObjectLoop::ReplaceScene(scene.Roots, [&] {
        now.Current = scene.Name;
        now.Loaded.Raise(now.Current);
    });
    change->Done();
    return true;
}

} // namespace engine
