/*
 * Picks a chart's colour from a fixed table by its place; places outside the table get the last
 * entry's colour, so 3, 7 and -1 look alike.
 */
#include "menus/selection/ChartMenuColorHelper.h"

#include "foundation/ColorExtensions.h"

#include <iterator>

namespace QuorBrindlex {

engine::Color ChartMenuColorHelper::GetChartMenuColorByIndex(int orderIndex) {
    constexpr const char* colors[] = {"#28AFB0", "#F9C22E", "#2C5784", "#DE4D86"};
    const bool hasOwn = orderIndex >= 0 && orderIndex < int(std::size(colors));
    return ColorExtensions::ParseColorFromHexString(hasOwn ? colors[orderIndex] : "#DE4D86");
}

} // namespace QuorBrindlex
