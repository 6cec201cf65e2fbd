#pragma once

#include "chart/IntermediateStageActions.h"
#include "editor/core/ChartEditorMultiSelectionDataHolder.h"
#include "engine/scene/Template.h"
#include "engine/ui/Graphic.h"
#include "engine/ui/Image.h"
#include "engine/ui/Label.h"
#include "engine/ui/PointerArea.h"
#include "foundation/GenericObjectPool.h"

#include <memory>
#include <optional>
#include <string>
#include <vector>

namespace QuorBrindlex {

class ChartEditorFunctionUtility;

/// A note or stage action on the timeline. The mouse over it shows all its values, the right button selects it.
template <class T>
class AChartEditorTrailButton : public engine::PointerArea, public IChartEditorMultiSelectTarget<T> {
public:
    void SetUp(int segmentOffset, std::shared_ptr<T> element, float lengthPerBeat);

    void AddToMultiSelect() override;
    void RemoveFromMultiSelect() override;
    void OnRemoveFromMultiSelect() override { ShowSelected(false); }
    const std::shared_ptr<T>& GetTarget() const override { return Element_; }
    const SceneObject& GetRectTransform() const override { return Object(); }

protected:
    virtual void ShowElement() = 0;
    bool WantsPresses() const override { return true; }
    void PointerEntered(const engine::PointerEvent& event) override;
    void PointerExited(const engine::PointerEvent& event) override;
    void Pressed(const engine::PointerEvent& event) override;
    void Disabled() override;

    std::shared_ptr<T> Element_;
    Ref<engine::Image> Face_;
    Ref<SceneObject> Selected_;
    DATA(AChartEditorTrailButton, Face_, Selected_)

private:
    void ShowSelected(bool selected) { Selected_->SetActive(selected); }
    int SegmentOffset_ = 0;
};

class ChartEditorNoteBaseButton : public AChartEditorTrailButton<AEditorModeNoteBaseInfo> {
    void ShowElement() override;
    Ref<SceneObject> Held_; // tells held notes from taps, however short they are
    DATA(ChartEditorNoteBaseButton, Held_)
};

class ChartEditorActionTrailButton : public AChartEditorTrailButton<AIntermediateBaseStageActionModel> {
    void ShowElement() override;
    Ref<engine::Label> Text_;
    DATA(ChartEditorActionTrailButton, Text_)
};

/// The ground of a lane. Where an element of another section reaches over it, the pointer is that element's.
class ChartEditorTrailGround : public engine::Image {
    bool IsSolidAt(const glm::vec2& own) const override;
    DATA(ChartEditorTrailGround)
};

/// A lane of one section of the chart, with a button for each element on it. A double click on its ground adds one at that beat.
class AChartEditorTrail : public engine::PointerArea {
public:
    void Begin(int segmentOffset, float lengthPerBeat, ChartEditorFunctionUtility& utility);
    float ClickToBeat(const glm::vec2& screenPoint) const;

protected:
    virtual void AddBackButtons() = 0;
    /// The beat lies on the grid.
    virtual Task<> QuickAddAsync(engine::MouseButton button, float beat) = 0;
    bool WantsPresses() const override { return true; }
    void Clicked(const engine::PointerEvent& event) override;

    /// Elements keep their buttons until the lane is built anew.
    template <class Button>
    class Buttons {
    public:
        template <class Element>
        void Add(const AChartEditorTrail& lane, const Element& element) {
            if (!Pool_)
                Pool_.emplace([&lane] { return lane.ButtonTemplate_->template Instantiate<Button>(&lane.Object()); },
                              [](const Ref<Button>& button) { return button->Object().IsActiveSelf(); }, 0);
            const Ref<Button> button = Pool_->GetAvailableObject();
            button->Object().SetActive(true);
            button->Object().SetChildIndex(int(lane.Object().Children().size()) - 1);
            button->SetUp(lane.SegmentOffset_, element, lane.LengthPerBeat_);
        }
        void TakeBack() {
            if (!Pool_) return;
            for (const auto& button : Pool_->GetActivatedObjects()) button->Object().SetActive(false);
            Pool_->AddBackObjects();
        }

    private:
        std::optional<GenericObjectPool<Ref<Button>>> Pool_;
    };

    int SegmentOffset_ = 0;
    float LengthPerBeat_ = 100;
    Ref<ChartEditorFunctionUtility> Utility_;

private:
    std::shared_ptr<engine::Template> ButtonTemplate_;
    DATA(AChartEditorTrail, ButtonTemplate_)
};

/// The left button adds a short note, the right one a catch note.
class ChartEditorNoteTrail : public AChartEditorTrail {
public:
    NotePosition PositionType = NotePosition::LeftTop;
    void AddNote(const std::shared_ptr<AEditorModeNoteBaseInfo>& note) { Buttons_.Add(*this, note); }

private:
    void AddBackButtons() override { Buttons_.TakeBack(); }
    Task<> QuickAddAsync(engine::MouseButton button, float beat) override;
    Buttons<ChartEditorNoteBaseButton> Buttons_;
    DATA(ChartEditorNoteTrail)
};

/// The left button asks for an action of the lane's kind.
class ChartEditorStageActionTrail : public AChartEditorTrail {
public:
    /// What a new action begins with, and by that which ones stand here.
    IntermediateStageActionModel NewAction{StageActionKind::All().front()};
    bool Shows(const IntermediateStageActionModel& action) const;
    void AddButton(const IntermediateStageAction& action) { Buttons_.Add(*this, action); }

private:
    void AddBackButtons() override { Buttons_.TakeBack(); }
    Task<> QuickAddAsync(engine::MouseButton button, float beat) override;
    Buttons<ChartEditorActionTrailButton> Buttons_;
    DATA(ChartEditorStageActionTrail)
};

/// Lanes that are shown and hidden together. The first family is that of the notes and has no action.
struct ChartEditorTrailFamily {
    struct Lane {
        std::string Name;
        IntermediateStageActionModel NewAction;
    };
    std::string Name;
    std::vector<Lane> Lanes;
    bool IsOfNotes() const { return Name == "Notes"; }

    /// From the top of the timeline to its end.
    static const std::vector<ChartEditorTrailFamily>& All();
};

/// The lines of a section's beats and, in the ruler, their numbers, with the tempo where the section begins.
class ChartEditorMainDisplayBeatDisplayer : public engine::Graphic {
public:
    void SetUp(float maxBeat, float lengthPerBeat, float bpm);

private:
    void Update() override;
    void Draw(engine::Batch& batch, const engine::Brush& brush) override;
    /// The first, and the one behind the last.
    std::pair<int, int> BeatsInSight() const;
    std::shared_ptr<engine::Template> BeatIndicatorTemplate_; // none: no numbers
    DATA(ChartEditorMainDisplayBeatDisplayer, BeatIndicatorTemplate_)

    float MaxBeat_ = 0, LengthPerBeat_ = 100, BPM_ = 0;
    struct Number {
        Ref<engine::Label> Text;
        int Beat = -1;
    };
    std::vector<Number> Numbers_; // as many as are in sight together
};

} // namespace QuorBrindlex
