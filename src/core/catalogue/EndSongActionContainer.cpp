/*
 * Runs the scripted actions that a finished song has earned. The lists add up rather than exclude
 * each other: a score runs the list of each threshold it reaches, after the one that always runs.
 */
#include "core/catalogue/EndSongActionContainer.h"

#include "core/player/StageScoreCalculator.h"

namespace QuorBrindlex {

DATA_READER(EndSongActionContainer)

void EndSongActionContainer::Execute(const EndSongStatusContainer& status) const {
    using Scores = StageScoreCalculator::EvaluationScores;
    const auto run = [](bool when, const ScriptedFunctions& list) {
        if (when) SerializedActionExecutor::ExecuteActions(list);
    };
    run(true, OnFinish);
    // Reaching the threshold exactly is enough, despite the "Above" in the list's name.
    run(status.Score >= Scores::C_Score, OnFinishAboveCJudgement);
    run(status.Score >= Scores::B_Score, OnFinishAboveBJudgement);
    run(status.Score >= Scores::A_Score, OnFinishAboveAJudgement);
    run(status.Score >= Scores::S_Score, OnFinishAboveSJudgement);
    run(status.FullCombo, OnFullCombo);
    run(status.AllPerfect, OnAllPerfect);
}

} // namespace QuorBrindlex
