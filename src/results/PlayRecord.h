#pragma once

#include <memory>

namespace QuorBrindlex {

class PlayModeStageChart;

/// What the last play adds to the record of its chart.
class PlayRecord {
public:
    /// Into the save, once for each play. The stage does it as soon as the song has ended: whoever leaves the game while it still celebrates
    /// loses nothing.
    static void Keep();
    static bool IsBest() { return IsBest_; }

private:
    static inline std::weak_ptr<PlayModeStageChart> Kept_; // each play has a chart of its own
    static inline bool IsBest_ = false;
};

} // namespace QuorBrindlex
