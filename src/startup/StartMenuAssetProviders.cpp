/*
 * Picks what the title plays and what line it shows. Music follows either the number of starts or
 * an even random draw, and the subtitle comes from one of two text tables that are parsed on the
 * first request.
 */
#include "startup/StartMenuAssetProviders.h"

#include "core/player/PlayerData.h"
#include "engine/base/Random.h"
#include "foundation/ListExtension.h"

namespace QuorBrindlex {

DATA_ASSET(DefaultStartMenuBackgroundMusicProviderDataAsset)
DATA_ASSET(SameProbabilityStartmenuBackgroundMusicproviderDataAsset)
DATA_ASSET(DefaultStartMenuSubtitleProviderDataAsset)
DATA_ASSET(StartMenuAssetProviderDataAsset)

DefaultStartMenuBackgroundMusicProviderDataAsset::Clip DefaultStartMenuBackgroundMusicProviderDataAsset::GetMusicAudioClip() const {
    // Before set-up is complete this counts as start 1, which gives the drum theme. 13 is tested
    // before 3, so start 39 gives birds although 3 divides it too; start 6 gives the version
    // without drums.
    const int starts = PlayerData::HasCompletedSetUp() ? PlayerData::UserLogInTime() : 1;
    return engine::Assets::Get<engine::AudioClip>(starts % 13 == 0  ? BirdChripsAudio
                                                  : starts % 3 == 0 ? StartMenuThemeNoDrumAudio
                                                                    : StartMenuThemeDrumAudio);
}

SameProbabilityStartmenuBackgroundMusicproviderDataAsset::Clip
SameProbabilityStartmenuBackgroundMusicproviderDataAsset::GetMusicAudioClip() const {
    return ListExtension::GetRandomElement(MusicAudioClips);
}

std::string DefaultStartMenuSubtitleProviderDataAsset::GetSubtitleText() {
    Initialize();
    // With a play time value of 0.5 the chance of a special line is 10%. Without special lines the
    // normal one is used.
    if (SpecialSubtitleCount_ > 0 && engine::Random::Range(0.f, 1.f) < PlayerData::NormalizedPlayPlayTimeValue() * 0.2f)
        return SpecialSubtitleTable_->GetParsedTextByKey(std::to_string(engine::Random::Range(0, SpecialSubtitleCount_)));
    return NormalSubtitleTable_->GetParsedTextByKey("subtitle");
}

void DefaultStartMenuSubtitleProviderDataAsset::Initialize() {
    // A filled normal table marks both as parsed. Special keys must run from "0" without a gap:
    // with "0", "1" and "3" the count stops at 2.
    if (NormalSubtitleTable_) return;
    NormalSubtitleTable_.emplace(NormalLocalizationTableTextAsset->Text());
    SpecialSubtitleTable_.emplace(SpecialLocalizationTableTextAsset->Text());
    while (SpecialSubtitleTable_->HasKey(std::to_string(SpecialSubtitleCount_))) ++SpecialSubtitleCount_;
}

} // namespace QuorBrindlex
