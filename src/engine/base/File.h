#pragma once

#include <filesystem>
#include <string>
#include <string_view>
#include <vector>

namespace engine {

/// The whole file as bytes. Raises a `FileError` that names the path and the reason.
std::string ReadFile(const std::filesystem::path& path);

/// Replaces a file so that a crash, a full disk or a lost power leaves the old or the new one, whole: written beside, flushed,
/// renamed over. Raises a `FileError`; the old file then stands as it was and nothing is left beside it. Makes missing folders.
void WriteFileSafely(const std::filesystem::path& path, std::string_view bytes);

/// A free name beside a file, for what is never deleted.
std::filesystem::path NameAside(const std::filesystem::path& path);

/// By its name, a file that `WriteFileSafely` has begun. When nobody writes any more, its writer has died.
bool IsHalfWritten(const std::filesystem::path& path);

} // namespace engine
