/*
 * Puts files into the player's archive folder and repairs misspelt names in it. Pictures and
 * sounds are encoded, given their extension and passed to WriteBytesToArchive, which checks the
 * path and writes only where no file exists. The repairs run one by one through Repair, which
 * hands them the archive's path.
 */
#include "foundation/ArchiveWriter.h"

#include "engine/audio/AudioClip.h"
#include "engine/audio/SoundFile.h"
#include "engine/base/File.h"
#include "engine/base/Log.h"
#include "engine/graphics/Picture.h"
#include "engine/platform/Folders.h"

#include <algorithm>

namespace QuorBrindlex {

namespace fs = std::filesystem;

fs::path ArchiveWriter::ArchivePath() { return engine::Folders::Data() / "Archive"; }

// Refuses an empty path, one that ends in a slash, an absolute one and any with ".." as a whole
// part: "a/../b.txt" throws, "a..b.txt" does not. A file that exists is passed over without an
// error.
void ArchiveWriter::WriteBytesToArchive(const fs::path& relativePath, std::string_view bytesToWrite) {
    // Content names the path, and content comes from a server.
    if (!relativePath.has_filename() || relativePath.is_absolute() || std::ranges::count(relativePath, fs::path("..")))
        throw engine::ArgumentError("\"{}\" is no file within the archive", relativePath.string());
    const fs::path file = ArchivePath() / relativePath;
    if (!fs::exists(file)) engine::WriteFileSafely(file, bytesToWrite);
}

// The comparison heeds case: "a.PNG" becomes "a.PNG.png".
static std::string WithExtension(std::string path, std::string_view extension) {
    return path.ends_with(extension) ? path : path.append(extension);
}

void ArchiveWriter::WriteTextureToArchiveAsPNG(std::string relativePath, const engine::Picture& textureToWrite) {
    WriteBytesToArchive(WithExtension(std::move(relativePath), ".png"), textureToWrite.ReadPixels().ToPng());
}

void ArchiveWriter::WriteAudioToArchiveAsWAV(std::string relativePath, const engine::AudioClip& audioClipToWrite) {
    WriteBytesToArchive(WithExtension(std::move(relativePath), ".wav"),
                        engine::WriteWav(audioClipToWrite.Samples(), engine::AudioClip::Rate));
}

// --- Repairs ---------------------------------------------------------------------------------------------------------------------------

static void Repair(const std::function<void(const fs::path& archive)>& repair) {
    engine::Guarded([] { return "the repair of the archive"; }, [&] { repair(ArchiveWriter::ArchivePath()); });
}

/// Where both names are taken, both files stay.
static void Move(const fs::path& from, const fs::path& to) {
    // The second check matters because a rename can replace an existing file.
    if (fs::exists(from) && !fs::exists(to)) fs::rename(from, to);
}

void ArchiveWriter::ClearWrongFiles() {
    // A file that is not there is no error for remove.
    Repair([](const fs::path& archive) { fs::remove(archive / "new_user_regsitration_000009.log"); });
}

void ArchiveWriter::FixArchiveMistake() {
    Repair([](const fs::path& archive) {
        const fs::path misspelt = archive / "A's Dairy", diary = archive / "A's Diary";
        if (fs::is_directory(misspelt)) {
            fs::create_directories(diary);
            // The list is complete before the first file moves, as changing a folder while
            // iterating over it may skip or repeat entries.
            const std::vector<fs::directory_entry> entries(fs::directory_iterator(misspelt), {});
            for (const fs::directory_entry& entry : entries)
                if (entry.is_regular_file()) Move(entry, diary / entry.path().filename());
            // Subfolders and files whose names were taken are still in there, and then the folder
            // stays.
            if (fs::is_empty(misspelt)) fs::remove(misspelt);
        }
        // Comes after the move above, so that a page from the misspelt folder is renamed as well.
        Move(diary / "The 2st Page.txt", diary / "The 2nd Page.txt");
    });
}

} // namespace QuorBrindlex
