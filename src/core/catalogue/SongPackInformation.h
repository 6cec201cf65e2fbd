/*
 * Models a song pack from its content file to its menu entry. SongPackInformation shares one
 * SongPackLoadData with its asset loader and adds the player's saved record, so texts and lock
 * state can be read as soon as it exists. Pictures and music need a load first: their getters go
 * through the loader, which throws until "base" is there. SongPackResourceManager holds the
 * entries and the choice among them.
 */
#pragma once

#include "core/catalogue/SongMenuInformation.h"
#include "core/catalogue/UIStoryBoardConditionTrigger.h"
#include "foundation/SerializableColor.h"

#include <map>
#include <memory>
#include <set>
#include <string>
#include <vector>

namespace QuorBrindlex {

// A declaration is enough for the shared_ptr below, because its deleter is set where the
// downloader is created.
class ASongPackRemoteAssetsDownloader;

/// A song pack as its content describes it ("info.json").
class SongPackLoadData {
public:
    // Nothing else of the pack goes into the key, so changing the UUID in content makes the pack
    // look for its record under another one.
    std::string SaveKey() const { return SaveManager::GetSongPackSaveKey(UUID); }
    // Compares with the default value of the path below, so the two must change together. An empty
    // path would count as having collections.
    bool HasMemoryItemCollections() const { return MemoryItemCollectionLoadPath != "n/a"; }
    CameraEffectVariableValueCollection CameraEffectData() const {
        return CameraEffectVariableDataContainerLibrary::GetCameraEffectDataContainerOrDefault(CameraEffectIdentifier);
    }

    std::string UUID, SongPackAddressableLabel;
    MultiLanguageDictionary LanguageDictionary;
    SerializableColor TextColor{0, 0, 0, 1};
    int OrderIndex = 0;
    std::string MemoryItemCollectionLoadPath = "n/a";
    std::map<std::string, PriorityConditioalBackground> ParallaxImageDatas; // "base" and maybe "hidden"
    bool IsUnlocked = true;
    std::shared_ptr<LockConditionMethodIdentifier> UnlockMethodIdentifier;
    int UnlockSFXIndex = 0;
    std::string CameraEffectIdentifier = "default";
    // Looked at only if there is a "hidden" set.
    ScriptedFunctions HiddenBackgroundUnlockedConditions;
    // May be null: then no story is pending, and the pack opens on its hidden background as soon
    // as that is unlocked.
    std::shared_ptr<UIStoryBoardConditionTrigger> OnUnlockHiddenBackgroundStoryBoardTrigger;
    std::vector<UIStoryBoardPlaybackContainer> PlaybackStoryBoardContainers;
    DATA(SongPackLoadData, UUID, SongPackAddressableLabel, LanguageDictionary, TextColor, OrderIndex, MemoryItemCollectionLoadPath,
         ParallaxImageDatas, IsUnlocked, UnlockMethodIdentifier, UnlockSFXIndex, CameraEffectIdentifier, HiddenBackgroundUnlockedConditions,
         OnUnlockHiddenBackgroundStoryBoardTrigger, PlaybackStoryBoardContainers)
};

using SongPackSaveData = UnlockSaveData;

/// Loads what packs show and play.
struct SongPackDataLoader {
    using Backgrounds = std::map<std::string, std::shared_ptr<ParallexEffectData>, std::less<>>; // by the names of their sets
    static Task<std::shared_ptr<SongPackLoadData>> GetLoadDataAsync(std::string addressableLoadPath);
    static Task<Backgrounds> LoadBackgroundSpritesDictionaryAsync(std::string packAddress, std::shared_ptr<SongPackLoadData> loadData,
                                                                  std::set<std::string> names);
};

/// The pictures and the sample music of a pack's menu.
class SongPackUIIntermediateAssetLoader : public engine::Shared {
public:
    using Backgrounds = SongPackDataLoader::Backgrounds;
    SongPackUIIntermediateAssetLoader(std::string address, std::shared_ptr<SongPackLoadData> loadData)
        : Address_(std::move(address)), LoadData_(std::move(loadData)) {}

    // Says nothing about "hidden", which can still be absent, nor about the sample, which can be
    // null.
    bool IsLoaded() const { return ParallaxSprites_.contains("base"); }
    /// The sample, and of the backgrounds those that will be seen.
    Task<> LoadAsync(std::set<std::string> backgrounds);
    void Release();
    const std::shared_ptr<engine::AudioClip>& GetSampleAudioClip() const;
    const Backgrounds& GetParallaxSpritesDictionary() const;

private:
    void CheckLoaded() const;
    std::string Address_;
    std::shared_ptr<SongPackLoadData> LoadData_;
    // Grows with each LoadAsync that brings a new name, and is emptied only by Release().
    Backgrounds ParallaxSprites_;
    // Also null after a load if the sample couldn't be read, so users of it must allow for that.
    std::shared_ptr<engine::AudioClip> SampleAudioClip_;
};

/// A song pack: what content says, joined with the player's record.
class SongPackInformation : public engine::Shared {
public:
    // loadData must not be null: the initializers read its save key and its label at once.
    SongPackInformation(std::string addressableAddress, std::shared_ptr<SongPackLoadData> loadData,
                        std::vector<std::string> songMenuAddressableAddresses);

    const std::string& UUID() const { return LoadData->UUID; }
    int OrderIndex() const { return LoadData->OrderIndex; }
    const std::string& Name() const { return Text("Name"); }
    const std::string& SubTitle() const { return Text("SubTitle"); }
    const std::string& Type() const { return Text("Type"); }
    // Unlike the three texts above, this one and the hint aren't checked when the pack is read, so
    // a missing text shows up as an exception here.
    const std::string& Year() const { return Text("Year"); }
    const std::string& UnlockHiddenBackgroundHint() const { return Text("HiddenBackgroundHint"); }
    // Either one is enough, so a saved unlock still counts when content marks the pack as locked.
    bool IsUnlocked() const { return LoadData->IsUnlocked || SaveData.IsUnlocked(); }
    bool HasPlaybackMemories() const { return !LoadData->PlaybackStoryBoardContainers.empty(); }

    // --- Its menu's pictures and music ---
    Task<> LoadIntermediateAssetsAsync();
    /// Before its background is shown; neighbours do without the pixels.
    Task<> LoadPixelsAsync();
    // Loader_ itself stays, so the assets can be loaded again later.
    void ReleaseIntermediateAssets() { Loader_->Release(); }
    bool IsLoaded() const { return Loader_->IsLoaded(); }
    const std::shared_ptr<engine::AudioClip>& SampleAudio() const { return Loader_->GetSampleAudioClip(); }
    using Background = std::shared_ptr<ParallexEffectData>;
    // The caller shares ownership, so the background outlives a Release() for as long as the
    // pointer is held.
    Background BaseBackgroundParallax() const { return GetBackground("base"); }
    /// None before it is to be seen.
    Background HiddenBackgroundParallax() const { return GetBackground("hidden"); }
    Task<Background> LoadBaseBackgroundAsync() { return LoadBackgroundAsync("base"); }
    // Ask HasHiddenBackgroundParallax() first; without such a set the load throws.
    Task<Background> LoadHiddenBackgroundAsync() { return LoadBackgroundAsync("hidden"); }

    // --- Its hidden background ---
    bool HasHiddenBackgroundParallax() const { return LoadData->ParallaxImageDatas.contains("hidden"); }
    bool HiddenBackgroundUnlocked() const;
    /// One whose story is still to come waits for the player to ask for it.
    bool OpensOnHiddenBackground() const { return HiddenBackgroundUnlocked() && !ShouldPlayUnlockHiddenBackgroundStoryBoard(); }
    bool ShouldPlayUnlockHiddenBackgroundStoryBoard() const;
    // A mere record of what is shown: setting it loads nothing, and opening on the hidden
    // background doesn't set it by itself.
    bool IsShowingHiddenBackground() const { return IsShowingHiddenBackground_; }
    /// Only once it is unlocked.
    void SetIsShowingHiddenBackground(bool show);

    std::string AddressableAddress;
    // SongMenuResourceManager compares this list with the one it loaded last to tell whether its
    // songs must be replaced.
    std::vector<std::string> SongMenuAddressableAddresses;
    // Must stay declared before SaveData, RemoteAssetDownloader and Loader_, which are all
    // initialized from it.
    std::shared_ptr<SongPackLoadData> LoadData;
    SongPackSaveData SaveData;
    std::shared_ptr<const ASongPackRemoteAssetsDownloader> RemoteAssetDownloader;

private:
    // The reference points into LoadData's dictionary, so it must not be kept longer than that
    // data.
    const std::string& Text(std::string_view key) const { return LoadData->LanguageDictionary.GetStringByKey(key); }
    Background GetBackground(std::string_view name) const;
    // Worked out at each call. Unlocked with its story still to play gives "base"; once the story
    // is no longer due, it gives "hidden".
    std::string OpeningBackground() const { return OpensOnHiddenBackground() ? "hidden" : "base"; }
    Task<Background> LoadBackgroundAsync(std::string name);
    std::shared_ptr<SongPackUIIntermediateAssetLoader> Loader_;
    // Can become true only through SetIsShowingHiddenBackground, which asks for the unlock at that
    // moment; nothing resets it if the conditions fail later.
    bool IsShowingHiddenBackground_ = false;
};

/// All song packs, and which one is chosen.
class SongPackResourceManager : public SelectableAssetManager<SongPackResourceManager, SongPackInformation> {
public:
    DATA(SongPackResourceManager)

private:
    Task<> LoadListAsync() override;
    int ReachOn(std::string_view scene) const override;
};

} // namespace QuorBrindlex
