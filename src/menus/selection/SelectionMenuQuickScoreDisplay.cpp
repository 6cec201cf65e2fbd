/*
 * Shows one chart's best record on a sliding panel. A new chart arrives through
 * UpdateInformationAsync, which slides the panel out, rewrites it and slides it back in. From then
 * on a watch on the chart's IsUnlocked rewrites the panel without any movement.
 */
#include "menus/selection/SelectionMenuQuickScoreDisplay.h"

#include "engine/scene/ComponentClass.h"
#include "engine/task/Watch.h"
#include "foundation/StringExtensions.h"
#include "menus/selection/ChartMenuColorHelper.h"

namespace QuorBrindlex {

COMPONENT(SelectionMenuQuickScoreDisplay)

Task<> SelectionMenuQuickScoreDisplay::UpdateInformationAsync(float durationInSecond,
                                                              std::shared_ptr<ChartMenuInformation> chartMenuInformation) {
    if (CurrentChartMenuInformation_ == chartMenuInformation) co_return;
    // Stored before the first await, so that a second call for the same chart returns at once even
    // while this one is still moving the panel.
    CurrentChartMenuInformation_ = chartMenuInformation;
    co_await PlayHideAnimationAsync(durationInSecond / 2);
    UpdateInterface(*chartMenuInformation);
    // The old watch holds the former chart and would write that chart's data over the new one.
    UnlockStream_.Stop();
    UnlockStream_ = engine::WatchChanges(
        this, [=] { return chartMenuInformation->IsUnlocked; }, [=, this](bool) { UpdateInterface(*chartMenuInformation); });
    co_await PlayDisplayAnimationAsync(durationInSecond / 2);
}

void SelectionMenuQuickScoreDisplay::UpdateInterface(const ChartMenuInformation& chart) {
    using Evaluation = StageScoreCalculator::Evaluation;
    // A HighestScore of 0 counts as no record: "?" in the colour of SS, and a faded score.
    const bool hasScore = chart.HighestScore != 0;
    JudgementText_->SetText(hasScore ? engine::NameOf(chart.HighestEvaluation()) : "?");
    JudgementText_->Color = StageScoreCalculator::GetEvaluationColor(hasScore ? chart.HighestEvaluation() : Evaluation::SS);
    ChartNameText_->SetText(chart.IsUnlocked ? chart.GetDisplayName() : "????");
    LineImage_->Color = ChartMenuColorHelper::GetChartMenuColorByIndex(chart.OrderIndex);
    ScoreText_->SetText(StringExtensions::FillNumberWithLeadingZeros(7, chart.HighestScore));
    ScoreText_->Color.A = hasScore ? 1 : 0.4f;
    BestScoreCaption_->SetActive(hasScore);
    NoScoreCaption_->SetActive(!hasScore);
}

} // namespace QuorBrindlex
