/*
 * Fits a text's rectangle to its preferred size, then makes the object around it larger by the
 * paddings.
 */
#include "ui/TextWithUnderlayController.h"

#include "engine/scene/ComponentClass.h"

namespace QuorBrindlex {

COMPONENT(TextWithUnderlayController)

void TextWithUnderlayController::SetText(const std::string& text) {
    TargetText_->SetText(text);
    AdjustUnderlaySize();
}

void TextWithUnderlayController::AdjustUnderlaySize() {
    engine::Rect& text = *TargetText_->Object().GetRect();
    text.SetWidth(TargetText_->PreferredWidth()); // the height follows from it
    text.SetHeight(TargetText_->PreferredHeight());
    const glm::vec2 lowerLeft(LeftSidePadding_, BottomSidePadding_), upperRight(RightSidePadding_, TopSidePadding_);
    Object().GetRect()->SetSize(text.Size() + lowerLeft + upperRight);
    // Unequal paddings shift the text from the middle: left 10 and right 30 give -10, towards the
    // smaller one.
    text.SetAnchoredPosition((lowerLeft - upperRight) / 2.f);
}

} // namespace QuorBrindlex
