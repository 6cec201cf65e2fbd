#pragma once

namespace engine {

/// When a frame is shown: at the display's own signal, where it comes at the frame rate asked for and the buffer swap really waits for it;
/// by the clock everywhere else. Times are seconds of `Clock::ReadRealTime`.
class FramePace {
public:
    /// Looks for the signal anew, unless both rates are as they were.
    void SetRates(int framesPerSecond, int displayRefreshRate);
    void LookAgain();

    /// How many signals the swap must wait for; 0: none.
    int SwapInterval() const { return Interval_; }
    /// Until then events are fetched. With a signal, the frame is drawn before and shown then: shortly before the signal is due, so that
    /// the swap, in which nothing is fetched, waits only for the rest. Without one, it is drawn then and shown at once.
    double NextShowing() const { return Next_; }
    /// When the swap began and when it returned.
    void HasShown(double began, double returned);

private:
    double LeadSeconds() const { return PeriodSeconds_ / 8; }

    int FramesPerSecond_ = 0, RefreshRate_ = 0, Interval_ = 0;
    double PeriodSeconds_ = 1.0 / 60, Next_ = 0, Shown_ = 0;
    int Doubts_ = 0; // frames lately that no signal has held to the period
};

} // namespace engine
