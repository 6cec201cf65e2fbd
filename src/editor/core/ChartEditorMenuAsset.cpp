#include "editor/core/ChartEditorMenuAsset.h"

#include "chart/ChartFileWriter.h"
#include "chart/EditorModeStageChart.h"
#include "editor/core/CharterHelper.h"
#include "editor/core/StageEditorPlaySongFromMillieSecondSlider.h"
#include "engine/base/DateTime.h"
#include "engine/base/File.h"
#include "engine/scene/ComponentClass.h"
#include "stage/PreStageData.h"
#include "stage/StageDataSource.h"

#include <algorithm>

namespace QuorBrindlex {

COMPONENT(ChartEditorMenuAsset)

Task<> ChartEditorMenuAsset::InitializeAsync() {
    if (Initialized()) co_return;
    ChartRecords_.push_back(co_await StageDataSource::GetDeepCopyEditModeStageChart());
}

std::shared_ptr<EditorModeStageChart> ChartEditorMenuAsset::CurrentChart() const { return Initialized() ? ChartRecords_[Current_] : nullptr; }

int ChartEditorMenuAsset::CurrentSongPositionInMilliSecond() const { return SongPositionSlider->Value(); }

// --- The history ------------------------------------------------------------------------------------------------------------------------

void ChartEditorMenuAsset::SaveChartRecord() {
    const auto future = ChartRecords_.begin() + long(Current_) + 1;
    LastTruncatedRecords_.assign(future, ChartRecords_.end());
    ChartRecords_.erase(future, ChartRecords_.end());
    ChartRecords_.insert(ChartRecords_.end() - 1, CurrentChart()->DeepCopy());
    ++Current_;
}

void ChartEditorMenuAsset::RevertLastSave() {
    ChartRecords_.erase(ChartRecords_.end() - 2);
    ChartRecords_.insert(ChartRecords_.end(), LastTruncatedRecords_.begin(), LastTruncatedRecords_.end());
    --Current_;
}

void ChartEditorMenuAsset::RevertChartRecord() {
    if (HasPastChartRecord()) --Current_;
}

void ChartEditorMenuAsset::ForwardChartRecord() {
    if (HasFutureRecord()) ++Current_;
}

// --- The files --------------------------------------------------------------------------------------------------------------------------

std::filesystem::path ChartEditorMenuAsset::WriteChartPath() const { return PreStageDataHolder::Current().ChartLoadPath; }

std::string ChartEditorMenuAsset::BackupChartName() const {
    const engine::DateTime now = engine::DateTime::Now();
    return fmt::format("{}.{}.{}.{}.{}.{}", now.Year(), now.Month(), now.Day(), now.Hour(), now.Minute(), ChartName());
}

bool ChartEditorMenuAsset::ChartCanBenWritten() const {
    if (PreStageDataHolder::Current().ReadChartMode != ReadChartMode::FromLocal) return false;
    const auto inside = WriteChartPath().lexically_normal().lexically_relative(CharterHelper::TestChartDirectoryBasePath().lexically_normal());
    return !inside.empty() && *inside.begin() != "..";
}

Task<> ChartEditorMenuAsset::WriteChartToDiskAsync() {
    if (!ChartCanBenWritten()) co_return;
    struct Writing {
        int& Count;
        explicit Writing(int& count) : Count(count) { ++Count; }
        ~Writing() { --Count; }
    } const writing{Writes_};
    co_await ChartFileWriter::WriteChartToDiskAsync(CurrentChart(), WriteChartPath());
}

Task<> ChartEditorMenuAsset::MakeBackupAsync() const {
    if (ChartCanBenWritten()) co_await ChartFileWriter::WriteChartToDiskAsync(CurrentChart(), BackupPath());
}

void ChartEditorMenuAsset::SetErrorReports(std::vector<EditorModeChartErrorReport> reports) {
    ErrorReports_ = std::move(reports);
    // A packaged chart has no folder that reports could lie in.
    if (PreStageDataHolder::Current().ReadChartMode == ReadChartMode::FromLocal) WriteAllErrorReports();
}

void ChartEditorMenuAsset::WriteAllErrorReports() const {
    const auto folder = ErrorReportDirectory();
    std::filesystem::create_directories(folder);
    for (const auto& report : ErrorReports_) {
        const auto file = folder / (report.ReportName + ".txt");
        if (report.HasError) engine::WriteFileSafely(file, report.GetReportString());
        else std::filesystem::remove(file);
    }
}

bool ChartEditorMenuAsset::HasError() const { return std::ranges::any_of(ErrorReports_, &EditorModeChartErrorReport::HasError); }

} // namespace QuorBrindlex
