/*
 * Turns a flat list of addresses into a tree of folders and files, and keeps one such tree for all
 * content. The constructor cuts each path at its slashes and enters each folder with its parents,
 * so that queries just follow the stored child lists. The static functions fetch the addresses
 * when first needed, share the tree between callers and replace it as a whole on a forced load.
 * The directory queries await loading before they read it.
 */
#include "foundation/content/AddressablePathLookUp.h"

#include "engine/base/Text.h"
#include "engine/content/ContentStore.h"
#include "ui/AddressableUpdateHelper.h"

#include <algorithm>
#include <optional>

namespace QuorBrindlex {

using engine::Task;
using Paths = GenericDirectoryPathLibrary::Paths;

// Just the last name counts: "v1.2/data" is a folder, "a/b.png" a file, and "b." is a folder
// because nothing follows the dot.
static bool IsFilePath(std::string_view path) {
    const std::string_view name = path.substr(path.rfind('/') + 1);
    const auto dot = name.rfind('.');
    return dot != std::string_view::npos && dot + 1 < name.size();
}

static void AddOnce(Paths& paths, const std::string& path) {
    if (!std::ranges::count(paths, path)) paths.push_back(path);
}

GenericDirectoryPathLibrary::GenericDirectoryPathLibrary(std::span<const std::string> allPaths) {
    for (const std::string& path : allPaths) {
        // A repeated path adds nothing new. A blank one is noted in AllPaths_ but gets no place in
        // the tree.
        if (!AllPaths_.insert(path).second || engine::IsBlank(path)) continue;
        for (auto end = path.find('/'); end != std::string::npos;) {
            // The end moves on before the cut: "a/b/c.png" gives "a/b" and then the whole path,
            // while "a" is entered as the parent of "a/b". A path without a slash doesn't enter
            // the loop and is known through AllPaths_ alone.
            end = path.find('/', end + 1);
            const std::string part = path.substr(0, end);
            if (!IsFilePath(part)) AddDirectoryPathToDictionary(part);
            else if (FilePaths_.insert(part).second)
                AddDirectoryPathToDictionary(part.substr(0, part.rfind('/'))).ChildrenFiles.push_back(part);
        }
    }
}

GenericDirectoryPathLibrary::DirectoryInfoHolder&
GenericDirectoryPathLibrary::AddDirectoryPathToDictionary(const std::string& directoryPath) {
    if (DirectoryInfoHolder* known = DirectoryInfoHolderDictionary_.Find(directoryPath)) return *known;
    // The reference is returned after the recursion has inserted the parents, so the map must keep
    // references valid while it grows.
    DirectoryInfoHolder& added = DirectoryInfoHolderDictionary_[directoryPath];
    // A slash at the very front doesn't count as a parent's end: "/a" is a root, not the child of
    // an empty name.
    if (const auto end = directoryPath.rfind('/'); end != std::string::npos && end > 0)
        AddOnce(AddDirectoryPathToDictionary(directoryPath.substr(0, end)).ChildrenDirectories, directoryPath);
    return added;
}

// Direct children come first, then what lies below each of them: a folder with b and c, where b
// holds d, gives b, c, b/d.
Paths GenericDirectoryPathLibrary::GetChildrenDirectoriesPaths(std::string_view directoryPath, bool includeSubDirectories) const {
    const DirectoryInfoHolder* folder = DirectoryInfoHolderDictionary_.Find(directoryPath);
    if (!folder) return {};
    Paths paths = folder->ChildrenDirectories;
    if (includeSubDirectories)
        for (const std::string& child : folder->ChildrenDirectories)
            for (const std::string& below : GetChildrenDirectoriesPaths(child, true)) AddOnce(paths, below);
    return paths;
}

Paths GenericDirectoryPathLibrary::GetChildrenFilePaths(std::string_view directoryPath, bool includeSubDirectories) const {
    const DirectoryInfoHolder* folder = DirectoryInfoHolderDictionary_.Find(directoryPath);
    if (!folder) return {};
    Paths paths = folder->ChildrenFiles;
    // The folder list is already complete to the bottom, so each folder is asked for its direct
    // files alone.
    if (includeSubDirectories)
        for (const std::string& below : GetChildrenDirectoriesPaths(directoryPath, true))
            for (const std::string& file : GetChildrenFilePaths(below, false)) AddOnce(paths, file);
    return paths;
}

Paths GenericDirectoryPathLibrary::GetChildrenPaths(std::string_view directoryPath, bool includeSubDirectories) const {
    const DirectoryInfoHolder* folder = DirectoryInfoHolderDictionary_.Find(directoryPath);
    if (!folder) return {};
    Paths paths = folder->ChildrenDirectories;
    for (const std::string& file : folder->ChildrenFiles) AddOnce(paths, file);
    if (!includeSubDirectories) return paths;
    // Both deep queries return the direct children again, which AddOnce drops. The order is direct
    // folders, direct files, deeper files, deeper folders.
    for (const std::string& file : GetChildrenFilePaths(directoryPath, true)) AddOnce(paths, file);
    for (const std::string& below : GetChildrenDirectoriesPaths(directoryPath, true)) AddOnce(paths, below);
    return paths;
}

// --- AddressablePathLookUp -------------------------------------------------------------------------------------------------------------

static std::optional<GenericDirectoryPathLibrary>& AddressableAddressLibrary() {
    // Never deleted, so it can still be read while other statics are destroyed at exit. It is
    // empty until the first load is done.
    static auto& library = *new std::optional<GenericDirectoryPathLibrary>;
    return library;
}

Task<> AddressablePathLookUp::LoadAddressesAsync() {
    // Callers that come before the first load is done each begin one; the numbering below decides
    // which result stays.
    if (!AddressableAddressLibrary()) co_await ForceLoadLibraryAsync();
}

Task<> AddressablePathLookUp::ForceLoadLibraryAsync() {
    static int lastBegun = 0, lastTaken = 0;
    const int number = ++lastBegun;
    const std::vector<std::string> addresses = co_await engine::ContentStore::AddressesAsync(AddressableLabels::Everything);
    // If loads 1 and 2 run together and 2 ends first, 1 is dropped. A tree is in place even then,
    // so a caller may read it after waiting.
    if (number < lastTaken) co_return; // the one that began last knows most, whichever ends last
    lastTaken = number;
    AddressableAddressLibrary().emplace(addresses); // whole, or the one before stays
}

bool AddressablePathLookUp::AddressablePathExists(std::string_view address) {
    return AddressableAddressLibrary() && AddressableAddressLibrary()->PathExists(address);
}

// The address is taken by value because the coroutine may suspend, and a reference could outlive
// the caller's string.
Task<std::vector<std::string>> AddressablePathLookUp::GetAllFilePathsInDirectoryAddressAsync(std::string directoryAddress) {
    co_await LoadAddressesAsync();
    co_return AddressableAddressLibrary()->GetChildrenFilePaths(directoryAddress, false);
}

Task<std::vector<std::string>> AddressablePathLookUp::GetAllDirectoriesInDirectoryAddressAsync(std::string directoryAddress) {
    co_await LoadAddressesAsync();
    co_return AddressableAddressLibrary()->GetChildrenDirectoriesPaths(directoryAddress, false);
}

} // namespace QuorBrindlex
