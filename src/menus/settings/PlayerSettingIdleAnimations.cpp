#include "engine/platform/Clock.h"
#include "engine/scene/ComponentClass.h"
#include "engine/ui/Image.h"
#include "foundation/QuorEasing.h"
#include "foundation/Singletons.h"

#include <cmath>

namespace QuorBrindlex {

/// There and back once in that time: 0, 1, 0.
static float Swing(float seconds) {
    const float phase = float(std::fmod(engine::Clock::UnscaledTime() / double(seconds), 1.));
    return QuorEasing::EaseInOutSine(0, 1, phase < 0.5f ? 2 * phase : 2 - 2 * phase);
}

/// Drifts a little towards the middle and back.
class PlayerSettingHexagonTextAnimation : public Component {
    void Started() override { Home_ = Object().GetRect()->AnchoredPosition(); }
    void Update() override { Object().GetRect()->SetAnchoredPosition(Home_ * (1 - 0.05f * Swing(IdleAnimationDuration_))); }

    float IdleAnimationDuration_ = 1.5f;
    DATA(PlayerSettingHexagonTextAnimation, IdleAnimationDuration_)
    glm::vec2 Home_{0};
};
COMPONENT(PlayerSettingHexagonTextAnimation)

/// Breathes, to say that it waits for the player.
class PlayerSettingMenuUserInputIndicatorAnimation : public Component {
    void Update() override { Indicator_->Color.A = std::lerp(1.f, 0.5f, Swing(IdleAnimationDuration_)); }

    float IdleAnimationDuration_ = 1;
    Ref<engine::Image> Indicator_;
    DATA(PlayerSettingMenuUserInputIndicatorAnimation, IdleAnimationDuration_, Indicator_)
};
COMPONENT(PlayerSettingMenuUserInputIndicatorAnimation)

} // namespace QuorBrindlex
