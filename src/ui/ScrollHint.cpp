#include "engine/scene/ComponentClass.h"
#include "engine/ui/Graphic.h"
#include "engine/ui/ScrollView.h"
#include "foundation/Singletons.h"

#include <algorithm>

namespace QuorBrindlex {

/// Shows on a list or page that there is more: a bar at its side, and shades where it goes on. A child of the ScrollView's object.
class ScrollHint : public Component {
    void Started() override { View_ = Object().FindAbove<engine::ScrollView>(); }

    void Update() override {
        const float view = View_->Object().GetRect()->Size().y, content = View_->Content->GetRect()->Size().y;
        const float hidden = std::max(0.f, content - view), above = hidden * (1 - std::clamp(View_->Position(1), 0.f, 1.f));
        Above_->Color.A = std::min(1.f, above / ShadeUnits_);
        Below_->Color.A = std::min(1.f, (hidden - above) / ShadeUnits_);
        Bar_->Color.A = hidden > 1 ? 1.f : 0.f;
        if (hidden <= 1) return;
        const float track = Object().GetRect()->Size().y;
        engine::Rect& bar = *Bar_->Object().GetRect();
        bar.SetSize({bar.Size().x, track * view / content});
        bar.SetAnchoredPosition({bar.AnchoredPosition().x, -track * above / content});
    }

    Ref<engine::ScrollView> View_;
    Ref<engine::Graphic> Bar_, Above_, Below_;
    float ShadeUnits_ = 60; // further from its end a page is fully shaded
    DATA(ScrollHint, Bar_, Above_, Below_, ShadeUnits_)
};
COMPONENT(ScrollHint)

} // namespace QuorBrindlex
