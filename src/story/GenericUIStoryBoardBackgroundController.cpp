/*
 * Changes the picture behind a story by means of two layers, of which Current_ (0 or 1) names the
 * one on show. The new picture is put into the hidden layer, a transition covers or fades the old
 * one, and ChangeBackgroundOrders swaps their roles. Effects and settings go to both layers. One
 * change has to end before the next begins, since both would use the same hidden layer and
 * Current_.
 */
#include "story/GenericUIStoryBoardBackgroundController.h"

#include "engine/scene/ComponentClass.h"
#include "engine/task/Routine.h"
#include "engine/task/Waits.h"
#include "foundation/QuorEasing.h"
#include "foundation/TimeExtension.h"

#include <cmath>

namespace QuorBrindlex {

COMPONENT(GenericUIStoryBoardBackgroundController)

using engine::StepClock;

// The holder, not the background itself, is what gets switched on and off and moved among its
// siblings.
static SceneObject& Holder(const ParallaxEffectBackground& background) { return *background.Object().Parent(); }

Task<> GenericUIStoryBoardBackgroundController::ChangeBackgroundAsync(std::shared_ptr<ParallexEffectData> newBackgroundSprite,
                                                                      TransitionMode mode, float durationInSecond) {
    // The last change left the hidden holder switched off, and its picture must be visible during
    // this one.
    for (const auto& background : Backgrounds_) Holder(*background).SetActive(true);
    switch (mode) {
    case TransitionMode::BlackOverLayFadeInOut:
        co_await PlayOverlayAsync({0, 0, 0, 1}, newBackgroundSprite, durationInSecond);
        break;
    case TransitionMode::whiteOverLayFadeInOut:
        co_await PlayOverlayAsync({1, 1, 1, 1}, newBackgroundSprite, durationInSecond);
        break;
    case TransitionMode::FadeInOut:
        co_await PlayFadeAsync(newBackgroundSprite, durationInSecond);
        break;
    }
    // The roles are swapped by now, so this switches off the old picture. Before the swap it would
    // take away the new one.
    Holder(HiddenBackground()).SetActive(false);
}

Task<> GenericUIStoryBoardBackgroundController::PlayOverlayAsync(engine::Color color, std::shared_ptr<ParallexEffectData> newSprites,
                                                                 float durationInSecond) {
    // The overlay takes three equal parts: with a duration of 3 seconds it closes for 1, stays
    // closed for 1 and opens for 1.
    const auto cover = [this, third = durationInSecond / 3](float start, float end) {
        return engine::Animate(
            this, third, [=, this](float progress) { Overlay_->Color.A = QuorEasing::EaseInOutSine(start, end, progress); },
            StepClock::Unscaled);
    };
    Overlay_->Color = color;
    Overlay_->Object().SetActive(true);
    co_await cover(0, 1);
    // From here to the swap the overlay is opaque, so nobody sees the picture jump.
    HiddenBackground().UpdateBackground(*newSprites);
    HiddenBackground().SetAlpha(1); // an earlier change may have faded it out
    ChangeBackgroundOrders();
    co_await engine::Delay(TimeExtension::SecondToMillieSecond(durationInSecond / 3));
    co_await cover(1, 0);
    Overlay_->Object().SetActive(false);
}

Task<> GenericUIStoryBoardBackgroundController::PlayFadeAsync(std::shared_ptr<ParallexEffectData> newSprites, float durationInSecond) {
    // The new picture stands at full alpha behind the current one and shows through as that fades.
    // The swap comes last, because until then CurrentBackground must mean the old picture; it is
    // left at alpha 0, which is why each change sets the hidden layer back to 1.
    HiddenBackground().UpdateBackground(*newSprites);
    HiddenBackground().SetAlpha(1);
    co_await engine::Animate(
        this, durationInSecond, [this](float progress) { CurrentBackground().SetAlpha(1 - progress); }, StepClock::Unscaled);
    ChangeBackgroundOrders();
}

void GenericUIStoryBoardBackgroundController::ChangeBackgroundOrders() {
    Current_ = 1 - Current_;
    SceneObject& front = Holder(CurrentBackground());
    // The new front takes the higher of the two places: with holders at 2 and 3, the one at 2
    // moves to 3 and the other slips to 2. Siblings above both stay above.
    front.SetChildIndex(std::max(front.ChildIndex(), Holder(HiddenBackground()).ChildIndex()));
}

void GenericUIStoryBoardBackgroundController::AdjustRatio() {
    for (const auto& background : Backgrounds_) background->AdjustRatio();
}

void GenericUIStoryBoardBackgroundController::SetParallaxEffectEnabled(bool enabled) {
    for (const auto& background : Backgrounds_) background->EnableEffect = enabled;
}

void GenericUIStoryBoardBackgroundController::SetEffectEnabled(bool enabled) {
    for (const auto& background : Backgrounds_) background->SetEffectEnabledOnAllImages(enabled);
}

void GenericUIStoryBoardBackgroundController::ApplyEffect(EffectType effectType, float intensity) {
    // Written to both layers each time, so a swap between two calls doesn't bring up a layer with
    // an older intensity.
    for (const auto& background : Backgrounds_) background->SetEffectIntensityOnAllImages(effectType, intensity);
}

void GenericUIStoryBoardBackgroundController::ApplyEffectOnImage(int imageIndex, EffectType effectType, float intensity) {
    for (const auto& background : Backgrounds_) background->SetEffectIntensityOnImage(imageIndex, effectType, intensity);
}

} // namespace QuorBrindlex
