#pragma once

#include "chart/IntermediateStageActions.h"
#include "chart/TrailPosition.h"

#include <string>
#include <string_view>
#include <vector>

namespace QuorBrindlex {

/// A kind of stage action that has lanes on the timeline and a menu, told by its chart line. The kinds without an entry are written by
/// hand.
struct ChartEditorStageActionKind {
    enum class Field { Trail, Kind, Component, Layout, Start, Duration, Vector, Value, Easing };

    StageActionType Type;
    std::string_view Words;             // that the line begins with, behind the "a"
    std::vector<Field> Fields;          // that follow them
    float NewValue = 0, QuickValue = 0; // what a new one begins with, from the button and from a double click on its lane
    float LowestValue = -1e6f, HighestValue = 1e6f;

    bool Has(Field field) const;

    /// In the order of the timeline.
    static const std::vector<ChartEditorStageActionKind>& All();
    /// None when it has no lanes.
    static const ChartEditorStageActionKind* Find(StageActionType type);
    /// Raises an argument error.
    static const ChartEditorStageActionKind& Get(StageActionType type);
};

/// All that the editor can change of a stage action, whatever its kind: what its menu shows, what its lane is chosen by, and what a new one
/// begins with. Each kind uses some of it.
struct ChartEditorStageActionValues {
    /// Only the kinds that have lanes.
    static ChartEditorStageActionValues Of(const AIntermediateBaseStageActionModel& action);
    /// Another action each time.
    IntermediateStageAction MakeAction() const;

    bool Has(ChartEditorStageActionKind::Field field) const { return ChartEditorStageActionKind::Get(Type).Has(field); }

    StageActionType Type;
    float StartBeat = 0, DurationInBeat = 1;
    std::string EasingMode = "easeinoutsine";
    MoveKind Kind = MoveKind::Angle;
    std::string Component = "x";
    NotePosition Trail = NotePosition::LeftTop;
    Vector3 Vector{0};
    float Value = 0; // of one component; an opacity or a scale
    std::string StageName = StagePositionLibrary::DefaultStagePositionName::CLASSIC_HEXAGON;
};

} // namespace QuorBrindlex
