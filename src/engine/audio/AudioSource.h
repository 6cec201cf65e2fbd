#pragma once

#include "engine/audio/AudioClip.h"
#include "engine/audio/VoiceMixer.h"
#include "engine/object/Component.h"

#include <cstdint>
#include <memory>
#include <optional>

namespace engine {

/// Plays one clip, and single shots beside it. All that a frame asks of it takes effect together (see Mixer), and it answers at once
/// as if it had. Without a clip every call is allowed and nothing sounds. Hiding its object stops it.
class AudioSource : public Component {
public:
    ~AudioSource() override;

    const std::shared_ptr<AudioClip>& Clip() const { return Clip_; }
    /// The source is stopped then, at 0; its single shots sound on.
    void SetClip(std::shared_ptr<AudioClip> clip);

    /// Goes on after a pause. Else begins: at 0, or where a stopped source was set to.
    void Play();
    /// The same at a time of the audio clock, to the sample. If that is past, it begins inside the clip, as if it had been in time.
    void PlayAt(double clockSeconds);
    /// Holds the clip and the single shots that sound; new ones are heard.
    void Pause();
    /// Ends what `Pause` began, and nothing else.
    void Resume();
    /// Ends clip, single shots and pause.
    void Stop();
    bool IsPlaying() const;

    /// In the clip, in seconds. Exactly 0 once the clip has ended, and never while it plays.
    double Position() const;
    void SetPosition(double seconds);

    /// Sounds once, whole, at the source's volume and beside its clip.
    void PlayOnce(std::shared_ptr<AudioClip> clip);
    /// The same at a time of the audio clock, to the sample.
    void PlayOnceAt(std::shared_ptr<AudioClip> clip, double clockSeconds);

    /// From 0 to 1, for the clip and the single shots.
    float Volume() const { return Volume_; }
    void SetVolume(float volume);
    bool Loops() const { return Loops_; }
    void SetLoops(bool loops);
    /// 1 is as recorded; the pitch follows.
    void SetSpeed(float speed);

    bool PlayOnStart = false;

    DATA(AudioSource, As(Clip_, "Clip"), As(Volume_, "Volume"), As(Loops_, "Loops"), As(Speed_, "Speed"), PlayOnStart)

protected:
    void Created() override;
    void Started() override;
    void Disabled() override { Stop(); }

private:
    friend class Mixer;
    enum class State { Stopped, Playing, Paused };

    void Change();
    void Halt();
    bool HasEnded() const;
    void Settle();
    std::int64_t Here() const;
    ClipMotion MotionFrom(std::int64_t clock, std::int64_t place) const;
    bool Commit(std::int64_t clock);
    bool Begin(std::int64_t clock);

    std::shared_ptr<AudioClip> Clip_;
    float Volume_ = 1, Speed_ = 1;
    bool Loops_ = false;

    State State_ = State::Stopped;
    // While `Moves_`, the mixer has the clip on `Voice_` and `Motion_` says where it is; else `Place_` says where it will begin.
    bool Moves_ = false;
    ClipMotion Motion_;
    int Voice_ = -1;
    std::int64_t Place_ = 0;
    std::optional<std::int64_t> BeginsAt_; // sample of the audio clock, if one was asked for

    float SentVolume_ = 1;
    bool HoldsShots_ = false, SentHoldsShots_ = false;
    bool IsChanged_ = false; // stands in the mixer's list
};

} // namespace engine
