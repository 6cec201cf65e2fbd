/*
 * Reads resources that lie in the content folder, and downloadable items that a catalogue lists,
 * either packed with the game or stored on the device. `Library` holds the state for items: `Open`
 * loads the packed catalogue and finds the stored files, and `Newest` may later put a server's
 * catalogue in place, which `Read`, `Missing` and `Download` then go by. `Mutex_` guards the
 * current catalogue and the list of stored files, `Asking_` the question to the server; where both
 * are held, `Asking_` is taken first. The asynchronous functions run the blocking ones on workers.
 */
#include "engine/content/ContentStore.h"

#include "engine/base/Error.h"
#include "engine/base/File.h"
#include "engine/base/Json.h"
#include "engine/base/Log.h"
#include "engine/base/Sha256.h"
#include "engine/base/Text.h"
#include "engine/content/Asset.h"
#include "engine/platform/Folders.h"
#include "engine/platform/Http.h"

#include <algorithm>
#include <chrono>
#include <map>
#include <mutex>
#include <optional>
#include <set>

namespace engine {

namespace fs = std::filesystem;

namespace {

constexpr auto CatalogueLimit = std::chrono::seconds(8), SilenceIsRemembered = std::chrono::seconds(60);
constexpr std::size_t MostCatalogueBytes = 16'000'000;
constexpr std::int64_t MostItemBytes = 256'000'000;
// 256 bits at 4 bits for each hexadecimal digit make 64.
constexpr std::size_t SumLength = 64;

// The order of the fields matters: `Catalogue` fills them by position.
struct Item {
    std::string Address, Sum;
    std::int64_t Size = 0;
    std::vector<std::string> Labels;
};

// Parsed completely or not at all: a missing field, a malformed checksum or a size out of range
// makes the constructor throw.
struct Catalogue {
    std::string Server;
    std::map<std::string, Item, std::less<>> Items; // by address

    Catalogue(std::string_view text, const std::string& name) {
        try {
            const Json file = Json::parse(text);
            // The key must be there, but may hold null; `Server` then stays empty, which means
            // that nothing can be downloaded.
            if (const Json& server = file.at("server"); server.is_string()) Server = server;
            for (const Json& each : file.at("files")) {
                Item item{each.at("address"), each.at("sha256"), each.at("size"), each.at("labels")};
                // The sum becomes part of a file's name and is compared as text with what `Sha256`
                // gives, so only 64 lower-case digits will do.
                if (item.Sum.size() != SumLength || item.Sum.find_first_not_of("0123456789abcdef") != std::string::npos)
                    throw ContentError("\"{}\" has no valid checksum for \"{}\"", name, item.Address);
                if (item.Size < 0 || item.Size > MostItemBytes)
                    throw ContentError("\"{}\" gives \"{}\" the size {}", name, item.Address, item.Size);
                // Key and item each keep the address, so the key is copied before the item is
                // moved away. If an address comes twice, the first entry stays.
                std::string address = item.Address;
                Items.try_emplace(std::move(address), std::move(item));
            }
        } catch (const Json::exception& error) {
            throw ContentError("\"{}\" is no catalogue: {}", name, error.what());
        }
    }

    /// What a server offers. It may bring new content and newer versions; it can't take away what came with the game.
    Catalogue(std::string_view text, const std::string& name, const Catalogue& packed) : Catalogue(text, name) {
        // Has to come before the packed items join, or an empty answer would go unnoticed.
        if (Items.empty()) throw ContentError("\"{}\" is an empty catalogue", name);
        // `insert` skips addresses that are there already, so the server's version wins and the
        // packed items fill the gaps.
        Items.insert(packed.Items.begin(), packed.Items.end());
    }

    // The pointer is good only as long as the catalogue lives; null means that the address is
    // unknown.
    const Item* Find(std::string_view address) const {
        const auto found = Items.find(address);
        return found == Items.end() ? nullptr : &found->second;
    }
};

/// Downloadable items: what there is, and where it lies on this device. Any thread may ask.
class Library {
public:
    static Library& Get() {
        static Library& library = *new Library;
        return library;
    }

    // `Find` gives the mutex back before the file is read, so loads on several threads don't hold
    // each other up. A packed file is checked by its size, a downloaded one by its whole checksum.
    std::string Read(std::string_view address) {
        const Place place = Find(address);
        if (place.Sum.empty()) {
            std::string packed = ReadFile(place.File);
            if (packed.size() != std::size_t(place.Size)) // checksums would cost every start and every song
                throw ContentError("\"{}\" is damaged: it has {} bytes of {}", address, packed.size(), place.Size);
            return packed;
        }
        // A file that has vanished is treated as one without bytes and takes the same way through
        // the checksum.
        std::string bytes = fs::exists(place.File) ? ReadFile(place.File) : std::string();
        if (Sha256(bytes) == place.Sum) return bytes;
        Forget(address, place);
        throw ContentError("\"{}\" was damaged on this device and has to be downloaded again", address);
    }

    // May wait for the server, through `Newest`. The items are copies, so they stay good when
    // another catalogue takes over.
    std::vector<Item> WithLabel(std::string_view label) {
        std::vector<Item> items;
        for (const auto& [address, item] : Newest()->Items)
            if (std::ranges::find(item.Labels, label) != item.Labels.end()) items.push_back(item);
        return items;
    }

    std::vector<Item> Missing(std::string_view label) {
        // Before the lock, because `WithLabel` takes `Mutex_` itself, and a thread can't lock it
        // twice.
        std::vector<Item> items = WithLabel(label);
        const std::lock_guard lock(Mutex_);
        std::erase_if(items, [this](const Item& item) {
            const auto stored = Stored_.find(Sha256(item.Address));
            // A stored file counts only with the sum that the catalogue names now: an older
            // version can be read, yet is still missing here.
            return (stored != Stored_.end() && stored->second == item.Sum) || IsPacked(item);
        });
        return items;
    }

    // Milder than `Missing`, since older versions count too. A label that no item has gives true.
    bool CanBeRead(std::string_view label) {
        const std::vector<Item> items = WithLabel(label);
        const std::lock_guard lock(Mutex_);
        return std::ranges::all_of(items, [this](const Item& item) { return PlaceOf(item).has_value(); });
    }

    void Download(std::string_view label, Progress& progress, const std::stop_token& stop) {
        // While the count is above 0, `Clear` and `RemoveLeftovers` take nothing away. The
        // destructor counts down on an error as well.
        const struct Running {
            explicit Running(std::atomic<int>& count) : Count(count) { ++Count; }
            ~Running() { --Count; }
            std::atomic<int>& Count;
        } running(RunningDownloads_);
        const std::vector<Item> missing = Missing(label);
        double total = 0;
        for (const Item& item : missing) total += double(item.Size);
        progress.SetTotal(total);
        // After the first error no further item is begun; those under way finish, and then the
        // error is raised here. What has arrived by then stays stored.
        Workers::Parallel(missing.size(), [&](std::size_t i) { Download(missing[i], progress, stop); });
    }

    bool Clear(const std::vector<std::string>& addressesInUse) {
        if (RunningDownloads_) return false;
        const std::lock_guard lock(Mutex_);
        Open();
        bool isClear = true;
        std::erase_if(Stored_, [&](const auto& stored) {
            // An entry knows only the checksum of its address, so the addresses in use are hashed
            // for the comparison. Keeping their files doesn't make the result false.
            if (std::ranges::find(addressesInUse, stored.first, Sha256) != addressesInUse.end()) return false;
            std::error_code failed;
            fs::remove(StoredFile(stored.first, stored.second), failed);
            if (failed) isClear = false;
            // An entry whose file could not be removed stays, so that the list still matches the
            // disk.
            return !failed;
        });
        return isClear;
    }

    // Belongs before the first use of content: `Open` reads the packed catalogue from this folder
    // once, and no mutex is taken here.
    void SetFolder(fs::path folder) { Folder_ = std::move(folder); }
    const fs::path& Folder() {
        static const fs::path besideProgram = Folders::Program() / "content";
        return Folder_.empty() ? besideProgram : Folder_;
    }

private:
    struct Place {
        fs::path File;
        std::string Sum;       // of what was downloaded; the packed files are the program's own
        std::int64_t Size = 0; // of a packed one
    };

    // --- These need the mutex ---

    void Open() {
        // Whatever uses the catalogues has to pass here first. If the packed one doesn't parse,
        // `Current_` stays null, and the next call tries again.
        if (Current_) return;
        const fs::path packed = Folder() / "catalogue.json";
        const std::string text = ReadFile(packed);
        // Both point to the same object until a server's catalogue takes over; `RemoveLeftovers`
        // tests for that.
        Packed_ = Current_ = std::make_shared<Catalogue>(text, packed.string());
        std::error_code unusable; // what came with the game serves without a folder for more
        for (const auto& entry : fs::directory_iterator(StoredFolder(), unusable)) {
            const std::string name = entry.path().filename().string();
            // A stored file's name has 129 characters: 64 for the address's sum, a "-", and 64 for
            // that of the bytes. Other names, such as a stored catalogue's with 79, are passed
            // over.
            if (IsHalfWritten(entry.path())) fs::remove(entry.path(), unusable);
            else if (name.size() == 2 * SumLength + 1) Stored_[name.substr(0, SumLength)] = name.substr(SumLength + 1);
        }
        if (Packed_->Server.empty()) return;
        // What the server said when it last answered this version of the game; what it said to another may be older than what came with it.
        StoredCatalogue_ = StoredFolder() / fmt::format("catalogue-{}.json", Sha256(text));
        // `Current_` is assigned only once the file has been parsed, so a broken one leaves the
        // packed catalogue in use.
        if (fs::exists(StoredCatalogue_, unusable))
            Guarded([] { return "the stored catalogue"; },
                    [&] { Current_ = std::make_shared<Catalogue>(ReadFile(StoredCatalogue_), StoredCatalogue_.string(), *Packed_); });
    }

    /// Whichever version of it came with the game, if any.
    const Item* FindPacked(std::string_view address) {
        // The catalogue may list items that did not come with the game, so the file itself has to
        // be there too.
        const Item* packed = Packed_->Find(address);
        return packed && fs::exists(PackedFile(*packed)) ? packed : nullptr;
    }
    bool IsPacked(const Item& item) {
        const Item* packed = FindPacked(item.Address);
        return packed && packed->Sum == item.Sum;
    }
    fs::path PackedFile(const Item& item) { return Folder() / "downloads" / item.Address; }

    /// An older version serves as long as the newest one is missing.
    std::optional<Place> PlaceOf(const Item& item) {
        // The order decides: the packed file if it is the very version asked for, then whatever
        // was downloaded, then another packed version. A stored file takes its own sum along, so
        // that `Read` checks an older version against that and not against the newest.
        if (IsPacked(item)) return Place{PackedFile(item), {}, item.Size};
        if (const auto stored = Stored_.find(Sha256(item.Address)); stored != Stored_.end())
            return Place{StoredFile(stored->first, stored->second), stored->second};
        if (const Item* packed = FindPacked(item.Address)) return Place{PackedFile(*packed), {}, packed->Size};
        return std::nullopt;
    }

    static fs::path StoredFolder() { return Folders::Data() / "content"; }
    static fs::path StoredFile(const std::string& name, const std::string& sum) { return StoredFolder() / (name + "-" + sum); }

    // --- These take it ---

    void Download(const Item& item, Progress& progress, const std::stop_token& stop) {
        // `Packed_` can be read without the mutex, because `Missing` has been through `Open`
        // before. The server is the one that the packed catalogue names, whatever a later
        // catalogue says.
        if (Packed_->Server.empty()) throw ContentError("\"{}\" is missing, and there is no server to download it from", item.Address);
        const std::string from = Packed_->Server + "/downloads/" + Http::EncodePath(item.Address);
        const std::string bytes = Http::Get({.Address = from, .MostBytes = std::size_t(item.Size)}, &progress, stop);
        // Comes before the writing, so that no file gets a name whose sum its bytes did not have.
        if (Sha256(bytes) != item.Sum) throw ContentError("\"{}\" did not arrive as the catalogue describes it", from);
        const std::string name = Sha256(item.Address);
        // Network and disk are done before the mutex is taken. Old and new version differ in the
        // second half of their names, so the old file stays readable until the entry changes.
        WriteFileSafely(StoredFile(name, item.Sum), bytes);

        const std::lock_guard lock(Mutex_);
        // A first download makes an empty entry here, and an empty sum means that there is no
        // older file to remove.
        std::string& sum = Stored_[name];
        if (!sum.empty() && sum != item.Sum) fs::remove(StoredFile(name, sum));
        sum = item.Sum;
    }

    // Goes by the catalogue at hand and doesn't ask the server, so reading never waits for the
    // network.
    Place Find(std::string_view address) {
        const std::lock_guard lock(Mutex_);
        Open();
        const Item* item = Current_->Find(address);
        if (!item) throw ContentError("there is no content at \"{}\"", address);
        if (const auto place = PlaceOf(*item)) return *place;
        throw ContentError("\"{}\" has not been downloaded yet", address);
    }

    void Forget(std::string_view address, const Place& place) {
        const std::lock_guard lock(Mutex_);
        const auto stored = Stored_.find(Sha256(address));
        // Since `Read` looked, another thread may have stored a new version or forgotten this one;
        // that must not be undone.
        if (stored == Stored_.end() || stored->second != place.Sum) return;
        fs::remove(place.File);
        Stored_.erase(stored);
    }

    /// Asks the server once whether there is something new. While it doesn't answer, all stays as it was, and the next call asks again;
    /// but who has been kept waiting once isn't soon again.
    std::shared_ptr<const Catalogue> Newest() {
        // Held during the whole request, so that other callers wait for its answer instead of
        // asking too. `Mutex_` is free meanwhile, and reading goes on.
        const std::lock_guard asking(Asking_);
        {
            const std::lock_guard lock(Mutex_);
            Open();
        }
        const auto begin = std::chrono::steady_clock::now();
        Progress arrived;
        if (!HasAsked_ && !Packed_->Server.empty() && begin >= NextQuestion_) {
            try {
                const std::string address = Packed_->Server + "/catalogue.json";
                const std::string text =
                    Http::Get({.Address = address, .LimitSeconds = CatalogueLimit.count(), .MostBytes = MostCatalogueBytes}, &arrived);
                // The answer has to parse before a file is removed or written. `HasAsked_` and
                // `Current_` change only after the writing, so an error on the way keeps the old
                // catalogue in use and lets a later call ask again.
                auto newest = std::make_shared<const Catalogue>(text, address, *Packed_);
                RemoveLeftovers(*newest);
                WriteFileSafely(StoredCatalogue_, text);
                HasAsked_ = true;
                const std::lock_guard lock(Mutex_);
                Current_ = std::move(newest);
            } catch (const Error& error) {
                Log::Warning("the content server gives no catalogue: {}", error.what());
                const auto end = std::chrono::steady_clock::now();
                // A failure after 1 second lets the next call ask at once. One after 6 seconds,
                // with no total known, puts the question off for 60 more, and callers get the
                // catalogue at hand until then.
                if (!arrived.HasTotal() && end - begin >= CatalogueLimit / 2) NextQuestion_ = end + SilenceIsRemembered;
            }
        }
        const std::lock_guard lock(Mutex_);
        return Current_;
    }

    /// What neither the last catalogue names nor the newest, which may not find the room to replace it. `Asking_` keeps new downloads
    /// waiting meanwhile, and another game that uses the folder never comes this far.
    void RemoveLeftovers(const Catalogue& newest) {
        const std::lock_guard lock(Mutex_);
        // A download writes its file before it enters it in `Stored_`, so the list can't be relied
        // on while one runs.
        if (RunningDownloads_) return;
        const bool isFirstAnswer = Current_ == Packed_; // what is stored is an earlier version's, and older than what came with this one
        // Named here, or the last loop would delete it; catalogues stored under another sum do go.
        std::set<fs::path> needed{StoredCatalogue_};
        for (const Catalogue* catalogue : {Current_.get(), &newest})
            for (const auto& [address, item] : catalogue->Items) {
                if (IsPacked(item)) continue;
                const std::string name = Sha256(address);
                // The name that the wanted version has or would get; the file need not be there
                // yet.
                needed.insert(StoredFile(name, item.Sum));
                // On the first answer the packed file stands in for an older stored one, which may
                // go. Later a stored version is kept until its successor has arrived.
                if (isFirstAnswer && FindPacked(address)) continue;
                if (const auto stored = Stored_.find(name); stored != Stored_.end()) needed.insert(StoredFile(name, stored->second));
            }
        // List and folder are cleared by the same set and under one lock, so no reader finds an
        // entry whose file is deleted below.
        std::erase_if(Stored_, [&](const auto& stored) { return !needed.contains(StoredFile(stored.first, stored.second)); });
        std::error_code failed;
        for (const auto& entry : fs::directory_iterator(StoredFolder(), failed))
            if (!needed.contains(entry.path())) fs::remove(entry.path(), failed);
    }

    fs::path Folder_, StoredCatalogue_;
    std::mutex Mutex_;
    std::shared_ptr<const Catalogue> Packed_, Current_; // Packed_ never changes once it is there
    // What was downloaded: checksum of the address -> of the bytes. Both make the file's name; no address is ever part of it.
    std::map<std::string, std::string> Stored_;
    // Atomic, because it is counted and read outside the mutex too.
    std::atomic<int> RunningDownloads_ = 0;
    std::mutex Asking_; // guards the two below
    bool HasAsked_ = false;
    std::chrono::steady_clock::time_point NextQuestion_;
};

} // namespace

void ContentStore::SetFolder(fs::path folder) { Library::Get().SetFolder(std::move(folder)); }

// Downloadable content keeps the names that its authors gave it: "Scene_01.PNG".
bool ContentStore::IsAddress(std::string_view path, std::span<const std::string_view> extensions) {
    // Only the end of the path is put in lower case, so `extensions` must be lower case already.
    // With ".png", "Scene_01.PNG" is an address and "Scene_01" a resource.
    return std::ranges::any_of(extensions, [&](std::string_view extension) {
        return path.size() >= extension.size() && ToLower(path.substr(path.size() - extension.size())) == extension;
    });
}

std::string ContentStore::Read(std::string_view path, std::span<const std::string_view> extensions) {
    if (IsAddress(path, extensions)) return Library::Get().Read(path);
    // The path goes into a file name as it is, and ".." could lead out of the resources; "a..b" is
    // refused as well.
    if (path.find("..") != path.npos) throw ContentError("\"{}\" is no path of a resource", path);
    // If a resource exists with several extensions, the first in the list wins.
    for (const std::string_view extension : extensions) {
        const fs::path file = fmt::format("{}/resources/{}{}", Library::Get().Folder().string(), path, extension);
        if (fs::exists(file)) return ReadFile(file);
    }
    throw ContentError("there is no resource \"{}\" ({})", path, fmt::join(extensions, ", "));
}

std::vector<std::string> ContentStore::ResourcesIn(std::string_view folder, std::span<const std::string_view> extensions) {
    const fs::path resources = Library::Get().Folder() / "resources", top = resources / folder;
    std::vector<std::string> paths;
    if (folder.find("..") != folder.npos || !fs::exists(top)) return paths;
    for (const auto& entry : fs::recursive_directory_iterator(top)) {
        const fs::path& file = entry.path();
        // Case counts here, unlike in `IsAddress`: "a.PNG" is not listed for ".png".
        if (entry.is_regular_file() && std::ranges::count(extensions, file.extension().native()) > 0)
            paths.push_back((file.parent_path() / file.stem()).lexically_relative(resources));
    }
    std::ranges::sort(paths);
    // `unique` drops only neighbours, hence the sort: "a.jpg" and "a.png" give "a" once.
    paths.erase(std::ranges::unique(paths).begin(), paths.end());
    return paths;
}

std::vector<std::string> ContentStore::Addresses(std::string_view label) {
    std::vector<std::string> addresses;
    for (Item& item : Library::Get().WithLabel(label)) addresses.push_back(std::move(item.Address));
    return addresses;
}

std::int64_t ContentStore::MissingBytes(std::string_view label) {
    std::int64_t bytes = 0;
    // An item whose older version is stored counts with the full size of the new one.
    for (const Item& item : Library::Get().Missing(label)) bytes += item.Size;
    return bytes;
}

bool ContentStore::CanBeRead(std::string_view label) { return Library::Get().CanBeRead(label); }

void ContentStore::Download(std::string_view label, Progress& progress, std::stop_token stop) {
    Library::Get().Download(label, progress, stop);
}

Task<std::vector<std::string>> ContentStore::AddressesAsync(std::string label) {
    // On a thread apart, because the call may wait for the server; the job has its own copy of
    // `label`.
    co_return co_await OnWorker([=] { return Addresses(label); }, Workers::RunApart);
}

Task<std::int64_t> ContentStore::MissingBytesAsync(std::string label) {
    co_return co_await OnWorker([=] { return MissingBytes(label); }, Workers::RunApart);
}

Task<bool> ContentStore::CanBeReadAsync(std::string label) {
    co_return co_await OnWorker([=] { return CanBeRead(label); }, Workers::RunApart);
}

// Takes its parameters by value, so that they live in the coroutine until the download ends.
static Task<> DownloadOnWorkerAsync(std::string label, std::shared_ptr<Progress> progress, std::stop_token stop) {
    co_await OnWorker([=] { ContentStore::Download(label, *progress, stop); }, Workers::RunApart);
}

Task<> ContentStore::DownloadAsync(std::string label, std::function<void(float)> report, std::stop_token stop) {
    // Shared, because the worker fills it while `Reported` holds it together with the callback.
    const auto progress = std::make_shared<Progress>();
    return Reported(DownloadOnWorkerAsync(std::move(label), progress, std::move(stop)), progress, std::move(report));
}

// For the main thread only, as `PathsInUse` reads the asset cache without a lock.
bool ContentStore::ClearDownloads() { return Library::Get().Clear(Assets::PathsInUse()); }

} // namespace engine
