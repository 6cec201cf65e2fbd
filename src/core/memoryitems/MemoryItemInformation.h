#pragma once

#include "core/catalogue/LockConditionMethodIdentifier.h"
#include "core/save/SaveManager.h"
#include "engine/base/Number.h"
#include "engine/graphics/Picture.h"
#include "foundation/IntegerExtensions.h"

#include <algorithm>
#include <map>
#include <memory>
#include <string>
#include <vector>

namespace QuorBrindlex {

/// What the viewer shows beside a memory item.
class MemoryItemDisplayViewInfoContainer {
public:
    struct MemoryItemDisplayInfoIdentifier {
        static constexpr const char* Date = "date";
    };
    /// The zero value of T for a missing key. A number may stand there as a text.
    template <class T>
    T GetValue(std::string_view key) const {
        const auto found = Values.find(key);
        if (found == Values.end()) return T();
        if constexpr (std::same_as<T, int>)
            if (found->second.is_string()) return engine::ReadInteger(found->second.template get<std::string>());
        return engine::FromJson<T>(found->second, key);
    }

    std::string Identifier;
    MultiLanguageDictionary LanguageDictionary;
    std::map<std::string, engine::Json, std::less<>> Values;
    DATA(MemoryItemDisplayViewInfoContainer, Identifier, LanguageDictionary, Values)
};

/// A memory item as its content describes it ("Main.json"), with the texts of the player's language.
class MemoryItemJsonLoadData {
public:
    std::string SaveKey() const { return SaveManager::GetMemoryItemSavekey(UUID); }

    std::string UUID;
    int OrderIndex = 0;
    bool IsUnlocked = false;
    std::shared_ptr<LockConditionMethodIdentifier> UnlockMethodIdentifier;
    std::string OverrideIndexString;
    std::shared_ptr<MemoryItemDisplayViewInfoContainer> DisplayInfo;
    ScriptedFunctions CanBeShownConditions;
    DATA(MemoryItemJsonLoadData, UUID, OrderIndex, IsUnlocked, UnlockMethodIdentifier, OverrideIndexString, DisplayInfo,
         CanBeShownConditions)

    std::string Name, PreName, Description, PreDescription; // the second of each pair is for locked ones
};

using MemoryItemSaveData = UnlockSaveData;

/// A picture with a memory, to be collected.
class MemoryItemInformation : public IHasCanBeShown {
public:
    MemoryItemInformation(std::string addressableAddress, std::shared_ptr<engine::Picture> sprite,
                          std::shared_ptr<MemoryItemJsonLoadData> loadData)
        : AddressableAddress(std::move(addressableAddress)),
          Sprite(std::move(sprite)),
          LoadData(std::move(loadData)),
          SaveData(LoadData->SaveKey()) {}

    const std::string& UUID() const { return LoadData->UUID; }
    int OrderIndex() const { return LoadData->OrderIndex; }
    bool IsUnlocked() const { return LoadData->IsUnlocked || SaveData.IsUnlocked(); }
    bool CanBeShown() const override { return SerializedBooleanExecutor::RunAndListResult(LoadData->CanBeShownConditions); }
    /// "0x0A" for the tenth.
    std::string ItemIndexString() const;
    void Release() { Sprite.reset(); }

    std::string AddressableAddress;
    std::shared_ptr<engine::Picture> Sprite;
    std::shared_ptr<MemoryItemJsonLoadData> LoadData;
    MemoryItemSaveData SaveData;
};

struct MemoryitemDataLoader {
    static engine::Task<std::shared_ptr<engine::Picture>> LoadSprite(std::string loadPath);
    static engine::Task<std::shared_ptr<MemoryItemJsonLoadData>> GetLoadData(std::string loadPath);
};

/// The memory items of a song pack.
class MemoryItemCollection : public engine::Shared {
public:
    static engine::Task<std::shared_ptr<MemoryItemCollection>>
    LoadMemoryItemOnAddressableAddressAsync(std::string memoryItemCollectionLoadPath);
    engine::Task<> LoadAsync();
    /// Before the items are seen. Until then their pictures take little memory.
    engine::Task<> LoadPixelsAsync();
    void Release();
    bool IsLoaded() const { return IsLoaded_; }

    int TotalItemNum() const { return int(List.size()); }
    int UnlockedItemNum() const { return int(std::ranges::count_if(List, &MemoryItemInformation::IsUnlocked)); }
    bool HasUnlockedAllItems() const { return UnlockedItemNum() == TotalItemNum(); }

    std::string Name;
    int OrderIndex = 0;
    std::vector<std::shared_ptr<MemoryItemInformation>> List; // in their order
    DATA(MemoryItemCollection, Name, OrderIndex)

private:
    std::vector<std::string> ItemAddresses_;
    bool IsLoaded_ = false;
};

} // namespace QuorBrindlex
