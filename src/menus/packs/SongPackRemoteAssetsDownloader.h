#pragma once

#include "engine/task/Task.h"

#include <cstdint>
#include <string>

namespace QuorBrindlex {

/// Brings the songs of a pack, which may not have come with the game.
class ASongPackRemoteAssetsDownloader {
public:
    virtual ~ASongPackRemoteAssetsDownloader() = default;
    /// Whether there is any way to the internet; nobody is asked.
    bool CanDownloadContent() const;
    /// The bytes that are still to come.
    virtual engine::Task<std::int64_t> GetDownloadSizeAsync() const = 0;
    /// A song at least is here, with its music and notes.
    virtual engine::Task<bool> CanBePlayedWithoutAsync() const = 0;
    /// Tries again when it fails; in the end the player is told, and the error is raised.
    virtual engine::Task<> DownloadAssetsWithProgressBarAsync() const = 0;
};

/// For packs whose songs all carry one label.
class SongPackSingleLabelRemoteAssetsDownloader : public ASongPackRemoteAssetsDownloader {
public:
    /// Raises an error for a blank label.
    explicit SongPackSingleLabelRemoteAssetsDownloader(std::string label);
    engine::Task<std::int64_t> GetDownloadSizeAsync() const override;
    engine::Task<bool> CanBePlayedWithoutAsync() const override;
    engine::Task<> DownloadAssetsWithProgressBarAsync() const override;

    const std::string Label;
};

} // namespace QuorBrindlex
