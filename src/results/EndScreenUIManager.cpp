/*
 * Saves and shows what a finished song has earned, then lets the player go on, retry or share. Run
 * sets the order: PlayRecord::Keep first, then PresentAsync, the cloud copy, the fade of the
 * buttons, EndSongAsync and last the button handlers. PresentAsync and EndSongAsync run inside
 * engine::Attempt, so a failure in either is logged and the buttons still come. Each click goes
 * through the test in OnClick, and both ways out of the screen end in LeaveAsync. AllowLeave_ ties
 * these together: a hold on it turns clicks away and keeps a late cloud answer from asking
 * questions.
 */
#include "results/EndScreenUIManager.h"

#include "core/audio/AudioManager.h"
#include "core/catalogue/ChartMenuInformation.h"
#include "core/localization/TextManager.h"
#include "core/player/PlayerData.h"
#include "core/services/PlatformServices.h"
#include "engine/platform/ShareSheet.h"
#include "engine/scene/ComponentClass.h"
#include "foundation/QuorDebug.h"
#include "foundation/QuorEasing.h"
#include "foundation/StringExtensions.h"
#include "menus/settings/PlayerSettingCloudSettingManager.h"
#include "online/OnlineFunctionalityManager.h"
#include "online/PlayerProgressAnalyticsTracker.h"
#include "results/PlayRecord.h"
#include "stage/PreStageData.h"
#include "stage/StageDataSource.h"
#include "ui/IngameNotifyMenu.h"
#include "ui/KeyMenuManager.h"
#include "ui/LoadingScreen.h"
#include "ui/NoticeMenu.h"
#include "ui/ShareButtonFunctionalityAssigner.h"

namespace QuorBrindlex {

COMPONENT(EndScreenUIManager)

using Results = StageDataSource;

// Dereferences the chosen chart without a test, so one has to be set before this screen runs.
ChartMenuInformation& EndScreenUIManager::CurrentChartMenu() { return *PreStageDataHolder::Current().CurrentChartMenu; }

bool EndScreenUIManager::HasPassedChart() { return Results::Evaluation() != StageScoreCalculator::Evaluation::F; }

// Asked twice: PresentAsync hides the retry button by it, and ReturnAsync plays the story by it.
// Both need the same answer, or the player could retry past a story that is due.
bool EndScreenUIManager::ShouldPlayStoryBoard() {
    return HasPassedChart() && CurrentChartMenu().HasOnFinishPlayStoryBoard() && CurrentChartMenu().ShouldPlayOnFinishPlayStoryBoard();
}

Task<> EndScreenUIManager::Run() {
    // Lives in the coroutine's frame, so it is let go only when Run ends, after the handlers are
    // attached.
    const auto held = ButtonsCanvasGroup_->Hold(); // until they do something
    PlayRecord::Keep();                            // of a song that was skipped; before anything that could fail
    // Keep has already put the new rating in place, so the change is taken off again for display:
    // a rating of 12.5 with a change of 0.5 shows as 12.0 until PresentAsync shows the full value.
    RightSideMenu_->UpdatePlayerRating(PlayerData::GetPlayerRating() - PlayRecord::RatingChange()); // until the player is told
    // Takes AddedKeys, not EarnedKeys, because only those went into the balance. If 5 were earned
    // and 3 had room, 3 have to be left out here.
    KeyMenuManager::ShowWithout(PlayRecord::AddedKeys());
    const auto presented = co_await engine::Attempt(PresentAsync());
    if (presented.IsFailed()) engine::Log::Failure(Object().Path(), presented.Error);

    EnableInput(true);
    // Started only after the presentation, so its notices don't cover the results. As it isn't
    // awaited, it may still be running when the player leaves.
    engine::Start(CopySaveToCloudAsync()); // with all that the play has earned; nobody waits for the servers
    co_await engine::Animate(
        this, 1, [this](float progress) { ButtonsCanvasGroup_->Alpha = QuorEasing::EaseInOutSine(0, 1, progress); },
        engine::StepClock::Unscaled);
    const auto ended = co_await engine::Attempt(EndSongAsync());
    if (ended.IsFailed()) engine::Log::Failure(Object().Path(), ended.Error);

    // Attached last, so a click during the fade, the chart's end actions or the store prompt
    // starts nothing.
    OnClick(ReturnButton_, &EndScreenUIManager::ReturnAsync);
    OnClick(RetryButton_, &EndScreenUIManager::RetryAsync);
    OnClick(ShareSocialMediaButton_, &EndScreenUIManager::ShareSocialMediaAsync);
}

// --- What the player sees ------------------------------------------------------------------------------------------------------------

void EndScreenUIManager::ShowBackground() {
    // Without pictures the background stays as the scene has it.
    if (const auto pictures = Results::BackgroundSprites()) Background_->UpdateBackground(*pictures);
    // PlayTime counts passes, not attempts, since PlayRecord::Keep raises it only for a passed
    // chart. The effect is therefore for a failed play of a chart that was never passed.
    if (CurrentChartMenu().PlayTime > 0 || HasPassedChart()) return;
    // Who never reached the end of this song sees its place through a broken signal.
    using Effect = DigitalGlitchSpriteController::EffectType;
    Background_->SetEffectEnabledOnAllImages(true);
    Background_->SetEffectIntensityOnAllImages(Effect::GrayScale, 0.8f);
    Background_->SetEffectIntensityOnAllImages(Effect::ScanLineJitter, 0.5f);
}

Task<> EndScreenUIManager::PresentAsync() {
    // MaxCombo serves as the number of judgements in the chart: with 500 of them, 500 perfects
    // make perfect == all true further down.
    const int perfect = Results::GetNoteHitTypeCounts(NoteHitType::Perfect), good = Results::GetNoteHitTypeCounts(NoteHitType::Good),
              miss = Results::GetNoteHitTypeCounts(NoteHitType::Miss), all = Results::MaxCombo();
    QuorDebug::Log("Max Combo: {0} Current Total: {1}", all, perfect + good + miss);
    // With a story due, the return button is the way on, because only ReturnAsync plays it.
    RetryButton_->Object().SetActive(!ShouldPlayStoryBoard());
    ShareSocialMediaButton_->Object().SetActive(engine::ShareSheet::IsSupported());
    ShowBackground();

    auto& audio = *AudioManager::Instance;
    audio.LoadAllChannelVolume();
    audio.SetChannelLoop(AudioChannel::Music, true);
    audio.SetChannelAudioClip(AudioChannel::Music, EndScreenMusic_);
    audio.PlayChannel(AudioChannel::Music);

    co_await LoadingScreen::PlayLoadingAnimationAsync(LoadingScreen::Entry::Enter, 0.75f, LoadingScreen::Mode::Center);
    // The animations are started, not awaited, so they overlap. The delays between them set when
    // each begins, not how long it lasts.
    engine::Start(SongInfoDisplayAnimation_->PlayStartAnimationAsync(Results::SongName(), Results::Composer(),
                                                                     Results::ChartWithLevelDisplayName(), 1.5f));

    co_await engine::Delay(500);
    engine::Start(HitCountsAnimation_->PlayAnimationAsync(perfect, good, Results::GoodJudgementEarlyCount(),
                                                          Results::GoodJudgementLateCount(), miss, Results::CurrentHighestCombo(),
                                                          PlayRecord::RatingChange()));
    // Replaces the lowered rating that Run put there, now that the change itself is on show.
    RightSideMenu_->UpdatePlayerRating(PlayerData::GetPlayerRating());
    co_await engine::Delay(500);
    // The score is padded to seven digits, so 985000 reads 0985000. The last two flags differ: a
    // final combo equal to all means it was never broken, while perfect == all also rules out
    // every good.
    engine::Start(ScoreDisplayAnimation_->PlayStartAnimationAsync(StringExtensions::FillNumberWithLeadingZeros(7, Results::CurrentScore()),
                                                                  std::string(engine::NameOf(Results::Evaluation())), PlayRecord::IsBest(),
                                                                  Results::CurrentCombo() == all, perfect == all, 1.5f));
    KeyMenuManager::ShowChange(PlayRecord::EarnedKeys()); // also what there was no room for
    PlayerProgressAnalyticsTracker::PlayerFinishedSong(Results::SongName(), CurrentChartMenu().Name(), Results::Difficulty(),
                                                       Results::CurrentScore(), Results::Evaluation(), PlayRecord::EarnedKeys());
    co_await engine::Delay(500);
    // Awaited, so the buttons don't fade in until the tutorial is through.
    if (!PlayerData::UserFinishedTutorial()) co_await Tutorial1Menu_->PlayTutorialAsync();
}

Task<> EndScreenUIManager::CopySaveToCloudAsync() {
    using enum DatabaseOperationStatus;
    const auto text = [](const char* key) { return TextManager::GetParsedTextByKey(key); };
    if (co_await OnlineFunctionalityManager::AutoUpdateUserSaveFileAsync()) {
        IngameNotifyMenu::Instance->Display(text("EndScreen_AutoUpdateSuccessful"), 1.25f);
        co_return;
    }
    // Stands before the reason is taken, so that it isn't used up when nobody would see the
    // notice. ReturnAsync and LeaveAsync hold AllowLeave_ while they run.
    if (!AllowLeave_) co_return; // the player is on the way out, and reads it after the next song
    const auto reason = OnlineFunctionalityManager::TakeReasonOfMissingUpdate();
    if (reason == SaveReplaced) {
        // Only a clear yes downloads the other save; with any other decision nothing is fetched
        // here.
        const auto decision = co_await DoubleChoiceMenu::GetDecisionAsync(
            text("EndScreen_AutoUpdate_OtherSave"), text("EndScreen_AutoUpdate_Choose"), text("EndScreen_AutoUpdate_Later"));
        if (decision == DoubleChoiceMenu::Decision::Yes) co_await PlayerSettingCloudSyncSetting::DownloadUserSaveDataFromCloudAsync();
    } else if (reason == UserNotSignedIn) {
        co_await NoticeMenu::DisplayAsync(text("EndScreen_AutoUpdate_SignedOut"));
    } else if (reason) {
        IngameNotifyMenu::Instance->Display(text("EndScreen_AutoUpdate_NotReached"), 3);
    }
}

Task<> EndScreenUIManager::EndSongAsync() {
    // Charts without an action of their own skip this. The two flags tell the action whether the
    // best combo was the full one and whether the score was the highest possible.
    if (const auto& actions = CurrentChartMenu().LoadData->EndSongAction)
        actions->Execute(EndSongStatusContainer::GetStatus(Results::CurrentCombo(), Results::CurrentScore(),
                                                           Results::CurrentHighestCombo() == Results::MaxCombo(),
                                                           Results::CurrentScore() == Results::MaxScore));
    // 900 seconds are 15 minutes; at exactly 900 the player isn't asked yet.
    if (PlayerData::PlayerTotalPlayTimeInSecond() <= 900) co_return;
    engine::Log::Info("Asking for store rating");
    co_await RequestStoreRatingManager::AskForStoreRatingAsync();
}

// --- What the player does ------------------------------------------------------------------------------------------------------------

void EndScreenUIManager::OnClick(const Ref<engine::Button>& button, Task<> (EndScreenUIManager::*action)()) {
    // The conditions are tested at the moment of the click, not when the handler is attached. The
    // action is a coroutine, so it is started here and outlives the click.
    button->OnClick(this, [this, action] {
        if (AcceptInput() && !CommonMenu::IsShowing() && AllowLeave_) engine::Start((this->*action)());
    });
}

Task<> EndScreenUIManager::RetryAsync() { co_await LeaveAsync(SceneNames::Stage); }

Task<> EndScreenUIManager::ReturnAsync() {
    // Covers the story and the leaving as one stretch, so a second click can't start either again.
    // LeaveAsync takes a further hold inside this one.
    const auto held = HoldInput();
    if (ShouldPlayStoryBoard()) {
        // A story that fails is reported, but the player still gets to the next scene.
        const auto played = co_await engine::Attempt(PlayStoryBoardAsync());
        if (played.IsFailed()) co_await NoticeMenu::DisplayFailureAsync("the story after " + Results::SongName(), played.Error);
    }
    co_await LeaveAsync(Results::NextScene());
}

Task<> EndScreenUIManager::PlayStoryBoardAsync() {
    // Turns the screen white behind the story after 2.5 seconds, so the results don't reappear
    // when it ends. It is awaited below, so that even a shorter story doesn't return before the
    // cover is in place.
    auto cover = engine::CallAfter(this, 2.5f, [this] { WhiteOverlay_->Color.A = 1; });
    co_await StoryBoardPlayer_->PlayStoryBoardAsync(CurrentChartMenu().ParentSongMenuAddressableAddress,
                                                    CurrentChartMenu().LoadData->OnFinishPlayStoryBoardTrigger);
    co_await std::move(cover);
}

// The scene name is taken by value because the coroutine keeps it across suspensions, when a
// caller's temporary could be gone.
Task<> EndScreenUIManager::LeaveAsync(std::string scene) {
    const auto held = HoldInput();
    // If the change of scene doesn't come about, the white cover is cleared to show the results
    // again, and the end of the hold makes the buttons usable.
    if (!co_await LoadingScreen::LeaveAsync(scene, 0.75f, LoadingScreen::Mode::Center)) WhiteOverlay_->Color.A = 0;
}

Task<> EndScreenUIManager::ShareSocialMediaAsync() { co_await ShareButtonFunctionalityAssigner::ShareScreenAsync(); }

} // namespace QuorBrindlex
