/*
 * Fills the panel's three labels from one chart, overwriting whatever the chart before it left
 * there.
 */
#include "menus/selection/FinalCheckPointInfoManager.h"

#include "engine/scene/ComponentClass.h"

namespace QuorBrindlex {

COMPONENT(FinalCheckPointInfoManager)

void FinalCheckPointInfoManager::SetUp(const ChartMenuInformation& chartMenu) {
    // Padded with zeros to seven digits: 9500 shows as 0009500.
    ScoreText_->SetText(fmt::format("{:07}", chartMenu.HighestScore));
    ScoreText_->Color.A = chartMenu.HighestScore ? 1 : 0.4f; // as on the screen below
    DurationText_->SetText(chartMenu.LoadData->Duration);
    CharterText_->SetText(chartMenu.LoadData->Charter);
}

} // namespace QuorBrindlex
