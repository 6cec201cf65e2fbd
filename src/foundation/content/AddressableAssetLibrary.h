#pragma once

#include "engine/content/LoadAsync.h"

#include <functional>
#include <map>
#include <memory>
#include <string>
#include <vector>

namespace QuorBrindlex {

/// Assets that live and die together, each under a key made from its address.
template <class T>
using AddressableAssetLibrary = std::map<std::string, std::shared_ptr<T>, std::less<>>;

/// Two assets with one key are an error: one of them would never be seen.
template <class T>
void AddAsset(AddressableAssetLibrary<T>& library, const std::string& key, std::shared_ptr<T> asset) {
    if (!library.emplace(key, std::move(asset)).second) throw engine::ArgumentError("two assets are named \"{}\"", key);
}

/// All at once. If one is missing or damaged, nothing stays loaded.
template <class T>
engine::Task<AddressableAssetLibrary<T>> LoadLibraryAsync(std::vector<std::string> addresses,
                                                          std::function<std::string(const std::string&)> keyingScheme) {
    const auto assets = co_await engine::LoadAllAsync<T>(addresses);
    AddressableAssetLibrary<T> library;
    for (std::size_t i = 0; i < addresses.size(); ++i) AddAsset(library, keyingScheme(addresses[i]), assets[i]);
    co_return library;
}

} // namespace QuorBrindlex
