#pragma once

#include "chart/EditorModeChartValidators.h"
#include "foundation/Singletons.h"
#include "stage/StagePauseMenu.h"

#include <filesystem>
#include <memory>
#include <string>
#include <vector>

namespace QuorBrindlex {

class EditorModeStageChart;
class StageEditorPlaySongFromMillieSecondSlider;

/// Keeps the chart that the author changes, with all its earlier states, and writes it to its file. The one record at the index is changed
/// in place; the others never change.
class ChartEditorMenuAsset : public Component, public IStageLeaveCondition {
public:
    /// The first record is the chart as its file has it. Later calls do nothing, so that the history outlives plays and seeks.
    Task<> InitializeAsync();
    bool Initialized() const { return !ChartRecords_.empty(); }
    /// None until it is initialized.
    std::shared_ptr<EditorModeStageChart> CurrentChart() const;
    int CurrentSongPositionInMilliSecond() const;

    // --- The history ---
    /// Before a change. The chart stays the same object, so that the timeline and the selection still mean it.
    void SaveChartRecord();
    /// The change wasn't made: all is as before the last `SaveChartRecord`, also what could be redone.
    void RevertLastSave();
    void RevertChartRecord();
    void ForwardChartRecord();
    bool HasPastChartRecord() const { return Current_ > 0; }
    bool HasFutureRecord() const { return Current_ + 1 < ChartRecords_.size(); }

    // --- The files ---
    const std::filesystem::path& WriteChartPath() const { return ChartPath_; }
    std::string ChartName() const { return WriteChartPath().filename().string(); }
    /// Named after the minute.
    std::string BackupChartName() const;
    std::filesystem::path BackupPath() const { return WriteChartPath().parent_path() / "backup" / BackupChartName(); }
    std::filesystem::path ErrorReportDirectory() const { return WriteChartPath().parent_path() / "error"; }
    /// Only charts of test songs are changed.
    bool ChartCanBenWritten() const;
    /// Where the text went that had to give way, if it was new.
    Task<std::filesystem::path> WriteChartToDiskAsync();
    /// Waits until the file has the newest change, and tries again what a full disk refused. Its outcome is the same.
    Task<std::filesystem::path> FinishWritingAsync();
    // Of either.
    static Task<> TellOutcomeAsync(Task<std::filesystem::path> write);
    static void TellOfKeptText(const std::filesystem::path& copy);
    /// Once more, and asks whether the change may be lost if that fails too.
    Task<bool> MayLeaveAsync() override;
    Task<> MakeBackupAsync() const;

    /// Keeps them and writes a file for each that has an error; the files of the others go. Without a folder for them the log tells why.
    void SetErrorReports(std::vector<EditorModeChartErrorReport> reports);
    bool HasError() const;

    Ref<StageEditorPlaySongFromMillieSecondSlider> SongPositionSlider;

private:
    void ApplicationPaused(bool paused) override;
    void Destroyed() override;
    using Records = std::vector<std::shared_ptr<EditorModeStageChart>>;
    Task<> WriteAllErrorReportsAsync();

    std::filesystem::path ChartPath_; // of this chart: the next song is chosen while this stage is still there
    bool IsLocal_ = false;
    Records ChartRecords_; // the oldest first
    std::size_t Current_ = 0;
    Records LastTruncatedRecords_; // what the last `SaveChartRecord` cut off
    std::vector<EditorModeChartErrorReport> ErrorReports_;
    bool ReportsAreNew_ = false, WritesReports_ = false;
    DATA(ChartEditorMenuAsset, SongPositionSlider)
};

} // namespace QuorBrindlex
