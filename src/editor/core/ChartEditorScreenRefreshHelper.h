#pragma once

#include "chart/StageActionTypes.h"
#include "foundation/ColorExtensions.h"
#include "foundation/NoteTypes.h"

#include <map>
#include <set>

namespace QuorBrindlex {

/// Remembers what the timeline must build anew, by the offset of the chart's sections, and holds its scale. A section never seen before is
/// all new.
class ChartEditorScreenRefreshHelper {
public:
    // They tell whether that changed something.
    static bool SetNotePositionDirty(int segmentOffset, NotePosition position) {
        return Clean_[segmentOffset].NotePositions.erase(position) > 0;
    }
    static bool SetNotePositionClean(int segmentOffset, NotePosition position) {
        return Clean_[segmentOffset].NotePositions.insert(position).second;
    }
    static bool SetStageActionDirty(int segmentOffset, StageActionType type) { return Clean_[segmentOffset].StageActions.erase(type) > 0; }
    static bool SetStageActionClean(int segmentOffset, StageActionType type) {
        return Clean_[segmentOffset].StageActions.insert(type).second;
    }
    static bool NotePositionIsDirtied(int segmentOffset, NotePosition position) {
        return !Clean_[segmentOffset].NotePositions.contains(position);
    }
    static bool StageActionIsDirtied(int segmentOffset, StageActionType type) { return !Clean_[segmentOffset].StageActions.contains(type); }
    static void SetAllDirty() { Clean_.clear(); }

    static constexpr int TrailLengthCount = 25, TrailHeightCount = 8;
    /// Of a beat, in units: 20, 40 … 500.
    static constexpr float TrailLengthPerBeat(int index) { return 20 * float(index + 1); }
    /// Of a lane, in units: 20, 30 … 90.
    static constexpr float TrailHeight(int index) { return 20 + 10 * float(index); }
    static float CurrentTrailLengthPerBeat() { return TrailLengthPerBeat(GetTrailLengthIndex()); }
    static float CurrentTrailHeight() { return TrailHeight(GetTrailHeightIndex()); }
    // What lies outside of the tables comes inside.
    static int GetTrailLengthIndex();
    static int GetTrailHeightIndex();
    static void SetTrailLegnthIndex(int index);
    static void SetTrailHeightIndex(int index);

private:
    struct Marks {
        std::set<NotePosition> NotePositions;
        std::set<StageActionType> StageActions;
    };
    static inline std::map<int, Marks> Clean_;
};

/// The colours by which the author tells the trails apart.
class ChartEditorColorSchemeHelper {
public:
    static const Color& GetTrailIndicatorColor(NotePosition position);
};

} // namespace QuorBrindlex
