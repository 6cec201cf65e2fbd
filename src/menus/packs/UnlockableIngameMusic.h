#pragma once

#include "core/catalogue/LockConditionMethodIdentifier.h"
#include "core/save/SaveManager.h"
#include "engine/audio/AudioClip.h"
#include "foundation/IntegerExtensions.h"

#include <memory>
#include <optional>
#include <string>
#include <vector>

namespace QuorBrindlex {

/// A song of the game's own playlist as its list describes it.
class UnlockableIngameMusicJsonData {
public:
    std::string SaveKey() const { return SaveManager::GetIngameUnlockableMusicKey(UUID); }

    std::string UUID, Name;
    int OrderIndex = 0;
    bool IsUnlocked = false;
    std::shared_ptr<LockConditionMethodIdentifier> UnlockMethod;       // memory keys
    std::optional<ScriptedFunctions> HideConditions, LockedConditions; // an empty list always holds, a missing one never
    MultiLanguageDictionary LanguageDictionary;
    std::string ResourceLoadPath;
    DATA(UnlockableIngameMusicJsonData, UUID, Name, OrderIndex, IsUnlocked, UnlockMethod, HideConditions, LockedConditions,
         LanguageDictionary, ResourceLoadPath)
};

using UnlockableIngameMusicSaveData = UnlockSaveData;

/// A song of the playlist: what its list says, joined with the player's record.
class UnlockableIngameMusicContainer : public IHasCanBeShown {
public:
    explicit UnlockableIngameMusicContainer(UnlockableIngameMusicJsonData loadData);

    const std::string& SongName() const { return LoadData.Name; }
    const std::string& UnlockHint() const { return LoadData.LanguageDictionary.GetStringByKey("UnlockHint"); }
    int OrderIndex() const { return LoadData.OrderIndex; }
    bool IsUnlocked() const { return LoadData.IsUnlocked || SaveData.IsUnlocked(); }
    bool CanBeShown() const override { return !Hold(LoadData.HideConditions); }
    /// Before that, no memory key opens it.
    bool CanBeUnlocked() const { return !Hold(LoadData.LockedConditions); }
    void Unlock() const { SaveData.Unlock(); }

    Task<std::shared_ptr<engine::AudioClip>> LoadAudioClipAsnyc() const;

    const UnlockableIngameMusicJsonData LoadData;
    const UnlockableIngameMusicSaveData SaveData;

private:
    static bool Hold(const std::optional<ScriptedFunctions>& conditions) {
        return conditions && SerializedBooleanExecutor::RunAndListResult(*conditions);
    }
};

struct IngameMusicResourceLoader {
    using Containers = std::vector<std::shared_ptr<UnlockableIngameMusicContainer>>;
    static constexpr const char* ResourceListJsonPath = "AudioAsset/InGamePlaylist/List";
    /// In the playlist's order.
    static Task<Containers> LoadAsync();
};

} // namespace QuorBrindlex
