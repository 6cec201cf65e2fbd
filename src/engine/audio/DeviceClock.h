#pragma once

#include <array>
#include <atomic>
#include <cstdint>
#include <optional>

namespace engine {

/// Tells which sample the sound device has come to at any moment, although it asks only now and then, in blocks, and often late.
/// It never runs backwards and never gets further than the device did.
class DeviceClock {
public:
    explicit DeviceClock(int rate) : Rate_(rate) {}

    /// The audio thread, each time the device asks for the samples from `begin` on.
    void Asked(double realSeconds, std::int64_t begin, std::int64_t frames);

    // --- The main thread ---
    /// 0 until the device has asked for the first time.
    std::int64_t Read(double realSeconds);
    /// For another device; none may be asking.
    void Restart();

private:
    // Requests come late, never early. So the earliest of the last two seconds are right, and the clock follows them.
    static constexpr double PartSeconds = 0.25, LateSeconds = 0.008;
    void FindDropout(double realSeconds, double offset);
    std::array<double, 8> Earliest_ = {};
    long Part_ = 0;
    struct Late {
        double RealSeconds, Earliest;
    };
    std::optional<Late> LateSince_;

    const double Rate_;
    std::atomic<double> Offset_ = 0, End_ = -1; // seconds of the device less real time; how far it may run

    double Follows_ = 0, LastReal_ = 0, Now_ = 0;
    bool Started_ = false;
};

} // namespace engine
