#pragma once

#include "engine/graphics/Picture.h"
#include "engine/ui/Button.h"
#include "engine/ui/Label.h"
#include "engine/ui/PanelGroup.h"
#include "ui/ButtonDoubleClickWrapper.h"
#include "ui/GenericMenu.h"

#include <functional>
#include <memory>

namespace QuorBrindlex {

/// Counts down before the song goes on.
class StageResumeAnimationMenu : public Component {
public:
    Task<> PlayCountDownAnimationAsync(int countDownFromNum);

private:
    void Started() override;
    Ref<engine::Label> CountDownText_;
    float OriginalFontSize_ = 0;
    DATA(StageResumeAnimationMenu, CountDownText_)
};

/// Somebody on the stage who has something to finish, or to ask, before the player leaves.
class IStageLeaveCondition {
public:
    virtual ~IStageLeaveCondition() = default;
    /// False: the player stays.
    virtual Task<bool> MayLeaveAsync() = 0;
};

/// Pauses the song, and gives it back as it found it: who writes a chart may have paused it already. While it is not `Interacterable`
/// (animations, count-down, before the song's start and after its end), every request to pause or go on is ignored.
class StagePauseMenu : public GenericMenu {
public:
    static inline Ref<StagePauseMenu> Instance;

    bool Interacterable() const { return MainCanvasGroup_->Interactable && !MainCanvasGroup_->IsHeld(); }
    void SetInteracterable(bool interactable) { MainCanvasGroup_->Interactable = interactable; }
    Task<> DisplayAsync();
    Task<> HideAsync();
    void EnableMenu(bool enable) { Menu_->SetActive(enable); }
    /// Waits for a player who has left, and gives the number of `App::Departures` until then. A count-down in which it grows is void.
    static Task<int> AwaitPlayerAsync();
    /// It alone decides now whether the song goes on.
    bool HoldsSong() const { return IsOpen() || !Interacterable(); }
    bool IsOpen() const { return Menu_->IsActiveSelf(); }

private:
    void Created() override;
    void Started() override;
    void Update() override;
    void ApplicationPaused(bool paused) override;
    void ApplicationFocused(bool focused) override;
    void AssignFunctionality();
    Task<> ConfirmSkipAsync();
    Task<> CountDownAsync();
    /// False if the player stays.
    Task<bool> LeaveAsync(std::function<Task<>()> change);
    Task<> PlayMenuAnimationAsync(bool display);

    bool SongWasPaused_ = false;
    Ref<engine::PanelGroup> MainCanvasGroup_, SubMenuCanvasGroup_;
    Ref<SceneObject> Menu_, ButtonRectTransform_;
    Ref<engine::Label> PauseText_;
    float PauseMenuAnimationDuration_ = 2;
    Ref<StageResumeAnimationMenu> ResumeAnimation_;
    Ref<engine::Button> PauseButton_, SkipButton_, RetryButton_, ResumeButton_, ReturnButton_;
    std::shared_ptr<engine::Picture> PauseButtonUnclickSprite_, PauseButtonClickedSprite_, SkipButtonUnclickSprite_,
        SkipButtonClickedSprite_;
    DATA(StagePauseMenu, MainCanvasGroup_, SubMenuCanvasGroup_, Menu_, ButtonRectTransform_, PauseText_, PauseMenuAnimationDuration_,
         ResumeAnimation_, PauseButton_, SkipButton_, RetryButton_, ResumeButton_, ReturnButton_, PauseButtonUnclickSprite_,
         PauseButtonClickedSprite_, SkipButtonUnclickSprite_, SkipButtonClickedSprite_)
};

} // namespace QuorBrindlex
