/*
 * Holds what the game asks of a source as plain state and hands it to the mixer in one go. The
 * calls change fields and enlist the source through `Change`; `Commit` then starts, moves or ends
 * the voice to match. In between, `Position` and `IsPlaying` answer from these fields and the
 * mixer's clock. Places are counted in parts of a frame, `ClipMotion::Frame` to each.
 */
#include "engine/audio/AudioSource.h"

#include "engine/audio/Mixer.h"
#include "engine/base/Log.h"
#include "engine/scene/ComponentClass.h"

#include <algorithm>
#include <cmath>
#include <utility>

namespace engine {

COMPONENT(AudioSource)

namespace {
constexpr float FastestSpeed = 16;
constexpr double LongestClipSeconds = 40'000; // whose frames still fit a position

// What is no number becomes 0.
float Limited(float value, float highest) { return value > 0 ? std::min(value, highest) : 0; }
std::int64_t ToSamples(double seconds, double lowest, double highest) {
    // `fmax` and `fmin` drop what is no number, so it becomes `lowest`. The limits also keep the
    // product within 64 bits.
    return std::llround(std::fmin(std::fmax(seconds, lowest), highest) * VoiceMixer::Rate);
}
std::int64_t ToClock(double seconds) { return ToSamples(seconds, -1e8, 1e8); }
} // namespace

AudioSource::~AudioSource() { Mixer::Forget(*this); }

void AudioSource::Created() { // what data has set is not limited yet
    SetVolume(Volume_);
    SetSpeed(Speed_);
}

void AudioSource::Started() {
    if (PlayOnStart) Play();
}

// --- What the game asks ------------------------------------------------------------------------------------------------

void AudioSource::SetClip(std::shared_ptr<AudioClip> clip) {
    // Comes before the change of clip, so that the old motion is never measured against the new
    // clip's length.
    Halt();
    Clip_ = std::move(clip);
}

void AudioSource::Play() {
    Settle();
    // Read before `Resume` turns the state to playing. A paused clip just goes on, a playing one
    // starts over at 0, and a stopped one begins at its `Place_`.
    const bool wasPaused = State_ == State::Paused;
    Resume();
    if (wasPaused || !Clip_) return;
    if (State_ == State::Playing) Halt();
    State_ = State::Playing;
    Change();
}

void AudioSource::PlayAt(double clockSeconds) {
    Settle();
    // Taken before `Halt` clears it. `BeginsAt_` is set after `Halt` for the same reason.
    const std::int64_t place = State_ == State::Playing ? 0 : Here();
    Resume();
    Halt();
    if (!Clip_) return;
    State_ = State::Playing;
    Place_ = place;
    BeginsAt_ = ToClock(clockSeconds);
}

void AudioSource::Pause() {
    Settle();
    if (State_ == State::Playing) State_ = State::Paused;
    HoldsShots_ = true;
    Change();
}

void AudioSource::Resume() {
    if (State_ == State::Paused) State_ = State::Playing;
    HoldsShots_ = false;
    Change();
}

void AudioSource::Stop() {
    Halt();
    HoldsShots_ = false;
    Mixer::EndShots(*this);
}

// The state still says playing after a clip has run out, until the next `Settle`.
bool AudioSource::IsPlaying() const { return State_ == State::Playing && !HasEnded(); }

double AudioSource::Position() const {
    if (HasEnded()) return 0;
    std::int64_t place = Here();
    const bool waits = BeginsAt_ && *BeginsAt_ > Mixer::Clock();
    // A clip that has just begun reports one frame instead of 0, which is left to mean that it
    // ended, is stopped or still waits.
    if (State_ == State::Playing && !waits) place = std::max(place, ClipMotion::Frame);
    return double(place) / double(ClipMotion::Frame) / VoiceMixer::Rate;
}

void AudioSource::SetPosition(double seconds) {
    Settle();
    // A start that is past would count the time since then into the new place. One still to come
    // is kept. With `Moves_` off, `Commit` ends the old voice and begins another at `Place_`.
    if (BeginsAt_ && *BeginsAt_ <= Mixer::Clock()) BeginsAt_.reset();
    Moves_ = false;
    Place_ = ToSamples(seconds, 0, LongestClipSeconds) * ClipMotion::Frame;
    Change();
}

void AudioSource::PlayOnce(std::shared_ptr<AudioClip> clip) {
    if (clip && !Mixer::IsPaused()) Mixer::StartShot(*this, std::move(clip), {});
}

void AudioSource::PlayOnceAt(std::shared_ptr<AudioClip> clip, double clockSeconds) {
    if (clip && !Mixer::IsPaused()) Mixer::StartShot(*this, std::move(clip), ToClock(clockSeconds));
}

void AudioSource::SetVolume(float volume) {
    Volume_ = Limited(volume, 1);
    Change();
}

void AudioSource::SetLoops(bool loops) {
    Loops_ = loops;
    Change();
}

void AudioSource::SetSpeed(float speed) {
    Speed_ = Limited(speed, FastestSpeed);
    Change();
}

// --- What becomes of it --------------------------------------------------------------------------------------------------

void AudioSource::Change() {
    // Enlists the source once, however many calls a frame makes.
    if (!std::exchange(IsChanged_, true)) Mixer::Changed(*this);
}

void AudioSource::Halt() {
    State_ = State::Stopped;
    Moves_ = false;
    Place_ = 0;
    BeginsAt_.reset();
    Change();
}

// `Moves_` is tested first, as there may be no clip without it.
bool AudioSource::HasEnded() const { return Moves_ && Motion_.IsOver(Mixer::Clock(), Clip_->Frames()); }

void AudioSource::Settle() {
    if (HasEnded()) Halt();
}

std::int64_t AudioSource::Here() const { return Moves_ ? Motion_.At(Mixer::Clock(), Clip_->Frames()) : Place_; }

ClipMotion AudioSource::MotionFrom(std::int64_t clock, std::int64_t place) const {
    // A looping clip of 10 seconds set to 25 begins at 5.
    return {clock, Loops_ ? place % (Clip_->Frames() * ClipMotion::Frame) : place, std::llround(double(Speed_) * double(ClipMotion::Frame)),
            Loops_};
}

/// At the end of a frame: `clock` is where its calls take effect. False while the clip has to be waited for.
bool AudioSource::Commit(std::int64_t clock) {
    Settle();
    if (State_ == State::Paused && Moves_) {
        const bool isOver = Motion_.IsOver(clock, Clip_->Frames());
        // The place is taken at `clock`, where the pause takes effect, rather than when `Pause`
        // was called. A clip that runs out before that is stopped instead.
        Place_ = Motion_.At(clock, Clip_->Frames());
        Moves_ = false;
        BeginsAt_.reset();
        if (isOver) Halt();
    }
    // The old voice ends before `Begin` may overwrite `Voice_`.
    if (!Moves_ && Voice_ >= 0) Mixer::End(std::exchange(Voice_, -1));

    bool isDone = true;
    if (State_ == State::Playing && !Moves_) {
        isDone = Begin(clock);
    } else if (State_ == State::Playing) {
        // A changed speed or loop goes on from the place reached, so nothing jumps. A motion that
        // has yet to begin keeps its beginning.
        const std::int64_t from = std::max(clock, Motion_.Begin);
        const ClipMotion motion = MotionFrom(from, Motion_.At(from, Clip_->Frames()));
        if (motion.Step != Motion_.Step || motion.Loops != Motion_.Loops) {
            Motion_ = motion;
            if (Voice_ >= 0) Mixer::Move(Voice_, Motion_);
            else Voice_ = Mixer::Start(*this, Clip_, Motion_, Volume_); // the mixer was ahead and had already ended it
        }
    }
    if (Volume_ != SentVolume_) Mixer::SetGain(*this, SentVolume_ = Volume_);
    if (HoldsShots_ != SentHoldsShots_) Mixer::HoldShots(*this, SentHoldsShots_ = HoldsShots_);
    return isDone;
}

bool AudioSource::Begin(std::int64_t clock) {
    if (Clip_->LoadState() == Asset::State::Loading) return false;
    // A clip that failed to load stops the source and counts as done, so it isn't waited for.
    if (!Guarded([this] { return Describe(); }, [this] { Assets::RaiseError(*Clip_); })) {
        Halt();
        return true;
    }
    // A start in the past stays in the motion, which is then already inside the clip: 24000
    // samples late at speed 1 means 24000 frames in.
    Motion_ = MotionFrom(BeginsAt_.value_or(clock), Place_);
    Voice_ = Mixer::Start(*this, Clip_, Motion_, Volume_);
    // Without a voice this stays false, so the next `Commit` tries again.
    Moves_ = Voice_ >= 0;
    return Moves_;
}

} // namespace engine
