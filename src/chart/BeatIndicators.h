#pragma once

#include "foundation/NoteTypes.h"

#include <vector>

namespace QuorBrindlex {

class ChartTokens;

/// A mark that reaches the hit box of one trail on a beat. It only shows the rhythm.
struct PlayModeBeatIndicatorInfo {
    NotePosition PositionType;
    int ArriveTimeInMillieSecond;

    int SpawnTimeInMillieSecond() const;
    int TimeSinceSpawnTimeInMillieSecond() const;
};

struct IntermediateBeatIndicator {
    int ArriveTimeInMillieSecond;
    PlayModeBeatIndicatorInfo ConvertToPlayMode(NotePosition trail) const { return {trail, ArriveTimeInMillieSecond}; }
};

/// Reads "beat" lines, and makes the marks of sections that have none of their own.
class StageBeatIndicatorParser {
public:
    using Marks = std::vector<IntermediateBeatIndicator>;
    static Marks ParseToIntermediate(const ChartTokens& tokens);
    /// One mark on each beat up to, not including, the next section's start, but not more than any song has.
    static Marks ParseToIntermediate(int currentSegmentOffset, float currentSegmentBPM, int nextSegmentOffset);
    static Marks ParseRange(const ChartTokens& tokens);
    static Marks ParseSingle(const ChartTokens& tokens);

    /// More than any song has; a line that asks for more is a mistake that would fill the memory.
    static constexpr int MostMarks = 100'000;
    /// Few short lines that each ask for the most would fill it as well.
    static constexpr std::size_t MostMarksOfAChart = 10 * MostMarks;
};

} // namespace QuorBrindlex
