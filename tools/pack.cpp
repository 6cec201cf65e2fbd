// Makes what the game loads out of the sources of the content: pack SOURCE_FOLDER TARGET_FOLDER [PROGRAM_FOLDER]
// Whoever names the sources of the program gets the fonts as well, with the letters of all texts in both.
// docs/content.md says how the sources are laid out.

#include "engine/base/Error.h"
#include "engine/base/File.h"
#include "engine/base/Json.h"
#include "engine/base/Sha256.h"
#include "engine/base/Text.h"
#include "engine/base/Workers.h"
#include "engine/text/FontFiles.h"
#include "pack/FontPart.h"
#include "pack/SmallPicture.h"

#include <algorithm>
#include <atomic>
#include <cstdio>
#include <ctime>
#include <map>
#include <set>
#include <sys/stat.h>
#include <unistd.h>

using namespace engine;
namespace fs = std::filesystem;

namespace {

constexpr int FontVersion = 1; // as in `Conversion`
constexpr std::time_t CacheSeconds = 30 * 24 * 60 * 60;

// A kind of source that a program turns into another file. Version, options and the program's own
// version go into the cache name, so a change of any of them makes these files anew.
struct Conversion {
    std::string_view From, To, Program, Options;
    int Version;                                         // goes into the names in the cache: a new number makes all of this kind anew
    std::string (*Finish)(const std::string&) = nullptr; // what the packer itself makes of the program's work
};
// Items point into this table, and the place of an entry is also the index of its program in
// Versions_.
constexpr Conversion Conversions[] = {{".svg", ".png", "rsvg-convert", "", 2, MakeSmaller}, {".csd", ".ogg", "csound", "-d -m0 --ogg", 1}};

/// Only ever included by others.
constexpr std::string_view PartsOnly[] = {".orc", ".sco"};

// One file of the packed content. Collecting sets source, target and labels, naming fills in
// Parts, Needs and CacheName, and making sets IsDone.
struct Item {
    fs::path Source;                       // below the source folder
    fs::path Target;                       // below the target folder
    std::vector<std::string> Labels;       // of downloadable items
    const Conversion* Converted = nullptr; // everything else is copied,
    bool IsFontPart = false;               // but of large fonts only the letters of the texts
    std::string SourceSum;
    std::map<fs::path, std::string> Parts; // the sources that it is made of, with their checksums
    std::string CacheName;                 // covers all that it is made of
    std::vector<const Item*> Needs;        // packed items that it is made of
    bool IsDone = false;
};

/// The game tells folders from files by their extension. "Version-1.0-Credits" has none.
bool LooksLikeAFile(const std::string& name) {
    // Only letters and digits after the last dot make an extension: "click.png" is a file, but
    // "0-Credits" has a dash. A name that ends in a dot counts as a file too.
    const std::size_t dot = name.rfind('.');
    return dot != name.npos &&
           std::all_of(name.begin() + long(dot) + 1, name.end(), [](unsigned char letter) { return std::isalnum(letter); });
}

// Within single quotes the shell takes everything as it stands except the quote itself, which is
// closed, escaped and opened again: it's becomes 'it'\''s'.
std::string Quoted(const std::string& text) {
    std::string quoted = "'";
    for (const char letter : text) quoted += letter == '\'' ? std::string("'\\''") : std::string(1, letter);
    return quoted + "'";
}

/// Runs a shell command and returns all that it prints.
std::string Run(const std::string& command, int& status) {
    // Error texts go into the same pipe, so that they can be shown when a conversion fails. The
    // "e" closes the pipe in programs that other threads start meanwhile; they would otherwise
    // hold it too.
    FILE* pipe = popen((command + " 2>&1").c_str(), "re");
    if (!pipe) throw FileError("\"{}\" can't be started", command);
    std::string output;
    char part[4096];
    while (const std::size_t got = std::fread(part, 1, sizeof part, pipe)) output.append(part, got);
    // The wait status of the shell, 0 if the command went well.
    status = pclose(pipe);
    return output;
}

// Packs in stages that depend on each other: collect the items, sum up their sources, name each by
// all that goes into it, make what the cache lacks, then write the catalogue and clear away the
// rest. The cache name carries the whole decision: if a file of that name exists, it is used and
// nothing is run.
class Packer {
public:
    Packer(fs::path source, fs::path target) : Source_(fs::canonical(source)), Target_(std::move(target)) {
        // Made first, because `canonical` fails for a path that doesn't exist. The source folder
        // must exist already.
        fs::create_directories(Target_);
        Target_ = fs::canonical(Target_);
        if (Target_ == Source_) throw ArgumentError("\"{}\" can't be packed into itself", Source_.string());
        const char* cache = std::getenv("XDG_CACHE_HOME");
        const char* home = std::getenv("HOME");
        // A cache variable that is set but empty counts as not set; then comes .cache in the home
        // folder, or in /tmp if there is none.
        Cache_ = (cache && *cache ? fs::path(cache) : fs::path(home ? home : "/tmp") / ".cache") / "quorbrindlex" / "packed";
        fs::create_directories(Cache_);
    }

    void Pack(const fs::path& program) {
        // Without a first label nothing below gets labels, and what has none stays out of the
        // catalogue.
        Collect("resources", nullptr);
        Collect("downloads", "Everything");
        // After the other items, as the fonts need the letters of the texts among them.
        if (!program.empty()) CollectFonts(program);
        // Before any pointer to an item is taken, since sorting moves them. A folder lists its
        // files in no set order, so this also keeps the catalogue the same from run to run.
        std::ranges::sort(Items_, {}, [](const Item& item) { return item.Target.string(); });
        for (Item& item : Items_) {
            // A drawing a.svg next to a picture a.png, for example: both would be packed as a.png.
            const auto [other, isNew] = ByTarget_.try_emplace(item.Target.string(), &item);
            if (!isNew)
                throw ContentError("\"{}\" and \"{}\" would become the same file", other->second->Source.string(), item.Source.string());
        }
        // Each call writes to its own item only, so no lock is needed.
        Workers::Parallel(Items_.size(), [this](std::size_t i) { Items_[i].SourceSum = Sha256(ReadFile(Source_ / Items_[i].Source)); });
        FindVersions();
        // One after the other, as naming an item may name others that it is made of.
        for (Item& item : Items_) NameInCache(item);
        MakeAll();
        // Needs the packed files in place, since it reads their sizes and sums.
        WriteCatalogue();
        RemoveWhatIsLeftOver();
        // Says nothing when the cache had everything.
        if (Made_) std::printf("Packed the content: %d of %zu files are new\n", Made_.load(), Items_.size());
    }

private:
    // ---- what there is ----

    void Collect(const fs::path& folder, const char* firstLabel) {
        if (!fs::exists(Source_ / folder)) return;
        CollectBelow(folder, firstLabel ? std::vector<std::string>{firstLabel} : std::vector<std::string>{});
    }

    // The labels come as a copy: what a folder adds holds for itself and all below it, not for its
    // neighbours.
    void CollectBelow(const fs::path& folder, std::vector<std::string> labels) {
        const fs::path labelFile = Source_ / folder / "labels.json";
        if (!labels.empty() && fs::exists(labelFile)) AddLabels(labelFile, labels);

        for (const auto& entry : fs::directory_iterator(Source_ / folder)) {
            const fs::path name = entry.path().filename();
            if (name.string().starts_with(".") || name.string().ends_with("~")) continue; // what editors and systems leave behind
            const fs::path path = folder / name;
            if (entry.is_directory()) {
                if (LooksLikeAFile(name.string()))
                    throw ContentError("\"{}\": the name of a folder must not end like that of a file", path.string());
                CollectBelow(path, labels);
                continue;
            }
            // Only where labels count is labels.json left out; in the resources it is packed like
            // any other file.
            if (entry.path() == labelFile && !labels.empty()) continue;
            if (std::ranges::find(PartsOnly, name.extension().string()) != std::end(PartsOnly)) continue;
            if (!name.has_extension()) throw ContentError("\"{}\" needs an extension that says what it is", path.string());

            Item item;
            item.Source = item.Target = path;
            item.Labels = labels;
            // Sources without a conversion keep their name and are copied.
            const auto* conversion = std::ranges::find(Conversions, name.extension().string(), &Conversion::From);
            if (conversion != std::end(Conversions)) {
                item.Converted = conversion;
                item.Target.replace_extension(conversion->To);
            }
            Items_.push_back(std::move(item));
        }
    }

    static void AddLabels(const fs::path& file, std::vector<std::string>& labels) {
        try {
            // The last argument allows comments in the list. A label that is there already, for
            // instance from a folder above, isn't added twice.
            for (const auto& label : Json::parse(ReadFile(file), nullptr, true, true).get<std::vector<std::string>>())
                if (std::ranges::find(labels, label) == labels.end()) labels.push_back(label);
        } catch (const Json::exception& error) {
            throw ContentError("\"{}\" must be a list of texts: {}", file.string(), error.what());
        }
    }

    void CollectFonts(const fs::path& program) {
        // These are in the font even if no text has them.
        for (char32_t character = ' '; character <= 0xFF; ++character) Letters_.insert(character);
        // Goes over the items before the first font is added, so no font is searched for letters.
        // Converted sources are left out: their texts don't reach the game as such.
        for (const Item& item : Items_)
            if (!item.Converted) CollectLetters(Source_ / item.Source);
        for (const auto& entry : fs::recursive_directory_iterator(program))
            if (entry.is_regular_file()) CollectLetters(entry.path());
        std::set<std::string_view> names;
        for (const FontFile& font : AllFontFiles()) {
            // A file with several faces is listed once for each, but packed once.
            if (!names.insert(font.Name).second) continue;
            Item& item = Items_.emplace_back();
            // An absolute path takes the place of whatever stands left of the `/`, so Source_ /
            // Source leads to the installed font.
            item.Source = font.Installed();
            item.Target = fs::path("fonts") / font.Name;
            // Collections are cut down to the letters; other fonts are copied whole.
            item.IsFontPart = font.IsCollection();
            if (item.Source.empty()) throw FileError("{} is missing; the packages fonts-jura and fonts-noto-cjk have it", font.Name);
        }
    }

    void CollectLetters(const fs::path& file) {
        const std::string text = ReadFile(file);
        if (text.contains('\0')) return; // a picture or a sound
        // ASCII is skipped without decoding, as its printable characters are in the set from the
        // start. For the rest ReadCharacter moves `at` on.
        for (std::size_t at = 0; at < text.size();)
            if (static_cast<unsigned char>(text[at]) < 0x80) ++at;
            else Letters_.insert(ReadCharacter(text, at));
    }

    // ---- what it is made of ----

    void FindVersions() {
        Workers::Parallel(std::size(Conversions), [this](std::size_t i) {
            int status = 0;
            // A program that no item needs isn't asked, so it needn't be installed.
            if (std::ranges::find(Items_, &Conversions[i], &Item::Converted) != Items_.end())
                Versions_[i] = Run(std::string(Conversions[i].Program) + " --version", status);
        });
        // One of them ends its version with the time it took.
        for (std::string& version : Versions_) version.resize(std::min(version.size(), version.find('\n')));
    }

    // Gives an item a name that changes with anything it is made of. It may be called again for an
    // item named on behalf of another, and then returns at once.
    void NameInCache(Item& item) {
        if (!item.CacheName.empty()) return;
        if (!item.Converted) {
            item.Parts = {{Source_ / item.Source, item.SourceSum}};
            // Named by content and extension, so equal sources at different places share one file
            // in the cache.
            item.CacheName = item.SourceSum + item.Target.extension().string();
            if (item.IsFontPart) {
                std::string made = fmt::format("{} {}", FontVersion, item.SourceSum);
                // The letters belong to the name: a new one in any text makes the font anew. The
                // set is sorted, so the same letters give the same name wherever they were found.
                for (const char32_t letter : Letters_) made += fmt::format(" {}", std::uint32_t(letter));
                item.CacheName = Sha256(made) + item.Target.extension().string();
            }
            return;
        }
        // An item in this set without a cache name is still being named further up the call chain,
        // so coming back to it means a circle. Those that are finished have already returned
        // above.
        if (!Naming_.insert(&item).second) throw ContentError("\"{}\" is made of itself", item.Source.string());
        std::string parts =
            fmt::format("{} {} {}\n", item.Converted->Version, item.Converted->Options, Versions_[item.Converted - Conversions]);
        AddParts(item, Source_ / item.Source, parts);
        item.CacheName = Sha256(parts) + std::string(item.Converted->To);
    }

    /// Every quoted text that is the name of a file counts as a part: beside the source, or beside what will be packed.
    void AddParts(Item& item, const fs::path& file, std::string& parts) {
        // A part that is named twice, or parts that name each other, are taken once; this also
        // ends the recursion.
        if (item.Parts.contains(file)) return;
        const std::string text = ReadFile(file);
        // The sums follow in the order in which the texts name the parts, so unchanged sources
        // give the same string.
        parts += (item.Parts[file] = Sha256(text)) + "\n";
        std::set<std::string> names;
        for (std::size_t start = 0; start < text.size();) {
            // Looks for an opening quote, then for its partner on the same line. In `f "x.orc"`
            // they are at 2 and 8, the name is the 5 letters between, and the search goes on at 9.
            // A line break in either place drops the quote, so a single one can't swallow the
            // lines that follow.
            const std::size_t end = text.find_first_of("\"\n", start);
            const std::size_t close = end == text.npos || text[end] == '\n' ? text.npos : text.find_first_of("\"\n", end + 1);
            if (close != text.npos && text[close] == '"') {
                const std::string name = text.substr(end + 1, close - end - 1);
                if (names.insert(name).second) AddPart(item, file, name, parts);
                // Asked at every mention, even of a name seen before, because it depends on what
                // stands before the quote.
                CheckPicture(item, file, std::string_view(text).substr(0, end), name);
            }
            start = close != text.npos ? close + 1 : end != text.npos ? end + 1 : text.size();
        }
    }

    void AddPart(Item& item, const fs::path& file, const std::string& name, std::string& parts) {
        // A quoted text can be anything, even one too long for a file name; with the error code
        // that means "no file" instead of an exception.
        std::error_code notAName;
        const fs::path beside = (file.parent_path() / name).lexically_normal();
        // A source beside it comes before a packed item of the same name.
        if (fs::is_regular_file(beside, notAName)) {
            AddParts(item, beside, parts);
            return;
        }
        // The name is looked up next to the item's target: a source that reads "long.ogg" finds
        // the item made of long.csd, although no such file lies among the sources.
        const auto packed = ByTarget_.find((item.Target.parent_path() / name).lexically_normal().string());
        if (packed == ByTarget_.end()) return;
        // First, because its cache name goes into this one's. A change deep down thus renames
        // everything that is built upon it.
        NameInCache(*packed->second);
        item.Needs.push_back(packed->second);
        parts += packed->second->CacheName + "\n";
    }

    /// A drawing whose picture is missing would quietly be made without it.
    static void CheckPicture(const Item& item, const fs::path& file, std::string_view before, const std::string& name) {
        // Only links in drawings are checked, and `href=` also matches `xlink:href=`. A `#` leads
        // to something within the drawing itself, and `data:` carries the picture along.
        if (item.Converted->From != ".svg" || !before.ends_with("href=") || name.starts_with('#') || name.starts_with("data:")) return;
        if (name.starts_with("..") || !fs::is_regular_file(file.parent_path() / name))
            throw ContentError("\"{}\" shows \"{}\", which is neither beside nor below it", item.Source.string(), name);
    }

    // ---- making it ----

    void MakeAll() {
        // Works in rounds: a sound cut out of another waits until the other was placed in an
        // earlier round. Naming has refused circles, so each round finds at least one item and
        // `left` reaches zero.
        for (std::size_t left = Items_.size(); left;) {
            std::vector<Item*> ready;
            for (Item& item : Items_)
                if (!item.IsDone && std::ranges::all_of(item.Needs, &Item::IsDone)) ready.push_back(&item);
            Workers::Parallel(ready.size(), [&](std::size_t i) { Make(*ready[i]); });
            // Set after the whole round, so the flags don't change while the workers run.
            for (Item* item : ready) item->IsDone = true;
            left -= ready.size();
        }
    }

    void Make(const Item& item) {
        const fs::path cached = Cache_ / item.CacheName, target = Target_ / item.Target;
        fs::create_directories(target.parent_path());
        if (!fs::exists(cached)) {
            // Other checkouts, and sources with the same text, may make the same file at this very moment.
            const fs::path making = Cache_ / fmt::format("making-{}-{}-{}", getpid(), &item - Items_.data(), item.CacheName);
            try {
                if (item.Converted) Convert(item, making);
                else if (item.IsFontPart) TakeLetters(item, making);
                else Copy(item, making);
                // Somebody may have saved a file in the meantime; the cache must not keep it under the old name.
                for (const auto& [part, sum] : item.Parts)
                    if (Sha256(ReadFile(part)) != sum)
                        throw ContentError("\"{}\" was changed while it was packed: build again", part.string());
                // A rename within one folder happens at once, so a name in the cache stands for a
                // complete file that was checked against its sums.
                fs::rename(making, cached);
            } catch (...) {
                // Takes the unfinished file away, whichever step failed.
                fs::remove(making);
                throw;
            }
            ++Made_;
        }
        // Done for files out of the cache too, since the target may lack them or have older ones.
        Place(cached, target);
    }

    void Convert(const Item& item, const fs::path& making) const {
        int status = 0;
        // Sounds cut out of others name them as they will lie beside them.
        const std::string output =
            Run(fmt::format("cd {} && {} {} -o {} {}", Quoted((Target_ / item.Target).parent_path()), item.Converted->Program,
                            item.Converted->Options, Quoted(making), Quoted(Source_ / item.Source)),
                status);
        // A program may report success and still write nothing, so the file itself is looked for
        // as well.
        if (status || !fs::exists(making)) throw ContentError("\"{}\" can't be converted:\n{}", (Source_ / item.Source).string(), output);
        if (item.Converted->Finish) WriteFileSafely(making, item.Converted->Finish(ReadFile(making)));
    }

    void TakeLetters(const Item& item, const fs::path& making) const {
        // The highest face of this file that the list of fonts uses; FontPart is told how far it
        // has to go.
        unsigned lastFace = 0;
        for (const FontFile& font : AllFontFiles())
            if (font.Name == item.Source.filename()) lastFace = std::max(lastFace, font.Face);
        WriteFileSafely(making, FontPart(ReadFile(item.Source), lastFace, Letters_));
    }

    void Copy(const Item& item, const fs::path& making) const {
        const fs::path source = Source_ / item.Source;
        // Parsed only to find mistakes while packing; the file is copied as written, comments and
        // all.
        if (source.extension() == ".json") {
            try {
                static_cast<void>(Json::parse(ReadFile(source), nullptr, true, true));
            } catch (const Json::exception& error) {
                throw ContentError("\"{}\": {}", source.string(), error.what());
            }
        }
        fs::copy_file(source, making, fs::copy_options::overwrite_existing);
    }

    /// A link where the disk allows it; size and time tell that the file stands already.
    static void Place(const fs::path& cached, const fs::path& target) {
        std::error_code failed;
        // For a missing target `file_size` gives the largest number, which no file has, so the
        // times aren't asked for and can't throw.
        if (fs::file_size(target, failed) == fs::file_size(cached) && fs::last_write_time(target) == fs::last_write_time(cached)) return;
        // A link can't replace a file. It also parts the target from an older cached file that it
        // may be linked to, which a copy over it would overwrite.
        fs::remove(target);
        fs::create_hard_link(cached, target, failed);
        if (!failed) return;
        fs::copy_file(cached, target);
        // The copy gets the time of the cached file, or the comparison above would fail in the
        // next run and copy it again.
        fs::last_write_time(target, fs::last_write_time(cached));
    }

    // ---- the rest ----

    void WriteCatalogue() {
        // One slot per item, so that the workers need no lock and the order stays that of the
        // items. Slots without labels stay null and are erased below.
        std::vector<Json> files(Items_.size());
        Workers::Parallel(Items_.size(), [&](std::size_t i) {
            const Item& item = Items_[i];
            if (item.Labels.empty()) return;
            const fs::path packed = Target_ / item.Target;
            files[i] = {{"address", item.Target.lexically_relative("downloads").string()},
                        {"size", fs::file_size(packed)},
                        {"sha256", item.Converted ? Sha256(ReadFile(packed)) : item.SourceSum},
                        {"labels", item.Labels}};
        });
        std::erase(files, Json());
        Json server;
        if (const fs::path file = Source_ / "server.txt"; fs::exists(file)) {
            std::string address = ReadFile(file);
            // Up to the first space or line end. Without the file `server` stays null and is
            // written as such.
            address.resize(std::min(address.size(), address.find_first_of(" \r\n")));
            server = address;
        }
        std::string text = fmt::format("{{\"server\": {}, \"files\": [", server.dump());
        for (std::size_t i = 0; i < files.size(); ++i) text += fmt::format("{}\n{}", i ? "," : "", files[i].dump());
        text += "]}\n";

        const fs::path file = Target_ / "catalogue.json";
        // An unchanged catalogue isn't written again and so keeps its time.
        if (!fs::exists(file) || ReadFile(file) != text) WriteFileSafely(file, text);
    }

    void RemoveWhatIsLeftOver() const {
        // Only these three folders are searched; other things in the target folder, such as the
        // catalogue, stay.
        for (const char* part : {"resources", "downloads", "fonts"})
            if (fs::exists(Target_ / part)) RemoveLeftOversIn(Target_ / part);

        // The time of the last change of a cached file is also that of its last link: no checkout has used it since.
        for (const auto& entry : fs::directory_iterator(Cache_)) {
            struct stat facts;
            // A single link means that no target folder holds the file by a link. It then goes 30
            // days after its status last changed, and would be made anew when needed.
            if (stat(entry.path().c_str(), &facts) == 0 && facts.st_nlink == 1 && std::time(nullptr) - facts.st_ctime > CacheSeconds)
                fs::remove(entry.path());
        }
    }

    void RemoveLeftOversIn(const fs::path& folder) const {
        std::vector<fs::path> folders, files;
        // Listed first and removed afterwards, so the folder doesn't change while it is being
        // read.
        for (const auto& entry : fs::directory_iterator(folder)) (entry.is_directory() ? folders : files).push_back(entry.path());
        for (const fs::path& file : files)
            if (!ByTarget_.contains(file.lexically_relative(Target_).string())) fs::remove(file);
        for (const fs::path& below : folders) RemoveLeftOversIn(below);
        // Last, so that a folder emptied by the lines above goes too, up to the one that the
        // search began with.
        if (fs::is_empty(folder)) fs::remove(folder);
    }

    fs::path Source_, Target_, Cache_;
    std::vector<Item> Items_; // sorted by target; never grows once others point into it
    std::map<std::string, Item*> ByTarget_;
    std::set<char32_t> Letters_; // of all texts; empty if no fonts are wanted
    std::string Versions_[std::size(Conversions)];
    std::set<const Item*> Naming_;
    std::atomic<int> Made_ = 0;
};

} // namespace

int main(int count, char** arguments) {
    // A wrong call ends with 2, a failure while packing with 1, so that a build can tell them
    // apart.
    if (count != 3 && count != 4) {
        std::fputs("usage: pack SOURCE_FOLDER TARGET_FOLDER [PROGRAM_FOLDER]\n", stderr);
        return 2;
    }
    try {
        Packer(arguments[1], arguments[2]).Pack(count == 4 ? arguments[3] : "");
    } catch (const std::exception& error) {
        std::fprintf(stderr, "error: %s\n", error.what());
        return 1;
    }
}
