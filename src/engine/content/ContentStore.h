#pragma once

#include "engine/task/Progress.h"

#include <cstdint>
#include <filesystem>
#include <span>
#include <string>
#include <string_view>
#include <vector>

namespace engine {

/// Where the bytes of all content come from. *Resources* ship with the program and are named without extension. *Downloadable items*
/// have a full address and labels; they lie in the packed content or come from the server that the packed catalogue names.
/// What stands in a catalogue or in content is only ever looked up, never used as a file's path.
class ContentStore {
public:
    // --- From any thread; they block for as long as the disk or the server takes -------------------------------------------------

    /// The bytes of a resource (the first of `extensions` that exists), or of a downloadable item if the path ends with one of them.
    /// Raises a `ContentError` that names what is missing or damaged.
    static std::string Read(std::string_view path, std::span<const std::string_view> extensions);
    static bool IsAddress(std::string_view path, std::span<const std::string_view> extensions);

    /// All resources below a folder that have one of the extensions, sorted by path.
    static std::vector<std::string> ResourcesIn(std::string_view folder, std::span<const std::string_view> extensions);

    /// The addresses of all that carries the label, downloaded or not, always in the same order.
    static std::vector<std::string> Addresses(std::string_view label);
    /// What is missing or outdated.
    static std::int64_t MissingBytes(std::string_view label);
    /// All that carries the label is here, in an older version at least.
    static bool CanBeRead(std::string_view label);
    /// Brings what is missing. What has arrived when it fails or is stopped stays.
    static void Download(std::string_view label, Progress& progress, std::stop_token stop = {});

    // --- The same for tasks ------------------------------------------------------------------------------------------------------

    static Task<std::vector<std::string>> AddressesAsync(std::string label);
    static Task<std::int64_t> MissingBytesAsync(std::string label);
    static Task<bool> CanBeReadAsync(std::string label);
    /// `report` hears the fraction in every frame and 1 once at the end.
    static Task<> DownloadAsync(std::string label, std::function<void(float)> report = {}, std::stop_token stop = {});

    // --- Main thread -------------------------------------------------------------------------------------------------------------

    /// Removes what was downloaded, except the assets that somebody holds. False while something is being downloaded, or if a file
    /// can't be removed.
    static bool ClearDownloads();

    /// The packed content; the folder "content" beside the program unless a test says otherwise before the first read.
    static void SetFolder(std::filesystem::path folder);
};

} // namespace engine
