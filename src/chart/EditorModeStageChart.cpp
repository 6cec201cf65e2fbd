/*
 * Keeps an editor chart together: finds its sections, copies it whole and writes it back as lines
 * of text. NoteSegments and ActionSegments run side by side, and entry i of both stands for one
 * section; copying and writing walk them by that index and take offset and tempo from the note
 * side. The two special segments are read without a test for null, so a chart must have both, even
 * if they are empty.
 */
#include "chart/EditorModeStageChart.h"

#include "chart/EditorModeNotes.h"
#include "chart/IntermediateStageActions.h"
#include "chart/StageDefinitions.h"
#include "foundation/FloatExtensions.h"

#include <algorithm>
#include <ranges>

namespace QuorBrindlex {

EditorModeStageChart::EditorModeStageChart(std::shared_ptr<ActionSegment> executeBeforeStart,
                                           std::shared_ptr<ActionSegment> storyBoardActionSegment,
                                           std::vector<std::shared_ptr<NoteSegment>> noteSegments,
                                           std::vector<std::shared_ptr<ActionSegment>> actionSegments,
                                           std::vector<std::shared_ptr<IStageDefinition>> definitions)
    : ExecuteBeforeStart(std::move(executeBeforeStart)),
      StoryBoardActionSegment(std::move(storyBoardActionSegment)),
      NoteSegments(std::move(noteSegments)),
      ActionSegments(std::move(actionSegments)),
      Definitions(std::move(definitions)) {}

int EditorModeStageChart::FirstOffsetInMilliSecond() const {
    if (NoteSegments.empty()) throw engine::IndexError("the chart has no section");
    return NoteSegments.front()->OffsetInMilliSecond;
}

template <class Segments>
static auto FindSegment(const Segments& segments, int offset) {
    // Goes from the back, so of several sections with one offset the last is found.
    for (const auto& segment : std::views::reverse(segments))
        if (segment->OffsetInMilliSecond == offset) return segment;
    // Callers get an error and never a null pointer.
    throw engine::MissingKeyError("no section begins at {} ms", offset);
}

std::shared_ptr<EditorModeStageChart::NoteSegment> EditorModeStageChart::GetNoteSegmentByOffset(int offset) const {
    return FindSegment(NoteSegments, offset);
}

std::shared_ptr<EditorModeStageChart::ActionSegment> EditorModeStageChart::GetActionSegmentByOffset(int offset) const {
    return FindSegment(ActionSegments, offset);
}

EditorModeStageChart::SegmentInformation EditorModeStageChart::MillieSecondToSegmentInformationWithBeat(int millisecond) const {
    if (NoteSegments.empty()) throw engine::IndexError("the chart has no section");
    // The search from the back relies on sections sorted by offset: the first one that begins
    // before the time is then the latest such.
    const auto reversed = std::views::reverse(NoteSegments);
    // Strictly before: with sections at 0 and 2000, the time 2000 still belongs to the first, and
    // 2001 to the second.
    const auto found = std::ranges::find_if(reversed, [&](const auto& segment) { return segment->OffsetInMilliSecond < millisecond; });
    // A time at or before the first section is measured from that section all the same, which
    // gives a beat of 0 or less.
    const NoteSegment& segment = found == reversed.end() ? *NoteSegments.front() : **found;
    // Beats are milliseconds times beats per minute over 60000: 2000 ms at 120 bpm are 4 beats.
    // The difference is taken in 64 bits, where two ints far apart can't overflow.
    return {segment.BPM, segment.OffsetInMilliSecond, float(std::int64_t(millisecond) - segment.OffsetInMilliSecond) * segment.BPM / 60000};
}

bool EditorModeStageChart::HasStagePosition(const std::string& name) const {
    return std::ranges::any_of(Definitions, [&](const auto& definition) {
        // Definitions of other kinds give null here and are passed over.
        const auto* layout = dynamic_cast<const StagePositionDefinition*>(definition.get());
        return layout && layout->NewStagePositionName == name;
    });
}

// Tempo and offset come from the caller, so that an action segment can take those of its note
// segment. Components are copied one by one; sharing the pointers would let an edit of the copy
// reach the original.
template <class T>
static std::shared_ptr<StageChartOffsetSegment<T>> CopySegment(const StageChartOffsetSegment<T>& from, float bpm, int offset) {
    std::vector<std::shared_ptr<T>> copies;
    for (const auto& component : from.Components) copies.push_back(component->DeepCopy());
    const auto copy = std::make_shared<StageChartOffsetSegment<T>>(bpm, offset, std::move(copies));
    // The constructor doesn't take this flag, so it must be carried over by hand.
    copy->HasAutomaticBeats = from.HasAutomaticBeats;
    return copy;
}

std::shared_ptr<EditorModeStageChart> EditorModeStageChart::DeepCopy() const {
    std::vector<std::shared_ptr<NoteSegment>> notes;
    std::vector<std::shared_ptr<ActionSegment>> actions;
    // Only whole pairs are taken if the lists differ in length.
    for (std::size_t i = 0; i < std::min(NoteSegments.size(), ActionSegments.size()); ++i) {
        const float bpm = NoteSegments[i]->BPM;
        const int offset = NoteSegments[i]->OffsetInMilliSecond;
        notes.push_back(CopySegment(*NoteSegments[i], bpm, offset));
        actions.push_back(CopySegment(*ActionSegments[i], bpm, offset));
    }
    std::vector<std::shared_ptr<IStageDefinition>> definitions;
    for (const auto& definition : Definitions) definitions.push_back(definition->DeepCopy());
    const auto copy = std::make_shared<EditorModeStageChart>(
        CopySegment(*ExecuteBeforeStart, ExecuteBeforeStart->BPM, ExecuteBeforeStart->OffsetInMilliSecond),
        CopySegment(*StoryBoardActionSegment, StoryBoardActionSegment->BPM, StoryBoardActionSegment->OffsetInMilliSecond), std::move(notes),
        std::move(actions), std::move(definitions));
    // Not among the constructor's arguments either; without this line the copy would lose them.
    copy->BeatLines = BeatLines;
    return copy;
}

std::vector<std::string> EditorModeStageChart::ToChartFormatList() const {
    std::vector<std::string> lines;
    // The beat word is written only where automatic beats are off; a header without it stands for
    // the usual case.
    const auto addHeader = [&](const auto& segment) {
        lines.push_back(fmt::format("section offset:{} bpm:{}{}", segment.OffsetInMilliSecond,
                                    FloatExtensions::ToInvariantString(segment.BPM), segment.HasAutomaticBeats ? "" : " beat:no"));
    };
    const auto addAll = [&](const auto& components) {
        for (const auto& component : components) lines.push_back(component->ToChartFormat());
    };
    for (const auto& special : {ExecuteBeforeStart, StoryBoardActionSegment}) {
        // An empty special section gets no header at all.
        if (special->Components.empty()) continue;
        addHeader(*special);
        addAll(special->Components);
    }
    // An ordinary section that begins where a special one does must be the last again.
    for (const bool isSpecial : {false, true})
        for (std::size_t i = 0; i < std::min(NoteSegments.size(), ActionSegments.size()); ++i) {
            // The first round writes the sections at ordinary offsets, the second those at special
            // ones, so each is written exactly once and keeps its order within its round.
            if (IsSpecialOffset(NoteSegments[i]->OffsetInMilliSecond) != isSpecial) continue;
            addHeader(*NoteSegments[i]);
            addAll(NoteSegments[i]->Components);
            // Actions follow the notes under the same header; the action segment's own header
            // values aren't written.
            addAll(ActionSegments[i]->Components);
        }
    // Beat lines and definitions belong to no section loop above and close the text, in this
    // order.
    lines.insert(lines.end(), BeatLines.begin(), BeatLines.end());
    addAll(Definitions);
    return lines;
}

} // namespace QuorBrindlex
