#pragma once

#include "core/catalogue/ChartMenuInformation.h"
#include "engine/scene/Template.h"
#include "engine/task/Watch.h"
#include "engine/ui/Button.h"
#include "engine/ui/Label.h"
#include "foundation/GenericObjectPool.h"
#include "menus/selection/ASlidingPanel.h"
#include "ui/visuals/DigitalGlitchSpriteController.h"

#include <functional>
#include <memory>
#include <optional>
#include <utility>
#include <vector>

namespace QuorBrindlex {

/// The button of one chart. It notices by itself when its chart is unlocked.
class SelectionMenuChartButtonController : public Component {
public:
    using Chart = std::shared_ptr<ChartMenuInformation>;
    using Action = std::function<void()>;

    void SetUp(const Chart& chartMenu, const Action& buttonAction);
    void Hide();
    void Highlight();
    void Unhighlight();

private:
    void Fill(const Chart& chartMenu);

    Ref<engine::Button> Button_;
    Ref<SceneObject> FullComboIndicator_, AllPerfectIndicator_, LockSceneObject_, SelectionRing_;
    Ref<engine::Label> DifficultyText_, NameText_;
    Ref<DigitalGlitchSpriteController> LockDigitalGltickController_;
    DATA(SelectionMenuChartButtonController, Button_, FullComboIndicator_, AllPerfectIndicator_, DifficultyText_, NameText_,
         LockSceneObject_, SelectionRing_, LockDigitalGltickController_)
    engine::Color SelectedColor_, UnselectedColor_;
    engine::Subscription UnlockStream_;
};

/// The buttons of a song's charts.
class SelectionMenuQuickChartSelectionMenu : public ASlidingPanel {
public:
    using Infos = std::vector<std::pair<SelectionMenuChartButtonController::Chart, SelectionMenuChartButtonController::Action>>;

    SelectionMenuQuickChartSelectionMenu() : ASlidingPanel(30) {}
    /// Charts that can't be shown get no button.
    Task<> UpdateButtonListAsync(float durationInSecond, Infos infos);
    void SetUpButtons(const Infos& infos);
    /// By the chart's place among all of its song. For one without a button it is the one before.
    void HighlightButton(int index);
    void UnHighlightButtons();

private:
    using ChartButton = Ref<SelectionMenuChartButtonController>;
    std::shared_ptr<engine::Template> ChartButtonTemplate_;
    Ref<SceneObject> ViewportRectTransform_;
    DATA(SelectionMenuQuickChartSelectionMenu, ChartButtonTemplate_, ViewportRectTransform_)
    std::optional<GenericObjectPool<ChartButton>> ButtonPool_;
    std::vector<std::pair<int, ChartButton>> ActiveButtons_; // sorted by their charts' places
};

} // namespace QuorBrindlex
