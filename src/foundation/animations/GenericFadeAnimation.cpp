/*
 * Drives the opacity of a graphic, once or in cycles. Started makes the graphic transparent and
 * then either lets the base class's Update begin loops after the wait, or plays a single display
 * animation.
 */
#include "foundation/animations/GenericFadeAnimation.h"

#include "engine/scene/ComponentClass.h"
#include "engine/ui/Graphic.h"

namespace QuorBrindlex {

COMPONENT(GenericFadeAnimation)

void GenericFadeAnimation::Started() {
    Object().Get<engine::Graphic>()->Color.A = 0;
    if (!PlayAtStart) return LoopAfterWait();
    // Otherwise Update would begin a cycle as soon as the display animation's end clears
    // isPlayingAnimation.
    loop = false;
    CallAfterWait([this] { PlayDisplayAnimation(true); });
}

void GenericFadeAnimation::PlayDisplayAnimation(bool display) {
    Object().SetActive(true);
    Play(DisplayAnimationDuration, [this](float progress) { SetOpacity(Ease(progress)); }, [=, this] { Object().SetActive(display); });
}

void GenericFadeAnimation::PlayLoopAnimation() {
    Play(LoopAnimationDuration, [this](float progress) { SetOpacity(EaseLoop(progress)); });
}

void GenericFadeAnimation::SetLoop(bool stop) {
    // True turns looping on. A running animation isn't stopped here; the next cycle's Play ends
    // it.
    loop = stop;
    isPlayingAnimation = false;
}

void GenericFadeAnimation::SetOpacity(float eased) {
    // From 1 to 0, an eased value of 0.25 gives an opacity of 0.75.
    Object().Get<engine::Graphic>()->Color.A = StartOpacity + eased * (EndOpacity - StartOpacity);
}

} // namespace QuorBrindlex
