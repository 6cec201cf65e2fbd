#pragma once

#include "core/catalogue/CameraEffectVariables.h"
#include "core/localization/LocalizationLookupTable.h"
#include "engine/audio/AudioClip.h"
#include "engine/content/DataAsset.h"
#include "engine/content/TextFile.h"
#include "engine/graphics/Picture.h"

#include <memory>
#include <optional>
#include <string>
#include <vector>

namespace QuorBrindlex {

/// Chooses the music of the title, anew for each visit. It may still be loading.
class AStartMenuBackgroundMusicProviderDataAsset : public engine::DataAsset {
public:
    using Clip = std::shared_ptr<engine::AudioClip>;
    virtual Clip GetMusicAudioClip() const = 0;
};

/// Now and then the title is quieter, and rarely nothing but birds: by the number of starts, after the first run.
class DefaultStartMenuBackgroundMusicProviderDataAsset : public AStartMenuBackgroundMusicProviderDataAsset {
public:
    Clip GetMusicAudioClip() const override;
    std::string StartMenuThemeDrumAudio, BirdChripsAudio, StartMenuThemeNoDrumAudio; // paths: only the chosen one is loaded
    DATA(DefaultStartMenuBackgroundMusicProviderDataAsset, StartMenuThemeDrumAudio, BirdChripsAudio, StartMenuThemeNoDrumAudio)
};

/// Any of its clips, all equally likely; none if it has none.
class SameProbabilityStartmenuBackgroundMusicproviderDataAsset : public AStartMenuBackgroundMusicProviderDataAsset {
public:
    Clip GetMusicAudioClip() const override;
    std::vector<Clip> MusicAudioClips;
    DATA(SameProbabilityStartmenuBackgroundMusicproviderDataAsset, MusicAudioClips)
};

/// Chooses the line under the title.
class AStartMenuSubtitleTextProviderDataAsset : public engine::DataAsset {
public:
    virtual std::string GetSubtitleText() = 0;
};

/// The same line for everybody new; the longer somebody plays, the more often it is another one.
class DefaultStartMenuSubtitleProviderDataAsset : public AStartMenuSubtitleTextProviderDataAsset {
public:
    std::string GetSubtitleText() override;
    std::shared_ptr<engine::TextFile> NormalLocalizationTableTextAsset;  // the key "subtitle"
    std::shared_ptr<engine::TextFile> SpecialLocalizationTableTextAsset; // the keys "0", "1", …
    DATA(DefaultStartMenuSubtitleProviderDataAsset, NormalLocalizationTableTextAsset, SpecialLocalizationTableTextAsset)

private:
    void Initialize();
    std::optional<LocalizationLookupTable> NormalSubtitleTable_, SpecialSubtitleTable_; // once they were asked for
    int SpecialSubtitleCount_ = 0;
};

/// All that makes up the look and sound of a title.
class StartMenuAssetProviderDataAsset : public engine::DataAsset {
public:
    CameraEffectVariableValueCollection StartCameraEffectCollection, FinalCameraEffectCollection; // when it opens, and when it has opened
    std::shared_ptr<AStartMenuBackgroundMusicProviderDataAsset> MusicProvider;
    std::shared_ptr<AStartMenuSubtitleTextProviderDataAsset> SubtitleProvider;
    std::vector<std::shared_ptr<engine::Picture>> BackgroundSprites;
    float QuorBrindlexLogoYPosition = 0, SubtitleYPosition = -120;
    std::shared_ptr<engine::Picture> SecondLogoSprite; // none for most
    float SecondLogoYPosition = -80, SecondLogoXPosition = 100, SecondLogoWidth = 300, SecondLogoHeight = 180;
    bool ShowCross = false;
    DATA(StartMenuAssetProviderDataAsset, StartCameraEffectCollection, FinalCameraEffectCollection, MusicProvider, SubtitleProvider,
         BackgroundSprites, QuorBrindlexLogoYPosition, SubtitleYPosition, SecondLogoSprite, SecondLogoYPosition, SecondLogoXPosition,
         SecondLogoWidth, SecondLogoHeight, ShowCross)
};

} // namespace QuorBrindlex
