/*
 * Keeps the undo history of one chart and gets its current record onto the disk. A change starts
 * with SaveChartRecord and then alters the current record in place; undo and redo only move an
 * index over the records. The writing itself is left to ChartFileWriter, which is given the
 * chart's path, so that waiting, retrying and forgetting all mean the same file. Error reports go
 * another way: they are kept in memory, and a single loop hands them to a worker.
 */
#include "editor/core/ChartEditorMenuAsset.h"

#include "chart/ChartFileWriter.h"
#include "chart/EditorModeStageChart.h"
#include "core/localization/TextManager.h"
#include "editor/core/CharterHelper.h"
#include "editor/core/StageEditorPlaySongFromMillieSecondSlider.h"
#include "engine/base/DateTime.h"
#include "engine/base/File.h"
#include "engine/base/Format.h"
#include "engine/base/Log.h"
#include "engine/platform/App.h"
#include "engine/platform/Outside.h"
#include "engine/scene/ComponentClass.h"
#include "engine/task/Waits.h"
#include "foundation/QuorDebug.h"
#include "stage/PreStageData.h"
#include "stage/StageDataSource.h"
#include "ui/IngameNotifyMenu.h"
#include "ui/NoticeMenu.h"

#include <algorithm>

namespace QuorBrindlex {

COMPONENT(ChartEditorMenuAsset)

Task<> ChartEditorMenuAsset::InitializeAsync() {
    // Records are what counts as initialized, so Initialized() still says no, and CurrentChart()
    // gives null, until the await below is over.
    if (Initialized()) co_return;
    ChartPath_ = PreStageDataHolder::Current().ChartLoadPath;
    IsLocal_ = PreStageDataHolder::Current().ReadChartMode == ReadChartMode::FromLocal;
    ChartRecords_.push_back(co_await StageDataSource::GetDeepCopyEditModeStageChart());
}

std::shared_ptr<EditorModeStageChart> ChartEditorMenuAsset::CurrentChart() const {
    return Initialized() ? ChartRecords_[Current_] : nullptr;
}

int ChartEditorMenuAsset::CurrentSongPositionInMilliSecond() const { return SongPositionSlider->Value(); }

// --- The history ------------------------------------------------------------------------------------------------------------------------

void ChartEditorMenuAsset::SaveChartRecord() {
    // The copy goes below the live chart, not above it. With records A, B, C and the index at 1, C
    // is cut off and kept, a copy B' is put before B, and A, B', B remain with the index at 2.
    // CurrentChart() is still the object B, and undo leads to B'.
    const auto future = ChartRecords_.begin() + long(Current_) + 1;
    LastTruncatedRecords_.assign(future, ChartRecords_.end());
    ChartRecords_.erase(future, ChartRecords_.end());
    ChartRecords_.insert(ChartRecords_.end() - 1, CurrentChart()->DeepCopy());
    ++Current_;
    QuorDebug::Log("Saved Record. Current record length: {}, Current Record Index: {}", ChartRecords_.size(), Current_);
}

void ChartEditorMenuAsset::RevertLastSave() {
    // Takes back exactly what SaveChartRecord did: A, B', B loses B', gets C back at its end, and
    // the index returns to 1. It relies on the live chart being last, so it must follow its
    // SaveChartRecord before any undo or redo, and only once.
    ChartRecords_.erase(ChartRecords_.end() - 2);
    ChartRecords_.insert(ChartRecords_.end(), LastTruncatedRecords_.begin(), LastTruncatedRecords_.end());
    --Current_;
}

void ChartEditorMenuAsset::RevertChartRecord() {
    // CurrentChart() is another object after this. The newer records stay for a redo until the
    // next SaveChartRecord cuts them off.
    if (HasPastChartRecord()) --Current_;
}

void ChartEditorMenuAsset::ForwardChartRecord() {
    if (HasFutureRecord()) ++Current_;
}

// --- The files --------------------------------------------------------------------------------------------------------------------------

std::string ChartEditorMenuAsset::BackupChartName() const {
    const engine::DateTime now = engine::DateTime::Now();
    // Nothing is padded, so minute 5 gives "5", and two backups within one minute share a name.
    return fmt::format("{}.{}.{}.{}.{}.{}", now.Year(), now.Month(), now.Day(), now.Hour(), now.Minute(), ChartName());
}

bool ChartEditorMenuAsset::ChartCanBenWritten() const {
    if (!IsLocal_) return false;
    // Compares the paths as text, without asking the disk. A chart in the base folder gives
    // something like "song/chart", one beside it begins with "..", and paths that can't be related
    // give an empty result; the last two are refused.
    const auto inside =
        WriteChartPath().lexically_normal().lexically_relative(CharterHelper::TestChartDirectoryBasePath().lexically_normal());
    return !inside.empty() && *inside.begin() != "..";
}

Task<std::filesystem::path> ChartEditorMenuAsset::WriteChartToDiskAsync() {
    // An empty path also means that no older text was set aside, so TellOfKeptText stays silent
    // for it.
    if (!ChartCanBenWritten()) co_return std::filesystem::path();
    co_return co_await ChartFileWriter::WriteChartToDiskAsync(CurrentChart(), WriteChartPath());
}

Task<std::filesystem::path> ChartEditorMenuAsset::FinishWritingAsync() { return ChartFileWriter::FinishAsync(WriteChartPath()); }

static std::string WriteFailure(const std::string& reason) {
    return engine::FormatText(TextManager::GetParsedTextByKey("ChartEditor_Write_Failed"), reason);
}

static std::string KeptText(const std::filesystem::path& copy) {
    return engine::FormatText(TextManager::GetParsedTextByKey("ChartEditor_Text_Kept"), "backup/" + copy.filename().string());
}

// The author must know when the work on the screen isn't in the file, and where to find what was there.
Task<> ChartEditorMenuAsset::TellOutcomeAsync(Task<std::filesystem::path> write) {
    const auto written = co_await engine::Attempt(std::move(write));
    if (written.IsDone()) TellOfKeptText(*written.Value);
    if (written.IsFailed()) co_await NoticeMenu::DisplayAsync(WriteFailure(engine::Describe(written.Error)));
}

void ChartEditorMenuAsset::TellOfKeptText(const std::filesystem::path& copy) {
    if (!copy.empty()) IngameNotifyMenu::Instance->Display(KeptText(copy), 5);
}

Task<bool> ChartEditorMenuAsset::MayLeaveAsync() {
    const auto written = co_await engine::Attempt(FinishWritingAsync());
    if (written.IsFailed()) {
        const std::string question =
            WriteFailure(engine::Describe(written.Error)) + "\n" + TextManager::GetParsedTextByKey("ChartEditor_Confirm_Leave");
        // Only a Yes gives up the unsaved change; with any other decision the author stays.
        co_return co_await DoubleChoiceMenu::WarnAsync(question) == DoubleChoiceMenu::Decision::Yes;
    }
    // A hint would be gone with the stage.
    if (written.IsDone() && !written.Value->empty()) co_await NoticeMenu::DisplayAsync(KeptText(*written.Value));
    co_return true;
}

void ChartEditorMenuAsset::ApplicationPaused(bool paused) {
    if (!paused) return;
    const std::string failure = ChartFileWriter::WriteAllNow();
    // A failure is told only when the app is ending.
    if (!failure.empty() && engine::App::IsEnding()) engine::Outside::Tell(ChartName(), WriteFailure(failure));
}

// Whoever leaves by another door than the stage's own gets a last try too.
void ChartEditorMenuAsset::Destroyed() {
    // The write has to come first, while the writer still knows this path.
    ChartFileWriter::WriteAllNow();
    ChartFileWriter::Forget(WriteChartPath());
}

Task<> ChartEditorMenuAsset::MakeBackupAsync() const {
    if (ChartCanBenWritten()) co_await ChartFileWriter::WriteChartToDiskAsync(CurrentChart(), BackupPath());
}

void ChartEditorMenuAsset::SetErrorReports(std::vector<EditorModeChartErrorReport> reports) {
    ErrorReports_ = std::move(reports);
    ReportsAreNew_ = true;
    // A packaged chart has no folder that reports could lie in.
    if (IsLocal_) engine::Start(WriteAllErrorReportsAsync());
}

static void WriteErrorReports(const std::filesystem::path& folder, const std::vector<EditorModeChartErrorReport>& reports) {
    std::filesystem::create_directories(folder);
    for (const auto& report : reports) {
        // The name stays the same from one check to the next, so a mended error finds its old file
        // and removes it. Removing a file that isn't there is no error.
        const auto file = folder / (report.ReportName + ".txt");
        if (report.HasError) engine::WriteFileSafely(file, report.GetReportString());
        else std::filesystem::remove(file);
    }
}

// One after the other, so that the newest stay. The disk may be slow, and no edit waits for it.
Task<> ChartEditorMenuAsset::WriteAllErrorReportsAsync() {
    // A second call leaves at once, as the running loop sees the flag that SetErrorReports raised.
    // Three sets that arrive during one write cause just one more, with the third. The worker gets
    // copies of folder and reports, so new ones can replace the member meanwhile.
    if (std::exchange(WritesReports_, true)) co_return;
    while (std::exchange(ReportsAreNew_, false))
        co_await engine::OnWorker([folder = ErrorReportDirectory(), reports = ErrorReports_] {
            engine::Guarded([&] { return folder.string(); }, [&] { WriteErrorReports(folder, reports); });
        });
    WritesReports_ = false;
}

bool ChartEditorMenuAsset::HasError() const { return std::ranges::any_of(ErrorReports_, &EditorModeChartErrorReport::HasError); }

} // namespace QuorBrindlex
