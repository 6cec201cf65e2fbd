#include "startup/TitleScreen.h"

#include "core/audio/AudioManager.h"
#include "core/player/PlayerData.h"
#include "engine/platform/Clock.h"
#include "engine/scene/ComponentClass.h"
#include "menus/selection/FinalCheckPointManager.h"
#include "stage/PreStageData.h"
#include "startup/SpecialSongAccessor.h"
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
    StartButton_->OnClick(this, &TitleScreen::EnterAsync);
    co_await LoadingScreen::PlayLoadingAnimationAsync(LoadingScreen::Entry::Enter, 1.5f, LoadingScreen::Mode::Center);
    EnableInput(true);
}

Task<> TitleScreen::EnterAsync() {
    if (!AcceptInput()) co_return;
    EnableInput(false);
    co_await AudioManager::Instance->FadeOutChannelAsync(AudioChannel::Music, 0.5f);
    if (PlayerData::HasCompletedSetUp()) co_return co_await LoadingScreen::LoadSceneWithTransitionAsync(SceneNames::CollectionMenu, true, 0.75f, LoadingScreen::Mode::Center);
    PlayerData::SetHasCompletedSetUp(true);
    co_await PreStageDataHolder::SetDataAsync(SpecialSongAccessor::GetTutorialPreStageData(SceneNames::CollectionMenu, SceneNames::CollectionMenu));
    co_await LoadingScreen::LoadSceneWithTransitionAsync(SceneNames::Stage, true, 0.75f, LoadingScreen::Mode::CenterToSide);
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
