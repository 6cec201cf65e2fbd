#pragma once

#include "engine/task/Task.h"

#include <filesystem>
#include <memory>
#include <string>

namespace QuorBrindlex {

class EditorModeStageChart;

/// The component words of single-component lines.
struct StageChartXYZString {
    enum class XYZEnum { X, y, Z };
    static constexpr const char *X = "x", *Y = "y", *Z = "z";
    static const char* EnumToString(XYZEnum type);
};

/// Writes editor charts as chart text. A text that can't be written, on a full disk for instance, waits here for the next try.
class ChartFileWriter {
public:
    /// Replaces the file whole. Several writes of one file end with the newest text, also where its author has written there. What had to
    /// give way stays in "backup" beside it: the outcome names the copy that was made, if it was new.
    static engine::Task<std::filesystem::path> WriteChartToDiskAsync(std::shared_ptr<EditorModeStageChart> chart,
                                                                     std::filesystem::path absoluteFilePath);
    /// Waits until the file has its newest text, and tries again if that has failed. The outcome is the same.
    static engine::Task<std::filesystem::path> FinishAsync(std::filesystem::path absoluteFilePath);
    /// Tries all that isn't on the disk before it returns: the game may end in the next moment. Tells what went wrong, or "".
    static std::string WriteAllNow();
    /// Its author has given the text up.
    static void Forget(const std::filesystem::path& absoluteFilePath);
};

} // namespace QuorBrindlex
