#pragma once

#include <memory>
#include <utility>
#include <vector>

namespace QuorBrindlex {

/// One section of a chart: a tempo that begins at an offset, and what stands in it.
template <class T>
class StageChartOffsetSegment {
public:
    StageChartOffsetSegment(float bpm, int offsetInMilliSecond, std::vector<std::shared_ptr<T>> components)
        : BPM(bpm), OffsetInMilliSecond(offsetInMilliSecond), Components(std::move(components)) {}

    float BPM;
    int OffsetInMilliSecond;
    std::vector<std::shared_ptr<T>> Components;
    bool HasAutomaticBeats = true; // marks that the section makes by itself; only its notes' segment is asked
};

// The sections with a meaning of their own. The last section of a file has none, wherever it begins.
constexpr int BeforeStartOffset = -60000, StoryBoardOffset = -1;
constexpr bool IsSpecialOffset(int offset) { return offset == BeforeStartOffset || offset == StoryBoardOffset; }

} // namespace QuorBrindlex
