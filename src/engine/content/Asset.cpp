/*
 * Keeps a weak entry for each type and path, so that whoever asks while an asset is held gets the
 * same object. `Find` starts loading on a worker and returns at once; the worker publishes the
 * outcome through the asset's state, which `WaitFor` sleeps on and `AllReady` polls. `Collect`
 * gathers what `Find` and `Need` are asked for meanwhile, and may be nested.
 */
#include "engine/content/Asset.h"

#include "engine/base/Workers.h"
#include "engine/content/ContentStore.h"

#include <condition_variable>
#include <map>
#include <mutex>
#include <utility>

namespace engine {

namespace {
struct Key {
    std::type_index Type;
    std::string Path;
    auto operator<=>(const Key&) const = default;
};

// Main thread only, but for the mutex and what it guards.
struct State {
    std::map<Key, std::weak_ptr<Asset>> Known;
    std::size_t SweepAt = 64;
    std::vector<std::shared_ptr<Asset>>* Collected = nullptr;
    std::mutex Mutex;
    std::condition_variable Loaded;
};

State& Cache() {
    // Never destroyed: the workers are detached and may still need the mutex while the process
    // ends.
    static State& state = *new State;
    return state;
}
} // namespace

std::shared_ptr<Asset> Assets::Find(std::type_index type, std::string_view folder, std::string_view name,
                                    std::span<const std::string_view> extensions, Maker make) {
    // Downloadable items are named in full.
    const std::string path = ContentStore::IsAddress(name, extensions) ? std::string(name) : fmt::format("{}{}", folder, name);
    State& state = Cache();
    // A new entry holds an empty pointer, so `lock` gives null for it just as for an expired one.
    const auto found = state.Known.try_emplace(Key{type, path}).first;
    std::shared_ptr<Asset> asset = found->second.lock();
    if (!asset || asset->LoadState() == Asset::State::Failed) { // what failed once may be there by now
        asset = make();
        asset->Path_ = path;
        found->second = asset;
        // The job shares the asset, which thus lives until it is decoded even if everybody else
        // lets go. `extensions` is only a view and must outlive the job, as a class's static array
        // does.
        Workers::Run([asset, extensions] {
            auto outcome = Asset::State::Ready;
            try {
                asset->Decode(ContentStore::Read(asset->Path_, extensions));
            } catch (...) {
                asset->Error_ = std::current_exception();
                outcome = Asset::State::Failed;
            }
            {
                // Without the mutex the state could change between a waiter's check and its sleep,
                // and the wake-up would be lost.
                const std::lock_guard lock(Cache().Mutex);
                asset->State_.store(outcome, std::memory_order_release);
            }
            Cache().Loaded.notify_all();
        });
    }
    if (state.Collected) state.Collected->push_back(asset);
    // Sweeping waits until the map has outgrown twice what the last sweep left, plus 64: with 100
    // left, the next comes at 265 entries.
    if (state.Known.size() > state.SweepAt) {
        std::erase_if(state.Known, [](const auto& entry) { return entry.second.expired(); });
        state.SweepAt = state.Known.size() * 2 + 64;
    }
    return asset;
}

void Assets::DecodeNow(Asset& asset, std::string_view name, std::string bytes) {
    // The asset stays out of `Known`, so `Find` never hands it out under this name.
    asset.Path_ = name;
    asset.Decode(std::move(bytes));
    asset.SetReady();
}

void Assets::WaitFor(const Asset& asset) {
    {
        std::unique_lock lock(Cache().Mutex);
        Cache().Loaded.wait(lock, [&] { return asset.LoadState() != Asset::State::Loading; });
    }
    RaiseError(asset);
}

void Assets::RaiseError(const Asset& asset) {
    if (asset.LoadState() == Asset::State::Failed) std::rethrow_exception(asset.Error_);
}

std::vector<std::string> Assets::PathsInUse() {
    std::vector<std::string> paths;
    for (const auto& [key, asset] : Cache().Known)
        if (!asset.expired()) paths.push_back(key.Path);
    return paths;
}

std::vector<std::shared_ptr<Asset>> Assets::Collect(const std::function<void()>& ask) {
    std::vector<std::shared_ptr<Asset>> assets;
    struct Scope {
        std::vector<std::shared_ptr<Asset>>* Outer;
        // Runs also when `ask` throws; else `Collected` would point to a list that is gone.
        ~Scope() { Cache().Collected = Outer; }
    } scope{std::exchange(Cache().Collected, &assets)};
    ask();
    if (scope.Outer) scope.Outer->insert(scope.Outer->end(), assets.begin(), assets.end());
    return assets;
}

void Assets::Need(std::span<const std::shared_ptr<Asset>> assets) {
    if (auto* collected = Cache().Collected) collected->insert(collected->end(), assets.begin(), assets.end());
}

bool Assets::AllReady(std::span<const std::shared_ptr<Asset>> assets) {
    // Two passes, so that an error is raised only when none of them is still loading.
    for (const auto& asset : assets)
        if (asset->LoadState() == Asset::State::Loading) return false;
    for (const auto& asset : assets) RaiseError(*asset);
    return true;
}

} // namespace engine
