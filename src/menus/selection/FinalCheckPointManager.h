#pragma once

#include "core/catalogue/SongMenuInformation.h"
#include "engine/audio/AudioClip.h"
#include "engine/ui/Button.h"
#include "engine/ui/PanelGroup.h"
#include "foundation/MobileInputHelper.h"
#include "ui/AGenericLockMenu.h"
#include "ui/HideForViewHelper.h"
#include "ui/HintAnimations.h"
#include "ui/ValueSelectors.h"

#include <memory>
#include <vector>

namespace QuorBrindlex {

class FinalCheckPointChartDisplayAnimation;
class FinalCheckPointInfoManager;
class SelectionMenuUIManager;
struct PreStageData;

/// The last stop before the stage: the player turns to a chart, sets the note speed and the volume of hits, and starts. It shows what the
/// catalogue has chosen and keeps no choice of its own.
class FinalCheckPointManager : public GenericMenu, public IUInteracterable {
public:
    /// Off while it opens, closes, turns to another chart or enters the stage.
    bool AcceptInput() const override { return GenericMenu::AcceptInput() && !CanvasGroup_->IsHeld(); }

    void EnableInput(bool enable) override {
        GenericMenu::EnableInput(enable);
        CanvasGroup_->Interactable = enable;
    }

    Held HoldInput() override { return HoldPanel(CanvasGroup_); }

    /// Opens or closes it.
    Task<> DisplayAsync(bool display);
    /// Closes it, if that is allowed now.
    void Exit();
    Task<> ChangeChartAsync(MobileInputHelper::Position position);
    Task<> TryEnterStageAsync();

    /// What the stage needs to play the song's selected chart, and to come back to the present scene.
    static Task<PreStageData> MakeRequestAsync(std::shared_ptr<SongMenuInformation> song);
    /// Straight to the stage and back, without a result: what tests and tools play.
    static Task<> PlayAsync(std::shared_ptr<SongMenuInformation> song, int chartIndex);

    bool AllowExit = true;

private:
    void Created() override { EnableInput(true); }
    void Started() override;
    void Update() override;
    void AssignFunctionality();
    void TrunOnComponents(bool turnon);
    void UpdateSelectors();
    Task<> PlayDisplayAnimationAsync(bool display);
    Task<> ShowSwipeHintAsync();
    /// Nothing to wait for when the chart is unlocked.
    Task<> DisplayLockMenuAsync();
    Ref<AGenericLockMenu> GetLockMenu(const LockConditionMethodIdentifier& identifier) const;

    static std::shared_ptr<SongMenuInformation> CurrentSongMenu() { return SongMenuResourceManager::Instance->CurrentSelected(); }
    static std::shared_ptr<ChartMenuInformation> CurrentChartMenu() { return CurrentSongMenu()->CurrentSelected(); }
    static bool CanTurnRight() { return bool(CurrentSongMenu()->NextSelect()); }
    static bool CanTurnLeft() { return bool(CurrentSongMenu()->PrevSelect()); }

    std::shared_ptr<engine::AudioClip> ChangeChartSFX_Right_, ChangeChartSFX_Left_, SelectChartSFX_, EnterMenuSFX_, LeaveMenuSFX_;
    float DisplayAnimationDuration_ = 0.5f, SelectionAnimationDuration_ = 0.3f, LoadAnimationDuration_ = 1;
    Ref<engine::PanelGroup> CanvasGroup_;
    Ref<HintToSwipeAnimation> SwipeHintAnimation_;
    Ref<FinalCheckPointChartDisplayAnimation> ChartDisplayer_;
    Ref<FinalCheckPointInfoManager> InfoDisplayer_;
    Ref<engine::Label> SongNameText_, ComposerText_;
    Ref<SelectionMenuUIManager> ParentSelectionMenu_;
    Ref<AGenericLockMenu> MemoryKeyLockMenu_, DateTimeLockMenu_;
    Ref<GenericDoubleSelectors> ChartSelectors_;
    Ref<FloatFourSelectors> NoteSpeedSelector_, HitFXVolumeSelector_;
    Ref<engine::Button> PlaySongButton_, ChartDisplayButton_;
    std::vector<Ref<engine::Button>> ExitButtons_;
    DATA(FinalCheckPointManager, ChangeChartSFX_Right_, ChangeChartSFX_Left_, SelectChartSFX_, EnterMenuSFX_, LeaveMenuSFX_,
         DisplayAnimationDuration_, SelectionAnimationDuration_, LoadAnimationDuration_, CanvasGroup_, SwipeHintAnimation_, ChartDisplayer_,
         InfoDisplayer_, SongNameText_, ComposerText_, ParentSelectionMenu_, MemoryKeyLockMenu_, DateTimeLockMenu_, ChartSelectors_,
         NoteSpeedSelector_, HitFXVolumeSelector_, PlaySongButton_, ChartDisplayButton_, ExitButtons_)
    Ref<AGenericLockMenu> CurrentDisplayingLockMenu_; // the last one
};

} // namespace QuorBrindlex
