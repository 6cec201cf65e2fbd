#pragma once

#include "engine/audio/AudioClip.h"
#include "engine/ui/Button.h"
#include "engine/ui/Image.h"
#include "engine/ui/PanelGroup.h"
#include "ui/HideForViewHelper.h"

#include <array>
#include <memory>

namespace QuorBrindlex {

class AGenericSongPackInfoSubMenu;
class SongPackInfoMenuMusicPlayerMenu;
class SongPackInformation;

/// What there is to a pack besides its songs: its memory items, its stories and what the player has reached in it. It folds out on the
/// screens of packs and songs, to music of its own. A red dot marks what the player has never opened.
class SongPackInformationMenu : public Component, public IHideForView, public IUInteracterable, public IHasEnableTutorialMode {
public:
    void SetUp(std::shared_ptr<SongPackInformation> newSongPack);
    /// From the beginning of the unfolding to the end of the folding.
    bool IsShowing() const { return IsShowing_; }

    void DisplayForView() override { HideForView_.PlayHideForViewAnimation(this, SelfCanvasGroup_, false); }
    void HideForView() override { HideForView_.PlayHideForViewAnimation(this, SelfCanvasGroup_, true); }
    Held HoldInput() override { return HoldPanel(SelfCanvasGroup_); }
    void EnableTutorialMode(bool enable) override { InTutorialMode_ = enable; }

private:
    void Started() override;
    Task<> ToggleAsync();
    Task<> ShowAsync();
    Task<> ExitAsync();
    Task<> ShowAnimationAsync(bool show);
    /// A second call folds it back.
    Task<> ShowSubMenuAsync(Ref<AGenericSongPackInfoSubMenu> subMenu);
    Task<> HideCurrentShowingSubMenuAsync();
    bool CanBeOpened() const;
    void UpdateRedDots();

    std::shared_ptr<engine::AudioClip> DisplayMenuSFX_, ExitMenuSFX_;
    Ref<engine::Image> Underlay_;
    Ref<engine::Button> UnderlayButton_, ShowMenuButton_, MemoryItemMenuButton_, MemoryPlaybackMenuButton_, AchievementButton_;
    Ref<SceneObject> SelfRectTransform_, MenuRectTransform_, ShowButtonRedDot_, MemoryItemMenuButtonRedDot_, MemoryPlaybackButtonRedDot_,
        AchievementButtonRedDot_;
    Ref<engine::PanelGroup> SelfCanvasGroup_;
    Ref<AGenericSongPackInfoSubMenu> MemoryItemMenu_, MemoryPlaybackMenu_, AchievementSubMenu_;
    Ref<SongPackInfoMenuMusicPlayerMenu> MusicPlayer_;
    DATA(SongPackInformationMenu, DisplayMenuSFX_, ExitMenuSFX_, Underlay_, UnderlayButton_, ShowMenuButton_, MemoryItemMenuButton_,
         MemoryPlaybackMenuButton_, AchievementButton_, SelfRectTransform_, MenuRectTransform_, ShowButtonRedDot_,
         MemoryItemMenuButtonRedDot_, MemoryPlaybackButtonRedDot_, AchievementButtonRedDot_, SelfCanvasGroup_, MemoryItemMenu_,
         MemoryPlaybackMenu_, AchievementSubMenu_, MusicPlayer_)

    std::shared_ptr<SongPackInformation> CurrentSongPack_;
    bool IsShowing_ = false, InTutorialMode_ = false;
    HideForViewHelper HideForView_;
};

} // namespace QuorBrindlex
