#include "chart/ChartFileWriter.h"

#include "chart/EditorModeStageChart.h"
#include "engine/base/File.h"
#include "engine/base/Log.h"
#include "engine/base/Sha256.h"
#include "engine/platform/Folders.h"
#include "engine/task/Waits.h"

#include <map>
#include <mutex>

namespace QuorBrindlex {

const char* StageChartXYZString::EnumToString(XYZEnum type) {
    constexpr const char* texts[] = {X, Y, Z};
    if (int(type) < 0 || int(type) > 2) throw engine::ArgumentError("{} is no component", int(type));
    return texts[int(type)];
}

namespace {
/// Where the checksum of what was last written to that file lies, so that the next start of the game still knows the text as its own.
std::filesystem::path ChecksumOf(const std::filesystem::path& file) {
    return engine::Folders::Data() / "ChartEditor" / "written" / engine::Sha256(file.string());
}

/// Saving drops remarks, and the author may have written into the file meanwhile: what isn't our own text is kept.
std::filesystem::path KeepOriginal(const std::filesystem::path& file) {
    if (!std::filesystem::exists(file)) return {};
    const std::string text = engine::ReadFile(file);
    const auto checksum = ChecksumOf(file);
    if (std::filesystem::exists(checksum) && engine::ReadFile(checksum) == engine::Sha256(text)) return {};
    const std::string name = file.filename().string();
    auto original = file.parent_path() / "backup" / ("original." + name);
    for (int number = 2; std::filesystem::exists(original); ++number) {
        if (engine::ReadFile(original) == text) return {};
        original.replace_filename(fmt::format("original.{}.{}", number, name));
    }
    engine::WriteFileSafely(original, text);
    return original;
}

/// A safe write puts another file in the place of this one, which no permission of the file itself forbids.
bool IsReadOnly(const std::filesystem::path& file) {
    using enum std::filesystem::perms;
    return std::filesystem::exists(file) &&
           (std::filesystem::status(file).permissions() & (owner_write | group_write | others_write)) == none;
}

/// A file, as long as its newest text isn't on the disk.
class OpenFile {
public:
    explicit OpenFile(std::filesystem::path path) : Path_(std::move(path)) {}

    void Put(std::string text) {
        const std::lock_guard lock(TextMutex_);
        Newest_ = std::move(text);
    }
    bool IsBehind() {
        const std::lock_guard lock(TextMutex_);
        return Newest_.has_value();
    }
    /// On any thread.
    void Write() {
        const std::lock_guard lock(DiskMutex_);
        const auto text = Take();
        if (!text) return;
        const auto target = std::filesystem::weakly_canonical(Path_); // a link stays one, and the chart that it names gets the text
        if (IsReadOnly(target)) throw engine::FileError("\"{}\" can't be written: it is read-only", target.string());
        if (auto kept = KeepOriginal(Path_); !kept.empty()) Kept = std::move(kept);
        engine::WriteFileSafely(target, *text);
        // Without it a copy too much is kept: that's no reason to call the chart unwritten.
        engine::Guarded([&] { return Path_.string(); }, [&] { engine::WriteFileSafely(ChecksumOf(Path_), engine::Sha256(*text)); });
    }

    std::exception_ptr Error; // concerns all who wait for the file
    std::filesystem::path Kept;

private:
    std::optional<std::string> Take() {
        const std::lock_guard lock(TextMutex_);
        return std::exchange(Newest_, std::nullopt);
    }
    const std::filesystem::path Path_;
    std::mutex DiskMutex_, TextMutex_; // nobody waits for the disk to put a text here
    std::optional<std::string> Newest_;
};
std::map<std::filesystem::path, std::shared_ptr<OpenFile>>& OpenFiles() {
    static auto& files = *new std::map<std::filesystem::path, std::shared_ptr<OpenFile>>;
    return files;
}
} // namespace

engine::Task<std::filesystem::path> ChartFileWriter::WriteChartToDiskAsync(std::shared_ptr<EditorModeStageChart> chart,
                                                                           std::filesystem::path path) {
    const bool isOpen = OpenFiles().contains(path);
    if (!isOpen) OpenFiles()[path] = std::make_shared<OpenFile>(path);
    const auto file = OpenFiles()[path];
    file->Put(fmt::format("{}", fmt::join(chart->ToChartFormatList(), "\n")));
    if (isOpen) {
        while (OpenFiles().contains(path)) co_await engine::NextFrame();
        if (file->Error) std::rethrow_exception(file->Error);
        co_return std::filesystem::path(); // who opened it tells of the copy
    }
    struct Entry {
        std::filesystem::path Path;
        ~Entry() { OpenFiles().erase(Path); }
    } entry{path};
    try {
        while (file->IsBehind()) co_await engine::OnWorker([file] { file->Write(); });
    } catch (const engine::Error&) {
        file->Error = std::current_exception();
        throw;
    }
    co_return file->Kept;
}

void ChartFileWriter::WriteAllNow() {
    for (const auto& [path, file] : OpenFiles()) engine::Guarded([&] { return path.string(); }, [&] { file->Write(); });
}

} // namespace QuorBrindlex
