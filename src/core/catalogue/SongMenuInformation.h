#pragma once

#include "core/catalogue/CameraEffectVariables.h"
#include "core/catalogue/ChartMenuInformation.h"
#include "core/catalogue/ParallexEffectData.h"
#include "core/catalogue/SelectableAssetManager.h"
#include "engine/audio/AudioClip.h"

#include <memory>
#include <optional>
#include <string>
#include <vector>

namespace QuorBrindlex {

/// A song as its content describes it ("MenuData.json").
class SongMenuLoadData {
public:
    std::string SaveKey() const { return SaveManager::GetSongMenuSaveKey(UUID); }
    CameraEffectVariableValueCollection CameraEffectData() const {
        return CameraEffectVariableDataContainerLibrary::GetCameraEffectDataContainerOrDefault(CameraEffectIdentifier);
    }

    std::string UUID;
    MultiLanguageDictionary LanguageDictionary;
    std::string SongName, Composer, Illustrator;
    float BPM = 0;
    int OrderIndex = 0; // within its pack
    bool IsUnlocked = true;
    std::shared_ptr<LockConditionMethodIdentifier> UnlockMethodIdentifier;
    int UnlockSFXIndex = 0;
    std::vector<std::string> CopyrightPlatforms; // where its music may not be streamed
    std::optional<PriorityConditioalBackground> BackgroundCollections, StageOverrideBackground;
    std::string CameraEffectIdentifier = "default";
    std::vector<std::shared_ptr<ChartMenuJsonData>> Charts;
    std::shared_ptr<UIStoryBoardConditionTrigger> OnClickOnMenuStoryBoardTrigger, OnFinishPlayStoryBoardTrigger;
    std::shared_ptr<EndSongActionContainer> EndSongAction = std::make_shared<EndSongActionContainer>();
    DATA(SongMenuLoadData, UUID, LanguageDictionary, SongName, Composer, Illustrator, BPM, OrderIndex, IsUnlocked, UnlockMethodIdentifier,
         UnlockSFXIndex, CopyrightPlatforms, BackgroundCollections, StageOverrideBackground, CameraEffectIdentifier, As(Charts, "charts"),
         OnClickOnMenuStoryBoardTrigger, OnFinishPlayStoryBoardTrigger, EndSongAction)
};

using SongMenuSaveData = UnlockSaveData;

/// Loads what songs show and play.
struct SongMenuDataLoader {
    static Task<std::shared_ptr<SongMenuLoadData>> GetLoadDataAsync(std::string addressableLoadPath);
    /// Of the song at that address.
    static Task<std::shared_ptr<ParallexEffectData>> LoadParallaxEffectDataAsync(std::string songMenuAddressableAddress,
                                                                                 ParallexEffectDataInfoContainer parrallexEffectDataInfo);
    /// None if it can't be read: a song can be played without its preview.
    static Task<std::shared_ptr<engine::AudioClip>> LoadSampleAudioAsync(std::string addressableLoadPath);
};

/// The preview and the background of one song. They go when it is released or dies.
class SongMenuUIIntermediateAssetLoader : public engine::Shared {
public:
    SongMenuUIIntermediateAssetLoader(std::string songMenuAddressableAddress, ParallexEffectDataInfoContainer parallexEffectData,
                                      std::string sampleAudioAddress)
        : SongMenuAddressableAddress_(std::move(songMenuAddressableAddress)),
          ParallexEffectDataInfo_(std::move(parallexEffectData)),
          SampleAudioAddress_(std::move(sampleAudioAddress)) {}

    bool IsLoaded() const { return bool(BackgroundSprites_); }
    Task<> LoadAsync();
    void Release();
    const std::shared_ptr<engine::AudioClip>& GetSampleAudioClip() const;
    const std::shared_ptr<ParallexEffectData>& GetBackgroundSprites() const;
    const std::vector<std::string>& GetBackgroundAddresses() const { return ParallexEffectDataInfo_.FileNames; }
    const std::string& GetSampleAudioAddress() const { return SampleAudioAddress_; }
    /// Would load the same.
    bool Equals(const SongMenuUIIntermediateAssetLoader& other) const {
        return GetBackgroundAddresses() == other.GetBackgroundAddresses() && SampleAudioAddress_ == other.SampleAudioAddress_;
    }

private:
    void CheckLoaded() const;
    std::string SongMenuAddressableAddress_;
    ParallexEffectDataInfoContainer ParallexEffectDataInfo_;
    std::string SampleAudioAddress_;
    std::shared_ptr<ParallexEffectData> BackgroundSprites_;
    std::shared_ptr<engine::AudioClip> SampleAudioClip_;
};

/// A song as the menus see it: what content says, joined with the player's record, and its charts.
class SongMenuInformation : public engine::Shared {
public:
    SongMenuInformation(std::string addressableAddress, std::shared_ptr<SongMenuLoadData> loadData);

    const std::string& UUID() const { return LoadData->UUID; }
    const std::string& Name() const { return LoadData->SongName; }
    int OrderIndex() const { return LoadData->OrderIndex; }
    /// No new lock closes what somebody has played.
    bool IsUnlocked() const { return LoadData->IsUnlocked || SaveData.IsUnlocked() || TotalPassPlayTime() > 0; }
    bool HasClickOnMenuStoryBoard() const { return bool(LoadData->OnClickOnMenuStoryBoardTrigger); }
    bool ShouldPlayClickOnMenuyStoryBoard() const { return LoadData->OnClickOnMenuStoryBoardTrigger->ShouldBePlayed(); }
    int TotalPassPlayTime() const;
    bool HasCopyrightIssue() const { return !LoadData->CopyrightPlatforms.empty(); }

    // --- Its charts; steps pass over those that can't be shown ---
    const std::shared_ptr<ChartMenuInformation>& CurrentSelected() const { return CurrentList.at(std::size_t(CurrentIndex)); }
    std::shared_ptr<ChartMenuInformation> NextSelect() const { return Neighbour(1); }
    std::shared_ptr<ChartMenuInformation> PrevSelect() const { return Neighbour(-1); }
    void SelectNext(int increment) { CurrentIndex = Step(increment); }
    void SetCurrentIndex(int newIndex) { CurrentIndex = newIndex; }

    // --- Its preview and background ---
    Task<> LoadIntermediateAssetsAsync();
    /// Before its background is shown; neighbours do without the pixels.
    Task<> LoadPixelsAsync();
    bool IsLoaded() const { return Loader_->IsLoaded(); }
    const std::shared_ptr<engine::AudioClip>& SampleAudio() const { return Loader_->GetSampleAudioClip(); }
    const std::shared_ptr<ParallexEffectData>& ParallaxSprites() const { return Loader_->GetBackgroundSprites(); }
    void ReleaseIntermediateAssets() { Loader_->Release(); }
    bool HasOverrideStageBackground() const { return LoadData->StageOverrideBackground.has_value(); }
    Task<std::shared_ptr<ParallexEffectData>> LoadOverrideStageBackgroundAsync();

    std::string AddressableAddress;
    std::shared_ptr<SongMenuLoadData> LoadData;
    SongMenuSaveData SaveData;
    int CurrentIndex = 0;
    std::vector<std::shared_ptr<ChartMenuInformation>> CurrentList;

private:
    void LoadCharts();
    int Step(int increment) const;
    std::shared_ptr<ChartMenuInformation> Neighbour(int increment) const;
    std::shared_ptr<SongMenuUIIntermediateAssetLoader> MakeLoader() const;
    std::shared_ptr<SongMenuUIIntermediateAssetLoader> Loader_;
};

/// The songs of the chosen pack. One that can't be read is left out.
class SongMenuResourceManager : public SelectableAssetManager<SongMenuResourceManager, SongMenuInformation> {
public:
    DATA(SongMenuResourceManager)

private:
    Task<> LoadListAsync() override;
    int ReachOn(std::string_view scene) const override;
    std::vector<std::string> LoadedAddresses_;
};

} // namespace QuorBrindlex
