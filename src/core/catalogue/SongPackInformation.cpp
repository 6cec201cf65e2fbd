/*
 * Finds the song packs in the content store and loads the backgrounds and sample music of their
 * menus. LoadListAsync groups song addresses by pack, reads the info.json of each pack and hands
 * the entries to SetLoadedAsync; the song addresses stay in the entry, where
 * SongMenuResourceManager picks them up. Backgrounds are fetched by name when asked for and kept
 * until Release(). "base" is requested with every load a pack starts, since its presence is what
 * counts as loaded.
 */
#include "core/catalogue/SongPackInformation.h"

#include "engine/content/LoadAsync.h"
#include "engine/scene/ComponentClass.h"
#include "foundation/QuorDebug.h"
#include "menus/packs/SongPackRemoteAssetsDownloader.h"

#include <algorithm>

namespace QuorBrindlex {

DATA_READER(SongPackLoadData)
COMPONENT(SongPackResourceManager)

// --- Loading -------------------------------------------------------------------------------------------------------------------------

Task<std::shared_ptr<SongPackLoadData>> SongPackDataLoader::GetLoadDataAsync(std::string addressableLoadPath) {
    auto data = co_await engine::ReadJsonAsync<SongPackLoadData>(addressableLoadPath);
    // The rest relies on this set: IsLoaded() tests for it, and the loader looks it up with at().
    if (!data->ParallaxImageDatas.contains("base"))
        throw engine::ContentError("{}: the pack has no background \"base\"", addressableLoadPath);
    for (const char* text : {"Name", "SubTitle", "Type"}) { // the menu reads those of all packs at once
        try {
            // The text is dropped; the call is made for its exception, which becomes an error that
            // names the file. "Year" and "HiddenBackgroundHint" aren't tried here.
            static_cast<void>(data->LanguageDictionary.GetStringByKey(text));
        } catch (const engine::ArgumentError&) {
            throw engine::ContentError("{}: the pack has no \"{}\" in the player's language, nor in English", addressableLoadPath, text);
        }
    }
    co_return data;
}

Task<SongPackDataLoader::Backgrounds> SongPackDataLoader::LoadBackgroundSpritesDictionaryAsync(std::string packAddress,
                                                                                               std::shared_ptr<SongPackLoadData> loadData,
                                                                                               std::set<std::string> names) {
    std::vector<Task<std::shared_ptr<ParallexEffectData>>> loads;
    // at() throws std::out_of_range for a name the pack doesn't have, so callers check for
    // "hidden" before they ask for it.
    for (const std::string& name : names)
        loads.push_back(ParallexEffectData::LoadAsync(packAddress + "/SongPackInfo/MenuInfo/",
                                                      loadData->ParallaxImageDatas.at(name).GetParallexEffectDataInfo()));
    const auto loaded = co_await engine::WhenAll{std::move(loads)};
    Backgrounds backgrounds;
    // Results come in the order of the loads, which is the sorted order of the set, so both can be
    // walked side by side: with "base" and "hidden", the first result is "base".
    for (auto background = loaded.begin(); const std::string& name : names) backgrounds.emplace(name, *background++);
    co_return backgrounds;
}

Task<> SongPackUIIntermediateAssetLoader::LoadAsync(std::set<std::string> backgrounds) {
    // Names already held are dropped: with "base" loaded, a request for "base" and "hidden"
    // fetches just "hidden". If nothing is left, the sample isn't loaded either.
    std::erase_if(backgrounds, [this](const std::string& name) { return ParallaxSprites_.contains(name); });
    if (backgrounds.empty()) co_return;
    auto [loaded, clip] =
        co_await engine::WhenAll{SongPackDataLoader::LoadBackgroundSpritesDictionaryAsync(Address_, LoadData_, backgrounds),
                                 SongMenuDataLoader::LoadSampleAudioAsync(Address_ + "/SongPackInfo/sample.ogg")};
    // merge() leaves names that are already in the map alone, so a background that arrived during
    // the wait keeps its place.
    ParallaxSprites_.merge(loaded);
    SampleAudioClip_ = std::move(clip);
}

void SongPackUIIntermediateAssetLoader::Release() {
    // With "base" gone, IsLoaded() turns false and the getters throw until the next load.
    ParallaxSprites_.clear();
    SampleAudioClip_.reset();
}

void SongPackUIIntermediateAssetLoader::CheckLoaded() const {
    if (!IsLoaded()) throw engine::StateError("Not Initialized");
}
const std::shared_ptr<engine::AudioClip>& SongPackUIIntermediateAssetLoader::GetSampleAudioClip() const {
    return CheckLoaded(), SampleAudioClip_;
}
const SongPackUIIntermediateAssetLoader::Backgrounds& SongPackUIIntermediateAssetLoader::GetParallaxSpritesDictionary() const {
    return CheckLoaded(), ParallaxSprites_;
}

// --- A pack --------------------------------------------------------------------------------------------------------------------------

SongPackInformation::SongPackInformation(std::string addressableAddress, std::shared_ptr<SongPackLoadData> loadData,
                                         std::vector<std::string> songMenuAddressableAddresses)
    : AddressableAddress(std::move(addressableAddress)),
      SongMenuAddressableAddresses(std::move(songMenuAddressableAddresses)),
      LoadData(std::move(loadData)),
      SaveData(LoadData->SaveKey()),
      RemoteAssetDownloader(std::make_shared<SongPackSingleLabelRemoteAssetsDownloader>(LoadData->SongPackAddressableLabel)),
      Loader_(std::make_shared<SongPackUIIntermediateAssetLoader>(AddressableAddress, LoadData)) {}

// The argument is a set, so a pack that opens on "base" asks for it once, not twice.
Task<> SongPackInformation::LoadIntermediateAssetsAsync() { co_await Loader_->LoadAsync({"base", OpeningBackground()}); }

// Works without an earlier LoadIntermediateAssetsAsync, because LoadBackgroundAsync first fetches
// whatever is missing.
Task<> SongPackInformation::LoadPixelsAsync() { co_await LoadBackgroundAsync(OpeningBackground()); }

Task<SongPackInformation::Background> SongPackInformation::LoadBackgroundAsync(std::string name) {
    co_await Loader_->LoadAsync({"base", name});
    // Holding the pointer here keeps the background alive while its pixels load, even if Release()
    // empties the map.
    const Background background = GetBackground(name);
    if (background) co_await ParallexEffectData::LoadPixelsAsync(background);
    co_return background;
}

SongPackInformation::Background SongPackInformation::GetBackground(std::string_view name) const {
    // Two different answers: this throws if "base" isn't loaded, while a missing set of another
    // name gives null below.
    const auto& backgrounds = Loader_->GetParallaxSpritesDictionary();
    const auto found = backgrounds.find(name);
    return found == backgrounds.end() ? nullptr : found->second;
}

bool SongPackInformation::HiddenBackgroundUnlocked() const {
    // Without a "hidden" set the conditions aren't run at all. Otherwise they run anew at each
    // call, so the answer can change between calls.
    return HasHiddenBackgroundParallax() && SerializedBooleanExecutor::RunAndListResult(LoadData->HiddenBackgroundUnlockedConditions);
}

bool SongPackInformation::ShouldPlayUnlockHiddenBackgroundStoryBoard() const {
    return LoadData->OnUnlockHiddenBackgroundStoryBoardTrigger && LoadData->OnUnlockHiddenBackgroundStoryBoardTrigger->ShouldBePlayed();
}

void SongPackInformation::SetIsShowingHiddenBackground(bool show) {
    // While it is locked the call does nothing, whichever value is passed.
    if (HiddenBackgroundUnlocked()) IsShowingHiddenBackground_ = show;
}

// --- All packs -----------------------------------------------------------------------------------------------------------------------

static Task<std::shared_ptr<SongPackInformation>> LoadPackAsync(std::string address, std::vector<std::string> songs) {
    const auto data = co_await SongPackDataLoader::GetLoadDataAsync(address + "/SongPackInfo/info.json");
    co_return std::make_shared<SongPackInformation>(address, data, std::move(songs));
}

Task<> SongPackResourceManager::LoadListAsync() {
    if (IsLoaded()) co_return;
    // A vector, not a map, so packs and their songs keep the order in which the store lists them.
    std::vector<std::pair<std::string, std::vector<std::string>>> packs; // with their songs' addresses
    for (const std::string& address : co_await engine::ContentStore::AddressesAsync("SongPack")) {
        // The pack is the first two folders and the song the first three:
        // "A/B/C/MenuInfo/MenuData.json" gives pack "A/B" and song "A/B/C". Without any slash,
        // npos + 1 wraps to 0 and the second search finds nothing either.
        const auto packEnd = address.find('/', address.find('/') + 1);
        if (address.find('/') == std::string::npos || packEnd == std::string::npos) continue;
        const std::string pack = address.substr(0, packEnd), song = address.substr(0, address.find('/', packEnd + 1));
        // The file must lie exactly there: "A/B/SongPackInfo/info.json" gives song
        // "A/B/SongPackInfo" and fails the comparison. A pack without a matching song never enters
        // the list.
        if (address != song + "/MenuInfo/MenuData.json") continue; // a pack also has folders of its own, such as its story's
        auto found = std::ranges::find(packs, pack, &std::pair<std::string, std::vector<std::string>>::first);
        if (found == packs.end()) found = packs.insert(packs.end(), {pack, {}});
        // An address listed twice adds its song once.
        if (!std::ranges::count(found->second, song)) found->second.push_back(song);
    }
    std::vector<Task<std::shared_ptr<SongPackInformation>>> loads;
    // The song lists are moved out, so packs is of no use after this loop.
    for (auto& [address, songs] : packs) loads.push_back(LoadPackAsync(address, std::move(songs)));
    co_await SetLoadedAsync(std::move(loads));
}

int SongPackResourceManager::ReachOn(std::string_view scene) const { return scene == SceneNames::CollectionMenu ? 1 : -1; }

} // namespace QuorBrindlex
