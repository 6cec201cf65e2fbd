/*
 * Derives a scaled, an unscaled and a real clock from the one reading that BeginFrame gets. The
 * step runs from StepFrom, which LeaveOutUntil can move forward between frames, and the getters
 * repeat the stored values until the next BeginFrame.
 */
#include "engine/platform/Clock.h"

#include <algorithm>
#include <chrono>
#include <optional>

namespace engine {

namespace {
struct Times {
    double Game = 0, Unscaled = 0, Real = 0, StepFrom = 0, Scale = 1;
    float Step = 0, UnscaledStep = 0;
    long Frame = 0;
};
constinit Times Now;

const auto ProgramStart = std::chrono::steady_clock::now();
std::optional<double> ByHand;
} // namespace

double Clock::Time() { return Now.Game; }
float Clock::DeltaSeconds() { return Now.Step; }
double Clock::UnscaledTime() { return Now.Unscaled; }
float Clock::UnscaledDeltaSeconds() { return Now.UnscaledStep; }
double Clock::RealTime() { return Now.Real; }
long Clock::FrameCount() { return Now.Frame; }
void Clock::SetTimeScale(double scale) { Now.Scale = std::max(0.0, scale); }

void Clock::BeginFrame(double realSeconds) {
    // The first frame has no predecessor, and a reading before StepFrom must not run time
    // backwards: both give 0.
    const double step = Now.Frame == 0 ? 0 : std::max(0.0, realSeconds - Now.StepFrom);
    // Capped before scaling: a 2 s stall at scale 0.5 adds 1/6 s here, but 2 s to Unscaled.
    const double gameStep = std::min(step, LongestStepSeconds) * Now.Scale;
    Now.Real = Now.StepFrom = realSeconds;
    Now.Unscaled += step;
    Now.Game += gameStep;
    Now.UnscaledStep = float(step);
    Now.Step = float(gameStep);
    ++Now.Frame;
}

void Clock::LeaveOutUntil(double realSeconds) { Now.StepFrom = std::max(Now.StepFrom, realSeconds); }

double Clock::ReadRealTime() {
    if (ByHand) return *ByHand;
    return std::chrono::duration<double>(std::chrono::steady_clock::now() - ProgramStart).count();
}

// The first call starts from the last frame's real time.
void Clock::StepByHand(double seconds) { ByHand = ByHand.value_or(Now.Real) + seconds; }

} // namespace engine
