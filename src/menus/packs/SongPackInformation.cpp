/*
 * Finds the song packs among the content addresses and builds an object for each, with its data,
 * its save record and the addresses of its songs. Pictures and the sample clip are left out at
 * that point: the pack's loader fetches them when LoadIntermediateAssetsAsync is called, and
 * Background throws until they are there. The state of the hidden background is worked out from
 * the unlock conditions at each question, not stored.
 */
#include "menus/packs/SongPackInformation.h"

#include "engine/base/Text.h"
#include "engine/content/LoadAsync.h"
#include "engine/scene/ComponentClass.h"
#include "foundation/QuorDebug.h"

#include <algorithm>

namespace QuorBrindlex {

DATA_READER(SongPackLoadData)
COMPONENT(SongPackResourceManager)

// --- Pictures and music --------------------------------------------------------------------------------------------------------------

static Task<std::shared_ptr<ParallexEffectData>> LoadBackgroundAsync(std::string address, ParallexEffectDataInfoContainer background) {
    // Address and container are held by value because this coroutine goes on after the loop pass
    // that started it. For the pack "Packs/Alpha" and the file "a.png" the address is
    // "Packs/Alpha/SongPackInfo/MenuInfo/a.png".
    std::vector<std::string> addresses;
    for (const std::string& name : background.FileNames) addresses.push_back(address + "/SongPackInfo/MenuInfo/" + name);
    co_return ParallexEffectData::GetNewParallaxSprite(co_await engine::LoadAllAsync<engine::Picture>(std::move(addresses)), background.GetYPivots());
}

Task<> SongPackUIIntermediateAssetLoader::LoadAsync() {
    if (IsLoaded()) co_return;
    std::vector<std::string> names;
    std::vector<Task<std::shared_ptr<ParallexEffectData>>> backgrounds;
    // The name and the load of a background are added together, so that the two lists can be
    // matched by index at the end.
    for (const auto& [name, candidates] : LoadData_->ParallaxImageDatas) {
        names.push_back(name);
        backgrounds.push_back(LoadBackgroundAsync(Address_, candidates.GetParallexEffectDataInfo()));
    }
    auto clip = engine::LoadAsync<engine::AudioClip>(Address_ + "/SongPackInfo/sample.ogg");
    const auto loaded = co_await engine::WhenAll{std::move(backgrounds)};
    // Both waits are over before a member is filled, so a failed load leaves the loader as it was.
    SampleAudioClip_ = co_await std::move(clip);
    for (std::size_t i = 0; i < names.size(); ++i) ParallaxSprites_.emplace(names[i], loaded[i]);
}

void SongPackUIIntermediateAssetLoader::Release() {
    // Gives up the loader's share alone: whoever still holds a background or the clip can go on
    // using it.
    ParallaxSprites_.clear();
    SampleAudioClip_.reset();
}

void SongPackUIIntermediateAssetLoader::CheckLoaded() const {
    if (!IsLoaded()) throw engine::StateError("Not Initialized");
}
// The comma runs the check first and then yields the member, so a caller gets an exception instead
// of an empty pointer.
const std::shared_ptr<engine::AudioClip>& SongPackUIIntermediateAssetLoader::GetSampleAudioClip() const { return CheckLoaded(), SampleAudioClip_; }
const SongPackUIIntermediateAssetLoader::Backgrounds& SongPackUIIntermediateAssetLoader::GetParallaxSpritesDictionary() const {
    return CheckLoaded(), ParallaxSprites_;
}

// --- A pack --------------------------------------------------------------------------------------------------------------------------

SongPackInformation::SongPackInformation(std::string addressableAddress, std::shared_ptr<SongPackSaveData> saveData, std::shared_ptr<SongPackLoadData> loadData,
                                         std::vector<std::string> songMenuAddressableAddresses)
    : AddressableAddress(std::move(addressableAddress)), SongMenuAddressableAddresses(std::move(songMenuAddressableAddresses)), SaveData(std::move(saveData)),
      LoadData(std::move(loadData)), Loader_(std::make_shared<SongPackUIIntermediateAssetLoader>(AddressableAddress, LoadData)) {
    // Read from the member, since the parameter has been moved from. A throw here costs just this
    // pack, as SongPackResourceManager catches it pack by pack.
    const std::string& label = LoadData->SongPackAddressableLabel;
    if (engine::IsBlank(label)) throw engine::ArgumentError("{} is not a valid Song Pack Addressable Label.", label);
}

std::shared_ptr<SongPackSaveData> SongPackInformation::GenerateSaveData() const {
    // A new record under the same key with the present unlock state. SaveData isn't changed, and
    // nothing is written to disk here.
    auto data = std::make_shared<SongPackSaveData>(LoadData->SaveKey());
    data->IsUnlocked = IsUnlocked();
    return data;
}

void SongPackInformation::CombineSaveLoadDatas(std::shared_ptr<SongPackSaveData> saveData, std::shared_ptr<SongPackLoadData> loadData) {
    SaveData = std::move(saveData);
    LoadData = std::move(loadData);
}

Task<> SongPackInformation::LoadIntermediateAssetsAsync() {
    // This copy keeps the loader alive until the load ends, even if the pack is dropped meanwhile.
    const auto loader = Loader_;
    co_await loader->LoadAsync();
}

std::shared_ptr<ParallexEffectData> SongPackInformation::Background(std::string_view name) const {
    const auto& backgrounds = Loader_->GetParallaxSpritesDictionary();
    const auto found = backgrounds.find(name);
    // An unknown name gives null, but asking before the assets are loaded throws.
    return found == backgrounds.end() ? nullptr : found->second;
}

bool SongPackInformation::HiddenBackgroundUnlocked() const {
    // The conditions are run only for a pack that has a hidden background.
    return HasHiddenBackgroundParallax() && SerializedBooleanExecutor::RunAndListResult(LoadData->HiddenBackgroundUnlockedConditions);
}

bool SongPackInformation::ShouldPlayUnlockHiddenBackgroundStoryBoard() const {
    return LoadData->OnUnlockHiddenBackgroundStoryBoardTrigger && LoadData->OnUnlockHiddenBackgroundStoryBoardTrigger->ShouldBePlayed();
}

void SongPackInformation::SetIsShowingHiddenBackground(bool show) {
    // While the background is locked, the call is ignored without an error.
    if (HiddenBackgroundUnlocked()) IsShowingHiddenBackground_ = show;
}

// --- All packs -----------------------------------------------------------------------------------------------------------------------

static Task<std::shared_ptr<SongPackInformation>> LoadPackAsync(std::string address, std::vector<std::string> songs) {
    const auto data = co_await engine::ReadJsonAsync<SongPackLoadData>(address + "/SongPackInfo/info.json");
    // The key comes from the pack's data, so the record can't be made before the JSON is read.
    const auto record = std::make_shared<SongPackSaveData>(data->SaveKey());
    record->Load();
    co_return std::make_shared<SongPackInformation>(address, record, data, std::move(songs));
}

Task<> SongPackResourceManager::LoadAsync() {
    if (IsLoaded()) co_return;
    // A vector and not a map, so the packs keep the order in which their first song turns up.
    std::vector<std::pair<std::string, std::vector<std::string>>> packs; // with their songs' addresses
    for (const std::string& address : co_await engine::ContentStore::AddressesAsync("SongPack")) {
        const auto packEnd = address.find('/', address.find('/') + 1);
        if (address.find('/') == std::string::npos || packEnd == std::string::npos) continue;
        // From "Packs/Alpha/SongOne/chart.json" come the pack "Packs/Alpha" and the song
        // "Packs/Alpha/SongOne". An address with fewer than two slashes has been skipped above.
        const std::string pack = address.substr(0, packEnd), song = address.substr(0, address.find('/', packEnd + 1));
        // The pack's own folder is no song. As this comes before the insertion, a pack with
        // nothing else in it gets no entry.
        if (song == pack + "/SongPackInfo") continue;
        auto found = std::ranges::find(packs, pack, &std::pair<std::string, std::vector<std::string>>::first);
        if (found == packs.end()) found = packs.insert(packs.end(), {pack, {}});
        // A song has one address per file, but is listed once.
        if (!std::ranges::count(found->second, song)) found->second.push_back(song);
    }
    std::vector<Task<std::shared_ptr<SongPackInformation>>> loads;
    for (auto& [address, songs] : packs) loads.push_back(LoadPackAsync(address, std::move(songs)));
    std::vector<std::shared_ptr<SongPackInformation>> loaded;
    // Waited for in turn, which keeps the order of the packs. One that fails is logged and left
    // out, and the rest still load.
    for (auto& load : loads) {
        auto outcome = co_await engine::Attempt(std::move(load));
        if (outcome.IsDone()) loaded.push_back(std::move(*outcome.Value));
        else engine::Log::Failure("a song pack", outcome.Error);
    }
    // Handed over when all have been tried, so nobody sees a partial list.
    SetLoaded(std::move(loaded));
}

} // namespace QuorBrindlex
