/*
 * Stretches a panel's size by a factor for each axis, once or there and back.
 */
#include "foundation/animations/GenericWidenAnimation.h"

#include "engine/scene/ComponentClass.h"

namespace QuorBrindlex {

COMPONENT(GenericWidenAnimation)

void GenericWidenAnimation::PlayStartAnimation() {
    // Eased twice, the start and end are gentler and the middle is steeper.
    Play(LoopAnimationDuration, [this](float progress) { SetSize(Ease(Ease(progress))); });
}

void GenericWidenAnimation::PlayLoopAnimation() {
    Play(LoopAnimationDuration, [this](float progress) { SetSize(ThereAndBack(progress)); });
}

void GenericWidenAnimation::SetSize(float eased) {
    engine::Rect& rect = *Object().GetRect();
    // Measured once: a later measurement could take a widened panel as the base.
    if (!OGSize) OGSize = rect.Size();
    rect.SetSize(glm::mix(*OGSize, *OGSize * glm::vec2(XAxis, YAxis), eased));
}

} // namespace QuorBrindlex
