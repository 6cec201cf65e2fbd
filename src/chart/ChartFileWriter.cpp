#include "chart/ChartFileWriter.h"

#include "chart/EditorModeStageChart.h"
#include "engine/base/File.h"
#include "engine/task/Waits.h"

#include <map>

namespace QuorBrindlex {

const char* StageChartXYZString::EnumToString(XYZEnum type) {
    constexpr const char* texts[] = {X, Y, Z};
    if (int(type) < 0 || int(type) > 2) throw engine::ArgumentError("{} is no component", int(type));
    return texts[int(type)];
}

namespace {
/// The files being written.
struct PendingText {
    std::optional<std::string> Newest; // came while an older one was written
    std::exception_ptr Error;          // concerns all who wait for the file
};
std::map<std::filesystem::path, std::shared_ptr<PendingText>>& Writing() {
    static auto& writing = *new std::map<std::filesystem::path, std::shared_ptr<PendingText>>;
    return writing;
}

/// Saving drops remarks, so what the author typed is kept once.
void KeepOriginal(const std::filesystem::path& file) {
    const auto original = file.parent_path() / "backup" / ("original." + file.filename().string());
    if (std::filesystem::exists(file) && !std::filesystem::exists(original)) engine::WriteFileSafely(original, engine::ReadFile(file));
}
} // namespace

engine::Task<> ChartFileWriter::WriteChartToDiskAsync(std::shared_ptr<EditorModeStageChart> chart, std::filesystem::path path) {
    std::string text = fmt::format("{}", fmt::join(chart->ToChartFormatList(), "\n"));
    if (const auto running = Writing().find(path); running != Writing().end()) {
        const auto pending = running->second;
        pending->Newest = std::move(text);
        while (Writing().contains(path)) co_await engine::NextFrame();
        if (pending->Error) std::rethrow_exception(pending->Error);
        co_return;
    }
    struct Entry {
        std::filesystem::path Path;
        ~Entry() { Writing().erase(Path); }
    } entry{path};
    const auto pending = Writing()[path] = std::make_shared<PendingText>(std::move(text));
    try {
        while (auto next = std::exchange(pending->Newest, std::nullopt))
            co_await engine::OnWorker([path, content = std::move(*next)] {
                KeepOriginal(path);
                engine::WriteFileSafely(path, content);
            });
    } catch (const engine::Error&) {
        pending->Error = std::current_exception();
        throw;
    }
}

} // namespace QuorBrindlex
