#pragma once

#include "engine/ui/Label.h"
#include "engine/ui/PanelGroup.h"
#include "foundation/Singletons.h"

#include <string>

namespace QuorBrindlex {

/// A text on a ground that is just as large as the text needs.
class TextWithUnderlayController : public Component {
public:
    void SetText(const std::string& text);
    void SetAlpha(float alpha) { SelfCanvasGroup_->Alpha = alpha; }
    void AdjustUnderlaySize();

private:
    void Started() override { AdjustUnderlaySize(); }

    float LeftSidePadding_ = 0, RightSidePadding_ = 0, TopSidePadding_ = 0, BottomSidePadding_ = 0;
    Ref<engine::PanelGroup> SelfCanvasGroup_;
    Ref<engine::Label> TargetText_;
    DATA(TextWithUnderlayController, LeftSidePadding_, RightSidePadding_, TopSidePadding_, BottomSidePadding_, SelfCanvasGroup_,
         TargetText_)
};

} // namespace QuorBrindlex
