#include "core/audio/AudioManager.h"
#include "engine/scene/ComponentClass.h"
#include "engine/ui/Selectable.h"

namespace QuorBrindlex {

/// Lets the control on its object sound when it is clicked or the pointer comes and goes, as long as it can be used. In files it stands
/// before the control, whose click may disable it.
class GenericSoundEffectTrigger : public engine::PointerArea {
    using Clip = std::shared_ptr<engine::AudioClip>;

    void Clicked(const engine::PointerEvent&) override { Play(SelectSound_); }
    void PointerEntered(const engine::PointerEvent&) override { Play(HoverSound_); }
    void PointerExited(const engine::PointerEvent&) override { Play(ExitSound_); }
    void Play(const Clip& sound) {
        if (sound && Object().Get<engine::Selectable>()->IsInteractable()) AudioManager::Instance->PlayOneShotChannel(Channel_, sound);
    }

    AudioChannel Channel_ = AudioChannel::UIFX;
    Clip SelectSound_, HoverSound_, ExitSound_;
    DATA(GenericSoundEffectTrigger, Channel_, SelectSound_, HoverSound_, ExitSound_)
};
COMPONENT(GenericSoundEffectTrigger)

} // namespace QuorBrindlex
