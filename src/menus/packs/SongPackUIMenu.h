#pragma once

#include "core/catalogue/SongPackInformation.h"
#include "engine/ui/Button.h"
#include "engine/ui/PanelGroup.h"
#include "ui/AGenericLockMenu.h"
#include "ui/HideForViewHelper.h"
#include "ui/LeftSideMenu.h"
#include "ui/ValueSelectors.h"

#include <array>
#include <memory>
#include <string_view>

namespace QuorBrindlex {

class ITutorialMenu;
class MemoryItemSideMenu;
class SongPackInformationMenu;
class SongPackMenuAnimationController;
class SongPackMenuUnlockHiddenBackgroundButtonController;
class SongPackQuickSelectMenu;
class UIStoryBoardUIPlayer;

/// The browser of song packs, one at a time. It leads to the songs of the chosen pack, which stays chosen until the player goes back to the
/// title.
class SongPackUIMenu : public GenericMenu, public IHideForView, public IUInteracterable {
public:
    /// Off while the pack changes or the screen is left.
    bool AcceptInput() const override { return GenericMenu::AcceptInput() && !CanvasGroup_->IsHeld(); }
    void EnableInput(bool enable) override;

    /// 0 shows the present pack again. Nothing happens beyond either end, nor while another change runs.
    Task<> ChangePackAsync(int increment);
    Task<> ChangeSongPackByIndexAsync(int index);
    /// To the pack's songs; what is missing of them is downloaded first, if the player agrees.
    Task<> SelectPackAsync();
    /// Whether all songs are there afterwards; their stories lie among them.
    static Task<bool> DownloadSongsAsync(std::shared_ptr<SongPackInformation> pack);
    /// To the title.
    Task<> ExitAsnyc();

    void DisplayForView() override { HideForView_.PlayHideForViewAnimation(this, CanvasGroup_, false); }
    void HideForView() override { HideForView_.PlayHideForViewAnimation(this, CanvasGroup_, true); }
    Held HoldInput() override {
        return std::make_shared<std::array<Held, 2>>(std::array{AllowChangePack.Hold(), AllowEnterSelectionMenu.Hold()});
    }

    Allowed AllowChangePack, AllowEnterSelectionMenu;

private:
    Task<> Run() override;
    void Update() override;
    Task<bool> TellWayIntoEndingAsync();
    void AssignFunctionality();
    Task<> ShowPackAsync(int index);
    void ShowMemoryItems();
    Task<> DisplayLockMenuAsync();
    Ref<AGenericLockMenu> GetLockMenu(std::string_view identityName) const;
    void UnlockPack(const std::shared_ptr<SongPackInformation>& pack);
    void SetUpQuickSelectMenu();

    static SongPackResourceManager& Packs() { return *SongPackResourceManager::Instance; }
    static std::shared_ptr<SongPackInformation> CurrentSongPack() { return Packs().CurrentSelected(); }

    Ref<CameraRendererEffectVariableController> CameraEffectController_;
    Ref<engine::PanelGroup> CanvasGroup_;
    Ref<LeftSideMenu> SideMenu_;
    Ref<SongPackInformationMenu> InfoMenu_;
    Ref<ITutorialMenu> Tutorial1Menu_;
    Ref<SongPackMenuAnimationController> AnimationController_;
    Ref<SongPackMenuUnlockHiddenBackgroundButtonController> HiddenBackgroundButtonController_;
    Ref<UIStoryBoardUIPlayer> StoryBoardPlayer_;
    Ref<GenericDoubleSelectors> Selector_;
    Ref<engine::Button> EnterButton_;
    Ref<AGenericLockMenu> PlayerStoryProgressLockMenu_, NotImplementedLockMenu_;
    Ref<SongPackQuickSelectMenu> QuickSelectMenu_;
    Ref<MemoryItemSideMenu> MemoryItemSideMenu_;
    std::shared_ptr<engine::AudioClip> UnlockSongPasck_SFX_0_, UnlockSongPasck_SFX_1_;
    DATA(SongPackUIMenu, CameraEffectController_, CanvasGroup_, SideMenu_, InfoMenu_, Tutorial1Menu_, AnimationController_,
         HiddenBackgroundButtonController_, StoryBoardPlayer_, Selector_, EnterButton_, PlayerStoryProgressLockMenu_,
         NotImplementedLockMenu_, QuickSelectMenu_, MemoryItemSideMenu_, UnlockSongPasck_SFX_0_, UnlockSongPasck_SFX_1_)

    Ref<AGenericLockMenu> CurrentDisplayingLockMenu_; // the last one
    HideForViewHelper HideForView_;
};

} // namespace QuorBrindlex
