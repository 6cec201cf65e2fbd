/*
 * Reads the playlist's JSON list and joins each entry with the player's save record. The
 * container's constructor rejects an entry that starts locked without a way to unlock it;
 * LoadAsync logs such an entry, leaves it out and sorts the rest. It raises an error only if the
 * list can't be read or no entry survives.
 */
#include "menus/packs/UnlockableIngameMusic.h"

#include "engine/content/LoadAsync.h"

#include <algorithm>

namespace QuorBrindlex {

DATA_READER(UnlockableIngameMusicJsonData)

UnlockableIngameMusicContainer::UnlockableIngameMusicContainer(UnlockableIngameMusicJsonData loadData)
    : LoadData(std::move(loadData)), SaveData(LoadData.SaveKey()) {
    if (!LoadData.IsUnlocked && !LoadData.UnlockMethod)
        throw engine::ContentError("{} is locked and doesn't say how it is unlocked", LoadData.UUID);
}

Task<std::shared_ptr<engine::AudioClip>> UnlockableIngameMusicContainer::LoadAudioClipAsnyc() const {
    return engine::LoadAsync<engine::AudioClip>("AudioAsset/InGamePlaylist/" + LoadData.ResourceLoadPath);
}

Task<IngameMusicResourceLoader::Containers> IngameMusicResourceLoader::LoadAsync() {
    const auto list = co_await engine::ReadJsonAsync<std::vector<UnlockableIngameMusicJsonData>>(ResourceListJsonPath);
    Containers containers;
    for (UnlockableIngameMusicJsonData& music : *list) {
        try {
            containers.push_back(std::make_shared<UnlockableIngameMusicContainer>(std::move(music)));
        } catch (const engine::Error&) { // the others can be played
            engine::Log::Failure(ResourceListJsonPath, std::current_exception());
        }
    }
    if (containers.empty()) throw engine::ContentError("{}: the playlist needs a song to begin with", ResourceListJsonPath);
    // Stable, so songs with the same OrderIndex keep the order of the list: 2, 1a, 1b becomes 1a,
    // 1b, 2.
    std::ranges::stable_sort(containers, {}, &UnlockableIngameMusicContainer::OrderIndex);
    co_return containers;
}

} // namespace QuorBrindlex
