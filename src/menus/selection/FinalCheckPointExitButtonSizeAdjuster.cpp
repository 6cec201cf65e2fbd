#include "engine/scene/ComponentClass.h"
#include "foundation/Singletons.h"

namespace QuorBrindlex {

/// Makes its object a band along the upper or lower edge of the screen: a tap beside the panel closes it.
class FinalCheckPointExitButtonSizeAdjuster : public Component {
    void Started() override {
        constexpr float height = 1 / 2.5f;
        Object().GetRect()->SetAnchors({0, Upper ? 1 - height : 0}, {1, Upper ? 1 : height});
    }
    bool Upper = true;
    DATA(FinalCheckPointExitButtonSizeAdjuster, Upper)
};
COMPONENT(FinalCheckPointExitButtonSizeAdjuster)

} // namespace QuorBrindlex
