#pragma once

#include "engine/ui/PanelGroup.h"
#include "foundation/Singletons.h"

#include <optional>

namespace QuorBrindlex {

/// A panel that makes way for new content: it slides a little aside while it fades, and comes back.
class ASlidingPanel : public Component {
public:
    Task<> PlayDisplayAnimationAsync(float durationInSecond) { return SlideAsync(0, 1, durationInSecond); }
    Task<> PlayHideAnimationAsync(float durationInSecond) { return SlideAsync(HideDistance_, 0, durationInSecond); }

protected:
    explicit ASlidingPanel(float hideDistance) : HideDistance_(hideDistance) {}

private:
    Task<> SlideAsync(float distance, float alpha, float durationInSecond);

    Ref<engine::PanelGroup> MenuCanvasGroup_;
    Ref<SceneObject> MenuRectTransform_;
    DATA(ASlidingPanel, MenuCanvasGroup_, MenuRectTransform_)
    float HideDistance_;
    std::optional<float> DisplayXPosition_; // where the scene put it
};

} // namespace QuorBrindlex
