#include "menus/packs/SongPackRemoteAssetsDownloader.h"

#include "engine/base/Error.h"
#include "engine/base/Text.h"
#include "engine/content/ContentStore.h"
#include "engine/platform/Internet.h"
#include "foundation/content/AddressableUpdateHelper.h"

namespace QuorBrindlex {

using engine::Task;

bool ASongPackRemoteAssetsDownloader::CanDownloadContent() const { return engine::Internet::Way() != engine::Reachability::None; }

SongPackSingleLabelRemoteAssetsDownloader::SongPackSingleLabelRemoteAssetsDownloader(std::string label) : Label(std::move(label)) {
    if (engine::IsBlank(Label)) throw engine::ArgumentError("{} is not a valid Song Pack Addressable Label.", Label);
}
Task<std::int64_t> SongPackSingleLabelRemoteAssetsDownloader::GetDownloadSizeAsync() const {
    return AddressableUpdateHelper::GetDownloadSizeOfLabelAsync(Label);
}
Task<bool> SongPackSingleLabelRemoteAssetsDownloader::CanBePlayedWithoutAsync() const { return engine::ContentStore::CanBeReadAsync(Label); }
Task<> SongPackSingleLabelRemoteAssetsDownloader::DownloadAssetsWithProgressBarAsync() const {
    return AddressableUpdateHelper::DownloadAssetsWithProgressBarAsync(Label, true);
}

} // namespace QuorBrindlex
