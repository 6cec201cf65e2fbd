/*
 * Builds the songs of the chosen pack and loads what their menu shows and plays. LoadListAsync
 * makes one task per song address; that task reads MenuData.json and constructs the entry, which
 * joins the charts with their saved records but loads no pictures or music yet. Those come with
 * LoadIntermediateAssetsAsync, and LoadPixelsAsync must follow it, because it asks the loader for
 * a background that has to be there already. Steps between charts work on indexes into
 * CurrentList.
 */
#include "core/catalogue/SongMenuInformation.h"

#include "core/catalogue/SongPackInformation.h"
#include "engine/content/LoadAsync.h"
#include "engine/scene/ComponentClass.h"

#include <algorithm>

namespace QuorBrindlex {

DATA_READER(SongMenuLoadData)
COMPONENT(SongMenuResourceManager)

// --- Loading -------------------------------------------------------------------------------------------------------------------------

Task<std::shared_ptr<SongMenuLoadData>> SongMenuDataLoader::GetLoadDataAsync(std::string addressableLoadPath) {
    auto data = co_await engine::ReadJsonAsync<SongMenuLoadData>(addressableLoadPath);
    // CurrentSelected() reads CurrentList at index 0 from the start and would throw on an empty
    // list, so such a song is refused here.
    if (data->Charts.empty()) throw engine::ContentError("{}: the song has no charts", addressableLoadPath);
    // MakeLoader dereferences this optional unchecked, and the constructor of SongMenuInformation
    // already calls it.
    if (!data->BackgroundCollections) throw engine::ContentError("{}: the song has no BackgroundCollections", addressableLoadPath);
    co_return data;
}

Task<std::shared_ptr<ParallexEffectData>>
SongMenuDataLoader::LoadParallaxEffectDataAsync(std::string songMenuAddressableAddress,
                                                ParallexEffectDataInfoContainer parrallexEffectDataInfo) {
    return ParallexEffectData::LoadAsync(songMenuAddressableAddress + "/MenuInfo/", std::move(parrallexEffectDataInfo));
}

Task<std::shared_ptr<engine::AudioClip>> SongMenuDataLoader::LoadSampleAudioAsync(std::string addressableLoadPath) {
    auto clip = co_await engine::Attempt(engine::LoadAsync<engine::AudioClip>(addressableLoadPath));
    if (clip.IsDone()) co_return std::move(*clip.Value);
    // Only a failure is logged; an outcome that is neither done nor failed also ends in null, but
    // silently.
    if (clip.IsFailed()) engine::Log::Failure(addressableLoadPath, clip.Error);
    co_return nullptr;
}

Task<> SongMenuUIIntermediateAssetLoader::LoadAsync() {
    // IsLoaded() looks at the background alone, so a song whose sample came back null counts as
    // loaded, and the sample isn't tried again before Release().
    if (IsLoaded()) co_return;
    auto [sprites, clip] =
        co_await engine::WhenAll{SongMenuDataLoader::LoadParallaxEffectDataAsync(SongMenuAddressableAddress_, ParallexEffectDataInfo_),
                                 SongMenuDataLoader::LoadSampleAudioAsync(SampleAudioAddress_)};
    BackgroundSprites_ = std::move(sprites);
    SampleAudioClip_ = std::move(clip);
}

void SongMenuUIIntermediateAssetLoader::Release() {
    BackgroundSprites_.reset();
    SampleAudioClip_.reset();
}

void SongMenuUIIntermediateAssetLoader::CheckLoaded() const {
    if (!IsLoaded()) throw engine::StateError("Assets not loaded");
}
const std::shared_ptr<engine::AudioClip>& SongMenuUIIntermediateAssetLoader::GetSampleAudioClip() const {
    return CheckLoaded(), SampleAudioClip_;
}
const std::shared_ptr<ParallexEffectData>& SongMenuUIIntermediateAssetLoader::GetBackgroundSprites() const {
    return CheckLoaded(), BackgroundSprites_;
}

// --- A song --------------------------------------------------------------------------------------------------------------------------

SongMenuInformation::SongMenuInformation(std::string addressableAddress, std::shared_ptr<SongMenuLoadData> loadData)
    : AddressableAddress(std::move(addressableAddress)), LoadData(std::move(loadData)), SaveData(LoadData->SaveKey()) {
    // Both calls read members set by the initializers above. LoadData must stay declared before
    // SaveData, whose initializer takes its key from it.
    LoadCharts();
    Loader_ = MakeLoader();
}

void SongMenuInformation::LoadCharts() {
    for (const auto& data : LoadData->Charts) {
        const auto chart = std::make_shared<ChartMenuInformation>(AddressableAddress);
        // Taken before the push, so the first chart gets 0 and the second 1, the same numbers
        // CurrentIndex uses.
        chart->OrderIndex = int(CurrentList.size());
        // A chart's own trigger or end action wins. One without gets the song's pointer, written
        // into the loaded data, so such charts share one object.
        if (!data->OnFinishPlayStoryBoardTrigger) data->OnFinishPlayStoryBoardTrigger = LoadData->OnFinishPlayStoryBoardTrigger;
        if (!data->EndSongAction) data->EndSongAction = LoadData->EndSongAction;
        chart->CombineSaveLoadDatas(ChartMenuDataLoader::GetSaveData(data->SaveKey()), data);
        CurrentList.push_back(chart);
    }
}

int SongMenuInformation::TotalPassPlayTime() const {
    int sum = 0;
    for (const auto& chart : CurrentList) sum += chart->PlayTime;
    return sum;
}

int SongMenuInformation::Step(int increment) const {
    std::vector<const IHasCanBeShown*> charts;
    // Charts that can't be shown go in too, so that the index that comes back fits CurrentList.
    for (const auto& chart : CurrentList) charts.push_back(chart.get());
    return IntegerExtensions::IncrementListIndex(CurrentIndex, increment, charts);
}

std::shared_ptr<ChartMenuInformation> SongMenuInformation::Neighbour(int increment) const {
    const int index = Step(increment);
    // An unchanged index means the step found no other chart; null tells the caller so.
    return index == CurrentIndex ? nullptr : CurrentList[std::size_t(index)];
}

std::shared_ptr<SongMenuUIIntermediateAssetLoader> SongMenuInformation::MakeLoader() const {
    return std::make_shared<SongMenuUIIntermediateAssetLoader>(
        AddressableAddress, LoadData->BackgroundCollections->GetParallexEffectDataInfo(), AddressableAddress + "/MenuInfo/sample.ogg");
}

Task<> SongMenuInformation::LoadIntermediateAssetsAsync() {
    // The conditions of its backgrounds may have changed since.
    if (const auto wanted = MakeLoader(); !Loader_->Equals(*wanted)) Loader_ = wanted;
    // The local copy keeps this loader alive until its load ends, even if another call replaces
    // Loader_ meanwhile.
    const auto loader = Loader_;
    co_await loader->LoadAsync();
}

// Not a coroutine: if the background isn't loaded, ParallaxSprites() throws at the call itself,
// not when the task is awaited.
Task<> SongMenuInformation::LoadPixelsAsync() { return ParallexEffectData::LoadPixelsAsync(ParallaxSprites()); }

Task<std::shared_ptr<ParallexEffectData>> SongMenuInformation::LoadOverrideStageBackgroundAsync() {
    // The optional must hold a value, so ask HasOverrideStageBackground() first. Loader_ doesn't
    // keep the result; it belongs to the caller.
    co_return co_await SongMenuDataLoader::LoadParallaxEffectDataAsync(AddressableAddress,
                                                                       LoadData->StageOverrideBackground->GetParallexEffectDataInfo());
}

// --- The songs of a pack -------------------------------------------------------------------------------------------------------------

static Task<std::shared_ptr<SongMenuInformation>> LoadSongAsync(std::string address) {
    const auto data = co_await SongMenuDataLoader::GetLoadDataAsync(address + "/MenuInfo/MenuData.json");
    co_return std::make_shared<SongMenuInformation>(address, data);
}

Task<> SongMenuResourceManager::LoadListAsync() {
    const auto pack = SongPackResourceManager::Instance->CurrentSelected();
    // A loaded list stays if no pack is chosen or if the pack has the same addresses in the same
    // order.
    if (IsLoaded() && (!pack || pack->SongMenuAddressableAddresses == LoadedAddresses_)) co_return;
    Release(); // whoever came here on an unusual way has left another pack's songs
    LoadedAddresses_ = pack->SongMenuAddressableAddresses;
    std::vector<Task<std::shared_ptr<SongMenuInformation>>> songs;
    for (const std::string& address : LoadedAddresses_) songs.push_back(LoadSongAsync(address));
    co_await SetLoadedAsync(std::move(songs));
}

int SongMenuResourceManager::ReachOn(std::string_view scene) const {
    if (scene == SceneNames::SelectionMenu) return 1;
    // The comparison joined by || is the whole condition of ?:, so Stage and EndScreen both give 0
    // and other scenes give -1.
    return scene == SceneNames::Stage || scene == SceneNames::EndScreen ? 0 : -1;
}

} // namespace QuorBrindlex
