#pragma once

#include "engine/task/Waits.h"

namespace QuorBrindlex {

/// Lets one request after the other use what there is only once, in the order in which they came:
/// `co_await Turns_.Wait(); … Turns_.End();`
class Turns {
public:
    class [[nodiscard]] Turn : public engine::FrameWait {
    public:
        Turn(Turns& turns, long number) : FrameWait(Phase::Tasks), Turns_(&turns), Number_(number) {}
        bool IsReady() { return IsOver(); }

    private:
        bool IsOver() override { return Turns_->Served_ == Number_; }
        Turns* Turns_;
        long Number_;
    };
    /// Goes on at once when it is free.
    Turn Wait() { return Turn(*this, Drawn_++); }
    void End() { ++Served_; }

private:
    long Drawn_ = 0, Served_ = 0;
};

} // namespace QuorBrindlex
