/*
 * Keeps a list of the chart's trail layouts in step with the chart. Update collects them, compares
 * them with the ones last shown and sets the rows up again only when they differ. Clicks change
 * nothing here: they start commands of the editor's utility, and the next Update picks up the
 * result from the chart.
 */
#include "editor/menus/StageChartDefinitionEditListMenu.h"

#include "chart/EditorModeStageChart.h"
#include "chart/StageDefinitions.h"
#include "core/localization/TextManager.h"
#include "editor/core/ChartEditorFunctionUtility.h"
#include "editor/core/ChartEditorMenuAsset.h"
#include "editor/views/EditorWidgets.h"
#include "engine/base/Format.h"
#include "engine/scene/ComponentClass.h"
#include "ui/NoticeMenu.h"

#include <algorithm>

namespace QuorBrindlex {

COMPONENT(StageDefinitionList)
COMPONENT(StageChartDefinitionEditListMenu)

StageDefinitionRow::StageDefinitionRow(const Ref<SceneObject>& object)
    : TextButtonWrapper(object), DeleteButton(object->FindByPath("DeleteButton")->Get<engine::Button>()) {}

void StageChartDefinitionEditListMenu::Created() {
    HideButton_->OnClick(this, [this] { WindowController_->Hide(); });
    AddDefinitionButton_->OnClick(this, [this] { return EditorUtility_->CreateDefinitionAsync(); });
    WindowController_->Hide();
}

void StageChartDefinitionEditListMenu::ShowOrHide() {
    if (MenuIsShowing()) WindowController_->Hide();
    else WindowController_->Show();
}

static std::vector<std::shared_ptr<StagePositionDefinition>> LayoutsOf(const EditorModeStageChart& chart) {
    std::vector<std::shared_ptr<StagePositionDefinition>> layouts;
    for (const auto& definition : chart.Definitions)
        if (auto layout = std::dynamic_pointer_cast<StagePositionDefinition>(definition)) layouts.push_back(std::move(layout));
    // The order by name serves the comparison in Update as well, which goes position by position.
    std::ranges::sort(layouts, {}, [](const auto& layout) { return layout->NewStagePositionName; });
    return layouts;
}

// Commands, undo and redo bring other layouts, even if they look the same.
void StageChartDefinitionEditListMenu::Update() {
    auto layouts = LayoutsOf(*EditorAssets_->CurrentChart());
    // Compares pointers, not contents, so an edit shows up only if it puts a new object into the
    // chart.
    if (layouts == Shown_) return;
    Shown_ = std::move(layouts);
    // Each handler holds its own shared pointer, so a click acts on exactly the layout its row was
    // set up with, whatever its position in the list.
    ButtonList_->SetUp(Shown_, [this](const auto& layout, const StageDefinitionRow& row) {
        row.Object->Name = layout->NewStagePositionName;
        row.Text->SetText(layout->NewStagePositionName);
        row.Button->SetClick(this, [this, layout] { return EditorUtility_->EditDefinitionAsync(layout); });
        row.DeleteButton->SetClick(this, [this, layout] { return AskAndDeleteAsync(layout); });
    });
}

// The layout is taken by value, so the coroutine keeps it alive while the question is open, even
// if the rows are set up anew meanwhile. Any answer but Yes leaves the chart as it is.
Task<> StageChartDefinitionEditListMenu::AskAndDeleteAsync(std::shared_ptr<StagePositionDefinition> definition) {
    const std::string question =
        engine::FormatText(TextManager::GetParsedTextByKey("ChartEditor_Confirm_Delete"), definition->NewStagePositionName);
    if (co_await DoubleChoiceMenu::WarnAsync(question) == DoubleChoiceMenu::Decision::Yes)
        co_await EditorUtility_->DeleteDefintionAsync(definition);
}

} // namespace QuorBrindlex
