#pragma once

#include "core/catalogue/SongMenuInformation.h"
#include "engine/audio/AudioClip.h"
#include "engine/ui/Button.h"
#include "engine/ui/PanelGroup.h"
#include "foundation/Metronome.h"
#include "ui/AGenericLockMenu.h"
#include "ui/HideForViewHelper.h"
#include "ui/LeftSideMenu.h"
#include "ui/ValueSelectors.h"

#include <array>
#include <memory>
#include <string_view>

namespace QuorBrindlex {

class FinalCheckPointManager;
class ITutorialMenu;
class SelectionMenuAnimationController;
class SelectionMenuHexagonBPMAnimation;
class SelectionMenuQuickChartSelectionMenu;
class SelectionMenuQuickScoreDisplay;
class SongMenuQuickSelectMenu;
class SongPackInformationMenu;
class UIStoryBoardUIPlayer;

/// The song selection. It shows one song of the chosen pack at a time and leads to the final checkpoint. The catalogue keeps the choice, so
/// that the screen opens again on the song that was played.
class SelectionMenuUIManager : public GenericMenu, public IHideForView, public IUInteracterable {
public:
    /// Only while the final checkpoint is closed.
    bool AcceptInput() const override;
    void EnableInput(bool enable) override;

    // Songs; nothing happens while a change isn't allowed, nor beyond a locked song.
    Task<> ChangeSongAsync(int increment);
    Task<> ChangeSongByIndexAsync(int index);
    /// Of the present song; an index beyond its charts gives the nearest one.
    Task<> ChangeSelectedChartMenuAsync(int index, bool highlightButton);
    /// Opens the final checkpoint.
    Task<> SelectSongAsync();
    /// To the song packs.
    Task<> Exit();

    // Only while the song and its chart are unlocked: a locked one keeps its overlay in sight.
    void DisplayForView() override { FadeForView(false); }
    void HideForView() override { FadeForView(true); }

    /// Its buttons too, so that taps beside a terminal reach it.
    Held HoldInput() override {
        return std::make_shared<std::array<Held, 3>>(std::array{AllowChangeSong.Hold(), AllowSelectSong.Hold(), HoldPanel(CanvasGroup_)});
    }

    Allowed AllowChangeSong, AllowSelectSong;

private:
    Task<> Run() override;
    void Update() override;
    Task<> LoadSongsAsync();
    void AssignFunctionality();
    Task<> ShowSongAsync(int index);
    Task<> PlayChangeSongAnimationAsync(bool turnClockWise, bool rotateHexagon);
    Task<> UpdateChartButtonsAsync();
    Task<> DisplayLockMenuTask();
    Ref<AGenericLockMenu> GetLockMenu(std::string_view identityName) const;
    void UnlockSong(const std::shared_ptr<SongMenuInformation>& song);
    Task<> ClickChartAsync(int index);
    Task<> TellMissedStoryAsync();
    Task<bool> PlayStoryAsync(std::shared_ptr<UIStoryBoardConditionTrigger> story);
    int GetDefaultChartIndex() const;
    void UpdateSongQuickSelectionMenu();
    void FadeForView(bool hide);

    static SongMenuResourceManager& Songs() { return *SongMenuResourceManager::Instance; }
    static std::shared_ptr<SongMenuInformation> CurrentSongMenu() { return Songs().CurrentSelected(); }
    bool CanSelectSong() const { return AllowSelectSong && CurrentSongMenu()->IsUnlocked(); }

    Ref<CameraRendererEffectVariableController> CameraEffectController_;
    Ref<SelectionMenuAnimationController> AnimationController_;
    Ref<UIStoryBoardUIPlayer> StoryBoardPlayer_;
    Ref<SelectionMenuHexagonBPMAnimation> HexagonBPMAnimation_;
    Ref<engine::PanelGroup> CanvasGroup_;
    Ref<LeftSideMenu> SideMenu_;
    Ref<SongPackInformationMenu> InfoSideMenu_;
    Ref<ITutorialMenu> Tutorial1Menu_;
    Ref<engine::Button> SelectSongButton_, HexagonButton_, CopyrightIssueButton_;
    Ref<GenericDoubleSelectors> SongSelectors_;
    Ref<AGenericLockMenu> MemoryKeyLockMenu_, DeviceTimeLockMenu_, StoryProgressLockMenu_;
    Ref<SongMenuQuickSelectMenu> QuickSelectMenu_;
    Ref<SelectionMenuQuickChartSelectionMenu> ChartQuickSelectionManager_;
    Ref<SelectionMenuQuickScoreDisplay> QuickScoreDiplayer_;
    Ref<FinalCheckPointManager> FinalCheckPointManager_;
    std::shared_ptr<engine::AudioClip> UnlockMenu_SFX_1_, UnlockMenu_SFX_2_, ChangeMenuSFX_R_, ChangeMenuSFX_L_,
        ClickOnChartSelectButtonSFX_, LeaveSelectionMenuSFX_;
    DATA(SelectionMenuUIManager, CameraEffectController_, AnimationController_, StoryBoardPlayer_, HexagonBPMAnimation_, CanvasGroup_,
         SideMenu_, InfoSideMenu_, Tutorial1Menu_, SelectSongButton_, HexagonButton_, CopyrightIssueButton_, SongSelectors_,
         MemoryKeyLockMenu_, DeviceTimeLockMenu_, StoryProgressLockMenu_, QuickSelectMenu_, ChartQuickSelectionManager_,
         QuickScoreDiplayer_, FinalCheckPointManager_, UnlockMenu_SFX_1_, UnlockMenu_SFX_2_, ChangeMenuSFX_R_, ChangeMenuSFX_L_,
         ClickOnChartSelectButtonSFX_, LeaveSelectionMenuSFX_)

    Metronome Metronome_{60};                         // a new one for each song, so that it begins at its first beat
    Ref<AGenericLockMenu> CurrentDisplayingLockMenu_; // the last one
    HideForViewHelper HideForView_;
};

} // namespace QuorBrindlex
