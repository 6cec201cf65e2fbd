#include "engine/audio/DeviceClock.h"

#include <algorithm>
#include <cmath>

namespace engine {

void DeviceClock::Asked(double realSeconds, std::int64_t begin, std::int64_t frames) {
    constexpr double Stall = 0.1; // the device stood still, or its thread did
    const double offset = double(begin) / Rate_ - realSeconds, block = double(frames) / Rate_;
    const long part = long(realSeconds / PartSeconds);
    if (End_.load(std::memory_order_relaxed) < 0 || offset < Offset_.load(std::memory_order_relaxed) - Stall - block)
        Earliest_.fill(offset);
    for (long next = std::max(Part_ + 1, part - long(Earliest_.size()) + 1); next <= part; ++next)
        Earliest_[std::size_t(next) % Earliest_.size()] = offset;
    Part_ = part;
    FindDropout(realSeconds, offset);
    double& earliest = Earliest_[std::size_t(part) % Earliest_.size()];
    earliest = std::max(earliest, offset);
    Offset_.store(*std::ranges::max_element(Earliest_), std::memory_order_relaxed);
    End_.store(double(begin + frames) / Rate_ + 2 * block, std::memory_order_release);
}

// One late request tells nothing. When all of them are late for a while, the device has left a gap in the sound and plays on from there.
void DeviceClock::FindDropout(double realSeconds, double offset) {
    constexpr double WhileSeconds = 0.15;
    if (offset >= Offset_.load(std::memory_order_relaxed) - LateSeconds) {
        LateSince_.reset();
        return;
    }
    if (!LateSince_) LateSince_ = {realSeconds, offset};
    LateSince_->Earliest = std::max(LateSince_->Earliest, offset);
    if (realSeconds - LateSince_->RealSeconds < WhileSeconds) return;
    Earliest_.fill(LateSince_->Earliest);
    LateSince_.reset();
}

std::int64_t DeviceClock::Read(double realSeconds) {
    const double end = End_.load(std::memory_order_acquire);
    if (end < 0) return 0;
    const double target = Offset_.load(std::memory_order_relaxed);
    const double settleSeconds = std::abs(target - Follows_) > LateSeconds ? 0.1 : 0.5; // what can be heard must not last
    if (!Started_) Follows_ = target;
    else Follows_ += (target - Follows_) * (1 - std::exp((LastReal_ - realSeconds) / settleSeconds));
    Started_ = true;
    LastReal_ = realSeconds;
    if (realSeconds + Follows_ > end) Follows_ = end - realSeconds;
    Now_ = std::max(Now_, realSeconds + Follows_);
    return std::int64_t(Now_ * Rate_);
}

void DeviceClock::Restart() {
    End_ = -1;
    Started_ = false;
}

} // namespace engine
