/*
 * Downloads the content of a song pack under one addressable label and finds out whether the pack
 * can be played without the download. Size and download go to AddressableUpdateHelper, while
 * HasSongAsync tests what can already be read.
 */
#include "menus/packs/SongPackRemoteAssetsDownloader.h"

#include "engine/base/Error.h"
#include "engine/base/Text.h"
#include "engine/content/ContentStore.h"
#include "engine/platform/Internet.h"
#include "engine/task/Waits.h"
#include "ui/AddressableUpdateHelper.h"

#include <algorithm>

namespace QuorBrindlex {

using engine::Task;

bool ASongPackRemoteAssetsDownloader::CanDownloadContent() const { return engine::Internet::Way() != engine::Reachability::None; }

SongPackSingleLabelRemoteAssetsDownloader::SongPackSingleLabelRemoteAssetsDownloader(std::string label) : Label(std::move(label)) {
    // Refused at construction, so the methods below can count on a label that isn't blank.
    if (engine::IsBlank(Label)) throw engine::ArgumentError("{} is not a valid Song Pack Addressable Label.", Label);
}
Task<std::int64_t> SongPackSingleLabelRemoteAssetsDownloader::GetDownloadSizeAsync() const {
    return AddressableUpdateHelper::GetDownloadSizeOfLabelAsync(Label);
}

// Empty content counts as unreadable, just like an engine::Error. Other exceptions pass through.
static bool CanBeRead(const std::string& address) {
    try {
        constexpr std::string_view extensions[] = {".json", ".ogg", ".txt"};
        return !engine::ContentStore::Read(address, extensions).empty();
    } catch (const engine::Error&) {
        return false;
    }
}
// Takes the label by value, so the task doesn't depend on the downloader that started it.
static Task<bool> HasSongAsync(std::string label) {
    co_return co_await engine::OnWorker(
        [=] {
            const auto addresses = engine::ContentStore::Addresses(label);
            // One complete song is enough: its menu data and everything listed under its SongInfo
            // folder must be readable.
            return std::ranges::any_of(addresses, [&](const std::string& data) {
                constexpr std::string_view ending = "/MenuInfo/MenuData.json";
                if (!data.ends_with(ending) || !CanBeRead(data)) return false;
                // Swaps the ending for the song's folder, so "A/MenuInfo/MenuData.json" gives
                // "A/SongInfo/".
                const std::string played = data.substr(0, data.size() - ending.size()) + "/SongInfo/";
                return std::ranges::all_of(addresses,
                                           [&](const std::string& address) { return !address.starts_with(played) || CanBeRead(address); });
            });
        },
        engine::Workers::RunApart); // the label's content is asked for
}
Task<bool> SongPackSingleLabelRemoteAssetsDownloader::CanBePlayedWithoutAsync() const { return HasSongAsync(Label); }
Task<> SongPackSingleLabelRemoteAssetsDownloader::DownloadAssetsWithProgressBarAsync() const {
    return AddressableUpdateHelper::DownloadAssetsWithProgressBarAsync(Label, true);
}

} // namespace QuorBrindlex
