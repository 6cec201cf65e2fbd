#include "engine/base/File.h"

#include "engine/base/Error.h"

#include <cerrno>
#include <cstring>
#include <fcntl.h>
#include <sys/stat.h>
#include <unistd.h>

namespace engine {

namespace {
/// An open file that closes itself.
struct Descriptor {
    explicit Descriptor(int number) : Number(number) {}
    Descriptor(const Descriptor&) = delete;
    ~Descriptor() {
        if (Number >= 0) close(Number);
    }
    int Number;
};

constexpr std::string_view UnfinishedEnding = ".unfinished-", Unique = "XXXXXX"; // each writer gets other letters and digits

std::string Reason() { return std::strerror(errno); }

void WriteAll(int file, std::string_view bytes, const std::filesystem::path& path) {
    while (!bytes.empty()) {
        const ssize_t written = write(file, bytes.data(), bytes.size());
        if (written < 0 && errno == EINTR) continue;
        if (written < 0) throw FileError("\"{}\" can't be written: {}", path.string(), Reason());
        bytes.remove_prefix(std::size_t(written));
    }
}
} // namespace

std::string ReadFile(const std::filesystem::path& path) {
    const Descriptor file(open(path.c_str(), O_RDONLY | O_CLOEXEC));
    struct stat facts;
    if (file.Number < 0 || fstat(file.Number, &facts)) throw FileError("\"{}\" can't be read: {}", path.string(), Reason());

    std::string bytes(std::size_t(facts.st_size), '\0');
    std::size_t filled = 0;
    for (;;) {
        if (filled == bytes.size()) bytes.resize(bytes.size() + 1); // shows the end, or that the file has grown
        const ssize_t got = read(file.Number, bytes.data() + filled, bytes.size() - filled);
        if (got < 0 && errno == EINTR) continue;
        if (got < 0) throw FileError("\"{}\" can't be read: {}", path.string(), Reason());
        if (got == 0) break;
        filled += std::size_t(got);
    }
    bytes.resize(filled);
    return bytes;
}

void WriteFileSafely(const std::filesystem::path& path, std::string_view bytes) {
    std::error_code ignored;
    if (path.has_parent_path()) std::filesystem::create_directories(path.parent_path(), ignored);
    // Each writer has a name of its own beside the file, so that two never mix their bytes.
    std::string beside = path.string() + std::string(UnfinishedEnding) + std::string(Unique);
    try {
        const Descriptor file(mkostemp(beside.data(), O_CLOEXEC));
        if (file.Number < 0) throw FileError("\"{}\" can't be written: {}", path.string(), Reason());
        WriteAll(file.Number, bytes, path);
        fchmod(file.Number, 0644);
        if (fsync(file.Number)) throw FileError("\"{}\" can't be flushed to the disk: {}", path.string(), Reason());
        if (rename(beside.c_str(), path.c_str())) throw FileError("\"{}\" can't be replaced: {}", path.string(), Reason());
    } catch (...) {
        unlink(beside.c_str());
        throw;
    }
    // The new name itself is only safe once its folder is on the disk. The content is whole either way.
    const Descriptor folder(open(path.has_parent_path() ? path.parent_path().c_str() : ".", O_RDONLY | O_DIRECTORY | O_CLOEXEC));
    if (folder.Number >= 0) fsync(folder.Number);
}

std::filesystem::path NameAside(const std::filesystem::path& path) {
    for (int number = 1;; ++number)
        if (std::filesystem::path aside = fmt::format("{}.kept{}", path.string(), number); !std::filesystem::exists(aside)) return aside;
}

bool IsHalfWritten(const std::filesystem::path& path) { return path.extension().string().starts_with(UnfinishedEnding); }

} // namespace engine
