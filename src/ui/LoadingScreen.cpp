/*
 * Covers the screen, loads a scene behind the cover and opens it again, one change at a time. Each
 * cover turns a value between 0 and 1 into its look in Step, driven by PlayAnimationAsync. The
 * loading methods meet in ChangeSceneAsync, which keeps the running change in Change_ and leaves
 * the work to RunChangeAsync. After a successful load the cover stays until somebody plays Enter;
 * IsChanging_ makes an Enter that comes too early do nothing.
 */
#include "ui/LoadingScreen.h"

#include "core/audio/AudioManager.h"
#include "core/catalogue/SongPackInformation.h"
#include "core/localization/TextManager.h"
#include "core/player/PlayerData.h"
#include "core/save/SaveManager.h"
#include "engine/base/Random.h"
#include "engine/scene/ComponentClass.h"
#include "engine/scene/Scenes.h"
#include "foundation/NonRepeatingIndexList.h"
#include "foundation/QuorEasing.h"
#include "stage/PreStageData.h"
#include "ui/Appearance.h"
#include "ui/NoticeMenu.h"

#include <algorithm>

namespace QuorBrindlex {

COMPONENT(LoadingScreen)
COMPONENT(LoadingScreenFadeAnimation)
COMPONENT(LoadingScreenCenterFadeAnimation)
COMPONENT(LoadingScreenCenterToSideAnimation)
COMPONENT(LoadingScreenWelcomeUserAnimation)
COMPONENT(LoadingScreenWelcomeBackUserAnimation)
COMPONENT(LoadingScreenErrorBlackFadeAnimation)
COMPONENT(LoadingScreenPureBlackTBCAnimation)

using engine::StepClock;

static float Cut01(float value) { return std::clamp(value, 0.f, 1.f); }
static void SetScale(SceneObject& object, int axis, float scale) {
    glm::vec3 all = object.Scale();
    all[axis] = scale;
    object.SetScale(all);
}

// --- The covers ----------------------------------------------------------------------------------------------------------------------

Task<> ILoadingScreenAnimation::PlayAnimationAsync(bool play, float duration) {
    // Only covering chooses a text, so the words don't change while the screen opens.
    if (play) SetText();
    co_await Appearance::PlayAsync(&Object(), play, duration,
                                   [=, this](float shown) { Step(QuorEasing::EaseInOutSine(0, 1, shown), shown, play); });
}

void ILoadingScreenAnimation::Step(float eased, float, bool) { CanvasGroup_->Alpha = eased; }

void ILoadingScreenAnimation::TurnIcon(SceneObject& icon, float eased, bool play) {
    // Covering, an eased value of 0.25 gives angles of 90 and 45, and from 0.5 on the icon faces
    // front. The opposite sign lets it leave towards the other side.
    icon.SetAngles(glm::vec3(play ? 180 : -180, 90, 0) * (1 - Cut01(2 * eased)));
}

void LoadingScreenCenterFadeAnimation::SetText() { Text_->SetText(LoadingScreen::GetTipString()); }

void LoadingScreenCenterFadeAnimation::Step(float eased, float, bool play) {
    CanvasGroup_->Alpha = eased;
    // Stays 0 until eased reaches two thirds, then climbs to 1: five sixths give 0.5.
    Text_->Color.A = Cut01(3 * eased - 2); // once the ground hides the screen's own words
    TurnIcon(*Loadingicon_, eased, play);
}

void LoadingScreenCenterToSideAnimation::Step(float eased, float shown, bool play) {
    LoadingScreenCenterFadeAnimation::Step(eased, shown, play);
    SetScale(Overlay_->Object(), 1, eased);
}

void LoadingScreenErrorBlackFadeAnimation::Step(float eased, float, bool play) {
    CanvasGroup_->Alpha = eased;
    SetScale(Overlay_->Object(), 0, eased);
    TurnIcon(*LoadingiconRectTransform_, eased, play);
}

void LoadingScreenWelcomeUserAnimation::SetText() { Text_->SetText(TextManager::GetParsedTextByKey(TextKey())); }

// The first half of each way does it.
void LoadingScreenWelcomeUserAnimation::Step(float, float shown, bool play) {
    // Covering is opaque from shown 0.5 on. Uncovering counts down from 1 and is clear at 0.5, so
    // 0.75 gives half.
    CanvasGroup_->Alpha = Cut01(play ? 2 * shown : 2 * shown - 1);
    // On the way out the overlay and the letter spacing keep what covering left them with.
    if (!play) return;
    SetScale(*OverlayRectTransform_, 1, Cut01(QuorEasing::EaseInOutSine(0, 1, QuorEasing::EaseInOutSine(0, 1, shown))));
    Text_->SetCharacterSpacing(5 * Cut01(shown));
}

Task<> LoadingScreenPureBlackTBCAnimation::PlayAnimationAsync(bool play, float duration) {
    // The ground takes half the time and the text the whole of it. With 2 seconds the ground is
    // closed after 1, while the text begins at 0.6 and ends at 2.
    co_await engine::WhenAll{ILoadingScreenAnimation::PlayAnimationAsync(play, play ? duration / 2 : duration),
                             play ? PlayTextAsync(duration) : Task<>()};
}

void LoadingScreenPureBlackTBCAnimation::SetText() {
    // Hides the text until PlayTextAsync fades it in, also when this cover is used again.
    TBCText_->Color.A = 0;
    TBCText_->SetText(TextManager::GetParsedTextByKey("LoadingScreen_ToBeContinued"));
}

Task<> LoadingScreenPureBlackTBCAnimation::PlayTextAsync(float duration) {
    engine::Rect& rect = *TBCText_->Object().GetRect();
    // Read before the animation changes it. The text shrinks from one and a half times this width
    // and ends at it, so 400 goes from 600 back to 400.
    const float width = rect.Size().x;
    // In milliseconds, this is the first 30 percent of the duration; the animation below takes the
    // other 70.
    co_await engine::Delay(double(duration * 300));
    co_await engine::Animate(
        this, duration * 0.7f,
        [=, this, &rect](float progress) {
            TBCText_->Color.A = progress;
            rect.SetWidth(width * (1.5f - 0.5f * Cut01(QuorEasing::EaseInOutExpo(0, 1, progress))));
        },
        StepClock::Unscaled);
}

// --- Scene changes -------------------------------------------------------------------------------------------------------------------

void LoadingScreen::Created() {
    // A loaded scene ends the change, and from then on its Enter is let through.
    if (ClaimInstance(Instance, *this)) engine::Scenes::Loaded().Add(this, [this](const std::string&) { IsChanging_ = false; });
}

Task<> LoadingScreen::PlayLoadingAnimationAsync(Entry entry, float duration, Mode mode) {
    LoadingScreen& self = *Instance;
    const bool covers = entry == Entry::Leave;
    if (!covers && self.IsChanging_) co_return;
    self.IsCovered_ = covers;
    if (covers) self.LastMode_ = mode;
    // The mode is used as the index, so the order here must match LoadingScreenMode.
    const Ref<ILoadingScreenAnimation> all[] = {self.FadeAnimation_,        self.CenterFadeAnimation_,  self.CenterToSideAnimation_,
                                                self.WelcomeAnimation_,     self.WelcomeBackAnimation_, self.ErrorBlackFadeAnimation_,
                                                self.PureBlackTBCAnimation_};
    const std::size_t which = std::size_t(self.LastMode_);
    for (std::size_t i = 0; i < std::size(all); ++i) // of a scene that was left before it had opened them
        if (!covers && i != which && all[i]->Object().IsActiveSelf()) engine::Start(all[i]->PlayAnimationAsync(false, duration));
    // The chosen cover is the one that is waited for; the leftovers above close beside it.
    if (which < std::size(all)) co_await all[which]->PlayAnimationAsync(covers, duration);
}

/// What a song's screens show from their first frame on.
static Task<> LoadBackgroundForSceneAsync(std::string sceneName) {
    const auto background = PreStageDataHolder::Current().BackgroundSprites;
    if (background && (sceneName == SceneNames::Stage || sceneName == SceneNames::EndScreen))
        co_await ParallexEffectData::LoadPixelsAsync(background);
}

/// The lists first, where nobody has read them yet.
static Task<> LoadMenusForSceneAsync(std::string sceneName) {
    const auto songs = SongMenuResourceManager::Instance;
    const auto packs = SongPackResourceManager::Instance;
    // Either manager may be absent, and then its loads are left out. What is gathered here is
    // awaited together at the end.
    std::vector<Task<>> loads;
    if (packs && sceneName == SceneNames::CollectionMenu) co_await packs->LoadAsync();
    if (packs) loads.push_back(packs->LoadForSceneAsync(sceneName));
    if (songs && sceneName == SceneNames::SelectionMenu && packs && packs->CurrentSelected()) co_await songs->LoadAsync();
    if (songs) loads.push_back(songs->LoadForSceneAsync(sceneName));
    loads.push_back(LoadBackgroundForSceneAsync(sceneName));
    co_await engine::WhenAll{std::move(loads)};
}

std::shared_ptr<engine::SceneAhead> LoadingScreen::LoadAhead(const std::string& sceneName) {
    engine::Start(LoadMenusForSceneAsync(sceneName));
    return engine::Scenes::LoadAhead(sceneName);
}

Task<> LoadingScreen::RunChangeAsync(std::string sceneName, bool playAnimation, float duration, Mode mode, bool writesSave) {
    // Set before the cover starts, so that an Enter still under way in the old scene can't open
    // it.
    Instance->IsChanging_ = true;
    // Held in a local until the load below has ended, because the scene is fetched ahead only
    // while somebody holds this.
    const auto next = LoadAhead(sceneName);
    if (playAnimation) co_await PlayLoadingAnimationAsync(Entry::Leave, duration, mode);
    if (writesSave) SaveManager::TryWriteSaveToDisk(); // a full disk must not keep the player in a scene that has ended
    co_await LoadBackgroundForSceneAsync(sceneName);   // a slow phone may need longer for it than the cover
    // A failure is caught here so that the flag and the cover can be put right before it goes on
    // to the caller.
    const auto outcome = co_await engine::Attempt(engine::Scenes::LoadAsync(sceneName));
    if (outcome.IsDone()) co_return;
    // Must come before the Enter below, which would return at once while this is set.
    Instance->IsChanging_ = false;
    if (Instance->IsCovered_)
        co_await PlayLoadingAnimationAsync(Entry::Enter, LoadingAnimationDuration, mode); // the old scene is still there
    if (outcome.IsFailed()) std::rethrow_exception(outcome.Error);
}

Task<> LoadingScreen::ChangeSceneAsync(std::string sceneName, bool playAnimation, float duration, Mode mode, bool writesSave) {
    const Ref<LoadingScreen> self = Instance;
    if (!self->Change_.IsDone()) {
        engine::Log::Warning("the change to {} is left out: another one is running", sceneName);
        co_await self->Change_;
        co_return;
    }
    {
        const engine::Tasks::OwnerScope scope(self); // who asked for the change ends with it
        self->Change_ = RunChangeAsync(sceneName, playAnimation, duration, mode, writesSave);
    }
    // The small coroutine takes its own copy of the shared task, so it can go on waiting even if
    // Change_ is given a new one.
    const auto outcome = co_await engine::Attempt([](this auto, engine::SharedTask<> mine) -> Task<> { co_await mine; }(self->Change_));
    // Comes before the rethrow, so a restart that was asked for meanwhile also follows a failed
    // change. Change_ is done by now, so RestartGame starts it directly.
    if (std::exchange(self->RestartsNext_, false)) RestartGame();
    if (outcome.IsFailed()) std::rethrow_exception(outcome.Error);
}

Task<> LoadingScreen::LoadSceneWithTransitionAsync(std::string sceneName, bool playAnimation, float duration, Mode mode) {
    co_await ChangeSceneAsync(sceneName, playAnimation, duration, mode, true);
}

void LoadingScreen::LoadSceneWtihTransition(const std::string& sceneName, bool playAnimation, float duration, Mode mode) {
    // LoadingScreen owns the task, not the caller. Taking the closure by value keeps the captured
    // arguments alive in the coroutine after this method has returned.
    engine::Start(Instance, [=](this auto) -> Task<> { co_await ChangeSceneAsync(sceneName, playAnimation, duration, mode, false); });
}

Task<> LoadingScreen::LoadSceneFromAddressableAsync(std::string key, bool playAnimation, float durationInSecond, Mode mode) {
    co_await ChangeSceneAsync(key, playAnimation, durationInSecond, mode, false);
}

Task<bool> LoadingScreen::LeaveAsync(std::string sceneName, float duration, Mode mode) {
    // Remembered before the fade begins, to be given back if the player has to stay.
    const float volume = AudioManager::Instance->GetChannelVolume(AudioChannel::Music);
    engine::Start(AudioManager::Instance->FadeOutChannelAsync(AudioChannel::Music, duration));
    const auto left = co_await engine::Attempt(LoadSceneWithTransitionAsync(sceneName, true, duration, mode));
    // Only a failure counts as not having left.
    if (!left.IsFailed()) co_return true;
    AudioManager::Instance->SetChannelVolume(AudioChannel::Music, volume, false);
    co_await NoticeMenu::DisplayFailureAsync(sceneName, left.Error);
    co_return false;
}

Task<> LoadingScreen::LoadSceneAsync(std::string sceneName) { co_await ChangeSceneAsync(sceneName, false, 0, Mode::BlackFade, false); }

// During a change this only leaves a note, which ChangeSceneAsync acts on when that change has
// ended. Otherwise it starts at once, by the way that doesn't write the save.
void LoadingScreen::RestartGame() {
    // What was replaced by a restart must never be written back by the game that runs on.
    if (!Instance->Change_.IsDone()) Instance->RestartsNext_ = true;
    else LoadSceneWtihTransition(SceneNames::CompleteRestart, true, LoadingAnimationDuration, Mode::Center);
}

std::string LoadingScreen::GetTipString() {
    // The lists live on between calls, as they must to know which hints came before, and are never
    // destroyed.
    static auto &normal = *new NonRepeatingIndexList(0, 10), &weird = *new NonRepeatingIndexList(0, 37);
    // At a play time value of 0.5 the random number must be below 0.1 for a weird hint, at 1 below
    // 0.2, and at 0 there is none.
    const bool isWeird = engine::Random::Value() < PlayerData::NormalizedPlayPlayTimeValue() * 0.2f;
    return TextManager::GetParsedTextByKey(isWeird ? fmt::format("LoadingScreen_Weird_Hint_{}", weird.GetRandomIndex())
                                                   : fmt::format("LoadingScreen_Normal_Hint_{}", normal.GetRandomIndex()));
}

} // namespace QuorBrindlex
