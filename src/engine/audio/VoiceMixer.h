#pragma once

#include "engine/audio/ClipPieces.h"

#include <array>
#include <atomic>
#include <bit>
#include <cstdint>

namespace engine {

/// Where in its clip a sound is at each sample of the audio clock. The main thread and the mixer reckon with the same one, so they
/// agree without asking each other. Positions count frames and have 32 binary places.
struct ClipMotion {
    static constexpr std::int64_t Frame = std::int64_t(1) << 32;

    std::int64_t Begin = 0; // sample of the audio clock
    std::int64_t From = 0;  // position at that sample
    std::int64_t Step = Frame;
    bool Loops = false;

    /// The end of the clip once it is over.
    std::int64_t At(std::int64_t clock, std::int64_t frames) const;
    bool IsOver(std::int64_t clock, std::int64_t frames) const { return !Loops && At(clock, frames) >= frames * Frame; }
};

/// The half of the mixer that runs on the audio thread. It never waits and never allocates: commands come through a ring, which voices
/// have ended goes back in a few bits. Everything happens at the sample that the command names, or at once if that is past.
class VoiceMixer {
public:
    static constexpr int Rate = 48000, Voices = 128;
    static constexpr int RampFrames = 256; // what a change of volume, a stop or a jump takes, so that it doesn't click

    struct Command {
        enum class Kind { Start, Move, SetGain, End, Pause, Resume };
        Kind What = Kind::Start;
        std::int64_t At = 0; // sample of the device, which goes on under the pause
        int Voice = 0;
        const ClipPieces* Clip = nullptr; // Start; stays until the voice has ended
        ClipMotion Motion = {};           // Start, Move
        float Gain = 0;                   // Start, SetGain
        std::int64_t Offset = 0;          // Resume: what the audio clock is behind the device
    };

    // --- The main thread ---
    int Room() const;
    /// Taken up when `Publish` is called.
    void Push(const Command& command);
    void Publish() { Published_.store(Pushed_, std::memory_order_release); }
    /// All samples of the device before this one are mixed.
    std::int64_t Mixed() const { return Mixed_; }
    template <class Call>
    void ForEachEnded(Call&& call) {
        for (int word = 0; word < Voices / 64; ++word)
            for (std::uint64_t bits = Ended_[word].exchange(0, std::memory_order_acquire); bits; bits &= bits - 1)
                call(word * 64 + std::countr_zero(bits));
    }

    // --- The audio thread ---
    /// Stereo, within -1 and 1. Without a target the time passes unheard, at no cost.
    void Mix(float* target, std::int64_t frames);

private:
    struct Voice {
        const ClipPieces* Clip;
        ClipMotion Motion;
        float Gain, Target, GainStep;
        int RampLeft;
        bool Begun, Ending, IsInGap;
        int Number;

        void RampTo(float gain);
        void Jump(float gain) { Gain = Target = gain, RampLeft = 0; }
        void RampIn();
        bool Mix(float* target, std::int64_t frames, std::int64_t clock);
        void Add(float* target, const ClipPieces::Piece& piece, std::int64_t frames, std::int64_t position) const;
    };

    void Execute(const Command& command);
    void MixVoices(float* target, std::int64_t frames);
    void FadeOutForPause();
    void AddTail(float* target, std::int64_t frames);
    void Limit(float* target, std::int64_t frames);
    void Drop(int index);
    Voice* Find(int number);

    std::array<Command, 1024> Ring_;
    std::uint32_t Pushed_ = 0;
    std::atomic<std::uint32_t> Published_ = 0, Taken_ = 0;
    std::atomic<std::int64_t> Mixed_ = 0;
    std::array<std::atomic<std::uint64_t>, Voices / 64> Ended_ = {};

    std::array<Voice, Voices> Active_;
    int ActiveCount_ = 0;
    std::int64_t Now_ = 0, Offset_ = 0;
    bool Paused_ = false;
    std::array<float, RampFrames * 2> Tail_; // what still sounds after the pause began
    int TailLeft_ = 0;
    float LimiterGain_ = 1;
    bool HasTarget_ = false;
};

} // namespace engine
