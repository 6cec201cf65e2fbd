#pragma once

#include "foundation/Singletons.h"

namespace QuorBrindlex {

/// Puts the content of a scroll view outside of it each time it is shown, so that it slides in.
class ScrollContentAutoResetter : public Component {
public:
    enum class Direction { DownToTop, TopToDown, RightToLeft, LeftToRight };

    /// When this frame's layout is done.
    Task<> Adjust();

private:
    void Enabled() override;
    Task<> AdjustInNextFrame();

    Direction Direction_ = Direction::DownToTop;
    DATA(ScrollContentAutoResetter, Direction_)
};
NAMES(ScrollContentAutoResetter::Direction, DownToTop, TopToDown, RightToLeft, LeftToRight)

} // namespace QuorBrindlex
