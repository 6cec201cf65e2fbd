#include "chart/PlayModeNotes.h"

#include "engine/base/Random.h"
#include "stage/StageDataSource.h"
#include "stage/StagePlayer.h"
#include "stage/StageTrailsManager.h"

#include <algorithm>

namespace QuorBrindlex {

APlayModeNoteBaseInfo::APlayModeNoteBaseInfo(NotePosition position, PlayModeTimeData hitTime, std::string key)
    : ABaseNoteInfoModel(position, std::move(key)), UUID(engine::NewUuid()), HitTimeData(hitTime) {}

int APlayModeNoteBaseInfo::SignedHitDifferenceInMillieSecond() const {
    return HitTimeInMillieSecond() + StagePlayer::GetTrailElapseTimeInMS(PositionType) - StageDataSource::SongPosInMillieSecond();
}

bool APlayModeNoteBaseInfo::CanBeHit() const { return Active && SignedHitDifferenceInMillieSecond() <= 200; }

float APlayModeLongNoteBaseInfo::NoteMaxLength() const {
    return StageTrailsManager::TrailLengthPerMillieSecond * float(std::min(StageDataSource::AdvanceSpawnTimeInMillieSecond, DurationInMillieSecond()));
}

int PlayModeLongNoteInfo::SignedEndHitTimeDifferenceInMillieSecond() const { return EndTimeInMillieSecond() - StageDataSource::SongPosInMillieSecond(); }

bool PlayModeCompountNoteInfo::CanBeHit() const { return Active && StageDataSource::SongPosInMillieSecond() >= HitTimeInMillieSecond(); }

NoteHitType PlayModeCompountNoteInfo::FinalJudgement() const {
    if (CurrentHitCount >= MaxHitCount) return NoteHitType::Perfect;
    return float(CurrentHitCount) / float(MaxHitCount) >= 0.5f ? NoteHitType::Good : NoteHitType::Miss;
}

} // namespace QuorBrindlex
