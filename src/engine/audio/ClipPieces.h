#pragma once

#include "engine/audio/SoundFile.h"

#include <algorithm>
#include <atomic>
#include <cstdint>
#include <memory>
#include <mutex>
#include <vector>

namespace engine {

class VoiceMixer;
struct ClipMotion;

/// The samples of a clip as the audio thread reads them. A short clip has them all; of a long one only the pieces around the places where
/// it plays are there, and the mixer asks for them in good time.
class ClipPieces {
public:
    explicit ClipPieces(std::vector<std::int16_t> samples);
    explicit ClipPieces(std::unique_ptr<LongSound> sound);

    std::int64_t Frames() const { return Frames_; }
    bool IsLong() const { return Sound_ != nullptr; }
    /// Decoded anew where they aren't there.
    std::vector<std::int16_t> All();

    // --- The audio thread ---
    struct Piece {
        const std::int16_t* Samples; // none: not decoded in time. One frame of the next piece follows
        std::int64_t Begin, End;     // frames of the clip
    };
    /// The piece that holds the frame. It stays until the mixer has come further.
    Piece At(std::int64_t frame) const {
        const std::int64_t index = frame >> Shift_;
        return {Slots_[std::size_t(index)].Shown.load(), index << Shift_, std::min(Frames_, (index + 1) << Shift_)};
    }

    // --- The main thread ---
    /// Marks what will be heard in `count` samples of the audio clock from `clock` on; `round` grows from frame to frame. True if all of
    /// it is decoded.
    bool Need(const ClipMotion& motion, std::int64_t clock, std::int64_t count, std::int64_t round);
    /// Decodes what was marked last and lets go of what hasn't been for a while. Also for workers.
    void Read(const VoiceMixer& mixer);

    std::atomic<bool> IsBeingRead = false; // by a worker

private:
    struct Slot {
        std::atomic<const std::int16_t*> Shown = nullptr;
        std::atomic<std::int64_t> NeededIn = -KeptRounds; // round
        std::unique_ptr<std::int16_t[]> Samples;
        std::int64_t HiddenAt = 0; // sample of the device
    };
    static constexpr int PieceShift = 14; // a third of a second
    static constexpr std::int64_t KeptRounds = 60;

    void Show(Slot& slot);
    static void Hide(Slot& slot, const VoiceMixer& mixer);

    std::int64_t Frames_;
    int Shift_;
    std::vector<std::int16_t> Whole_;
    std::vector<Slot> Slots_;
    std::atomic<std::int64_t> Round_ = 0;

    std::mutex Mutex_; // over all below, and the samples of the slots
    std::unique_ptr<LongSound> Sound_;
};

} // namespace engine
