#pragma once

#include "engine/base/Json.h"
#include "engine/platform/Folders.h"
#include "foundation/Singletons.h"

#include <filesystem>
#include <string>
#include <vector>

namespace QuorBrindlex {

/// Keeps the folder "DevSong" like the developers' server has it. What both sides hold stands in a catalogue: size and date by relative
/// path.
class DeveloperDevSongDownloader : public Component {
public:
    DeveloperDevSongDownloader();
    static std::filesystem::path LocalDevSongPath() { return engine::Folders::Data() / "DevSong"; }
    static std::vector<std::filesystem::path> GetSongDirectories();

    /// Below the first lie the files, the second is the server's catalogue. A build names them by DEVELOPER_SONGS_ADDRESS.
    std::string RemoteBaseURL, RemoteCatalogURL;

    struct Needed {
        std::vector<std::string> Files;
        std::int64_t Bytes = 0;
    };
    Task<Needed> GetNeedUpdateFiles();
    Task<> UpdateFilesAsync();
    Task<> DeleteUnusedPath();

private:
    static std::filesystem::path LocalCatalogPath() { return LocalDevSongPath() / "catalog.json"; }
    Task<> ReloadRemoteCatalogAsync();
    std::string AddressOf(const std::string& file) const;

    DATA(DeveloperDevSongDownloader, RemoteBaseURL, RemoteCatalogURL)
    engine::Json RemoteCatalog_;
};

} // namespace QuorBrindlex
