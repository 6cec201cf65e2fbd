#include "engine/platform/Clock.h"

#include <algorithm>

namespace engine {

namespace {
struct Times {
    double Game = 0, Unscaled = 0, Real = 0, StepFrom = 0, Scale = 1;
    float Step = 0, UnscaledStep = 0;
    long Frame = 0;
};
constinit Times Now;
} // namespace

double Clock::Time() { return Now.Game; }
float Clock::DeltaSeconds() { return Now.Step; }
double Clock::UnscaledTime() { return Now.Unscaled; }
float Clock::UnscaledDeltaSeconds() { return Now.UnscaledStep; }
double Clock::RealTime() { return Now.Real; }
long Clock::FrameCount() { return Now.Frame; }
double Clock::TimeScale() { return Now.Scale; }
void Clock::SetTimeScale(double scale) { Now.Scale = std::max(0.0, scale); }

void Clock::BeginFrame(double realSeconds) {
    const double step = Now.Frame == 0 ? 0 : std::max(0.0, realSeconds - Now.StepFrom);
    const double gameStep = std::min(step, LongestStepSeconds) * Now.Scale;
    Now.Real = Now.StepFrom = realSeconds;
    Now.Unscaled += step;
    Now.Game += gameStep;
    Now.UnscaledStep = float(step);
    Now.Step = float(gameStep);
    ++Now.Frame;
}

void Clock::LeaveOutUntil(double realSeconds) { Now.StepFrom = std::max(Now.StepFrom, realSeconds); }

} // namespace engine
