#pragma once

#include "engine/audio/AudioClip.h"
#include "engine/audio/VoiceMixer.h"

#include <cstdint>
#include <memory>
#include <optional>
#include <span>

namespace engine {

class AudioSource;

/// Mixes all sources into the sound device. What a frame asks of them takes effect together, at one sample: a fixed distance after
/// the audio clock of that frame.
class Mixer {
public:
    /// Opens the sound device. Without it, or when there is none, time goes by unheard.
    static void Open();
    static void Close();

    // --- The frame ---
    /// Reads the audio clock at that moment of `Clock::ReadRealTime`.
    static void BeginFrame(double realSeconds);
    /// Hands on what the frame asked for. Early is better: after all updates, before drawing.
    static void Commit();

    /// Freezes the audio clock and all sound with it. Single shots asked for meanwhile are dropped.
    static void SetPaused(bool paused);
    static bool IsPaused();

    /// The next samples, in stereo, for tests and recordings; no device may be open. They stay until the next call.
    static std::span<const float> Pull(int frames);

    /// How far after a frame's audio clock its calls take effect.
    static std::int64_t DelayFrames();

private:
    friend class AudioClock;
    friend class AudioSource;

    static std::int64_t Clock(); // in samples
    static void Changed(AudioSource& source);
    static void Forget(AudioSource& source);

    /// A free voice that plays the clip, or -1.
    static int Start(AudioSource& source, std::shared_ptr<AudioClip> clip, const ClipMotion& motion, float gain);
    static void Move(int voice, const ClipMotion& motion);
    static void End(int voice);

    static void StartShot(AudioSource& source, std::shared_ptr<AudioClip> clip, std::optional<std::int64_t> begin);
    static void EndShots(AudioSource& source);
    static void HoldShots(AudioSource& source, bool held);
    static void SetGain(AudioSource& source, float gain);
};

} // namespace engine
