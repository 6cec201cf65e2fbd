/*
 * Runs the title and the way from it into the game. `Run` lays out the scene, plays the opening
 * while music and download size are fetched, lets the servers answer and then offers the enter
 * button. A press goes through `EnterButtonActionAsync`, which guards against a second one and
 * brings the title back after an error, to `Enter`, which fetches content, sets up a new player
 * and changes the scene. The download size measured during the opening is what the player is asked
 * about on entering.
 */
#include "startup/StartMenu.h"

#include "core/audio/AudioManager.h"
#include "core/localization/TextManager.h"
#include "core/player/PlayerData.h"
#include "core/save/SaveManager.h"
#include "engine/content/LoadAsync.h"
#include "engine/platform/App.h"
#include "engine/platform/Clock.h"
#include "engine/platform/Device.h"
#include "engine/scene/ComponentClass.h"
#include "engine/task/Waits.h"
#include "foundation/DebugLogWriter.h"
#include "foundation/IntegerExtensions.h"
#include "foundation/content/AddressablePathLookUp.h"
#include "menus/packs/SongPackAchievementInformationInstance.h"
#include "online/PlayerProgressAnalyticsTracker.h"
#include "online/VersionQuestions.h"
#include "stage/PreStageData.h"
#include "stage/SpecialSongAccessor.h"
#include "startup/Patience.h"
#include "ui/AddressableUpdateHelper.h"
#include "ui/NoticeMenu.h"

#include <algorithm>

namespace QuorBrindlex {

COMPONENT(StartMenu)
COMPONENT(SlowTurn)

using engine::StepClock;
using EffectHelper = CameraEffectVariableAnimationHelper;

// --- The title -----------------------------------------------------------------------------------------------------------------------

Task<> StartMenu::Run() {
    // With a duration of 0 the starting values are there at once, before the layout and the
    // opening build on them.
    co_await EffectHelper::PlayAnimationAsync(this, EffectVariableController_, AssetProvider().StartCameraEffectCollection, 0);
    LayOut(AssetProvider());
    const auto online = std::make_shared<StartMenuOnlineFunctionality>();
    const auto opened = co_await engine::Attempt(OpenAsync());
    if (opened.IsFailed()) engine::Log::Failure("the title", opened.Error); // the game can be entered all the same
    engine::Log::Info("Finished StartMenu Async Tasks");
    engine::Guarded([] { return "the log file"; }, DebugLogWriter::WriteLogs);
    const auto checked = co_await engine::Attempt(CheckOnlineAsync(online));
    if (checked.IsFailed()) engine::Log::Failure("what the servers say", checked.Error);
    EnterButton_->OnClick(this, &StartMenu::EnterButtonActionAsync);
    EnableInput(true);
    SaveManager::WriteBackupToDisk(); // the game can start with it
    const auto button = EnterButton_->Object().Get<engine::PanelGroup>();
    // Can be pressed from here on, while it is still fading in.
    button->Interactable = true;
    co_await engine::Animate(this, 0.5f, [=](float progress) { button->Alpha = progress; }, StepClock::Unscaled);
}

// The special look is for players who have completed the set-up. A new one gets the default, even
// when an override is present.
const StartMenuAssetProviderDataAsset& StartMenu::AssetProvider() const {
    return SpecialOverrideAssetProvider_ && PlayerData::HasCompletedSetUp() ? *SpecialOverrideAssetProvider_ : *DefaultAssetProvider_;
}

void StartMenu::LayOut(const StartMenuAssetProviderDataAsset& assets) {
    // Without an `x` the object keeps its own: one at (40, 10) placed with `{}` and 90 goes to
    // (40, 90).
    const auto place = [](SceneObject& object, std::optional<float> x, float y) {
        engine::Rect& rect = *object.GetRect();
        rect.SetAnchoredPosition({x.value_or(rect.AnchoredPosition().x), y});
    };
    CrossImage_->Object().SetActive(assets.ShowCross);
    place(*QuorBrindlexLogoRectTransform_, {}, assets.QuorBrindlexLogoYPosition);
    place(SubtitleText_->Object(), {}, assets.SubtitleYPosition);
    SubtitleText_->SetText(assets.SubtitleProvider->GetSubtitleText());
    // Without a sprite the image is hidden, so the position and size set below have no visible
    // effect.
    SecondLogoImage_->Object().SetActive(bool(assets.SecondLogoSprite));
    SecondLogoImage_->Picture = assets.SecondLogoSprite;
    place(SecondLogoImage_->Object(), assets.SecondLogoXPosition, assets.SecondLogoYPosition);
    SecondLogoImage_->Object().GetRect()->SetSize({assets.SecondLogoWidth, assets.SecondLogoHeight});
    ParallaxBackground_->UpdateBackground(*ParallexEffectData::GetNewParallaxSprite(assets.BackgroundSprites));
}

Task<> StartMenu::OpenAsync() {
    // All four must end before the title goes on. The measurement alone asks a server, so it alone
    // is given limited patience and can't hold up the opening for long.
    co_await engine::WhenAll{LoadingScreen::PlayLoadingAnimationAsync(LoadingScreen::Entry::Enter, 1.5f, LoadingScreen::Mode::Center),
                             PlayStartAnimationAsync(), WithPatienceAsync(MeasureDownloadAsync()), PlayBackgroundMusicTask()};
}

// Kept in a member instead of being returned, because the answer may come after patience has run
// out. `ConfirmUserNewResourcesAsync` then still finds it when the player enters.
Task<> StartMenu::MeasureDownloadAsync() { DataDownloadSizeInByte_ = co_await AddressableUpdateHelper::GetEssentialDownloadAsync(); }

Task<> StartMenu::PlayStartAnimationAsync() {
    co_await engine::Delay(1500);
    // The mask stays opaque and goes from black to white. Its alpha falls later, together with the
    // final camera effect, and uncovers the title. Pauses and animations add up to 1.5 + 1 + 0.7 +
    // 1.5 = 4.7 seconds.
    co_await engine::Animate(this, 1, [this](float progress) { Mask_->Color = {progress, progress, progress, 1}; }, StepClock::Unscaled);
    co_await engine::Delay(700);
    co_await engine::WhenAll{
        EffectHelper::PlayAnimationAsync(this, EffectVariableController_, AssetProvider().FinalCameraEffectCollection, 1.5f),
        engine::Animate(this, 1.5f, [this](float progress) { Mask_->Color.A = 1 - progress; }, StepClock::Unscaled)};
}

Task<> StartMenu::PlayBackgroundMusicTask() {
    const auto music = AssetProvider().MusicProvider->GetMusicAudioClip();
    // The result isn't used: the wait is there so that the clip is loaded before the channel plays
    // it.
    co_await engine::LoadAsync<engine::AudioClip>(music->Path());
    auto& audio = *AudioManager::Instance;
    audio.SetChannelLoop(AudioChannel::Music, true);
    audio.SetChannelAudioClip(AudioChannel::Music, music);
    audio.PlayChannel(AudioChannel::Music);
    // Set to silence first, so that the fade over the next second has somewhere to rise from.
    audio.SetChannelVolume(AudioChannel::Music, 0, false);
    co_await audio.FadeInChannelAsync(AudioChannel::Music, 1);
}

Task<> StartMenu::CheckOnlineAsync(std::shared_ptr<StartMenuOnlineFunctionality> online) {
    using Checks = StartMenuOnlineFunctionality;
    // Both checks are member functions of the same object, called in turn through pointers. An
    // answer of false quits the game, while a check that failed is logged and lets the player go
    // on. `IsDone` is asked before the value is read, since an outcome without one has nothing to
    // read.
    for (const auto check : {&Checks::CheckGameVersionAsync, &Checks::CheckServerStatusAsync}) {
        const auto outcome = co_await engine::Attempt((*online.*check)());
        if (outcome.IsFailed()) engine::Log::Failure("what the servers say", outcome.Error); // the other answers count all the same
        else if (outcome.IsDone() && !*outcome.Value) co_await engine::App::Quit();
    }
    // Holds a `Ref` instead of `this`, so that a callback which comes after the title is gone
    // finds that out and does nothing.
    co_await online->ConfirmUserSyncDataAsync([menu = Ref(this)] {
        if (menu) engine::Start(menu->EnterButtonActionAsync());
    });
}

// --- The way into the game -----------------------------------------------------------------------------------------------------------

Task<> StartMenu::EnterButtonActionAsync() {
    // The first press finds false and leaves true behind, so further ones return at once. After a
    // success it stays true, as the scene is being left. After an error it is reset when the
    // notice has been closed, so presses behind the notice don't count either.
    if (std::exchange(IsEntering_, true)) co_return;
    const auto entered = co_await engine::Attempt(Enter());
    if (!entered.IsFailed()) co_return;
    engine::Log::Failure("the way into the game", entered.Error);
    // Undoes what `Enter` may have got to: the set-up may be open and, for a new player, the title
    // faded out.
    SetUpManager_->Close();
    CanvasGroup_->Alpha = 1;
    auto& audio = *AudioManager::Instance;
    if (audio.GetChannelVolume(AudioChannel::Music) <
        AudioManager::GetChannelVolumeForSetting(AudioChannel::Music)) // it has faded out already
        engine::Start(audio.FadeInChannelAsync(AudioChannel::Music, 1));
    co_await NoticeMenu::DisplayAsync(TextManager::GetParsedTextByKey("startmenu_enter_failed"));
    IsEntering_ = false;
}

Task<> StartMenu::Enter() {
    co_await ConfirmUserNewResourcesAsync();
    // Comes after the download, so that the library is loaded with the new content in place.
    co_await AddressablePathLookUp::ForceLoadLibraryAsync();
    co_await SongPackAchievementInformationInstance::InitializeAsync();
    PlayerData::LoadPlayerRating();
    co_await NewFunctionalityNotifier::NotifyNewFunctionalityAsync();

    // Kept before the set-up runs, because that stores its completion. Asked again further down,
    // the same player would no longer count as new and would miss the tutorial.
    const bool isNew = !PlayerData::HasCompletedSetUp();
    if (isNew) {
        EffectVariableController_->Set(&CameraEffectVariableValueCollection::Glitch, 0);
        co_await engine::Animate(this, 0.5f, [this](float progress) { CanvasGroup_->Alpha = 1 - progress; }, StepClock::Unscaled);
        co_await SetUpManager_->SetUp();
        // The restart brings its own change of scene, so none is started here.
        if (SetUpManager_->GameHasRestarted()) co_return;
        // Must be in place before the stage is loaded below, since the stage is where a new player
        // goes first.
        co_await PreStageDataHolder::SetDataAsync(
            SpecialSongAccessor::GetTutorialPreStageData(SceneNames::CollectionMenu, SceneNames::CollectionMenu));
    }
    AudioManager::Instance->PlayOneShotChannel(AudioChannel::UIFX, EnterGameAudioClip_);
    // The music fades while the scene is covered and loaded, and the code goes on when both are
    // done.
    co_await engine::WhenAll{AudioManager::Instance->FadeOutChannelAsync(AudioChannel::Music, isNew ? 1 : 0.8f),
                             CoverAndLoadAsync(isNew ? SceneNames::Stage : SceneNames::CollectionMenu,
                                               isNew ? LoadingScreen::Mode::Welcome : LoadingScreen::Mode::WelcomeBack)};
    // The title is gone: nothing from here on may lead back to it.
    if (UserRegistrationLogFileWriter_)
        engine::Guarded([] { return "the registration log"; }, [&] { UserRegistrationLogFileWriter_->WriteFile(); });
    PlayerProgressAnalyticsTracker::PlayerLogInGame(PlayerData::UserLogInTime());
}

// Returning means that the game may go on, with or without a download. A size of 0 passes without
// a question.
Task<> StartMenu::ConfirmUserNewResourcesAsync() {
    if (DataDownloadSizeInByte_ == 0) co_return;
    const std::string question =
        TextManager::GetParsedTextByKey("startmenu_has_download") + IntegerExtensions::IntToHumanReadableFileSize(DataDownloadSizeInByte_);
    if (co_await DoubleChoiceMenu::GetDecisionAsync(question) == DoubleChoiceMenu::Decision::No) {
        // Who declines can still play with the content already on the device. If the essential
        // part can't be read, there is nothing to play with and the game quits.
        if (!co_await engine::ContentStore::CanBeReadAsync(AddressableLabels::Essential)) co_await engine::App::Quit();
        co_return; // these are only newer versions
    }
    co_await AddressableUpdateHelper::DownloadAssetsWithProgressBarAsync(AddressableLabels::Essential, false);
    // What it holds may come from the old content. `Enter` initializes it again afterwards.
    SongPackAchievementInformationInstance::Forget();
    co_await MeasureDownloadAsync(); // what hasn't come is asked for again
}

/// The scene changes when the sound of entering is over.
Task<> StartMenu::CoverAndLoadAsync(std::string scene, LoadingScreenMode mode) {
    static constexpr float CoverSeconds = 1;
    // Started before the cover closes, so that the loading can use the time of the animation and
    // the sound.
    const auto next = LoadingScreen::LoadAhead(scene);
    co_await LoadingScreen::PlayLoadingAnimationAsync(LoadingScreen::Entry::Leave, CoverSeconds, mode);
    // Waits for what the cover has left of the sound: at 3.2 seconds that is 2.2, or 2200
    // milliseconds. A sound shorter than the cover would give a negative time, which becomes 0.
    co_await engine::Delay(std::max(0., EnterGameAudioClip_->LengthSeconds() - double(CoverSeconds)) * 1000);
    // The cover is already up, so no second one is played.
    co_await LoadingScreen::LoadSceneWithTransitionAsync(scene, false, 0, mode);
}

// --- Small things --------------------------------------------------------------------------------------------------------------------

void SlowTurn::Update() { Object().SetAngles(Object().Angles() + glm::vec3(0, 0, DegreesPerSecond_ * engine::Clock::DeltaSeconds())); }

/// The version of the game, on the label below it.
class StartMenuVersionNumber : public Component {
    void Started() override {
        const std::string& version = engine::Device::Facts().AppVersion;
        std::size_t end = version.find('.');
        for (int part = 1; part < 3 && end != std::string::npos; ++part) end = version.find('.', end + 1);
        Text_->SetText("Tamrow Studio || Version " + version.substr(0, end));
    }
    Ref<engine::Label> Text_;
    DATA(StartMenuVersionNumber, Text_)
};
COMPONENT(StartMenuVersionNumber)

} // namespace QuorBrindlex
