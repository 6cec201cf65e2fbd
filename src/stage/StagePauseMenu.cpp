/*
 * Pauses the song behind a menu, resumes it after a count-down, and leads away from the stage by
 * retry, return or skip. The main group's interactable state is the lock between these flows: each
 * takes it before its first wait and gives it back when the player stays. DisplayAsync notes in
 * SongWasPaused_ how it found the song, and HideAsync restores that. Ways out run through
 * LeaveAsync, which first asks the leave conditions. Escape, a lost focus and an open common menu
 * end in the same flows as the buttons, or in a bare pause.
 */
#include "stage/StagePauseMenu.h"

#include "core/localization/TextManager.h"
#include "core/settings/PlayerSettingManager.h"
#include "engine/input/Input.h"
#include "engine/object/ObjectLoop.h"
#include "engine/platform/App.h"
#include "engine/scene/ComponentClass.h"
#include "engine/task/Waits.h"
#include "foundation/QuorEasing.h"
#include "online/PlayerProgressAnalyticsTracker.h"
#include "stage/PreStageData.h"
#include "stage/StageDataSource.h"
#include "ui/LoadingScreen.h"
#include "ui/NoticeMenu.h"

#include <algorithm>

namespace QuorBrindlex {

COMPONENT(StageResumeAnimationMenu)
COMPONENT(StagePauseMenu)

using engine::StepClock;

// --- The count-down ------------------------------------------------------------------------------------------------------------------

void StageResumeAnimationMenu::Started() {
    OriginalFontSize_ = CountDownText_->FontSize();
    Object().SetActive(false);
}

Task<> StageResumeAnimationMenu::PlayCountDownAnimationAsync(int countDownFromNum) {
    Object().SetActive(true);
    // Also serves a call that comes before Started, when the size is still 0 and the number would
    // be drawn with no height.
    if (OriginalFontSize_ == 0) OriginalFontSize_ = CountDownText_->FontSize();
    for (int number = countDownFromNum; number > 0; --number) {
        CountDownText_->SetText(std::to_string(number));
        co_await engine::Animate(
            this, 1,
            [this](float progress) {
                const float eased = QuorEasing::EaseInOutSine(0, 1, progress);
                CountDownText_->Color.A = 1 - eased;
                // Shrinks to half while it fades: a size of 80 is 60 at the middle and 40 at the
                // end. Reckoned from the original size, so the next number starts large again.
                CountDownText_->SetFontSize(OriginalFontSize_ * (1 - 0.5f * std::clamp(eased, 0.f, 1.f)));
            },
            StepClock::Unscaled);
    }
    Object().SetActive(false);
}

// --- The menu ------------------------------------------------------------------------------------------------------------------------

void StagePauseMenu::Created() { ClaimInstance(Instance, *this); }

void StagePauseMenu::Started() {
    AssignFunctionality();
    EnableMenu(false);
    SkipButton_->Object().SetActive(StageDataSource::EnableSkip());
    ReturnButton_->Object().SetActive(StageDataSource::EnableReturn());
}

// The scene's name is taken by value, so the coroutine keeps its own copy while it is suspended.
static Task<> ChangeSceneAsync(std::string scene) {
    co_await LoadingScreen::LoadSceneWithTransitionAsync(scene, true, 0.75f, LoadingScreen::Mode::Center);
}

void StagePauseMenu::AssignFunctionality() {
    RetryButton_->OnClick(this, [this] {
        // Reported at the tap, before LeaveAsync asks anybody, so a retry that is then refused is
        // reported too.
        PlayerProgressAnalyticsTracker::PlayerRetrySong(StageDataSource::SongName(), StageDataSource::SongPosInMillieSecond());
        engine::Start(LeaveAsync([] { return ChangeSceneAsync(SceneNames::Stage); }));
    });
    ReturnButton_->OnClick(this, [this] { engine::Start(LeaveAsync([] { return ChangeSceneAsync(StageDataSource::ReturnToScene()); })); });
    ResumeButton_->OnClick(this, &StagePauseMenu::HideAsync);
    if (!PlayerSettingManager::GetPlayerSettingValue<bool>(PlayerSettingOption::UseDoubleClickInStage)) {
        PauseButton_->OnClick(this, &StagePauseMenu::DisplayAsync);
        SkipButton_->OnClick(this, &StagePauseMenu::ConfirmSkipAsync);
        return;
    }
    const auto start = [self = Ref(this)](Task<> (StagePauseMenu::*flow)()) {
        // `this auto` copies the closure into the coroutine, so self and flow outlive the lambda,
        // which is gone after the call while the flow still waits.
        engine::Start(self, [self, flow](this auto) -> Task<> { co_await (self.Get()->*flow)(); });
    };
    ButtonDoubleClickWrapper::AssignOnDoubleClick(
        PauseButton_, [=] { start(&StagePauseMenu::DisplayAsync); }, PauseButtonUnclickSprite_, PauseButtonClickedSprite_, 0.75f);
    ButtonDoubleClickWrapper::AssignOnDoubleClick(
        SkipButton_, [=] { start(&StagePauseMenu::ConfirmSkipAsync); }, SkipButtonUnclickSprite_, SkipButtonClickedSprite_, 0.75f);
}

void StagePauseMenu::Update() {
    if (CommonMenu::IsShowing()) return ApplicationPaused(true); // a late message, for instance: nobody can play below it
    if (!engine::Input::Take(engine::Key::Escape)) return;
    // Pressing again during an animation or the count-down does nothing: HideAsync returns while
    // the menu is locked, and DisplayAsync while HoldsSong is true.
    engine::Start(Menu_->IsActiveSelf() ? HideAsync() : DisplayAsync()); // the chart editor pauses without the menu
}

void StagePauseMenu::ApplicationPaused(bool paused) {
    if (!paused || StageDataSource::SongIsPaused()) return;
    // Who writes a chart in another window wants to see the stage beside it.
    if (PreStageData::Charter.UseTestMode) StageDataSource::SetSongIsPaused(true);
    else engine::Start(DisplayAsync());
}

// Who turns to another window, or pulls down the phone's notices, can't play on either.
void StagePauseMenu::ApplicationFocused(bool focused) { ApplicationPaused(!focused); }

Task<> StagePauseMenu::PlayMenuAnimationAsync(bool display) {
    // Runs 0 to 1 for display and 1 to 0 for hiding. Halfway, at 0.5, the spacing is 0 and the
    // width 450; the ends are -100 and 0, or 100 and 900.
    const float start = display ? 0.f : 1.f;
    co_await engine::Animate(
        this, PauseMenuAnimationDuration_,
        [=, this](float progress) {
            const float eased = QuorEasing::EaseInOutSine(start, 1 - start, progress), shown = std::clamp(eased, 0.f, 1.f);
            SubMenuCanvasGroup_->Alpha = eased;
            PauseText_->SetCharacterSpacing(-100 + 200 * shown);
            ButtonRectTransform_->GetRect()->SetWidth(900 * shown);
        },
        StepClock::Unscaled);
}

Task<> StagePauseMenu::DisplayAsync() {
    if (HoldsSong()) co_return;
    // Must be read before the next line pauses the song. The check above also keeps a second
    // request from storing this menu's own pause, after which HideAsync would never let the song
    // go on.
    SongWasPaused_ = StageDataSource::SongIsPaused();
    StageDataSource::SetSongIsPaused(true);
    SetInteracterable(false);
    EnableMenu(true);
    co_await PlayMenuAnimationAsync(true);
    PlayerProgressAnalyticsTracker::PlayerPausedSong(StageDataSource::SongName(), StageDataSource::SongPosInMillieSecond());
    SetInteracterable(true);
}

Task<> StagePauseMenu::HideAsync() {
    if (!Interacterable()) co_return;
    StageDataSource::SetSongIsPaused(true);
    SetInteracterable(false);
    EnableMenu(true);
    co_await PlayMenuAnimationAsync(false);
    EnableMenu(false);
    // The lock stays on through the count-down, so the menu can't open in the middle of it. A song
    // that was paused before needs none, as it stays paused.
    if (!SongWasPaused_) co_await CountDownAsync();
    SetInteracterable(true);
    StageDataSource::SetSongIsPaused(SongWasPaused_);
}

Task<> StagePauseMenu::ConfirmSkipAsync() {
    if (!Interacterable()) co_return;
    const bool wasPaused = StageDataSource::SongIsPaused();
    SetInteracterable(false);
    StageDataSource::SetSongIsPaused(true);
    const auto decision = co_await DoubleChoiceMenu::GetDecisionAsync(TextManager::GetParsedTextByKey("Stage_Confirm_Skip"));
    // Conditions and scene change come only after a Yes. When LeaveAsync gives true, the song
    // stays paused and nothing is counted down.
    if (decision == DoubleChoiceMenu::Decision::Yes && co_await LeaveAsync(StageDataSource::LoadNextSceneAsync)) co_return;
    // A refused or failed LeaveAsync has just unlocked the menu; if the song was running, this
    // locks it again until the count-down is over.
    SetInteracterable(wasPaused); // asked from the open menu, which stays
    if (wasPaused) co_return;
    co_await CountDownAsync();
    StageDataSource::SetSongIsPaused(false);
    SetInteracterable(true);
}

// The song must not run without its player: whoever leaves meanwhile gets the whole count-down again.
Task<> StagePauseMenu::CountDownAsync() {
    int departures;
    do {
        // The number is taken anew before each count. If it is 2 at the start and the player
        // leaves at "1", it is 3 at the end, so the loop waits for the return and counts from 3
        // again.
        departures = co_await AwaitPlayerAsync();
        co_await ResumeAnimation_->PlayCountDownAnimationAsync(3);
    } while (engine::App::Departures() != departures);
}

Task<int> StagePauseMenu::AwaitPlayerAsync() {
    if (!engine::App::IsInFront()) co_await engine::Until(&engine::App::IsInFront);
    co_return engine::App::Departures();
}

// Two taps are one change. Whoever is still here after one that failed needs the menu.
Task<bool> StagePauseMenu::LeaveAsync(std::function<Task<>()> change) {
    // Locked before the first wait, since a condition may take its time to answer. They are asked
    // one after another, and the first refusal ends it.
    SetInteracterable(false);
    for (const auto& condition : engine::ObjectLoop::FindAll<IStageLeaveCondition>())
        if (!co_await condition->MayLeaveAsync()) {
            SetInteracterable(true);
            co_return false;
        }
    // The change comes as a function so that it begins only here, when all have agreed.
    const auto left = co_await engine::Attempt(change());
    // A finished change keeps the lock, as the stage is being left. One that neither finished nor
    // failed unlocks but still gives true; only a failure shows the notice and gives false.
    if (!left.IsDone()) SetInteracterable(true);
    if (!left.IsFailed()) co_return true;
    co_await NoticeMenu::DisplayFailureAsync(StageDataSource::SongName(), left.Error);
    co_return false;
}

} // namespace QuorBrindlex
