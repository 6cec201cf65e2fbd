// Ten milliseconds of 16 stereo voices, each with its own volume and pitch.
#include "engine/audio/AudioClip.h"
#include "engine/audio/VoiceMixer.h"

#include <algorithm>
#include <benchmark/benchmark.h>
#include <cmath>
#include <memory>

using namespace engine;

namespace {

// Block * 2 floats make one stereo output, and the clip lasts a quarter of a second, long enough
// for a block of the highest pitch here.
constexpr int Voices = 16, Block = 480, ClipFrames = VoiceMixer::Rate / 4;

float Tone(int frame) { return std::sin(float(frame) * 0.05f); }
// Twelve voices up doubles the speed: voice 8 plays at 1, voice 0 at about 0.63 and voice 15 at
// about 1.5.
double Pitch(int voice) { return std::exp2((voice - 8) / 12.0); }

// The voices point at the clip's pieces, so the clip must outlive the mixer.
std::unique_ptr<VoiceMixer> SixteenVoices(const AudioClip& clip, bool bent) {
    auto mixer = std::make_unique<VoiceMixer>();
    for (int i = 0; i < Voices; ++i)
        mixer->Push({.Voice = i,
                     .Clip = &clip.Pieces(),
                     .Motion = {.Step = bent ? std::llround(Pitch(i) * double(ClipMotion::Frame)) : ClipMotion::Frame, .Loops = true},
                     .Gain = 0.004f * float(i + 1)});
    mixer->Publish();
    return mixer;
}

std::shared_ptr<AudioClip> ToneClip() {
    std::vector<std::int16_t> samples;
    // Puts the same value in twice, once for the left ear and once for the right.
    for (int frame = 0; frame < ClipFrames; ++frame) samples.insert(samples.end(), 2, std::int16_t(Tone(frame) * 32767));
    return AudioClip::FromSamples(std::move(samples));
}

} // namespace

/// What the others are held against.
static void SixteenVoicesByAPlainLoop(benchmark::State& state) {
    struct Voice {
        std::vector<float> Clip;
        float Left, Right;
        // Fixed point: the upper 32 bits are the whole frame and the lower 32 the part of the way
        // to the next one. A step of 2^32 is one frame.
        std::uint64_t Position, Step;
    };
    std::vector<Voice> voices;
    for (int i = 0; i < Voices; ++i) {
        voices.push_back({{}, 0.004f * float(i + 1), 0.05f, 0, std::uint64_t(Pitch(i) * 0x1p32)});
        for (int frame = 0; frame < ClipFrames; ++frame) voices.back().Clip.insert(voices.back().Clip.end(), 2, Tone(frame));
    }
    std::vector<float> out(Block * 2);
    for (auto _ : state) {
        std::ranges::fill(out, 0.0f);
        for (Voice& voice : voices) {
            // Tested once for a block, so that the inner loop needs no check. It stops one frame
            // early because each sample also reads the following frame. Voice 15 moves on by about
            // 719 frames in a block.
            if ((voice.Position + voice.Step * Block) >> 32 >= ClipFrames - 1) voice.Position = 0;
            for (int frame = 0; frame < Block; ++frame, voice.Position += voice.Step) {
                const float* in = &voice.Clip[(voice.Position >> 32) * 2];
                const float part = float(std::uint32_t(voice.Position)) * 0x1p-32f;
                // in[0] and in[2] are the left samples of two neighbouring frames. With a part of
                // 0.25 the result lies a quarter of the way from the first to the second.
                out[std::size_t(frame) * 2] += (in[0] + (in[2] - in[0]) * part) * voice.Left;
                out[std::size_t(frame) * 2 + 1] += (in[1] + (in[3] - in[1]) * part) * voice.Right;
            }
        }
        benchmark::DoNotOptimize(out.data());
        benchmark::ClobberMemory();
    }
}
BENCHMARK(SixteenVoicesByAPlainLoop)->Unit(benchmark::kMicrosecond);

static void Measure(benchmark::State& state, bool bent) {
    // Made before the mixer and therefore destroyed after it.
    const auto clip = ToneClip();
    const auto mixer = SixteenVoices(*clip, bent);
    std::vector<float> out(Block * 2);
    for (auto _ : state) {
        mixer->Mix(out.data(), Block);
        benchmark::DoNotOptimize(out.data());
        benchmark::ClobberMemory();
    }
}

/// At most 1.5 times the plain loop.
static void SixteenBentVoices(benchmark::State& state) { Measure(state, true); }
BENCHMARK(SixteenBentVoices)->Unit(benchmark::kMicrosecond);

static void SixteenVoicesAsRecorded(benchmark::State& state) { Measure(state, false); }
BENCHMARK(SixteenVoicesAsRecorded)->Unit(benchmark::kMicrosecond);
