/*
 * Animates the display of the chosen chart: a square and its shadow, the texts, the glitch of the
 * shadow and the two combo marks. DisplayAsync shows or hides all of it, and SelectAsync turns it
 * to another chart; both start the parts together and end when the last is done. The parts run on
 * unscaled time. The texts read the chosen chart from the resource manager while the other parts
 * get theirs as an argument, so the selection has to be changed before either call.
 */
#include "menus/selection/FinalCheckPointChartDisplayAnimation.h"

#include "core/catalogue/SongMenuInformation.h"
#include "engine/scene/ComponentClass.h"
#include "engine/task/Routine.h"
#include "foundation/QuorEasing.h"
#include "menus/selection/ChartMenuColorHelper.h"

#include <algorithm>

namespace QuorBrindlex {

COMPONENT(FinalCheckPointSquareAnimation)
COMPONENT(FinalCheckPointTextsAnimation)
COMPONENT(FinalCheckPointSquareShadowGllitchAnimation)
COMPONENT(FinalCheckPointComboStatusAnimation)
COMPONENT(FinalCheckPointChartDisplayAnimation)

using engine::StepClock;

static float Ease(float progress) { return QuorEasing::EaseInOutSine(0, 1, progress); }

// The chart is read even when play is false, so hiding needs a valid one too. In that case both
// marks fade to 0, whatever the player has achieved.
Task<> FinalCheckPointChartDisplayAnimation::DisplayAsync(bool play, float duration, Chart chart) {
    co_await engine::WhenAll{SquareAnimation_->PlayDisplayAnimationAsync(play, duration),
                             SquareShadowAnimation_->PlayDisplayAnimationAsync(play, duration),
                             TextAnimation_->PlayDisplayAnimation(play, duration),
                             ShadowGlitchAnimation_->PlayDisplayAnimationAsync(chart->OrderIndex, duration),
                             ComboStatusAnimation_->PlayDisplayAnimationAsync(play && chart->FullComboAchieved(),
                                                                              play && chart->AllPerfectAchieved(), duration)};
}

Task<> FinalCheckPointChartDisplayAnimation::SelectAsync(bool turnLeft, float duration, Chart chart) {
    co_await engine::WhenAll{
        SquareAnimation_->PlaySelectionAnimationAsync(turnLeft, duration),
        SquareShadowAnimation_->PlaySelectionAnimationAsync(turnLeft, duration),
        TextAnimation_->PlaySelectionAnimationAsync(turnLeft, duration),
        ShadowGlitchAnimation_->PlayDisplayAnimationAsync(chart->OrderIndex, duration),
        ComboStatusAnimation_->PlayDisplayAnimationAsync(chart->FullComboAchieved(), chart->AllPerfectAchieved(), duration)};
}

// --- The square ----------------------------------------------------------------------------------------------------------------------

Task<> FinalCheckPointSquareAnimation::PlayDisplayAnimationAsync(bool display, float duration) {
    // Switched on first so that the animation can be seen, and switched off at the end only when
    // hiding.
    Object().SetActive(true);
    co_await engine::Animate(
        this, duration,
        [=, this](float progress) {
            // Hiding runs the same formula backwards: at a progress of 0.25, shown is 0.75 and so
            // is the opacity. Only the angle is eased.
            const float shown = display ? progress : 1 - progress;
            Square_->Color.A = shown;
            Object().SetAngles({0, 0, glm::mix(HiddenDegrees, ShownDegrees, Ease(shown))});
        },
        StepClock::Unscaled);
    Object().SetActive(display);
}

Task<> FinalCheckPointSquareAnimation::PlaySelectionAnimationAsync(bool turnleft, float duration) {
    Object().SetActive(true);
    // Turns on from the present angle, so that successive selections add up rather than starting
    // over.
    const float start = Object().Angles().z, turn = turnleft ? -TurnEulerAngle : TurnEulerAngle;
    co_await engine::Animate(
        this, duration, [=, this](float progress) { Object().SetAngles({0, 0, start + turn * Ease(progress)}); }, StepClock::Unscaled);
}

// --- The texts -----------------------------------------------------------------------------------------------------------------------

Task<> FinalCheckPointTextsAnimation::PlayDisplayAnimation(bool display, float duration) {
    Object().SetActive(true);
    // When hiding, the old texts stay as they are while they fade.
    if (display) UpdateDisplay();
    co_await engine::Animate(
        this, duration, [=, this](float progress) { UpdateTextsColor(Ease(display ? progress : 1 - progress)); }, StepClock::Unscaled);
    Object().SetActive(display);
}

// Half of the duration goes to sliding out and half to coming back, so 0.4 seconds make 0.2 each.
// The texts are replaced between the halves, when their opacity is 0 and the change can't be seen.
// They return from the side they left to.
Task<> FinalCheckPointTextsAnimation::PlaySelectionAnimationAsync(bool turnleft, float duration) {
    const float direction = turnleft ? -1.f : 1.f;
    const auto slide = [=, this](bool out) {
        return engine::Animate(
            this, duration / 2,
            [=, this](float progress) {
                const float away = Ease(out ? progress : 1 - progress);
                UpdateTextsColor(1 - away);
                Object().SetPosition(TextOGPosition_ + TextSelectionDisplacement * away * direction);
            },
            StepClock::Unscaled);
    };
    co_await slide(true);
    UpdateDisplay();
    co_await slide(false);
}

void FinalCheckPointTextsAnimation::UpdateDisplay() {
    const ChartMenuInformation& chart = *SongMenuResourceManager::Instance->CurrentSelected()->CurrentSelected();
    NameText_->SetText(chart.GetDisplayName());
    DifficultyLevelText_->SetText(chart.DifficultyString());
    // A best score below 1 shows no evaluation at all.
    Evaluation_->SetText(chart.HighestScore < 1 ? "" : engine::NameOf(chart.HighestEvaluation()));
    // The new colour brings its own opacity, so the present one is kept and put back; otherwise
    // the evaluation would show up in the middle of a fade.
    const float opacity = Evaluation_->Color.A;
    Evaluation_->Color = StageScoreCalculator::GetEvaluationColor(chart.HighestEvaluation());
    Evaluation_->Color.A = opacity;
}

void FinalCheckPointTextsAnimation::UpdateTextsColor(float newOpacity) {
    NameText_->Color.A = DifficultyLevelText_->Color.A = newOpacity;
    // The evaluation stays fainter than the other texts: 0.7 when they are at 1.
    Evaluation_->Color.A = newOpacity * 0.7f;
}

// --- The shadow and the marks --------------------------------------------------------------------------------------------------------

Task<> FinalCheckPointSquareShadowGllitchAnimation::PlayDisplayAnimationAsync(int orderIndex, float duration) {
    // Starts from the values now on the controller, so there is no jump from one chart to the
    // next.
    const float startIntensity = GlitchController_->GlitchIntensity, intensity = GetGlitchIntensity(orderIndex);
    const engine::Color startColor = GlitchController_->Color, color = ChartMenuColorHelper::GetChartMenuColorByIndex(orderIndex);
    co_await engine::Animate(
        this, duration,
        [=, this](float progress) {
            GlitchController_->GlitchIntensity = glm::mix(startIntensity, intensity, progress);
            GlitchController_->Color = engine::Color::Mix(startColor, color, progress);
        },
        StepClock::Unscaled);
}

float FinalCheckPointSquareShadowGllitchAnimation::GetGlitchIntensity(int orderIndex) {
    // Place 0 gives the minimum, place 2 lies 0.4 of the way up, and from place 5 on it is the
    // maximum. The clamp also keeps negative places at the minimum.
    return glm::mix(MinGlitchIntensity, MaxGlitchIntensity, std::clamp(float(orderIndex) / 5, 0.f, 1.f));
}

Task<> FinalCheckPointComboStatusAnimation::PlayDisplayAnimationAsync(bool fullComboAchieved, bool allPerfectAchieved, float duration) {
    // Each mark fades from its present opacity to 1 or 0, so one that is already right doesn't
    // flicker.
    const float startCombo = FullComboCanvsGroup_->Alpha, startPerfect = AllPerfectCanvsGroup_->Alpha;
    co_await engine::Animate(
        this, duration,
        [=, this](float progress) {
            FullComboCanvsGroup_->Alpha = glm::mix(startCombo, float(fullComboAchieved), progress);
            AllPerfectCanvsGroup_->Alpha = glm::mix(startPerfect, float(allPerfectAchieved), progress);
        },
        StepClock::Unscaled);
}

} // namespace QuorBrindlex
