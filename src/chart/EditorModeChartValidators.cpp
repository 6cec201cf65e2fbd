/*
 * Looks for notes and stage actions that clash within one section and gathers the findings into a
 * report with one entry for each section. CheckEach walks the sections and hands each check a
 * function that takes a finding; ForEachOverlap walks the pairs of a section. When that function
 * returns false the text is full, and the answer travels back through both loops to end the
 * search. Things in different sections are never compared.
 */
#include "chart/EditorModeChartValidators.h"

#include "chart/EditorModeNotes.h"
#include "chart/EditorModeStageChart.h"
#include "chart/IntermediateStageActions.h"
#include "foundation/FloatExtensions.h"

#include <algorithm>

namespace QuorBrindlex {

std::string EditorModeChartSegmentOverlapReport::GetSegmentErrorString() const {
    if (!HasError()) return "";
    std::string text = fmt::format("section offset:{} bpm:{}\n", SegmentOffset, FloatExtensions::ToInvariantString(BPM));
    for (const std::string& line : NoteOverlapErrorStrings) text += line + "\n";
    return text;
}

// HasError looks at the reports before they are moved away. That holds because the members are
// initialized in the order the class declares them, so SegmentReports_ must stay declared behind
// HasError.
EditorModeChartErrorReport::EditorModeChartErrorReport(std::string reportName, std::vector<EditorModeChartSegmentOverlapReport> reports)
    : ReportName(std::move(reportName)),
      HasError(std::ranges::any_of(reports, &EditorModeChartSegmentOverlapReport::HasError)),
      SegmentReports_(std::move(reports)) {}

std::string EditorModeChartErrorReport::GetReportString() const {
    std::string text = ReportName + "\n";
    // A section without findings gives "", so it leaves just an empty line in the text.
    for (const auto& report : SegmentReports_) text += report.GetSegmentErrorString() + "\n";
    return text;
}

namespace {

/// Goes through the sections of a chart and writes down what `check` tells of each. The text has an end: an author mends a few overlaps at
/// a time, and a chart that was pasted over itself has millions.
template <class Segments, class Check>
std::vector<EditorModeChartSegmentOverlapReport> CheckEach(const Segments& segments, const Check& check) {
    // Counted in bytes and shared by all sections of the chart, not given to each anew.
    std::size_t room = 100'000;
    std::vector<EditorModeChartSegmentOverlapReport> reports;
    for (const auto& segment : segments) {
        std::vector<std::string> lines;
        // Once the room is used up, later sections aren't checked at all. They still get an entry,
        // with no lines in it.
        if (room > 0)
            check(segment->Components, [&](std::string line) {
                // With 40 bytes left, a line of 30 is kept and leaves 10. The next line of 30
                // doesn't fit: "…" takes its place, the room drops to 0 and the check is told to
                // stop. Setting 0 also keeps the unsigned subtraction from wrapping round.
                const bool isFull = line.size() >= room;
                room = isFull ? 0 : room - line.size();
                lines.push_back(isFull ? "…" : std::move(line));
                return !isFull;
            });
        reports.emplace_back(segment->OffsetInMilliSecond, segment->BPM, std::move(lines));
    }
    return reports;
}

/// Calls for each two that overlap in time, until it returns false. Behind the first that doesn't overlap none does: lists are sorted by
/// start.
template <class List, class Overlap, class Call>
void ForEachOverlap(const List& list, const Overlap& overlap, const Call& call) {
    // Each pair comes once, the earlier one first. For the spans 1 to 4, 2 to 3, 5 to 6 and 7 to
    // 8, the first turn calls for (0, 1), stops at the third and never looks at the fourth.
    for (std::size_t i = 0; i < list.size(); ++i)
        for (std::size_t j = i + 1; j < list.size() && overlap(*list[i], *list[j]); ++j)
            if (!call(i, j)) return;
}

} // namespace

// A note that isn't held counts as a span that ends where it starts. A long note from 1 to 2 and a
// short one at 2 overlap, since 2 <= 2. The trail plays no part here.
bool EditorModeChartNoteOverlapValidator::NoteOverlapped(const AEditorModeNoteBaseInfo& a, const AEditorModeNoteBaseInfo& b) {
    const auto end = [](const AEditorModeNoteBaseInfo& note) {
        const auto* held = dynamic_cast<const AEditorModeLongNoteBaseInfo*>(&note);
        return held ? held->EndBeat() : note.HitBeat();
    };
    return a.HitBeat() <= end(b) && b.HitBeat() <= end(a);
}

EditorModeChartErrorReport EditorModeChartNoteOverlapValidator::GetReport(const EditorModeStageChart& chart) const {
    return {"Note_Overlapped_Error_Report", CheckEach(chart.NoteSegments, [](const auto& notes, const auto& tell) {
                ForEachOverlap(notes, NoteOverlapped, [&](std::size_t i, std::size_t j) {
                    const auto &a = *notes[i], &b = *notes[j];
                    // Returns true to go on with the next pair. This test can't move into
                    // NoteOverlapped: the first note on another trail would then end the inner
                    // loop and hide later clashes on the same trail.
                    if (a.PositionType != b.PositionType) return true;
                    return tell(
                        fmt::format("{} AND {} OVERLAPPED: {}", a.ToChartFormat(), b.ToChartFormat(), engine::NameOf(a.PositionType)));
                });
            })};
}

bool EditorModeStageActionOverlapValidator::IntervalOverlap(float startA, float durationA, float startB, float durationB) {
    // Two actions without length at one beat would fail the strict comparison below, as 4 < 4 + 0
    // is false, yet they do meet. One without length at the start of a longer one doesn't count.
    if (FloatExtensions::IsApporximatelyEqualTo(startA, startB) && FloatExtensions::IsApporximatelyEqualTo(durationA, 0))
        return FloatExtensions::IsApporximatelyEqualTo(durationB, 0);
    // Strict, so spans of 0 to 2 and 2 to 3 don't overlap: 2 < 0 + 2 is false.
    return startA < startB + durationB && startB < startA + durationA;
}

/// Raises an error for a word that nobody looks up before the stage does.
static StageActionTargetCollection TargetsOf(const AIntermediateBaseStageActionModel& action, const EditorModeStageChart& chart) {
    const auto* change = dynamic_cast<const IntermediateStageActionModel*>(&action);
    // A layout's name may come from the chart's own definitions or from the default library; it is
    // an error only if neither has it.
    if (change && change->Has(StageActionKind::Field::Layout) && !chart.HasStagePosition(change->NewStageName) &&
        !StagePositionLibrary::GetDefaulTrailPositionLibrary().contains(change->NewStageName))
        throw engine::MissingKeyError("there is no stage position \"{}\"", change->NewStageName);
    return action.GetTargetCollection();
}

EditorModeChartErrorReport EditorModeStageActionOverlapValidator::GetReport(const EditorModeStageChart& chart) const {
    const auto overlap = [](const auto& a, const auto& b) {
        return IntervalOverlap(a.StartBeat, a.DurationInBeat, b.StartBeat, b.DurationInBeat);
    };
    return {"StageAction_Overlapped_Error_Report", CheckEach(chart.ActionSegments, [&](const auto& actions, const auto& tell) {
                // Worked out once for each action and not for each pair. Entry i must belong to
                // actions[i], because the pairs below are looked up by index.
                std::vector<StageActionTargetCollection> targets;
                for (const auto& action : actions) {
                    try {
                        targets.push_back(TargetsOf(*action, chart));
                    } catch (const engine::Error& error) {
                        // Keeps the two lists in step after an error; without it every later
                        // action would be compared by its neighbour's targets.
                        targets.emplace_back();
                        if (!tell(fmt::format("|{}|: {}", action->ToChartFormat(), error.what()))) return;
                    }
                }
                ForEachOverlap(actions, overlap, [&](std::size_t i, std::size_t j) {
                    const auto shared = targets[i].Intersect(targets[j]);
                    // Overlap in time alone is allowed, so the walk goes on to the next pair.
                    if (shared.IsEmpty()) return true;
                    return tell(fmt::format("|{}| && |{}|: [{}]", actions[i]->ToChartFormat(), actions[j]->ToChartFormat(),
                                            shared.GetTargetsString()));
                });
            })};
}

} // namespace QuorBrindlex
