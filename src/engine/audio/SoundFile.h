#pragma once

#include <cstdint>
#include <memory>
#include <span>
#include <string>
#include <string_view>
#include <vector>

namespace engine {

/// Samples in stereo, left and right in turn.
struct Sound {
    int Rate = 0;
    std::vector<std::int16_t> Samples;
};

/// Reads an OGG Vorbis or WAV file with one or two channels. Raises a `ContentError` that says what is wrong with it.
Sound ReadSound(std::string_view bytes);

/// An OGG file that stays as it is and is decoded where somebody listens. Each part is the same, bit for bit, as in `ReadSound`.
class LongSound {
public:
    /// Takes the bytes, if any place in them can be found without decoding all before it. Leaves them otherwise, also when the file has
    /// another rate or is shorter than that. Raises a `ContentError` for a damaged one.
    static std::unique_ptr<LongSound> Open(std::string& bytes, int rate, double leastSeconds);
    ~LongSound();

    std::int64_t Frames() const { return Frames_; }
    /// The frames from there on, in stereo; silence beyond the end.
    void Read(std::int64_t begin, std::span<std::int16_t> target);

private:
    LongSound(std::string bytes, std::int64_t frames);
    struct Decoder;
    const std::string Bytes_;
    const std::int64_t Frames_;
    const std::unique_ptr<Decoder> Decoder_;
};

/// The bytes of a WAV file, from samples in stereo.
std::string WriteWav(std::span<const std::int16_t> samples, int rate);

/// The same sound at another rate, by a windowed sinc.
Sound Resample(const Sound& sound, int rate);

} // namespace engine
