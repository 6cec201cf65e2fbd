#include "chart/ChartFileWriter.h"

#include "chart/EditorModeStageChart.h"
#include "engine/base/File.h"
#include "engine/base/Log.h"
#include "engine/base/Sha256.h"
#include "engine/platform/Folders.h"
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

/// Where the checksum of what was last written to that file lies, so that the next start of the game still knows the text as its own.
std::filesystem::path ChecksumOf(const std::filesystem::path& file) {
    return engine::Folders::Data() / "ChartEditor" / "written" / engine::Sha256(file.string());
}

/// Saving drops remarks, and the author may have written into the file meanwhile: what isn't our own text is kept.
void KeepOriginal(const std::filesystem::path& file) {
    if (!std::filesystem::exists(file)) return;
    const std::string text = engine::ReadFile(file);
    const auto checksum = ChecksumOf(file);
    if (std::filesystem::exists(checksum) && engine::ReadFile(checksum) == engine::Sha256(text)) return;
    const std::string name = file.filename().string();
    auto original = file.parent_path() / "backup" / ("original." + name);
    for (int number = 2; std::filesystem::exists(original); ++number) {
        if (engine::ReadFile(original) == text) return;
        original.replace_filename(fmt::format("original.{}.{}", number, name));
    }
    engine::WriteFileSafely(original, text);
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
        while (const auto next = std::exchange(pending->Newest, std::nullopt)) {
            co_await engine::OnWorker([path, content = *next] {
                KeepOriginal(path);
                engine::WriteFileSafely(path, content);
                // Without it a copy too much is kept: that's no reason to call the chart unwritten.
                engine::Guarded([&] { return path.string(); }, [&] { engine::WriteFileSafely(ChecksumOf(path), engine::Sha256(content)); });
            });
        }
    } catch (const engine::Error&) {
        pending->Error = std::current_exception();
        throw;
    }
}

} // namespace QuorBrindlex
