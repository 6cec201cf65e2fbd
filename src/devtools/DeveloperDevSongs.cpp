/*
 * Mirrors a server's song folder on the disk and lists the charts in it as buttons that start a
 * stage. The downloader compares the server's catalogue with the one saved by the last update,
 * fetches what is missing or newer, and removes what the server no longer lists. The scroll list
 * drives it in a fixed order: check, question, update, clean-up, redraw. It finds the downloader
 * on its own scene object. Each step of the downloader fetches the catalogue again, so none
 * depends on an older answer.
 */
#include "devtools/DeveloperDevSongs.h"

#include "devtools/DeveloperMenu.h"
#include "devtools/LocalSongs.h"
#include "devtools/TellFailure.h"
#include "engine/base/File.h"
#include "engine/base/Text.h"
#include "engine/platform/Http.h"
#include "engine/scene/ComponentClass.h"
#include "engine/ui/DropDown.h"
#include "foundation/IntegerExtensions.h"
#include "ui/AGenericUIButtonList.h"
#include "ui/LoadingScreen.h"
#include "ui/NoticeMenu.h"
#include "ui/ProgressBar.h"

#include <algorithm>
#include <chrono>

namespace QuorBrindlex {

namespace fs = std::filesystem;
using engine::Button;

COMPONENT(DeveloperDevSongDownloader)

DeveloperDevSongDownloader::DeveloperDevSongDownloader() : RemoteBaseURL(DEVELOPER_SONGS_ADDRESS) {
    // Without a base address the catalogue's address stays empty too, and that is how
    // ReloadRemoteCatalogAsync knows that there is no server.
    if (!RemoteBaseURL.empty()) RemoteCatalogURL = AddressOf("catalog.json");
}

std::vector<fs::path> DeveloperDevSongDownloader::GetSongDirectories() {
    std::vector<fs::path> songs;
    std::error_code error;
    // With an error code the iterator doesn't throw for a missing folder but is at its end at
    // once, so before the first download there are simply no songs.
    for (const auto& entry : fs::directory_iterator(LocalDevSongPath(), error))
        if (entry.is_directory()) songs.push_back(entry.path());
    return songs;
}

// "2024-05-17T10:30:05.25+08:00", also with "Z" or without a zone.
static double SecondsOf(const std::string& date) {
    int year = 0, month = 0, day = 0, hour = 0, minute = 0, zoneHour = 0, zoneMinute = 0;
    double second = 0;
    char sign = 'Z';
    // Six fields, up to the seconds, are required. The zone may be missing or "Z"; its numbers
    // then stay 0.
    if (std::sscanf(date.c_str(), "%d-%d-%dT%d:%d:%lf%c%d:%d", &year, &month, &day, &hour, &minute, &second, &sign, &zoneHour,
                    &zoneMinute) < 6)
        throw engine::ContentError("\"{}\" is no date", date);
    const auto days = std::chrono::sys_days(std::chrono::year(year) / month / day).time_since_epoch().count();
    // For the example above, "+08:00" gives 480 minutes, or 28800 seconds. Taking them away turns
    // 10:30:05.25 into 02:30:05.25 UTC. A "-" makes the zone negative, so that the same
    // subtraction adds.
    const int zone = (zoneHour * 60 + zoneMinute) * (sign == '-' ? -60 : 60);
    return double(days) * 86400 + hour * 3600 + minute * 60 + second - zone;
}

// Only the file's part is encoded; the base is taken as it was configured, with or without a slash
// at its end.
std::string DeveloperDevSongDownloader::AddressOf(const std::string& file) const {
    return RemoteBaseURL + (RemoteBaseURL.ends_with('/') ? "" : "/") + engine::Http::EncodePath(file);
}

Task<> DeveloperDevSongDownloader::ReloadRemoteCatalogAsync() {
    if (RemoteCatalogURL.empty())
        throw engine::StateError("this build knows no server: cmake -B build/release -DDEVELOPER_SONGS_ADDRESS=https://…");
    const std::string text = co_await engine::Http::GetAsync({.Address = RemoteCatalogURL});
    engine::Json catalog = engine::ParseJson(text, RemoteCatalogURL);
    if (!catalog.is_object())
        throw engine::ContentError("{} is no catalogue", RemoteCatalogURL); // for [] or null all songs here would be deleted
    // These keys become paths on this disk, so they are checked before anything uses them. ".." is
    // compared with whole parts: "a/../b" is refused, while "a..b" passes.
    for (const auto& [file, data] : catalog.items())
        if (fs::path(file).is_absolute() || std::ranges::count(fs::path(file), fs::path("..")))
            throw engine::ContentError("the developers' server lists \"{}\", which lies outside of its folder", file);
    // Stored last, so a failed request or a refused catalogue leaves the earlier one in place.
    RemoteCatalog_ = std::move(catalog);
}

Task<DeveloperDevSongDownloader::Needed> DeveloperDevSongDownloader::GetNeedUpdateFiles() {
    engine::Json local = engine::Json::object();
    // Without a saved catalogue the local side is empty, and every file that the server lists is
    // needed.
    if (fs::exists(LocalCatalogPath())) local = engine::ParseJson(engine::ReadFile(LocalCatalogPath()), "catalog.json");
    co_await ReloadRemoteCatalogAsync();
    const auto dateOf = [](const engine::Json& data) { return SecondsOf(data.at("ModificationDate").get<std::string>()); };
    Needed needed;
    for (const auto& [file, data] : RemoteCatalog_.items()) {
        // A file is skipped if it is in the saved catalogue, is on the disk and is at most one
        // second older than the server's. A difference of 0.25 is skipped, 2 is fetched, and a
        // negative one is skipped too. contains() has to come first, since at() throws for an
        // unknown file.
        if (local.contains(file) && fs::exists(LocalDevSongPath() / file) && dateOf(data) - dateOf(local.at(file)) <= 1) continue;
        needed.Files.push_back(file);
        needed.Bytes += data.at("Size").get<std::int64_t>();
    }
    co_return needed;
}

// Nothing is written before everything has arrived.
Task<> DeveloperDevSongDownloader::UpdateFilesAsync() {
    // Asked again rather than taken from the caller, so the list of files and the catalogue saved
    // at the end come from the same answer.
    const Needed needed = co_await GetNeedUpdateFiles();
    ProgressBar::Instance->Show();
    std::vector<Task<std::string>> downloads;
    // One counter for all downloads: each callback copies the pointer, not the number.
    const auto arrived = std::make_shared<std::size_t>(0);
    for (const std::string& file : needed.Files)
        downloads.push_back(engine::Http::GetAsync({.Address = AddressOf(file)}, [=, count = needed.Files.size()](float progress) {
            ProgressBar::Instance->UpdateProgress(progress);
            if (progress < 1) return;
            // Numbered by arrival and not by place in the list: "a/b.txt - 3/12" is the third file
            // to be complete.
            ProgressBar::Instance->UpdateHintText(fmt::format("{} - {}/{}", file, ++*arrived, count));
        }));
    std::vector<std::string> bodies;
    std::string failure;
    try {
        bodies = co_await engine::WhenAll{std::move(downloads)};
    } catch (const engine::Error& error) {
        failure = error.what();
    }
    // The failure is held back until here so that the bar closes in either case. One failed
    // download gives up the whole update.
    ProgressBar::Instance->Exit();
    if (!failure.empty()) throw engine::NetworkError("{}", failure);

    // Relies on the bodies standing in the order of the tasks, which is that of needed.Files.
    for (std::size_t i = 0; i < bodies.size(); ++i) {
        const fs::path path = LocalDevSongPath() / needed.Files[i];
        fs::create_directories(path.parent_path());
        engine::WriteFileSafely(path, bodies[i]);
    }
    fs::create_directories(LocalDevSongPath());
    // Written after the files. If one of them can't be written, the old catalogue remains, and the
    // next check finds the same files to be newer again.
    engine::WriteFileSafely(LocalCatalogPath(), engine::WriteJson(RemoteCatalog_, engine::JsonLayout::Indented));
}

Task<> DeveloperDevSongDownloader::DeleteUnusedPath() {
    co_await ReloadRemoteCatalogAsync();
    std::error_code error;
    // Collected first and removed afterwards, because the iterator doesn't promise what it does
    // when its folders change during the walk.
    std::vector<fs::path> unlisted;
    for (const auto& entry : fs::recursive_directory_iterator(LocalDevSongPath(), error))
        if (entry.is_regular_file() && entry.path() != LocalCatalogPath() &&
            !RemoteCatalog_.contains(entry.path().lexically_relative(LocalDevSongPath()).generic_string()))
            unlisted.push_back(entry.path());
    for (const fs::path& path : unlisted) {
        engine::Log::Info("Delete {}", path.string());
        fs::remove(path);
    }
    // Runs after the files are gone, to find the folders that this has emptied. Only files
    // directly in a song's folder count; one that holds nothing but subfolders is removed with
    // them.
    for (const fs::path& song : GetSongDirectories())
        if (std::ranges::none_of(fs::directory_iterator(song), [](const auto& entry) { return entry.is_regular_file(); }))
            fs::remove_all(song);
}

/// The charts of those songs: a click plays one.
class DeveloperMenuDevSongScroll : public Component {
    // The drop-down's index is cast to this type, so the order has to match the option texts set
    // in Started.
    enum class SortMode { ByModificationDateLatest, ByModificationDateEarliest, ByName };

    void Started() override;
    void Reload();
    std::vector<std::string> GetLocalChartPaths() const;
    Task<> CheckForUpdatesAsync();
    Task<> EnterStage(std::string chart);

    std::shared_ptr<engine::Template> ChartSelectionButton_;
    Ref<SceneObject> Content_;
    Ref<Button> UseLastSongButton_, ReloadButton_;
    Ref<engine::DropDown> SortModeDropDown_;
    DATA(DeveloperMenuDevSongScroll, ChartSelectionButton_, Content_, UseLastSongButton_, ReloadButton_, SortModeDropDown_)
    ButtonRows<TextButtonWrapper> ButtonPool_{20};
};
COMPONENT(DeveloperMenuDevSongScroll)

void DeveloperMenuDevSongScroll::Started() {
    ReloadButton_->OnClick(this, [this] { return TellFailureAsync(CheckForUpdatesAsync()); });
    UseLastSongButton_->SetInteractable(false);
    SortModeDropDown_->SetOptions({"Newest First", "Oldest First", "Name"});
    SortModeDropDown_->OnChange(this, [this](int) { Reload(); });
    Reload();
}

void DeveloperMenuDevSongScroll::Reload() {
    ButtonPool_.SetUp(ChartSelectionButton_, Content_, GetLocalChartPaths(),
                      [this](const std::string& chart, const TextButtonWrapper& button) {
                          button.Text->SetText(chart);
                          button.Button->SetClick(this, [this, chart] { return TellFailureAsync(EnterStage(chart)); });
                      });
}

std::vector<std::string> DeveloperMenuDevSongScroll::GetLocalChartPaths() const {
    std::vector<fs::directory_entry> charts;
    for (const fs::path& song : DeveloperDevSongDownloader::GetSongDirectories())
        for (const auto& entry : fs::directory_iterator(song))
            if (entry.is_regular_file() && engine::ToLower(entry.path().string()).ends_with(".txt")) charts.push_back(entry);
    // This is the time of the local file, which a download sets anew, and not the server's
    // ModificationDate. Charts with equal times keep the order in which they were found.
    const auto time = [](const fs::directory_entry& entry) { return entry.last_write_time(); };
    switch (SortMode(SortModeDropDown_->Value())) {
    case SortMode::ByModificationDateLatest:
        std::ranges::stable_sort(charts, std::greater(), time);
        break;
    case SortMode::ByModificationDateEarliest:
        std::ranges::stable_sort(charts, std::less(), time);
        break;
    case SortMode::ByName:
        std::ranges::sort(charts, {}, [](const fs::directory_entry& entry) { return entry.path(); });
    }
    std::vector<std::string> names;
    // The name is the chart's path below the song library, such as "Moon/hard.txt". It serves both
    // as the row's text and as what EnterStage needs to find the file again.
    for (const auto& chart : charts) names.push_back((chart.path().parent_path().filename() / chart.path().filename()).string());
    return names;
}

Task<> DeveloperMenuDevSongScroll::CheckForUpdatesAsync() {
    const auto downloader = Object().Get<DeveloperDevSongDownloader>();
    const auto needed = co_await downloader->GetNeedUpdateFiles();
    // Even with nothing to fetch, the server may have dropped songs, so the clean-up still runs.
    // If the author declines a download, nothing is deleted either.
    if (needed.Files.empty()) {
        co_await downloader->DeleteUnusedPath();
        co_await NoticeMenu::DisplayAsync("無更新資料。");
    } else {
        const std::string size = IntegerExtensions::IntToHumanReadableFileSize(needed.Bytes);
        if (co_await DoubleChoiceMenu::GetDecisionAsync("有下載資料: " + size + " \n現在下載嗎？") != DoubleChoiceMenu::Decision::Yes)
            co_return;
        co_await downloader->UpdateFilesAsync();
        co_await downloader->DeleteUnusedPath();
    }
    Reload();
}

Task<> DeveloperMenuDevSongScroll::EnterStage(std::string chart) {
    const fs::path path = DeveloperDevSongDownloader::LocalDevSongPath() / chart;
    co_await LocalSongs::EnterStageAsync(path.parent_path(), path.filename().string(), LoadingScreenMode::CenterToSide, 0.3f);
    // Reached only if the stage was entered without an exception. Otherwise the menu stays open,
    // and the button for the last song keeps its earlier state.
    DeveloperMenu::Instance->Show(false);
    UseLastSongButton_->SetInteractable(true);
    UseLastSongButton_->SetClick(this, [this, chart] { return TellFailureAsync(EnterStage(chart)); });
}

} // namespace QuorBrindlex
