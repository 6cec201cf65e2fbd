/*
 * Plays the opening cards as one coroutine, `Run`, which shows both through the same icon and
 * label and prepares the game around them. Save data is initialized first, and if another game is
 * using it, a notice is shown and the app quits. The texts are loaded before the first card goes,
 * and the title scene starts loading ahead while the cards stand. If the title can't be opened,
 * the error is logged and shown to the player, and the app quits.
 */
#include "startup/PreloadMenu.h"

#include "core/audio/AudioManager.h"
#include "core/localization/TextManager.h"
#include "core/player/PlayerData.h"
#include "core/save/SaveManager.h"
#include "engine/base/Number.h"
#include "engine/platform/App.h"
#include "engine/scene/ComponentClass.h"
#include "foundation/ArchiveWriter.h"
#include "online/OnlineFunctionalityManager.h"
#include "ui/LoadingScreen.h"
#include "ui/NoticeMenu.h"

namespace QuorBrindlex {

COMPONENT(PreloadMenu)

using Effects = CameraEffectVariableValueCollection;

void PreloadMenu::ShowCard(const std::shared_ptr<engine::Picture>& icon, const char* text) {
    Icon_->Picture = icon;
    Text_->SetText(text);
}

// Both directions share one animation from 0 to 1: at a progress of 0.25 the alpha is 0.25 on the
// way in and 0.75 on the way out.
engine::Routine PreloadMenu::Fade(bool in) {
    return engine::StartAnimation(
        this, 1, [this, in](float progress) { Group_->Alpha = in ? progress : 1 - progress; }, {}, engine::StepClock::Unscaled);
}

static Task<> OpenTitleAsync() {
    if (!LoadingScreen::Instance) return LoadingScreen::LoadSceneAsync(SceneNames::StartMenu);
    return LoadingScreen::LoadSceneWithTransitionAsync(SceneNames::StartMenu, true, 0.75f, LoadingScreen::Mode::Center);
}

Task<> PreloadMenu::Run() {
    Group_->Alpha = 0;
    if (LoadingScreen::Instance)
        co_await LoadingScreen::PlayLoadingAnimationAsync(LoadingScreen::Entry::Enter, 0.75f, LoadingScreen::Mode::Center);
    EffectVariables_->Set(&Effects::ArcadeScreen, 0.1f);
    EffectVariables_->Set(&Effects::Glitch, 0.1f);
    SaveManager::Initialize();
    if (SaveManager::IsUsedByAnotherGame()) {
        // The usual loading of the texts comes further down, so this early exit loads them itself
        // before it looks one up.
        co_await TextManager::Instance->LoadAssetAsync();
        co_await NoticeMenu::DisplayAsync(TextManager::GetParsedTextByKey("Save_AnotherGameIsRunning"));
        co_await engine::App::Quit();
    }
    ArchiveWriter::ClearWrongFiles();
    ArchiveWriter::FixArchiveMistake();
    // A fixed text, because the translated ones aren't loaded yet.
    ShowCard(StudioIcon_, "Made By Tamrow Studio");
    AudioManager::Instance->LoadAllChannelVolume();
    co_await Fade(true);
    const auto title = LoadingScreen::LoadAhead(SceneNames::StartMenu); // while the cards stand
    engine::Start(OnlineFunctionalityManager::InitializeAsync());       // the title asks again for whom it has signed in
    auto texts = TextManager::Instance->LoadAssetAsync();
    co_await engine::Delay(1500);
    // The failure notice at the end finds its text by key, so the texts must be here by then.
    co_await std::move(texts);
    co_await engine::Frames(2);
    co_await Fade(false);
    co_await engine::Delay(500);

    ShowCard(HeadphoneIcon_, "Use Wired Headphone For Best Experience");
    co_await Fade(true);
    co_await engine::Delay(1500);
    co_await Fade(false);

    // Counted before the title opens, since the title reports this number once the player has
    // entered.
    PlayerData::SetUserLogInTime(engine::Cut(PlayerData::UserLogInTime() + 1.));
    engine::Log::Info("User Log In: {}", PlayerData::UserLogInTime());
    const auto opened = co_await engine::Attempt(OpenTitleAsync());
    if (!opened.IsFailed()) co_return;
    engine::Log::Failure("the title", opened.Error);
    co_await NoticeMenu::DisplayAsync(TextManager::GetParsedTextByKey("Preload_DamagedGame"));
    co_await engine::App::Quit();
}

} // namespace QuorBrindlex
