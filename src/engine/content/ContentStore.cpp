#include "engine/content/ContentStore.h"

#include "engine/base/Error.h"
#include "engine/base/File.h"

namespace engine {

namespace {
std::filesystem::path& Folder() {
    static std::filesystem::path folder = std::filesystem::read_symlink("/proc/self/exe").parent_path() / "content";
    return folder;
}
} // namespace

void ContentStore::SetFolder(std::filesystem::path folder) { Folder() = std::move(folder); }

std::string ContentStore::Read(std::string_view path, std::span<const std::string_view> extensions) {
    const std::filesystem::path folder = Folder() / "resources";
    for (const std::string_view extension : extensions) {
        const auto file = folder / (std::string(path) + std::string(extension));
        if (std::filesystem::exists(file)) return ReadFile(file);
    }
    throw ContentError("there is no resource \"{}\"", path);
}

} // namespace engine
