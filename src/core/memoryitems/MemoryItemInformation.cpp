/*
 * Loads memory items from content folders and keeps them as a sorted list. A collection first
 * reads its own description, then finds its item folders, then loads every item's picture and data
 * together. The folder list is kept apart from the loaded items, so a collection can be released
 * and loaded again.
 */
#include "core/memoryitems/MemoryItemInformation.h"

#include "core/settings/PlayerSettingManager.h"
#include "engine/content/LoadAsync.h"
#include "foundation/content/AddressablePathLookUp.h"

namespace QuorBrindlex {

DATA_READER(MemoryItemDisplayViewInfoContainer)
DATA_READER(MemoryItemJsonLoadData)
DATA_READER(MemoryItemCollection)

using engine::Task;

// The override wins when it isn't empty; otherwise the index is written in hexadecimal with two
// digits.
std::string MemoryItemInformation::ItemIndexString() const {
    return LoadData->OverrideIndexString.empty() ? IntegerExtensions::IntToHexString(OrderIndex(), 2) : LoadData->OverrideIndexString;
}

Task<std::shared_ptr<engine::Picture>> MemoryitemDataLoader::LoadSprite(std::string loadPath) {
    co_return co_await engine::LoadAsync<engine::SleepingPicture>(loadPath + "/Sprite.png");
}

Task<std::shared_ptr<MemoryItemJsonLoadData>> MemoryitemDataLoader::GetLoadData(std::string loadPath) {
    const auto data = co_await engine::ReadJsonAsync<MemoryItemJsonLoadData>(loadPath + "/Main.json");
    const std::string texts = fmt::format("{}/{}", loadPath, engine::NameOf(PlayerSettingManager::CurrentLanguage()));
    // The names on the left must stay in the order of the reads on the right, as results are
    // matched by position. All four files are read from the current language's folder alone.
    std::tie(data->Name, data->PreName, data->Description, data->PreDescription) =
        co_await engine::WhenAll{engine::ReadTextAsync(texts + "/Name.txt"), engine::ReadTextAsync(texts + "/PreName.txt"),
                                 engine::ReadTextAsync(texts + "/Description.txt"), engine::ReadTextAsync(texts + "/PreDescription.txt")};
    co_return data;
}

// --- A collection --------------------------------------------------------------------------------------------------------------------

Task<std::shared_ptr<MemoryItemCollection>>
MemoryItemCollection::LoadMemoryItemOnAddressableAddressAsync(std::string memoryItemCollectionLoadPath) {
    const auto collection = co_await engine::ReadJsonAsync<MemoryItemCollection>(memoryItemCollectionLoadPath + "/Info/Info.json");
    // The collection's own description folder is no item. The test looks at the whole path, so an
    // item folder must not have "/Info" anywhere in it.
    for (std::string& folder : co_await AddressablePathLookUp::GetAllDirectoriesInDirectoryAddressAsync(memoryItemCollectionLoadPath))
        if (!folder.contains("/Info")) collection->ItemAddresses_.push_back(std::move(folder));
    co_await collection->LoadAsync();
    co_return collection;
}

// The folder is taken by value, because the coroutine still needs it after its first wait.
static Task<std::shared_ptr<MemoryItemInformation>> LoadItemAsync(std::string folder) {
    const auto [sprite, data] =
        co_await engine::WhenAll{MemoryitemDataLoader::LoadSprite(folder), MemoryitemDataLoader::GetLoadData(folder)};
    co_return std::make_shared<MemoryItemInformation>(folder, sprite, data);
}

Task<> MemoryItemCollection::LoadAsync() {
    // The list is empty and IsLoaded is false while loading runs, and both stay so if an item
    // fails.
    Release();
    std::vector<Task<std::shared_ptr<MemoryItemInformation>>> items;
    for (const std::string& folder : ItemAddresses_) items.push_back(LoadItemAsync(folder));
    auto loaded = co_await engine::WhenAll{std::move(items)};
    // Items with equal order indexes keep the order of their folders.
    std::ranges::stable_sort(loaded, {}, &MemoryItemInformation::OrderIndex);
    List = std::move(loaded);
    IsLoaded_ = true;
}

// Works on the items in the list at the time of the call, so it belongs after LoadAsync; an empty
// list loads nothing.
Task<> MemoryItemCollection::LoadPixelsAsync() {
    std::vector<Task<>> pictures;
    for (const auto& item : List) pictures.push_back(engine::Picture::LoadPixelsAsync(item->Sprite));
    co_await engine::WhenAll{std::move(pictures)};
}

// The folder addresses stay for a later LoadAsync. Items that others still hold live on until they
// let go.
void MemoryItemCollection::Release() {
    List.clear();
    IsLoaded_ = false;
}

} // namespace QuorBrindlex
