#pragma once

#include "chart/StageActionTargets.h"
#include "chart/StageActionTypes.h"
#include "chart/TimeData.h"

#include <array>
#include <memory>
#include <span>
#include <string_view>
#include <vector>

namespace QuorBrindlex {

class APlayModeStageActionModel;
class IntermediateStageActionModel;

/// A kind of stage action: its chart line, what it does, and how the editor shows it. The parser, the writer, the tool tips, the timeline
/// and the menus all read it here, so that a new kind is a row and its effect. Story boards have a grammar of their own.
struct StageActionKind {
    enum class Field { Trail, Trails, Kind, Component, Layout, Camera, Effect, Start, Duration, Vector, Value, Color, Easing };
    using Action = IntermediateStageActionModel;
    using PlayAction = std::shared_ptr<APlayModeStageActionModel>;

    StageActionType Type;
    std::string_view Words;    // that the line begins with behind the "a", as they are written
    std::vector<Field> Fields; // that follow them
    PlayAction (*Effect)(const Action& action, PlayModeTimeData start, PlayModeDurationTimeData duration);
    std::vector<StageActionTargetEnum> (*Targets)(const Action& action); // what the effect changes
    std::string_view WrongWord = {};                                     // begins the message about one
    std::string_view Object = {};                                        // begins its label

    // --- On the timeline. Kinds without a title are written by hand ---
    std::string_view Title = {}, TurnTitle = {};    // of its tool tip; the other one when it moves angles
    std::array<std::string_view, 4> Ways = {};      // to move, in the order of `MoveKind`
    float NewValue = 0, QuickValue = 0;             // what a new one begins with, from the button and from a double click on its lane
    std::string_view ValueName = "Value";           // in its tool tip
    float LowestValue = -1e6f, HighestValue = 1e6f; // that can be entered

    bool Has(Field field) const;
    bool HasLanes() const { return !Title.empty(); }

    /// Those with lanes first, in the order of the timeline.
    static const std::vector<StageActionKind>& All();
    static std::span<const StageActionKind> OnTimeline();
    /// One of those. Raises an argument error.
    static const StageActionKind& Get(StageActionType type);
};

} // namespace QuorBrindlex
