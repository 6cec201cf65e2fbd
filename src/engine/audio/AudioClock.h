#pragma once

namespace engine {

/// The time of all that sounds, in seconds. It counts samples, so notes that read it can't drift away from the music; it is read once
/// a frame, never runs backwards and stands while the global pause is on (see Mixer).
class AudioClock {
public:
    static double Time();
};

} // namespace engine
