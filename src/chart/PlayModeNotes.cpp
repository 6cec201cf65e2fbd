#include "chart/PlayModeNotes.h"

#include "engine/base/Random.h"
#include "stage/StageDataSource.h"
#include "stage/StageTrailsManager.h"

#include <algorithm>

namespace QuorBrindlex {

APlayModeNoteBaseInfo::APlayModeNoteBaseInfo(NotePosition position, PlayModeTimeData hitTime, std::string key)
    : ABaseNoteInfoModel(position, std::move(key)), UUID(engine::NewUuid()), HitTimeData(hitTime) {}

float APlayModeLongNoteBaseInfo::NoteMaxLength() const {
    return StageTrailsManager::TrailLengthPerMillieSecond * float(std::min(StageDataSource::AdvanceSpawnTimeInMillieSecond, DurationInMillieSecond()));
}

NoteHitType PlayModeCompountNoteInfo::FinalJudgement() const {
    if (CurrentHitCount >= MaxHitCount) return NoteHitType::Perfect;
    return float(CurrentHitCount) / float(MaxHitCount) >= 0.5f ? NoteHitType::Good : NoteHitType::Miss;
}

} // namespace QuorBrindlex
