#pragma once

#include <cstdint>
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
/// The bytes of a WAV file, from samples in stereo.
std::string WriteWav(std::span<const std::int16_t> samples, int rate);

/// The same sound at another rate, by a windowed sinc.
Sound Resample(const Sound& sound, int rate);

} // namespace engine
