#include "engine/scene/ComponentClass.h"
#include "engine/ui/Image.h"
#include "engine/ui/Toggle.h"
#include "foundation/Singletons.h"

namespace QuorBrindlex {

/// Gives the toggle on its object one picture while it is on and another while it is off.
class ToggleBackgroundController : public Component {
    void Created() override {
        const auto toggle = Object().Get<engine::Toggle>();
        toggle->OnChange(this, [this](bool isOn) { Show(isOn); });
        Show(toggle->IsChecked());
    }
    void Show(bool isOn) {
        dynamic_cast<engine::Image&>(*Object().Get<engine::Toggle>()->Target()).Picture = isOn ? OnSprite_ : OffSprite_;
    }

    std::shared_ptr<engine::Picture> OnSprite_, OffSprite_;
    DATA(ToggleBackgroundController, OnSprite_, OffSprite_)
};
COMPONENT(ToggleBackgroundController)

} // namespace QuorBrindlex
