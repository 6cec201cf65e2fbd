#pragma once

#include <memory>

namespace QuorBrindlex {

/// Keeps something from being done as long as it lives.
using Held = std::shared_ptr<const void>;

/// What flows forbid while they run: `if (!AllowChangeSong) co_return; const auto held = AllowChangeSong.Hold();` It is allowed again when
/// the last of them has ended, however it did.
class Allowed {
public:
    explicit operator bool() const { return Held_.expired(); }
    Held Hold() {
        Held held = Held_.lock();
        if (!held) Held_ = held = std::make_shared<int>();
        return held;
    }

private:
    std::weak_ptr<const void> Held_;
};

} // namespace QuorBrindlex
