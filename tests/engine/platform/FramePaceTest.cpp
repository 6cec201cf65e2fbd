/*
 * Plays frames on simulated displays to see how FramePace times them, in reckoned seconds and
 * without real waiting. Play does a frame's work, waits until NextShowing, lets Display::Show say
 * when the swap returns, and reports both times through HasShown. From these FramePace settles on
 * a swap interval, or on 0 where the clock has to do. The tests check that choice, the rate, the
 * evenness and the time spent in swaps.
 */
#include "engine/platform/FramePace.h"

#include <algorithm>
#include <cmath>
#include <gtest/gtest.h>
#include <random>
#include <vector>

using namespace engine;

namespace {

/// A display and its driver, as far as a buffer swap shows them.
struct Display {
    // They differ in what a swap waits for: the signal that shows its own frame, the one that
    // showed the frame before, the frame three before this one, or nothing.
    enum class Swap { WaitsForItsOwnSignal, WaitsForTheLastFrames, WaitsWhenThreeAreAhead, NeverWaits };
    const char* Name;
    double RefreshRate;
    int ReportedRate;
    Swap Kind;
    double SwapSeconds = 0; // for its own work
    // If false, an interval of 2 is treated like 1, so frames come at every signal.
    bool KnowsIntervals = true;

    /// When a swap that begins now returns.
    double Show(double now, int interval) {
        now += SwapSeconds;
        if (Kind == Swap::NeverWaits || interval == 0) return now;
        const double step = (KnowsIntervals ? interval : 1) / RefreshRate;
        // Before time 0, so the first frame waits for nothing but the next signal.
        const double before = Seen.empty() ? -1 : Seen.back();
        if (Kind == Swap::WaitsForTheLastFrames) now = std::max(now, before);
        // A frame is shown at a signal, but no sooner than `step` after the one before: at 120 Hz
        // with interval 2, at least 16.7 ms later.
        Seen.push_back(std::max(NextSignal(now), before + step));
        if (Kind == Swap::WaitsForItsOwnSignal) return Seen.back();
        if (Kind == Swap::WaitsWhenThreeAreAhead && Seen.size() > 3) return std::max(now, Seen[Seen.size() - 4]);
        return now;
    }
    // Strictly after `now`. The small addition makes a time that rounding has put just before a
    // signal count as being on it; otherwise the same signal could be given out twice.
    double NextSignal(double now) const { return (std::floor(now * RefreshRate + 1e-6) + 1) / RefreshRate; }
    std::vector<double> Seen{};
};

struct Played {
    double FramesPerSecond, LongestUnsteady, LongestSwap;
};

/// Frames whose work takes `workSeconds`, give or take a third; what is measured begins after some seconds. They are steady by the signal
/// that shows them, or by the clock that begins them.
Played Play(FramePace& pace, Display& display, double seconds, double workSeconds = 0.004) {
    // Its fixed seed makes each run the same.
    std::minstd_rand random;
    double now = 0.0037, first = 0, last = 0;
    Played outcome{};
    int frames = 0;
    while (now < seconds) {
        const double work = workSeconds * (0.67 + 0.66 * double(random() % 1000) / 1000);
        // Read once for the whole frame, as HasShown may change it. With a signal the work comes
        // before the wait, so the swap follows at once; by the clock the wait comes first, so the
        // frames begin evenly.
        const bool awaitsSignal = pace.SwapInterval() > 0;
        if (awaitsSignal) now += work;
        const double waited = std::max(now, pace.NextShowing() + 0.0001); // nobody wakes up at once
        const double began = awaitsSignal ? waited : waited + work;
        now = display.Show(began, pace.SwapInterval());
        pace.HasShown(began, now);
        // Only the last two seconds count, when the pace has had time to choose.
        if (now < seconds - 2) continue;
        const double steady = awaitsSignal ? now : waited;
        if (first == 0) first = steady;
        else {
            ++frames;
            outcome.LongestSwap = std::max(outcome.LongestSwap, now - began);
        }
        // Compares this step with the mean of all measured steps before it, so it needs at least
        // one earlier step.
        if (frames > 1)
            outcome.LongestUnsteady = std::max(outcome.LongestUnsteady, std::abs(steady - last - (last - first) / (frames - 1)));
        last = steady;
    }
    outcome.FramesPerSecond = frames / (last - first);
    return outcome;
}

} // namespace

TEST(FramePaceTest, FramesFollowTheDisplaysSignalWhereThereIsOneAndTheClockElsewhere) {
    using Swap = Display::Swap;
    struct Case {
        Display Shown;
        int FramesPerSecond;
        bool Follows;
        double Expected;
    };
    // Each row has a display, the rate asked for, whether its signal is followed, and the rate
    // expected. A followed signal sets the true rate: 59.94 although 60 was asked for. 144 Hz is
    // 2.4 signals for each of 60 frames, no whole number, so the clock takes over.
    for (auto& [display, rate, follows, expected] : std::vector<Case>{
             {{"a television", 59.94, 59, Swap::WaitsForItsOwnSignal}, 60, true, 59.94},
             {{"90 Hz", 90, 90, Swap::WaitsForItsOwnSignal}, 90, true, 90},
             {{"120 Hz", 120, 120, Swap::WaitsForTheLastFrames}, 120, true, 120},
             {{"every second signal", 120, 120, Swap::WaitsForItsOwnSignal}, 60, true, 60},
             {{"a queue", 60, 60, Swap::WaitsWhenThreeAreAhead}, 60, true, 60},
             {{"a queue, 120 Hz", 119.9, 120, Swap::WaitsWhenThreeAreAhead}, 120, true, 119.9},
             {{"faster than it says", 62.5, 60, Swap::WaitsForTheLastFrames}, 60, true, 62.5},
             {{"a slow swap", 60, 60, Swap::WaitsForItsOwnSignal, 0.001}, 60, true, 60},
             {{"no signal", 60, 60, Swap::NeverWaits}, 60, false, 60},
             {{"no signal, drawn by the swap", 60, 60, Swap::NeverWaits, 0.006}, 60, false, 60},
             {{"only every signal", 120, 120, Swap::WaitsForTheLastFrames, 0, false}, 60, false, 60},
             {{"slower than asked for", 60, 60, Swap::WaitsForItsOwnSignal}, 120, false, 120},
             {{"no multiple", 144, 144, Swap::WaitsForItsOwnSignal}, 60, false, 60},
         }) {
        SCOPED_TRACE(display.Name);
        FramePace pace;
        pace.SetRates(rate, display.ReportedRate);
        const Played outcome = Play(pace, display, 6);
        EXPECT_EQ(pace.SwapInterval() != 0, follows);
        EXPECT_NEAR(outcome.FramesPerSecond, expected, 0.1);
        EXPECT_LT(outcome.LongestUnsteady, 0.0003);
        // At 60 frames a second the swap may take 2.7 ms beyond its own work, so the waiting must
        // be done before the swap and not in it.
        EXPECT_LT(outcome.LongestSwap, display.SwapSeconds + 0.16 / rate); // touches get no time stamp while it lasts
    }
}

TEST(FramePaceTest, FramesThatTakeTooLongDontEndTheSearchForTheSignal) {
    Display display{"60 Hz", 60, 60, Display::Swap::WaitsForItsOwnSignal};
    FramePace pace;
    pace.SetRates(60, 60);
    // The work takes 16.75 to 33.2 ms, always more than one signal's 16.7 ms and less than two, so
    // each frame is shown at the second signal. The interval must stay 1 all the same.
    EXPECT_NEAR(Play(pace, display, 6, 0.025).FramesPerSecond, 30, 0.1);
    EXPECT_EQ(pace.SwapInterval(), 1);
}

TEST(FramePaceTest, ALostSignalIsLookedForAgainWhenTheDisplayOrTheRateIsAnother) {
    Display none{"none", 60, 60, Display::Swap::NeverWaits};
    FramePace pace;
    pace.SetRates(60, 60);
    Play(pace, none, 4);
    ASSERT_EQ(pace.SwapInterval(), 0);
    // The same rates again start no new search; another reported rate does, and 120 signals for 60
    // frames make an interval of 2.
    pace.SetRates(60, 60);
    EXPECT_EQ(pace.SwapInterval(), 0);
    pace.SetRates(60, 120);
    EXPECT_EQ(pace.SwapInterval(), 2);
}
