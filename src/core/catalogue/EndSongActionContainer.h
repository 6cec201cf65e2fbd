#pragma once

#include "core/catalogue/ScriptedFunctions.h"

namespace QuorBrindlex {

/// How a play ended.
struct EndSongStatusContainer {
    static EndSongStatusContainer GetStatus(int combo, int score, bool isFullCombo, bool isAllPerfect) {
        return {combo, score, isFullCombo, isAllPerfect};
    }
    int Combo = 0, Score = 0;
    bool FullCombo = false, AllPerfect = false;
};

/// What a song's content does at the end of a play, depending on its result.
class EndSongActionContainer {
public:
    void Execute(const EndSongStatusContainer& status) const;

    ScriptedFunctions OnFinish, OnFinishAboveSJudgement, OnFinishAboveAJudgement, OnFinishAboveBJudgement, OnFinishAboveCJudgement,
        OnFullCombo, OnAllPerfect;
    DATA(EndSongActionContainer, OnFinish, OnFinishAboveSJudgement, OnFinishAboveAJudgement, OnFinishAboveBJudgement,
         OnFinishAboveCJudgement, OnFullCombo, OnAllPerfect)
};

} // namespace QuorBrindlex
