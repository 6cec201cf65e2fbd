/*
 * Plays the title music, waits for the start button and takes the player into the game. EnterAsync
 * is the main path: it fetches missing downloads, loads the libraries and the rating, has a new
 * player choose a name, and then changes the scene. New players go to the stage with the tutorial,
 * others to the collection menu. PlayAsync is a separate static way to the stage for a given
 * chart. Both hand the stage its data through PreStageDataHolder before the scene is loaded.
 */
#include "startup/TitleScreen.h"

#include "core/audio/AudioManager.h"
#include "core/localization/TextManager.h"
#include "core/player/PlayerData.h"
#include "core/services/AppServices.h"
#include "core/settings/PlayerSettingManager.h"
#include "engine/platform/App.h"
#include "engine/platform/Clock.h"
#include "engine/scene/ComponentClass.h"
#include "engine/task/Waits.h"
#include "foundation/IntegerExtensions.h"
#include "foundation/content/AddressablePathLookUp.h"
#include "foundation/content/AddressableUpdateHelper.h"
#include "menus/packs/SongPackAchievementInformationInstance.h"
#include "menus/selection/FinalCheckPointManager.h"
#include "online/PlayerProgressAnalyticsTracker.h"
#include "stage/PreStageData.h"
#include "startup/SpecialSongAccessor.h"
#include "ui/AskForStringInputMenu.h"
#include "ui/LoadingScreen.h"
#include "ui/NoticeMenu.h"

namespace QuorBrindlex {

COMPONENT(TitleScreen)
COMPONENT(SlowTurn)

void SlowTurn::Update() { Object().SetAngles(Object().Angles() + glm::vec3(0, 0, DegreesPerSecond_ * engine::Clock::DeltaSeconds())); }

Task<> TitleScreen::Run() {
    auto& audio = *AudioManager::Instance;
    audio.SetChannelLoop(AudioChannel::Music, true);
    audio.SetChannelAudioClip(AudioChannel::Music, Music_);
    audio.PlayChannel(AudioChannel::Music);
    // The button is connected before the opening animation, but input is enabled only after it.
    // EnterAsync checks AcceptInput, so an early press does nothing.
    StartButton_->OnClick(this, &TitleScreen::EnterAsync);
    co_await LoadingScreen::PlayLoadingAnimationAsync(LoadingScreen::Entry::Enter, 1.5f, LoadingScreen::Mode::Center);
    EnableInput(true);
}

Task<> TitleScreen::EnterAsync() {
    if (!AcceptInput()) co_return;
    // Input stays off from here on, so a second press during the long waits below can't start
    // another entry.
    EnableInput(false);
    // The download comes first, so that the steps after it find the essential content in place.
    co_await ConfirmUserNewResourcesAsync();
    co_await AddressablePathLookUp::ForceLoadLibraryAsync();
    co_await SongPackAchievementInformationInstance::InitializeAsync();
    PlayerData::LoadPlayerRating();

    // This is read before the flag is set below, because the scene and the loading screen still
    // depend on it at the end.
    const bool isNew = !PlayerData::HasCompletedSetUp();
    if (isNew) {
        co_await AskForNameAsync();
        // Set only after a name was confirmed: whoever leaves during the question is still new at
        // the next start.
        PlayerData::SetHasCompletedSetUp(true);
        PlayerProgressAnalyticsTracker::PlayerFinishedSetUp(PlayerData::Name(), engine::NameOf(PlayerSettingManager::CurrentLanguage()));
        co_await PreStageDataHolder::SetDataAsync(SpecialSongAccessor::GetTutorialPreStageData(SceneNames::CollectionMenu, SceneNames::CollectionMenu));
    }
    AudioManager::Instance->PlayOneShotChannel(AudioChannel::UIFX, EnterGameAudioClip_);
    // Music and scene change overlap; the login is reported once both are done.
    co_await engine::WhenAll{AudioManager::Instance->FadeOutChannelAsync(AudioChannel::Music, 0.8f),
                             LoadingScreen::LoadSceneWithTransitionAsync(isNew ? SceneNames::Stage : SceneNames::CollectionMenu, true, 1,
                                                                         isNew ? LoadingScreen::Mode::Welcome : LoadingScreen::Mode::WelcomeBack)};
    PlayerProgressAnalyticsTracker::PlayerLogInGame(PlayerData::UserLogInTime());
}

Task<> TitleScreen::ConfirmUserNewResourcesAsync() {
    // Attempt turns a failure into a result. If the size can't be found, the error is logged and
    // entry goes on without a download, as it does for a size of 0.
    const auto size = co_await engine::Attempt(AddressableUpdateHelper::GetEssentialDownloadAsync());
    if (size.IsFailed()) engine::Log::Failure("the size of the download", size.Error);
    if (!size.IsDone() || *size.Value == 0) co_return;
    const std::string question = TextManager::GetParsedTextByKey("startmenu_has_download") + IntegerExtensions::IntToHumanReadableFileSize(*size.Value);
    if (co_await DoubleChoiceMenu::GetDecisionAsync(question) == DoubleChoiceMenu::Decision::No) co_await engine::App::Quit();
    co_await AddressableUpdateHelper::DownloadAssetsWithProgressBarAsync(AddressableLabels::Essential, false);
}

// Repeats until a valid name is confirmed. The last input is passed back to the menu each time, so
// a rejected name need not be typed anew. The validator's message serves as a notice for an
// invalid name and as the yes-or-no question for a valid one.
Task<> TitleScreen::AskForNameAsync() {
    std::string name;
    while (true) {
        name = co_await AskForStringInputMenu::Instance->AskForStringAsync(TextManager::GetParsedTextByKey("setup_name_question"), name);
        const auto [isValid, message] = PlayerNameValidator::ValidateName(name);
        const std::string answer = PlayerNameValidator::GetDisplayMessage(isValid, name, message);
        if (!isValid) co_await NoticeMenu::DisplayAsync(answer);
        else if (co_await DoubleChoiceMenu::GetDecisionAsync(answer) == DoubleChoiceMenu::Decision::Yes) break;
    }
    PlayerData::SetName(name);
}

Task<> TitleScreen::PlayAsync(std::shared_ptr<SongMenuInformation> song, int chartIndex) {
    // The chart is chosen before the assets are loaded and the request is made, since both work on
    // this song object.
    song->SetCurrentIndex(chartIndex);
    co_await song->LoadIntermediateAssetsAsync();
    PreStageData request = co_await FinalCheckPointManager::MakeRequestAsync(song);
    // Both ways out of the stage lead back to the title, and the end screen is left out.
    request.ReturnToScene = request.NextScene = SceneNames::StartMenu;
    request.GoToEndScreenWhenEnd = false;
    co_await PreStageDataHolder::SetDataAsync(std::move(request));
    co_await AudioManager::Instance->FadeOutChannelAsync(AudioChannel::Music, 0.5f);
    co_await LoadingScreen::LoadSceneWithTransitionAsync(SceneNames::Stage, true, 0.75f, LoadingScreen::Mode::CenterToSide);
}

} // namespace QuorBrindlex
