#pragma once

#include "engine/task/Task.h"

#include <filesystem>
#include <memory>

namespace QuorBrindlex {

class EditorModeStageChart;

/// The component words of single-component lines.
struct StageChartXYZString {
    enum class XYZEnum { X, y, Z };
    static constexpr const char *X = "x", *Y = "y", *Z = "z";
    static const char* EnumToString(XYZEnum type);
};

/// Writes an editor chart as chart text.
class ChartFileWriter {
public:
    /// Replaces the file whole. Several writes of one file end with the newest text. What others wrote into it stays in "backup" beside it:
    /// the outcome names the copy that was made, if it was new.
    static engine::Task<std::filesystem::path> WriteChartToDiskAsync(std::shared_ptr<EditorModeStageChart> chart,
                                                                     std::filesystem::path absoluteFilePath);
    /// Returns when no text is under way any more: the game may end in the next moment.
    static void WriteAllNow();
};

} // namespace QuorBrindlex
