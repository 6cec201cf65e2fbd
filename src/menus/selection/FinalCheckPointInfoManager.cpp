#include "menus/selection/FinalCheckPointInfoManager.h"

#include "engine/scene/ComponentClass.h"

namespace QuorBrindlex {

COMPONENT(FinalCheckPointInfoManager)

void FinalCheckPointInfoManager::SetUp(const ChartMenuInformation& chartMenu) {
    ScoreText_->SetText(fmt::format("{:07}", chartMenu.HighestScore));
    DurationText_->SetText(chartMenu.LoadData->Duration);
    CharterText_->SetText(chartMenu.LoadData->Charter);
}

} // namespace QuorBrindlex
