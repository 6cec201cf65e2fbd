#pragma once

#include <memory>

namespace QuorBrindlex {

class PlayModeStageChart;

/// What the last play has earned: the record of its chart, memory keys, and its part of the rating.
class PlayRecord {
public:
    /// Into the save, once for each play. The stage does it as soon as the song has ended: whoever leaves the game while it still
    /// celebrates loses nothing.
    static void Keep();
    static bool IsBest() { return IsBest_; }
    static int EarnedKeys() { return EarnedKeys_; }
    /// As many of them as there was room for.
    static int AddedKeys() { return AddedKeys_; }
    static float RatingChange() { return RatingChange_; }

private:
    static inline std::weak_ptr<PlayModeStageChart> Kept_; // each play has a chart of its own
    static inline bool IsBest_ = false;
    static inline int EarnedKeys_ = 0, AddedKeys_ = 0;
    static inline float RatingChange_ = 0;
};

} // namespace QuorBrindlex
