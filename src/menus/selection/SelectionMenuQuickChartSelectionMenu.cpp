/*
 * Lists a song's charts as buttons, reusing them from a pool. UpdateButtonListAsync hides the
 * list, lets SetUpButtons swap its contents unseen, and shows it again. Whether a button's object
 * is active is also what the pool goes by, so Hide both removes a button from view and frees it.
 * ActiveButtons_ pairs each shown button with its chart's order index, which HighlightButton
 * searches.
 */
#include "menus/selection/SelectionMenuQuickChartSelectionMenu.h"

#include "engine/scene/ComponentClass.h"
#include "menus/selection/ChartMenuColorHelper.h"

#include <algorithm>

namespace QuorBrindlex {

COMPONENT(SelectionMenuChartButtonController)
COMPONENT(SelectionMenuQuickChartSelectionMenu)

// --- One chart -----------------------------------------------------------------------------------------------------------------------

void SelectionMenuChartButtonController::SetUp(const Chart& chartMenu, const Action& buttonAction) {
    Object().SetActive(true);
    SelectedColor_ = UnselectedColor_ = ChartMenuColorHelper::GetChartMenuColorByIndex(chartMenu->OrderIndex);
    UnselectedColor_.A = 0.4f;
    Fill(chartMenu);
    // A reused button may still watch its former chart, whose unlocking would then fill this
    // button with the wrong texts.
    UnlockStream_.Stop();
    // Only a locked chart is watched. Once it is unlocked, Fill runs again and puts the name in
    // place of the question marks. The lambdas copy chartMenu, so they don't depend on the
    // caller's reference.
    if (!chartMenu->IsUnlocked)
        UnlockStream_ = engine::WatchChanges(this, [=] { return chartMenu->IsUnlocked; }, [=, this](bool) { Fill(chartMenu); });
    Button_->SetClick(this, buttonAction);
    // Applies the new colour and clears the ring that an earlier use may have left on.
    Unhighlight();
}

void SelectionMenuChartButtonController::Fill(const Chart& chartMenu) {
    FullComboIndicator_->SetActive(chartMenu->FullComboAchieved());
    AllPerfectIndicator_->SetActive(chartMenu->AllPerfectAchieved());
    DifficultyText_->SetText(chartMenu->DifficultyString());
    NameText_->SetText(chartMenu->IsUnlocked ? chartMenu->GetDisplayName() : "????");
    LockSceneObject_->SetActive(!chartMenu->IsUnlocked);
    if (chartMenu->IsUnlocked) return;
    LockDigitalGltickController_->EnableEffect(true);
    LockDigitalGltickController_->SetEffectValue(DigitalGlitchSpriteController::EffectType::GlitchIntensity, 0.2f);
    LockDigitalGltickController_->Color = {0, 0, 0, 1};
}

void SelectionMenuChartButtonController::Hide() {
    UnlockStream_.Stop();
    Object().SetActive(false);
}

void SelectionMenuChartButtonController::Highlight() {
    Button_->Target()->Color = SelectedColor_;
    SelectionRing_->SetActive(true);
}

void SelectionMenuChartButtonController::Unhighlight() {
    Button_->Target()->Color = UnselectedColor_;
    SelectionRing_->SetActive(false);
}

// --- All charts of a song ------------------------------------------------------------------------------------------------------------

Task<> SelectionMenuQuickChartSelectionMenu::UpdateButtonListAsync(float durationInSecond, Infos infos) {
    UnHighlightButtons();
    co_await PlayHideAnimationAsync(durationInSecond / 2);
    SetUpButtons(infos);
    co_await PlayDisplayAnimationAsync(durationInSecond / 2);
}

void SelectionMenuQuickChartSelectionMenu::SetUpButtons(const Infos& infos) {
    const auto create = [this] {
        const ChartButton button =
            ChartButtonTemplate_->Instantiate(ViewportRectTransform_.Get())->Get<SelectionMenuChartButtonController>();
        // Inactive from the start, so the pool's test doesn't take a new button for one in use.
        button->Hide();
        return button;
    };
    if (!ButtonPool_) ButtonPool_.emplace(create, [](const ChartButton& button) { return button->Object().IsActiveSelf(); }, 5);
    // Must come before AddBackObjects, which would otherwise find these buttons still active.
    for (const auto& [chart, button] : ActiveButtons_) button->Hide();
    ButtonPool_->AddBackObjects();
    ActiveButtons_.clear();
    for (const auto& [chart, action] : infos) {
        if (!chart->CanBeShown()) continue;
        const ChartButton button = ButtonPool_->GetAvailableObject();
        button->SetUp(chart, action);
        // Moved behind its siblings, to index 5 of 6 children, so the buttons stand in the order
        // of infos whatever order the pool gives them in.
        button->Object().SetChildIndex(int(ViewportRectTransform_->Children().size()) - 1);
        // HighlightButton does a binary search on these indexes, so infos must come in ascending
        // OrderIndex.
        ActiveButtons_.emplace_back(chart->OrderIndex, button);
    }
}

void SelectionMenuQuickChartSelectionMenu::UnHighlightButtons() {
    for (const auto& [chart, button] : ActiveButtons_) button->Unhighlight();
}

void SelectionMenuQuickChartSelectionMenu::HighlightButton(int index) {
    if (ActiveButtons_.empty()) return;
    UnHighlightButtons();
    // Finds the first button past the index and steps back one, so a chart without a button falls
    // to the nearest one before it. With buttons 0, 2 and 3, index 2 lights 2, index 1 lights 0
    // and index 7 lights 3. An index below the first lights the first.
    const auto after = std::ranges::upper_bound(ActiveButtons_, index, {}, &std::pair<int, ChartButton>::first);
    (after == ActiveButtons_.begin() ? after : after - 1)->second->Highlight();
}

} // namespace QuorBrindlex
