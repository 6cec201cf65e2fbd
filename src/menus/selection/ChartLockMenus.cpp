#include "engine/scene/ComponentClass.h"
#include "ui/ALockOverlay.h"

namespace QuorBrindlex {

/// Lies over the final checkpoint while it shows a locked chart.
template <class Lock>
class AChartLockMenu : public ALockOverlay<Lock> {
    CameraEffectVariableValueCollection ShownEffects() const override {
        CameraEffectVariableValueCollection effects;
        effects.GrayScale = 0.2f;
        effects.Vignette = effects.Glitch = effects.ChromaticalFade = 0.05f;
        return effects;
    }
};

class ChartMenuMemoryKeyLockMenu : public AChartLockMenu<AGenericMemoryKeyLockMenu> {
    DATA(ChartMenuMemoryKeyLockMenu, CanvasGroup_, EffectController_, UnlockHintText_, UnlockButton_)
};
COMPONENT(ChartMenuMemoryKeyLockMenu)

class ChartMenuDateTimeLockMenu : public AChartLockMenu<AGenericDateTimeLockMenu> {
    /// It stands there at once, and goes with the camera's effects.
    Task<> MoveAsync(bool, float) override { return {}; }
    DATA(ChartMenuDateTimeLockMenu, CanvasGroup_, EffectController_, UnlockHintText_, UnlockButton_)
};
COMPONENT(ChartMenuDateTimeLockMenu)

} // namespace QuorBrindlex
