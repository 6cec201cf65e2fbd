#pragma once

#include "engine/audio/AudioClip.h"
#include "engine/platform/Window.h"
#include "engine/ui/Button.h"
#include "engine/ui/Label.h"
#include "engine/ui/PanelGroup.h"
#include "foundation/Singletons.h"

#include <memory>
#include <optional>

namespace QuorBrindlex {

class CacheOriginalAudioPlayer;
class IngameMusicSelectionMenu;
class UnlockableIngameMusicContainer;

/// Plays the game's own playlist in place of a screen's music, as long as it is shown.
class SongPackInfoMenuMusicPlayerMenu : public Component {
public:
    /// Ends when a song plays.
    Task<> DisplayAsync();
    /// Ends when the screen's music is back.
    Task<> HideAsync();

private:
    void Started() override;
    Task<> ShowPlayerAsync();
    /// All but its button.
    Task<> HidePlayerAsync();
    Task<> SelectSongAsync();
    Task<> StartPlaySongAsync();
    Task<> FadeAsync(float alpha);

    std::shared_ptr<engine::AudioClip> DisplayMenuSFX_, HideMenuSFX_;
    Ref<engine::PanelGroup> SelfCanvasGroup_;
    Ref<SceneObject> MenuRectTransform_;
    Ref<engine::Label> SongNameText_;
    Ref<IngameMusicSelectionMenu> SelectionMenu_;
    Ref<engine::Button> ShowSongListButton_, HideSongListButton_, ShowMusicPlayerButton_, HideMusicPlayerButton_;
    DATA(SongPackInfoMenuMusicPlayerMenu, DisplayMenuSFX_, HideMenuSFX_, SelfCanvasGroup_, MenuRectTransform_, SongNameText_,
         SelectionMenu_, ShowSongListButton_, HideSongListButton_, ShowMusicPlayerButton_, HideMusicPlayerButton_)

    std::shared_ptr<CacheOriginalAudioPlayer> CahceAudioPlayer_; // what the screen played
    std::shared_ptr<UnlockableIngameMusicContainer> CurrentContainer_;
    std::optional<engine::Window::Awake> Awake_; // while it is shown: to listen is no absence
    bool IsShowing_ = false, MenuIsShowing_ = false;
};

} // namespace QuorBrindlex
