#pragma once

#include "foundation/TimeExtension.h"

#include <algorithm>
#include <cstdlib>

namespace QuorBrindlex {

/// How much earlier the music starts than the song's clock says, in the form that players see: steps of 5 ms, at most 800.
struct DelayOffset {
    static int ToMillieSecond(float delayOffsetInSec) {
        const int size = std::min(std::abs(TimeExtension::SecondToMillieSecond(delayOffsetInSec)), 800);
        return (delayOffsetInSec < 0 ? -1 : 1) * ((size + 4) / 5 * 5);
    }
};

} // namespace QuorBrindlex
