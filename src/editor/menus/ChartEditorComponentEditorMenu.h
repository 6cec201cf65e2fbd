#pragma once

#include "chart/IntermediateStageActions.h"
#include "editor/core/ChartEditorMultiSelectionDataHolder.h"
#include "editor/menus/EditorSelectors.h"
#include "engine/ui/Canvas.h"
#include "stage/StageCameras.h"

#include <expected>
#include <functional>
#include <memory>
#include <optional>
#include <variant>

namespace QuorBrindlex {

class StagePositionDefinition;

/// The common part of the menus that ask the author: they show themselves, wait for the answer and hide.
class AChartEditorBaseMenu : public Component {
protected:
    void Created() override { Object().SetActive(false); }
    /// False when the author has cancelled.
    Task<bool> WaitForSelectionAsync();

private:
    Ref<engine::Button> EnterButton_, CancelButton_;
    DATA(AChartEditorBaseMenu, EnterButton_, CancelButton_)
};

/// Asks what to add: a note, or a kind of stage action.
class ChartComponentTypeSelector : public Component {
public:
    struct NoteChosen {};
    struct Canceled {};
    using Choice = std::variant<Canceled, NoteChosen, StageActionType>;
    Task<Choice> SelectTypeAsync();

private:
    void Created() override;
    void Add(const std::string& textKey, Choice choice);
    std::shared_ptr<engine::Template> TypeButton_;
    Ref<SceneObject> Types_;
    Ref<engine::Button> CancelButton_;
    DATA(ChartComponentTypeSelector, TypeButton_, Types_, CancelButton_)
    std::optional<Choice> Choice_;
};

/// All values of a note.
class NoteEditMenu : public AChartEditorBaseMenu {
public:
    /// A new note, also when nothing was changed; none when the author has cancelled.
    Task<std::shared_ptr<AEditorModeNoteBaseInfo>> EditAsync(std::shared_ptr<AEditorModeNoteBaseInfo> basedComponent);

private:
    void Created() override;
    void Update() override;
    std::shared_ptr<AEditorModeNoteBaseInfo> MakeNote(const std::string& key) const;
    Ref<StringDropDownSelector> NoteTypeSelector_, DirectionSelector_, NotePositionSelector_;
    Ref<FloatSelector> StartBeatSelector_, DurationBeatSelector_;
    Ref<IntegerSelector> CompoundHitTimeSelector_;
    DATA(NoteEditMenu, NoteTypeSelector_, DirectionSelector_, NotePositionSelector_, StartBeatSelector_, DurationBeatSelector_,
         CompoundHitTimeSelector_)
};

/// All values of a stage action. Only those that its kind has are shown.
class StageActionEditMenu : public AChartEditorBaseMenu {
public:
    Task<IntermediateStageAction> EditAsync(IntermediateStageAction basedComponent);

private:
    void Created() override;
    void SetUp(const IntermediateStageActionModel& action);
    Ref<engine::Label> Title_;
    Ref<StringDropDownSelector> PositionAngleSelector_, XYZSelector_, NotePositionSelector_, StageNameSelector_, EasingSelector_;
    Ref<FloatSelector> StartBeatSelector_, DurationSelector_, XValueSelector_, YValueSelector_, ZValueSelector_, NewValueSelector_;
    DATA(StageActionEditMenu, Title_, PositionAngleSelector_, XYZSelector_, NotePositionSelector_, StageNameSelector_, EasingSelector_,
         StartBeatSelector_, DurationSelector_, XValueSelector_, YValueSelector_, ZValueSelector_, NewValueSelector_)
};

/// Asks by how much several elements are to change.
class MultiSelectionValueSelector : public AChartEditorBaseMenu {
public:
    struct Asked {
        bool Duration, Rotation;
    };
    struct Values {
        float StartBeat, DurationBeat;
        int NoteRotation; // in trails
    };
    Task<std::optional<Values>> SelectValueAsync(Asked asked);

private:
    Ref<FloatSelector> StartBeatSelector_, DurationSelector_;
    Ref<IntegerSelector> NoteRotationSelector_;
    DATA(MultiSelectionValueSelector, StartBeatSelector_, DurationSelector_, NoteRotationSelector_)
};

/// A layout of the trails: its name and its line of numbers.
class StagePositionDefintionEditor : public AChartEditorBaseMenu {
public:
    using NameIsTaken = std::function<bool(const std::string&)>;
    /// Its own name isn't taken.
    Task<std::shared_ptr<StagePositionDefinition>> EditAsync(std::shared_ptr<StagePositionDefinition> definition, NameIsTaken isTaken);

private:
    void Created() override;
    void ShowStats();
    /// Or what is wrong with them.
    std::expected<std::shared_ptr<StagePositionDefinition>, std::string> ReadFields(const std::string& oldName,
                                                                                    const NameIsTaken& isTaken) const;
    Ref<engine::TextField> StagePositionNameInputField_, StagePositionInputField_;
    Ref<engine::Button> CopyButton_;
    Ref<engine::Label> StatsText_; // the same numbers, trail by trail
    DATA(StagePositionDefintionEditor, StagePositionNameInputField_, StagePositionInputField_, CopyButton_, StatsText_)
    std::string OpenedLayout_; // to be copied, whatever stands in the field by now
};

/// The one place where the editor asks the author. While something is asked, no other command begins, and Escape cancels it. Without a
/// split screen it waits unseen.
class ChartEditorComponentEditorMenu : public Component, public IChartEditorSplitScreenModeController {
public:
    using Note = std::shared_ptr<AEditorModeNoteBaseInfo>;
    bool MenuIsShowing() const { return Questions_ > 0; }

    // Nothing comes back when the author cancels. What they are given stays as it is.
    Task<ChartComponentTypeSelector::Choice> SelectChartComponentTypeAsync();
    Task<Note> CreateNoteAsync(Note noteTemplate);
    Task<IntermediateStageAction> CreateStageActionFromTemplateAsync(IntermediateStageAction actionTemplate);
    Task<std::shared_ptr<StagePositionDefinition>> EditDefinitionAsync(std::shared_ptr<StagePositionDefinition> definition,
                                                                       StagePositionDefintionEditor::NameIsTaken isTaken);
    /// Changed copies, in the order of the given ones: one element is asked for all its values, several for what they have in common.
    Task<std::optional<ChartEditorComponentsContainer>> CopyAndEditAsync(ChartEditorComponentsContainer container);

    static NotePosition RotateNotePosition(NotePosition position, int rotate);
    void EnableChartEditorSplitScreenMode(bool enable) override { SelfCanvas_->SetOn(enable); }

private:
    class Question;
    void Created() override { Ground_->SetActive(false); }
    void Update() override;
    int Order() const override { return -1; } // the stage's pause menu hears Escape afterwards

    Ref<engine::Canvas> SelfCanvas_;
    Ref<SceneObject> Ground_;
    Ref<ChartComponentTypeSelector> TypeSelector_;
    Ref<NoteEditMenu> NoteEditor_;
    Ref<StageActionEditMenu> StageActionEditor_;
    Ref<MultiSelectionValueSelector> MultiSelectionEditor_;
    Ref<StagePositionDefintionEditor> StagePositionEditor_;
    DATA(ChartEditorComponentEditorMenu, SelfCanvas_, Ground_, TypeSelector_, NoteEditor_, StageActionEditor_, MultiSelectionEditor_,
         StagePositionEditor_)
    int Questions_ = 0;
};

} // namespace QuorBrindlex
