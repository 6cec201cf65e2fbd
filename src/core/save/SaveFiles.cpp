/*
 * Reads a save from the first of three files that the caller accepts, and writes new ones so that
 * the replaced bytes move to the second file. `Present_` links the two: `Read` and `Write` fill
 * it, and `Write` and `WriteBackup` copy from it instead of reading the disk again. A file that
 * can be neither read nor moved away blocks `Write` for the rest of the run.
 */
#include "core/save/SaveFiles.h"

#include "engine/base/Error.h"
#include "engine/base/File.h"
#include "engine/base/Log.h"

namespace QuorBrindlex {

namespace {

/// Moves a file out of the way: it may be whole, and only the key or the disk is wrong today. False if it still stands there.
bool SetAside(const std::filesystem::path& file) {
    return engine::Guarded([] { return "a save that can't be set aside"; },
                           [&] { std::filesystem::rename(file, engine::NameAside(file)); });
}

/// An error that passes must not cost a save.
std::string ReadPatiently(const std::filesystem::path& file) {
    // Only the first failure is caught. A second one goes to the caller, which then sets the file
    // aside.
    try {
        return engine::ReadFile(file);
    } catch (const engine::FileError& error) {
        engine::Log::Warning("{}; once more", error.what());
        return engine::ReadFile(file);
    }
}

} // namespace

bool SaveFiles::Read(const std::function<void(const std::string& bytes)>& take) {
    bool isDamaged = false;
    for (const auto& file : {Newest_, Previous_, Backup_}) {
        std::error_code error;
        const auto found = std::filesystem::status(file, error).type();
        if (found == std::filesystem::file_type::not_found) continue;
        // The lookup itself failed, so a whole save may be there. That differs from a missing
        // file, which is normal at a first start.
        if (found == std::filesystem::file_type::none) {
            engine::Log::Error("\"{}\" can't be looked at: {}", file.string(), error.message());
            IsOutOfReach_ = true;
            continue;
        }
        try {
            std::string bytes = ReadPatiently(file);
            take(bytes);
            // Set only once `take` has returned, so rejected bytes never get into the previous
            // file or the backup.
            Present_ = std::move(bytes);
            return true;
        } catch (...) {
            engine::Log::Info("Save file corrupted. Loading from backup... ({})", engine::Describe(std::current_exception()));
        }
        IsOutOfReach_ |= !SetAside(file);
        isDamaged = true;
    }
    if (isDamaged) engine::Log::Info("Backup also corrupted. Returning a new save......");
    return false;
}

void SaveFiles::Write(std::string bytes) {
    if (IsOutOfReach_) throw engine::FileError("the save that could not be read is left as it is until the next start");
    engine::WriteFileSafely(Newest_, bytes);
    // After writing A, B and C, the newest file holds C and the previous one B. If writing the
    // newest raises, this isn't reached and `Present_` still matches the disk.
    const std::string replaced = std::exchange(Present_, std::move(bytes));
    if (!replaced.empty())
        engine::Guarded([] { return "the save before the last one"; }, [&] { engine::WriteFileSafely(Previous_, replaced); });
}

void SaveFiles::WriteBackup() const {
    if (!Present_.empty()) engine::Guarded([] { return "the backup of the save"; }, [this] { engine::WriteFileSafely(Backup_, Present_); });
}

void SaveFiles::CopyAside() const { engine::WriteFileSafely(engine::NameAside(Newest_), engine::ReadFile(Newest_)); }

} // namespace QuorBrindlex
