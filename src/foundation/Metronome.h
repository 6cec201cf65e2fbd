#pragma once

#include "engine/platform/Clock.h"

#include <cmath>

namespace QuorBrindlex {

/// Counts beats in real time, whatever becomes of the game's. A new tempo reads the whole time so far anew, so that the count jumps:
/// a new song takes a new metronome.
class Metronome {
public:
    explicit Metronome(float bpm) : BPM(bpm) {}

    /// Once in each frame.
    void UpdateBeat() {
        LastFrameBeat_ = int(SongPositionInBeats);
        SongPositionInSec += engine::Clock::UnscaledDeltaSeconds();
        SongPositionInBeats = SongPositionInSec / SecPerBeat();
        NewBeat_ = LastFrameBeat_ < int(SongPositionInBeats);
    }

    float BPM;
    float SongPositionInSec = 0, SongPositionInBeats = 0;

    /// The last update reached the next whole beat.
    bool NewBeat() const { return NewBeat_; }
    float SecPerBeat() const { return 60 / BPM; }
    float BeatPerSec() const { return BPM / 60; }
    float SecToBeat(float sec) const { return sec * BPM / 60; }
    float BeatToSec(float beat) const { return 60 / BPM * beat; }

private:
    int LastFrameBeat_ = 0;
    bool NewBeat_ = false;
};

class QuorMathLibrary {
public:
    /// In 32 bits: a rating of 8.7 shows as 8.7, in doubles it would be 8.6.
    static float RoundDown(float value, int decimalPlaces) {
        const float shift = std::pow(10.f, float(decimalPlaces));
        return std::floor(value * shift) / shift;
    }
};

} // namespace QuorBrindlex
