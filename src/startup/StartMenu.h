#pragma once

#include "engine/audio/AudioClip.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/Label.h"
#include "engine/ui/PanelGroup.h"
#include "foundation/ArchiveLanguageFileWriters.h"
#include "startup/SetUpMenuManager.h"
#include "startup/StartMenuAssetProviders.h"
#include "startup/StartMenuOnlineFunctionality.h"
#include "ui/GenericMenu.h"
#include "ui/LoadingScreen.h"
#include "ui/visuals/ParallaxEffectBackground.h"

#include <cstdint>
#include <memory>

namespace QuorBrindlex {

/// The title. Its button leads to the song packs; whoever comes for the first time is registered, and plays the tutorial first.
class StartMenu : public GenericMenu {
private:
    Task<> Run() override;
    const StartMenuAssetProviderDataAsset& AssetProvider() const;
    void LayOut(const StartMenuAssetProviderDataAsset& assets);
    /// All that goes on while the title opens.
    Task<> OpenAsync();
    Task<> MeasureDownloadAsync();
    Task<> PlayStartAnimationAsync();
    Task<> PlayBackgroundMusicTask();
    Task<> CheckOnlineAsync(std::shared_ptr<StartMenuOnlineFunctionality> online);

    Task<> EnterButtonActionAsync();
    Task<> Enter();
    /// What every song needs. Who refuses it leaves the game, unless it is here in an older version.
    Task<> ConfirmUserNewResourcesAsync();
    Task<> CoverAndLoadAsync(std::string scene, LoadingScreenMode mode);

    Ref<engine::PanelGroup> CanvasGroup_;
    Ref<engine::Image> Mask_, CrossImage_, SecondLogoImage_;
    Ref<SceneObject> QuorBrindlexLogoRectTransform_;
    Ref<engine::Label> SubtitleText_;
    Ref<ParallaxEffectBackground> ParallaxBackground_;
    Ref<CameraRendererEffectVariableController> EffectVariableController_;
    Ref<engine::Button> EnterButton_;
    Ref<SetUpMenuManager> SetUpManager_;
    std::shared_ptr<StartMenuAssetProviderDataAsset> DefaultAssetProvider_,
        SpecialOverrideAssetProvider_; // the other one: after the first run, if there is one
    std::shared_ptr<engine::AudioClip> EnterGameAudioClip_;
    std::shared_ptr<ArchiveLanguageTextFileWriterDataAsset> UserRegistrationLogFileWriter_;
    DATA(StartMenu, CanvasGroup_, Mask_, CrossImage_, SecondLogoImage_, QuorBrindlexLogoRectTransform_, SubtitleText_, ParallaxBackground_,
         EffectVariableController_, EnterButton_, SetUpManager_, DefaultAssetProvider_, SpecialOverrideAssetProvider_, EnterGameAudioClip_,
         UserRegistrationLogFileWriter_)

    std::int64_t DataDownloadSizeInByte_ = 0; // 0 also while it isn't known
    bool IsEntering_ = false;
};

/// Turns its object slowly, so that what stands still looks alive.
class SlowTurn : public Component {
private:
    void Update() override;
    float DegreesPerSecond_ = 2;
    DATA(SlowTurn, DegreesPerSecond_)
};

} // namespace QuorBrindlex
