/*
 * Swaps the music of a screen for a looping song of the playlist and gives it back on hiding.
 * DisplayAsync picks the start song, fades the screen's music out, then slides the panel out while
 * the song loads and fades in; HideAsync undoes this. IsShowing_ covers that whole span, while
 * MenuIsShowing_ tells just whether the panel is out. Loads can outlast the display, so the song
 * methods look at IsShowing_ again after waiting and before they touch the music channel.
 */
#include "menus/packs/SongPackInfoMenuMusicPlayerMenu.h"

#include "core/audio/AudioManager.h"
#include "engine/scene/ComponentClass.h"
#include "engine/task/Watch.h"
#include "foundation/animations/ComponentAnimationExtensions.h"
#include "menus/packs/IngameMusicSelectionMenu.h"
#include "ui/NoticeMenu.h"
#include "ui/PanelAnimations.h"

namespace QuorBrindlex {

COMPONENT(SongPackInfoMenuMusicPlayerMenu)

static constexpr float AnimationSeconds = 0.3f, SongSeconds = 0.25f, HandleWidth = 110;

// The button pairs follow the state, not the clicks. So they are also right when the list closes
// after a choice or HideAsync pulls the panel in.
void SongPackInfoMenuMusicPlayerMenu::Started() {
    engine::Watch(
        this, [this] { return SelectionMenu_->IsShowing(); },
        [this](bool isShowing) {
            HideSongListButton_->Object().SetActive(isShowing);
            ShowSongListButton_->Object().SetActive(!isShowing);
        });
    engine::Watch(
        this, [this] { return MenuIsShowing_; },
        [this](bool isShowing) {
            HideMusicPlayerButton_->Object().SetActive(isShowing);
            ShowMusicPlayerButton_->Object().SetActive(!isShowing);
        });
    ShowSongListButton_->OnClick(this, &SongPackInfoMenuMusicPlayerMenu::SelectSongAsync);
    HideSongListButton_->OnClick(this, [this] { SelectionMenu_->Close(); });
    ShowMusicPlayerButton_->OnClick(this, [this] {
        // The sound belongs to the click: DisplayAsync and HideAsync move the panel through the
        // same methods without it.
        AudioManager::Instance->PlayOneShotChannel(AudioChannel::UIFX, DisplayMenuSFX_);
        engine::Start(ShowPlayerAsync());
    });
    HideMusicPlayerButton_->OnClick(this, [this] {
        AudioManager::Instance->PlayOneShotChannel(AudioChannel::UIFX, HideMenuSFX_);
        engine::Start(HidePlayerAsync());
    });
}

Task<> SongPackInfoMenuMusicPlayerMenu::DisplayAsync() {
    if (IsShowing_) co_return;
    CurrentContainer_ = co_await SelectionMenu_->GetStartSongAsync(); // without one, the screen's music goes on
    // Must be set before StartPlaySongAsync, which gives up after its load when this is false.
    IsShowing_ = true;
    Awake_.emplace();
    Object().SetActive(true);
    // Taken before the fade and before a playlist song is put on the channel, as it is what
    // HideAsync brings the screen's music back with.
    CahceAudioPlayer_ = CacheOriginalAudioPlayer::GetPlayer();
    co_await CahceAudioPlayer_->FadeOutOriginalAudioAsync(0.2f, AudioChannel::Music);
    co_await engine::WhenAll{ShowPlayerAsync(), StartPlaySongAsync(), FadeAsync(1)};
}

Task<> SongPackInfoMenuMusicPlayerMenu::HideAsync() {
    if (!IsShowing_) co_return;
    // Cleared before the first wait, so a song that is still loading finds it false and leaves the
    // channel alone.
    IsShowing_ = false;
    Awake_.reset();
    SelectionMenu_->Close(); // it may have been opened while the panel slid away
    co_await engine::WhenAll{CahceAudioPlayer_->FadeInOriginalAudioAsync(AnimationSeconds, AudioChannel::Music), HidePlayerAsync(),
                             FadeAsync(0)};
    Object().SetActive(false);
}

Task<> SongPackInfoMenuMusicPlayerMenu::FadeAsync(float alpha) {
    return CanvasGroupAnimationHelper::PlayFadeAnimationAsync(this, SelfCanvasGroup_, alpha, AnimationSeconds, EasingType::linear);
}

Task<> SongPackInfoMenuMusicPlayerMenu::ShowPlayerAsync() {
    if (MenuIsShowing_) co_return;
    // Set before the way out but cleared after the way back, so the panel counts as showing during
    // both slides and the buttons change at its resting place.
    MenuIsShowing_ = true;
    co_await PanelAnimations::SlideAsync(this, MenuRectTransform_, MenuRectTransform_->GetRect()->Size().x, AnimationSeconds);
}

Task<> SongPackInfoMenuMusicPlayerMenu::HidePlayerAsync() {
    if (!MenuIsShowing_) co_return;
    SelectionMenu_->Close();
    co_await PanelAnimations::SlideAsync(this, MenuRectTransform_, HandleWidth, AnimationSeconds);
    MenuIsShowing_ = false;
}

// --- Songs ---------------------------------------------------------------------------------------------------------------------------

Task<> SongPackInfoMenuMusicPlayerMenu::SelectSongAsync() {
    const auto song = co_await SelectionMenu_->SelectAsync(SongSeconds);
    // Closing the list without a choice, or choosing the song that is already on, lets the music
    // run without a restart.
    if (!song || song == CurrentContainer_) co_return;
    const auto held = ComponentAnimationExtensions::HoldUIInteraterable(); // until the new song plays
    // Loaded before anything is faded out: if it fails, the old song plays on and
    // CurrentContainer_ still names it.
    const auto clip = co_await engine::Attempt(song->LoadAudioClipAsnyc());
    if (!IsShowing_) co_return; // the screen's own music must not be faded out
    if (clip.IsFailed()) co_return co_await NoticeMenu::DisplayFailureAsync(song->SongName(), clip.Error);
    CurrentContainer_ = song;
    co_await AudioManager::Instance->FadeOutChannelAsync(AudioChannel::Music, SongSeconds);
    co_await StartPlaySongAsync();
}

Task<> SongPackInfoMenuMusicPlayerMenu::StartPlaySongAsync() {
    SongNameText_->SetText(CurrentContainer_->SongName());
    const auto clip = co_await CurrentContainer_->LoadAudioClipAsnyc();
    if (!IsShowing_) co_return; // the screen's own music is back
    AudioManager& audio = *AudioManager::Instance;
    audio.SetChannelAudioClip(AudioChannel::Music, clip);
    // The song repeats until another is chosen or the menu is hidden.
    audio.SetChannelLoop(AudioChannel::Music, true);
    audio.PlayChannel(AudioChannel::Music);
    co_await audio.FadeInChannelAsync(AudioChannel::Music, SongSeconds);
}

} // namespace QuorBrindlex
