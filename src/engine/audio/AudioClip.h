#pragma once

#include "engine/content/Asset.h"

#include <cstdint>

namespace engine {

class ClipPieces;

/// A sound: stereo, 16 bits, at the mixer's rate whatever its file had. A long one stays compressed and is decoded while it plays.
class AudioClip : public Asset {
public:
    static constexpr std::string_view Extensions[] = {".ogg", ".wav"};
    static constexpr int Rate = 48000;

    /// From samples, left and right in turn.
    static std::shared_ptr<AudioClip> FromSamples(std::vector<std::int16_t> samples, int rate = Rate);

    /// All of these wait for a clip that is still loading and raise the error of one that failed.
    double LengthSeconds() const { return double(Frames()) / Rate; }
    std::int64_t Frames() const;
    std::vector<std::int16_t> Samples() const;
    /// What the mixer reads.
    ClipPieces& Pieces() const;

protected:
    void Decode(std::string bytes) override;

private:
    std::shared_ptr<ClipPieces> Pieces_;
};

} // namespace engine
