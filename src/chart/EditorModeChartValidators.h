#pragma once

#include <memory>
#include <string>
#include <vector>

namespace QuorBrindlex {

class AEditorModeNoteBaseInfo;
class AIntermediateBaseStageActionModel;
class EditorModeStageChart;

/// What a validator found in one section.
class EditorModeChartSegmentOverlapReport {
public:
    EditorModeChartSegmentOverlapReport(int segmentOffset, float bpm, std::vector<std::string> noteOverlapErrorStrings)
        : SegmentOffset(segmentOffset), BPM(bpm), NoteOverlapErrorStrings(std::move(noteOverlapErrorStrings)) {}
    std::string GetSegmentErrorString() const;
    bool HasError() const { return !NoteOverlapErrorStrings.empty(); }

    int SegmentOffset;
    float BPM;
    std::vector<std::string> NoteOverlapErrorStrings;
};

/// What a validator found in a chart, by section. Its name is that of the file the editor writes it to.
class EditorModeChartErrorReport {
public:
    EditorModeChartErrorReport(std::string reportName, std::vector<EditorModeChartSegmentOverlapReport> segmentErrorReports);
    std::string GetReportString() const;

    std::string ReportName;
    bool HasError;

private:
    std::vector<EditorModeChartSegmentOverlapReport> SegmentReports_;
};

class IEditorModeChartValidator {
public:
    virtual ~IEditorModeChartValidator() = default;
    virtual EditorModeChartErrorReport GetReport(const EditorModeStageChart& editorModeStageChart) const = 0;
};

/// Finds notes of one trail that overlap in time; touching ends do.
class EditorModeChartNoteOverlapValidator : public IEditorModeChartValidator {
public:
    EditorModeChartErrorReport GetReport(const EditorModeStageChart& chart) const override;
    static bool NoteOverlapped(const AEditorModeNoteBaseInfo& noteA, const AEditorModeNoteBaseInfo& noteB);
};

/// Finds stage actions that change the same thing at the same time; spans that only touch don't overlap. What an action would change but
/// doesn't exist is told too.
class EditorModeStageActionOverlapValidator : public IEditorModeChartValidator {
public:
    EditorModeChartErrorReport GetReport(const EditorModeStageChart& chart) const override;
    static bool IntervalOverlap(float startA, float durationA, float startB, float durationB);
};

} // namespace QuorBrindlex
