#include "engine/scene/ComponentClass.h"
#include "engine/ui/Canvas.h"
#include "foundation/Singletons.h"

namespace QuorBrindlex {

/// Makes its object a band along the upper or lower edge of the screen: a tap beside the panel closes it.
class FinalCheckPointExitButtonSizeAdjuster : public Component {
    void Started() override {
        const float height = Object().FindAbove<engine::Canvas>()->Size().y / 2.5f;
        engine::Rect& rect = *Object().GetRect();
        rect.SetHeight(height);
        rect.SetAnchoredPosition({rect.AnchoredPosition().x, (Upper ? -0.5f : 0.5f) * height});
    }
    bool Upper = true;
    DATA(FinalCheckPointExitButtonSizeAdjuster, Upper)
};
COMPONENT(FinalCheckPointExitButtonSizeAdjuster)

} // namespace QuorBrindlex
