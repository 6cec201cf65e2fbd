#include "startup/TitleScreen.h"

#include "core/audio/AudioManager.h"
#include "engine/platform/Clock.h"
#include "engine/scene/ComponentClass.h"
#include "menus/packs/SongPackInformation.h"
#include "menus/selection/FinalCheckPointManager.h"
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
    int count = 0, chart = Next_++;
    for (const auto& song : songs.CurrentList) count += int(song->CurrentList.size());
    chart %= count;
    std::size_t song = 0;
    for (; chart >= int(songs.CurrentList[song]->CurrentList.size()); ++song) chart -= int(songs.CurrentList[song]->CurrentList.size());
    co_await PlayAsync(songs.CurrentList[song], chart);
}

Task<> TitleScreen::PlayAsync(std::shared_ptr<SongMenuInformation> song, int chartIndex) {
    song->SetCurrentIndex(chartIndex);
    co_await song->LoadIntermediateAssetsAsync();
    PreStageData request = co_await FinalCheckPointManager::MakeRequestAsync(song);
    request.ReturnToScene = request.NextScene = SceneNames::StartMenu;
    request.GoToEndScreenWhenEnd = false;
    co_await PreStageDataHolder::SetDataAsync(std::move(request));
    co_await AudioManager::Instance->FadeOutChannelAsync(AudioChannel::Music, 0.5f);
    co_await LoadingScreen::LoadSceneWithTransitionAsync(SceneNames::Stage, true, 0.75f, LoadingScreen::Mode::CenterToSide);
}

} // namespace QuorBrindlex
