#include "engine/object/ObjectLoop.h"

#include "engine/base/Log.h"

#include <algorithm>

namespace engine {

namespace {
struct Updated {
    Component* Which;
    int Order;
};

struct State {
    std::vector<std::shared_ptr<SceneObject>> Roots;
    std::vector<Updated> Updates; // sorted, but for what came since
    bool UpdatesAreSorted = true, TreeIsNumbered = true;
    unsigned TreeVersion = 0;
    std::vector<Component*> Starting;
    std::vector<std::shared_ptr<SceneObject>> DeadObjects; // all their memory stays until the frame's end
    std::vector<Component*> DeadComponents;
    std::vector<std::vector<Component*>> Lists; // lent to calls, which may be nested
};
State& World() {
    static State& world = *new State;
    return world;
}

/// A list for the time of a call, in memory that is already there.
class Borrowed {
public:
    Borrowed() {
        if (World().Lists.empty()) return;
        List = std::move(World().Lists.back());
        World().Lists.pop_back();
    }
    ~Borrowed() {
        List.clear();
        World().Lists.push_back(std::move(List));
    }
    Borrowed(const Borrowed&) = delete;

    template <class Wanted>
    void Collect(const SceneObject& branch, const Wanted& wanted) {
        for (const auto& component : branch.Components())
            if (!component->IsGone() && wanted(*component)) List.push_back(component.get());
        for (const auto& child : branch.Children()) Collect(*child, wanted);
    }
    void Sort() {
        const auto order = [](const Component* component) { return component->Order(); };
        if (!std::ranges::is_sorted(List, {}, order)) std::ranges::stable_sort(List, {}, order);
    }

    std::vector<Component*> List;
};

template <class Call>
void CallGuarded(Component& component, const Call& call) {
    Guarded([&] { return component.Describe(); }, call);
}
} // namespace

std::span<const std::shared_ptr<SceneObject>> ObjectLoop::Roots() { return World().Roots; }

std::vector<std::shared_ptr<SceneObject>>& ObjectLoop::AllRoots() { return World().Roots; }

Ref<SceneObject> ObjectLoop::FindByPath(std::string_view path) {
    const auto slash = path.find('/');
    const std::string_view first = path.substr(0, slash);
    for (const auto& root : World().Roots) {
        if (root->Name == first) {
            if (slash == std::string_view::npos) return root.get();
            if (auto found = root->FindByPath(path.substr(slash + 1))) return found;
        }
        if (auto found = root->FindByPath(path)) return found;
    }
    return {};
}

// --- Creating and enabling -------------------------------------------------------------------------------------------

void ObjectLoop::CreateAndEnable(Branches branches) {
    Borrowed found;
    for (const auto& branch : branches)
        found.Collect(*branch, [](const Component& component) { return component.Object().IsActive() && !component.IsEnabled_; });
    found.Sort();
    for (Component* component : found.List) EnableOne(*component);
}

void ObjectLoop::EnableOne(Component& component) {
    // Each call may hide or destroy anything, so the conditions are read anew.
    if (component.IsGone() || !component.Object().IsActive()) return;
    if (!component.IsCreated_) {
        component.IsCreated_ = true;
        CallGuarded(component, [&] { component.Created(); });
    }
    if (component.IsEnabled_ || !component.IsActive()) return;
    component.IsEnabled_ = true;
    if (component.NeedsUpdate_ && !component.IsListed_) {
        component.IsListed_ = true;
        World().Updates.push_back({&component, component.Order()});
        World().UpdatesAreSorted = false;
    }
    if (!component.IsStarted_ && !component.WaitsForStart_) {
        component.WaitsForStart_ = true;
        World().Starting.push_back(&component);
    }
    CallGuarded(component, [&] { component.ActiveChanged(true); });
    CallGuarded(component, [&] { component.Enabled(); });
}

void ObjectLoop::DisableOne(Component& component) {
    if (!component.IsEnabled_) return;
    component.IsEnabled_ = false;
    CallGuarded(component, [&] { component.ActiveChanged(false); });
    CallGuarded(component, [&] { component.Disabled(); });
}

void ObjectLoop::Disable(SceneObject& branch) {
    Borrowed found;
    found.Collect(branch, [](const Component& component) { return component.IsEnabled_; });
    found.Sort();
    for (Component* component : found.List)
        if (!component->IsActive()) DisableOne(*component);
}

void ObjectLoop::StartWaiting() {
    if (World().Starting.empty()) return;
    Borrowed started;
    while (!World().Starting.empty()) {
        Borrowed waiting;
        waiting.List.swap(World().Starting);
        waiting.Sort();
        for (Component* component : waiting.List) {
            component->WaitsForStart_ = false;
            // Hidden before its start, it starts after its next showing, unless a whole scene is starting.
            if (component->IsGone() || component->IsStarted_ || !(component->IsEnabled_ || component->StartsHidden_)) continue;
            component->IsStarted_ = true;
            started.List.push_back(component);
            CallGuarded(*component, [&] { component->Started(); });
        }
    }
    for (Component* component : started.List)
        if (!component->IsGone()) CallGuarded(*component, [&] { Start(component->Run()); });
}

// --- The frame ---------------------------------------------------------------------------------------------------------

void ObjectLoop::TreeChanged() {
    World().TreeIsNumbered = false;
    World().UpdatesAreSorted = false;
}

void ObjectLoop::Update() {
    StartWaiting();
    State& world = World();
    if (!world.UpdatesAreSorted) {
        NumberTree();
        std::ranges::sort(world.Updates, [](const Updated& a, const Updated& b) {
            if (a.Order != b.Order) return a.Order < b.Order;
            if (const int x = a.Which->Object().TreeIndex_, y = b.Which->Object().TreeIndex_; x != y) return x < y;
            return a.Which->Place_ < b.Which->Place_;
        });
        world.UpdatesAreSorted = true;
    }
    const std::size_t count = world.Updates.size(); // what is enabled meanwhile begins in the next frame
    bool areAllNeeded = true;
    for (std::size_t i = 0; i < count; ++i) {
        Component& component = *world.Updates[i].Which;
        // Most move their object: it is fetched early, so that nobody waits for the memory.
        if (i + 8 < count) __builtin_prefetch(&world.Updates[i + 8].Which->Object().Position_);
        if (component.IsEnabled_) CallGuarded(component, [&] { component.Update(); });
        areAllNeeded &= component.IsEnabled_ && component.NeedsUpdate_;
    }
    if (areAllNeeded) return;
    std::erase_if(world.Updates, [](const Updated& entry) {
        const bool drop = !entry.Which->IsEnabled_ || !entry.Which->NeedsUpdate_;
        if (drop) entry.Which->IsListed_ = false;
        return drop;
    });
}

unsigned ObjectLoop::NumberTree() {
    State& world = World();
    if (world.TreeIsNumbered) return world.TreeVersion;
    int index = 0;
    const auto number = [&](const auto& self, SceneObject& object) -> void {
        object.TreeIndex_ = index++;
        for (const auto& child : object.Children_) self(self, *child);
    };
    for (const auto& root : world.Roots) number(number, *root);
    world.TreeIsNumbered = true;
    return ++world.TreeVersion;
}

void ObjectLoop::Tell(void (*call)(Component&, bool), bool value) {
    Borrowed all;
    for (const auto& root : World().Roots) all.Collect(*root, [](const Component& component) { return component.IsEnabled_; });
    all.Sort();
    for (Component* component : all.List)
        if (!component->IsGone()) CallGuarded(*component, [&] { call(*component, value); });
}

void ObjectLoop::TellPaused(bool paused) {
    Tell([](Component& component, bool value) { component.ApplicationPaused(value); }, paused);
}

void ObjectLoop::TellFocused(bool focused) {
    Tell([](Component& component, bool value) { component.ApplicationFocused(value); }, focused);
}

// --- Placing and destroying --------------------------------------------------------------------------------------------

void ObjectLoop::Place(const std::shared_ptr<SceneObject>& branch, SceneObject* parent) {
    if (parent && parent->IsGone())
        throw MissingReferenceError("\"{}\" can't be put below {}, which is destroyed", branch->Name, parent->Name);
    branch->Parent_ = parent;
    (parent ? parent->Children_ : World().Roots).push_back(branch);
    branch->Moved();
    if (parent && !parent->InScene_) return; // a branch that is still being built
    TreeChanged();
    branch->SetActiveBelow(parent ? parent->Active_ : true);
    if (parent) Layouts::Ask(*parent);
    CreateAndEnable({&branch, 1});
}

void ObjectLoop::ReplaceScene(Branches roots, const std::function<void()>& standing) {
    State& world = World();
    for (;;) {
        const auto leaving = std::ranges::find_if(world.Roots, [](const auto& root) { return !root->Persistent_; });
        if (leaving == world.Roots.end()) break;
        DestroyBranch(**leaving);
    }
    FreeDead();

    for (const auto& root : roots) {
        world.Roots.push_back(root);
        root->SetActiveBelow(true);
    }
    TreeChanged();
    CreateAndEnable(roots);
    standing();
    for (Component* component : world.Starting) component->StartsHidden_ = true;
    StartWaiting();
}

void ObjectLoop::SetGoneBelow(SceneObject& branch) {
    for (const auto& component : branch.Components_) component->SetGone();
    for (const auto& child : branch.Children_) SetGoneBelow(*child);
    branch.SetGone();
}

void ObjectLoop::DestroyBranch(SceneObject& branch) {
    if (branch.IsGone() || branch.Dying_) return;
    branch.Dying_ = true;
    for (bool found = true; found;) { // again, if the calls themselves have created something below it
        Borrowed living;
        living.Collect(branch, [](const Component& component) { return component.IsCreated_; });
        living.Sort();
        found = !living.List.empty();
        for (Component* component : living.List) DisableOne(*component);
        for (Component* component : living.List) {
            if (!std::exchange(component->IsCreated_, false)) continue;
            CallGuarded(*component, [&] { component->Destroyed(); });
        }
    }
    const std::shared_ptr<SceneObject> kept = branch.shared_from_this();
    SetGoneBelow(branch);
    std::erase(branch.Parent_ ? branch.Parent_->Children_ : World().Roots, kept);
    if (branch.Parent_) Layouts::Ask(*branch.Parent_);
    TreeChanged();
    World().DeadObjects.push_back(kept);
}

void Destroy(const Ref<SceneObject>& object) {
    if (object) ObjectLoop::DestroyBranch(*object);
}

void Destroy(const Ref<Component>& component) {
    if (component) ObjectLoop::DestroyOne(*component);
}

void ObjectLoop::DestroyOne(Component& component) {
    DisableOne(component);
    if (std::exchange(component.IsCreated_, false)) CallGuarded(component, [&] { component.Destroyed(); });
    if (component.IsGone()) return; // by its own last call
    component.SetGone();
    World().DeadComponents.push_back(&component);
}

void ObjectLoop::FreeDead() {
    State& world = World();
    while (!world.DeadObjects.empty() || !world.DeadComponents.empty()) { // the end of a task may destroy more
        const auto objects = std::exchange(world.DeadObjects, {});
        const auto components = std::exchange(world.DeadComponents, {});
        std::vector<Component*> gone = components;
        const auto collect = [&](const auto& self, const SceneObject& object) -> void {
            for (const auto& component : object.Components_) gone.push_back(component.get());
            for (const auto& child : object.Children_) self(self, *child);
        };
        for (const auto& object : objects) collect(collect, *object);

        const auto isDead = [](const Component* component) { return component->IsGone(); };
        std::erase_if(world.Updates, [&](const Updated& entry) { return isDead(entry.Which); });
        std::erase_if(world.Starting, isDead);
        Tasks::EndTasksOf(gone);

        // A component whose task lives on stays with its object, which the task keeps.
        for (Component* component : components)
            if (!component->Tasks_)
                std::erase_if(component->Object().Components_, [&](const auto& owned) { return owned.get() == component; });
    }
}

} // namespace engine
