#include "engine/audio/ClipPieces.h"

#include "engine/audio/VoiceMixer.h"

#include <utility>

namespace engine {

ClipPieces::ClipPieces(std::vector<std::int16_t> samples)
    : Frames_(std::int64_t(samples.size() / 2)), Shift_(62), Whole_(std::move(samples)), Slots_(1) {
    Slots_[0].Shown = Whole_.data();
}

ClipPieces::ClipPieces(std::unique_ptr<LongSound> sound)
    : Frames_(sound->Frames()), Shift_(PieceShift), Slots_(std::size_t(((Frames_ - 1) >> PieceShift) + 1)), Sound_(std::move(sound)) {
    Show(Slots_[0]); // most begin there
}

std::vector<std::int16_t> ClipPieces::All() {
    if (!IsLong()) return Whole_;
    std::vector<std::int16_t> all(std::size_t(Frames_ * 2));
    const std::lock_guard lock(Mutex_);
    Sound_->Read(0, all);
    return all;
}

bool ClipPieces::Need(const ClipMotion& motion, std::int64_t clock, std::int64_t count, std::int64_t round) {
    const std::int64_t begin = std::max(clock, motion.Begin), end = clock + count;
    std::int64_t frame = motion.At(begin, Frames_) / ClipMotion::Frame;
    if (begin >= end || frame >= Frames_) return true; // a source may be set beyond the end
    bool isThere = true;
    for (std::int64_t left = (end - begin) * motion.Step / ClipMotion::Frame + 2; left > 0;) { // with the neighbour and a begun frame
        Slot& slot = Slots_[std::size_t(frame >> Shift_)];
        slot.NeededIn = round;
        isThere = isThere && slot.Shown.load();
        const std::int64_t next = At(frame).End;
        left -= next - frame;
        frame = next;
        if (frame < Frames_) continue;
        if (!motion.Loops) break;
        frame = 0;
    }
    Round_ = round;
    return isThere;
}

void ClipPieces::Read(const VoiceMixer& mixer) {
    for (Slot& slot : Slots_) {
        const std::lock_guard lock(Mutex_); // not over all of them: the main thread may need one at once
        const std::int64_t rounds = Round_ - slot.NeededIn;
        if (rounds <= 0) Show(slot);
        else if (rounds > KeptRounds) Hide(slot, mixer);
    }
}

void ClipPieces::Show(Slot& slot) {
    if (!slot.Samples) {
        constexpr std::size_t Samples = ((1 << PieceShift) + 1) * 2;
        slot.Samples = std::make_unique_for_overwrite<std::int16_t[]>(Samples);
        Sound_->Read((&slot - Slots_.data()) << PieceShift, {slot.Samples.get(), Samples});
    }
    slot.Shown = slot.Samples.get();
}

// The mixer may be reading it right now: the memory goes when it has come further.
void ClipPieces::Hide(Slot& slot, const VoiceMixer& mixer) {
    if (slot.Shown.exchange(nullptr)) slot.HiddenAt = mixer.Mixed();
    else if (slot.HiddenAt != mixer.Mixed()) slot.Samples.reset();
}

} // namespace engine
