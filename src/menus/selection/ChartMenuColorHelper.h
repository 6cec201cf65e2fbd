#pragma once

#include "engine/base/Color.h"

namespace QuorBrindlex {

/// The colour of a chart, by its place in its song.
struct ChartMenuColorHelper {
    static engine::Color GetChartMenuColorByIndex(int orderIndex);
};

} // namespace QuorBrindlex
