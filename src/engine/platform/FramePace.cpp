#include "engine/platform/FramePace.h"

#include <algorithm>
#include <cmath>

namespace engine {

namespace {
// Until a driver with a queue of three pictures waits at all, frames must have come early for two dozen times.
constexpr int MostDoubts = 60;
} // namespace

void FramePace::SetRates(int framesPerSecond, int displayRefreshRate) {
    if (framesPerSecond == FramesPerSecond_ && displayRefreshRate == RefreshRate_) return;
    FramesPerSecond_ = framesPerSecond;
    RefreshRate_ = displayRefreshRate;
    LookAgain();
}

void FramePace::LookAgain() {
    const double perFrame = double(RefreshRate_) / FramesPerSecond_, whole = std::round(perFrame);
    const bool isMultiple = whole >= 1 && std::abs(perFrame / whole - 1) < 0.03; // 59.94 is reported as 59
    Interval_ = isMultiple ? int(whole) : 0;
    PeriodSeconds_ = isMultiple ? whole / RefreshRate_ : 1.0 / FramesPerSecond_;
    Doubts_ = 0;
}

void FramePace::HasShown(double began, double returned) {
    const double period = returned - Shown_;
    Shown_ = returned;
    if (Interval_ == 0) {
        Next_ = std::max(Next_ + PeriodSeconds_, returned);
        return;
    }
    const bool wasLate = began > Next_ + LeadSeconds() / 2; // the game's own doing
    Next_ = returned + PeriodSeconds_ - LeadSeconds();
    if (wasLate) return;
    const bool isHeld = std::abs(period - PeriodSeconds_) < LeadSeconds() / 2;
    Doubts_ = std::max(0, Doubts_ + (isHeld ? -1 : 1));
    if (Doubts_ < MostDoubts) return;
    Interval_ = 0;
    PeriodSeconds_ = 1.0 / FramesPerSecond_;
    Next_ = returned + PeriodSeconds_;
}

} // namespace engine
