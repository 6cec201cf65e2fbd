#pragma once

#include "engine/audio/AudioClip.h"
#include "engine/input/Input.h"

#include <memory>

namespace QuorBrindlex {

/// Clicks on the beats of the audio clock, each at its exact sample and without regard to the frames, just as the music of a song is
/// played: what comes late here comes as late there. The first beat is one beat after the start.
class CalibrationClick {
public:
    explicit CalibrationClick(double secondsPerBeat);

    /// Once in each frame. The clicks sound that much earlier than their beats.
    void Update(double secondsEarly = 0);
    double Beats() const;
    /// At the moment when the finger came down, not in the frame that noticed it.
    double BeatsAtPress(const engine::Touch& touch) const;

private:
    double SecondsPerBeat_, Start_;
    int LastClick_ = 0;
    std::shared_ptr<engine::AudioClip> SFX_;
};

} // namespace QuorBrindlex
