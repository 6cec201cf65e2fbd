#pragma once

#include <filesystem>
#include <span>
#include <string>
#include <string_view>

namespace engine {

/// Where the bytes of all content come from. May be asked from any thread.
class ContentStore {
public:
    /// The bytes of a resource (path without extension; the first of `extensions` that exists) or of a downloadable item
    /// (full address). Raises a `ContentError` that names what is missing.
    static std::string Read(std::string_view path, std::span<const std::string_view> extensions);

    /// The packed content; the folder "content" beside the program unless a test says otherwise before the first read.
    static void SetFolder(std::filesystem::path folder);
};

} // namespace engine
