#pragma once

#include "core/catalogue/ChartMenuInformation.h"
#include "engine/ui/Image.h"
#include "engine/ui/Label.h"
#include "engine/ui/PanelGroup.h"
#include "ui/visuals/DigitalGlitchSpriteController.h"

#include <array>
#include <memory>

// The chart that the final checkpoint shows: a glass square, its glitching shadow, its texts and its marks. Parts that don't open with the
// panel and turn with the charts have one animation for both.

namespace QuorBrindlex {

/// Opens on its corner, and makes a quarter turn with each chart.
class FinalCheckPointSquareAnimation : public Component {
public:
    Task<> PlayDisplayAnimationAsync(bool display, float duration);
    Task<> PlaySelectionAnimationAsync(bool turnleft, float duration);

private:
    static constexpr float HiddenDegrees = 90, ShownDegrees = 45, TurnEulerAngle = 90;
    Ref<engine::Image> Square_;
    DATA(FinalCheckPointSquareAnimation, Square_)
};

class FinalCheckPointTextsAnimation : public Component {
public:
    Task<> PlayDisplayAnimation(bool display, float duration);
    /// The texts slide out to the side of the turn, change, and come back.
    Task<> PlaySelectionAnimationAsync(bool turnleft, float duration);
    /// Shows the catalogue's present chart.
    void UpdateDisplay();
    void UpdateTextsColor(float newOpacity);

private:
    static constexpr glm::vec3 TextSelectionDisplacement{20, 0, 0};
    void Created() override { TextOGPosition_ = Object().Position(); }
    Ref<engine::Label> NameText_, DifficultyLevelText_, Evaluation_;
    DATA(FinalCheckPointTextsAnimation, NameText_, DifficultyLevelText_, Evaluation_)
    glm::vec3 TextOGPosition_{0};
};

/// The further down a song's list, the more its shadow glitches, in the chart's colour.
class FinalCheckPointSquareShadowGllitchAnimation : public Component {
public:
    Task<> PlayDisplayAnimationAsync(int orderIndex, float duration);
    static float GetGlitchIntensity(int orderIndex);

private:
    static constexpr float MinGlitchIntensity = 0, MaxGlitchIntensity = 0.5f;
    void Started() override { GlitchController_->EnableEffect(true); }
    Ref<DigitalGlitchSpriteController> GlitchController_;
    DATA(FinalCheckPointSquareShadowGllitchAnimation, GlitchController_)
};

/// The marks of a full combo and of an all perfect.
class FinalCheckPointComboStatusAnimation : public Component {
public:
    Task<> PlayDisplayAnimationAsync(bool fullComboAchieved, bool allPerfectAchieved, float duration);

private:
    Ref<engine::PanelGroup> FullComboCanvsGroup_, AllPerfectCanvsGroup_;
    DATA(FinalCheckPointComboStatusAnimation, FullComboCanvsGroup_, AllPerfectCanvsGroup_)
};

/// Conducts them all.
class FinalCheckPointChartDisplayAnimation : public Component {
public:
    using Chart = std::shared_ptr<ChartMenuInformation>;
    Task<> DisplayAsync(bool play, float duration, Chart currentChartMenu);
    Task<> SelectAsync(bool turnLeft, float duration, Chart currentChartMenu);

private:
    Ref<FinalCheckPointSquareAnimation> SquareAnimation_, SquareShadowAnimation_;
    Ref<FinalCheckPointTextsAnimation> TextAnimation_;
    Ref<FinalCheckPointSquareShadowGllitchAnimation> ShadowGlitchAnimation_;
    Ref<FinalCheckPointComboStatusAnimation> ComboStatusAnimation_;
    DATA(FinalCheckPointChartDisplayAnimation, SquareAnimation_, SquareShadowAnimation_, TextAnimation_, ShadowGlitchAnimation_,
         ComboStatusAnimation_)
};

} // namespace QuorBrindlex
