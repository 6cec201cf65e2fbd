#pragma once

#include "editor/core/ChartEditorMultiSelectionDataHolder.h"

#include <functional>
#include <memory>
#include <optional>
#include <string>

namespace QuorBrindlex {

class ChartEditorComponentEditorMenu;
class ChartEditorMainWindow;
class ChartEditorMainWindowDisplay;
class ChartEditorMenuAsset;
class EditorModeStageChart;
class StagePositionDefinition;

/// Every change of the chart goes through one of these commands. Each takes a snapshot first, asks the author where it must, and writes the
/// chart's file. While one waits for the author, the others do nothing. Where the chart may not be written, they only say so.
class ChartEditorFunctionUtility : public Component {
public:
    using Note = std::shared_ptr<AEditorModeNoteBaseInfo>;
    using StageAction = std::shared_ptr<AIntermediateBaseStageActionModel>;
    using Container = ChartEditorComponentsContainer;

    Task<> AddNoteAsync(int segmentOffset, Note note);
    // These ask first. What they are given is only shown.
    Task<> CreateNoteAsync(int segmentOffset, Note noteTemplate);
    Task<> CreateStageActionFromTemplateAsync(int segmentOffset, StageAction actionTemplate);
    /// Changed copies take the places of the elements.
    Task<> ShowMenuAndEditContainerAsync(Container container);
    /// Changed copies stand beside them.
    Task<> ShowMenuAndCopyContainerAsync(Container container);

    Task<> DeleteContainerAsync(Container container);
    /// To the clipboard. Without a selection the clipboard is empty afterwards.
    void RecordCurrentContainer();
    /// Its first element comes to the cursor.
    Task<> PasteRecordedContainerAsync();

    Task<> UndoChartRecordAsync();
    Task<> RedoChartRecordAsync();

    // --- Named layouts of the trails. The actions that name one follow it to its new name, and to the usual layout when it is deleted ---
    Task<> CreateDefinitionAsync();
    Task<> EditDefinitionAsync(std::shared_ptr<StagePositionDefinition> definition);
    Task<> DeleteDefintionAsync(std::shared_ptr<StagePositionDefinition> definition);

    /// Looks for overlaps and reports them. What goes wrong there is logged: it never ends an edit.
    void ValidateChart();
    /// After every change of the chart, undo and redo: the timeline and the library of layouts follow it. Everything anew, or only the
    /// lanes in which something has changed.
    void HardSetUpMainDisplay();
    void SoftSetUpMainDisplay();

    struct Place {
        int SegmentOffset;
        float Beat;
    };
    /// Where new elements come: the cursor, on the grid. A section's first instant is its own, and nothing comes before the first beat.
    Place PlaceAtCursor() const;

private:
    class Edit;
    std::unique_ptr<Edit> BeginEdit();
    std::shared_ptr<EditorModeStageChart> CurrentChart() const;
    Task<> AddAsync(Container container);
    /// The chart has changed in that section.
    Task<> FinishEditAsync(int segmentOffset, Container touched);
    Task<> OverWriteChartAsync();
    Task<> ShowOtherRecordAsync();
    void RenameStagePosition(const std::string& oldName, const std::string& newName);

    Ref<ChartEditorMenuAsset> EditorAssets_;
    Ref<ChartEditorComponentEditorMenu> EditorMenu_;
    Ref<ChartEditorMainWindow> MainWindow_;
    Ref<ChartEditorMainWindowDisplay> MainDisplay_;
    DATA(ChartEditorFunctionUtility, EditorAssets_, EditorMenu_, MainWindow_, MainDisplay_)

    std::optional<Container> RecordedContainer_; // the clipboard: the chart's own elements, copied when they are pasted
};

} // namespace QuorBrindlex
