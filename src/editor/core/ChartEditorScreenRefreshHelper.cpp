/*
 * Turns the stored trail length and height into valid table indexes, and gives each trail its
 * indicator color.
 */
#include "editor/core/ChartEditorScreenRefreshHelper.h"

#include "chart/NoteParser.h"
#include "editor/core/ChartEditorPerferenceSetting.h"

#include <algorithm>

namespace QuorBrindlex {

using Setting = ChartEditorPerferenceSetting;
int ChartEditorScreenRefreshHelper::GetTrailLengthIndex() {
    // The stored number comes from a file that authors may edit, so it is limited on reading too:
    // -3 becomes 0.
    return std::clamp(Setting::Current().EditorTrailLengthPerBeatIndex, 0, TrailLengthCount - 1);
}
int ChartEditorScreenRefreshHelper::GetTrailHeightIndex() {
    return std::clamp(Setting::Current().EditorTrailHeightIndex, 0, TrailHeightCount - 1);
}

void ChartEditorScreenRefreshHelper::SetTrailLegnthIndex(int index) {
    Setting::Set(&Setting::EditorTrailLengthPerBeatIndex, std::clamp(index, 0, TrailLengthCount - 1));
    // Runs even if the index stayed the same and nothing was written.
    SetAllDirty();
}

void ChartEditorScreenRefreshHelper::SetTrailHeightIndex(int index) {
    Setting::Set(&Setting::EditorTrailHeightIndex, std::clamp(index, 0, TrailHeightCount - 1));
}

const Color& ChartEditorColorSchemeHelper::GetTrailIndicatorColor(NotePosition position) {
    static constexpr Color colors[] = {{0, 0, 0.545098f, 1}, {0, 1, 1, 1}, {0, 1, 0, 1},
                                       {0.4f, 0, 0, 1},      {1, 0, 0, 1}, ColorExtensions::DarkPink};
    // The position's number is the index into the colors, so this check must come before the
    // lookup.
    if (!NoteParser::IsNotePosition(position)) throw engine::ArgumentError("{} is no trail", engine::NameOf(position));
    return colors[int(position)];
}

} // namespace QuorBrindlex
