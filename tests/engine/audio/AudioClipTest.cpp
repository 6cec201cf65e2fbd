/*
 * Builds sound files in memory and checks how they become clips of 16-bit stereo samples at 48000
 * Hz. Wav makes the bytes of a WAV file from a format and raw data, Ogg holds embedded noise, and
 * Problem turns a refusal into its text. The tests feed these to Assets::FromBytes and compare
 * samples, length and messages; one gives samples straight to FromSamples to measure the
 * resampling.
 */
#include "engine/audio/AudioClip.h"
#include "engine/audio/SoundFile.h"

#include <cmath>
#include <gtest/gtest.h>
#include <numbers>

using namespace engine;

namespace {

// Copies the value as it lies in memory, so T decides the width. WAV wants little-endian numbers,
// which this gives on little-endian machines.
template <class T>
std::string Bytes(T value) {
    return {reinterpret_cast<const char*>(&value), sizeof value};
}

struct Format {
    int Code, Channels, Rate, Bits;
};

std::string Wav(Format format, std::string_view data) {
    const int width = format.Channels * format.Bits / 8;
    std::string head = Bytes<short>(short(format.Code)) + Bytes<short>(short(format.Channels)) + Bytes(format.Rate) +
                       Bytes(format.Rate * width) + Bytes<short>(short(width)) + Bytes<short>(short(format.Bits));
    // The LIST chunk has the odd size 3, so its text "odd" is followed by a pad byte, here the
    // space. A reader that skips 3 bytes instead of 4 misses the fmt chunk.
    const std::string chunks =
        "WAVELIST" + Bytes(3) + "odd " + "fmt " + Bytes(16) + head + "data" + Bytes(int(data.size())) + std::string(data);
    return "RIFF" + Bytes(int(chunks.size())) + chunks;
}

/// A second of noise, one channel at 44100 Hz.
#pragma clang diagnostic ignored "-Wc23-extensions"
constexpr char Noise[] = {
#embed "Noise.ogg"
};
const std::string Ogg(Noise, sizeof Noise);

// Gives "none" if the bytes are accepted; exceptions other than ContentError go through and fail
// the test.
std::string Problem(const std::string& bytes) {
    try {
        Assets::FromBytes<AudioClip>("hit", bytes);
        return "none";
    } catch (const ContentError& error) {
        return error.what();
    }
}

} // namespace

TEST(AudioClipTest, WavFilesOfEachFormatSoundAlike) {
    // Half of full scale is 16384 of 32768 in each encoding: in 8 bits silence is 128, so 0xC0
    // gives (192 - 128) * 256. The 24-bit text needs its length, as it contains zeros.
    const float half = 0.5f, none = 0;
    const struct {
        Format Kind;
        std::string Data;
    } files[] = {{{1, 2, 48000, 16}, Bytes<short>(16384) + Bytes<short>(0)},
                 {{1, 2, 48000, 8}, "\xC0\x80"},
                 {{1, 2, 48000, 24}, std::string("\0\0\x40\0\0\0", 6)},
                 {{1, 2, 48000, 32}, Bytes(0x40000000) + Bytes(0)},
                 {{3, 2, 48000, 32}, Bytes(half) + Bytes(none)},
                 {{3, 2, 48000, 64}, Bytes<double>(half) + Bytes<double>(none)}};
    for (const auto& file : files) {
        const auto clip = Assets::FromBytes<AudioClip>("hit", Wav(file.Kind, file.Data + file.Data));
        EXPECT_EQ(clip->Samples(), (std::vector<std::int16_t>{16384, 0, 16384, 0})) << file.Kind.Bits;
    }
}

TEST(AudioClipTest, AClipKnowsItsLengthAndKeepsItsPitchAtTheMixersRate) {
    const auto clip = Assets::FromBytes<AudioClip>("noise", Ogg);
    EXPECT_NEAR(clip->LengthSeconds(), 1, 1e-4);

    std::vector<std::int16_t> tone;
    const auto wave = [](double seconds) { return 20'000 * std::sin(seconds * 5000 * 2 * std::numbers::pi); };
    for (int i = 0; i < 44100; ++i) tone.insert(tone.end(), 2, std::int16_t(std::lround(wave(i / 44100.0))));
    const auto bent = AudioClip::FromSamples(tone, 44100);
    ASSERT_EQ(bent->Frames(), 48000);
    double worst = 0;
    const std::vector<std::int16_t> samples = bent->Samples();
    // Compares the left channel and leaves out 100 frames at either end.
    for (int i = 100; i < 47900; ++i) worst = std::max(worst, std::abs(samples[std::size_t(i) * 2] - wave(i / 48000.0)));
    EXPECT_LT(worst, 3); // of 20,000
}

TEST(AudioClipTest, ADamagedFileIsRefusedWithTheReason) {
    const std::string ogg = Ogg, wav = Wav({1, 1, 48000, 16}, "12345678");
    std::string scratched = ogg;
    // The length stays the same, so the change must be noticed in the content itself.
    scratched[ogg.size() * 3 / 4] ^= 0x55;
    const std::pair<std::string, std::string> files[] = {
        {"", "it is neither OGG nor WAV"},
        {"\x89PNG picture", "it is neither OGG nor WAV"},
        {ogg.substr(0, ogg.size() / 2), "it is cut off"},
        {ogg.substr(0, 40), "it is cut off"},
        {ogg.substr(0, 58), "it is no sound that can be read"},
        {scratched, "it is damaged"},
        {wav.substr(0, wav.size() - 1), "it is cut off"},
        {wav.substr(0, 12), "it has no samples"},
        {Wav({1, 1, 48000, 16}, ""), "it holds no sound"},
        {Wav({1, 6, 48000, 16}, "123456789012"), "it has 6 channels"},
        {Wav({1, 0, 48000, 16}, "12"), "it has 0 channels"},
        {Wav({1, 1, 0, 16}, "12"), "it has 0 samples a second"},
        {Wav({2, 1, 48000, 4}, "12"), "format 2 with 4 bits"},
    };
    for (const auto& [bytes, problem] : files)
        EXPECT_NE(Problem(bytes).find(problem), std::string::npos) << Problem(bytes) << "; expected " << problem;
}
