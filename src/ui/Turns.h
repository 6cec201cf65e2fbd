#pragma once

#include "engine/task/Waits.h"

#include <memory>
#include <vector>

namespace QuorBrindlex {

/// Lets one request after the other use what there is only once, in the order in which they came:
/// `const auto turn = co_await Turns_.Take();` The next one follows when the result is gone, however the flow that holds it ends.
class Turns {
public:
    using Turn = std::shared_ptr<const void>;

    class [[nodiscard]] Place : public engine::FrameWait {
    public:
        explicit Place(std::shared_ptr<std::vector<std::weak_ptr<const void>>> line) : FrameWait(Phase::Tasks), Line_(std::move(line)) {
            Line_->push_back(Turn_);
        }
        bool IsReady() { return IsOver(); }
        Turn Result() { return std::move(Turn_); }

    private:
        bool IsOver() override {
            std::erase_if(*Line_, [](const auto& turn) { return turn.expired(); });
            return Line_->front().lock() == Turn_;
        }
        std::shared_ptr<std::vector<std::weak_ptr<const void>>> Line_;
        Turn Turn_ = std::make_shared<int>();
    };
    /// Goes on at once when it is free.
    Place Take() { return Place(Line_); }

private:
    std::shared_ptr<std::vector<std::weak_ptr<const void>>> Line_ = std::make_shared<std::vector<std::weak_ptr<const void>>>();
};

} // namespace QuorBrindlex
