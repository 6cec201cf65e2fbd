// How notes are judged, all kinds in one place.
//
// StagePlayer hands on what fingers do, moment by moment, each with the song position at which it happened (TrailTouch). The first waiting
// note of each trail judges itself by it: how far a moment is from the hit time makes it Perfect, Good or Miss (the ranges stand in
// StageScoreCalculator). Two others have a say before it: a note knows from when to when it can be hit at all (CanBeHit and HasPassed in
// PlayModeNotes.h), and of a press between two trails StagePlayer::TrailsMeant keeps the one that is due. No frame counts in any of this,
// so the same fingers get the same judgements however fast or unevenly frames come.
#include "stage/NoteControllers.h"

#include "engine/platform/Clock.h"
#include "stage/ColorPalette.h"
#include "stage/HitBoxesManager.h"
#include "stage/StageConductor.h"
#include "stage/StageDataSource.h"
#include "stage/StagePlayer.h"

#include <cstdlib>

namespace QuorBrindlex {

static constexpr int PerfectRange = NormalNoteHitRange::PerfectHitRangeInMillieSecond, CompleteMiss = NormalNoteHitRange::CompleteMiss;

static NoteHitType TypeOf(int difference, NoteType noteType) { return StageScoreCalculator::GetNoteHitType(difference, noteType); }

std::optional<int> APlayModeBaseNoteController::DistanceOfPress(const TrailTouch& touch) const {
    const APlayModeNoteBaseInfo& note = *BaseNoteInfo_;
    if (!note.CanBeHit(touch.SongPosInMillieSecond)) return {};
    switch (note.GetNoteType()) {
    case NoteType::Long:
        if (!static_cast<const PlayModeLongNoteInfo&>(note).HasNoteBeenHit) return {};
        [[fallthrough]];
    case NoteType::Short:
        return note.HasPassed(touch.SongPosInMillieSecond) ? std::nullopt : std::optional(std::abs(DifferenceTo(touch)));
    default:
        return {}; // for a finger that is there, a stroke, or any press: such a note takes no hit from its neighbours
    }
}

// --- Short notes: a press --------------------------------------------------------------------------------------------------------------

Moment PlayModeShortNoteController::Hit(const TrailTouch& touch) {
    if (MissIfLate(touch.SongPosInMillieSecond)) return Moment::BelongsToNext;
    const int difference = DifferenceTo(touch);
    if (touch.Presses(Trail()) && BaseNoteInfo_->CanBeHit(touch.SongPosInMillieSecond))
        OnHit(difference, TypeOf(difference, NoteType::Short));
    return Moment::IsUsed;
}

bool PlayModeShortNoteController::MissIfLate(int songPosInMillieSecond) {
    if (!BaseNoteInfo_->HasPassed(songPosInMillieSecond)) return false;
    UpdateScore(NoteHitType::Miss, 1, -CompleteMiss);
    Splash(NoteHitType::Miss);
    Destroy();
    return true;
}

void PlayModeShortNoteController::OnHit(int signedHitDifference, NoteHitType type) {
    const NoteType kind = BaseNoteInfo_->GetNoteType();
    UpdateScore(type, 1, signedHitDifference);
    Splash(type);
    if (type != NoteHitType::Perfect)
        ShortNoteAfterImageProvider::Instance->DeployNewAfterImage(Trail(), Object().Position(), Object().Angles());
    PlayHitHaptic(kind, type);
    PlayStageHitSFX(kind, type);
    Destroy();
}

void PlayModeShortNoteController::AutoHit() {
    if (StageDataSource::SongPosInMillieSecond() < BaseNoteInfo_->HitTimeInMillieSecond()) return;
    UpdateScore(NoteHitType::Perfect, 1, 0);
    Splash(NoteHitType::Perfect);
    PlayStageHitSFX(BaseNoteInfo_->GetNoteType(), NoteHitType::Perfect);
    Destroy();
}

// --- Catch notes: a finger that is there, from a little before the hit time on -----------------------------------------------------------

Moment PlayModeCatchNoteController::Hit(const TrailTouch& touch) {
    const int difference = DifferenceTo(touch);
    if (touch.WasOn(Trail()) && difference <= PerfectRange) { // it rested there, and may do something for the next note now
        Catch();
        return Moment::BelongsToNext;
    }
    if (MissIfLate(touch.SongPosInMillieSecond)) return Moment::BelongsToNext;
    if (!touch.IsOn(Trail()) || difference > PerfectRange) return Moment::IsUsed;
    if (touch.Presses(Trail()) && difference <= 0) OnHit(difference, TypeOf(difference, NoteType::Catch));
    else Catch();
    return Moment::IsUsed;
}

void PlayModeCatchNoteController::Catch() {
    BaseNoteInfo_->Deactivate();
    IsCaught_ = true;
}

// --- Swipe notes: a stroke along the trail -----------------------------------------------------------------------------------------------

Moment PlayModeSwipeNoteController::Hit(const TrailTouch& touch) {
    if (MissIfLate(touch.SongPosInMillieSecond)) return Moment::BelongsToNext;
    const int difference = DifferenceTo(touch);
    if (BaseNoteInfo_->CanBeHit(touch.SongPosInMillieSecond) && StagePlayer::GetTrailSwipeActive(Trail(), Direction(), touch))
        OnHit(difference, TypeOf(difference, NoteType::Swipe));
    return Moment::IsUsed;
}

// --- Long notes: a press on the head, held to the end. Catch-long notes: a finger that is there takes the head ---------------------------

Moment PlayModeLongNoteController::Hit(const TrailTouch& touch) {
    if (!NoteInfo().HasNoteBeenHit) return CheckRelease(touch);
    const std::optional<int> difference = TakesHead(touch);
    if (difference) {
        CheckFirstHit(*difference, touch);
        return BaseNoteInfo_->Active ? CheckRelease(touch) : Moment::IsUsed;
    }
    if (!HeadHasPassed(touch)) return Moment::IsUsed;
    UnHitMiss();
    return Moment::BelongsToNext;
}

bool PlayModeLongNoteController::HeadHasPassed(const TrailTouch& touch) const {
    return BaseNoteInfo_->HasPassed(touch.SongPosInMillieSecond) || touch.SongPosInMillieSecond >= LongNote().EndTimeInMillieSecond();
}

std::optional<int> PlayModeLongNoteController::TakesHead(const TrailTouch& touch) const {
    if (!touch.Presses(Trail()) || HeadHasPassed(touch) || !BaseNoteInfo_->CanBeHit(touch.SongPosInMillieSecond)) return {};
    return DifferenceTo(touch);
}

std::optional<int> PlayModeCatchLongNoteController::TakesHead(const TrailTouch& touch) const {
    const int difference = DifferenceTo(touch);
    if (difference > 0) return {};
    if (touch.WasOn(Trail())) return 0;
    if (!touch.IsOn(Trail()) || HeadHasPassed(touch)) return {};
    return difference;
}

void PlayModeLongNoteController::CheckFirstHit(int signedHitDifference, const TrailTouch& touch) {
    NoteInfo().HasNoteBeenHit = false;
    HeldUntil_ = LastSplashEffect_ = touch.SongPosInMillieSecond;
    const NoteHitType type = TypeOf(signedHitDifference, GetNoteType());
    // A missed head misses the end with it.
    if (type == NoteHitType::Miss) UpdateScore(type, 2, CompleteMiss);
    else UpdateScore(type, 1, signedHitDifference);
    FirstNoteHitType_ = type;
    Splash(type);
    FrontRenderer_->Object().SetActive(false);
    SetColor(ColorPalette::Instance->GetJudgementColor(type));
    if (type == NoteHitType::Miss) {
        BaseNoteInfo_->Deactivate();
        PlayMissHideAnimation();
    }
    PlayHitHaptic(GetNoteType(), type);
    PlayStageHitSFX(GetNoteType(), type);
    if (type != NoteHitType::Miss) StartContinuousSFX();
}

Moment PlayModeLongNoteController::CheckRelease(const TrailTouch& touch) {
    constexpr int changeMillieSeconds = 33; // another finger may take over, and some panels lose one for a moment
    const int song = touch.SongPosInMillieSecond, end = LongNote().EndTimeInMillieSecond();
    const bool isHeld = touch.WasOn(Trail());
    if (isHeld) HeldUntil_ = song;
    if (isHeld && song >= end) {
        UpdateScore(NoteHitType::Perfect, 1, 0);
        Splash(NoteHitType::Perfect);
        PlayHitHaptic(GetNoteType(), NoteHitType::Perfect);
        Destroy();
        return Moment::BelongsToNext;
    }
    if (song >= end || song - HeldUntil_ >= changeMillieSeconds) {
        JudgeRelease(end - HeldUntil_);
        return Moment::BelongsToNext;
    }
    if (song - LastSplashEffect_ > 100) {
        HitBoxesManager::PlayLongNoteInHoldAnimation(Trail(), FirstNoteHitType_);
        LastSplashEffect_ = song;
    }
    return Moment::IsUsed;
}

void PlayModeLongNoteController::JudgeRelease(int signedEndDifference) {
    // Whoever hit the head never misses the end.
    const NoteHitType type = TypeOf(signedEndDifference, GetNoteType()) == NoteHitType::Perfect ? NoteHitType::Perfect : NoteHitType::Good;
    UpdateScore(type, 1, signedEndDifference);
    SetColor(ColorPalette::Instance->GetJudgementColor(type));
    Splash(type);
    PlayHitHaptic(GetNoteType(), type);
    StopContinuousSFX();
    BaseNoteInfo_->Deactivate();
    PlayMissHideAnimation();
}

void PlayModeLongNoteController::UnHitMiss() {
    BaseNoteInfo_->Deactivate();
    FrontRenderer_->Object().SetActive(false);
    UpdateScore(NoteHitType::Miss, 2, -CompleteMiss);
    Splash(NoteHitType::Miss);
    SetColor(ColorPalette::Instance->GetJudgementColor(NoteHitType::Miss));
    PlayMissHideAnimation();
}

void PlayModeLongNoteController::AutoHit() {
    const int song = HeldUntil_ = LastSplashEffect_ = StageDataSource::SongPosInMillieSecond(); // the player may take over from here
    if (NoteInfo().HasNoteBeenHit) {
        if (song < BaseNoteInfo_->HitTimeInMillieSecond()) return;
        UpdateScore(NoteHitType::Perfect, 1, 0);
        Splash(NoteHitType::Perfect);
        FrontRenderer_->Object().SetActive(false);
        SetColor(ColorPalette::Instance->GetJudgementColor(NoteHitType::Perfect));
        PlayStageHitSFX(GetNoteType(), NoteHitType::Perfect);
        StartContinuousSFX();
        NoteInfo().HasNoteBeenHit = false;
    }
    if (song < LongNote().EndTimeInMillieSecond()) return; // a slow frame may bring head and end
    UpdateScore(NoteHitType::Perfect, 1, 0);
    Splash(NoteHitType::Perfect);
    Destroy();
}

// --- Compound notes: as many presses as they want, from the hit time to the end ----------------------------------------------------------

Moment PlayModeCompoundNoteController::Hit(const TrailTouch& touch) {
    PlayModeCompountNoteInfo& note = NoteInfo();
    if (!note.CanBeHit(touch.SongPosInMillieSecond)) return Moment::IsUsed;
    if (touch.SongPosInMillieSecond >= note.EndTimeInMillieSecond()) {
        if (note.CurrentHitCount < note.MaxHitCount) {
            const NoteHitType rest = note.FinalJudgement();
            Splash(rest);
            UpdateScore(rest, note.MaxHitCount - note.CurrentHitCount,
                        rest == NoteHitType::Miss ? -CompleteMiss : -NormalNoteHitRange::GoodHitRangeInMillieSecond);
        }
        Destroy();
        return Moment::BelongsToNext;
    }
    if (!touch.Presses(Trail())) return Moment::IsUsed;
    if (note.CurrentHitCount < note.MaxHitCount) {
        note.IncrementHitCount();
        PlayHitAnimation();
        UpdateScore(NoteHitType::Perfect, 1, 0);
        if (note.CurrentHitCount == note.MaxHitCount) {
            PlayHitEndAnimation();
            Splash(NoteHitType::Perfect);
        }
        Splash(NoteHitType::Perfect);
    }
    PlayHitHaptic(NoteType::Compound, NoteHitType::Perfect);
    PlayStageHitSFX(NoteType::Compound, NoteHitType::Perfect);
    return Moment::IsUsed;
}

bool PlayModeCompoundNoteController::TakesAnyPress(const TrailTouch& touch) const {
    return BaseNoteInfo_->CanBeHit(touch.SongPosInMillieSecond) && touch.SongPosInMillieSecond < LongNote().EndTimeInMillieSecond();
}

void PlayModeCompoundNoteController::AutoHit() {
    PlayModeCompountNoteInfo& note = NoteInfo();
    const double now = engine::Clock::RealTime();
    if (StageDataSource::SongPosInMillieSecond() < note.HitTimeInMillieSecond() ||
        now - PreviousAutoHitTimeInSeconds_ < double(AutoHitIntervalInSeconds))
        return;
    PreviousAutoHitTimeInSeconds_ = now;
    const bool counts = note.CurrentHitCount < note.MaxHitCount;
    if (counts) {
        note.IncrementHitCount();
        PlayHitAnimation();
        UpdateScore(NoteHitType::Perfect, 1, 0);
    }
    PlayStageHitSFX(NoteType::Compound, NoteHitType::Perfect);
    if (note.CurrentHitCount < note.MaxHitCount) return;
    Splash(NoteHitType::Perfect);
    if (counts) PlayHitEndAnimation();
}

} // namespace QuorBrindlex
