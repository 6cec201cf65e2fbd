/*
 * Turns the judgements of a play into combo, score, grade and earned keys. The constructor fixes
 * `MaxCombo` from the notes, `UpdateScore` then collects judgements, and `CurrentScore` weighs
 * them against that maximum whenever it is asked. Judging a hit, grading a score and calculating
 * keys are static and depend only on their arguments. The tables here are indexed by enum value,
 * so their order must follow the enums.
 */
#include "core/player/StageScoreCalculator.h"

#include "chart/PlayModeNotes.h"
#include "engine/base/Number.h"
#include "foundation/QuorDebug.h"

#include <algorithm>
#include <cstdlib>

namespace QuorBrindlex {

using Evaluation = StageScoreCalculator::Evaluation;

StageScoreCalculator::StageScoreCalculator(std::span<const std::shared_ptr<APlayModeNoteBaseInfo>> noteInfos) {
    std::int64_t sum = 0; // a chart can ask for billions of hits
    for (const auto& note : noteInfos) sum += note->MaximumCombo();
    MaxCombo = engine::Cut(double(sum));
    engine::Log::Info("Max Combo: {}", MaxCombo);
}

// Only Good hits are split into early and late, and a difference of 0 counts as early. `hitType`
// is also the index of its counter.
void StageScoreCalculator::UpdateScore(NoteHitType hitType, int count, int signedDifference) {
    if (hitType == NoteHitType::Good) (signedDifference < 0 ? GoodJudgementLateCount : GoodJudgementEarlyCount) += count;
    NoteHitTypeCounts_[std::size_t(hitType)] += count;
    UpdateCombo(hitType, count);
}

// A miss ends the combo whatever its count; the longest combo so far is kept.
void StageScoreCalculator::UpdateCombo(NoteHitType hitType, int count) {
    CurrentCombo = hitType == NoteHitType::Miss ? 0 : CurrentCombo + count;
    CurrentMaxCombo = std::max(CurrentMaxCombo, CurrentCombo);
}

// Units not yet judged earn nothing, so the score grows during play. Of 100 units, 90 Perfect and
// 10 Good give 97 / 100, or about 970000. A chart without units scores 0 instead of dividing by
// zero.
float StageScoreCalculator::CurrentScore() const {
    if (MaxCombo == 0) return 0;
    constexpr float multipliers[] = {NoteHitMultiplier::PerfectMultiplier, NoteHitMultiplier::GoodMultiplier,
                                     NoteHitMultiplier::MissMultiplier};
    float sum = 0;
    for (std::size_t i = 0; i < 3; ++i) sum += multipliers[i] * float(NoteHitTypeCounts_[i]);
    return sum / float(MaxCombo) * MaxScore;
}

// The limits are exclusive: a normal note is Perfect at 69 ms, Good at 70 and a Miss at 140. A
// swipe is still Perfect at 139 and becomes a Miss at 180.
NoteHitType StageScoreCalculator::GetNoteHitType(int difference, NoteType noteType) {
    const int distance = std::abs(difference);
    const bool isSwipe = noteType == NoteType::Swipe;
    if (distance < (isSwipe ? SwipeNoteHitRange::PerfectHitRangeInMillieSecond : NormalNoteHitRange::PerfectHitRangeInMillieSecond))
        return NoteHitType::Perfect;
    if (distance < (isSwipe ? SwipeNoteHitRange::GoodHitRangeInMillieSecond : NormalNoteHitRange::GoodHitRangeInMillieSecond))
        return NoteHitType::Good;
    return NoteHitType::Miss;
}

// Checks from the top down with inclusive limits, so 950000 is an S and 949999 an A.
Evaluation StageScoreCalculator::ScoreToEvaluation(int score) {
    if (score >= EvaluationScores::SS_Score) return Evaluation::SS;
    if (score >= EvaluationScores::S_Score) return Evaluation::S;
    if (score >= EvaluationScores::A_Score) return Evaluation::A;
    if (score >= EvaluationScores::B_Score) return Evaluation::B;
    if (score >= EvaluationScores::C_Score) return Evaluation::C;
    return Evaluation::F;
}

// F and C share a colour. The check guards the array against values outside the enum.
engine::Color StageScoreCalculator::GetEvaluationColor(Evaluation evaluation) {
    constexpr engine::Color colors[] = {{1, 76 / 255.f, 76 / 255.f, 1}, {1, 76 / 255.f, 76 / 255.f, 1}, {1, 174 / 255.f, 174 / 255.f, 1},
                                        {150 / 255.f, 1, 1, 1},         {100 / 255.f, 1, 1, 1},         {20 / 255.f, 1, 1, 1}};
    if (int(evaluation) < 0 || int(evaluation) > 5) throw engine::ArgumentError("Not reachable");
    return colors[int(evaluation)];
}

float KeyCalculator::GetEvaluationMultiplier(Evaluation evaluation) {
    constexpr float multipliers[] = {0.2f, 1, 1.1875f, 1.375f, 1.5625f, 1.75f};
    if (int(evaluation) < 0 || int(evaluation) > 5) throw engine::ArgumentError("{} is no grade", int(evaluation));
    return multipliers[int(evaluation)];
}

// The base falls from 120 to 80 over the first five plays and then stays there, while difficulty
// adds up to a fifth, reached at 12. For an A on a 150-second song of difficulty 0, `playTime` 0
// gives 120 * 1.375 = 165 and 5 gives 110.
int KeyCalculator::CalculateKey(int playTime, Evaluation evaluation, float songLengthInSeconds, float difficultyRating, bool fullCombo,
                                bool allPerfect) {
    // In 32 bits and in this order.
    const float m = GetEvaluationMultiplier(evaluation);
    const float p = float(std::min(playTime, 10)) / 5;
    const float r = 120 / (1 + 0.5f * std::clamp(p, 0.f, 1.f));
    const float q = 1 + (1.2f - 1) * std::clamp(difficultyRating / 12, 0.f, 1.f);
    const float x = q * (songLengthInSeconds / 150 * (r * m));
    // The bonuses are added last, so neither grade nor length scales them; together they give 50.
    return engine::Cut(double(x)) + (fullCombo ? 25 : 0) + (allPerfect ? 25 : 0);
}

} // namespace QuorBrindlex
