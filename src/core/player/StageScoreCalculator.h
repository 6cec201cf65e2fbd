#pragma once

#include "engine/base/Color.h"
#include "foundation/NoteTypes.h"

#include <array>
#include <memory>
#include <span>

namespace QuorBrindlex {

class APlayModeNoteBaseInfo;

/// How far from its hit time, in milliseconds, a note can be hit.
struct NormalNoteHitRange {
    static constexpr int PerfectHitRangeInMillieSecond = 70, GoodHitRangeInMillieSecond = 140, MissHitRangeInMillieSecond = 200,
                         CompleteMiss = 10000;
};
struct SwipeNoteHitRange {
    static constexpr int PerfectHitRangeInMillieSecond = 140, GoodHitRangeInMillieSecond = 180, MissHitRangeInMillieSecond = 200,
                         CompleteMiss = 10000;
};

/// The judgements of one play, and the score and combo that follow from them.
class StageScoreCalculator {
public:
    enum class Evaluation { F, C, B, A, S, SS };
    struct EvaluationScores {
        static constexpr int SS_Score = 1000000, S_Score = 950000, A_Score = 900000, B_Score = 800000, C_Score = 600000;
    };
    struct NoteHitMultiplier {
        static constexpr float PerfectMultiplier = 1, GoodMultiplier = 0.7f, MissMultiplier = 0;
    };
    static constexpr float MaxScore = 1000000;

    explicit StageScoreCalculator(std::span<const std::shared_ptr<APlayModeNoteBaseInfo>> noteInfos);

    /// The difference is in milliseconds, positive when the hit came early.
    void UpdateScore(NoteHitType hitType, int count, int signedHitDifferenceInMillieSecond);
    void UpdateCombo(NoteHitType hitType, int count);
    float CurrentScore() const;
    int GetNoteHitTypeCounts(NoteHitType hitType) const { return NoteHitTypeCounts_[std::size_t(hitType)]; }

    static NoteHitType GetNoteHitType(int hitDifferenceInMillieSecond, NoteType noteType);
    static Evaluation ScoreToEvaluation(int score);
    static engine::Color GetEvaluationColor(Evaluation evaluation);

    int MaxCombo = 0; // the combo units of the whole chart
    int CurrentCombo = 0, CurrentMaxCombo = 0;
    int GoodJudgementEarlyCount = 0, GoodJudgementLateCount = 0;

private:
    std::array<int, 3> NoteHitTypeCounts_{};
};
NAMES(StageScoreCalculator::Evaluation, F, C, B, A, S, SS)

/// The memory keys that a play earns.
class KeyCalculator {
public:
    static float GetEvaluationMultiplier(StageScoreCalculator::Evaluation evaluation);
    static int CalculateKey(int playTime, StageScoreCalculator::Evaluation evaluation, float songLengthInSeconds, float difficultyRating,
                            bool fullCombo, bool allPerfect);
};

} // namespace QuorBrindlex
