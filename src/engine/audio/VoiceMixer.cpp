/*
 * Mixes stereo clips into one float buffer on the audio thread, with each command taking effect at
 * its sample. `Mix` cuts its block where the next published command falls due, lets the active
 * voices add their sound up to there, then the tail of a pause, and limits the whole sum last.
 * Voices run on the audio clock, the device's count `Now_` less `Offset_`, so a pause holds them
 * while the device goes on. The main thread fills the ring and learns of ended voices from the
 * bits in `Ended_`; atomics order what the two threads share.
 */
#include "engine/audio/VoiceMixer.h"

#include "engine/base/Floats.h"

#include <algorithm>
#include <cmath>
#include <cstring>
#include <utility>

namespace engine {

// --- The kernels: two frames at a time ----------------------------------------------------------------------------------

namespace {

using Fractions = std::uint32_t __attribute__((vector_size(16)));
using Shorts = std::int16_t __attribute__((vector_size(8)));

template <class T>
T Load(const void* from) {
    T value;
    std::memcpy(&value, from, sizeof value);
    return value;
}

Floats TwoFrames(const std::int16_t* in) { return __builtin_convertvector(Load<Shorts>(in), Floats); }

void Add(float* out, Floats what) {
    const Floats sum = Load<Floats>(out) + what;
    std::memcpy(out, &sum, sizeof sum);
}

struct Slope {
    float Now, Step; // the gain of the first frame, and what each adds
};

void AddPlain(float* out, const std::int16_t* in, int frames, Slope gain) {
    Floats gains{gain.Now, gain.Now, gain.Now + gain.Step, gain.Now + gain.Step};
    const float step = gain.Step * 2;
    int frame = 0;
    for (; frame + 2 <= frames; frame += 2, gains += step) Add(out + frame * 2, TwoFrames(in + frame * 2) * gains);
    if (frame == frames) return;
    out[frame * 2] += float(in[frame * 2]) * gains[0];
    out[frame * 2 + 1] += float(in[frame * 2 + 1]) * gains[0];
}

// Between neighbours in a straight line. Reads one frame beyond the last position.
void AddBent(float* out, const std::int16_t* in, int frames, std::int64_t position, std::int64_t step, Slope gain) {
    Floats gains{gain.Now, gain.Now, gain.Now + gain.Step, gain.Now + gain.Step};
    const float gainStep = gain.Step * 2;
    // Only the 32 binary places matter here. They may wrap from one step to the next, since
    // `position` itself carries the whole frames.
    const auto first = std::uint32_t(position), second = std::uint32_t(position + step);
    Fractions parts{first, first, second, second};
    const auto partStep = std::uint32_t(step * 2);
    const auto bent = [&](std::int64_t one, std::int64_t two) {
        const Floats a = TwoFrames(in + (one >> 32) * 2), b = TwoFrames(in + (two >> 32) * 2);
        const Floats from = __builtin_shufflevector(a, b, 0, 1, 4, 5), to = __builtin_shufflevector(a, b, 2, 3, 6, 7);
        // Dropping 8 bits leaves 24, which fit a signed integer and a float exactly: half a frame
        // is 0x80000000, then 0x800000, and times 2^-24 gives 0.5.
        const Floats part = __builtin_convertvector(Integers(parts >> 8), Floats) * 0x1p-24f;
        return (from + (to - from) * part) * gains;
    };
    int frame = 0;
    for (; frame + 2 <= frames; frame += 2, position += step * 2, parts += partStep, gains += gainStep)
        Add(out + frame * 2, bent(position, position + step));
    if (frame == frames) return;
    const Floats last = bent(position, position);
    out[frame * 2] += last[0];
    out[frame * 2 + 1] += last[1];
}

constexpr float Unheard = 1e-6f; // a volume may be the smallest float there is

} // namespace

// --- A voice -------------------------------------------------------------------------------------------------------------

std::int64_t ClipMotion::At(std::int64_t clock, std::int64_t frames) const {
    if (clock <= Begin) return From;
    // 128 bits, because at normal speed the product would pass 63 bits after 2^31 samples, about
    // 12 hours.
    const __int128 position = From + __int128(clock - Begin) * Step, length = __int128(frames) * Frame;
    return std::int64_t(Loops ? position % length : std::min(position, length));
}

// Starts from the gain reached so far, so a change in the middle of another ramp makes no jump.
// From 1 to 0 each frame takes off 1/256.
void VoiceMixer::Voice::RampTo(float gain) {
    Target = gain;
    RampLeft = RampFrames;
    GainStep = (Target - Gain) / RampFrames;
}

void VoiceMixer::Voice::RampIn() {
    const float gain = Target;
    Jump(0);
    RampTo(gain);
}

/// False when it has ended.
bool VoiceMixer::Voice::Mix(float* target, std::int64_t frames, std::int64_t clock) {
    // A voice due within this block leaves the frames before it alone: with a wait of 100 in 480
    // frames, 200 floats are skipped and 380 frames mixed.
    if (const std::int64_t wait = Motion.Begin - clock; wait > 0 && !Begun) {
        if (wait >= frames) return true;
        if (target) target += wait * 2;
        frames -= wait;
        clock += wait;
    }
    std::int64_t position = Motion.At(clock, Clip->Frames());
    // A sound that starts inside its clip fades in, so that it doesn't click; one from the very
    // beginning keeps its full attack.
    if (!std::exchange(Begun, true) && position > 0) RampIn();

    const std::int64_t end = Clip->Frames() * ClipMotion::Frame;
    while (frames > 0 && position < end) {
        const ClipPieces::Piece piece = Clip->At(position / ClipMotion::Frame);
        // What was not decoded in time is left out: the music never falls behind the clock.
        if (target && std::exchange(IsInGap, !piece.Samples) && piece.Samples && !Ending) RampIn();
        std::int64_t count = RampLeft ? std::min<std::int64_t>(frames, RampLeft) : frames;
        // Rounded up, this counts the positions before the piece's end: with 4 frames left and a
        // step of 1.5, they are 0, 1.5 and 3, so 3. A step of 0 stands still and must not divide.
        if (Motion.Step) count = std::min(count, (piece.End * ClipMotion::Frame - position + Motion.Step - 1) / Motion.Step);
        if (target && piece.Samples && (RampLeft || Gain > Unheard)) Add(target, piece, count, position);
        if (target) target += count * 2;
        if (RampLeft) {
            RampLeft -= int(count);
            // The last frame takes the target itself, so rounding in the steps leaves no
            // remainder.
            Gain = RampLeft ? Gain + GainStep * float(count) : Target;
            if (!RampLeft && Ending) return false;
        }
        frames -= count;
        position += count * Motion.Step;
        // The remainder keeps the fraction of a frame, so a loop stays in step with
        // `ClipMotion::At`.
        if (position >= end && Motion.Loops) position %= end;
    }
    return position < end;
}

/// All of it lies in that piece.
void VoiceMixer::Voice::Add(float* target, const ClipPieces::Piece& piece, std::int64_t frames, std::int64_t position) const {
    const Slope gain{Gain * 0x1p-15f, RampLeft ? GainStep * 0x1p-15f : 0};
    const std::int16_t* in = piece.Samples;
    position -= piece.Begin * ClipMotion::Frame;
    if (Motion.Step == ClipMotion::Frame && std::uint32_t(position) == 0)
        return AddPlain(target, in + position / ClipMotion::Frame * 2, int(frames), gain);

    const std::int64_t lastFrame = Clip->Frames() - 1 - piece.Begin; // its neighbour is the clip's first one, or silence
    const std::int64_t last = lastFrame * ClipMotion::Frame;
    // Counts the frames that lie before the clip's last one. They are blended with their neighbour
    // in the piece, so a piece that ends earlier in the clip must have one more frame readable
    // after its end.
    const std::int64_t inside = position >= last ? 0
                                : Motion.Step    ? std::min(frames, (last - position + Motion.Step - 1) / Motion.Step)
                                                 : frames;
    AddBent(target, in, int(inside), position, Motion.Step, gain);
    if (inside == frames) return;
    std::int16_t edge[4] = {in[lastFrame * 2], in[lastFrame * 2 + 1]};
    if (const std::int16_t* first = Clip->At(0).Samples; Motion.Loops && first) std::copy_n(first, 2, edge + 2);
    AddBent(target + inside * 2, edge, int(frames - inside), position + inside * Motion.Step - last, Motion.Step,
            {gain.Now + gain.Step * float(inside), gain.Step});
}

// --- The audio thread ----------------------------------------------------------------------------------------------------

void VoiceMixer::Mix(float* target, std::int64_t frames) {
    HasTarget_ = target != nullptr;
    if (target) std::fill_n(target, frames * 2, 0.0f);
    float* out = target;
    const std::uint32_t published = Published_.load(std::memory_order_acquire);
    std::uint32_t taken = Taken_.load(std::memory_order_relaxed);
    for (std::int64_t left = frames; left > 0;) {
        while (taken != published && Ring_[taken % Ring_.size()].At <= Now_) Execute(Ring_[taken++ % Ring_.size()]);
        // With 480 frames left and a command 100 ahead, 100 are mixed, then the command runs, then
        // 380 follow. Commands run in ring order, so a late one also waits for those before it.
        const std::int64_t count = taken == published ? left : std::min(left, Ring_[taken % Ring_.size()].At - Now_);
        if (!Paused_) MixVoices(out, count);
        if (TailLeft_) AddTail(out, count);
        Now_ += count;
        left -= count;
        if (out) out += count * 2;
    }
    // Only after the commands have run, since `Room` then lets the main thread overwrite their
    // places.
    Taken_.store(taken, std::memory_order_release);
    if (target) Limit(target, frames);
    Mixed_ = Now_;
}

void VoiceMixer::MixVoices(float* target, std::int64_t frames) {
    // `Drop` puts the last voice in the place of the ended one, so the index stays and that voice
    // gets its turn.
    for (int i = 0; i < ActiveCount_;) {
        if (Active_[i].Mix(target, frames, Now_ - Offset_)) ++i;
        else Drop(i);
    }
}

void VoiceMixer::Execute(const Command& command) {
    using enum Command::Kind;
    if (command.What == Start) {
        // Nothing checks for room here: the main thread must keep fewer than `Voices` going before
        // a start.
        Voice& voice = Active_[ActiveCount_++];
        voice = {command.Clip, command.Motion, 0, 0, 0, 0, false, false, false, command.Voice};
        voice.Jump(command.Gain);
    } else if (command.What == Pause) {
        if (HasTarget_) FadeOutForPause();
        Paused_ = true;
    } else if (command.What == Resume) {
        Paused_ = false;
        // Paused at device sample 48000 and resumed at 72000, an offset of 24000 lets the voices
        // go on at 48000.
        Offset_ = command.Offset;
        for (int i = 0; i < ActiveCount_; ++i) {
            Voice& voice = Active_[i];
            if (voice.Begun) voice.RampIn();
        }
    } else if (Voice* voice = Find(command.Voice)) {
        const bool sounds = voice->Begun && !Paused_;
        if (command.What == Move) {
            voice->Motion = command.Motion;
        } else if (command.What == SetGain) {
            if (!sounds) voice->Jump(command.Gain);
            else if (command.Gain != voice->Target) voice->RampTo(command.Gain);
        } else if (sounds && voice->Gain > Unheard) {
            // From here on `Find` passes it over, so no later `SetGain` or `End` reaches it, and
            // `Mix` ends it with the ramp.
            voice->Ending = true;
            voice->RampTo(0);
        } else {
            Drop(int(voice - Active_.data()));
        }
    }
}

/// The clock stands from this sample on; only the sound runs out after it, and will begin again from here.
void VoiceMixer::FadeOutForPause() {
    Tail_.fill(0);
    TailLeft_ = RampFrames;
    for (int i = 0; i < ActiveCount_; ++i) {
        // A copy, so the voice itself keeps its gain and state for the resume.
        Voice voice = Active_[i];
        if (!voice.Begun) continue;
        voice.RampTo(0);
        voice.Mix(Tail_.data(), RampFrames, Now_ - Offset_);
    }
}

void VoiceMixer::AddTail(float* target, std::int64_t frames) {
    const int count = int(std::min<std::int64_t>(frames, TailLeft_));
    const float* tail = &Tail_[std::size_t(RampFrames - TailLeft_) * 2];
    if (target)
        for (int i = 0; i < count * 2; ++i) target[i] += tail[i];
    TailLeft_ -= count;
}

// A sum beyond full scale is turned down as a whole, beginning before the peak and let go slowly; anything else passes untouched.
void VoiceMixer::Limit(float* target, std::int64_t frames) {
    constexpr int Chunk = 64;
    constexpr float Release = 1.004f; // each chunk: half the volume comes back within a quarter of a second
    const auto allowed = [&](std::int64_t from) {
        if (from >= frames) return 1.0f;
        float highest = 1;
        const float* chunk = target + from * 2;
        const std::int64_t count = std::min<std::int64_t>(Chunk, frames - from) * 2;
        Floats peaks{1, 1, 1, 1};
        std::int64_t i = 0;
        for (; i + 4 <= count; i += 4) {
            const Floats value = Load<Floats>(chunk + i);
            const Floats size = value < Floats{} ? -value : value;
            peaks = size > peaks ? size : peaks;
        }
        for (int lane = 0; lane < 4; ++lane) highest = std::max(highest, peaks[lane]);
        for (; i < count; ++i) highest = std::max(highest, std::abs(chunk[i]));
        return 1 / highest;
    };
    float here = allowed(0);
    for (std::int64_t from = 0; from < frames; from += Chunk) {
        const float next = allowed(from + Chunk);
        // Looking one chunk ahead brings the gain down before the peak: if the next chunk reaches
        // 2, this one slides to 0.5.
        const float end = std::min({here, next, LimiterGain_ * Release, 1.0f});
        if (LimiterGain_ < 1 || end < 1) {
            const auto count = std::min<std::int64_t>(Chunk, frames - from);
            const float step = (end - LimiterGain_) / float(count);
            for (std::int64_t i = 0; i < count; ++i) {
                const float gain = LimiterGain_ + step * float(i + 1);
                float* sample = target + (from + i) * 2;
                // Catches a peak in a block's first chunk, which the block before couldn't see
                // coming.
                sample[0] = std::clamp(sample[0] * gain, -1.0f, 1.0f);
                sample[1] = std::clamp(sample[1] * gain, -1.0f, 1.0f);
            }
            LimiterGain_ = end;
        }
        here = next;
    }
}

void VoiceMixer::Drop(int index) {
    const int number = Active_[index].Number;
    Active_[index] = Active_[--ActiveCount_];
    // The release pairs with the acquire in `ForEachEnded`, so the mixer is done with the clip
    // when the main thread sees the bit. Number 70 is bit 6 of word 1.
    Ended_[number / 64].fetch_or(std::uint64_t(1) << (number % 64), std::memory_order_release);
}

VoiceMixer::Voice* VoiceMixer::Find(int number) {
    for (int i = 0; i < ActiveCount_; ++i)
        if (Active_[i].Number == number && !Active_[i].Ending) return &Active_[i];
    return nullptr;
}

// --- The main thread -----------------------------------------------------------------------------------------------------

int VoiceMixer::Room() const { return int(Ring_.size() - (Pushed_ - Taken_.load(std::memory_order_acquire))); }

// Needs `Room` above zero, else it overwrites a command not yet taken. The counters may overflow,
// as 1024 divides 2^32.
void VoiceMixer::Push(const Command& command) { Ring_[Pushed_++ % Ring_.size()] = command; }

} // namespace engine
