#pragma once

#include <filesystem>
#include <functional>
#include <string>

namespace QuorBrindlex {

/// The three files that hold a save: what was written last, what that replaced, and the last one that has carried a whole start. No damaged
/// or foreign file is ever deleted: it is set aside.
class SaveFiles {
public:
    SaveFiles(std::filesystem::path newest, std::filesystem::path previous, std::filesystem::path backup)
        : Newest_(std::move(newest)), Previous_(std::move(previous)), Backup_(std::move(backup)) {}

    /// Hands over the newest save. If `take` raises that it isn't whole, it gets the next one. False if none was taken.
    bool Read(const std::function<void(const std::string& bytes)>& take);
    /// Raises why it can't be written; all files then stand as they were.
    void Write(std::string bytes);
    /// What was read or written last has carried a whole start.
    void WriteBackup() const;
    /// Keeps a copy of the newest one for good.
    void CopyAside() const;

private:
    std::filesystem::path Newest_, Previous_, Backup_;
    std::string Present_;       // what was read or written last
    bool IsOutOfReach_ = false; // a save that this game could neither read nor set aside may be whole: nothing takes its place
};

} // namespace QuorBrindlex
