#include "startup/TitleScreen.h"

#include "core/audio/AudioManager.h"
#include "engine/platform/Clock.h"
#include "engine/scene/ComponentClass.h"
#include "menus/packs/SongPackInformation.h"
#include "stage/PreStageData.h"
#include "ui/LoadingScreen.h"

namespace QuorBrindlex {

COMPONENT(TitleScreen)
COMPONENT(SlowTurn)

void SlowTurn::Update() { Object().SetAngles(Object().Angles() + glm::vec3(0, 0, DegreesPerSecond_ * engine::Clock::DeltaSeconds())); }

Task<> TitleScreen::Run() {
    auto& audio = *AudioManager::Instance;
    audio.SetChannelLoop(AudioChannel::Music, true);
    audio.SetChannelAudioClip(AudioChannel::Music, Music_);
    audio.PlayChannel(AudioChannel::Music);
    StartButton_->OnClick(this, &TitleScreen::StartSongAsync);
    co_await LoadingScreen::PlayLoadingAnimationAsync(LoadingScreen::Entry::Enter, 1.5f, LoadingScreen::Mode::Center);
    EnableInput(true);
}

Task<> TitleScreen::StartSongAsync() {
    if (!AcceptInput()) co_return;
    EnableInput(false);
    auto& songs = *SongMenuResourceManager::Instance;
    co_await SongPackResourceManager::Instance->LoadAsync();
    co_await songs.LoadAsync();
    int next = Next_++;
    for (std::size_t i = 0;; i = (i + 1) % songs.CurrentList.size()) {
        const auto& song = songs.CurrentList[i];
        if (next >= int(song->CurrentList.size())) {
            next -= int(song->CurrentList.size());
            continue;
        }
        song->SetCurrentIndex(next);
        co_await song->LoadIntermediateAssetsAsync();
        const auto& chart = song->CurrentSelected();
        PreStageData request;
        request.ReadChartMode = ReadChartMode::FromAddressable;
        request.CurrentChartMenu = chart;
        request.BackgroundSprites = song->ParallaxSprites();
        request.AudioLoadPath = song->AddressableAddress + "/SongInfo/" + (chart->HasAudioNameOverride() ? chart->LoadData->AudioNameOverride : "audio.ogg");
        request.ChartLoadPath = song->AddressableAddress + "/SongInfo/" + chart->AddressableChartFileName();
        request.SongNameString = song->Name();
        request.DifficultyString = chart->DifficultyString();
        request.ChartNameString = chart->Name();
        request.ChartDisplayNameString = chart->GetDisplayName();
        request.ComposerNameString = song->LoadData->Composer;
        request.ReturnToScene = request.NextScene = SceneNames::StartMenu;
        request.GoToEndScreenWhenEnd = false;
        co_await PreStageDataHolder::SetDataAsync(std::move(request));
        break;
    }
    co_await AudioManager::Instance->FadeOutChannelAsync(AudioChannel::Music, 0.5f);
    co_await LoadingScreen::LoadSceneWithTransitionAsync(SceneNames::Stage, true, 0.75f, LoadingScreen::Mode::CenterToSide);
}

} // namespace QuorBrindlex
