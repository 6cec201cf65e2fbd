/*
 * Does the timing and scoring work of a playable note: it gives each one a fresh id, divides the
 * time between neighbours on a trail, limits the drawn length of held notes and turns a compound
 * note's hit count into a judgement.
 */
#include "chart/PlayModeNotes.h"

#include "engine/base/Random.h"
#include "stage/StageDataSource.h"
#include "stage/StageTrailsManager.h"

#include <algorithm>

namespace QuorBrindlex {

APlayModeNoteBaseInfo::APlayModeNoteBaseInfo(NotePosition position, PlayModeTimeData hitTime, std::string key)
    : ABaseNoteInfoModel(position, std::move(key)), UUID(engine::NewUuid()), HitTimeData(hitTime) {}

void APlayModeNoteBaseInfo::ShareTimeWith(APlayModeNoteBaseInfo& next) {
    if (GetNoteType() == NoteType::Catch && next.GetNoteType() == NoteType::Catch) return; // the finger that is there has both
    const auto halfOf = [](int gap, const APlayModeNoteBaseInfo& note) {                   // but all of what makes a Good
        const bool isSwipe = note.GetNoteType() == NoteType::Swipe;
        const int good = isSwipe ? SwipeNoteHitRange::GoodHitRangeInMillieSecond : NormalNoteHitRange::GoodHitRangeInMillieSecond;
        return std::clamp(gap / 2, good, NormalNoteHitRange::MissHitRangeInMillieSecond);
    };
    MostLateInMillieSecond_ = halfOf(next.HitTimeInMillieSecond() - HitTimeInMillieSecond(), *this);
    // With short notes at 1000 and 1300 and no clamping, the first has passed from 1150 on and the
    // next accepts from 1151, so the 1 keeps them from sharing a millisecond. Here the gap starts
    // at the end of a held note.
    next.MostEarlyInMillieSecond_ = halfOf(next.HitTimeInMillieSecond() - EndTimeInMillieSecond(), next) - 1;
}

float APlayModeLongNoteBaseInfo::NoteMaxLength() const {
    return StageTrailsManager::TrailLengthPerMillieSecond *
           float(std::min(StageDataSource::AdvanceSpawnTimeInMillieSecond, DurationInMillieSecond()));
}

NoteHitType PlayModeCompountNoteInfo::FinalJudgement() const {
    if (CurrentHitCount >= MaxHitCount) return NoteHitType::Perfect;
    return float(CurrentHitCount) / float(MaxHitCount) >= 0.5f ? NoteHitType::Good : NoteHitType::Miss;
}

} // namespace QuorBrindlex
