#pragma once

#include "engine/content/Asset.h"

#include <cstdint>

namespace engine {

/// A sound, whole in memory: stereo, 16 bits, at the mixer's rate whatever its file had.
class AudioClip : public Asset {
public:
    static constexpr std::string_view Extensions[] = {".ogg", ".wav"};
    static constexpr int Rate = 48000;

    /// From samples, left and right in turn.
    static std::shared_ptr<AudioClip> FromSamples(std::vector<std::int16_t> samples, int rate = Rate);

    /// All of these wait for a clip that is still loading and raise the error of one that failed.
    double LengthSeconds() const { return double(Frames()) / Rate; }
    std::int64_t Frames() const { return std::int64_t(Samples().size() / 2); }
    std::span<const std::int16_t> Samples() const;

protected:
    void Decode(std::string bytes) override;

private:
    std::vector<std::int16_t> Samples_;
};

} // namespace engine
