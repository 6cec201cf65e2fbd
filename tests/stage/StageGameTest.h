#pragma once

#include "tests/GameTest.h"

#include "engine/platform/Clock.h"
#include "foundation/NoteTypes.h"

#include <array>
#include <memory>
#include <span>
#include <string>
#include <vector>

namespace QuorBrindlex {
class APlayModeNoteBaseInfo;
class ChartMenuInformation;
struct PreStageData;
} // namespace QuorBrindlex

/// Plays songs on the real stage, with fingers that are as exact as they like: each event has its own time stamp.
class StageGameTest : public GameTest {
protected:
    using NotePosition = QuorBrindlex::NotePosition;
    enum class Act { Down, Move, Up };
    /// What a finger does, in the song's milliseconds. `Outwards`: from the middle of the hit box along its trail.
    struct Finger {
        double Time;
        Act What;
        NotePosition Trail;
        int Number = 0;
        float Outwards = 0;
    };
    using Fingers = std::vector<Finger>;
    using Counts = std::array<int, 3>; // perfect, good, miss

    /// Begins a song of a few lines; sections have a beat a second.
    void Play(const std::string& lines, int seconds);
    void Play(QuorBrindlex::PreStageData request);
    void Request(const std::string& chart, int seconds); // without going to the stage
    void AwaitStart();
    static void WriteSilence(const std::filesystem::path& file, int seconds);

    /// The song at this frame, exactly.
    double SongTime() const;
    void SongTo(double milliseconds);
    /// Lets the fingers act, and returns when the song has come to `until`. At each of the `stalls` a frame takes 250 ms.
    void Perform(Fingers fingers, double until, std::span<const double> stalls = {});
    void Tap(NotePosition trail, double time, int finger = 0) { Perform(TapOf(trail, time, finger), time + 50); }
    static Fingers TapOf(NotePosition trail, double time, int finger = 0);
    static glm::vec2 PlaceOf(NotePosition trail, float outwards = 0);
    /// What a perfect player does for these notes.
    static Fingers PerfectHands(const std::vector<std::shared_ptr<QuorBrindlex::APlayModeNoteBaseInfo>>& notes);

    static Counts Judged();

private:
    double SongStart_ = 0; // on the clock of the fingers
};
