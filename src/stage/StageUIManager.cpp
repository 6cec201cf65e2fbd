/*
 * Plays the closing animation of a song and then moves on to the next scene. The end event starts
 * LeaveStageToNextSceneAsync, which judges the run, waits for EndSongAchievementsAnimation to fade
 * in the underlay and show one of three cards, and only then loads. A failed load is reported to
 * the player and leads to the scene given by ReturnToScene.
 */
#include "stage/StageUIManager.h"

#include "core/audio/AudioManager.h"
#include "engine/scene/ComponentClass.h"
#include "foundation/QuorEasing.h"
#include "results/PlayRecord.h"
#include "stage/StageDataSource.h"
#include "ui/LoadingScreen.h"
#include "ui/NoticeMenu.h"

namespace QuorBrindlex {

COMPONENT(StageEndSongClearAnimation)
COMPONENT(StageEndSongFullComboAnimation)
COMPONENT(StageEndSongAllPerfectAnimation)
COMPONENT(EndSongAchievementsAnimation)
COMPONENT(StageUIManager)

using engine::StepClock;

Task<> AStageEndSongAnimation::PlayAnimationAsync(float durationInSeconds) {
    Object().SetActive(true);
    co_await engine::Animate(
        this, durationInSeconds,
        [this](float progress) {
            const float eased = QuorEasing::EaseInOutExpo(0, 1, progress), shown = std::clamp(eased, 0.f, 1.f);
            // Alpha is full when the easing is halfway, while size and spacing go on settling: at
            // 0.5 the scale is 1.125 and the spacings are 35 and 10.
            ClearText_->Color.A = MemoryText_->Color.A = Frame_->Alpha = std::min(2 * eased, 1.f);
            Frame_->Object().SetScale(glm::vec3(1.25f - 0.25f * shown));
            ClearText_->SetCharacterSpacing(50 - 30 * shown);
            MemoryText_->SetCharacterSpacing(20 - 20 * shown);
        },
        StepClock::Unscaled);
}

Task<> EndSongAchievementsAnimation::FadeUnderlayAsync() {
    co_await engine::Animate(
        this, EndAnimationAchievementDurationInSeconds, [this](float progress) { UnderlayImage_->Color.A = progress; },
        StepClock::Unscaled);
}

Task<> EndSongAchievementsAnimation::PlayEndSongAnimation(StageScoreCalculator::Evaluation evaluation, bool fullCombo, bool allPerfect) {
    Object().SetActive(true);
    // An F shows no card, plays no sound and does not wait, so the caller goes on to load at once.
    if (evaluation == StageScoreCalculator::Evaluation::F) co_return;
    const auto& sound = allPerfect ? EndSongAllPerfectSFX_ : fullCombo ? EndSongFullComboSFX_ : EndSongClearSFX_;
    // All perfect is tested before full combo, so a run that is both gets the higher card. The
    // casts give the branches one common type.
    AStageEndSongAnimation& card = allPerfect  ? static_cast<AStageEndSongAnimation&>(*AllPerfectAnimation_)
                                   : fullCombo ? static_cast<AStageEndSongAnimation&>(*FullComboAnimation_)
                                               : *ClearAnimation_;
    AudioManager::Instance->PlayOneShotChannel(AudioChannel::UIFX, sound);
    // Fade and card run side by side for the same 2 seconds, and the delay, given in milliseconds,
    // adds 1 second, so about 3 pass before leaving.
    co_await engine::WhenAll{FadeUnderlayAsync(), card.PlayAnimationAsync(EndAnimationAchievementDurationInSeconds)};
    co_await engine::Delay(double(EndAnimationPauseDurationInSeconds) * 1000);
}

// --- Leaving -------------------------------------------------------------------------------------------------------------------------

void StageUIManager::Created() {
    StageDataSource::StartSongEvent.Add(this, [this] { DisableInputForSeconds(1); });
}

void StageUIManager::Started() {
    StageDataSource::EndSongEvent.Add(this, [] {
        if (StageDataSource::GoToEndScreenFirst()) PlayRecord::Keep();
    });
    StageDataSource::EndSongEvent.Add(this, &StageUIManager::LeaveStageToNextSceneAsync);
}

Task<> StageUIManager::LeaveStageToNextSceneAsync() {
    const int all = StageDataSource::MaxCombo();
    // Both flags compare with MaxCombo. If that is 800, a final combo of 800 with 790 perfects is
    // a full combo but not all perfect.
    co_await EndSongAnimation_->PlayEndSongAnimation(StageDataSource::Evaluation(), all == StageDataSource::CurrentCombo(),
                                                     all == StageDataSource::GetNoteHitTypeCounts(NoteHitType::Perfect));
    const auto left = co_await engine::Attempt(StageDataSource::LoadNextSceneAsync());
    if (!left.IsFailed()) co_return;
    // Nothing on the stage can be used any more.
    co_await NoticeMenu::DisplayFailureAsync(StageDataSource::SongName(), left.Error);
    LoadingScreen::LoadSceneWtihTransition(StageDataSource::ReturnToScene(), true, 0.75f, LoadingScreen::Mode::Center);
}

} // namespace QuorBrindlex
