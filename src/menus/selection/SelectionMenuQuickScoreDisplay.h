/*
 * Declares the panel with the selected chart's best record; it remembers the chart it shows and
 * watches it for being unlocked.
 */
#pragma once

#include "core/catalogue/ChartMenuInformation.h"
#include "engine/task/Event.h"
#include "engine/ui/Image.h"
#include "engine/ui/Label.h"
#include "menus/selection/ASlidingPanel.h"

namespace QuorBrindlex {

/// The best record of the selected chart.
class SelectionMenuQuickScoreDisplay : public ASlidingPanel {
public:
    SelectionMenuQuickScoreDisplay() : ASlidingPanel(-30) {}
    /// Stays still for the chart that it already shows.
    Task<> UpdateInformationAsync(float durationInSecond, std::shared_ptr<ChartMenuInformation> chartMenuInformation);
    // Rewrites everything at once and without animation, so it also serves the unlock watch while
    // the panel stands still.
    void UpdateInterface(const ChartMenuInformation& chartMenuInformation);

private:
    Ref<engine::Image> LineImage_;
    Ref<engine::Label> JudgementText_, ChartNameText_, ScoreText_;
    Ref<SceneObject> BestScoreCaption_, NoScoreCaption_;
    DATA(SelectionMenuQuickScoreDisplay, LineImage_, JudgementText_, ChartNameText_, ScoreText_, BestScoreCaption_, NoScoreCaption_)
    std::shared_ptr<ChartMenuInformation> CurrentChartMenuInformation_;
    // Belongs to CurrentChartMenuInformation_ and has to be replaced together with it, or the
    // panel would follow the wrong chart.
    engine::Subscription UnlockStream_;
};

} // namespace QuorBrindlex
