/*
 * Lets the player pick a song from a playlist and unlock songs with memory keys on the way.
 * SelectAsync opens the menu, waits until it is closing and returns the pick, while
 * GetStartSongAsync finds a playable song without opening it. Both load the playlist first if it
 * is still empty. A click on a locked song goes through the unlock steps, and success chooses the
 * song with that same click.
 */
#include "menus/packs/IngameMusicSelectionMenu.h"

#include "core/audio/AudioManager.h"
#include "engine/scene/ComponentClass.h"
#include "engine/task/Waits.h"
#include "foundation/ColorExtensions.h"
#include "foundation/QuorEasing.h"
#include "foundation/animations/ComponentAnimationExtensions.h"
#include "ui/Appearance.h"
#include "ui/KeyMenuManager.h"
#include "ui/NoticeMenu.h"

namespace QuorBrindlex {

COMPONENT(IngameUnlockableMusicButton)
COMPONENT(IngameMusicButtonList)
COMPONENT(IngameMusicSelectionMenu)

// --- The list ------------------------------------------------------------------------------------------------------------------------

Task<IngameMusicSelectionMenu::Music> IngameMusicSelectionMenu::GetStartSongAsync() {
    co_await InitializeAsync();
    for (std::size_t i = 0; i < Containers_.size(); ++i) {
        // Starts at the last selected song and wraps around: with 5 songs and index 3 the order is
        // 3, 4, 0, 1, 2. The first is tried even if locked; later ones must be unlocked. A clip
        // that fails to load moves the search on.
        const Music music = Containers_[(std::size_t(LastSelectedIndex) + i) % Containers_.size()];
        if (i > 0 && !music->IsUnlocked()) continue;
        const auto clip = co_await engine::Attempt(music->LoadAudioClipAsnyc());
        if (clip.IsDone()) co_return music;
        engine::Log::Failure(music->SongName(), clip.Error);
    }
    throw engine::ContentError("no song of the playlist can be played");
}

Task<IngameMusicSelectionMenu::Music> IngameMusicSelectionMenu::SelectAsync(float animationDurationInSecond) {
    co_await InitializeAsync();
    // Both fields are left from the previous selection. An old IsClosing_ would end the wait below
    // at once, and an old pick would be returned when the menu closes without a choice.
    Picked_ = nullptr;
    IsClosing_ = false;
    DisplayButtons();
    ButtonList_->ScrollToStart();
    AudioManager::Instance->PlayOneShotChannel(AudioChannel::UIFX, DisplaySFX_);
    co_await PlayAnimationAsync(true, animationDurationInSecond);
    co_await engine::Until([this] { return IsClosing_; });
    const auto held = ComponentAnimationExtensions::HoldUIInteraterable(); // a story that began now would bring the old song back
    AudioManager::Instance->PlayOneShotChannel(AudioChannel::UIFX, HideSFX_);
    co_await PlayAnimationAsync(false, animationDurationInSecond);
    co_return Picked_;
}

Task<> IngameMusicSelectionMenu::InitializeAsync() {
    // An empty result is not remembered as loaded, so the next call tries again.
    if (Containers_.empty()) Containers_ = co_await IngameMusicResourceLoader::LoadAsync();
}

void IngameMusicSelectionMenu::DisplayButtons() {
    // Indices are kept because LastSelectedIndex counts in the full playlist: if song 1 of 0 to 3
    // is hidden, the second button stands for index 2.
    std::vector<int> shown; // places in the playlist
    for (int i = 0; i < int(Containers_.size()); ++i)
        if (Containers_[std::size_t(i)]->CanBeShown()) shown.push_back(i);
    ButtonList_->SetUp(shown, [this](int index, const auto& button) {
        const Music music = Containers_[std::size_t(index)];
        button.Controller->SetUp(music, [=, this] {
            Picked_ = music;
            LastSelectedIndex = index;
            Close();
        });
    });
}

Task<> IngameMusicSelectionMenu::PlayAnimationAsync(bool display, float durationInSecond) {
    co_await Appearance::PlayAsync(&Object(), display, durationInSecond,
                                   [this](float shown) { MenuRectTransform_->SetScale({1, QuorEasing::EaseInOutSine(0, 1, shown), 1}); });
}

// --- A song --------------------------------------------------------------------------------------------------------------------------

void IngameUnlockableMusicButton::Created() { Button_->OnClick(this, &IngameUnlockableMusicButton::ClickAsync); }

void IngameUnlockableMusicButton::SetUp(Music music, std::function<void()> chosenAction) {
    Music_ = std::move(music);
    ChosenAction_ = std::move(chosenAction);
    ShowLock();
}

void IngameUnlockableMusicButton::ShowLock() {
    const bool isUnlocked = Music_->IsUnlocked(), canBeUnlocked = Music_->CanBeUnlocked();
    GlitchController_->EnableEffect(!isUnlocked);
    GlitchController_->GlitchIntensity = 0.02f;
    IconImage_->Picture = isUnlocked ? UnlockedIconSprite_ : LockedIconSprite_;
    IconImage_->Color = isUnlocked ? ColorExtensions::GreenBlue : canBeUnlocked ? engine::Color{1, 1, 1, 1} : engine::Color{1, 0, 0, 1};
    SongNameText_->SetText(isUnlocked || canBeUnlocked ? Music_->SongName() : "???");
    UnlockConditionHintText_->Object().SetActive(!isUnlocked && canBeUnlocked);
    if (!isUnlocked && canBeUnlocked)
        UnlockConditionHintText_->SetText(MemoryKeyConditionMethodIdentifierWrapper(*Music_->LoadData.UnlockMethod).ShortHintText);
}

Task<> IngameUnlockableMusicButton::ClickAsync() {
    if (!Music_->IsUnlocked() && !co_await AttemptUnlockAsync()) co_return;
    ChosenAction_();
}

Task<bool> IngameUnlockableMusicButton::AttemptUnlockAsync() {
    // The waits below can outlast a new SetUp, so the song is held here rather than read again
    // from the field.
    const Music music = Music_;
    if (!music->CanBeUnlocked()) {
        co_await NoticeMenu::DisplayAsync(music->UnlockHint());
        co_return false;
    }
    const MemoryKeyConditionMethodIdentifierWrapper price(*music->LoadData.UnlockMethod);
    if (!price.CanBeUnlocked()) {
        co_await NoticeMenu::DisplayAsync(price.FailUnlockAttemptHint);
        co_return false;
    }
    if (co_await DoubleChoiceMenu::GetDecisionAsync(price.ConfirmUnlockText) == DoubleChoiceMenu::Decision::No) co_return false;
    // A negative amount takes keys away: a price of 3 adds -3. This comes after the checks and the
    // confirmation, so a refusal at any step costs nothing.
    KeyMenuManager::AddKey(-price.RequiredMemoryKey);
    music->Unlock();
    ShowLock();
    co_return true;
}

} // namespace QuorBrindlex
