/*
 * Keeps a label in step with a slider: Started finds both once, and from then on a watch rewrites
 * the text when the slider's value changes.
 */
#include "engine/scene/ComponentClass.h"
#include "engine/task/Watch.h"
#include "engine/ui/Label.h"
#include "engine/ui/Slider.h"
#include "foundation/FloatExtensions.h"
#include "foundation/Singletons.h"

namespace QuorBrindlex {

/// Writes the value of the slider above it into the label on its object.
class SliderValueController : public Component {
    void Started() override {
        const auto slider = Object().FindAbove<engine::Slider>();
        const auto text = Object().Get<engine::Label>();
        engine::Watch(
            this, [slider] { return slider->Value(); },
            [=](float value) {
                // Whole numbers go without decimals, so 3 reads 3; on other sliders 0.5 reads
                // 0.50.
                text->SetText(slider->TakesWholeNumbers() ? FloatExtensions::ToInvariantString(value)
                                                          : FloatExtensions::ToInvariantString(value, "0.00"));
            });
    }
    DATA(SliderValueController)
};
COMPONENT(SliderValueController)

} // namespace QuorBrindlex
