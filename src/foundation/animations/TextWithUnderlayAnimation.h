#pragma once

#include "engine/ui/Image.h"
#include "engine/ui/Label.h"
#include "foundation/animations/GenericMonoAnimation.h"

#include <array>
#include <string_view>

namespace QuorBrindlex {

/// A text on a coloured bar that slides in from one side and out at the other.
class TextWithUnderlayAnimation : public GenericMonoAnimation {
public:
    enum class Direction { LeftToRight, RightToLeft, TopToBottom, BottomToTop };

    void SetText(std::string_view newText, bool UseStartAnimationAfterward);
    void SetBackgroundColor(const engine::Color& color) { Background->Color = color; }

    /// The whole element grows in, or shrinks and is hidden.
    void PlayDisplayAnimation(bool display);
    // The bar slides in and out, if the element uses that; both show the element.
    void PlayStartAnimation();
    void PlayReverseStartAnimation();
    /// The bar sweeps across the text.
    void PlayLoopAnimation() override;
    /// A loop begins anew in the next frame, and once more after that time, if it isn't 0.
    void ResetLoopAnimation(float ResetAfterSecond);

    bool UseDisplayAnimation = false, UseStartAnimation = false;
    /// The bar covers the text at first, and uncovers it.
    bool IsOverlayInstead = false;
    float DisplayAnimationDuration = 0.5f, StartAnimationDuration = 2, LoopAnimationDuration = 4;
    std::array<glm::vec3, 2> DisplayScales{glm::vec3(0, 1, 1), glm::vec3(1)};

private:
    void Created() override { isPlayingAnimation = false; }
    void Started() override;
    void Disabled() override;

    /// The edge at which the bar comes in, or the one at which it leaves.
    enum class Edge { In, Out };
    void HangOn(Edge edge);
    /// 0: collapsed into its edge, 1: full.
    void ScaleBar(float share);
    void ScaleFromStart(float eased) { ScaleBar(IsOverlayInstead ? 1 - eased : eased); }
    bool IsUpright() const { return Direction_ == Direction::TopToBottom || Direction_ == Direction::BottomToTop; }

    Ref<engine::Label> Text;
    Ref<engine::Image> Background;
    Direction Direction_ = Direction::LeftToRight;
    DATA(TextWithUnderlayAnimation, UseDisplayAnimation, UseStartAnimation, IsOverlayInstead, DisplayAnimationDuration,
         StartAnimationDuration, LoopAnimationDuration, DisplayScales, Text, Background, Direction_)
};
NAMES(TextWithUnderlayAnimation::Direction, LeftToRight, RightToLeft, TopToBottom, BottomToTop)

} // namespace QuorBrindlex
