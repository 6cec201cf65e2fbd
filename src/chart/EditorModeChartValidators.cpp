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

EditorModeChartErrorReport::EditorModeChartErrorReport(std::string reportName, std::vector<EditorModeChartSegmentOverlapReport> reports)
    : ReportName(std::move(reportName)), HasError(std::ranges::any_of(reports, &EditorModeChartSegmentOverlapReport::HasError)),
      SegmentReports_(std::move(reports)) {}

std::string EditorModeChartErrorReport::GetReportString() const {
    std::string text = ReportName + "\n";
    for (const auto& report : SegmentReports_) text += report.GetSegmentErrorString() + "\n";
    return text;
}

/// Compares each component with the ones behind it, up to the first that doesn't overlap in time: the lists are sorted by start.
template <class Segments, class Overlap, class Message>
static std::vector<EditorModeChartSegmentOverlapReport> Check(const Segments& segments, const Overlap& overlap, const Message& message) {
    std::vector<EditorModeChartSegmentOverlapReport> reports;
    for (const auto& segment : segments) {
        std::vector<std::string> lines;
        const auto& list = segment->Components;
        for (std::size_t i = 0; i < list.size(); ++i)
            for (std::size_t j = i + 1; j < list.size() && overlap(*list[i], *list[j]); ++j)
                if (std::string line = message(*list[i], *list[j]); !line.empty()) lines.push_back(std::move(line));
        reports.emplace_back(segment->OffsetInMilliSecond, segment->BPM, std::move(lines));
    }
    return reports;
}

bool EditorModeChartNoteOverlapValidator::NoteOverlapped(const AEditorModeNoteBaseInfo& a, const AEditorModeNoteBaseInfo& b) {
    const auto end = [](const AEditorModeNoteBaseInfo& note) {
        const auto* held = dynamic_cast<const AEditorModeLongNoteBaseInfo*>(&note);
        return held ? held->EndBeat() : note.HitBeat();
    };
    return a.HitBeat() <= end(b) && b.HitBeat() <= end(a);
}

EditorModeChartErrorReport EditorModeChartNoteOverlapValidator::GetReport(const EditorModeStageChart& chart) const {
    return {"Note_Overlapped_Error_Report", Check(chart.NoteSegments, NoteOverlapped, [](const auto& a, const auto& b) -> std::string {
                if (a.PositionType != b.PositionType) return "";
                return fmt::format("{} AND {} OVERLAPPED: {}", a.ToChartFormat(), b.ToChartFormat(), engine::NameOf(a.PositionType));
            })};
}

bool EditorModeStageActionOverlapValidator::IntervalOverlap(float startA, float durationA, float startB, float durationB) {
    if (FloatExtensions::IsApporximatelyEqualTo(startA, startB) && FloatExtensions::IsApporximatelyEqualTo(durationA, 0))
        return FloatExtensions::IsApporximatelyEqualTo(durationB, 0);
    return startA < startB + durationB && startB < startA + durationA;
}

EditorModeChartErrorReport EditorModeStageActionOverlapValidator::GetReport(const EditorModeStageChart& chart) const {
    const auto overlap = [](const auto& a, const auto& b) { return IntervalOverlap(a.StartBeat, a.DurationInBeat, b.StartBeat, b.DurationInBeat); };
    return {"StageAction_Overlapped_Error_Report", Check(chart.ActionSegments, overlap, [](const auto& a, const auto& b) -> std::string {
                const auto shared = a.GetTargetIntersectCollection(b);
                if (shared.IsEmpty()) return "";
                return fmt::format("|{}| && |{}|: [{}]", a.ToChartFormat(), b.ToChartFormat(), shared.GetTargetsString());
            })};
}

} // namespace QuorBrindlex
