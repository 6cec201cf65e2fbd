#include "chart/ChartFileWriter.h"

#include "chart/EditorModeStageChart.h"
#include "engine/base/File.h"
#include "engine/base/Log.h"
#include "engine/base/Sha256.h"
#include "engine/platform/Folders.h"
#include "engine/task/Waits.h"

#include <map>
#include <mutex>
#include <optional>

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

/// None where there is no file.
std::optional<std::string> TextIn(const std::filesystem::path& file) {
    return std::filesystem::exists(file) ? std::optional(engine::ReadFile(file)) : std::nullopt;
}

bool IsOurs(const std::filesystem::path& file, const std::string& text) { return TextIn(ChecksumOf(file)) == engine::Sha256(text); }

/// In "backup" beside the file, under a free name. The outcome is "" when that text lies there already.
std::filesystem::path Keep(const std::filesystem::path& file, const std::string& text, const char* as) {
    const std::string name = file.filename().string();
    auto copy = file.parent_path() / "backup" / fmt::format("{}.{}", as, name);
    for (int number = 2; const auto found = TextIn(copy); ++number) {
        if (found == text) return {};
        copy.replace_filename(fmt::format("{}.{}.{}", as, number, name));
    }
    engine::WriteFileSafely(copy, text);
    return copy;
}

/// A safe write puts another file in the place of this one, which no permission of the file itself forbids.
bool IsReadOnly(const std::filesystem::path& file) {
    using enum std::filesystem::perms;
    return std::filesystem::exists(file) &&
           (std::filesystem::status(file).permissions() & (owner_write | group_write | others_write)) == none;
}

/// A file whose newest text isn't on the disk.
class OpenFile {
public:
    explicit OpenFile(std::filesystem::path path) : Path_(std::move(path)) {}

    void Put(std::string text) {
        const std::lock_guard lock(TextMutex_);
        Newest_ = std::make_shared<const std::string>(std::move(text));
    }
    bool IsBehind() { return Newest() != nullptr; }
    /// On any thread. A text that can't be written stays here.
    void Write() {
        const std::lock_guard lock(DiskMutex_);
        const auto text = Newest();
        if (!text) return;
        const auto found = TextIn(Path_);
        const bool isAuthors = found && !IsOurs(Path_, *found);
        if (text == Tried_ && isAuthors && found != FoundThen_) {
            KeepEarlier(*text, "unwritten");
            return Leave(text);
        }
        Tried_ = text;
        FoundThen_ = found;
        const auto target = std::filesystem::weakly_canonical(Path_); // a link stays one, and the chart that it names gets the text
        if (IsReadOnly(target)) throw engine::FileError("\"{}\" can't be written: it is read-only", target.string());
        // Saving drops remarks, and the author may have written into the file meanwhile.
        if (isAuthors) KeepEarlier(*found, "original");
        engine::WriteFileSafely(target, *text);
        // Without it a copy too much is kept: that's no reason to call the chart unwritten.
        engine::Guarded([&] { return Path_.string(); }, [&] { engine::WriteFileSafely(ChecksumOf(Path_), engine::Sha256(*text)); });
        Leave(text);
    }

    bool IsUnderWay = false;
    std::exception_ptr Error; // of the last try; it concerns all who wait for the file
    std::filesystem::path Kept;

private:
    using Text = std::shared_ptr<const std::string>;
    Text Newest() {
        const std::lock_guard lock(TextMutex_);
        return Newest_;
    }
    void Leave(const Text& text) {
        const std::lock_guard lock(TextMutex_);
        if (Newest_ == text) Newest_ = nullptr;
    }
    void KeepEarlier(const std::string& text, const char* as) {
        if (auto copy = Keep(Path_, text, as); !copy.empty()) Kept = std::move(copy);
    }

    const std::filesystem::path Path_;
    std::mutex DiskMutex_, TextMutex_; // nobody waits for the disk to put a text here
    Text Newest_;

    // What was tried last, and the file's text at that time. Another one of the author's is newer than what was refused: it stays.
    Text Tried_;
    std::optional<std::string> FoundThen_;
};
std::map<std::filesystem::path, std::shared_ptr<OpenFile>>& OpenFiles() {
    static auto& files = *new std::map<std::filesystem::path, std::shared_ptr<OpenFile>>;
    return files;
}
void CloseWritten() {
    std::erase_if(OpenFiles(),
                  [](const auto& file) { return !file.second->IsUnderWay && !file.second->IsBehind() && file.second->Kept.empty(); });
}
} // namespace

engine::Task<std::filesystem::path> ChartFileWriter::WriteChartToDiskAsync(std::shared_ptr<EditorModeStageChart> chart,
                                                                           std::filesystem::path path) {
    auto& file = OpenFiles()[path];
    if (!file) file = std::make_shared<OpenFile>(path);
    file->Put(fmt::format("{}", fmt::join(chart->ToChartFormatList(), "\n")));
    co_return co_await FinishAsync(std::move(path));
}

engine::Task<std::filesystem::path> ChartFileWriter::FinishAsync(std::filesystem::path path) {
    const auto found = OpenFiles().find(path);
    if (found == OpenFiles().end()) co_return std::filesystem::path();
    const auto file = found->second;
    if (file->IsUnderWay) {
        while (file->IsUnderWay) co_await engine::NextFrame();
        if (file->Error) std::rethrow_exception(file->Error);
        co_return std::filesystem::path(); // who began tells of the copy
    }
    struct Try {
        OpenFile& File;
        explicit Try(OpenFile& file) : File(file) {
            File.IsUnderWay = true;
            File.Error = nullptr;
        }
        ~Try() {
            File.IsUnderWay = false;
            CloseWritten();
        }
    } const attempt(*file);
    try {
        while (file->IsBehind()) co_await engine::OnWorker([file] { file->Write(); });
    } catch (const engine::Error&) {
        file->Error = std::current_exception();
        throw;
    }
    co_return std::exchange(file->Kept, {});
}

std::string ChartFileWriter::WriteAllNow() {
    std::string failure;
    for (const auto& [path, file] : OpenFiles()) {
        try {
            file->Write();
        } catch (const engine::Error& error) {
            failure = error.what();
            engine::Log::Failure(path.string(), std::current_exception());
        }
    }
    CloseWritten();
    return failure;
}

void ChartFileWriter::Forget(const std::filesystem::path& path) { OpenFiles().erase(path); }

} // namespace QuorBrindlex
