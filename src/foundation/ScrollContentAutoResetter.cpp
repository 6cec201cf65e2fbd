/*
 * Moves the content of a scroll view by its own length plus a margin when it is enabled. Enabled
 * only starts a task, which waits for the next frame and then for the layout.
 */
#include "foundation/ScrollContentAutoResetter.h"

#include "engine/scene/ComponentClass.h"
#include "engine/task/Waits.h"

namespace QuorBrindlex {

COMPONENT(ScrollContentAutoResetter)

void ScrollContentAutoResetter::Enabled() { engine::Start(AdjustInNextFrame()); }

Task<> ScrollContentAutoResetter::AdjustInNextFrame() {
    co_await engine::NextFrame();
    co_await Adjust();
}

Task<> ScrollContentAutoResetter::Adjust() {
    // The size read below depends on the layout, so the wait has to come first.
    co_await engine::AfterLayout();
    engine::Rect& rect = *Object().GetRect();
    const int axis = Direction_ == Direction::DownToTop || Direction_ == Direction::TopToDown ? 1 : 0;
    // Content 600 high gives 700: `DownToTop` sets y to 700, `TopToDown` to -700. The other axis
    // keeps its place.
    const float way = rect.Size()[axis] + 100;
    glm::vec2 position = rect.AnchoredPosition();
    position[axis] = Direction_ == Direction::DownToTop || Direction_ == Direction::LeftToRight ? way : -way;
    rect.SetAnchoredPosition(position);
}

} // namespace QuorBrindlex
