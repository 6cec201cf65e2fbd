#pragma once

#include "engine/base/Log.h"
#include "engine/content/Asset.h"
#include "engine/content/ContentStore.h"
#include "engine/task/Waits.h"

#include <algorithm>
#include <memory>
#include <string>
#include <utility>
#include <vector>

namespace engine {

/// An asset, whole. Raises what is wrong with it.
template <class T>
Task<std::shared_ptr<T>> LoadAsync(std::string path) {
    const auto asset = Assets::Get<T>(path);
    if (asset->LoadState() == Asset::State::Loading) co_await Until([&] { return asset->LoadState() != Asset::State::Loading; });
    Assets::RaiseError(*asset);
    co_return asset;
}

/// Several at once, in the order of their paths.
template <class T>
Task<std::vector<std::shared_ptr<T>>> LoadAllAsync(std::vector<std::string> paths) {
    std::vector<Task<std::shared_ptr<T>>> tasks;
    for (std::string& path : paths) tasks.push_back(LoadAsync<T>(std::move(path)));
    co_return co_await WhenAll{std::move(tasks)};
}

/// The same, but none in place of what can't be loaded, which the log tells.
template <class T>
Task<std::vector<std::shared_ptr<T>>> LoadThoseThereAsync(std::vector<std::string> paths) {
    std::vector<std::shared_ptr<T>> assets;
    for (const std::string& path : paths) assets.push_back(Assets::Get<T>(path));
    const auto isLoading = [](const auto& asset) { return asset->LoadState() == Asset::State::Loading; };
    while (std::ranges::any_of(assets, isLoading)) co_await NextFrame();
    for (auto& asset : assets)
        if (!Guarded([&] { return asset->Path(); }, [&] { Assets::RaiseError(*asset); })) asset = nullptr;
    co_return assets;
}

/// The text of a downloadable item, which is kept by nobody. Blocks; from any thread.
inline std::string ReadText(std::string_view address) {
    static constexpr std::string_view texts[] = {".json", ".txt", ".csv"};
    return ContentStore::Read(address, texts);
}
inline Task<std::string> ReadTextAsync(std::string address) {
    co_return co_await OnWorker([address = std::move(address)] { return ReadText(address); });
}

/// The same, read as an object.
template <class T>
Task<std::shared_ptr<T>> ReadJsonAsync(std::string address) {
    const std::string text = co_await ReadTextAsync(address);
    auto read = std::make_shared<T>();
    FromJson(ParseJson(text, address), *read, address);
    co_return read;
}

} // namespace engine
