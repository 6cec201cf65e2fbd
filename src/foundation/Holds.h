#pragma once

#include <memory>

namespace QuorBrindlex {

/// Keeps something from being done as long as it lives; several can at once.
using Held = std::shared_ptr<const void>;

/// What flows forbid while they run: `if (Changes_.AreHeld()) co_return; const auto held = Changes_.Hold();` It is allowed again when the
/// last of them has ended, however it did.
class Holds {
public:
    Held Hold() {
        Held held = Held_.lock();
        if (!held) Held_ = held = std::make_shared<int>();
        return held;
    }
    bool AreHeld() const { return !Held_.expired(); }

private:
    std::weak_ptr<const void> Held_;
};

} // namespace QuorBrindlex
