/*
 * Animates a text element in two ways: its whole object is scaled to show or hide it, and the bar
 * behind or over the text is scaled along one direction to slide. HangOn picks the edge that stays
 * fixed and ScaleBar sets the bar's length. Both ways share the base class's single animation, so
 * starting one ends the other.
 */
#include "foundation/animations/TextWithUnderlayAnimation.h"

#include "engine/scene/ComponentClass.h"

namespace QuorBrindlex {

COMPONENT(TextWithUnderlayAnimation)

using engine::StepClock;

void TextWithUnderlayAnimation::Started() {
    const bool slidesIn = UseStartAnimation && !loop;
    if (UseDisplayAnimation) {
        PlayDisplayAnimation(true);
        // Started at once, the slide would end the display animation, since Play stops the one
        // that runs.
        if (slidesIn) engine::CallAfter(this, DisplayAnimationDuration, [this] { PlayStartAnimation(); });
    } else {
        DisplayAnimationDuration = 0;
        if (slidesIn) PlayStartAnimation();
    }
}

void TextWithUnderlayAnimation::Disabled() {
    GenericMonoAnimation::Disabled();
    // The base class clears the mark but leaves the routine running.
    Animation.Stop();
}

void TextWithUnderlayAnimation::SetText(std::string_view newText, bool UseStartAnimationAfterward) {
    Text->SetText(newText);
    if (UseStartAnimationAfterward) PlayStartAnimation();
}

void TextWithUnderlayAnimation::PlayDisplayAnimation(bool display) {
    Object().SetActive(true);
    ScaleBar(0);
    Play(
        DisplayAnimationDuration,
        [=, this](float progress) { Object().SetScale(glm::mix(DisplayScales[!display], DisplayScales[display], Ease(progress))); },
        [=, this] { Object().SetActive(display); }, StepClock::Game);
}

void TextWithUnderlayAnimation::PlayStartAnimation() {
    Object().SetActive(true);
    if (!UseStartAnimation) return;
    HangOn(Edge::In);
    Play(StartAnimationDuration, [this](float progress) { ScaleFromStart(Ease(progress)); }, {}, StepClock::Game);
}

void TextWithUnderlayAnimation::PlayReverseStartAnimation() {
    Object().SetActive(true);
    if (!UseStartAnimation) return;
    HangOn(Edge::Out);
    Play(StartAnimationDuration, [this](float progress) { ScaleFromStart(1 - Ease(progress)); }, {}, StepClock::Game);
}

void TextWithUnderlayAnimation::PlayLoopAnimation() {
    Play(
        LoopAnimationDuration,
        [this](float progress) {
            // A plain bar grows from the edge In, is full at 0.5 and shrinks into Out. An overlay
            // starts full, shrinks into Out, is gone at 0.5 and grows from In. The edge changes
            // just when the bar is full or gone.
            HangOn((progress < 0.5f) == IsOverlayInstead ? Edge::Out : Edge::In);
            ScaleFromStart(ThereAndBack(progress));
        },
        {}, StepClock::Game);
}

void TextWithUnderlayAnimation::ResetLoopAnimation(float ResetAfterSecond) {
    isPlayingAnimation = false;
    if (ResetAfterSecond == 0) return;
    Object().SetActive(true);
    // This call isn't kept in Animation, so a Play in the meantime doesn't cancel it.
    engine::CallAfter(this, ResetAfterSecond, [this] { isPlayingAnimation = false; });
}

void TextWithUnderlayAnimation::HangOn(Edge edge) {
    const bool startsLow = Direction_ == Direction::LeftToRight || Direction_ == Direction::BottomToTop;
    // LeftToRight comes in at 0, the left, and leaves at 1; RightToLeft is the reverse.
    const float along = startsLow == (edge == Edge::In) ? 0.f : 1.f;
    const glm::vec2 pivot = IsUpright() ? glm::vec2(0.5f, along) : glm::vec2(along, 0.5f);
    engine::Rect& bar = *Background->Object().GetRect();
    bar.SetPivot(pivot);
    Background->Object().SetPosition(glm::vec3((pivot - 0.5f) * bar.Size(), 0)); // so that the bar itself stays in the middle
}

void TextWithUnderlayAnimation::ScaleBar(float share) {
    Background->Object().SetScale(IsUpright() ? glm::vec3(1, share, 1) : glm::vec3(share, 1, 1));
}

} // namespace QuorBrindlex
