#include "core/audio/AudioManager.h"
#include "engine/scene/ComponentClass.h"
#include "engine/ui/Selectable.h"

namespace QuorBrindlex {

/// Lets the control on its object sound when it is clicked or the pointer comes and goes, as long as it can be used.
class GenericSoundEffectTrigger : public Component {
    using Clip = std::shared_ptr<engine::AudioClip>;

    void Created() override {
        auto trigger = Object().Get<engine::PointerTrigger>();
        if (!trigger) trigger = Object().Add<engine::PointerTrigger>();
        Add(trigger->OnClick, SelectSound_);
        Add(trigger->OnEnter, HoverSound_);
        Add(trigger->OnExit, ExitSound_);
    }
    void Add(engine::PointerTrigger::PointerHeard& heard, const Clip& sound) {
        if (!sound) return;
        heard.Add(this, [this, &sound](const engine::PointerEvent&) {
            if (Object().Get<engine::Selectable>()->IsInteractable()) AudioManager::Instance->PlayOneShotChannel(Channel_, sound);
        });
    }

    AudioChannel Channel_ = AudioChannel::UIFX;
    Clip SelectSound_, HoverSound_, ExitSound_;
    DATA(GenericSoundEffectTrigger, Channel_, SelectSound_, HoverSound_, ExitSound_)
};
COMPONENT(GenericSoundEffectTrigger)

} // namespace QuorBrindlex
