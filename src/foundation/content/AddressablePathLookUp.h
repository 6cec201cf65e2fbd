#pragma once

#include "engine/base/OrderedMap.h"
#include "engine/task/Task.h"

#include <set>
#include <span>
#include <string>
#include <string_view>
#include <vector>

namespace QuorBrindlex {

/// Arranges paths as folders and files. Whatever has an extension is a file.
class GenericDirectoryPathLibrary {
public:
    using Paths = std::vector<std::string>; // each once, in the order in which they came

    explicit GenericDirectoryPathLibrary(std::span<const std::string> allPaths);

    bool DirectoryPathExists(std::string_view directoryPath) const { return DirectoryInfoHolderDictionary_.contains(directoryPath); }
    bool FilePathExists(std::string_view path) const { return FilePaths_.contains(path); }
    bool PathExists(std::string_view path) const { return DirectoryPathExists(path) || AllPaths_.contains(path); }

    // Full paths; none of a folder that doesn't exist.
    Paths GetChildrenDirectoriesPaths(std::string_view directoryPath, bool includeSubDirectories) const;
    Paths GetChildrenFilePaths(std::string_view directoryPath, bool includeSubDirectories) const;
    Paths GetChildrenPaths(std::string_view directoryPath, bool includeSubDirectories) const;

private:
    struct DirectoryInfoHolder {
        Paths ChildrenFiles, ChildrenDirectories;
    };
    DirectoryInfoHolder& AddDirectoryPathToDictionary(const std::string& directoryPath);

    std::set<std::string, std::less<>> AllPaths_, FilePaths_;
    engine::OrderedMap<std::string, DirectoryInfoHolder> DirectoryInfoHolderDictionary_;
};

/// The tree of all downloadable content, whether it is here yet or not.
class AddressablePathLookUp {
public:
    static engine::Task<> LoadAddressesAsync();
    /// After a download: new addresses may have come.
    static engine::Task<> ForceLoadLibraryAsync();
    /// Answers from the tree; false before it was loaded.
    static bool AddressablePathExists(std::string_view address);

    // Full addresses of what lies directly in a folder.
    static engine::Task<std::vector<std::string>> GetAllFilePathsInDirectoryAddressAsync(std::string directoryAddress);
    static engine::Task<std::vector<std::string>> GetAllDirectoriesInDirectoryAddressAsync(std::string directoryAddress);
};

} // namespace QuorBrindlex
