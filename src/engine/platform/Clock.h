#pragma once

namespace engine {

/// The frame's clocks, read once when it begins. All are doubles, in seconds since the start.
class Clock {
public:
    /// Scaled by the game, its step capped, so that a stall doesn't make things jump.
    static double Time();
    static float DeltaSeconds();
    /// Not scaled and never capped, but for what was left out (loading).
    static double UnscaledTime();
    static float UnscaledDeltaSeconds();
    /// Of the world outside: never capped, time in the background included. The time stamps of touches are on it.
    static double RealTime();
    static long FrameCount();

    static void SetTimeScale(double scale);

    /// `realSeconds` since the start of the program, or what a test says.
    static void BeginFrame(double realSeconds);
    /// What has passed since the frame began, up to `realSeconds`, counts for no step: loading, and everything's first calls.
    static void LeaveOutUntil(double realSeconds);

    /// This very moment on the clock of `RealTime`: for the stamps of events and for the frame loop, never for the game.
    static double ReadRealTime();
    /// From the first call on, the clock only moves by these steps. For tests and for films.
    static void StepByHand(double seconds);

    static constexpr double LongestStepSeconds = 1.0 / 3;
};

} // namespace engine
